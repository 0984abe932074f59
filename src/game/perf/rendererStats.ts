// What the renderer says about itself.
import type { GraphicsProfile } from '../settings/graphics';

export const FRAME_PHASES = ['setup', 'entities', 'world', 'nameplates', 'submit', 'total'] as const;
export const WORLD_PHASES = [
  'camera',
  'sky',
  'lights',
  'water',
  'terrain',
  'foliage',
  'zoneFeatures',
  'props',
  'vfx',
] as const;
export type FramePhase = (typeof FRAME_PHASES)[number];
export type WorldPhase = (typeof WORLD_PHASES)[number];

export interface FoliageStats {
  modelQuality: number;
  modelBuckets: number;
  modelVisibleDraws: number;
  modelVisibleTriangles: number;
  grassQuality: number;
  grassActiveRadius: number;
  grassChunks: number;
  grassQueuedChunks: number;
  grassVisibleChunks: number;
  grassVisibleTufts: number;
}

/** Times are milliseconds. */
export interface RendererFrameStats {
  phaseMs: Record<FramePhase, number>;
  worldPhaseMs: Record<WorldPhase, number>;
  createdViews: number;
  removedViews: number;
  candidateViews: number;
  activeViews: number;
  visibleViews: number;
}

/** What has been prepared for the graphics card outside the frames. */
export interface GpuQueueStats {
  units: number;
  totalSyncMs: number;
  worstSyncMs: number;
  totalFrameGapMs: number;
  worstFrameGapMs: number;
  worstUnsharedFrameGapMs: number;
  pending: number;
  stallCount: number;
  active: { label: string; priority: number; ageMs: number } | null;
  waitingTails: { label: string; priority: number; ageMs: number }[];
  stalls: { label: string; priority: number; ageMs: number; settled: boolean }[];
  slowest: { label: string; syncMs: number }[];
  blockiest: { label: string; frameGapMs: number }[];
  worstWaitMs: number;
  longestWaits: { label: string; priority: number; waitMs: number; blockedBy: string | null }[];
  recent: { windowMs: number; units: number; worstSyncMs: number; worstWaitMs: number };
}

export interface RendererPerfStats {
  graphicsConfigVersion: number;
  tier: GraphicsProfile['tier'];
  currentZoneId: string | null;
  autoGovernor: boolean;
  budget: GraphicsProfile['budget'];
  renderScale: number;
  effectiveRenderScale: number;
  renderBudget: {
    mode: string;
    reason: string;
    pressure: number;
    frameMsEma: number;
    levels: Record<'grass' | 'foliage' | 'vfx' | 'lighting' | 'resolution', number>;
  };
  shadowCadenceHalfRate: boolean;
  pixelRatio: number;
  width: number;
  height: number;
  /** Of the whole last frame: shadows, colour and finish. */
  calls: number;
  triangles: number;
  /** The share of those that went into the shadow map. */
  shadowCalls: number;
  shadowTriangles: number;
  geometries: number;
  textures: number;
  programs: number;
  views: number;
  pooledVisuals: number;
  pendingChunks: number;
  foliage: FoliageStats;
  gpuQueue: GpuQueueStats;
  gpuPrep: {
    budget: {
      headroomMs: number;
      degrading: boolean;
      kinds: { kind: string; emaMs: number; samples: number }[];
      decisions: Record<string, number>;
    };
    events: object;
  };
  /** Of the last curtain. */
  prewarm: {
    elapsedMs: number;
    compileMs: number;
    compileTimedOut: boolean;
    programsAfter: number;
    manifestEntries: readonly { id: string; status: string; elapsedMs: number; programDelta: number }[];
    resume: { status: string; plannedUnits: number; startedUnits: number; failedUnits: number };
  } | null;
  entryDetailHorizon: { active: boolean; cap: number; targetFar: number; holdReason: string };
  glVendor: string;
  glRenderer: string;
  contextLost: number;
  contextRestored: number;
  nightAmount: number;
  /** Over the last 120 frames. */
  phaseMs: Record<FramePhase, { mean: number; p95: number; max: number }>;
  lastFrame: RendererFrameStats;
}
