// Hair and beards: a low cap for the colour of the roots, and locks over it.
import type { BeardStyle, HairStyle } from '../../../../src/game/content/models/bodyParts';
import { lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Brush, type Part, shaped, solid } from '../kit/body';
import { ball, carve, form, grow, keep, thicker } from '../kit/field';
import { bead, joinShapes, type Shape, tube } from '../kit/grids';
import { HAIR, type Lock, lock, strands, taper } from '../kit/locks';
import { along, curve, eitherSide, minus, plus, several, stray, type Vec } from '../kit/maths';
import type { WeightRule } from '../kit/rig';
import { type Face, onHead, overSkull as over, SKULL, skinField } from './head';

const { abs, max, sin } = Math;

const offSkull = ([x, y, z]: Vec) => [x, max(y - 1.66, -0.02) * 1.2, (z + 0.012) * 0.8];
/** Short locks end in points. */
const spike = (width: number, ...points: Vec[]) =>
  lock(points, taper(width, points.length, [0.55, 1, 0.85, 0.05]), offSkull, 0.5, 5);
/** Long hair is few broad locks with slow waves; narrow ones that taper early look wet. */
const wave = (width: number, ...points: Vec[]) =>
  lock(
    points,
    taper(width, points.length, [0.35, 0.85, 0.95, 1.05, 1.15, 0.75, 0.04]),
    offSkull,
    0.5,
    points.length + 3,
  );

/** Half width, then [azimuth, elevation, height] of each point. They start at one parting. */
const TOUSLED: [number, ...Vec[]][] = [
  [0.034, [38, 58, 0.004], [15, 50, 0.03], [-15, 40, 0.036], [-44, 20, 0.026]],
  [0.036, [36, 68, 0.004], [0, 66, 0.034], [-38, 52, 0.034], [-68, 26, 0.02]],
  [0.025, [34, 52, 0.002], [20, 42, 0.024], [2, 30, 0.03], [-14, 13, 0.026]],
  [0.036, [40, 80, 0.004], [-30, 80, 0.028], [-70, 60, 0.026], [-92, 30, 0.018]],
  [0.03, [44, 58, 0.002], [58, 46, 0.016], [70, 28, 0.016], [77, 2, 0.01]],
  [0.034, [48, 74, 0.004], [84, 56, 0.018], [98, 30, 0.018], [100, -4, 0.014]],
  [0.03, [50, 50, 0.004], [70, 34, 0.016], [92, 18, 0.018], [112, 0, 0.02]],
  [0.03, [-62, 52, 0.004], [-80, 32, 0.014], [-98, 14, 0.016], [-112, -4, 0.018]],
  [0.026, [46, 44, 0.002], [60, 30, 0.012], [74, 14, 0.012], [84, -6, 0.008]],
  [0.026, [-60, 40, 0.002], [-70, 26, 0.012], [-78, 10, 0.012], [-84, -8, 0.008]],
  [0.016, [84, 12, 0.004], [81, -4, 0.004], [79, -16, 0.003], [78, -30, 0.001]],
  [0.016, [-84, 12, 0.004], [-81, -4, 0.004], [-79, -16, 0.003], [-78, -30, 0.001]],
  [0.032, [-84, 62, 0.006], [-92, 40, 0.018], [-96, 16, 0.016], [-94, -8, 0.012]],
  [0.032, [112, 40, 0.006], [116, 14, 0.016], [114, -14, 0.016], [108, -36, 0.02]],
  [0.032, [-112, 40, 0.006], [-116, 14, 0.016], [-114, -14, 0.016], [-108, -36, 0.02]],
  [0.034, [140, 30, 0.006], [142, 2, 0.018], [142, -24, 0.018], [136, -52, 0.03]],
  [0.034, [-140, 30, 0.006], [-142, 2, 0.018], [-142, -24, 0.018], [-136, -52, 0.03]],
  [0.034, [176, 30, 0.006], [176, 2, 0.018], [172, -26, 0.018], [166, -56, 0.032]],
  [0.036, [110, 78, 0.004], [126, 52, 0.024], [130, 24, 0.03], [126, -4, 0.044]],
  [0.036, [-110, 78, 0.004], [-126, 52, 0.024], [-130, 24, 0.03], [-126, -2, 0.042]],
  [0.038, [160, 78, 0.004], [168, 50, 0.026], [172, 22, 0.032], [168, -10, 0.05]],
  [0.034, [-160, 76, 0.004], [-166, 54, 0.03], [-170, 30, 0.04], [-176, 6, 0.056]],
  [0.03, [-110, 84, 0.006], [-145, 72, 0.028], [-160, 56, 0.042], [-168, 42, 0.058]],
];
const tousled = () => TOUSLED.map(([width, ...points]) => spike(width, ...points.map(([a, e, h]) => over(a, e, h))));

