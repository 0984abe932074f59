// The maze in which two teams guard their familiars: kit walls on a rug under an evening sky, each half in its own
// team's colours.

import { CircleGeometry, Color, type Material, Mesh, type Object3D, PlaneGeometry } from 'three';
import { devuMaze, MAZE_WALL_HEIGHT, mazePoint } from '../../../game/content/contests/devuMaze';
import type { Maze, MazeWall } from '../../../game/content/mazes/generateMaze';
import type { Cell } from '../../../game/content/mazes/passages';
import type { Point } from '../../../game/content/shared/geometry';
import { FULL_TURN, lerp } from '../../../game/content/shared/numbers';
import { createWorldMaterial } from '../../assets/materials';
import { loadDressingModels } from '../../dressing/dressingModels';
import { instancePlants } from '../../dressing/plantTemplates';
import { sharedMaterial } from '../../dressing/propAssets';
import type { PropPlacement } from '../../dressing/zoneFeature';
import { drawAt, wallKind } from '../dressings';
import { CELL, piecesOf } from '../halls';
import { type Finish, UNDIMMED } from '../kitPlacements';
import { loadPack } from '../moulds';
import { paintFloor } from '../paintedFloor';
import type { Works } from '../works';
import { rugShader } from './rugFloor';

const QUARTER = Math.PI / 2;
/** The first team starts where x and z are low, the other in the far corner. */
const teamAt = ({ x, z }: Point): 0 | 1 => (x + z < 0 ? 0 : 1);
const BANNERS = [
  ['banner_red', 'banner_triple_red'],
  ['banner_blue', 'banner_triple_blue'],
];
const TEAM_LIGHTS = [0xff5a3c, 0x4c9cff];
/** Two kit walls back to back are as thick as what stops a body. */
const FACE_SCALE = 1.06;
const WALL_PIECE = 4.4; // yards, about
const TORCH = { height: 2.05, scale: 1.15, out: 0.42 };

const TREES = ['oak_2', 'pine_1', 'pine_3', 'twisted_2'].map((name) => `/models/foliage/${name}.glb`);
const CROWNS = [0x5c6b52, 0x4c5f58, 0x6a6c50, 0x58586a];

export async function furnishMaze(works: Works): Promise<void> {
  await Promise.all([loadDressingModels(TREES), loadPack('devuMaze')]);
  const maze = devuMaze();
  for (const wall of [...maze.walls, ...maze.shell]) raiseWall(works, wall);
  for (const cell of maze.openCells) lightCrossing(works, cell);
  for (const [team, start] of [maze.devuStartA, maze.devuStartB].entries()) makeBed(works, start, team);
  for (const [team, spawns] of [maze.spawnA, maze.spawnB].entries())
    works.fires.addTorchGlow(spawns[0].x, spawns[0].z, TEAM_LIGHTS[team], 0.08, 0.9);
  for (const side of [-1, 1]) crouch(works, side, maze.halfExtent);
  works.group.add(rug(maze), clearing(), ...treesAbout(maze.halfExtent, works.lowGfx));
}

/** Two familiars play with the maze, one from behind either team, and stare each other down across it. */
const CAT = { size: 3.1, away: 75, up: 1.5, paws: 16, tail: 12 };
const FURS = [new Color(0xffffff), new Color(0.66, 0.84, 1.3)];

function crouch({ cast }: Works, side: number, half: number): void {
  const tint = FURS[side < 0 ? 0 : 1];
  // Each side looks along the diagonal, to the other.
  const yaw = side < 0 ? QUARTER / 2 : -1.5 * QUARTER;
  // Whoever is chased into a corner still sees himself.
  const finish: Finish = { tint, overhead: true, floor: 0, runOut: UNDIMMED };
  const at = (ahead: number, aside: number) => {
    const [sin, cos] = [Math.sin(yaw), Math.cos(yaw)];
    return [ahead * sin + aside * cos, ahead * cos - aside * sin] as const;
  };
  const [x, z] = at(-CAT.away, 0);
  cast.add('great_head', x, CAT.up, z, yaw, CAT.size, finish);
  const [tailX, tailZ] = at(-CAT.away - 22, CAT.tail);
  cast.add('great_tail', tailX, -1, tailZ, yaw, CAT.size, finish);
  // Its paws lie on the outer walls, on either side of the corner.
  for (const [px, pz, turn] of [
    [side * half, side * (half - CAT.paws), -side * QUARTER],
    [side * (half - CAT.paws), side * half, side < 0 ? 0 : Math.PI],
  ])
    cast.add('great_paw', px, MAZE_WALL_HEIGHT - 0.5, pz, turn, 2.5, finish);
}

