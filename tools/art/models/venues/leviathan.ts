// What keeps order in the drowned court. It has never had to do more than swim past. Its head points to +z.

import { lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import { ball, type Field, form, gradient, grow, limb, melt, mirrored, pullOnto, tubeField } from '../kit/field';
import type { GlbMesh } from '../kit/glb';
import { type Colour, sculpted, shining } from './sculpted';

const BACK: Colour = [0.07, 0.13, 0.19];
const BELLY: Colour = [0.52, 0.62, 0.6];
const LIGHT: Colour = [0.5, 1, 0.86];

/**
 * Blended with a wide radius of 1.4 so that the chest, the flanks and the tapering tail read as
 * one body.
 */
const trunk = melt(
  1.4,
  ball([0, 0.2, 5], [2.9, 2.7, 6]),
  ball([0, 0, -1], [2.8, 2.6, 8]),
  limb([0, 0.2, -4], [0, 0.7, -15.6], 2.1, 0.55),
  ball([0, 0.7, 9.8], [2, 1.65, 3]),
);
/** Its jaws don't quite close. */
const jaws = melt(
  0.5,
  limb([0, 0.9, 10.5], [0, 0.5, 18.2], 1.35, 0.62),
  limb([0, -0.6, 8.6], [0, -1.75, 16.6], 1.2, 0.5),
  ball([0.85, 1.5, 11.2], [0.7, 0.6, 1.5]),
);
/**
 * One `outward` serves the whole path, so a fin doesn't twist. The directions passed in are of
 * length 1: 0.41 and 0.912 squared add up to 1.
 */
const fin = (path: number[][], outward: number[], halfWidth: number[], flat: number): Field =>
  tubeField({ path, outward: path.map(() => outward), halfWidth, flat });
/**
 * Side fins are modelled at +x and mirrored, while tail and comb stand on the middle plane. The
 * lights are laid on this same field, so they follow a change of shape.
 */
const body: Field = mirrored(
  form(
    trunk,
    grow(0.8, jaws),
    grow(
      0.9,
      fin(
        [
          [2, -0.9, 6.4],
          [5.6, -2.9, 4.2],
          [9.6, -4.6, -0.6],
        ],
        [0.41, 0.912, 0],
        [1.8, 1.7, 0.55],
        0.38,
      ),
    ),
    grow(
      0.7,
      fin(
        [
          [1.4, -0.6, -6.6],
          [3.8, -2.2, -8.4],
          [6, -3.2, -11],
        ],
        [0.41, 0.912, 0],
        [1.2, 1.1, 0.4],
        0.32,
      ),
    ),
    // A tail like a sickle, and a comb from the neck down.
    grow(
      0.7,
      fin(
        [
          [0, 0.6, -14.6],
          [0, 3, -16.6],
          [0, 6.2, -18.9],
        ],
        [1, 0, 0],
        [1.3, 1.25, 0.4],
        0.34,
      ),
    ),
    grow(
      0.7,
      fin(
        [
          [0, 0.6, -14.8],
          [0, -1.4, -16.4],
          [0, -3.6, -18],
        ],
        [1, 0, 0],
        [1.2, 1, 0.4],
        0.34,
      ),
    ),
    ...[5.4, 1.6, -2.2, -5.6, -8.6].map((z, k) =>
      grow(
        0.5,
        fin(
          [
            [0, 1.9 - 0.2 * k, z],
            [0, 4.3 - 0.5 * k, z - 2.1],
            [0, 5.6 - 0.62 * k, z - 4],
          ],
          [1, 0, 0],
          [1.5, 0.9, 0.35],
          0.36,
        ),
      ),
    ),
  ),
);

function hide([x, y, z]: readonly number[], [, up]: readonly number[]): Colour {
  // Pale skin has to be both low and facing down, so the upper side of a low part stays dark. The
  // dividing line rises toward the tail, by 0.3 at z = -10, as the trunk does.
  const below = smoothstep(0.2, -0.9, y - 0.03 * Math.max(0, -z)) * smoothstep(0.35, -0.3, up);
  // Beyond the trunk's 2.9 yards the skin counts as fin and keeps the colour of the back, even
  // underneath.
  const onFins = smoothstep(2.9, 3.6, Math.abs(x));
  // Its belly has plates.
  const pleats = 0.7 + 0.3 * smoothstep(-0.3, 0.4, Math.sin(2.4 * z));
  return BACK.map((part, k) => lerp(part, BELLY[k] * pleats, below * (1 - onFins))) as unknown as Colour;
}

/** Along its sides, from the eye to the tail, and as large as lanterns. */
function lights(): [number, number, number][][] {
  // Index 0 is the eye, set apart at z 12 and larger. The rest run from z 7.25 back to -15.5 and
  // shrink from 0.29 to about 0.15.
  const spots = Array.from({ length: 15 }, (_, k) => ({
    z: k ? 9 - 1.75 * k : 12,
    y: k ? 0.7 + 0.03 * k : 1.5,
    r: k ? 0.3 - 0.011 * k : 0.42,
  }));
  return spots.flatMap(({ z, y, r }) =>
    [-1, 1].map((side) => {
      // Starts five yards out, clear of the flank, and is drawn in to the skin, so no depth has to
      // be worked out by hand.
      const middle = pullOnto(body, [side * 5, y, z], 24, 0.05, 3);
      const [nx, ny, nz] = gradient(body, middle, 0.1);
      // Level and at right angles to the normal. Its length is near 1 on a steep flank but falls
      // to 0 where the skin looks straight up, so spots belong on the sides.
      const across = [nz, 0, -nx];
      // The cross product of the normal and `across`. Taken in this order the corners run
      // counter-clockwise seen from outside, which `shining` needs to make the spot face outward.
      const up = [ny * across[2] - nz * across[1], nz * across[0] - nx * across[2], nx * across[1] - ny * across[0]];
      return Array.from({ length: 6 }, (_, corner) => {
        const turn = (2 * Math.PI * corner) / 6;
        // The 0.09 along the normal lifts the flat spot off the curved skin, which would otherwise
        // swallow parts of it.
        return [0, 1, 2].map(
          (axis) =>
            middle[axis] + 0.09 * [nx, ny, nz][axis] + r * (Math.cos(turn) * across[axis] + Math.sin(turn) * up[axis]),
        ) as [number, number, number];
      });
    }),
  );
}

export const leviathan = (): GlbMesh[] => [
  sculpted(body, { name: 'Hide', colour: hide, cell: 0.2, triangles: 4200, reach: 2 }),
  shining('spotGlow', LIGHT, lights()),
];
