// What rises along the walls, for the side x < 0: its foot at the origin, the hall toward +x.

import { fractalNoise, hash01 } from '../../../../src/game/content/shared/noise';
import { lerp } from '../../../../src/game/content/shared/numbers';
import { ball, form, grow, limb, mirrored } from '../kit/field';
import type { GlbMesh } from '../kit/glb';
import { placed, type Shape } from '../kit/grids';
import { bump, REST, type Vec } from '../kit/maths';
import { bent, boneMesh, fleshless, fromWithin, skinOf } from './bones';

/** From one finger of a wing to the next. */
export const SPAN = 15;

export const FINGER: readonly Vec[] = [
  [-0.3, -0.4, 0],
  [0.1, 4, 0],
  [0.9, 8.4, 0],
  [2.9, 12.4, 0],
  [7, 15.6, 0],
  [12, 16.6, 0],
  [15, 14.6, 0],
];

export const RIB: readonly Vec[] = [
  [-0.4, -0.4, 0],
  [0, 4.4, 0],
  [1.3, 9.2, 0],
  [4.8, 13.6, 0],
  [11, 16.6, 0],
  [17.6, 17.6, 0],
  [22, 17.4, 0],
];

const within = (shape: Shape) => fromWithin(skinOf(shape));
const flattened = (shape: Shape, depth: number): Shape => placed(shape, [0, 0, 0], REST, [1, 1, depth]);

/** Knuckled, and clawed at its end. */
export const finger = (): GlbMesh =>
  boneMesh([
    within(
      flattened(
        bent(FINGER, 22, (share) =>
          share > 0.9
            ? 0.06 + 4 * (1 - share)
            : lerp(0.72, 0.42, share) +
              0.42 * bump(share, 0.36, 0.05) +
              0.36 * bump(share, 0.7, 0.045) +
              0.5 * bump(share, 0, 0.06),
        ),
        1.2,
      ),
    ),
  ]);

export const rib = (): GlbMesh =>
  boneMesh([
    within(
      flattened(
        bent(RIB, 22, (share) => lerp(0.92, 0.7, share) + 0.25 * bump(share, 0.02, 0.08)),
        1.5,
      ),
    ),
  ]);

/** A hind foot, which holds on to a wall from behind: its toes come over the top and down the front, which looks to -z. */
export const foot = (): GlbMesh =>
  boneMesh(
    [-4.2, -1.4, 1.5, 4.4].map((x, k) => {
      const [aside, low] = [0.16 * x, 2.1 + 0.5 * Math.abs(k - 1.5)];
      return skinOf(
        bent(
          [
            [0.55 * x, 10.4, 3],
            [0.8 * x, 10.6, 0.2],
            [x, 8.9, -1.5],
            [x + aside, 6, -1.35],
            [x + 1.6 * aside, low + 1.6, -1.5],
            [x + 1.9 * aside, low, -0.9],
          ],
          20,
          (share) =>
            share > 0.74
              ? 0.05 + 2.6 * (1 - share) ** 1.1
              : 0.62 + 0.3 * bump(share, 0.36, 0.06) + 0.3 * bump(share, 0.62, 0.05),
        ),
      );
    }),
  );

/** Of a wing: from the shoulder behind the head, over the pillars, to where one comes in. It runs along z. */
export const arm = (): GlbMesh =>
  boneMesh([
    skinOf(
      bent(
        [
          [0, -2.6, 1],
          [0, 0.2, -9],
          [0, 0.5, -22],
          [0, 0, -37],
          [0, 0.2, -52],
          [0, 0.4, -67],
          [0, -1, -78],
        ],
        26,
        (share) => lerp(1.15, 0.6, share) + 0.5 * bump(share, 0.47, 0.035) + 0.4 * bump(share, 0.02, 0.05),
      ),
    ),
  ]);

