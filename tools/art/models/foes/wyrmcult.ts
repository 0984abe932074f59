// The Wyrmcult: robes the red of embers under ash, and a drake's face in scales. They play the clips that people share.

import { type Kin, kinOf, type Monster, manlike, torso } from '../creatures/biped';
import type { Figure, Part } from '../kit/body';
import { bead, loft, placed, plate, tube } from '../kit/grids';
import { REST, several, turn, type Vec } from '../kit/maths';
import { glow } from '../kit/paint';
import { around, horn, made, onBoth, rod, spike } from '../kit/sketch';
import { belt, cape, collar, cuts, fringe, mantle, panel, skirt, tunic } from '../people/garments';
import { hood } from '../people/hats';
import { atop, atopBoth } from '../people/headwear';
import { armBands, bareArms, boots, bracers, hands, sleeves, trousers } from '../people/limbs';
import { held } from '../people/person';
import { shaft } from '../weapons/fittings';
import { batWing } from './trappings';

/**
 * Dresses three robed cultists from a common stock. wyrmcultist holds the colours and garments
 * they share, and each exported figure passes it a build and its own parts, with the mask first
 * among them. The mask is the same drake's face for all, and its one number sets how far the horns
 * sweep: 0.14, 0.3 and 0.36. Parts name their colours by swatch, so changing one swatch recolours
 * mask, mantle and trimmings alike.
 */
function scaleMask(horns: number): Part[] {
  // The further a scale sits from the middle, the further it is turned to the side, so that it
  // follows the curve of the brow: at x 0.03 the angle is 90 + 15 = 105 degrees, at 0.066 it is
  // 123.
  const scale = (at: Vec, size: number) =>
    placed(
      plate(
        [
          [0, -1.2],
          [0.8, 0],
          [0, 0.8],
          [-0.8, 0],
        ],
        0.3,
        0.2,
      ),
      at,
      turn(-35, 90 + at[0] * 500, 0),
      size,
    );
  // Each row holds half the width, half the height, the middle's height and the depth of one ring,
  // from the cheeks forward to the nose. All rings take the same six corners in the same order,
  // which the loft needs to join them without a twist. The top corner at 1.15 makes the ridge of
  // the nose.
  const snout = loft(
    [
      [0.098, 0.085, 1.67, 0.03],
      [0.085, 0.062, 1.66, 0.105],
      [0.046, 0.034, 1.625, 0.15],
      [0.032, 0.02, 1.61, 0.235],
    ].map(([x, half, y, z]) =>
      [
        [0, 1.15],
        [0.8, 0.7],
        [1, -0.6],
        [0, -1],
        [-1, -0.6],
        [-0.8, 0.7],
      ].map(([u, v]) => [u * x, y + v * half, z]),
    ),
    { flat: true },
  );
  // The horns grow in length and sweep from the one number: at 0.14 the tip lies at [0.142, 1.892,
  // -0.164], at 0.36 at [0.208, 2.068, -0.296]. The copper scales stand two by two, i % 2 choosing
  // the column and i >> 1 the row. The dark bead at the end fills the hood behind the snout.
  return [
    ...atop('scale', snout),
    ...atop(
      'copper',
      ...several(4, (i) =>
        spike([0, 1.625 + i * 0.04, 0.21 - i * 0.045], [0, 1.675 + i * 0.045, 0.19 - i * 0.05], 0.016),
      ),
    ),
    ...atopBoth(
      'copper',
      ...several(4, (i) =>
        scale(
          [
            0.03 + (i % 2) * 0.036,
            1.745 - (i >> 1) * 0.032 - (i % 2) * 0.012,
            0.075 + (i >> 1) * 0.03 - (i % 2) * 0.012,
          ],
          0.024,
        ),
      ),
    ),
    ...atopBoth('flame', rod([0.03, 1.662, 0.134], [0.07, 1.678, 0.108], 0.006, 0.01, 4)),
    ...atopBoth(
      'bone',
      horn(
        0.028,
        [0.07, 1.74, 0.04],
        [0.1 + horns * 0.15, 1.78 + horns * 0.3, -0.05],
        [0.1 + horns * 0.3, 1.78 + horns * 0.8, -0.08 - horns * 0.6],
      ),
      ...several(3, (i) =>
        spike([0.03 + i * 0.005, 1.6, 0.215 - i * 0.03], [0.03 + i * 0.005, 1.565, 0.215 - i * 0.03], 0.008),
      ),
    ),
    ...atop('dark', bead([0, 1.61, -0.005], [0.096, 0.125, 0.1], 8)),
  ];
}

