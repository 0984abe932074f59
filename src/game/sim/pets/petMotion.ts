// How a pet gets to its owner and to its prey: on its own feet, round whatever stands in the way.
import { TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import { angleToward, distXZ, type Point } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { isRooted } from '../auras/control';
import { isInFrontOf } from '../combat/melee';
import { mobRangeProfile, mobTemplateSwims } from '../mobs/templates';
import { isBlocked } from '../movement/colliders';
import { findGridPath, straightPathWalkable } from '../movement/paths';
import { moveSpeedMultiplier } from '../movement/playerMotion';
import { hasLineOfSight } from '../movement/sight';
import { claimPathSearch, moveToward } from '../movement/steering';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { placeBeside } from './summoning';

// yards
const STOP_DISTANCE = 3;
const STALE_DISTANCE = 2;
const WAYPOINT_RADIUS = 0.35;
/** Nearer than this a pet never jumps; beyond the second it does even when it sees its owner. */
const LOST_DISTANCE = 60;
const TELEPORT_DISTANCE = 100;
/** Within this of its owner it makes for its own place at his side. */
const HEEL_DISTANCE = 7;
const RANK_DEPTH = 1.5;
/** The player looks over his own shoulder, and can't see what stands at his back. */
const AT_BACK = { from: 2, stopDistance: 1.5 }; // radians from where he faces, yards
const PLACE_TOLERANCE = 0.8;

const ROUTE_SECONDS = 0.5;
/** A search that finds nothing has looked at every cell, and is the dearest of all. */
const NO_ROUTE_SECONDS = 2;
const CATCH_UP_FACTOR = 1.2;

/** Yards to the owner's side, and radians round the prey, so that an army doesn't stand in one skeleton. */
const HEEL_PLACES = [2.9, -2.9, 0.7, -0.7];
const FLANKS = 2;
const RING_PLACES = [0.6, -0.6, 1.5, -1.5, 2.4, -2.4, 3.1];

const place: Point = { x: 0, z: 0 };

/** False while the tick has no search left for it. Without a way, the route is the straight line. */
function planRoute(ctx: WorldContext, pet: Entity, { x, z }: Point): boolean {
  const goal = { x, z };
  const options = { seed: ctx.cfg.seed, swim: mobTemplateSwims(pet.templateId), fallbackToStraight: false };
  const clear = distXZ(pet.pos, goal) <= TELEPORT_DISTANCE && straightPathWalkable(pet.pos, goal, options, true);
  if (!clear && !claimPathSearch(ctx)) return false;
  const route = clear ? [goal] : findGridPath(pet.pos, goal, options);
  pet.petPath = route.length > 0 ? route : [goal];
  pet.petPathCooldown = route.length > 0 ? ROUTE_SECONDS : NO_ROUTE_SECONDS;
  return true;
}

/** The next corner of the way to a goal, or the goal itself. */
function nextCorner(ctx: WorldContext, pet: Entity, goal: Point): Point {
  const end = pet.petPath.at(-1);
  const stale = !end || distXZ(end, goal) > STALE_DISTANCE;
  if (stale && pet.petPathCooldown <= TIMER_EPSILON) planRoute(ctx, pet, goal);
  const route = pet.petPath;
  while (route.length > 1 && distXZ(pet.pos, route[0]) < WAYPOINT_RADIUS) route.shift();
  return route.length > 1 ? route[0] : goal;
}

/** A step that gets nowhere throws the route away, so that the next one is planned from where the pet now stands. */
function step(ctx: WorldContext, pet: Entity, toward: Point, speed: number): void {
  const before = distXZ(pet.pos, toward);
  if (moveToward(ctx, pet, toward, speed)) return;
  if (before - distXZ(pet.pos, toward) < 0.25 * speed * TICK_SECONDS) pet.petPath.length = 0;
}

function isLost(ctx: WorldContext, pet: Entity, owner: Entity, distance: number): boolean {
  if (pet.petPath.length > 1 || distance <= LOST_DISTANCE) return false;
  if (distance <= TELEPORT_DISTANCE && hasLineOfSight(ctx, pet, owner)) return false;
  return planRoute(ctx, pet, owner.pos) && pet.petPath.length <= 1;
}

function heelPlace(ctx: WorldContext, owner: Entity, index: number): Point {
  const aside = HEEL_PLACES[index % HEEL_PLACES.length];
  place.x = owner.pos.x + Math.cos(owner.facing) * aside;
  place.z = owner.pos.z - Math.sin(owner.facing) * aside;
  return isBlocked(ctx.cfg.seed, place.x, place.z, MOVEMENT.bodyRadius) ? owner.pos : place;
}

/** Whoever has a flank of his own goes on to it when the owner halts. */
function stopDistance(pet: Entity, owner: Entity, index: number): number {
  const isArriving = index < FLANKS && pet.petPath.length > 0 && distXZ(owner.prevPos, owner.pos) === 0;
  if (isArriving && !isInFrontOf(owner, pet, AT_BACK.from)) return AT_BACK.stopDistance;
  return STOP_DISTANCE + RANK_DEPTH * Math.floor(index / HEEL_PLACES.length);
}

export function followOwner(ctx: WorldContext, pet: Entity, owner: Entity): void {
  const index = owner.summonedIds.indexOf(pet.id);
  const distance = distXZ(pet.pos, owner.pos);
  const gap = distance - stopDistance(pet, owner, index);
  if (gap <= 0) pet.petPath.length = 0;
  if (gap <= 0 || isRooted(pet)) return;
  if (isLost(ctx, pet, owner, distance)) {
    placeBeside(ctx, owner, pet);
    return;
  }
  const corner = nextCorner(ctx, pet, owner.pos);
  const ownerSpeed = MOVEMENT.runSpeed * moveSpeedMultiplier(owner);
  const fastest = Math.max(pet.moveSpeed, ownerSpeed * CATCH_UP_FACTOR) * moveSpeedMultiplier(pet);
  // No further than to heel: a pet that overran it would trot and stand by turns.
  const speed = Math.min(fastest, (gap + 0.1) / TICK_SECONDS);
  const heels = corner === owner.pos && distance < HEEL_DISTANCE && pet.petPath.length > 0;
  step(ctx, pet, heels ? heelPlace(ctx, owner, index) : corner, corner === owner.pos ? speed : fastest);
}

export function chaseTarget(ctx: WorldContext, pet: Entity, target: Entity): void {
  if (!isRooted(pet)) step(ctx, pet, nextCorner(ctx, pet, target.pos), pet.moveSpeed * moveSpeedMultiplier(pet));
}

/** Its blows reach further than its body: while it fights it steps up to a place of its own beside the prey. */
export function closeIn(ctx: WorldContext, pet: Entity, owner: Entity, target: Entity): void {
  const near = Math.min(STOP_DISTANCE, mobRangeProfile(target.templateId, target.scale).desiredRange);
  const index = owner.summonedIds.indexOf(pet.id);
  // The one whom the prey attacks stands its ground, or the two would circle each other for ever.
  const bearing =
    target.aggroTargetId === pet.id
      ? angleToward(target.pos, pet.pos)
      : angleToward(target.pos, owner.pos) + RING_PLACES[index % RING_PLACES.length];
  place.x = target.pos.x + Math.sin(bearing) * near;
  place.z = target.pos.z + Math.cos(bearing) * near;
  if (isRooted(pet) || distXZ(pet.pos, place) <= PLACE_TOLERANCE) return;
  moveToward(ctx, pet, place, pet.moveSpeed * moveSpeedMultiplier(pet));
}
