// The floors of the two castles with the roof off: built from the very pieces that furnish them, and photographed from
// straight above. The other floors are there too, but faint.

import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { Matrix4, Quaternion, Vector3 } from 'three';
import { keepCloth, keepFurniture } from '../../../src/game/content/instances/keepFurniture';
import {
  type KeepInterior,
  keepInteriors,
  keepPlanParts,
  type StoryId,
  storyForLift,
} from '../../../src/game/content/instances/keepInteriors';
import {
  type Box,
  doorRampHalfLength,
  doorway,
  type Room,
  roomLiftAt,
} from '../../../src/game/content/instances/rooms';
import type { Point } from '../../../src/game/content/shared/geometry';
import { hash01 } from '../../../src/game/content/shared/noise';
import { clamp, FULL_TURN } from '../../../src/game/content/shared/numbers';
import { pieces } from '../models/interiors/interiors';
import { modelRow } from '../models/solid/modelRow';
import type { ArtRow } from '../pipeline/artRow';
import type { Pen } from './brush';
import { exposed } from './studio/fields';
import { Film, type Placed } from './studio/film';
import { type Model, modelOf, type Triple, tone } from './studio/mesh';
import { box } from './studio/shapes';

const PIXELS_PER_YARD = 10;
const SAMPLES = 2; // a side of each pixel
const QUALITY = 84;
const CELL = 4; // yards, a large flag
const WALL_HEIGHT = 2.6;
/** Lamps burn below the walls' tops. */
const LAMP_REACH = 2.4;
const RIM = 3; // samples
const UP = new Vector3(0, 1, 0);
/** Toward the light, as one looks at the map: from the upper left. */
const TO_SUN = { x: 0.62, z: 0.62, rise: 1.05 };
const SHADOW_REACH = 2.6; // yards

interface Mood {
  floor: Triple;
  wall: Triple;
  ambient: Triple;
  sun: Triple;
  lamp: Triple;
}

const moods: Record<StoryId, Mood> = {
  undercroft: mood(0xc4d0e4, 0x6c7484, 0xa8b8d8, 1.5, 0xffa050, 1.3),
  state: mood(0xe0c0ac, 0x7c645c, 0xd4b8ac, 1.6, 0xff8444, 1.2),
  residence: mood(0xe0bca8, 0x7c645c, 0xd8bcb0, 1.7, 0xff8c4c, 1.1),
  tower: mood(0xd0c0bc, 0x787070, 0xccc4cc, 1.9, 0xff8c4c, 1),
  ground: mood(0xfff0d4, 0x9c907c, 0xe4e0d4, 1.9, 0xffd08a, 0.6),
  solar: mood(0xfff0d4, 0x9c907c, 0xe4e0dc, 1.9, 0xffd08a, 0.6),
};

function mood(floor: number, wall: number, ambient: number, sun: number, lamp: number, strength: number): Mood {
  return {
    floor: tone(floor),
    wall: tone(wall),
    ambient: tone(ambient),
    sun: tone(0xfff0d8, sun),
    lamp: tone(lamp, strength),
  };
}

/** What hangs on a wall is only an edge from above. */
const HANGING = /^(banner|torch|sword|keyring)/;
const BURNING = /^(infernal_brazier|torch|candle_triple|shrine_candles|hell_forge|infernal_altar)$/;

const models = new Map<string, Promise<Model>>();

function piece(kind: string): Promise<Model> {
  const { build, ...options } = pieces[kind];
  const model = models.get(kind) ?? modelOf(modelRow(kind, build, options));
  models.set(kind, model);
  return model;
}

interface Standing extends Point {
  kind: string;
  yaw: number;
  scale?: number | Triple;
  tint?: Triple;
  y: number;
}

