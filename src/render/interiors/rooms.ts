// The shell of a keep: every room gets its own side of each wall, so that foot and cornice stand at the height of its
// floor, and stairs where a door joins two floors.

import { Color } from 'three';
import { keepCloth } from '../../game/content/instances/keepFurniture';
import {
  type Box,
  doorHeight,
  doorRampHalfLength,
  doorway,
  type KeepDecor,
  type Room,
  type RoomsLayout,
  type RoomWall,
  roomLiftAt,
  roomWallSegments,
} from '../../game/content/instances/rooms';
import { isGaol } from '../../game/content/instances/variants';
import type { Point } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';
import { drawAt, dressings, floorKind, floorQuadKind, torchStyles, wallKind } from './dressings';
import { CELL, piecesOf, WALL_SCALE } from './halls';
import { MASONRY } from './stonework';
import type { Works } from './works';

const QUARTER = Math.PI / 2;
/** Walls are laid in pieces as long as they are high; above them come plain courses. */
const STOREY = 5.6;
const WALL_TOP = 12;

const liftOf = (room: Room): number => room.lift ?? 0;
const dressingAt = (works: Works, lift: number) => (isGaol(works.variant, lift) ? dressings.crypt : works.dressing);

const gaolTints = { floor: new Color(dressings.crypt.floorTint), wall: new Color(dressings.crypt.wallTint) };
const tintAt = (works: Works, lift: number, part: 'floor' | 'wall'): Color =>
  isGaol(works.variant, lift) ? gaolTints[part] : part === 'floor' ? works.floorTint : works.wallTint;

export function placeAuthoredFloor(works: Works, { rooms, doors = [] }: RoomsLayout): void {
  const { cast } = works;
  for (const { x0, x1, z0, z1, ...room } of rooms) {
    const lift = liftOf({ x0, x1, z0, z1, ...room });
    const dressing = dressingAt(works, lift);
    const finish = { tint: tintAt(works, lift, 'floor'), shell: true };
    // Stretched a little, whole tiles fill the room from wall to wall.
    const [columns, rows] = [Math.max(1, Math.round((x1 - x0) / CELL)), Math.max(1, Math.round((z1 - z0) / CELL))];
    const [width, depth] = [(x1 - x0) / columns, (z1 - z0) / rows];
    const isFloor = (x: number, z: number) => Math.abs(roomLiftAt(rooms, doors, x, z) - lift) < 0.01;
    for (let i = 0; i < columns; i++)
      for (let j = 0; j < rows; j++) {
        const [x, z] = [x0 + (i + 0.5) * width, z0 + (j + 0.5) * depth];
        const reach = [-0.49, 0, 0.49];
        const whole = reach.every((u) => reach.every((v) => isFloor(x + u * width, z + v * depth)));
        const drawn = floorKind(dressing, drawAt(x * 1.31, z));
        if (whole && drawn !== 'quad') {
          const turn = Math.floor(drawAt(z, x) * 2) * Math.PI;
          cast.add(
            drawn === 'grate' ? 'floor_tile_large' : drawn,
            x,
            lift,
            z,
            turn,
            [width / CELL, 1, depth / CELL],
            finish,
          );
          continue;
        }
        for (const u of [-0.25, 0.25])
          for (const v of [-0.25, 0.25]) {
            const [sx, sz] = [x + u * width, z + v * depth];
            // Steps lead down through it: what is left beside them is patched.
            if (!isFloor(sx, sz) && roomLiftAt(rooms, doors, sx, sz) < lift) {
              patchFloor(works, sx, sz, width / 4, depth / 4, lift, isFloor);
              continue;
            }
            const kind = floorQuadKind(dressing, drawAt(sx, sz));
            cast.add(kind, sx, lift, sz, 0, [width / CELL, 1, depth / CELL], finish);
          }
      }
  }
}

const PATCH = 0.5; // yards, about

function patchFloor(
  works: Works,
  x: number,
  z: number,
  hw: number,
  hd: number,
  lift: number,
  isFloor: (x: number, z: number) => boolean,
): void {
  const [columns, rows] = [Math.round((2 * hw) / PATCH), Math.round((2 * hd) / PATCH)];
  const [w, d] = [hw / columns, hd / rows];
  for (let i = 0; i < columns; i++)
    for (let j = 0; j < rows; j++) {
      const [px, pz] = [x - hw + (2 * i + 1) * w, z - hd + (2 * j + 1) * d];
      // As deep as any steps lead: else one looks under the floor beside them.
      if (isFloor(px, pz)) block(works, px, pz, w, d, lift - 3, lift, tintAt(works, lift, 'floor'), 0.6);
    }
}

