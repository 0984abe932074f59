// The castle of the Evergarden, with a walled garden of its own behind it.

import type { Point } from '../shared/geometry';
import type { DecorProp } from '../zones/assembly';
import {
  type Castle,
  cornerTowers,
  curtainWalls,
  type KeepGate,
  type KeepLayout,
  type KeepRamp,
  type KeepStep,
  type KeepWall,
  stoneworkAt,
  type WallWalkLine,
  wallWalkLines,
} from './keep';

/**
 * Every wall, tower and ramp has to stay within `pad`, because `stoneworkAt` answers nothing
 * outside it. The towers reach from 861 to 925 in z and the garden's far wall ends at 940.8, so
 * the pad runs on to 944.
 */
export const dawnholdCastleLayout: KeepLayout = {
  pad: { x0: 232, x1: 300, z0: 854, z1: 944, h: 3.2 },
  wx0: 240,
  wx1: 292,
  wz0: 864,
  wz1: 922,
  module: 7,
  wallTh: 3,
  walkAbs: 9.7,
  watchAbs: 14.2,
  towerHw: 3,
};
const { pad, walkAbs, wallTh, wx0, wx1, wz0, wz1 } = dawnholdCastleLayout;

export const dawnholdCastleGates = { main: { a0: 885.3, a1: 888.7 }, postern: { a0: 280.2, a1: 282.8 } };
/**
 * Index 1 is the corner at high x and low z, (292, 864). It alone rises to `watchAbs`, 14.2; the
 * other three stop at the walk's 9.7.
 */
export const dawnholdCastleTowers = cornerTowers(dawnholdCastleLayout, 1);
/**
 * A slope and then a level landing. The slope gains 6.5 over 14 yards, so at z 903 one stands at
 * 6.45. The landing overlaps the wall's inner face at x 290.5 and runs into the corner tower,
 * which begins at z 919, so the way up has no gap in it.
 */
export const dawnholdCastleRamps: KeepRamp[] = [
  { axis: 'z', b0: 288.7, b1: 291.5, a0: 896, a1: 910, h0: pad.h, h1: walkAbs },
  { axis: 'z', b0: 288.7, b1: 291.5, a0: 910, a1: 919.6, h0: walkAbs, h1: walkAbs },
];

/**
 * Middle lines again, not faces. There is no `z0`, since the castle's own wall at `wz1` closes
 * that side.
 */
export const dawnholdInnerWard = { x0: 264, x1: 285, z1: 940, th: 1.6, hAbs: 6.4 };
export const dawnholdInnerWardGate: KeepGate = { a0: 273.2, a1: 275.8 };
export const dawnholdStatuePoint: Point = { x: 274.5, z: 931 };
/** The round beds about the statue. */
export const dawnholdWardCircles = [
  { x: 269.1, z: 931, r: 3.4 },
  { x: 279.9, z: 931, r: 3.4 },
  { x: 274.5, z: 926.3, r: 2.4 },
  { x: 267.5, z: 936.7, r: 2.2 },
  { x: 281.5, z: 936.7, r: 2.2 },
];

/** A way over the wall for those who can jump. */
export const dawnholdSteps: KeepStep[] = [
  { x: 255, z: 861.1, hw: 1.5, hd: 1.4, top: 4.5 },
  { x: 259, z: 861.1, hw: 1.4, hd: 1.4, top: 6.55 },
  { x: 263, z: 861.1, hw: 1.4, hd: 1.4, top: 8.6 },
];
/**
 * Along x on the `wz0` wall. The steps span 253.5 to 264.4 and touch that wall's outer face at z
 * 862.5, so a parapet here would bar the last jump. Keep this stretch wider than the steps if they
 * move.
 */
const OVER_THE_STEPS: KeepGate = { a0: 251, a1: 267 };

