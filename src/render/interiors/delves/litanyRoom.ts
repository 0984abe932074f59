// A flooded room: dark ground that goes down into two depths of blackwater, and islands of pale stone, each with a
// candle on it, which is how one knows them from afar.

import { Color } from 'three';
import { ISLAND_TOP, litanyFloorAt } from '../../../game/content/instances/delves/litanyFloor';
import {
  type LitanyDressing,
  type LitanyRoomLayout,
  litanyRoomDressing,
  litanyRoomFrame,
} from '../../../game/content/instances/delves/litanyRooms';
import type { Box } from '../../../game/content/instances/rooms';
import type { MarshPropKind } from '../../../game/content/instances/variants';
import type { Point } from '../../../game/content/shared/geometry';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { drawAt, floorQuadKind, pick, type Shares } from '../dressings';
import { addPillarTorch, CELL, insideOf, piecesOf, placeWalls, WALL_SCALE } from '../halls';
import type { Mould } from '../moulds';
import { STOREY } from '../storeys';
import type { Works } from '../works';
import { buildMarshPools } from './blackwater';
import { choirPlanOf, headroomAt } from './choirPlan';
import { raiseChoir, shaftLights } from './drownedChoir';
import { buildMotes } from './motes';
import { inlayScore, raiseOrgan, strewHymns } from './organ';

/** Yards to a square of the ground. */
const GRAIN = 0.5;
const TILE = 2;
const QUARTER = Math.PI / 2;

const mud = new Color(0x5a5f4c);
const silt = new Color(0x10160f);
const paleStone = new Color(0xf4ecd6);
const wetStone = new Color(0x9aa68e);
const mossyStone = new Color(0xc9d2ae);
const kerb = new Color(0xb9b29c);
const moss = new Color(0x55703a);
const shade = new Color();

export interface Sheet {
  grain: number;
  columns: number;
  rows: number;
  x: number;
  z: number;
  /** Of each corner of its grid, row by row. */
  heights: Float32Array;
}

function levelGround(room: LitanyRoomLayout): Sheet {
  const { points } = room.walkable[0];
  const xs = points.map(({ x }) => x);
  const zs = points.map(({ z }) => z);
  const x = Math.floor(Math.min(...xs)) - 2;
  const z = Math.floor(Math.min(...zs)) - 2;
  const columns = Math.ceil((Math.max(...xs) + 2 - x) / GRAIN);
  const rows = Math.ceil((Math.max(...zs) + 2 - z) / GRAIN);
  const heights = new Float32Array((columns + 1) * (rows + 1));
  for (let row = 0, k = 0; row <= rows; row++)
    for (let column = 0; column <= columns; column++, k++)
      heights[k] = litanyFloorAt(room, x + column * GRAIN, z + row * GRAIN);
  return { grain: GRAIN, columns, rows, x, z, heights };
}

/** All of the ground in one piece; where it is level and dry the flags cover it. */
function groundOf({ columns, rows, x, z, heights }: Sheet): Mould {
  const across = columns + 1;
  const count = heights.length;
  const positions = new Float32Array(3 * count);
  const normals = new Float32Array(3 * count);
  const colours = new Float32Array(3 * count);
  const indices: number[] = [];
  const heightAt = (column: number, row: number) =>
    heights[Math.min(rows, Math.max(0, row)) * across + Math.min(columns, Math.max(0, column))];
  for (let row = 0, k = 0; row <= rows; row++)
    for (let column = 0; column <= columns; column++, k++) {
      const [px, pz] = [x + column * GRAIN, z + row * GRAIN];
      const height = heights[k];
      // Under the flags; and no ground is smooth.
      positions[3 * k] = px;
      positions[3 * k + 1] = height - 0.06 + 0.05 * (drawAt(px, pz) - 0.5);
      positions[3 * k + 2] = pz;
      const slopeX = (heightAt(column - 1, row) - heightAt(column + 1, row)) / (2 * GRAIN);
      const slopeZ = (heightAt(column, row - 1) - heightAt(column, row + 1)) / (2 * GRAIN);
      const length = Math.hypot(slopeX, 1, slopeZ);
      normals[3 * k] = slopeX / length;
      normals[3 * k + 1] = 1 / length;
      normals[3 * k + 2] = slopeZ / length;
      shade
        .copy(mud)
        .lerp(silt, Math.min(1, Math.max(0, -1.6 * height)))
        .multiplyScalar(0.8 + 0.4 * drawAt(pz * 1.7, px * 1.3));
      shade.toArray(colours, 3 * k);
      if (row === rows || column === columns) continue;
      const far = k + across;
      indices.push(k, far, k + 1, k + 1, far, far + 1);
    }
  return { stuff: 'stone', burns: false, positions, normals, colours, indices };
}

