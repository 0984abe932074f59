// One plant in all its stages. The chapel is still a bud, the houses have just opened, and the inn has been open for
// six hundred years.

import { leaf, petalSkin, smoothed } from '../foliage/petals';
import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel } from '../solid/solidModel';
import {
  blueTile,
  darkStalk,
  fleece,
  lilacPetal,
  moonlight,
  moonSilver,
  nightTile,
  petalInside,
  petalLight,
  petalOutside,
  stalk,
} from './paints';
import { bloom, budDoor, budWindow, onPetal, type RingRow, rib, ringPetal, stamens, tiledDome } from './petals';

const EIGHTH = Math.PI / 8;

/** The lowest leaves lie over the corners of the plot, where a round house would leave room. */
function lowLeaves(model: SolidModel, reach: number, x = 1, z = 1): void {
  for (const sideX of bothSides)
    for (const sideZ of bothSides)
      for (const [aside, share, height] of [
        [-0.4, 0.74, 0.62],
        [0.42, 0.76, 0.7],
        [0.02, 1, 1],
      ]) {
        const [near, far] = [0.45 * reach, share * reach];
        const rows = [
          [0, 0.1, 0.3],
          [0.28, 0.85, 0.62],
          [0.58, 1, 0.6],
          [0.82, 0.6, 0.36],
          [1, 0.1, 0],
        ].map(([out, up, half]) => [near + out * (far - near), up * height, half * (0.45 + 0.55 * share)] as const);
        leaf(model, at(0, 0, 0, Math.atan2(sideX * x, sideZ * z) + aside), smoothed(rows), {
          paints: [darkStalk],
          inside: share === 1 ? [stalk] : [darkStalk, stalk],
        });
      }
}

const SIXTH = Math.PI / 6;

/** Its walls are its petals, which open where one would have looked for eaves. */
const wall: RingRow[] = [
  [2.2, 0, SIXTH, 0.08],
  [2.36, 0.8, SIXTH, 0.08],
  [2.32, 1.7, SIXTH, 0.08],
  [2.12, 2.5, SIXTH, 0.08],
  [2.08, 3, SIXTH, 0.08],
  [2.28, 3.5, SIXTH, 0.1],
  [2.62, 3.9, 0.47, 0.14],
  [2.94, 4.2, 0.38, 0.18],
  [3.16, 4.45, 0.24, 0.14],
  [3.3, 4.5, 0.1],
  [3.36, 4.42, 0],
];

export function bloomHouse(model: SolidModel): void {
  bloom(model, 6, wall, { paints: petalOutside, inside: petalInside, opens: 4 });
  const upper: RingRow[] = [
    [1.84, 3, SIXTH],
    [2, 3.7, SIXTH],
    [2.24, 4.4, 0.48, 0.1],
    [2.44, 5.05, 0.36, 0.12],
    [2.56, 5.6, 0.2, 0.1],
    [2.62, 6, 0],
  ];
  bloom(model, 6, upper, { paints: petalOutside.slice(3), inside: petalInside, opens: 1 }, 0.5);
  tiledDome(model, [
    [1.66, 3.6],
    [1.8, 4.3],
    [1.76, 4.9],
    [1.58, 5.45],
    [1.28, 5.9],
    [0.92, 6.3],
    [0.56, 6.65],
    [0.28, 7],
    [0.1, 7.3],
  ]);
  stamens(model, 7.1, 8.2, 0.5);
  budDoor(model, at(0, 0, 2.56));
  for (const turn of [1, 2, 3, 4, 5]) budWindow(model, onPetal(wall, 2 * turn * SIXTH, 1));
  lowLeaves(model, 4.05);
}

