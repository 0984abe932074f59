// What is worn on the head. All of it clears the skull by the thickness of a haircut.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { lockShade, type Part, shaped, solid } from '../kit/body';
import { ball, block, carve, chain, type Field, form, grow, keep, keepHeights, limb, thicker } from '../kit/field';
import { bead, hoop, joinShapes, lathe, placed, plate, type Shape, starOutline, tube } from '../kit/grids';
import { HAIR, lock, strands } from '../kit/locks';
import { several, turn, type Vec } from '../kit/maths';
import type { WeightRule } from '../kit/rig';
import { type Face, onHead, skinField } from './head';
import { polished } from './plates';

/**
 * Builds headgear as lists of parts, by two routes: hoods, face cloths and the closed helm are
 * modelled as fields and handed to solid, while turned, bent and banded pieces are grids that go
 * through hatPart. Measurements are at life size in the space of the skull, with positive x on the
 * wearer's left. onHead then enlarges the finished list just as it does the head, so a hat must
 * pass through it once and no more. candle and crown leave that step to their caller.
 */
const { PI, abs, cos, max, sin } = Math;

/** A round shape, drawn oval like the skull and set on it at height `y`, pushed back by `tilt` degrees. */
const worn = (shape: Shape, y: number, tilt = 10) => placed(shape, [0, y, -0.014], turn(-tilt), [1, 1, 1.16]);
/**
 * Weighted to the head alone, so the piece moves rigidly with it. The shape stays at life size
 * here; the caller wraps the result in onHead.
 */
const hatPart = (swatch: string, shape: () => Shape, more: Partial<Part> = {}) => shaped(swatch, 'head', shape, more);
const turned = (swatch: string, y: number, profile: Vec[], sides = 14) =>
  hatPart(swatch, () => worn(lathe(profile, sides), y));
const forged = (y: number, profile: Vec[]) =>
  hatPart('steel', () => worn(lathe(profile, 10, { flat: true }), y), { shade: polished });
/**
 * The oval stretch in worn turns a radius of 0.117 into about 0.136 from front to back. The radius
 * must exceed that of the hat beneath, as 0.117 does the 0.116 rim of DOME, or the band sinks out
 * of sight.
 */
const band = (swatch: string, y: number, radius: number, half = 0.012) =>
  hatPart(swatch, () => worn(hoop(radius, half, 0.007, 14), y));
/**
 * Points are x, y, z and thickness. Draw the left side only, with positive x, since pair supplies
 * the other.
 */
const paired = (swatch: string, ...branches: Vec[][]) =>
  hatPart(swatch, () => joinShapes(...branches.map((points) => tube(points, 6))), { pair: true });

/**
 * The two weights mirror each other and add up to 1: at y 1.515, halfway, head and chest each get
 * a half. onHead rescales fields and shapes but not this rule, so its heights are those of the
 * enlarged figure.
 */
const overNeck: WeightRule = (_x, y) => ({ head: smoothstep(1.46, 1.57, y), chest: smoothstep(1.57, 1.46, y) });

/** `tail` is how far its point hangs down the back. */
export function hood(swatch: string, tail = 0.1): Part[] {
  // The face opening is carved after the peak has been grown, because the two overlap: the opening
  // reaches up to 1.746 and the peak's underside down to about 1.73. Carved earlier, it would be
  // partly filled again.
  const field = form(
    ball([0, 1.68, -0.008], [0.13, 0.135, 0.152]),
    grow(0.05, limb([0, 1.62, -0.02], [0, 1.5, -0.03], 0.115, 0.098)),
    grow(0.06, chain([0, 1.72, -0.08, 0.075], [0, 1.72, -0.18, 0.04], [0, 1.7 - tail, -0.22, 0.008])),
    grow(0.04, limb([0, 1.77, 0.04], [0, 1.765, 0.14], 0.04, 0.012)), // the peak
    carve(0.014, ball([0, 1.628, 0.1], [0.094, 0.118, 0.135])),
    keepHeights(1.46, 2),
  );
  // Front surfaces that face forward are dimmed by 0.85: a fully open, upright spot gets 0.72 at
  // the back and about 0.61 in front. Enlarging the head does not change the sign of z, so the
  // test holds after onHead.
  const shade = ({ open, normal, z }: { open: number; normal: Vec; z: number }) =>
    (0.2 + 0.52 * open + 0.08 * normal[1]) * (z > 0 && normal[2] > 0.2 ? 0.85 : 1);
  return onHead(solid(swatch, overNeck, 460, field, { cell: 0.007, shade }));
}

