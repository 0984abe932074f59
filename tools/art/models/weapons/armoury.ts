// Every weapon and off-hand, in a line or a few each.
import { ROD_TIP, type WeaponModel } from '../../../../src/game/content/models/weaponModels';
import type { Part } from '../kit/body';
import { bead, brick, hoop, lathe, placed, plate, tube } from '../kit/grids';
import { eitherSide } from '../kit/maths';
import {
  BEARDED,
  backToBack,
  blade,
  book,
  branch,
  CRESCENT,
  edged,
  head,
  hilt,
  knob,
  lantern,
  leaves,
  ORIGIN,
  orb,
  piece,
  round,
  STAFF,
  shaft,
  shield,
  socket,
  wrapping,
} from './fittings';
import { northernArms } from './northernArms';

/**
 * The Record type demands an entry for each WeaponModel. The entries are functions, so a weapon's
 * parts are made when its entry is called. Most weapons stand along y with the grip around the
 * origin, their edge toward z and their thickness along x.
 */
export const armoury: Record<WeaponModel, () => Part[]> = {
  // The ring at 0.43 cuts a notch into one edge. Width 0.03 with shift -0.012 puts the edges at
  // 0.018 and -0.042, while the rings beside it have 0.042 and -0.042.
  sword_a: () => [
    blade('steel', [0.08, 0.04], [0.4, 0.042], [0.43, 0.03, -0.012], [0.46, 0.042], [0.72, 0.04], [0.86, 0.001]),
    ...hilt('gold', 0.105),
  ],
  sword_b: () => [
    blade('steel', [0.08, 0.036], [0.14, 0.046], [0.5, 0.039], [0.8, 0.043], [0.92, 0.028], [1, 0.001]),
    ...hilt('gold', 0.125),
  ],
  // The glowing strip is 0.0145 thick to either side and the blade 0.013, so it stands out of both
  // flats. The negative bend turns the guard's ends toward the pommel.
  sword_c: () => [
    blade('iron', [0.08, 0.05], [0.2, 0.062], [0.86, 0.07], [1, 0.001]),
    piece('hex', () => brick([0, 0.48, 0], [0.0145, 0.3, 0.008], 0.002)),
    ...hilt('bone', 0.13, 0.1, -0.04),
  ],
  // The growing negative shift bends the blade: its tip lies 0.125 behind the line of the grip.
  sword_d: () => [
    blade(
      'steel',
      [0.08, 0.03],
      [0.4, 0.036, 0.012],
      [0.7, 0.052, -0.012],
      [0.85, 0.044, -0.045],
      [0.99, 0.001, -0.125],
    ),
    ...hilt('copper', 0.085, 0.1, -0.05),
  ],
  sword_g: () => [
    blade('steel', [0.08, 0.042], [0.2, 0.026], [0.9, 0.022], [1.04, 0.001]),
    ...hilt('gold', 0.1, 0.1, 0.07),
    knob('gem', 0.085, 0.031),
  ],
  // The length of 0.22 makes room for two hands: the wrapping reaches down to -0.22 and the pommel
  // sits at -0.24.
  adv_sword_2handed: () => [
    blade('steel', [0.08, 0.066], [0.24, 0.066], [0.32, 0.046], [1.02, 0.068], [1.24, 0.001]),
    ...hilt('gold', 0.19, 0.22, 0.05),
  ],
  // Has no hilt. The wooden grip ends at 0.065, just over the start of the blade at 0.06.
  dagger_a: () => [
    blade('steel', [0.06, 0.03, 0.012], [0.26, 0.028, 0.01], [0.39, 0.001, -0.016]),
    piece('wood', () => brick([0, -0.02, 0], [0.016, 0.085, 0.022])),
  ],
  dagger_b: () => [blade('steel', [0.08, 0.02], [0.22, 0.042], [0.4, 0.001]), ...hilt('gold', 0.06, 0.07)],
  dagger_c: () => [
    blade('bone', [0.08, 0.03], [0.22, 0.034, -0.012], [0.33, 0.022, 0.02], [0.4, 0.001, 0.085]),
    ...hilt('iron', 0.05, 0.07),
  ],
  adv_dagger: () => [blade('steel', [0.08, 0.055], [0.43, 0.001]), ...hilt('iron', 0.075, 0.07, -0.02)],
  // The crook starts at 0.56, inside the shaft that ends at 0.6, then rises, leans over toward +z
  // and curls back under itself.
  staff_a: () => [
    shaft(...STAFF, 0.021, 0.018),
    wrapping(-0.08, 0.1, 0.03),
    branch(
      'wood',
      [0, 0.56, 0, 0.026],
      [0, 0.7, -0.04, 0.036],
      [0, 0.83, 0.02, 0.04],
      [0, 0.8, 0.13, 0.032],
      [0, 0.7, 0.12, 0.024],
      [0, 0.7, 0.06, 0.012],
    ),
  ],
  // Three copies of one prong stand round the gem. At its widest the gem measures 0.058, and the
  // prongs pass there at about 0.066, so they hold it without cutting it.
  staff_b: () => [
    shaft(...STAFF),
    wrapping(-0.08, 0.1, 0.026),
    piece(
      'wood',
      round(3, () =>
        tube(
          [
            [0, 0.56, 0, 0.022],
            [0, 0.68, 0.085, 0.019],
            [0, 0.8, 0.08, 0.013],
            [0, 0.88, 0.03, 0.003],
          ],
          5,
        ),
      ),
    ),
    piece('gem', () =>
      lathe(
        [
          [0.001, 0.64],
          [0.058, 0.74],
          [0.001, 0.86],
        ],
        5,
        { flat: true },
      ),
    ),
  ],
  // The value k is the sign of x, which mirrors horns and eyes. The eyes are sunk in the bone and
  // come out by about 0.01; a smaller z would soon hide them.
  staff_c: () => [
    shaft(...STAFF),
    wrapping(-0.08, 0.1, 0.026),
    piece(
      'bone',
      () => bead([0, 0.68, 0], [0.07, 0.068, 0.078], 8),
      () => brick([0, 0.615, 0.04], [0.036, 0.03, 0.034]),
    ),
    ...eitherSide((k) => [
      branch('iron', [k * 0.05, 0.71, 0, 0.022], [k * 0.14, 0.75, -0.02, 0.017], [k * 0.13, 0.88, 0, 0.002]),
      piece('hex', () => bead([k * 0.03, 0.675, 0.062], 0.018, 5)),
    ]),
  ],
  // The shaft goes on to 0.82 instead of the usual 0.6, since the leaves sprout from it between
  // 0.56 and 0.8. The flame rests on its top.
  adv_druid_staff: () => [
    shaft(-0.98, 0.82, 0.02, 0.03),
    leaves(),
    branch('wood', [0, 0.55, 0, 0.016], [0.07, 0.7, 0.04, 0.012], [0.06, 0.86, 0.1, 0.003]),
    knob('flame', 0.85, 0.035),
  ],
  axe_a: () => [shaft(-0.14, 0.62), head('steel', 0.54, BEARDED), socket('iron', 0.54)],
  axe_d: () => [
    shaft(-0.14, 0.7),
    wrapping(-0.1, 0.08),
    head('iron', 0.54, [
      [-0.12, 0],
      [0, 0.05],
      [0.15, 0.19],
      [0.24, 0.1],
      [0.18, 0.05],
      [0.26, -0.01],
      [0.18, -0.05],
      [0.22, -0.16],
      [0.1, -0.1],
      [0, -0.05],
    ]),
  ],
  // The second head is the first one mirrored to the back at 0.45 of its size, so it reaches about
  // 0.11 behind the shaft against 0.25 in front.
  adv_axe_1handed: () => [
    shaft(-0.14, 0.7),
    wrapping(-0.1, 0.08),
    head('steel', 0.55, CRESCENT),
    head('steel', 0.55, backToBack(CRESCENT, 0.45)),
    socket('gold', 0.55, 0.06),
  ],
  // This outline is the same on both sides of the shaft and rises from 0.7 to 1.1. The shaft ends
  // at 0.74, inside it.
  adv_axe_2handed: () => [
    shaft(-0.34, 0.74, 0.024),
    wrapping(-0.2, 0.08, 0.026),
    head('steel', 0.7, [
      [-0.15, 0],
      [0.15, 0],
      [0.17, 0.18],
      [0.1, 0.32],
      [0, 0.4],
      [-0.1, 0.32],
      [-0.17, 0.18],
    ]),
    socket('copper', 0.7, 0.08),
  ],
  // The last point is the game's own ROD_TIP, so the mesh ends where the game takes the tip to be.
  // The cloth rings repeat y and z of three points of the rod and must move with them.
  fishing_rod: () => [
    branch(
      'wood',
      [0, -0.32, 0, 0.02],
      [0, 0.6, 0, 0.018],
      [0, 1.25, 0.06, 0.014],
      [0, 1.7, 0.18, 0.011],
      [...ROD_TIP, 0.007],
    ),
    wrapping(-0.3, 0.14, 0.026),
    knob('copper', -0.33),
    knob('copper', 0.22, 0.055, 0.06),
    ...[
      [0.6, 0],
      [1.25, 0.06],
      [1.7, 0.18],
    ].map(([y, z]) => knob('cloth', y, 0.025, z)),
  ],
  work_mallet: () => [
    shaft(-0.1, 0.36, 0.018),
    wrapping(-0.08, 0.08),
    piece('iron', () => brick([0, 0.36, 0], [0.045, 0.045, 0.1], 0.012)),
  ],
  // Six flanges, 60 degrees apart. Their outline begins and ends at z 0, so they meet in the axis.
  hammer_a: () => [
    shaft(-0.14, 0.62),
    wrapping(-0.1, 0.08),
    edged(
      'steel',
      round(6, () =>
        plate(
          [
            [0, 0.44],
            [0.075, 0.5],
            [0.105, 0.6],
            [0.06, 0.67],
            [0, 0.68],
          ],
          0.014,
        ),
      ),
    ),
    knob('iron', 0.68),
  ],
  // The five studs start at 0.055 from the axis, inside a club that is about 0.066 thick there, so
  // their roots do not show.
  hammer_b: () => [
    piece('wood', () =>
      lathe(
        [
          [0.028, -0.14],
          [0.021, -0.08],
          [0.028, 0.2],
          [0.068, 0.54],
          [0.06, 0.66],
          [0.02, 0.69],
        ],
        8,
      ),
    ),
    piece(
      'copper',
      () => placed(hoop(0.058, 0.018, 0.01, 8), [0, 0.43, 0]),
      round(5, () =>
        tube(
          [
            [0, 0.57, 0.055, 0.022],
            [0, 0.58, 0.11, 0.002],
          ],
          5,
        ),
      ),
    ),
  ],
  // The gold block is 0.008 larger than the iron one across x and y but far shorter along z, which
  // leaves a band round the head.
  hammer_d: () => [
    shaft(-0.26, 0.7, 0.024),
    wrapping(-0.2, 0.08, 0.026),
    edged('iron', () => brick([0, 0.64, 0], [0.085, 0.09, 0.17], 0.025)),
    piece('gold', () => brick([0, 0.64, 0], [0.093, 0.098, 0.03], 0.02)),
  ],
  wand_a: () => [
    shaft(-0.1, 0.36, 0.015),
    socket('gold', 0.34, 0.014),
    piece('gem', () =>
      lathe(
        [
          [0.001, 0.34],
          [0.032, 0.4],
          [0.001, 0.49],
        ],
        5,
        { flat: true },
      ),
    ),
  ],
  spear_a: () => [shaft(-0.95, 0.66), socket('gold', 0.64), blade('steel', [0.66, 0.016], [0.76, 0.056], [1, 0.001])],
  // Unlike the swords, it lies along z, with an upright grip at the origin. The two halves of the
  // string run from the tips of the bow back to z 0.17, behind the bolt's end at 0.18, so it is
  // drawn.
  crossbow_2handed: () => [
    piece(
      'wood',
      () => brick([0, 0.07, 0.2], [0.024, 0.028, 0.36]),
      () => brick([0, 0.035, -0.17], [0.026, 0.055, 0.08]),
      () => brick(ORIGIN, [0.018, 0.06, 0.024]),
    ),
    piece(
      'steel',
      () =>
        tube(
          [
            [-0.33, 0.08, 0.36, 0.009],
            [-0.18, 0.08, 0.48, 0.017],
            [0, 0.08, 0.51, 0.024],
            [0.18, 0.08, 0.48, 0.017],
            [0.33, 0.08, 0.36, 0.009],
          ],
          5,
        ),
      () =>
        tube(
          [
            [0, 0.108, 0.18, 0.008],
            [0, 0.108, 0.58, 0.008],
            [0, 0.108, 0.6, 0.02],
            [0, 0.108, 0.68, 0.001],
          ],
          4,
          3,
        ),
    ),
    piece(
      'white',
      ...eitherSide(
        (k) => () =>
          tube(
            [
              [k * 0.33, 0.08, 0.36, 0.005],
              [0, 0.104, 0.17, 0.005],
            ],
            3,
          ),
      ),
    ),
  ],
  ...northernArms,
  // These four are called without arguments and so take the defaults, such as a shield quartered
  // in cloth and white.
  shield_round: () => shield(),
  offhand_lantern: () => lantern(),
  spellbook_open: () => book(),
  offhand_orb: () => orb(),
};
