// What is won in the marsh and the peaks.
import type { Part } from '../kit/body';
import { bead, brick, hoop, lathe, placed, tube } from '../kit/grids';
import { eitherSide, several, turn, type Vec } from '../kit/maths';
import {
  backToBack,
  blade,
  branch,
  edged,
  head,
  hilt,
  knob,
  piece,
  round,
  STAFF,
  shaft,
  socket,
  wrapping,
} from './fittings';

/**
 * A closed outline of [outward, up] points. It starts and ends at 0 outward, so the copy that
 * backToBack makes for the other side meets it in the middle of the hilt.
 */
const WING = [
  [0, -0.02],
  [0.09, -0.01],
  [0.19, 0.1],
  [0.12, 0.075],
  [0.13, 0.11],
  [0.06, 0.05],
  [0, 0.035],
];
/** Of the staff's crescent, from horn to horn, with its thickness. */
const crescent = several(7, (i): Vec => {
  // The sweep runs from 0.9 to 2π − 0.9 radians, which leaves a gap of 1.8 about angle 0, where
  // the cosine points up: the crescent is open at the top. For i = 3 the angle is π and the point
  // lies lowest, at 0.74 − 0.14 = 0.6.
  const angle = 0.9 + (i * (2 * Math.PI - 1.8)) / 6;
  // The sine swells the thickness from 0.003 at the horns to 0.03 at i = 3.
  return [0, 0.74 + 0.14 * Math.cos(angle), 0.14 * Math.sin(angle), 0.003 + 0.027 * Math.sin((i * Math.PI) / 6)];
});

/**
 * Each entry is a function, so nothing is built until a model is asked for. Heights run along y
 * from the fist at 0. The patterns in ranks.ts go by name: whittler_s_knife counts as a dagger
 * there and scythe as a spear, so a new name can change how a weapon grows.
 */
