// Biomes drawn over a map by simple shapes. A cell takes the first that holds its centre.
import type { BiomePaint } from '../../../zones/assembly';
import { type BiomeId, biomeList } from '../../../zones/zoneDef';
import type { Kal7MapPlacement } from '../placement';

const CELL = 12; // yards
const UNPAINTED = 255;
const BEYOND = 3; // cells

type Area = Pick<Kal7MapPlacement, 'xMin' | 'xMax' | 'zMin' | 'zMax'>;

type Test = (x: number, z: number) => boolean;

export const ellipse =
  (cx: number, cz: number, rx: number, rz: number): Test =>
  (x, z) =>
    ((x - cx) / rx) ** 2 + ((z - cz) / rz) ** 2 <= 1;

/** Even and odd crossings of a ray toward +x. */
export const polygon =
  (corners: readonly (readonly [x: number, z: number])[]): Test =>
  (x, z) => {
    let inside = false;
    for (const [index, [ax, az]] of corners.entries()) {
      const [bx, bz] = corners.at(index - 1) as readonly [number, number];
      if (az > z !== bz > z && x < ((bx - ax) * (z - az)) / (bz - az) + ax) inside = !inside;
    }
    return inside;
  };

export function biomePaintGrid(
  originX: number,
  originZ: number,
  cols: number,
  rows: number,
  shapes: readonly (readonly [biomeIndex: number, holds: Test])[],
): BiomePaint {
  const ids = Array.from({ length: cols * rows }, (_, cell) => {
    const x = originX + ((cell % cols) + 0.5) * CELL;
    const z = originZ + (Math.floor(cell / cols) + 0.5) * CELL;
    return shapes.find(([, holds]) => holds(x, z))?.[0] ?? UNPAINTED;
  });
  return { cell: CELL, cols, rows, originX, originZ, ids, affectsTerrain: false };
}

/** All of a map in one biome's looks, and half of the way to the next map. */
export function paintedWhole({ xMin, xMax, zMin, zMax }: Area, biome: BiomeId): BiomePaint {
  const [cols, rows] = [xMax - xMin, zMax - zMin].map((side) => Math.ceil(side / CELL) + 2 * BEYOND);
  const from = BEYOND * CELL;
  return biomePaintGrid(xMin - from, zMin - from, cols, rows, [[biomeList.indexOf(biome), () => true]]);
}

function idAt({ cell, cols, rows, originX, originZ, ids }: BiomePaint, x: number, z: number): number {
  const col = Math.floor((x - originX) / cell);
  const row = Math.floor((z - originZ) / cell);
  return col >= 0 && col < cols && row >= 0 && row < rows ? ids[row * cols + col] : UNPAINTED;
}

/** Where several paint, the last one wins. */
export function mergeBiomeGrids(grids: readonly BiomePaint[]): BiomePaint | undefined {
  if (grids.length === 0) return undefined;
  const cell = Math.min(...grids.map((grid) => grid.cell));
  const originX = Math.min(...grids.map((grid) => grid.originX));
  const originZ = Math.min(...grids.map((grid) => grid.originZ));
  const farX = Math.max(...grids.map((grid) => grid.originX + grid.cols * grid.cell));
  const farZ = Math.max(...grids.map((grid) => grid.originZ + grid.rows * grid.cell));
  const cols = Math.ceil((farX - originX) / cell);
  const rows = Math.ceil((farZ - originZ) / cell);
  const ids = new Uint8Array(cols * rows).map((_, index) => {
    const x = originX + ((index % cols) + 0.5) * cell;
    const z = originZ + (Math.floor(index / cols) + 0.5) * cell;
    return grids.reduce((painted, grid) => {
      const id = idAt(grid, x, z);
      return id === UNPAINTED ? painted : id;
    }, UNPAINTED);
  });
  return {
    cell,
    cols,
    rows,
    originX,
    originZ,
    ids,
    affectsTerrain: grids.some((grid) => grid.affectsTerrain !== false),
  };
}
