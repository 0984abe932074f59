// What the second hand of a trade holds, and the tools of later towns. Built like weapons: the grip at the origin.

import { bead, brick, placed, plate, starOutline } from '../../kit/grids';
import { eitherSide, several, stray, turnBetween } from '../../kit/maths';
import { band, cord, horn, made, on, rod, spike, vessel } from '../../kit/sketch';
import { book, shaft } from '../../weapons/fittings';
import { fixed } from '../person';

const GRIP = [0, 0, 0];

export const tongs = () => [
  ...made(
    'dark',
    ...eitherSide((k) => cord(0.008, [0, -0.06, k * 0.02], [0, 0.3, 0], [0, 0.38, -k * 0.018], [0, 0.44, 0])),
  ),
  ...made('flame', brick([0, 0.52, 0], [0.024, 0.11, 0.012])),
];
export const whetstone = () => made('dark', brick([0, 0.05, 0], [0.018, 0.09, 0.028]));
export const deckOfCards = () => made('white', brick([0, 0.05, 0.02], [0.02, 0.07, 0.045], 0.004));
export const quill = () => [
  ...made('dark', spike(GRIP, [0, -0.11, 0], 0.006)),
  ...made(
    'white',
    placed(
      plate(
        [
          [0, 0],
          [0.028, 0.1],
          [0.016, 0.22],
          [-0.02, 0.28],
          [-0.022, 0.1],
        ],
        0.004,
      ),
      GRIP,
    ),
  ),
];
/** It lies on the fist. */
export const openBook = (cover: string, size = 1) =>
  fixed(book(size), 'root', [0, 0, 0], turnBetween([-1, 0, 0], [0, 0, 1], [0, 1, 0], [0.4, 0, 1]), 1, {
    leather: cover,
  });
export const purse = () =>
  made('leather', bead([0, 0, 0.1], [0.06, 0.06, 0.07]), rod([0, 0, 0.05], [0, 0, -0.06], 0.018, 0.04));
export const coin = () => made('gold', bead([0, 0.075, 0], [0.006, 0.028, 0.028], 8));
export const flask = (liquid: string) => [
  ...made(liquid, bead([0, -0.09, 0], 0.07, 8)),
  ...made('white', rod([0, -0.04, 0], [0, 0.1, 0], 0.022, 0.018, 6), band([0, 0.1, 0], 0.02, 0.006)),
];
export const sprig = () =>
  made(
    'leaf',
    rod([0, -0.05, 0], [0, 0.18, 0], 0.005),
    ...several(5, (i) => bead([0.03 * stray(i), 0.08 + i * 0.028, 0.03 * stray(i + 2)], [0.026, 0.02, 0.026], 4)),
  );
export const shuttle = () => [
  ...made('wood', bead([0, 0.08, 0], [0.02, 0.19, 0.026])),
  ...made('cape', bead([0, 0.12, 0], [0.03, 0.06, 0.034])),
];
export const clockwork = () =>
  made(
    'gold',
    brick([0, 0.1, 0], [0.05, 0.05, 0.05]),
    placed(plate(starOutline(9, 0.1, 0.075), 0.012, 0.9), [0.05, 0.15, 0]),
  );
export const gavel = () =>
  made('wood', rod([0, -0.06, 0], [0, 0.26, 0], 0.014), rod([0, 0.28, -0.08], [0, 0.28, 0.08], 0.045, 0.045, 8));
export const loaf = () => made('gold', bead([0, 0.13, 0], [0.05, 0.2, 0.06], 8));
export const smokedEel = () =>
  made('dark', horn(0.03, [0, 0.06, 0], [0, -0.14, 0.03], [0.02, -0.3, -0.02], [0, -0.48, 0.04]));
export const drawKnife = () => [
  ...made('wood', rod([0, -0.06, 0], [0, 0.4, 0], 0.016)),
  ...made('steel', brick([0, 0.17, 0.03], [0.004, 0.11, 0.032], 0.002)),
];
export const pitchfork = () => [
  shaft(-0.7, 0.56, 0.018),
  ...made('steel', ...[-1, 0, 1].map((u) => horn(0.012, [0, 0.54, 0], [u * 0.075, 0.64, 0], [u * 0.085, 0.88, 0.03]))),
];
export const longbow = () => [
  ...made(
    'wood',
    ...eitherSide((k) => horn(0.022, GRIP, [0, k * 0.35, -0.03], [0, k * 0.64, -0.14], [0, k * 0.8, -0.15])),
  ),
  ...made('white', rod([0, -0.74, -0.155], [0, 0.74, -0.155], 0.003, 0.003, 3)),
];

/** Worn on the back: open at the top, with `filling` looking out. */
export const pannier = (filling: string) => [
  ...on('wood', 'chest', vessel([0, 1.05, -0.27], [0.1, 0], [0.15, 0.2], [0.17, 0.45], [0.15, 0.45])),
  ...on(
    filling,
    'chest',
    ...several(7, (i) =>
      horn(
        0.04,
        [0.09 * stray(i), 1.45, -0.27 + 0.08 * stray(i + 9)],
        [0.14 * stray(i), 1.62, -0.29 + 0.1 * stray(i + 9)],
        [0.26 * stray(i), 1.76 + 0.06 * stray(i + 3), -0.32 + 0.14 * stray(i + 9)],
      ),
    ),
  ),
];
export const arrowQuiver = () => [
  ...on('leather', 'chest', rod([0.12, 1.02, -0.2], [-0.12, 1.48, -0.19], 0.05, 0.06, 7)),
  ...on(
    'white',
    'chest',
    ...several(4, (i) =>
      rod([-0.12, 1.48, -0.19], [-0.2 + 0.04 * stray(i), 1.66, -0.19 + 0.04 * stray(i + 2)], 0.005, 0.02, 3),
    ),
  ),
];
export const scrollCase = () =>
  on(
    'white',
    'chest',
    ...several(4, (i) =>
      rod([(i - 1.5) * 0.06, 1.1, -0.22], [(i - 1.5) * 0.12, 1.66 + 0.07 * stray(i), -0.24], 0.036, 0.036, 6),
    ),
  );
