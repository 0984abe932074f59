// Boneyard: what is built here was once alive.

import { anyAshlar, flame, wax } from '../interiors/paints';
import { bough, hornedSkull } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { skull } from '../solid/wares';
import { strewn } from './growths';

const oldBone = p.paint('rift_old_bone', 0xc2b594, 'Plaster');
const dust = p.paint('rift_bone_dust', 0x968d7a, 'Plaster');
const bones = [p.bone, oldBone];

function candle(model: SolidModel, x: number, y: number, z: number, height: number): void {
  model.turned(
    at(x, y, z),
    [
      [0.08, 0],
      [0.06, height],
      [0, height],
    ],
    wax,
    { sides: 6 },
  );
  model.turned(
    at(x, y + height, z),
    [
      [0, 0],
      [0.045, 0.06],
      [0, 0.2],
    ],
    flame,
    { sides: 4, vary: 0 },
  );
}

/** The spine of something that would not fit under any roof. */
export function pillar(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [1, 0],
      [0.9, 0.3],
      [0.6, 0.4],
    ],
    dust,
    { sides: 10, rough: 0.06 },
  );
  for (const [k, y] of spread(0.35, 6.9, 8).entries()) {
    const paint = bones[k % 2];
    model.turned(
      at(0, y, 0, 0.2 * k),
      [
        [0.5, 0],
        [0.38, 0.2],
        [0.38, 0.6],
        [0.54, 0.84],
        [0.3, 0.9],
      ],
      paint,
      { sides: 8, rough: 0.03 },
    );
    for (const side of bothSides)
      model.within(at(0, y + 0.3, 0, 0.2 * k), () =>
        bough(
          model,
          [
            [side * 0.3, 0.1, 0],
            [side * 0.8, 0.3, -0.1],
            [side * 1.02, 0.1 + 0.5 * (k % 2), -0.2],
          ],
          0.15,
          paint,
          { tip: 0.3 },
        ),
      );
  }
  for (const turn of around(4, 0.5))
    model.within(at(0, 0.3, 0, turn), () => {
      skull(model, at(0, 0, 0.72), 0.36);
      candle(model, 0.34, 0, 0.7, 0.3);
    });
}

/** Stacked as wood is. */
export function tomb(model: SolidModel): void {
  for (const [row, y] of [0, 0.3, 0.6, 0.9].entries())
    for (const z of spread(-1.8 + 0.08 * row, 1.8 - 0.08 * row, 8))
      model.pole(
        [-0.95 + 0.06 * row, y + 0.15, z],
        [0.95 - 0.06 * row, y + 0.15, z + model.stray(0.05)],
        0.16,
        bones[(row + Math.round(z)) & 1],
        {
          sides: 5,
          taper: 0.9,
        },
      );
  for (const [k, z] of spread(-1.6, 1.6, 6).entries())
    skull(model, at(k % 2 ? 0.32 : -0.3, 1.18, z, k % 2 ? 0.5 : -0.4), 0.42);
  for (const [x, z] of [
    [0.5, -1.1],
    [-0.5, 0.2],
    [0.45, 1.4],
  ])
    candle(model, x, 1.2, z, 0.34);
}

export function clutterA(model: SolidModel): void {
  hornedSkull(model, at(0, 0, 0.2, 0.3, -0.1), 1.3, oldBone, flame);
  strewn(model, 5, [0.4, 0.7], (k) => model.pole([-0.3, 0.07, 0], [0.3, 0.08, 0.04], 0.06, bones[k % 2], { sides: 4 }));
}

export function clutterB(model: SolidModel): void {
  for (const side of bothSides)
    for (const [k, z] of spread(-0.55, 0.55, 4).entries())
      bough(
        model,
        [
          [side * 0.1, 0, z],
          [side * 0.74, 0.35, z],
          [side * 0.66, 1 - 0.12 * k, z + 0.06],
          [side * 0.2, 1.35 - 0.14 * k, z + 0.14],
        ],
        0.08,
        bones[k % 2],
        { tip: 0.4, sides: 4 },
      );
  model.pole([0, 0.05, -0.75], [0, 0.05, 0.75], 0.1, oldBone, { sides: 5 });
}

