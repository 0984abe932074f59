// Walls that were built to be leant on: courses of rough granite over a foot that spreads.

import type { Matrix4 } from 'three';
import { at, type Triple } from '../solid/faces';
import type { Paint } from '../solid/paints';
import { around, type SolidModel } from '../solid/solidModel';
import { granite, quoin } from './paints';

/** A point of a wall that looks to +z: `along` runs from -1 to 1 as one faces it, and `out` is toward oneself. */
export type Wall = (along: number, y: number, out: number) => Triple;

const COURSE = 0.76;
const JOINT = 0.05;
const corners = (wall: Wall, [left, right]: number[], [low, high]: number[], out: number): Triple[] => [
  wall(left, low, out),
  wall(right, low, out),
  wall(right, high, out),
  wall(left, high, out),
];

/** One cushion of stone, which fills its place up to the middle of the joints. */
function cushion(model: SolidModel, wall: Wall, across: number[], up: number[], edge: number, paint: Paint): void {
  const tone = 0.84 + model.stray(0.14);
  const back = corners(wall, across, up, 0);
  const face = corners(
    wall,
    [across[0] + edge, across[1] - edge],
    [up[0] + JOINT, up[1] - JOINT],
    0.06 + 0.06 * model.random(),
  );
  model.face(face, paint, tone);
  for (const [k, shade] of [0.55, 0.75, 1.12, 0.75].entries()) {
    const next = (k + 1) % 4;
    model.face([back[k], back[next], face[next], face[k]], paint, shade * tone);
  }
}

/** Rows of stones between two heights. `half` is half the wall's width in yards. */
export function courses(model: SolidModel, wall: Wall, half: number, from: number, to: number, cornered = true): void {
  const rows = Math.max(1, Math.round((to - from) / COURSE));
  for (let row = 0; row < rows; row++) {
    const up = [from + ((to - from) * row) / rows, from + ((to - from) * (row + 1)) / rows];
    for (let left = -1, right = left; left < 1; left = right) {
      const isFirst = left === -1;
      right = left + (isFirst && cornered ? (row % 2 ? 0.5 : 0.85) : 0.85 + 0.85 * model.random()) / half;
      if (right > 1 - 0.5 / half) right = 1;
      const isCorner = cornered && (isFirst || right === 1);
      cushion(model, wall, [left, right], up, JOINT / half, isCorner ? quoin : model.pick(granite));
    }
  }
}

export interface Keep {
  /** Half sizes. */
  x: number;
  z: number;
  height: number;
  /** How much wider the foot is, on each side. */
  batter?: number;
  /** Where its walls begin. */
  foot?: number;
}

export type Side = 'front' | 'right' | 'back' | 'left';
const sides: readonly Side[] = ['front', 'right', 'back', 'left'];

/** A squat tower on the origin. Answers places on its walls that look outward. */
export function raiseKeep(model: SolidModel, { x, z, height, batter = 0.4, foot = 0 }: Keep) {
  const spreadAt = (y: number) => batter * Math.max(0, 1 - y / (0.7 * height)) ** 2;
  for (const [k, turn] of around(4).entries()) {
    const [half, deep] = k % 2 ? [z, x] : [x, z];
    const wall: Wall = (along, y, out) => {
      const wider = spreadAt(y) + out;
      return [along * (half + wider), y, deep + wider];
    };
    model.within(at(0, 0, 0, turn), () => courses(model, wall, half, foot, height));
  }
  return (side: Side, along: number, y: number, out = 0): Matrix4 => {
    const k = sides.indexOf(side);
    const deep = (k % 2 ? x : z) + spreadAt(y) + 0.09 + out;
    return at(0, 0, 0, (k * Math.PI) / 2).multiply(at(along, y, deep));
  };
}
