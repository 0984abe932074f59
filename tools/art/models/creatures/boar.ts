/*
 * Describes a boar as a set of joints and then builds its shape around them. A single smooth body
 * is melted together first; tufts of hair are then laid on that same surface in layers, and the
 * eyes are placed on it as well. Skin and hair draw on one rule of tone, so that the coat blends
 * into what lies beneath. Snout, jaw, tusks, ears, tail and hooves are added as separate parts.
 */
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { type Part, shaped, solid } from '../kit/body';
import { ball, block, carve, form, grow, limb, melt, mirrored } from '../kit/field';
import { tube } from '../kit/grids';
import { FUR, lock, strands } from '../kit/locks';
import { bump, several } from '../kit/maths';
import { hooves, legs, mouth, trunkBones } from './beastParts';
import { furShade } from './fur';
import { beastEyes, beastOf, fleshBones } from './quadruped';
import { type Layer, ruffs } from './ruffs';

const { PI, abs } = Math;

const pair = { pair: true };

/**
 * Places in metres, with z towards the nose. Legs and hooves are built from this, but most shapes
 * below repeat the places in numbers of their own: a jaw or ear moved here must be moved there
 * too, or it turns about the wrong point.
 */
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
  // Three overlapping balls, biggest at the shoulders and smaller towards the rump, which give the
  // front-heavy outline.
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
  // Modelled on the side of positive x, where jowl, brow and legs are given once; `mirrored`
  // supplies the other. Hair and eyes are set on this field, so a change to it shifts them too.
  const body = mirrored(
    form(
      trunk,
      grow(0.07, limb([0, 0.72, 0.54], [0, 0.93, 0.2], 0.06, 0.08)), // a wedge for the mane to grow on
      grow(0.07, limb([0, 0.93, 0.2], [0, 0.74, -0.36], 0.08, 0.06)),
      grow(0.08, skull),
      ...legs(boar, [0.125, 0.075, 0.043], [0.135, 0.075, 0.04]).map((leg) => grow(0.04, leg)),
    ),
  );
  // Dark are a cape on the shoulders and a stripe from there to the tail.
  const isMane = (x: number, y: number, z: number) =>
    z < 0.62 && (y > 0.92 - 0.3 * bump(z, 0.26, 0.34) || (y > 0.6 && abs(x) < 0.07));
  // Angles count from straight up, so each layer saddles the back. From neck to shoulders, z 0.5
  // to 0.11, they narrow from 1.35 to 0.99 a side and from 13 tips to 7.
  const cape = several(
    4,
    (i): Layer => ({
      at: [0, 0.64, 0.5 - 0.13 * i],
      turn: [0.12 * i - 1.35, 1.35 - 0.12 * i],
      tips: 13 - 2 * i,
      reach: 0.3,
      lift: 0.055, // over the flanks' fur
      fall: 1.5,
    }),
  );
  // Ten narrow rows from the head down the spine, z 0.56 to about -0.27. Turns of 4 and 3 tips
  // keep the bristles of neighbouring rows from lining up.
  const crest = several(
    10,
    (i): Layer => ({
      at: [0, 0.76 - 0.006 * i, 0.56 - 0.092 * i],
      way: [0, 0.42 - 0.03 * i, -1],
      turn: [0.03 * i - 0.8, 0.8 - 0.03 * i],
      tips: i % 2 ? 4 : 3,
      reach: 0.26 - 0.009 * i,
      lift: 0.03 + 0.035 * bump(i, 3, 3),
      fall: 0.9,
    }),
  );
  // One side only; the part is paired later. A lift of 0.006 keeps these tufts flat, under the
  // cape at 0.055.
  const flanks = several(
    4,
    (i): Layer => ({
      at: [0, 0.55, 0.1 - 0.15 * i],
      turn: [0.6, 2.2],
      tips: 8,
      reach: 0.26,
      lift: 0.006,
      fall: 0.3,
    }),
  );
  // These ranges run through PI, straight down, so the hair hangs below throat and belly. The
  // first spans 1.2 to about 5.08, the others a narrower strip.
  const beard: Layer[] = [
    { at: [0, 0.56, 0.45], turn: [1.2, 2 * PI - 1.2], tips: 12, reach: 0.22, lift: 0.05, fall: 0.7 },
    { at: [0, 0.55, 0.12], turn: [2.2, 2 * PI - 2.2], tips: 5, reach: 0.2, lift: 0.06, fall: 0 },
    { at: [0, 0.55, -0.08], turn: [2.2, 2 * PI - 2.2], tips: 5, reach: 0.2, lift: 0.06, fall: 0 },
  ];
  // Darker on top and towards the feet: a surface facing sideways has 0.5 at the flank and 0 at a
  // height of 0.2, one facing up 0.25 at the back. Hair passes the height of its root, not of its
  // tip, and so matches the skin it grows from.
  const skinTone = (y: number, up: number) => 0.5 - up * 0.25 - smoothstep(0.36, 0.2, y) * 0.5;
  // One nostril is carved off centre; mirroring makes the second.
  const snout = form(
    block([0, 0.425, 0.925], [0.068, 0.056, 0.022], 0.02),
    grow(0.02, ball([0, 0.435, 0.92], [0.075, 0.066, 0.025])),
    carve(0.006, ball([0.028, 0.428, 0.95], [0.015, 0.022, 0.018])),
  );
  return [
    solid('fur', fleshBones(boar), 1750, body, {
      cell: 0.013,
      softness: 0.035,
      // The mane is tone 0, in a cape that reaches down to a height of about 0.62 at the shoulders
      // and a stripe 0.07 to each side of the spine. It ends at z 0.62, before the muzzle starts
      // to lighten at 0.64.
      tone: ({ x, y, z, normal }) => (isMane(x, y, z) ? 0 : skinTone(y, normal[1]) + smoothstep(0.64, 0.82, z) * 0.6),
      importance: (_x, _y, z) => (z > 0.6 ? 2 : 1),
    }),
    shaped('fur', [...trunkBones(boar), 'head'], () => ruffs(body, [...cape, ...crest]), {
      // 0 at the root, like the mane's skin below, and 0.16 at the tip. The square keeps the light
      // to the ends: halfway it is just 0.04.
      tone: ({ along }) => 0.16 * along ** 2,
      shade: (spot) => 0.5 * furShade(spot),
    }),
    shaped('fur', trunkBones(boar), () => ruffs(body, beard), {
      tone: ({ along, normal, root }) => skinTone(root[1], normal[1]) - 0.08 + 0.12 * along,
      shade: furShade,
    }),
    shaped('fur', trunkBones(boar), () => ruffs(body, flanks), {
      pair: true,
      tone: ({ normal, root }) => skinTone(root[1], normal[1]),
      // Squeezes `along` from 0 to 1 into 0.35 to 0.65 and weakens `up`, so the flank tufts show
      // less contrast than the beard and don't stand out as separate locks.
      shade: (spot) => furShade({ ...spot, along: 0.5 + 0.3 * (spot.along - 0.5), up: 0.3 * spot.up }),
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
            [0.04, 0.37, 0.77, 0.036],
            [0.13, 0.4, 0.85, 0.038],
            [0.185, 0.51, 0.9, 0.028],
            [0.15, 0.66, 0.86, 0.001],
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