export const northernArms = {
  // A brick's sizes count from its middle, so the iron strip spans 0.46 ± 0.38, from the blade's
  // root at 0.08 up to 0.84.
  sword_e: () => [
    blade('teal', [0.08, 0.036], [0.5, 0.05, 0.012], [0.82, 0.072, 0.032], [0.98, 0.002, -0.04]),
    piece('iron', () => brick([0, 0.46, -0.04], [0.017, 0.38, 0.009], 0.003)),
    ...hilt('iron', 0.085, 0.11, -0.02),
  ],
  // The crown's points are makers within makers: several calls the outer function with i, and
  // piece needs the inner one to build the shape later.
  sword_f: () => [
    blade('steel', [0.1, 0.05], [0.22, 0.036], [0.84, 0.044], [1.02, 0.001]),
    wrapping(-0.11, 0.06),
    knob('blood', -0.13, 0.032),
    piece(
      'gold',
      () => placed(hoop(0.07, 0.018, 0.012, 8), [0, 0.075, 0]),
      () => bead([0, 0.06, 0], [0.06, 0.02, 0.06]),
      // One point of the crown is broken off.
      ...several(
        6,
        (i) => () =>
          placed(
            tube(
              [
                [0, 0.08, 0.07, 0.018],
                [0, i === 3 ? 0.11 : 0.2, 0.1, 0.003],
              ],
              4,
            ),
            [0, 0, 0],
            turn(0, 60 * i),
          ),
      ),
    ),
  ],
  adv_sword_1handed: () => [
    blade('steel', [0.08, 0.032], [0.3, 0.05], [0.82, 0.038], [1, 0.001]),
    head('gold', 0.07, WING, 0.016),
    head('gold', 0.07, backToBack(WING), 0.016),
    wrapping(-0.1, 0.06),
    knob('gold', -0.12),
    knob('gem', 0.085, 0.028),
  ],
  // The widths rise and fall, with swellings at 0.26 and 0.5 before the long run to the tip.
  adv_sword_2handed_color: () => [
    blade('bone', [0.08, 0.06], [0.26, 0.088], [0.32, 0.056], [0.5, 0.082], [0.56, 0.056], [1.08, 0.07], [1.3, 0.001]),
    piece('gold', () => brick([0, 0.5, 0], [0.015, 0.42, 0.012], 0.003)),
    ...hilt('gold', 0.2, 0.22, 0.09),
    knob('blood', 0.08, 0.036),
  ],
  // The bone grip ends at 0.07, just where the blade starts, and the copper socket at 0.065 covers
  // the joint.
  whittler_s_knife: () => [
    blade('steel', [0.07, 0.022], [0.22, 0.034, 0.012], [0.32, 0.024, 0.006], [0.39, 0.001, -0.018]),
    branch('bone', [0, -0.11, -0.012, 0.024], [0, -0.02, 0.004, 0.02], [0, 0.07, 0, 0.022]),
    socket('copper', 0.065, 0.012),
  ],
  // The lantern hangs at z 0.18, under the end of the hook. Its iron foot ends at 0.6 and its cap
  // begins at 0.72, and the flame fills exactly that gap, so the three must be moved together.
  staff_d: () => [
    shaft(...STAFF),
    wrapping(-0.08, 0.1, 0.026),
    branch(
      'wood',
      [0, 0.56, 0, 0.024],
      [0, 0.76, -0.03, 0.024],
      [0, 0.88, 0.06, 0.021],
      [0, 0.86, 0.17, 0.017],
      [0, 0.79, 0.18, 0.008],
    ),
    piece(
      'iron',
      () =>
        placed(
          lathe(
            [
              [0.075, 0.72],
              [0.025, 0.77],
              [0.006, 0.8],
            ],
            6,
            { flat: true },
          ),
          [0, 0, 0.18],
        ),
      () =>
        placed(
          lathe(
            [
              [0.03, 0.56],
              [0.062, 0.58],
              [0.055, 0.6],
            ],
            6,
            { flat: true },
          ),
          [0, 0, 0.18],
        ),
    ),
    piece('flame', () =>
      placed(
        lathe(
          [
            [0.044, 0.6],
            [0.055, 0.72],
          ],
          6,
        ),
        [0, 0, 0.18],
      ),
    ),
  ],
  // The gem sits at 0.75, near the crescent's own middle of 0.74; the hoops stop at 0.56, below
  // its lowest point.
  adv_staff: () => [
    shaft(...STAFF),
    wrapping(-0.08, 0.1, 0.026),
    branch('steel', ...crescent),
    ...[0.42, 0.49, 0.56].map((y) => piece('gold', () => placed(hoop(0.036, 0.008, 0.01, 7), [0, y, 0]))),
    knob('gem', 0.75, 0.048),
  ],
  // The outline's heights count from the head's 0.6, so the beard hangs down to 0.6 − 0.29 = 0.31.
  axe_b: () => [
    shaft(-0.14, 0.7, 0.023),
    wrapping(-0.1, 0.08),
    head('iron', 0.6, [
      [-0.05, 0.05],
      [0.08, 0.05],
      [0.22, 0.11],
      [0.25, -0.06],
      [0.2, -0.29],
      [0.13, -0.27],
      [0.13, -0.1],
      [0.06, -0.05],
      [-0.05, -0.05],
    ]),
    socket('copper', 0.6),
    branch('bone', [0, 0.6, -0.04, 0.028], [0, 0.62, -0.12, 0.02], [0, 0.68, -0.17, 0.002]),
  ],
  // The blade rises far past the shaft's end at 0.34. Its back edge runs from 0.24 to 0.24 + 0.47
  // = 0.71, and the rusty strip follows it from 0.235 to 0.705.
  axe_c: () => [
    shaft(-0.14, 0.34),
    wrapping(-0.1, 0.1),
    head(
      'steel',
      0.24,
      [
        [-0.025, 0],
        [0.15, 0.02],
        [0.18, 0.24],
        [0.19, 0.47],
        [0.03, 0.44],
        [-0.025, 0.47],
      ],
      0.014,
    ),
    socket('iron', 0.22, 0.04),
    piece('rust', () => brick([0, 0.47, -0.02], [0.018, 0.235, 0.012], 0.003)),
  ],
  // The steel faces begin at 0.125 − 0.028 = 0.097, inside the gold core that reaches 0.11, so no
  // gap shows between them. The gem is 0.068 wide against the core's 0.055 and so stands out on
  // both sides.
  hammer_c: () => [
    shaft(-0.14, 0.6),
    wrapping(-0.1, 0.08),
    edged('gold', () => brick([0, 0.58, 0], [0.055, 0.06, 0.11], 0.015)),
    ...eitherSide((k) => edged('steel', () => brick([0, 0.58, k * 0.125], [0.068, 0.073, 0.028], 0.015))),
    piece('gold', () =>
      lathe(
        [
          [0.03, 0.63],
          [0.001, 0.72],
        ],
        4,
        { flat: true },
      ),
    ),
    piece('gem', () => bead([0, 0.58, 0], [0.068, 0.028, 0.028])),
    knob('gold', -0.15),
  ],
  // The blade is two plates that overlap between 0.17 and 0.22 outward. Move one without the other
  // and the joint opens.
  scythe: () => [
    shaft(-0.95, 0.98, 0.021, 0.012),
    wrapping(-0.08, 0.1, 0.026),
    socket('iron', 0.93, 0.06),
    ...[
      [
        [-0.04, 0.06],
        [0.22, 0.09],
        [0.22, -0.04],
        [-0.04, -0.06],
      ],
      [
        [0.17, 0.09],
        [0.44, 0.02],
        [0.62, -0.2],
        [0.4, -0.07],
        [0.17, -0.04],
      ],
    ].map((outline) => head('steel', 0.94, outline, 0.012)),
  ],
  wand_b: () => [
    shaft(-0.1, 0.34, 0.014),
    piece('gold', () =>
      lathe(
        [
          [0.02, 0.335],
          [0.066, 0.33],
          [0.046, 0.365],
          [0.036, 0.42],
          [0.004, 0.45],
        ],
        8,
      ),
    ),
    knob('gem', 0.315, 0.026),
    knob('gold', -0.1, 0.02),
  ],
  // At 0.38 the three prongs stand 0.05 out and are 0.009 thick, which leaves 0.041 for a stone of
  // 0.036.
  adv_wand: () => [
    branch('bone', [0, -0.1, 0, 0.017], [0, 0.1, 0.006, 0.014], [0, 0.32, 0, 0.017]),
    socket('gold', 0.3, 0.014),
    piece(
      'gold',
      round(3, () =>
        tube(
          [
            [0, 0.31, 0.01, 0.011],
            [0, 0.38, 0.05, 0.009],
            [0, 0.46, 0.02, 0.002],
          ],
          4,
        ),
      ),
    ),
    knob('hex', 0.39, 0.036),
  ],
} satisfies Record<string, () => Part[]>;