function floorOf({ x0, x1, z0, z1, lift = 0 }: Room, tint: Triple): Standing[] {
  const [columns, rows] = [x1 - x0, z1 - z0].map((side) => Math.max(1, Math.round(side / CELL)));
  const [width, depth] = [(x1 - x0) / columns, (z1 - z0) / rows];
  return Array.from({ length: columns * rows }, (_, k): Standing[] => {
    const x = x0 + ((k % columns) + 0.5) * width;
    const z = z0 + (Math.floor(k / columns) + 0.5) * depth;
    const scale = [width / CELL, 1, depth / CELL];
    const common = { y: lift, scale, tint, yaw: 0 };
    if (hash01(x, z, 31) < 0.7) return [{ kind: 'floor_tile_large', x, z, ...common }];
    return [-1, 1].flatMap((u) =>
      [-1, 1].map((v) => {
        const kind = hash01(x + u, z + v, 32) < 0.2 ? 'floor_tile_small_decorated' : 'floor_tile_small';
        return { kind, x: x + (u * width) / 4, z: z + (v * depth) / 4, ...common };
      }),
    );
  }).flat();
}

async function place({ kind, x, y, z, yaw, scale = 1, tint }: Standing): Promise<Placed[]> {
  const size = typeof scale === 'number' ? new Vector3(scale, scale, scale) : new Vector3(...scale);
  const matrix = new Matrix4().compose(new Vector3(x, y, z), new Quaternion().setFromAxisAngle(UP, yaw), size);
  return (await piece(kind)).map((mesh) => ({ mesh, matrix, tint }));
}

function stonework(keep: KeepInterior, storyId: StoryId, { wall, floor }: Mood): Placed[] {
  const { rooms, doors, ledges } = keep.layout;
  const solid = (coat: Triple, x: number, y: number, z: number, width: number, height: number, depth: number) => ({
    mesh: { ...box(coat, [x, y, z], [width, height, depth]), name: coat === wall ? 'wall' : '' },
    matrix: new Matrix4(),
  });
  const isOn = (lift: number) => storyForLift(keep, lift) === storyId;
  const top = Math.max(...rooms.map(({ lift = 0 }) => (isOn(lift) ? lift : 0))) + WALL_HEIGHT;
  // A wall may run on past the rooms of this floor.
  const bounds = rooms.filter(({ lift = 0 }) => isOn(lift));
  const walls = keepPlanParts(keep, storyId)
    .filter(({ part, isHere }) => part === 'edge' && isHere)
    .flatMap(yardsOf)
    .filter(({ x, z }) => bounds.some((room) => holds(room, x, z, 1)));
  const flag = floor.map((part) => 0.42 * part);
  const steps = doors.flatMap((door) => {
    const way = doorway(rooms, door);
    const [low, high] = [way?.before.lift ?? 0, way?.behind.lift ?? 0];
    if (!way || !(isOn(low) || isOn(high))) return [];
    const reach = doorRampHalfLength(way.along === 'z' ? door.hd : door.hw, high - low);
    const count = low === high ? 1 : Math.round((2 * reach) / 0.6);
    return Array.from({ length: count }, (_, k) => {
      const out = -reach + ((k + 0.5) * 2 * reach) / count;
      const y = low + ((high - low) * (k + 0.5)) / count;
      const shade = flag.map((part) => part * (k % 2 ? 0.8 : 1.1));
      const depth = (2 * reach) / count;
      return way.along === 'z'
        ? solid(shade, door.x, 0, door.z + out, 2 * door.hw, y + 0.06, depth)
        : solid(shade, door.x + out, 0, door.z, depth, y + 0.06, 2 * door.hd);
    });
  });
  return [
    ...walls.map(({ x, z, hw, hd }) => solid(wall, x, 0, z, 2 * hw, top, 2 * hd)),
    ...ledges.flatMap(({ x, z, hw, hd, top: height }) => {
      const lift = roomLiftAt(rooms, doors, x, z);
      return isOn(lift) ? solid(flag, x, lift, z, 2 * hw, height, 2 * hd) : [];
    }),
    ...steps,
  ];
}

interface Lamp extends Point {
  room: Room;
}

