// From an empty stage to the first picture that the player sees: the land is drawn ahead while the page still builds the
// town, all that is in sight follows behind the curtain, and what may come round any corner once the world is shown.
import type { ZoneDef } from '../../../game/content/zones/zoneDef';
import type { PrewarmStats } from '../../../game/perf/rendererStats';
import { drawsInSoftware } from '../../../game/settings/graphics';
import { syncPicture } from '../../sync';
import { whenDrawn } from '../../whenDrawn';
import type { WorldRenderer } from '../../worldRenderer';
import type { Progress } from '../../zones';
import { buildDegradeLadder } from '../governor';
import { GPU_PRIORITY } from '../gpuPriority';
import { withinTime } from '../gpuWorkQueue';
import { InitialScenePrewarm } from './initialScene';
import type { ManifestEntry } from './manifest';

const BODIES_LIMIT_MS = 30_000;
const DRAWN_AHEAD = 16; // bodies
const PREWARM_GROUPS = ['players', 'weapons', 'objects'] as const;

/** A step of the first picture that can't be left out. */
const entry = (
  id: string,
  category: string,
  run: () => unknown,
  progress?: ManifestEntry['progress'],
): ManifestEntry => ({
  id,
  category,
  run,
  progress,
  priority: GPU_PRIORITY.LIVE_VIEW,
  required: true,
  deadlineExempt: true,
});

export class FirstPicture {
  /** That of the latest curtain. */
  private prewarm: InitialScenePrewarm | null = null;
  /** The first one, already at work while the town is built. */
  private earlyPrewarm: InitialScenePrewarm | null = null;
  /** Behind the first curtain, until something has been drawn. */
  private entering = false;
  /** What may come round any corner, and hasn't been made ready yet. */
  private readonly strangers = new Set(PREWARM_GROUPS);

  constructor(private readonly renderer: WorldRenderer) {}

  get hasCompileDebt(): boolean {
    return this.prewarm?.hasCompileDebt === true;
  }

  stats(): PrewarmStats | null {
    return this.prewarm?.summary() ?? null;
  }

  /** A curtain falls. */
  cover(): void {
    this.stopPaying();
    this.entering = this.prewarm === null;
  }

  stopPaying(): void {
    this.prewarm?.stopPaying();
  }

  /**
   * A driver takes seconds over programs that it draws with for the first time. It begins with those of the land and of who
   * lives there, while the page still builds the town.
   */
  async drawAhead(zone: ZoneDef): Promise<void> {
    if (!this.entering) return;
    this.entering = false;
    const { land, entities, frame, screen, sim } = this.renderer;
    screen.canvas.style.visibility = 'hidden';
    await land.terrain.ensureZone(zone, () => {}, { priority: sim.player.pos });
    await this.drawWhenLinked();
    await Promise.allSettled([entities.createAll(DRAWN_AHEAD), land.foliage.fill(frame)]);
    await this.drawWhenLinked();
  }

  private async drawWhenLinked(): Promise<void> {
    const { renderer } = this;
    const { programs, screen } = renderer;
    const isLate = () => renderer.isShutDown || this.prewarm !== null;
    if (isLate()) return;
    this.rehearse();
    if (renderer.gatesCompiles) {
      this.earlyPrewarm ??= this.createPrewarm();
      this.earlyPrewarm.linkAhead();
      return;
    }
    programs.startColorPrograms(renderer.scene);
    // To draw with a program that isn't linked yet would hold the page.
    await whenDrawn(screen.gl);
    if (isLate()) return;
    screen.draw();
    // Some drivers put off a flush, and what it should begin; a fence they don't.
    void whenDrawn(screen.gl);
  }

  /** All that a frame works out, but nothing drawn. No time passes in it, so that everything is at once as it should be. */
  private readonly rehearse = (): void => {
    const { renderer } = this;
    renderer.frame.dt = 0;
    renderer.self.update(renderer.sim, 1, 0, 0, null, true, false);
    syncPicture(renderer, 1, null);
  };

  private createPrewarm(): InitialScenePrewarm {
    const { renderer, rehearse } = this;
    const { scene, programs, entities, frame, profile, screen, lowGfx, gatesCompiles } = renderer;
    const before = entities.byId.size;
    return new InitialScenePrewarm({
      scene,
      programs,
      focus: frame.focus,
      lowGfx,
      gatesCompiles,
      rehearse,
      constrainedMemory: profile.constrainedMemory,
      sendsPictures: gatesCompiles || !drawsInSoftware(),
      isShutDown: () => renderer.isShutDown,
      textureCount: () => renderer.webgl.info.memory.textures,
      viewCounts: () => ({ created: entities.byId.size - before, candidates: renderer.clock.last.candidateViews }),
      draw: () => screen.draw(),
      degradeLadder: () => (profile.autoGovernor ? buildDegradeLadder(screen.governor.state) : []),
      applyLevels: (levels) => screen.governor.tryLevels(levels),
    });
  }

