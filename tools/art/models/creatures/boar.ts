import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Part, shaped, solid } from '../kit/body';
import { ball, block, carve, form, grow, limb, melt, mirrored } from '../kit/field';
import { tube } from '../kit/grids';
import { FUR, lock, strands } from '../kit/locks';
import { bump, several } from '../kit/maths';
import { hooves, legs, mouth, trunkBones } from './beastParts';
import { furShade, type Growth, pelt, tufts } from './fur';
import { beastEyes, beastOf, fleshBones } from './quadruped';

const pair = { pair: true };

export const boar = beastOf({
  strikes: 'boar',
  legs: 0.66,
  track: 0.15,
  fore: 0.26,
  hind: -0.38,
  back: 0.55,
  girth: 0.21,
  neck: [0, 0.58, 0.36],
  head: [0, 0.56, 0.52],
  jaw: [0, 0.42, 0.56],
  nose: [0, 0.4, 0.94],
  ear: [0.12, 0.7, 0.52],
  tail: [
    [0, 0.62, -0.58],
    [0, 0.6, -0.66],
    [0, 0.52, -0.69],
    [0, 0.42, -0.69],
  ],
});

/** A wedge of muscle under a ridge of bristles. */
export function boarParts(): Part[] {
  const trunk = melt(
    0.1,
    ball([0, 0.57, 0.17], [0.25, 0.31, 0.32]),
    ball([0, 0.52, -0.14], [0.22, 0.24, 0.3]),
    ball([0, 0.52, -0.4], [0.18, 0.2, 0.19]),
  );
  const skull = form(
    ball([0, 0.55, 0.54], [0.17, 0.19, 0.2]),
    grow(0.06, limb([0, 0.52, 0.62], [0, 0.435, 0.87], 0.115, 0.066)),
    grow(0.04, ball([0.11, 0.46, 0.56], [0.085, 0.09, 0.11])), // jowl
    grow(0.025, limb([0.05, 0.625, 0.7], [0.125, 0.645, 0.63], 0.024)), // brow
  );
  const body = mirrored(
    form(
      trunk,
      grow(0.08, skull),
      ...legs(boar, [0.125, 0.075, 0.043], [0.135, 0.075, 0.04]).map((leg) => grow(0.04, leg)),
    ),
  );
  const coat: Growth[] = [
    { z: [0.24, 0.5], turn: [0.5, 2.6], count: 9, reach: 0.24, halfWidth: 0.03, lift: 0.03, fall: 0.8 }, // neck
    { z: [-0.45, 0.28], turn: [0.45, 1.9], count: 13, reach: 0.18, halfWidth: 0.028, lift: 0.005 }, // flanks
    { z: [-0.58, -0.36], turn: [0.2, 1.7], count: 6, reach: 0.15, halfWidth: 0.022, lift: 0.02, fall: 0.8 },
  ];
  const belly: Growth = { z: [-0.3, 0.14], turn: [2.1, 3], count: 6, reach: 0.15, halfWidth: 0.022, lift: 0.05 };
  // Along the spine they stand up, tallest over the shoulders.
  const crest: Growth[] = several(10, (i) => {
    const z = 0.56 - i * 0.1;
    const lift = 0.085 + 0.13 * bump(i, 2.8, 3.4);
    return { z: [z - 0.05, z + 0.05], turn: [0, 0.16], count: 1, reach: 0.18, halfWidth: 0.032, lift };
  });
  const skinTone = (y: number, up: number) => 0.45 - up * 0.25 - smoothstep(0.25, 0.1, y) * 0.4;
  const snout = form(
    block([0, 0.425, 0.925], [0.068, 0.056, 0.022], 0.02),
    grow(0.02, ball([0, 0.435, 0.92], [0.075, 0.066, 0.025])),
    carve(0.006, ball([0.028, 0.428, 0.95], [0.015, 0.022, 0.018])),
  );
  return [
    solid('fur', fleshBones(boar), 1750, body, {
      cell: 0.013,
      softness: 0.035,
      tone: ({ y, z, normal }) => skinTone(y, normal[1]) + smoothstep(0.7, 0.9, z) * 0.4,
      importance: (_x, _y, z) => (z > 0.6 ? 2 : 1),
    }),
    shaped('fur', [...trunkBones(boar), 'head'], () => pelt(tufts(body, 0.55, crest)), {
      tone: ({ along }) => 0.12 * along,
      shade: (spot) => 0.66 * furShade(spot),
    }),
    shaped('fur', trunkBones(boar), () => pelt([...tufts(body, 0.54, coat), ...tufts(trunk, 0.54, [belly])]), {
      tone: ({ along, normal, root }) => skinTone(root[1], normal[1]) - 0.14 + 0.28 * along,
      shade: furShade,
    }),
    solid('snout', 'head', 150, mirrored(snout), { cell: 0.006 }),
    solid('fur', 'jaw', 110, mirrored(limb([0.04, 0.41, 0.56], [0.018, 0.362, 0.85], 0.055, 0.032)), {
      loose: true,
      tone: () => 0.8,
    }),
    mouth([0, 0.4, 0.68], [0.06, 0.03, 0.15]),
    shaped(
      'bone',
      'jaw',
      () =>
        tube(
          [
            [0.04, 0.37, 0.79, 0.027],
            [0.115, 0.41, 0.85, 0.026],
            [0.15, 0.51, 0.88, 0.018],
            [0.125, 0.62, 0.84, 0.001],
          ],
          6,
        ),
      pair,
    ),
    shaped(
      'fur',
      'ear.l',
      () =>
        strands(
          [
            lock(
              [
                [0.1, 0.67, 0.54],
                [0.16, 0.75, 0.54],
                [0.21, 0.81, 0.55],
                [0.25, 0.84, 0.6],
              ],
              [0.04, 0.062, 0.042, 0.002],
              () => [-0.2, 0.2, -1],
              0.45,
              5,
            ),
          ],
          FUR,
        ),
      { pair: true, tone: () => 0.25 },
    ),
    shaped(
      'fur',
      ['tail_1', 'tail_2', 'tail_3'],
      () =>
        tube(
          [
            [0, 0.62, -0.55, 0.022],
            [0, 0.61, -0.66, 0.014],
            [0, 0.53, -0.69, 0.012],
            [0, 0.47, -0.69, 0.03],
            [0, 0.39, -0.69, 0.002],
          ],
          5,
        ),
      { tone: () => 0.1 },
    ),
    hooves(boar, 0.042),
    ...beastEyes(body, { at: [0.1, 0.592, 0.68], yaw: 46, size: 0.027, round: 0.62 }),
  ];
}
