// What is made ready behind the curtain, in its order. Whatever there was no time for becomes debt, paid once the world
// is shown.

import type { DiagnosticsBaseline } from '../../../game/perf/rendererStats';
import type { PrewarmUnitRecord } from '../compileUnits';
import type { RenderBudgetLevels } from '../governor';
import type { SpeculativeUnit } from '../idle';
import type { LinkRateController } from '../linkPacing';

export interface PrewarmPlanInputs {
  constrainedMemory: boolean;
  asyncCompileSupported: boolean;
  lowGfx: boolean;
  maxViewsLow: number;
  maxViewsHigh: number;
  maxViewsConstrained: number;
  defaultMaxMs: number;
  defaultCompileMaxMs: number;
  constrainedMaxMs: number;
  constrainedCompileMaxMs: number;
  finishFullManifestBeforeReveal: boolean;
}

const TEXTURE_MAX_MS = 1500;

/**
 * Tight memory overrides the other inputs: it caps the views, takes the floor to 0 and turns
 * finishFullManifestBeforeReveal off even where it was asked for. With 40 views for high graphics
 * and a constrained cap of 12 the plan holds 12. With lowGfx, 3 views and memory enough, the floor
 * is min(4, 3) = 3.
 */
export function createPrewarmPlan(inputs: PrewarmPlanInputs) {
  const { constrainedMemory: constrained, asyncCompileSupported, lowGfx } = inputs;
  const views = lowGfx ? inputs.maxViewsLow : inputs.maxViewsHigh;
  return {
    maxMs: constrained ? inputs.constrainedMaxMs : inputs.defaultMaxMs,
    compileMaxMs: constrained ? inputs.constrainedCompileMaxMs : inputs.defaultCompileMaxMs,
    maxViews: constrained ? Math.min(views, inputs.maxViewsConstrained) : views,
    nearbyViewFloor: constrained ? 0 : Math.min(4, views),
    yieldBetweenEntries: true,
    linkPassPerEntry: false,
    compileBeforeFirstFrame: asyncCompileSupported,
    skipMonolithCompile: !asyncCompileSupported,
    skipFullScenePasses: !asyncCompileSupported,
    minimalManifest: constrained,
    textureBatchSize: constrained ? 4 : 0,
    textureMaxMs: constrained ? TEXTURE_MAX_MS : 0,
    finishFullManifestBeforeReveal: !constrained && inputs.finishFullManifestBeforeReveal,
  };
}

export type PrewarmPlan = ReturnType<typeof createPrewarmPlan>;

export interface BudgetVariantRecord {
  index: number;
  levels: RenderBudgetLevels;
  elapsedMs: number;
  syncMs: number;
  programsBefore: number;
  programsAfter: number;
  programDelta: number;
  passes: number;
}

export interface ManifestEntry {
  id: string;
  category: string;
  priority: number;
  required: boolean;
  deadlineExempt?: boolean;
  run(): unknown;
  /**
   * Asked for after the run, and also for an entry that never ran. Without it 0 of 0 is assumed,
   * so an entry that doesn't throw counts as completed.
   */
  progress?(): { done: number; planned: number };
  /** What is left to do when there was no time for it, or not enough. */
  resumeUnits?(): readonly SpeculativeUnit[];
  resumePartialUnits?(): readonly SpeculativeUnit[];
  budgetVariants?(): readonly BudgetVariantRecord[];
  detail?(): string;
}

/**
 * An entry is timed-out when it never began, not when it overran: one that runs past the deadline
 * still ends as completed, partial or failed.
 */
type EntryStatus = 'completed' | 'partial' | 'failed' | 'timed-out';
export interface EntryRecord extends Pick<ManifestEntry, 'id' | 'category' | 'priority' | 'required'> {
  status: EntryStatus;
  elapsedMs: number;
  remainingMsAfter: number;
  passes: number;
  programsBefore: number;
  programsAfter: number;
  programDelta: number;
  texturesBefore: number;
  texturesAfter: number;
  textureDelta: number;
  workDone: number;
  workPlanned: number;
  budgetVariants: readonly BudgetVariantRecord[];
  detail: string;
}

export interface ResumeEntry {
  id: string;
  units: readonly SpeculativeUnit[];
}

