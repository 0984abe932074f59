// What stands and lies about in Wickharbor. Whatever could leave has left, or points the way it meant to go: +x.

import { at, type Triple } from '../solid/faces';
import { tussock } from '../solid/growth';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import {
  chalk,
  combed,
  greyWood,
  harbourBlue,
  heather,
  hemp,
  meadow,
  oilskin,
  oldOilskin,
  paleSlab,
  redWool,
  sail,
  slab,
  tarred,
  thrift,
  turf,
  wool,
} from './paints';
import { coil, rope, slack } from './rigging';
import { tuft } from './turf';

/** A hood that is turned to the trade, and not to the weather. */
export function hoodStall(model: SolidModel): void {
  const ribs = spread(-0.05, 2.15, 6);
  const point = (tilt: number, across: number): Triple => [
    1.16 * Math.cos(across),
    1.02 + 1.55 * Math.sin(across) * Math.sin(tilt),
    0.12 - 1.12 * Math.sin(across) * Math.cos(tilt),
  ];
  const arch = spread(0, Math.PI, 9);
  for (let rib = 1; rib < ribs.length; rib++) {
    const paint = rib === 5 ? sail.yellow : sail.blue;
    for (let k = 1; k < arch.length; k++)
      model.sheet(
        [
          point(ribs[rib - 1], arch[k - 1]),
          point(ribs[rib - 1], arch[k]),
          point(ribs[rib], arch[k]),
          point(ribs[rib], arch[k - 1]),
        ],
        paint,
      );
  }
  rope(
    model,
    arch.map((across) => point(ribs[5], across)),
    0.06,
    tarred,
  );
  for (let k = 1; k < arch.length; k++) {
    const [a, b] = [point(-0.05, arch[k - 1]), point(-0.05, arch[k])];
    model.sheet([[a[0], 0, a[2]], [b[0], 0, b[2]], b, a], sail.blue);
  }
  for (const across of [0.75, Math.PI / 2, Math.PI - 0.75]) {
    const over = [...ribs].reverse().map((tilt): Triple => {
      const [x, y, z] = point(tilt, across);
      return [1.02 * x, y + 0.03, z - 0.03];
    });
    const [x, , z] = over[over.length - 1];
    rope(model, [...over, [x, 0.05, z]], 0.05);
  }
  model.box(at(0, 0, 0.55), [2.2, 0.85, 0.6], chalk[1], { bevel: 0 });
  model.box(at(0, 0.85, 0.6), [2.4, 0.1, 0.85], greyWood, { closed: true });
  for (const [x, paint] of [
    [-0.85, redWool],
    [-0.3, wool],
    [0.3, harbourBlue],
  ] as const)
    for (const y of [0.95, 1.07]) model.box(at(x, y, 0.6, model.stray(0.2)), [0.45, 0.11, 0.5], paint, { vary: 0.12 });
  lathe(model, at(0.86, 0.95, 0.6), [0.2, 0, 0.24, 0.2, 0, 0.3], oilskin, 7);
  for (const side of bothSides) {
    model.lump(at(1.05 * side, 0.12, 0.85), [0.2, 0.17, 0.2], paleSlab);
    rope(model, [point(ribs[5], side > 0 ? 0.5 : Math.PI - 0.5), [1.05 * side, 0.2, 0.85]], 0.035);
  }
}

/** Pales that gave in, all to the same side, and a rope for the look of it. */
export function leaningPales(model: SolidModel): void {
  for (const [k, x] of spread(-0.84, 0.84, 6).entries())
    model.within(at(x - 0.12, 0, 0, 0, 0, -0.32), () =>
      model.box(at(0, 0, 0), [0.16, 1.12 + 0.12 * (k % 2), 0.07], k % 3 ? greyWood : oldOilskin, {
        taper: 0.7,
        vary: 0.16,
      }),
    );
  for (const [y, side] of [
    [0.36, 1],
    [0.82, -1],
  ])
    rope(
      model,
      spread(-1, 1, 7).map((x, k): Triple => [x, y + 0.02 * (k % 2), 0.07 * side * (k % 2 ? 1 : -0.6)]),
      0.045,
    );
}

