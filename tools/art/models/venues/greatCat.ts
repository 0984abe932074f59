// The familiar as its teams feel it: crouched behind the maze as behind a sofa, with only its head, its paws and the tip of its
// tail to be seen. Drawn to +z, about six yards across; it is enlarged where it lies.

import { lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { ball, chain, form, grow, limb, melt, mirrored, tubeField } from '../kit/field';
import type { GlbMesh } from '../kit/glb';
import { type Colour, sculpted, shining } from './sculpted';

const CREAM: Colour = [0.86, 0.66, 0.44];
const MILK: Colour = [0.98, 0.93, 0.82];
const BISCUIT: Colour = [0.36, 0.19, 0.09];
const ROSE: Colour = [0.62, 0.24, 0.2];
/**
 * Set by hand to lie on the front of `skull`, not derived from it. Reshape the skull and the eyes
 * stay where they are.
 */
const EYE = { x: 1.42, y: 2.1, z: 2.38, wide: 1.02, high: 0.84, turn: 0.36 };

/**
 * Cheek and muzzle are given for +x alone, as is the ear; `mirrored` supplies the other side when
 * `head` is built. Add new parts at +x or in the middle.
 */
const skull = melt(
  0.5,
  ball([0, 1.8, 0], [3.1, 2.4, 2.4]),
  ball([2.1, 1, 0.2], [1.7, 1.15, 1.3]),
  ball([0.58, 0.86, 2.15], [0.86, 0.62, 0.7]),
  ball([0, 0.45, 1.6], [0.7, 0.45, 0.7]),
  // Its back behind it.
  ball([0, 1.2, -4.2], [2.9, 2.3, 4]),
);
const ear = tubeField({
  path: [
    [1.55, 3, -0.4],
    [2, 4.6, -0.5],
    [2.4, 6.1, -0.7],
  ],
  outward: [
    [0, 0, 1],
    [0, 0, 1],
    [0, 0, 1],
  ],
  halfWidth: [1.6, 0.9, 0.24],
  flat: 0.42,
});
const head = mirrored(form(skull, grow(0.35, ear)));

/**
 * A weight from 0 to 1, not a colour: the sine is cut off below 0.2 and full above 0.6, which
 * gives the stripes soft edges. Taking the size of x keeps both flanks alike.
 */
const striped = (x: number, y: number, z: number) =>
  smoothstep(0.2, 0.6, Math.sin(2.1 * y + 0.9 * z + 0.35 * Math.abs(x)));

function coat([x, y, z]: readonly number[], [, , ahead]: readonly number[]): Colour {
  const side = Math.abs(x);
  // Where the edges of `smoothstep` are given high to low, the weight falls instead of rising:
  // here it is 1 within 0.9 of the muzzle's middle and 0 beyond 1.75.
  const muzzle = smoothstep(1.75, 0.9, Math.hypot(side, 1.25 * (y - 0.9))) * smoothstep(1.1, 1.7, z);
  const chin = smoothstep(0.7, 0.2, y);
  const brow =
    y > 2.7 && z > -0.6 && y < 4.4 ? smoothstep(0.1, 0.6, Math.sin(6 * side + 0.6)) * smoothstep(1.7, 1.2, side) : 0;
  // Needs skin that looks forward, so the back of the ear keeps its fur. The patch leans outward
  // with height and narrows: about 0.4 to either side at y 4.4, 0.14 at 5.5.
  const innerEar =
    smoothstep(0.7, 0.92, ahead) *
    smoothstep(3.5, 4, y) *
    smoothstep(0.72, 0.5, Math.abs(side - 1.9 - 0.28 * (y - 4.4)) + 0.24 * (y - 4));
  const nose = smoothstep(0.52, 0.38, Math.hypot(side, 1.5 * (y - 1.3))) * smoothstep(2.1, 2.4, z);
  // The line starts at 0.66 in the middle, dips to 0.32 about 0.63 out and climbs again, which
  // makes the two curves of a cat's mouth.
  const mouth =
    smoothstep(0.13, 0.05, Math.abs(y - 0.66 + 0.34 * Math.abs(Math.sin(2.5 * side)))) *
    smoothstep(1.6, 1.3, side) *
    smoothstep(1.5, 1.9, z);
  const white = Math.max(muzzle, chin);
  // Stripes begin farther out toward the face and nearer the middle behind: at z = 2 from 2.9
  // aside, at z = -4 almost from the spine. White wins over them, so none cross the muzzle.
  const dark = Math.max(0.8 * striped(x, y, z) * smoothstep(1.9, 2.6, side - 0.5 * z), brow) * (1 - white);
  // The order matters: stripes first, white over them, then rose, and last the mouth, which
  // darkens whatever lies there to as little as a quarter.
  return CREAM.map(
    (part, k) =>
      lerp(lerp(lerp(part, BISCUIT[k], dark), MILK[k], white), ROSE[k], Math.max(innerEar, nose)) * (1 - 0.75 * mouth),
  ) as unknown as Colour;
}

/** An almond that looks a little aside, with its lid half down. `share` is how much of its breadth is meant. */
function almond(side: number, share: number, lift: number): [number, number, number][] {
  const { x, y, z, wide, high, turn } = EYE;
  return Array.from({ length: 16 }, (_, k) => {
    const angle = (2 * Math.PI * k) / 16;
    // `share` narrows the breadth and not the height, so the pupil, at 0.34, is a tall slit within
    // the same lids.
    const across = share * wide * Math.cos(angle);
    const up = high * Math.sin(angle) * (1 - 0.25 * Math.cos(angle) ** 2) + 0.16 * side * across;
    // The cap of about 0.4 cuts off the upper curve, which would reach 0.84, and so draws the lid.
    // Depth falls away toward the outer corner, and `lift` keeps the pupil in front of the eye.
    return [side * x + across, y + Math.min(up, 0.4 + 0.12 * side * across), z - side * Math.tan(turn) * across + lift];
  });
}

function whiskers(): [number, number, number][][] {
  return [-1, 1].flatMap((side) =>
    [-0.35, 0, 0.35].flatMap((k) => {
      const from = [side * 1.2, 0.95 + 0.4 * k, 2.2];
      const to = [side * 5.4, 0.9 + 2.6 * k, 1.5 - Math.abs(k)];
      const strip = [[from[0], from[1] - 0.045, from[2]], to, [from[0], from[1] + 0.045, from[2]]] as [
        number,
        number,
        number,
      ][];
      // `shining` gives an outline one normal, from the order of its corners, so each whisker is
      // returned both ways round to be seen from either side. The copy matters, since `reverse`
      // works in place.
      return [strip, [...strip].reverse()];
    }),
  );
}

export const greatHead = (): GlbMesh[] => [
  sculpted(head, { name: 'Fur', colour: coat, cell: 0.11, triangles: 4200, reach: 2 }),
  shining(
    'eyeGlow',
    [0.95, 0.7, 0.14],
    [-1, 1].map((side) => almond(side, 1, 0)),
  ),
  shining(
    'pupilGlow',
    [0.012, 0.008, 0.02],
    [-1, 1].map((side) => almond(side, 0.34, 0.04)),
  ),
  shining('whiskerGlow', [0.8, 0.74, 0.7], whiskers()),
];

/** Laid over something, toes to +z. */
export const greatPaw = (): GlbMesh[] => [
  sculpted(
    melt(
      0.22,
      limb([0, 0.1, -2.6], [0, 0.75, -0.6], 0.85, 0.8),
      ball([0, 0.72, 0.1], [1.05, 0.62, 0.95]),
      ...[-0.72, -0.25, 0.25, 0.72].map((x) => ball([x, 0.5, 0.95 - 0.35 * x * x], [0.3, 0.42, 0.46])),
    ),
    {
      name: 'Fur',
      colour: ([x, y, z]) => {
        const white = smoothstep(-0.9, -0.3, z);
        // Dark grooves at x = 0 and 0.48 to either side, midway between the toes at 0.25 and 0.72.
        // If the toes move, these must too.
        const cleft =
          smoothstep(0.1, 0.03, Math.min(Math.abs(x), Math.abs(Math.abs(x) - 0.48))) * smoothstep(0.7, 1, z);
        return CREAM.map(
          (part, k) => lerp(lerp(part, BISCUIT[k], striped(x, y, 2 * z)), MILK[k], white) * (1 - 0.6 * cleft),
        ) as unknown as Colour;
      },
      cell: 0.09,
      triangles: 900,
      reach: 0.8,
    },
  ),
];

/** It stands up behind, and its tip hangs over. */
export const greatTail = (): GlbMesh[] => [
  sculpted(
    chain(
      ...Array.from({ length: 12 }, (_, k) => {
        // Divided by 11, not 12, so the last ball lies exactly at t = 1. From 0.8 on the height
        // barely gains, 5.92 to 6.1, while x swings from about 0.86 to 1.81: the tip bends over.
        const t = k / 11;
        return [
          1.5 * Math.sin(2.4 * t) - 1.6 * t * t + 2.4 * smoothstep(0.72, 1, t),
          7.4 * t - 1.3 * smoothstep(0.8, 1, t),
          0,
          lerp(0.62, 0.46, t),
        ];
      }),
    ),
    {
      name: 'Fur',
      colour: ([, y]) =>
        CREAM.map((part, k) => lerp(part, BISCUIT[k], smoothstep(-0.2, 0.3, Math.sin(3.4 * y)))) as unknown as Colour,
      cell: 0.12,
      triangles: 700,
      reach: 1,
    },
  ),
];
