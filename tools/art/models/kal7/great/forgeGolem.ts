/*
 * Turns the furnace figure into a larger giant: its parts are kept, and hammers, a jib with a
 * hook, a ladder and copper bands are added before everything goes to giant with a new palette and
 * build.
 */
import { furnace } from '../../foes/demons';
import type { Figure } from '../../kit/body';
import { brick, placed } from '../../kit/grids';
import { several, turn } from '../../kit/maths';
import { dye, glow } from '../../kit/paint';
import { band, links, on, onBoth, prism, rod } from '../../kit/sketch';
import { giant } from './giants';

/** Four hundred people have hammered at it, and left it their ladder. */
export function forgeGolem(): Figure {
  // Just the parts are taken over, so the colour names they use have to be found in the palette
  // below.
  const { parts } = furnace();
  // Head and copper bands of a hammer share their x, height and 25 degree tilt, and have to be
  // moved together. The bands are 0.005 larger across, so they stand proud of the iron. The
  // ladder's rungs run from 0.11 to 0.439, inside rails that span 0.08 to 0.48.
  return giant({
    colors: {
      stone: { colors: [0x5c3420, 0xa46430, 0xdca050], dark: 0.4, light: 1.3 },
      iron: { colors: [0x343c4c], dark: 0.5, light: 1.9 },
      copper: dye(0xb84c2c),
      flame: glow(0xff7a20),
      core: glow(0xffc850),
      wood: dye(0xa87848),
    },
    build: { chest: 2.1, trunk: 1.35, arms: 1.45, hands: 2.3, head: 1 },
    parts: [
      ...parts,
      // Hammers for fists.
      onBoth(
        'iron',
        'hand.l',
        placed(brick([0, 0, 0], [0.062, 0.052, 0.1], 0.014), [0.455, 0.8, 0.01], turn(0, 0, 25)),
      ),
      onBoth(
        'copper',
        'hand.l',
        ...[-0.06, 0.075].map((z) => placed(brick([0, 0, 0], [0.067, 0.057, 0.012]), [0.455, 0.8, z], turn(0, 0, 25))),
      ),
      // A jib with its hook, as over every casting floor.
      on(
        'iron',
        'chest',
        rod([0.13, 1.42, -0.1], [0.15, 1.82, -0.14], 0.018, 0.014, 6),
        rod([0.15, 1.78, -0.16], [0.21, 1.86, 0.2], 0.014, 0.01, 6),
        links(7, 0.018, [0.21, 1.85, 0.19], [0.21, 1.76, 0.19], [0.21, 1.66, 0.19]),
      ),
      on('copper', 'chest', prism([0.21, 1.58, 0.19], [0.026, 0], [0.036, 0.07], [0.024, 0.08])),
      on(
        'wood',
        'shin.l',
        rod([0.09, 0.08, 0.09], [0.09, 0.48, 0.085], 0.004),
        rod([0.13, 0.08, 0.09], [0.13, 0.48, 0.085], 0.004),
        ...several(8, (i) => rod([0.09, 0.11 + i * 0.047, 0.09], [0.13, 0.11 + i * 0.047, 0.09], 0.003)),
      ),
      onBoth('copper', 'thigh.l', band([0.108, 0.7, 0], 0.076, 0.014)),
    ],
  });
}
