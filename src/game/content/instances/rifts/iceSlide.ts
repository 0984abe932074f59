// The ice of a floor. Who steps on it slides along a lane until a block stops him or the ice ends.

import type { Point } from '../../shared/geometry';
import { SeededRandom } from '../../shared/random';
import type { Box } from '../rooms';
import type { RiftIceZone } from './riftFloor';

const CELL = 3; // yards
const FEWEST_SLIDES = 3;
const MOST_SLIDES = 6;

export const slideDirections = [
  { x: 1, z: 0 },
  { x: -1, z: 0 },
  { x: 0, z: 1 },
  { x: 0, z: -1 },
] as const satisfies Point[];

/** The lanes of a sheet, by column and row from its corner at small x and z. */
export interface Lanes {
  columns: number;
  rows: number;
  blocked: ReadonlySet<number>;
}

export const lanesOf = ({ x, z, hw, hd, cell, blocks }: RiftIceZone): Lanes => {
  const [columns, rows] = [Math.round((2 * hw) / cell), Math.round((2 * hd) / cell)];
  const cellAt = (at: Point) => {
    const column = Math.floor((at.x - x + hw) / cell);
    const row = Math.floor((at.z - z + hd) / cell);
    return column >= 0 && column < columns && row >= 0 && row < rows ? row * columns + column : -1;
  };
  return { columns, rows, blocked: new Set(blocks.map(cellAt)) };
};

export const OFF_THE_ICE = -1;

/** The sigil lies in the middle of the last row, where only a slide along its own lane comes to rest. */
export const goalOf = ({ columns, rows }: Pick<Lanes, 'columns' | 'rows'>): number =>
  (rows - 1) * columns + (columns - 1) / 2;

/** Where each slide ends, four to a cell in the order of `slideDirections`. */
export function slidesOf(lanes: Lanes): Int16Array {
  const { columns, rows, blocked } = lanes;
  const goal = goalOf(lanes);
  const ends = new Int16Array(columns * rows * 4);
  for (let cell = 0; cell < columns * rows; cell++) {
    for (const [k, { x, z }] of slideDirections.entries()) {
      let end = cell;
      while (end !== OFF_THE_ICE) {
        const column = (end % columns) + x;
        const row = Math.floor(end / columns) + z;
        const leaves = column < 0 || column >= columns || row < 0 || row >= rows;
        // A block stands behind the sigil.
        if (leaves ? end === goal && z > 0 : blocked.has(row * columns + column)) break;
        end = leaves ? OFF_THE_ICE : row * columns + column;
      }
      ends[cell * 4 + k] = end;
    }
  }
  return ends;
}

interface Step {
  slides: number;
  way: Point;
}

/** By cell, how many slides it takes from there to the sigil; none where it can't be reached. */
export function slidesToGoal(lanes: Lanes, ends = slidesOf(lanes)): Map<number, Step> {
  const { columns, rows, blocked } = lanes;
  const known = new Map<number, Step>([[goalOf(lanes), { slides: 0, way: slideDirections[0] }]]);
  for (let slides = 1, found = true; found; slides++) {
    found = false;
    for (let cell = 0; cell < columns * rows; cell++) {
      if (known.has(cell) || blocked.has(cell)) continue;
      const way = slideDirections.find((_, k) => known.get(ends[cell * 4 + k])?.slides === slides - 1);
      if (!way) continue;
      known.set(cell, { slides, way });
      found = true;
    }
  }
  return known;
}

/** Whoever is brought to a halt anywhere, even by a blow, must still come off the ice or to the sigil. */
function everyCellLeads(
  { columns, rows, blocked }: Lanes,
  ends: Int16Array,
  known: ReadonlyMap<number, Step>,
): boolean {
  const free = new Set<number>([OFF_THE_ICE, ...known.keys()]);
  for (let before = -1; before !== free.size; ) {
    before = free.size;
    for (let cell = 0; cell < columns * rows; cell++) {
      if (!blocked.has(cell) && slideDirections.some((_, k) => free.has(ends[cell * 4 + k]))) free.add(cell);
    }
  }
  return free.size - 1 + blocked.size === columns * rows;
}

const isRim = ({ columns, rows }: Lanes, cell: number): boolean => {
  const [column, row] = [cell % columns, Math.floor(cell / columns)];
  return column === 0 || column === columns - 1 || row === 0 || row === rows - 1;
};

/** The fewest slides from any step onto the ice. */
function fewestSlides(lanes: Lanes, known: ReadonlyMap<number, Step>): number {
  const goal = goalOf(lanes);
  let fewest = Infinity;
  for (const [cell, { slides }] of known) if (cell !== goal && isRim(lanes, cell)) fewest = Math.min(fewest, slides);
  return fewest;
}

/** A sheet of so many lanes, whose sigil lies `CELL` / 2 before its far end, in an alcove open to the ice alone. */
export function layIce(seed: number, farZ: number, columns: number, rows: number): RiftIceZone | null {
  const random = new SeededRandom(seed);
  const [hw, hd] = [(columns * CELL) / 2, (rows * CELL) / 2];
  const z = farZ - hd;
  const goal = goalOf({ columns, rows });
  const blockAt = (cell: number): Box => ({
    x: ((cell % columns) + 0.5) * CELL - hw,
    z: z - hd + (Math.floor(cell / columns) + 0.5) * CELL,
    hw: CELL / 2 - 0.1,
    hd: CELL / 2 - 0.1,
  });
  for (let tries = 0; tries < 400; tries++) {
    const blocked = new Set([goal - 1, goal + 1]);
    const count = blocked.size + Math.round(columns * rows * random.range(0.08, 0.22));
    while (blocked.size < count) {
      const cell = random.int(0, columns * rows - 1);
      if (cell !== goal) blocked.add(cell);
    }
    const lanes = { columns, rows, blocked };
    const ends = slidesOf(lanes);
    const known = slidesToGoal(lanes, ends);
    const fewest = fewestSlides(lanes, known);
    if (fewest < FEWEST_SLIDES || fewest > MOST_SLIDES || !everyCellLeads(lanes, ends, known)) continue;
    const back: Box = { x: 0, z: farZ + 0.6, hw: CELL / 2 + 0.1, hd: 0.6 };
    return { x: 0, z, hw, hd, cell: CELL, blocks: [...[...blocked].map(blockAt), back] };
  }
  return null;
}

/** Lane widths that fit between two walls, beside a way round the ice. */
export function iceColumns(room: number): number {
  const columns = Math.floor((2 * room) / CELL);
  return Math.min(9, columns - (columns % 2 === 0 ? 1 : 0));
}
export const ICE_CELL = CELL;

export function isOnIce(zone: RiftIceZone, { x, z }: Point): boolean {
  return Math.abs(x - zone.x) < zone.hw && Math.abs(z - zone.z) < zone.hd;
}

/** The middle of the lane that a coordinate lies in. */
export function laneMiddle(zone: RiftIceZone, axis: 'x' | 'z', at: number): number {
  const corner = axis === 'x' ? zone.x - zone.hw : zone.z - zone.hd;
  return corner + (Math.floor((at - corner) / zone.cell) + 0.5) * zone.cell;
}