/** Both faces, and the two ends. */
function raiseWall({ cast, dressing, wallTint }: Works, { x, z, hw, hd }: MazeWall): void {
  const alongX = hw > hd;
  const half = Math.max(hw, hd);
  const ends: [Point, Point] = alongX
    ? [
        { x: x - half, z },
        { x: x + half, z },
      ]
    : [
        { x, z: z + half },
        { x, z: z - half },
      ];
  const finish = { tint: wallTint };
  for (const run of [
    { from: ends[0], to: ends[1] },
    { from: ends[1], to: ends[0] },
  ]) {
    for (const [k, piece] of piecesOf(run, WALL_PIECE).entries()) {
      const draw = drawAt(piece.x * 13.7 + piece.yaw, piece.z);
      const kind = wallKind(dressing, draw);
      cast.add(kind, piece.x, 0, piece.z, piece.yaw, [piece.length / CELL, 1, FACE_SCALE], finish);
      if (k % 3 !== 1 || kind !== 'wall') continue;
      const banners = BANNERS[teamAt(piece)];
      cast.add(banners[draw < 0.4 ? 1 : 0], piece.x, 0, piece.z, piece.yaw, [0.95, 0.95, 1]);
    }
  }
}

const WAYS = [
  { dx: 1, dz: 0 },
  { dx: -1, dz: 0 },
  { dx: 0, dz: 1 },
  { dx: 0, dz: -1 },
];

function isOpen({ cx, cz }: Cell, { dx, dz }: (typeof WAYS)[number]): boolean {
  const { cols, rows, vOpen, hOpen } = devuMaze();
  if (cx + dx < 0 || cx + dx >= cols || cz + dz < 0 || cz + dz >= rows) return false;
  return dx !== 0 ? vOpen[Math.min(cx, cx + dx)][cz] : hOpen[cx][Math.min(cz, cz + dz)];
}

/** On the one wall that a crossing of three ways has; every second one, for they stand close. */
function lightCrossing({ cast, fires, torch }: Works, cell: Cell): void {
  const closed = WAYS.filter((way) => !isOpen(cell, way));
  if (closed.length !== 1 || (cell.cx + cell.cz) % 2) return;
  const [{ dx, dz }] = closed;
  const middle = mazePoint(cell);
  const reach = devuMaze().pitch / 2 - TORCH.out;
  const [x, z] = [middle.x + dx * reach, middle.z + dz * reach];
  const yaw = dx !== 0 ? -dx * QUARTER : dz > 0 ? Math.PI : 0;
  cast.add('torch_mounted', x, TORCH.height, z, yaw, TORCH.scale);
  const [flameX, flameZ] = [x - 0.45 * TORCH.scale * dx, z - 0.45 * TORCH.scale * dz];
  fires.flame(flameX, TORCH.height + 0.66 * TORCH.scale, flameZ, 0.6, torch);
  fires.light(flameX - 0.3 * dx, TORCH.height + 1.6, flameZ - 0.3 * dz, torch.light, 34, 12);
  fires.addTorchGlow(flameX, flameZ, torch.light, 0.07, 0.6);
}

/** Where each familiar is found at first: straw, and something to sharpen claws on. */
function makeBed({ cast, fires }: Works, { x, z }: Point, team: number): void {
  cast.add('prison_bed', x + 0.1, 0.02, z - 0.1, 0.4, [1.3, 0.7, 0.7]);
  cast.add('keg', x + 1.9, 0, z + 1.7, 1, 0.8);
  fires.addTorchGlow(x, z, TEAM_LIGHTS[team], 0.09, 0.8);
}

const rugMaterial = (pitch: number): Material =>
  sharedMaterial('interior:floor:rug', (name) =>
    paintFloor(Object.assign(createWorldMaterial({ roughness: 1 }), { name }), 'rug', { shader: rugShader(pitch) }),
  );

function rug({ halfExtent, pitch }: Maze): Mesh {
  const sheet = new PlaneGeometry(2 * halfExtent, 2 * halfExtent, 10, 10).rotateX(-QUARTER).translate(0, 0.01, 0);
  return Object.assign(new Mesh(sheet, rugMaterial(pitch)), { receiveShadow: true });
}

/** The ground about the walls, as far as the air lets one see. */
function clearing(): Mesh {
  const ground = new CircleGeometry(230, 48).rotateX(-QUARTER).translate(0, -0.4, 0);
  return new Mesh(ground, createWorldMaterial({ color: 0x3c4a3c, roughness: 1 }));
}

/** Over the walls one sees the edge of a wood, and then the sky. */
function treesAbout(half: number, lowGfx: boolean): Object3D[] {
  const groups: PropPlacement[][] = TREES.map(() => []);
  const count = lowGfx ? 44 : 90;
  for (let k = 0; k < count; k++) {
    const turn = (k / count) * FULL_TURN;
    // Along a square with round corners.
    const out = (half + lerp(7, 24, drawAt(k, 1))) / Math.max(Math.abs(Math.sin(turn)), Math.abs(Math.cos(turn)), 0.8);
    // None before the familiars.
    if (Math.abs(Math.sin(turn - QUARTER / 2)) < 0.42) continue;
    const species = Math.floor(drawAt(k, 2) * TREES.length);
    groups[species].push({
      x: out * Math.sin(turn),
      y: -0.4,
      z: out * Math.cos(turn),
      rot: drawAt(k, 3) * FULL_TURN,
      s: lerp(1.2, 1.9, drawAt(k, 4)),
      tint: CROWNS[species],
    });
  }
  return TREES.flatMap((url, k) => instancePlants(url, groups[k], { wind: true })).map((mesh) =>
    Object.assign(mesh, { castShadow: false }),
  );
}
