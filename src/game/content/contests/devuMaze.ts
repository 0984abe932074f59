// The maze of Protect Devu: one and the same for every match, so that players learn their way.
import type { Interior, InteriorSite } from '../instances/interiors';
import type { HallLayout } from '../instances/rooms';
import { instanceOrigin } from '../instances/space';
import { generateMaze, type Maze } from '../mazes/generateMaze';
import type { Cell } from '../mazes/passages';
import type { CollisionShape, Point } from '../shared/geometry';

export const DEVU_SLOTS = 8;
const SEED = 4107;
export const MAZE_WALL_HEIGHT = 4; // yards

export const devuOrigin = (slot: number): Point => instanceOrigin('fixedLayout', 0, slot);

let maze: Maze | undefined;
export function devuMaze(): Maze {
  maze ??= generateMaze(SEED);
  return maze;
}

/** The middle of a cell, from the maze's own. */
export function mazePoint({ cx, cz }: Cell): Point {
  const { cols, rows, pitch } = devuMaze();
  return { x: (cx - (cols - 1) / 2) * pitch, z: (cz - (rows - 1) / 2) * pitch };
}

function makeInterior(): Interior {
  const { shell, walls, halfExtent: half } = devuMaze();
  // Only its closed edge: the maze draws its own walls.
  const layout: HallLayout = {
    zMin: -half,
    zMax: half,
    sideWallZ: 0,
    sideWallHd: half,
    wallX: half,
    endWallHw: half,
    stubs: [],
    pillars: [],
    tombs: [],
    dais: { x: 0, z: 0, r: 0 },
  };
  const colliders = [...shell, ...walls].map(
    (wall): CollisionShape => ({ type: 'obb', ...wall, rot: 0, cameraTopY: MAZE_WALL_HEIGHT }),
  );
  return { key: 'devu_maze', kind: 'devuMaze', layout, colliders, floorAt: () => 0 };
}

let sites: InteriorSite[] | undefined;
function makeSites(): InteriorSite[] {
  const interior = makeInterior();
  const reach = devuMaze().halfExtent + 1;
  const extent = { minX: -reach, maxX: reach, minZ: -reach, maxZ: reach };
  return Array.from({ length: DEVU_SLOTS }, (_, slot) => ({ origin: devuOrigin(slot), interior, extent }));
}

/** By the slot whose part of space it is. */
export function devuSiteNear(z: number): InteriorSite | undefined {
  sites ??= makeSites();
  return sites[Math.round(z / (devuOrigin(1).z - devuOrigin(0).z))];
}
