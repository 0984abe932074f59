// What the sea has left on the Farshore, and the little that grows there.

import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { roadDistance } from '../../../game/content/terrain/roads';
import { WATER_LEVEL } from '../../../game/content/terrain/water';
import { pointAtBearing } from '../../../game/content/towns/plan';
import { farshoreZone } from '../../../game/content/zones/farshore/zone';
import type { FeatureBuilder } from '../biomeFeatures';
import { buildStrewn, modelsOfKeys, type Strewn, type StrewRule, strewSpots } from './strewing';

const VARIANTS = ['farshoreShrub', 'farshoreCoral', 'farshoreDriftwood'] as const;
const RULES: StrewRule[] = [
  { keys: VARIANTS, step: 8, share: 0.55, scale: [1.1, 2], fromRoad: [3.5, 16] },
  { keys: VARIANTS, step: 16, share: 0.4, scale: [1.1, 2], fromRoad: [16, Infinity] },
  { keys: ['farshoreCoral', 'farshoreDriftwood'], step: 7, share: 0.35, scale: [1.2, 2.6], heights: [0, 1.2] },
];

/** Half of them have caught a tuft or two of marram in their lee. */
function satellitePlacements({ x, z }: Strewn, seed: number): Strewn[] {
  const roll = (a: number, b: number, salt: number) => hash01(a, b, seed + salt);
  const count = roll(x, z, 5601) > 0.5 ? 0 : 1 + Math.floor(2 * roll(z, x, 5611));
  return Array.from({ length: count }).flatMap((_, r) => {
    const at = pointAtBearing({ x, z }, FULL_TURN * roll(x + r, z, 5621), 2.6 + 2.2 * roll(x, z + r, 5631));
    const y = terrainHeight(at.x, at.z, seed);
    if (y < WATER_LEVEL + 0.4 || roadDistance(at.x, at.z) < 3) return [];
    const look = { s: 3 + 1.75 * roll(r, x, 5641), rot: FULL_TURN * roll(at.z, at.x, 5651) };
    return { key: 'farshoreTuft' as const, ...at, y: y - 0.04, ...look };
  });
}

export const farshoreFeatures: FeatureBuilder = {
  models: modelsOfKeys([...VARIANTS, 'farshoreTuft']),
  build(seed) {
    const spots = strewSpots(farshoreZone, RULES, seed);
    return buildStrewn('farshore-features', [...spots, ...spots.flatMap((spot) => satellitePlacements(spot, seed))]);
  },
};