/** The pieces on one side of a wall, and whose they are: a long wall may pass several rooms. */
export function piecesOfRooms(rooms: readonly Room[], { axis, fixed, a, b }: RoomWall, side: number) {
  const alongX = axis === 'x';
  const at = (along: number): Point => (alongX ? { x: along, z: fixed } : { x: fixed, z: along });
  return rooms.flatMap((room) => {
    const { x0, x1, z0, z1 } = room;
    const [near, far, from, to] = alongX ? [z0, z1, x0, x1] : [x0, x1, z0, z1];
    const [start, end] = [Math.max(a, from), Math.min(b, to)];
    // Where two rooms overlap, one's wall stands within the other.
    const isBeside = side > 0 ? near <= fixed && fixed < far : near < fixed && fixed <= far;
    if (!isBeside || start >= end) return [];
    const run = alongX === side > 0 ? { from: at(start), to: at(end) } : { from: at(end), to: at(start) };
    return piecesOf(run, STOREY).map((piece) => ({ room, piece }));
  });
}

export function placeAuthoredWalls(works: Works, { rooms, doors = [] }: RoomsLayout): void {
  const { cast, variant } = works;
  const castle = variant === 'lastkeep' || variant === 'dawnhold';
  let count = 0;
  for (const wall of roomWallSegments(rooms, doors)) {
    const { axis, fixed } = wall;
    for (const side of [-1, 1]) {
      for (const { room, piece } of piecesOfRooms(rooms, wall, side)) {
        const [px, pz] = axis === 'x' ? [piece.x, fixed + 1.2 * side] : [fixed + 1.2 * side, piece.z];
        const lift = liftOf(room);
        const finish = { tint: tintAt(works, lift, 'wall'), shell: true, floor: lift };
        const drawn = wallKind(dressingAt(works, lift), drawAt(piece.x * 13.7 + side, piece.z));
        const kind = variant === 'dawnhold' && drawn === 'wall_archedwindow_gated' ? 'wall_window_lit' : drawn;
        if (kind === 'wall_window_lit') {
          const [inX, inZ] = [Math.sin(piece.yaw), Math.cos(piece.yaw)];
          works.fires.light(piece.x + 2.6 * inX, lift + 4, piece.z + 2.6 * inZ, 0xfff0d0, 22, 9, 0);
          works.fires.addTorchGlow(piece.x + 3.2 * inX, piece.z + 3.2 * inZ, 0xffe8c0, lift + 0.06, 0.45);
        }
        const length = piece.length / CELL;
        cast.add(kind, piece.x, lift, piece.z, piece.yaw, [length, STOREY / 4, WALL_SCALE], finish);
        cast.add(
          'wall_upper',
          piece.x,
          lift + STOREY,
          piece.z,
          piece.yaw,
          [length, (WALL_TOP - STOREY) / 4, WALL_SCALE],
          finish,
        );
        if (!castle && count++ % 6 === 2 && kind !== 'wall_archedwindow_gated')
          cast.add(drawAt(pz, px * 7.3) < 0.5 ? 'banner_red' : 'banner_triple_red', piece.x, lift, piece.z, piece.yaw, [
            1.4,
            1.4,
            WALL_SCALE,
          ]);
      }
    }
  }
  for (const door of doors) placeDoorHead(works, rooms, door);
}

