// Fights between players out in the land: whoever begins one gives the other the right to defend himself, and who kills
// without any right is marked for it.
import { isInstanceSpace } from '../../../content/instances/space';
import type { Id } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { pvpController } from '../../combat/relations';
import { groupMemberIds } from '../../groups/party';
import { duelFor, opponentIn } from '../../pvp/duels';
import { areRivals } from '../../pvp/rivalry';
import type { Entity } from '../../world/entity';
import type { Viewer } from '../../world/viewer';
import { NONE } from '../../world/viewer';
import type { WorldContext } from '../../world/worldContext';
import { markKal7StateChanged } from '../playerFields';
import { reapplyKal7Stats } from '../stats/applyStats';

const LEAST_LEVEL = 20;
const PEACE_ROUND_HUB = 40; // yards
const RIGHTS_LAST = 60; // seconds
const MARK_LASTS = 600; // played seconds

function isOutInTheLand({ worldContent }: WorldContext, { pos }: Entity): boolean {
  return !isInstanceSpace(pos.x) && worldContent.zones.every(({ hub }) => distXZ(hub, pos) > PEACE_ROUND_HUB);
}

function holdsRights(ctx: WorldContext, player: Entity, against: Id): boolean {
  return (player.openWorldPvpDefenseRights?.get(against) ?? 0) > ctx.time;
}

/** Whether he fights a player by right: in a contest, or because that one has attacked him within the last minute. */
export function defendsHimselfFrom(ctx: WorldContext, player: Entity, other: Entity): boolean {
  const aggressor = pvpController(ctx, other);
  if (!aggressor || areRivals(ctx, player, aggressor) || holdsRights(ctx, player, aggressor.id)) return true;
  return player.openWorldPvpAggressorId === aggressor.id && (player.openWorldPvpAggressionUntil ?? 0) > ctx.time;
}

/**
 * Whether two fight already. What strikes all around asks this: that a player is chosen makes him a foe only for what is
 * aimed at him.
 */
export function isQuarrel(ctx: WorldContext, one: Entity, other: Entity): boolean {
  const [self, foe] = [pvpController(ctx, one), pvpController(ctx, other)];
  if (!self || !foe || foe.jailed) return true;
  return defendsHimselfFrom(ctx, self, foe) || defendsHimselfFrom(ctx, foe, self);
}

/** He must mean it: the other is his own target, or has attacked him. */
export function mayFightKal7Player(ctx: WorldContext, player: Entity, other: Entity): boolean {
  const duel = duelFor(ctx, player.id);
  // Until the countdown is over they are at peace, wherever they stand.
  if (duel && opponentIn(duel, player.id) === other.id) return false;
  const isWilling = player.targetId === other.id || holdsRights(ctx, player, other.id);
  return (
    isWilling &&
    player.level >= LEAST_LEVEL &&
    other.level >= LEAST_LEVEL &&
    isOutInTheLand(ctx, player) &&
    isOutInTheLand(ctx, other) &&
    !groupMemberIds(ctx, player.id).includes(other.id)
  );
}

/** For a client, which colours them as foes and lets him strike. */
export function kal7OpenWorldFoes({ ctx, unit }: Viewer): readonly Id[] {
  const target = unit.targetId === null ? undefined : ctx.entities.get(unit.targetId);
  const foes = new Set<Id>(unit.openWorldPvpDefenseRights?.keys());
  if (target?.kind === 'player' && target !== unit) foes.add(target.id);
  if (foes.size === 0) return NONE;
  return [...foes].filter((id) => {
    const other = ctx.entities.get(id);
    return other !== undefined && mayFightKal7Player(ctx, unit, other);
  });
}

export function updateKal7DefenseRights(rights: Map<Id, number>, aggressorId: Id, until: number, now: number): void {
  for (const [id, end] of rights) if (end <= now) rights.delete(id);
  rights.set(aggressorId, until);
}

export function kal7OpenWorldAggression(ctx: WorldContext, source: Entity, target: Entity, damage: number): void {
  const aggressor = target.kind === 'player' && damage > 0 ? pvpController(ctx, source) : null;
  if (!aggressor || aggressor === target) return;
  if (areRivals(ctx, aggressor, target)) {
    if (target.openWorldPvpAggressorId !== aggressor.id) return;
    target.openWorldPvpAggressorId = target.openWorldPvpAggressionUntil = undefined;
    target.openWorldPvpDefenseRights?.delete(aggressor.id);
    return;
  }
  if (aggressor.level < LEAST_LEVEL || target.level < LEAST_LEVEL) return;
  const until = ctx.time + RIGHTS_LAST;
  target.openWorldPvpAggressorId = aggressor.id;
  target.openWorldPvpAggressionUntil = until;
  // Who only strikes back gives nobody a right against himself.
  if (holdsRights(ctx, aggressor, target.id)) return;
  target.openWorldPvpDefenseRights ??= new Map();
  updateKal7DefenseRights(target.openWorldPvpDefenseRights, aggressor.id, until, ctx.time);
}

/** A contest is over. Whoever kept the other as his target would strike on out in the land, and kill him there. */
export function makeKal7Peace(unit: Entity, opponentId: Id): void {
  if (unit.targetId === opponentId) unit.targetId = null;
  unit.openWorldPvpDefenseRights?.delete(opponentId);
}

export function noteKal7PlayerDeath(ctx: WorldContext, victim: Entity, killer: Entity | null): void {
  const slayer = killer && pvpController(ctx, killer);
  if (!slayer || slayer === victim || areRivals(ctx, slayer, victim) || holdsRights(ctx, slayer, victim.id)) return;
  const record = ctx.players.get(slayer.id);
  if (!record) return;
  record.fame = Math.max(0, record.fame - 1);
  record.kal7MarkedUntil = record.playtimeSeconds + MARK_LASTS;
  slayer.pkMarked = true;
  reapplyKal7Stats(ctx, record);
  markKal7StateChanged(record);
}

export function tickKal7Marks(ctx: WorldContext): void {
  for (const record of ctx.players.values()) {
    if (record.kal7MarkedUntil === undefined || record.playtimeSeconds < record.kal7MarkedUntil) continue;
    record.kal7MarkedUntil = undefined;
    const unit = ctx.entities.get(record.entityId);
    if (!unit) continue;
    unit.pkMarked = false;
    reapplyKal7Stats(ctx, record);
    markKal7StateChanged(record);
  }
}
