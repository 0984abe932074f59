// Movement that no keys steer: a creature's steps, a charge, following, running in fear.

import { TICK_SECONDS } from '../../content/shared/constants';
import { angleToward, distXZ, facingToward, type Point } from '../../content/shared/geometry';
import { hasMoveInput } from '../../content/shared/moveInput';
import { MOVEMENT } from '../../content/shared/movement';
import { hash01 } from '../../content/shared/noise';
import { fillPlaceholders } from '../../content/shared/placeholders';
import { hasLostControl, isRooted } from '../auras/control';
import { kitOf } from '../classes/classHooks';
import { isHiddenFrom, isHostileTo } from '../combat/relations';
import { startAutoAttack } from '../combat/swings';
import { standUp } from '../items/using';
import { mobTemplatePhases, mobTemplateSwims } from '../mobs/templates';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { type CollisionOptions, crossesFence, pushPointOut, sweepMoveAgainstColliders } from './colliders';
import {
  crossesBarrier,
  isDeepWater,
  isLava,
  risesTooSteeply,
  standAt,
  supportHeight,
  tooSteep,
  walkingHeight,
} from './ground';
import { movementMessages } from './messages';
import { findChargePath, findGridPath, straightPathWalkable } from './paths';
import { moveSpeedMultiplier } from './playerMotion';
import { isSwimming } from './swimming';

const ARRIVAL = 0.3; // yards
/** Whoever turns a foot beside a way's corner misses the stair that begins there. */
const CORNER_ARRIVAL = 0.01;
const HEADING_OFFSETS = [0, 0.4, -0.4, 0.8, -0.8, 1.2, -1.2, 1.6, -1.6];
/** A way is searched anew when its goal has moved this far from its end. */
const PATH_DRIFT = 4;
const SEARCHES_PER_TICK = 4;
const SEARCH_PAUSE = 1; // seconds
const FEAR_TURN_TICKS = 20;
/** Of the bewitched. They walk three sides of a triangle and rest, and so never stray. */
const AMBLE = { ticks: 24, pace: 0.25, parts: 4 };
/** Yards. Slimmer than a player: a yard that he can only jump into is no refuge while its fence leaves a slot. */
const CREATURE_RADIUS = 0.4;
/** The search grid may miss a slot that a body just fits: without any other way, a slimmer one is sent ahead. */
const SCOUT_RADIUS = 0.32;

const candidate: Point = { x: 0, z: 0 };
const aboveFeet: Required<Pick<CollisionOptions, 'height'>> = { height: { y: 0, lift: MOVEMENT.stepHeight } };

const radiusOf = (unit: Entity): number => (unit.kind === 'player' ? MOVEMENT.bodyRadius : CREATURE_RADIUS);

/** What is low enough for this unit to step onto doesn't stop it. */
function obstaclesFor(unit: Entity): CollisionOptions | undefined {
  aboveFeet.height.y = unit.pos.y;
  return unit.kind === 'player' ? aboveFeet : undefined;
}

export function resolveMove(
  ctx: WorldContext,
  x0: number,
  z0: number,
  x1: number,
  z1: number,
  radius: number,
  unit: Entity,
  overFences = false,
): Point {
  const obstacles = overFences ? { ...obstaclesFor(unit), ignoreFences: true } : obstaclesFor(unit);
  return sweepMoveAgainstColliders(ctx.cfg.seed, x0, z0, x1, z1, radius, obstacles);
}

function setDown(seed: number, unit: Entity, x: number, z: number): void {
  const floor = walkingHeight(seed, x, z);
  const top = unit.kind === 'player' ? supportHeight(seed, x, z, unit.pos.y + MOVEMENT.stepHeight) : floor;
  standAt(unit, x, Math.max(floor, top), z);
}

/** One step, veering round what is in the way. True once the unit is as near as `arrival`. */
export function moveToward(ctx: WorldContext, unit: Entity, goal: Point, speed: number, arrival = ARRIVAL): boolean {
  const { seed } = ctx.cfg;
  const { pos } = unit;
  const distance = distXZ(pos, goal);
  if (distance < arrival) return true;
  const heading = angleToward(pos, goal);
  const step = Math.min(speed * TICK_SECONDS, distance);
  unit.facing = heading;
  if (mobTemplatePhases(unit.templateId)) {
    setDown(seed, unit, pos.x + Math.sin(heading) * step, pos.z + Math.cos(heading) * step);
    return distance - step < arrival;
  }

  const swims = unit.kind === 'player' || mobTemplateSwims(unit.templateId);
  let bestGain = 0.001;
  let bestX = pos.x;
  let bestZ = pos.z;
  for (const offset of HEADING_OFFSETS) {
    candidate.x = pos.x + Math.sin(heading + offset) * step;
    candidate.z = pos.z + Math.cos(heading + offset) * step;
    const { x, z } = pushPointOut(seed, candidate, radiusOf(unit), obstaclesFor(unit));
    const gain = distance - distXZ(candidate, goal);
    if (gain <= bestGain || (!swims && isDeepWater(seed, x, z)) || crossesBarrier(x, pos.z, z)) continue;
    if (risesTooSteeply(seed, pos.y, x, z, step)) continue;
    // Who was thrown in may wade out.
    if (isLava(seed, x, z) && !isLava(seed, pos.x, pos.z)) continue;
    // A step longer than the body could land beyond a thin fence without ever touching it.
    if (step > radiusOf(unit) && crossesFence(seed, pos.x, pos.z, x, z, 0)) continue;
    bestGain = gain;
    bestX = x;
    bestZ = z;
    if (gain >= step - 0.001) break;
  }
  setDown(seed, unit, bestX, bestZ);
  return distXZ(pos, goal) < arrival;
}

