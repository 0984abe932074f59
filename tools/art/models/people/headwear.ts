// Hats and small things of the head that tell an office or a calling. In the head's own space, like all hats.

import { lockShade, type Part, shaped } from '../kit/body';
import { bead, drape, hoop, lathe, placed, plate, type Shape } from '../kit/grids';
import { FUR, HAIR, lock, strands } from '../kit/locks';
import { eitherSide, several, turn, type Vec } from '../kit/maths';
import { band, cord, horn, on, onBoth, vessel } from '../kit/sketch';
import { onHead } from './head';
import { polished } from './plates';

/**
 * Makes hats, a crest and small things of the face mostly from ready shapes: atop fixes them to
 * the head as they are drawn, and atopBoth adds the mirrored half. Both already pass through
 * onHead, so their results must not go through it again. capping seats a round shape on the skull
 * before that, and hat does so for a turned profile. Pieces with a shade of their own, such as
 * feather and crest, call shaped and onHead directly.
 */
const { PI, cos, sin } = Math;

export const atop = (swatch: string, ...shapes: Shape[]) => onHead(...on(swatch, 'head', ...shapes));
export const atopBoth = (swatch: string, ...shapes: Shape[]) => onHead(...onBoth(swatch, 'head', ...shapes));
/** Round shapes, drawn oval like the skull, set on it at height `y` and pushed back. */
export const capping = (y: number, shape: Shape, lean = 0) =>
  placed(shape, [0, y, -0.014], turn(-10, 0, lean), [1, 1, 1.16]);
const hat = (swatch: string, y: number, ...profile: Vec[]) => atop(swatch, capping(y, lathe(profile, 12)));

/**
 * Give the path four points, one for each of the four widths.
 */
export const feather = (swatch: string, ...path: Vec[]) =>
  onHead(
    shaped(swatch, 'head', () => strands([lock(path, [0.006, 0.034, 0.03, 0.002], () => [1, 0.2, 0], 0.4, 5)], HAIR), {
      shade: lockShade,
    }),
  );

/**
 * The bridge starts at x 0, so its mirrored half meets it in the middle. The ring spans about
 * 0.015 to 0.067, which is where the bridge ends and the cord to the ear begins.
 */
export const spectacles = (swatch = 'gold') => [
  ...atopBoth(
    swatch,
    placed(hoop(0.026, 0.002, 0.002, 10), [0.041, 1.65, 0.112], turn(90, 8)),
    cord(0.002, [0, 1.66, 0.116], [0.016, 1.657, 0.115]),
    cord(0.002, [0.066, 1.655, 0.108], [0.098, 1.66, 0.06], [0.104, 1.665, -0.01]),
  ),
];

/**
 * The plume sits on the wearer's right, at negative x; without a swatch for it the beret is plain.
 */
export const beret = (swatch: string, plume?: string) => [
  ...atop(swatch, capping(1.735, vessel([0, 0, 0], [0.108, 0], [0.158, 0.035], [0.13, 0.075], [0.001, 0.095]), -12)),
  ...(plume
    ? feather(plume, [-0.11, 1.78, 0.04], [-0.14, 1.87, -0.03], [-0.14, 1.91, -0.15], [-0.13, 1.86, -0.27])
    : []),
];

/** Of plaited reeds, against the rain. */
export const reedHat = (swatch: string) =>
  atop(
    swatch,
    placed(
      vessel([0, 0, 0], [0.1, 0.02], [0.24, -0.02], [0.242, -0.008], [0.12, 0.075], [0.02, 0.15], [0.001, 0.19]),
      [0, 1.725, -0.04],
      turn(-28),
    ),
  );

/**
 * The cloth crown starts at 1.78, below the top of the fur at 1.795, so the fur hides its lower
 * edge.
 */
export const furHat = () => [
  ...hat('fur', 1.715, [0.11, 0], [0.142, 0.012], [0.146, 0.06], [0.115, 0.08]),
  ...hat('cloth', 1.78, [0.112, 0], [0.08, 0.055], [0.001, 0.075]),
];

