/*
 * Shapes a striped, sabre-toothed cat as a list of parts, without rig, clips or palette, which the
 * caller has to add. `cat` fixes the joints, and `catParts` lays the flesh over them. Trunk,
 * skull, tail and limbs are joined into one mirrored field, from which the skin, the ruff and the
 * eyes all take their places. Details such as the fangs and the nose are set by hand against the
 * same coordinates, with z pointing forward.
 */
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { lockShade, type Part, shaped, solid } from '../kit/body';
import { ball, chain, type Field, form, grow, limb, melt, mirrored } from '../kit/field';
import { bead, tube } from '../kit/grids';
import { FUR, strands, tuft } from '../kit/locks';
import { several } from '../kit/maths';
import { legs, mouth, paws, roundEar } from './beastParts';
import { beastEyes, beastOf, fleshBones } from './quadruped';

const { sin } = Math;
const pair = { pair: true };

/**
 * The tail sinks to 0.48 at its third point and rises to 0.64 at the last, which makes the curl.
 */
export const cat = beastOf({
  strikes: 'cat',
  legs: 0.86,
  track: 0.125,
  fore: 0.34,
  hind: -0.46,
  back: 0.68,
  girth: 0.135,
  neck: [0, 0.72, 0.48],
  head: [0, 0.77, 0.66],
  jaw: [0, 0.71, 0.72],
  nose: [0, 0.74, 0.9],
  ear: [0.08, 0.87, 0.68],
  tail: [
    [0, 0.7, -0.6],
    [0, 0.56, -0.84],
    [0, 0.48, -1.08],
    [0, 0.64, -1.26],
  ],
});

/** Long and low, striped, with sabre teeth and a tail that curls up. */
export function catParts(): Part[] {
  const trunk = melt(
    0.09,
    ball([0, 0.64, 0.27], [0.16, 0.2, 0.25]),
    ball([0, 0.66, -0.1], [0.125, 0.14, 0.32]),
    ball([0, 0.67, -0.44], [0.135, 0.15, 0.17]),
    limb([0, 0.7, 0.42], [0, 0.76, 0.64], 0.135, 0.1),
  );
  // The cheek and the muzzle are given at positive x alone; `mirrored` adds the other half when
  // the body is formed.
  const skull = melt(
    0.03,
    ball([0, 0.785, 0.72], [0.112, 0.1, 0.11]),
    ball([0.07, 0.74, 0.72], 0.065),
    ball([0.028, 0.745, 0.835], [0.042, 0.036, 0.048]),
    limb([0, 0.8, 0.78], [0, 0.768, 0.865], 0.03, 0.022),
  );
  // Appends a radius to each tail joint, from 0.04 down to 0.034, so the flesh follows the frame
  // if the tail is moved.
  const tail = chain(...cat.frame.tail.map((point, i) => [...point, 0.04 - i * 0.002]));
  const limbs = [...legs(cat, [0.1, 0.07, 0.05], [0.125, 0.075, 0.046]), ...paws(cat, 1.15)];
  const body = mirrored(form(trunk, grow(0.03, skull), grow(0.04, tail), ...limbs.map((leg) => grow(0.03, leg))));
  // A product of three, so any factor at zero wipes the stripe out. The wave repeats about every
  // 0.21 along z and slants with height. The other two fade it out below y = 0.45 and ahead of z =
  // 0.62, leaving paws and face plain.
  const stripes: Field = (_x, y, z) =>
    smoothstep(0.2, 0.7, sin(z * 30 + y * 9)) * smoothstep(0.45, 0.62, y) * smoothstep(0.62, 0.5, z);
  // Four tufts step down the cheek from y = 0.8 to 0.68, each pointing lower than the one before.
  const ruff = () =>
    several(4, (i) => tuft(body, [0.12, 0.8 - i * 0.04, 0.72], [0.6, -0.2 - i * 0.25, -1], 0.13, 0.034, 0.05));
  return [
    solid('fur', fleshBones(cat), 3400, body, {
      cell: 0.011,
      softness: 0.026,
      tone: ({ x, y, z, normal }) => 0.55 - normal[1] * 0.2 - 0.5 * stripes(x, y, z) + 0.4 * smoothstep(0.8, 0.85, z),
      // Favours the head and the upper body, where the stripes need the detail, over the legs.
      importance: (_x, y, z) => (z > 0.7 || y > 0.55 ? 2.5 : 1),
    }),
    shaped('fur', 'head', () => strands(ruff(), FUR, { mirror: true }), { tone: () => 0.9, shade: lockShade }),
    shaped('dark', 'head', () => bead([0, 0.772, 0.882], [0.022, 0.014, 0.012])),
    solid('fur', 'jaw', 80, limb([0, 0.705, 0.72], [0, 0.698, 0.84], 0.045, 0.028), { loose: true, tone: () => 1 }),
    mouth([0, 0.718, 0.77], [0.04, 0.02, 0.08]),
    shaped(
      'bone',
      'head',
      () =>
        tube(
          [
            [0.036, 0.73, 0.85, 0.012],
            [0.04, 0.675, 0.86, 0.009],
            [0.038, 0.625, 0.845, 0.001],
          ],
          5,
        ),
      pair,
    ),
    roundEar([0.085, 0.89, 0.68], [0.036, 0.05, 0.018]),
    ...beastEyes(body, { at: [0.054, 0.808, 0.81], yaw: 26, size: 0.028, round: 0.62, pupil: [0.16, 0.44] }),
  ];
}