/** `moveToward` that finds the way round a house. Searching is dear, so it starts only when the straight way fails. */
export function travelToward(ctx: WorldContext, unit: Entity, goal: Point, speed: number): boolean {
  const { pos, detour } = unit;
  if (detour.length > 0) followUpDetour(ctx, unit, goal);
  const corner = detour.length > 1 ? detour[0] : goal;
  const before = distXZ(pos, corner);
  const isThere = moveToward(ctx, unit, corner, speed, corner === goal ? ARRIVAL : CORNER_ARRIVAL);
  const left = distXZ(pos, corner);
  const isHeld = before - left < 0.7 * speed * TICK_SECONDS;
  const arrived = isThere || (isHeld && left < ARRIVAL);
  if (arrived && corner !== goal) detour.shift();
  if (!arrived && isHeld) searchDetour(ctx, unit, goal);
  return arrived && corner === goal;
}

function wayOptions(ctx: WorldContext, unit: Entity) {
  return {
    seed: ctx.cfg.seed,
    bodyRadius: radiusOf(unit),
    swim: mobTemplateSwims(unit.templateId),
    fallbackToStraight: false,
  };
}

function followUpDetour(ctx: WorldContext, unit: Entity, goal: Point): void {
  const { detour } = unit;
  if ((ctx.tickCount + unit.id) % 10 !== 0) return;
  if (detour.length === 1 || straightPathWalkable(unit.pos, goal, wayOptions(ctx, unit), true)) detour.length = 0;
  else if (distXZ(detour[detour.length - 1], goal) > PATH_DRIFT) searchDetour(ctx, unit, goal);
}

/** False when this tick has searched enough. */
export function claimPathSearch({ mobScanCounters: counters }: WorldContext): boolean {
  if (counters.pathSearches >= SEARCHES_PER_TICK) return false;
  counters.pathSearches++;
  return true;
}

function searchDetour(ctx: WorldContext, unit: Entity, goal: Point): void {
  if (ctx.time < unit.detourSearchAt || !claimPathSearch(ctx)) return;
  unit.detourSearchAt = ctx.time + SEARCH_PAUSE;
  const options = wayOptions(ctx, unit);
  const way = findGridPath(unit.pos, goal, options);
  if (way.length === 0) way.push(...findGridPath(unit.pos, goal, { ...options, bodyRadius: SCOUT_RADIUS }));
  unit.detour.splice(0, Infinity, ...way);
}

/** A player's step along his facing; false when water or a cliff forbids it. */
function stepAhead(ctx: WorldContext, unit: Entity, length: number): boolean {
  const { seed } = ctx.cfg;
  const { x, z } = unit.pos;
  const toX = x + Math.sin(unit.facing) * length;
  const toZ = z + Math.cos(unit.facing) * length;
  if (isDeepWater(seed, toX, toZ) || tooSteep(seed, x, z, toX, toZ)) return false;
  const reached = resolveMove(ctx, x, z, toX, toZ, MOVEMENT.bodyRadius, unit);
  setDown(seed, unit, reached.x, reached.z);
  return true;
}

export function startCharge(ctx: WorldContext, unit: Entity, target: Entity): void {
  unit.chargeTargetId = target.id;
  unit.chargeTimeLeft = MOVEMENT.chargeSeconds;
  unit.chargePath = findChargePath(ctx, unit, target);
}

