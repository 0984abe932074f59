// A castle is lists of walls, towers and stairs. What one stands on, what one bumps into, the drawn stone and the plan
// on the map are all read from them. Heights called `Abs` are the world's; a lift is measured from the pad.

import type { Point } from '../shared/geometry';
import { lerp, smoothstep } from '../shared/numbers';
import { type Bounds, distanceToBounds } from '../zones/zoneDef';

export interface KeepRect {
  x0: number;
  x1: number;
  z0: number;
  z1: number;
}

export interface KeepLayout {
  /** The ground is levelled to `h` here. */
  pad: KeepRect & { h: number };
  /** The middle lines of the four curtain walls. */
  wx0: number;
  wx1: number;
  wz0: number;
  wz1: number;
  /** Yards from one buttress to the next. */
  module: number;
  wallTh: number;
  walkAbs: number;
  watchAbs: number;
  towerHw: number;
}

/** A stretch along a wall, both ends included. */
export interface KeepGate {
  a0: number;
  a1: number;
}

export interface KeepTower extends Point {
  hAbs: number;
  hw: number;
  tall: boolean;
}

/** It runs along `axis` from `a0` to `a1`, of which either may be the larger, and covers `b0` to `b1` across. */
export interface KeepRamp extends KeepGate {
  axis: 'x' | 'z';
  b0: number;
  b1: number;
  h0: number;
  h1: number;
}

/** It runs along `axis`; `line` is the other coordinate of its middle. */
export interface KeepWall extends KeepGate {
  axis: 'x' | 'z';
  line: number;
  th: number;
  hAbs: number;
  /** The side of `line` that looks away from the castle. */
  outward: 1 | -1;
  /** A breach is a gap like any other, but has no arch. */
  gates: readonly (KeepGate & { breach?: boolean })[];
}

/** Where a parapet stands. Beside a stair its top at `a1` is `rise` higher than at `a0`. */
export interface WallWalkLine extends KeepGate {
  axis: 'x' | 'z';
  line: number;
  top: number;
  rise?: number;
}

export interface KeepStep extends Point {
  hw: number;
  hd: number;
  top: number;
}

export interface Castle {
  id: string;
  layout: KeepLayout;
  /** Yards over which the pad runs out into the land. */
  blend: number;
  /** The four curtain walls come first. */
  walls: readonly KeepWall[];
  towers: readonly KeepTower[];
  ramps: readonly KeepRamp[];
  walkLines: readonly WallWalkLine[];
  /** The yard that its plan shows. With `h` it is a terrace, and `exits` are the stairs down from its edge at `z1`. */
  court?: KeepRect & { h?: number; exits?: readonly KeepGate[] };
  /** Blocks to climb: they are bodies, not ground. */
  steps?: readonly KeepStep[];
}

/** A parapet stands this far outward of its wall's middle, and this high above the walk. */
export const PARAPET = { outset: 1.2, height: 1.56, thickness: 0.6 };
const SHORTEST_PIECE = 1; // yards

export const boundsOf = ({ x0, x1, z0, z1 }: KeepRect): Bounds => ({ minX: x0, maxX: x1, minZ: z0, maxZ: z1 });

export function holds({ x0, x1, z0, z1 }: KeepRect, x: number, z: number, margin = 0): boolean {
  return x >= x0 - margin && x <= x1 + margin && z >= z0 - margin && z <= z1 + margin;
}

/** 1 on the pad, 0 where the land is its own again. */
export function padBlend({ layout, blend }: Castle, x: number, z: number): number {
  return 1 - smoothstep(0, blend, distanceToBounds(boundsOf(layout.pad), x, z));
}

/** What is left of a stretch between its openings. */
export function piecesOf({ a0, a1 }: KeepGate, openings: readonly KeepGate[]): KeepGate[] {
  const pieces: KeepGate[] = [];
  let from = a0;
  for (const opening of [...openings.toSorted((a, b) => a.a0 - b.a0), { a0: a1, a1 }]) {
    const to = Math.min(opening.a0, a1);
    if (to > from) pieces.push({ a0: from, a1: to });
    from = Math.max(from, opening.a1);
  }
  return pieces;
}

