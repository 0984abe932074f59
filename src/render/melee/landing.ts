import { distXZ, type Point, type Pos } from '../../game/content/shared/geometry';
import { sweepMoveAgainstColliders } from '../../game/sim/movement/colliders';
import type { GroundAt } from '../vfx/host';

/** The way to where the slain comes down: a wall stops him as it would stop the living. Null where he stays. */
export function wayToLanding(
  seed: number,
  groundAt: GroundAt,
  { x, y, z }: Pos,
  from: Point,
  yards: number,
): Pos | null {
  const share = yards / (distXZ(from, { x, z }) || 1);
  const landing = sweepMoveAgainstColliders(seed, x, z, x + (x - from.x) * share, z + (z - from.z) * share);
  const rise = groundAt(landing.x, landing.z, undefined, y) - y;
  // Neither up a cliff nor over an edge.
  return Math.abs(rise) < yards ? { x: landing.x - x, y: rise, z: landing.z - z } : null;
}
