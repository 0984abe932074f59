import { assetLoadSummary } from './assetLoads';
import type { HitchSummary } from './frameHitches';
import { type FrameWindowStats, WorstWindow } from './frameWindows';
import { type MemorySnapshot, memorySnapshot, usedHeapBytes } from './heap';
import { HeapFloorSampler } from './heapFloorSampler';
import { createHitchSampler, type ForensicsState, type HitchForensicsRecord } from './hitchForensics';
import type { DevTrace, DevTraceRecord } from './monitor/devTrace';
import type { MonitorBox } from './monitor/monitorBox';
import { NetFrameProbe, type NetFrameRecord } from './netFrameProbe';
import type { PerfDiagnosticsPanel } from './panel/perfDiagnosticsPanel';
import type { MeasuredRenderer, RendererPerfStats, SceneCensus } from './rendererStats';
import { rounded, SampleRing, type SampleStats, sampleStats, TimedSampleRing } from './samples';
import { type PerfSwitches, readPerfSwitches } from './switches';

/** Where the page's thread spends a frame; `other` is input, pointer, music and loot. */
const PERF_BUCKETS = ['renderer', 'hud', 'events', 'sim', 'other'] as const;
export type PerfBucket = (typeof PERF_BUCKETS)[number];

export interface FrameWindow {
  seconds: number;
  frames: number;
  fps: number;
  frameMs: SampleStats;
}

/** How the page hears from its realm. */
export interface NetworkFigures {
  connected: boolean;
  snapInterval: number;
  lastSnapAge: number;
  alpha: number;
}

export interface NetPipelineSummary {
  parseMs: { p95: number };
  applyMs: { p95: number };
  gapMs: { p95: number };
}

/** Writes to the page by the HUD, and those that it was spared. */
export interface HudPerfStats {
  hotDomWrites: number;
  hotDomSkips: number;
  hotDomSkipRate: number;
}

export interface PerfSnapshot extends FrameWindow {
  hiddenPresentSkips: number;
  windows: { last10s: FrameWindow; last30s: FrameWindow; worst10s: FrameWindowStats | null };
  mainMs: Record<PerfBucket, SampleStats>;
  renderer: RendererPerfStats | null;
  hud: HudPerfStats | null;
  assets: ReturnType<typeof assetLoadSummary>;
  /** Absent offline. */
  network?: NetworkFigures;
  netPipeline: NetPipelineSummary | null;
  heapSawtooth: ReturnType<HeapFloorSampler['summary']>;
  hitchForensics: HitchForensicsRecord[];
  input: {
    intents: number;
    lastKind: string;
    lastIntentAge: number;
    intentToFrame: SampleStats;
    intentToSend: SampleStats;
    sendToEcho: SampleStats;
    intentToVisible: SampleStats;
    debug?: NetFrameRecord;
  };
  browser: {
    longTasks: SampleStats & { totalMs: number; lastAge: number };
    memory: MemorySnapshot | null;
    visibilityState: string;
  };
  device: {
    dpr: number;
    viewport: string;
    mobileTouch: boolean;
    userAgent: string;
    hardwareConcurrency: number;
    deviceMemory: number | null;
    maxTouchPoints: number;
  };
  devTrace?: DevTraceRecord;
  census?: SceneCensus;
  hitches?: HitchSummary;
}

interface MonitorParts {
  hud?: { perfStats(): HudPerfStats } | null;
  desktopShell?: boolean;
  switches?: PerfSwitches;
  clock?: () => number;
}

const SECOND_MS = 1000;
const FORENSICS_MS = 5000;
const HITCH_FRAME_MS = 50;
const KEPT_FORENSICS = 12;
/** Some intents change nothing that one could see, such as walking into a wall. */
const VISIBLE_PATIENCE_MS = 1000;

const perBucket = <Value>(make: (bucket: PerfBucket) => Value) =>
  Object.fromEntries(PERF_BUCKETS.map((bucket) => [bucket, make(bucket)])) as Record<PerfBucket, Value>;

function deviceFacts(): PerfSnapshot['device'] {
  const browser: Partial<Navigator> & { deviceMemory?: number } = globalThis.navigator ?? {};
  const { userAgent = '', hardwareConcurrency = 0, deviceMemory = null, maxTouchPoints = 0 } = browser;
  const { devicePixelRatio: dpr = 1, innerWidth = 0, innerHeight = 0 } = globalThis as unknown as Partial<Window>;
  const mobileTouch = globalThis.document?.body?.classList.contains('mobile-touch') ?? false;
  const viewport = `${innerWidth}x${innerHeight}`;
  return { dpr, viewport, mobileTouch, userAgent, hardwareConcurrency, deviceMemory, maxTouchPoints };
}

