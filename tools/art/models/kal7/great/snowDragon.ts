import { coat } from '../../creatures/beastFigure';
import { drakeOf } from '../../creatures/drake';
import { onSkin } from '../../creatures/quadruped';
import { crystal } from '../../creatures/stones';
import type { Figure } from '../../kit/body';
import { bead } from '../../kit/grids';
import { plus, several, stray } from '../../kit/maths';
import { dye, glow } from '../../kit/paint';
import { horn, on, onBoth } from '../../kit/sketch';

/** It has lain in the pass for so long that the snow on its back is older than the jarls. */
export function snowDragon(): Figure {
  const figure = drakeOf({
    span: 1.1,
    belly: 1.25,
    large: true,
    laden: true,
    burning: true,
    colors: {
      // Dark, for the whole pass is white.
      scale: coat(0x141830, 0x2c3868, 0x6078b0, 0xe0f0fc),
      skin: coat(0x1c2448, 0x40548c, 0xa8d0ec),
      snow: dye(0xf8fcff),
      ice: dye(0xa8e4f4),
    },
    more: (skin) => [
      ...on(
        'snow',
        ['hips', 'spine', 'chest'],
        ...several(12, (i) => {
          const { at } = onSkin(skin, [0.1 * stray(i), 0.85, 0.5 - i * 0.1], [0.25 * stray(i + 2), 1, 0]);
          return bead(at, [0.15, 0.06 + 0.015 * stray(i), 0.13], 6);
        }),
      ),
      ...on(
        'ice',
        ['hips', 'spine', 'chest'],
        ...several(7, (i) => {
          const { at } = onSkin(skin, [0, 0.85, 0.44 - i * 0.17], [0, 1, 0]);
          return crystal(
            plus(at, [0.05 * stray(i), -0.05, 0]),
            plus(at, [0.16 * stray(i), 0.42 - 0.04 * i, -0.16]),
            0.055,
          );
        }),
      ),
      ...onBoth(
        'ice',
        'jaw',
        ...several(4, (i) => crystal([0.05, 1.24, 1.12 + i * 0.08], [0.055, 1.02 + 0.04 * i, 1.1 + i * 0.08], 0.02)),
      ),
      ...onBoth('bone', 'head', horn(0.07, [0.13, 1.46, 1], [0.34, 1.56, 0.84], [0.46, 1.78, 0.86], [0.42, 1.96, 1])),
    ],
  });
  return { ...figure, palette: { ...figure.palette, ember: glow(0xa8ecff) } };
}
