// The large squares in which ground is drawn, and those of the country beyond them, which is only looked at.

import { hasCustomTopology } from '../activeWorld';
import { worldBounds } from '../builtinWorld';
import type { Bounds } from '../zones/zoneDef';
import { terrainBounds } from './chunk';

export interface Square {
  x0: number;
  z0: number;
  size: number;
}

// Yards.
export const ROOT_SIZE = 256;
const BEYOND_SIZE = 1024;
const SEA_BED = 40;
/** Where the land goes on, its near ground ends far enough away for nobody to see the seam. */
const OPEN_COUNTRY = 256;

/** How far ground is drawn as it is walked on. */
export function groundBounds(): Bounds {
  const own = terrainBounds();
  const margin = hasCustomTopology() ? OPEN_COUNTRY : SEA_BED;
  // A map in the place of the built-in land has no walls: feet may go as far as there. Those farther out have.
  const walked = own.minX < worldBounds.maxX ? worldBounds : own;
  const least = (edge: 'minX' | 'minZ') =>
    ROOT_SIZE * Math.floor(Math.min(own[edge] - margin, walked[edge] - SEA_BED) / ROOT_SIZE);
  const most = (edge: 'maxX' | 'maxZ') =>
    ROOT_SIZE * Math.ceil(Math.max(own[edge] + margin, walked[edge] + SEA_BED) / ROOT_SIZE);
  return { minX: least('minX'), maxX: most('maxX'), minZ: least('minZ'), maxZ: most('maxZ') };
}

export function rootSquares(): Square[] {
  const { minX, maxX, minZ, maxZ } = groundBounds();
  const squares: Square[] = [];
  for (let x0 = minX; x0 < maxX; x0 += ROOT_SIZE)
    for (let z0 = minZ; z0 < maxZ; z0 += ROOT_SIZE) squares.push({ x0, z0, size: ROOT_SIZE });
  return squares;
}

/** All around the land, the larger the farther out. */
export function squaresBeyond(land: Bounds, reach: number): Square[] {
  const squares: Square[] = [];
  const lay = (x0: number, z0: number, size: number): void => {
    const apart = Math.max(land.minX - x0 - size, x0 - land.maxX, land.minZ - z0 - size, z0 - land.maxZ);
    if (apart >= reach) return;
    if (apart >= (size === ROOT_SIZE ? 0 : size / 2)) squares.push({ x0, z0, size });
    else if (size > ROOT_SIZE)
      for (let corner = 0; corner < 4; corner++)
        lay(x0 + ((corner & 1) * size) / 2, z0 + ((corner >> 1) * size) / 2, size / 2);
  };
  const first = (edge: number) => BEYOND_SIZE * Math.floor((edge - reach) / BEYOND_SIZE);
  for (let x0 = first(land.minX); x0 < land.maxX + reach; x0 += BEYOND_SIZE)
    for (let z0 = first(land.minZ); z0 < land.maxZ + reach; z0 += BEYOND_SIZE) lay(x0, z0, BEYOND_SIZE);
  return squares;
}
