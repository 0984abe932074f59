// What a harbour square is for.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { lamp } from './boats';
import { along, bundle, tuft } from './bundles';
import { deckPlank, gilt, rope, slateFeather, tar, tarredPlank, workSail } from './paints';

/** By its tail. */
function fish(model: SolidModel, [x, y, z]: Triple, length: number): void {
  lathe(
    model,
    at(x, y - length, z),
    [0, 0, 0.14 * length, 0.25 * length, 0.13 * length, 0.5 * length, 0.02, 0.9 * length],
    slateFeather,
    5,
  );
  model.sheet(
    [
      [x - 0.14 * length, y + 0.1, z],
      [x, y - 0.12 * length, z],
      [x + 0.14 * length, y + 0.1, z],
    ],
    slateFeather,
  );
}

export function fishStall(model: SolidModel): void {
  for (const x of bothSides) {
    for (const z of [-0.75, 0.85]) model.pole([1.05 * x, 0, z], [1.08 * x, 2.1, z], 0.08, tar);
    bundle(
      model,
      along(6, (share) => [1.1 * x, 2 + 0.62 * Math.sin(Math.PI * share), 1 - 2 * share]),
      0.11,
      { sides: 5, bound: 0.7 },
    );
  }
  const folds = along(7, (share) => [0, 1.98 + 0.66 * Math.sin(Math.PI * share), 1.04 - 2.08 * share]);
  for (const [k, x] of spread(-1, 0.6, 5).entries())
    for (let fold = 1; fold < folds.length; fold++) {
      const [[, low, front], [, high, back]] = [folds[fold - 1], folds[fold]];
      const strip: Triple[] = [
        [x, low, front],
        [x + 0.4, low, front],
        [x + 0.4, high, back],
        [x, high, back],
      ];
      model.sheet(strip, k % 2 ? gilt : workSail);
    }
  model.box(at(0, 0, 0.45), [2, 0.75, 0.7], tarredPlank, { taper: 1.06 });
  model.box(at(0, 0.75, 0.45), [2.3, 0.09, 0.9], deckPlank, { closed: true });
  model.beam([-1.05, 1.86, 0.85], [1.05, 1.86, 0.85], 0.06, rope);
  for (const x of [-0.85, -0.5, 0.45, 0.8]) fish(model, [x, 1.8, 0.85], 0.62 + model.stray(0.12));
  for (const [k, x] of spread(-0.8, 0.8, 6).entries())
    lathe(model, at(x, 0.9, 0.2, 0.2 * k, Math.PI / 2), [0, 0, 0.08, 0.15, 0.07, 0.3, 0, 0.55], slateFeather, 5);
  lamp(model, [0, 1.85, 0.85], 0.17);
}

/** Fresh water stands where the reeds are greenest. Three sheaves hold the rope. */
export function tideWell(model: SolidModel): void {
  const ring = (y: number, out: number) =>
    around(13).map((turn): Triple => [out * Math.sin(turn), y, out * Math.cos(turn)]);
  for (const [y, out] of [
    [0.2, 1.4],
    [0.55, 1.35],
    [0.88, 1.3],
  ])
    bundle(model, [...ring(y, out), ring(y, out)[0]], 0.2, { sides: 5, bound: 1.35 });
  lathe(model, at(0, 0.5, 0), [1.25, 0, 0, 0], p.water, 11);
  for (const turn of around(3, 0.25)) {
    const head: Triple = [-0.16 * Math.sin(turn), 3.5, -0.16 * Math.cos(turn)];
    bundle(model, [[1.5 * Math.sin(turn), 0, 1.5 * Math.cos(turn)], head], 0.13, { tip: 0.7, sides: 5, bound: 0.9 });
    tuft(model, head, 0.5, 0.6);
  }
  model.beam([0, 3.2, 0], [0, 1.9, 0], 0.05, rope);
  lathe(model, at(0, 1.45, 0), [0.17, 0, 0.24, 0.42, 0.2, 0.4, 0, 0.36], tarredPlank, 7);
}
