// For whoever looks for a stutter: the worst frames, the longest pieces of work and the browser's long tasks, each with
// all that was known of it.

import { usedHeapBytes } from '../heap';
import type { PerfBucket } from '../perfMonitor';
import type {
  MeasuredRenderer,
  RenderDiagnosticsSnapshot,
  RendererPerfStats,
  ReportedFrameStats,
} from '../rendererStats';
import { rounded } from '../samples';

/**
 * Names ending in Ms are thresholds in milliseconds, the others the greatest length of a list.
 * Together they bound the size of the trace, however long the game runs.
 */
const LIMITS = {
  worstFrames: 24,
  minFrameMs: 50,
  spanMs: 8,
  spans: 40,
  longTasks: 40,
  attributions: 3,
  submitStallMs: 40,
  listed: 12,
  categories: 8,
  details: 8,
};

/**
 * Null and undefined become an empty string, not the words "null" and "undefined".
 */
const text = (value: unknown, length: number): string => String(value ?? '').slice(0, length);

type FrameReason =
  'frame-gap' | 'main-bucket' | 'renderer-total' | 'renderer-submit' | 'renderer-world' | 'renderer-entities';

/**
 * Times count from the trace's startedAt. In browser, longTaskLastAgeMs is -1 as long as no long
 * task has been seen.
 */
interface DevTraceFrame {
  atMs: number;
  frameMs: number;
  scoreMs: number;
  reasons: FrameReason[];
  mainMs: Record<PerfBucket, number>;
  renderer: object | null;
  browser: { longTaskCount: number; longTaskTotalMs: number; longTaskLastAgeMs: number; memoryUsedMb: number | null };
  stallAttribution?: object;
  firstSeen?: { materials: string[]; objects: RenderDiagnosticsSnapshot['firstVisibleObjects'] };
}

/**
 * atMs is the same as endMs: a span is filed under the moment it ended.
 */
interface DevTraceSpan {
  atMs: number;
  startMs: number;
  endMs: number;
  durationMs: number;
  name: string;
  kind: string;
  detail?: Record<string, unknown>;
}

interface DevLongTask {
  startMs: number;
  endMs: number;
  durationMs: number;
  name: string;
  entryType: string;
  attribution: Record<string, string>[];
}

export interface DevTraceRecord {
  enabled: true;
  worstFrameLimit: number;
  minFrameMs: number;
  frames: DevTraceFrame[];
  spans: DevTraceSpan[];
  longTasks: object[];
}

/**
 * Sorting comes before the cut, so the categories with the most triangles survive. Draws and then
 * the name settle ties, which keeps the order steady from one record to the next.
 */
export function topRenderCategories({ categories }: RenderDiagnosticsSnapshot) {
  return Object.entries(categories)
    .map(([key, { materialSamples, ...counts }]) => ({
      name: text(key, 80),
      ...counts,
      materialSamples: materialSamples.slice(0, 4),
    }))
    .sort((a, b) => b.triangles - a.triangles || b.draws - a.draws || a.name.localeCompare(b.name))
    .slice(0, LIMITS.categories);
}

/** What the frame drew whose handing over took so long. */
function submitStallRecord(stats: RendererPerfStats, frame: ReportedFrameStats): object {
  // Scene totals come from stats, what belongs to the single frame from frame. The longer lists
  // are cut, since a record like this may hang on each of the frames kept.
  const { renderDiagnostics: seen, createdViewTypes, phaseMs } = frame;
  return {
    submitMs: rounded(phaseMs.submit),
    totalMs: rounded(phaseMs.total),
    calls: stats.calls,
    triangles: stats.triangles,
    programs: stats.programs,
    textures: stats.textures,
    programDelta: seen.programDelta,
    textureDelta: seen.textureDelta,
    cameraPosition: frame.cameraPosition,
    playerPosition: frame.playerPosition,
    biome: frame.biome,
    createdViews: frame.createdViews,
    removedViews: frame.removedViews,
    candidateViews: frame.candidateViews,
    activeViews: frame.activeViews,
    visibleViews: frame.visibleViews,
    createdViewTypes: createdViewTypes.slice(0, LIMITS.listed),
    lastQualityChange: frame.lastQualityChange,
    renderBudget: stats.renderBudget,
    qualityLevels: stats.qualityBuckets.levels,
    qualityFeatures: stats.qualityBuckets.features,
    foliage: stats.foliage,
    diagnostics: {
      enabled: seen.enabled,
      totalObjects: seen.totalObjects,
      estimatedDraws: seen.estimatedDraws,
      estimatedTriangles: seen.estimatedTriangles,
      estimatedPoints: seen.estimatedPoints,
      newMaterials: seen.newMaterials.slice(0, LIMITS.listed),
      firstVisibleObjects: seen.firstVisibleObjects.slice(0, LIMITS.listed),
      topCategories: topRenderCategories(seen),
    },
  };
}

