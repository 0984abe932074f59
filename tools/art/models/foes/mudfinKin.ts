// The mudfins of the Deepfen.

import { hunched } from '../creatures/biped';
import { mudfin } from '../creatures/mudfin';
import type { Figure } from '../kit/body';
import { bead, joinShapes, lathe, placed } from '../kit/grids';
import { plus, several, stray, times, turn, unit } from '../kit/maths';
import { dye, glow } from '../kit/paint';
import { around, cord, cutout, horn, made, on, onBoth, rod, spike } from '../kit/sketch';
import { held } from '../people/person';
import { shaft } from '../weapons/fittings';
import { barnacles, ringOf, talons, weed } from './trappings';

const { cos, sin } = Math;

/**
 * Wraps its colours in a paint with a fixed dark of 0.45, so that every skin and fin here is
 * shaded by the same amount. The array keeps the order of the arguments, and each skin is passed
 * from darkest to palest: Mirejaw's runs from 0x0c6c84 up to 0xf8fcd0. Plain numbers such as the
 * shell's 0x6a5a34 don't carry that setting.
 */
const hide = (...colors: number[]) => ({ colors, dark: 0.45 });
const quills = (count: number, long: number) =>
  on(
    'bone',
    'head',
    ...several(count, (i) => {
      // Steps of 2.4 radians, about 137 degrees, keep neighbouring quills from lining up. The
      // height term stays between 0.3 and 1.1 and the depth is fixed at -0.6, so each quill leans
      // up and back and none crosses the face. For i = 0 the raw vector [0, 1.1, -0.6] becomes
      // about [0, 0.88, -0.48], which roots the quill near [0, 1.625, -0.037]. At unit length the
      // factors 0.12 and 0.15 + long are plain distances from the middle of the head.
      const out = unit([sin(i * 2.4) * 0.9, 0.7 + 0.4 * cos(i * 2.4), -0.6]);
      return spike(
        plus([0, 1.52, 0.02], times(out, 0.12)),
        plus([0, 1.52, 0.02], times(out, 0.15 + long * (1 + 0.25 * stray(i)))),
        0.022,
      );
    }),
  );

/** Under a turtle's shell, with a crab's claw for a hand. */
export const deepfenSnapper = () =>
  mudfin(
    {
      colors: {
        skin: hide(0x2e6a62, 0x4a9a84, 0x94c4a0, 0xe8e4b4),
        shell: 0x6a5a34,
        fin: hide(0x3a7a6a, 0xd86a3a, 0xf0a050),
      },
      parts: [
        on(
          'shell',
          'chest',
          placed(
            joinShapes(
              lathe(
                [
                  [0.3, 0],
                  [0.27, 0.07],
                  [0.16, 0.16],
                  [0.001, 0.19],
                ],
                7,
                { flat: true },
              ),
              around(7, spike([0, 0.02, 0.26], [0, 0.04, 0.38], 0.05)),
              spike([0, 0.16, 0], [0, 0.28, 0], 0.06),
            ),
            [0, 1.42, -0.1],
            turn(-72),
            [0.9, 1, 1.3],
          ),
        ),
        held(
          made(
            'fin',
            bead([0, 0.06, 0], [0.07, 0.13, 0.1]),
            horn(0.06, [0, 0.12, -0.04], [0, 0.3, -0.1], [0, 0.46, 0]),
            horn(0.045, [0, 0.12, 0.05], [0, 0.26, 0.11], [0, 0.38, 0.06]),
          ),
        ),
      ],
    },
    false,
  );

/** Mirejaw's young: quills and claws, and no patience for a spear. */
export const mirejawFrenzy = () =>
  mudfin(
    {
      colors: {
        skin: hide(0x1e7a72, 0x38b09c, 0x98d8b8, 0xf0e8c0),
        eye: dye(0xf86848),
        fin: hide(0x2a8a7a, 0xd8484a, 0xf07860),
      },
      build: { waist: 1, chest: 1, belly: 0, legs: 0.68 },
      bearing: { ...hunched(44, 24), footL: [0.1, 0, 0, 0, 16], footR: [0.1, 0, 0, 0, 16] },
      parts: [
        quills(11, 0.2),
        talons('bone', 0.09),
        on('skin', 'hips', horn(0.07, [0, 0.98, -0.06], [0, 0.86, -0.3], [0, 0.98, -0.55])),
      ],
    },
    false,
  );