/** How the game runs. Feeding it allocates nothing; time in a hidden page is left out of every figure. */
export class PerfMonitor {
  readonly switches: PerfSwitches;
  /** Of the frame that is over, by where it went. */
  readonly lastBucketMs = perBucket(() => 0);
  lastFrameMs = 0;
  lastCensus: SceneCensus | null = null;
  /** Dropped by each reset, whose `onReset` sets it again. */
  netPipelineSource: { summary(): NetPipelineSummary } | null = null;
  /** Null offline. */
  network: (() => NetworkFigures) | null = null;
  onReset: (() => void) | null = null;
  /** Counts the frames that were worked out and not shown, since nobody looked. */
  hiddenPresentSkips = 0;
  readonly netProbe = new NetFrameProbe();
  private readonly clock: () => number;
  private readonly hud: MonitorParts['hud'];
  private readonly desktopShell: boolean;
  private readonly frameMs = new SampleRing(1200);
  /** Stamped with visible time, so that a window reaches across a hidden spell. */
  private readonly frameWindow = new TimedSampleRing(4096);
  private readonly buckets = perBucket(() => new SampleRing(600));
  private readonly inputToFrameMs = new SampleRing(240);
  private readonly inputToSendMs = new SampleRing(240);
  private readonly inputToEchoMs = new SampleRing(240);
  private readonly inputToVisibleMs = new SampleRing(240);
  private readonly longTaskMs = new SampleRing(240);
  private readonly heapSawtooth = new HeapFloorSampler(usedHeapBytes);
  private readonly hitchForensics = createHitchSampler({
    hitchFrameMs: HITCH_FRAME_MS,
    sampleEveryMs: FORENSICS_MS,
    limit: KEPT_FORENSICS,
  });
  private readonly worstWindow = new WorstWindow();
  private startedAt: number;
  private frames = 0;
  private hiddenAccumMs = 0;
  private hiddenSince: number | null = null;
  private skipNextFrameSample = false;
  private lastOverlayAt = 0;
  private lastForensicsAt = 0;
  private lastForensicsVisibleMs = 0;
  private inputIntents = 0;
  private lastInputKind = '';
  private lastInputAt = 0;
  private pendingFrameAt = 0;
  private pendingSendAt = 0;
  private pendingVisibleAt = 0;
  private longTaskTotalMs = 0;
  private lastLongTaskAt = 0;
  private ownWorkUntil = 0;
  private diagnosticsPlayable = false;
  private diagnosticsPanel: PerfDiagnosticsPanel | null = null;
  private box: MonitorBox | null = null;
  private devTrace: DevTrace | null = null;

  constructor(
    private renderer: MeasuredRenderer | null,
    { hud = null, desktopShell = false, switches = readPerfSwitches(), clock = () => performance.now() }: MonitorParts,
  ) {
    this.hud = hud;
    this.desktopShell = desktopShell;
    this.switches = switches;
    this.clock = clock;
    this.startedAt = clock();
    if (switches.enabled) this.openInstruments();
    this.observeLongTasks();
  }

  setRenderer(renderer: MeasuredRenderer): void {
    this.renderer = renderer;
    renderer.setHitchLogEnabled(this.switches.enabled);
  }

  // What the frame tells.

  /** A frame begins, `ms` after the one before. */
  frame(ms: number): void {
    const now = this.clock();
    if (this.pendingFrameAt > 0) this.inputToFrameMs.push(now - this.pendingFrameAt);
    this.pendingFrameAt = 0;
    const skipped = this.skipNextFrameSample || this.hiddenSince !== null;
    this.skipNextFrameSample = false;
    if (skipped) return;
    this.frames++;
    this.lastFrameMs = ms;
    this.frameMs.push(ms);
    this.frameWindow.push(this.visibleMs(now), ms);
  }

  bucket(bucket: PerfBucket, ms: number): void {
    this.buckets[bucket].push(ms);
    this.lastBucketMs[bucket] = ms;
  }

  /** The frame's last word. */
  tick(now = this.clock()): void {
    this.devTrace?.recordDevTraceFrame(now);
    if (now - this.lastOverlayAt < SECOND_MS) return;
    this.lastOverlayAt = now;
    this.heapSawtooth.sample(now);
    const visibleMs = this.visibleMs(now);
    this.worstWindow.observe(this.frameWindow, visibleMs);
    if (now - this.lastForensicsAt >= FORENSICS_MS) {
      const worstFrameMs = this.frameWindow.maxSince(this.lastForensicsVisibleMs);
      this.hitchForensics.sample(now, worstFrameMs, this.forensicsState());
      this.lastForensicsAt = now;
      this.lastForensicsVisibleMs = visibleMs;
    }
    if (!this.box && !this.diagnosticsPanel) return;
    const snapshot = this.report();
    this.box?.renderOverlay(snapshot);
    this.diagnosticsPanel?.update(snapshot);
  }

