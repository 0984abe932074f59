// How a roof is covered: in rows from the eaves up, each over the heads of the one below.

import type { Triple } from './faces';

/** A place on a roof: `along` it from -1 to 1 as one faces it, `up` from eaves to ridge, raised by `lift` yards. */
export type Slope = (along: number, up: number, lift: number) => Triple;

const UNDER = -0.02;
/** The next row lies on it. */
const HEAD = 0.03;

/** The upper side of a slate, a shingle or a frond, and the end at its foot, by which one sees how `thick` it is. */
export function lapped(
  slope: Slope,
  [left, right]: readonly [number, number],
  [foot, head]: readonly [number, number],
  thick: number,
): { upper: Triple[]; end: Triple[] } {
  const lip = [slope(left, foot, thick), slope(right, foot, thick)];
  return {
    upper: [...lip, slope(right, head, HEAD), slope(left, head, HEAD)],
    end: [slope(left, foot, UNDER), slope(right, foot, UNDER), lip[1], lip[0]],
  };
}
