/*
 * Reads the JavaScript heap figures that some browsers expose on performance, as raw bytes or as
 * rounded megabytes, and gives null where they are absent.
 */
import { rounded } from './samples';

const BYTES_PER_MB = 1024 * 1024;

interface HeapReading {
  usedJSHeapSize: number;
  jsHeapSizeLimit: number;
}

/**
 * The memory field is missing from the standard typings, hence the cast.
 */
const reading = (): HeapReading | undefined => (performance as Performance & { memory?: HeapReading }).memory;

/** Null where the browser doesn't say. */
export const usedHeapBytes = (): number | null => reading()?.usedJSHeapSize ?? null;

export interface MemorySnapshot {
  usedMB: number;
  limitMB: number;
}

export function memorySnapshot(): MemorySnapshot | null {
  const heap = reading();
  if (!heap) return null;
  return {
    usedMB: rounded(heap.usedJSHeapSize / BYTES_PER_MB),
    limitMB: rounded(heap.jsHeapSizeLimit / BYTES_PER_MB),
  };
}
