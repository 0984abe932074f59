// Things that are no fields: hanging cloth, patches drawn on a face, blades, horns, anything turned on a lathe.

import { lerp } from '../../../../src/game/content/shared/numbers';
import { type Field, gradient, landOn } from './field';
import {
  across,
  along,
  cross,
  dot,
  length,
  minus,
  plus,
  type Quat,
  REST,
  rotate,
  several,
  times,
  unit,
  type Vec,
} from './maths';

/** `along` and `up` are numbers for the painter, one a vertex; `root` is where a lock grows from. */
export interface Shape {
  pos: Vec[];
  nor: Vec[];
  idx: number[];
  along: number[];
  up: number[];
  root?: Vec[];
}

const { PI, cos, sin } = Math;

export const emptyShape = (): Shape => ({ pos: [], nor: [], idx: [], along: [], up: [] });

export function addVertex(shape: Shape, place: Vec, normal: Vec, alongValue = 0, up = 0): number {
  shape.nor.push(normal);
  shape.along.push(alongValue);
  shape.up.push(up);
  return shape.pos.push(place) - 1;
}

export function joinShapes(...shapes: Shape[]): Shape {
  const all = emptyShape();
  for (const shape of shapes) {
    const first = all.pos.length;
    for (const [i, place] of shape.pos.entries()) addVertex(all, place, shape.nor[i], shape.along[i], shape.up[i]);
    for (const i of shape.idx) all.idx.push(i + first);
  }
  return all;
}

/** Scaled, then turned, then moved. */
export function placed(shape: Shape, at: Vec, by: Quat = REST, size: Vec | number = 1): Shape {
  const scale = typeof size === 'number' ? [size, size, size] : size;
  const place = (p: Vec) =>
    plus(
      at,
      rotate(
        by,
        p.map((v, i) => v * scale[i]),
      ),
    );
  const nor = shape.nor.map((n) => rotate(by, unit(n.map((v, i) => v / scale[i]))));
  const idx = scale[0] * scale[1] * scale[2] < 0 ? shape.idx.toReversed() : shape.idx;
  return { ...shape, pos: shape.pos.map(place), nor, idx, root: shape.root?.map(place) };
}

export const mirroredShape = (shape: Shape) => placed(shape, [0, 0, 0], REST, [-1, 1, 1]);

/** Cosine of an angle that nobody sees between two flat faces. */
const ONE_PLANE = 0.9998;
/** Cosine. A hub whose sides fall away more steeply is the point of a horn, and each side keeps its own light up to it. */
const BLUNT = 0.5;

/**
 * Turns a closed shape's triangles outward, whichever way they were written, and shades it smooth or flat. The points from
 * `hubs` on close its ends.
 */
function finished(points: Vec[], corners: number[], alongValues: number[], hubs: number, flat: boolean): Shape {
  const middle = times(points.reduce(plus), 1 / points.length);
  const faces = several(corners.length / 3, (i) => {
    const ids = corners.slice(i * 3, i * 3 + 3);
    const [a, b, c] = ids.map((id) => points[id]);
    return { ids, facing: cross(minus(b, a), minus(c, a)), from: minus(a, middle) };
  }).filter(({ facing }) => dot(facing, facing) > 1e-16);
  const outward = faces.reduce((volume, { facing, from }) => volume + dot(facing, from), 0) < 0 ? -1 : 1;
  const sums: Vec[] = points.map(() => [0, 1e-12, 0]);
  for (const { ids, facing } of faces) for (const id of ids) sums[id] = plus(sums[id], times(facing, outward));
  const round = sums.map(unit);

  const shape = emptyShape();
  const known: number[][] = points.map(() => []);
  const cornerAt = (id: number, ofFace: Vec) => {
    const isRound = !flat && (id < hubs || dot(round[id], ofFace) > BLUNT);
    const normal = isRound ? round[id] : ofFace;
    const alike = known[id].find((corner) => dot(shape.nor[corner], normal) > ONE_PLANE);
    if (alike !== undefined) return alike;
    const corner = addVertex(shape, points[id], normal, alongValues[id]);
    known[id].push(corner);
    return corner;
  };
  for (const { ids, facing } of faces) {
    const normal = unit(times(facing, outward));
    for (const id of outward > 0 ? ids : ids.toReversed()) shape.idx.push(cornerAt(id, normal));
  }
  return shape;
}

