// Clipped hedge, of which Hedgewick is made: flat faces, soft corners, and a pale edge where it has grown since.

import { Matrix4 } from 'three';
import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { around, type SolidModel, spread } from '../solid/solidModel';
import { box, roses, twigs, whitewash, yew } from './paints';

/** Half sizes, and how far the corners are rounded. */
export interface Plan {
  x: number;
  z: number;
  corner?: number;
}

type Ring = readonly [out: number, y: number];

/** As far as the shears reach in one cut. */
const CUT = 1; // yards

/** Round the plan, to the right as one sees it from outside, and `out` yards beyond it. */
function outline({ x, z, corner = 0.5 }: Plan, out: number): [x: number, z: number][] {
  return [0, 1, 2, 3].flatMap((side) => {
    const [half, deep] = side % 2 ? [z, x] : [x, z];
    const end = half - corner;
    const cuts = Math.max(1, Math.ceil((2 * end) / CUT));
    const bend = (corner + out) * Math.SQRT1_2;
    const local = [
      ...spread(-end, end, cuts + 1).map((along) => [along, deep + out]),
      [end + bend, deep - corner + bend],
    ];
    return local.map(
      ([a, b]): [number, number] =>
        [
          [a, b],
          [b, -a],
          [-a, -b],
          [-b, a],
        ][side] as [number, number],
    );
  });
}

/** A hedge that stands on `plan`, as rings from its foot to its top. */
export function clipped(
  model: SolidModel,
  plan: Plan,
  rings: readonly Ring[],
  { paints = yew, rough = 0.05 }: { paints?: readonly Paint[]; rough?: number } = {},
): void {
  const cuts = rings.slice(1).flatMap(([out, y], k): Ring[] => {
    const [fromOut, fromY] = rings[k];
    const steps = Math.max(1, Math.round(Math.abs(y - fromY) / CUT));
    return Array.from({ length: steps }, (_, step) => {
      const share = (step + 1) / steps;
      return [fromOut + (out - fromOut) * share, fromY + (y - fromY) * share];
    });
  });
  const loops = [rings[0], ...cuts].map(([out, y]) =>
    outline(plan, out).map(
      ([x, z]): Triple => [x + model.stray(rough), y + model.stray(0.6 * rough), z + model.stray(rough)],
    ),
  );
  for (let ring = 1; ring < loops.length; ring++) {
    const [low, high] = [loops[ring - 1], loops[ring]];
    for (const k of low.keys()) {
      const next = (k + 1) % low.length;
      model.face([low[k], low[next], high[next], high[k]], model.pick(paints), 0.95 + model.stray(0.07));
    }
  }
}

/** Its top, cut with a line. */
export function lid(model: SolidModel, { x, z }: Plan, y: number, paints: readonly Paint[] = yew): void {
  const [columns, rows] = [x, z].map((half) => Math.max(1, Math.round(half / CUT)));
  const point = (i: number, j: number): Triple => [-x + (2 * x * i) / columns, y, z - (2 * z * j) / rows];
  for (let i = 0; i < columns; i++)
    for (let j = 0; j < rows; j++)
      model.face([point(i, j), point(i + 1, j), point(i + 1, j + 1), point(i, j + 1)], model.pick(paints));
}

/** A step of a hedge: dark sides under a pale edge that stands out, and a flat top. */
export function step(model: SolidModel, plan: Plan, from: number, to: number, { batter = 0, edge = 0.2 } = {}): void {
  const lip = Math.min(0.5, 0.4 * (to - from));
  const rings: Ring[] = [
    [batter, from],
    [0.35 * batter, from + 0.4 * (to - from - lip)],
    [0, to - lip],
  ];
  clipped(model, plan, rings);
  clipped(
    model,
    plan,
    [
      [-0.2, to - 1.2 * lip],
      [edge, to - 0.8 * lip],
      [edge, to - 0.12],
      [edge - 0.12, to],
    ],
    { paints: box, rough: 0.025 },
  );
  // What hangs over is tied to a white rail.
  const rail = to - 1.2 * lip;
  const board: Ring[] = [
    [0.02, rail - 0.24],
    [0.14, rail - 0.22],
    [0.14, rail],
  ];
  clipped(model, plan, board, { paints: [whitewash], rough: 0 });
  lid(model, { x: plan.x + edge - 0.2, z: plan.z + edge - 0.2 }, to - 0.01, box);
}

const scaled = (place: Matrix4, [x, y, z]: Triple) => place.clone().multiply(new Matrix4().makeScale(x, y, z));

/** A ball, an egg or a body, in rows like feathers. */
export function swelling(
  model: SolidModel,
  place: Matrix4,
  radii: Triple,
  { paints = [yew, box], sides = 12, rows = 7, from = -0.5 } = {},
): void {
  const angles = spread(from * Math.PI, 0.5 * Math.PI, rows + 1);
  model.within(scaled(place, radii), () => {
    for (let row = 0; row < rows; row++) {
      const ring = (angle: number, swell: number) => [swell * Math.cos(angle), Math.sin(angle)];
      const outlineOfRow = [...ring(angles[row], paints.length > 1 ? 1.05 : 1), ...ring(angles[row + 1], 1)];
      if (row > 0 && paints.length > 1) outlineOfRow.unshift(...ring(angles[row], 0.99));
      lathe(model, at(0, 0, 0, (row * Math.PI) / sides), outlineOfRow, model.pick(paints[row % paints.length]), sides);
    }
  });
}

/** Painted ones, looking out and up all round. */
export function rose(model: SolidModel, [x, y, z]: Triple, size: number, paint: Paint, heads = 3): void {
  const half = 0.85 * size;
  for (const turn of around(heads, model.random()))
    model.within(at(x, y, z, turn).multiply(at(0, 0.6 * size, 0.45 * size, 0, -0.7)), () =>
      model.face(
        [
          [-half, -half, 0],
          [half, -half, 0],
          [half, half, 0],
          [-half, half, 0],
        ],
        paint,
        0.95 + model.stray(0.05),
      ),
    );
}

/** One that is looked at. */
export function fullRose(model: SolidModel, place: Triple, size: number, paint: Paint): void {
  rose(model, place, size, paint, 5);
}

/** Red, white, red: whoever planted them counted. */
export function roseRow(model: SolidModel, from: Triple, to: Triple, count: number, size = 0.2): void {
  for (const [k, share] of spread(0, 1, count).entries()) {
    const [x, y, z] = from.map((start, axis) => start + (to[axis] - start) * share);
    rose(model, [x, y, z], size, roses[k % 2]);
  }
}

/** A year or two without shears. */
export function grownOut(model: SolidModel, places: readonly Matrix4[], length = 0.8, count = 5): void {
  for (const place of places)
    for (const turn of around(count, model.random())) {
      const long = length * (0.75 + 0.5 * model.random());
      const half = Math.min(0.24, 0.24 * long);
      model.within(place.clone().multiply(at(0, 0, 0, turn, 0.2 + 0.5 * model.random())), () =>
        model.face(
          [
            [-half, 0, 0],
            [half, 0, 0],
            [half, long, 0],
            [-half, long, 0],
          ],
          model.pick(twigs),
          0.9 + model.stray(0.1),
        ),
      );
    }
}
