// Whom a creature notices, and whom it can keep track of.

import { zoneAt } from '../../content/activeWorld';
import { clamp } from '../../content/shared/formulas';
import { distXZ } from '../../content/shared/geometry';
import { mayEngage } from '../combat/engagement';
import { hasLineOfSight } from '../movement/sight';
import { characterKeyOf } from '../world/characterKey';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

const DETECT_RADIUS_MIN = 4; // yards
const DETECT_RADIUS_MAX = 20;
const YARDS_PER_LEVEL = 1.5;
/** Even the keenest eyes leave one who hides a yard in which to reach them with a blade. */
const STEALTH_FACTOR = 0.2;
const GREY_GAP = 10; // levels
/** Time for his page to show him where he is, and yards enough to step back through the door before which he stands. */
const WAKING = { seconds: 20, reach: 8 };

export function detectionRadius(mob: Pick<Entity, 'template' | 'level'>, unit: Pick<Entity, 'level'>): number {
  const radius = (mob.template?.aggroRadius ?? 0) + YARDS_PER_LEVEL * (mob.level - unit.level);
  return clamp(radius, DETECT_RADIUS_MIN, DETECT_RADIUS_MAX);
}

/** Of the distance at which he would be noticed in the open. An escape from a fight hides him from those beside him too. */
function exposure(player: Entity): number {
  if (!player.stealthed) return 1;
  let least = STEALTH_FACTOR;
  for (const { kind, value2 = least } of player.auras) if (kind === 'stealth') least = Math.min(least, value2);
  return least;
}

export function isPlayerAware(mob: Entity, player: Entity): boolean {
  if (player.ghost) return false;
  return distXZ(mob.pos, player.pos) < detectionRadius(mob, player) * exposure(player);
}

/** A known foe is lost only by hiding: one who shoots from beyond the creature's notice is hunted all the same. */
export function canDetectTarget(mob: Entity, unit: Entity): boolean {
  return !unit.dead && (unit.kind !== 'player' || !unit.stealthed || isPlayerAware(mob, unit));
}

/** Neither a rare one nor an elite or a boss. */
export function isCommon({ mobElite, mobBoss, template }: Entity): boolean {
  return !mobElite && !mobBoss && !template?.rare;
}

/** The unit is so far above the mob that it leaves him alone. */
export function isGreyMob(mob: Entity, unit: Entity): boolean {
  return isCommon(mob) && unit.level - mob.level >= GREY_GAP;
}

export function isInTown({ pos }: Entity): boolean {
  const { hub } = zoneAt(pos.x, pos.z);
  return distXZ(pos, hub) < hub.radius;
}

/** After a restart all that he had slain stands round him again. */
export function isWaking(ctx: WorldContext, { id, pos, inCombat }: Entity): boolean {
  const waking = ctx.wakings.get(characterKeyOf(ctx, id));
  return !!waking && !inCombat && ctx.time < waking.at + WAKING.seconds && distXZ(pos, waking) < WAKING.reach;
}

/** The nearest player that a mob at rest would go for. */
export function noticedPlayer(ctx: WorldContext, mob: Entity): Entity | null {
  let nearest: Entity | null = null;
  let nearestSq = Infinity;
  ctx.playerGrid.forEachInRadius(mob.pos.x, mob.pos.z, DETECT_RADIUS_MAX, (player, distanceSq) => {
    if (distanceSq >= nearestSq || player.dead || isGreyMob(mob, player) || !isPlayerAware(mob, player)) return;
    if (!mayEngage(ctx, mob, player) || isInTown(player) || isWaking(ctx, player)) return;
    if (!hasLineOfSight(ctx, mob, player)) return;
    nearest = player;
    nearestSq = distanceSq;
  });
  return nearest;
}
