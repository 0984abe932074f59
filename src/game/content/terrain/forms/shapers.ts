// The large forms of the built-in world: mountains, sea and coasts. Each takes a height and gives one back.

import { builtinWorld, centreZones } from '../../builtinWorld';
import { fractalNoise, ridgeNoise } from '../../shared/noise';
import { lerp, smoothstep } from '../../shared/numbers';
import type { Circle } from '../../zones/zoneDef';
import { biomeParams } from '../biomeTables';
import { CellIndex, length } from '../cellIndex';
import { roadDistance } from '../roads';
import { interactionSpots } from '../spots';
import { zoneBorders } from '../zoneBorders';
import { eastInlet, outerSea, southCoast, zoneCoasts } from './coasts';
import { coveShapers } from './coves';
import { benchShaper, quarryBenches, rampShaper, ramps } from './earthworks';
import { borderChannels, bulwarkApron, frostTerraces, marshPools } from './farLandforms';
import { landField } from './landField';
import { crater, highlands, mire } from './landforms';
import { lowerTo, type Shaper, WATER_LEVEL as W } from './shaper';
import { conesAndDunes, craterFloors, lavaBeds } from './volcanoes';
import { borderLakeShaper, borderLakes, riverShaper, rivers } from './waterways';

const RIDGE_HEIGHTS = [18, 24, 46];
const crossRidges = zoneBorders(centreZones.slice(0, 4)).map((border, at) => ({
  ...border,
  height: RIDGE_HEIGHTS[at],
}));

/** No step, charge or path may change sides here: the Hollow is entered by its passage only. */
export const sealedBorder = crossRidges[2];

const WINDWAY_Z = 440;
const sidePasses = [
  { side: 1, z: -25 },
  { side: 1, z: WINDWAY_Z },
  { side: 1, z: 800 },
  { side: -1, z: 440 },
  { side: -1, z: 820 },
];

let contentCells: CellIndex<Circle> | undefined;

/** Mountains make room for content: 0 at a camp or spot, 1 from 42 yards beyond it. */
function room(x: number, z: number): number {
  if (!contentCells) {
    contentCells = new CellIndex<Circle>(32);
    const places = [
      ...builtinWorld.camps.map(({ center, radius }) => ({ ...center, radius: Math.max(radius, 4) })),
      ...interactionSpots.map((spot) => ({ x: spot.x, z: spot.z, radius: spot.rIn })),
    ];
    for (const place of places) contentCells.add(place, place.x, place.z, place.radius + 42);
  }
  let free = 1;
  for (const place of contentCells.at(x, z))
    free *= smoothstep(place.radius + 2, place.radius + 42, length(x - place.x, z - place.z));
  return free;
}

/** The ridges between the first three zones, the rim round them, and the cliffs where the rim falls into the sea. */
function mountains(x: number, z: number, height: number): number {
  if (z >= 975 || z < -260 || Math.abs(x) > 250) return height;
  // The ridges would run on into the side lands, and end there as if cut off with a knife.
  const fade = (1 - smoothstep(945, 975, z)) * (1 - smoothstep(205, 250, Math.abs(x)));
  const road = roadDistance(x, z);
  const side = x < 0 ? -1 : 1;
  const crest = 0.55 + 0.7 * ridgeNoise(x * 0.018, z * 0.018, 9403);

  let ridges = 0;
  for (const ridge of crossRidges) {
    if (Math.abs(z - ridge.at) > 64) continue;
    const off = Math.abs(z - ridge.at + (fractalNoise(x * 0.014, ridge.at * 0.37, 9401, 3) - 0.5) * 44);
    const share = ridge.sealed
      ? (1 - smoothstep(0, 30, off)) * (0.85 + 0.3 * crest)
      : (1 - smoothstep(0, 42, off)) * crest * smoothstep(18, 58, Math.abs(x - ridge.passAt));
    ridges = Math.max(ridges, ridge.height * share);
  }

  let closed = 1;
  for (const pass of sidePasses)
    if (pass.side === side) closed = Math.min(closed, smoothstep(22, 52, Math.abs(z - pass.z)));
  const fromSide = 180 - Math.abs(x) + (fractalNoise(z * 0.016, side * 70, 9405, 3) - 0.5) * 34;
  const fromSouth = z + 180 + (fractalNoise(x * 0.016, -70, 9405, 3) - 0.5) * 34;
  const roundCorner = fromSide < 70 ? 70 - length(70 - fromSide, 70 - fromSouth) : fromSouth;
  const inland = fromSouth >= 70 ? fromSide : roundCorner;
  const sideTop = 26 - 15 * smoothstep(-60, 60, x) * (1 - smoothstep(140, 200, z)) + 8 * smoothstep(510, 570, z); // low dunes toward the Farshore
  const rim =
    lerp(28, sideTop, smoothstep(10, 60, fromSouth)) *
    smoothstep(2, 22, inland) *
    (1 - smoothstep(22, 64, inland)) *
    crest *
    closed;

  let raised = height;
  const mountain = (ridges + rim + length(ridges - rim, 6) - 6) / 2; // the higher of the two, without a crease
  if (mountain > 0) {
    const free = room(x, z);
    raised +=
      mountain *
      fade *
      (free + (1 - free) * smoothstep(885, 905, z) * smoothstep(0, 0.25, free)) *
      smoothstep(4, 30, road);
  }
  const cliff = (1 - smoothstep(-8, 10, inland)) * closed * fade * smoothstep(7, 22, road);
  return cliff > 0 ? drown(raised, cliff * (1 - smoothstep(0.02, 0.2, landField(x, z)))) : raised;
}

function drown(height: number, share: number): number {
  return lowerTo(W - 5, height, share);
}

function openSea(x: number, z: number, height: number): number {
  const offshore = Math.max(smoothstep(172, 188, Math.abs(x)), smoothstep(940, 968, z), 1 - smoothstep(-215, -195, z));
  return offshore > 0 ? drown(height, offshore * (1 - smoothstep(0.03, 0.15, landField(x, z)))) : height;
}

/**
 * The Galecrest lies well above the marsh, and two biomes meet within 16 yards. In the pass between them that step is
 * drawn out into a ramp.
 */
function windway(x: number, z: number, height: number): number {
  const step = biomeParams.gale.base - biomeParams.marsh.base;
  const inPass = 1 - smoothstep(22, 52, Math.abs(z - WINDWAY_Z));
  return height + step * inPass * (smoothstep(150, 210, x) - smoothstep(172, 188, x));
}

/** In the order they are applied. */
export const shapers: readonly Shaper[] = [
  { bounds: { minX: -250, maxX: 250, minZ: -260, maxZ: 975 }, shape: mountains },
  { bounds: { minX: -1200, maxX: 1200, minZ: -1200, maxZ: 3600 }, shape: openSea },
  ...zoneCoasts,
  ...rivers.map(riverShaper),
  eastInlet,
  southCoast,
  ...borderLakes.map(borderLakeShaper),
  outerSea,
  borderChannels,
  bulwarkApron,
  conesAndDunes,
  ...quarryBenches.map(benchShaper),
  ...ramps.map(rampShaper),
  lavaBeds,
  craterFloors,
  marshPools,
  frostTerraces,
  ...coveShapers,
  { bounds: { minX: 150, maxX: 210, minZ: WINDWAY_Z - 52, maxZ: WINDWAY_Z + 52 }, shape: windway },
  mire(W),
  crater,
  highlands,
];
