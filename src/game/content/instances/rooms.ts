// From the plain layout of an interior to its floors and walls. Rules and picture both ask here, so that a wall is
// drawn where it stops. Coordinates are the interior's own: x across, z along, the entrance toward low z.

import { COFFINS, TOMB } from '../models/sizes';
import type { CollisionShape, Point } from '../shared/geometry';
import { hash01 } from '../shared/noise';
import { clamp, clamp01, lerp } from '../shared/numbers';
import { segmentFootprint } from '../towns/plan';

export interface Box extends Point {
  hw: number;
  hd: number;
}

export interface Room {
  x0: number;
  x1: number;
  z0: number;
  z1: number;
  /** The height of its floor. */
  lift?: number;
}

export interface KeepRoom extends Room {
  id: string;
}

/** Furniture by its model; only what has a radius stops anybody. */
export interface KeepDecor extends Point {
  key: string;
  yaw: number;
  r?: number;
  scale?: number;
}

/** One can stand on it. The top counts from the floor of its room. */
export interface Ledge extends Box {
  top: number;
}

/** Runs from `a` to `b` along its axis, at `fixed` on the other. */
export interface RoomWall {
  axis: 'x' | 'z';
  fixed: number;
  a: number;
  b: number;
}

/** A set of rooms on several floors. */
export interface RoomsLayout {
  rooms: readonly Room[];
  doors?: readonly Box[];
  decor?: readonly (Point & { r?: number })[];
  ledges?: readonly Ledge[];
  hazards?: HallLayout['hazards'];
}

export interface KeepInteriorLayout extends RoomsLayout {
  rooms: readonly KeepRoom[];
  doors: readonly Box[];
  decor: readonly KeepDecor[];
  ledges: readonly Ledge[];
}

/** One long hall. */
export interface HallLayout {
  rooms?: undefined;
  zMin: number;
  zMax: number;
  sideWallZ: number;
  sideWallHd: number;
  wallX: number;
  /** 24 without it. */
  endWallHw?: number;
  /** A yard within the walls without it. */
  floorHalfX?: number;
  /** Stands for the straight walls. */
  shellPolygon?: readonly Point[];
  doorZ?: number;
  stubs: readonly Box[];
  pillars: readonly Point[];
  tombs: readonly Point[];
  clutter?: readonly Point[];
  dais: Point & { r: number };
  /** Else it is only a circle on the floor. */
  daisRaised?: boolean;
  hazards?: readonly (Point & { r: number; rx?: number; rz?: number; blocksMovement?: boolean; tier?: string })[];
  islands?: readonly Box[];
}

export type InteriorLayout = RoomsLayout | HallLayout;

/** Yards. A raised dais is a round platform with one step about it. */
export const DAIS = { height: 0.6, step: 0.3, stepWidth: 1 } as const;

/** Yards from the higher of its two floors to what spans a doorway: a wide one is a gate, and the eye must pass too. */
export const doorHeight = ({ hw, hd }: Box): number => clamp(2.3 * Math.max(hw, hd), 4.6, 9);

const DOOR_MARGIN = 0.5;
const RAMP_SLOPE = 0.5;
const PILLAR_RADIUS = 1;
const CLUTTER_RADIUS = 0.8;

/** The same code serves walls along x and along z by these names. */
const axes = [
  { axis: 'x', across: 'z', from: 'x0', to: 'x1', near: 'z0', far: 'z1', halfAlong: 'hw', halfAcross: 'hd' },
  { axis: 'z', across: 'x', from: 'z0', to: 'z1', near: 'x0', far: 'x1', halfAlong: 'hd', halfAcross: 'hw' },
] as const;

/** How far the slope reaches on either side of a door that is as deep as `half` and joins two floors `rise` apart. */
export const doorRampHalfLength = (half: number, rise: number): number =>
  Math.max(half, Math.abs(rise) / (2 * RAMP_SLOPE));

/** Through a door between two floors. `along` the door's own line it is as wide as the door, `across` it climbs. */
interface Ramp {
  alongX: boolean;
  along: number;
  half: number;
  across: number;
  reach: number;
  low: number;
  high: number;
}

function rampThrough(rooms: readonly Room[], door: Box): Ramp | null {
  const way = doorway(rooms, door);
  if (!way) return null;
  const [low, high] = [way.before.lift ?? 0, way.behind.lift ?? 0];
  if (low === high) return null;
  const alongX = way.along === 'z';
  const [along, across] = alongX ? [door.x, door.z] : [door.z, door.x];
  const [half, depth] = alongX ? [door.hw, door.hd] : [door.hd, door.hw];
  return { alongX, along, half: half + DOOR_MARGIN, across, reach: doorRampHalfLength(depth, high - low), low, high };
}

