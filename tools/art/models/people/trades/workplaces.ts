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

/** No higher than a table: an upright one would stand before the weaver like a deckchair. */
export const handLoom = () => {
  const [near, far, top] = [0.4, 1.06, 0.9];
  const warp = (z: number) => top + 0.05 + 0.1 * (z - near);
  return [
    set(
      'wood',
      ...eitherSide((k) => [
        rod([k * 0.36, 0, near], [k * 0.36, top + 0.06, near], 0.026),
        rod([k * 0.36, 0, far], [k * 0.36, top + 0.13, far], 0.026),
        rod([k * 0.36, top - 0.03, near], [k * 0.36, top + 0.03, far], 0.02),
        rod([k * 0.36, 0.2, near], [k * 0.36, 0.2, far], 0.016),
        rod([k * 0.3, warp(0.8) - 0.08, 0.8], [k * 0.3, warp(0.8) + 0.11, 0.8], 0.014),
      ]),
      rod([-0.42, top + 0.11, far], [0.42, top + 0.11, far], 0.03),
      // The reed, by which each thread is pressed home.
      rod([-0.32, warp(0.8) + 0.11, 0.8], [0.32, warp(0.8) + 0.11, 0.8], 0.016),
    ),
    set(
      'white',
      ...several(13, (i) =>
        rod([(i - 6) * 0.044, warp(0.66), 0.66], [(i - 6) * 0.044, warp(far), far], 0.006, 0.006, 3),
      ),
    ),
    // Woven as far as the reed, and rolled up before the weaver.
    set('cloth', rod([-0.3, top + 0.04, near], [0.3, top + 0.04, near], 0.055, 0.055, 8)),
    ...['cape', 'cloth'].map((swatch, odd) =>
      set(
        swatch,
        ...several(3, (i) => {
          const z = 0.46 + (2 * i + odd) * 0.04;
          return brick([0, warp(z), z], [0.28, 0.008, 0.02], 0.002);
        }),
      ),
    ),
  ];
};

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
