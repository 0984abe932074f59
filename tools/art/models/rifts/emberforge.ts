// Emberforge: a smithy of giants, built over what it burns.

import { flame } from '../interiors/paints';
import { at } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { crystal, strewn } from './growths';

const basalt = p.paint('rift_basalt', 0x4d4246, 'Rock');
const crust = p.paint('rift_crust', 0x382c2c, 'Rock');
const burnt = p.paint('rift_burnt_brick', 0x7a4638, 'Stone');
const obsidian = p.paint('rift_obsidian', 0x2b242e, 'Metal');

/** Prisms of basalt that have moved apart; the gaps are alight. */
export function pillar(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [0.5, 0],
      [0.48, 5.6],
      [0, 5.8],
    ],
    flame,
    { sides: 6, vary: 0 },
  );
  for (const turn of around(6))
    model.within(at(0, 0, 0, turn), () => {
      const tall = 6.2 + 1.8 * model.random();
      model.box(at(0, 0, 0.54, 0.08), [0.6, tall, 0.56], model.random() < 0.5 ? basalt : crust, {
        bevel: 0.05,
        jitter: 0.02,
      });
    });
  for (const y of [1.6, 4.6]) {
    model.hoop(at(0, y, 0, 0, Math.PI / 2), 0.98, 0.2, 0.34, p.iron, 10);
    for (const turn of around(5))
      model.lump(at(0.97 * Math.sin(turn), y, 0.97 * Math.cos(turn)), [0.1, 0.1, 0.1], p.steel);
  }
  strewn(model, 6, [0.9, 1.05], () => model.lump(at(0, 0.08, 0), [0.24, 0.18, 0.2], crust));
}

/** A trough of iron, full and still liquid, with its ladle. */
export function tomb(model: SolidModel): void {
  for (const side of bothSides) {
    model.box(at(side * 0.86, 0, 0), [0.38, 1.1, 4], burnt, { bevel: 0.05 });
    model.box(at(0, 0, side * 1.84), [2.05, 1.2, 0.4], burnt, { bevel: 0.05 });
    for (const z of spread(-1.5, 1.5, 4)) model.box(at(side * 1.02, 0, z), [0.14, 1.2, 0.26], p.iron);
  }
  model.box(at(0, 0.72, 0), [1.4, 0.14, 3.4], flame, { jitter: 0.04 });
  for (let k = 0; k < 6; k++)
    model.box(at(model.stray(0.5), 0.85, -1.3 + 0.52 * k, 3 * model.random()), [0.42, 0.04, 0.34], crust, {
      jitter: 0.1,
    });
  model.pole([0.2, 0.9, 0.6], [1.05, 2.1, 0.9], 0.06, p.iron);
  model.turned(
    at(0.18, 0.75, 0.58),
    [
      [0.06, 0],
      [0.24, 0.24],
      [0.2, 0.24],
    ],
    p.iron,
    { sides: 7 },
  );
}

export function clutterA(model: SolidModel): void {
  for (const turn of around(5, 0.2))
    model.within(at(0, 0, 0, turn), () =>
      crystal(model, at(0, 0, 0.34, 0, 0.3 + model.stray(0.1)), 1 + 0.9 * model.random(), 0.24, obsidian),
    );
  strewn(model, 7, [0.1, 0.75], (k) => model.lump(at(0, 0.08, 0), [0.15, 0.11, 0.14], k % 2 ? flame : crust));
}

/** An anvil, and what was struck on it last. */
export function clutterB(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.9, 0.5, 0.7], p.timber, { bevel: 0.06 });
  model.box(at(0, 0.48, 0), [0.5, 0.3, 0.36], p.iron, { taper: 0.9 });
  model.box(at(0, 0.76, 0), [1.25, 0.24, 0.46], p.iron, { closed: true, bevel: 0.05 });
  model.box(at(0.1, 1, 0, 0.3), [0.9, 0.05, 0.1], flame);
  for (const [x, z] of [
    [0.6, 0.5],
    [-0.55, 0.55],
  ])
    model.box(at(x, 0, z, x), [0.5, 0.16, 0.24], p.steel, { taper: 0.8 });
}

/** It runs out of a spout, down a channel and under the floor. */
export function wallA(model: SolidModel): void {
  for (const side of bothSides)
    for (const y of spread(0, 4.2, 7)) model.box(at(side * 0.82, y, 0.1), [0.5, 0.72, 0.66], burnt, { bevel: 0.05 });
  model.box(at(0, 4.9, 0.2), [2.2, 0.5, 1], basalt, { closed: true, bevel: 0.08 });
  model.box(at(0, 0, 0), [1.3, 4.95, 0.26], flame, { vary: 0 });
  // It has set at its rims, and runs on between them.
  for (const [k, y] of spread(0.1, 4.5, 12).entries())
    for (const side of bothSides)
      model.box(
        at(side * (0.46 + 0.07 * ((k + side) % 3)), y, 0.14),
        [0.5 + 0.2 * model.random(), 0.46, 0.08],
        k % 2 ? crust : basalt,
        { jitter: 0.1 },
      );
  model.box(at(0, 0, 0.42), [1.3, 0.1, 0.4], flame, { vary: 0 });
  model.box(at(0, 0, 0.66), [2.1, 0.32, 0.24], basalt, { bevel: 0.05 });
}

