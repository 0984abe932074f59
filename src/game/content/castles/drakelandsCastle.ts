// The bulwark beyond the Bloodglass Fields.

import type { DecorProp } from '../zones/assembly';
import {
  type Castle,
  cornerTowers,
  curtainWalls,
  type KeepLayout,
  type KeepRamp,
  PARAPET,
  stoneworkAt,
  wallWalkLines,
} from './keep';

export const drakelandsCastleLayout: KeepLayout = {
  pad: { x0: 208, x1: 252, z0: 2306, z1: 2356, h: 1.6 },
  wx0: 216,
  wx1: 244,
  wz0: 2314,
  wz1: 2349,
  module: 7,
  wallTh: 3,
  walkAbs: 8.6,
  watchAbs: 15.6,
  towerHw: 3.5,
};
const { pad, walkAbs, watchAbs, wz0 } = drakelandsCastleLayout;

export const drakelandsCastleGates = { muster: { a0: 2340.3, a1: 2343.7 }, postern: { a0: 2319.7, a1: 2322.3 } };
/**
 * Index 0, the corner at low x and low z, is the tall one. `watchStair` ends against it, so the
 * two must change together.
 */
export const drakelandsCastleTowers = cornerTowers(drakelandsCastleLayout, 0);

/**
 * It climbs towards lower x, hence `a0` above `a1`. It lies on the `wz0` wall, as wide as the wall
 * is thick, and stops at 219.5, the tower's face. Halfway, at x 224.75, it stands at 12.1.
 */
const watchStair: KeepRamp = { axis: 'x', b0: 2312.5, b1: 2315.5, a0: 230, a1: 219.5, h0: walkAbs, h1: watchAbs };
/**
 * Each flight from the pad is followed by a level landing that starts where the slope ends and
 * reaches into a corner tower. The second pair runs towards lower z, so its `a0` is the larger.
 */
export const drakelandsCastleRamps: KeepRamp[] = [
  { axis: 'z', b0: 216.5, b1: 219.3, a0: 2331, a1: 2345, h0: pad.h, h1: walkAbs },
  { axis: 'z', b0: 216.5, b1: 219.3, a0: 2345, a1: 2348, h0: walkAbs, h1: walkAbs },
  { axis: 'z', b0: 240.7, b1: 243.5, a0: 2332, a1: 2318, h0: pad.h, h1: walkAbs },
  { axis: 'z', b0: 240.7, b1: 243.5, a0: 2318, a1: 2316, h0: walkAbs, h1: walkAbs },
  watchStair,
];

export const drakelandsCastleBuildings: DecorProp[] = [
  { key: 'hexrCastle', x: 230, z: 2323, rot: 0, scale: 5.8, r: 6, h: 26 },
  { key: 'hexrBarracks', x: 224.5, z: 2335, rot: Math.PI / 2, scale: 6.3, r: 4.6, h: 11 },
  { key: 'hexrBarracks', x: 235.5, z: 2335, rot: -Math.PI / 2, scale: 6.3, r: 4.6, h: 11 },
];

const walls = curtainWalls(drakelandsCastleLayout, {
  wx0: drakelandsCastleGates.postern,
  wx1: drakelandsCastleGates.muster,
});
/**
 * Turned round to run from low to high, 219.5 to 230, because `piecesOf` cuts openings out from
 * the lower end upwards.
 */
const besideStair = { a0: watchStair.a1, a1: watchStair.a0 };

/**
 * The level parapet on the `wz0` wall is left only from 230 to 240.5, and the last line fills the
 * rest beside the stair. Its `a0` is now the tower end, so it starts at 17.16 and its rise is
 * negative: 7 lower at x 230 makes 10.16, level with the parapet it meets there.
 */
export const drakelandsCastle: Castle = {
  id: 'drakelands_castle',
  layout: drakelandsCastleLayout,
  blend: 9,
  walls,
  towers: drakelandsCastleTowers,
  ramps: drakelandsCastleRamps,
  walkLines: [
    ...wallWalkLines(drakelandsCastleLayout, walls, { wz0: besideStair }),
    { axis: 'x', line: wz0 - PARAPET.outset, ...besideStair, top: watchAbs + PARAPET.height, rise: walkAbs - watchAbs },
  ],
};

/**
 * Lift above the pad, never below 0: 7 on the walls, 14 on the watch tower, and in between on the
 * stairs.
 */
export const drakelandsCastleHeightAt = (x: number, z: number): number =>
  Math.max(0, stoneworkAt(drakelandsCastle, x, z) - pad.h);
