// What the renderer says about itself. Times are milliseconds.
import type { BucketBands, GraphicsProfile } from '../settings/graphics';
import type { HitchSummary } from './frameHitches';
import type { SampleStats } from './samples';

export const FRAME_PHASES = ['setup', 'entities', 'world', 'nameplates', 'submit', 'total'] as const;
export const WORLD_PHASES = [
  'lights',
  'water',
  'terrain',
  'props',
  'foliage',
  'fish',
  'ambientScenery',
  'zoneVisibility',
  'zoneFeatures',
  'vfx',
  'camera',
  'ambience',
  'shadows',
  'sky',
  'sunSprites',
  'godRays',
] as const;
export type FramePhase = (typeof FRAME_PHASES)[number];
export type WorldPhase = (typeof WORLD_PHASES)[number];

interface Point3 {
  x: number;
  y: number;
  z: number;
}

/** By level of detail: `near` is the full model. */
export type ByLod = Record<string, number>;

export interface FoliageStats {
  modelQuality: number;
  modelBuckets: number;
  modelVisibleBuckets: number;
  modelBucketsByLod: ByLod;
  modelVisibleByLod: ByLod;
  modelDraws: number;
  modelVisibleDraws: number;
  modelDrawsByLod: ByLod;
  modelVisibleDrawsByLod: ByLod;
  modelTriangles: number;
  modelVisibleTriangles: number;
  modelTrianglesByLod: ByLod;
  modelVisibleTrianglesByLod: ByLod;
  grassEnabled: boolean;
  grassQuality: number;
  grassActiveRadius: number;
  grassChunks: number;
  grassReadyChunks: number;
  grassVisibleChunks: number;
  grassQueuedChunks: number;
  grassTufts: number;
  grassVisibleTufts: number;
  grassBuiltChunks: number;
  grassDisposedChunks: number;
  grassLastBuildMs: number;
  grassBuildMs: number;
  grassCacheLimit: number;
}

type BudgetLevels = Record<'grass' | 'foliage' | 'vfx' | 'lighting' | 'resolution', number>;

/** The last time that a player could have seen the quality change. */
export interface QualityChangeStats {
  atMs: number;
  ageMs: number;
  mode: string;
  reason: string;
  previousLevels: BudgetLevels;
  levels: BudgetLevels;
}

export interface RenderCategoryStats {
  objects: number;
  draws: number;
  triangles: number;
  points: number;
  materials: number;
  materialSamples: string[];
}

/** Estimates of what is in the scene, from a walk through it in an idle moment. */
export interface RenderDiagnosticsSnapshot {
  enabled: boolean;
  totalObjects: number;
  estimatedDraws: number;
  estimatedTriangles: number;
  estimatedPoints: number;
  programs: number;
  programDelta: number;
  textures: number;
  textureDelta: number;
  newMaterials: string[];
  firstVisibleObjects: { category: string; name: string; materials: string[] }[];
  categories: Record<string, RenderCategoryStats>;
}

export interface RendererFrameStats {
  phaseMs: Record<FramePhase, number>;
  worldPhaseMs: Record<WorldPhase, number>;
  cameraPosition: Point3;
  playerPosition: Point3;
  /** The land whose air is shown. */
  biome: string;
  createdViews: number;
  createdViewTypes: string[];
  removedViews: number;
  candidateViews: number;
  activeViews: number;
  visibleViews: number;
}

/** The same, with what is only worked out when somebody asks. */
export interface ReportedFrameStats extends RendererFrameStats {
  foliage: FoliageStats;
  renderDiagnostics: RenderDiagnosticsSnapshot;
  lastQualityChange: QualityChangeStats | null;
}

interface QueuedUnit {
  label: string;
  priority: number;
  ageMs: number;
}
interface UnitCost {
  label: string;
  priority: number;
  syncMs: number;
  frameGapMs: number;
}
interface QueueStretch {
  units: number;
  worstSyncMs: number;
  worstFrameGapMs: number;
  worstWaitMs: number;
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
  active: QueuedUnit | null;
  waitingTails: QueuedUnit[];
  stalls: (QueuedUnit & { settled: boolean })[];
  slowest: UnitCost[];
  blockiest: UnitCost[];
  worstWaitMs: number;
  longestWaits: {
    label: string;
    priority: number;
    waitMs: number;
    blockedBy: string | null;
    blockedByPriority: number | null;
    waitedOnTailCap: boolean;
    tails: number;
  }[];
  recent: QueueStretch & {
    windowMs: number;
    totalSyncMs: number;
    totalFrameGapMs: number;
    lanes: (QueueStretch & { priority: number; totalWaitMs: number })[];
  };
}

