// Behind the walls of the royal crypt stand its kings, one between each two ribs of the vault, and the largest at the end.

import { cryptHallLayout } from '../../../game/content/instances/halls';
import { sideWallPieces } from '../halls';

const { wallX, zMax } = cryptHallLayout;

export const SIDE_CHAMBERS = sideWallPieces(cryptHallLayout, 1).filter((_, k) => k >= 2 && k % 2 === 0 && k < 16);
/** From the middle of the far wall to either side. */
export const LAST_CHAMBER = 8;

export const opensIntoChamber = (x: number, _y: number, z: number): boolean =>
  Math.abs(x) > wallX - 1
    ? SIDE_CHAMBERS.some((piece) => Math.abs(piece.z - z) < 1)
    : z > zMax - 1 && Math.abs(x) < LAST_CHAMBER;