const flowing = () => [
  wave(
    0.036,
    over(10, 66, 0.002),
    over(30, 52, 0.014),
    over(48, 36, 0.02),
    over(64, 18, 0.022),
    over(76, 2, 0.02),
    [0.108, 1.6, 0.035],
    [0.112, 1.54, 0.05],
  ),
  wave(
    0.034,
    over(16, 62, 0.002),
    over(0, 50, 0.018),
    over(-22, 36, 0.026),
    over(-46, 20, 0.026),
    over(-66, 4, 0.022),
    [-0.108, 1.6, 0.045],
  ),
  ...eitherSide((k) => [
    wave(
      0.038,
      over(14, 74, 0),
      over(k * 36 + 8, 54, 0.014),
      over(k * 62, 26, 0.026),
      [k * 0.122, 1.64, 0.03],
      [k * 0.126, 1.55, 0.034],
      [k * 0.104, 1.47, 0.076],
      [k * 0.118, 1.39, 0.1],
      [k * 0.098, 1.31, 0.118],
    ),
    wave(
      0.044,
      over(14, 84, 0),
      over(k * 66, 58, 0.014),
      over(k * 84, 22, 0.03),
      [k * 0.14, 1.62, -0.005],
      [k * 0.146, 1.52, -0.012],
      [k * 0.128, 1.43, -0.04],
      [k * 0.146, 1.35, -0.04],
      [k * 0.13, 1.26, -0.07],
    ),
    wave(
      0.048,
      over(20, 88, 0),
      over(k * 108, 56, 0.016),
      over(k * 112, 18, 0.032),
      [k * 0.124, 1.6, -0.075],
      [k * 0.132, 1.49, -0.1],
      [k * 0.112, 1.39, -0.145],
      [k * 0.128, 1.3, -0.15],
      [k * 0.104, 1.2, -0.17],
    ),
    wave(
      0.05,
      over(150, 88, 0),
      over(k * 148, 54, 0.018),
      over(k * 150, 14, 0.034),
      [k * 0.068, 1.58, -0.148],
      [k * 0.074, 1.46, -0.16],
      [k * 0.05, 1.35, -0.195],
      [k * 0.068, 1.25, -0.19],
      [k * 0.046, 1.13, -0.195],
    ),
  ]),
  wave(
    0.046,
    over(180, 86, 0),
    over(180, 50, 0.02),
    over(180, 10, 0.036),
    [0.004, 1.56, -0.17],
    [-0.006, 1.43, -0.18],
    [0.01, 1.32, -0.215],
    [-0.006, 1.21, -0.205],
    [0.004, 1.08, -0.205],
  ),
];

const fringe = () => flowing().slice(0, 2);
const hairline = curve([0, 36], [45, 30], [80, 4], [120, -18], [180, -36]);

/** From all round the hairline to one point at the back of the head. */
function combed(gatherAt: number, height: number, tip = 0.5): Lock[] {
  return eitherSide((k) =>
    [10, 32, 54, 76, 104, 136, 164].map((azimuth, i) => {
      const crown = azimuth < 90 ? lerp(78, 24, azimuth / 90) : (hairline(azimuth) + gatherAt) / 2;
      const middle = azimuth < 90 ? lerp(58, 118, azimuth / 90) : (azimuth + 176) / 2;
      const points = [
        over(k * azimuth, hairline(azimuth), 0.002),
        over(k * lerp(azimuth, middle, 0.45), lerp(hairline(azimuth), crown, 0.7), height * (1 + 0.2 * stray(i * k))),
        over(k * middle, crown, height),
        over(k * lerp(middle, 180, 0.75), lerp(crown, gatherAt, 0.55), height),
        over(k * (tip < 0.1 ? 176 - i * 7 : 178), gatherAt - (tip < 0.1 ? i * 5 : 0), height * (tip < 0.1 ? 1.5 : 0.8)),
      ];
      return lock(points, [0.02, 0.029, 0.031, 0.026, 0.03 * tip], (p) => minus(p, SKULL), 0.42, 6);
    }),
  );
}

/** Hanging all round from the crown to `low`, the ends turned in. */
const hanging = (low: number, from: number, count: number) =>
  eitherSide((k) =>
    several(count, (i) => {
      const azimuth = k * lerp(from, 168, i / (count - 1));
      const below = (height: number, y: number) => over(azimuth, 0, height).with(1, y);
      return wave(
        0.042,
        over(azimuth * 0.8, 86, 0),
        over(azimuth, 54, 0.016),
        over(azimuth, 20, 0.028),
        below(0.03, 1.64),
        below(0.026, 1.59),
        below(0.004, low + 0.012 * stray(i)),
      );
    }),
  );

