/*
 * Describes a short-legged, big-headed creature of dark skin and fire as one set of data and hands
 * it to `monster`, which returns the figure. A single head field is used for the skin, the eyes
 * and the mouth, so these follow when it is reshaped. Horns and hair are placed by hand and must
 * be moved to match. Hair, eyes, mouth, breast and tail tip share the `flame` swatch.
 */
import { type Figure, shaped } from '../kit/body';
import { ball, limb, melt, mirrored } from '../kit/field';
import { bead, patch, tube } from '../kit/grids';
import { plus, several, stray, times } from '../kit/maths';
import { glow } from '../kit/paint';
import { bareChest } from '../people/garments';
import { blade, blades, hunched, monster, naked, skinned, torso } from './biped';
import { beastEyes } from './quadruped';

const { sin } = Math;
const pair = { pair: true };

/** A child of coal, with fire in its cracks and for hair. */
export function emberkin(): Figure {
  const head = mirrored(
    melt(
      0.04,
      ball([0, 1.64, 0], [0.115, 0.1, 0.105]),
      ball([0.05, 1.59, 0.035], 0.055),
      limb([0, 1.44, -0.01], [0, 1.58, 0], 0.04),
    ),
  );
  const flames = () =>
    several(9, (i) => {
      // A step of 2.4 radians is close to the golden angle, so no two of the nine flames line up.
      const out = [sin(i * 2.4), 0, Math.cos(i * 2.4)];
      // Later flames stand farther from the crown and are shorter, from 0.22 down to 0.124, which
      // heaps the fire up in the middle.
      return blade(plus([0, 1.7, -0.01], times(out, i * 0.008)), [out[0] * 0.04, 0.22 - i * 0.012, -0.03], 0.045, out, [
        0.03 * stray(i),
        0,
        -0.04,
      ]);
    });
  // Four blades from one root, fanned from steeply up to slightly down.
  const wing = () =>
    several(4, (i) =>
      blade([0.06, 1.33, -0.1], [0.4 - i * 0.05, 0.28 - i * 0.14, -0.16], 0.07, [0.3, 0, -1], [0.03, -0.06, 0]),
    );
  // The mouth is 0.019 high in the middle and nearly shut at its corners, because its lower edge
  // curves up faster; the sine makes the upper edge ragged. The tail's flame begins just short of
  // the tip of the skin, so no gap shows between them.
  return monster({
    colors: { skin: { colors: [0x3c3238, 0x54424a, 0x8a4a3a], dark: 0.55 }, cape: 0x8a3a2c, flame: glow(0xff8a2a) },
    build: { legs: 0.5, trunk: 0.7, arms: 0.75, head: 1.75, chest: 0.85, waist: 1.05, belly: 0.05, armGirth: 0.8 },
    bearing: hunched(10, 14),
    parts: [
      [
        skinned(420, head),
        blades('flame', 'head', flames),
        shaped(
          'bone',
          'head',
          () =>
            tube(
              [
                [0.08, 1.69, 0.02, 0.022],
                [0.14, 1.73, 0.02, 0.016],
                [0.15, 1.8, 0.03, 0.001],
              ],
              5,
            ),
          pair,
        ),
      ],
      beastEyes(head, { at: [0.05, 1.645, 0.09], yaw: 24, size: 0.036, round: 0.72, swatch: 'flame', pupil: [0, 0] }),
      [
        shaped('flame', 'head', () =>
          patch(
            head,
            [-0.05, 0.05],
            (x) => 1.585 + 5 * x * x + 0.003 * sin(x * 260),
            (x) => 1.566 + 12 * x * x,
            12,
            1,
            0.003,
          ),
        ),
      ],
      [
        shaped('flame', ['spine', 'chest'], () => bead([0, 1.14, 0.085], [0.055, 0.08, 0.025])),
        blades('cape', 'chest', wing, pair),
      ],
      [
        shaped('skin', 'hips', () =>
          tube(
            [
              [0, 0.95, -0.08, 0.035],
              [0, 0.8, -0.32, 0.024],
              [0, 1, -0.52, 0.012],
            ],
            5,
          ),
        ),
        shaped('flame', 'hips', () =>
          tube(
            [
              [0, 0.98, -0.51, 0.01],
              [0, 1.08, -0.54, 0.045],
              [0, 1.28, -0.53, 0.001],
            ],
            5,
          ),
        ),
      ],
      bareChest(torso),
      ...naked(),
    ],
  });
}
