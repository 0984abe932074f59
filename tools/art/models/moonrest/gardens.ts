// What the people of Moonrest do all night.

import { leaf } from '../foliage/petals';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import {
  darkStalk,
  fleece,
  indigoSlab,
  lilacPetal,
  moonlight,
  moonSilver,
  nightTile,
  pearlPetal,
  petalLight,
  rosePetal,
  stalk,
} from './paints';
import { bloom } from './petals';

/** Lira wants covers for every bed. This one has been tucked in already. */
export function flowerCot(model: SolidModel): void {
  model.box(at(0, 0.18, 0), [1.25, 0.34, 2], indigoSlab);
  for (const x of bothSides)
    for (const z of bothSides) {
      lathe(model, at(0.66 * x, 0, z), [0.07, 0, 0.05, 0.3, 0.05, z < 0 ? 1.05 : 0.7], moonSilver, 5);
      model.lump(at(0.66 * x, z < 0 ? 1.12 : 0.76, z), [0.09, 0.09, 0.09], moonSilver, { rough: 0 });
    }
  for (const [y, z] of [
    [0.95, -1],
    [0.62, 1],
  ])
    model.beam([-0.66, y, z], [0.66, y, z], 0.05, moonSilver);
  for (const x of spread(-0.4, 0.4, 3)) model.beam([x, 0.5, -1], [x, 0.95, -1], 0.04, moonSilver);
  model.box(at(0, 0.46, 0.28), [1.36, 0.2, 1.42], rosePetal, { bevel: 0.09, taper: 0.92, jitter: 0.05 });
  for (const x of [-0.36, 0.02, 0.4]) model.box(at(x, 0.5, 0.3), [0.17, 0.18, 1.38], fleece, { taper: 0.95 });
  model.box(at(0, 0.6, -0.36), [1.42, 0.14, 0.34], fleece, { bevel: 0.04 });
  model.box(at(0, 0.5, -0.76), [1.16, 0.16, 0.36], fleece, { bevel: 0.07, jitter: 0.05 });
  // Heads on the pillow, and not one of them asleep.
  for (const x of [-0.42, 0, 0.42])
    model.within(at(x, 0.62, -0.66 + model.stray(0.06), model.stray(0.4), 0.5), () => {
      for (const [far, high, offset] of [
        [0.34, 0.16, 0],
        [0.24, 0.3, 0.5],
      ])
        bloom(
          model,
          5,
          [
            [0.05, 0.02, 0.6],
            [0.7 * far, 0.6 * high, 0.56],
            [far, high, 0],
          ],
          { paints: [lilacPetal], inside: [offset ? pearlPetal : rosePetal], veins: 0 },
          offset,
        );
      model.lump(at(0, 0.16, 0), [0.09, 0.09, 0.09], moonlight, { rough: 0 });
    });
}

/** Somebody planted a parasol. */
export function bellStall(model: SolidModel): void {
  bough(
    model,
    spine(-0.9, 0, -0.75, -1.12, 1.3, -0.8, -0.85, 2.5, -0.5, -0.2, 2.95, -0.05, 0.05, 2.8, 0.1),
    0.13,
    stalk,
    {
      tip: 0.6,
      sides: 6,
    },
  );
  model.within(at(0.05, 0, 0.1), () => {
    const bell = [
      [0.1, 2.86, Math.PI / 7],
      [0.55, 2.72, Math.PI / 7],
      [0.95, 2.4, Math.PI / 7],
      [1.2, 2.08, 0.36],
      [1.42, 1.95, 0],
    ] as const;
    bloom(model, 7, bell, { paints: [petalLight, rosePetal], inside: [lilacPetal, lilacPetal, pearlPetal] });
    lathe(model, at(0, 2.02, 0), [0, 0, 0.16, 0.12, 0.12, 0.34, 0.04, 0.6], p.pane, 6);
  });
  for (const [k, turn] of spread(-0.95, 0.95, 5).entries())
    model.within(at(0, 0, -0.5, turn), () => {
      model.box(at(0, 0, 1.25), [0.62, 0.78, 0.34], k % 2 ? lilacPetal : pearlPetal, { taper: 0.9 });
      model.box(at(0, 0.78, 1.25), [0.74, 0.09, 0.56], nightTile, { closed: true });
      model.within(at(0, 0.87, 1.25), () => wares(model, k));
    });
  leaf(
    model,
    at(-0.95, 0, -0.7, -2.4),
    [
      [0, 0, 0.1],
      [0.25, 0.6, 0.26],
      [0.5, 0.75, 0],
    ],
    { paints: [darkStalk], inside: [stalk] },
  );
}

