// Frostbound: a hall that water broke into and never left.

import { anyAshlar, coldFlag, flame } from '../interiors/paints';
import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { clump, crystal, strewn } from './growths';

const ice = p.paint('rift_ice', 0x86bfe6, 'Metal');
const paleIce = p.paint('rift_ice_pale', 0xc4e6fa, 'Metal');
const deepIce = p.paint('rift_ice_deep', 0x4f86b8, 'Metal');
const snow = p.paint('rift_snow', 0xc4d2e2, 'Cloth');
const ices = [ice, paleIce, deepIce];

/** Hangs from `place`. */
function icicle(model: SolidModel, [x, y, z]: Triple, length: number): void {
  model.turned(
    at(x, y - length, z),
    [
      [0, 0],
      [0.05 * length, 0.45 * length],
      [0.11 * length, length],
    ],
    model.pick(ices),
    { sides: 5, rough: 0.1 },
  );
}

/** Of stone up to the shoulder, above that all ice, with a light frozen into it. */
export function pillar(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.9, 0.4, 1.9], anyAshlar(model), { bevel: 0.1 });
  for (const [k, y] of [0.4, 1.5, 2.6].entries())
    model.turned(
      at(0, y, 0, 0.4 * k),
      [
        [0.74, 0],
        [0.76, 0.1],
        [0.74, 1],
        [0.68, 1.1],
      ],
      anyAshlar(model),
      { sides: 9, rough: 0.02 },
    );
  for (const [k, turn] of around(7).entries()) {
    const [foot, tall] = [k % 2 ? 0 : 1.4, 4.4 + 2.6 * model.random()];
    model.within(at(0, 0, 0, turn), () =>
      crystal(model, at(0, foot, 0.55, 0, -0.04 + model.stray(0.05)), tall, 0.36, ices[k % 3]),
    );
  }
  crystal(model, at(0, 3.2, 0, 1), 4.9, 0.6, paleIce);
  crystal(model, at(0.05, 2.6, 0.72, 0.5, 0.03), 2.1, 0.24, flame);
  crystal(model, at(-0.05, 2.6, -0.72, 0.5, -0.03), 2.1, 0.24, flame);
  for (const turn of around(4, 0.3))
    model.within(at(0, 0, 0, turn), () => crystal(model, at(0, 0, 0.85, 0, 0.42), 1.3, 0.2, model.pick(ices)));
}

/** Whoever lay here looks out of the ice. */
export function tomb(model: SolidModel): void {
  model.box(at(0, 0, 0), [2.1, 0.5, 4.1], anyAshlar(model), { bevel: 0.08 });
  model.box(at(0, 0.46, 0, 0.02), [1.8, 1.15, 3.7], ice, { bevel: 0.3, jitter: 0.05, taper: 0.84 });
  model.box(at(0, 1.5, 0.1), [0.7, 0.16, 2.5], deepIce, { taper: 0.7, bevel: 0.06 });
  model.lump(at(0, 1.6, 1.35), [0.26, 0.18, 0.3], deepIce, { rough: 0.06 });
  model.box(at(0, 1.63, 0.2), [0.12, 0.07, 1.9], p.steel);
  for (const [x, z, tall] of [
    [-0.9, -1.7, 1.9],
    [0.95, -1.4, 1.4],
    [0.9, 1.75, 1.2],
    [-0.95, 1.2, 0.9],
  ])
    crystal(model, at(x, 0, z, z, 0.1 * z, -0.16 * x), tall, 0.24, model.pick(ices));
}

export function clutterA(model: SolidModel): void {
  clump(model, at(0, 0, 0), 6, 1.9, ices, 0.55);
  crystal(model, at(0.16, 0, 0.24, 1, 0.3), 0.8, 0.12, flame);
}

/** A drift with a sword in it. */
export function clutterB(model: SolidModel): void {
  model.lump(at(0, 0.05, 0), [0.85, 0.42, 0.75], snow, { rough: 0.08, vary: 0.02 });
  model.within(at(0.1, 0.3, 0, 0.4, 0.16, 0.2), () => {
    model.box(at(0, 0, 0), [0.1, 0.75, 0.03], p.steel);
    model.box(at(0, 0.72, 0), [0.36, 0.06, 0.07], p.iron, { closed: true });
    model.box(at(0, 0.76, 0), [0.06, 0.22, 0.06], p.leather);
  });
  model.lump(at(-0.4, 0.2, 0.34), [0.16, 0.15, 0.18], p.steel, { rough: 0.05 });
}

/** Water that froze as it ran down the wall. */
export function wallA(model: SolidModel): void {
  for (const [k, x] of spread(-1.5, 1.5, 8).entries()) {
    const [top, wide] = [5.6 + model.stray(0.5), 0.3 + 0.14 * model.random()];
    model.turned(
      at(x, 0, 0.1 + 0.12 * (k % 2)),
      [
        [wide * 1.7, 0],
        [wide * 1.1, 0.5],
        [wide * 0.8, 2.4],
        [wide * 1.1, 3.1],
        [wide * 0.7, 4.4],
        [wide * 0.2, top],
      ],
      ices[k % 3],
      { sides: 5, rough: 0.12, vary: 0.1 },
    );
  }
  model.lump(at(0, 0, 0.5), [1.9, 0.3, 0.5], snow, { rough: 0.08, vary: 0.02 });
}

/** Icicles along the cornice, and a drift at the foot. */
export function wallB(model: SolidModel): void {
  for (const x of spread(-1.8, 1.8, 11))
    icicle(model, [x, 5.5, 0.16 + model.stray(0.08)], 0.5 + 1.5 * model.random() ** 2);
  for (const side of bothSides)
    model.lump(at(side * 0.9, 0, 0.25), [1.25, 0.42 + 0.2 * side, 0.6], snow, { rough: 0.08, vary: 0.02 });
}

export function ring(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.5, 0.22, 0.5], coldFlag, { bevel: 0.05 });
  crystal(model, at(0, 0.2, 0), 1.05, 0.17, flame);
  strewn(model, 4, [0.2, 0.26], () => crystal(model, at(0, 0.1, 0, 0, 0.3), 0.6, 0.1, model.pick(ices)));
}

/** Around a pool: what froze at its edge. */
export function rim(model: SolidModel): void {
  model.lump(at(0, 0.02, 0), [0.62, 0.2, 0.42], snow, { rough: 0.12, vary: 0.03 });
  for (const x of [-0.3, 0.26])
    crystal(model, at(x, 0, 0.05, x, 0.3, -x), 0.55 + 0.3 * model.random(), 0.11, model.pick(ices));
}
