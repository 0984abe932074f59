// Fur in tufts of three blades, so that their ends are ragged. A scale's round end is what makes a beast look like a cone.

import { clamp, lerp } from '../../../../src/game/content/shared/numbers';
import type { Brush } from '../kit/body';
import { type Field, gradient, landOn, pullOnto } from '../kit/field';
import { addVertex, emptyShape, type Shape } from '../kit/grids';
import { across, cross, minus, plus, stray, times, unit, type Vec } from '../kit/maths';

const { abs, cos, sin } = Math;

interface Blade {
  path: Vec[];
  outward: Vec[];
  halfWidth: number;
  /** From root to tip: what lies flat must not glitter from afar. */
  contrast: number;
}

/** A part of the trunk and what grows there. */
export interface Growth {
  /** Along the trunk, from and to. */
  z: Vec;
  /** Round it, from the spine at 0 to the belly at π. */
  turn: Vec;
  /** Tufts on one side. */
  count: number;
  reach: number;
  halfWidth: number;
  /** How far the tips stand off. */
  lift: number;
  /** How much more down than back it lies. */
  fall?: number;
}

const RIDGE = 0.3; // its height as a share of the half width
const LONG = 0.035;

function blade(skin: Field, root: Vec, way: Vec, reach: number, halfWidth: number, lift: number): Blade {
  const result: Blade = {
    path: [],
    outward: [],
    halfWidth,
    contrast: clamp(lift / LONG, 0.3, 1),
  };
  let foot = root;
  for (const along of [0, 0.5, 1]) {
    foot = pullOnto(skin, foot);
    const normal = gradient(skin, foot, 0.03);
    result.path.push(plus(foot, times(normal, lift * along * along + (along === 0.5 ? 0.005 : -0.002))));
    result.outward.push(normal);
    foot = plus(foot, times(unit(across(way, normal)), reach / 2));
  }
  return result;
}

/** Spread evenly over each part, though in no rows. `middle` is the height of the trunk's axis. */
export function tufts(skin: Field, middle: number, growths: readonly Growth[]): Blade[] {
  return growths.flatMap(({ z, turn, count, reach, halfWidth, lift, fall = 0.35 }) =>
    Array.from({ length: count }, (_, i) => {
      const angle = lerp(turn[0], turn[1], (0.31 + i * 0.5698) % 1);
      const from = [0, middle, lerp(z[0], z[1], (0.17 + i * 0.7549) % 1)];
      const root = landOn(skin, from, unit([sin(angle) + 0.02, cos(angle), 0]), 0.9);
      const normal = gradient(skin, root, 0.03);
      const way = unit(across([0.12, -fall * sin(angle), -1 + 0.4 * fall], normal));
      const side = cross(normal, way);
      const size = 1 + 0.2 * stray(i);
      return [-1, 0, 1].map((k) => {
        const length = reach * size * (k ? 0.72 + 0.1 * stray(3 * i + k) : 1);
        const apart = plus(root, times(side, k * halfWidth * 1.25));
        return blade(skin, apart, plus(way, times(side, 0.2 * k)), length, halfWidth * size, lift * (k ? 0.7 : 1));
      });
    }).flat(),
  );
}

/** Both sides. A blade has a ridge and runs to a point; it lies too close for its underside to show. */
export function pelt(blades: readonly Blade[]): Shape {
  const shape = emptyShape();
  const root: Vec[] = [];
  for (const { path, outward, halfWidth, contrast } of blades) {
    for (const k of abs(path[0][0]) > 0.012 ? [1, -1] : [1]) {
      const onSide = ([x, y, z]: Vec) => [x * k, y, z];
      const put = (place: Vec, normal: Vec, along: number, up: number) => {
        root.push(onSide(path[0]));
        return addVertex(shape, onSide(place), onSide(unit(normal)), 0.5 + (along - 0.5) * contrast, up * contrast);
      };
      const rings = [0, 1].map((ring) => {
        const ahead = unit(minus(path[ring + 1], path[ring]));
        const up = unit(across(outward[ring], ahead));
        const side = cross(ahead, up);
        const half = halfWidth * (ring ? 1 : 0.7);
        return [-1, 0, 1].map((u) =>
          put(
            plus(path[ring], plus(times(side, u * half), times(up, u ? -0.3 * RIDGE * half : RIDGE * half))),
            plus(up, times(side, 0.35 * contrast * u)),
            ring / 2,
            u ? 0 : 1,
          ),
        );
      });
      const tip = put(path[2], outward[2], 1, 0.5);
      const face = (a: number, b: number, c: number) => {
        shape.idx.push(...(k > 0 ? [a, b, c] : [a, c, b]));
      };
      for (const u of [0, 1]) {
        face(rings[0][u], rings[0][u + 1], rings[1][u]);
        face(rings[0][u + 1], rings[1][u + 1], rings[1][u]);
        face(rings[1][u], rings[1][u + 1], tip);
      }
    }
  }
  return { ...shape, root };
}

/** Near that of the skin beneath, so that the coat is one thing and only its ends catch the light. */
export const furShade: Brush = ({ y, normal, open, along, up }) =>
  0.2 + 0.42 * open + 0.08 * normal[1] + 0.07 * y + 0.16 * along + 0.04 * up;