/**
 * Flattens a free-form detail into short plain values. NaN and infinities become null, arrays a
 * comma-separated string of their first 8 items, and other objects their string form. Only the
 * first 8 keys are looked at, and an undefined value uses up one of these places. Null comes back
 * when nothing was kept, so the caller can leave the field out.
 */
export function traceDetailRecord(detail: Record<string, unknown>): Record<string, unknown> | null {
  const kept: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(detail).slice(0, LIMITS.details)) {
    if (value === undefined) continue;
    // Keys that agree in their first 40 characters share one place, and the later value wins.
    const name = key.slice(0, 40);
    if (typeof value === 'number') kept[name] = Number.isFinite(value) ? rounded(value) : null;
    else if (typeof value === 'boolean' || value === null) kept[name] = value;
    else if (Array.isArray(value)) {
      kept[name] = value
        .slice(0, 8)
        .map((item) => text(item, 40))
        .join(',');
    } else kept[name] = text(value, 120);
  }
  return Object.keys(kept).length > 0 ? kept : null;
}

/**
 * The two values are read anew for each frame, so the monitor has to update them before
 * recordDevTraceFrame is called.
 */
interface TracedMonitor {
  readonly lastFrameMs: number;
  readonly lastBucketMs: Record<PerfBucket, number>;
}

/**
 * Holds three bounded lists: the frames with the highest scores, the longest spans and the newest
 * long tasks. Frames and long tasks are handed in from outside; spans also arrive through the
 * observer set up in the constructor. The lists are independent until record() ties each long task
 * to its nearest frame and span. Listed times are relative to startedAt, so arguments must use the
 * page's performance clock.
 */
export class DevTrace {
  private readonly frames: DevTraceFrame[] = [];
  private readonly spans: DevTraceSpan[] = [];
  private readonly longTasks: DevLongTask[] = [];
  /**
   * Totals since the last reset, which go on counting tasks that have already fallen out of the
   * list. Here lastEnd stays on the page's clock.
   */
  private readonly seen = { count: 0, totalMs: 0, lastEnd: 0 };

  /**
   * The renderer comes as a function and is asked again for each frame, so one that appears or
   * goes away later is noticed.
   */
  constructor(
    private readonly monitor: TracedMonitor,
    private readonly renderer: () => MeasuredRenderer | null,
    private startedAt: number,
  ) {
    // Whatever is marked on the page's timeline: zones, prewarming, the stages of entering.
    new PerformanceObserver((marks) => {
      // Entries arrive in batches some time after the work, but carry their own start times.
      // Without the buffered flag, measures made before this point aren't delivered.
      for (const { name, startTime, duration, entryType } of marks.getEntries())
        this.recordDevTraceSpan(name, startTime, duration, entryType);
    }).observe({ type: 'measure' });
  }

  /**
   * Moving the origin and emptying the lists belong together: entries kept from before would be
   * relative to the old origin and could not be compared with new ones.
   */
  reset(startedAt: number): void {
    this.startedAt = startedAt;
    this.frames.length = this.spans.length = this.longTasks.length = 0;
    Object.assign(this.seen, { count: 0, totalMs: 0, lastEnd: 0 });
  }

