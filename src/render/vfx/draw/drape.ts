// Whatever lies on the ground is a cloth: each of its corners is at the land's height plus a lift.

import type { Point } from '../../../game/content/shared/geometry';
import { clamp, lerp } from '../../../game/content/shared/numbers';
import { drapedHeight, groundHeight } from '../../../game/content/terrain/height';
import { currentWaterLevel } from '../../../game/content/terrain/water';
import type { GroundAt } from '../host';
import type { ShapeBatch } from './shapeBatch';

const CELL_YARDS = 1.2;
const MOST_CELLS = 16;
export const GROUND_LIFT = 0.1; // yards
/** Clears the bumps between two corners and the roots of the grass. */
export const GROUND_PULL = 0.45; // yards
const SECTOR_CELLS = 24;

/** The land of a world, or the water over it. */
export const groundOf =
  (seed: number): GroundAt =>
  (x, z, level) =>
    Math.max(level === undefined ? groundHeight(x, z, seed) : drapedHeight(x, z, seed, level), currentWaterLevel());

/** A square around a disc. It asks for the ground's heights only when it is moved. */
export class Cloth {
  x = Number.NaN;
  z = 0;
  radius = 0;
  private cells = 1;
  private readonly heights = new Float32Array((MOST_CELLS + 1) ** 2);

  constructor(private readonly groundAt: GroundAt) {}

  lay(x: number, z: number, radius: number): this {
    if (x === this.x && z === this.z && radius === this.radius) return this;
    this.x = x;
    this.z = z;
    this.radius = radius;
    const cells = clamp(Math.ceil((2 * radius) / CELL_YARDS), 3, MOST_CELLS);
    this.cells = cells;
    const level = this.groundAt(x, z);
    for (let row = 0, corner = 0; row <= cells; row++) {
      for (let column = 0; column <= cells; column++) {
        this.heights[corner++] = this.groundAt(
          x + radius * ((2 * column) / cells - 1),
          z + radius * ((2 * row) / cells - 1),
          level,
        );
      }
    }
    return this;
  }

  /** With the batch's present brush, its picture turned by `spin`. */
  draw<Picture extends string>(batch: ShapeBatch<Picture>, spin = 0): void {
    const { x, z, radius, cells, heights } = this;
    if (!batch.grid(cells, cells, GROUND_PULL)) return;
    const cos = Math.cos(spin);
    const sin = Math.sin(spin);
    for (let row = 0, corner = 0; row <= cells; row++) {
      for (let column = 0; column <= cells; column++) {
        const u = (2 * column) / cells - 1;
        const v = (2 * row) / cells - 1;
        batch.vertex(
          x + radius * u,
          heights[corner++] + GROUND_LIFT,
          z + radius * v,
          u * cos - v * sin,
          u * sin + v * cos,
        );
      }
    }
  }
}

export interface Sector extends Point {
  facing: number;
  /** The whole opening, in degrees. */
  arc: number;
}

export function drapeSector(
  batch: ShapeBatch,
  groundAt: GroundAt,
  sector: Sector,
  inner: number,
  outer: number,
  lift = GROUND_LIFT,
): void {
  const bands = clamp(Math.ceil((outer - inner) / CELL_YARDS), 1, MOST_CELLS);
  if (!batch.grid(SECTOR_CELLS, bands, GROUND_PULL)) return;
  const level = groundAt(sector.x, sector.z);
  for (let band = 0; band <= bands; band++) {
    const reach = lerp(inner, outer, band / bands);
    for (let cell = 0; cell <= SECTOR_CELLS; cell++) {
      const across = (2 * cell) / SECTOR_CELLS - 1;
      const angle = sector.facing + (across * sector.arc * Math.PI) / 360;
      const x = sector.x + reach * Math.sin(angle);
      const z = sector.z + reach * Math.cos(angle);
      batch.vertex(x, groundAt(x, z, level) + lift, z, across, (2 * band) / bands - 1);
    }
  }
}
