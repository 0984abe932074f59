// Marram grass, which takes root in the lee of whatever stands in the sand.

import type { Point } from '../../../game/content/shared/geometry';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { roadDistance } from '../../../game/content/terrain/roads';
import { crowdsSpot } from '../../../game/content/terrain/spots';
import { WATER_LEVEL } from '../../../game/content/terrain/water';
import { pointAtBearing } from '../../../game/content/towns/plan';
import { touchesProp } from '../../../game/content/towns/propColliders';
import type { Strewn } from './strewing';

interface SatelliteRule {
  /** The salts of the rolls count up from it, ten at a time. */
  salt: number;
  /** Of the anchors, those that have any: `least` tufts or one more. */
  share: number;
  least: number;
}

export function satellitePlacements(anchors: readonly Point[], rule: SatelliteRule, seed: number): Strewn[] {
  const roll = (a: number, b: number, step: number) => hash01(a, b, seed + rule.salt + 10 * step);
  return anchors.flatMap(({ x, z }) => {
    const count = roll(x, z, 0) > rule.share ? 0 : rule.least + Math.floor(2 * roll(z, x, 1));
    return Array.from({ length: count }).flatMap((_, n): Strewn[] => {
      const at = pointAtBearing({ x, z }, FULL_TURN * roll(x + n, z, 2), 2.6 + 2.2 * roll(x, z + n, 3));
      const y = terrainHeight(at.x, at.z, seed);
      if (y < WATER_LEVEL + 0.4 || roadDistance(at.x, at.z) < 3) return [];
      if (crowdsSpot(at.x, at.z) || touchesProp(seed, at.x, at.z, 0.8)) return [];
      const look = { s: 3 + 1.75 * roll(n, x, 4), rot: FULL_TURN * roll(at.z, at.x, 5) };
      return [{ key: 'farshoreTuft', ...at, y: y - 0.04, ...look }];
    });
  });
}