/** What stands over a doorway, and its sides. */
function placeDoorHead(works: Works, rooms: readonly Room[], door: Box): void {
  const way = doorway(rooms, door);
  if (!way) return;
  const { cast } = works;
  const width = 2 * (way.along === 'z' ? door.hw : door.hd);
  const high = Math.max(liftOf(way.before), liftOf(way.behind));
  for (const [side, room] of [
    [-1, way.before],
    [1, way.behind],
  ] as const) {
    const lift = liftOf(room);
    const yaw = way.along === 'z' ? (side > 0 ? 0 : Math.PI) : side * QUARTER;
    const tint = tintAt(works, lift, 'wall');
    const foot = high + doorHeight(door);
    const top = lift + WALL_TOP;
    cast.add('wall_upper', door.x, foot, door.z, yaw, [width / CELL, (top - foot) / 4, WALL_SCALE], {
      tint,
      shell: true,
      floor: lift,
    });
  }
  // The underside of the lintel.
  const [hw, hd] = way.along === 'z' ? [width / 2, 1] : [1, width / 2];
  const y = high + doorHeight(door);
  const shade = MASONRY.clone()
    .multiply(tintAt(works, high, 'wall'))
    .multiplyScalar(1.3);
  cast.face(
    [
      [door.x - hw, y, door.z - hd],
      [door.x + hw, y, door.z - hd],
      [door.x + hw, y, door.z + hd],
      [door.x - hw, y, door.z + hd],
    ],
    shade,
  );
}

/** Steps through doors between two floors, as high as the slope that feet follow. */
export function placeAuthoredRelief(works: Works, { rooms, doors = [] }: RoomsLayout): void {
  for (const door of doors) {
    const way = doorway(rooms, door);
    if (!way) continue;
    const [a, b] = [liftOf(way.before), liftOf(way.behind)];
    if (a === b) {
      placeSill(works, door, way.along, a);
      continue;
    }
    const [halfAcross, halfAlong] = way.along === 'z' ? [door.hd, door.hw] : [door.hw, door.hd];
    const reach = doorRampHalfLength(halfAcross, b - a);
    const steps = clamp(Math.round((2 * reach) / 0.55), 4, 24);
    const depth = (2 * reach) / steps;
    const low = Math.min(a, b);
    for (let k = 0; k < steps; k++) {
      const height = a + ((b - a) * (k + 0.5)) / steps;
      const out = -reach + (k + 0.5) * depth;
      const [x, z] = way.along === 'z' ? [door.x, door.z + out] : [door.x + out, door.z];
      const [hw, hd] = way.along === 'z' ? [halfAlong + 0.5, depth / 2 + 0.02] : [depth / 2 + 0.02, halfAlong + 0.5];
      block(
        works,
        x,
        z,
        hw,
        hd,
        low - 0.05,
        Math.max(low + 0.03, height),
        tintAt(works, Math.max(a, b), 'floor'),
        drawAt(x, z),
      );
    }
  }
}

/** The floor in the thickness of a wall. */
function placeSill(works: Works, { x, z, hw, hd }: Box, along: 'x' | 'z', lift: number): void {
  const [w, d] = along === 'z' ? [hw, 1] : [1, hd];
  block(works, x, z, w, d, lift - 0.1, lift + 0.012, tintAt(works, lift, 'floor'), drawAt(x, z));
}

const shade = new Color();

function block(
  works: Works,
  x: number,
  z: number,
  hw: number,
  hd: number,
  from: number,
  to: number,
  tint: Color,
  draw: number,
): void {
  const { cast } = works;
  const tone = 0.85 + 0.25 * draw;
  const corner = (u: number, v: number, y: number) => [x + u * hw, y, z + v * hd] as const;
  shade.set(0x9a9286).multiply(tint).multiplyScalar(tone);
  cast.face([corner(-1, 1, to), corner(1, 1, to), corner(1, -1, to), corner(-1, -1, to)], shade);
  shade.multiplyScalar(0.55);
  for (const [u0, v0, u1, v1] of [
    [-1, 1, 1, 1],
    [1, 1, 1, -1],
    [1, -1, -1, -1],
    [-1, -1, -1, 1],
  ])
    cast.face([corner(u0, v0, from), corner(u1, v1, from), corner(u1, v1, to), corner(u0, v0, to)], shade);
}

export function placeAuthoredLedges(works: Works, { rooms, doors = [], ledges = [] }: RoomsLayout): void {
  for (const { x, z, hw, hd, top } of ledges) {
    const floor = roomLiftAt(rooms, doors, x, z);
    const tint = tintAt(works, floor, 'wall');
    block(works, x, z, hw, hd, floor + top - 0.5, floor + top, tint, 0.9);
    // Corbels, or a solid foot under a low one.
    const foot = top < 2 ? 0.92 : 0.35;
    block(works, x, z, foot * hw, foot * hd, floor, floor + top - 0.5, tint, 0.3);
    placeReward(works, x, z, floor + top, hw);
  }
}

