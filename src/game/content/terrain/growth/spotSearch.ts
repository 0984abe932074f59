// What the searches for seeded spots have in common.

import type { Point } from '../../shared/geometry';
import type { Bounds } from '../../zones/zoneDef';
import { length } from '../cellIndex';
import { terrainHeight } from '../lattice';

export function lastSeedKept<Spots>(find: (seed: number) => Spots): (seed: number) => Spots {
  let kept: { seed: number; spots: Spots } | undefined;
  return (seed) => {
    if (kept?.seed !== seed) kept = { seed, spots: find(seed) };
    return kept.spots;
  };
}

export function gridOf({ minX, maxX, minZ, maxZ }: Bounds, step: number): Point[] {
  const along = (from: number, to: number) =>
    Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, n) => from + n * step);
  return along(minX, maxX).flatMap((x) => along(minZ, maxZ).map((z) => ({ x, z })));
}

/** Yards of rise for a yard along x, and along z. */
export interface Lean {
  gx: number;
  gz: number;
}

export function leanOver(reach: number, { x, z }: Point, seed: number): Lean {
  const rise = (dx: number, dz: number) => terrainHeight(x + dx, z + dz, seed) - terrainHeight(x - dx, z - dz, seed);
  return { gx: rise(reach, 0) / (2 * reach), gz: rise(0, reach) / (2 * reach) };
}

export function slopeOver(reach: number, at: Point, seed: number): number {
  const { gx, gz } = leanOver(reach, at, seed);
  return length(gx, gz);
}
