// All stonework that one walks on, above all the three castles: where it raises the ground, and which bodies keep a walker
// off its flanks and on its walks.

import { hasCustomTopology } from '../activeWorld';
import { BEACON_STAIR } from '../models/beaconStair';
import type { CollisionShape, Point } from '../shared/geometry';
import { MOVEMENT } from '../shared/movement';
import { lerp } from '../shared/numbers';
import { nearBeaconStair, spiralStairLift } from './beaconStair';
import { dawnholdCastle } from './dawnhold';
import { drakelandsCastle } from './drakelandsCastle';
import {
  type Castle,
  holds,
  type KeepGate,
  type KeepRamp,
  type KeepRect,
  type KeepTower,
  PARAPET,
  piecesOf,
  rampHeightAt,
  rectAlong,
  stoneworkAt,
  towerRect,
  type WallWalkLine,
  wallRects,
} from './keep';
import { lastKeep, WARD_STAIR, wardLiftAt } from './lastKeep';

export const castles: readonly Castle[] = [lastKeep, drakelandsCastle, dawnholdCastle];

/** The one whose pad, grown by a margin, holds the point. */
export function castleAt(x: number, z: number, margin = 0): Castle | undefined {
  for (const castle of castles)
    if (holds(castle.layout.pad, x, z, margin)) return hasCustomTopology() ? undefined : castle;
  return undefined;
}

/** Whether the ground may be stone here, or within a margin. */
export const isAmongStonework = (x: number, z: number, margin = 0): boolean =>
  !!castleAt(x, z, margin) || nearBeaconStair(x, z, margin);

/** The height of the terrace that buildings and people stand on; minus infinity where there is none. */
export function terraceAt(x: number, z: number): number {
  const lift = castleAt(x, z) === lastKeep ? wardLiftAt(x, z) : 0;
  return lift > 0 ? lastKeep.layout.pad.h + lift : -Infinity;
}

/** The height of whatever is built to be walked on; minus infinity where there is nothing. */
export function raisedGroundAt(x: number, z: number): number {
  const castle = castleAt(x, z);
  if (castle) return Math.max(stoneworkAt(castle, x, z), terraceAt(x, z));
  const lift = nearBeaconStair(x, z, 0) ? spiralStairLift(x, z) : 0;
  return lift > 0 ? BEACON_STAIR.ground + lift : -Infinity;
}

/** Those up to the walls, and those down from a terrace. */
export function stairsOf({ ramps, court, layout }: Castle): KeepRamp[] {
  if (!court?.h || !court.exits) return [...ramps];
  const down = { axis: 'z', a0: court.z1 + WARD_STAIR, a1: court.z1, h0: layout.pad.h, h1: court.h } as const;
  return [...ramps, ...court.exits.map(({ a0, a1 }) => ({ ...down, b0: a0, b1: a1 }))];
}

/** Round the top of a tower, but for where a walk or a stair arrives. */
function towerParapets(castle: Castle, tower: KeepTower): WallWalkLine[] {
  const rect = towerRect(tower);
  const ways = [
    ...castle.walls.filter((wall) => wall.hAbs === tower.hAbs).flatMap(wallRects),
    ...castle.ramps
      .filter((ramp) => ramp.h1 === tower.hAbs)
      .map((ramp) => rectAlong(ramp.axis, ramp, ramp.b0, ramp.b1)),
  ];
  return (['x', 'z'] as const).flatMap((axis) =>
    [-1, 1].flatMap((outward) => {
      const edge = (axis === 'x' ? tower.z : tower.x) + outward * tower.hw;
      const justOutside = edge + outward * 0.1;
      const stretchOf = ({ x0, x1, z0, z1 }: KeepRect) => (axis === 'x' ? { a0: x0, a1: x1 } : { a0: z0, a1: z1 });
      const arriving = ways.filter((way) =>
        axis === 'x' ? justOutside > way.z0 && justOutside < way.z1 : justOutside > way.x0 && justOutside < way.x1,
      );
      const line = edge - (outward * PARAPET.thickness) / 2;
      return piecesOf(stretchOf(rect), arriving.map(stretchOf))
        .filter(({ a0, a1 }) => a1 - a0 > PARAPET.thickness)
        .map((piece) => ({ axis, line, ...piece, top: tower.hAbs + PARAPET.height }));
    }),
  );
}

export const parapetsOf = (castle: Castle): WallWalkLine[] => [
  ...castle.walkLines,
  ...castle.towers.flatMap((tower) => towerParapets(castle, tower)),
];

