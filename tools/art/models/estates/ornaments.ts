// Statues, beds and ironwork of the garden and the harbour.

import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { lathe, petal, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { ship } from './boats';
import { GARDEN } from './styles';

const box = p.paint('clipped_box', 0x3f7a3a, 'Leaves');
const paleBox = p.paint('young_box', 0x74aa4c, 'Leaves');
const [rose, butter, lavender, white] = [0xe0577a, 0xf5cb48, 0x9678d8, 0xfbf4ee].map((hex, k) =>
  p.paint(`bedding_${k}`, hex, 'Leaves'),
);

function plinth(model: SolidModel, radius: number, height: number): void {
  const outline = [
    radius,
    0,
    radius,
    0.3,
    0.82 * radius,
    0.42,
    0.8 * radius,
    height - 0.25,
    0.92 * radius,
    height - 0.18,
  ];
  lathe(model, at(0, 0, 0), [...outline, 0.92 * radius, height, 0, height], GARDEN.stone, 8);
}

/** He sits, with his brush curled up beside him. */
export function leafyFoxStatue(model: SolidModel): void {
  plinth(model, 1.7, 0.8);
  model.lump(at(0, 1.55, -0.25), [0.95, 0.9, 0.95], box);
  model.lump(at(0, 2.5, 0.15, 0, 0.25), [0.62, 1.1, 0.6], box);
  model.lump(at(0, 2.65, 0.55), [0.4, 0.62, 0.3], paleBox);
  model.lump(at(0, 3.75, 0.35), [0.66, 0.52, 0.56], box);
  model.pole([0, 3.68, 0.65], [0, 3.55, 1.45], 0.3, paleBox, { taper: 0.25 });
  for (const side of bothSides) {
    lathe(model, at(0.38 * side, 4, 0.25, 0, 0, -0.2 * side), [0.3, 0, 0, 1], box, 4);
    model.pole([0.33 * side, 2.3, 0.55], [0.33 * side, 0.8, 0.8], 0.22, box, { taper: 0.8 });
    model.lump(at(0.28 * side, 3.9, 0.82), [0.1, 0.1, 0.08], butter);
  }
  model.lump(at(0.95, 1.5, -0.75, 0, 0, -0.5), [0.42, 0.8, 0.42], box);
  model.lump(at(1.25, 2.4, -0.75), [0.36, 0.6, 0.36], paleBox);
  for (const turn of around(7))
    model.lump(at(0.55 * Math.sin(turn), 3.2, 0.25 + 0.55 * Math.cos(turn)), [0.14, 0.14, 0.14], rose);
}

/** Rearing. */
export function goldenHorseStatue(model: SolidModel): void {
  const gilt = p.paint('gilt', 0xe6b84a, 'Metal');
  const limb = (radius: number, ...numbers: number[]) =>
    bough(model, spine(...numbers), radius, gilt, { tip: 0.5, sides: 6 });
  plinth(model, 2.3, 1.4);
  model.lump(at(0, 3.5, -0.1, 0, -0.7), [0.55, 0.62, 1.3], gilt, { rough: 0.04 });
  model.lump(at(0, 2.95, -0.75), [0.58, 0.62, 0.6], gilt, { rough: 0.04 });
  limb(0.48, 0, 4, 0.5, 0, 4.9, 0.65, 0, 5.6, 0.9);
  limb(0.3, 0, 5.65, 0.8, 0, 5.4, 1.3, 0, 5.1, 1.7);
  limb(0.22, 0, 3.1, -1.2, 0, 2.9, -1.8, 0, 2, -1.9, 0, 1.4, -1.6);
  for (const side of bothSides) {
    const x = 0.36 * side;
    limb(0.3, x, 2.9, -0.7, x, 2.3, -0.3, x, 1.9, -0.8, x, 1.35, -0.65);
    limb(0.2, x, 3.9, 0.6, x, 4.1 + 0.25 * side, 1.45, x, 3.45 + 0.3 * side, 1.75);
    lathe(model, at(0.14 * side, 5.75, 0.8), [0.09, 0, 0, 0.3], gilt, 4);
  }
  for (const y of spread(4.3, 5.5, 5)) petal(model, at(0, y, 0.3 * y - 1.1, Math.PI), 0.55, 1.2, gilt);
}

export function shipMonument(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [3.4, 0, 3.4, 0.5, 3, 0.5, 3, 0.3], p.stone, 12);
  lathe(model, at(0, 0.36, 0), [3.05, 0, 0, 0], p.water, 12);
  plinth(model, 1.5, 1.9);
  for (const turn of around(6)) model.lump(at(0.8 * Math.sin(turn), 1.95, Math.cos(turn)), [0.5, 0.3, 0.5], p.teal);
  model.within(at(0, 1.9, -0.2).multiply(at(0, 0, 0).makeScale(0.57, 0.57, 0.57)), () => ship(model));
}

