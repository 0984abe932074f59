// Tools of the trades, built like weapons: the grip at the origin, +y out of the fist, +z down the knuckles.

import type { Part } from '../kit/body';
import { bead, brick, hoop, joinShapes, lathe, placed, plate, type Shape, tube } from '../kit/grids';
import { several, stray, turn } from '../kit/maths';
import { spike } from '../kit/sketch';
import { BEARDED, edged, lantern, piece, shaft } from '../weapons/fittings';
import { fixed } from './person';

const { cos, sin } = Math;
const ORIGIN = [0, 0, 0];
const many = (count: number, shape: (i: number) => Shape) => () => joinShapes(...several(count, shape));

export const lanternStaff = (): Part[] => [
  shaft(-1, 0.7),
  piece('wood', () =>
    tube(
      [
        [0, 0.68, 0, 0.024],
        [0, 0.84, 0.05, 0.022],
        [0, 0.87, 0.17, 0.018],
        [0, 0.8, 0.24, 0.01],
      ],
      6,
    ),
  ),
  ...fixed(lantern('gold'), 'root', [0, 0.83, 0.21], turn(90), 0.85),
];

export const rake = (): Part[] => [
  shaft(-1, 0.85, 0.018),
  piece(
    'wood',
    () => brick([0, 0.86, 0], [0.22, 0.022, 0.022]),
    many(7, (i) =>
      tube(
        [
          [(i - 3) * 0.065, 0.86, 0, 0.012],
          [(i - 3) * 0.065, 0.87, 0.14, 0.005],
        ],
        4,
      ),
    ),
  ),
];

export const fishingRod = (): Part[] => [
  piece('wood', () =>
    tube(
      [
        [0, -0.5, 0, 0.018],
        [0, 0.4, 0, 0.015],
        [0, 0.85, 0.12, 0.01],
        [0, 0.98, 0.42, 0.005],
      ],
      5,
    ),
  ),
  piece('white', () =>
    tube(
      [
        [0, 0.98, 0.42, 0.004],
        [0, 0.5, 0.45, 0.004],
      ],
      3,
    ),
  ),
  piece('steel', () =>
    placed(
      plate(
        [
          [0, 0],
          [0.05, -0.07],
          [0.045, -0.17],
          [0.012, -0.23],
          [0.055, -0.3],
          [-0.055, -0.3],
          [-0.012, -0.23],
          [-0.045, -0.17],
          [-0.05, -0.07],
        ],
        0.02,
      ),
      [0, 0.51, 0.45],
      turn(0, 70),
    ),
  ),
];

export const ladle = (): Part[] => [
  shaft(-0.2, 0.48, 0.016),
  piece('steel', () =>
    placed(
      lathe(
        [
          [0.001, -0.07],
          [0.07, -0.05],
          [0.1, 0.01],
          [0.088, 0.01],
          [0.05, -0.04],
          [0.001, -0.05],
        ],
        9,
      ),
      [0, 0.56, 0],
      turn(90),
    ),
  ),
];

export const smithsHammer = (size = 1): Part[] => [
  shaft(-0.14, 0.42 * size),
  piece('steel', () => placed(brick(ORIGIN, [0.05, 0.055, 0.115], 0.016), [0, 0.42 * size, 0.01], turn(0), size)),
];

export const pickaxe = (): Part[] => [
  shaft(-0.16, 0.62, 0.024),
  piece('steel', () =>
    tube(
      [
        [0, 0.48, -0.26, 0.003],
        [0, 0.57, -0.12, 0.026],
        [0, 0.59, 0, 0.042],
        [0, 0.56, 0.16, 0.028],
        [0, 0.43, 0.33, 0.002],
      ],
      5,
    ),
  ),
];

export const fishSpear = (): Part[] => [
  shaft(-0.7, 0.7, 0.02, 0.012),
  piece(
    'bone',
    many(3, (i) =>
      tube(
        [
          [0, 0.66, 0, 0.02],
          [0, 0.78, (i - 1) * 0.085, 0.018],
          [0, i === 1 ? 1.06 : 0.98, (i - 1) * 0.09, 0.001],
        ],
        5,
      ),
    ),
  ),
];

export const herbBasket = (): Part[] => [
  piece(
    'leather',
    () =>
      placed(
        lathe(
          [
            [0.09, -0.36],
            [0.135, -0.28],
            [0.145, -0.2],
            [0.13, -0.19],
          ],
          9,
        ),
        ORIGIN,
        turn(-90),
      ),
    () =>
      tube(
        [
          [0, -0.135, 0.2, 0.009],
          [0, -0.08, 0.05, 0.009],
          [0, 0, 0, 0.011],
          [0, 0.08, 0.05, 0.009],
          [0, 0.135, 0.2, 0.009],
        ],
        4,
      ),
  ),
  piece(
    'leaf',
    many(7, (i) => bead([0.08 * sin(i * 0.9), 0.085 * cos(i * 0.9), 0.17 + 0.02 * stray(i)], [0.045, 0.045, 0.06], 5)),
  ),
];

export const keyRing = (swatch: string): Part[] => [
  piece(
    swatch,
    () => placed(hoop(0.07, 0.007, 0.008, 10), [0, 0, 0.06], turn(0, 0, 90)),
    many(3, (i) =>
      placed(
        joinShapes(brick([0, 0, 0.16], [0.009, 0.011, 0.09]), brick([0, 0.024, 0.225], [0.008, 0.022, 0.018])),
        [0, 0, 0.05],
        turn((i - 1) * 24),
      ),
    ),
  ),
];

export const fanOfCards = (): Part[] =>
  ['white', 'cape'].map((swatch, odd) =>
    piece(
      swatch,
      many(3 - odd, (i) =>
        placed(
          brick([(i * 2 + odd) * 0.004, 0.15, 0], [0.002, 0.075, 0.045], 0.001),
          ORIGIN,
          turn((i * 2 + odd - 2) * 21),
        ),
      ),
    ),
  );

export const greatBook = (): Part[] => [
  piece('cape', () => brick(ORIGIN, [0.06, 0.19, 0.25], 0.012)),
  piece('white', () => brick([0, 0.014, 0], [0.044, 0.184, 0.256], 0.004)),
  piece('gold', () => brick([0, 0.13, 0], [0.066, 0.075, 0.03], 0.008)),
];

export const spanner = (): Part[] => [
  piece(
    'steel',
    () => brick([0, 0.16, 0], [0.012, 0.26, 0.026]),
    () =>
      tube(
        [
          [0, 0.56, 0.05, 0.016],
          [0, 0.46, 0.075, 0.026],
          [0, 0.41, 0, 0.03],
          [0, 0.46, -0.075, 0.026],
          [0, 0.56, -0.05, 0.016],
        ],
        4,
      ),
  ),
];

export const backpack = (): Part[] =>
  fixed(
    [
      piece('leather', () => brick(ORIGIN, [0.16, 0.19, 0.1], 0.05)),
      piece('cape', () =>
        tube(
          [
            [-0.25, 0.25, 0, 0.07],
            [0.25, 0.25, 0, 0.07],
          ],
          8,
        ),
      ),
    ],
    'chest',
    [0, 1.24, -0.23],
  );

export const greatAxe = (): Part[] => [
  shaft(-0.25, 0.9, 0.024),
  edged('steel', () => placed(plate(BEARDED, 0.018, 0.72), [0, 0.76, 0], turn(0), [1, 1.9, 1.7])),
  piece('steel', () => spike([0, 0.77, 0], [0, 0.8, -0.22], 0.045)),
];
