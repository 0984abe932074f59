// The maze that two teams fight in. It looks the same from both their ends, and has no dead end to be cornered in.

import type { Point } from '../shared/geometry';
import { SeededRandom } from '../shared/random';
import { type Cell, Passages } from './passages';

export interface MazeWall extends Point {
  hw: number;
  hd: number;
}

/** Positions are measured from its middle. */
export interface Maze {
  seed: number;
  cols: number;
  rows: number;
  /** Yards from cell to cell. */
  pitch: number;
  wallHalf: number;
  halfExtent: number;
  walls: MazeWall[];
  shell: MazeWall[];
  openCells: Cell[];
  /** Where the familiars may turn up. */
  teleportCells: Cell[];
  spawnA: (Point & { facing: number })[];
  spawnB: (Point & { facing: number })[];
  devuStartA: Point;
  devuStartB: Point;
  vOpen: boolean[][];
  hOpen: boolean[][];
}

const SIDE = 13; // cells
const CENTRE = 6;
const PITCH = 6.75;
const WALL_HALF = 0.5;
const SHELL_LINE = 44.375;
const HALF_EXTENT = 44.875;

const room = (x0: number, z0: number) => ({ x0, x1: x0 + 2, z0, z1: z0 + 2 });
type Room = ReturnType<typeof room>;
const rooms = { spawnA: room(0, 0), spawnB: room(10, 10), middle: room(5, 5), devuB: room(10, 6), devuA: room(0, 4) };
const inRoom = ({ x0, x1, z0, z1 }: Room, { cx, cz }: Cell) => cx >= x0 && cx <= x1 && cz >= z0 && cz <= z1;

// biome-ignore format: steps
const [ONWARD, ALL_WAYS] = [[[1, 0], [0, 1]], [[-1, 0], [1, 0], [0, -1], [0, 1]]] as const;
// biome-ignore format: the five of a die
const SPAWN_OFFSETS = [[0, 0], [-2, -2], [2, -2], [-2, 2], [2, 2]];

const yardsTo = (index: number) => (index - CENTRE) * PITCH;
const centreOf = ({ x0, x1, z0, z1 }: Room): Point => ({ x: yardsTo((x0 + x1) / 2), z: yardsTo((z0 + z1) / 2) });
const turned = ({ cx, cz }: Cell): Cell => ({ cx: SIDE - 1 - cx, cz: SIDE - 1 - cz });

function spawnsIn(spawnRoom: Room): Maze['spawnA'] {
  const centre = centreOf(spawnRoom);
  return SPAWN_OFFSETS.map(([dx, dz]) => {
    const [x, z] = [centre.x + dx, centre.z + dz];
    return { x, z, facing: Math.atan2(-x, -z) };
  });
}

/** Closed passages side by side along each line between cells are one wall. `z` runs along the line. */
function wallRuns(isOpen: (line: number, along: number) => boolean): MazeWall[] {
  const walls: MazeWall[] = [];
  for (let line = 0; line < SIDE - 1; line++) {
    for (let from = 0, at = 0; at <= SIDE; at++) {
      if (at < SIDE && !isOpen(line, at)) continue;
      const hd = ((at - from) * PITCH) / 2 + WALL_HALF;
      if (at > from) walls.push({ x: yardsTo(line + 0.5), z: yardsTo((from + at - 1) / 2), hw: WALL_HALF, hd });
      from = at + 1;
    }
  }
  return walls;
}

export function generateMaze(seed: number): Maze {
  const random = new SeededRandom(seed);
  const passages = new Passages(SIDE, SIDE);
  const cells = passages.cells();
  const pairs = cells.flatMap((cell) => passages.neighbours(cell, ONWARD).map((next) => [cell, next]));
  const openBoth = (a: Cell, b: Cell) => {
    passages.open(a, b);
    passages.open(turned(a), turned(b));
  };

  passages.carve(random);
  for (const [a, b] of pairs) if (passages.isOpen(a, b)) openBoth(a, b);
  for (const [a, b] of pairs)
    if (Object.values(rooms).some((one) => inRoom(one, a) && inRoom(one, b))) passages.open(a, b);
  for (const cell of cells) {
    const around = passages.neighbours(cell, ALL_WAYS);
    const closed = around.filter((next) => !passages.isOpen(cell, next));
    if (around.length - closed.length <= 1) openBoth(cell, closed[random.int(0, closed.length - 1)]);
  }

  const { vOpen, hOpen } = passages;
  const alongX = wallRuns((line, along) => hOpen[along][line]).map(({ x, z, hw, hd }) => ({
    x: z,
    z: x,
    hw: hd,
    hd: hw,
  }));
  return {
    seed,
    cols: SIDE,
    rows: SIDE,
    pitch: PITCH,
    wallHalf: WALL_HALF,
    halfExtent: HALF_EXTENT,
    walls: [...wallRuns((line, along) => vOpen[line][along]), ...alongX],
    shell: [
      ...[-SHELL_LINE, SHELL_LINE].map((z) => ({ x: 0, z, hw: HALF_EXTENT, hd: WALL_HALF })),
      ...[-SHELL_LINE, SHELL_LINE].map((x) => ({ x, z: 0, hw: WALL_HALF, hd: HALF_EXTENT })),
    ],
    openCells: cells,
    teleportCells: cells.filter((cell) => !inRoom(rooms.spawnA, cell) && !inRoom(rooms.spawnB, cell)),
    spawnA: spawnsIn(rooms.spawnA),
    spawnB: spawnsIn(rooms.spawnB),
    devuStartA: centreOf(rooms.devuA),
    devuStartB: centreOf(rooms.devuB),
    vOpen,
    hOpen,
  };
}