/** Its brim is turned up at three corners. */
export function tricorn(swatch: string, edging: string): Part[] {
  const brim = (u: number, v: number) => {
    // Three full waves in one round put the corners at u 0, 1/3 and 2/3.
    const corner = cos(6 * PI * u);
    // At the outer edge the radius is 0.205 at a corner and 0.125 midway between. At v 0 it is
    // 0.11 all round, just inside the crown's 0.114, so no gap opens.
    const radius = 0.11 + v * (0.055 + 0.04 * corner);
    // Squaring v lets the brim leave the crown level and curl up further out: the edge rises 0.02
    // at a corner and 0.09 between corners.
    return [radius * sin(2 * PI * u), v * v * (0.055 - 0.035 * corner), radius * cos(2 * PI * u)];
  };
  // Cloth and edging are cut from the same brim and meet at v 0.92, so both ranges must change
  // together.
  return [
    ...hat(swatch, 1.73, [0.114, 0], [0.1, 0.07], [0.001, 0.1]),
    ...atop(swatch, capping(1.735, drape(brim, [0, 1], [0, 0.92], 18, 2, 0.008, true))),
    ...atop(edging, capping(1.735, drape(brim, [0, 1], [0.92, 1], 18, 1, 0.016, true))),
  ];
}

/**
 * The cord starts at the middle of the flat top, 1.848 high, and hangs on the left only. The
 * tassel reaches up to 1.77 and covers the cord's end at 1.76.
 */
export const pillbox = (swatch: string, trim: string) => [
  ...hat(swatch, 1.73, [0.112, 0], [0.126, 0.11], [0.12, 0.118], [0.001, 0.118]),
  ...atop(
    trim,
    capping(1.745, band([0, 0, 0], 0.114, 0.012)),
    cord(0.005, [0, 1.85, -0.03], [0.13, 1.85, -0.03], [0.145, 1.76, -0.03]),
    bead([0.145, 1.74, -0.03], [0.014, 0.03, 0.014], 5),
  ),
];

/**
 * Both tails start at x 0 behind the head, so the mirrored pair meets in one knot.
 */
export const kerchief = (swatch: string) => [
  ...hat(swatch, 1.705, [0.116, 0], [0.11, 0.05], [0.075, 0.092], [0.001, 0.108]),
  ...atopBoth(swatch, horn(0.022, [0, 1.69, -0.145], [0.035, 1.65, -0.175], [0.045, 1.57, -0.17])),
];

/** Open in front, with plates for the cheeks and a guard for the neck. */
export const openHelm = (metal = 'steel', rim = 'gold') => [
  ...onHead(
    shaped(
      metal,
      'head',
      () =>
        capping(
          1.7,
          lathe(
            [
              [0.12, 0],
              [0.116, 0.045],
              [0.075, 0.1],
              [0.001, 0.135],
            ],
            8,
            { flat: true },
          ),
        ),
      { shade: polished },
    ),
  ),
  ...atop(rim, capping(1.705, band([0, 0, 0], 0.119, 0.011))),
  ...atopBoth(
    metal,
    placed(
      plate(
        [
          [-0.13, 0.03],
          [0.06, 0.05],
          [0.065, -0.04],
          [0.04, -0.1],
          [-0.03, -0.05],
          [-0.15, -0.07],
        ],
        0.008,
        0.85,
      ),
      [0.112, 1.655, 0],
      turn(0, 4),
    ),
  ),
];

/** From brow to nape. */
export const crest = (swatch: string, height: number, base = 1.8) =>
  onHead(
    shaped(
      swatch,
      'head',
      () =>
        strands(
          eitherSide((k) =>
            several(7, (i) => {
              // Seven steps of 0.4 swing from 0.6 radians before the crown to 1.8 behind it, which
              // carries the crest from brow to nape.
              const [ahead, up] = [sin(0.6 - i * 0.4), cos(0.6 - i * 0.4)];
              // Roots lie on an arc whose top is at base, and height lengthens the lock outward
              // from there. The squared term sweeps the tips back by 0.04 while the roots stay
              // put.
              const at = (out: number) => [
                k * 0.004,
                base - 0.11 + up * (0.11 + out * height),
                -0.02 + ahead * (0.13 + out * height) - 0.04 * out * out,
              ];
              return lock([at(0), at(0.5), at(1)], [0.03, 0.05, 0.012], () => [k, 0, 0], 0.45, 3);
            }),
          ),
          FUR,
        ),
      { shade: lockShade },
    ),
  );
