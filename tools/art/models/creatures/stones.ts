// Living rock. It is cut in flat facets, which stay crisp however large the body is drawn.
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Part, shaped } from '../kit/body';
import { ball, type Field } from '../kit/field';
import { joinShapes, loft, placed, type Shape, tube } from '../kit/grids';
import {
  between,
  length,
  minus,
  plus,
  type Quat,
  several,
  stray,
  times,
  turn,
  turnBetween,
  unit,
  type Vec,
} from '../kit/maths';
import { prism } from '../kit/sketch';

const { PI, cos, min, sin, sqrt } = Math;

/** [radius, y] of the rings of a stone, in shares of its radii. */
const BOULDER = [
  [0.55, -0.92],
  [1, -0.4],
  [1.02, 0.35],
  [0.6, 0.92],
];
const CHIP = [
  [0.7, -0.8],
  [1.05, 0.1],
  [0.6, 0.85],
];
export const LEDGED = [
  [0.6, -0.95],
  [0.98, -0.6],
  [1.04, -0.1],
  [0.88, -0.04],
  [0.96, 0.5],
  [0.56, 0.95],
];
export const SUMMIT = [
  [0.8, -1],
  [1.05, -0.6],
  [0.8, -0.15],
  [0.62, -0.1],
  [0.46, 0.4],
  [0.3, 0.5],
  [0.03, 1],
];

/** No two are alike: the place is the seed. */
export function stone(at: Vec, radii: Vec | number, rings = BOULDER, by?: Quat): Shape {
  const seed = at[0] * 37 + at[1] * 91 + at[2] * 53;
  const sides = 3 + rings.length;
  const points = rings.map(([radius, y], i) =>
    several(sides, (j) => {
      const angle = (2 * PI * (j + 0.25 * stray(seed + j) + 0.12 * i)) / sides;
      const far = radius * (1 + 0.1 * stray(seed + j * 3) + 0.07 * stray(seed + i * 7 + j));
      return [far * sin(angle), y + 0.08 * stray(seed + j * 5 + i), far * cos(angle)];
    }),
  );
  return placed(loft(points, { flat: true }), at, by ?? turn(9 * stray(seed), 0, 9 * stray(seed + 1)), radii);
}

export const chip = (at: Vec, radii: Vec | number) => stone(at, radii, CHIP);

/** Smaller stones set all round a large one. */
export const rubble = (at: Vec, radii: Vec, count: number): Shape[] =>
  several(count, (i) => {
    const y = 0.8 - (1.5 * (i + 0.5)) / count;
    const out = [sqrt(1 - y * y) * sin(i * 2.4 + at[1] * 9), y, sqrt(1 - y * y) * cos(i * 2.4 + at[1] * 9)];
    return chip(
      plus(
        at,
        out.map((v, k) => v * radii[k] * 0.86),
      ),
      times([1, 1.25, 1], min(...radii) * (0.32 + 0.1 * stray(i))),
    );
  });

export function crystal(from: Vec, to: Vec, radius: number): Shape {
  const way = minus(to, from);
  const long = length(way);
  const upright = prism([0, 0, 0], [radius * 0.6, 0], [radius, long * 0.62], [0.001, long]);
  return placed(upright, from, turnBetween([0, 1, 0], [0.9, 0, 0.4], unit(way), [0.83, 0.21, 0.52]));
}

/** Lightning, or a crack with light in it. */
export const zigzag = (from: Vec, to: Vec, radius: number, wander: number, kinks = 5) =>
  tube(
    several(kinks + 1, (i) => {
      const aside = i && i < kinks ? wander * (i % 2 ? 1 : -1) * (1 + 0.4 * stray(i + from[1] * 9)) : 0;
      return [
        ...plus(between(from, to, i / kinks), [aside, aside * 0.3, aside * 0.3]),
        radius * (1 - (0.8 * i) / kinks),
      ];
    }),
    4,
    kinks,
  );

/** Across its swatch: dark flank, grey, weathered top and, above `snowLine`, white. */
export const rockPart = (joint: string, shapes: Shape[], snowLine = Infinity, pair = false): Part =>
  shaped('rock', joint, () => joinShapes(...shapes), {
    pair,
    tone: ({ y, normal }) =>
      y + normal[1] * 0.45 > snowLine && normal[1] > 0.1
        ? 1
        : 0.28 + 0.3 * smoothstep(0.2, 0.9, normal[1]) + 0.1 * stray(normal[0] * 9 + normal[2] * 5),
    shade: ({ normal, open }) => 0.3 + 0.4 * open + 0.1 * normal[1],
  });

/** Stones as [joint, middle, radii], of the left side where they are off the middle. */
export type Mass = readonly [joint: string, at: Vec, radii: Vec];

/** What the masses keep of the sky from each other. */
export function shadeOf(masses: readonly Mass[]): Field {
  const balls = masses.map(([, at, radii]) => ball(at, times(radii, 0.86)));
  return (x, y, z) => balls.reduce((near, field) => min(near, field(Math.abs(x), y, z)), Infinity);
}
