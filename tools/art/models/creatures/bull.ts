// A bull: a hump of shoulder, a square brow, and horns that point where he is going.

import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Figure, shaped, solid } from '../kit/body';
import { ball, block, form, grow, limb, melt, mirrored } from '../kit/field';
import { bead, joinShapes } from '../kit/grids';
import { several } from '../kit/maths';
import { cord, horn, onBoth } from '../kit/sketch';
import { coat, quadruped } from './beastFigure';
import { hooves } from './beastParts';
import { furShade } from './fur';
import { blade, plumage } from './hide';
import { HOOFED_LEGS, hoofedLeg } from './horse';
import { beastEyes, beastOf, fleshBones, LEGS } from './quadruped';
import { type Layer, ruffs } from './ruffs';

/**
 * Points are given as side, height and forward, so the nose lies at z = 1.36 and the tail at
 * negative z. `wildBull` reads the legs and the tail from this frame, but its trunk, skull, horns
 * and eyes are placed by hand. Move a joint here and those have to be moved to match.
 */
export const bull = beastOf({
  strikes: 'bull',
  legs: 1.2,
  legShape: HOOFED_LEGS,
  track: 0.24,
  fore: 0.46,
  hind: -0.56,
  back: 1.05,
  girth: 0.32,
  neck: [0, 1.16, 0.62],
  head: [0, 1.2, 0.96],
  jaw: [0, 1.02, 1.04],
  nose: [0, 0.96, 1.36],
  ear: [0.2, 1.24, 0.96],
  tail: [
    [0, 1.26, -0.84],
    [0, 1.1, -0.95],
    [0, 0.85, -0.98],
    [0, 0.58, -0.97],
  ],
});

/**
 * One horn, at positive x; `onBoth` supplies the other. It runs outward to x = 0.52, then turns up
 * and forward while the tip comes back in to 0.44.
 */
export const BULL_HORN = [
  [0.14, 1.34, 1.02],
  [0.4, 1.36, 1.02],
  [0.52, 1.48, 1.2],
  [0.44, 1.62, 1.46],
];

/**
 * Trunk, skull and legs are first built as fields and joined into one body, which becomes the hide
 * and carries the eyes. The trunk is also kept by itself, because the shag is laid on that and not
 * on the joined form.
 */
export function wildBull(): Figure {
  const trunk = melt(
    0.16,
    ball([0, 1.04, 0.36], [0.38, 0.46, 0.44]),
    ball([0, 1.4, 0.34], [0.22, 0.24, 0.3]), // hump
    ball([0, 1, -0.12], [0.35, 0.35, 0.46]),
    ball([0, 1.06, -0.56], [0.29, 0.29, 0.3]),
    limb([0, 1.14, 0.6], [0, 1.2, 0.92], 0.31, 0.2),
    ball([0, 0.84, 0.74], [0.07, 0.24, 0.2]), // dewlap
  );
  // Blended over 0.07 against the trunk's 0.16, so that the block of the brow keeps its corners.
  const skull = melt(
    0.07,
    block([0, 1.22, 1.06], [0.19, 0.16, 0.14], 0.09),
    limb([0, 1.14, 1.12], [0, 1, 1.3], 0.14, 0.115),
  );
  const body = mirrored(
    form(trunk, grow(0.05, skull), ...LEGS.map((leg) => grow(0.06, hoofedLeg(bull.frame, leg, 1.3)))),
  );
  // A heavy cape from the brow over the hump, and a beard down the dewlap.
  const shag: Layer[] = [
    ...several(
      7,
      (i): Layer => ({
        at: [0, 1.14, 0.9 - i * 0.12],
        turn: [0.14 * i - 2.1, 2.1 - 0.14 * i],
        tips: 14 - i,
        reach: 0.36,
        lift: 0.05,
        fall: 1.3,
      }),
    ),
    ...several(
      3,
      (i): Layer => ({
        at: [0, 0.96, 0.86 - i * 0.12],
        way: [0, -0.9, -0.4],
        turn: [1.9, 2 * Math.PI - 1.9],
        tips: 7,
        reach: 0.3,
        lift: 0.06,
      }),
    ),
  ];
  // Three locks step outward from the midline, at x = 0, 0.05 and 0.1, and drop forward over the
  // brow.
  const forelock = several(3, (i) => blade([i * 0.05, 1.4, 1.08], [i * 0.06, 1.26, 1.24], 0.045, [0, 0.6, 1], 0.04));
  // The tail bones are filtered out of the hide because the tail is a cord of its own, bound to
  // them further down.
  const parts = [
    solid(
      'fur',
      fleshBones(bull).filter((name) => !name.startsWith('tail')),
      2900,
      body,
      {
        cell: 0.018,
        softness: 0.05,
        // Darkens what faces up and lightens what faces down: 0.25 on a level back, 0.65 under the
        // belly. The muzzle gains 0.55 by z = 1.34. The last term has its edges from high to low,
        // so it grows downward and takes 0.25 off below y = 0.2.
        tone: ({ y, z, normal }) =>
          0.45 - 0.2 * normal[1] + 0.55 * smoothstep(1.24, 1.34, z) - 0.25 * smoothstep(0.5, 0.2, y),
        // Past z = 1 there is just the head, which needs finer detail than the flanks.
        importance: (_x, _y, z) => (z > 1 ? 3 : 1),
      },
    ),
    shaped('fur', ['spine', 'chest', 'neck'], () => ruffs(trunk, shag), {
      softness: 0.05,
      // Squared, so that a lock stays dark for most of its length: 0.075 halfway along and 0.3 at
      // the tip.
      tone: ({ along }) => 0.3 * along ** 2,
      shade: (spot) => 0.7 * furShade(spot),
    }),
    plumage('fur', 'head', forelock, [0, 0.3]),
    plumage('fur', 'head', [blade([0.17, 1.22, 0.98], [0.4, 1.17, 0.96], 0.06, [0, 0.3, 1])], [0.3, 0.6]),
    shaped(
      'fur',
      ['tail_1', 'tail_2', 'tail_3'],
      () => joinShapes(cord(0.028, ...bull.frame.tail), bead(bull.frame.tail[3], [0.06, 0.13, 0.06])),
      { tone: () => 0.15 },
    ),
    ...onBoth('bone', 'head', horn(0.075, ...BULL_HORN)),
    ...onBoth('dark', 'head', bead([0.055, 1.01, 1.395], 0.026, 5)),
    hooves(bull, 0.075),
    ...beastEyes(body, { at: [0.16, 1.2, 1.17], yaw: 48, size: 0.04 }),
  ];
  return quadruped(bull, parts, { fur: coat(0x54403c, 0x96705c, 0xbc9c80, 0xecdcc8) });
}
