import { GRAPHICS_KEYS, type GraphicsSettings } from '../../settings/presets';
import { remove } from '../../settings/storage';
import { markCrashPhase } from './journal';

export interface GraphicsRebuildResult {
  status: 'unchanged' | 'applied' | 'rolled-back' | 'fatal';
  cause?: unknown;
}

/** The steps of a rebuild; the transaction knows only their order, and what to do when one fails. */
export interface GraphicsRebuildDeps<Renderer> {
  captureSettings(): GraphicsSettings;
  currentRenderer(): Renderer;
  /** Stops the frame's work and resolves when the curtain stands. */
  pauseBehindCurtain(): Promise<void>;
  resume(settings: GraphicsSettings): void;
  prepareTargetAssets(target: GraphicsSettings): Promise<void>;
  /** Frees a renderer and leaves its context ready for the next. */
  shutdownRenderer(renderer: Renderer): Promise<void>;
  buildRenderer(settings: GraphicsSettings): Promise<Renderer>;
  /** Zones, programs and a trial frame. */
  prepareRenderer(renderer: Renderer): Promise<void>;
  commit(renderer: Renderer, settings: GraphicsSettings): void;
  isContextLost(): boolean;
  showFatalReload(cause: unknown): void;
}

/** Replaces the live renderer so that every failure ends in a picture, or at worst in a way to reload. */
export class GraphicsRebuildTransaction<Renderer> {
  private generation = 0;
  private inFlight: Promise<GraphicsRebuildResult> | null = null;

  constructor(private readonly deps: GraphicsRebuildDeps<Renderer>) {}

  get active(): boolean {
    return this.inFlight !== null;
  }

  /** Never rejects. While one rebuild runs, a second call gets that one's result. */
  rebuild(target: GraphicsSettings): Promise<GraphicsRebuildResult> {
    if (this.inFlight) return this.inFlight;
    const from = this.deps.captureSettings();
    if (GRAPHICS_KEYS.every((key) => from[key] === target[key])) return Promise.resolve({ status: 'unchanged' });
    if (this.deps.isContextLost())
      return Promise.resolve({ status: 'rolled-back', cause: new Error('graphics context lost') });
    this.generation++;
    this.inFlight = this.run(from, target)
      .catch((cause): GraphicsRebuildResult => {
        this.deps.showFatalReload(cause);
        return { status: 'fatal', cause };
      })
      .finally(() => {
        remove('qel_graphics_journal');
        this.inFlight = null;
      });
    return this.inFlight;
  }

  private async run(from: GraphicsSettings, target: GraphicsSettings): Promise<GraphicsRebuildResult> {
    const { deps } = this;
    const mark = (phase: Parameters<typeof markCrashPhase>[0]) => markCrashPhase(phase, from, target, this.generation);
    const live = deps.currentRenderer();
    let tornDown = false;
    let candidate: Renderer | null = null;
    try {
      await deps.pauseBehindCurtain();
      mark('starting');
      await deps.prepareTargetAssets(target);
      mark('assets-prepared');
      tornDown = true;
      await deps.shutdownRenderer(live);
      mark('renderer-stopped');
      candidate = await deps.buildRenderer(target);
      mark('candidate-built');
      await this.install(candidate, target);
      return { status: 'applied' };
    } catch (cause) {
      if (tornDown && deps.isContextLost()) throw cause;
      try {
        if (tornDown) {
          mark('rollback-started');
          if (candidate) await deps.shutdownRenderer(candidate);
          await this.install(await deps.buildRenderer(from), from);
        } else deps.resume(from);
      } catch (second) {
        throw new AggregateError([cause, second], 'graphics renderer rebuild and rollback both failed');
      }
      return { status: 'rolled-back', cause };
    }
  }

  private async install(renderer: Renderer, settings: GraphicsSettings): Promise<void> {
    await this.deps.prepareRenderer(renderer);
    this.deps.commit(renderer, settings);
    this.deps.resume(settings);
  }
}
