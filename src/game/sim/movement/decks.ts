// Docks and other low platforms. The grid of paths takes them for obstacles; feet walk onto them where they meet the shore.
import { distXZ, type Point, type Pos } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { groundHeight } from '../../content/terrain/height';
import { currentWaterLevel } from '../../content/terrain/water';
import { isBlocked, standableTopUnder } from './colliders';
import { isDeepWater, supportHeight } from './ground';
import { findGridPath } from './paths';

// Yards.
const LOW = 1.5;
const SAMPLE_SPACING = 0.5;
const FURTHEST_SHORE = 24;
const SHORE_STEP = 1.5;
const DIRECTIONS = 24;

/** Whether there are planks a little above the ground, or above the water on it. */
function isDeck(seed: number, { x, z }: Point): boolean {
  const floor = Math.max(groundHeight(x, z, seed), currentWaterLevel());
  return standableTopUnder(seed, x, z, 0, floor + LOW) > groundHeight(x, z, seed);
}

/** Step by step at the height of the feet. */
function walksStraight(seed: number, from: Pos, to: Point): boolean {
  const steps = Math.ceil(distXZ(from, to) / SAMPLE_SPACING);
  let { y } = from;
  for (let step = 1; step <= steps; step++) {
    const x = from.x + ((to.x - from.x) * step) / steps;
    const z = from.z + ((to.z - from.z) * step) / steps;
    y = supportHeight(seed, x, z, y + MOVEMENT.stepHeight);
    const height = { y, lift: MOVEMENT.stepHeight };
    if (isBlocked(seed, x, z, MOVEMENT.bodyRadius, { height })) return false;
    if (y === groundHeight(x, z, seed) && isDeepWater(seed, x, z)) return false;
  }
  return true;
}

/** Null where neither end is on a deck, or no shore leads there: then any other way will do. */
export function findWayOverDecks(seed: number, from: Pos, to: Point): Point[] | null {
  const endsThere = isDeck(seed, to);
  if (!endsThere && !isDeck(seed, from)) return null;
  if (walksStraight(seed, from, to)) return [to];
  if (!endsThere) return null;
  for (let reach = SHORE_STEP; reach <= FURTHEST_SHORE; reach += SHORE_STEP) {
    for (let k = 0; k < DIRECTIONS; k++) {
      const angle = (2 * Math.PI * k) / DIRECTIONS;
      const x = to.x + reach * Math.sin(angle);
      const z = to.z + reach * Math.cos(angle);
      if (isDeepWater(seed, x, z) || isBlocked(seed, x, z, MOVEMENT.bodyRadius)) continue;
      const shore = { x, y: groundHeight(x, z, seed), z };
      if (walksStraight(seed, shore, to)) return [...findGridPath(from, shore, { seed, swim: true }), to];
    }
  }
  return null;
}
