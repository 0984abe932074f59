// Floor pieces, drawn with their top 0.1 above the ground and then sunk to it. Their joints are open grooves.

import { at, type Triple } from '../solid/faces';
import { tussock } from '../solid/growth';
import * as p from '../solid/paints';
import { around, type SolidModel, spread } from '../solid/solidModel';
import { anyFlag, coldFlag, dirt, joint, weed } from './paints';

const TOP = 0.1;

/** One flag with worn edges and, now and then, a broken corner. */
function slab(
  model: SolidModel,
  x0: number,
  z0: number,
  x1: number,
  z1: number,
  { paint = anyFlag(model), chip = 0.35, tilt = 0.025 } = {},
): void {
  const [edge, groove] = [0.055, 0.012];
  const chipped = model.random() < chip ? 0.14 + 0.3 * model.random() : 0.05;
  const corners = [
    [x0, z1],
    [x1, z1],
    [x1, z0],
    [x0, z0],
  ];
  const turn = Math.floor(4 * model.random());
  const outline: [number, number][] = [];
  for (const [k, [x, z]] of corners.entries()) {
    if (k !== turn) {
      outline.push([x, z]);
      continue;
    }
    const [inX, inZ] = [x === x0 ? chipped : -chipped, z === z0 ? chipped : -chipped];
    // Counter-clockwise from above: which way round the corner is cut depends on where it is.
    const cut: [number, number][] = [
      [x + inX, z],
      [x, z + inZ],
    ];
    outline.push(...(k % 2 ? cut : cut.reverse()));
  }
  const [midX, midZ] = [(x0 + x1) / 2, (z0 + z1) / 2];
  const inset = (x: number, z: number, by: number): [number, number] => [
    x + Math.sign(midX - x) * by,
    z + Math.sign(midZ - z) * by,
  ];
  const [leanX, leanZ] = [model.stray(tilt), model.stray(tilt)];
  const height = (x: number, z: number) =>
    TOP - Math.abs(leanX) - Math.abs(leanZ) + (leanX * (x - midX)) / (x1 - midX) + (leanZ * (z - midZ)) / (z1 - midZ);
  const tone = 1 + model.stray(0.13);
  const rim = outline.map(([x, z]) => inset(x, z, edge));
  const top = rim.map(([x, z]): Triple => [x, height(x, z), z]);
  const foot = outline.map(([x, z]): Triple => {
    const [fx, fz] = inset(x, z, groove);
    return [fx, 0, fz];
  });
  model.face(top, paint, tone);
  for (const k of top.keys()) {
    const next = (k + 1) % top.length;
    const way: Triple[] = [foot[k], foot[next], top[next]];
    model.face(way, paint, 0.72 * tone);
    model.face([foot[k], top[next], top[k]], paint, 0.72 * tone);
  }
}

/** What shows in the joints and where a corner is gone. */
function bed(model: SolidModel, halfWidth: number, halfDepth = halfWidth): void {
  model.face(
    [
      [-halfWidth, 0.004, halfDepth],
      [halfWidth, 0.004, halfDepth],
      [halfWidth, 0.004, -halfDepth],
      [-halfWidth, 0.004, -halfDepth],
    ],
    joint,
    0.8,
  );
}

/** Four flags of unlike size. */
export function tileLarge(model: SolidModel): void {
  bed(model, 2);
  const split = model.stray(0.45);
  for (const [x0, x1] of [
    [-2, split],
    [split, 2],
  ]) {
    const cross = model.stray(0.7);
    slab(model, x0, -2, x1, cross);
    slab(model, x0, cross, x1, 2);
  }
}

function stones(model: SolidModel, count: number, reach: number): void {
  for (let k = 0; k < count; k++) {
    const size = 0.09 + 0.13 * model.random();
    const place = at(model.stray(reach), TOP - 0.02, model.stray(reach), 6 * model.random());
    model.box(place, [1.6 * size, 0.8 * size, size], anyFlag(model), { jitter: 0.1, taper: 0.7, bevel: 0 });
  }
}

export function tileLargeRocks(model: SolidModel): void {
  tileLarge(model);
  stones(model, 8, 1.5);
}

/** Earth where flags have broken away. What is left of them runs on to the next tile, so that nothing of it is square. */
export function dirtLarge(model: SolidModel): void {
  const steps = spread(-2, 2, 5);
  const height = (i: number, j: number) => 0.035 + 0.03 * Math.abs(Math.sin(3.1 * i + 5.7 * j));
  for (let i = 0; i < 4; i++)
    for (let j = 0; j < 4; j++)
      model.face(
        [
          [i, j + 1],
          [i + 1, j + 1],
          [i + 1, j],
          [i, j],
        ].map(([a, b]): Triple => [steps[a], height(a, b), steps[b]]),
        dirt,
        1 + model.stray(0.08),
      );
  const [split, cross] = [model.stray(0.4), model.stray(0.5)];
  for (const sideX of [-1, 1]) for (const sideZ of [-1, 1]) brokenFlag(model, [split, cross], [2 * sideX, 2 * sideZ]);
}

