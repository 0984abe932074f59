// Everything the first frames will draw, made ready behind the curtain.
import type { Light, Object3D, Scene } from 'three';
import type { DiagnosticsBaseline } from '../../../game/perf/rendererStats';
import {
  buildCompileUnits,
  type CompileUnit,
  createSharedDedupe,
  groundDistanceSq,
  hasCompileDebt,
  type PrewarmLane,
  prewarmUnitLifecycle,
  submitPrewarmUnit,
} from '../compileUnits';
import type { RenderBudgetLevels } from '../governor';
import { GPU_PRIORITY } from '../gpuPriority';
import { withinTime, yieldToMain } from '../gpuWorkQueue';
import { createSpeculativeIdleRunner, type SpeculativeUnit } from '../idle';
import { LinkRateController } from '../linkPacing';
import { programKeysUnder } from '../programKeys';
import type { Programs } from '../programs';
import { TextureUploadDrain, texturesUnder } from '../textureUploads';
import {
  type BudgetVariantRecord,
  createPrewarmPlan,
  type EntryRecord,
  type ManifestEntry,
  manifestStatusCounts,
  PrewarmDebtScheduler,
  type PrewarmPlan,
  type PrewarmSummary,
  type ResumeEntry,
  runBudgetVariantPrewarm,
  runManifestEntry,
} from './manifest';
import { patientIdleWait } from './zonePrewarm';

export interface InitialSceneHost {
  readonly scene: Scene;
  readonly programs: Programs;
  readonly focus: { x: number; z: number };
  readonly constrainedMemory: boolean;
  readonly lowGfx: boolean;
  readonly gatesCompiles: boolean;
  /** Whether pictures go to a card that is worth sending them to ahead of need. */
  readonly sendsPictures: boolean;
  isShutDown(): boolean;
  textureCount(): number;
  viewCounts(): { created: number; candidates: number };
  /** Works out all that a frame shows, without drawing it. */
  rehearse(): void;
  draw(): void;
  /** The level sets that the governor may come to; none while it is off. */
  degradeLadder(): readonly RenderBudgetLevels[];
  applyLevels(levels: RenderBudgetLevels | null): void;
}

const PLAN = {
  maxViewsLow: 24,
  maxViewsHigh: 64,
  maxViewsConstrained: 16,
  defaultMaxMs: 30_000,
  defaultCompileMaxMs: 8000,
  constrainedMaxMs: 15_000,
  constrainedCompileMaxMs: 5000,
  finishFullManifestBeforeReveal: false,
};
const ROOTS_PER_UNIT = 4;

const createPacing = () => new LinkRateController(globalThis.location?.search ?? '');

/** Lights and what shiny things mirror are part of every lit program: with others, all are linked anew. */
function lightingOf(scene: Scene): string {
  const lights: string[] = [];
  scene.traverseVisible((object) => {
    // Lamps only lend their light to others.
    if ('isLight' in object && object.layers.mask !== 0)
      lights.push(`${object.type}${Number((object as Light).castShadow)}`);
  });
  return [...lights.sort(), scene.environment ? 'mirrored' : 'plain'].join();
}

function nearestFirst({ scene, focus }: Pick<InitialSceneHost, 'scene' | 'focus'>): Object3D[] {
  const distances = new Map(scene.children.map((root) => [root, groundDistanceSq(root, focus.x, focus.z)]));
  return [...scene.children].sort((a, b) => (distances.get(a) ?? 0) - (distances.get(b) ?? 0));
}

export class InitialScenePrewarm {
  diagnosticsBaseline: DiagnosticsBaseline | null = null;
  private readonly lifecycle = prewarmUnitLifecycle(
    () => performance.now(),
    (root: Object3D) => root.name || root.type,
  );
  private pacing = createPacing();
  private readonly debt = new PrewarmDebtScheduler();
  private readonly resume: ResumeEntry[] = [];
  private readonly records: EntryRecord[] = [];
  readonly plan: PrewarmPlan;
  private readonly before;
  /** What it left behind; later frames add their own. */
  private after: ReturnType<InitialScenePrewarm['counts']> | null = null;
  private startedAt = 0;
  private deadline = Infinity;
  private readonly dedupe = createSharedDedupe();
  private lighting = '';
  /** Units that nobody had time for yet. */
  private readonly waiting: CompileUnit[] = [];
  private readonly submitted: Promise<void>[] = [];
  private readonly refusedRoots: Object3D[] = [];
  /** One submission follows the other. */
  private submitting = Promise.resolve();
  private aheadIsOver = false;
  private readonly token = { fired: false };
  private pictureDrain: TextureUploadDrain | null = null;
  private payers: ReturnType<typeof createSpeculativeIdleRunner>[] = [];
  private passes = 0;
  private compileMs = 0;
  private compileTimedOut = false;
  private elapsedMs = 0;
  private planned = 0;