export const parapetRect = ({ axis, line }: WallWalkLine, piece: KeepGate): KeepRect =>
  rectAlong(axis, piece, line - PARAPET.thickness / 2, line + PARAPET.thickness / 2);

/** A round turret against the outer face of a wall. */
export interface Turret extends Point {
  r: number;
  /** Of its wall. */
  hAbs: number;
}

const WIDEST_POSTERN = 3; // yards

/** Two flank every great gate. */
export function gateTurretsOf({ walls }: Castle): Turret[] {
  return walls.flatMap(({ axis, line, th, outward, hAbs, gates }) => {
    const r = 0.55 * th;
    const across = line + outward * (th / 2 + r - PARAPET.thickness);
    return gates
      .filter(({ a0, a1, breach }) => !breach && a1 - a0 > WIDEST_POSTERN)
      .flatMap(({ a0, a1 }) => [a0 - r - 0.3, a1 + r + 0.3])
      .map((along) => ({ x: axis === 'x' ? along : across, z: axis === 'x' ? across : along, r, hAbs }));
  });
}

export const BRAZIER_RADIUS = 0.55;

/** One on every tower, in the corner where it is in nobody's way, and two at the head of a terrace's stairs. */
export function braziersOf({ layout, towers, court }: Castle): (Point & { y: number })[] {
  const middle = { x: (layout.wx0 + layout.wx1) / 2, z: (layout.wz0 + layout.wz1) / 2 };
  const onTowers = towers.map(({ x, z, hw, hAbs }) => {
    const aside = hw - PARAPET.thickness - BRAZIER_RADIUS - 0.2;
    return { x: x + Math.sign(x - middle.x) * aside, y: hAbs, z: z + Math.sign(z - middle.z) * aside };
  });
  const { h: y = 0, z1 = 0, exits = [] } = court ?? {};
  return [...onTowers, ...exits.flatMap(({ a0, a1 }) => [a0 - 1, a1 + 1].map((x) => ({ x, y, z: z1 - 1 })))];
}

function block({ x0, x1, z0, z1 }: KeepRect, top: number): CollisionShape {
  const size = { hw: (x1 - x0) / 2, hd: (z1 - z0) / 2 };
  return { type: 'obb', x: x0 + size.hw, z: z0 + size.hd, ...size, rot: 0, moveTopY: top, cameraTopY: top };
}

const flank = (rect: KeepRect, top: number): CollisionShape => ({ ...block(rect, top), raisedGround: true });

/** A yard at a time, each piece as high as its lower end. */
function stairFlanks(ramp: KeepRamp): CollisionShape[] {
  const pieces = ramp.h0 === ramp.h1 ? 1 : Math.ceil(Math.abs(ramp.a1 - ramp.a0));
  return Array.from({ length: pieces }, (_, piece) => {
    const [a0, a1] = [piece, piece + 1].map((end) => lerp(ramp.a0, ramp.a1, end / pieces));
    return flank(rectAlong(ramp.axis, { a0, a1 }, ramp.b0, ramp.b1), rampHeightAt(ramp, a0));
  });
}

export function castleColliders(castle: Castle): CollisionShape[] {
  const { layout, walls, towers, court, steps = [] } = castle;
  return [
    ...walls.flatMap((wall) => wallRects(wall).map((rect) => flank(rect, wall.hAbs))),
    ...towers.map((tower) => flank(towerRect(tower), tower.hAbs)),
    ...stairsOf(castle)
      .flatMap(stairFlanks)
      // The lowest steps are taken from the ground, also by creatures that come from beside the stair.
      .filter(({ moveTopY = 0 }) => moveTopY > layout.pad.h + MOVEMENT.stepHeight),
    ...(court?.h ? [flank(court, court.h)] : []),
    ...parapetsOf(castle).map((line) => ({
      ...block(parapetRect(line, line), line.top + Math.max(0, line.rise ?? 0)),
      // One looks and shoots through the crenels.
      cameraTopY: -Infinity,
    })),
    ...gateTurretsOf(castle).map(({ x, z, r, hAbs }) => ({ type: 'circle' as const, x, z, r, cameraTopY: hAbs })),
    ...braziersOf(castle).map(({ x, y, z }) => ({ type: 'circle' as const, x, z, r: BRAZIER_RADIUS, cameraTopY: y })),
    ...steps.map(({ x, z, hw, hd, top }) => ({
      ...block({ x0: x - hw, x1: x + hw, z0: z - hd, z1: z + hd }, top),
      standable: true,
    })),
  ];
}
