import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { lockShade, type Part, shaped, solid } from '../kit/body';
import { ball, block, form, grow, keepHeights, limb, melt, mirrored } from '../kit/field';
import { tube } from '../kit/grids';
import { FUR, strands } from '../kit/locks';
import { several } from '../kit/maths';
import { claws, legs, mouth, paws, roundEar, trunkBones } from './beastParts';
import { beastEyes, beastOf, type FurRow, fleshBones, furRows } from './quadruped';

const pair = { pair: true };

export const bear = beastOf({
  legs: 1.12,
  track: 0.27,
  fore: 0.42,
  hind: -0.52,
  back: 0.95,
  girth: 0.33,
  neck: [0, 1.04, 0.62],
  head: [0, 1.06, 0.88],
  jaw: [0, 0.95, 0.98],
  nose: [0, 1, 1.3],
  ear: [0.16, 1.22, 0.92],
  tail: [
    [0, 1, -0.86],
    [0, 0.97, -0.9],
    [0, 0.94, -0.93],
    [0, 0.9, -0.95],
  ],
});

export const bearTrunk = melt(
  0.16,
  ball([0, 0.96, 0.32], [0.39, 0.45, 0.45]),
  ball([0, 0.88, -0.12], [0.39, 0.42, 0.46]),
  ball([0, 0.92, -0.52], [0.36, 0.37, 0.34]),
  ball([0, 1.3, 0.3], [0.2, 0.2, 0.28]),
  limb([0, 1.02, 0.55], [0, 1.05, 0.84], 0.27, 0.19),
);

/** A round hump, tiny eyes, huge forepaws. */
export function bearParts(): Part[] {
  const skull = melt(
    0.05,
    ball([0, 1.08, 0.98], [0.2, 0.18, 0.19]),
    ball([0.12, 1, 0.96], 0.11),
    block([0, 1.025, 1.17], [0.078, 0.06, 0.12], 0.05),
    limb([0.03, 1.15, 1.12], [0.11, 1.15, 1.08], 0.026),
  );
  const limbs = [...legs(bear, [0.21, 0.155, 0.115], [0.25, 0.16, 0.1]), ...paws(bear, 2.3, 1.9)];
  const body = mirrored(
    form(
      bearTrunk,
      grow(0.06, skull),
      grow(0.04, ball([0, 0.97, -0.88], 0.07)),
      ...limbs.map((leg) => grow(0.06, leg)),
      keepHeights(0, 3),
    ),
  );
  const coat: FurRow[] = several(7, (i) => [
    0.8 - i * 0.19,
    1,
    i % 2 ? [0.22, 0.66, 1.1, 1.55, 2] : [0, 0.44, 0.88, 1.32, 1.76, ...(i ? [] : [2.2, 2.65, 3.1])],
    0.3,
    0.085,
    0.06 - i * 0.005,
  ]);
  return [
    solid('fur', fleshBones(bear), 2500, body, {
      cell: 0.018,
      softness: 0.05,
      tone: ({ y, z, normal }) =>
        0.42 + normal[1] * 0.12 + smoothstep(1.1, 1.2, z) * 0.55 - smoothstep(0.5, 0.15, y) * 0.35,
      importance: (_x, _y, z) => (z > 1 ? 2.5 : 1),
    }),
    shaped('fur', trunkBones(bear), () => strands(furRows(body, coat, 0.7), FUR, { mirror: true }), {
      softness: 0.06,
      tone: ({ along, root }) => (root[1] - 0.7) * 0.5 + 0.25 * along,
      shade: lockShade,
    }),
    solid('dark', 'head', 60, ball([0, 1.055, 1.29], [0.048, 0.034, 0.028]), { cell: 0.006 }),
    solid('fur', 'jaw', 110, mirrored(limb([0.04, 0.95, 0.98], [0.016, 0.945, 1.22], 0.055, 0.036)), {
      loose: true,
      tone: () => 0.95,
    }),
    mouth([0, 0.97, 1.08], [0.06, 0.03, 0.15]),
    shaped(
      'bone',
      'head',
      () =>
        tube(
          [
            [0.048, 0.985, 1.23, 0.013],
            [0.052, 0.925, 1.24, 0.001],
          ],
          4,
        ),
      pair,
    ),
    roundEar([0.165, 1.25, 0.93], [0.066, 0.066, 0.034]),
    claws(bear, 2.1),
    ...beastEyes(body, { at: [0.088, 1.115, 1.12], yaw: 30, size: 0.026, round: 0.72, slant: 0.2, pupil: [0.36, 0.4] }),
  ];
}
