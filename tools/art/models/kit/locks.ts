// Hair, fur, feathers, leaves: flat tapering locks with a ridge. As fields they turn into pebbles; lofted, their tips stay crisp.
import { type Field, gradient, pullOnto } from './field';
import { addVertex, emptyShape, type Shape } from './grids';
import { across, along, cross, minus, plus, several, times, unit, type Vec } from './maths';

export interface Lock {
  path: Vec[];
  halfWidth: number[];
  outward: Vec[];
  /** Thickness as a share of the half width. */
  flat: number;
}

const { PI, abs, max, min, round, sin } = Math;

/** A smooth path through `points`; `outward` gives the direction away from the body. */
export function lock(points: Vec[], halfWidths: Vec, outward: (point: Vec) => Vec, flat: number, pieces: number): Lock {
  const path = several(pieces + 1, (i) => along(points, i / pieces));
  const widths = halfWidths.map((width) => [width]);
  const halfWidth = path.map((_, i) => max(0.0005, along(widths, i / pieces)[0]));
  return { path, halfWidth, outward: path.map((point) => unit(outward(point))), flat };
}

/** Fur: starts on the skin at `root`, walks `reach` metres along `direction` over it and lifts its tip. */
export function tuft(skin: Field, root: Vec, direction: Vec, reach: number, halfWidth: number, lift: number): Lock {
  const profile = [0.7, 1, 0.72, 0.04];
  const result: Lock = { path: [], halfWidth: times(profile, halfWidth), outward: [], flat: 0.38 };
  let foot = root;
  for (let i = 0; i < profile.length; i++) {
    foot = pullOnto(skin, foot);
    const normal = gradient(skin, foot, 0.02);
    const t = i / (profile.length - 1);
    const height = lift * t * t + halfWidth * result.flat * (0.1 + 0.5 * sin(PI * min(1, t * 1.4))) - 0.004;
    result.path.push(plus(foot, times(normal, height)));
    result.outward.push(normal);
    foot = plus(foot, times(unit(across(direction, normal)), reach / (profile.length - 1)));
  }
  return result;
}

// Cross sections from edge to edge: [sideways, up, normal sideways, normal up]. Fur lies too close for its underside to show.
export const FUR = [
  [-1, 0, -0.8, 1.4],
  [0, 1, 0, 1],
  [1, 0, 0.8, 1.4],
];
export const HAIR = [
  [-1, 0, -0.95, 0.45],
  [-0.42, 0.9, -0.35, 1],
  [0.42, 0.9, 0.35, 1],
  [1, 0, 0.95, 0.45],
  [0, -0.1, 0, -1],
];

/** Metres. A lock that ends narrower than this ends in a point. */
const POINT = 0.003;

/** `along` runs 0 to 1 from root to tip, `up` is 1 on the ridge and 0 on the edges. */
export function strands(locks: Lock[], section: Vec[], { mirror = false } = {}): Shape {
  const shape = emptyShape();
  const root: Vec[] = [];
  const n = section.length;
  for (const { path, halfWidth, outward, flat } of locks) {
    for (const k of mirror && abs(path[0][0]) > 0.012 ? [1, -1] : [1]) {
      const onSide = ([x, y, z]: Vec) => [x * k, y, z];
      const last = path.length - 1;
      const isPointed = halfWidth[last] < min(POINT, halfWidth[last - 1] / 2);
      path.forEach((p, i) => {
        const ahead = unit(minus(path[min(last, i + 1)], path[max(0, i - 1)]));
        const up = unit(across(outward[i], ahead));
        const side = cross(ahead, up);
        const ring = shape.pos.length;
        const add = (place: Vec, normal: Vec, y: number) => {
          root.push(onSide(path[0]));
          return addVertex(shape, onSide(place), onSide(unit(normal)), i / last, y);
        };
        if (isPointed && i === last) {
          const tip = add(p, up, 1);
          for (let q = 0; q < n; q++) {
            const [a, b] = [ring - n + q, ring - n + ((q + 1) % n)];
            shape.idx.push(...(k > 0 ? [a, b, tip] : [a, tip, b]));
          }
          return;
        }
        section.forEach(([x, y, nx, ny], q) => {
          const place = plus(p, plus(times(side, x * halfWidth[i]), times(up, y * flat * halfWidth[i])));
          add(place, plus(times(up, ny), times(side, nx)), y);
          const [a, b] = [ring - n + q, ring - n + ((q + 1) % n)];
          if (i) shape.idx.push(...(k > 0 ? [a, b, a + n, b, b + n, a + n] : [a, a + n, b, b, a + n, b + n]));
        });
      });
    }
  }
  return { ...shape, root };
}

/** Half widths along a lock: thin at the root, full, then a point. */
export const taper = (width: number, count: number, profile: Vec) =>
  several(count, (i) => width * profile[round((i / (count - 1)) * (profile.length - 1))]);