/** Bulbs, wool and bottled moonlight. */
function wares(model: SolidModel, kind: number): void {
  if (kind % 2)
    for (const x of [-0.15, 0.15])
      lathe(
        model,
        at(x, 0, 0),
        [0.1, 0, 0.13, 0.1, 0.12, 0.24, 0.05, 0.3, 0.06, 0.36],
        kind === 1 ? moonlight : petalLight,
        6,
      );
  else if (kind === 2)
    for (const [x, y] of [
      [-0.17, 0.12],
      [0.17, 0.12],
      [0, 0.34],
    ])
      model.lump(at(x, y, 0), [0.17, 0.15, 0.17], fleece);
  else {
    lathe(model, at(0, 0, 0), [0.12, 0, 0.26, 0.12, 0, 0.1], moonSilver, 7);
    for (const turn of around(4))
      lathe(model, at(0.11 * Math.sin(turn), 0.1, 0.11 * Math.cos(turn)), [0, 0, 0.08, 0.07, 0.02, 0.18], rosePetal, 5);
  }
}

/** A loom in the round, with half a moon on it. */
export function moonLoom(model: SolidModel): void {
  for (const side of bothSides) model.beam([0.5 * side, 0, -0.3], [0.2 * side, 0.75, 0], 0.09, moonSilver);
  model.beam([0, 0, 0.45], [0, 0.7, 0.02], 0.09, moonSilver);
  model.within(at(0, 1.55, 0, 0, -0.12), () => {
    model.hoop(at(0, 0, 0), 0.95, 0.1, 0.12, moonSilver, 16);
    const rows = spread(-0.84, 0.84, 9);
    for (let k = 1; k < rows.length; k++) {
      const [low, high] = [rows[k - 1], rows[k]];
      const wide = (x: number) => Math.sqrt(Math.max(0, 0.84 ** 2 - x * x));
      const corners: Triple[] = [
        [0.45 * wide(low) - 0.1, low, 0],
        [wide(low), low, 0],
        [wide(high), high, 0],
        [0.45 * wide(high) - 0.1, high, 0],
      ];
      model.sheet(corners, fleece, 0.95 + model.stray(0.05));
    }
    for (const x of spread(-0.6, 0.1, 5)) {
      const tall = Math.sqrt(0.84 ** 2 - x * x);
      model.beam([x, -tall, 0], [x, tall, 0], 0.02, fleece);
    }
  });
  lathe(model, at(0.45, 0, 0.3), [0.2, 0, 0.27, 0.2, 0.25, 0.28], darkStalk, 7);
  for (const turn of around(3))
    model.lump(at(0.45 + 0.1 * Math.sin(turn), 0.32, 0.3 + 0.1 * Math.cos(turn)), [0.13, 0.12, 0.13], fleece);
}

/** What will be planted out next, which is always now. */
export function nightPots(model: SolidModel): void {
  for (const [x, z, size, paint] of [
    [-0.4, -0.1, 1, indigoSlab],
    [0.28, -0.3, 0.8, lilacPetal],
    [0.05, 0.38, 0.62, nightTile],
  ] as const)
    model.within(at(x, 0, z, 3 * size).multiply(at(0, 0, 0).makeScale(size, size, size)), () => {
      lathe(model, at(0, 0, 0), [0.2, 0, 0.33, 0.32, 0.38, 0.36, 0.38, 0.46, 0.3, 0.44, 0, 0.4], paint, 9);
      for (const turn of around(4, size))
        leaf(
          model,
          at(0, 0.42, 0, turn),
          [
            [0.04, 0, 0.05],
            [0.3, 0.32, 0.14],
            [0.55, 0.22, 0],
          ],
          { paints: [darkStalk], inside: [stalk] },
        );
      bough(model, spine(0, 0.4, 0, 0.05, 0.8, 0, 0, 1.05, 0), 0.04, stalk, { tip: 0.8, sides: 3 });
      for (const [far, high, offset] of [
        [0.36, 0.16, 0],
        [0.24, 0.32, 0.5],
      ])
        model.within(at(0, 1.02, 0), () =>
          bloom(
            model,
            5,
            [
              [0.04, 0, 0.6],
              [0.7 * far, 0.6 * high, 0.56],
              [far, high, 0],
            ],
            { paints: [lilacPetal], inside: [offset ? pearlPetal : rosePetal], veins: 0 },
            offset,
          ),
        );
      model.lump(at(0, 1.16, 0), [0.08, 0.1, 0.08], moonlight, { rough: 0 });
    });
}