const holds = ({ x0, x1, z0, z1 }: Room, x: number, z: number, margin = 0) =>
  x >= x0 - margin && x <= x1 + margin && z >= z0 - margin && z <= z1 + margin;

function yardsOf({ x, z, hw, hd }: Box): Box[] {
  const half = Math.max(hw, hd);
  const count = Math.max(1, Math.round(2 * half));
  return Array.from({ length: count }, (_, k) => {
    const along = -half + ((k + 0.5) * 2 * half) / count;
    return hw >= hd ? { x: x + along, z, hw: half / count, hd } : { x, z: z + along, hw, hd: half / count };
  });
}

/** Darker where something higher stands toward the light. */
function openness(film: Film, column: number, row: number, fine: number): number {
  const here = film.nearness[row * film.width + column];
  let open = 1;
  for (let away = 0.12; away < SHADOW_REACH; away += 0.08) {
    // Larger x lies to the left, larger z at the top.
    const x = Math.round(column - TO_SUN.x * away * fine);
    const y = Math.round(row - TO_SUN.z * away * fine);
    if (x < 0 || y < 0) break;
    const over = film.nearness[y * film.width + x] - here - away * TO_SUN.rise;
    if (over > 0) open = Math.min(open, 1 - clamp(over / 0.5, 0, 1));
  }
  return open;
}

/** How light a wall's top is: courses of blocks, with dark joints. */
function masonry(x: number, z: number): number {
  const [row, along] = [Math.floor(z), x / 1.6 + 0.5 * (Math.floor(z) % 2)];
  const isJoint = z - row < 0.1 || (along - Math.floor(along)) * 1.6 < 0.1;
  return isJoint ? 0.62 : 0.86 + 0.28 * hash01(Math.floor(along), row, 33);
}

/** An ink line where a wall ends. */
function isRim({ nearness, width }: Film, column: number, row: number): boolean {
  const here = nearness[row * width + column];
  return [-RIM, RIM].some(
    (step) => nearness[row * width + column + step] < here - 1 || nearness[(row + step) * width + column] < here - 1,
  );
}

