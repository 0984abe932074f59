// A creature at rest strolls about its spawn point.
import { zoneAt } from '../../content/activeWorld';
import { TICK_SECONDS } from '../../content/shared/constants';
import { distXZ, type Point } from '../../content/shared/geometry';
import { roadDistance } from '../../content/terrain/roads';
import { distanceToBounds } from '../../content/zones/zoneDef';
import { isRooted } from '../auras/control';
import { straightPathWalkable } from '../movement/paths';
import { moveSpeedMultiplier } from '../movement/playerMotion';
import { moveToward } from '../movement/steering';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

const WANDER_SPEED_FACTOR = 0.5;
const SHORTEST_STROLL = 2; // yards
export const MAX_WANDER_RADIUS = 8;
const GIVE_UP_SECONDS = 30;
const ROAD_CLEARANCE = 2;
const TOWN_CLEARANCE = 8;

/** For ambient creatures, which take no part in any fight. */
export function calmWander(ctx: WorldContext, mob: Entity): void {
  mob.hostile = false;
  mob.inCombat = false;
  mob.aiState = 'idle';
  mob.aggroTargetId = null;
  if (mob.threat.size > 0) mob.threat.clear();
  wander(ctx, mob);
}

export function wander(ctx: WorldContext, mob: Entity): void {
  if (mob.wanderRadius < SHORTEST_STROLL || mob.moveSpeed === 0 || isRooted(mob)) return;
  mob.wanderTimer -= TICK_SECONDS;
  if (mob.wanderTarget) {
    const speed = mob.moveSpeed * WANDER_SPEED_FACTOR * (mob.template?.wanderHaste ?? 1) * moveSpeedMultiplier(mob);
    if (mob.wanderTimer > 0 && !moveToward(ctx, mob, mob.wanderTarget, speed)) return;
    mob.wanderTarget = null;
  } else {
    if (mob.wanderTimer > 0) return;
    mob.wanderTarget = pickStroll(ctx, mob);
  }
  mob.wanderTimer = mob.wanderTarget ? GIVE_UP_SECONDS : ctx.idleRng.range(3, 10);
}

/** Beginners' foes come one at a time: from where it strolls, none sees what happens to the next. */
function watchesKin(ctx: WorldContext, { id, templateId, spawnPos, template }: Entity, goal: Point): boolean {
  const isMetAlone = ctx.worldContent.camps.some(
    ({ mobId, spacing, center, radius }) => spacing && mobId === templateId && distXZ(center, spawnPos) <= radius,
  );
  if (!isMetAlone) return false;
  const notice = template?.aggroRadius ?? 0;
  let watches = false;
  ctx.grid.forEachInRadius(goal.x, goal.z, notice + MAX_WANDER_RADIUS, (mate) => {
    if (mate.templateId === templateId && mate.id !== id && distXZ(mate.spawnPos, goal) < notice) watches = true;
  });
  return watches;
}

function pickStroll(ctx: WorldContext, mob: Entity): Point | null {
  const { pos, spawnPos, wanderRadius, template } = mob;
  const angle = ctx.idleRng.range(0, 2 * Math.PI);
  const distance = ctx.idleRng.range(SHORTEST_STROLL, wanderRadius);
  const goal = { x: spawnPos.x + Math.sin(angle) * distance, z: spawnPos.z + Math.cos(angle) * distance };
  if (template?.pasture && distanceToBounds(template.pasture, goal.x, goal.z) > 0) return null;
  const zone = zoneAt(spawnPos.x, spawnPos.z);
  if (zoneAt(goal.x, goal.z) !== zone || roadDistance(goal.x, goal.z) < ROAD_CLEARANCE) return null;
  if (distXZ(goal, zone.hub) < zone.hub.radius + TOWN_CLEARANCE || watchesKin(ctx, mob, goal)) return null;
  return straightPathWalkable(pos, goal, { seed: ctx.cfg.seed, swim: template?.canSwim }) ? goal : null;
}
