// Stormspire: somebody wanted the lightning, and built it a house of copper and glass.

import { anyAshlar, flame } from '../interiors/paints';
import { at, type Triple } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { gear } from '../solid/wares';
import { strewn } from './growths';

const glaze = p.paint('rift_glaze', 0xdfe6ea, 'Metal');
const verdigris = p.paint('rift_verdigris', 0x5f9a8c, 'Metal');
const slateBlue = p.paint('rift_storm_stone', 0x75849a, 'Stone');

/** Discs of glazed clay, which keep the lightning on its way. */
function insulator(model: SolidModel, y: number, count: number, radius: number): void {
  for (let k = 0; k < count; k++)
    model.turned(
      at(0, y + 0.3 * k, 0),
      [
        [radius * 0.5, 0],
        [radius, 0.07],
        [radius * 0.92, 0.13],
        [radius * 0.5, 0.3],
      ],
      k % 3 === 1 ? verdigris : glaze,
      { sides: 10, vary: 0.04 },
    );
}

export function pillar(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.9, 0.9, 1.9], slateBlue, { bevel: 0.12, taper: 0.9 });
  for (const turn of around(4)) {
    model.within(at(0, 0, 0, turn), () => {
      model.box(at(0, 0.1, 0.92), [0.5, 0.6, 0.12], p.copper, { bevel: 0.02 });
      model.beam([0, 0.8, 0.86], [0, 2.1, 0.5], 0.14, p.copper);
    });
  }
  model.turned(
    at(0, 0.85, 0),
    [
      [0.6, 0],
      [0.5, 0.2],
      [0.46, 3],
    ],
    p.copper,
    { sides: 9 },
  );
  for (const y of spread(1.5, 3.3, 9))
    model.hoop(at(0, y, 0, 0, Math.PI / 2 + 0.05), 0.62, 0.16, 0.1, y > 2 ? p.copper : verdigris, 11);
  insulator(model, 3.8, 7, 0.86);
  model.pole([0, 5.8, 0], [0, 7.3, 0], 0.16, p.copper);
  model.lump(at(0, 7.3, 0), [0.52, 0.52, 0.52], flame, { rough: 0.01, vary: 0 });
  for (const turn of around(3))
    model.within(at(0, 7.3, 0, turn), () => model.hoop(at(0, 0, 0), 0.74, 0.06, 0.08, p.copper, 12));
}

/** Jars in a frame: what the spire has caught. */
export function tomb(model: SolidModel): void {
  model.box(at(0, 0, 0), [2, 0.36, 4], slateBlue, { bevel: 0.06 });
  for (const z of [-1.3, 0, 1.3]) {
    model.turned(
      at(0, 0.36, z),
      [
        [0.62, 0],
        [0.66, 0.1],
        [0.5, 0.16],
      ],
      p.copper,
      { sides: 10 },
    );
    model.turned(
      at(0, 0.5, z),
      [
        [0.4, 0],
        [0.44, 0.7],
        [0.2, 1.1],
      ],
      flame,
      { sides: 8, vary: 0 },
    );
    for (const turn of around(5)) {
      const [x, dz] = [0.54 * Math.sin(turn), 0.54 * Math.cos(turn)];
      model.pole([x, 0.5, z + dz], [0.7 * x, 1.62, z + 0.7 * dz], 0.05, p.copper, { sides: 4 });
    }
    model.turned(
      at(0, 1.58, z),
      [
        [0.46, 0],
        [0.4, 0.14],
        [0.1, 0.2],
        [0.1, 0.5],
        [0, 0.55],
      ],
      verdigris,
      { sides: 9 },
    );
  }
  model.pole([0, 2.02, -1.3], [0, 2.02, 1.3], 0.06, p.copper);
}

export function clutterA(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.9, 0.3, 0.9], slateBlue, { bevel: 0.05 });
  insulator(model, 0.3, 3, 0.42);
  model.pole([0, 1.1, 0], [0, 2.3, 0], 0.07, p.copper, { taper: 0.6 });
  model.lump(at(0, 2.36, 0), [0.2, 0.2, 0.2], flame, { rough: 0.01, vary: 0 });
}

/** Wire by the furlong. */
export function clutterB(model: SolidModel): void {
  for (const x of bothSides) model.disc(at(x * 0.42 - 0.04, 0.7, 0, Math.PI / 2), 0.7, 0.1, p.oak, 12);
  model.turned(
    at(-0.36, 0.7, 0, 0, 0, -Math.PI / 2),
    spread(0, 0.72, 9).map((y, k): [number, number] => [k % 2 ? 0.56 : 0.5, y]),
    p.copper,
    { sides: 12 },
  );
  model.pole([0.3, 0.2, 0.5], [0.7, 0.05, 0.75], 0.04, p.copper);
}

