// Snow, which lies here in every corner from the first frost to the midsummer leave.

import type { Matrix4 } from 'three';
import { clamp } from '../../../../src/game/content/shared/numbers';
import type { Triple } from '../solid/faces';
import type { Paint } from '../solid/paints';
import type { Slope } from '../solid/slope';
import { type SolidModel, spread } from '../solid/solidModel';
import { footShade, paleShade, snow, snowShade } from './paints';

/** Of a drift from its foot to the wall: how far out and how high, as shares, and what lies below. */
const BACK = [
  [1, 0],
  [0.9, 0.035],
  [0.76, 0.16],
  [0.6, 0.42],
  [0.42, 0.73],
  [0.22, 0.94],
  [0, 1],
] as const;
/** Bluest toward its foot, so that it has no hard edge on trodden ground. */
const SHADES = [footShade, snowShade, paleShade, snow, snow, snow];
const COLUMN = 0.42; // yards

/** Blown against a wall, which `place` is the foot of and looks out of. The wind has rounded its back. */
export function drift(
  model: SolidModel,
  place: Matrix4,
  length: number,
  depth: number,
  height: number,
  paint?: Paint,
): void {
  bank(model, place, length, [depth], height, paint);
}

/** In the open it has a second side, `behind` its ridge. */
export function bank(
  model: SolidModel,
  place: Matrix4,
  length: number,
  [before, behind]: readonly [before: number, behind?: number],
  height: number,
  paint?: Paint,
): void {
  const [slow, quick] = [2 * Math.PI * model.random(), 2 * Math.PI * model.random()];
  // Closer together toward its ends, which are round too: it grows flat before it grows narrow.
  const columns = spread(-1, 1, Math.max(9, Math.round(length / COLUMN) + 1)).map((share) => {
    const along = Math.sin((Math.PI / 2) * share);
    const rise = Math.cos((Math.PI / 2) * share);
    const wave = 1 + 0.13 * Math.sin(2.6 * along + slow) + 0.05 * Math.sin(7 * along + quick);
    return { x: (along * length) / 2, high: height * wave * rise ** 1.5, wide: wave * rise ** 0.6 };
  });
  const side = (depth: number) =>
    BACK.map(([out, up]) => columns.map(({ x, high, wide }): Triple => [x, high * up, depth * wide * out]));
  const rows = [...side(before), ...(behind ? side(-behind).reverse().slice(1) : [])];
  const shades = [...SHADES, ...SHADES.toReversed()].slice(0, rows.length - 1);
  model.within(place, () => model.rounded(rows, paint ? shades.map(() => paint) : shades));
}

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

/** What hasn't slid off yet: from the ridge down to about `low`, which may differ `along` the roof. */
export function snowOn(
  model: SolidModel,
  slope: Slope,
  low: number | ((along: number) => number),
  columns: number,
  top = 1,
): void {
  const joints = spread(-1, 1, columns + 1);
  // From its lip, which hangs over, to the ridge. The wind has been at it: no two steps of it are as thick.
  const rings = joints.map((along): Triple[] => {
    const edge = clamp((typeof low === 'number' ? low : low(along)) + model.stray(0.13), -0.02, top);
    return WIND.map(([share, lift]) => {
      const up = edge + share * (top - edge);
      return slope(along, up - (share ? 0 : 0.03), lift * THICK * (share && share < 1 ? 1 + model.stray(0.25) : 1));
    });
  });
  for (let k = 1; k < joints.length; k++)
    for (let row = 1; row < WIND.length; row++) {
      const [left, right] = [rings[k - 1], rings[k]];
      const corners = [left[row - 1], right[row - 1], right[row], left[row]];
      // A tone for each corner keeps a face whole. Cut into a grid, it would meet its neighbours between their corners,
      // and the dark roof would glitter through the seam.
      model.face(corners, snow, Array(4).fill(WIND[row][2] + model.stray(0.03)));
    }
}