const ponytail = () =>
  several(4, (i) => {
    const [x, z] = [0.016 * sin(i * 1.57), 0.016 * sin(i * 1.57 + 1.57)];
    const points = [
      [0, 1.72, -0.13],
      [x, 1.725, -0.19 + z],
      [x * 1.6, 1.64, -0.215 + z],
      [x * 1.4, 1.53, -0.2 + z],
      [x * 0.4, 1.41 + 0.03 * stray(i), -0.21],
    ];
    return lock(points, [0.014, 0.028, 0.034, 0.028, 0.002], () => [x, 0.004, z], 0.7, 7);
  });

/** Beads that lean left and right in turn. */
function plait(path: Vec[], links: number, radius: number): Shape {
  return joinShapes(
    ...several(links, (i) => {
      const size = radius * (1 - (0.4 * i) / links);
      return bead(
        plus(along(path, i / (links - 1)), [(i % 2 ? 0.28 : -0.28) * size, 0, 0]),
        [size, size * 1.3, size * 0.9],
        6,
      );
    }),
  );
}

const curls = () =>
  joinShapes(
    ...[
      [86, 1],
      [60, 6],
      [36, 9],
      [10, 8],
      [-16, 7],
      [-40, 5],
    ].flatMap(([elevation, count], row) =>
      several(count, (i) => {
        const from = [0, 20, 20, 62, 84, 112][row];
        const azimuth = count > 1 ? lerp(from, 360 - from, i / (count - 1)) : 0;
        return bead(
          over(azimuth, elevation + 4 * stray(i + row), row > 3 ? 0.024 : 0.012),
          0.043 + 0.005 * stray(i * 3 + row),
          6,
        );
      }),
    ),
  );

const crest = () =>
  eitherSide((k) =>
    several(6, (i) => {
      const at = (elevation: number, height: number) => over(0, elevation + i * 27, height).with(0, k * 0.001);
      return lock(
        [at(40, -0.012), at(44, 0.03), at(54, 0.062), at(68, 0.088 - abs(i - 1.5) * 0.008)],
        [0.034, 0.036, 0.024, 0.002],
        () => [k, 0, 0],
        0.5,
        4,
      );
    }),
  );

const tonsure = () =>
  eitherSide((k) =>
    several(5, (i) =>
      spike(
        0.03,
        ...[14, -2, -20, -38].map((elevation, j) => over(k * (86 + i * 21), elevation - i * 2, 0.002 + j * 0.008)),
      ),
    ),
  );

const swinging: WeightRule = (_x, y) => ({ head: smoothstep(1.44, 1.62, y), hair: smoothstep(1.62, 1.44, y) });
const rootsToTips: Brush = ({ along: share }) => 0.1 + 0.65 * share ** 1.2;
const sheen: Brush = ({ open, normal, along: share, up }) =>
  (0.44 + 0.34 * max(open, 0.55) + 0.14 * normal[1]) * (0.74 + 0.28 * sin(share * 2.6)) +
  (up > 0.5 ? 0.06 : up < 0 ? -0.35 : -0.2);
const locks = (make: () => Lock[], bind: Part['bind'] = swinging) =>
  shaped('hair', bind, () => strands(make(), HAIR), { tone: rootsToTips, shade: sheen });
const lumps = (make: () => Shape, bind: Part['bind'] = swinging) =>
  shaped('hair', bind, make, {
    tone: ({ normal }) => 0.45 + 0.3 * normal[1],
    shade: ({ normal, open }) => 0.42 + 0.18 * open + 0.2 * normal[1],
  });

/** Under locks it is dark; by itself it is the whole haircut. */
function cap(light: number, ...cuts: ReturnType<typeof keep>[]): Part {
  const field = form(
    ball(SKULL, [0.105, 0.101, 0.125]),
    keep(0.008, (_x, y, z) => (z - 0.045) * 0.62 - (y - 1.7) * 0.78 + 0.004),
    keep(0.01, (_x, y, z) => (z + 0.01) * 0.55 + (1.655 - y) * 0.8),
    ...cuts,
  );
  return solid('hair', 'head', 190, field, {
    cell: 0.006,
    loose: true,
    tone: () => 0.1 + light,
    shade: ({ open }) => 0.2 + light + 0.3 * open,
  });
}

