// What the far zones have inland: the sounds between the columns, the fen's winding pools, the steps of the Frostveil.

import { builtinWorld } from '../../builtinWorld';
import { drakelandsCastleLayout } from '../../castles/drakelandsCastle';
import { boundsOf } from '../../castles/keep';
import { fractalNoise, valueNoise } from '../../shared/noise';
import { lerp, smoothstep } from '../../shared/numbers';
import { distanceToBounds } from '../../zones/zoneDef';
import { length } from '../cellIndex';
import { roadDistance } from '../roads';
import { clearanceAt } from './clearance';
import { stepped } from './coasts';
import { boundsAround, lowerTo, type Shaper, WATER_LEVEL as W } from './shaper';

/** The only ways into the Frostveil lie on this line. */
export const FROST_PASS_Z = 1890;

/** Water on either hand of the Hollow and the Frostveil, so that nobody walks in from the side. */
export const borderChannels: Shaper = {
  bounds: { minX: -194, maxX: 194, minZ: 940, maxZ: 1925 },
  shape(x, z, height) {
    const out = Math.abs(x);
    if (z < 940 || z > 1925 || out < 124 || out > 194 || height <= W - 5) return height;
    const side = Math.sign(x);
    const width =
      28 +
      (fractalNoise(0.02 * z, side * 70, 9321, 3) - 0.5) * 34 +
      (fractalNoise(0.05 * z, side * 31, 9323, 2) - 0.5) * 12;
    const share =
      (1 - smoothstep(width - 22, width, 180 - out)) *
      smoothstep(20, 48, Math.abs(z - FROST_PASS_Z)) *
      (1 - smoothstep(6, 22, height)) *
      smoothstep(940, 956, z) *
      (1 - smoothstep(1909, 1925, z)) *
      smoothstep(124, 132, out) *
      (1 - smoothstep(180, 194, out));
    return share > 0 ? lowerTo(W - 5, height, share * clearanceAt(x, z)) : height;
  },
};

const fenCamps = builtinWorld.camps.filter(({ center }) => center.z >= 200 && center.z <= 660 && center.x < -100);

/** They follow one contour of a noise, and so wind like the arms of a river. */
export const marshPools: Shaper = {
  bounds: { minX: -380, maxX: -184, minZ: 240, maxZ: 620 },
  shape(x, z, height) {
    if (z < 240 || z > 620 || x < -380 || x > -184 || height < -3.8 || height > 5.5) return height;
    let share = 1 - smoothstep(0.05, 0.17, 2 * Math.abs(fractalNoise(0.021 * x, 0.021 * z, 9301, 3) - 0.5));
    if (share === 0) return height;
    const road = roadDistance(x, z);
    share *= smoothstep(-380, -356, x) * (1 - smoothstep(-210, -186, x));
    share *= smoothstep(240, 275, z) * (1 - smoothstep(585, 620, z)) * smoothstep(8, 15, road);
    let free = 1;
    for (const { center, radius } of fenCamps)
      free = Math.min(free, smoothstep(1.6 * radius, 2.4 * radius, length(x - center.x, z - center.z)));
    return lowerTo(W - 1.4, height, share * free * clearanceAt(x, z, road));
  },
};

const bulwarkPad = boundsOf(drakelandsCastleLayout.pad);
const BULWARK_APRON = 44; // yards

/** Its pad is far lower than the land about it, from which one would else look down onto its walls. */
export const bulwarkApron: Shaper = {
  bounds: boundsAround([{ x: 230, z: 2331, radius: 25 + BULWARK_APRON }]),
  shape(x, z, height) {
    const share = 1 - smoothstep(8, BULWARK_APRON, distanceToBounds(bulwarkPad, x, z));
    return lowerTo(drakelandsCastleLayout.pad.h, height, share);
  },
};

export const frostTerraces: Shaper = {
  bounds: { minX: -178, maxX: 178, minZ: 1460, maxZ: 1960 },
  shape(x, z, height) {
    const out = Math.abs(x);
    if (z <= 1460 || z > 1960 || out > 178 || height < -2.3) return height;
    const inPass = (1 - smoothstep(34, 46, Math.abs(z - FROST_PASS_Z))) * smoothstep(80, 92, out);
    const share =
      0.55 *
      smoothstep(-2.3, 1.2, height) *
      smoothstep(5, 12, roadDistance(x, z)) *
      smoothstep(1460, 1476, z) *
      (1 - smoothstep(1944, 1960, z)) *
      (1 - smoothstep(162, 178, out)) *
      (1 - inPass);
    if (share === 0) return height;
    return lerp(height, stepped(height + (valueNoise(0.045 * x, 0.045 * z, 88) - 0.5) * 3.4, 6.5, 0.26, 0.42), share);
  },
};
