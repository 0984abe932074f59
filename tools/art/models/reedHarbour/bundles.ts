// Reed is no use by the stalk. Bound as thick as a barrel it floats, bends and bears a roof.

import { at, between, distance, type Triple } from '../solid/faces';
import type { Paint } from '../solid/paints';
import { type SolidModel, spread } from '../solid/solidModel';
import { tube } from '../solid/tube';
import { reed, tar } from './paints';

interface Bundle {
  /** Size of the far end. */
  tip?: number;
  sides?: number;
  paint?: Paint;
  /** Every how many yards a rope goes round it; 0 for none. */
  bound?: number;
}

/** A sheaf of reed along the points, tied with tarred rope. */
export function bundle(
  model: SolidModel,
  spine: readonly Triple[],
  radius: number,
  { tip = 1, sides = 6, paint = reed, bound = 1.4 }: Bundle = {},
): void {
  const last = spine.length - 1;
  const radiusAt = (k: number) => radius * (1 - ((1 - tip) * k) / last);
  tube(model, spine, radiusAt, paint, { sides });
  if (!bound) return;
  let since = bound / 2;
  for (let k = 0; k < last; k++) {
    const length = distance(spine[k], spine[k + 1]);
    for (; since < length; since += bound) {
      const [share, half] = [since / length, Math.min(0.12, 0.3 * radius) / length];
      const thick = 1.1 * radiusAt(k + share) + 0.02;
      model.pole(
        between(spine[k], spine[k + 1], share - half),
        between(spine[k], spine[k + 1], share + half),
        thick,
        tar,
        { sides },
      );
    }
    since -= length;
  }
}

/** What sticks out at the end of a sheaf. */
export function tuft(model: SolidModel, [x, y, z]: Triple, length: number, spreadOut = 0.5, paint = reed): void {
  for (const turn of spread(0, 5.2, 6)) {
    const tilt = spreadOut * (0.5 + 0.5 * model.random());
    model.within(at(x, y, z, turn, tilt), () =>
      model.sheet(
        [
          [-0.09 * length, -0.1, 0],
          [0.09 * length, -0.1, 0],
          [0.03 * length, length * (0.8 + 0.4 * model.random()), 0.1],
        ],
        paint,
        0.85 + 0.15 * model.random(),
      ),
    );
  }
}

/** Points on a curve that is told by a share from 0 to 1. */
export const along = (count: number, curve: (share: number) => Triple, from = 0, to = 1): Triple[] =>
  spread(from, to, count).map(curve);
