// Short words for the many small things that make a figure somebody: horns, rods, chains, pots.
import { type Binding, type Part, shaped } from './body';
import { hoop, joinShapes, lathe, placed, plate, type Shape, tube } from './grids';
import { along, length, minus, REST, several, turn, turnBetween, unit, type Vec } from './maths';

export const rod = (from: Vec, to: Vec, radius: number, endRadius = radius, sides = 5) =>
  tube(
    [
      [...from, radius],
      [...to, endRadius],
    ],
    sides,
  );
export const spike = (from: Vec, to: Vec, radius: number) => rod(from, to, radius, 0.001, 4);
const thinning = (radius: number, points: Vec[]) =>
  points.map((point, i) => [...point, radius * (1 - (i / (points.length - 1)) ** 1.6)]);
/** Through its points, and ever thinner to its tip. */
export const horn = (radius: number, ...points: Vec[]) => tube(thinning(radius, points), 6);
/** A horn that is one of many: a finger, a toe, a root. */
export const claw = (radius: number, ...points: Vec[]) => tube(thinning(radius, points), 6, 3);
export const cord = (radius: number, ...points: Vec[]) =>
  tube(
    points.map((point) => [...point, radius]),
    radius > 0.015 ? 6 : 4,
  );
/** Standing at `at`, turned from a profile of [radius, height]. */
export const vessel = (at: Vec, ...profile: Vec[]) => placed(lathe(profile, 10), at);
/** The same with six flat sides. */
export const prism = (at: Vec, ...profile: Vec[]) => placed(lathe(profile, 6, { flat: true }), at);
/** Cut flat all round, from one place to the next, from a profile of [radius, share of the way]. */
export function facet(from: Vec, to: Vec, sides: number, ...profile: Vec[]): Shape {
  const way = minus(to, from);
  const standing = lathe(profile, sides, { flat: true });
  return placed(standing, from, turnBetween([0, 1, 0], [0, 0, 1], unit(way), [0, 0, 1]), [1, length(way), 1]);
}
/** A level ring. */
export const band = (at: Vec, radius: number, half: number, thickness = 0.008) =>
  placed(hoop(radius, half, thickness, 10), at);
/** A flat thing that faces ahead, from an outline of [x, y]. */
export const cutout = (at: Vec, half: number, ...outline: Vec[]) => placed(plate(outline, half, 0.8), at, turn(0, 90));
/** A copy of the shape for each of `count` steps round the y axis, then moved to `at`. */
export const around = (count: number, shape: Shape, at: Vec = [0, 0, 0]) =>
  placed(joinShapes(...several(count, (i) => placed(shape, [0, 0, 0], turn(0, (360 * i) / count)))), at, REST);

/** A chain of `count` links through the points. */
export function links(count: number, size: number, ...points: Vec[]): Shape {
  const link = placed(
    lathe(
      [
        [0.45, 0],
        [0.75, -0.26],
        [1, 0],
        [0.75, 0.26],
      ],
      4,
      { loop: true },
    ),
    [0, 0, 0],
    REST,
    [size * 0.7, size, size * 1.25],
  );
  return joinShapes(
    ...several(count, (i) => {
      const [from, middle, to] = [0, 0.5, 1].map((share) => along(points, (i + share) / count));
      return placed(
        link,
        middle,
        turnBetween([0, 0, 1], [1, 0, 0], unit(minus(to, from)), i % 2 ? [0.9, 0.3, 0.1] : [-0.1, -0.3, 0.9]),
      );
    }),
  );
}

/** Shapes of one colour on one joint; with `onBoth` also their mirror images. */
export const on = (swatch: string, bind: Binding, ...shapes: Shape[]): Part[] => [
  shaped(swatch, bind, () => joinShapes(...shapes)),
];
export const onBoth = (swatch: string, bind: Binding, ...shapes: Shape[]): Part[] => [
  shaped(swatch, bind, () => joinShapes(...shapes), { pair: true }),
];
/** For a thing that is going to be `held` or `fixed` somewhere: lit evenly, wherever it lies now. */
export const made = (swatch: string, ...shapes: Shape[]): Part[] => [
  shaped(swatch, 'root', () => joinShapes(...shapes), {
    shade: ({ normal }) => 0.62 + 0.16 * normal[1] + 0.08 * normal[2],
    tone: () => 0.5,
  }),
];
