// Exhibit one. It was found in the cell, and nobody has been able to say how it got in.

import { Color } from 'three';
import { FULL_TURN, lerp } from '../../../game/content/shared/numbers';
import type { Mould } from '../moulds';
import { Stonework, type Triple } from '../stonework';

const silver = new Color(0xc9d2da);
const bright = new Color(0xffffff);
const worn = new Color(0x77808c);
const velvet = new Color(0x5c1620);
const gilt = new Color(0xd49a3a);

/** Yards, from the end of its handle to the tip of its bowl. */
const LENGTH = 19;
const BOWL = { x: 5.4, long: 4.3, wide: 2.75 };

/** On its velvet board, in the x-y plane, seen from +z; its middle is at the origin. */
export function makeGreatSpoon(): Mould {
  const work = new Stonework('plain');
  const half = { x: LENGTH / 2 + 1.6, y: 3.3 };
  const panel = (x0: number, y0: number, x1: number, y1: number, z: number, colour: Color, tone = 1) =>
    work.face(
      [
        [x0, y0, z],
        [x1, y0, z],
        [x1, y1, z],
        [x0, y1, z],
      ],
      colour,
      tone,
    );
  panel(-half.x, -half.y, half.x, half.y, 0.05, velvet);
  for (const side of [-1, 1]) {
    panel(-half.x - 0.3, side * half.y - 0.3, half.x + 0.3, side * half.y + 0.3, 0.3, gilt, side > 0 ? 1 : 0.7);
    panel(side * half.x - 0.3, -half.y, side * half.x + 0.3, half.y, 0.3, gilt, 0.85);
  }

  // The bowl: a rim, and a hollow that is dark above and bright below, as hollows are.
  const count = 28;
  const at = (share: number, k: number, out: number): Triple => {
    const turn = (FULL_TURN * k) / count;
    const narrow = 1 - 0.14 * Math.cos(turn);
    return [BOWL.x + share * BOWL.long * Math.cos(turn), share * BOWL.wide * narrow * Math.sin(turn), out];
  };
  const rings = [
    [1, 0.55, 0.9],
    [0.9, 0.75, 1.15],
    [0.82, 0.6, 0.75],
    [0.5, 0.3, 0.6],
    [0, 0.2, 0.6],
  ];
  for (let ring = 1; ring < rings.length; ring++)
    for (let k = 0; k < count; k++) {
      const [[s0, z0, t0], [s1, z1, t1]] = [rings[ring - 1], rings[ring]];
      const light = (share: number, corner: number, tone: number) => {
        const up = Math.sin((FULL_TURN * corner) / count);
        const lit = ring > 1 ? 0.5 - 0.5 * up * share : 0.5 + 0.5 * up;
        return worn
          .clone()
          .lerp(bright, lit ** 1.4)
          .multiplyScalar(tone);
      };
      work.face(
        [at(s0, k, z0), at(s0, k + 1, z0), at(s1, k + 1, z1), at(s1, k, z1)],
        [light(s0, k, t0), light(s0, k + 1, t0), light(s1, k + 1, t1), light(s1, k, t1)],
      );
    }

  const steps = 16;
  const breadth = (share: number) => 0.44 + 0.62 * (1 - share) ** 5 * 1.3 + 0.34 * Math.max(0, share - 0.86) * 5;
  for (let k = 0; k < steps; k++) {
    const [s0, s1] = [k / steps, (k + 1) / steps];
    const [x0, x1] = [s0, s1].map((share) => lerp(-LENGTH / 2, BOWL.x - BOWL.long + 0.3, share));
    const [b0, b1] = [breadth(s0), breadth(s1)];
    work.face(
      [
        [x0, 0, 0.8],
        [x1, 0, 0.8],
        [x1, b1, 0.5],
        [x0, b0, 0.5],
      ],
      bright,
    );
    work.face(
      [
        [x0, -b0, 0.5],
        [x1, -b1, 0.5],
        [x1, 0, 0.8],
        [x0, 0, 0.8],
      ],
      silver,
      0.62,
    );
  }
  return work.mould();
}
