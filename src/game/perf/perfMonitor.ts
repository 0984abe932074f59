import type { RendererPerfStats } from './rendererStats';
import { rounded, SampleRing, type SampleStats, sampleStats, TimedSampleRing } from './samples';

/** Where the page's thread spends a frame; `other` is input, pointer, music and loot. */
const PERF_BUCKETS = ['renderer', 'hud', 'events', 'sim', 'other'] as const;
export type PerfBucket = (typeof PERF_BUCKETS)[number];

export interface FrameWindow {
  seconds: number;
  frames: number;
  fps: number;
  frameMs: SampleStats;
}

export interface PerfSnapshot extends FrameWindow {
  windows: { last10s: FrameWindow; last30s: FrameWindow };
  mainMs: Record<PerfBucket, SampleStats>;
  renderer: RendererPerfStats;
  input: { intents: number; lastKind: string; intentToFrame: SampleStats };
  browser: { longTasks: SampleStats; visibilityState: string };
}

const perBucket = <Value>(make: (bucket: PerfBucket) => Value) =>
  Object.fromEntries(PERF_BUCKETS.map((bucket) => [bucket, make(bucket)])) as Record<PerfBucket, Value>;

/** Frame times and where they went. Feeding it allocates nothing; time in a hidden page is left out of every figure. */
export class PerfMonitor {
  private readonly frameMs = new SampleRing(1200);
  /** Stamped with visible time, so that a window reaches across a hidden spell. */
  private readonly frameWindow = new TimedSampleRing(4096);
  private readonly buckets = perBucket(() => new SampleRing(600));
  private readonly inputToFrameMs = new SampleRing(240);
  private readonly longTaskMs = new SampleRing(240);
  private startedAt: number;
  private frames = 0;
  private hiddenAccumMs = 0;
  private hiddenSince: number | null = null;
  private skipNextFrameSample = false;
  private inputIntents = 0;
  private lastInputKind = '';
  private pendingFrameAt = 0;

  constructor(
    private renderer: { perfStats(): RendererPerfStats },
    private readonly clock = () => performance.now(),
  ) {
    this.startedAt = clock();
    if (!globalThis.PerformanceObserver?.supportedEntryTypes.includes('longtask')) return;
    new PerformanceObserver((tasks) => {
      for (const { duration } of tasks.getEntries()) this.longTaskMs.push(duration);
    }).observe({ type: 'longtask' });
  }

  setRenderer(renderer: { perfStats(): RendererPerfStats }): void {
    this.renderer = renderer;
  }

  /** A frame begins, `ms` after the one before. */
  frame(ms: number): void {
    const now = this.clock();
    if (this.pendingFrameAt > 0) this.inputToFrameMs.push(now - this.pendingFrameAt);
    this.pendingFrameAt = 0;
    const skipped = this.skipNextFrameSample || this.hiddenSince !== null;
    this.skipNextFrameSample = false;
    if (skipped) return;
    this.frames++;
    this.frameMs.push(ms);
    this.frameWindow.push(this.visibleMs(now), ms);
  }

  bucket(bucket: PerfBucket, ms: number): void {
    this.buckets[bucket].push(ms);
  }

  inputIntent(kind: string): void {
    this.inputIntents++;
    this.lastInputKind = kind;
    this.pendingFrameAt ||= this.clock();
  }

  hidden(): void {
    this.hiddenSince ??= this.clock();
  }

  visible(): void {
    if (this.hiddenSince === null) return;
    this.hiddenAccumMs += this.clock() - this.hiddenSince;
    this.hiddenSince = null;
    // The next frame is as long as the whole absence.
    this.skipNextFrameSample = true;
  }

  reset(): void {
    this.startedAt = this.clock();
    if (this.hiddenSince !== null) this.hiddenSince = this.startedAt;
    this.frames = this.hiddenAccumMs = this.inputIntents = this.pendingFrameAt = 0;
    this.lastInputKind = '';
    this.skipNextFrameSample = false;
    const rings = [
      this.frameMs,
      this.frameWindow,
      this.inputToFrameMs,
      this.longTaskMs,
      ...Object.values(this.buckets),
    ];
    for (const ring of rings) ring.clear();
  }

  report(): PerfSnapshot {
    const now = this.clock();
    const visibleMs = this.visibleMs(now);
    return {
      seconds: rounded((now - this.startedAt) / 1000),
      frames: this.frames,
      fps: rounded((1000 * this.frames) / Math.max(1, visibleMs)),
      frameMs: sampleStats(this.frameMs.toArray()),
      windows: { last10s: this.window(visibleMs, 10_000), last30s: this.window(visibleMs, 30_000) },
      mainMs: perBucket((bucket) => sampleStats(this.buckets[bucket].toArray())),
      renderer: this.renderer.perfStats(),
      input: {
        intents: this.inputIntents,
        lastKind: this.lastInputKind,
        intentToFrame: sampleStats(this.inputToFrameMs.toArray()),
      },
      browser: {
        longTasks: sampleStats(this.longTaskMs.toArray()),
        visibilityState: globalThis.document?.visibilityState,
      },
    };
  }

  private visibleMs(now: number): number {
    return (this.hiddenSince ?? now) - this.startedAt - this.hiddenAccumMs;
  }

  private window(visibleMs: number, lengthMs: number): FrameWindow {
    const { values } = this.frameWindow.snapshotSince(visibleMs - lengthMs);
    const frameMs = sampleStats(values);
    const fps = frameMs.avg > 0 ? rounded(1000 / frameMs.avg) : 0;
    return { seconds: rounded(Math.min(visibleMs, lengthMs) / 1000), frames: values.length, fps, frameMs };
  }
}