/** A cushion of leaves with blossoms on it. */
function bloom(model: SolidModel, x: number, z: number, size: number, paint: p.Paint): void {
  const spot = at(x, 0.25, z, model.stray(3));
  lathe(model, spot, [0.8 * size, 0, size, 0.35, 0.8 * size, 0.6], box, 5);
  lathe(model, spot, [0.86 * size, 0.52, 0.55 * size, 0.85 + model.stray(0.12), 0, 1], paint, 5);
}

/** A parterre: a kerb, a low hedge, a pattern of colours, and a clipped cone in the middle. */
const squareBed =
  (colourAt: (column: number, row: number) => p.Paint) =>
  (model: SolidModel): void => {
    model.box(at(0, 0, 0), [17.6, 0.3, 17.6], p.soil, { jitter: 0 });
    for (const turn of around(4)) {
      model.within(at(0, 0, 0, turn), () => {
        model.box(at(0, 0, 8.75), [18, 0.45, 0.5], GARDEN.stone, { jitter: 0 });
        for (const x of spread(-6, 6, 4)) model.box(at(x, 0.2, 7.9), [4.05, 0.9, 0.9], box, { bevel: 0.22, vary: 0.1 });
        model.lump(at(7.9, 1.1, 7.9), [0.8, 0.8, 0.8], paleBox, { rough: 0.05 });
      });
    }
    for (let column = -5; column <= 5; column++)
      for (let row = -5; row <= 5; row++)
        if (column || row) bloom(model, 1.32 * column, 1.32 * row, 0.78, colourAt(column, row));
    lathe(model, at(0, 0.2, 0), [0.5, 0, 0.9, 0.5, 0, 2], paleBox);
  };

export const flowerBedSquareA = squareBed((x, z) => [white, rose, rose, butter][(Math.abs(x) + Math.abs(z)) % 4]);
export const flowerBedSquareB = squareBed((x, z) =>
  x === 0 || z === 0 ? white : Math.abs(x) === Math.abs(z) ? butter : lavender,
);

export function flowerBedRound(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [3.1, 0, 3.1, 0.35, 2.75, 0.35, 2.75, 0.2], GARDEN.stone, 14);
  lathe(model, at(0, 0.25, 0), [2.8, 0, 0, 0], p.soil, 14);
  model.within(at(0, 0, 0).makeScale(1, 0.64, 1), () => {
    for (const [k, turn] of around(14).entries())
      bloom(model, 2.15 * Math.sin(turn), 2.15 * Math.cos(turn), 0.58, k % 2 ? white : rose);
    for (const turn of around(7)) bloom(model, 1.1 * Math.sin(turn), 1.1 * Math.cos(turn), 0.62, lavender);
    bloom(model, 0, 0, 0.62, butter);
  });
}

export function gardenArch(model: SolidModel): void {
  const curve = (z: number): Triple[] => [
    [-2, 0, z],
    ...spread(Math.PI, 0, 8).map((turn): Triple => [2 * Math.cos(turn), 2.3 + 2 * Math.sin(turn), z]),
    [2, 0, z],
  ];
  for (const z of [-0.4, 0.4]) bough(model, curve(z), 0.06, p.linen, { tip: 1, sides: 4 });
  for (const [x, y] of [...curve(0).slice(1, -1), ...spine(-2, 0.5, 0, -2, 1.4, 0, 2, 0.6, 0, 2, 1.5, 0)]) {
    model.lump(at(x, y, 0), [0.3, 0.34, 0.45], model.pick([box, paleBox]));
    for (const side of bothSides)
      model.lump(at(x + model.stray(0.2), y + model.stray(0.2), 0.42 * side), [0.14, 0.14, 0.12], rose);
  }
}

export function gardenIronFence(model: SolidModel): void {
  for (const y of [0.25, 1.1]) model.beam([-1.75, y, 0], [1.75, y, 0], 0.06, p.iron);
  for (const x of spread(-1.6, 1.6, 11))
    lathe(model, at(x, 0, 0), [0.025, 0, 0.025, 1.25, 0.06, 1.3, 0, 1.5], p.iron, 4);
}

export function gardenIronPillar(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.42, 1.35, 0.42], GARDEN.stone);
  model.box(at(0, 1.33, 0), [0.5, 0.12, 0.5], GARDEN.trim, { closed: true });
  model.lump(at(0, 1.63, 0), [0.19, 0.19, 0.19], GARDEN.stone, { rough: 0 });
}
