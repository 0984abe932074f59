// What a page tells the game's own server about how it runs: a flat head that can be grouped and charted, and the bulkier
// figures behind it.
import { PRESET_NUMBERS, tierOfPreset } from '../../settings/presets';
import type { SettingsStore } from '../../settings/settings';
import { CLIENT } from '../../settings/version';
import { isSoftwareGpuRenderer, perfDoctorFindings } from '../diagnosis/perfDoctor';
import type { PerfSnapshot } from '../perfMonitor';
import type {
  BudgetVariantStats,
  CompileUnitStats,
  GpuQueueStats,
  LinkPacingReceipt,
  PrewarmStats,
} from '../rendererStats';
import { prewarmDigestStore } from './prewarmDigestStore';

const SCHEMA_VERSION = 1;
const SESSION_KEY = 'qel_perf_session';
/**
 * Caps that keep a report small. A list keeps its first places, save for `stalls`, which keeps its
 * last, and `compileUnits`, which are chosen by weight.
 */
const LIST = { compileUnits: 12, budgetVariants: 8, stalls: 6, tails: 4, units: 4, waits: 4, lanes: 6 };

/** Where the player is, and among how many. */
export interface WorldTelemetry {
  zoneId: string;
  simEntities: number;
}

function freshSessionId(): string {
  return `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;
}

/** One for each tab, reloads included. */
export function perfSessionId(): string {
  // Reading or writing the storage throws where the browser bars it. The id made then is kept
  // nowhere, so a second call gives another, and a caller that needs one id throughout must hold
  // on to the first answer.
  try {
    const known = sessionStorage.getItem(SESSION_KEY);
    if (known) return known;
    // Only pages from a safe origin may make a better one.
    const made = globalThis.crypto?.randomUUID?.() ?? freshSessionId();
    sessionStorage.setItem(SESSION_KEY, made);
    return made;
  } catch {
    return freshSessionId();
  }
}

/** Groups the thousand names of graphics cards. */
export function gpuRendererBucket(renderer: string): string {
  const text = renderer.toLowerCase();
  const names = (...parts: string[]) => parts.some((part) => text.includes(part));
  if (text === '') return 'unknown';
  // Asked before the makers, so that a software renderer with a maker's name in it isn't counted
  // as that maker's card.
  if (isSoftwareGpuRenderer(renderer)) return 'software';
  if (names('apple')) {
    // Wants a digit right after the m, so the word "Metal" doesn't match, and stops at the comma
    // that ends the chip's name. Inner spaces then become dashes.
    const chip = /m[1-9][a-z\d ]*/i.exec(renderer)?.[0].trim();
    return chip ? `apple-${chip.toLowerCase().replace(/\s+/g, '-')}` : 'apple';
  }
  if (names('intel')) return names('iris') ? 'intel-iris' : names('uhd', 'hd graphics') ? 'intel-uhd' : 'intel';
  if (names('nvidia', 'geforce', 'rtx', 'gtx')) return 'nvidia';
  if (names('amd', 'radeon')) return 'amd';
  // An unknown make keeps a name of its own, cut to 48 characters so that a long one can't make an
  // endless label. Runs of signs other than letters, digits, `_`, `.` and `-` turn into one dash.
  return renderer
    .slice(0, 48)
    .replace(/[^\w.-]+/g, '-')
    .toLowerCase();
}

/**
 * The patterns must stay without the `g` flag, or `test` would remember its place between calls
 * and miss matches.
 */
const firstMatch = (text: string, families: readonly (readonly [string, RegExp])[]): string =>
  families.find(([, pattern]) => pattern.test(text))?.[0] ?? 'other';

/** The order matters: most browsers also name those that they descend from. */
const BROWSERS = [
  ['edge', /Edg\//],
  ['opera', /OPR\//],
  ['samsung', /SamsungBrowser/],
  ['firefox', /Firefox|FxiOS/],
  ['electron', /Electron/],
  ['chrome', /Chrom(e|ium)|CriOS/],
  ['safari', /Safari/],
] as const;
/**
 * Android also names Linux, so it has to be asked first.
 */
const SYSTEMS = [
  ['ios', /iPhone|iPad|iPod/],
  ['android', /Android/],
  ['windows', /Windows/],
  ['macos', /Macintosh/],
  ['chromeos', /CrOS/],
  ['linux', /Linux/],
] as const;

/**
 * `edges` must rise. The lower edge belongs to a bucket and the upper one doesn't: with 10, 25, 50
 * and 100, a value of 9 gives `0-9`, 25 gives `25-49` and 100 gives `100+`. The labels suit whole
 * numbers, as they end at the edge minus one.
 */
const bucketOf = (value: number, edges: readonly number[]): string => {
  const above = edges.findIndex((edge) => value < edge);
  const low = above < 0 ? edges[edges.length - 1] : (edges[above - 1] ?? 0);
  return above < 0 ? `${low}+` : `${low}-${edges[above] - 1}`;
};
/**
 * Each number is the first length that no longer belongs. The list must rise, as the first fit is
 * taken: 1920 is `full-hd`, and 2700 is already `uhd`.
 */
const VIEWPORTS = [
  ['phone', 700],
  ['small', 1100],
  ['hd', 1500],
  ['full-hd', 2000],
  ['qhd', 2700],
] as const;

function viewportBucket(width: number, height: number): string {
  // The longer side, so that turning a phone doesn't change its bucket.
  const longer = Math.max(width, height);
  return VIEWPORTS.find(([, below]) => longer < below)?.[0] ?? 'uhd';
}

/**
 * Ranks the places rather than the units, keeps the twelve heaviest and then reads the list in its
 * old order. Missing stats give `undefined`, an empty list an empty one.
 */
export function compileUnitDigest(units: readonly CompileUnitStats[] | undefined) {
  if (!units) return undefined;
  // Compared with `null`, so that a failure at 0 ms still counts.
  const failed = (unit: CompileUnitStats) => Number(unit.failedAtMs !== null);
  // Failed units come first, then the longest synchronous work, then the longest time to settle,
  // with missing times taken as 0. On a tie the earlier place wins.
  const byWeight = [...units.keys()].sort((a, b) => {
    const [one, other] = [units[a], units[b]];
    return (
      failed(other) - failed(one) ||
      (other.syncMs ?? 0) - (one.syncMs ?? 0) ||
      (other.settledDurationMs ?? 0) - (one.settledDurationMs ?? 0) ||
      a - b
    );
  });
  const kept = new Set(byWeight.slice(0, LIST.compileUnits));
  return units
    .filter((_, place) => kept.has(place))
    .map((unit) => ({
      id: unit.id,
      lane: unit.lane,
      submittedAtMs: unit.submittedAtMs,
      syncEndAtMs: unit.syncEndAtMs,
      settledAtMs: unit.settledAtMs,
      failedAtMs: unit.failedAtMs,
      programsBefore: unit.programsBefore,
      programsAfter: unit.programsAfter,
      programDelta: unit.programDelta,
      chargedLinks: unit.chargedLinks,
      syncMs: unit.syncMs,
      settledDurationMs: unit.settledDurationMs,
      statusAtReveal: unit.statusAtReveal,
    }));
}

const budgetVariantDigest = (variants: readonly BudgetVariantStats[]) => variants.slice(0, LIST.budgetVariants);

function prewarmPacingDigest(pacing: LinkPacingReceipt | undefined, withTransitions: boolean) {
  if (!pacing) return null;
  const { adaptive, ...rest } = pacing;
  if (!adaptive) return { ...rest, adaptive: null };
  // The transitions are one of the long lists; when they are left out, the other adaptive figures
  // still go.
  const { transitions, ...window } = adaptive;
  return { ...rest, adaptive: withTransitions ? { ...window, transitions } : window };
}

/** The long lists go out only when they have changed since the last report that arrived. */
export function prewarmSummary(stats: PrewarmStats | null) {
  // Cleared first, so that a report without prewarm stats or with unchanged lists leaves no old
  // key for `post` to commit.
  prewarmDigestStore.pendingKey = null;
  if (!stats) return null;
  const { manifestEntries, compileUnits, prewarmPacing } = stats;
  const units = compileUnitDigest(compileUnits);
  const variants = manifestEntries.map(({ budgetVariants }) => budgetVariantDigest(budgetVariants));
  // Made from the shortened lists, so a change that the caps hide doesn't send them again. The
  // transitions are compared uncut.
  const key = JSON.stringify([units, variants, prewarmPacing?.adaptive?.transitions ?? null]);
  const changed = prewarmDigestStore.differs(key);
  // Noted here, but committed by `post` once the server has taken the report. Were it committed
  // now, a failed post would lose the lists, as the next report would call them unchanged.
  if (changed) prewarmDigestStore.pendingKey = key;
  // The plain figures go out either way. `prewarmListsUnchanged` tells the reader to take the
  // units, variants and transitions from an earlier report.
  return {
    elapsedMs: stats.elapsedMs,
    maxMs: stats.maxMs,
    remainingMs: stats.remainingMs,
    budgetUsedRatio: stats.budgetUsedRatio,
    timedOut: stats.timedOut,
    createdViews: stats.createdViews,
    candidateViews: stats.candidateViews,
    renderPasses: stats.renderPasses,
    programsDelta: stats.programsAfter - stats.programsBefore,
    texturesDelta: stats.texturesAfter - stats.texturesBefore,
    compileMode: stats.compileMode,
    compileMs: stats.compileMs,
    compileTimedOut: stats.compileTimedOut,
    manifestPlanned: stats.manifestPlanned,
    manifestCompleted: stats.manifestCompleted,
    manifestPartial: stats.manifestPartial,
    manifestSkipped: stats.manifestSkipped,
    manifestTimedOut: stats.manifestTimedOut,
    manifestFailed: stats.manifestFailed,
    partialEntryIds: stats.partialEntryIds,
    timedOutEntryIds: stats.timedOutEntryIds,
    failedEntryIds: stats.failedEntryIds,
    resume: stats.resume,
    prewarmPacing: prewarmPacingDigest(prewarmPacing, changed),
    ...(changed ? { compileUnits: units } : { prewarmListsUnchanged: true }),
    entries: manifestEntries.map((entry, place) => ({
      id: entry.id,
      category: entry.category,
      required: entry.required,
      status: entry.status,
      elapsedMs: entry.elapsedMs,
      remainingMsAfter: entry.remainingMsAfter,
      programDelta: entry.programDelta,
      textureDelta: entry.textureDelta,
      workDone: entry.workDone,
      workPlanned: entry.workPlanned,
      detail: entry.detail,
      ...(changed && { budgetVariants: variants[place] }),
    })),
  };
}

function gpuQueueDigest(queue: GpuQueueStats) {
  const { waitingTails, stalls, slowest, blockiest, longestWaits, recent } = queue;
  // The spread has to come first, or the full lists would win over the cut ones. The stats
  // themselves stay untouched.
  return {
    ...queue,
    waitingTails: waitingTails.slice(0, LIST.tails),
    stalls: stalls.slice(-LIST.stalls),
    slowest: slowest.slice(0, LIST.units),
    blockiest: blockiest.slice(0, LIST.units),
    longestWaits: longestWaits.slice(0, LIST.waits),
    recent: { ...recent, lanes: recent.lanes.slice(0, LIST.lanes) },
  };
}

/** A measuring run names itself in the address; everybody else plays. */
function reportSource(): { source: string; scenario: string | null } {
  // Without a location the search is `undefined`, which gives an empty set of parameters, and so
  // `null` here and `play` as the source.
  const scenario = new URLSearchParams(globalThis.location?.search).get('benchmark');
  return { source: scenario ? 'benchmark' : 'play', scenario };
}

/**
 * Answers `null` as long as there is no renderer. Otherwise it also sets
 * `prewarmDigestStore.pendingKey`, by way of `prewarmSummary`, so a report has to be handed to
 * `post` before the next one is built, or the key would belong to other lists.
 */
export function buildPerfReport(
  snapshot: PerfSnapshot,
  settings: Pick<SettingsStore, 'get'>,
  sessionId: string,
  characterId: number | null,
  worldTelemetry: WorldTelemetry | null = null,
  desktopShell = false,
) {
  const { renderer, frameMs, browser, device, windows, assets } = snapshot;
  if (!renderer) return null;
  const { lastFrame } = renderer;
  const { longTasks, memory } = browser;
  const { source, scenario } = reportSource();
  const viewportWidth = Math.max(1, Math.round(globalThis.innerWidth ?? 1));
  const viewportHeight = Math.max(1, Math.round(globalThis.innerHeight ?? 1));
  // A preset that stands for no tier is reported as `custom` if it has that number, and else as
  // `unknown`.
  const preset = settings.get('graphicsPreset');
  // The place is the benchmark scenario, else the zone, else the source. Thirty active views fall
  // into `25-49`. Memory figures that the browser doesn't give are sent as `null`. The trace is
  // spread in, so that a report without one has no such key.
  return {
    schemaVersion: SCHEMA_VERSION,
    releaseVersion: CLIENT.version,
    buildId: CLIENT.build,
    sessionId,
    characterId,
    graphicsPreset: tierOfPreset(preset) ?? (preset === PRESET_NUMBERS.custom ? 'custom' : 'unknown'),
    graphicsConfigVersion: renderer.graphicsConfigVersion,
    gfxTier: renderer.tier,
    autoGovernor: renderer.autoGovernor,
    targetFps: renderer.budget.targetFps,
    renderScale: renderer.renderScale,
    effectiveRenderScale: renderer.effectiveRenderScale,
    fpsAvg: snapshot.fps,
    frameP95Ms: frameMs.p95,
    frameP99Ms: frameMs.p99,
    longFrameCount: frameMs.long50,
    rendererCalls: renderer.calls,
    rendererTriangles: renderer.triangles,
    rendererTextures: renderer.textures,
    rendererPrograms: renderer.programs,
    contextLostCount: renderer.contextLost,
    longTaskCount: longTasks.count,
    longTaskP95Ms: longTasks.p95,
    memoryUsedMb: memory?.usedMB ?? null,
    memoryLimitMb: memory?.limitMB ?? null,
    dpr: device.dpr,
    viewportWidth,
    viewportHeight,
    viewportBucket: viewportBucket(viewportWidth, viewportHeight),
    deviceMemory: device.deviceMemory,
    hardwareConcurrency: device.hardwareConcurrency,
    mobileTouch: device.mobileTouch,
    browserFamily: firstMatch(device.userAgent, BROWSERS),
    osFamily: firstMatch(device.userAgent, SYSTEMS),
    glVendor: renderer.glVendor,
    glRenderer: renderer.glRenderer,
    glRendererBucket: gpuRendererBucket(renderer.glRenderer),
    source,
    zoneOrScenario: scenario ?? worldTelemetry?.zoneId ?? source,
    simEntities: worldTelemetry?.simEntities ?? null,
    activeViews: lastFrame.activeViews,
    visibleViews: lastFrame.visibleViews,
    crowdBucket: bucketOf(lastFrame.activeViews, [10, 25, 50, 100]),
    worst10sFrameP95Ms: windows.worst10s?.frameMs.p95 ?? null,
    suggestionIds: perfDoctorFindings(snapshot, globalThis.location?.search ?? '', { desktopShell }).map(
      ({ id }) => id,
    ),
    rawSummary: {
      graphicsConfigVersion: renderer.graphicsConfigVersion,
      seconds: snapshot.seconds,
      frames: snapshot.frames,
      hiddenPresentSkips: snapshot.hiddenPresentSkips,
      windows,
      mainMs: snapshot.mainMs,
      rendererPhaseMs: renderer.phaseMs,
      rendererFoliage: renderer.foliage,
      rendererBudget: renderer.renderBudget,
      rendererQualityBuckets: renderer.qualityBuckets,
      rendererDiagnostics: renderer.renderDiagnostics,
      rendererPrewarmSummary: prewarmSummary(renderer.prewarm),
      rendererGpuQueue: gpuQueueDigest(renderer.gpuQueue),
      assets,
      input: snapshot.input,
      hud: snapshot.hud,
      netPipeline: snapshot.netPipeline,
      heapSawtooth: snapshot.heapSawtooth,
      browser: {
        longTasks: {
          totalMs: longTasks.totalMs,
          avg: longTasks.avg,
          max: longTasks.max,
          lastAge: longTasks.lastAge,
        },
      },
      ...(snapshot.devTrace && { devTrace: snapshot.devTrace }),
    },
  };
}

/**
 * Follows from the builder, so a field added there needs no second list. `send` deals with the
 * `null`.
 */
export type PerfReport = NonNullable<ReturnType<typeof buildPerfReport>>;
