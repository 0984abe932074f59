// Where each of the eleven far zones meets the sea, and the passes that stay dry between them.

import { fractalNoise, valueNoise } from '../../shared/noise';
import { clamp01, lerp, smoothstep } from '../../shared/numbers';
import { length } from '../cellIndex';
import { landField } from './landField';
import { lowerTo, type Shaper, WATER_LEVEL as W } from './shaper';

const NORTHERN_FLOOR = W - 4.5;
const OUTERMOST = 566; // yards from the world's middle line
const EAST_BOUND = 540;

/**
 * A land bridge along the line where `x` or `z` has that value. In the other coordinate it is whole at `ramp[0]`,
 * toward the border, and gone at `ramp[1]`.
 */
type Pass = ({ x: number } | { z: number }) & { ramp: [whole: number, gone: number]; height?: number };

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
  /** What the zone has of its own; it comes before the passes. */
  extra?(x: number, z: number, height: number, land: number): number;
  passes?: Pass[];
  /** Where its weight isn't that of its rectangle. */
  weight?(x: number, z: number): number;
}

const PASS_HEIGHT = 6;

function throughPass(pass: Pass, x: number, z: number, height: number): number {
  const aside = Math.abs('x' in pass ? x - pass.x : z - pass.z);
  if (aside >= 52) return height;
  const share = (1 - smoothstep(26, 52, aside)) * smoothstep(pass.ramp[1], pass.ramp[0], 'x' in pass ? z : x);
  return lerp(height, lerp(pass.height ?? PASS_HEIGHT, height, 0.15), share);
}

/** Where the Hollow and the Frostveil look at each other over the water, neither has hills. */
const capped = (height: number, share: number): number => lowerTo(lerp(6.5, height, 0.12), height, share);

/** The height on a flight of steps, each of which rises over the share `riser` of its depth, from `tread` on. */
export function stepped(height: number, step: number, tread: number, riser: number): number {
  const steps = Math.floor(height / step);
  return step * (steps + clamp01((height / step - steps - tread) / riser));
}

function hollowShores(x: number, z: number, height: number, land: number): number {
  if (z > 1245) return capped(height, smoothstep(1245, 1268, z));
  const nearShore = smoothstep(0.02, 0.1, land) * (1 - smoothstep(0.3, 0.48, land));
  const share = 0.62 * nearShore * smoothstep(-2.8, 1.7, height) * (1 - smoothstep(15.7, 23.7, height));
  if (share === 0) return height;
  return lerp(height, stepped(height + (valueNoise(0.13 * x, 0.13 * z, 77) - 0.5) * 2.2, 4.2, 0.3, 0.4), share);
}

/** Sand that shelves into the sea, where the other coasts have cliffs. */
const strand = (height: number, land: number, share: number): number =>
  lowerTo(W - 0.7 + 3.4 * land, height, share * (1 - smoothstep(0.7, 2.6, land)));

/** One hill, and beaches all round it but for the Sundered Cliffs. */
function farshore(x: number, z: number, height: number, land: number): number {
  const fromTop = length(x - 375, z + 5);
  const watchMeadow = 14 * (1 - smoothstep(18, 128, fromTop)) * smoothstep(0.02, 0.2, land);
  return strand(
    height + watchMeadow,
    land,
    smoothstep(60, 100, length(x - 402, z + 90)) * smoothstep(64, 110, fromTop),
  );
}

const hollowWeight = (x: number, z: number): number =>
  smoothstep(-188, -172, x) * (1 - smoothstep(188, 210, x)) * smoothstep(940, 968, z) * (1 - smoothstep(1432, 1448, z));

