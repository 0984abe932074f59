// The Willowfen between its places.

import { willowfenScatterSpots } from '../../../game/content/terrain/scatterSpots';
import { willowfenZone } from '../../../game/content/zones/willowfen/zone';
import type { FeatureBuilder } from '../biomeFeatures';
import { buildStrewn, modelsOfKeys, type StrewRule, strewSpots } from './strewing';
import { LAKE_FLORA_MODELS, lakeFlora, willows } from './waterFlora';

const BOGSHINE = { x: -286, z: 292, radius: 34 };

const RULES: StrewRule[] = [
  { keys: ['fenMushrooms', 'fenMushrooms', 'fenLog'], step: 14, share: 0.4, scale: [2.4, 3.8], fromRoad: [4.5, 60] },
  { keys: ['irisClump'], step: 6, share: 0.4, fromRoad: [3, 9] },
  { keys: ['irisClump', 'irisClump', 'cattails'], step: 5, share: 0.3, heights: [0, 0.6], fromRoad: [3, 45] },
  { keys: ['waterLilies'], step: 6, share: 0.5, scale: [3, 5], heights: [-4, -0.3], fromRoad: [3, 40] },
  { keys: ['bogshineBulbs'], step: 4, share: 0.45, heights: [0, 9], within: [BOGSHINE] },
];

export const fenWillows = willows('fen-willows', willowfenScatterSpots, [0xa4cc5c, 0x8fc062, 0xb4d468]);

export const fenFeatures: FeatureBuilder = {
  models: [...LAKE_FLORA_MODELS, ...modelsOfKeys(RULES.flatMap(({ keys }) => keys))],
  build: (seed) =>
    buildStrewn('fen-features', [
      ...willowfenZone.lakes.flatMap((lake) => lakeFlora(lake, seed, 2201)),
      ...strewSpots(willowfenZone, RULES, seed),
    ]),
};
