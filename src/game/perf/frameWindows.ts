import { percentileOf, rounded, type TimedSampleRing } from './samples';

/** What a stretch of frames was like. */
export interface FrameWindowStats {
  /** Its end. */
  atMs: number;
  seconds: number;
  frames: number;
  fps: number;
  frameMs: { avg: number; p50: number; p95: number; p99: number; max: number; long50: number };
}

interface TimedFrame {
  at: number;
  ms: number;
}

export function frameWindowStats(
  entries: readonly TimedFrame[],
  now: number,
  windowMs: number,
): FrameWindowStats | null {
  const kept = entries.filter(({ at }) => now - at <= windowMs);
  if (kept.length === 0) return null;
  const sorted = kept.map(({ ms }) => ms).sort((a, b) => a - b);
  const count = sorted.length;
  const span = count > 1 ? Math.max(0.001, (kept[count - 1].at - kept[0].at) / 1000) : windowMs / 1000;
  return {
    atMs: rounded(now),
    seconds: rounded(Math.min(windowMs / 1000, span)),
    frames: count,
    fps: rounded(count / Math.max(0.001, span)),
    frameMs: {
      avg: rounded(sorted.reduce((sum, ms) => sum + ms, 0) / count),
      p50: percentileOf(sorted, 0.5),
      p95: percentileOf(sorted, 0.95),
      p99: percentileOf(sorted, 0.99),
      max: percentileOf(sorted, 1),
      long50: sorted.filter((ms) => ms >= 50).length,
    },
  };
}

const WINDOW_MS = 10_000;

/** Remembers the ten seconds with the slowest frames since it was last drained. */
export class WorstWindow {
  private worst: FrameWindowStats | null = null;
  private drainedAt = 0;
  /** Ten seconds of frames on the fastest screen. */
  private readonly scratch = new Float64Array(4096);

  observe(frames: TimedSampleRing, now: number): void {
    // What came before has been told of.
    const lengthMs = Math.min(WINDOW_MS, now - this.drainedAt);
    // Asked every second, and seldom the worst: only then is it worth a record for each frame.
    const count = frames.copySince(now - lengthMs, this.scratch);
    const sorted = this.scratch.subarray(0, count).sort();
    if (sorted.length === 0) return;
    // The first window is still growing: its own longer self takes its place.
    const isWhole = lengthMs === WINDOW_MS;
    if (isWhole && percentileOf(sorted, 0.95) <= (this.worst?.frameMs.p95 ?? -1)) return;
    const entries = frames.entries().map(({ at, value }) => ({ at, ms: value }));
    this.worst = frameWindowStats(entries, now, lengthMs);
  }

  current(): FrameWindowStats | null {
    return this.worst;
  }

  drain(now: number): void {
    this.worst = null;
    this.drainedAt = now;
  }
}
