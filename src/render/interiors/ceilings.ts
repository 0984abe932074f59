// The rooms of the castles are closed by boards on beams, its gaol by slabs; where daylight falls, by glass.

import { Color } from 'three';
import { keepFurniture } from '../../game/content/instances/keepFurniture';
import {
  type Box,
  doorHeight,
  doorway,
  type KeepDecor,
  type Room,
  type RoomsLayout,
} from '../../game/content/instances/rooms';
import { isGaol } from '../../game/content/instances/variants';
import { clamp } from '../../game/content/shared/numbers';
import { drawAt } from './dressings';
import { UNDIMMED } from './kitPlacements';
import { Stonework, type Triple } from './stonework';
import type { Works } from './works';

const ceilings = {
  lastkeep: { boards: new Color(0x86604c), beams: new Color(0xa06c4c) },
  gaol: { boards: new Color(0x3c4048), beams: new Color(0x585c64) },
  dawnhold: { boards: new Color(0xf8f6ff), beams: new Color(0x9c6c40) },
};
const GLASS = new Color(0xdcecec);

// Yards.
const LOWEST = 6.4;
const HIGHEST = 9.6;
const OVER_DOORS = 0.7;
/** Between two beams, boards and bars, about. */
const BAY = 3.6;
const BOARD = 1.3;
const PANE = 1.2;
const BEAM = { half: 0.24, depth: 0.55 };
const BAR = { half: 0.07, depth: 0.2 };
/** Comes so far down the wall, and out along the beam. */
const BRACE = { reach: 1.5, thick: 0.42, half: 0.17 };
/** From a room's edge to the face of its wall. */
const WALL_FACE = 0.8;

/** Along a room, and across it: beams span the shorter way. */
type Spot = readonly [along: number, across: number];

class Carpentry {
  readonly timbers = new Stonework();
  constructor(
    readonly at: (spot: Spot, y: number) => Triple,
    private readonly colour: Color,
  ) {}

  /** Its upper side is out of sight. */
  lay(from: Spot, to: Spot, y: number, tone: number, { half, depth } = BEAM): void {
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
    const [u, v] = [((to[1] - from[1]) / length) * half, (-(to[0] - from[0]) / length) * half];
    const edge = ([along, across]: Spot, side: number, height: number) =>
      this.at([along + side * u, across + side * v], height);
    const foot = y - depth;
    this.timbers.face(
      [edge(from, -1, foot), edge(to, -1, foot), edge(to, 1, foot), edge(from, 1, foot)],
      this.colour,
      tone,
    );
    for (const [a, b, side] of [
      [from, to, 1],
      [to, from, -1],
    ] as const)
      this.timbers.face(
        [edge(a, side, foot), edge(b, side, foot), edge(b, side, y), edge(a, side, y)],
        this.colour,
        0.75 * tone,
      );
  }

  /** From a wall up to the foot of a beam; `out` is the way into the room. */
  prop(along: number, wall: number, out: number, y: number, tone: number): void {
    const { reach, thick, half } = BRACE;
    const side = (aside: number): Triple[] => [
      this.at([along + aside, wall], y - reach - thick),
      this.at([along + aside, wall + out * (reach + thick)], y),
      this.at([along + aside, wall + out * reach], y),
      this.at([along + aside, wall], y - reach),
    ];
    const [near, far] = [side(-out * half), side(out * half)];
    this.timbers.face([near[0], near[1], far[1], far[0]], this.colour, tone);
    this.timbers.face([...near].reverse(), this.colour, 0.75 * tone);
    this.timbers.face(far, this.colour, 0.75 * tone);
  }
}

const IRON = new Color(0x3c3634);
/** Yards from its floor to its ring. */
const CAGE = 2.9;

/** What is hung in a room hangs from its ceiling. */
function hangCage({ cast }: Works, { x, z, scale = 1 }: KeepDecor, floor: number, ceiling: number): void {
  for (const [u, v] of [
    [1, 0],
    [-1, 0],
    [0, 1],
    [0, -1],
  ]) {
    const corner = (side: number, y: number): Triple => [x + 0.04 * side * u, y, z + 0.04 * side * v];
    const foot = floor + CAGE * scale;
    cast.face([corner(-1, foot), corner(1, foot), corner(1, ceiling), corner(-1, ceiling)], IRON, 'plain');
  }
}

