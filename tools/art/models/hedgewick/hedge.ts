// Clipped hedge, of which Hedgewick is made: flat faces, soft corners, and a pale edge where it has grown since.

import { Matrix4 } from 'three';
import { at, between, type Triple } from '../solid/faces';
import { tussock } from '../solid/growth';
import { lathe } from '../solid/lathe';
import type { Paint } from '../solid/paints';
import { type SolidModel, spread } from '../solid/solidModel';
import { box, roses, shoots, whitewash, yew } from './paints';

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

const size = ([a, b, , d]: Triple[]) =>
  Math.hypot(b[0] - a[0], b[2] - a[2]) * Math.hypot(d[0] - a[0], d[1] - a[1], d[2] - a[2]);

/** Shears leave no smooth skin: here and there a leaf stands off, tip up. */
function leaf(model: SolidModel, [a, b, c, d]: Triple[], paint: Paint): void {
  const [across, up] = [model.random(), 0.85 * model.random()];
  const point = between(between(a, b, across), between(d, c, across), up);
  const width = Math.hypot(b[0] - a[0], b[2] - a[2]) || 1;
  const [x, z] = [(b[0] - a[0]) / width, (b[2] - a[2]) / width];
  const [half, long, lean] = [0.1 + model.stray(0.03), 0.34 + model.stray(0.08), model.stray(0.12)];
  const at = (side: number, y: number, off: number): Triple => [
    point[0] + x * side - z * off,
    point[1] + y,
    point[2] + z * side + x * off,
  ];
  model.face([at(-half, 0, 0.03), at(half, 0.1, 0.05), at(lean, long, 0.1)], paint, 0.95 + model.stray(0.1));
}

/** A hedge that stands on `plan`, as rings from its foot to its top. */
export function clipped(
  model: SolidModel,
  plan: Plan,
  rings: readonly Ring[],
  { paints = yew, rough = 0.05, leaves = 1.7 }: { paints?: readonly Paint[]; rough?: number; leaves?: number } = {},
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
      const face = [low[k], low[next], high[next], high[k]];
      model.face(face, model.pick(paints), 0.95 + model.stray(0.07));
      for (let sprig = 0; sprig < leaves * size(face); sprig++) leaf(model, face, paints === yew ? box[0] : shoots[0]);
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
    { paints: box, rough: 0.025, leaves: 0.8 },
  );
  // What hangs over is tied to a white rail.
  const rail = to - 1.2 * lip;
  const board: Ring[] = [
    [0.02, rail - 0.24],
    [0.14, rail - 0.22],
    [0.14, rail],
  ];
  clipped(model, plan, board, { paints: [whitewash], rough: 0, leaves: 0 });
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

/** In a row, nobody sees more of a rose than a red point. */
export function rose(model: SolidModel, [x, y, z]: Triple, size: number, paint: Paint): void {
  lathe(model, at(x, y, z, model.stray(1)), [size, 0.2 * size, 0, 1.3 * size], paint, 4);
}

/** One that is looked at. */
export function fullRose(model: SolidModel, [x, y, z]: Triple, size: number, paint: Paint): void {
  lathe(
    model,
    at(x, y, z, model.stray(1)),
    [0.5 * size, 0, size, 0.75 * size, 0.45 * size, 1.15 * size, 0, size],
    paint,
    5,
  );
}

/** Red, white, red: whoever planted them counted. */
export function roseRow(model: SolidModel, from: Triple, to: Triple, count: number, size = 0.2): void {
  for (const [k, share] of spread(0, 1, count).entries()) {
    const [x, y, z] = from.map((start, axis) => start + (to[axis] - start) * share);
    rose(model, [x, y, z], size, roses[k % 2]);
  }
}

/** A year or two without shears. */
export function grownOut(model: SolidModel, places: readonly Matrix4[], length = 0.8, blades = 5): void {
  for (const [k, place] of places.entries())
    tussock(model, place, length * (0.8 + 0.4 * model.random()), shoots[k % 2], blades);
}