/** Metres. A taper that ends in a smaller ring than this ends in a point. */
const POINT = 0.0013;

const middleOf = (ring: Vec[]) => times(ring.reduce(plus), 1 / ring.length);

function isPoint(ring: Vec[], before: Vec[]): boolean {
  const [radius, wider] = [ring, before].map((one) => {
    const middle = middleOf(one);
    return Math.max(...one.map((corner) => length(minus(corner, middle))));
  });
  return radius < Math.max(0.05 * wider, Math.min(POINT, 0.5 * wider));
}

/** A skin over rings of equal count. Its ends are closed, or, for a `loop`, joined to each other. */
export function loft(rings: Vec[][], { flat = false, loop = false } = {}): Shape {
  const n = rings[0].length;
  const last = rings.length - 1;
  const from = !loop && isPoint(rings[0], rings[1]) ? 1 : 0;
  const to = !loop && isPoint(rings[last], rings[last - 1]) ? last - 1 : last;
  const points = rings.slice(from, to + 1).flat();
  const alongValues = points.map((_, i) => (from + Math.floor(i / n)) / last);
  const corners: number[] = [];
  const count = points.length;
  for (let i = 0; i < count - (loop ? 0 : n); i++) {
    const next = i - (i % n) + ((i + 1) % n);
    corners.push(i, next, (next + n) % count, i, (next + n) % count, (i + n) % count);
  }
  for (const end of loop ? [] : [0, last]) {
    const hub = points.push(middleOf(rings[end])) - 1;
    const first = end ? count - n : 0;
    alongValues.push(end ? 1 : 0);
    for (let j = 0; j < n; j++) {
      const next = (j + 1) % n;
      corners.push(hub, first + (end ? j : next), first + (end ? next : j));
    }
  }
  return finished(points, corners, alongValues, count, flat);
}

/** A smooth tube through points [x, y, z, radius]: horns, staves, bones, braids. */
export function tube(points: Vec[], sides = 6, pieces = points.length > 2 ? (points.length - 1) * 2 : 1): Shape {
  const path = several(pieces + 1, (i) => along(points, i / pieces));
  let side: Vec = [0.91, 0.13, 0.39];
  const rings = path.map((p, i) => {
    const ahead = unit(minus(path[Math.min(pieces, i + 1)], path[Math.max(0, i - 1)]).slice(0, 3));
    side = unit(across(side, ahead));
    const up = cross(ahead, side);
    const radius = Math.max(0.0008, p[3]);
    return several(sides, (j) =>
      side.map((v, k) => p[k] + radius * (v * cos((2 * PI * j) / sides) + up[k] * sin((2 * PI * j) / sides))),
    );
  });
  return loft(rings);
}

/** Turned about the y axis from a profile of [radius, y]. */
export function lathe(profile: Vec[], sides = 10, options: { flat?: boolean; loop?: boolean } = {}): Shape {
  const ring = ([radius, y]: Vec) =>
    several(sides, (j) => [radius * sin((2 * PI * j) / sides), y, radius * cos((2 * PI * j) / sides)]);
  return loft(profile.map(ring), options);
}

/** A band about the y axis, `half` high each way: belts, cuffs, rims. */
export function hoop(radius: number, half: number, thickness: number, sides = 12): Shape {
  const edge = radius + thickness * 0.75;
  return lathe(
    [
      [radius - thickness, -half],
      [edge, -half],
      [radius + thickness, 0],
      [edge, half],
      [radius - thickness, half],
    ],
    sides,
    { loop: true },
  );
}

export function bead(at: Vec, radii: Vec | number, sides = 7): Shape {
  const rows = Math.ceil(sides / 2);
  const profile = several(rows + 2, (i) => [sin((PI * i) / (rows + 1)) + 1e-4, -cos((PI * i) / (rows + 1))]);
  return placed(lathe(profile, sides), at, REST, radii);
}

/** Metres. Edges that are cut finer look sharp all the same. */
const FINEST_CUT = 0.002;

