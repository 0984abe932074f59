// What the sea has left on the Farshore, and the little that grows there.

import type { Steps } from '../../../game/content/shared/steps';
import { type RockSpot, southEastRockSpots } from '../../../game/content/terrain/growth/scatter';
import { WATER_LEVEL } from '../../../game/content/terrain/water';
import { farshoreZone } from '../../../game/content/zones/farshore/zone';
import type { FeatureBuilder } from '../biomeFeatures';
import type { ZoneFeature } from '../zoneFeature';
import { satellitePlacements } from './satellites';
import { buildStrewn, modelsOfKeys, type Strewn, type StrewRule, strewSpots } from './strewing';

/**
 * The order matters: washedUp uses a rock's variant as an index into this list and takes 2 to be
 * the driftwood.
 */
const VARIANTS = ['farshoreShrub', 'farshoreCoral', 'farshoreDriftwood'] as const;
/**
 * The first two rules meet 16 yards from the road, and the second has no far limit. The third asks
 * for no distance from the road, just for a height from 0 to 1.2.
 */
const RULES: StrewRule[] = [
  { keys: VARIANTS, step: 8, share: 0.55, scale: [1.1, 2], fromRoad: [3.5, 16] },
  { keys: VARIANTS, step: 16, share: 0.4, scale: [1.1, 2], fromRoad: [16, Infinity] },
  { keys: ['farshoreCoral', 'farshoreDriftwood'], step: 7, share: 0.35, scale: [1.2, 2.6], heights: [0, 1.2] },
];

/** In the shallows no shrub grows, and wood floats. */
function washedUp({ x, y, z, rot, scale, variant }: RockSpot): Strewn {
  const place = { x, z, rot, s: 1.6 * scale };
  if (y >= WATER_LEVEL) return { ...place, key: VARIANTS[variant], y };
  // Wood forgets the height of the ground and lies 0.25 below the surface, however deep the water.
  if (variant === 2) return { ...place, key: 'farshoreDriftwood', y: WATER_LEVEL - 0.25 };
  // Both other variants end here, so a shrub under water turns into coral on the bottom.
  return { ...place, key: 'farshoreCoral', y };
}

export function* buildFarshoreFeatures(seed: number): Steps<ZoneFeature> {
  // The inner yield* passes the steps of the strewing on to the caller and then puts its spots
  // into the list.
  const spots = [...southEastRockSpots(seed).map(washedUp), ...(yield* strewSpots(farshoreZone, RULES, seed))];
  // Tufts gather round rocks and strewn things alike, so the list has to be complete first.
  const tufts = satellitePlacements(spots, { salt: 5601, share: 0.5, least: 1 }, seed);
  yield;
  return yield* buildStrewn('farshore-features', [...spots, ...tufts]);
}

export const farshoreFeatures: FeatureBuilder = {
  models: modelsOfKeys([...VARIANTS, 'farshoreTuft']),
  build: buildFarshoreFeatures,
};
