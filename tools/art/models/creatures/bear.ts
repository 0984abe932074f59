/*
 * Describes the bear as a frame of joints and a list of parts that share its coordinates, with the
 * nose toward +z and x = 0 as the middle. `bearParts` melts trunk, skull, limbs and tail into one
 * field, `body`, and the skin, most of the fur and the eyes are all placed by that field, so a
 * change of shape carries them along. The jaw, mouth, teeth, ears and nose have fixed coordinates
 * and must be moved by hand. `quadruped` later shifts the finished figure and its rig together.
 */
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Part, shaped, solid } from '../kit/body';
import { ball, block, form, grow, keepHeights, limb, melt, mirrored } from '../kit/field';
import { tube } from '../kit/grids';
import { claws, legs, mouth, paws, roundEar, trunkBones } from './beastParts';
import { furShade, type Growth, pelt, tufts } from './fur';
import { beastEyes, beastOf, fleshBones } from './quadruped';

const pair = { pair: true };

export const bear = beastOf({
  strikes: 'bear',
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

/**
 * Kept apart from `body` because the belly fur is rooted on this shape, which has no legs. The
 * fourth ball is the hump: its top is at 1.5, over shoulders that reach 1.41.
 */
export const bearTrunk = melt(
  0.16,
  ball([0, 0.96, 0.32], [0.41, 0.45, 0.45]),
  ball([0, 0.87, -0.12], [0.395, 0.43, 0.46]),
  ball([0, 0.92, -0.52], [0.42, 0.38, 0.34]),
  ball([0, 1.3, 0.3], [0.2, 0.2, 0.28]),
  limb([0, 1.02, 0.55], [0, 1.05, 0.84], 0.27, 0.19),
);

/** A round hump, tiny eyes, huge forepaws. */
export function bearParts(): Part[] {
  // Cheek and brow are given at +x only; `mirrored` adds the others once everything is in `body`.
  const skull = melt(
    0.05,
    ball([0, 1.08, 0.98], [0.2, 0.18, 0.19]),
    ball([0.12, 1, 0.96], 0.11),
    block([0, 1.025, 1.17], [0.078, 0.06, 0.12], 0.05),
    limb([0.03, 1.15, 1.12], [0.11, 1.15, 1.08], 0.026),
  );
  const limbs = [...legs(bear, [0.21, 0.155, 0.115], [0.25, 0.16, 0.1]), ...paws(bear, 2.3, 1.9)];
  // `keepHeights` comes last so that it also cuts the paws: whatever would reach below the ground
  // ends flat at 0.
  const body = mirrored(
    form(
      bearTrunk,
      grow(0.06, skull),
      grow(0.04, ball([0, 0.97, -0.88], 0.07)),
      ...limbs.map((leg) => grow(0.06, leg)),
      keepHeights(0, 3),
    ),
  );
  // `turn` is counted in radians from the spine down, so 0 is the top and π the belly.
  // Neighbouring bands overlap in z, which leaves no bare seam.
  const coat: Growth[] = [
    { z: [0.7, 0.9], turn: [0.12, 1.5], count: 6, reach: 0.26, halfWidth: 0.034, lift: 0.035, fall: 0.7 }, // nape
    { z: [0.44, 0.76], turn: [0.35, 2.3], count: 13, reach: 0.32, halfWidth: 0.037, lift: 0.055, fall: 0.9 }, // ruff
    { z: [-0.2, 0.5], turn: [0, 0.8], count: 8, reach: 0.27, halfWidth: 0.042, lift: 0.065 }, // hump
    { z: [-0.62, 0.42], turn: [0.8, 1.9], count: 14, reach: 0.21, halfWidth: 0.032, lift: 0.006 }, // flanks
    { z: [-0.85, -0.5], turn: [0.1, 1.7], count: 7, reach: 0.25, halfWidth: 0.038, lift: 0.03, fall: 0.8 },
  ];
  // Legs must not catch what hangs below.
  const below: Growth[] = [
    { z: [-0.4, 0.25], turn: [2, 3], count: 7, reach: 0.26, halfWidth: 0.038, lift: 0.07 },
    { z: [0.42, 0.66], turn: [2, 3.1], count: 6, reach: 0.3, halfWidth: 0.037, lift: 0.07, fall: 0.9 },
  ];
  // Skin and fur share this, so they match. From y = 0.5 down to 0.15 it loses up to 0.35: a level
  // back has 0.54, the side of a foot 0.07.
  const skinTone = (y: number, up: number) => 0.42 + up * 0.12 - smoothstep(0.5, 0.15, y) * 0.35;
  return [
    solid('fur', fleshBones(bear), 2000, body, {
      cell: 0.018,
      softness: 0.05,
      tone: ({ y, z, normal }) => skinTone(y, normal[1]) + smoothstep(1.1, 1.2, z) * 0.55,
      importance: (_x, _y, z) => (z > 1 ? 2.5 : 1),
    }),
    shaped(
      'fur',
      [...trunkBones(bear), 'head'],
      () => pelt([...tufts(body, 0.95, coat), ...tufts(bearTrunk, 0.95, below)]),
      {
        softness: 0.06,
        // Taken at the root's height, so a tuft keeps one ground tone. It starts 0.18 darker than
        // the skin there and ends 0.16 lighter.
        tone: ({ along, normal, root }) => skinTone(root[1], normal[1]) - 0.18 + 0.34 * along,
        shade: furShade,
      },
    ),
    solid('dark', 'head', 60, ball([0, 1.055, 1.29], [0.048, 0.034, 0.028]), { cell: 0.006 }),
    solid('fur', 'jaw', 110, mirrored(limb([0.04, 0.95, 0.98], [0.016, 0.945, 1.22], 0.055, 0.036)), {
      loose: true,
      // Close to the muzzle above it, which reaches about 0.97.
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
