// The fortress on the edge of the Cinder Dunes: a barbican where the road arrives, a wide bailey, the keep on its
// terrace, and a walled yard at the back. One wall has been breached and never mended.

import type { DecorProp } from '../zones/assembly';
import {
  type Castle,
  cornerTowers,
  curtainWalls,
  holds,
  type KeepLayout,
  type KeepRamp,
  type KeepWall,
  PARAPET,
  stoneworkAt,
  type WallWalkLine,
  wallWalkLines,
} from './keep';

export const lastKeepLayout = {
  pad: { x0: 338, x1: 441, z0: 1984, z1: 2090, h: 3 },
  wx0: 360,
  wx1: 436.8,
  wz0: 1988,
  wz1: 2071.8,
  module: 7,
  wallTh: 3,
  walkAbs: 10,
  watchAbs: 17,
  towerHw: 3.5,
  ward: {
    x0: 397.6,
    x1: 433.4,
    z0: 1992.6,
    z1: 2018.6,
    h: 5.4,
    exits: [
      { a0: 401.5, a1: 406.5 },
      { a0: 417.5, a1: 424.5 },
    ],
  },
  gates: {
    main: { a0: 2027.7, a1: 2032.1 },
    breach: { a0: 2032, a1: 2038, breach: true },
    postern: { a0: 387.7, a1: 390.3 },
    outer: { a0: 2027.7, a1: 2032.1 },
  },
  outerWall: { x: 342, z0: 2016, z1: 2044, th: 1.8, hAbs: 7.4 },
  northWall: { wallZ: 2085, x0: 384, x1: 424, th: 1.6, hAbs: 6.4, gates: [{ a0: 402, a1: 406 }] },
} satisfies KeepLayout & Record<string, unknown>;
const { pad, ward, gates, outerWall, northWall, walkAbs, watchAbs, wx0, wz1 } = lastKeepLayout;

/** Yards over which the terrace rises at its sides, and its stairs fall at its front. */
export const WARD_RAMP_IN = 0.4;
export const WARD_STAIR = 4;

const watchStair: KeepRamp = { axis: 'x', b0: 2070.3, b1: 2073.3, a0: 424, a1: 433.3, h0: walkAbs, h1: watchAbs };
const ramps: KeepRamp[] = [
  // Up from either hand of the main gate
  { axis: 'z', b0: 361, b1: 364.1, a0: 2038, a1: 2052, h0: pad.h, h1: walkAbs },
  { axis: 'z', b0: 361, b1: 364.1, a0: 2052, a1: 2056, h0: walkAbs, h1: walkAbs },
  { axis: 'z', b0: 361, b1: 364.1, a0: 2022, a1: 2008, h0: pad.h, h1: walkAbs },
  { axis: 'z', b0: 361, b1: 364.1, a0: 2008, a1: 2004, h0: walkAbs, h1: walkAbs },
  // To the walk that the postern and the breach have cut off
  { axis: 'x', b0: 1989, b1: 1992.1, a0: 394, a1: 408, h0: pad.h, h1: walkAbs },
  { axis: 'x', b0: 1989, b1: 1992.1, a0: 408, a1: 412, h0: walkAbs, h1: walkAbs },
  // And to that behind the watch tower
  { axis: 'z', b0: 432.7, b1: 435.8, a0: 2046, a1: 2060, h0: pad.h, h1: walkAbs },
  { axis: 'z', b0: 432.7, b1: 435.8, a0: 2060, a1: 2064, h0: walkAbs, h1: walkAbs },
  watchStair,
];

