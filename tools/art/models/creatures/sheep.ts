/*
 * Builds a sheep from one table of proportions and a set of solids bound to bones by name. The
 * legs, hooves and bone lists are derived from that table, while the body, face, jaw and ear have
 * their own coordinates and must be moved by hand if it changes. The wool is made in steps: a
 * smooth core, puffs set on its skin, then all melted into one. The eyes are likewise placed on
 * the finished face.
 */
import { type Part, shaped, solid } from '../kit/body';
import { ball, limb, melt, mirrored } from '../kit/field';
import { FUR, lock, strands } from '../kit/locks';
import { several, stray } from '../kit/maths';
import { hooves, legs, trunkBones } from './beastParts';
import { beastEyes, beastOf, fleshBones, onSkin } from './quadruped';

const { cos, sin } = Math;
const pair = { pair: true };

export const sheep = beastOf({
  strikes: 'ram',
  legs: 0.72,
  track: 0.13,
  fore: 0.2,
  hind: -0.24,
  back: 0.62,
  girth: 0.2,
  neck: [0, 0.72, 0.3],
  head: [0, 0.86, 0.44],
  jaw: [0, 0.8, 0.5],
  nose: [0, 0.8, 0.68],
  ear: [0.08, 0.9, 0.47],
  tail: [
    [0, 0.72, -0.44],
    [0, 0.7, -0.5],
    [0, 0.66, -0.53],
    [0, 0.6, -0.54],
  ],
});

/** A ball of wool on four sticks, with a sceptical face. */
export function sheepParts(): Part[] {
  const core = melt(0.08, ball([0, 0.65, -0.02], [0.27, 0.25, 0.4]), limb([0, 0.7, 0.26], [0, 0.82, 0.38], 0.15, 0.1));
  const puffs = several(74, (i) => {
    // Runs from 0.99 down to -0.75 over the 74 puffs, so the lowest part of the belly stays free
    // of them. It stays within -1 and 1, which the square root below needs.
    const y = 1 - (i + 0.5) / 42;
    const around = Math.sqrt(1 - y * y);
    return ball(
      onSkin(core, [0, 0.65, 0], [around * cos(i * 2.4) * 0.75, y * 0.75, around * sin(i * 2.4)]).at,
      0.078 + 0.014 * stray(i),
    );
  });
  const wool = melt(0.014, core, ...puffs, ball([0, 0.68, -0.51], 0.07));
  const face = mirrored(
    melt(0.05, ball([0, 0.87, 0.5], [0.092, 0.095, 0.1]), limb([0, 0.85, 0.54], [0, 0.8, 0.655], 0.066, 0.052)),
  );
  const [foreLeg, hindLeg] = legs(sheep, [0.05, 0.034, 0.027], [0.06, 0.036, 0.027]);
  // Only the left legs and the left ear are listed; the pair option supplies the right ones. The
  // topknot is a separate solid on the head, so it follows the face and not the trunk.
  return [
    solid(
      'wool',
      trunkBones(sheep).filter((name) => !/_/.test(name)),
      2300,
      wool,
      { cell: 0.016, softness: 0.06 },
    ),
    solid(
      'wool',
      'head',
      220,
      melt(
        0.01,
        ball([0, 0.975, 0.48], 0.062),
        ball([0.055, 0.955, 0.45], 0.052),
        ball([-0.055, 0.955, 0.45], 0.052),
        ball([0, 0.95, 0.4], 0.07),
      ),
    ),
    solid('fur', 'head', 420, face, { cell: 0.006 }),
    solid(
      'fur',
      fleshBones(sheep).filter((name) => /^(fore|hind).*l$/.test(name)),
      240,
      melt(0.01, foreLeg, hindLeg),
      pair,
    ),
    solid('fur', 'jaw', 60, limb([0, 0.785, 0.53], [0, 0.758, 0.65], 0.04, 0.03), { loose: true }),
    solid('snout', 'head', 40, ball([0, 0.818, 0.7], [0.026, 0.016, 0.012]), { cell: 0.004 }),
    shaped(
      'fur',
      'ear.l',
      () =>
        strands(
          [
            lock(
              [
                [0.07, 0.9, 0.48],
                [0.15, 0.89, 0.48],
                [0.23, 0.84, 0.49],
              ],
              [0.018, 0.044, 0.004],
              () => [0, 0.5, 1],
              0.5,
              5,
            ),
          ],
          FUR,
        ),
      pair,
    ),
    hooves(sheep, 0.03),
    ...beastEyes(face, {
      at: [0.06, 0.885, 0.57],
      yaw: 44,
      size: 0.033,
      round: 0.6,
      slant: -0.12,
      swatch: 'bone',
      pupil: [0.42, 0.2],
    }),
  ];
}