  inputIntent(kind: string): void {
    const now = this.clock();
    this.inputIntents++;
    this.lastInputKind = kind;
    this.lastInputAt = now;
    this.pendingFrameAt ||= now;
    this.pendingSendAt ||= now;
    this.pendingVisibleAt ||= now;
  }

  /** The keys have gone out to the realm. */
  inputSent(): void {
    if (this.pendingSendAt > 0) this.inputToSendMs.push(this.clock() - this.pendingSendAt);
    this.pendingSendAt = 0;
  }

  /** A snapshot has come that has seen the keys of so long ago. */
  inputEchoed(ms: number): void {
    this.inputToEchoMs.push(ms);
  }

  get awaitsVisibleChange(): boolean {
    return this.pendingVisibleAt > 0;
  }

  /** The picture shows something else of the player than before. */
  noteVisibleChange(changed: boolean): void {
    const ms = this.clock() - this.pendingVisibleAt;
    if (changed) this.inputToVisibleMs.push(ms);
    if (changed || ms > VISIBLE_PATIENCE_MS) this.pendingVisibleAt = 0;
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
    this.renderer?.skipNextHitch();
  }

  reset(): void {
    this.startedAt = this.clock();
    if (this.hiddenSince !== null) this.hiddenSince = this.startedAt;
    this.frames = this.hiddenAccumMs = this.hiddenPresentSkips = this.lastFrameMs = 0;
    // It began before the measuring did.
    this.skipNextFrameSample = true;
    this.inputIntents = this.lastInputAt = this.pendingFrameAt = this.pendingSendAt = this.pendingVisibleAt = 0;
    this.lastInputKind = '';
    this.longTaskTotalMs = this.lastLongTaskAt = this.lastForensicsAt = this.lastForensicsVisibleMs = 0;
    for (const bucket of PERF_BUCKETS) this.lastBucketMs[bucket] = 0;
    const rings = [
      this.frameMs,
      this.frameWindow,
      this.longTaskMs,
      ...Object.values(this.buckets),
      this.inputToFrameMs,
      this.inputToSendMs,
      this.inputToEchoMs,
      this.inputToVisibleMs,
    ];
    for (const ring of rings) ring.clear();
    this.heapSawtooth.reset();
    this.hitchForensics.reset();
    this.worstWindow.drain(0);
    this.lastCensus = null;
    this.netPipelineSource = null;
    this.onReset?.();
    this.devTrace?.reset(this.startedAt);
    if (!this.switches.diagnosticsEnabled) return;
    this.diagnosticsPlayable = true;
    this.renderer?.resetDiagnosticSamples();
    this.diagnosticsPanel?.onMonitorReset();
  }

  // What others ask.

  report(now = this.clock()): PerfSnapshot {
    const visibleMs = this.visibleMs(now);
    const { renderer, lastCensus, devTrace, lastInputAt } = this;
    const hitches = renderer?.hitchStats();
    const debug = this.netProbe.read();
    const stats = (ring: SampleRing) => sampleStats(ring.toArray());
    const age = (since: number) => (since > 0 ? Math.round(now - since) : -1);
    return {
      seconds: rounded(Math.max(0.001, (now - this.startedAt) / 1000)),
      frames: this.frames,
      hiddenPresentSkips: this.hiddenPresentSkips,
      fps: rounded((1000 * this.frames) / Math.max(1, visibleMs)),
      frameMs: stats(this.frameMs),
      windows: {
        last10s: this.window(visibleMs, 10_000),
        last30s: this.window(visibleMs, 30_000),
        worst10s: this.worstWindow.current(),
      },
      mainMs: perBucket((bucket) => stats(this.buckets[bucket])),
      renderer: renderer?.perfStats() ?? null,
      hud: this.hud?.perfStats() ?? null,
      assets: assetLoadSummary(),
      ...(this.network && { network: this.network() }),
      netPipeline: this.netPipelineSource?.summary() ?? null,
      heapSawtooth: this.heapSawtooth.summary(),
      hitchForensics: this.hitchForensics.records(),
      input: {
        intents: this.inputIntents,
        lastKind: this.lastInputKind,
        lastIntentAge: age(lastInputAt),
        intentToFrame: stats(this.inputToFrameMs),
        intentToSend: stats(this.inputToSendMs),
        sendToEcho: stats(this.inputToEchoMs),
        intentToVisible: stats(this.inputToVisibleMs),
        ...(debug && { debug }),
      },
      browser: {
        longTasks: {
          ...stats(this.longTaskMs),
          totalMs: Math.round(this.longTaskTotalMs),
          lastAge: age(this.lastLongTaskAt),
        },
        memory: memorySnapshot(),
        visibilityState: globalThis.document?.visibilityState ?? 'visible',
      },
      device: deviceFacts(),
      ...(devTrace && { devTrace: devTrace.record() }),
      ...(lastCensus && { census: lastCensus }),
      ...(hitches && { hitches }),
    };
  }

