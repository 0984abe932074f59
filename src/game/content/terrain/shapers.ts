// The large forms of the built-in world: mountains, sea and coasts. Each takes a height and gives one back.

import { builtinWorld } from '../builtinWorld';
import { fractalNoise, ridgeNoise } from '../shared/noise';
import { lerp, smoothstep } from '../shared/numbers';
import { paddock } from '../zones/thornpeak/stables';
import { type Bounds, type Circle, distanceToBounds } from '../zones/zoneDef';
import { biomeParams } from './biomeTables';
import { CellIndex, length } from './cellIndex';
import { landField } from './landField';
import { crater, highlands, mire } from './landforms';
import { roadDistance } from './roads';
import { interactionSpots } from './spots';

export interface Shaper {
  /** Outside them it changes nothing. */
  bounds: Bounds;
  shape(x: number, z: number, height: number): number;
}

/** The level that beds and shores of the built-in world are cut to. */
export const WATER_LEVEL = -4.3;
const W = WATER_LEVEL;
const NORTHERN_SEA_FLOOR = W - 4.5;

/** No step, charge or path may change sides here: the Hollow is entered by its passage only. */
export const sealedBorder = { z: 915, minX: -180, maxX: 180 } as const;

/** The ground of the ball game. */
export const sowfield = { minX: -58, maxX: 36, minZ: -142, maxZ: -82, height: 5, blend: 14 } as const;

/** The paddock with a verge, so that its fences stand level too, and the yard north of it. */
const stableGround = {
  minX: paddock.minX - 2,
  maxX: paddock.maxX + 2,
  minZ: paddock.minZ - 2,
  maxZ: paddock.maxZ + 10,
  height: paddock.height,
  blend: 20,
};

const crossRidges = [
  { z: 180, passX: 0, height: 18 },
  { z: 540, passX: 0, height: 24 },
  { z: sealedBorder.z, passX: null, height: 46 },
];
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
  const fade = 1 - smoothstep(945, 975, z);
  const road = roadDistance(x, z);
  const side = x < 0 ? -1 : 1;
  const crest = 0.55 + 0.7 * ridgeNoise(x * 0.018, z * 0.018, 9403);

  let ridges = 0;
  for (const ridge of crossRidges) {
    if (Math.abs(z - ridge.z) > 64) continue;
    const off = Math.abs(z - ridge.z + (fractalNoise(x * 0.014, ridge.z * 0.37, 9401, 3) - 0.5) * 44);
    const share =
      ridge.passX === null
        ? (1 - smoothstep(0, 30, off)) * (0.85 + 0.3 * crest)
        : (1 - smoothstep(0, 42, off)) * crest * smoothstep(18, 58, Math.abs(x - ridge.passX));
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
  return lerp(height, Math.min(height, W - 5), share);
}

function openSea(x: number, z: number, height: number): number {
  const offshore = Math.max(smoothstep(172, 188, Math.abs(x)), smoothstep(940, 968, z), 1 - smoothstep(-215, -195, z));
  return offshore > 0 ? drown(height, offshore * (1 - smoothstep(0.03, 0.15, landField(x, z)))) : height;
}

interface Coast {
  column: -1 | 0 | 1;
  zMin: number;
  zMax: number;
  /** From this land field on the ground keeps its height. */
  firm: number;
  /** The land field at which the sea floor is deepest. */
  deepAt: number;
  floor: [deep: number, atShore: number];
  /** Up to this land field the banks are kept low. */
  shallows?: number;
  hill?: Circle & { height: number };
}