  constructor(private readonly host: InitialSceneHost) {
    const { constrainedMemory, gatesCompiles: asyncCompileSupported, lowGfx } = host;
    this.plan = createPrewarmPlan({ ...PLAN, constrainedMemory, asyncCompileSupported, lowGfx });
    this.before = { programs: host.programs.count, textures: host.textureCount() };
  }

  /** Whether programs are still on their way. */
  get hasCompileDebt(): boolean {
    return hasCompileDebt(this.lifecycle.records);
  }

  /** What may still need a program that no frame has linked. */
  get owedRoots(): ReadonlySet<Object3D> {
    return new Set([...this.refusedRoots, ...this.waiting.flatMap(({ roots }) => roots)]);
  }

  async run(
    entries: readonly ManifestEntry[],
    { onEntryStart }: { onEntryStart?: (id: string, category: string) => void } = {},
  ): Promise<void> {
    const { host, plan } = this;
    this.startedAt = performance.now();
    this.deadline = this.startedAt + (this.pacing.knobs.hardMaxMs ?? plan.maxMs);
    const wanted = entries.filter(({ required }) => required || !plan.minimalManifest);
    this.planned = wanted.length;
    const stage = {
      now: () => performance.now(),
      deadline: plan.finishFullManifestBeforeReveal ? Infinity : this.deadline,
      counts: () => ({ programs: host.programs.count, textures: host.textureCount(), passes: this.passes }),
      onEntryStart,
    };
    for (const entry of wanted) {
      if (host.isShutDown()) return;
      this.records.push(await runManifestEntry(entry, stage, this.resume));
      // The bar on the curtain moves only while the page may draw.
      if (plan.yieldBetweenEntries) await yieldToMain();
    }
    this.elapsedMs = performance.now() - this.startedAt;
    this.after = this.counts();
  }

  private counts() {
    const { host } = this;
    return { programs: host.programs.count, textures: host.textureCount(), views: host.viewCounts() };
  }

  renderPrewarmPass(): void {
    this.passes++;
    this.host.draw();
    this.host.programs.keepAll();
  }

  /** Begins to link what stands already, while the page still builds the rest. */
  linkAhead(): void {
    void this.submit('programs.compile-submit', () => this.aheadIsOver || this.host.isShutDown());
  }

  /** Every program of the scene, the nearest things first. */
  compileEntry(): ManifestEntry {
    const { host, lifecycle, plan } = this;
    return {
      id: 'programs',
      category: 'compile',
      priority: GPU_PRIORITY.LIVE_VIEW,
      required: true,
      deadlineExempt: true,
      run: () => {
        host.rehearse();
        return plan.skipMonolithCompile ? undefined : this.compileScene();
      },
      progress: () => ({
        done: lifecycle.records.filter(({ settledAtMs }) => settledAtMs !== null).length,
        planned: lifecycle.records.length,
      }),
      resumePartialUnits: () =>
        this.waiting.map((unit) => ({
          id: unit.id,
          run: async () => {
            const isLinked = await withinTime(unit.run(), this.plan.compileMaxMs, `Compiling ${unit.id}`);
            // After a timeout nobody has waited for the driver, so whatever needs them must still ask.
            if (isLinked && !this.token.fired) for (const root of unit.roots) host.programs.noteLinked(root);
          },
        })),
    };
  }

  /** The first view brings its own pictures; these are what the player sees when he turns round. */
  pictureEntry(): ManifestEntry {
    const { host, plan } = this;
    const { uploads } = host.programs;
    // One at a time, or a moment's idleness would have to bear several. Tight memory holds only what is seen.
    const rest = () =>
      (plan.minimalManifest ? [] : (this.pictures?.remaining ?? [])).map((texture, place) => ({
        id: `picture-${place}`,
        run: () => uploads.prewarmTextureInIdle(texture),
      }));
    return {
      id: 'pictures',
      category: 'textures',
      priority: GPU_PRIORITY.VISIBLE_PREWARM,
      required: true,
      run: () => this.pictures?.drainBefore(performance.now() + plan.textureMaxMs, plan.textureBatchSize),
      progress: () => {
        const { initialized, planned } = this.pictures?.progress ?? { initialized: 0, planned: 0 };
        return { done: initialized, planned };
      },
      resumeUnits: rest,
      resumePartialUnits: rest,
    };
  }