// biome-ignore format: a table
const coasts: Coast[] = [
  { // the Willowfen
    column: -1, zMin: 180, zMax: 700, firm: 0.34, deepAt: -0.5, floor: [W - 3.4, W - 1],
    passes: [{ z: 440, ramp: [-215, -260] }, { x: -400, ramp: [685, 640] }],
  },
  { // the Palmreach
    column: -1, zMin: 700, zMax: 1260, firm: 0.32, deepAt: -0.5, floor: [W - 3.2, W - 0.8], shallows: 0.3,
    extra: (_x, _z, height, land) => strand(height, land, 1),
    passes: [{ z: 820, ramp: [-215, -260] }, { x: -400, ramp: [750, 800] }, { x: -330, ramp: [1245, 1200] }],
  },
  { // the Nightbloom
    column: -1, zMin: 1260, zMax: 1820, firm: 0.32, deepAt: -0.5, floor: [W - 3.6, W - 1],
    passes: [{ x: -330, ramp: [1310, 1360] }, { x: -350, ramp: [1805, 1760] }],
  },
  { // the Amberfall
    column: -1, zMin: 1820, zMax: 2380, firm: 0.3, deepAt: -0.4, floor: [NORTHERN_FLOOR, W - 1.1],
    passes: [{ z: 1890, ramp: [-215, -260], height: 7 }, { x: -350, ramp: [1870, 1920] }],
  },
  { // the Farshore
    column: 1, zMin: -180, zMax: 180, firm: 0.3, deepAt: -0.4, floor: [W - 3.2, W - 0.8], shallows: 0.28,
    extra: farshore,
  },
  { // the Galecrest
    column: 1, zMin: 180, zMax: 700, firm: 0.28, deepAt: -0.4, floor: [W - 3.6, W - 1.2],
    passes: [{ z: 440, ramp: [230, 280] }, { x: 400, ramp: [685, 640] }],
  },
  { // the Evergarden
    column: 1, zMin: 700, zMax: 1260, firm: 0.3, deepAt: -0.4, floor: [W - 3.2, W - 0.9],
    passes: [{ x: 400, ramp: [750, 800] }, { z: 800, ramp: [230, 280] }, { x: 390, ramp: [1245, 1200] }],
  },
  { // the Wraithwood
    column: 1, zMin: 1260, zMax: 1820, firm: 0.32, deepAt: -0.5, floor: [W - 3.6, W - 1],
    passes: [{ x: 390, ramp: [1310, 1360] }, { x: 404, ramp: [1805, 1760] }],
  },
  { // the Drakelands
    column: 1, zMin: 1820, zMax: 2420, firm: 0.3, deepAt: -0.4, floor: [NORTHERN_FLOOR, W - 1.1],
    passes: [{ x: 404, ramp: [1870, 1920] }, { z: 1890, ramp: [230, 280] }],
  },
  { // the Veiled Hollow
    column: 0, zMin: 940, zMax: 1440, firm: 0.3, deepAt: -0.4, floor: [NORTHERN_FLOOR, W - 1.1],
    extra: hollowShores, weight: hollowWeight,
  },
  { // the Frostveil
    column: 0, zMin: 1440, zMax: 1960, firm: 0.3, deepAt: -0.4, floor: [NORTHERN_FLOOR, W - 1.1],
    extra: (_x, z, height) => capped(height, 1 - smoothstep(1442, 1495, z)),
    passes: [{ z: 1890, ramp: [145, 100], height: 7 }, { z: 1890, ramp: [-145, -100], height: 7 }],
  },
];

function coastShaper(coast: Coast): Shaper {
  const { column, zMin, zMax, firm, deepAt, floor, shallows, extra, passes = [] } = coast;
  const ofRectangle = (x: number, z: number) =>
    (column === 0 ? 1 - smoothstep(172, 188, Math.abs(x)) : smoothstep(172, 188, column * x)) *
    smoothstep(zMin - 8, zMin + 8, z) *
    (1 - smoothstep(zMax - 8, zMax + 8, z));
  const weightAt = coast.weight ?? ofRectangle;
  return {
    bounds: { minX: column * 380 - 210, maxX: column * 380 + 210, minZ: zMin - 8, maxZ: zMax + 8 },
    shape(x, z, height) {
      const weight = weightAt(x, z);
      if (weight === 0 || Math.abs(x) > OUTERMOST) return height;
      const land = landField(x, z);
      let shaped = lerp(lerp(floor[0], floor[1], smoothstep(deepAt, 0.06, land)), height, smoothstep(0.02, firm, land));
      if (shallows && shaped > 1.4) shaped = lerp(1.4 + (shaped - 1.4) * 0.2, shaped, smoothstep(0.05, shallows, land));
      if (extra) shaped = extra(x, z, shaped, land);
      for (const pass of passes) shaped = throughPass(pass, x, z, shaped);
      return lerp(height, shaped, weight);
    },
  };
}

