// Where the sunken bastion is open to the lake.

import { cryptHallLayout } from '../../../game/content/instances/halls';
import { sideWallPieces } from '../halls';

const { zMax, wallX } = cryptHallLayout;
const pieces = sideWallPieces(cryptHallLayout, 1);

/** Pairs of pieces of the side walls; the one between them stays, with its banner. */
const FIRST = 1;
const LAST = 14;
const isOpen = (k: number) => k >= FIRST && k <= LAST && (k - FIRST) % 3 < 2;

const { length: piece } = pieces[FIRST];
/** Along both side walls: the z at which the first begins, its length, and how far it is to the next. */
export const SEA_WINDOWS = {
  from: pieces[FIRST].z - piece / 2,
  length: 2 * piece,
  step: 3 * piece,
  middles: pieces.filter((_, k) => isOpen(k) && isOpen(k + 1)).map(({ z }) => z + piece / 2),
  /** Of the walls that are left between them. */
  piers: pieces.filter((_, k) => k > FIRST && k < LAST && !isOpen(k)).map(({ z }) => z),
};
/** Through which its commander let in what spoke to him. From the middle to either side. */
export const SEA_GATE = 16;

export const opensIntoLake = (x: number, y: number, z: number): boolean =>
  Math.abs(x) > wallX - 1
    ? y === 0 && pieces.some((one, k) => isOpen(k) && Math.abs(one.z - z) < 1)
    : z > zMax - 1 && Math.abs(x) < SEA_GATE;
