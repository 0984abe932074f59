// The kobolds of the peaks, who dig with their claws and with powder.

import { hunched, torso } from '../creatures/biped';
import { kobold } from '../creatures/kobold';
import { bead, hoop, placed, starOutline } from '../kit/grids';
import { eitherSide, several, stray, turn } from '../kit/maths';
import { cord, cutout, made, on, onBoth, prism, vessel } from '../kit/sketch';
import { strap } from '../people/garments';
import { candle } from '../people/hats';
import { fixed, held } from '../people/person';
import { pauldron } from '../people/plates';
import { smithsHammer } from '../people/props';
import { backBanner, keg, talons, tongueOfFire } from './trappings';

/**
 * Each of these three builders passes its own colours, proportions, bearing and gear to `kobold`,
 * which makes the body. Gear is bound to a joint and placed in figure coordinates, so pieces that
 * touch must be moved together. Here the basket's rim lies at 1.08 + 0.58 = 1.66 and the ore
 * starts at 1.6, just inside it.
 */
export const tunneler = () =>
  kobold({
    // Slate grey: their diggings are ochre, and what lies before them is snow.
    skin: 0x86829a,
    colors: { ore: 0xc8d4e0, cloth: 0x5c70a4, leather: 0x5e4c54 },
    build: { hands: 1.45 },
    parts: [
      talons('bone', 0.11),
      strap(torso, 1),
      strap(torso, -1),
      on('wood', 'chest', vessel([0, 1.08, -0.3], [0.12, 0], [0.2, 0.25], [0.23, 0.58], [0.2, 0.58])),
      on(
        'ore',
        'chest',
        ...several(6, (i) =>
          prism(
            [0.12 * stray(i), 1.6, -0.3 + 0.12 * stray(i + 4)],
            [0.09, 0],
            [0.08, 0.12 + 0.04 * stray(i)],
            [0.01, 0.2 + 0.05 * stray(i)],
          ),
        ),
      ),
    ],
  });

/**
 * The keg is turned a quarter circle to lie across the back. Its fuse ends at height 1.86, and the
 * flame sits just beyond, at 1.88; both follow the chest, so they stay joined as it bends. The
 * iron ball in the hand carries a flame of its own.
 */
export const ironveinSapper = () =>
  kobold({
    colors: { cloth: 0x5a5048 },
    bearing: hunched(36),
    parts: [
      onBoth('copper', 'head', placed(hoop(0.03, 0.014, 0.008, 8), [0.05, 1.652, 0.098], turn(84, 26))),
      fixed(keg([0, 0, 0], 0.27, 'root'), 'chest', [0, 1.32, -0.33], turn(0, 0, 90)),
      on('linen', 'chest', cord(0.012, [0, 1.56, -0.33], [0.04, 1.74, -0.42], [-0.02, 1.86, -0.56])),
      on('flame', 'chest', cutout([-0.02, 1.88, -0.58], 0.03, ...starOutline(6, 0.1, 0.04))),
      held([...made('iron', bead([0, 0.1, 0], 0.11, 9)), ...made('flame', tongueOfFire([0, 0.21, 0], 0.12))]),
    ],
  });

/**
 * The candles stand exactly where the two wires from the helmet end, at 0.16 to each side and
 * height 1.79, so change both together.
 */
export const ironveinForeman = () =>
  kobold({
    skin: 0x767288,
    colors: { cloth: 0x3c5490, cape: 0x2c58a8, leather: 0x54444c },
    build: { chest: 1.25, waist: 1.4, belly: 0.07, armGirth: 1.15, legs: 0.62 },
    bearing: hunched(10, 14),
    parts: [
      on(
        'iron',
        'head',
        vessel([0, 1.685, -0.005], [0.15, 0], [0.105, 0.02], [0.085, 0.065], [0.001, 0.08]),
        ...eitherSide((k) => cord(0.008, [0, 1.74, 0], [k * 0.12, 1.75, 0], [k * 0.16, 1.79, 0])),
      ),
      ...eitherSide((k) => [candle([k * 0.16, 1.79, 0], 0.7)]),
      pauldron(1.2, true, 'iron', 'copper'),
      backBanner('cape', 'iron', 1.75, -10, 0.22),
      keg([0.25, 0.9, 0], 0.11, 'hips'),
      held(smithsHammer(1.5), 'r', { paint: { steel: 'iron' } }),
    ],
  });
