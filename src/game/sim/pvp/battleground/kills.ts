// Who has felled whom on the field, and who has helped.
import { FIELD_TIMES, type FieldTeam } from '../../../content/contests/battleground';
import { KILL_HONOR } from '../../../content/contests/honor';
import type { Id } from '../../../content/shared/constants';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { killHonorReward } from '../honor';
import { dropFlagsOf } from './flags';
import { type BattlegroundMatch, fieldFightOf, fieldTeamOf, fightersOf } from './match';

type Notes = BattlegroundMatch['recentDamage'];

function isRecent({ timer }: BattlegroundMatch, at: number | undefined): boolean {
  return at !== undefined && timer - at <= FIELD_TIMES.assist;
}

/** The player who answers for a blow or a cure, if he fights in this match and isn't the one concerned. */
function actorOf(match: BattlegroundMatch, concerned: Entity, { id, kind, ownerId }: Entity): Id | null {
  const actor = kind === 'player' ? id : ownerId;
  return actor !== null && actor !== concerned.id && fieldTeamOf(match, actor) !== null ? actor : null;
}

function note(match: BattlegroundMatch, notes: Notes, about: Id, actor: Id): void {
  let recent = notes.get(about);
  if (!recent) {
    recent = new Map();
    notes.set(about, recent);
  }
  for (const [pid, at] of recent) if (!isRecent(match, at)) recent.delete(pid);
  recent.set(actor, match.timer);
}

export function noteBattlegroundDamage(ctx: WorldContext, victim: Entity, source: Entity): void {
  const match = fieldFightOf(ctx, victim.id);
  const actor = match && actorOf(match, victim, source);
  if (match && actor !== null && fieldTeamOf(match, actor) !== fieldTeamOf(match, victim.id))
    note(match, match.recentDamage, victim.id, actor);
}

/** Credits a healer with his share of a team mate's kills. */
export function noteBattlegroundSupport(ctx: WorldContext, healed: Entity, healer: Entity): void {
  const match = fieldFightOf(ctx, healed.id);
  const actor = match && actorOf(match, healed, healer);
  if (match && actor !== null && fieldTeamOf(match, actor) === fieldTeamOf(match, healed.id))
    note(match, match.recentSupport, healed.id, actor);
}

function takeNotes(match: BattlegroundMatch, notes: Notes, about: Id): Id[] {
  const taken = [...(notes.get(about) ?? [])].filter(([, at]) => isRecent(match, at));
  notes.delete(about);
  return taken.map(([pid]) => pid);
}

/** Those who struck him lately, and those who kept these on their feet. */
function assistersOf(match: BattlegroundMatch, victimId: Id, killerId: Id | null): Id[] {
  const attackers = takeNotes(match, match.recentDamage, victimId);
  takeNotes(match, match.recentSupport, victimId);
  const helpers = attackers.flatMap((pid) =>
    [...(match.recentSupport.get(pid) ?? [])].filter(([, at]) => isRecent(match, at)).map(([healer]) => healer),
  );
  const isAssister = (pid: Id) => pid !== killerId && pid !== victimId && fieldTeamOf(match, pid) !== null;
  return [...new Set([...attackers, ...helpers])].filter(isAssister);
}

export function onBattlegroundDeath(ctx: WorldContext, victim: Entity, killer: Entity | null): void {
  const match = fieldFightOf(ctx, victim.id);
  const victimTeam = match && fieldTeamOf(match, victim.id);
  if (!match || victimTeam === null) return;
  dropFlagsOf(ctx, match, victim.id);
  countUp(match, victim.id, 'deaths');

  const slayer = killer && actorOf(match, victim, killer);
  const killerTeam: FieldTeam | null = slayer === null ? null : fieldTeamOf(match, slayer);
  const killerId = killerTeam === victimTeam ? null : slayer;
  const pay = (pid: Id, amount: number, pairs: Map<string, number>) => {
    const record = match.rated ? ctx.players.get(pid) : undefined;
    if (record) killHonorReward(ctx, record, victim.id, amount, pairs);
  };
  const assisters = assistersOf(match, victim.id, killerId);
  if (killerId !== null) {
    countUp(match, killerId, 'kills');
    pay(killerId, KILL_HONOR.kill, match.killHonorPairs);
  }
  for (const pid of assisters) {
    countUp(match, pid, 'assists');
    pay(pid, KILL_HONOR.assist, match.assistHonorPairs);
  }
  const line = {
    killerName: killerId === null ? null : (ctx.players.get(killerId)?.name ?? '?'),
    victimName: victim.name,
    killerTeam: killerId === null ? null : killerTeam,
    victimTeam,
  };
  for (const pid of fightersOf(match)) ctx.emit({ type: 'bgKill', ...line, pid });
}

function countUp({ stats }: BattlegroundMatch, pid: Id, what: 'kills' | 'deaths' | 'assists'): void {
  const mine = stats.get(pid);
  if (mine) mine[what] += 1;
}