  /** From now on the worst ten seconds are looked for anew. */
  drainWorstWindow(): void {
    this.worstWindow.drain(this.visibleMs(this.clock()));
  }

  runSceneCensus(): SceneCensus | null {
    this.lastCensus = this.renderer?.captureSceneCensus() ?? null;
    this.ownWorkUntil = this.clock();
    // It draws the scene over and over, which is no fault of the game's.
    this.skipNextFrameSample = true;
    if (this.lastCensus) console.info('[scene census]', JSON.stringify(this.lastCensus));
    return this.lastCensus;
  }

  gpuMemory(): Record<string, number> {
    return this.renderer?.gpuMemory() ?? {};
  }

  /** The state of things that may explain a slow frame. */
  forensicsState(): ForensicsState {
    const heap = usedHeapBytes();
    const state: ForensicsState = {
      heapUsedMb: heap === null ? -1 : Math.round(heap / 1024 / 1024),
      longTasks: this.longTaskMs.length,
      longTaskTotalMs: Math.round(this.longTaskTotalMs),
    };
    if (!this.renderer) return state;
    const { gpuQueue, renderBudget, programs, textures, geometries, calls, triangles, ...vitals } =
      this.renderer.vitals();
    const { biome, playerPosition, activeViews } = this.renderer.lastFrameStats;
    return {
      ...state,
      programs,
      textures,
      geometries,
      calls,
      triangles,
      views: vitals.views,
      gpuQueueUnits: gpuQueue.units,
      gpuQueueSyncMs: Math.round(gpuQueue.totalSyncMs),
      gpuQueueStalls: gpuQueue.stallCount,
      gpuQueueFrameGapMs: Math.round(gpuQueue.totalFrameGapMs),
      effectiveRenderScale: vitals.effectiveRenderScale,
      budgetMode: renderBudget.mode,
      nightAmount: vitals.nightAmount,
      activePointLights: vitals.activePointLights,
      biome,
      px: Math.round(playerPosition.x),
      pz: Math.round(playerPosition.z),
      activeViews,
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

  private observeLongTasks(): void {
    if (!globalThis.PerformanceObserver?.supportedEntryTypes.includes('longtask')) return;
    const observer = new PerformanceObserver((tasks) => {
      for (const task of tasks.getEntries()) {
        const duration = Math.max(0, task.duration || 0);
        // Begun before the measuring was, or with a census in it.
        if (task.startTime < Math.max(this.startedAt, this.ownWorkUntil)) continue;
        this.longTaskMs.push(duration);
        this.longTaskTotalMs += duration;
        this.lastLongTaskAt = task.startTime + duration;
        this.devTrace?.recordDevLongTask(task);
      }
    });
    try {
      observer.observe({ type: 'longtask' });
    } catch (error) {
      console.warn('Long tasks go unseen', error);
    }
  }

  /** Only who asks for them fetches them. */
  private openInstruments(): void {
    const { renderer, switches, desktopShell } = this;
    renderer?.setHitchLogEnabled(true);
    const warn = (what: string) => (error: unknown) => console.warn(`${what} failed to load`, error);
    import('./monitor/monitorBox').then(({ MonitorBox }) => {
      this.box = new MonitorBox(this);
      // The scan's own panel has the same place, and says it in words.
      if (this.switches.diagnosticsEnabled) this.box.setOverlayCollapsed(true);
    }, warn('Performance monitor box'));
    if (switches.traceEnabled)
      import('./monitor/devTrace').then(({ DevTrace }) => {
        this.devTrace = new DevTrace(this, () => this.renderer, this.startedAt);
      }, warn('Performance trace'));
    if (!switches.diagnosticsEnabled) return;
    import('./panel/perfDiagnosticsPanel').then(({ PerfDiagnosticsPanel }) => {
      const panel = new PerfDiagnosticsPanel({
        startMeasurement: () => this.reset(),
        snapshot: () => this.report(),
        runSceneCensus: () => this.runSceneCensus(),
        desktopShell,
      });
      this.diagnosticsPanel = panel;
      panel.setReady(this.renderer !== null);
      if (this.diagnosticsPlayable) panel.onMonitorReset();
    }, warn('Performance diagnostics panel'));
  }
}