/** Shelves, and who lies on them. */
export function wallA(model: SolidModel): void {
  for (const y of [0.5, 1.5, 2.5, 3.5]) {
    model.box(at(0, y, 0.1), [3.4, 0.16, 0.6], anyAshlar(model), { closed: true, bevel: 0.03 });
    for (const [k, x] of spread(-1.3, 1.3, 5).entries())
      if (model.random() < 0.82) skull(model, at(x, y + 0.16, 0.14, model.stray(0.5)), 0.44);
      else candle(model, x, y + 0.16, 0.2 + 0.01 * k, 0.3);
  }
  for (const side of bothSides) model.box(at(side * 1.72, 0, 0.1), [0.3, 4.6, 0.66], anyAshlar(model), { bevel: 0.05 });
  model.box(at(0, 4.5, 0.1), [3.9, 0.34, 0.76], anyAshlar(model), { closed: true, bevel: 0.05 });
}

/** Two ribs that hold the wall up, and a row of teeth between them. */
export function wallB(model: SolidModel): void {
  for (const [k, x] of [-1.5, 0, 1.5].entries()) {
    const spine: Triple[] = [
      [x, 0, 0.55],
      [x, 2, 0.34],
      [x + 0.1, 4.2, 0.3],
      [x + 0.2, 6, 0.62],
      [x + 0.2, 7.2, 1.3],
    ];
    bough(model, spine, 0.3, bones[k % 2], { tip: 0.3, sides: 6 });
  }
  model.lump(at(0, 0, 0.4), [1.7, 0.3, 0.5], dust, { rough: 0.12 });
  skull(model, at(-0.7, 0.2, 0.6, 0.4), 0.4);
}

export function ring(model: SolidModel): void {
  skull(model, at(0, 0, 0), 0.5);
  candle(model, 0, 0.48, 0, 0.24);
  for (const side of bothSides) candle(model, side * 0.34, 0, 0.2, 0.3);
}

/** Around a pool: a jaw. */
export function rim(model: SolidModel): void {
  model.lump(at(0, 0.02, 0), [0.7, 0.15, 0.3], dust, { rough: 0.12 });
  for (const x of spread(-0.55, 0.55, 5))
    model.turned(
      at(x, 0.05, 0, 0, 0.2, model.stray(0.2)),
      [
        [0.1, 0],
        [0.07, 0.26],
        [0, 0.5 + 0.2 * model.random()],
      ],
      model.pick(bones),
      { sides: 5 },
    );
}

/** Against a wall: the foot of a rib, where it rises out of the ground. */
const FOOT: Triple[] = [
  [0, 0, 1],
  [0, 0.7, 0.4],
  [0, 2.4, 0.16],
  [0, 4.2, 0.4],
];

export function rib(model: SolidModel): void {
  bough(model, FOOT, 0.7, oldBone, { tip: 0.78, sides: 8 });
  model.lump(at(0, 0, 0.6), [1, 0.32, 0.8], dust, { rough: 0.14 });
}

/** What closes over the hall. */
export function arch(model: SolidModel): void {
  const way: Triple[] = [
    [0, 4.1, 0.4],
    [0.1, 5.9, 1.2],
    [0.25, 7.4, 2.7],
    [0.4, 8.5, 4.7],
    [0.5, 9.2, 7],
    [0.55, 9.4, 9.2],
  ];
  bough(model, way, 0.55, oldBone, { tip: 0.28, sides: 8 });
}

export function stump(model: SolidModel): void {
  rib(model);
  for (const turn of around(4, 0.3))
    model.turned(
      at(0.26 * Math.sin(turn), 4.1, 0.4 + 0.26 * Math.cos(turn), turn, 0.2),
      [
        [0.24, 0],
        [0, 0.5 + 0.5 * model.random()],
      ],
      oldBone,
      { sides: 4 },
    );
}
