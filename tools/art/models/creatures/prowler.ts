// The mire prowler: long and low like an otter, with a mane of reeds to lie in wait under.
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, lockShade, shaped, solid } from '../kit/body';
import { ball, chain, form, grow, limb, melt, mirrored } from '../kit/field';
import { bead, joinShapes } from '../kit/grids';
import { FUR, strands } from '../kit/locks';
import { bump, plus, several, stray } from '../kit/maths';
import { dye } from '../kit/paint';
import { on, onBoth, rod, spike } from '../kit/sketch';
import { coat, quadruped } from './beastFigure';
import { claws, legs, mouth, paws, roundEar, trunkBones } from './beastParts';
import { furShade } from './fur';
import { blade } from './hide';
import { beastEyes, beastOf, fleshBones, onSkin } from './quadruped';
import { type Layer, ruffs } from './ruffs';

/**
 * A wolf's legs at 0.66 put the shoulder joints at 0.74 * 0.66 = 0.49, above the back at 0.44, so
 * the trunk hangs low between them. Shoulders and hips stand 0.88 apart, twice the height of the
 * back.
 */
const prowler = beastOf({
  legs: 0.66,
  track: 0.17,
  fore: 0.42,
  hind: -0.46,
  back: 0.44,
  girth: 0.16,
  neck: [0, 0.47, 0.58],
  head: [0, 0.55, 0.84],
  jaw: [0, 0.49, 0.9],
  nose: [0, 0.54, 1.14],
  ear: [0.125, 0.63, 0.86],
  tail: [
    [0, 0.44, -0.62],
    [0, 0.33, -0.92],
    [0, 0.22, -1.22],
    [0, 0.2, -1.55],
  ],
});

