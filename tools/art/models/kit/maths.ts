// Numbers, vectors [x, y, z] and turns (quaternions [x, y, z, w]).
import { clamp, clamp01, lerp } from '../../../../src/game/content/shared/numbers';

export type Vec = readonly number[];
export type Quat = readonly number[];

/** A bump of height 1 at `middle`, gone after about two widths. */
export const bump = (x: number, middle: number, width: number) => Math.exp(-(((x - middle) / width) ** 2));

export const plus = (a: Vec, b: Vec) => a.map((v, i) => v + b[i]);
export const minus = (a: Vec, b: Vec) => a.map((v, i) => v - b[i]);
export const times = (a: Vec, s: number) => a.map((v) => v * s);
export const between = (a: Vec, b: Vec, t: number) => a.map((v, i) => lerp(v, b[i], t));
export const dot = (a: Vec, b: Vec) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const cross = (a: Vec, b: Vec) => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
export const length = (a: Vec) => Math.sqrt(a.reduce((sum, v) => sum + v * v, 0));
export const unit = (a: Vec) => times(a, 1 / (length(a) || 1));
/** The part of `a` that stands square on the unit vector `axis`. */
export const across = (a: Vec, axis: Vec) => minus(a, times(axis, dot(a, axis)));

export const REST: Quat = [0, 0, 0, 1];
export const turnBy = (a: Quat, b: Quat) => [
  a[3] * b[0] + a[0] * b[3] + a[1] * b[2] - a[2] * b[1],
  a[3] * b[1] - a[0] * b[2] + a[1] * b[3] + a[2] * b[0],
  a[3] * b[2] + a[0] * b[1] - a[1] * b[0] + a[2] * b[3],
  a[3] * b[3] - a[0] * b[0] - a[1] * b[1] - a[2] * b[2],
];
export const undo = (q: Quat) => [-q[0], -q[1], -q[2], q[3]];
export const rotate = (q: Quat, v: Vec) => turnBy(turnBy(q, [...v, 0]), undo(q)).slice(0, 3);

/** Degrees. Bend about x (forward; a hanging limb swings back), turn about y (left), lean about z (to the right). */
export function turn(bend = 0, left = 0, lean = 0): Quat {
  const about = (axis: number, degrees: number) => {
    const half = (degrees * Math.PI) / 360;
    const q = [0, 0, 0, Math.cos(half)];
    q[axis] = Math.sin(half);
    return q;
  };
  return turnBy(about(1, left), turnBy(about(0, bend), about(2, lean)));
}

/** The turn that carries the frame (along, side) over to (along2, side2). */
export function turnBetween(along: Vec, side: Vec, along2: Vec, side2: Vec): Quat {
  const frame = (u: Vec, s: Vec) => {
    const t = unit(across(s, u));
    return [u, t, cross(u, t)];
  };
  const from = frame(along, side);
  const to = frame(along2, side2);
  const m = (i: number, j: number) => from[0][j] * to[0][i] + from[1][j] * to[1][i] + from[2][j] * to[2][i];
  const trace = m(0, 0) + m(1, 1) + m(2, 2);
  if (trace > 0) {
    const r = Math.sqrt(1 + trace) * 2;
    return [(m(2, 1) - m(1, 2)) / r, (m(0, 2) - m(2, 0)) / r, (m(1, 0) - m(0, 1)) / r, r / 4];
  }
  const i = m(0, 0) > m(1, 1) ? (m(0, 0) > m(2, 2) ? 0 : 2) : m(1, 1) > m(2, 2) ? 1 : 2;
  const [j, k] = [(i + 1) % 3, (i + 2) % 3];
  const r = Math.sqrt(1 + m(i, i) - m(j, j) - m(k, k)) * 2;
  const q = [0, 0, 0, (m(k, j) - m(j, k)) / r];
  q[i] = r / 4;
  q[j] = (m(j, i) + m(i, j)) / r;
  q[k] = (m(k, i) + m(i, k)) / r;
  return q;
}

/** A smooth curve through keys [[time, value], ...]; it rests at its ends and wherever the keys turn round. */
export const curve =
  (...keys: Vec[]) =>
  (t: number) => {
    let i = 0;
    while (i < keys.length - 2 && t > keys[i + 1][0]) i++;
    const [[t0, a], [t1, b]] = [keys[i], keys[i + 1]];
    const slope = (j: number) => {
      if (j <= 0 || j >= keys.length - 1) return 0;
      const [before, here, after] = [keys[j - 1], keys[j], keys[j + 1]];
      return (after[1] - here[1]) * (here[1] - before[1]) <= 0 ? 0 : (after[1] - before[1]) / (after[0] - before[0]);
    };
    const span = t1 - t0;
    const u = clamp01((t - t0) / span);
    const [u2, u3] = [u * u, u * u * u];
    return (
      (2 * u3 - 3 * u2 + 1) * a +
      (u3 - 2 * u2 + u) * span * slope(i) +
      (3 * u2 - 2 * u3) * b +
      (u3 - u2) * span * slope(i + 1)
    );
  };

/** The point at `t` (0 to 1) of a smooth path through `points`, of any number of coordinates. */
export function along(points: readonly Vec[], t: number): number[] {
  const last = points.length - 1;
  const k = Math.min(last - 1, Math.floor(t * last));
  const u = t * last - k;
  const [a, b, c, d] = [k - 1, k, k + 1, k + 2].map((j) => points[clamp(j, 0, last)]);
  return b.map(
    (v, j) =>
      v + 0.5 * u * (c[j] - a[j] + u * (2 * a[j] - 5 * v + 4 * c[j] - d[j] + u * (3 * v - a[j] - 3 * c[j] + d[j]))),
  );
}

/** `count` things, each made from its number. */
export const several = <Thing>(count: number, make: (i: number) => Thing): Thing[] =>
  Array.from({ length: count }, (_, i) => make(i));

/** Left and right: describe one side with `k`, which is 1 on the left and -1 on the right. */
export const eitherSide = <Thing>(make: (k: number) => Thing | Thing[]): Thing[] => [1, -1].flatMap(make);

/** Between -1 and 1, without a pattern that the eye finds: keeps repeated things from being alike. */
export const stray = (i: number) => Math.sin(i * 12.9898 + Math.sin(i * 4.1414) * 3.7);
