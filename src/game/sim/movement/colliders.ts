// Where a body ends up among the obstacles of the active world.
import { activeWorld } from '../../content/activeWorld';
import { raisedGroundAt } from '../../content/castles/castles';
import type { Point } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import type { WorldAssembly } from '../../content/zones/assembly';
import { type Collider, colliderOverlaps, colliderPushOut, colliderTopAt } from './collider';
import { CollisionWorld } from './collisionWorld';
import { crossesBarrier } from './ground';
import { raiseLampPosts } from './roadsideSitesFor';

export interface CollisionOptions {
  ignoreFences?: boolean;
  /** For a body above the ground: tops no higher than `y + lift` don't stop it. */
  height?: { y: number; lift: number };
}

export const TOP_TOLERANCE = 0.05;
const SWEEP_STEP = 0.2;
const RESOLVE_PASSES = 2;

const worlds = new WeakMap<WorldAssembly, Map<number, CollisionWorld>>();
let latest: CollisionWorld | undefined;

export function collisionWorldFor(seed: number): CollisionWorld {
  const assembly = activeWorld();
  if (latest?.assembly === assembly && latest.seed === seed) return latest;
  const bySeed = worlds.get(assembly) ?? new Map<number, CollisionWorld>();
  worlds.set(assembly, bySeed);
  latest = bySeed.get(seed);
  if (!latest) {
    latest = new CollisionWorld(assembly, seed);
    bySeed.set(seed, latest);
    for (const _lamp of raiseLampPosts(latest));
  }
  return latest;
}

/** After an edit of the active world: its obstacles as they would be found today. Until the last step the old ones hold. */
export function* renewCollisionWorld(seed: number): Generator<void, void> {
  const assembly = activeWorld();
  const world = new CollisionWorld(assembly, seed);
  yield;
  yield* raiseLampPosts(world);
  worlds.get(assembly)?.set(seed, world);
  latest = undefined;
}

function stops(collider: Collider, x: number, z: number, options: CollisionOptions | undefined): boolean {
  if (collider.fence) return !options?.ignoreFences;
  // Who is up there has the ground under him, whatever he knows of his own height.
  if (collider.raisedGround && raisedGroundAt(x, z) > collider.moveTopY - MOVEMENT.stepHeight) return false;
  const height = options?.height;
  return !height || colliderTopAt(collider, x, z) > height.y + height.lift + 0.001;
}

/** `pushOutOfColliders` in place, for the steps of every tick. */
export function pushPointOut(seed: number, point: Point, radius: number, options?: CollisionOptions): Point {
  const near = collisionWorldFor(seed).at(point.x, point.z);
  for (let pass = 0, moved = true; moved && pass < RESOLVE_PASSES; pass++) {
    moved = false;
    for (const collider of near) {
      if (stops(collider, point.x, point.z, options) && colliderPushOut(collider, point, radius)) moved = true;
    }
  }
  return point;
}

export function pushOutOfColliders(
  seed: number,
  x: number,
  z: number,
  radius: number = MOVEMENT.bodyRadius,
  options?: CollisionOptions,
): Point {
  return pushPointOut(seed, { x, z }, radius, options);
}

export function isBlocked(seed: number, x: number, z: number, radius: number, options?: CollisionOptions): boolean {
  for (const collider of collisionWorldFor(seed).at(x, z)) {
    // A body that was just pushed out rests on the edge, give or take a rounding error.
    if (colliderOverlaps(collider, x, z, radius - 1e-4) && stops(collider, x, z, options)) return true;
  }
  return false;
}

/** The highest top to stand on under a circle, no higher than `limit`; -Infinity without one. */
export function standableTopUnder(seed: number, x: number, z: number, radius: number, limit: number): number {
  let highest = -Infinity;
  for (const collider of collisionWorldFor(seed).at(x, z)) {
    if (!collider.standable || !colliderOverlaps(collider, x, z, radius)) continue;
    const top = colliderTopAt(collider, x, z);
    if (top <= limit && top > highest) highest = top;
  }
  return highest;
}

/** Keeps who stands on a roof or a crate on it: its top at the end of the move, or -Infinity. */
export function standableTopAlongMove(seed: number, from: Point, to: Point, radius: number, y: number): number {
  let highest = -Infinity;
  for (const collider of collisionWorldFor(seed).at(from.x, from.z)) {
    if (!collider.standable || Math.abs(colliderTopAt(collider, from.x, from.z) - y) > TOP_TOLERANCE) continue;
    if (colliderOverlaps(collider, to.x, to.z, radius))
      highest = Math.max(highest, colliderTopAt(collider, to.x, to.z));
  }
  return highest;
}

const along: Collider[] = [];

/** A move that starts on the line of a fence crosses it. */
export function crossesFence(seed: number, x0: number, z0: number, x1: number, z1: number, radius: number): boolean {
  along.length = 0;
  const minX = Math.min(x0, x1) - radius;
  const minZ = Math.min(z0, z1) - radius;
  collisionWorldFor(seed).collectCollidersInBox(
    minX,
    minZ,
    Math.max(x0, x1) + radius,
    Math.max(z0, z1) + radius,
    along,
  );
  for (const fence of along) {
    if (!fence.fence) continue;
    const before = fence.localZ(x0, z0);
    const after = fence.localZ(x1, z1);
    if (before * after > 0 || before === after) continue;
    const share = before / (before - after);
    if (Math.abs(fence.localX(x0 + (x1 - x0) * share, z0 + (z1 - z0) * share)) <= fence.hw + radius) return true;
  }
  return false;
}

const aim: Point = { x: 0, z: 0 };

/** How far a body gets toward (x1, z1), in steps too short to pass through anything. */
export function sweepMoveAgainstColliders(
  seed: number,
  x0: number,
  z0: number,
  x1: number,
  z1: number,
  radius: number = MOVEMENT.bodyRadius,
  options?: CollisionOptions,
): Point {
  const at = { x: x0, z: z0 };
  const steps = Math.max(1, Math.ceil(Math.hypot(x1 - x0, z1 - z0) / SWEEP_STEP));
  for (let step = 1; step <= steps; step++) {
    const aimX = x0 + ((x1 - x0) * step) / steps;
    let aimZ = z0 + ((z1 - z0) * step) / steps;
    if (crossesBarrier(aimX, at.z, aimZ)) aimZ = at.z;
    if (!options?.ignoreFences && crossesFence(seed, at.x, at.z, aimX, aimZ, radius)) break;
    aim.x = aimX;
    aim.z = aimZ;
    pushPointOut(seed, aim, radius, options);
    if (crossesBarrier(aim.x, at.z, aim.z)) break;
    at.x = aim.x;
    at.z = aim.z;
    const backX = aim.x - aimX;
    const backZ = aim.z - aimZ;
    const pushedFar = backX * backX + backZ * backZ > (0.25 * radius) ** 2;
    if (pushedFar && backX * (x1 - aimX) + backZ * (z1 - aimZ) < 0) break;
  }
  return at;
}
