// What one fight has that the other lacks, and the figures that can be read off that.
import type { Sighting, Unit } from './testFigures';
import type { Fact } from './testWitness';

export interface Difference extends Fact {
  /** What stood in its place in the other fight. */
  instead?: number;
}

/** Amounts are whole numbers, and times are counted in ticks. */
const SLACK = { amount: 1, seconds: 0.11, yards: 0.3, percent: 0.06, rate: 0.01 };

/** A share of small numbers that may be off by more than this much of itself proves nothing. */
const BLURRED = 0.15;

const place = ({ step, label, kind }: Fact) => `${step} ${kind} ${label}`;
const sum = (facts: Difference[], key: 'value' | 'instead' = 'value') =>
  facts.reduce((total, fact) => total + (fact[key] ?? 0), 0);
const isAmount = ({ kind, value }: Fact) => (kind === 'line' || kind === 'gain') && value > 0;
const isSaving = ({ label, value }: Fact) => label.endsWith('shortened') && value > 0;

function grouped<T>(things: T[], keyOf: (thing: T) => string): T[][] {
  const groups = new Map<string, T[]>();
  for (const thing of things) groups.set(keyOf(thing), [...(groups.get(keyOf(thing)) ?? []), thing]);
  return [...groups.values()];
}

/** The facts of the first fight that the second hasn't, and those of the second that stayed away in the first. */
export function differences(facts: Fact[], plain: Fact[]): Difference[] {
  const others = new Map(grouped(plain, place).map((twins) => [place(twins[0]), twins]));
  const unmatched = facts.filter((fact) => {
    const twins = others.get(place(fact)) ?? [];
    const index = twins.findIndex(({ value }) => Math.abs(value - fact.value) < 1e-6);
    return index < 0 || twins.splice(index, 1).length === 0;
  });
  const changed = unmatched.map((fact) => ({ ...fact, instead: others.get(place(fact))?.shift()?.value }));
  const gone = [...others.values()].flat().filter(({ kind }) => kind !== 'chance');
  return [...changed, ...gone.map((fact) => ({ ...fact, value: fact.from ?? 0, bare: 0, instead: fact.value }))];
}

class Sightings {
  readonly all: Sighting[] = [];

  add(unit: Unit, value: number, slack: number): void {
    const isBlurred = unit === 'percent' && slack > BLURRED * Math.abs(value);
    if (!isBlurred) this.all.push({ unit, value: Math.abs(value), slack });
  }

  share(part: number, whole: number, rounding: number): void {
    if (whole > 0) this.add('percent', (100 * part) / whole, SLACK.percent + (100 * rounding) / whole);
  }

  growth(value: number, from: number, rounding: number): void {
    this.share(value - from, from, (rounding * (1 + value / from)) / 2);
  }
}

function readGauge(seen: Sightings, { label, value, from, instead, first }: Difference): void {
  for (const before of new Set([from, instead, first])) {
    if (before === undefined || before === value) continue;
    const isWhole = before > 10;
    if (isWhole) seen.add('amount', value - before, SLACK.amount);
    else seen.share(value - before, 1, 0);
    seen.growth(value, before, Number(isWhole));
    // Slower swings are told by how much longer they take.
    if (label.startsWith('swings') && value < before) seen.growth(before, value, 0);
  }
  // A blessing that is so much stronger.
  if (from !== undefined && instead !== undefined && instead > from) {
    seen.growth(value - from, instead - from, from > 10 ? 1 : 0);
  }
}

function readAmount(seen: Sightings, { kind, value, instead = 0, bare = value, wholes = [] }: Difference): void {
  const slack = kind === 'line' ? SLACK.amount : SLACK.amount / 2;
  for (const amount of new Set([value, bare, value - instead])) seen.add('amount', amount, slack);
  for (const whole of wholes) seen.share(value, whole, SLACK.amount);
  seen.growth(value, instead, Number.isInteger(value) ? slack : 0);
}

function readLength(seen: Sightings, { kind, value, instead = 0 }: Difference): void {
  const unit = kind === 'yards' ? 'yards' : 'seconds';
  for (const length of [value, value - instead]) seen.add(unit, length, SLACK[unit]);
  seen.growth(value, instead, SLACK.seconds);
}

