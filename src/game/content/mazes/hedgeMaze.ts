// The Great Maze of the Evergarden. Corridors lie on the odd columns and rows of its cells, hedges on the even ones;
// rows count from the north. Bodies, camera, ways and picture all read the one grid.

import type { CollisionShape, Point } from '../shared/geometry';
import { smoothstep } from '../shared/numbers';
import { SeededRandom } from '../shared/random';
import { type Bounds, distanceToBounds } from '../zones/zoneDef';
import { type Cell, Passages, ROUND_ABOUT } from './passages';

export const HEDGE_MAZE = {
  columns: 15,
  rows: 17,
  cell: 9,
  minX: 292.5,
  maxX: 427.5,
  minZ: 940,
  maxZ: 1093,
  thickness: 3,
  height: 4,
  /** The way through an arch. */
  archWidth: 4,
  /** The height of the level ground under it. */
  ground: 3.2,
} as const;
const { columns, rows, cell: CELL, minX, maxZ, thickness, height } = HEDGE_MAZE;

export const FOUNTAIN = { x: 360, z: 1016.5, radius: 3.3, height: 3.8 };
export const FOUNTAIN_STATUES: Point[] = [1008, 1025].flatMap((z) => [350, 370].map((x) => ({ x, z })));
const STATUE = { radius: 0.95, height: 3.6 };

const SEED = 11;
const LOOPS = 3;
const COURT = { column: 7, row: 8 };
/** The two arches, and the cell behind the northern one. */
// biome-ignore format: cells
const OPENINGS = [[7, 16], [10, 0], [10, 1]];
/** Yards from a hedge at which the camera begins to rise. */
const CAMERA_FALLOFF = 3.2;

function plant(): boolean[][] {
  const random = new SeededRandom(SEED);
  const corridors = new Passages((columns - 1) / 2, (rows - 1) / 2);
  // The court opens into six crossings. They are left out of the carving, and get one way in, on the far side.
  const byCourt = ({ cx, cz }: Cell) =>
    Math.abs(2 * cx + 1 - COURT.column) <= 2 && Math.abs(2 * cz + 1 - COURT.row) <= 1;
  const crossings = corridors.cells();
  corridors.carve(random, crossings.filter(byCourt));
  corridors.open({ cx: 3, cz: 2 }, { cx: 3, cz: 3 });
  const pairs = crossings.flatMap((a) => corridors.neighbours(a, ROUND_ABOUT.slice(1, 3)).map((b) => [a, b]));
  for (let loop = 0; loop < LOOPS; loop++) {
    const closed = pairs.filter(([a, b]) => !corridors.isOpen(a, b) && !byCourt(a) && !byCourt(b));
    const [a, b] = closed[random.int(0, closed.length - 1)];
    corridors.open(a, b);
  }

  const inCourt = (column: number, row: number) =>
    Math.abs(column - COURT.column) <= 1 && Math.abs(row - COURT.row) <= 1;
  const hedged = Array.from({ length: columns }, (_, column) =>
    Array.from({ length: rows }, (_, row) => !(column % 2 && row % 2) && !inCourt(column, row)),
  );
  for (const [a, b] of pairs) if (corridors.isOpen(a, b)) hedged[a.cx + b.cx + 1][a.cz + b.cz + 1] = false;
  for (const [column, row] of OPENINGS) hedged[column][row] = false;
  return hedged;
}

const hedged = plant();
const isHedged = (column: number, row: number): boolean => hedged[column]?.[row] ?? false;
const onBorder = (column: number, row: number) =>
  column === 0 || row === 0 || column === columns - 1 || row === rows - 1;

/** `h` is a hedge along x through the middle of the cell, `v` one along z. */
export function hedgeMazeCell(column: number, row: number): { h: boolean; v: boolean } | undefined {
  if (!isHedged(column, row)) return undefined;
  const v = isHedged(column, row - 1) || isHedged(column, row + 1);
  const inOuterRow = row === 0 || row === rows - 1;
  return { h: !v || inOuterRow || isHedged(column - 1, row) || isHedged(column + 1, row), v };
}

const centreOf = (column: number, row: number): Point => ({
  x: minX + (column + 0.5) * CELL,
  z: maxZ - (row + 0.5) * CELL,
});
const columnAt = (x: number) => Math.floor((x - minX) / CELL);
const rowAt = (z: number) => Math.floor((maxZ - z) / CELL);

export interface MazePiece extends Point {
  rot: number;
}

export function hedgeMazePieces(): { walls: MazePiece[]; arches: MazePiece[] } {
  const walls: MazePiece[] = [];
  const arches: MazePiece[] = [];
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const centre = centreOf(column, row);
      const cell = hedgeMazeCell(column, row);
      // Every other piece is turned about, so that the same leaves don't come round at every step.
      const odd = (column + row) % 2 === 1;
      if (cell?.h) walls.push({ ...centre, rot: odd ? Math.PI : 0 });
      if (cell?.v) walls.push({ ...centre, rot: odd ? -Math.PI / 2 : Math.PI / 2 });
      if (!cell && onBorder(column, row))
        arches.push({ ...centre, rot: row === 0 || row === rows - 1 ? 0 : Math.PI / 2 });
    }
  }
  return { walls, arches };
}