/**
 * The cloth is the wearer's own skin field made 0.011 thicker, so pass the same female, jaw and
 * cheeks as the face has; the nose is set to 1.1 whatever is passed. The limits keep only the
 * front half between 1.47 and a top edge that falls from 1.628 at the nose to about 1.615 at 0.09
 * to the side.
 */
export const faceCloth = (swatch: string, face: Face = {}) =>
  onHead(
    solid(
      swatch,
      'head',
      170,
      form(
        thicker(skinField({ ...face, nose: 1.1 }), 0.011),
        grow(0.05, limb([0, 1.61, 0.095], [0, 1.49, 0.1], 0.034, 0.012)),
        keep(0.005, (x, y, z) => max(y - 1.628 + abs(x) * 0.14, 1.47 - y, -z)),
      ),
      { cell: 0.006 },
    ),
  );

export function closedHelm(): Part[] {
  // Sampling the lower limb at z * 0.86 makes it about 1.16 times as deep as it is wide, to match
  // the oval skull.
  const shell = form(
    ball([0, 1.685, -0.004], [0.12, 0.116, 0.142]),
    grow(0.03, (x, y, z) => limb([0, 1.66, 0.004], [0, 1.55, 0.012], 0.114, 0.108)(x, y, z * 0.86)),
    keepHeights(1.52, 2),
    carve(0.005, block([0, 1.657, 0.14], [0.076, 0.024, 0.1], 0.012)), // a T that shows eyes and mouth
    carve(0.005, block([0, 1.58, 0.14], [0.027, 0.09, 0.09], 0.008)),
  );
  const plume = () =>
    strands(
      several(6, (i) => {
        // Locks come in pairs, one to either side of the middle, and far drops from 1 to 0.78 to
        // 0.56. The rows therefore nest, the longest rising to 1.9 and the shortest to about 1.86.
        const [aside, far] = [(i % 2 ? 1 : -1) * 0.004, 1 - Math.floor(i / 2) * 0.22];
        return lock(
          [
            [aside, 1.79, 0.02],
            [aside, 1.8 + 0.1 * far, -0.03],
            [aside, 1.78 + 0.11 * far, -0.15],
            [aside, 1.72, -0.12 - 0.14 * far],
            [aside, 1.58, -0.13 - 0.12 * far],
          ],
          [0.012, 0.03, 0.036, 0.028, 0.002],
          () => [aside, 0, 0],
          0.7,
          6,
        );
      }),
      HAIR,
    );
  // Only positive edge values are added to the polish, so ridges brighten and hollows are not
  // darkened twice. The gold ring is 0.123 wide and about 0.148 deep, just outside the shell's
  // 0.12 and 0.142.
  return onHead(
    solid('steel', 'head', 520, shell, { cell: 0.005, shade: (spot) => polished(spot) + Math.max(0, spot.edge) }),
    hatPart('gold', () => placed(hoop(0.123, 0.011, 0.008, 16), [0, 1.705, 0], turn(0), [1, 1, 1.2])),
    hatPart('cloth', plume, { shade: lockShade }),
  );
}

/**
 * Radius and height, from the rim to the crown. Several hats use it whole; the kettle and miner's
 * helms drop the first point and put a brim in its place, so a new first point would not reach
 * those two.
 */
const DOME = [
  [0.116, 0],
  [0.112, 0.04],
  [0.088, 0.082],
  [0.045, 0.108],
  [0.001, 0.116],
];

/**
 * Pass null for a helm without horns; leaving the argument out gives bone ones.
 */
export const halfHelm = (horns: string | null = 'bone') =>
  onHead(
    forged(1.69, DOME),
    band('leather', 1.7, 0.117, 0.016),
    ...(horns
      ? [
          paired(horns, [
            [0.09, 1.74, -0.01, 0.03],
            [0.165, 1.765, 0, 0.025],
            [0.2, 1.83, 0.025, 0.015],
            [0.185, 1.9, 0.05, 0.001],
          ]),
        ]
      : []),
  );

