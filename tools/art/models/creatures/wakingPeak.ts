// Thunzharr: a crag that has got to its feet, pines and snow and all, with its storm still round the summit.
// He is drawn eight times as large and mostly seen from between his ankles, so the small stones are down there.
import { WAKING_PEAK_STRIDES } from '../../../../src/game/content/models/strides';
import { type Figure, sculpt, solid } from '../kit/body';
import { ball, melt } from '../kit/field';
import { bead, placed } from '../kit/grids';
import { plus, several, stray, times, turn, type Vec } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { on, onBoth, prism } from '../kit/sketch';
import { coat } from './beastFigure';
import { elementalClips, elementalRig } from './elementalRig';
import { chip, crystal, LEDGED, type Mass, rockPart, rubble, SUMMIT, shadeOf, stone, zigzag } from './stones';

/**
 * Piles up a walking crag from rough stones, each bound whole to one joint. `MASSES` gives the
 * large stones, which are both drawn with their rubble and used as the shade that falls on
 * everything. `face` and `storm` return parts of their own, and `wakingPeak` joins them to the
 * peaks, knuckles, toes, cracks and pines. The same `rig` goes to the sculpting and to the clips,
 * so parts may use just the joints that it has. Limbs are listed on the left and paired.
 */
const { PI, cos, sin } = Math;
/**
 * `rockPart` adds 0.45 of the upward slant to the height before it compares. A flat top is white
 * from y 1.47, a half-tilted facet from about 1.7, and a sheer side not at all.
 */
const SNOW_LINE = 1.92;
/**
 * Below the ground, which is at 0, so that the storm and the glowing core are out of sight where
 * the stones lie in a heap.
 */
const BURIED = -1.2;

const rig = elementalRig({
  hips: [0, 0.78, -0.04],
  chest: [0, 1, -0.04],
  head: [0, 1.36, 0.3],
  halo: [0, 1.84, -0.08],
  arm: [
    [0.54, 1.42, 0],
    [0.74, 1.02, -0.04],
    [0.8, 0.56, 0.12],
  ],
  leg: [
    [0.24, 0.76, -0.04],
    [0.3, 0.45, 0.1],
    [0.32, 0.12, -0.03],
  ],
});

/** With the number of small stones on each. */
const MASSES: (readonly [...Mass, number])[] = [
  ['hips', [0, 0.82, -0.04], [0.34, 0.2, 0.27], 7],
  ['chest', [0.2, 1.2, 0.08], [0.27, 0.26, 0.28], 2],
  ['chest', [0, 1.26, -0.2], [0.46, 0.36, 0.3], 6],
  ['arm.l', [0.58, 1.46, 0], [0.27, 0.21, 0.28], 3],
  ['arm.l', [0.69, 1.16, -0.03], [0.15, 0.2, 0.16], 3],
  ['forearm.l', [0.79, 0.8, 0.05], [0.2, 0.25, 0.21], 5],
  ['fist.l', [0.81, 0.47, 0.13], [0.2, 0.15, 0.2], 3],
  ['thigh.l', [0.27, 0.62, 0.02], [0.17, 0.2, 0.19], 5],
  ['shin.l', [0.32, 0.3, 0.02], [0.18, 0.19, 0.19], 8],
  ['foot.l', [0.33, 0.1, 0.02], [0.21, 0.09, 0.25], 5],
];

/**
 * Rings of [radius, height] in shares of `tall`. The first is below `at`, so the trunk is sunk in
 * the rock even on a slope. Twice the height steps back a little while the radius widens, which
 * makes the overhanging skirts.
 */
const pine = (at: Vec, tall: number) =>
  prism(
    at,
    ...[
      [0.04, -0.3],
      [0.04, 0.15],
      [0.3, 0.13],
      [0.12, 0.45],
      [0.22, 0.43],
      [0.001, 1],
    ].map((p) => times(p, tall)),
  );

function storm() {
  // A place on a ring about the halo's own z, -0.08. `i` may be a fraction: the bolts end at `i +
  // 0.15`, some 11 degrees further round than they began.
  const round = (i: number, count: number, radius: number, y: number) => [
    radius * sin((2 * PI * i) / count),
    y,
    radius * cos((2 * PI * i) / count) - 0.08,
  ];
  // Twenty balls of uneven size, close enough to melt into one wreath. The first is split off
  // because `melt` is given one field by name and then the rest.
  const [first, ...rest] = several(20, (i) =>
    ball(
      round(i, 20, 0.54 + 0.09 * stray(i), 1.87 + 0.04 * stray(i + 5)),
      times([1.2, 0.72, 1.2], 0.105 + 0.04 * stray(i * 3)),
    ),
  );
  return [
    solid('cloud', 'halo', 1200, melt(0.025, first, ...rest), {
      cell: 0.018,
      loose: true,
      // From 0.95 on top to nearly 0 beneath, so the wreath looks heavy from below, where he is
      // mostly seen.
      tone: ({ normal }) => 0.45 + 0.5 * normal[1],
    }),
    ...on(
      'light',
      'halo',
      ...several(5, (i) =>
        zigzag(round(i, 5, 0.58, 1.84), round(i + 0.15, 5, 0.7, 1.56 + 0.06 * stray(i)), 0.014, 0.028),
      ),
    ),
  ];
}