const isFlat = (room: LitanyRoomLayout, x: number, z: number): boolean =>
  [-0.9, 0, 0.9].every((dx) => [-0.9, 0, 0.9].every((dz) => Math.abs(litanyFloorAt(room, x + dx, z + dz)) < 0.02));

function placeFlags({ cast, dressing }: Works, room: LitanyRoomLayout, { x, z, columns, rows }: Sheet): void {
  const { points } = room.walkable[0];
  const finish = { tint: wetStone, shell: true };
  for (let fz = z + TILE / 2; fz < z + rows * GRAIN; fz += TILE)
    for (let fx = x + TILE / 2; fx < x + columns * GRAIN; fx += TILE) {
      // Some are missing, and what is left leads from island to island.
      if (drawAt(fx * 0.7, fz * 1.1) < 0.16 || !insideOf(points, fx, fz) || !isFlat(room, fx, fz)) continue;
      const turn = Math.floor(drawAt(fz, fx) * 4) * QUARTER;
      cast.add(floorQuadKind(dressing, drawAt(fx, fz)), fx, -0.02 - 0.03 * drawAt(fz, fx), fz, turn, 1, finish);
    }
}

const ISLAND_FLAGS: Shares = [
  ['floor_tile_small', 60],
  ['floor_tile_small_decorated', 16],
  ['floor_tile_small_weeds_A', 9],
  ['floor_tile_small_weeds_B', 9],
  ['floor_tile_small_broken_A', 6],
];

/** Flags from edge to edge, a kerb about them, and a candle on a corner. */
function placeIsland({ cast, fires }: Works, { x, z, hw, hd }: Box): void {
  const [columns, rows] = [Math.max(1, Math.round(hw)), Math.max(1, Math.round(hd))];
  const [width, depth] = [(2 * hw) / columns, (2 * hd) / rows];
  for (let i = 0; i < columns; i++)
    for (let j = 0; j < rows; j++) {
      const [px, pz] = [x - hw + (i + 0.5) * width, z - hd + (j + 0.5) * depth];
      const tint = drawAt(pz, px) < 0.25 ? mossyStone : paleStone;
      cast.add(pick(ISLAND_FLAGS, drawAt(px, pz)), px, ISLAND_TOP, pz, 0, [width / TILE, 1, depth / TILE], {
        tint,
        shell: true,
        floor: ISLAND_TOP,
      });
    }
  for (const side of [-1, 1]) {
    for (let k = 0; k < columns; k++)
      placeKerb(cast, { x: x - hw + (k + 0.5) * width, z: z + side * hd, hw: width / 2 - 0.03, hd: 0.24 });
    for (let k = 0; k < rows; k++)
      placeKerb(cast, { x: x + side * hw, z: z - hd + (k + 0.5) * depth, hw: 0.24, hd: depth / 2 - 0.03 });
  }
  const side = drawAt(x, z) < 0.5 ? -1 : 1;
  const [cx, cz] = [x + side * (hw - 0.6), z + hd - 0.6];
  cast.add('candle_triple', cx, ISLAND_TOP, cz, drawAt(z, x) * 6, 1.6);
  fires.light(cx, 1.4, cz, 0xffc070, 18, 9, 0.8);
  fires.addTorchGlow(x, z, 0xffb860, ISLAND_TOP + 0.05, Math.min(1.1, (hw + hd) / 9));
}

