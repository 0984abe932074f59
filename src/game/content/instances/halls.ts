// The long halls: pillars, tombs and stubs between two side walls, and a dais at the far end where the last boss stands.

import type { Point } from '../shared/geometry';
import type { HallLayout } from './rooms';

/** Rows from the first z to the last, one point at each x. */
export function pointGrid(firstZ: number, lastZ: number, step: number, xs: readonly number[]): Point[] {
  const points: Point[] = [];
  for (let z = firstZ; z <= lastZ; z += step) for (const x of xs) points.push({ x, z });
  return points;
}

const rows = (zs: readonly number[], xs: readonly number[]): Point[] => zs.flatMap((z) => xs.map((x) => ({ x, z })));
const AISLE = [-14, 14];
const ALONG_THE_WALLS = [-19, 19];

export const cryptHallLayout: HallLayout = {
  zMin: -19,
  zMax: 113,
  sideWallZ: 47,
  sideWallHd: 66,
  wallX: 23,
  doorZ: -17,
  pillars: pointGrid(10, 100, 15, AISLE),
  tombs: pointGrid(16, 92, 19, ALONG_THE_WALLS),
  stubs: [],
  dais: { x: 0, z: 98, r: 10.5 },
  daisRaised: true,
};

export const sanctumHallLayout: HallLayout = {
  zMin: -19,
  zMax: 158,
  sideWallZ: 69.5,
  sideWallHd: 89,
  wallX: 23,
  pillars: rows([10, 25, 40, 55, 85, 100, 125, 140], AISLE),
  tombs: [],
  stubs: [
    { x: -14, z: 67, hw: 9, hd: 5 },
    { x: -14, z: 115, hw: 9, hd: 3 },
    { x: 14, z: 67, hw: 9, hd: 5 },
    { x: 14, z: 115, hw: 9, hd: 3 },
  ],
  dais: { x: 0, z: 146, r: 11.5 },
  daisRaised: true,
};

export const templeHallLayout: HallLayout = {
  zMin: -19,
  zMax: 132,
  sideWallZ: 56.5,
  sideWallHd: 75.5,
  wallX: 23,
  pillars: rows([10, 25, 40, 55, 80, 95, 110], AISLE),
  tombs: pointGrid(18, 40, 22, ALONG_THE_WALLS),
  stubs: [
    { x: -14, z: 66, hw: 9, hd: 4 },
    { x: 14, z: 66, hw: 9, hd: 4 },
  ],
  dais: { x: 0, z: 116, r: 10.5 },
  daisRaised: true,
};

export const raidArenaHallLayout: HallLayout = {
  zMin: -19,
  zMax: 126,
  sideWallZ: 53.5,
  sideWallHd: 73,
  wallX: 230,
  endWallHw: 231,
  floorHalfX: 228,
  pillars: rows([18, 38, 60, 82, 106], [-90, -45, 45, 90]),
  tombs: rows([20, 42, 64], [-210, 210]),
  stubs: [],
  dais: { x: 0, z: 96, r: 13.5 },
};