function face() {
  // Shaped at the origin and turned before it is moved, so it tilts about its own middle.
  const eye = placed(bead([0, 0, 0], [0.048, 0.022, 0.03], 6), [0.078, 1.49, 0.535], turn(0, 18, 16));
  // Seven icicles, longest in the middle: that one hangs 0.26 and the outer ones 0.14. The square
  // sets the outer roots back by 0.072, round the curve of the chin.
  const beard = several(7, (i) =>
    crystal(
      [(i - 3) * 0.042, 1.32, 0.52 - 0.008 * (i - 3) ** 2],
      [(i - 3) * 0.05, 1.06 + 0.04 * Math.abs(i - 3), 0.53],
      0.026,
    ),
  );
  // No snow line is given here, so the face stays bare rock; the brows and horns after it are
  // given one and can turn white.
  return [
    rockPart('head', [
      stone([0, 1.48, 0.36], [0.19, 0.17, 0.19], LEDGED),
      chip([0, 1.45, 0.56], [0.036, 0.06, 0.04]),
      chip([0, 1.31, 0.45], [0.17, 0.05, 0.13]),
    ]),
    rockPart(
      'head',
      [
        stone([0.09, 1.55, 0.52], [0.11, 0.036, 0.08], undefined, turn(10, 10, 18)),
        crystal([0.13, 1.57, 0.36], [0.25, 1.76, 0.38], 0.05),
      ],
      SNOW_LINE,
      true,
    ),
    ...onBoth('light', 'head', eye),
    ...on('light', 'head', bead([0, 1.365, 0.5], [0.11, 0.018, 0.06], 6)),
    ...on('ice', 'head', ...beard),
  ];
}

export function wakingPeak(): Figure {
  // A mass is paired when its x is above 0, so those in the middle are drawn once. The three peaks
  // on the chest are left unpaired on purpose of shape: their sizes differ from side to side, and
  // a mirror would make them even.
  const parts = [
    ...MASSES.map(([joint, at, radii, small]) =>
      rockPart(joint, [stone(at, radii, LEDGED), ...rubble(at, radii, small)], SNOW_LINE, at[0] > 0),
    ),
    rockPart(
      'chest',
      [
        stone([0, 1.76, -0.1], [0.38, 0.46, 0.34], SUMMIT),
        stone([0.26, 1.66, -0.2], [0.2, 0.3, 0.2], SUMMIT),
        stone([-0.24, 1.6, -0.26], [0.2, 0.26, 0.2], SUMMIT),
      ],
      SNOW_LINE,
    ),
    rockPart(
      'foot.l',
      several(3, (i) => stone([0.2 + i * 0.13, 0.062, 0.26], [0.068, 0.06, 0.09])),
      SNOW_LINE,
      true,
    ),
    rockPart(
      'fist.l',
      several(4, (i) => stone([0.68 + i * 0.085, 0.35, 0.24], [0.05, 0.1, 0.06])),
      SNOW_LINE,
      true,
    ),
    ...face(),
    ...storm(),
    ...on(
      'light',
      'core',
      bead([0, 1.08, 0.14], [0.12, 0.2, 0.17], 8),
      zigzag([0, 1, 0.27], [0.04, 0.72, 0.23], 0.018, 0.03),
    ),
    ...onBoth(
      'light',
      'shin.l',
      zigzag([0.33, 0.45, 0.19], [0.36, 0.16, 0.215], 0.014, 0.025),
      zigzag([0.3, 0.44, -0.16], [0.35, 0.16, -0.175], 0.014, 0.025),
    ),
    ...onBoth('light', 'forearm.l', zigzag([0.8, 1, 0.22], [0.83, 0.6, 0.27], 0.016, 0.03)),
    ...on(
      'pine',
      'arm.l',
      ...several(4, (i) =>
        pine(plus([0.66, 1.62, 0], [0.1 * sin(i * 1.9), 0, 0.13 * cos(i * 1.9)]), 0.17 + 0.04 * stray(i)),
      ),
    ),
    ...on('pine', 'arm.r', pine([-0.7, 1.6, 0.06], 0.2), pine([-0.62, 1.63, -0.1], 0.14)),
  ];
  // Heights for the joints at rest in a heap, which `elementalClips` takes along with the rig. One
  // name serves left and right.
  const lies = {
    hips: 0.02,
    chest: -0.2,
    head: 0.06,
    arm: 0.1,
    forearm: 0.26,
    fist: 0.2,
    thigh: 0.2,
    shin: 0.26,
    foot: 0.1,
    halo: BURIED,
    core: BURIED,
  };
  // The count of small stones is dropped, since `shadeOf` wants plain masses. It folds x to the
  // positive side, so the left stones shade the right as well; rubble and peaks cast nothing.
  return {
    pieces: sculpt(parts, rig, shadeOf(MASSES.map(([joint, at, radii]) => [joint, at, radii]))),
    rig,
    clips: elementalClips(rig, lies, WAKING_PEAK_STRIDES),
    palette: {
      rock: coat(0x50463e, 0x847462, 0xa49c74, 0xf4f6fa),
      cloud: coat(0x3c3c58, 0x6a6e8c, 0xb4bad0),
      light: glow(0x8fd8ff),
      ice: dye(0xc4e4f4),
      pine: dye(0x3e6a48),
    },
  };
}