/** A garment pegged to a line along z, as a flat pattern: how far it reaches downwind, and from where to where across. */
type Pattern = readonly (readonly [from: number, to: number, left: number, right: number])[];
const JERSEY: Pattern = [
  [0, 0.55, -0.34, 0.34],
  [0.55, 1.15, -0.34, 0.34],
  [0.05, 0.75, -0.66, -0.4],
  [0.05, 0.75, 0.4, 0.66],
];
const LONG_JOHNS: Pattern = [
  [0, 0.4, -0.3, 0.3],
  [0.4, 1.5, -0.32, -0.05],
  [0.4, 1.5, 0.05, 0.32],
];
const BLANKET: Pattern = [
  [0, 0.5, -0.5, 0.5],
  [0.5, 1, -0.5, 0.5],
  [1, 1.5, -0.5, 0.5],
];
const SOCK: Pattern = [
  [0, 0.5, -0.1, 0.1],
  [0.5, 0.66, -0.1, 0.3],
];

function hung(model: SolidModel, pattern: Pattern, [x, y, z]: Triple, paints: readonly Paint[]): void {
  const beat = 6 * model.random();
  const point = (out: number, across: number): Triple => [
    x + out,
    y + 0.1 * out + 0.11 * out * Math.sin(4 * out + beat),
    z + across,
  ];
  for (const [k, [from, to, left, right]] of pattern.entries())
    model.sheet([point(from, left), point(from, right), point(to, right), point(to, left)], paints[k % paints.length]);
}

/** Dry before the pegs are in. */
export function galeWashing(model: SolidModel): void {
  const [high, reach] = [2.65, 2.5];
  for (const side of bothSides) {
    model.pole([0, 0, reach * side], [0.2, high + 0.1, reach * side], 0.11, greyWood, { taper: 0.8 });
    rope(
      model,
      [
        [0.2, high, reach * side],
        [-1.75, 0.1, (reach + 0.1) * side],
      ],
      0.035,
    );
    model.lump(at(-1.7, 0.08, (reach + 0.1) * side), [0.2, 0.16, 0.2], greyWood);
  }
  const line = slack([0.2, high, -reach], [0.2, high, reach], 0.02, 0.22, 6);
  rope(model, line, 0.035);
  const pegged: [Pattern, number, readonly Paint[]][] = [
    [BLANKET, -1.75, [oilskin, wool, oilskin]],
    [JERSEY, -0.6, [harbourBlue, wool, harbourBlue, harbourBlue]],
    [SOCK, 0.2, [redWool]],
    [SOCK, 0.5, [redWool, wool]],
    [LONG_JOHNS, 1.05, [redWool]],
    [JERSEY, 1.95, [wool, oilskin, wool, wool]],
  ];
  for (const [pattern, z, paints] of pegged)
    hung(model, pattern, [0.2 + 0.22 * (1 - (z / reach) ** 2), high - 0.03, z], paints);
}

/** Everybody's hat comes here in the end. */
export function hatNet(model: SolidModel): void {
  const [high, reach] = [3.1, 2.5];
  const point = (up: number, across: number): Triple => [
    0.25 * up + 0.85 * Math.sin(Math.PI * up) * Math.cos((across * Math.PI) / 2),
    0.35 + (high - 0.35) * up,
    reach * across,
  ];
  for (const side of bothSides) {
    model.pole([0, 0, reach * side], [0.3, high + 0.2, reach * side], 0.13, greyWood, { taper: 0.8 });
    rope(
      model,
      [
        [0.28, high, reach * side],
        [-1.1, 0, reach * side],
      ],
      0.04,
    );
  }
  for (const up of spread(0, 1, 6))
    rope(
      model,
      spread(-1, 1, 7).map((across) => point(up, across)),
      0.028,
      tarred,
    );
  for (const across of spread(-0.84, 0.84, 8))
    rope(
      model,
      spread(0, 1, 5).map((up) => point(up, across)),
      0.028,
      tarred,
    );
  for (const [k, [up, across]] of [
    [0.2, -0.75],
    [0.45, -0.5],
    [0.22, -0.2],
    [0.7, -0.1],
    [0.38, 0.2],
    [0.75, 0.5],
    [0.2, 0.55],
    [0.5, 0.75],
  ].entries()) {
    const [x, y, z] = point(up, across);
    const paint = [oilskin, tarred, redWool, harbourBlue, oldOilskin, heather][k % 6];
    model.within(at(x, y, z, 0.3 * Math.sin(k), 0.2 * Math.cos(k), -Math.PI / 2 + 0.3), () =>
      lathe(model, at(0, 0, 0), [0, 0, 0.6, 0, 0.58, 0.06, 0.32, 0.09, 0.28, 0.38, 0, 0.46], paint, 8),
    );
  }
}

