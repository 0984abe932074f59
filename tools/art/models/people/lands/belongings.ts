// What the people of the far lands wear and carry, beyond the common kit. Held things have their grip at the origin.

import { blade } from '../../creatures/hide';
import type { Part } from '../../kit/body';
import { bead, brick, hoop, joinShapes, lathe, placed, plate, type Shape } from '../../kit/grids';
import { FUR, strands } from '../../kit/locks';
import { eitherSide, several, turn } from '../../kit/maths';
import { horn, made, on, rod, spike, vessel } from '../../kit/sketch';
import { shaft } from '../../weapons/fittings';
import { atop } from '../headwear';
import { figureOf, type Person, paletteOf, partsOf } from '../person';

const { cos, sin } = Math;

export const shears = () => [
  ...made('wood', ...eitherSide((k) => rod([0, -0.08, k * 0.03], [0, 0.14, 0], 0.014))),
  ...made(
    'steel',
    ...eitherSide((k) =>
      placed(
        plate(
          [
            [0, 0],
            [0.022, 0.04],
            [0, 0.32],
            [-0.018, 0.04],
          ],
          0.005,
        ),
        [k * 0.004, 0.12, 0],
        turn(k * 14),
      ),
    ),
  ),
];
export const boathook = () => [
  shaft(-0.95, 0.8, 0.019),
  ...made(
    'steel',
    spike([0, 0.78, 0], [0, 1.04, 0], 0.024),
    horn(0.02, [0, 0.8, 0], [0, 0.92, 0.1], [0, 0.86, 0.19], [0, 0.74, 0.17]),
  ),
];
export const oar = () => [shaft(-0.95, 0.6, 0.02), ...made('wood', brick([0, 0.8, 0], [0.012, 0.26, 0.085]))];
export const spade = () => [
  shaft(-0.3, 0.55, 0.019),
  ...made(
    'steel',
    placed(
      plate(
        [
          [-0.1, 0],
          [0.1, 0],
          [0.1, 0.18],
          [0, 0.3],
          [-0.1, 0.18],
        ],
        0.01,
      ),
      [0, 0.52, 0],
    ),
  ),
];
export const handbell = () => [
  ...made('wood', rod([0, -0.06, 0], [0, 0.08, 0], 0.015)),
  ...made('gold', vessel([0, 0.07, 0], [0.02, 0], [0.05, 0.03], [0.06, 0.12], [0.095, 0.18], [0.07, 0.17])),
];
export const spyglass = () =>
  made('gold', rod([0, -0.1, 0], [0, 0.1, 0], 0.018, 0.022, 7), rod([0, 0.08, 0], [0, 0.3, 0], 0.028, 0.036, 7));
export const litCandle = () => [
  ...made('white', rod([0, -0.05, 0], [0, 0.2, 0], 0.018, 0.016, 6)),
  ...made('flame', bead([0, 0.24, 0], [0.018, 0.04, 0.018], 5)),
];
/** Rings within rings round a light. */
export const armillary = (light: string) => [
  ...made(
    'gold',
    rod([0, -0.05, 0], [0, 0.1, 0], 0.012),
    ...[20, 70, 125].map((bend) => placed(hoop(0.12, 0.006, 0.006), [0, 0.21, 0], turn(bend, bend))),
  ),
  ...made(light, bead([0, 0.21, 0], 0.045)),
];
/** Something round to be held up and looked at: an apple, a pearl, a bloom. */
export const specimen = (swatch: string, radius: number) => made(swatch, bead([0, 0.07 + radius * 0.5, 0], radius, 8));
/** A staff that ends in `head`, which is drawn from the origin up. */
export const staffWith = (swatch: string, ...head: Shape[]) => [
  shaft(-1, 0.66, 0.02, 0.012),
  ...made(swatch, placed(joinShapes(...head), [0, 0.64, 0])),
];
export const crook = () =>
  staffWith('wood', horn(0.024, [0, 0, 0], [0, 0.2, -0.03], [0, 0.3, 0.08], [0, 0.2, 0.18], [0, 0.08, 0.15]));

/** Oilskin, with a long brim behind. */
export const souwester = (swatch: string) =>
  atop(
    swatch,
    bead([0, 1.745, -0.01], [0.118, 0.085, 0.13], 10),
    placed(
      lathe(
        [
          [0.1, 0.02],
          [0.17, -0.015],
          [0.172, -0.005],
          [0.1, 0.04],
        ],
        12,
      ),
      [0, 1.7, -0.05],
      turn(-16),
      [1, 1, 1.3],
    ),
  );
/** Of leaves, and with `bloom` of flowers among them. */
export function wreath(leaf: string, bloom?: string): Part[] {
  const at = (i: number, far: number, y = 0) => [
    far * sin(i * 0.524),
    1.745 + y + 0.012 * cos(i * 0.524),
    far * 1.1 * cos(i * 0.524) - 0.01,
  ];
  return [
    ...atop(
      leaf,
      strands(
        several(12, (i) => blade(at(i, 0.115), at(i + 1.1, 0.15, 0.05), 0.024, at(i, 1).with(1, 0.3), 0.01, 2)),
        FUR,
      ),
    ),
    ...(bloom ? atop(bloom, ...several(6, (i) => bead(at(i * 2 + 0.5, 0.135, 0.01), 0.026, 5))) : []),
  ];
}
/** A coil over the left shoulder. */
export const ropeCoil = (swatch = 'linen') =>
  on(
    swatch,
    'chest',
    ...several(3, (i) =>
      placed(hoop(0.23, 0.012, 0.016), [0.02 + i * 0.012, 1.24 + i * 0.014, 0], turn(0, 0, 55), [1.15, 1, 0.78]),
    ),
  );
export const bedroll = (swatch: string) =>
  on(swatch, 'chest', rod([-0.26, 1.42, -0.22], [0.26, 1.42, -0.22], 0.085, 0.085, 8));
/** Crossed on the back. */
export const snowshoes = () =>
  on(
    'wood',
    'chest',
    ...eitherSide((k) =>
      placed(
        joinShapes(
          placed(hoop(0.1, 0.012, 0.012), [0, 0, 0], turn(90), [1, 1, 2.6]),
          ...several(5, (i) => rod([-0.085, (i - 2) * 0.07, 0], [0.085, (i - 2) * 0.07, 0], 0.005, 0.005, 3)),
        ),
        [k * 0.1, 1.46, -0.23 - k * 0.012],
        turn(0, 0, -k * 20),
      ),
    ),
  );

/** Somebody without a trade: he plays only the clips that all people share. */
export const personFigure = (person: Person) => figureOf(partsOf(person), paletteOf(person), person.build);