  /**
   * Scores a frame by its largest single measure, not by a sum. A frame gap of 30 ms with a main
   * bucket of 55 scores 55 and is kept with 'main-bucket' as its only reason.
   */
  recordDevTraceFrame(now: number): void {
    const { lastFrameMs, lastBucketMs } = this.monitor;
    const renderer = this.renderer();
    const phases = renderer?.lastFrameStats.phaseMs;
    let main = 0;
    // The slowest bucket stands for them all; several middling ones don't add up to a slow frame.
    for (const bucket in lastBucketMs) main = Math.max(main, lastBucketMs[bucket as PerfBucket]);
    // Without a renderer its phases count as 0 and can't lift the score.
    const { total = 0, submit = 0, world = 0, entities = 0 } = phases ?? {};
    const scoreMs = Math.max(lastFrameMs, main, total, submit, world, entities);
    if (scoreMs < LIMITS.minFrameMs) return;

    const measures: [FrameReason, number][] = [
      ['frame-gap', lastFrameMs],
      ['main-bucket', main],
      ['renderer-total', total],
      ['renderer-submit', submit],
      ['renderer-world', world],
      ['renderer-entities', entities],
    ];
    const { frames, seen } = this;
    const heap = usedHeapBytes();
    // The full statistics are asked for only after the threshold, so ordinary frames don't pay for
    // them.
    const stats = renderer?.perfStats();
    const { newMaterials = [], firstVisibleObjects = [] } = stats?.lastFrame.renderDiagnostics ?? {};
    // Spreading false or undefined adds nothing, so the last two fields exist only when their
    // condition holds. The stall threshold is lower than the one for reasons: in a frame of 60 ms,
    // a submit of 45 brings a stallAttribution but not the reason 'renderer-submit'.
    frames.push({
      atMs: rounded(now - this.startedAt),
      frameMs: rounded(lastFrameMs),
      scoreMs: rounded(scoreMs),
      reasons: measures.filter(([, ms]) => ms >= LIMITS.minFrameMs).map(([reason]) => reason),
      mainMs: { ...lastBucketMs },
      renderer: stats ? rendererFacts(stats) : null,
      browser: {
        longTaskCount: seen.count,
        longTaskTotalMs: Math.round(seen.totalMs),
        longTaskLastAgeMs: seen.lastEnd > 0 ? Math.round(now - seen.lastEnd) : -1,
        memoryUsedMb: heap === null ? null : rounded(heap / 1024 / 1024),
      },
      ...(stats && submit >= LIMITS.submitStallMs && { stallAttribution: submitStallRecord(stats, stats.lastFrame) }),
      ...(newMaterials.length + firstVisibleObjects.length > 0 && {
        firstSeen: { materials: newMaterials, objects: firstVisibleObjects },
      }),
    });
    // The order decides who is dropped: with one frame too many the lowest score goes, even if it
    // is the one just added.
    frames.sort((a, b) => b.scoreMs - a.scoreMs || b.frameMs - a.frameMs || a.atMs - b.atMs);
    // Math.min is needed because setting a greater length would stretch the array with empty
    // slots.
    frames.length = Math.min(frames.length, LIMITS.worstFrames);
  }

  recordDevTraceSpan(
    name: string,
    startTime: number,
    duration: number,
    kind: string,
    detail?: Record<string, unknown>,
  ): void {
    // NaN and infinite durations are turned away as well; a NaN would upset the sort below.
    if (!(Number.isFinite(duration) && duration >= LIMITS.spanMs)) return;
    const start = Math.max(0, startTime - this.startedAt);
    const end = rounded(start + duration);
    // Without a detail this is undefined, with nothing worth keeping null; either way the entry
    // gets no detail key.
    const kept = detail && traceDetailRecord(detail);
    const { spans } = this;
    spans.push({
      atMs: end,
      startMs: rounded(start),
      endMs: end,
      durationMs: rounded(duration),
      name: text(name, 80),
      kind,
      ...(kept && { detail: kept }),
    });
    // Longest first, so the cut drops the shortest span, and among equals the one that started
    // last.
    spans.sort((a, b) => b.durationMs - a.durationMs || a.startMs - b.startMs);
    spans.length = Math.min(spans.length, LIMITS.spans);
  }