/** Over the floor of a room, where the wall begins above a door; 0 if the door is another room's. */
function headOf(door: Box, room: Room, rooms: readonly Room[]): number {
  const way = doorway(rooms, door);
  if (way?.before !== room && way?.behind !== room) return 0;
  return Math.max(way.before.lift ?? 0, way.behind.lift ?? 0) + doorHeight(door) + OVER_DOORS - (room.lift ?? 0);
}

/** Over the floor of a room: the wider it is, the higher, and over all its doors. */
function heightOf(room: Room, { rooms, doors = [] }: RoomsLayout): number {
  const { x0, x1, z0, z1 } = room;
  const usual = clamp(4.2 + 0.18 * Math.min(x1 - x0, z1 - z0), LOWEST, HIGHEST);
  return Math.max(usual, ...doors.map((door) => headOf(door, room, rooms)));
}

export function placeCeilings(works: Works, layout: RoomsLayout): void {
  const { cast, variant } = works;
  if (variant !== 'lastkeep' && variant !== 'dawnhold') return;
  const windows = keepFurniture[variant].filter(([kind]) => kind === 'daylight');
  const cages = ((layout.decor ?? []) as readonly KeepDecor[]).filter(({ key }) => key === 'hanging_cage');
  for (const room of layout.rooms) {
    const { x0, x1, z0, z1, lift = 0 } = room;
    const isInside = (x: number, z: number) => x > x0 && x < x1 && z > z0 && z < z1;
    const { boards, beams } = ceilings[isGaol(variant, lift) ? 'gaol' : variant];
    const y = lift + heightOf(room, layout);
    const alongX = x1 - x0 > z1 - z0;
    const [length, width] = alongX ? [x1 - x0, z1 - z0] : [z1 - z0, x1 - x0];
    const at = ([along, across]: Spot, height: number): Triple =>
      alongX ? [x0 + along, height, z1 - across] : [x0 + across, height, z0 + along];
    const work = new Carpentry(at, beams);
    const count = Math.max(1, Math.round(length / BAY));
    const strip = (from: number, to: number, a: number, b: number): Triple[] => [
      at([from, a], y),
      at([from, b], y),
      at([to, b], y),
      at([to, a], y),
    ];

    for (const cage of cages) if (isInside(cage.x, cage.z)) hangCage(works, cage, lift, y);
    if (windows.some(([, x, z]) => isInside(x, z))) {
      cast.face(strip(0, length, 0, width), GLASS, 'glow');
      for (let across = PANE; across < width; across += PANE) work.lay([0, across], [length, across], y, 0.7, BAR);
    } else {
      const across = width / Math.round(width / BOARD);
      for (let k = 0; k < count; k++)
        for (let a = 0; a < width - 0.01; a += across) {
          const corners = strip((k * length) / count, ((k + 1) * length) / count, a, a + across);
          work.timbers.face(corners, boards, 0.8 + 0.35 * drawAt(x0 + k, z0 + a));
        }
    }
    const braceFoot = y - lift - BEAM.depth - BRACE.reach - BRACE.thick;
    const inDoorway = ([x, , z]: Triple): boolean =>
      (layout.doors ?? []).some(
        (door) =>
          Math.abs(x - door.x) < door.hw + BRACE.half &&
          Math.abs(z - door.z) < door.hd + BRACE.half &&
          braceFoot < headOf(door, room, layout.rooms),
      );
    for (let k = 1; k < count; k++) {
      const along = (k * length) / count;
      const tone = 0.85 + 0.3 * drawAt(along, x0 + z0);
      work.lay([along, 0], [along, width], y, tone);
      for (const [wall, out] of [
        [0, 1],
        [width, -1],
      ])
        if (!inDoorway(at([along, wall], 0))) work.prop(along, wall + out * WALL_FACE, out, y - BEAM.depth, tone);
    }
    for (const wall of [WALL_FACE + 0.1, width - WALL_FACE - 0.1]) work.lay([0, wall], [length, wall], y, 0.8);
    cast.lay(work.timbers.mould(), { overhead: true, seenFrom: 'below', runOut: UNDIMMED });
  }
}
