// Everything the first frames will draw, made ready behind the curtain.
import type { Object3D, Scene } from 'three';
import {
  buildCompileUnits,
  createSharedDedupe,
  groundDistanceSq,
  hasCompileDebt,
  prewarmUnitLifecycle,
  submitPrewarmUnit,
} from '../compileUnits';
import type { RenderBudgetLevels } from '../governor';
import { createSpeculativeIdleRunner } from '../idle';
import { LinkRateController } from '../linkPacing';
import { programKeysUnder } from '../programKeys';
import type { Programs } from '../programs';
import {
  type BudgetVariantRecord,
  createPrewarmPlan,
  type EntryRecord,
  type ManifestEntry,
  manifestStatusCounts,
  PrewarmDebtScheduler,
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

export class InitialScenePrewarm {
  private readonly lifecycle = prewarmUnitLifecycle(
    () => performance.now(),
    (root: Object3D) => root.name || root.type,
  );
  private readonly pacing = new LinkRateController(globalThis.location?.search ?? '');
  private readonly debt = new PrewarmDebtScheduler();
  private readonly resume: ResumeEntry[] = [];
  private readonly records: EntryRecord[] = [];
  private readonly plan;
  private readonly startedAt = performance.now();
  private readonly before;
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

  /** How many bodies the curtain waits for. */
  get maxViews(): number {
    return this.plan.maxViews;
  }

  /** Whether programs are still on their way. */
  get hasCompileDebt(): boolean {
    return hasCompileDebt(this.lifecycle.records);
  }

  async run(entries: readonly ManifestEntry[]): Promise<void> {
    const { host, plan } = this;
    this.planned = entries.length;
    const stage = {
      now: () => performance.now(),
      deadline: this.startedAt + (this.pacing.knobs.hardMaxMs ?? plan.maxMs),
      counts: () => ({ programs: host.programs.count, textures: host.textureCount(), passes: this.passes }),
    };
    for (const entry of entries) {
      if (host.isShutDown()) return;
      this.records.push(await runManifestEntry(entry, stage, this.resume));
    }
    this.elapsedMs = performance.now() - this.startedAt;
  }

  renderPrewarmPass(): void {
    this.passes++;
    this.host.draw();
    this.host.programs.keepAll();
  }

  /** Every program of the scene, the nearest things first, no more at once than the driver takes without choking. */
  async compileScene(): Promise<void> {
    const { host, plan, pacing, lifecycle } = this;
    const { scene, programs, focus } = host;
    const startedAt = performance.now();
    const deadline = startedAt + plan.compileMaxMs;
    const distances = new Map(scene.children.map((root) => [root, groundDistanceSq(root, focus.x, focus.z)]));
    const drawn = scene.children.filter((root) => programKeysUnder(root).length > 0);
    const roots = drawn.sort((a, b) => (distances.get(a) ?? 0) - (distances.get(b) ?? 0));
    const token = { fired: false };
    const units = buildCompileUnits(
      [{ id: 'scene', roots }],
      async (root) => {
        await programs.compilePrewarmColorPrograms(root, token);
        await programs.compileShadowPrograms(root, token);
      },
      {
        sharedDedupe: createSharedDedupe(),
        dedupeKeys: programKeysUnder,
        batchSize: pacing.knobs.compileBatchRoots ?? ROOTS_PER_UNIT,
      },
    );
    const isOver = () => host.isShutDown() || performance.now() >= deadline;
    const settled: Promise<void>[] = [];
    const left = [...units];
    while (left.length > 0 && !pacing.shouldStop().stop && (await pacing.awaitSlot(isOver))) {
      const unit = left.shift();
      if (!unit) break;
      const { done } = submitPrewarmUnit(unit, 'programs.compile', {
        lifecycle,
        pacing,
        programCount: () => programs.count,
        onError: (error) => console.warn(`Renderer async prewarm compile failed: ${unit.id}`, error),
      });
      settled.push(done);
    }
    for (const unit of left) lifecycle.recordFor(unit, 'programs.compile-post-paint');
    if (left.length > 0) this.resume.push({ id: 'programs.compile', units: left });
    let timer: ReturnType<typeof setTimeout> | undefined;
    const timeUp = new Promise<void>((resolve) => {
      timer = setTimeout(
        () => {
          this.compileTimedOut = token.fired = true;
          console.warn(`Compiling the first picture never settled after ${plan.compileMaxMs}ms, going on`);
          resolve();
        },
        Math.max(0, deadline - performance.now()),
      );
    });
    await Promise.race([Promise.all(settled), timeUp]);
    clearTimeout(timer);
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
        // The last has everything at its lowest: what lies between can't need more.
        const extreme = ladder.slice(-1);
        if (this.hasCompileDebt || !host.gatesCompiles || extreme.length === 0) return;
        const { timedOut } = runBudgetVariantPrewarm(extreme, records, {
          now: () => performance.now(),
          deadline: this.startedAt + this.plan.maxMs,
          programCount: () => host.programs.count,
          applyLevels: (levels) => host.applyLevels(levels),
          renderPass: () => {
            host.rehearse();
            this.renderPrewarmPass();
          },
        });
        host.applyLevels(null);
        this.compileTimedOut ||= timedOut;
      },
      budgetVariants: () => records,
    };
  }

  /** The world is shown: what is owed is paid in its idle moments. */
  reveal(more: readonly ResumeEntry[]): void {
    const { host, debt, lifecycle, pacing } = this;
    pacing.markReveal();
    lifecycle.markReveal();
    const owed = [...this.resume, ...more];
    debt.schedule(owed, (id) => !id.startsWith('cosmetic.'));
    if (owed.length === 0) return;
    const units = owed.flatMap(({ id, units }) =>
      units.map((unit) => ({
        id: `${id}:${unit.id}`,
        async run() {
          if (host.isShutDown()) return;
          debt.noteStart(id);
          const record = lifecycle.records.find((one) => one.id === unit.id);
          if (record) lifecycle.markSubmitted(record);
          try {
            await unit.run();
            if (record) lifecycle.markSettled(record);
          } catch (error) {
            if (record) lifecycle.markFailed(record);
            debt.noteFailure(id, unit.id);
            throw error;
          }
        },
      })),
    );
    const runner = createSpeculativeIdleRunner(units, { batchSize: 1, idle: patientIdleWait });
    void runner.commit().then(() => debt.finish(runner.snapshot().failed.length === 0));
  }

  summary(): PrewarmSummary {
    const { host, plan, before, elapsedMs } = this;
    const { created, candidates } = host.viewCounts();
    const maxMs = this.pacing.knobs.hardMaxMs ?? plan.maxMs;
    return {
      elapsedMs: Math.round(elapsedMs),
      maxMs,
      remainingMs: Math.max(0, Math.round(maxMs - elapsedMs)),
      budgetUsedRatio: Math.round((100 * elapsedMs) / maxMs) / 100,
      timedOut: elapsedMs >= maxMs,
      createdViews: created,
      candidateViews: candidates,
      renderPasses: this.passes,
      programsBefore: before.programs,
      programsAfter: host.programs.count,
      texturesBefore: before.textures,
      texturesAfter: host.textureCount(),
      compileMode: plan.skipMonolithCompile ? 'none' : 'async',
      compileMs: Math.round(this.compileMs),
      compileTimedOut: this.compileTimedOut,
      manifestPlanned: this.planned,
      ...manifestStatusCounts(this.records),
      manifestEntries: this.records,
      resume: this.debt.stats(),
      prewarmPacing: this.pacing.receipt(this.pacing.knobs.compileBatchRoots ?? ROOTS_PER_UNIT, maxMs),
      compileUnits: this.lifecycle.records,
    };
  }
}
