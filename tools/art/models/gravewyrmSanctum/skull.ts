// The head, wedged over the way further in. It looks to +z, the gate's front at z = 0 and its floor at y = 0.

import { clamp01, lerp } from '../../../../src/game/content/shared/numbers';
import { ball, block, carve, type Field, form, grow, keep, limb, mirrored, softMax } from '../kit/field';
import { type Shape, tube } from '../kit/grids';
import type { Vec } from '../kit/maths';
import { bent } from './bones';

/** A wedge with flat flanks, high between the eyes and low at the nose. */
const muzzle: Field = (x, y, z) => {
  const share = clamp01(z / 10);
  const [top, foot] = [lerp(10.6, 8.1, share), 6.3];
  const up = clamp01((y - foot) / (top - foot));
  const half = lerp(5, 2.7, share) * lerp(1, 0.42, up ** 1.3);
  const flank = softMax((x - half) * 0.92, (y - top) * 0.96, 0.5);
  return softMax(softMax(flank, foot - y, 0.4), Math.max(z - 10.2, -1 - z), 0.9);
};

/** Half of it: the side x > 0. */
const half: Field = form(
  muzzle,
  grow(0.4, ball([1.35, 7.9, 9.2], [1.15, 0.95, 1.2])),
  // the plate over the brain, keeled
  grow(0.6, ball([0, 10.6, -0.6], [7.6, 2.1, 3.4])),
  grow(0.3, limb([0, 12.7, -1], [0, 10.9, 3], 0.5, 0.4)),
  grow(0.3, limb([0, 10.7, 3], [0, 8.6, 8.2], 0.42, 0.3)),
  // an angry brow
  grow(0.3, limb([1.9, 9.5, 5], [6.2, 11.4, 3.4], 0.6, 0.75)),
  grow(0.3, limb([6.2, 11.4, 3.4], [10.4, 12.5, 0], 0.75, 0.95)),
  grow(0.3, limb([1.1, 10.9, 2.9], [6.4, 13, 0], 0.5, 0.7)),
  // upper jaw, cheek and hinge
  grow(0.4, limb([6.3, 6.9, 0.4], [4.3, 6.5, 6], 0.85, 0.7)),
  grow(0.3, limb([4.3, 6.5, 6], [1.2, 6.7, 9.6], 0.7, 0.6)),
  grow(0.3, limb([4.6, 7.4, 5], [8, 7.3, 3.2], 0.6, 0.8)),
  grow(0.3, limb([8, 7.3, 3.2], [11, 8.6, 0.2], 0.8, 0.95)),
  grow(0.3, limb([10.9, 8.5, 0.2], [10.3, 12.2, -0.2], 0.8, 0.75)),
  grow(0.3, limb([10.7, 8.3, 0.2], [8.9, 4.7, 0], 1, 0.62)),
  // down into the front of the gate, out of everybody's way
  grow(0.3, limb([8.9, 4.7, 0], [7, 0.2, -0.8], 0.62, 1)),
  grow(0.3, ball([8.9, 4.7, 0.2], [1.15, 0.95, 0.95])),
  // holes
  carve(0.2, limb([5.1, 8.8, 5.4], [8.3, 10, 2.6], 0.72, 1.02)),
  carve(0.2, limb([5.4, 8.9, 2.4], [8.3, 9.9, 0.6], 0.9, 1.05)),
  carve(0.25, ball([9.9, 10.3, 0.6], [0.4, 1, 2.4])),
  carve(0.2, limb([1.2, 8.35, 10.8], [1.95, 8.8, 8.2], 0.5, 0.3)),
  carve(0.2, ball([3.9, 7.9, 6.4], [0.9, 0.45, 1.4])),
  // palate
  carve(0.4, ball([0, 4.4, 3.6], [4.8, 2.6, 6.2])),
  carve(0.3, block([0, 2, -1], [5.3, 4.9, 9], 0.4)),
  keep(0.1, block([0, 10, 5], [30, 30, 6.6], 0.1)),
);

export const head: Field = mirrored(half);

const fang = (x: number, y: number, z: number, length: number, radius: number): Shape =>
  tube(
    [
      [x, y + 0.6, z, radius],
      [x, y - 0.35 * length, z + 0.1, 0.85 * radius],
      [0.97 * x, y - 0.72 * length, z - 0.06, 0.5 * radius],
      [0.93 * x, y - length, z - 0.3, 0.03],
    ],
    6,
    4,
  );

/** Along the upper jaw; none hangs as low as a rider's head. */
const TEETH: readonly Vec[] = [
  [0.8, 6.4, 9.7, 0.9, 0.3],
  [2.3, 6.4, 8.7, 1.9, 0.56],
  [3.4, 6.2, 7.3, 0.9, 0.36],
  [4.3, 6, 5.8, 1.5, 0.5],
  [4.9, 6.1, 4.3, 0.9, 0.36],
  [5.5, 6.2, 2.9, 1.5, 0.46],
  [6, 6.3, 1.5, 0.9, 0.34],
];

/** Ringed like a ram's. */
const horn = (side: number, radius: number, ...path: Vec[]): Shape =>
  bent(
    path.map(([x, y, z]) => [side * x, y, z]),
    7 * (path.length - 1),
    (share, k) => radius * (1 - share ** 1.6) * (k % 2 ? 1 : 0.86) + 0.04,
  );

export const crown: readonly Shape[] = [-1, 1].flatMap((side) => [
  ...TEETH.map(([x, y, z, length, radius]) => fang(side * x, y, z, length, radius)),
  horn(side, 1.35, [9.6, 12.2, -0.6], [13, 13.6, -0.2], [16.4, 13.2, 1.4], [19, 11, 4.4], [19.8, 8, 7.6]),
  horn(side, 0.85, [10.4, 10.4, -0.2], [13.4, 10.6, 0.4], [15.6, 9.2, 1.8], [16.6, 6.8, 3.8]),
  horn(side, 0.6, [10.8, 8.2, 0.2], [12.8, 7.4, 0.8], [13.8, 5.4, 2]),
  horn(side, 0.85, [5, 12.4, -0.4], [6.4, 15, -0.2], [6.8, 18, 0.8]),
  horn(side, 0.55, [2, 12, -0.4], [2.3, 13.8, 0], [2.3, 15.6, 0.4]),
]);