/** True while a charge owns the unit, the tick of its end included. */
export function updateChargeMovement(ctx: WorldContext, unit: Entity): boolean {
  if (unit.chargeTargetId === null) return false;
  const target = ctx.entities.get(unit.chargeTargetId);
  unit.chargeTimeLeft -= TICK_SECONDS;
  if (!target || target.dead || unit.chargeTimeLeft <= 0 || isRooted(unit)) return endCharge(ctx, unit, target, false);
  if (distXZ(unit.pos, target.pos) <= MOVEMENT.chargeArrival) return endCharge(ctx, unit, target, true);
  if (unit.sitting) standUp(unit);

  const end = unit.chargePath.at(-1);
  if (!end || distXZ(end, target.pos) > PATH_DRIFT) unit.chargePath = findChargePath(ctx, unit, target);
  const path = unit.chargePath;
  if (path.length === 0) return endCharge(ctx, unit, target, false);
  while (path.length > 1 && distXZ(unit.pos, path[0]) < 1) path.shift();
  const next = path.length > 1 ? path[0] : target.pos;
  unit.facing = angleToward(unit.pos, next);
  const step = Math.min(MOVEMENT.runSpeed * MOVEMENT.chargeFactor * TICK_SECONDS, distXZ(unit.pos, next));
  return stepAhead(ctx, unit, step) || endCharge(ctx, unit, target, false);
}

function endCharge(ctx: WorldContext, unit: Entity, target: Entity | undefined, arrived: boolean): true {
  unit.chargeTargetId = null;
  unit.chargePath.length = 0;
  kitOf(unit).onChargeEnd?.(ctx, unit, target, arrived);
  if (!target) return true;
  unit.facing = facingToward(unit.pos, target.pos, unit.facing);
  if (arrived && !target.dead && isHostileTo(ctx, unit, target)) startAutoAttack(ctx, unit.id, true);
  return true;
}

export function stopFollow(ctx: WorldContext, unit: Entity, text: string = movementMessages.followStopped): false {
  if (unit.followTargetId !== null) ctx.notice(unit.id, text);
  unit.followTargetId = null;
  return false;
}

export function updateFollowMovement(ctx: WorldContext, unit: Entity, record: PlayerRecord): boolean {
  if (unit.followTargetId === null) return false;
  const leader = ctx.players.has(unit.followTargetId) ? ctx.entities.get(unit.followTargetId) : undefined;
  if (hasMoveInput(record.moveInput) || unit.castingAbility) return stopFollow(ctx, unit);
  if (!leader || leader.dead || isHiddenFrom(ctx, unit, leader))
    return stopFollow(ctx, unit, movementMessages.followNobody);
  if (unit.inCombat) return stopFollow(ctx, unit, movementMessages.followInCombat);
  const distance = distXZ(unit.pos, leader.pos);
  if (distance > MOVEMENT.followBreakDistance) {
    return stopFollow(ctx, unit, fillPlaceholders(movementMessages.followTooFar, { player: leader.name }));
  }
  if (!unit.onGround) return false; // a fall is finished first

  unit.facing = facingToward(unit.pos, leader.pos, unit.facing);
  if (hasLostControl(unit) || isRooted(unit) || distance <= MOVEMENT.followDistance) return true;
  if (unit.sitting) standUp(unit);
  const water = isSwimming(ctx.cfg.seed, unit) ? MOVEMENT.surfaceSwimFactor : 1;
  const step = MOVEMENT.runSpeed * moveSpeedMultiplier(unit) * water * TICK_SECONDS;
  stepAhead(ctx, unit, Math.min(step, distance - MOVEMENT.followDistance));
  return true;
}

const fleeingTo: Point = { x: 0, z: 0 };

/** Who is afraid runs blindly, a new way each second; who is bewitched ambles on the spot. True while either owns the unit. */
export function updateFearMovement(ctx: WorldContext, unit: Entity): boolean {
  let afraid = false;
  let bewitched = false;
  for (const { kind } of unit.auras) {
    if (kind === 'stun' || kind === 'stasis' || kind === 'root' || kind === 'incapacitate') return false;
    if (kind === 'fear') afraid = true;
    else if (kind === 'polymorph') bewitched = true;
  }
  if ((!afraid && !bewitched) || !unit.onGround) return false;
  const part = Math.floor(ctx.tickCount / AMBLE.ticks);
  const side = afraid ? 0 : part % AMBLE.parts;
  if (side === AMBLE.parts - 1) return true;
  const way = afraid ? Math.floor(ctx.tickCount / FEAR_TURN_TICKS) : Math.floor(part / AMBLE.parts);
  const heading = (hash01(unit.id, way, ctx.cfg.seed) + side / 3) * 2 * Math.PI;
  fleeingTo.x = unit.pos.x + Math.sin(heading) * MOVEMENT.runSpeed;
  fleeingTo.z = unit.pos.z + Math.cos(heading) * MOVEMENT.runSpeed;
  moveToward(
    ctx,
    unit,
    fleeingTo,
    unit.moveSpeed * moveSpeedMultiplier(unit) * (afraid ? MOVEMENT.fleeFactor : AMBLE.pace),
  );
  return true;
}
