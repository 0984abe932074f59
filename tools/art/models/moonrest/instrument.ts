// An astronomer's great instrument has grown out of the well. It is for finding the moon, and it has found it.

import { leaf } from '../foliage/petals';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import {
  darkStalk,
  fleece,
  fleeceLight,
  indigoSlab,
  lilacPetal,
  midnight,
  moonlight,
  moonSea,
  moonSilver,
  nightTile,
  pearlPetal,
  petalInside,
  petalOutside,
  rosePetal,
  stalk,
  starlight,
  sunBrass,
  tarnish,
} from './paints';
import { bloom } from './petals';

/** A pool, and the moon in it. */
export function moonPool(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [1.45, 0, 1.5, 0.5, 1.62, 0.78, 1.6, 0.9, 1.3, 0.9, 1.25, 0.6], indigoSlab, 16);
  lathe(model, at(0, 0.76, 0), [1.64, 0, 1.66, 0.1, 1.6, 0.17, 1.5, 0.16], moonSilver, 16);
  lathe(model, at(0, 0.62, 0), [1.3, 0, 0, 0], midnight, 14);
  lathe(model, at(0.25, 0.64, -0.3), [0.52, 0, 0, 0.005], moonlight, 12);
  bloom(
    model,
    8,
    [
      [1.5, 0, 0.36],
      [1.62, 0.36, 0.34],
      [1.74, 0.62, 0.2],
      [1.84, 0.74, 0],
    ],
    { paints: [lilacPetal, pearlPetal], inside: [rosePetal], opens: 1, veins: 0 },
    0.5,
  );
}

const HEART = 5.6;
const TILT = 0.5;

/** The stalk that carries it, of three that have grown round each other. */
export function sphereStalk(model: SolidModel): void {
  for (const turn of around(3, 0.25))
    model.within(at(0, 0, 0, turn), () => {
      const line = spread(0, 1, 9).map((share): Triple => {
        const angle = 3.6 * share;
        const out = 1.05 * (1 - share) ** 1.6 + 0.2 + 0.5 * share ** 4;
        return [out * Math.sin(angle), 0.5 + 5.1 * share, out * Math.cos(angle)];
      });
      bough(model, line, 0.24, stalk, { tip: 0.65, sides: 6 });
    });
  for (const [k, turn] of around(3, 0.6).entries())
    leaf(
      model,
      at(0, 2.2 + 0.5 * k, 0, turn),
      [
        [0.2, 0, 0.12],
        [0.7, 0.45, 0.34],
        [1.2, 0.6, 0.3],
        [1.75, 0.3, 0],
      ],
      { paints: [darkStalk], inside: [stalk] },
    );
}

/** Rings that follow the sky, in a calyx of petals; and in the middle, on a hammock of moonfleece, who they are for. */
export function starSphere(model: SolidModel): void {
  for (const [count, far, high, offset] of [
    [6, 3.6, 1.7, 0],
    [6, 2.7, 2.3, 0.5],
  ])
    bloom(
      model,
      count,
      [
        [0.4, 0, Math.PI / 6],
        [0.62 * far, 0.34 * high, 0.5],
        [0.88 * far, 0.68 * high, 0.36],
        [far, 0.92 * high, 0.18],
        [1.1 * far, high, 0],
      ],
      { paints: petalOutside.slice(1), inside: petalInside, veins: 1 },
      offset,
    );

  model.within(at(0, HEART, 0), () => {
    model.hoop(at(0, 0, 0), 5.15, 0.42, 0.5, moonSilver, 40);
    for (const [k, turn] of around(24).entries())
      model.within(at(0, 0, 0, 0, 0, turn), () =>
        model.box(at(0, 5.05, 0), [0.09, k % 6 ? 0.16 : 0.42, 0.2], k % 6 ? tarnish : sunBrass),
      );
    hammock(model);
    model.within(at(0, 0, 0, 0.3, 0.12, -TILT), () => sky(model));
    moon(model, 2.2);
  });
}