/** From one corner to another, of which the inner one is gone. */
function brokenFlag(model: SolidModel, [x0, z0]: [number, number], [x1, z1]: [number, number]): void {
  const [width, depth] = [x1 - x0, z1 - z0];
  const [lostX, lostZ] = [0.42 + 0.5 * model.random(), 0.42 + 0.5 * model.random()];
  const inset = 0.05;
  const outline: [number, number][] = [
    [x1 - Math.sign(width) * inset, z1 - Math.sign(depth) * inset],
    [x0 + Math.sign(width) * inset, z1 - Math.sign(depth) * inset],
    [x0 + Math.sign(width) * inset, z0 + lostZ * depth],
    [x0 + lostX * width, z0 + Math.sign(depth) * inset],
    [x1 - Math.sign(width) * inset, z0 + Math.sign(depth) * inset],
  ];
  if (width * depth > 0) outline.reverse();
  const [paint, tone] = [anyFlag(model), 1 + model.stray(0.12)];
  model.face(
    outline.map(([x, z]): Triple => [x, TOP - 0.02, z]),
    paint,
    tone,
  );
  for (const [k, [x, z]] of outline.entries()) {
    const [nextX, nextZ] = outline[(k + 1) % outline.length];
    model.face(
      [
        [x, 0, z],
        [nextX, 0, nextZ],
        [nextX, TOP - 0.02, nextZ],
        [x, TOP - 0.02, z],
      ],
      paint,
      0.7 * tone,
    );
  }
}

export function dirtLargeRocky(model: SolidModel): void {
  dirtLarge(model);
  stones(model, 10, 1.7);
}

/** 4 by 2: bars over a shaft. */
export function tileGrate(model: SolidModel): void {
  model.face(
    [
      [-1.7, 0.004, 0.7],
      [1.7, 0.004, 0.7],
      [1.7, 0.004, -0.7],
      [-1.7, 0.004, -0.7],
    ],
    p.gloom,
    0.5,
  );
  for (const side of [-1, 1]) {
    slab(model, -2, side > 0 ? 0.68 : -1, 2, side > 0 ? 1 : -0.68, { chip: 0 });
    slab(model, side > 0 ? 1.68 : -2, -0.68, side > 0 ? 2 : -1.68, 0.68, { chip: 0 });
  }
  for (const x of spread(-1.45, 1.45, 9)) model.box(at(x, 0.02, 0), [0.1, 0.07, 1.4], p.iron, { bevel: 0 });
  model.box(at(0, 0.035, 0), [3.4, 0.065, 0.1], p.iron, { bevel: 0 });
}

export function tileSmall(model: SolidModel): void {
  bed(model, 1);
  slab(model, -1, -1, 1, 1, { chip: 0.15 });
}

/** Cracked through. */
export function tileSmallBrokenA(model: SolidModel): void {
  bed(model, 1);
  const cross = model.stray(0.3);
  slab(model, -1, -1, 1, cross, { chip: 1, tilt: 0.04 });
  slab(model, -1, cross, 0.1, 1, { chip: 1, tilt: 0.04 });
  slab(model, 0.1, cross, 1, 1, { chip: 1, tilt: 0.05 });
}

/** A piece is missing. */
export function tileSmallBrokenB(model: SolidModel): void {
  model.face(
    [
      [-1, 0.03, 1],
      [1, 0.03, 1],
      [1, 0.03, -1],
      [-1, 0.03, -1],
    ],
    joint,
    0.9,
  );
  slab(model, -1, -1, 0.35, 0.2, { chip: 1, tilt: 0.04 });
  slab(model, -0.2, 0.2, 1, 1, { chip: 1, tilt: 0.04 });
  stones(model, 4, 0.8);
}

const weedy = (blades: number) => (model: SolidModel) => {
  tileSmall(model);
  for (const turn of around(blades, model.random()))
    tussock(model, at(0.98 * Math.sin(turn), 0.02, 0.98 * Math.cos(turn)), 0.28 + 0.16 * model.random(), weed, 4);
};
export const tileSmallWeedsA = weedy(3);
export const tileSmallWeedsB = weedy(5);

/** A rosette let into the stone, in the cold colour. */
export function tileSmallDecorated(model: SolidModel): void {
  bed(model, 1);
  slab(model, -1, -1, 1, 1, { chip: 0, tilt: 0 });
  const ring = (radius: number, turn: number): Triple => [
    radius * Math.sin(turn),
    TOP + 0.012,
    radius * Math.cos(turn),
  ];
  for (const turn of around(8)) {
    const half = Math.PI / 8;
    model.face([ring(0.62, turn), ring(0.3, turn + half), ring(0.12, turn), ring(0.3, turn - half)], coldFlag, 0.78);
  }
}

/** A block of a dais: a dressed edge over rough courses. */
export function foundation(model: SolidModel): void {
  model.box(at(0, 0, 0), [2.1, 1.5, 2.1], joint, { bevel: 0, vary: 0 });
  for (const turn of around(4))
    model.within(at(0, 0, 0, turn), () => {
      for (const [x, width] of [
        [-0.54, 1.05],
        [0.54, 1.05],
      ])
        model.box(at(x, 0, 0.62), [width, 1.4, 0.88], anyFlag(model), { bevel: 0.04 });
    });
  model.box(at(0, 1.4, 0), [2.17, 0.6, 2.17], anyFlag(model), { bevel: 0.07 });
}