  private get pictures(): TextureUploadDrain | null {
    const { host } = this;
    if (!host.sendsPictures) return null;
    const { uploads } = host.programs;
    this.pictureDrain ??= new TextureUploadDrain(
      nearestFirst(host)
        .flatMap(texturesUnder)
        .filter((texture) => texture.image && !uploads.isReady(texture)),
      (texture) => {
        try {
          uploads.upload(texture);
        } catch (error) {
          console.warn('A picture could not be sent ahead', error);
        }
      },
    );
    return this.pictureDrain;
  }

  /** Whatever needs a program that hasn't been asked for yet. */
  private newUnits(): CompileUnit[] {
    const { host, dedupe, token, pacing } = this;
    const { programs, scene } = host;
    const lighting = lightingOf(scene);
    if (lighting !== this.lighting) dedupe.seenKeys.clear();
    this.lighting = lighting;
    const keys = new Map(nearestFirst(host).map((root) => [root, programKeysUnder(root)]));
    const keysOf = (root: Object3D) => keys.get(root) ?? [];
    return buildCompileUnits(
      [{ id: 'scene', roots: [...keys.keys()].filter((root) => keysOf(root).length > 0) }],
      async (root) => {
        if (!root.parent) return;
        await programs.compilePrewarmColorPrograms(root, token);
        await programs.compileShadowPrograms(root, token);
      },
      {
        // What was looked at before may have grown since.
        sharedDedupe: { ...dedupe, seen: new Set() },
        dedupeKeys: keysOf,
        batchSize: pacing.knobs.compileBatchRoots ?? ROOTS_PER_UNIT,
      },
    );
  }

  private submit(lane: PrewarmLane, isOver: () => boolean, pictures?: () => void): Promise<void> {
    this.submitting = this.submitting
      .then(() => this.submitUnits(lane, isOver, pictures))
      .catch((error) => console.warn('Programs could not be submitted', error));
    return this.submitting;
  }

  /** No more at once than the driver takes without choking. */
  private async submitUnits(lane: PrewarmLane, isOver: () => boolean, betweenUnits = () => {}): Promise<void> {
    const { host, lifecycle, pacing, waiting } = this;
    if (isOver()) return;
    waiting.push(...this.newUnits());
    while (waiting.length > 0 && !pacing.shouldStop().stop && (await pacing.awaitSlot(isOver))) {
      const unit = waiting.shift();
      if (!unit) break;
      const { done } = submitPrewarmUnit(unit, lane, {
        lifecycle,
        pacing,
        programCount: () => host.programs.count,
        onError: (error) => {
          if (host.isShutDown()) return;
          this.refusedRoots.push(...unit.roots);
          console.warn(`Renderer async prewarm compile failed: ${unit.id}`, error);
        },
      });
      this.submitted.push(done);
      betweenUnits();
      await yieldToMain();
    }
    for (const unit of waiting) lifecycle.recordFor(unit, lane);
  }

  private async compileScene(): Promise<void> {
    const { host, plan, token, lifecycle } = this;
    const startedAt = performance.now();
    // Whoever had to wait long for bodies gets his programs all the same, unless the address sets a limit.
    const hardDeadline = this.pacing.knobs.hardMaxMs === null ? Infinity : this.deadline;
    const deadline = Math.min(startedAt + plan.compileMaxMs, hardDeadline);
    this.aheadIsOver = true;
    await this.submitting;
    // A lane that ran dry while the town was being built says nothing about this one.
    this.pacing = createPacing();
    const isOver = () => host.isShutDown() || performance.now() >= deadline;
    const { pictures } = this;
    await this.submit('programs.compile', isOver, () => pictures?.admitOneBefore(deadline));
    for (const unit of this.waiting) lifecycle.recordFor(unit, 'programs.compile-post-paint');
    let timer: ReturnType<typeof setTimeout> | undefined;
    const timeUp = new Promise<void>((resolve) => {
      timer = setTimeout(
        () => {
          this.compileTimedOut = token.fired = true;
          console.warn(
            `Compiling the first picture never settled after ${Math.round(performance.now() - startedAt)}ms, going on`,
          );
          resolve();
        },
        Math.max(0, deadline - performance.now()),
      );
    });
    let isWaiting = true;
    const sendPictures = async () => {
      while (isWaiting && pictures?.admitOneBefore(deadline)) await yieldToMain();
    };
    void sendPictures();
    await Promise.race([Promise.all(this.submitted), timeUp]);
    isWaiting = false;
    clearTimeout(timer);
    this.dedupe.seenKeys.clear();
    this.compileMs = performance.now() - startedAt;
  }