/** By the doors of a layout: feet ask for its floor many times a tick. */
const rampsByDoors = new WeakMap<readonly Box[], readonly Ramp[]>();

function rampsOf(rooms: readonly Room[], doors: readonly Box[]): readonly Ramp[] {
  let ramps = rampsByDoors.get(doors);
  if (!ramps) {
    ramps = doors.flatMap((door) => rampThrough(rooms, door) ?? []);
    rampsByDoors.set(doors, ramps);
  }
  return ramps;
}

/** How a door lies: the two rooms that it joins, and along which axis one walks through it. */
export function doorway(
  rooms: readonly Room[],
  { x, z }: Box,
): { along: 'x' | 'z'; before: Room; behind: Room } | null {
  const find = (test: (room: Room) => boolean) => rooms.find(test);
  const besideX = (room: Room) => x >= room.x0 && x <= room.x1;
  const besideZ = (room: Room) => z >= room.z0 && z <= room.z1;
  const [south, north] = [
    find((room) => room.z1 === z && besideX(room)),
    find((room) => room.z0 === z && besideX(room)),
  ];
  if (south && north) return { along: 'z', before: south, behind: north };
  const [west, east] = [find((room) => room.x1 === x && besideZ(room)), find((room) => room.x0 === x && besideZ(room))];
  return west && east ? { along: 'x', before: west, behind: east } : null;
}

/** The floor at a point: a room's own, or a ramp through a door between two floors. */
export function roomLiftAt(rooms: readonly Room[], doors: readonly Box[], x: number, z: number): number {
  for (const ramp of rampsOf(rooms, doors)) {
    const past = (ramp.alongX ? z : x) - ramp.across;
    if (Math.abs(past) > ramp.reach || Math.abs((ramp.alongX ? x : z) - ramp.along) > ramp.half) continue;
    return lerp(ramp.low, ramp.high, clamp01((past + ramp.reach) / (2 * ramp.reach)));
  }
  for (const room of rooms) if (x >= room.x0 && x <= room.x1 && z >= room.z0 && z <= room.z1) return room.lift ?? 0;
  return 0;
}

/** The floor of a hall: level but for its dais. */
export function daisLiftAt({ dais, daisRaised }: HallLayout, x: number, z: number): number {
  if (!daisRaised) return 0;
  const square = (x - dais.x) ** 2 + (z - dais.z) ** 2;
  if (square <= dais.r ** 2) return DAIS.height;
  return square <= (dais.r + DAIS.stepWidth) ** 2 ? DAIS.step : 0;
}

type Stretch = [from: number, to: number];

function union(stretches: Stretch[]): Stretch[] {
  const merged: Stretch[] = [];
  for (const [from, to] of stretches.sort((a, b) => a[0] - b[0])) {
    const last = merged[merged.length - 1];
    if (last && from <= last[1]) last[1] = Math.max(last[1], to);
    else merged.push([from, to]);
  }
  return merged;
}

function without(walls: Stretch[], [cutFrom, cutTo]: Stretch): Stretch[] {
  return walls
    .flatMap(([from, to]): Stretch[] => [
      [from, Math.min(to, cutFrom)],
      [Math.max(from, cutTo), to],
    ])
    .filter(([from, to]) => from < to);
}

/** Two rooms that touch share one wall, with their doors cut out of it. */
export function roomWallSegments(rooms: readonly Room[], doors: readonly Box[]): RoomWall[] {
  return axes.flatMap(({ axis, across, from, to, near, far, halfAlong, halfAcross }) => {
    const lines = [...new Set(rooms.flatMap((room) => [room[near], room[far]]))].sort((a, b) => a - b);
    return lines.flatMap((fixed) => {
      const walls = union(
        rooms.filter((room) => room[near] === fixed || room[far] === fixed).map((room) => [room[from], room[to]]),
      );
      return doors
        .filter((door) => Math.abs(fixed - door[across]) <= door[halfAcross] + DOOR_MARGIN)
        .map((door): Stretch => [door[axis] - door[halfAlong], door[axis] + door[halfAlong]])
        .reduce(without, walls)
        .map(([a, b]) => ({ axis, fixed, a, b }));
    });
  });
}

const box = ({ x, z, hw, hd }: Box): CollisionShape => ({ type: 'obb', x, z, hw, hd, rot: 0 });
const circle = ({ x, z }: Point, r: number): CollisionShape => ({ type: 'circle', x, z, r });
/** One sees over it from higher up. */
const standable = (shape: CollisionShape, moveTopY: number): CollisionShape => ({
  ...shape,
  moveTopY,
  cameraTopY: moveTopY,
  standable: true,
});