/** Something to climb up for. */
function placeReward({ cast }: Works, x: number, z: number, y: number, hw: number): void {
  cast.add(drawAt(x, z) < 0.5 ? 'candle_triple' : 'coin_stack_medium', x + 0.5 * hw, y, z, 0, 1.2);
}

interface SetPiece {
  /** The flame's height and size. */
  fire?: readonly [y: number, size: number];
  light?: readonly [y: number, intensity: number, radius: number];
}

const SET_PIECES: Record<string, SetPiece> = {
  infernal_brazier: { fire: [1.16, 0.9], light: [2.6, 46, 13] },
  hell_forge: { light: [1.6, 18, 8] },
  slag_cauldron: { light: [1.9, 12, 7] },
  obsidian_fang: { light: [0.8, 7, 6] },
  infernal_altar: { light: [1.8, 8, 6] },
};

export function placeInfernalSetPieces(works: Works, { rooms, doors = [], decor = [] }: RoomsLayout): void {
  const { cast, fires } = works;
  for (const item of decor as readonly KeepDecor[]) {
    const { key, x, z, yaw, scale = 1 } = item;
    const lift = roomLiftAt(rooms, doors, x, z);
    const torch = isGaol(works.variant, lift) ? torchStyles.crypt : works.torch;
    if (key === 'pentagram') {
      placePentagram(works, x, lift, z, scale);
      continue;
    }
    const piece = SET_PIECES[key];
    const tint =
      key === 'rug' ? new Color(keepCloth[works.variant === 'dawnhold' ? 'dawnhold' : 'lastkeep'].rug) : undefined;
    cast.add(key, x, lift + (key === 'rug' ? 0.01 : 0), z, yaw, scale, { tint });
    if (piece?.fire) fires.flame(x, lift + piece.fire[0] * scale, z, piece.fire[1] * scale, torch);
    if (piece?.light) {
      const [y, intensity, radius] = piece.light;
      fires.light(x, lift + y * scale, z, torch.light, intensity, radius);
    }
    if (piece?.fire) fires.addTorchGlow(x, z, torch.light, lift + 0.06, 0.75);
  }
}

/** A star in two rings, in lines of light. */
function pentagramRings(cast: Works['cast'], x: number, y: number, z: number, radius: number, glow: Color): void {
  const bar = ([x0, z0]: Spot, [x1, z1]: Spot) => {
    const length = Math.hypot(x1 - x0, z1 - z0);
    const [nx, nz] = [((z1 - z0) / length) * 0.05, (-(x1 - x0) / length) * 0.05];
    cast.glowStrip(
      [
        [x0 + nx, y + 0.03, z0 + nz],
        [x0 - nx, y + 0.03, z0 - nz],
        [x1 - nx, y + 0.03, z1 - nz],
        [x1 + nx, y + 0.03, z1 + nz],
      ],
      glow,
    );
  };
  const onRing = (angle: number, share: number): Spot => [
    x + Math.cos(angle) * radius * share,
    z + Math.sin(angle) * radius * share,
  ];
  for (const share of [1, STAR])
    for (let k = 0; k < 40; k++)
      bar(onRing((k / 40) * 2 * Math.PI, share), onRing(((k + 1) / 40) * 2 * Math.PI, share));
  for (let k = 0; k < 5; k++) bar(onRing(starAngle(k), STAR), onRing(starAngle(k + 2), STAR));
}

type Spot = readonly [x: number, z: number];
/** Of the radius. */
const STAR = 0.86;
const starAngle = (k: number): number => (k / 5) * 2 * Math.PI - QUARTER;

/** It glows in the floor, and a flame burns on each of its points. */
function placePentagram({ fires, torch, cast }: Works, x: number, y: number, z: number, radius: number): void {
  pentagramRings(cast, x, y, z, radius, new Color(torch.light));
  for (let k = 0; k < 5; k++) {
    const [dx, dz] = [Math.cos(starAngle(k)), Math.sin(starAngle(k))];
    fires.flame(x + dx * radius * STAR, y, z + dz * radius * STAR, 0.5, torch);
  }
  fires.light(x, y + 1.6, z, torch.light, 20, 9);
  fires.addTorchGlow(x, z, torch.light, y + 0.06, 1.1);
}