export const zoneCoasts: readonly Shaper[] = coasts.map(coastShaper);

/** It parts the Evergarden's mills from the Galecrest at the edge of the world. */
export const eastInlet: Shaper = {
  bounds: { minX: EAST_BOUND - 60, maxX: EAST_BOUND + 100, minZ: 696, maxZ: 772 },
  shape(x, z, height) {
    const along = smoothstep(696, 712, z) * (1 - smoothstep(752, 772, z));
    if (along === 0 || x <= EAST_BOUND - 60 || x >= EAST_BOUND + 100) return height;
    const inland = EAST_BOUND - x + (fractalNoise(0.05 * z, 517, 9361, 2) - 0.5) * 6;
    const banked = lowerTo(-3.7 + 0.34 * Math.max(0, inland - 7), height, (1 - smoothstep(11, 19, inland)) * along);
    return lowerTo(W - 6, banked, (1 - smoothstep(2, 7, inland)) * along);
  },
};

const SOUTH_COAST_LIMIT = -206;

/** Of the Willowfen, with a bay below the Steps. */
export const southCoast: Shaper = {
  bounds: { minX: -OUTERMOST, maxX: SOUTH_COAST_LIMIT, minZ: 132, maxZ: 336 },
  shape(x, z, height) {
    if (z < 132 || z > 336 || x < -OUTERMOST || x >= SOUTH_COAST_LIMIT) return height;
    const inland = Math.max(0, z - 180);
    const corner = smoothstep(0, 44, SOUTH_COAST_LIMIT - x) * (1 - smoothstep(180, 216, z)) * smoothstep(-256, -246, x);
    const open = z >= 180 ? lerp(height, W - 6, corner) : height;
    const share = (1 - smoothstep(SOUTH_COAST_LIMIT - 30, SOUTH_COAST_LIMIT, x)) * smoothstep(132, 172, z);
    const ragged =
      (fractalNoise(0.013 * x, 0.013 * z, 9351, 3) - 0.5) * 42 +
      (fractalNoise(0.041 * x, 0.041 * z, 9353, 2) - 0.5) * 14;
    const width = Math.max(10, 44 + ragged - 34 * (1 - smoothstep(15, 54, Math.abs(x + 382))));
    const foreshore = -3.7 + 0.34 * Math.max(0, inland - 0.5 * width);
    const banked = lowerTo(foreshore, open, (1 - smoothstep(width + 34, width + 84, inland)) * share);
    return lowerTo(W - 6, banked, (1 - smoothstep(0, width, inland)) * share);
  },
};

/** The northern lands end in the sea well inside the edge of the world, unless something stands there. */
export const outerSea: Shaper = {
  bounds: { minX: -OUTERMOST, maxX: OUTERMOST, minZ: 1250, maxZ: 2500 },
  shape(x, z, height) {
    if (z <= 1250 || Math.abs(x) > OUTERMOST) return height;
    const fromNorth = lerp(2380, 2420, smoothstep(-192, -168, x)) - z;
    const inland = Math.min(Math.abs(x) > 180 ? EAST_BOUND - Math.abs(x) : Infinity, fromNorth);
    const spared = inland > 190 ? 1 : smoothstep(0.02, 0.2, landField(x, z));
    if (spared === 1) return height;
    const width =
      50 +
      (fractalNoise(0.015 * x, 0.015 * z, 9311, 3) - 0.5) * 54 +
      (fractalNoise(0.044 * x, 0.044 * z, 9313, 2) - 0.5) * 18;
    const foreshore = -3.2 + 0.55 * Math.max(0, inland - (width - 30));
    const banked = lowerTo(foreshore, height, (1 - smoothstep(width + 40, width + 90, inland)) * (1 - spared));
    return lowerTo(W - 6, banked, (1 - smoothstep(width - 34, width, inland)) * (1 - spared));
  },
};