  /**
   * Unlike frames and spans, long tasks are kept by arrival: the oldest makes room, however long
   * it was. The totals in seen still include it.
   */
  recordDevLongTask(entry: PerformanceEntry & { attribution?: readonly object[] }): void {
    const { seen, longTasks } = this;
    // A NaN let through here would stay in totalMs until the next reset.
    const duration = Math.max(0, entry.duration || 0);
    seen.count++;
    seen.totalMs += duration;
    // Not made relative to startedAt, because recordDevTraceFrame subtracts it from its own now.
    seen.lastEnd = entry.startTime + duration;
    const startMs = Math.max(0, entry.startTime - this.startedAt);
    // Browser entries keep their fields as getters on the prototype, which Reflect.get finds and a
    // spread would miss. A field that doesn't exist becomes an empty string.
    const field = (of: object, key: string, length: number) => text(Reflect.get(of, key), length);
    longTasks.push({
      startMs: rounded(startMs),
      endMs: rounded(startMs + duration),
      durationMs: rounded(duration),
      name: text(entry.name, 80),
      entryType: text(entry.entryType, 40),
      attribution: (entry.attribution ?? []).slice(0, LIMITS.attributions).map((of) => ({
        name: field(of, 'name', 80),
        entryType: field(of, 'entryType', 40),
        containerType: field(of, 'containerType', 40),
        containerName: field(of, 'containerName', 80),
        containerId: field(of, 'containerId', 80),
        containerSrc: field(of, 'containerSrc', 160),
      })),
    });
    if (longTasks.length > LIMITS.longTasks) longTasks.shift();
  }

  /**
   * The lists are copied, so later frames don't alter a record's order or length, but the entries
   * in them are shared with the trace.
   */
  record(): DevTraceRecord {
    return {
      enabled: true,
      worstFrameLimit: LIMITS.worstFrames,
      minFrameMs: LIMITS.minFrameMs,
      frames: [...this.frames],
      spans: [...this.spans],
      longTasks: this.devTraceLongTasks(),
    };
  }

  /** Each with the slow frame and the piece of work that lie nearest. */
  devTraceLongTasks(): object[] {
    // Worked out afresh on each call, since a frame or span recorded later may lie nearer. The
    // stored tasks stay as they are.
    return this.longTasks.map((task) => {
      const middle = (task.startMs + task.endMs) / 2;
      const frame = nearest(this.frames, ({ atMs }) => Math.abs(atMs - middle));
      // The distance is 0 when the middle of the task lies inside the span. For a middle of 120, a
      // span from 100 to 150 gives 0 and one from 130 to 160 gives 10.
      const span = nearest(this.spans, ({ startMs, endMs }) => Math.max(0, startMs - middle, middle - endMs));
      return {
        ...task,
        ...(frame && {
          nearestFrameAtMs: frame.item.atMs,
          nearestFrameMs: frame.item.frameMs,
          nearestFrameDeltaMs: rounded(frame.away),
        }),
        ...(span && {
          nearestSpanName: span.item.name,
          nearestSpanMs: span.item.durationMs,
          nearestSpanDeltaMs: rounded(span.away),
        }),
      };
    });
  }
}

/** On a tie the earlier in the list. */
function nearest<Item>(items: readonly Item[], distance: (item: Item) => number): { item: Item; away: number } | null {
  let found: { item: Item; away: number } | null = null;
  for (const item of items) {
    const away = distance(item);
    // Frames and spans are sorted worst first, so on a tie the higher score or the longer span is
    // chosen.
    if (!found || away < found.away) found = { item, away };
  }
  return found;
}

function rendererFacts(stats: RendererPerfStats): object {
  // Diagnostics are left out here; firstSeen and stallAttribution carry the parts of them that a
  // frame record keeps.
  const { renderDiagnostics: _, ...lastFrame } = stats.lastFrame;
  const { calls, triangles, textures, programs, views, renderScale, effectiveRenderScale } = stats;
  const { renderBudget, qualityBuckets, pixelRatio, width, height, foliage } = stats;
  return {
    calls,
    triangles,
    textures,
    programs,
    views,
    renderScale,
    effectiveRenderScale,
    renderBudget,
    qualityBuckets,
    pixelRatio,
    width,
    height,
    foliage,
    lastFrame,
  };
}
