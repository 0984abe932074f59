// What stands before a worker: on the ground, ahead of his feet.
import { bead, brick, drape, type Shape } from '../../kit/grids';
import { eitherSide, several, stray } from '../../kit/maths';
import { on, rod, vessel } from '../../kit/sketch';

export const WORKPLACE = 'workplace';
const set = (swatch: string, ...shapes: Shape[]) => on(swatch, WORKPLACE, ...shapes);

/** A helm being raised on a block. The anvil, like the cook's cauldron, is the crafting station's, a step away. */
export const raisingBlock = () => [
  set('leather', vessel([0, 0, 0.7], [0.27, 0], [0.22, 0.1], [0.21, 0.54], [0.19, 0.57], [0.002, 0.57])),
  set('dark', vessel([0, 0.42, 0.7], [0.22, 0], [0.22, 0.05])),
  set(
    'steel',
    vessel([0, 0.57, 0.7], [0.2, 0], [0.15, 0.025], [0.145, 0.1], [0.11, 0.17], [0.05, 0.205], [0.002, 0.21]),
    vessel([0.4, 0, 0.82], [0.17, 0], [0.13, 0.025], [0.125, 0.09], [0.09, 0.16], [0.002, 0.19]),
  ),
];

export const mixingTable = () => [
  set(
    'wood',
    brick([0.08, 0.53, 0.66], [0.46, 0.025, 0.26], 0.008),
    ...[0.46, 0.86].flatMap((z) => eitherSide((k) => rod([0.08 + k * 0.42, 0, z], [0.08 + k * 0.37, 0.52, z], 0.028))),
  ),
  set('white', vessel([0, 0.555, 0.62], [0.1, 0], [0.19, 0.07], [0.23, 0.18], [0.21, 0.18], [0.19, 0.12])),
  set(
    'gold',
    vessel([0, 0.68, 0.62], [0.2, 0], [0.002, 0.008]),
    ...several(3, (i) => bead([0.39 + 0.04 * stray(i), 0.61, 0.52 + 0.14 * i], 0.068, 6)),
  ),
];

export const handLoom = () => [
  set(
    'wood',
    ...eitherSide((k) => [
      rod([k * 0.32, 0, 0.44], [k * 0.32, 1.36, 0.56], 0.022),
      rod([k * 0.32, 0, 0.9], [k * 0.32, 1.2, 0.55], 0.018),
    ]),
    ...[0.55, 1.3].map((y) => rod([-0.38, y, 0.44 + y * 0.088], [0.38, y, 0.44 + y * 0.088], 0.026)),
  ),
  set('white', ...several(11, (i) => rod([(i - 5) * 0.05, 1, 0.528], [(i - 5) * 0.05, 1.3, 0.554], 0.005, 0.005, 3))),
  ...['cape', 'cloth'].map((swatch, odd) =>
    set(
      swatch,
      ...several(3, (i) =>
        brick([0, 0.6 + (i * 2 + odd) * 0.076, 0.493 + (i * 2 + odd) * 0.0067], [0.27, 0.039, 0.006], 0.002),
      ),
    ),
  ),
];

export const fleshingBeam = () => [
  set(
    'wood',
    rod([0, 0.88, 0.32], [0, 0.14, 1.4], 0.09, 0.11, 7),
    ...eitherSide((k) => rod([0, 0.78, 0.46], [k * 0.3, 0, 0.42], 0.03)),
  ),
  set(
    'fur',
    drape(
      (u, v) => [
        (0.125 + 0.02 * u * u) * Math.sin(u * 1.5),
        0.99 - 0.44 * v - (0.3 + 0.08 * Math.cos(v * 2 * Math.PI)) * u * u,
        0.38 + 0.62 * v,
      ],
      [-1, 1],
      [0, 1],
      8,
      4,
      0.012,
    ),
  ),
];