export interface BudgetVariantStats {
  index: number;
  levels: BudgetLevels;
  elapsedMs: number;
  syncMs: number;
  programsBefore: number;
  programsAfter: number;
  programDelta: number;
  passes: number;
}

export interface CompileUnitStats {
  id: string;
  lane: string;
  submittedAtMs: number | null;
  syncEndAtMs: number | null;
  settledAtMs: number | null;
  failedAtMs: number | null;
  programsBefore: number | null;
  programsAfter: number | null;
  programDelta: number | null;
  chargedLinks: number | null;
  syncMs: number | null;
  settledDurationMs: number | null;
  statusAtReveal: string | null;
}

export interface LinkWindowStats {
  state: string;
  windowLinks: number;
  minWindowLinks: number;
  maxWindowLinks: number;
  maxWindowObserved: number;
  estimatedLinksPerUnit: number;
  inFlightLinks: number;
  inFlightUnits: number;
  peakInFlightLinks: number;
  submittedUnits: number;
  settledUnits: number;
  failedUnits: number;
  backoffCount: number;
  noProgressCount: number;
  lastSettlementMs: number | null;
  transitions: {
    atMs: number;
    from: string;
    to: string;
    reason: string;
    windowLinks: number;
    inFlightLinks: number;
  }[];
}

export interface LinkPacingReceipt {
  available: boolean;
  source: string;
  mode: string;
  linksPerSecond: number | null;
  burst: number | null;
  compileBatchRoots: number | null;
  hardMaxMs: number | null;
  chargedLinks: number;
  scope: string;
  submitStop: object;
  adaptive?: LinkWindowStats;
}

/** Estimates, where render diagnostics are on. */
export interface DiagnosticsBaseline
  extends Pick<
    RenderDiagnosticsSnapshot,
    'programs' | 'textures' | 'totalObjects' | 'estimatedDraws' | 'estimatedTriangles'
  > {
  categories: Record<string, Pick<RenderCategoryStats, 'draws' | 'triangles' | 'materials'>>;
}

/** What the last curtain got done. */
export interface PrewarmStats {
  diagnosticsBaseline: DiagnosticsBaseline | null;
  elapsedMs: number;
  maxMs: number;
  remainingMs: number;
  budgetUsedRatio: number;
  timedOut: boolean;
  createdViews: number;
  candidateViews: number;
  renderPasses: number;
  programsBefore: number;
  programsAfter: number;
  texturesBefore: number;
  texturesAfter: number;
  compileMode: string;
  compileMs: number;
  compileTimedOut: boolean;
  manifestPlanned: number;
  manifestCompleted: number;
  manifestPartial: number;
  manifestSkipped: number;
  manifestTimedOut: number;
  manifestFailed: number;
  partialEntryIds: string[];
  timedOutEntryIds: string[];
  failedEntryIds: string[];
  manifestEntries: readonly {
    id: string;
    category: string;
    required: boolean;
    status: string;
    elapsedMs: number;
    remainingMsAfter: number;
    programDelta: number;
    textureDelta: number;
    workDone: number;
    workPlanned: number;
    budgetVariants: readonly BudgetVariantStats[];
    detail: string;
  }[];
  resume: {
    status: string;
    plannedEntries: number;
    plannedUnits: number;
    startedUnits: number;
    failedUnits: number;
    failedUnitIds: string[];
    entries: object[];
  };
  prewarmPacing: LinkPacingReceipt;
  compileUnits: readonly CompileUnitStats[];
}

export interface BuildStats {
  count: number;
  lastMs: number;
  emaMs: number;
  maxMs: number;
  maxAtMs: number;
  totalMs: number;
}

/** What has been built on the page's thread, by kind. */
export interface BuildLedgerSnapshot {
  kinds: Record<string, BuildStats>;
  /** The one with the most building in it. */
  worstFrame: { ms: number; count: number; atMs: number };
  slowest: { kind: string; ms: number; atMs: number }[];
}

