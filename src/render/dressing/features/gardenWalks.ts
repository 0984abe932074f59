import { topiarySpots } from '../../../game/content/terrain/growth/scatterSpots';
import { evergardenZone } from '../../../game/content/zones/evergarden/zone';
import type { FeatureBuilder } from '../biomeFeatures';
import { buildStrewn, modelsOfKeys, type StrewRule, strewSpots } from './strewing';

const ROSES: StrewRule[] = [
  { keys: ['roseBush'], step: 4.5, share: 0.4, fromRoad: [3.4, 5.5] },
  { keys: ['roseBush'], step: 20, share: 0.3, scale: [1.2, 2], fromRoad: [14, 90] },
];

export const gardenWalks: FeatureBuilder = {
  models: modelsOfKeys(['roseBush', 'topiaryCone', 'topiaryBalls']),
  *build(seed) {
    const roses = yield* strewSpots(evergardenZone, ROSES, seed);
    return yield* buildStrewn('garden-walks', [...topiarySpots(seed), ...roses], 'large');
  },
};
