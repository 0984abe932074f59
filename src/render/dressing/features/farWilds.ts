// The Amberfall, the Palmreach, the Drakelands and the Frostveil between their places.

import { hash01 } from '../../../game/content/shared/noise';
import { drakelandsScatterSpots, palmSpots } from '../../../game/content/terrain/growth/scatterSpots';
import { WATER_LEVEL } from '../../../game/content/terrain/water';
import { amberfallZone } from '../../../game/content/zones/amberfall/zone';
import { drakelandsZone } from '../../../game/content/zones/drakelands/zone';
import { frostveilZone } from '../../../game/content/zones/frostveil/zone';
import { palmreachZone } from '../../../game/content/zones/palmreach/zone';
import type { FeatureBuilder } from '../biomeFeatures';
import { satellitePlacements } from './satellites';
import { buildStrewn, footOnSpot, modelsOfKeys, type Strewn, strewing } from './strewing';

/** Where the coast's palms give way to the wall of leaves, and the green wood to the dunes and then to black rock. */
const JUNGLE_FROM = 900; // z
/**
 * Bounds are compared with a plain greater-than, so a spot exactly on one still belongs to the
 * land before it.
 */
const DUNES_FROM = 1990;
const BASALT_FROM = 2190;
const SANDS_UP_TO = 3; // yards above the water
const BLOODGLASS = { x: 270, z: 2266, radius: 42 };

/**
 * The two bands of drifts meet 14 yards from the road: small ones on a fine grid beside it, larger
 * ones on a coarse grid beyond. The lanterns go by the lakes instead, at heights below zero.
 */
export const amberDrifts = strewing(amberfallZone, [
  { keys: ['leafDrift'], step: 6, share: 0.4, scale: [0.9, 1.9], fromRoad: [3, 14] },
  { keys: ['leafDrift', 'leafDrift', 'fenMushrooms'], step: 15, share: 0.35, scale: [1.4, 2.6], fromRoad: [14, 70] },
  { keys: ['floatingLantern'], step: 6, share: 0.5, heights: [-20, -0.5], within: amberfallZone.lakes },
]);

export const palms: FeatureBuilder = {
  models: modelsOfKeys(['palm']),
  build: (seed) => buildStrewn('palms', palmSpots(seed).map(footOnSpot), 'large'),
};

/** Round the palms of the sands. */
export function anchorSatellitePlacements(seed: number): Strewn[] {
  // A palm 2.9 yards above the water is an anchor, one at 3 yards is not, so higher palms get no
  // tufts.
  const anchors = palmSpots(seed).filter(({ y }) => y < WATER_LEVEL + SANDS_UP_TO);
  return satellitePlacements(anchors, { salt: 5301, share: 0.55, least: 2 }, seed);
}

export const palmTufts: FeatureBuilder = {
  models: modelsOfKeys(['farshoreTuft']),
  // The tufts find their palms by asking for palmSpots again, so this must get the same seed as
  // the palms do; with another they would ring empty ground.
  build: (seed) => buildStrewn('palm-tufts', anchorSatellitePlacements(seed)),
};

/**
 * The first rule has no bound on z, so beyond JUNGLE_FROM its small leaves mix with the larger
 * ones of the second. The last rule keeps to a low strip, from 0 to 0.9.
 */
export const jungleLeaves = strewing(palmreachZone, [
  { keys: ['broadLeaves'], step: 9, share: 0.4, scale: [1, 1.7], fromRoad: [3.5, 14], heights: [1.2, 99] },
  { keys: ['broadLeaves'], step: 6, share: 0.5, scale: [1.6, 3], fromRoad: [5, 22], where: (_, z) => z > JUNGLE_FROM },
  { keys: ['vineTangle'], step: 16, share: 0.45, scale: [1, 1.5], fromRoad: [8, 34], where: (_, z) => z > JUNGLE_FROM },
  { keys: ['farshoreCoral', 'farshoreDriftwood'], step: 11, share: 0.25, scale: [1.2, 2.2], heights: [0, 0.9] },
]);

export const emberRocks: FeatureBuilder = {
  models: modelsOfKeys(['basaltColumns', 'bloodglassShards']),
  build(seed) {
    // Rocks are sunk by 0.1 to hide their feet on uneven ground, and sized by the spot's fp: with
    // fp 2, glass gets 1.4 and basalt 1.1.
    const rocks = drakelandsScatterSpots(seed).map(({ x, y, z, rot, fp }): Strewn => {
      // The draw depends on place and seed alone, so a rock keeps its kind from build to build. A
      // draw of 0.3 gives glass at z 2200 but basalt at z 2100.
      const isGlass = hash01(x, z, seed + 861) < (z > BASALT_FROM ? 0.5 : 0.2);
      return {
        key: isGlass ? 'bloodglassShards' : 'basaltColumns',
        x,
        y: y - 0.1,
        z,
        rot,
        s: (isGlass ? 0.7 : 0.55) * fp,
      };
    });
    return buildStrewn('ember-features', rocks, 'large');
  },
};

export const emberLitter = strewing(drakelandsZone, [
  {
    keys: ['ashThorn', 'ashThorn', 'ashThorn', 'bones'],
    step: 9,
    share: 0.35,
    fromRoad: [3.5, 24],
    // Without an upper bound, thorns and bones go on into the black rock, where the next rule adds
    // to them.
    where: (_, z) => z > DUNES_FROM,
  },
  {
    keys: ['basaltColumns', 'bloodglassShards'],
    step: 10,
    share: 0.4,
    scale: [1.2, 2.2],
    fromRoad: [3.5, 50],
    // This reaches 50 yards from the road where the thorns stop at 24, so farther out there is
    // rock alone.
    where: (_, z) => z > BASALT_FROM,
  },
  { keys: ['bloodglassShards'], step: 5, share: 0.5, scale: [1.2, 2.8], within: [BLOODGLASS] },
]);

/**
 * Drifts keep 4 to 20 yards from the road, while reeds are bound to heights from 0 to 1 and may
 * stand up to 40 yards off.
 */
export const frostLitter = strewing(frostveilZone, [
  { keys: ['snowDrift', 'snowDrift', 'iceCrystals'], step: 8, share: 0.4, scale: [0.9, 1.8], fromRoad: [4, 20] },
  { keys: ['frozenReeds'], step: 5, share: 0.3, heights: [0, 1], fromRoad: [3, 40] },
]);
