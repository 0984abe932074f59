import { GRAPHICS_KEYS, type GraphicsSettings } from '../../settings/presets';
import { remove } from '../../settings/storage';
import { markCrashPhase } from './journal';

export interface GraphicsRebuildResult {
  status: 'unchanged' | 'applied' | 'rolled-back' | 'fatal';
  cause?: unknown;
}

/** Something has overtaken the rebuild while it waited. */
export class GraphicsRebuildSuperseded extends Error {
  override name = 'GraphicsRebuildSuperseded';
}

/** The steps of a rebuild; the transaction knows only their order, and what to do when one fails. */
export interface GraphicsRebuildDeps<Renderer> {
  captureSettings(): GraphicsSettings;
  /** Stores the target and answers true where the running renderer already draws as it asks. */
  keepIfSame(from: GraphicsSettings, target: GraphicsSettings): boolean;
  currentRenderer(): Renderer;
  /** Whether the context can be emptied at all. Where it can't, nothing is begun. */
  canRecycleContext(): boolean;
  /** Stops the frame's work and resolves when the curtain stands. */
  pauseBehindCurtain(): Promise<void>;
  resume(settings: GraphicsSettings): void;
  prepareTargetAssets(target: GraphicsSettings): Promise<void>;
  /** Lets go of the contexts beside the picture's own, such as those of previews. They are made again when needed. */
  resetAuxiliaryRenderers(): void;
  shutdownRenderer(renderer: Renderer): Promise<unknown>;
  /** Empties the context that all of them draw on, also of what one has left there that broke while it was built. */
  recycleContext(): Promise<unknown>;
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

  /** A rebuild that is under way notices at its next step, and brings the old picture back. */
  invalidate(): void {
    this.generation++;
  }

  /** Never rejects. While one rebuild runs, a second call gets that one's result. */
  rebuild(target: GraphicsSettings): Promise<GraphicsRebuildResult> {
    if (this.inFlight) return this.inFlight;
    const from = this.deps.captureSettings();
    const isSame = GRAPHICS_KEYS.every((key) => from[key] === target[key]) || this.deps.keepIfSame(from, target);
    if (isSame) return Promise.resolve({ status: 'unchanged' });
    if (!this.deps.canRecycleContext())
      return Promise.resolve({ status: 'rolled-back', cause: new Error('graphics context can not be rebuilt now') });
    return this.begin(from, target);
  }

  /** The same picture once more: a driver that was reset has forgotten all that was painted on it. */
  renew(): Promise<GraphicsRebuildResult> {
    const settings = this.deps.captureSettings();
    return this.inFlight ?? this.begin(settings, settings);
  }

  private begin(from: GraphicsSettings, target: GraphicsSettings): Promise<GraphicsRebuildResult> {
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
    const { deps, generation } = this;
    const mark = (phase: Parameters<typeof markCrashPhase>[0]) => markCrashPhase(phase, from, target, generation);
    const assertCurrent = () => {
      if (this.generation !== generation) throw new GraphicsRebuildSuperseded('The graphics were changed again');
    };
    const live = deps.currentRenderer();
    let assetsPrepared = false;
    let tornDown = false;
    let candidate: Renderer | null = null;
    try {
      await deps.pauseBehindCurtain();
      assertCurrent();
      mark('starting');
      await deps.prepareTargetAssets(target);
      assertCurrent();
      mark('assets-prepared');
      assetsPrepared = true;
      deps.resetAuxiliaryRenderers();
      tornDown = true;
      await deps.shutdownRenderer(live);
      assertCurrent();
      mark('renderer-stopped');
      await deps.recycleContext();
      assertCurrent();
      candidate = await deps.buildRenderer(target);
      assertCurrent();
      mark('candidate-built');
      await this.install(candidate, target, assertCurrent);
      return { status: 'applied' };
    } catch (cause) {
      if (tornDown && deps.isContextLost()) throw cause;
      try {
        if (tornDown) {
          mark('rollback-started');
          if (candidate) await deps.shutdownRenderer(candidate);
          // A context that can't be emptied still carries the old picture.
          await deps.recycleContext().catch((error) => {
            if (deps.isContextLost()) throw error;
          });
          await this.install(await deps.buildRenderer(from), from);
        } else {
          if (assetsPrepared) deps.commit(live, from);
          deps.resume(from);
        }
      } catch (second) {
        const what = tornDown
          ? 'graphics renderer rebuild and rollback both failed'
          : 'graphics renderer rebuild failed before teardown and client restoration failed';
        throw new AggregateError([cause, second], what);
      }
      return { status: 'rolled-back', cause };
    }
  }

  /** The way back goes on whatever has changed meanwhile. */
  private async install(renderer: Renderer, settings: GraphicsSettings, assertCurrent = () => {}): Promise<void> {
    await this.deps.prepareRenderer(renderer);
    assertCurrent();
    this.deps.commit(renderer, settings);
    this.deps.resume(settings);
  }
}