/** It has no roof: nobody comes here to look at a ceiling. */
export function openInn(model: SolidModel): void {
  const long = at(0, 0, 0).makeScale(1, 1, 7 / 6);
  const foot: RingRow[] = [
    [2.3, 0, EIGHTH],
    [2.56, 0.8, EIGHTH],
    [2.6, 1.7, EIGHTH],
    [2.4, 2.5, EIGHTH],
    [2, 3.1, EIGHTH],
  ];
  const cup: RingRow[] = [
    [1.9, 2.95, EIGHTH],
    [2.36, 3.5, EIGHTH],
    [2.74, 4.2, EIGHTH],
    [2.94, 5, 0.35, 0.1],
    [3.04, 5.7, 0.24, 0.12],
    [3.12, 6.3, 0],
  ];
  const heart: RingRow[] = [
    [1.8, 2.95, EIGHTH],
    [2.3, 3.8, EIGHTH],
    [2.56, 4.8, EIGHTH],
    [2.6, 5.8, 0.3],
    [2.5, 6.5, 0.16],
    [2.36, 7, 0],
  ];
  model.within(long, () => {
    bloom(model, 8, foot, { paints: petalOutside.slice(0, 4) });
    // Its sepals have bent back, and keep the rain off who waits at the door.
    bloom(
      model,
      8,
      [
        [2, 3.15, EIGHTH],
        [2.5, 2.98, 0.36],
        [2.86, 2.6, 0.24],
        [3.02, 2.1, 0],
      ],
      { paints: [darkStalk], inside: [nightTile, blueTile] },
      0.5,
    );
    bloom(model, 8, cup, { paints: petalOutside, inside: petalInside, opens: 1 });
    bloom(
      model,
      8,
      heart,
      { paints: petalOutside.slice(2), inside: [petalLight, petalLight, ...petalInside.slice(1)], opens: 1 },
      0.5,
    );
    for (const turn of around(8))
      rib(
        model,
        turn,
        cup.map(([out, y]) => [out, y]),
        0.07,
      );
    lathe(model, at(0, 3.9, 0), [2.3, 0, 0, 0.02], lilacPetal, 12);
    // Beds in a ring, feet to the light and faces to the sky.
    for (const turn of around(7))
      model.within(at(0, 3.9, 0, turn), () => {
        model.box(at(0, 0, 1.55), [0.72, 0.3, 1.25], moonSilver);
        model.box(at(0, 0.24, 1.42), [0.78, 0.2, 0.95], fleece, { bevel: 0.06 });
        model.box(at(0, 0.26, 2.05), [0.56, 0.22, 0.28], fleece, { bevel: 0.06 });
      });
    for (const turn of [2, 3, 5, 6, 4]) budWindow(model, onPetal(foot, turn * EIGHTH * 2, 0.95), 0.3, 1.05);
    for (const side of bothSides) budWindow(model, onPetal(foot, side * EIGHTH * 2, 1), 0.26, 0.95);
  });
  lathe(model, at(0, 3.9, 0), [0.3, 0, 0.5, 0.5, 0.42, 1.1, 0.16, 1.5, 0, 1.8], p.pane, 8);
  for (const [k, turn] of around(7, 0.3).entries()) {
    const height = k % 2 ? 7.5 : 7.05;
    model.within(at(0, 0, 0, turn), () => {
      bough(model, spine(0, 4.2, 0.15, 0, 5.6, 0.4, 0, 6.6, 0.95, 0, height, k % 2 ? 1.4 : 1.95), 0.07, moonSilver, {
        tip: 0.6,
        sides: 4,
      });
      model.lump(at(0, height + 0.08, k % 2 ? 1.44 : 2), [0.16, 0.24, 0.16], moonlight, { rough: 0 });
    });
  }
  budDoor(model, at(0, 0, 3.12), 0.75, 2.3);
  lowLeaves(model, 4.35, 6, 7);
}

/** It will open when there is a morning to open for. What it is full of leaks out along its seams. */
export function budChapel(model: SolidModel): void {
  const count = 5;
  const rows: [out: number, y: number][] = [
    [1.4, 0],
    [1.74, 0.9],
    [1.98, 2],
    [2.1, 3.2],
    [2.08, 4.4],
    [1.95, 5.5],
    [1.72, 6.5],
    [1.4, 7.4],
    [1.05, 8.2],
    [0.72, 8.9],
    [0.42, 9.6],
    [0.2, 10.3],
    [0.02, 10.9],
  ];
  const [half, lap] = [Math.PI / count, 0.1];
  const point = (row: number, turn: number, side: number): Triple => {
    const [out, y] = rows[row];
    const angle = turn + side * half + 0.24 * y;
    const reach = out * (1 + lap * side) + (side > 0.9 ? 0.03 : 0);
    return [reach * Math.sin(angle) + 0.02 * Math.max(0, y - 6) ** 2, y, reach * Math.cos(angle)];
  };
  model.within(at(0, 0, 0.75), () => {
    for (const turn of around(count)) {
      petalSkin(model, rows.length, (row, side) => point(row, turn, side), { paints: petalOutside });
      const next = turn + 2 * half;
      for (let row = 1; row < rows.length; row++)
        model.sheet(
          [point(row - 1, turn, 1), point(row - 1, next, -1), point(row, next, -1), point(row, turn, 1)],
          moonlight,
        );
    }
    for (const turn of around(6, 0.5))
      ringPetal(
        model,
        turn,
        [
          [1.7, 0, 0.5],
          [2.2, 1.1, 0.48],
          [2.44, 2.1, 0.38],
          [2.54, 2.9, 0.22],
          [2.78, 3.6, 0],
        ],
        { paints: [darkStalk, stalk], inside: [darkStalk], opens: 1 },
      );
    budDoor(model, at(0, 0, 2.25), 0.66, 2.6);
  });
  model.within(at(0, 0, -1.85), () => {
    lathe(model, at(0, 0, 0), [1.6, 0, 1.72, 0.9, 1.66, 2.1], lilacPetal, 16);
    tiledDome(
      model,
      [
        [1.78, 2.05],
        [1.74, 2.6],
        [1.5, 3.2],
        [1.1, 3.7],
        [0.6, 4.1],
        [0.12, 4.35],
      ],
      8,
      2,
    );
    stamens(model, 4.2, 5, 0.36);
    for (const turn of [0.62, 1, 1.38])
      budWindow(model, at(0, 0, 0, turn * Math.PI).multiply(at(0, 0.7, 1.66)), 0.25, 1);
  });
  for (const x of bothSides)
    for (const z of bothSides)
      leaf(
        model,
        at(x * 1.5, 0, z * 2.3, Math.atan2(x, 1.2 * z)),
        [
          [0, 0, 0.25],
          [0.5, 0.9, 0.45],
          [0.95, 1, 0.36],
          [1.45, 0.45, 0],
        ],
        { paints: [darkStalk], inside: [stalk] },
      );
}