/** The door of a furnace, and the pipe over it. */
export function wallB(model: SolidModel): void {
  model.box(at(0, 0, 0), [2.6, 2.6, 0.5], burnt, { bevel: 0.08 });
  model.box(at(0, 0.5, 0.22), [1.3, 1.3, 0.08], flame, { vary: 0 });
  for (const x of spread(-0.5, 0.5, 5)) model.box(at(x, 0.45, 0.32), [0.09, 1.4, 0.08], p.iron);
  for (const y of [0.45, 1.72]) model.box(at(0, y, 0.33), [1.5, 0.14, 0.12], p.iron, { closed: true });
  for (const side of bothSides) {
    model.pole([side * 0.8, 2.5, 0.22], [side * 0.8, 5.6, 0.22], 0.2, p.copper, { sides: 7 });
    for (const y of [3.2, 4.5]) model.hoop(at(side * 0.8, y, 0.22, 0, Math.PI / 2), 0.27, 0.09, 0.12, p.iron, 8);
  }
}

export function ring(model: SolidModel): void {
  for (const turn of around(3))
    model.beam(
      [0.2 * Math.sin(turn), 0.9, 0.2 * Math.cos(turn)],
      [0.34 * Math.sin(turn), 0, 0.34 * Math.cos(turn)],
      0.08,
      p.iron,
    );
  model.turned(
    at(0, 0.8, 0),
    [
      [0.16, 0],
      [0.38, 0.26],
      [0.3, 0.26],
      [0, 0.2],
    ],
    p.iron,
    { sides: 8 },
  );
  strewn(model, 5, [0.05, 0.2], () => model.lump(at(0, 1.06, 0), [0.11, 0.09, 0.1], flame));
}

/** Around a pool: the crust that it has thrown up. */
export function rim(model: SolidModel): void {
  for (const [x, size] of [
    [-0.36, 0.34],
    [0.1, 0.44],
    [0.5, 0.28],
  ])
    model.lump(
      at(x, 0.04, model.stray(0.08), 3 * model.random()),
      [size, 0.7 * size, 0.8 * size],
      model.random() < 0.5 ? crust : basalt,
    );
}

/** Tilted over a trough at the foot of a wall, on chains of a giant's making. */
export function crucible(model: SolidModel): void {
  for (const side of bothSides)
    for (const [k, y] of spread(7.7, 12.5, 5).entries())
      model.within(at(side * 1.85, y, 1.9, k % 2 ? Math.PI / 2 : 0), () => {
        for (const turn of bothSides) model.beam([turn * 0.34, -0.66, 0], [turn * 0.34, 0.66, 0], 0.2, p.iron);
        for (const end of bothSides) model.beam([-0.4, end * 0.66, 0], [0.4, end * 0.66, 0], 0.2, p.iron);
      });
  model.within(at(0, 6.3, 1.95, 0, -0.42), () => {
    model.turned(
      at(0, -1.5, 0),
      [
        [0, 0],
        [1.05, 0.12],
        [1.5, 1.1],
        [1.68, 2.6],
        [1.46, 2.6],
        [1.4, 2.3],
      ],
      burnt,
      { sides: 10 },
    );
    model.turned(
      at(0, -1.5, 0),
      [
        [1.42, 2.36],
        [0, 2.36],
      ],
      flame,
      { sides: 10, vary: 0 },
    );
    for (const [y, radius] of [
      [-0.5, 1.62],
      [0.7, 1.8],
    ])
      model.hoop(at(0, y, 0, 0, Math.PI / 2), radius, 0.24, 0.3, p.iron, 10);
    for (const side of bothSides) model.beam([side * 1.5, 0.5, 0], [side * 2.05, 0.5, 0], 0.4, p.iron);
  });
  // What runs out of it never ends.
  model.box(at(0, 0, 0.1), [0.95, 7.3, 0.26], flame, { taper: 0.6, vary: 0 });
  for (const [k, y] of spread(0.2, 4.4, 8).entries())
    for (const side of bothSides)
      model.box(at(side * (0.6 + 0.06 * (k % 3)), y, 0.1), [0.44, 0.62, 0.4], k % 2 ? crust : basalt, { jitter: 0.1 });
  model.box(at(0, 0, 0.42), [1.9, 0.14, 0.5], flame, { vary: 0 });
  model.box(at(0, 0, 0.72), [2.6, 0.42, 0.24], basalt, { bevel: 0.05 });
  for (const side of bothSides) model.box(at(side * 1.15, 0, 0.35), [0.36, 0.5, 0.8], basalt, { bevel: 0.05 });
}
