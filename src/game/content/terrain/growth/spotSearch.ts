// What the searches for seeded spots have in common.

import type { Point } from '../../shared/geometry';
import { runAtOnce, type Steps } from '../../shared/steps';
import type { Bounds } from '../../zones/zoneDef';
import { length } from '../cellIndex';
import { terrainHeight } from '../lattice';

export interface SpotSearch<Spots> {
  (seed: number): Spots;
  /** The same for who has time. Whoever can't wait meanwhile takes over where it is. */
  inSteps(seed: number): Steps<Spots>;
}

export function lastSeedKept<Spots>(find: (seed: number) => Steps<Spots>): SpotSearch<Spots> {
  let kept: { seed: number; steps: Steps<Spots>; found?: { spots: Spots } } | undefined;
  function* inSteps(seed: number): Steps<Spots> {
    while (kept?.seed !== seed || !kept.found) {
      if (kept?.seed !== seed) kept = { seed, steps: find(seed) };
      const search = kept;
      // A search that has failed is over, and must not be asked again.
      kept = undefined;
      const { done, value } = search.steps.next();
      if (done) search.found = { spots: value };
      kept = search;
      if (!done) yield;
    }
    return kept.found.spots;
  }
  return Object.assign((seed: number) => runAtOnce(inSteps(seed)), { inSteps });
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