/** Where mowing stops: at the foot of a wall. `draped`, along x. */
export function footGrass(model: SolidModel): void {
  const steps = spread(-1.7, 1.7, 9);
  const waves = steps.map((x) => (0.4 + 0.16 * Math.sin(2.3 * x) + model.stray(0.08)) * (1 - (x / 1.8) ** 4));
  const ring = (k: number): Triple[] => [
    [steps[k], 0.3 * waves[k], -1],
    [steps[k], 0.95 * waves[k], -0.25],
    [steps[k], 0.55 * waves[k], 0.05],
    [steps[k], 0, 0.1 + waves[k]],
  ];
  for (let k = 1; k < steps.length; k++)
    for (const row of [1, 2, 3]) {
      const [here, there] = [ring(k - 1), ring(k)];
      model.face([here[row], there[row], there[row - 1], here[row - 1]], meadow[(k + row) % 2], 0.9 + model.stray(0.1));
    }
  for (const x of spread(-1.6, 1.5, 11))
    tuft(
      model,
      [x, 0.12, 0.1 + model.stray(0.25)],
      [0.5, 0.8],
      0.55 + model.stray(0.2),
      model.pick([combed, ...meadow]),
    );
  for (const [x, z] of [
    [-1.1, 0.35],
    [0.6, 0.4],
  ])
    lathe(model, at(x, 0, z), [0.1, 0.08, 0.1, 0.13, 0, 0.17], thrift, 6);
}

/** The wind's own handwriting: straw in lines along x, and what grows between flags lying the same way. `draped`. */
export function windrow(model: SolidModel): void {
  for (let k = 0; k < 40; k++) {
    const [line, length] = [k % 4, 0.45 + 0.6 * model.random()];
    const [x, z] = [model.stray(2.7), (line - 1.5) * 0.6 + model.stray(0.12)];
    model.face(
      [
        [x - length / 2, 0.09, z + 0.025],
        [x + length / 2, 0.08, z + model.stray(0.05)],
        [x - length / 2, 0.1, z - 0.025],
      ],
      model.pick([combed, combed, hemp, turf[1]]),
      0.9 + model.stray(0.1),
    );
  }
  for (const [x, z] of [
    [-2.2, -0.6],
    [-0.3, 0.5],
    [1.6, -0.2],
  ])
    model.within(at(x, 0, z, 0, 0, -0.95), () => tussock(model, at(0, 0, 0), 0.5, combed, 5));
}

/** The kite's spare line, laid out to run. It never has. `draped`. */
export function spareLine(model: SolidModel): void {
  const bights = 7;
  const line: Triple[] = [];
  for (let k = 0; k < bights; k++) {
    const [z, way] = [(k - (bights - 1) / 2) * 0.42, k % 2 ? -1 : 1];
    line.push(
      [-2.1 * way, 0.06, z - 0.1],
      [0, 0.06, z + 0.03 * way],
      [2.1 * way, 0.06, z - 0.1],
      [2.32 * way, 0.06, z + 0.21],
    );
  }
  rope(model, line.slice(0, -1), 0.075);
  coil(model, at(2.75, 0, -1.5), 0.42, 3);
  for (const x of [-2.75, 2.75]) model.box(at(x, 0, 1.5, 0.2 * x), [0.45, 0.2, 0.4], slab);
}