  /** The governor's steps differ in numbers only; this is what shows that they do. */
  budgetVariants(): ManifestEntry {
    const { host } = this;
    const records: BudgetVariantRecord[] = [];
    return {
      id: 'budget.variants',
      category: 'budget',
      priority: 0,
      required: false,
      run: () => {
        const ladder = host.degradeLadder();
        if (this.hasCompileDebt || this.plan.skipFullScenePasses || ladder.length === 0) return;
        const { timedOut } = runBudgetVariantPrewarm(ladder, records, {
          now: () => performance.now(),
          deadline: this.deadline,
          programCount: () => host.programs.count,
          applyLevels: (levels) => host.applyLevels(levels),
          renderPass: () => {
            host.rehearse();
            this.renderPrewarmPass();
          },
        });
        host.applyLevels(null);
        // Else trees and grass, thin from the last set, would grow before the player's eyes.
        host.rehearse();
        this.compileTimedOut ||= timedOut;
      },
      budgetVariants: () => records,
    };
  }

  /** The world is shown: what is owed is paid in its idle moments. */
  reveal(more: readonly ResumeEntry[]): void {
    const { debt, lifecycle, pacing } = this;
    pacing.markReveal();
    lifecycle.markReveal();
    const owed = [...this.resume.splice(0), ...more];
    // The books are kept for as long as the renderer lives, and must hold nothing of lands that are let go.
    this.pictureDrain = null;
    this.waiting.length = this.refusedRoots.length = 0;
    const isDebt = ({ id }: Pick<ResumeEntry, 'id'>) => !id.startsWith('cosmetic.');
    debt.schedule(owed, (id) => isDebt({ id }));
    // Whoever lives here must not wait behind every picture at the player's back, so each lane goes its own way.
    const lanes = [owed.filter(isDebt), owed.filter((entry) => !isDebt(entry))].filter(({ length }) => length > 0);
    const payers = lanes.map((entries) =>
      createSpeculativeIdleRunner(
        entries.flatMap(({ id, units }) => units.map((unit) => this.noted(id, unit))),
        { batchSize: 1, idle: patientIdleWait },
      ),
    );
    this.payers = payers;
    for (const payer of payers) payer.startPreview();
    void Promise.all(payers.map((payer) => payer.whenPausedOrComplete())).then(() => {
      const isPaid = payers.every((payer) => {
        const { completed, total, failed } = payer.snapshot();
        return completed === total && failed.length === 0;
      });
      debt.finish(isPaid);
      // Another curtain may have lifted meanwhile.
      if (this.payers === payers) this.payers = [];
    });
  }

  /** A unit that is entered in the books as it runs. */
  private noted(entryId: string, unit: SpeculativeUnit): SpeculativeUnit {
    const { host, debt, lifecycle } = this;
    return {
      id: `${entryId}:${unit.id}`,
      async run() {
        if (host.isShutDown()) return;
        debt.noteStart(entryId);
        const record = lifecycle.records.find((one) => one.id === unit.id);
        if (record) lifecycle.markSubmitted(record);
        try {
          await unit.run();
          if (record) lifecycle.markSettled(record);
        } catch (error) {
          if (record) lifecycle.markFailed(record);
          debt.noteFailure(entryId, unit.id);
          throw error;
        }
      },
    };
  }

  /** Another curtain falls: what is still owed belongs to the place that is left, and would only hold up the next. */
  stopPaying(): void {
    for (const payer of this.payers) payer.pausePreview();
  }

  summary(): PrewarmSummary {
    const { plan, before, elapsedMs } = this;
    const after = this.after ?? this.counts();
    const maxMs = this.pacing.knobs.hardMaxMs ?? plan.maxMs;
    return {
      diagnosticsBaseline: this.diagnosticsBaseline,
      elapsedMs: Math.round(elapsedMs),
      maxMs,
      remainingMs: Math.max(0, Math.round(maxMs - elapsedMs)),
      budgetUsedRatio: Math.round((100 * elapsedMs) / maxMs) / 100,
      timedOut: elapsedMs >= maxMs,
      createdViews: after.views.created,
      candidateViews: after.views.candidates,
      renderPasses: this.passes,
      programsBefore: before.programs,
      programsAfter: after.programs,
      texturesBefore: before.textures,
      texturesAfter: after.textures,
      compileMode: plan.skipMonolithCompile ? 'none' : 'async',
      compileMs: Math.round(this.compileMs),
      compileTimedOut: this.compileTimedOut,
      manifestPlanned: this.planned,
      ...manifestStatusCounts(this.records),
      manifestEntries: this.records,
      resume: this.debt.stats(),
      prewarmPacing: {
        ...this.pacing.receipt(this.pacing.knobs.compileBatchRoots ?? ROOTS_PER_UNIT, maxMs),
        // With those that were begun ahead.
        chargedLinks: this.lifecycle.records.reduce((sum, { chargedLinks }) => sum + (chargedLinks ?? 0), 0),
      },
      compileUnits: this.lifecycle.records,
    };
  }
}
