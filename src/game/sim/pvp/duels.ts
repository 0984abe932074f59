// Two players fight by agreement, until one of them lies dead.
import { type Id, TICK_SECONDS } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { removeAuras } from '../auras/applyAura';
import { isHarmfulAura } from '../auras/auraKinds';
import { cancelTrade } from '../economy/trade';
import { ask, mayAsk, takeUpInvite, turnDownInvite } from '../groups/invitations';
import { entityInDungeon } from '../instances/copies';
import { RAID_ARENA } from '../instances/raidDoors';
import { bumpDeedStat } from '../quests/deeds';
import type { Entity } from '../world/entity';
import { logLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { heldBackOf } from './lending';
import { duelMessages as text } from './messages';

const COUNTDOWN_SECONDS = 3;
const CHALLENGE_RANGE = 30; // yards
/** Further apart than this, a running duel ends without a winner. */
const DUEL_RANGE = 50; // yards
const DUEL_COLOR = '#fa6';

export interface Duel {
  /** Who has challenged. */
  readonly a: Id;
  readonly b: Id;
  state: 'countdown' | 'active';
  /** Seconds of the countdown. */
  timer: number;
  /** By duellist, every creature that has fought for him: what it left behind must go with the duel. */
  readonly controlled: Map<Id, Set<Id>>;
  endedTick?: number;
}

export function duelFor(ctx: WorldContext, pid: Id): Duel | null {
  const duel = ctx.duels.get(pid);
  return duel && duel.endedTick === undefined ? duel : null;
}

const pidsOf = ({ a, b }: Duel): [Id, Id] => [a, b];

export const opponentIn = ({ a, b }: Duel, pid: Id): Id => (a === pid ? b : a);

export function areDuelling(ctx: WorldContext, player: Entity, other: Entity): boolean {
  const duel = duelFor(ctx, player.id);
  return duel?.state === 'active' && opponentIn(duel, player.id) === other.id;
}

function sayToBoth(ctx: WorldContext, duel: Duel, template: string): void {
  for (const pid of pidsOf(duel)) logLine(ctx, pid, DUEL_COLOR, template);
}

function countDown(ctx: WorldContext, duel: Duel, seconds: number): void {
  for (const pid of pidsOf(duel)) ctx.emit({ type: 'duelCountdown', seconds, pid });
}

export function requestDuel(ctx: WorldContext, pid: Id, targetId: Id): boolean {
  const asker = ctx.resolve(pid);
  const target = ctx.resolve(targetId);
  if (!asker || !target || targetId === pid) return false;
  if ([asker.e, target.e].some((unit) => entityInDungeon(ctx, unit, RAID_ARENA))) return refuse(ctx, pid, text.notHere);
  if (duelFor(ctx, pid) || duelFor(ctx, targetId)) return refuse(ctx, pid, text.underway);
  if (heldBackOf(ctx, pid) || heldBackOf(ctx, targetId)) return refuse(ctx, pid, text.inMatch);
  if (asker.e.dead || target.e.dead) return refuse(ctx, pid, asker.e.dead ? text.dead : text.targetDead);
  if (distXZ(asker.e.pos, target.e.pos) > CHALLENGE_RANGE) return refuse(ctx, pid, text.tooFar);
  if (!mayAsk(ctx, pid, targetId, text.pending)) return false;

  logLine(ctx, pid, DUEL_COLOR, text.challenged, { player: target.meta.name });
  if (!ask(ctx, ctx.duelInvites, pid, targetId)) return true;
  ctx.emit({ type: 'duelRequest', fromPid: pid, fromName: asker.meta.name, pid: targetId });
  return true;
}

export function acceptDuel(ctx: WorldContext, pid: Id): boolean {
  const invite = takeUpInvite(ctx, ctx.duelInvites, pid);
  if (!invite) return refuse(ctx, pid, text.expired);
  const { fromPid } = invite;
  if (!ctx.players.has(fromPid)) return false;
  const [rival, own] = [fromPid, pid].map((id) => ctx.entities.get(id));
  if (!rival || !own || [rival, own].some((unit) => entityInDungeon(ctx, unit, RAID_ARENA)))
    return refuse(ctx, pid, text.notHere);
  if (duelFor(ctx, pid) || duelFor(ctx, fromPid)) return refuse(ctx, pid, text.underway);
  if (heldBackOf(ctx, pid) || heldBackOf(ctx, fromPid)) return refuse(ctx, pid, text.inMatch);
  // He would have lost before it began.
  if (rival.dead || own.dead) return refuse(ctx, pid, own.dead ? text.dead : text.targetDead);

  const duel: Duel = { a: fromPid, b: pid, state: 'countdown', timer: COUNTDOWN_SECONDS, controlled: new Map() };
  for (const each of pidsOf(duel)) {
    duel.controlled.set(each, new Set());
    ctx.duels.set(each, duel);
    // Its window would stand before the opponent.
    cancelTrade(ctx, each);
  }
  countDown(ctx, duel, COUNTDOWN_SECONDS);
  return true;
}

export function declineDuel(ctx: WorldContext, pid: Id): boolean {
  const invite = turnDownInvite(ctx, ctx.duelInvites, pid);
  if (!invite) return false;
  logLine(ctx, invite.fromPid, DUEL_COLOR, text.declined, { player: ctx.players.get(pid)?.name ?? '' });
  return true;
}

/** Once a tick. */
export function updateDuels(ctx: WorldContext): void {
  for (const [pid, duel] of ctx.duels) {
    if (pid === duel.a && duel.endedTick === undefined) advance(ctx, duel);
    if (duel.endedTick !== undefined) ctx.duels.delete(pid);
  }
}

function advance(ctx: WorldContext, duel: Duel): void {
  const a = ctx.entities.get(duel.a);
  const b = ctx.entities.get(duel.b);
  if (!a || !b) {
    endDuel(ctx, duel, null);
    return;
  }
  if (duel.state === 'countdown') {
    const before = Math.ceil(duel.timer);
    duel.timer -= TICK_SECONDS;
    const left = Math.ceil(duel.timer);
    if (duel.timer > 0) {
      if (left < before) countDown(ctx, duel, left);
      return;
    }
    duel.state = 'active';
    sayToBoth(ctx, duel, text.begun);
    for (const pid of pidsOf(duel)) ctx.emit({ type: 'duelStart', pid });
    return;
  }
  for (const { id, summonedIds } of [a, b]) for (const summoned of summonedIds) duel.controlled.get(id)?.add(summoned);
  if (distXZ(a.pos, b.pos) > DUEL_RANGE) endDuel(ctx, duel, null);
  else if (a.dead || b.dead) endDuel(ctx, duel, a.dead ? duel.b : duel.a);
}

export function loseDuel(ctx: WorldContext, loserId: Id): void {
  const duel = duelFor(ctx, loserId);
  if (duel) endDuel(ctx, duel, opponentIn(duel, loserId));
}

/** Only once for each: from here on nobody finds this duel any more. */
function endDuel(ctx: WorldContext, duel: Duel, winnerId: Id | null): void {
  if (duel.endedTick !== undefined) return;
  duel.endedTick = ctx.tickCount;
  const pids = pidsOf(duel);
  for (const pid of pids) {
    const unit = ctx.entities.get(pid);
    if (unit) layDownArms(ctx, unit, opponentIn(duel, pid), duel);
  }
  const [winner, loser] = [winnerId ?? duel.a, opponentIn(duel, winnerId ?? duel.a)].map((pid) => ctx.players.get(pid));
  if (!winner || !loser) return;
  if (winnerId === null) {
    sayToBoth(ctx, duel, text.ended);
    return;
  }
  ctx.emit({ type: 'duelEnd', winnerName: winner.name, loserName: loser.name });
  bumpDeedStat(ctx, winner.entityId, 'duelsWon');
  bumpDeedStat(ctx, loser.entityId, 'duelsLost');
}

function layDownArms(ctx: WorldContext, unit: Entity, opponentId: Id, { controlled }: Duel): void {
  const foes = new Set([opponentId, ...(controlled.get(opponentId) ?? [])]);
  unit.ccDr.clear();
  if (unit.targetId === opponentId) unit.autoAttack = false;
  const own = [unit.id, ...(controlled.get(unit.id) ?? [])];
  for (const id of own) {
    const fighter = ctx.entities.get(id);
    if (!fighter) continue;
    removeAuras(ctx, fighter, (aura) => foes.has(aura.sourceId) && isHarmfulAura(aura));
    ctx.rules.clearEffectsFrom(ctx, fighter, opponentId, foes);
  }
}