/** It leaves the face free, and wings of three feathers stand up at its temples. */
export const wingedHelm = () =>
  onHead(
    forged(1.69, DOME),
    band('gold', 1.7, 0.117, 0.014),
    hatPart(
      'linen',
      () =>
        strands(
          several(3, (i) => {
            const far = 1 - i * 0.16;
            // The feathers share their spread to the side but start 0.042 lower one after another
            // and shrink by far. The tip of the first is at y 1.875 and z -0.255, that of the
            // third near y 1.74 and z -0.159.
            const at = (out: number, up: number) => [
              0.118 + out * 0.1,
              1.715 + up * far - i * 0.042,
              0.045 - out * far * 0.3,
            ];
            return lock(
              [at(0, 0), at(0.35, 0.045), at(0.7, 0.09), at(1, 0.16)],
              [0.024, 0.046, 0.044, 0.006],
              () => [1, 0.1, 0.35],
              0.35,
              4,
            );
          }),
          HAIR,
        ),
      { pair: true, shade: lockShade },
    ),
  );

/**
 * The profile runs out along the underside of the brim, turns at 0.192 and comes back over the top
 * before it joins the dome.
 */
export const kettleHelm = () =>
  onHead(forged(1.7, [[0.1, 0], [0.19, -0.028], [0.192, -0.018], [0.12, 0.018], ...DOME.slice(1)]));

/**
 * The root lies just off the bone, and its thickness of 0.03 bridges the gap.
 */
export const curledHorns = (swatch: string) =>
  onHead(
    paired(swatch, [
      [0.06, 1.76, 0.04, 0.03],
      [0.11, 1.85, 0.01, 0.027],
      [0.145, 1.9, -0.07, 0.019],
      [0.135, 1.96, -0.13, 0.01],
      [0.11, 2.02, -0.12, 0.001],
    ]),
  );

/**
 * Both side tines begin inside the thickness of the main beam, so no joint shows. If the beam is
 * moved, their first points must follow.
 */
export const antlers = () =>
  onHead(
    band('leather', 1.725, 0.116, 0.009),
    paired(
      'bone',
      [
        [0.08, 1.75, 0.02, 0.017],
        [0.14, 1.82, 0, 0.014],
        [0.2, 1.88, -0.03, 0.011],
        [0.21, 1.99, -0.05, 0.002],
      ],
      [
        [0.13, 1.81, 0, 0.011],
        [0.125, 1.87, 0.035, 0.008],
        [0.11, 1.92, 0.05, 0.002],
      ],
      [
        [0.19, 1.87, -0.025, 0.01],
        [0.255, 1.89, -0.03, 0.007],
        [0.29, 1.935, -0.03, 0.002],
      ],
    ),
  );

export const sunCirclet = () =>
  onHead(
    band('gold', 1.725, 0.117, 0.009),
    hatPart('gold', () => placed(plate(starOutline(8, 0.05, 0.028), 0.01, 0.3), [0, 1.775, 0.128], turn(0, 90)), {
      // A constant shade keeps the star evenly bright.
      shade: () => 0.85,
    }),
  );

export const pointedHat = (swatch: string) =>
  onHead(
    turned(
      swatch,
      1.742,
      [
        [0.1, 0],
        [0.215, -0.022],
        [0.218, -0.01],
        [0.125, 0.022],
      ],
      16,
    ),
    hatPart(swatch, () =>
      tube(
        [
          [0, 1.745, -0.016, 0.136],
          [0, 1.84, -0.035, 0.1],
          [0, 1.94, -0.065, 0.058],
          [0, 2.0, -0.125, 0.03],
          [0.01, 1.98, -0.21, 0.003],
        ],
        10,
        7,
      ),
    ),
    band('gold', 1.775, 0.122, 0.014),
  );

export const strawHat = (swatch: string) =>
  onHead(
    turned(swatch, 1.735, [
      [0.1, 0],
      [0.26, -0.04],
      [0.262, -0.028],
      [0.125, 0.024],
      [0.105, 0.085],
      [0.001, 0.1],
    ]),
    band('cloth', 1.768, 0.118),
  );
export const tallHat = (swatch: string, ribbon: string) =>
  onHead(
    turned(swatch, 1.74, [
      [0.1, 0],
      [0.17, 0.002],
      [0.172, 0.016],
      [0.112, 0.016],
      [0.128, 0.2],
      [0.12, 0.208],
      [0.001, 0.208],
    ]),
    band(ribbon, 1.78, 0.116, 0.02),
  );