// biome-ignore format: a table
const coasts: Coast[] = [
  { column: -1, zMin: 180, zMax: 700, firm: 0.34, deepAt: -0.5, floor: [W - 3.4, W - 1] },
  { column: -1, zMin: 700, zMax: 1260, firm: 0.32, deepAt: -0.5, floor: [W - 3.2, W - 0.8], shallows: 0.3 },
  { column: -1, zMin: 1260, zMax: 1820, firm: 0.32, deepAt: -0.5, floor: [W - 3.6, W - 1] },
  { column: -1, zMin: 1820, zMax: 2380, firm: 0.3, deepAt: -0.4, floor: [NORTHERN_SEA_FLOOR, W - 1.1] },
  {
    column: 1, zMin: -180, zMax: 180, firm: 0.3, deepAt: -0.4, floor: [W - 3.2, W - 0.8], shallows: 0.28,
    hill: { x: 375, z: -5, radius: 128, height: 14 },
  },
  { column: 1, zMin: 180, zMax: 700, firm: 0.28, deepAt: -0.4, floor: [W - 3.6, W - 1.2] },
  { column: 1, zMin: 700, zMax: 1260, firm: 0.3, deepAt: -0.4, floor: [W - 3.2, W - 0.9] },
  { column: 1, zMin: 1260, zMax: 1820, firm: 0.32, deepAt: -0.5, floor: [W - 3.6, W - 1] },
  { column: 1, zMin: 1820, zMax: 2420, firm: 0.3, deepAt: -0.4, floor: [NORTHERN_SEA_FLOOR, W - 1.1] },
  { column: 0, zMin: 954, zMax: 1440, firm: 0.3, deepAt: -0.4, floor: [NORTHERN_SEA_FLOOR, W - 1.1] },
  { column: 0, zMin: 1440, zMax: 1960, firm: 0.3, deepAt: -0.4, floor: [NORTHERN_SEA_FLOOR, W - 1.1] },
];

function coastShaper({ column, zMin, zMax, firm, deepAt, floor, shallows, hill }: Coast): Shaper {
  return {
    bounds: { minX: column * 380 - 210, maxX: column * 380 + 210, minZ: zMin - 8, maxZ: zMax + 8 },
    shape(x, z, height) {
      const inColumn = column === 0 ? 1 - smoothstep(172, 188, Math.abs(x)) : smoothstep(172, 188, column * x);
      const weight = inColumn * smoothstep(zMin - 8, zMin + 8, z) * (1 - smoothstep(zMax - 8, zMax + 8, z));
      if (weight === 0 || Math.abs(x) > 566) return height;
      const land = landField(x, z);
      let shaped = lerp(lerp(floor[0], floor[1], smoothstep(deepAt, 0.06, land)), height, smoothstep(0.02, firm, land));
      if (shallows && shaped > 1.4) shaped = lerp(1.4 + (shaped - 1.4) * 0.2, shaped, smoothstep(0.05, shallows, land));
      if (hill)
        shaped +=
          hill.height * (1 - smoothstep(18, hill.radius, length(x - hill.x, z - hill.z))) * smoothstep(0.02, 0.2, land);
      return lerp(height, shaped, weight);
    },
  };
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

/** A level rectangle, whose edges run out into the land over `blend` yards. */
function levelling(field: Bounds & { height: number; blend: number }): Shaper {
  const { minX, maxX, minZ, maxZ, blend } = field;
  return {
    bounds: { minX: minX - blend, maxX: maxX + blend, minZ: minZ - blend, maxZ: maxZ + blend },
    shape(x, z, height) {
      const outside = distanceToBounds(field, x, z);
      return outside < blend ? lerp(field.height, height, smoothstep(0, blend, outside)) : height;
    },
  };
}

/** In the order they are applied. */
export const shapers: readonly Shaper[] = [
  { bounds: { minX: -250, maxX: 250, minZ: -260, maxZ: 975 }, shape: mountains },
  { bounds: { minX: -1200, maxX: 1200, minZ: -1200, maxZ: 3600 }, shape: openSea },
  ...coasts.map(coastShaper),
  { bounds: { minX: 150, maxX: 210, minZ: WINDWAY_Z - 52, maxZ: WINDWAY_Z + 52 }, shape: windway },
  mire(W),
  crater,
  highlands,
  levelling(sowfield),
  levelling(stableGround),
];
