// Whatever lies on the ground is a cloth: each of its corners is at the land's height plus a lift.

import type { Point } from '../../../game/content/shared/geometry';
import { clamp, lerp } from '../../../game/content/shared/numbers';
import { drapedHeight } from '../../../game/content/terrain/height';
import { currentWaterLevel } from '../../../game/content/terrain/water';
import { landingHeight, supportHeight } from '../../../game/sim/movement/ground';
import type { GroundAt } from '../host';
import type { ShapeBatch } from './shapeBatch';

const CELL_YARDS = 1.2;
const MOST_CELLS = 32;
export const GROUND_LIFT = 0.1; // yards
/** Clears the bumps between two corners and the roots of the grass. */
export const GROUND_PULL = 0.45; // yards
const SECTOR_CELLS = 24;
/** Yards over the land from which on one may stand on a deck, a crate or a roof. */
const OFF_THE_LAND = 0.25;
const FOOT_SLACK = 0.1; // yards

/** The land of a world, or the water over it, or what spans the water. */
export const groundOf =
  (seed: number): GroundAt =>
  (x, z, level, under) => {
    if (level !== undefined) return Math.max(drapedHeight(x, z, seed, level), currentWaterLevel());
    const floor = under === undefined ? landingHeight(seed, x, z) : supportHeight(seed, x, z, under);
    return Math.max(floor, currentWaterLevel());
  };

/** The height of planks under the middle of an area, which then lies level; nothing of it hangs down beside them. */
const deckAt = (groundAt: GroundAt, x: number, z: number, floor: number): number =>
  floor - groundAt(x, z, floor) > OFF_THE_LAND ? floor : -Infinity;

/** A square around a disc. It asks for the ground's heights only when it is moved. */
export class Cloth {
  x = Number.NaN;
  z = 0;
  radius = 0;
  /** Of the ground in its middle. */
  level = 0;
  private from = -Infinity;
  private cells = 1;
  private readonly heights = new Float32Array((MOST_CELLS + 1) ** 2);

  constructor(private readonly groundAt: GroundAt) {}

  /** `from` is the height of what leaves it: on a bridge it lies on the planks, and not in the river. */
  lay(x: number, z: number, radius: number, from = -Infinity): this {
    if (x === this.x && z === this.z && radius === this.radius && from === this.from) return this;
    this.x = x;
    this.z = z;
    this.radius = radius;
    this.from = from;
    const cells = clamp(Math.ceil((2 * radius) / CELL_YARDS), 3, MOST_CELLS);
    this.cells = cells;
    const land = this.groundAt(x, z);
    const floor = from - land > OFF_THE_LAND ? this.groundAt(x, z, undefined, from + FOOT_SLACK) : land;
    const deck = deckAt(this.groundAt, x, z, floor);
    this.level = floor;
    for (let row = 0, corner = 0; row <= cells; row++) {
      for (let column = 0; column <= cells; column++) {
        const cornerX = x + radius * ((2 * column) / cells - 1);
        const cornerZ = z + radius * ((2 * row) / cells - 1);
        this.heights[corner++] = Math.max(this.groundAt(cornerX, cornerZ, floor), deck);
      }
    }
    return this;
  }

  /** Of the land under a point of it, without asking the terrain. */
  heightAt(x: number, z: number): number {
    const { cells, radius, heights } = this;
    const column = clamp((0.5 * cells * (x - this.x + radius)) / radius, 0, cells);
    const row = clamp((0.5 * cells * (z - this.z + radius)) / radius, 0, cells);
    const west = Math.min(Math.floor(column), cells - 1);
    const corner = Math.min(Math.floor(row), cells - 1) * (cells + 1) + west;
    const next = corner + cells + 1;
    const across = column - west;
    return lerp(
      lerp(heights[corner], heights[corner + 1], across),
      lerp(heights[next], heights[next + 1], across),
      row - Math.floor(corner / (cells + 1)),
    );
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

const CLOTHS = 64;

/** What lies where it lay a frame ago finds its cloth again, with the heights in it. */
export class ClothPress {
  private readonly cloths: Cloth[];
  private readonly usedAt = new Float64Array(CLOTHS);
  private uses = 0;

  constructor(groundAt: GroundAt) {
    this.cloths = Array.from({ length: CLOTHS }, () => new Cloth(groundAt));
  }

  /** To be drawn at once. */
  lay(x: number, z: number, radius: number, from?: number): Cloth {
    const { cloths, usedAt } = this;
    let best = 0;
    for (let k = 0; k < CLOTHS; k++) {
      const found = cloths[k].x === x && cloths[k].z === z && cloths[k].radius === radius;
      if (found || usedAt[k] < usedAt[best]) best = k;
      if (found) break;
    }
    usedAt[best] = ++this.uses;
    return cloths[best].lay(x, z, radius, from);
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
  const deck = deckAt(groundAt, sector.x, sector.z, level);
  for (let band = 0; band <= bands; band++) {
    const reach = lerp(inner, outer, band / bands);
    for (let cell = 0; cell <= SECTOR_CELLS; cell++) {
      const across = (2 * cell) / SECTOR_CELLS - 1;
      const angle = sector.facing + (across * sector.arc * Math.PI) / 360;
      const x = sector.x + reach * Math.sin(angle);
      const z = sector.z + reach * Math.cos(angle);
      batch.vertex(x, Math.max(groundAt(x, z, level), deck) + lift, z, across, (2 * band) / bands - 1);
    }
  }
}
