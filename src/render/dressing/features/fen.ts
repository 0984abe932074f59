// The Willowfen between its places.

import { distXZ, type Point } from '../../../game/content/shared/geometry';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import type { Steps } from '../../../game/content/shared/steps';
import { scatterInBounds } from '../../../game/content/terrain/growth/scatter';
import { nearFenProps, willowfenScatterSpots } from '../../../game/content/terrain/growth/scatterSpots';
import { gridOf } from '../../../game/content/terrain/growth/spotSearch';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { roadDistance } from '../../../game/content/terrain/roads';
import { crowdsSpot } from '../../../game/content/terrain/spots';
import { WATER_LEVEL } from '../../../game/content/terrain/water';
import { willowfenZone } from '../../../game/content/zones/willowfen/zone';
import type { FeatureBuilder } from '../biomeFeatures';
import type { ZoneFeature } from '../zoneFeature';
import { buildStrewn, modelsOfKeys, type Strewn, type StrewRule, strewSpots } from './strewing';
import { LAKE_FLORA_MODELS, lakeFlora, willows } from './waterFlora';

const BOGSHINE = { x: -286, z: 292, radius: 34 };
const MUSHROOM_GRID = { minX: -520, maxX: -200, minZ: 210, maxZ: willowfenZone.zMax - 60 };
const MUSHROOMS_APART = 3.2; // yards

/**
 * The keys named here also feed the list of models in fenFeatures, so a new one needs no second
 * entry there.
 */
const RULES: StrewRule[] = [
  { keys: ['irisClump'], step: 6, share: 0.4, fromRoad: [3, 9] },
  { keys: ['irisClump', 'irisClump', 'cattails'], step: 5, share: 0.3, heights: [0, 0.6], fromRoad: [3, 45] },
  { keys: ['waterLilies'], step: 6, share: 0.5, scale: [3, 5], heights: [-4, -0.3], fromRoad: [3, 40] },
  { keys: ['bogshineBulbs'], step: 4, share: 0.45, heights: [0, 9], within: [BOGSHINE] },
];

export const fenWillows = willows('fen-willows', willowfenScatterSpots, [0xa4cc5c, 0x8fc062, 0xb4d468]);

/**
 * Says whether a mushroom or log may stand here: 4.5 yards off the roads, 22 from the hub, clear
 * of props and crowded spots, and at least 0.8 above the water.
 */
function isOpenGround(at: Point, seed: number): boolean {
  const { x, z } = at;
  if (roadDistance(x, z) < 4.5 || distXZ(at, willowfenZone.hub) < 22 || nearFenProps(at, 0)) return false;
  if (crowdsSpot(x, z) || terrainHeight(x, z, seed) < WATER_LEVEL + 0.8) return false;
  const near = scatterInBounds(seed, { minX: x - 5, maxX: x + 5, minZ: z - 5, maxZ: z + 5 });
  // A rock of scale 1 keeps 2.8 yards round it free. Other kinds of scatter do not count.
  return !near.some((item) => item.kind === 'rock' && distXZ(item, at) < 2.2 * item.scale + 0.6);
}

/** In threes and fours, often round a fallen log. */
export function* mushroomClusters(seed: number): Steps<Strewn[]> {
  // One point gives many unlike draws, through a salt for each use and sometimes swapped
  // coordinates. Changing a salt moves what depends on it.
  const roll = (a: number, b: number, salt: number) => hash01(a, b, seed + salt);
  const placed: Strewn[] = [];
  for (const { x, z } of gridOf(MUSHROOM_GRID, 14)) {
    // Most points of the grid end here, before any costly look at the ground; a kept one has drawn
    // 0.16 or less.
    if (roll(x, z, 2501) > 0.16) continue;
    yield;
    // A draw of 0.4 gives three tries and one of 0.6 gives four. The draw does not depend on k, so
    // the limit holds still during the loop.
    for (let k = 0; k < 3 + Math.floor(2 * roll(z, x, 2511)); k++) {
      // Up to 4.5 yards from the grid point either way: a draw of 0.9 shifts it by 3.6.
      const at = { x: x + (roll(x + k, z, 2521) - 0.5) * 9, z: z + (roll(x, z + k, 2531) - 0.5) * 9 };
      // A try that fails is not made again, so a cluster can end up smaller than three, or empty.
      // The distance is checked against all that is placed so far, not just this cluster.
      if (!isOpenGround(at, seed) || placed.some((other) => distXZ(other, at) < MUSHROOMS_APART)) continue;
      const spot = { ...at, y: terrainHeight(at.x, at.z, seed) - 0.08, rot: FULL_TURN * roll(at.z, at.x, 2551) };
      // Just the first try can become a log, so a cluster has one at most, and none if that try
      // was turned down.
      if (k === 0 && roll(x, z, 2561) < 0.45) placed.push({ ...spot, key: 'fenLog', s: 3 });
      else placed.push({ ...spot, key: 'fenMushrooms', s: 2.4 + 1.4 * roll(at.x, at.z, 2541) });
    }
  }
  return placed;
}

export function* buildFenFeatures(seed: number): Steps<ZoneFeature> {
  // Lilies and reeds get salts of their own, so that they do not follow the same pattern.
  const byLakes = willowfenZone.lakes.flatMap((lake) => lakeFlora(lake, seed, { lilies: 2201, reeds: 2401 }));
  yield;
  const clusters = yield* mushroomClusters(seed);
  const spots = [...byLakes, ...clusters, ...(yield* strewSpots(willowfenZone, RULES, seed))];
  return yield* buildStrewn('fen-features', spots);
}

export const fenFeatures: FeatureBuilder = {
  models: [...LAKE_FLORA_MODELS, ...modelsOfKeys(['fenMushrooms', 'fenLog', ...RULES.flatMap(({ keys }) => keys)])],
  build: buildFenFeatures,
};