export const lastKeepBuildings: DecorProp[] = [
  { key: 'hexrCastle', x: 421, z: 2003, rot: 0, scale: 8.4, r: 8.6, h: 38 },
  { key: 'hexrWatchtower', x: 404, z: 2000, rot: 0, scale: 8, r: 3.4, h: 12 },
  { key: 'hexrBarracks', x: 377, z: 1999, rot: 0, scale: 7.5, r: 5.4, h: 13 },
  { key: 'hexrBarracks', x: 377, z: 2061, rot: Math.PI, scale: 7.5, r: 5.4, h: 13 },
  { key: 'hexrBarracks', x: 392, z: 2062, rot: Math.PI, scale: 7, r: 5, h: 12 },
  { key: 'hexrBarracks', x: 419, z: 2059, rot: Math.PI, scale: 7.5, r: 5.4, h: 13 },
  { key: 'hexrTent', x: 378, z: 2017, rot: 0.3, scale: 6, r: 3.8, h: 4 },
  { key: 'hexrTent', x: 388, z: 2012, rot: -0.2, scale: 6, r: 3.8, h: 4 },
  { key: 'hexrTent', x: 378, z: 2044, rot: 2.8, scale: 6, r: 3.8, h: 4 },
  { key: 'hexWeaponRack', x: 385, z: 2048, rot: 2.9, scale: 8 },
  { key: 'hexTarget', x: 395, z: 2080, rot: Math.PI / 2, scale: 7 },
  { key: 'hexCannonballs', x: 429, z: 2042, scale: 6 },
  { key: 'hexLumber', x: 428, z: 2027, rot: 1.2, scale: 5 },
];

const curtains = curtainWalls(lastKeepLayout, { wx0: gates.main, wx1: gates.breach, wz0: gates.postern });

function barbican({ x, z0, z1, th, hAbs }: typeof outerWall): KeepWall[] {
  return [
    { axis: 'z', line: x, a0: z0 - th / 2, a1: z1 + th / 2, th, hAbs, outward: -1, gates: [gates.outer] },
    { axis: 'x', line: z0, a0: x, a1: wx0, th, hAbs, outward: -1, gates: [] },
    { axis: 'x', line: z1, a0: x, a1: wx0, th, hAbs, outward: 1, gates: [] },
  ];
}

function backYard({ wallZ, x0, x1, th, hAbs, gates }: typeof northWall): KeepWall[] {
  return [
    { axis: 'x', line: wallZ, a0: x0 - th / 2, a1: x1 + th / 2, th, hAbs, outward: 1, gates },
    { axis: 'z', line: x0, a0: wz1, a1: wallZ, th, hAbs, outward: -1, gates: [] },
    { axis: 'z', line: x1, a0: wz1, a1: wallZ, th, hAbs, outward: 1, gates: [] },
  ];
}

const besideStair = { a0: watchStair.a0, a1: watchStair.a1 };
export const lastKeepWallWalkLines = (): WallWalkLine[] =>
  wallWalkLines(lastKeepLayout, curtains, { wx1: { a0: 2026, a1: 2044 }, wz1: besideStair });

export const lastKeep: Castle = {
  id: 'the_last_keep',
  layout: lastKeepLayout,
  blend: 9,
  walls: [...curtains, ...barbican(outerWall), ...backYard(northWall)],
  towers: cornerTowers(lastKeepLayout, 3),
  ramps,
  walkLines: [
    ...lastKeepWallWalkLines(),
    { axis: 'x', line: wz1 + PARAPET.outset, ...besideStair, top: walkAbs + PARAPET.height, rise: watchAbs - walkAbs },
  ],
  court: ward,
};

/** How far the terrace and its stairs stand above the pad. */
export function wardLiftAt(x: number, z: number): number {
  const height = ward.h - pad.h;
  if (holds(ward, x, z)) return height * Math.min(1, Math.min(x - ward.x0, ward.x1 - x, z - ward.z0) / WARD_RAMP_IN);
  const out = z - ward.z1;
  const onStair = out > 0 && out < WARD_STAIR && ward.exits.some(({ a0, a1 }) => x >= a0 && x <= a1);
  return onStair ? height * (1 - out / WARD_STAIR) : 0;
}

/** Above the pad, or above the terrace where that lies between. */
export const lastKeepHeightAt = (x: number, z: number): number =>
  Math.max(0, stoneworkAt(lastKeep, x, z) - pad.h - wardLiftAt(x, z));