/**
 * Callers leave out tunic, mantle, belt, hands and boots because they come from here; sleeves,
 * skirt and headgear they must bring themselves.
 */
function wyrmcultist(kin: Kin): Figure {
  // The mantle is cut from the scale swatch, so the figure that overrides scale with gold changes
  // his shoulders along with his mask and hems.
  const kind: Monster = {
    skin: 0xb09888,
    colors: {
      cloth: { colors: [0x9a9290, 0xb44c3c, 0xcc5036], dark: 0.45 },
      cape: 0x7a7474,
      scale: 0x4c6c64,
      flame: glow(0xff8a30),
      hex: glow(0xff8a30),
      wood: 0x3c3432,
    },
    parts: [tunic(torso), mantle('scale', 0.85, 0.04), belt('cape', 0.035, 'copper'), hands(), boots('dark', 0.3)],
  };
  return manlike(kinOf(kind, kin));
}

/**
 * A function and not a constant, so that each hand gets parts of its own. The horn is squeezed to
 * 0.3 across, which makes a flat blade of it: a radius of 0.07 becomes 0.021. It starts at 0.06,
 * inside the grip that ends at 0.08, so no gap shows between them.
 */
const fang = () => [
  ...made('leather', rod([0, -0.1, 0], [0, 0.08, 0], 0.02)),
  ...made('bone', placed(horn(0.07, [0, 0.06, 0], [0, 0.36, 0.05], [0, 0.7, -0.1]), [0, 0, 0], REST, [0.3, 1, 1])),
];

/**
 * The knee cut is spread first, so the reach and the tear written after it win. The second fang
 * goes to the left hand at 0.7 of the size.
 */
export const zealot = () =>
  wyrmcultist({
    build: { chest: 1.15, armGirth: 1.2 },
    parts: [
      scaleMask(0.14),
      hood('cloth', 0.04),
      bareArms(),
      armBands('copper'),
      bracers('scale', 0.012),
      skirt({ ...cuts.knee, reach: 0.68, torn: 0.2 }, 'cloth', null),
      fringe('scale', 0.26, 0.045),
      trousers('cape'),
      held(fang()),
      held(fang(), 'l', { size: 0.7 }),
    ],
  });

/** A drake's claw holds the fire on his staff. */
export const wyrmNecromancer = () =>
  wyrmcultist({
    build: { trunk: 1.08, waist: 0.9, chest: 0.95 },
    parts: [
      scaleMask(0.3),
      hood('cape', 0.3),
      collar('cloth', 0.2, 0.9),
      sleeves('bell', 'cloth', 'cape'),
      cape(1.3, 'cape', null, 0.25),
      skirt(cuts.robe, 'cloth', 'cape'),
      panel(cuts.robe, 'scale', 0.22, 0.9),
      held([
        shaft(-1, 0.66),
        ...made('bone', around(3, horn(0.026, [0, 0.62, 0], [0, 0.74, 0.11], [0, 0.92, 0.06]))),
        ...made('flame', bead([0, 0.78, 0], 0.065)),
      ]),
    ],
  });

/** He has had wings made, and speaks through a horn. */
export const threnos = () =>
  wyrmcultist({
    colors: { scale: 0xb08434 },
    build: { chest: 1.15, trunk: 1.1 },
    parts: [
      scaleMask(0.36),
      hood('cloth', 0.1),
      sleeves('bell', 'cloth', 'scale'),
      skirt({ ...cuts.robe, width: 0.34, depth: 0.3 }, 'cloth', 'scale'),
      panel({ ...cuts.robe, width: 0.34, depth: 0.3 }, 'cape', 0.3, 0.95),
      ...batWing('bone', 'cloth', [0.06, 1.36, -0.14], 0.62).map((wing) => onBoth(wing.swatch, 'chest', wing.shape)),
      held([
        shaft(-1, 0.5),
        ...made(
          'scale',
          tube(
            [
              [0, 0.45, 0, 0.022],
              [0, 0.7, -0.08, 0.035],
              [0, 0.92, 0, 0.06],
              [0, 0.96, 0.18, 0.13],
            ],
            8,
          ),
        ),
        ...made('flame', bead([0, 0.96, 0.18], [0.1, 0.1, 0.03])),
      ]),
    ],
  });