/**
 * Six puffs stand 60 degrees apart. Their radius of 0.074 is nearly the distance between
 * neighbours, so they merge, and their undersides at 1.791 sink into the band, which ends near
 * 1.81.
 */
export const cooksHat = (swatch: string) =>
  onHead(
    turned(swatch, 1.72, [
      [0.112, 0],
      [0.11, 0.09],
    ]),
    hatPart(swatch, () =>
      joinShapes(
        ...several(6, (i) => bead([0.075 * sin((i * PI) / 3), 1.865, 0.085 * cos((i * PI) / 3) - 0.035], 0.074, 7)),
      ),
    ),
  );
export const woollenCap = (swatch: string) =>
  onHead(
    turned(swatch, 1.71, DOME),
    band(swatch, 1.718, 0.117, 0.02),
    hatPart(swatch, () => bead([0, 1.84, -0.04], 0.028)),
  );

export function turban(swatch: string, jewel: string): Part[] {
  // The sine moves the surface in and out by up to 0.006 to make folds about 0.05 apart. The term
  // in x slants them: 0.1 to the side, a fold lies 0.05 lower in front and 0.05 higher behind.
  const wound: Field = (x, y, z) =>
    ball([0, 1.785, -0.014], [0.148, 0.098, 0.162])(x, y, z) + 0.006 * sin((y + abs(x) * 0.5 * Math.sign(z)) * 120);
  // The jewel's centre is exactly on the front of the ball, -0.014 + 0.162 = 0.148, so half of it
  // stands out.
  return onHead(
    solid(swatch, 'head', 420, wound, { cell: 0.006 }),
    hatPart(jewel, () => bead([0, 1.785, 0.148], [0.022, 0.03, 0.014])),
    hatPart('white', () =>
      tube(
        [
          [0, 1.8, 0.14, 0.006],
          [0, 1.89, 0.135, 0.02],
          [0, 1.96, 0.08, 0.002],
        ],
        5,
      ),
    ),
  );
}

/** A candle stub standing on `[x, y, z]`. */
export const candle = ([x, y, z]: Vec, size = 1): Part[] => [
  hatPart('white', () =>
    placed(
      lathe(
        [
          [0.034, 0],
          [0.022, 0.014],
          [0.02, 0.075],
        ],
        7,
      ),
      [x, y, z],
      turn(0),
      size,
    ),
  ),
  hatPart('flame', () =>
    placed(
      lathe(
        [
          [0.002, 0.075],
          [0.017, 0.095],
          [0.01, 0.12],
          [0.001, 0.148],
        ],
        6,
      ),
      [x, y, z],
      turn(0),
      size,
    ),
  ),
];
/**
 * The candle comes back at life size and is enlarged here with the helm.
 */
export const minersHelm = () =>
  onHead(
    turned('leather', 1.705, [[0.1, 0], [0.15, -0.01], [0.15, 0.002], ...DOME.slice(1)]),
    ...candle([0, 1.78, 0.075]),
  );

/**
 * Pushed up on the forehead, 0.1 above the eyes. Rim and lens share a centre, so move both
 * together.
 */
export const goggles = () =>
  onHead(
    band('leather', 1.725, 0.11),
    hatPart('gold', () => placed(hoop(0.03, 0.016, 0.008, 9), [0.042, 1.752, 0.11], turn(62, 16)), { pair: true }),
    hatPart('white', () => bead([0.042, 1.752, 0.11], 0.026), { pair: true }),
  );

/**
 * Not passed through onHead, so at and radius are taken as they are; a caller who wants the crown
 * in head space must wrap it.
 */
export function crown(swatch: string, at: Vec, radius: number): Part[] {
  // Drawn for a ring of radius 1. Plates are drawn facing sideways, hence the quarter turn taken
  // off the angle. With a base 0.6 wide and centres 1 apart, the prongs leave gaps.
  const prong = (i: number) =>
    placed(
      plate(
        [
          [-0.3, 0],
          [0.3, 0],
          [0, 0.95],
        ],
        0.07,
      ),
      [sin((i * PI) / 3), 0.1, cos((i * PI) / 3)],
      turn(0, i * 60 - 90, -12),
    );
  return [
    hatPart(swatch, () => placed(joinShapes(hoop(1, 0.2, 0.1, 12), ...several(6, prong)), at, turn(-8, 0, 10), radius)),
  ];
}