/** A box of half sizes with cut edges. */
export function brick(at: Vec, [x, y, z]: Vec, cut = Math.min(x, y, z) * 0.3): Shape {
  if (cut < FINEST_CUT) {
    const square = (height: number) => [x, -x].flatMap((u) => [z, -z].map((v) => [u, height, u > 0 ? v : -v]));
    return placed(loft([square(-y), square(y)], { flat: true }), at);
  }
  const ring = (height: number, inset: number) => {
    const [a, b] = [x - inset, z - inset];
    return [
      [a, b - cut],
      [a - cut, b],
      [cut - a, b],
      [-a, b - cut],
      [-a, cut - b],
      [cut - a, -b],
      [a - cut, -b],
      [a, cut - b],
    ].map(([u, v]) => [u, height, v]);
  };
  return placed(loft([ring(-y, cut), ring(cut - y, 0), ring(y - cut, 0), ring(y, cut)], { flat: true }), at);
}

/** A flat thing with a sharp rim, `half` thick each way along x, from an outline of [z, y]: axe heads, leaves, stars. */
export function plate(outline: Vec[], half: number, inset = 0.7): Shape {
  const middle = times(outline.reduce(plus), 1 / outline.length);
  const ring = (x: number, share: number) =>
    outline.map(([z, y]) => [x, lerp(middle[1], y, share), lerp(middle[0], z, share)]);
  return loft([ring(-half, inset), ring(0, 1), ring(half, inset)], { flat: true });
}

export const starOutline = (points: number, outer: number, inner: number) =>
  several(points * 2, (i) => times([sin((PI * i) / points), cos((PI * i) / points)], i % 2 ? inner : outer));

/**
 * Cloth of a thickness on a grid, closed at its borders; it bends like cloth and its hem stays crisp.
 * `point(u, v)`, v downward, must bear u and v a little outside 0 to 1. `up` tells its two sides apart.
 */
export function drape(
  point: (u: number, v: number) => Vec,
  [u0, u1]: Vec,
  [v0, v1]: Vec,
  columns: number,
  rows: number,
  thickness: number,
  closed = false,
): Shape {
  const shape = emptyShape();
  const row = rows + 1;
  const inside = (columns + 1) * row;
  const e = 0.01;
  for (const side of [1, -1]) {
    for (let i = 0; i < inside; i++) {
      const u = lerp(u0, u1, Math.floor(i / row) / columns);
      const v = lerp(v0, v1, (i % row) / rows);
      const normal = times(
        unit(cross(minus(point(u + e, v), point(u - e, v)), minus(point(u, v + e), point(u, v - e)))),
        side,
      );
      addVertex(shape, plus(point(u, v), times(normal, thickness / 2)), normal, v, side);
    }
  }
  const quad = (a: number, b: number, c: number, d: number) => shape.idx.push(a, b, c, a, c, d);
  for (let i = 0; i < columns; i++) {
    const [a, b] = [i * row, (i + 1) * row];
    for (let j = 0; j < rows; j++) {
      quad(a + j, b + j, b + j + 1, a + j + 1);
      quad(inside + a + j, inside + a + j + 1, inside + b + j + 1, inside + b + j);
    }
    quad(a + rows, b + rows, inside + b + rows, inside + a + rows);
  }
  for (let j = 0; j < rows && !closed; j++) {
    const end = columns * row + j;
    quad(j, j + 1, inside + j + 1, inside + j);
    quad(end, inside + end, inside + end + 1, end + 1);
  }
  return shape;
}

type Curve = (x: number) => number;

/** The area between the curves top(x) and bottom(x), thrown along -z onto the skin and lifted: eyes, brows, lips. */
export function patch(
  skin: Field,
  [x0, x1]: Vec,
  top: Curve,
  bottom: Curve,
  columns: number,
  rows: number,
  lift: number,
  from = 0.3,
): Shape {
  const shape = emptyShape();
  for (let i = 0; i <= columns; i++) {
    for (let j = 0; j <= rows; j++) {
      const x = lerp(x0, x1, i / columns);
      const place = landOn(skin, [x, lerp(top(x), bottom(x), j / rows), from - 0.4], [0, 0, 1], 0.4);
      const n = gradient(skin, place, 0.004);
      const a = addVertex(shape, plus(place, [(n[0] * lift) / 2, (n[1] * lift) / 2, lift]), n);
      const [b, c, d] = [a - 1, a - rows - 1, a - rows - 2];
      if (i && j) shape.idx.push(...(x1 > x0 ? [d, c, a, d, a, b] : [d, a, c, d, b, a]));
    }
  }
  return shape;
}