  /** Behind the curtain. */
  async prewarmInitialScene(progress: Progress = () => {}): Promise<void> {
    const { renderer, rehearse } = this;
    const { programs, entities, land, frame, scene, screen } = renderer;
    this.entering = false;
    const prewarm = this.earlyPrewarm ?? this.createPrewarm();
    this.earlyPrewarm = null;
    this.prewarm = prewarm;
    const surroundings = { done: 0, planned: 0 };
    const picture = { done: 0, planned: 1 };
    const noteReady = () => void surroundings.done++;
    const entries = [
      entry('first.rehearsal', 'scene', () => {
        rehearse();
        if (prewarm.plan.compileBeforeFirstFrame) {
          prewarm.linkAhead();
          return;
        }
        // A driver finishes a program when it first draws with it: it does so for the land while the page builds bodies.
        programs.startColorPrograms(scene);
        prewarm.renderPrewarmPass();
        void whenDrawn(screen.gl);
      }),
      entry(
        'surroundings',
        'views',
        () => {
          const { maxViews, nearbyViewFloor } = prewarm.plan;
          const preparations = [entities.createAll(maxViews, nearbyViewFloor), land.foliage.fill(frame)];
          for (const { ready } of renderer.systems()) if (ready) preparations.push(ready);
          surroundings.planned = preparations.length;
          const settled = preparations.map((one) => one.then(noteReady));
          return withinTime(Promise.allSettled(settled), BODIES_LIMIT_MS, 'Loading the surroundings');
        },
        () => surroundings,
      ),
      entry('landmarks', 'views', () => entities.createMandatoryLandmarkViews()),
      prewarm.compileEntry(),
      prewarm.pictureEntry(),
      entry(
        'first.picture',
        'scene',
        async () => {
          // Its programs are there, whatever still waits its turn to be told so.
          entities.revealAll();
          renderer.features.revealAll();
          rehearse();
          prewarm.renderPrewarmPass();
          if (await whenDrawn(screen.gl)) picture.done++;
        },
        () => picture,
      ),
      prewarm.budgetVariants(),
    ];
    let begun = 0;
    await prewarm.run(entries, { onEntryStart: () => progress(begun++, entries.length) });
    if (renderer.isShutDown) return;
    prewarm.diagnosticsBaseline = renderer.meter.diagnosticsBaselineForPrewarm();
    const { owedRoots } = prewarm;
    for (const root of scene.children) if (!owedRoots.has(root)) programs.noteLinked(root);
  }

  /** The world is shown, and what it didn't need at once is made ready in its idle moments. */
  reveal(): void {
    const { renderer } = this;
    const { x, z } = renderer.sim.player.pos;
    const creatures = { id: 'here', run: () => renderer.prewarmZoneAt(x, z, { background: true }) };
    const groups = renderer.profile.constrainedMemory || !renderer.gatesCompiles ? [] : [...this.strangers];
    const strangers = groups.map((id) => ({ id, run: () => this.warmStrangers(id) }));
    // Hidden until it first rains or somebody dives; and some drivers finish a program only when it draws.
    const hidden = [...renderer.weather.group.children, ...renderer.underwaterView.group.children];
    const touch = (part: (typeof hidden)[number]) =>
      renderer.backgroundGpuWork.run(() => renderer.programs.touch(part), GPU_PRIORITY.BACKGROUND, 'touch');
    const weather = hidden.map((part, index) => ({ id: `part-${index}`, run: () => touch(part) }));
    this.prewarm?.reveal([
      { id: 'cosmetic.creatures', units: [creatures] },
      { id: 'cosmetic.weather', units: weather },
      { id: 'cosmetic.strangers', units: strangers },
    ]);
  }

  /** Once in a renderer's life: their bodies then wait in the pool, where more of them would push out others. */
  private async warmStrangers(id: (typeof PREWARM_GROUPS)[number]): Promise<void> {
    if (!this.strangers.delete(id)) return;
    try {
      await (await import('./prewarmGroups')).prewarmGroups[id](this.renderer);
    } catch (error) {
      this.strangers.add(id);
      throw error;
    }
  }
}