export function roomWallColliders(
  rooms: readonly Room[],
  doors: readonly Box[],
  decor: RoomsLayout['decor'] = [],
  halfThickness = 1,
  ledges: RoomsLayout['ledges'] = [],
): CollisionShape[] {
  return [
    ...roomWallSegments(rooms, doors).map(({ axis, fixed, a, b }) =>
      axis === 'x'
        ? box({ x: (a + b) / 2, z: fixed, hw: (b - a) / 2, hd: halfThickness })
        : box({ x: fixed, z: (a + b) / 2, hw: halfThickness, hd: (b - a) / 2 }),
    ),
    ...decor.flatMap((item) => (item.r && item.r > 0 ? circle(item, item.r) : [])),
    ...ledges.map((ledge) => standable(box(ledge), roomLiftAt(rooms, doors, ledge.x, ledge.z) + ledge.top)),
  ];
}

/** Picks a tomb's variant, for its collider and its model alike. */
export function tombHash({ x, z }: Point): number {
  return hash01(x, z, 6101);
}

const plainTomb = (tomb: Point) => box({ ...tomb, hw: TOMB.halfWidth, hd: TOMB.halfDepth });

const tombDressings = {
  coffins(tomb: Point, floorY: number): CollisionShape[] {
    const { ridge, eave } = tombHash(tomb) < 0.55 ? COFFINS.plain : COFFINS.decorated;
    const topSlope = {
      kind: 'ridge',
      axis: 'z',
      pitch: (ridge - eave) / TOMB.halfWidth,
      eaveY: floorY + eave,
    } as const;
    return [{ ...standable(plainTomb(tomb), floorY + ridge), cameraTopY: floorY + eave, topSlope }];
  },
  cargo({ x, z }: Point, floorY: number): CollisionShape[] {
    const crates = tombHash({ x, z }) < 0.5;
    return [
      standable(box({ x, z: z - 1, hw: 1, hd: 1 }), floorY + (crates ? 1.1 : 0.9)),
      standable(box({ x: x + (crates ? 0.3 : -0.3), z: z - 1.2, hw: 0.55, hd: 0.55 }), floorY + (crates ? 2.1 : 1.7)),
      standable(
        circle({ x: x + (crates ? 0.1 : -0.1), z: z + 1.3 }, crates ? 0.85 : 0.7),
        floorY + (crates ? 1.9 : 1.4),
      ),
    ];
  },
};

function shellWalls(layout: HallLayout): CollisionShape[] {
  const { shellPolygon: outline, wallX, endWallHw = 24, sideWallZ, sideWallHd, zMin, zMax } = layout;
  if (outline) {
    return outline.map((corner, index) => {
      const { center, halfWidth, rotation } = segmentFootprint('', corner, outline[(index + 1) % outline.length], 0);
      return { type: 'obb', ...center, hw: halfWidth, hd: 1, rot: rotation };
    });
  }
  return [
    ...[-wallX, wallX].map((x) => box({ x, z: sideWallZ, hw: 1, hd: sideWallHd })),
    ...[zMax, zMin].map((z) => box({ x: 0, z, hw: endWallHw, hd: 1 })),
  ];
}

function furniture(layout: HallLayout, tomb: (place: Point) => CollisionShape | CollisionShape[]): CollisionShape[] {
  return [
    ...layout.stubs.map(box),
    ...layout.pillars.map((pillar) => circle(pillar, PILLAR_RADIUS)),
    ...layout.tombs.flatMap(tomb),
    ...(layout.clutter ?? []).map((item) => circle(item, CLUTTER_RADIUS)),
  ];
}

export function dungeonInteriorColliders(
  layout: InteriorLayout,
  tombDressing?: keyof typeof tombDressings,
  floorY = 0,
): CollisionShape[] {
  if (layout.rooms) return roomWallColliders(layout.rooms, layout.doors ?? [], layout.decor, 1, layout.ledges);
  return [
    ...shellWalls(layout),
    ...furniture(layout, (tomb) => (tombDressing ? tombDressings[tombDressing](tomb, floorY) : plainTomb(tomb))),
  ];
}

/** Hazards stop feet but not eyes: leave them out for sight. */
export function interiorPropColliders(layout: HallLayout, withHazards: boolean): CollisionShape[] {
  const hazards = withHazards ? (layout.hazards ?? []).filter((hazard) => hazard.blocksMovement) : [];
  return [...furniture(layout, plainTomb), ...hazards.map((hazard) => circle(hazard, hazard.rx ?? hazard.r))];
}