/** Ribs of copper, with a cable slung from one to the next. */
export function wallA(model: SolidModel): void {
  for (const x of [-1.4, 1.4]) {
    model.box(at(x, 0, 0.22), [0.44, 6.4, 0.4], p.copper, { taper: 0.8, bevel: 0.04 });
    for (const y of [0.2, 2.2, 4.2]) model.box(at(x, y, 0.26), [0.6, 0.26, 0.5], verdigris, { bevel: 0.03 });
    model.lump(at(x, 5.1, 0.56), [0.2, 0.2, 0.2], flame, { rough: 0.01, vary: 0 });
  }
  for (const [drop, y] of [
    [0.7, 5],
    [1.2, 4.5],
  ]) {
    const points = spread(-1.3, 1.3, 7);
    for (let k = 1; k < points.length; k++) {
      const sag = (x: number) => y - drop * (1 - (x / 1.3) ** 2);
      model.pole([points[k - 1], sag(points[k - 1]), 0.5], [points[k], sag(points[k]), 0.5], 0.06, p.iron, {
        sides: 4,
      });
    }
  }
}

/** It turns when the storm does. */
export function wallB(model: SolidModel): void {
  gear(model, at(-0.2, 3.1, 0.34), 1.5);
  gear(model, at(1.35, 1.5, 0.3), 0.8, verdigris);
  model.disc(at(-0.2, 3.1, 0.4), 0.42, 0.14, flame, 12);
  model.box(at(0, 0, 0.1), [3, 0.6, 0.6], slateBlue, { bevel: 0.06 });
}

export function ring(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.5, 0.2, 0.5], anyAshlar(model), { bevel: 0.04 });
  insulator(model, 0.2, 2, 0.28);
  model.lump(at(0, 0.98, 0), [0.22, 0.22, 0.22], flame, { rough: 0.01, vary: 0 });
  strewn(model, 3, [0.26, 0.26], () => model.pole([0, 0.1, 0], [0, 1.1, 0], 0.03, p.copper, { sides: 4 }));
}

/** Around a basin: copper, with a stud that hums. */
export function rim(model: SolidModel): void {
  model.box(at(0, 0, 0), [1.5, 0.2, 0.4], slateBlue, { bevel: 0.05 });
  model.box(at(0, 0.18, 0), [1.5, 0.07, 0.16], p.copper);
  model.lump(at(0, 0.3, 0), [0.1, 0.1, 0.1], flame, { rough: 0.01, vary: 0 });
}

/** Cables from wall to wall, 40 yards apart. */
export function span(model: SolidModel): void {
  for (const [z, low, sag] of [
    [-0.9, 8.6, 1.5],
    [0, 9.4, 1.7],
    [0.9, 8.6, 1.5],
  ]) {
    const hang = (x: number): Triple => [x, low - sag * (1 - (x / 20) ** 2), z];
    const posts = spread(-20, 20, 13);
    for (let k = 1; k < posts.length; k++) model.pole(hang(posts[k - 1]), hang(posts[k]), 0.075, p.iron, { sides: 4 });
    for (const side of bothSides)
      for (const k of [0, 1, 2, 3, 4])
        model.within(at(...hang(side * (17.6 - 0.42 * k)), 0, 0, Math.PI / 2), () =>
          model.turned(
            at(0, 0, 0),
            [
              [0.1, -0.1],
              [0.36, 0],
              [0.1, 0.16],
            ],
            k % 2 ? verdigris : glaze,
            { sides: 8 },
          ),
        );
    model.lump(at(...hang(0)), [0.24, 0.24, 0.24], flame, { rough: 0.01, vary: 0 });
  }
  for (const side of bothSides) {
    model.beam([side * 20.2, 5.6, 0], [side * 19.2, 9.8, 0], 0.5, p.copper);
    model.beam([side * 19, 8.7, -1.4], [side * 19, 8.7, 1.4], 0.34, verdigris);
  }
}

/** What it all leads to: a ring as high as a house, wound with copper. */
export function ringOfStorms(model: SolidModel): void {
  const middle = 5.6;
  model.within(at(0, middle, 0), () => {
    model.hoop(at(0, 0, 0), 5.2, 0.7, 0.8, verdigris, 30);
    model.hoop(at(0, 0, 0), 4.3, 0.16, 0.2, flame, 30);
    for (const [k, turn] of around(26).entries())
      model.within(at(0, 0, 0, 0, 0, turn), () =>
        model.box(at(0, 4.34, 0), [0.72, 1.02, 1.1 + 0.14 * (k % 2)], p.copper, { bevel: 0.1, closed: true }),
      );
  });
  for (const side of bothSides) {
    model.box(at(side * 4.2, 0, 0), [2.2, 2.4, 1.6], slateBlue, { taper: 0.75, bevel: 0.12 });
    model.within(at(side * 7.6, 0, 0.3), () => {
      model.box(at(0, 0, 0), [1.4, 0.8, 1.2], slateBlue, { bevel: 0.1 });
      insulator(model, 0.8, 9, 0.62);
      model.lump(at(0, 3.9, 0), [0.5, 0.5, 0.5], flame, { rough: 0.01, vary: 0 });
    });
  }
}
