// Snapshots as a monitor would have made them, for tests of whatever reads them.
import { PerfMonitor, type PerfSnapshot } from './perfMonitor';
import type { MeasuredRenderer, RendererPerfStats } from './rendererStats';

const phase = (p95: number) => ({ count: 600, avg: p95, p50: p95, p95, p99: p95, max: p95, long50: 0 });

/** What a strong card says of a quiet meadow. */
export const calmRenderer = {
  glRenderer: 'ANGLE (NVIDIA, NVIDIA GeForce RTX 4070 Direct3D11)',
  glVendor: 'Google Inc. (NVIDIA)',
  tier: 'high',
  calls: 300,
  triangles: 500_000,
  shadowCalls: 90,
  shadowTriangles: 100_000,
  pixelRatio: 1,
  contextLost: 0,
  contextRestored: 0,
  effectiveRenderScale: 1,
  programs: 60,
  textures: 120,
  graphicsConfigVersion: 1,
  autoGovernor: true,
  budget: { targetFps: 60 },
  renderScale: 1,
  prewarm: null,
  gpuQueue: {
    units: 0,
    totalSyncMs: 0,
    stallCount: 0,
    totalFrameGapMs: 0,
    waitingTails: [],
    stalls: [],
    slowest: [],
    blockiest: [],
    longestWaits: [],
    recent: { lanes: [] },
  },
  qualityBuckets: { features: { activePointLights: 4 } },
  lastFrame: { biome: 'vale', playerPosition: { x: 0, y: 0, z: 0 }, activeViews: 12, visibleViews: 5 },
  renderBudget: { caps: { targetCalls: 900, targetTriangles: 2_500_000 } },
  phaseMs: {
    setup: phase(0.2),
    entities: phase(1),
    world: phase(1.5),
    nameplates: phase(0.3),
    submit: phase(2),
    total: phase(5),
  },
} as unknown as RendererPerfStats;

export const silentRenderer = (stats = calmRenderer): MeasuredRenderer => ({
  perfStats: () => stats,
  vitals: () => ({ ...stats, activePointLights: stats.qualityBuckets.features.activePointLights }),
  lastFrameStats: stats.lastFrame,
  captureSceneCensus: () => {
    throw new Error('There is no scene');
  },
  gpuMemory: () => ({}),
  hitchStats: () => null,
  setHitchLogEnabled() {},
  skipNextHitch() {},
  resetDiagnosticSamples() {},
});

const QUIET = { traceEnabled: false, diagnosticsEnabled: false, enabled: false };

export function monitorByHand(renderer = silentRenderer()) {
  const time = { now: 1000 };
  const perf = new PerfMonitor(renderer, { switches: QUIET, clock: () => time.now });
  const frames = (count: number, ms: number): void => {
    for (let i = 0; i < count; i++) {
      time.now += ms;
      perf.frame(ms);
    }
  };
  return { perf, time, frames };
}

/** Ten seconds of frames that long. */
export function snapshotOf(frameMs: number, changes: Partial<PerfSnapshot> = {}): PerfSnapshot {
  const { perf, frames } = monitorByHand();
  frames(Math.round(10_000 / frameMs), frameMs);
  return { ...perf.report(), ...changes };
}
