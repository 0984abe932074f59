// Snow, which lies here in every corner from the first frost to the midsummer leave.

import type { Matrix4 } from 'three';
import type { Triple } from '../solid/faces';
import { type SolidModel, spread } from '../solid/solidModel';
import { snow } from './paints';

/** How high a drift lies at each share of its depth. */
const SLOPE = [
  [0, 1],
  [0.3, 0.8],
  [0.65, 0.28],
  [1, 0],
] as const;

/** Blown against a wall, which `place` is the foot of and looks out of. */
export function drift(
  model: SolidModel,
  place: Matrix4,
  length: number,
  depth: number,
  height: number,
  paint = snow,
): void {
  const columns = spread(-length / 2, length / 2, Math.max(4, Math.round(length / 0.8) + 1)).map((x, k, all) => {
    const share = Math.sin((Math.PI * (k + 0.25)) / (all.length - 0.5));
    const size = share ** 0.6 * (0.75 + 0.4 * model.random());
    return SLOPE.map(([out, up]): Triple => [x, height * up * size, depth * out * Math.min(1, 0.35 + 0.65 * size)]);
  });
  model.within(place, () => {
    for (let k = 1; k < columns.length; k++)
      for (let row = 1; row < SLOPE.length; row++) {
        const [left, right] = [columns[k - 1], columns[k]];
        model.face([left[row], right[row], right[row - 1], left[row - 1]], paint, 1 - 0.02 * row);
      }
  });
}

/** A point of a roof: `along` from -1 to 1 as one faces it, `up` from eaves to ridge, raised by `lift`. */
export type Slope = (along: number, up: number, lift: number) => Triple;

const THICK = 0.2;

/** What hasn't slid off yet: from the ridge down to about `low`. */
export function snowOn(model: SolidModel, slope: Slope, low: number, columns: number, top = 1): void {
  const joints = spread(-1, 1, columns + 1);
  const edges = joints.map(() => Math.max(-0.02, low + model.stray(0.13)));
  for (let k = 1; k < joints.length; k++) {
    const [left, right, from, to] = [joints[k - 1], joints[k], edges[k - 1], edges[k]];
    const middle = [from, to].map((edge) => edge + 0.4 * (top - edge));
    const lip = [slope(left, from, 0.8 * THICK), slope(right, to, 0.8 * THICK)];
    const belly = [slope(left, middle[0], THICK), slope(right, middle[1], THICK)];
    model.face([slope(left, from - 0.03, 0), slope(right, to - 0.03, 0), lip[1], lip[0]], snow, 0.82);
    model.face([lip[0], lip[1], belly[1], belly[0]], snow);
    model.face([belly[0], belly[1], slope(right, top, 0.8 * THICK), slope(left, top, 0.8 * THICK)], snow);
  }
}