const READERS: Record<Fact['kind'], (seen: Sightings, found: Difference) => void> = {
  gauge: readGauge,
  line: readAmount,
  gain: readAmount,
  seconds: readLength,
  yards: readLength,
  chance: (seen, { value, instead = 0 }) => seen.share(value - instead, 1, 0),
  count(seen, { value, from = 0, instead = 0 }) {
    for (const count of [value, value - from, value - instead]) seen.add('count', count, 0);
  },
};

/** Lines of one name on one unit: their total, their number and their beat. */
function readTicks(seen: Sightings, ticks: Difference[]): void {
  const [last, previous] = ticks.toReversed();
  if (!previous) return;
  const factor = (last.bare ?? last.value) / last.value;
  seen.add('amount', sum(ticks) * factor, factor === 1 ? SLACK.amount : ticks.length);
  seen.add('count', ticks.length, 0);
  seen.add('seconds', last.time - previous.time, SLACK.seconds);
  for (const whole of last.wholes ?? []) seen.share(sum(ticks), whole, ticks.length / 2);
}

/** What follows a blow or a heal, as a share of it; and by how much it grew beyond what that one grew. */
function readEcho(seen: Sightings, run: Difference[], cause: Difference): void {
  const [first] = run;
  if (place(cause) === place(first) || cause.step > first.step) return;
  for (const part of run.length > 1 ? [[first], run] : [run]) {
    const [value, instead, rounding] = [sum(part), sum(part, 'instead'), (1 + part.length) / 2];
    seen.share(value, cause.value, rounding);
    if (cause.label === 'resource spent') seen.add('amount', value / cause.value, SLACK.rate);
    if (instead === 0) continue;
    const was = instead / (cause.instead ?? cause.value);
    seen.share(was * cause.value, cause.value, rounding);
    seen.share(value - was * cause.value, cause.value, 2 * rounding);
    if (cause.instead) seen.growth(value, was * cause.value, 2 * rounding);
  }
}

/** Seconds taken off a cooldown: in all, for what was spent, and as a share of some time that was running. */
function readSavings(seen: Sightings, run: Difference[], facts: Fact[]): void {
  const [{ value, step }] = run;
  seen.add('seconds', sum(run), SLACK.seconds);
  for (const fact of facts) {
    if (fact.label.includes(' on ') && fact.kind === 'seconds') {
      for (const saved of [value, sum(run)]) seen.share(saved, fact.value, SLACK.seconds);
    }
    if (fact.label !== 'resource spent' || fact.step !== step) continue;
    for (const unit of [1, (fact.wholes?.[0] ?? 0) / 10]) seen.add('seconds', (value * unit) / fact.value, SLACK.rate);
  }
}

/** How many one deed reached: in all, and beside the one that it was aimed at. */
function readReach(seen: Sightings, lines: Difference[]): void {
  const units = lines[0].label.endsWith('comes') ? lines : grouped(lines, place).map(([line]) => line);
  if (units.length < 2) return;
  seen.add('count', units.length, 0);
  seen.add('count', units.filter(({ label }) => /on (extra|friend)/.test(label)).length, 0);
}

export function sightingsOf(found: Difference[], facts: Fact[]): Sighting[] {
  const seen = new Sightings();
  for (const difference of found) READERS[difference.kind](seen, difference);

  const causes = grouped([...found, ...facts].filter(isAmount), place).map(([first]) => first);
  for (const run of grouped(facts.filter(isAmount), place))
    if (run.length > 1) causes.push({ ...run[0], value: sum(run) });
  for (const run of grouped(found.filter(isAmount), ({ label }) => label)) readTicks(seen, run);
  for (const run of grouped(found.filter(isAmount), place)) {
    for (const cause of causes) if (cause.step >= run[0].step - 2) readEcho(seen, run, cause);
  }
  for (const run of grouped(found.filter(isSaving), ({ label }) => label)) readSavings(seen, run, facts);
  const deeds = found.filter(({ label, value }) => / on |comes$/.test(label) && value > 0);
  for (const lines of grouped(deeds, (fact) => place(fact).split(' on ')[0])) readReach(seen, lines);
  return seen.all;
}
