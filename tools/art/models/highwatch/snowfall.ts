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
/** Of snow on a roof: the share of its way up, how thick it lies, and how light it is. */
const WIND = [
  [0, 0, 0.82],
  [0.02, 0.8, 0.82],
  [0.2, 1, 0.94],
  [0.42, 0.8, 1],
  [0.7, 1, 0.95],
  [1, 0.8, 1],
] as const;

/** What hasn't slid off yet: from the ridge down to about `low`. */
export function snowOn(model: SolidModel, slope: Slope, low: number, columns: number, top = 1): void {
  const joints = spread(-1, 1, columns + 1);
  // From its lip, which hangs over, to the ridge. The wind has been at it: no two steps of it are as thick.
  const rings = joints.map((along): Triple[] => {
    const edge = Math.max(-0.02, low + model.stray(0.13));
    return WIND.map(([share, lift]) => {
      const up = edge + share * (top - edge);
      return slope(along, up - (share ? 0 : 0.03), lift * THICK * (share && share < 1 ? 1 + model.stray(0.25) : 1));
    });
  });
  for (let k = 1; k < joints.length; k++)
    for (let row = 1; row < WIND.length; row++) {
      const [left, right] = [rings[k - 1], rings[k]];
      const corners = [left[row - 1], right[row - 1], right[row], left[row]];
      model.face(corners, snow, WIND[row][2] + model.stray(0.03));
    }
}