export interface ManifestStage {
  /**
   * Must be the clock that the deadline is measured on.
   */
  now(): number;
  deadline: number;
  counts(): { programs: number; textures: number; passes: number };
  onEntryStart?(id: string, category: string): void;
}

/** A failure costs only its own entry. */
export async function runManifestEntry(
  entry: ManifestEntry,
  stage: ManifestStage,
  resume: ResumeEntry[],
): Promise<EntryRecord> {
  const { id, category, priority, required } = entry;
  const before = stage.counts();
  const startedAt = stage.now();
  // Nothing is pushed for a missing or empty list, so each debt added here has at least one unit.
  const owe = (units?: readonly SpeculativeUnit[]) => {
    if (units?.length) resume.push({ id, units });
  };
  // Reaching the deadline is already too late: with now at 5 and the deadline at 5 the entry isn't
  // run, unless it is exempt.
  const isOutOfTime = startedAt >= stage.deadline && !entry.deadlineExempt;
  let status: EntryStatus = 'completed';
  if (isOutOfTime) {
    status = 'timed-out';
    owe(entry.resumeUnits?.());
  } else {
    const measuredFrom = performance.now();
    try {
      stage.onEntryStart?.(id, category);
    } catch {
      // Whoever listens must not stop the work.
    }
    try {
      // Awaited inside the try, so that a rejected promise is caught like a throw and the caller
      // still gets a record.
      await entry.run();
    } catch (error) {
      status = 'failed';
      console.warn(`Renderer prewarm entry failed: ${id}`, error);
    }
    performance.measure(`prewarm/${id}`, { start: measuredFrom });
  }
  const { done, planned } = entry.progress?.() ?? { done: 0, planned: 0 };
  // 3 done of 5 planned turns completed into partial; a failed or timed-out entry keeps its status
  // whatever its progress says.
  if (status === 'completed' && done < planned) status = 'partial';
  // A timed-out entry has already handed over its units above and must not owe them twice.
  if (status === 'partial' || status === 'failed') owe(entry.resumePartialUnits?.());
  const after = isOutOfTime ? before : stage.counts();
  // An entry that never ran reports 0 for both times. An exempt one may end after the deadline, so
  // what remains is held at 0 rather than going negative. The variants are cloned, so that later
  // additions to the entry's own list don't alter this record.
  return {
    id,
    category,
    priority,
    required,
    status,
    elapsedMs: isOutOfTime ? 0 : Math.round(stage.now() - startedAt),
    remainingMsAfter: isOutOfTime ? 0 : Math.max(0, Math.round(stage.deadline - stage.now())),
    passes: after.passes,
    programsBefore: before.programs,
    programsAfter: after.programs,
    programDelta: after.programs - before.programs,
    texturesBefore: before.textures,
    texturesAfter: after.textures,
    textureDelta: after.textures - before.textures,
    workDone: done,
    workPlanned: planned,
    budgetVariants: structuredClone(entry.budgetVariants?.() ?? []),
    detail: entry.detail?.() ?? '',
  };
}

/**
 * Skipped and timed-out are one number under two names, so adding up all five counts would take
 * those entries twice; without manifestSkipped they add up to the number of records.
 */
export function manifestStatusCounts(records: readonly EntryRecord[]) {
  const idsOf = (status: EntryStatus) => records.filter((record) => record.status === status).map(({ id }) => id);
  const [partialEntryIds, timedOutEntryIds, failedEntryIds] = [idsOf('partial'), idsOf('timed-out'), idsOf('failed')];
  return {
    manifestCompleted: idsOf('completed').length,
    manifestPartial: partialEntryIds.length,
    manifestSkipped: timedOutEntryIds.length,
    manifestTimedOut: timedOutEntryIds.length,
    manifestFailed: failedEntryIds.length,
    partialEntryIds,
    timedOutEntryIds,
    failedEntryIds,
  };
}