/** One stone of it. Some have sunk, some have gone. */
function placeKerb(cast: Works['cast'], { x, z, hw, hd }: Box): void {
  const draw = drawAt(1.3 * x, 0.7 * z);
  if (draw < 0.07) return;
  const [top, foot] = [ISLAND_TOP - 0.01 + 0.07 * draw, -1.1];
  const [dx, dz] = [0.12 * (drawAt(z, x) - 0.5), 0.12 * (draw - 0.5)];
  const corner = (u: number, v: number, y: number) => [x + dx + u * hw, y, z + dz + v * hd] as const;
  shade
    .copy(kerb)
    .lerp(moss, 0.5 * drawAt(2 * z, x) ** 2)
    .multiplyScalar(0.8 + 0.35 * draw);
  cast.face([corner(-1, 1, top), corner(1, 1, top), corner(1, -1, top), corner(-1, -1, top)], shade);
  shade.multiplyScalar(0.6);
  for (const [u0, v0, u1, v1] of [
    [-1, 1, 1, 1],
    [1, 1, 1, -1],
    [1, -1, -1, -1],
    [-1, -1, -1, 1],
  ])
    cast.face([corner(u0, v0, foot), corner(u1, v1, foot), corner(u1, v1, top), corner(u0, v0, top)], shade);
}

/** Reeds and stones at the water's edge. */
function overgrowShores({ cast }: Works, room: LitanyRoomLayout): void {
  const { points } = room.walkable[0];
  for (const pool of room.hazards) {
    const { rx = pool.r, rz = pool.r } = pool;
    const count = Math.round((FULL_TURN * Math.min(rx, rz)) / 2.1);
    for (let k = 0; k < count; k++) {
      const turn = ((k + 0.6 * drawAt(pool.x + k, pool.z)) / count) * FULL_TURN;
      const [x, z] = [pool.x + 0.98 * rx * Math.sin(turn), pool.z + 0.98 * rz * Math.cos(turn)];
      const draw = drawAt(x, z);
      const floor = litanyFloorAt(room, x, z);
      if (draw < 0.45 || floor > 0.01 || floor < -0.2 || !insideOf(points, x, z)) continue;
      if (draw < 0.86) cast.add('reed_cluster', x, floor, z, 9 * draw, 0.6 + 0.7 * drawAt(z, x));
      else cast.add('rubble_half', x, floor - 0.1, z, 20 * draw, 0.5);
    }
  }
}

/** Roots and rubble where the marsh has come through. */
function dressCorridorWalls({ cast }: Works, room: LitanyRoomLayout): void {
  const { points } = room.walkable[0];
  for (const [k, from] of points.entries()) {
    const to = points[(k + 1) % points.length];
    for (const { x, z, yaw } of piecesOf({ from, to }, 5)) {
      const draw = drawAt(x * 1.9, z);
      if (draw < 0.4) continue;
      // Its front is toward the room, whichever way the outline runs.
      const inward = insideOf(points, x + 0.8 * Math.sin(yaw), z + 0.8 * Math.cos(yaw)) ? 1 : -1;
      const [px, pz] = [x + 1.5 * inward * Math.sin(yaw), z + 1.5 * inward * Math.cos(yaw)];
      const kind = draw < 0.72 ? 'root_wall' : draw < 0.88 ? 'reed_cluster' : 'rubble_half';
      const turn = yaw + (inward > 0 ? 0 : Math.PI) - (kind === 'rubble_half' ? QUARTER : 0);
      cast.add(kind, px, litanyFloorAt(room, px, pz), pz, turn, 1 + 0.9 * drawAt(z, x * 1.9));
    }
  }
}

/** What some of the marsh's things glow with: height, strength. */
const LIGHTS: Partial<Record<MarshPropKind, readonly [number, number]>> = {
  corpse_candle: [1.7, 12],
  shrine_fragment: [1.6, 7],
};

