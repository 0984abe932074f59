import type { Point, Pos } from '../shared/geometry';
import { hash01 } from '../shared/noise';
import { FULL_TURN } from '../shared/numbers';
import { terrainHeight } from '../terrain/lattice';
import { currentWaterLevel } from '../terrain/water';

/** How a great tree stands, by its record; null for one that would stand in water. `s` is the factor on its model. */
export function placeGreatTree(
  { x, z, r }: Point & { r: number },
  seed: number,
): (Pos & { s: number; rot: number }) | null {
  const ground = terrainHeight(x, z, seed);
  if (ground < currentWaterLevel()) return null;
  const s = r * (2.4 + 0.5 * hash01(x, z, seed + 6301));
  return { x, y: ground - 0.2, z, s, rot: FULL_TURN * hash01(z, x, seed + 6311) };
}
