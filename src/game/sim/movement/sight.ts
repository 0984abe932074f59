import { isAmongStonework } from '../../content/castles/castles';
import { isInstanceSpace, spaceAt } from '../../content/instances/space';
import { nearHedgeMaze } from '../../content/mazes/hedgeMaze';
import { distXZ, type Point } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { groundHeight } from '../../content/terrain/height';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { colliderOverlaps } from './collider';
import { collisionWorldFor } from './colliders';

const SAMPLE_SPACING = 0.5; // yards
const SIGHT_RADIUS = 0.05;

/** Only what was built or grows there hides anything. Hills do on the battleground alone, where they are the cover. */
export function pointBlocksSight(seed: number, x: number, z: number, radius: number, eyeY: number): boolean {
  if (isInstanceSpace(x) && spaceAt(x) === 'battleground' && groundHeight(x, z, seed) > eyeY) return true;
  for (const collider of collisionWorldFor(seed).at(x, z)) {
    if (collider.cameraTopY > eyeY && colliderOverlaps(collider, x, z, radius)) return true;
  }
  return false;
}

/** On the battleground many a wall can be stood on, and who is up there looks over it and is seen. */
function eyeAt(seed: number, { x, y, z }: Point & { y?: number }): number {
  const feet = isInstanceSpace(x) && spaceAt(x) === 'battleground' ? y : undefined;
  return (feet ?? groundHeight(x, z, seed)) + MOVEMENT.eyeHeight;
}

export function hasLineOfSightBetween(seed: number, from: Point, to: Point, radius = SIGHT_RADIUS): boolean {
  const length = distXZ(from, to);
  if (length < 1e-6) return true;
  const fromEye = eyeAt(seed, from);
  const toEye = eyeAt(seed, to);
  const samples = Math.max(2, Math.ceil(length / SAMPLE_SPACING));
  for (let sample = 1; sample < samples; sample++) {
    const share = sample / samples;
    const x = from.x + (to.x - from.x) * share;
    const z = from.z + (to.z - from.z) * share;
    if (pointBlocksSight(seed, x, z, radius, fromEye + (toEye - fromEye) * share)) return false;
  }
  return true;
}

/** Yards of height that no blow spans. */
const OUT_OF_REACH = 3;

const isAmongWalls = ({ x, z }: Point): boolean => isAmongStonework(x, z) || nearHedgeMaze(x, z, 0);

/** A hedge or a castle's wall is thinner than a blow is long. Whether one lies between two, or one stands on it. */
export function isWalledOff(seed: number, a: Point, b: Point): boolean {
  if (!isAmongWalls(a) && !isAmongWalls(b)) return false;
  const rise = groundHeight(a.x, a.z, seed) - groundHeight(b.x, b.z, seed);
  return Math.abs(rise) > OUT_OF_REACH || !hasLineOfSightBetween(seed, a, b);
}

export function hasLineOfSight(ctx: WorldContext, viewer: Entity, target: Entity): boolean {
  return hasLineOfSightBetween(ctx.cfg.seed, viewer.pos, target.pos);
}
