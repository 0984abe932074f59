// The worn ways of the field. Nothing grows on them, and the ground keeps their traces.
import type { Point } from '../../shared/geometry';
import { clamp01 } from '../../shared/numbers';

type Line = readonly (readonly [x: number, z: number])[];

/** From the gate through the arch into the hall. */
const highWay: Line = [
  [0, -110],
  [0, -91],
  [5, -77],
  [13, -58],
  [12.5, -46],
  [7, -28],
  [6.5, -10],
];
/** Sunken between its banks, out of sight of the gate. */
export const sunkenLane: Line = [
  [-1, -99],
  [-12, -92],
  [-25, -80],
  [-28.5, -67],
  [-26, -56],
  [-28, -44],
  [-37, -22],
  [-38, 0],
];
/** Behind the ridge, from the graveyard along the edge. */
const edgeWay: Line = [
  [18, -130],
  [30, -127],
  [36, -118],
  [41, -100],
  [41.5, -78],
  [40, -56],
  [35, -40],
  [38, -18],
  [38, 0],
];
const halfTracks: readonly Line[] = [highWay, sunkenLane, edgeWay];

export function distanceToLine(line: Line, x: number, z: number): number {
  let nearest = Infinity;
  for (let k = 1; k < line.length; k++) {
    const [ax, az] = line[k - 1];
    const [dx, dz] = [line[k][0] - ax, line[k][1] - az];
    const share = clamp01(((x - ax) * dx + (z - az) * dz) / (dx * dx + dz * dz));
    const [ox, oz] = [x - ax - dx * share, z - az - dz * share];
    nearest = Math.min(nearest, ox * ox + oz * oz);
  }
  return Math.sqrt(nearest);
}

/** From the middle of the nearest track. */
export function trackDistance({ x, z }: Point): number {
  let nearest = Infinity;
  for (const line of halfTracks) nearest = Math.min(nearest, distanceToLine(line, x, z), distanceToLine(line, -x, -z));
  return nearest;
}