export function mireProwler(): Figure {
  // Kept apart from the whole body because reeds, rushes and pelt take root on it alone. The limb
  // toward the head is needed for that: the front ball ends at z 0.64, but the first reeds stand
  // at 0.8.
  const trunk = melt(
    0.1,
    ball([0, 0.4, 0.36], [0.18, 0.19, 0.28]),
    ball([0, 0.42, 0], [0.17, 0.18, 0.36]),
    ball([0, 0.45, -0.38], [0.19, 0.21, 0.28]),
    limb([0, 0.44, 0.52], [0, 0.54, 0.82], 0.16, 0.125),
  );
  const skull = melt(
    0.04,
    ball([0, 0.565, 0.92], [0.145, 0.1, 0.14]),
    ball([0.045, 0.535, 1.06], [0.066, 0.048, 0.075]),
    limb([0.03, 0.635, 1.01], [0.1, 0.64, 0.97], 0.02),
  );
  // One radius for each of the four tail points in the frame, the same points that the tail bones
  // use, so flesh and skeleton stay together.
  const tail = chain(...prowler.frame.tail.map((point, i) => [...point, [0.13, 0.1, 0.065, 0.012][i]]));
  const limbs = [...legs(prowler, [0.105, 0.075, 0.055], [0.13, 0.08, 0.052]), ...paws(prowler, 1.35)];
  const body = mirrored(form(trunk, grow(0.04, skull), grow(0.06, tail), ...limbs.map((leg) => grow(0.04, leg))));
  // Goes from the middle of the trunk out to its skin. Only the direction counts: `aside` 0 is
  // straight up and 1 is 45 degrees to the left.
  const rootAt = (z: number, aside: number) => onSkin(trunk, [0, 0.45, z], [aside, 1, 0]).at;
  const reeds = several(36, (i) => {
    // From z 0.8 back to -0.11, while `aside` cycles through 0.1, 0.55 and 1, so neighbours never
    // stand in one line.
    const [z, aside] = [0.8 - i * 0.026, 0.1 + (i % 3) * 0.45];
    const [root, tall] = [rootAt(z, aside), 0.14 + 0.24 * bump(z, 0.5, 0.36) + 0.06 * stray(i)];
    // Outer reeds lie flatter: with `aside` 1 a reed goes 0.7 of its length up and 0.6 out, with
    // 0.1 it goes 0.97 up and 0.06 out.
    const tip = plus(root, [aside * tall * 0.6, tall * (1 - aside * 0.3), -tall * 0.6]);
    // The root is sunk by 0.02 so that no gap shows at the skin. This `blade` takes the tip as a
    // point, unlike the one in biped, which takes a reach.
    return blade(plus(root, [0, -0.02, 0]), tip, 0.03, [1, 0, 0.7 * stray(i + 9) + 0.4], 0.02);
  });
  const rushes = [
    [0.03, 0.56, 0.34],
    [-0.07, 0.42, 0.3],
    [0.08, 0.27, 0.24],
  ].map(([x, z, tall]) => {
    const root = rootAt(z, 0);
    // Foot, neck and top of a rush. The thin stem runs between the first two, the thick head
    // between the last two, and the top goes on in nearly the stem's direction.
    return [root, plus(root, [x, tall, -0.1]), plus(root, [x * 1.35, tall + 0.12, -0.14])];
  });
  // Layers stand 0.15 apart and reach 0.33, so each overlaps its neighbours. The span narrows from
  // 1.9 to 1.54 radians on either side toward the rump, and 11 and 10 tips take turns so that they
  // don't line up.
  const pelt = several(
    7,
    (i): Layer => ({
      at: [0, 0.44, 0.34 - i * 0.15],
      turn: [0.06 * i - 1.9, 1.9 - 0.06 * i],
      tips: 11 - (i % 2),
      reach: 0.33,
      lift: 0.02,
      fall: 0.3,
    }),
  );
  const whiskers = several(3, (i) => spike([0.09, 0.535, 1.08], [0.28, 0.56 - i * 0.055, 1.04 - i * 0.015], 0.006));
  const back = trunkBones(prowler);
  const parts = [
    solid('fur', fleshBones(prowler), 2400, body, {
      cell: 0.014,
      softness: 0.035,
      // The back gets 0.11 and the belly 0.61. The second term lightens the throat: a side-facing
      // spot there, beyond z 0.8 and below 0.52, comes to 0.96.
      tone: ({ y, z, normal }) => 0.36 - normal[1] * 0.25 + 0.6 * smoothstep(0.55, 0.8, z) * smoothstep(0.58, 0.52, y),
      importance: (_x, _y, z) => (z > 0.9 ? 2.5 : 1),
    }),
    shaped('fur', back, () => ruffs(trunk, pelt), {
      softness: 0.035,
      // Starts at 0.12, close to the 0.11 of the back under it, so the roots of the pelt don't
      // stand out.
      tone: ({ along }) => 0.12 + 0.1 * along,
      shade: furShade,
    }),
    shaped('reed', back, () => strands(reeds, FUR, { mirror: true }), { tone: ({ along }) => along, shade: lockShade }),
    ...on('reed', 'chest', ...rushes.map(([root, neck]) => rod(root, neck, 0.009))),
    ...on('rush', 'chest', ...rushes.map(([, neck, top]) => rod(neck, top, 0.026, 0.022, 6))),
    ...on('dark', 'head', bead([0, 0.568, 1.125], [0.04, 0.024, 0.022])),
    solid('fur', 'jaw', 90, mirrored(limb([0.04, 0.48, 0.9], [0.018, 0.478, 1.07], 0.045, 0.028)), {
      loose: true,
      // The jaw is a separate solid, and this matches it to the pale throat.
      tone: () => 1,
    }),
    mouth([0, 0.5, 0.98], [0.06, 0.022, 0.1]),
    ...onBoth('bone', 'head', joinShapes(...whiskers), spike([0.05, 0.51, 1.09], [0.055, 0.43, 1.1], 0.014)),
    roundEar([0.135, 0.64, 0.86], [0.034, 0.036, 0.02]),
    claws(prowler, 1.3),
    ...beastEyes(body, { at: [0.078, 0.605, 1.015], yaw: 30, size: 0.031 }),
  ];
  return quadruped(prowler, parts, {
    fur: coat(0x6a4a38, 0xa07850, 0xc8a878, 0xf0e4c0),
    reed: coat(0x5c7434, 0xa0b04c, 0xecdc88),
    rush: dye(0x7a4628),
    eye: dye(0xd4f04a),
  });
}