export const dawnholdCastleBuildings: DecorProp[] = [
  { key: 'hexCastle', x: 258, z: 878, rot: 0, scale: 7.5, r: 7.2, h: 28, keepComplex: true },
  { key: 'hexBarracks', x: 270.5, z: 878, rot: Math.PI / 2, scale: 6.5, r: 5.2, h: 11, keepComplex: true },
  { key: 'hexTower', x: 246.5, z: 906, rot: Math.PI / 2, scale: 8, r: 4, h: 17 },
  { key: 'hexBarracks', x: 283, z: 908.5, rot: -Math.PI / 2, scale: 6.5, r: 5.2, h: 11 },
  { key: 'hexTowerCatapult', x: 268, z: 915, rot: Math.PI, scale: 7, r: 3.8, h: 12 },
];

/**
 * Gates are measured along their own wall: the main gate in z, the postern in x. The postern's
 * 280.2 to 282.8 falls between the garden's side walls, so it leads into the garden.
 */
const curtains = curtainWalls(dawnholdCastleLayout, {
  wx1: dawnholdCastleGates.main,
  wz1: dawnholdCastleGates.postern,
});
const { x0, x1, z1, th, hAbs } = dawnholdInnerWard;
/**
 * Kept apart from `curtains`, so these walls get no parapet. The side walls start at the curtain's
 * middle line and run half a thickness past `z1`, to 940.8, which closes the corners. Where they
 * overlap the curtain the higher stone counts.
 */
const wardWalls: KeepWall[] = [
  { axis: 'z', line: x0, a0: wz1, a1: z1 + th / 2, th, hAbs, outward: -1, gates: [] },
  { axis: 'z', line: x1, a0: wz1, a1: z1 + th / 2, th, hAbs, outward: 1, gates: [] },
  { axis: 'x', line: z1, a0: x0 - th / 2, a1: x1 + th / 2, th, hAbs, outward: 1, gates: [dawnholdInnerWardGate] },
];

/**
 * The low z wall runs from 238.5 to 293.5. Less 4.5 at either end for the towers, and less the
 * bare stretch, it keeps parapets from 243 to 251 and from 267 to 289, with their tops at 11.26.
 */
export const dawnholdWallWalkLines = (): WallWalkLine[] =>
  wallWalkLines(dawnholdCastleLayout, curtains, { wz0: OVER_THE_STEPS });

/**
 * `curtains` must stay ahead of `wardWalls`, as `Castle` promises the four curtain walls first.
 */
export const dawnholdCastle: Castle = {
  id: 'dawnhold_castle',
  layout: dawnholdCastleLayout,
  blend: 8,
  walls: [...curtains, ...wardWalls],
  towers: dawnholdCastleTowers,
  ramps: dawnholdCastleRamps,
  walkLines: dawnholdWallWalkLines(),
  court: { x0, x1, z0: wz1, z1 },
  steps: dawnholdSteps,
};

/**
 * Lift above the pad: 6.5 on the walk, 11 on the watch tower. The clamp turns the minus infinity
 * of open ground or a gateway into 0. The climbing steps add nothing, as `stoneworkAt` reads only
 * walls, towers and ramps.
 */
export const dawnholdHeightAt = (x: number, z: number): number =>
  Math.max(0, stoneworkAt(dawnholdCastle, x, z) - pad.h);

/** The walls themselves count as inside. */
export function isInsideDawnholdWalls(x: number, z: number, margin = 0): boolean {
  // Half a thickness carries the test from the middle line to the outer face. With no margin that
  // is x 238.5 to 293.5 and z 862.5 to 923.5, the edges themselves left out.
  const reach = wallTh / 2 + margin;
  return x > wx0 - reach && x < wx1 + reach && z > wz0 - reach && z < wz1 + reach;
}

/** Between the faces of its walls; a margin shrinks it. */
export function isInsideDawnholdWard(x: number, z: number, margin = 0): boolean {
  const inset = th / 2 + margin;
  // The low z side is the thicker curtain wall, so it takes `wallTh` where the others take `th`.
  // With no margin the garden is x 264.8 to 284.2 and z 923.5 to 939.2, which begins just where
  // the castle's inside ends.
  return x > x0 + inset && x < x1 - inset && z > wz1 + wallTh / 2 + margin && z < z1 - inset;
}
