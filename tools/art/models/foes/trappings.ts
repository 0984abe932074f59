// What foes hang on themselves and carry about: trophies, banners, weed, staves.

import { lerp } from '../../../../src/game/content/shared/numbers';
import { blade, blades } from '../creatures/biped';
import type { Binding, Part } from '../kit/body';
import { bead, brick, drape, hoop, joinShapes, placed, type Shape, starOutline, tube } from '../kit/grids';
import { between, eitherSide, plus, REST, several, stray, turn, type Vec } from '../kit/maths';
import { around, band, cutout, horn, links, made, on, onBoth, rod, spike, vessel } from '../kit/sketch';
import { fixed } from '../people/person';
import { shaft } from '../weapons/fittings';

const { cos, sin } = Math;

/** A trophy that looks ahead. */
export const skullAt = (bind: Binding, at: Vec, size: number): Part[] => {
  const there = (...shapes: Shape[]) => placed(joinShapes(...shapes), at, REST, size);
  return [
    ...on('bone', bind, there(bead([0, 0, 0], [1, 0.95, 1.05], 7), brick([0, -0.85, 0.35], [0.55, 0.35, 0.5]))),
    ...on(
      'dark',
      bind,
      there(
        ...eitherSide((k) => bead([k * 0.42, -0.15, 0.8], [0.3, 0.32, 0.22], 5)),
        cutout([0, -0.95, 0.8], 0.07, [-0.42, -0.05], [0.42, -0.05], [0.42, 0.05], [-0.42, 0.05]),
      ),
    ),
  ];
};

/** On a pole strapped to the back, leaning out by `lean` degrees; the cloth hangs from a crosspiece. */
export function backBanner(cloth: string, sign: string, height: number, lean = 0, half = 0.2): Part[] {
  const flag = (u: number, v: number) => [
    (u * 2 - 1) * half,
    height - 0.08 - v * half * 2.7 * (1 - 0.3 * (1 - Math.abs(u * 2 - 1)) * v),
    -0.03 - 0.05 * v + 0.025 * v * sin(u * 9),
  ];
  const emblem = (z: number) =>
    cutout([0, height - 0.08 - half * 0.95, z], 0.012, ...starOutline(4, half * 0.62, half * 0.24));
  const parts = [
    ...made(
      'wood',
      rod([0, 0, 0], [0, height, 0], 0.016),
      rod([-half - 0.03, height - 0.07, -0.02], [half + 0.03, height - 0.07, -0.02], 0.013),
    ),
    ...made(cloth, drape(flag, [0, 1], [0, 1], 6, 4, 0.01)),
    ...made(sign, emblem(-0.026), emblem(-0.07), spike([0, height, 0], [0, height + 0.14, 0], 0.03)),
  ];
  return fixed(parts, 'chest', [0, 1.1, -0.17], turn(-4, 0, -lean));
}

/** Behind the head, with rays of gold. */
export const blackSun = (): Part[][] => [
  on(
    'gold',
    'chest',
    placed(
      joinShapes(hoop(0.27, 0.012, 0.016, 14), around(11, spike([0, 0, 0.27], [0, 0, 0.44], 0.035))),
      [0, 1.72, -0.17],
      turn(90),
    ),
  ),
  on('dark', 'chest', bead([0, 1.72, -0.175], [0.26, 0.26, 0.012], 12)),
];

/** Strands that hang from the places given, `long` metres down and `flare` times their distance outward. */
export const weed = (bind: Binding, [long, flare]: Vec, ...roots: Vec[]): Part[] => [
  blades('weed', bind, () =>
    roots.flatMap((root, i) =>
      [0, 1].map((j) =>
        blade(
          plus(root, [0.02 * j, 0, -0.03 * j]),
          [root[0] * flare + 0.03 * stray(i + j), -long * (0.8 + 0.35 * stray(i * 2 + j)), root[2] * flare],
          0.034,
          [root[0], 0.05, root[2] + 0.01],
          [0.03 * stray(i + 3), 0, 0],
        ),
      ),
    ),
  ),
];
/** Places round the y axis. */
export const ringOf = (count: number, [x, y, z]: Vec, from = 0, to = 360) =>
  several(count, (i) => {
    const angle = (lerp(from, to, (i + 0.5) / count) * Math.PI) / 180;
    return [x * sin(angle), y, z * cos(angle)];
  });

export const barnacles = (bind: Binding, at: Vec, spread: number, count = 5) =>
  on(
    'bone',
    bind,
    ...several(count, (i) => {
      const foot = plus(at, [spread * stray(i), -0.3 * spread * Math.abs(stray(i)), spread * stray(i + 11)]);
      return rod(foot, plus(foot, [0.02 * stray(i), 0.04, 0]), 0.026, 0.012);
    }),
  );

export const talons = (swatch: string, long: number) =>
  onBoth(
    swatch,
    'fingertips.l',
    ...several(4, (i) =>
      horn(
        0.011,
        [0.452, 0.752, 0.04 - i * 0.027],
        [0.432, 0.745 - long * 0.4, 0.042 - i * 0.029],
        [0.395, 0.745 - long * 0.8, 0.044 - i * 0.031],
      ),
    ),
  );