function moon(model: SolidModel, radius: number): void {
  const [rows, sides] = [9, 16];
  const point = (row: number, side: number): Triple => {
    const [up, turn] = [(Math.PI * row) / rows, (2 * Math.PI * side) / sides];
    return [radius * Math.sin(up) * Math.sin(turn), -radius * Math.cos(up), radius * Math.sin(up) * Math.cos(turn)];
  };
  const isSea = (row: number, side: number) => Math.sin(1.9 * row + 0.8 * side) + Math.sin(1.1 * side - row) > 0.75;
  for (let row = 0; row < rows; row++)
    for (let side = 0; side < sides; side++)
      model.face(
        [point(row, side), point(row, side + 1), point(row + 1, side + 1), point(row + 1, side)],
        isSea(row, side) ? moonSea : moonlight,
        0.95 + model.stray(0.05),
      );
}

/** It fits the moon as a cap fits a head. Nobody knows who thought of it. */
function hammock(model: SolidModel): void {
  const ends = 1.35; // radians from its lowest point
  const point = (along: number, side: number): Triple => {
    const [angle, aside] = [ends * along, 0.85 * side * Math.cos(1.25 * along)];
    return [
      2.32 * Math.sin(angle) * Math.cos(aside),
      -2.32 * Math.cos(angle) * Math.cos(aside),
      2.32 * Math.sin(aside),
    ];
  };
  const steps = spread(-1, 1, 13);
  for (let k = 1; k < steps.length; k++)
    for (const [from, to] of [
      [-1, -0.33],
      [-0.33, 0.33],
      [0.33, 1],
    ])
      model.sheet(
        [point(steps[k - 1], from), point(steps[k - 1], to), point(steps[k], to), point(steps[k], from)],
        fleeceLight,
        0.97 + model.stray(0.03),
      );
  for (const side of bothSides) model.beam(point(0.98 * side, 0), [4.85 * side, 1.2, 0], 0.13, fleece);
}

/** What turns. Each star is on its pin; one has slipped by the breadth of a thumb. */
function sky(model: SolidModel): void {
  const ring = (y: number, radius: number, width: number, depth: number, paint = moonSilver) =>
    model.hoop(at(0, y, 0, 0, Math.PI / 2), radius, width, depth, paint, 32);
  ring(0, 4.6, 0.28, 0.34);
  for (const side of bothSides) ring(2.1 * side, 4.05, 0.2, 0.22, tarnish);
  model.hoop(at(0, 0, 0, Math.PI / 2), 4.55, 0.22, 0.28, moonSilver, 32);
  model.within(at(0, 0, 0, 0, 0, 0.42), () => {
    ring(0, 4.42, 0.14, 0.5, nightTile);
    for (const [k, turn] of around(12).entries())
      model.within(at(0, 0, 0, turn), () => {
        const long = k % 3 ? 0.75 : 1.15;
        model.beam([0, 0, 4.3], [0, 0, 4.3 + long], 0.07, moonSilver);
        star(model, [0, 0, 4.4 + long], k % 3 ? 0.24 : 0.36);
      });
  });
  // The glass looks along the axle, at the one thing up there that doesn't move.
  lathe(model, at(0, -6.1, 0), [0, 0, 0.3, 0.05, 0.34, 0.5, 0.14, 0.7, 0.11, 3.6, 0.11, 4.2], sunBrass, 8);
  lathe(model, at(0, 2, 0), [0.11, 0, 0.13, 2.2, 0.24, 2.3, 0.26, 3.6, 0.42, 3.7, 0.44, 4.2, 0.34, 4.2], sunBrass, 8);
  lathe(model, at(0, 6.1, 0), [0.36, 0, 0, 0.06], starlight, 8);
}

function star(model: SolidModel, [x, y, z]: Triple, size: number): void {
  lathe(model, at(x, y - size, z), [0, 0, 0.42 * size, size, 0, 2 * size], starlight, 4);
  model.within(at(x, y, z, 0, 0, Math.PI / 2), () =>
    lathe(model, at(0, -size, 0), [0, 0, 0.42 * size, size, 0, 2 * size], starlight, 4),
  );
}
