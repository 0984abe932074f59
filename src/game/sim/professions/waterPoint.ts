import type { Point, Pos } from '../../content/shared/geometry';
import { groundHeight } from '../../content/terrain/height';
import { currentWaterLevel } from '../../content/terrain/water';
import { standableTopUnder } from '../movement/colliders';

const LINE = { nearest: 3, farthest: 14, step: 0.5 }; // yards
const LEAST_DEPTH = 0.5; // yards
const BOBBER_ROOM = 0.4; // yards from the edge of a deck

/** Writes where a line cast from here comes down: the first open water ahead. The rules and the bobber both ask. */
export function findWaterPoint(out: Pos, from: Point, facing: number, seed: number): boolean {
  const level = currentWaterLevel();
  for (let reach = LINE.nearest; reach <= LINE.farthest; reach += LINE.step) {
    const x = from.x + Math.sin(facing) * reach;
    const z = from.z + Math.cos(facing) * reach;
    if (groundHeight(x, z, seed) > level - LEAST_DEPTH) continue;
    if (standableTopUnder(seed, x, z, BOBBER_ROOM, Infinity) >= level) continue;
    out.x = x;
    out.y = level;
    out.z = z;
    return true;
  }
  return false;
}
