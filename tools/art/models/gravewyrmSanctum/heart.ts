// What is being woken: a heart as large as a house, behind the last of the ribs. It hangs on the far wall, and looks to +z.

import { fractalNoise } from '../../../../src/game/content/shared/noise';
import { ball, type Field, form, grow, limb } from '../kit/field';
import type { GlbMesh } from '../kit/glb';
import { placed } from '../kit/grids';
import { REST, type Vec } from '../kit/maths';
import { bent, boneMesh, fleshless, packed, type Skin, skinOf } from './bones';

/** Its middle, over the floor. */
const HEART_HEIGHT = 7.4;

/** Two chambers and the stumps of its vessels. */
export function heart(): GlbMesh {
  const lumps = form(
    ball([-0.6, HEART_HEIGHT - 0.4, 0.4], [2.5, 2.9, 2]),
    grow(0.8, ball([1.1, HEART_HEIGHT + 0.5, 0.3], [2, 2.2, 1.8])),
    grow(0.7, ball([-0.2, HEART_HEIGHT - 2.4, 0.5], [1.5, 1.6, 1.3])),
    grow(0.5, limb([0.8, HEART_HEIGHT + 1.6, 0], [1.6, HEART_HEIGHT + 7, -1.8], 0.9, 0.6)),
    grow(0.5, limb([-1.2, HEART_HEIGHT + 1.6, 0], [-2.2, HEART_HEIGHT + 6, -1.8], 0.75, 0.5)),
  );
  const swollen: Field = (x, y, z) =>
    1.25 * lumps(x / 1.25, (y - HEART_HEIGHT) / 1.25 + HEART_HEIGHT, (z - 1.4) / 1.25);
  const skin = fleshless(
    (x, y, z) => swollen(x, y, z) + 0.5 * (fractalNoise(x * 0.7 + 9, (y + z) * 0.7, 5, 2) - 0.5),
    0.3,
    2200,
  );
  return { material: { name: 'heart' }, ...packed(skin) };
}

/** Down from the spine on the wall and round the heart: what is left of the cage that held it. */
const claw = (side: number, k: number): Skin => {
  const y = HEART_HEIGHT + 9 - 2.4 * k;
  const end = side > 0 && k === 1 ? 0.62 : 1;
  const path: Vec[] = [
    [0, y + 0.8, -1.8],
    [side * 3.8, y + 1.7, -1.5],
    [side * 7.2, y - 0.4, 0.2],
    [side * 7.5, y - 3.2, 2.4],
    [side * (5.6 - 0.2 * k), y - 5.5, 4],
    [side * (3.2 + 0.2 * k), y - 6.5, 4.4],
  ].slice(0, end < 1 ? 4 : 6);
  const round = bent(
    path,
    18,
    (share) => (share > 0.9 && end === 1 ? 0.07 + 3.6 * (1 - share) : 0.58 - 0.16 * share),
    7,
  );
  return skinOf(placed(round, [0, 0, 0], REST, [1, 1.3, 1]));
};

/** Over the head of whoever stands against the wall. */
const vertebrae = Array.from({ length: 8 }, (_, k) => 3.5 + 2.3 * k);
const spine = form(
  limb([0, 0, -1.9], [0, 22, -1.9], 0.75, 0.75),
  ...vertebrae.map((y) => grow(0.4, ball([0, y, -1.7], [1.35, 0.85, 1.1]))),
  ...vertebrae.map((y) => grow(0.3, limb([0, y, -1.2], [0, y - 0.5, 0.1], 0.4, 0.14))),
);

export const cage = (): GlbMesh =>
  boneMesh(
    [
      fleshless((x, y, z) => spine(x, y + 10, z), 0.36, 1500),
      ...[-1, 1].flatMap((side) => [0, 1, 2, 3].map((k) => claw(side, k))),
    ].map((skin, k) => (k ? skin : { ...skin, pos: Array.from(skin.pos, (v, axis) => (axis % 3 === 1 ? v + 10 : v)) })),
  );
