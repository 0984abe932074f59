// From the tallies to what a meter shows: which fight, whose rows, and what each row is made of.
import type { Id } from '../../game/content/shared/constants';
import type { Entity } from '../../game/sim/world/entity';
import { unitName } from '../frames/unitWords';
import {
  type AbilityEntry,
  type Encounter,
  type EncounterTally,
  type Member,
  type MemberTally,
  type MeteredWorld,
  memberIdBehind,
  memberOf,
} from './encounterTally';

export const METER_TABS = ['dmg', 'heal', 'threat'] as const;
export type MeterTab = (typeof METER_TABS)[number];

const BREAKDOWN_ROWS = 5;

export interface ViewedFight {
  encounter: Encounter | null;
  name: 'current' | 'lastFight' | 'fightIndex' | 'allSession';
}

/** 0 is the fight of the moment, then come the recorded ones from the newest, and last the total. */
export function viewedEncounter({ current, history, allTime }: EncounterTally, index: number): ViewedFight {
  // The running fight's numbers are in the total already: without its time the rates would be too high.
  const duration = Math.max(1, allTime.duration + (current?.tallies.size ? current.duration : 0));
  if (index > history.length) return { encounter: { ...allTime, duration }, name: 'allSession' };
  if (index > 0) return { encounter: history[index - 1], name: 'fightIndex' };
  if (current || history.length === 0) return { encounter: current, name: 'current' };
  return { encounter: history[0], name: 'lastFight' };
}

/** The player's target when its table holds one of the group, else the fight's main creature. */
export function threatSubject(world: MeteredWorld, encounter: Encounter | null): Entity | undefined {
  const target = world.entities.get(world.player.targetId ?? -1);
  const engaged = target?.kind === 'mob' && [...target.threat.keys()].some((id) => memberIdBehind(world, id) !== null);
  return engaged && !target.dead ? target : world.entities.get(encounter?.mainMob?.id ?? -1);
}

export const hasLiveThreat = (mob?: Entity): mob is Entity => mob !== undefined && !mob.dead && mob.threat.size > 0;

export interface MeterRow extends Member {
  petName: string | null;
  /** The unit that the row stands for: the member, or his pet. */
  threatPid: Id;
  value: number;
  /** Against the first row. */
  fill: number;
  aggro: boolean;
}
type RowSource = Omit<MeterRow, 'fill' | 'aggro'>;

const sourceOf = ({ pid, name, cls }: Member, value: number, pet?: Entity): RowSource => ({
  pid,
  name,
  cls,
  petName: pet ? unitName(pet) : null,
  threatPid: pet?.id ?? pid,
  value,
});

/** Also those who have only taunted or been noticed, and so have no tally. */
function threatSources(world: MeteredWorld, tallies: readonly Member[], { threat }: Entity): RowSource[] {
  const members = new Map(tallies.map((member) => [member.pid, member]));
  for (const id of threat.keys()) {
    const pid = memberIdBehind(world, id);
    if (pid !== null && !members.has(pid)) members.set(pid, memberOf(world, pid));
  }
  const sources = [...members.values()].map((member) => sourceOf(member, threat.get(member.pid) ?? 0));
  for (const unit of world.entities.values()) {
    const owner = unit.kind === 'mob' && unit.ownerId !== null && members.get(unit.ownerId);
    if (owner) sources.push(sourceOf(owner, threat.get(unit.id) ?? 0, unit));
  }
  return sources;
}

export function meterRows(
  world: MeteredWorld,
  tab: MeterTab,
  encounter: Encounter | null,
  subject?: Entity,
): MeterRow[] {
  const tallies = [...(encounter?.tallies.values() ?? [])];
  const amountOf = (tally: MemberTally) =>
    tab === 'threat' ? (tally.dmgByMob.get(encounter?.mainMob?.id ?? -1) ?? 0) : tally[tab];
  const sources = hasLiveThreat(subject)
    ? threatSources(world, tallies, subject)
    : tallies.map((tally) => sourceOf(tally, amountOf(tally)));
  const victim = subject && !subject.dead ? subject.aggroTargetId : null;
  const shown = sources.filter((row) => row.value > 0 || row.threatPid === victim).sort((a, b) => b.value - a.value);
  return shown.map((row) => ({ ...row, fill: row.value / (shown[0].value || 1), aggro: row.threatPid === victim }));
}

interface Portion {
  amount: number;
  /** Of the member's total. */
  share: number;
  fill: number;
}
export interface BreakdownRow extends Portion {
  ability: string | null;
  /** Above 0 on the row that sums up so many small ones. */
  others: number;
}
export interface BreakdownGroup extends Portion {
  petName: string | null;
  rows: BreakdownRow[];
}

const sumOf = (entries: readonly AbilityEntry[]) => entries.reduce((sum, { amount }) => sum + amount, 0);

/** A member's own abilities and each pet's, the largest first. */
export function breakdownGroups(all: Iterable<AbilityEntry>, duration: number, limit = BREAKDOWN_ROWS) {
  const entries = [...all].filter(({ amount }) => amount > 0).sort((a, b) => b.amount - a.amount);
  const total = sumOf(entries);
  const rowOf = (ability: string | null, amount: number, others = 0): BreakdownRow => ({
    ability,
    others,
    amount,
    share: amount / total,
    fill: Math.min(1, amount / entries[0].amount),
  });
  const groups = [...new Set(entries.map(({ petName }) => petName))].map((petName): BreakdownGroup => {
    const own = entries.filter((entry) => entry.petName === petName);
    const named = own.length > limit ? limit - 1 : limit;
    const rows = own.slice(0, named).map(({ ability, amount }) => rowOf(ability, amount));
    if (own.length > named) rows.push(rowOf(null, sumOf(own.slice(named)), own.length - named));
    return { petName, amount: sumOf(own), share: sumOf(own) / total, fill: 0, rows };
  });
  groups.sort((a, b) => b.amount - a.amount || (a.petName ?? '').localeCompare(b.petName ?? ''));
  for (const group of groups) group.fill = group.amount / groups[0].amount;
  return { total, perSecond: total / Math.max(1, duration), groups };
}
