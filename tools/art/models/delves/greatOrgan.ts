// The organ at the end of the Litany. Its pipes open like a hand toward the vault; up to its belt it has stood in water, which
// left it dark and hung it with weed. Drawn at a quarter of its size.

import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { bothSides, type SolidModel } from '../solid/solidModel';
import { bogOak, raisePipe, tarnish } from './organPipes';

const weed = p.paint('organ_weed', 0x47683f, 'Cloth');

/** As it stands: yards from the middle, and up; and by how much it leans outward. */
interface GreatPipe {
  out: number;
  height: number;
  radius: number;
  lean: number;
}

const front: readonly GreatPipe[] = [
  { out: 0, height: 17.8, radius: 0.86, lean: 0 },
  { out: 1.78, height: 17, radius: 0.82, lean: 0.02 },
  { out: 3.48, height: 15.7, radius: 0.77, lean: 0.045 },
  { out: 5.08, height: 14, radius: 0.71, lean: 0.075 },
  { out: 6.56, height: 12, radius: 0.64, lean: 0.11 },
  { out: 7.9, height: 10, radius: 0.57, lean: 0.15 },
  { out: 9.1, height: 8, radius: 0.5, lean: 0.19 },
];
/** Half hidden between those. */
const behind: readonly GreatPipe[] = front.slice(1).map(({ out, height, radius, lean }, k) => ({
  out: (out + front[k].out) / 2,
  height: height + 2.2,
  radius: 0.6 * radius,
  lean: (lean + front[k].lean) / 2,
}));
/** They rise again toward the corners of the room. */
const wings: readonly GreatPipe[] = [3.6, 3.9, 4.4, 5.1, 6.2, 7.6, 9.2, 10.8, 12.2, 12.8, 11.6, 9.4].map(
  (height, k) => ({
    out: 10.4 + 1.02 * k,
    height,
    radius: 0.42,
    lean: 0,
  }),
);

const SIZE = 4;
const FOOT = 0.16;
/** The corners of the room come forward. */
const forwardAt = (out: number): number => 0.22 * Math.max(0, out - 10);
/** Of a pipe's height. */
const BELT = 0.56;

function standPipe(model: SolidModel, side: number, { out, height, radius, lean }: GreatPipe, back = 0): void {
  const [r, tall] = [radius / SIZE, height / SIZE];
  model.within(at((side * out) / SIZE, FOOT, (forwardAt(out) - back) / SIZE, 0, 0, -side * lean), () =>
    raisePipe(model, {
      radius: r,
      height: tall,
      mouth: 0.6 * r + 0.17 * tall,
      stained: BELT * tall,
      isTarnished: back > 0,
      sides: 7,
    }),
  );
}

/** Where a pipe's front is, at a share of its height. */
function frontOf({ out, height, radius, lean }: GreatPipe, side: number, share: number): Triple {
  const up = share * height;
  return [
    (side * (out + up * Math.sin(lean))) / SIZE,
    FOOT + (up * Math.cos(lean)) / SIZE,
    (forwardAt(out) + radius + 0.1) / SIZE,
  ];
}

function hangWeed(model: SolidModel, [x, y, z]: Triple): void {
  const [half, length] = [0.02 + 0.025 * model.random(), 0.2 + 0.75 * model.random()];
  const sway = model.stray(0.06);
  model.face(
    [
      [x + sway, y - length, z],
      [x + half, y, z + 0.03],
      [x - half, y, z + 0.03],
    ],
    weed,
    0.6 + 0.4 * model.random(),
  );
}

/** Dark wood that holds them together, one pipe to the next. */
function gird(model: SolidModel, pipes: readonly GreatPipe[], side: number, share: number): void {
  for (let k = 1; k < pipes.length; k++) {
    const [from, to] = [frontOf(pipes[k - 1], side, share), frontOf(pipes[k], side, share)];
    model.beam(from, to, 0.13, bogOak, 0.1);
    for (const part of [0.15, 0.5, 0.8])
      hangWeed(model, from.map((value, axis) => value + (to[axis] - value) * part) as Triple);
  }
}

export function greatOrgan(model: SolidModel): void {
  for (const side of bothSides) {
    for (const pipe of front) if (pipe.out > 0 || side > 0) standPipe(model, side, pipe);
    for (const pipe of behind) standPipe(model, side, pipe, 1.1);
    for (const pipe of wings) standPipe(model, side, pipe);
    gird(model, front, side, BELT);
    gird(model, wings, side, 0.6);
    model.box(at(side * 1.2, 0, 0), [2.5, FOOT, 0.6], bogOak, { bevel: 0.02 });
    model.box(at(side * 4, 0, 0.34, -side * 0.21), [3.3, FOOT, 0.4], bogOak, { bevel: 0.02 });
    // It spoke to the room through these.
    for (const [k, out] of [0.45, 0.95, 1.42, 1.86].entries()) {
      const place = at(side * out, 0.34 + 0.05 * k, 0.26, side * 0.3 * k, Math.PI / 2 - 0.34);
      model.turned(
        place,
        [
          [0.02, 0],
          [0.035, 0.5],
          [0.12, 0.8],
        ],
        tarnish,
        { sides: 8 },
      );
    }
  }
}