/** Draws once at each set of levels that the governor could come to, so that no step of it brings a new program. */
export function runBudgetVariantPrewarm(
  levelSets: readonly RenderBudgetLevels[],
  records: BudgetVariantRecord[],
  deps: {
    now(): number;
    deadline: number;
    programCount(): number;
    applyLevels(levels: RenderBudgetLevels): void;
    renderPass(): void;
  },
): { timedOut: boolean } {
  // The levels of the last set drawn stay applied on return, so the caller must put back the ones
  // it wants.
  for (const [index, levels] of levelSets.entries()) {
    const startedAt = deps.now();
    // Looked at only before a set: one that has begun is drawn to its end, even past the deadline,
    // and the sets already drawn keep their records.
    if (startedAt >= deps.deadline) return { timedOut: true };
    const programsBefore = deps.programCount();
    deps.applyLevels(levels);
    const appliedAt = deps.now();
    deps.renderPass();
    const doneAt = deps.now();
    const programsAfter = deps.programCount();
    // With clock readings of 10, 12 and 20, elapsedMs is 10 and syncMs, which leaves out the
    // applying, is 8. The levels are copied, so a later change to the set doesn't reach the
    // record.
    records.push({
      index,
      levels: { ...levels },
      elapsedMs: doneAt - startedAt,
      syncMs: doneAt - appliedAt,
      programsBefore,
      programsAfter,
      programDelta: programsAfter - programsBefore,
      passes: 1,
    });
  }
  return { timedOut: false };
}

interface DebtEntry {
  id: string;
  lane: 'debt' | 'cosmetic';
  planned: number;
  started: number;
  failed: number;
}

/** Keeps the books of what is still owed. */
export class PrewarmDebtScheduler {
  private readonly entries = new Map<string, DebtEntry>();
  private readonly failedUnitIds: string[] = [];
  private readonly failedUnitIdLimit: number;
  private status: 'none' | 'scheduled' | 'done' | 'failed' = 'none';

  constructor({ failedUnitIdLimit = 16 } = {}) {
    // At least 1, with fractions cut: 2.9 becomes 2, while 0, -3 and NaN become 1.
    this.failedUnitIdLimit = Math.max(1, Math.floor(failedUnitIdLimit) || 1);
  }

  schedule(entries: readonly ResumeEntry[], isDebt: (id: string) => boolean): void {
    for (const { id, units } of entries) {
      // The first schedule of an id stands; a second would wipe its started and failed counts.
      if (this.entries.has(id)) continue;
      this.entries.set(id, {
        id,
        lane: isDebt(id) ? 'debt' : 'cosmetic',
        planned: units.length,
        started: 0,
        failed: 0,
      });
    }
    // Also brings a finished scheduler back to scheduled, even when the call adds no new id.
    if (this.entries.size > 0) this.status = 'scheduled';
  }

  noteStart(id: string): void {
    const entry = this.entries.get(id);
    if (entry) entry.started++;
  }

  noteFailure(id: string, unitId: string): void {
    const entry = this.entries.get(id);
    if (entry) entry.failed++;
    // Noted even for an id that was never scheduled, which raises no entry's count. Past the limit
    // only the count goes on rising.
    if (this.failedUnitIds.length < this.failedUnitIdLimit) this.failedUnitIds.push(`${id}:${unitId}`);
  }

  finish(success: boolean): void {
    // With nothing ever scheduled the status stays none, however the paying ended.
    if (this.status !== 'none') this.status = success ? 'done' : 'failed';
  }

  /**
   * The sums take both lanes together. The lists and entries are copies, so a reader can't change
   * the books.
   */
  stats() {
    const entries = [...this.entries.values()];
    const sum = (of: (entry: DebtEntry) => number) => entries.reduce((total, entry) => total + of(entry), 0);
    return {
      status: this.status,
      plannedEntries: entries.length,
      plannedUnits: sum(({ planned }) => planned),
      startedUnits: sum(({ started }) => started),
      failedUnits: sum(({ failed }) => failed),
      failedUnitIds: [...this.failedUnitIds],
      entries: entries.map((entry) => ({ ...entry })),
    };
  }
}

export interface PrewarmSummary extends ReturnType<typeof manifestStatusCounts> {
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
  compileMode: 'async' | 'none';
  compileMs: number;
  compileTimedOut: boolean;
  manifestPlanned: number;
  manifestEntries: readonly EntryRecord[];
  resume: ReturnType<PrewarmDebtScheduler['stats']>;
  prewarmPacing: ReturnType<LinkRateController['receipt']>;
  compileUnits: readonly PrewarmUnitRecord[];
}