export interface ZonePrepareStats {
  zoneId: string;
  skyMs: number;
  terrainMs: number;
  waterMs: number;
  featuresMs: number;
  totalMs: number;
}

/** Of making ready who lives there. */
export interface ZonePrewarmStats {
  zoneId: string;
  buildMs: number;
  compileMs: number;
  passMs: number;
}

export interface RendererPerfStats {
  graphicsConfigVersion: number;
  tier: GraphicsProfile['tier'];
  currentZoneId: string | null;
  qualityBuckets: {
    version: number;
    bands: BucketBands;
    baseline: GraphicsProfile['bucketBaselines'];
    levels: GraphicsProfile['bucketBaselines'];
    features: Pick<
      GraphicsProfile,
      | 'composer'
      | 'ao'
      | 'standardMaterials'
      | 'lowPlus'
      | 'leanFoliage'
      | 'terrainSplat'
      | 'windSway'
      | 'maxPointLights'
      | 'shadowMap'
      | 'iosMemoryProfile'
    > & { activePointLights: number };
  };
  autoGovernor: boolean;
  budget: GraphicsProfile['budget'];
  renderScale: number;
  effectiveRenderScale: number;
  renderBudget: {
    mode: string;
    reason: string;
    pressure: number;
    frameMsEma: number;
    /** Of handing a frame to the driver; the number of late ones fades. */
    lastSubmitStallMs: number;
    recentSubmitStalls: number;
    levels: BudgetLevels;
    caps: { targetCalls: number; targetTriangles: number };
  };
  shadowCadenceHalfRate: boolean;
  pixelRatio: number;
  width: number;
  height: number;
  /** Of the whole last frame: simulations, shadows, colour and finish. */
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
  glVendor: string;
  glRenderer: string;
  contextLost: number;
  contextRestored: number;
  nightAmount: number;
  /** Over the last 600 frames. */
  phaseMs: Record<FramePhase, SampleStats>;
  renderDiagnostics: RenderDiagnosticsSnapshot;
  lastFrame: ReportedFrameStats;
  prewarm: PrewarmStats | null;
  entryDetailHorizon: { active: boolean; cap: number; targetFar: number; holdReason: string };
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
  buildLedger: BuildLedgerSnapshot;
  lookPieces: { variants: number; bodies: number };
  zoneStreaming: {
    prepared: number;
    preparing: string[];
    queued: number;
    last: ZonePrepareStats | null;
    lastPrewarm: ZonePrewarmStats | null;
  };
}

export interface SceneCensusRow {
  category: string;
  roots: number;
  visibleRoots: number;
  calls: number;
  triangles: number;
  points: number;
  callsShare: number;
  trianglesShare: number;
}

/** What each part of the scene costs to draw, found by leaving it out. */
export interface SceneCensus {
  atMs: number;
  tier: string;
  playerPosition: Point3;
  cameraPosition: Point3;
  baseline: { calls: number; triangles: number; points: number; lines: number };
  shadow: { measured: boolean; calls: number; triangles: number; callsShare: number };
  rows: SceneCensusRow[];
  /** What no category accounts for. */
  residual: { calls: number; triangles: number };
  programs: number;
  textures: number;
  geometries: number;
  renders: number;
}

/** What may explain a slow frame. It is looked at every few seconds while one plays, so it must cost next to nothing. */
export interface RendererVitals
  extends Pick<
    RendererPerfStats,
    | 'programs'
    | 'textures'
    | 'geometries'
    | 'calls'
    | 'triangles'
    | 'views'
    | 'gpuQueue'
    | 'effectiveRenderScale'
    | 'renderBudget'
    | 'nightAmount'
  > {
  activePointLights: number;
}

/** The renderer, as whoever measures it needs it. */
export interface MeasuredRenderer {
  perfStats(): RendererPerfStats;
  vitals(): RendererVitals;
  /** Rewritten in every frame. */
  readonly lastFrameStats: RendererFrameStats;
  captureSceneCensus(): SceneCensus;
  /** Bytes by what they are for. */
  gpuMemory(): Record<string, number>;
  hitchStats(): HitchSummary | null;
  setHitchLogEnabled(on: boolean): void;
  /** The next frame is long for a reason that isn't the game's. */
  skipNextHitch(): void;
  resetDiagnosticSamples(): void;
}
