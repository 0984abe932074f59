// Beasts that look out from the gables, cut from boards as thick as an arm is long.

import { type Matrix4, ShapeUtils, Vector2 } from 'three';
import { at, type Triple } from '../solid/faces';
import { shard } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { bothSides, type SolidModel } from '../solid/solidModel';
import { carved, carvedShade, fang, ochre, pitch } from './paints';

/** A board of this outline, counter-clockwise, as thick as twice `half`. */
export function board(model: SolidModel, outline: readonly number[][], half: number, paint: Paint, rim = paint): void {
  const corner = ([x, y]: number[], side: number): Triple => [x, y, side * half];
  const points = outline.map(([x, y]) => new Vector2(x, y));
  for (const triangle of ShapeUtils.triangulateShape(points, [])) {
    model.face(
      triangle.map((k) => corner(outline[k], 1)),
      paint,
    );
    model.face(
      triangle.toReversed().map((k) => corner(outline[k], -1)),
      paint,
      0.94,
    );
  }
  for (const [k, from] of outline.entries()) {
    const to = outline[(k + 1) % outline.length];
    model.face([corner(from, 1), corner(from, -1), corner(to, -1), corner(to, 1)], rim, 0.95);
  }
}

/** It looks along +x, its neck on the origin. The jaws stand wide open: it is singing, they say. */
const BEAST = [
  [-0.42, -0.5],
  [0.3, -0.5],
  [0.36, 0.1],
  [0.26, 0.5],
  [0.78, 0.42],
  [1.04, 0.56],
  [0.98, 0.7],
  [0.42, 0.86],
  [0.36, 1],
  [0.98, 1.06],
  [1.2, 1.26],
  [1.12, 1.5],
  [0.86, 1.44],
  [0.42, 1.6],
  [0.16, 1.68],
  [-0.12, 2.16],
  [-0.46, 1.66],
  [-0.62, 1.3],
  [-0.66, 0.9],
  [-0.92, 0.72],
  [-0.64, 0.44],
  [-0.56, 0.05],
];

export function beastHead(model: SolidModel, place: Matrix4, size: number): void {
  model.within(place.clone().multiply(at(0, 0, 0).makeScale(size, size, size)), () => {
    board(model, BEAST, 0.2, carved, carvedShade);
    for (const side of bothSides) {
      model.disc(at(0.24, 1.33, side > 0 ? 0.2 : -0.2, side > 0 ? 0 : Math.PI), 0.12, 0.04, pitch[1], 5);
      model.beam([0.42, 1.5, 0.2 * side], [0.02, 1.46, 0.24 * side], 0.1, ochre);
      model.beam([-0.3, 0, 0.2 * side], [-0.2, 1.1, 0.2 * side], 0.1, ochre);
      for (const [x, y, turn] of [
        [0.98, 1.08, Math.PI],
        [0.62, 1.02, Math.PI],
        [0.86, 0.62, 0],
      ])
        shard(model, at(x, y, 0.1 * side, 0, 0, turn), 0.26, 0.07, fang);
      // Seen from the front it has ears too.
      shard(model, at(-0.22, 1.4, 0.16 * side, 0, 0.6 * side, 0.12), 0.85, 0.17, carved);
    }
  });
}

/** A board along an arc that begins upright and bends toward +x; `widths` go from its root to its end. */
function bentBoard(bend: number, length: number, widths: readonly number[]): number[][] {
  const sides = [-1, 1].map((side) => {
    let [x, y] = [0, 0];
    return widths.map((width, k) => {
      const turn = (bend * k) / (widths.length - 1);
      if (k > 0) {
        x += (length / (widths.length - 1)) * Math.sin(turn);
        y += (length / (widths.length - 1)) * Math.cos(turn);
      }
      return [x + side * width * Math.cos(turn), y - side * width * Math.sin(turn)];
    });
  });
  return [...sides[1], ...sides[0].toReversed()];
}

/** Five marks, wider than a door. `reach` is from the wrist to the longest claw. */
export function winterClaw(model: SolidModel, place: Matrix4, reach: number): void {
  const wide = 0.115 * reach;
  model.within(place, () => {
    board(
      model,
      [
        [-0.2, -0.24],
        [0.2, -0.24],
        [0.38, 0.04],
        [0.33, 0.28],
        [0.12, 0.4],
        [-0.12, 0.4],
        [-0.33, 0.28],
        [-0.38, 0.04],
      ].map((corner) => corner.map((part) => part * reach)),
      0.3,
      carvedShade,
    );
    for (const [k, aside] of [-1.25, -0.55, 0, 0.55, 1.25].entries()) {
      const length = reach * [0.36, 0.4, 0.42, 0.4, 0.36][k];
      const root = [0.3 * reach * Math.sin(aside), 0.08 * reach + 0.26 * reach * Math.cos(aside)];
      model.within(at(root[0], root[1], 0.08, 0, 0, -0.75 * aside), () => {
        board(model, bentBoard(0, length, [wide, 0.92 * wide, 1.12 * wide, 0.9 * wide]), 0.27, carved, carvedShade);
        // They hook inward, as they would round a latch.
        const hook = aside === 0 ? 0.25 : -0.9 * Math.sign(aside);
        model.within(at(0, 0.94 * length, 0.05, 0, 0.35), () =>
          board(
            model,
            bentBoard(hook, 0.95 * length, [0.8 * wide, 0.78 * wide, 0.6 * wide, 0.34 * wide, 0.01]),
            0.14,
            fang,
          ),
        );
      });
    }
  });
}
