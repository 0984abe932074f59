// Distance fields: flesh as balls and limbs that melt together, so that it has no seams.

import { clamp, clamp01, lerp } from '../../../../src/game/content/shared/numbers';
import type { Vec } from './maths';

/** Metres to the skin, negative inside. It may underestimate, but never by much overestimate. */
export type Field = (x: number, y: number, z: number) => number;
export type Step = (d: number, x: number, y: number, z: number) => number;

const { abs, max, min, sqrt } = Math;

/** The nearer of two distances, melted together over a width k. */
const softMin = (a: number, b: number, k: number) => {
  const h = max(k - abs(a - b), 0) / k;
  return min(a, b) - h * h * k * 0.25;
};
export const softMax = (a: number, b: number, k: number) => -softMin(-a, -b, k);

export function ball([cx, cy, cz]: Vec, radii: Vec | number): Field {
  const [ix, iy, iz] = (typeof radii === 'number' ? [radii, radii, radii] : radii).map((r) => 1 / r);
  return (px, py, pz) => {
    const x = (px - cx) * ix;
    const y = (py - cy) * iy;
    const z = (pz - cz) * iz;
    const a = sqrt(x * x + y * y + z * z);
    const b = sqrt(x * x * ix * ix + y * y * iy * iy + z * z * iz * iz);
    return b < 1e-9 ? -1 / max(ix, iy, iz) : (a * (a - 1)) / b;
  };
}

/** A limb from a (radius ra) to b (radius rb). */
export function limb([ax, ay, az]: Vec, b: Vec, ra: number, rb = ra): Field {
  const [ux, uy, uz] = [b[0] - ax, b[1] - ay, b[2] - az];
  const inverse = 1 / (ux * ux + uy * uy + uz * uz + 1e-12);
  return (x, y, z) => {
    const px = x - ax;
    const py = y - ay;
    const pz = z - az;
    const t = clamp01((px * ux + py * uy + pz * uz) * inverse);
    const dx = px - ux * t;
    const dy = py - uy * t;
    const dz = pz - uz * t;
    return sqrt(dx * dx + dy * dy + dz * dz) - ra - (rb - ra) * t;
  };
}

/** A box of half sizes h with edges rounded by r. */
export function block([cx, cy, cz]: Vec, [hx, hy, hz]: Vec, r: number): Field {
  return (px, py, pz) => {
    const x = abs(px - cx) - hx + r;
    const y = abs(py - cy) - hy + r;
    const z = abs(pz - cz) - hz + r;
    return sqrt(max(x, 0) ** 2 + max(y, 0) ** 2 + max(z, 0) ** 2) + min(max(x, y, z), 0) - r;
  };
}

/** A body grown step by step: form(ball(...), grow(0.03, limb(...)), carve(0.01, ball(...))). */
export function form(first: Field, ...steps: Step[]): Field {
  return (x, y, z) => {
    let d = first(x, y, z);
    for (let i = 0; i < steps.length; i++) d = steps[i](d, x, y, z);
    return d;
  };
}
export const grow =
  (join: number, field: Field): Step =>
  (d, x, y, z) =>
    softMin(d, field(x, y, z), join);
export const carve =
  (join: number, field: Field): Step =>
  (d, x, y, z) =>
    softMax(d, -field(x, y, z), join);
/** Keeps what lies inside `field`. */
export const keep =
  (join: number, field: Field): Step =>
  (d, x, y, z) =>
    softMax(d, field(x, y, z), join);
export const keepHeights =
  (low: number, high: number, join = 0.006): Step =>
  (d, _x, y) =>
    softMax(d, max(low - y, y - high), join);

/** All melted together over the same width. */
export const melt = (join: number, first: Field, ...rest: Field[]) =>
  form(first, ...rest.map((field) => grow(join, field)));

/** Limbs from point to point, each [x, y, z, radius]. */
export function chain(...points: Vec[]): Field {
  const [first, ...rest] = points.slice(1).map((to, i) => limb(points[i], to, points[i][3], to[3]));
  return melt(0.008, first, ...rest);
}

/** Both halves at once: describe the side x > 0. */
export const mirrored =
  (field: Field): Field =>
  (x, y, z) =>
    field(abs(x), y, z);
export const thicker =
  (field: Field, by: number): Field =>
  (x, y, z) =>
    field(x, y, z) - by;

/** Unit normal from four samples at distance e. */
export function gradient(field: Field, [x, y, z]: Vec, e: number): number[] {
  const a = field(x + e, y - e, z - e);
  const b = field(x - e, y - e, z + e);
  const c = field(x - e, y + e, z - e);
  const d = field(x + e, y + e, z + e);
  const [gx, gy, gz] = [a - b - c + d, c + d - a - b, b + d - a - c];
  const size = sqrt(gx * gx + gy * gy + gz * gz);
  return size ? [gx / size, gy / size, gz / size] : [0, 1, 0];
}

const fieldAt = (field: Field, p: Vec) => field(p[0], p[1], p[2]);

/** The point of the skin that is met on the way back from `origin` + direction x far. */
export function landOn(field: Field, origin: Vec, direction: Vec, far: number): number[] {
  const at = (t: number) => origin.map((v, i) => v + direction[i] * t);
  let t = far;
  for (let i = 0; i < 60 && t > 0; i++) {
    const d = fieldAt(field, at(t));
    if (d < 5e-5) break;
    t -= d * 0.8;
  }
  return at(t);
}

/** Pulls a point onto the skin, whichever side it is on, by at most `reach` a round. */
export function pullOnto(field: Field, point: Vec, rounds = 12, e = 0.01, reach = 1): number[] {
  let p = [...point];
  for (let i = 0; i < rounds; i++) {
    const d = clamp(fieldAt(field, p), -reach, reach);
    if (abs(d) < 5e-5) break;
    const g = gradient(field, p, e);
    p = p.map((v, j) => v - g[j] * d * 0.95);
  }
  return p;
}

/** A flattened, tapering tube along a lock, as a field: ears, fins. */
export function tubeField({
  path,
  outward,
  halfWidth,
  flat,
}: {
  path: Vec[];
  outward: Vec[];
  halfWidth: Vec;
  flat: number;
}): Field {
  return (x, y, z) => {
    let best = 1e9;
    for (let i = 0; i < path.length - 1; i++) {
      const [a, b, n] = [path[i], path[i + 1], outward[i]];
      const [ux, uy, uz] = [b[0] - a[0], b[1] - a[1], b[2] - a[2]];
      const t = clamp01(((x - a[0]) * ux + (y - a[1]) * uy + (z - a[2]) * uz) / (ux * ux + uy * uy + uz * uz + 1e-12));
      const [dx, dy, dz] = [x - a[0] - ux * t, y - a[1] - uy * t, z - a[2] - uz * t];
      const squeeze = (dx * n[0] + dy * n[1] + dz * n[2]) * (1 / flat - 1);
      const far = sqrt((dx + n[0] * squeeze) ** 2 + (dy + n[1] * squeeze) ** 2 + (dz + n[2] * squeeze) ** 2);
      best = min(best, (far - lerp(halfWidth[i], halfWidth[i + 1], t)) * 0.6);
    }
    return best;
  };
}
