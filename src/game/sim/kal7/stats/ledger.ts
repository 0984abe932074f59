// The sum of a character's statuses, and who contributed what: his window can explain every number.
import { kal7Statuses } from '../../../content/kal7/statuses';

export type Kal7SourceKind = 'level' | 'gear' | 'affix' | 'training' | 'spirit' | 'mount' | 'codex' | 'passive';

export interface Kal7StatSource {
  readonly sourceKind: Kal7SourceKind;
  readonly sourceId: string;
}

export interface Kal7StatContribution extends Kal7StatSource {
  readonly statusId: number;
  readonly value: number;
}

type Pairs = Iterable<readonly [statusId: number, value: number]>;

/**
 * Whole-number totals by status id. A status never added to has no entry, and value() reads it as
 * 0.
 */
export class Kal7StatusAccumulator {
  private readonly totals = new Map<number, number>();

  /** Ids that are no status, and values that are no number, add nothing. */
  add(statusId: number, value: number): void {
    const id = Math.floor(statusId);
    // Each value is floored before it is added, so 0.7 twice gives 0, not 1, and -0.5 counts as
    // -1. NaN and infinity fail the check below.
    const added = Math.floor(value);
    if (!Number.isSafeInteger(id) || id < 1 || id > kal7Statuses.length) return;
    if (!Number.isSafeInteger(added) || added === 0) return;
    this.totals.set(id, this.value(id) + added);
  }

  addAll(pairs: Pairs): void {
    for (const [statusId, value] of pairs) this.add(statusId, value);
  }

  value(statusId: number): number {
    return this.totals.get(statusId) ?? 0;
  }

  snapshot(): Map<number, number> {
    return new Map(this.totals);
  }

  record(): Readonly<Record<number, number>> {
    return Object.freeze(Object.fromEntries(this.totals));
  }
}

/**
 * Keeps the sums and their explanation in step: the contributions to a status add up to its total.
 */
export class Kal7StatLedger {
  private readonly sums = new Kal7StatusAccumulator();
  private readonly contributions: Kal7StatContribution[] = [];

  add(source: Kal7StatSource, statusId: number, value: number): void {
    const id = Math.floor(statusId);
    // The difference before and after shows what was truly added, so the accumulator's rules
    // needn't be repeated here. 12.8 is recorded as 12, and a refused id leaves no contribution.
    const before = this.sums.value(id);
    this.sums.add(id, value);
    const added = this.sums.value(id) - before;
    if (added !== 0) this.contributions.push(Object.freeze({ ...source, statusId: id, value: added }));
  }

  addAll(source: Kal7StatSource, pairs: Pairs): void {
    for (const [statusId, value] of pairs) this.add(source, statusId, value);
  }

  value(statusId: number): number {
    return this.sums.value(statusId);
  }

  /**
   * Both parts are copies, so sources added later don't change a snapshot already handed out.
   */
  snapshot(): { readonly values: Map<number, number>; readonly contributions: readonly Kal7StatContribution[] } {
    return Object.freeze({ values: this.sums.snapshot(), contributions: Object.freeze([...this.contributions]) });
  }
}