const styles: Record<HairStyle, () => Part[]> = {
  short: () => [cap(0), locks(tousled, 'head')],
  swept: () => [cap(0), locks(() => combed(-14, 0.024, 0.05), 'head')],
  crop: () => [cap(0.2)],
  tied: () => [cap(0), locks(() => [...combed(16, 0.011), ...ponytail()])],
  long: () => [cap(0), locks(flowing)],
  mohawk: () => [
    cap(
      0,
      keep(0.006, (x) => abs(x) - 0.03),
    ),
    locks(crest, 'head'),
  ],
  bald_top: () => [
    cap(
      0.1,
      keep(0.008, (_x, y) => y - 1.712),
    ),
    locks(tonsure, 'head'),
  ],
  bald: () => [],
  bob: () => [cap(0), locks(() => [...fringe(), ...hanging(1.53, 66, 5)], 'head')],
  braid: () => [
    cap(0),
    locks(() => combed(-22, 0.012)),
    lumps(() =>
      plait(
        [
          [0, 1.63, -0.135],
          [0, 1.52, -0.16],
          [0, 1.4, -0.19],
          [0.01, 1.22, -0.2],
        ],
        10,
        0.036,
      ),
    ),
  ],
  bun: () => [
    cap(0),
    locks(() => combed(48, 0.012), 'head'),
    lumps(() => bead(over(180, 50, 0.04), [0.058, 0.052, 0.056], 9), 'head'),
  ],
  curls: () => [cap(0), lumps(curls, 'head')],
};

export const hairParts = (style: HairStyle) => onHead(...styles[style]());

export function beardParts(style: BeardStyle, face: Face): Part[] {
  const forward = (p: Vec) => [p[0], 0.01, p[2] - 0.02];
  const strand = (width: number, ...points: Vec[]) =>
    lock(points, taper(width, points.length, [0.6, 1, 0.85, 0.05]), forward, 0.6, 5);
  const moustache = (droop: number) =>
    eitherSide((k) =>
      strand(
        0.0095,
        [k * 0.001, 1.59, 0.108],
        [k * 0.018, 1.586, 0.105],
        [k * 0.035, 1.575, 0.096],
        [k * (0.062 - droop * 0.5), 1.578 - droop, 0.088],
      ),
    );
  const whiskers = (depth: number) =>
    solid(
      'hair',
      'head',
      260,
      form(
        thicker(skinField(face), 0.007),
        grow(0.03, ball([0, 1.53 - depth, 0.07], [0.034 + depth * 0.4, 0.024 + depth, 0.034])),
        keep(0.008, (x, y) => (y - 1.562 - 11 * x * x) * 0.5), // up to the ears at the sides
        keep(0.01, (_x, y, z) => max(0.008 + (1.56 - y) * 0.45 - z, y - 1.66)),
        carve(0.006, ball([0, 1.568, 0.105], [0.031, 0.017, 0.04])),
      ),
      { cell: 0.0045, loose: true, tone: () => 0.35, shade: ({ open, normal }) => 0.3 + 0.3 * open + 0.1 * normal[1] },
    );
  const mane = () =>
    several(7, (i) => {
      const u = i / 3 - 1;
      const back = u * u * 0.05;
      return strand(
        0.021,
        [u * 0.066, 1.545 + u * u * 0.04, 0.096 - back],
        [u * 0.068, 1.51 + u * u * 0.03, 0.112 - back],
        [u * 0.05, 1.47 + u * u * 0.02, 0.124 - back * 0.7],
        [u * 0.03, 1.41 + abs(u) * 0.045, 0.13 - back * 0.4],
      );
    });
  const braids = () =>
    joinShapes(
      ...eitherSide((k) => [
        plait(
          [
            [k * 0.022, 1.505, 0.1],
            [k * 0.028, 1.45, 0.125],
            [k * 0.028, 1.39, 0.145],
          ],
          7,
          0.02,
        ),
        tube(
          [
            [k * 0.028, 1.38, 0.146, 0.012],
            [k * 0.03, 1.335, 0.15, 0.002],
          ],
          5,
        ),
      ]),
    );
  const beards: Record<BeardStyle, () => Part[]> = {
    none: () => [],
    moustache: () => [locks(() => moustache(0), 'head')],
    short: () => [whiskers(0), locks(() => moustache(0.03), 'head')],
    full: () => [whiskers(0.02), locks(() => [...moustache(0.03), ...mane()], 'head')],
    braided: () => [whiskers(0.01), locks(() => moustache(0.04), 'head'), lumps(braids, 'head')],
  };
  return onHead(...beards[style]());
}