function placeMarshProp({ cast, fires, torch }: Works, { kind, x, z, rot }: LitanyDressing, floor: number): void {
  cast.add(kind, x, floor, z, rot);
  if (kind === 'broken_bell_frame') cast.add('bell_fragment', x, floor, z + 1.2, rot);
  const light = LIGHTS[kind];
  if (light) fires.light(x, floor + light[0], z, torch.light, light[1], 7, 0.6);
}

function placeBones({ cast }: Works, { x, z }: Point, floor: number): void {
  for (let k = 0; k < 6; k++)
    cast.add(
      k % 2 ? 'bone_A' : 'bone_B',
      x + 1.3 * (drawAt(x + k, z) - 0.5),
      floor + 0.04 * k,
      z + 1.3 * (drawAt(z, x + k) - 0.5),
      9 * drawAt(x, z + k),
      1.9,
    );
  cast.add('skull', x + 0.3, floor + 0.1, z - 0.2, 9 * drawAt(x, z), 1.4);
  cast.add('skull', x - 0.6, floor, z + 0.5, 9 * drawAt(z, x), 1.3);
  cast.add('ribcage', x + 0.9, floor, z + 0.6, 9 * drawAt(z, x), 1.6);
}

/** Step by step, for a room is built while its neighbour is fought over. */
export function* placeLitanyRoom(works: Works, room: LitanyRoomLayout): Generator<void> {
  const { cast, fires, wallTint } = works;
  const frame = litanyRoomFrame(room.moduleId);
  if (!frame) return;
  const floorAt = ({ x, z }: Point) => litanyFloorAt(room, x, z);
  const ground = levelGround(room);
  yield;
  cast.lay(groundOf(ground), { shell: true });
  yield;
  placeFlags(works, room, ground);
  yield;
  placeWalls(works, frame);
  const choir = choirPlanOf(room);
  yield* raiseChoir(works, room, choir);
  for (const island of room.islands) {
    yield;
    placeIsland(works, island);
  }
  yield;
  yield* raiseOrgan(works, room, choir);
  yield* inlayScore(works, room);
  strewHymns(works, room);
  yield;
  overgrowShores(works, room);
  dressCorridorWalls(works, room);
  yield;

  for (const prop of litanyRoomDressing(room.moduleId)) {
    const { kind, x, z, rot } = prop;
    const floor = floorAt({ x, z });
    if (kind === 'bone_pile') placeBones(works, { x, z }, floor);
    // A bridge's planks lie on the stone that they lead over, where feet are.
    else if (kind === 'plank_bridge') cast.add(kind, x, Math.max(0, floor) - 0.33, z, rot, [1, 1, 2.2]);
    // As thick as what stops one there.
    else if (kind === 'dead_tree') cast.add(kind, x, floor, z, drawAt(x, z) * 6, 1.7);
    else placeMarshProp(works, prop, floor);
  }
  const isTree = (pillar: Point) =>
    room.dressing.some(({ kind, x, z }) => kind === 'dead_tree' && x === pillar.x && z === pillar.z);
  for (const pillar of room.pillars) {
    if (isTree(pillar)) continue;
    cast.add('pillar', pillar.x, Math.min(0, floorAt(pillar)), pillar.z, 0, WALL_SCALE, { tint: wallTint });
    const upper = [1.9, (headroomAt(choir, 0, pillar.z) - STOREY + 4) / CELL, 1.9] as const;
    cast.add('pillar', pillar.x, STOREY, pillar.z, 0, upper, { tint: wallTint, overhead: true });
    addPillarTorch(works, pillar);
  }
  yield;
  works.group.add(buildMarshPools(ground, [...fires.sites, ...shaftLights(choir)]));
  const { xMin: minX, xMax: maxX, zMin: minZ, zMax: maxZ } = room.bounds;
  works.group.add(buildMotes({ minX, maxX, minZ, maxZ }, 'mist', 'wisps'));
  for (const { x, z, r, tier } of room.hazards)
    if (tier !== 'shallow') fires.light(x, 1.6, z, 0x58d878, 14, 1.4 * r + 3, 0.3);
}