/** A flame standing on a point. */
export const tongueOfFire = (at: Vec, size: number) =>
  placed(vessel([0, 0, 0], [0.1, 0], [0.36, 0.25], [0.2, 0.6], [0.01, 1]), at, REST, size);

export const crookedStaff = (): Part[] => [
  shaft(-1, 0.5, 0.021, 0.03),
  ...made('wood', horn(0.028, [0, 0.48, 0], [0, 0.68, -0.08], [0, 0.88, 0], [0, 0.86, 0.17], [0, 0.72, 0.16])),
  ...made('hex', bead([0, 0.74, 0.05], 0.048)),
];

/** A skull between two prongs, with a light over it. */
export const skullStaff = (): Part[] => [
  shaft(-1, 0.66, 0.021, 0.012),
  ...skullAt('root', [0, 0.74, 0], 0.075),
  ...made(
    'bone',
    ...eitherSide((k) => horn(0.022, [0, 0.6, 0], [k * 0.15, 0.74, 0], [k * 0.16, 0.92, 0], [k * 0.07, 1.08, 0])),
  ),
  ...made('hex', tongueOfFire([0, 0.82, 0], 0.22)),
];

export const censer = (): Part[] => [
  ...made('rust', links(5, 0.03, [0, 0, 0], [0, 0, 0.15], [0, 0, 0.3]), bead([0, 0, 0.38], 0.085, 8)),
  ...made('hex', placed(hoop(0.082, 0.014, 0.008, 8), [0, 0, 0.38], turn(90))),
];

export const keg = (at: Vec, size: number, bind: Binding): Part[] => {
  const there = (shape: Shape) => placed(shape, at, REST, size);
  return [
    ...on('wood', bind, there(vessel([0, 0, 0], [0.72, -1], [0.95, -0.4], [0.95, 0.4], [0.72, 1]))),
    ...on('iron', bind, ...[-0.6, 0.6].map((y) => there(band([0, y, 0], 0.87, 0.08, 0.06)))),
  ];
};

/** A tall shield for the left arm, of boards or of bone. */
export function towerShield(face: string, rim: string, half: number, tall: number): Part[] {
  const board = (i: number) =>
    brick(
      [0.06 - 0.012 * (i - 1.5) ** 2, (i - 1.5) * half * 0.5, -0.05 + 0.02 * stray(i)],
      [0.016, half * 0.245, tall],
    );
  return [
    ...made(face, ...several(4, board)),
    ...made(
      rim,
      ...[-0.62, 0.62].map((z) => brick([0.075, 0, z * tall - 0.05], [0.014, half * 1.02, 0.03])),
      spike([0.06, 0, -0.05], [0.22, 0, -0.05], 0.07),
    ),
  ];
}

/** Torn out with its roots, which are the end that strikes. */
export const treeClub = (): Part[] =>
  made(
    'wood',
    tube(
      [
        [0, -0.14, 0, 0.028],
        [0.01, 0.2, 0, 0.038],
        [0, 0.5, 0.015, 0.07],
        [0, 0.7, 0, 0.105],
      ],
      7,
    ),
    around(5, horn(0.05, [0, 0.62, 0.04], [0.02, 0.75, 0.12], [0.05, 0.76, 0.21])),
    spike([0, 0.36, 0], [0.13, 0.3, 0.05], 0.03),
  );

/** A left wing, half open: an arm from `root`, three ribs from its wrist, and the skin between them. */
export function batWing(ribs: string, skin: string, root: Vec, size: number): { swatch: string; shape: Shape }[] {
  const wrist = [0.42, 0.58, -0.2];
  const tips = [
    [1.15, 0.4, -0.36],
    [1, -0.25, -0.38],
    [0.55, -0.6, -0.28],
    [0, -0.3, -0.02],
  ];
  const web = (i: number) => (u: number, v: number) =>
    between(wrist, between(tips[i], tips[i + 1], u), v * (1 - 0.24 * sin(Math.PI * u)));
  const inner = (u: number, v: number) => between(wrist, between(tips[3], [0, 0, 0], u), v);
  const there = (...shapes: Shape[]) => placed(joinShapes(...shapes), root, REST, size);
  return [
    {
      swatch: skin,
      shape: there(
        ...several(3, (i) => drape(web(i), [0, 1], [0.04, 1], 5, 2, 0.01)),
        drape(inner, [0, 1], [0.04, 1], 1, 1, 0.01),
      ),
    },
    {
      swatch: ribs,
      shape: there(
        tube([
          [0, 0, 0, 0.05],
          [0.24, 0.24, -0.13, 0.034],
          [...wrist, 0.036],
        ]),
        spike(wrist, plus(wrist, [-0.04, 0.17, 0.03]), 0.032),
        ...tips
          .slice(0, 3)
          .map((tip) => horn(0.024, wrist, plus(between(wrist, tip, 0.5), [0.02, 0.02, 0]), between(wrist, tip, 1.06))),
      ),
    },
  ];
}