/** The rectangle of a stretch that runs along an axis. */
export function rectAlong(axis: 'x' | 'z', { a0, a1 }: KeepGate, b0: number, b1: number): KeepRect {
  const [low, high] = [Math.min(a0, a1), Math.max(a0, a1)];
  const [near, far] = [Math.min(b0, b1), Math.max(b0, b1)];
  return axis === 'x' ? { x0: low, x1: high, z0: near, z1: far } : { x0: near, x1: far, z0: low, z1: high };
}

export const wallRects = (wall: KeepWall): KeepRect[] =>
  piecesOf(wall, wall.gates).map((piece) =>
    rectAlong(wall.axis, piece, wall.line - wall.th / 2, wall.line + wall.th / 2),
  );

export const towerRect = ({ x, z, hw }: KeepTower): KeepRect => ({ x0: x - hw, x1: x + hw, z0: z - hw, z1: z + hw });

type BySide<Value> = Partial<Record<'wx0' | 'wx1' | 'wz0' | 'wz1', Value>>;
const SIDES = ['wx0', 'wx1', 'wz0', 'wz1'] as const;

export function curtainWalls(layout: KeepLayout, gates: BySide<KeepWall['gates'][number]>): KeepWall[] {
  const { wx0, wx1, wz0, wz1, wallTh: th, walkAbs: hAbs } = layout;
  return SIDES.map((side) => ({
    ...(side.startsWith('wx')
      ? { axis: 'z', a0: wz0 - th / 2, a1: wz1 + th / 2 }
      : { axis: 'x', a0: wx0 - th / 2, a1: wx1 + th / 2 }),
    line: layout[side],
    th,
    hAbs,
    outward: side.endsWith('0') ? -1 : 1,
    gates: gates[side] ? [gates[side]] : [],
  }));
}

/** In the order low x and low z, high x and low z, low x and high z, high x and high z. */
export function cornerTowers({ wx0, wx1, wz0, wz1, ...layout }: KeepLayout, watch: number): KeepTower[] {
  return [wz0, wz1]
    .flatMap((z) => [wx0, wx1].map((x) => ({ x, z })))
    .map((corner, index) => ({
      ...corner,
      hAbs: index === watch ? layout.watchAbs : layout.walkAbs,
      hw: layout.towerHw,
      tall: index === watch,
    }));
}

/** From tower to tower along the curtain walls, but for their gates and what is `bare`. */
export function wallWalkLines(layout: KeepLayout, walls: readonly KeepWall[], bare: BySide<KeepGate>): WallWalkLine[] {
  const inset = layout.towerHw + layout.wallTh / 2;
  return SIDES.flatMap((side, index) => {
    const { axis, line, outward, gates, a0, a1 } = walls[index];
    return piecesOf({ a0: a0 + inset, a1: a1 - inset }, bare[side] ? [...gates, bare[side]] : gates)
      .filter((piece) => piece.a1 - piece.a0 > SHORTEST_PIECE)
      .map((piece) => ({
        axis,
        line: line + outward * PARAPET.outset,
        ...piece,
        top: layout.walkAbs + PARAPET.height,
      }));
  });
}

export const rampHeightAt = ({ a0, a1, h0, h1 }: KeepRamp, along: number): number =>
  lerp(h0, h1, (along - a0) / (a1 - a0));

/** The highest wall, tower or stair at a point; minus infinity where there is none. */
export function stoneworkAt({ layout, walls, towers, ramps }: Castle, x: number, z: number): number {
  let highest = -Infinity;
  if (!holds(layout.pad, x, z)) return highest;
  for (const wall of walls) {
    const along = wall.axis === 'x' ? x : z;
    if (Math.abs((wall.axis === 'x' ? z : x) - wall.line) > wall.th / 2 || along < wall.a0 || along > wall.a1) continue;
    if (!wall.gates.some((gate) => along >= gate.a0 && along <= gate.a1)) highest = Math.max(highest, wall.hAbs);
  }
  for (const tower of towers) {
    if (Math.abs(x - tower.x) <= tower.hw && Math.abs(z - tower.z) <= tower.hw) highest = Math.max(highest, tower.hAbs);
  }
  for (const ramp of ramps) {
    const along = ramp.axis === 'x' ? x : z;
    const across = ramp.axis === 'x' ? z : x;
    if (across < ramp.b0 || across > ramp.b1 || (along - ramp.a0) * (along - ramp.a1) > 0) continue;
    highest = Math.max(highest, rampHeightAt(ramp, along));
  }
  return highest;
}