async function paintFloor(keep: KeepInterior, storyId: StoryId): Promise<Canvas> {
  const { rooms, doors, decor } = keep.layout;
  const { minX, maxX, minZ, maxZ } = keep.bounds;
  const [width, height] = [(maxX - minX) * PIXELS_PER_YARD, (maxZ - minZ) * PIXELS_PER_YARD];
  const light = moods[storyId];
  const here = rooms.filter(({ lift = 0 }) => storyForLift(keep, lift) === storyId);
  const cloth = keepCloth[keep.kind];

  const furniture: Standing[] = [
    ...decor,
    ...keepFurniture[keep.kind].map(([key, x, z, yaw, scale]) => ({ key, x, z, yaw, scale })),
  ]
    .filter(({ x, z }) => here.some((room) => holds(room, x, z)))
    .map(({ key: kind, x, z, yaw, scale }) => {
      const tint = cloth[kind] === undefined ? undefined : tone(cloth[kind], 0.85);
      return { kind, x, z, yaw, scale, tint, y: roomLiftAt(rooms, doors, x, z) + (kind === 'rug' ? 0.14 : 0) };
    });
  const lamps = furniture.flatMap(({ kind, x, z }): Lamp[] => {
    const room = BURNING.test(kind) && here.find((each) => holds(each, x, z));
    return room ? [{ x, z, room }] : [];
  });
  const standing = furniture.filter(({ kind }) => kind in pieces && !HANGING.test(kind));
  const things = [
    ...(await Promise.all([...here.flatMap((room) => floorOf(room, light.floor)), ...standing].map(place))).flat(),
    ...stonework(keep, storyId, light),
  ];

  const fine = PIXELS_PER_YARD * SAMPLES;
  const project = (point: Vector3) => point.set((maxX - point.x) * fine, (maxZ - point.z) * fine, point.y);
  const film = new Film(width * SAMPLES, height * SAMPLES, { project }, things);
  const large = createCanvas(film.width, film.height);
  const image = large.getContext('2d').createImageData(film.width, film.height);
  const [colour, normal, falling] = [new Vector3(), new Vector3(), new Vector3()];
  const sun = new Vector3(TO_SUN.x, TO_SUN.rise, TO_SUN.z).normalize();
  for (let pixel = 0; pixel < film.nearness.length; pixel++) {
    const mesh = film.surfaceAt(pixel, colour, normal);
    if (!mesh) continue;
    const [column, row] = [pixel % film.width, Math.floor(pixel / film.width)];
    const [x, z] = [maxX - column / fine, maxZ - row / fine];
    const open = openness(film, column, row, fine);
    falling.fromArray(light.ambient).multiplyScalar(0.55);
    falling.addScaledVector(new Vector3(...light.sun), open * clamp(normal.dot(sun), 0, 1));
    if (mesh.name === 'wall') colour.multiplyScalar(masonry(x, z) * (isRim(film, column, row) ? 0.35 : 1));
    for (const lamp of lamps) {
      if (!holds(lamp.room, x, z) || film.nearness[pixel] > (lamp.room.lift ?? 0) + LAMP_REACH) continue;
      const near = 1 / (1 + ((lamp.x - x) ** 2 + (lamp.z - z) ** 2) / 7);
      falling.addScaledVector(new Vector3(...light.lamp), near * near);
    }
    colour.multiply(falling);
    image.data.set([exposed(colour.x), exposed(colour.y), exposed(colour.z), 255], pixel * 4);
  }
  large.getContext('2d').putImageData(image, 0, 0);

  const canvas = createCanvas(width, height);
  const pen = canvas.getContext('2d');
  pen.setTransform(-PIXELS_PER_YARD, 0, 0, -PIXELS_PER_YARD, maxX * PIXELS_PER_YARD, maxZ * PIXELS_PER_YARD);
  sketchOthers(pen, keep, storyId);
  pen.resetTransform();
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(large, 0, 0, width, height);
  pen.setTransform(-PIXELS_PER_YARD, 0, 0, -PIXELS_PER_YARD, maxX * PIXELS_PER_YARD, maxZ * PIXELS_PER_YARD);
  for (const { key, x, z, scale = 1 } of decor)
    if (key === 'pentagram' && here.some((room) => holds(room, x, z))) drawSeal(pen, x, z, scale);
  return canvas;
}

function sketchOthers(pen: Pen, keep: KeepInterior, storyId: StoryId): void {
  const fills = { room: '#453e33', edge: '#2b2720', step: '#61594a' };
  for (const { part, x, z, hw, hd, isHere } of keepPlanParts(keep, storyId)) {
    // Of a wall that is on both, the brighter part covers the fainter.
    if (isHere && part !== 'edge') continue;
    pen.fillStyle = fills[part];
    pen.fillRect(x - hw, z - hd, 2 * hw, 2 * hd);
  }
}

function drawSeal(pen: Pen, x: number, z: number, radius: number): void {
  pen.strokeStyle = '#ff7a3c';
  pen.lineWidth = 0.2;
  pen.beginPath();
  pen.arc(x, z, radius, 0, FULL_TURN);
  for (let k = 0; k <= 5; k++) {
    const angle = (2 * k * FULL_TURN) / 5 - FULL_TURN / 4;
    const [px, pz] = [x + 0.9 * radius * Math.cos(angle), z + 0.9 * radius * Math.sin(angle)];
    if (k === 0) pen.moveTo(px, pz);
    else pen.lineTo(px, pz);
  }
  pen.stroke();
}

export const rows: ArtRow[] = Object.values(keepInteriors).flatMap((keep) =>
  keep.stories.map(
    ([storyId]): ArtRow => ({
      path: `/map_bg/${keep.kind}_${storyId}.webp`,
      wave: 3,
      cost: 4,
      make: async () => (await paintFloor(keep, storyId)).encode('webp', QUALITY),
    }),
  ),
);