/** A stretch of a piece, from `from` to `to` yards along it. */
function footprintOf({ x, z, rot }: MazePiece, from = -CELL / 2, to = CELL / 2): Bounds {
  const half = thickness / 2;
  return Math.abs(Math.cos(rot)) > 0.5
    ? { minX: x + from, maxX: x + to, minZ: z - half, maxZ: z + half }
    : { minX: x - half, maxX: x + half, minZ: z + from, maxZ: z + to };
}

const pieces = hedgeMazePieces();
/** Where hedges touch the ground. */
export const hedgeFootprints: readonly Bounds[] = [
  ...pieces.walls.map((piece) => footprintOf(piece)),
  ...pieces.arches.flatMap((arch) => [
    footprintOf(arch, -CELL / 2, -HEDGE_MAZE.archWidth / 2),
    footprintOf(arch, HEDGE_MAZE.archWidth / 2, CELL / 2),
  ]),
];

/** Of each cell, what stands in it and in the eight around it, arches too. */
const overhead = new Map<number, Bounds[]>();
for (const piece of [...pieces.walls, ...pieces.arches]) {
  for (let n = 0; n < 9; n++) {
    const key = (columnAt(piece.x) + (n % 3)) * 64 + rowAt(piece.z) + Math.floor(n / 3);
    overhead.set(key, [...(overhead.get(key) ?? []), footprintOf(piece)]);
  }
}

export const nearHedgeMaze = (x: number, z: number, margin: number): boolean =>
  x >= minX - margin && x <= HEDGE_MAZE.maxX + margin && z >= HEDGE_MAZE.minZ - margin && z <= maxZ + margin;

/** Yards to the nearest hedge or arch; infinity where that is more than a cell away. */
export function hedgeDistance(x: number, z: number): number {
  let nearest = Infinity;
  if (!nearHedgeMaze(x, z, CELL)) return nearest;
  for (const footprint of overhead.get((columnAt(x) + 1) * 64 + rowAt(z) + 1) ?? [])
    nearest = Math.min(nearest, distanceToBounds(footprint, x, z));
  return nearest;
}

/** How much higher than elsewhere the camera must stay, so as to pass over the hedges and not through them. */
export function hedgeMazeCameraFloor(x: number, z: number): number {
  return height * (1 - smoothstep(0, CAMERA_FALLOFF, hedgeDistance(x, z)));
}

/** None has a top: no jump clears a hedge, and nobody stands on one. */
export function hedgeMazeColliders(): CollisionShape[] {
  const post = ({ x, z }: Point, body: { radius: number; height: number }): CollisionShape => ({
    type: 'circle',
    x,
    z,
    r: body.radius,
    cameraTopY: HEDGE_MAZE.ground + body.height,
  });
  return [
    ...hedgeFootprints.map(({ minX, maxX, minZ, maxZ }): CollisionShape => {
      const [hw, hd] = [(maxX - minX) / 2, (maxZ - minZ) / 2];
      return { type: 'obb', x: minX + hw, z: minZ + hd, hw, hd, rot: 0, cameraTopY: HEDGE_MAZE.ground + height };
    }),
    // One sees over its basin.
    post(FOUNTAIN, { radius: FOUNTAIN.radius, height: 1 }),
    ...FOUNTAIN_STATUES.map((statue) => post(statue, STATUE)),
  ];
}

/**
 * The middles of the cells on the shortest way along the corridors, or none. `reaches` says whether one can walk
 * straight from an end to a cell near it. The ring of cells round the maze counts as a corridor.
 */
export function hedgeMazeRoute(from: Point, to: Point, reaches: (end: Point, cell: Point) => boolean): Point[] {
  const keyOf = (column: number, row: number) => (column + 1) * 64 + row + 1;
  const pointOf = (key: number) => centreOf(Math.floor(key / 64) - 1, (key % 64) - 1);
  const isFree = (column: number, row: number) =>
    column >= -1 &&
    column <= columns &&
    row >= -1 &&
    row <= rows &&
    !isHedged(column, row) &&
    !(column === COURT.column && row === COURT.row);
  const freeNear = (end: Point) =>
    Array.from({ length: 9 }, (_, n) => [columnAt(end.x) + (n % 3) - 1, rowAt(end.z) + Math.floor(n / 3) - 1])
      .filter(([column, row]) => isFree(column, row) && reaches(end, centreOf(column, row)))
      .map(([column, row]) => keyOf(column, row));

  const starts = new Set(freeNear(from));
  // Spreading from the goal, every cell knows its next one.
  const next = new Map<number, number | undefined>(freeNear(to).map((key) => [key, undefined]));
  for (const key of next.keys()) {
    if (starts.has(key)) {
      const way: Point[] = [];
      for (let at: number | undefined = key; at !== undefined; at = next.get(at)) way.push(pointOf(at));
      return way;
    }
    const { x, z } = pointOf(key);
    for (const [dx, dz] of ROUND_ABOUT) {
      const [column, row] = [columnAt(x) + dx, rowAt(z) + dz];
      if (isFree(column, row) && !next.has(keyOf(column, row))) next.set(keyOf(column, row), key);
    }
  }
  return [];
}