/** An angler: a jaw like a trap, and a light hung before it. */
export function mirejaw(): Figure {
  // Gives the root of tooth i on an arc at height 1.45, for i from 0 to 8. Subtracting 4 puts the
  // middle tooth dead ahead at [0, 1.45, 0.32], while tooth 0 turns by -1.44 radians to about
  // [-0.213, 1.45, 0.129], and tooth 8 mirrors it. The radius of 0.215 runs a little inside the
  // jaw's 0.235, so widen the two together. Even teeth rise by 0.15 and odd ones by 0.09, which
  // leaves a long tooth at both ends and in the middle.
  const lip = (i: number) => [0.215 * sin((i - 4) * 0.36), 1.45, 0.1 + 0.22 * cos((i - 4) * 0.36)];
  // Several of these parts fit by small margins. The maw reaches 1.462 + 0.026 = 1.488, just over
  // the jaw's top at 1.41 + 0.075 = 1.485, and would vanish inside the jaw if lowered. The stalk
  // ends at [0, 1.8, 0.42], within the lure's bead of radius 0.042 around [0, 1.765, 0.425], so
  // move both or the light comes loose.
  return mudfin({
    colors: {
      skin: hide(0x0c6c84, 0x10b8b4, 0x70ecd0, 0xf8fcd0),
      fin: hide(0xa02848, 0xf04450, 0xff8860),
      maw: 0x6a1c28,
      lure: glow(0xd8ff7a),
    },
    build: { head: 1.75, chest: 1.55, waist: 1.6, armGirth: 1.25, legGirth: 1.35, hands: 1.5 },
    parts: [
      on(
        'skin',
        'head',
        bead([0, 1.41, 0.12], [0.235, 0.075, 0.225], 11),
        horn(0.024, [0, 1.64, 0.04], [0, 1.86, 0.12], [0, 1.9, 0.3], [0, 1.8, 0.42]),
      ),
      on('maw', 'head', bead([0, 1.462, 0.13], [0.2, 0.026, 0.185], 10)),
      on('bone', 'head', ...several(9, (i) => spike(lip(i), plus(lip(i), [0, i % 2 ? 0.09 : 0.15, 0]), 0.02))),
      on('lure', 'head', bead([0, 1.765, 0.425], 0.042)),
      talons('bone', 0.1),
    ],
  });
}

/** Long dead and still walking: two teeth to his knees, and the ribs of the boat that he sank with. */
export const sloomtooth = () =>
  mudfin(
    {
      colors: {
        skin: hide(0x90a8c8, 0xc8dcec, 0xe8f4f8, 0xfcfcf4),
        eye: glow(0xb8f0ff),
        weed: 0x6c9468,
        fin: hide(0x7c9cc8, 0xb8d0ec),
        wood: 0x9c8874,
      },
      build: { waist: 1.7, belly: 0.12, legs: 0.7, arms: 1.2, armGirth: 1.05, head: 1.5 },
      parts: [
        onBoth('bone', 'head', horn(0.03, [0.09, 1.52, 0.2], [0.11, 1.4, 0.27], [0.1, 1.2, 0.27])),
        onBoth(
          'wood',
          'chest',
          ...several(3, (i) =>
            cord(
              0.022,
              [0, 1.4 - i * 0.13, -0.16],
              [0.22, 1.55 - i * 0.15, -0.22 - i * 0.03],
              [0.3 + i * 0.03, 1.95 - i * 0.22, -0.2 - i * 0.06],
            ),
          ),
        ),
        on('wood', 'chest', rod([0, 1, -0.17], [0, 2.1, -0.26], 0.03, 0.02)),
        weed(
          'chest',
          [0.5, 0.2],
          [0.3, 1.93, -0.2],
          [-0.3, 1.93, -0.2],
          [0.33, 1.72, -0.26],
          [-0.33, 1.72, -0.26],
          [0, 2.08, -0.25],
        ),
        weed('head', [0.3, 0.3], ...ringOf(6, [0.215, 1.56, 0.17], 70, 290)),
        barnacles('head', [0, 1.64, 0], 0.07),
        held([
          shaft(-0.5, 0.7),
          ...made(
            'rust',
            cutout([0, 0.66, 0], 0.012, [0, 0], [0.1, -0.08], [0.03, 0.14], [0, 0.32], [-0.03, 0.14], [-0.1, -0.08]),
          ),
        ]),
      ],
    },
    false,
  );
