/*
 * Gathers the figures of the meter, renderer, session, memory and browser into one flat sample.
 * The sources are given once, and the function returned asks them anew at each call, so a renderer
 * or session that has been replaced is picked up by the next reading. What a source can't tell
 * becomes null, which lets the display leave it out instead of showing a false zero.
 */
import { type MemorySnapshot, memorySnapshot } from '../../game/perf/heap';
import { isPageHidden } from '../../game/settings/pageHidden';
import type { PerfFrameSampler } from './frameSampler';

/** One reading. Null is what can't be had here. */
export interface PerfOverlaySample {
  fps: number;
  frameTimeMs: number;
  fps1Low: number | null;
  fps01Low: number | null;
  /** Milliseconds, oldest first. */
  frameSamples: number[];
  online: boolean;
  /**
   * True as well when there is no session, so it means a lost line only together with `online`.
   */
  connected: boolean;
  pingMs: number | null;
  jitterMs: number | null;
  predLeadMs: number | null;
  snapshotHz: number | null;
  serverTickHz: number | null;
  connectionType: string | null;
  drawCalls: number | null;
  triangles: number | null;
  geometries: number | null;
  textures: number | null;
  programs: number | null;
  renderScale: number | null;
  gpu: string | null;
  memoryUsedMb: number | null;
  memoryLimitMb: number | null;
  hitches: number;
  entities: number;
  apm: number;
  backgrounded: boolean;
}

interface RendererCounters {
  calls: number;
  triangles: number;
  geometries: number;
  textures: number;
  programs: number;
  effectiveRenderScale: number;
  glRenderer: string;
}

interface OnlineFigures {
  readonly connected: boolean;
  readonly snapshotIntervalMs: number;
  readonly serverTickHz: number;
}

export interface PerfSampleSources {
  meter: PerfFrameSampler;
  /** Asked each time, since new graphics bring another renderer. */
  getRenderer(): RendererCounters | null;
  /** Null offline. */
  getOnline(): OnlineFigures | null;
  /**
   * Zero or less is taken for no measurement and turns the ping into null.
   */
  getEchoMs(): number;
  getJitterMs(): number;
  getPredLeadMs?(): number | null;
  getEntityCount(): number;
  getApm(): number;
  readMemory?(): MemorySnapshot | null;
  readConnectionType?(): string | null;
  isBackgrounded?(): boolean;
}

/**
 * NaN fails the comparison too and so becomes null.
 */
const positive = (value: number): number | null => (value > 0 ? value : null);

function browserConnectionType(): string | null {
  // Not every browser has `connection`, and where it exists either field may be missing. The kind
  // of link, such as wifi, is preferred to the estimate of its speed.
  const { connection } = navigator as Navigator & { connection?: { effectiveType?: string; type?: string } };
  return connection?.type ?? connection?.effectiveType ?? null;
}

export function createPerfSampleCollector({
  meter,
  readMemory = memorySnapshot,
  readConnectionType = browserConnectionType,
  isBackgrounded = isPageHidden,
  ...from
}: PerfSampleSources): () => PerfOverlaySample {
  return () => {
    const session = from.getOnline();
    const drawn = from.getRenderer();
    const memory = readMemory();
    const echoMs = session ? positive(from.getEchoMs()) : null;
    // Being null instead of zero here keeps the division below from giving infinity. An interval
    // of 50 ms comes out as 20 snapshots a second.
    const interval = session ? positive(session.snapshotIntervalMs) : null;
    // Jitter depends on the echo: without a ping it is null, whatever its source says. The
    // session's other figures are null whenever there is no session.
    return {
      fps: meter.fps,
      frameTimeMs: meter.frameTimeMs,
      fps1Low: meter.lowFps(1),
      fps01Low: meter.lowFps(0.1),
      frameSamples: meter.graphSamples(),
      online: session !== null,
      connected: session?.connected ?? true,
      pingMs: echoMs,
      jitterMs: echoMs === null ? null : from.getJitterMs(),
      predLeadMs: session && (from.getPredLeadMs?.() ?? null),
      snapshotHz: interval && 1000 / interval,
      serverTickHz: session && positive(session.serverTickHz),
      connectionType: readConnectionType(),
      drawCalls: drawn?.calls ?? null,
      triangles: drawn?.triangles ?? null,
      geometries: drawn?.geometries ?? null,
      textures: drawn?.textures ?? null,
      programs: drawn?.programs ?? null,
      renderScale: drawn?.effectiveRenderScale ?? null,
      gpu: drawn?.glRenderer || null,
      memoryUsedMb: memory?.usedMB ?? null,
      memoryLimitMb: memory?.limitMB ?? null,
      hitches: meter.hitches(),
      entities: from.getEntityCount(),
      apm: from.getApm(),
      backgrounded: isBackgrounded(),
    };
  };
}
