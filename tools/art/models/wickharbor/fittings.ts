// What is let into Wickharbor's walls, and what comes out of its roofs.

import type { Matrix4 } from 'three';
import { bone } from '../drifthaven/bones';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import {
  door as doors,
  greyWood,
  harbourBlue,
  hemp,
  ironwork,
  oilskin,
  oldOilskin,
  paleSlab,
  slab,
  tarred,
} from './paints';

const lampGlow = p.paint('lampGlow', 0xffb04c, null);

/** Flat on a wall. */
function board(
  model: SolidModel,
  x: number,
  y: number,
  z: number,
  width: number,
  height: number,
  paint: p.Paint,
): void {
  const [left, right, top] = [x - width / 2, x + width / 2, y + height];
  model.face(
    [
      [left, y, z],
      [right, y, z],
      [right, top, z],
      [left, top, z],
    ],
    paint,
  );
}

/** Small, deep, and under a stone that is there for good. */
export function pane(model: SolidModel, place: Matrix4, width = 0.7, height = 0.75): void {
  model.within(place, () => {
    board(model, 0, -0.02, 0.03, width + 0.24, height + 0.04, harbourBlue);
    board(model, 0, 0.04, 0.05, width, height - 0.06, p.pane);
    board(model, 0, 0, 0.07, 0.08, height, tarred);
    board(model, 0, 0.46 * height, 0.07, width, 0.08, tarred);
    model.box(at(0, height - 0.02, 0.03), [width + 0.5, 0.2, 0.34], slab, { closed: true, bevel: 0 });
    board(model, 0, -0.16, 0.09, width + 0.34, 0.16, paleSlab);
  });
}

/** In two halves, since nobody opens all of a door here. */
export function halfDoor(model: SolidModel, place: Matrix4, width = 1.05, height = 2): void {
  model.within(place, () => {
    for (const side of bothSides)
      for (const [k, y] of [0, 0.36, 0.7].entries())
        model.box(
          at(side * (width / 2 + 0.16), y * height, 0.02),
          [0.34 + 0.08 * (k % 2), 0.34 * height, 0.36],
          paleSlab,
          {
            vary: 0.12,
          },
        );
    model.box(at(0, height, 0.04), [width + 0.95, 0.32, 0.5], slab, { closed: true });
    for (const [from, to, paint] of [
      [0, 0.55, doors[0]],
      [0.56, 1, doors[1]],
    ] as const)
      for (const x of spread(-width / 3, width / 3, 3))
        model.box(at(x, from * height, 0), [0.32 * width, (to - from) * height, 0.12], paint, { vary: 0.18, bevel: 0 });
    for (const y of [0.2, 0.78]) board(model, 0, y * height, 0.075, 0.94 * width, 0.09, ironwork);
    model.box(at(0, 0, 0.32), [width + 0.5, 0.16, 0.55], paleSlab, { vary: 0.1 });
  });
}

/** A chimney that has turned its back: out of the roof at the origin of `place`, and away toward its +x. */
export function cowl(model: SolidModel, place: Matrix4, height: number, girth = 0.34): void {
  const [bend, reach] = [height - 1.7 * girth, 2.3 * girth];
  const pipe: Triple[] = [
    [0, 0, 0],
    [0, 0.6 * bend, 0],
    [0.08 * reach, bend, 0],
    [0.45 * reach, bend + 0.75 * girth, 0],
    [reach, bend + 0.72 * girth, 0],
  ];
  model.within(place, () => {
    model.box(at(0, 0, 0), [2.9 * girth, 0.42 * height, 2.9 * girth], paleSlab, { taper: 0.9 });
    model.box(at(0, 0.42 * height, 0), [3.2 * girth, 0.14, 3.2 * girth], slab, { closed: true });
    bone(model, pipe, [girth, 0.92 * girth, girth, 1.1 * girth, 1.45 * girth], {
      paint: ironwork,
      sides: 7,
      steps: 1,
      flat: 1,
    });
    model.within(at(reach, bend + 0.72 * girth, 0, Math.PI / 2), () => {
      model.hoop(at(0, 0, 0), 1.62 * girth, 0.22 * girth, 0.5 * girth, oilskin, 8);
      model.disc(at(0, 0, -0.02), 1.35 * girth, 0.06, p.gloom, 8);
    });
    model.socket('Socket_Smoke', [reach + 0.3, bend + 0.8 * girth, 0]);
  });
}

export function bench(model: SolidModel, place: Matrix4, width: number): void {
  model.within(place, () => {
    for (const side of bothSides) model.box(at(side * (width / 2 - 0.2), 0, 0), [0.3, 0.4, 0.36], paleSlab);
    model.box(at(0, 0.38, 0), [width, 0.12, 0.42], greyWood, { closed: true });
  });
}

/** For the road: it has turned its back as well, and its light is in its collar. That hangs toward -x. */
export function stormLamp(model: SolidModel): void {
  for (const [k, side] of [0.95, 0.76, 0.58].entries())
    model.box(at(model.stray(0.04), 0.27 * k, 0, 0.6 * k), [side, 0.3, side], k % 2 ? slab : paleSlab, {
      closed: true,
      jitter: 0.05,
    });
  const mast: Triple[] = [
    [0.04, 0.6, 0],
    [0.12, 2.6, 0],
    [0.06, 4.2, 0],
    [-0.3, 5.05, 0],
    [-0.85, 5.15, 0],
    [-1.15, 4.78, 0],
  ];
  bone(model, mast, [0.13, 0.105, 0.1, 0.115, 0.16, 0.25], { paint: ironwork, sides: 7, flat: 1 });
  for (const y of [1.7, 1.84, 1.98]) model.hoop(at(0.1, y, 0, 0, Math.PI / 2), 0.18, 0.07, 0.12, hemp, 7);
  model.within(at(-1.17, 4.76, 0, 0, 0, -0.42), () => {
    lathe(model, at(0, -0.12, 0), [0.42, 0, 0.44, 0.1, 0.27, 0.2], oilskin, 9);
    lathe(model, at(0, -0.62, 0), [0.1, 0, 0.21, 0.08, 0.25, 0.34, 0.2, 0.56], lampGlow, 7);
    for (const turn of [0, Math.PI / 2]) model.hoop(at(0, -0.33, 0, turn), 0.34, 0.035, 0.035, ironwork, 8);
  });
  model.socket('LightSocket', [-1.25, 4.45, 0]);
}

/** In the paints of the house that it stands by, so that it costs no draw call of its own. */
export function cask(model: SolidModel, x: number, z: number, height = 0.8): void {
  const [half, belly] = [0.3 * height, 0.38 * height];
  lathe(model, at(x, 0, z), [half, 0, belly, 0.5 * height, half, height, 0, 0.94 * height], greyWood, 8);
  for (const y of [0.2, 0.72])
    lathe(model, at(x, y * height, z), [0.37 * height, 0, 0.37 * height, 0.09 * height], ironwork, 8);
}

export function chest(model: SolidModel, place: Matrix4, size: number): void {
  model.within(place, () => {
    model.box(at(0, 0, 0), [size, 0.86 * size, size], oldOilskin, { bevel: 0 });
    for (const y of [0, 0.72])
      model.box(at(0, y * size, 0), [1.07 * size, 0.16 * size, 1.07 * size], greyWood, { bevel: 0 });
  });
}