/** Of the spine, hung over the middle; the next is 4 yards on. */
export const vertebra = (): GlbMesh =>
  boneMesh([
    fleshless(
      mirrored(
        form(
          ball([0, 0, 0], [1.5, 1.25, 1.5]),
          grow(0.5, limb([0, 0, -1.5], [0, 0, 1.5], 1.05, 1.05)),
          grow(0.5, limb([0.8, 0.2, 0], [3.8, 0.9, -0.5], 0.6, 0.35)),
          grow(0.4, limb([0, -0.8, 0], [0, -2.4, 0.6], 0.5, 0.16)),
        ),
      ),
      0.3,
      260,
    ),
  ]);

/** Rings of the throat, over the ten yards of the passage. */
export const throat = (): GlbMesh =>
  boneMesh(
    [-3.6, 3.6].map((z, k) =>
      skinOf(
        bent(
          [
            [-5.3, -0.3, z],
            [-5.5, 3.4, z - 0.2],
            [-4.1, 6.3, z - 0.5],
            [0, 7.5 - 0.2 * k, z - 0.8],
            [4.1, 6.3, z - 0.5],
            [5.5, 3.4, z - 0.2],
            [5.3, -0.3, z],
          ],
          24,
          (share, at) => 0.5 + (at % 4 === 2 ? 0.14 : 0) + 0.2 * bump(share, 0.5, 0.1),
          7,
        ),
      ),
    ),
  );

const LEATHER = [0.105, 0.052, 0.062];
const WORN = [0.32, 0.17, 0.15];
const [COLUMNS, ROWS] = [15, 9];

/** The skin of a wing between two fingers, of which time has left the better half. */
export function web(salt: number): GlbMesh {
  const heights = FINGER.map(([x, y]) => [x, y]);
  const hangs = (y: number): number => {
    const k = Math.max(
      1,
      heights.findIndex((point) => point[1] > y),
    );
    const [[x0, y0], [x1, y1]] = [heights[k - 1], heights[k]];
    return lerp(x0, x1, (y - y0) / (y1 - y0));
  };
  const [pos, nor, color, idx]: number[][] = [[], [], [], []];
  const place = (i: number, j: number): Vec => {
    const u = i / COLUMNS;
    const bow = Math.sin(Math.PI * u);
    // Torn up between the folds, and here and there to the very top.
    const torn = i % COLUMNS ? 2.6 * hash01(i, salt, 5) ** 2 + (hash01(i, salt, 6) < 0.16 ? 3.4 : 0) : 0;
    const low = 4.4 + 2.4 * bow ** 0.8 + torn;
    const y = lerp(low, 15.2, j / ROWS);
    const fold = 0.5 * bow * Math.sin(u * 19 + salt + 0.3 * j);
    return [Math.max(0.15, hangs(y) - 0.3 + fold - 0.4 * bow), y - 0.5 * bow * (j / ROWS), u * SPAN];
  };
  for (let i = 0; i < COLUMNS; i++)
    for (let j = 0; j < ROWS; j++) {
      const corners = [place(i, j), place(i, j + 1), place(i + 1, j + 1), place(i + 1, j)];
      if (j > 0 && j < ROWS - 1 && (i + j) % 2 === 0 && hash01(i, 10 * salt + j, 8) < 0.12) continue;
      for (const [a, b, c] of [
        [0, 2, 1],
        [0, 3, 2],
      ]) {
        const [p, q, r] = [corners[a], corners[b], corners[c]];
        const u = q.map((v, k) => v - p[k]);
        const w = r.map((v, k) => v - p[k]);
        const n = [u[1] * w[2] - u[2] * w[1], u[2] * w[0] - u[0] * w[2], u[0] * w[1] - u[1] * w[0]];
        const size = Math.hypot(...n) * Math.sign(n[0] || 1) || 1;
        for (const corner of size > 0 ? [p, q, r] : [p, r, q]) {
          idx.push(pos.length / 3);
          pos.push(...corner);
          nor.push(...n.map((part) => part / size));
          const wear = fractalNoise(corner[2] * 0.5 + salt, corner[1] * 0.25, 17, 3);
          const fold = i % 2 ? 1.15 : 0.72;
          color.push(...LEATHER.map((part, k) => fold * lerp(part, WORN[k], Math.max(0, 2.4 * (wear - 0.42)))));
        }
      }
    }
  return { material: { name: 'Cloth' }, pos, nor, color, idx };
}
