// Choosing a target by click and by key.

import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import { clamp, isOverpowering } from '../../../content/shared/formulas';
import { angleToward, distXZ, facingToward, wrapAngle } from '../../../content/shared/geometry';
import { isChronicler } from '../../../content/zones/npcDef';
import { friendliesInRadius, hostilesInRadius, isHiddenFrom, isUpon } from '../../combat/relations';
import { hasLineOfSight } from '../../movement/sight';
import { stopFollow } from '../../movement/steering';
import { areDuelling } from '../../pvp/duels';
import { markVisited } from '../../quests/deeds';
import { replaceStartItems } from '../../quests/log';
import type { Entity } from '../entity';
import type { WorldContext } from '../worldContext';
import { worldMessages } from '../worldMessages';
import { TAB_HALF_ANGLE, TAB_RANGE } from './tabReach';

const GREETING_RANGE = 8;
/** Yards, as for drawing him. What is larger than twice a man's size is seen from farther away. */
const OUT_OF_SIGHT = 140;
const ATTENTION_SECONDS = 6;
/** Who presses Tab again so soon is on his way through the row. */
const TAB_AGAIN = 3; // seconds
const NPC_TURN_RATE = 2 * Math.PI; // radians a second

/** A creature's corpse is gone when its time is up. */
export function canTargetDeadUnit(unit: Entity): boolean {
  return unit.kind !== 'mob' || unit.corpseTimer > 0;
}

export function targetEntity(ctx: WorldContext, pid: Id, id: Id | null): boolean {
  const player = ctx.entities.get(pid);
  const target = id === null ? null : ctx.entities.get(id);
  if (!player) return false;
  if (target === undefined || (target?.dead && !canTargetDeadUnit(target))) {
    ctx.error(pid, worldMessages.noSuchTarget);
    return false;
  }
  if (target && id !== player.targetId && id !== player.followTargetId) stopFollow(ctx, player);
  player.targetId = id;
  if (target) greetNpc(ctx, pid, target.id);
  return true;
}

/** Villagers and creatures stay behind; companions are kept in mind, as on the map. */
export function forgetFarTarget({ entities }: WorldContext, player: Entity): void {
  const target = entities.get(player.targetId ?? -1);
  if (!target || target.kind === 'player' || target.ownerId === player.id) return;
  if (distXZ(player.pos, target.pos) > OUT_OF_SIGHT * Math.max(1, target.scale / 2)) player.targetId = null;
}

/**
 * His opponent in a duel comes first, then those who are after him, then those before his eyes, then who of these would
 * overpower him; each group by distance.
 */
function tabOrder(ctx: WorldContext, player: Entity): Entity[] {
  const visible = hostilesInRadius(ctx, player, player.pos, TAB_RANGE).filter(
    (unit) =>
      unit.aiState !== 'evade' &&
      !isHiddenFrom(ctx, player, unit) &&
      (unit.aggroTargetId === player.id || hasLineOfSight(ctx, player, unit)),
  );
  const attackers = visible.filter((unit) => unit.aggroTargetId === player.id);
  const opponent = visible.findIndex((unit) => areDuelling(ctx, player, unit));
  if (opponent >= 0) attackers.unshift(visible[opponent]);
  const ahead = visible.filter(
    (unit) =>
      !attackers.includes(unit) &&
      Math.abs(wrapAngle(angleToward(player.pos, unit.pos) - player.facing)) <= TAB_HALF_ANGLE,
  );
  const rank = (unit: Entity) => Number(isOverpowering(unit, player.level));
  ahead.sort((a, b) => rank(a) - rank(b));
  return attackers.length + ahead.length > 0 ? [...attackers, ...ahead] : visible;
}

function cycle(ctx: WorldContext, player: Entity, order: Entity[], step: 1 | -1): void {
  if (order.length === 0) return;
  const current = order.findIndex((unit) => unit.id === player.targetId);
  targetEntity(ctx, player.id, order[current < 0 ? 0 : (current + step + order.length) % order.length].id);
}

export function tabTarget(ctx: WorldContext, pid: Id, step: 1 | -1): void {
  const who = ctx.resolve(pid);
  if (!who) return;
  const { e: player, meta: record } = who;
  const order = tabOrder(ctx, player);
  const [first] = order;
  const target = ctx.entities.get(player.targetId ?? -1);
  const isPassing = record.tabbedAt !== undefined && ctx.time - record.tabbedAt < TAB_AGAIN;
  record.tabbedAt = ctx.time;
  // Who is bitten while he has his eye on somebody else means the biter, and not the next in line.
  const isCaughtOut = first && isUpon(first, player) && !(target && isUpon(target, player));
  if (isCaughtOut && !isPassing) targetEntity(ctx, pid, first.id);
  else cycle(ctx, player, order, step);
}

/** Townspeople count too: alone in the world, they are all the friends there are. */
export function targetFriend(ctx: WorldContext, pid: Id, which: 'nearest' | 'next'): void {
  const player = ctx.entities.get(pid);
  if (!player) return;
  const friends = friendliesInRadius(ctx, player, player.pos, TAB_RANGE).filter((unit) => unit !== player);
  if (friends.length === 0) {
    ctx.grid.forEachInRadius(player.pos.x, player.pos.z, TAB_RANGE, (unit) => {
      if (unit.kind === 'npc' && (unit.templateId === 'spirit_healer') === player.ghost) friends.push(unit);
    });
    friends.sort((a, b) => distXZ(a.pos, player.pos) - distXZ(b.pos, player.pos));
  }
  cycle(ctx, player, which === 'nearest' ? friends.slice(0, 1) : friends, 1);
}

export function greetNpc(ctx: WorldContext, pid: Id, npcId: Id): boolean {
  const who = ctx.resolve(pid);
  const npc = ctx.entities.get(npcId);
  if (!who || npc?.kind !== 'npc' || distXZ(npc.pos, who.e.pos) > GREETING_RANGE) return false;
  if (isChronicler(npc)) markVisited(ctx, pid, `npc:${npc.templateId}`);
  if (ctx.bankerIds.includes(npcId)) markVisited(ctx, pid, 'npc:bank');
  replaceStartItems(ctx, who.meta, npc);
  npc.attention = {
    facing: facingToward(npc.pos, who.e.pos, npc.facing),
    restFacing: npc.attention?.restFacing ?? npc.facing,
    until: ctx.time + ATTENTION_SECONDS,
  };
  return true;
}

export function updateNpc(ctx: WorldContext, npc: Entity): void {
  const { attention } = npc;
  if (!attention) return;
  const over = ctx.time >= attention.until;
  const left = wrapAngle((over ? attention.restFacing : attention.facing) - npc.facing);
  const step = NPC_TURN_RATE * TICK_SECONDS;
  npc.facing = wrapAngle(npc.facing + clamp(left, -step, step));
  if (over && Math.abs(left) <= step) npc.attention = undefined;
}
