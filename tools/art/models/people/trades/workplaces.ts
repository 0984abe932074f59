// What stands before a worker: on the ground, ahead of his feet.
import { bead, brick, drape, type Shape } from '../../kit/grids';
import { eitherSide, several, stray } from '../../kit/maths';
import { around, on, rod, spike, vessel } from '../../kit/sketch';

export const WORKPLACE = 'workplace';
const set = (swatch: string, ...shapes: Shape[]) => on(swatch, WORKPLACE, ...shapes);

export const anvil = () => [
  set('leather', vessel([0, 0, 0.7], [0.24, 0], [0.2, 0.1], [0.19, 0.48], [0.17, 0.5])),
  set(
    'steel',
    brick([0, 0.53, 0.7], [0.15, 0.03, 0.1]),
    brick([0, 0.62, 0.7], [0.08, 0.07, 0.055]),
    brick([-0.02, 0.73, 0.7], [0.19, 0.05, 0.08], 0.012),
    rod([-0.19, 0.735, 0.7], [-0.42, 0.76, 0.7], 0.048, 0.004, 6),
  ),
];

export const cauldron = () => [
  set(
    'dark',
    vessel(
      [0, 0, 0.62],
      [0.1, 0.26],
      [0.25, 0.36],
      [0.28, 0.54],
      [0.23, 0.7],
      [0.26, 0.74],
      [0.22, 0.74],
      [0.21, 0.62],
    ),
    around(3, rod([0, 0.34, 0.17], [0, 0, 0.27], 0.026, 0.018), [0, 0, 0.62]),
  ),
  set(
    'gold',
    vessel([0, 0.68, 0.62], [0.22, 0], [0.2, 0.008]),
    ...several(4, (i) => bead([0.12 * stray(i), 0.69, 0.62 + 0.12 * stray(i + 5)], 0.025, 5)),
  ),
  set('flame', around(5, spike([0, 0.03, 0.08], [0.02, 0.27, 0.12], 0.06), [0, 0, 0.62])),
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
