// A dragon as the garrison's gunners learn it: life-size, in lime on the floor of the square, and cut up like a calf.

import { at, type Triple } from '../solid/faces';
import { around, type SolidModel } from '../solid/solidModel';
import { lime } from './paints';

type Spot = readonly [x: number, z: number];
const LIE = 0.12; // yards above the ground

/**
 * Pairs up a flat list: 8.5, 0.7, 6, 3.3 becomes [8.5, 0.7] and [6, 3.3]. Keep the count even, for
 * an odd number at the end is dropped without a word.
 */
const trace = (...numbers: number[]): Spot[] =>
  Array.from({ length: numbers.length / 2 }, (_, k) => [numbers[2 * k], numbers[2 * k + 1]]);

/**
 * The corners run counter-clockwise as seen from above whichever way the stroke goes, so strokes
 * of the mirrored half still face up. With both ends on one spot, the 1 keeps the division from
 * giving NaN.
 */
function stroke(model: SolidModel, [ax, az]: Spot, [bx, bz]: Spot, width: number): void {
  const length = Math.hypot(bx - ax, bz - az) || 1;
  const [x, z] = [((bz - az) / length) * width * 0.5, (-(bx - ax) / length) * width * 0.5];
  const corners: Triple[] = [
    [ax - x, LIE, az - z],
    [bx - x, LIE, bz - z],
    [bx + x, LIE, bz + z],
    [ax + x, LIE, az + z],
  ];
  model.face(corners, lime, 0.94 + model.stray(0.06));
}

/** Laid by hand, out of a bucket: no line is of one width. */
function line(model: SolidModel, spots: readonly Spot[], width = 0.3): void {
  for (let k = 1; k < spots.length; k++) {
    const [[ax, az], [bx, bz]] = [spots[k - 1], spots[k]];
    const [dx, dz] = [bx - ax, bz - az];
    // A share of the piece's own length that comes to 0.35 of the width. At 0.32 wide each end
    // runs on by 0.112 yards, which covers the notch where two pieces meet at an angle.
    const over = (0.35 * width) / (Math.hypot(dx, dz) || 1);
    stroke(model, [ax - dx * over, az - dz * over], [bx + dx * over, bz + dz * over], width * (1 + model.stray(0.2)));
  }
}

/**
 * About one dash to 0.8 yards, and at least one. A line of 1.6 yards gets two, from 0.12 to 0.6
 * and from 0.92 to 1.4.
 */
function dashes(model: SolidModel, from: Spot, to: Spot): void {
  const count = Math.max(1, Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / 0.8));
  const on = (share: number): Spot => [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
  for (let k = 0; k < count; k++) stroke(model, on((k + 0.15) / count), on((k + 0.75) / count), 0.17);
}

/** Here. */
function cross(model: SolidModel, [x, z]: Spot, size: number): void {
  for (const side of [-1, 1]) stroke(model, [x - size, z - side * size], [x + size, z + side * size], 0.24);
}

function hoop(model: SolidModel, [x, z]: Spot, radius: number, width: number): void {
  const spots = around(18).map((turn): Spot => [x + radius * Math.sin(turn), z + radius * Math.cos(turn)]);
  // The first spot comes again at the end, or the ring would stay open by one piece.
  line(model, [...spots, spots[0]], width);
}

/** One half, from the snout to the tip of the tail. The other is the same. */
const HEAD = trace(
  0,
  -13.2,
  0.6,
  -12.7,
  0.7,
  -11.7,
  1.25,
  -10.7,
  2.1,
  -8.9,
  1,
  -9.6,
  0.7,
  -8.5,
  0.75,
  -7,
  1.1,
  -5.6,
  1.9,
  -4.6,
);
/**
 * Starts on the last spot of HEAD and ends on the first of REAR. The three are drawn as separate
 * lines, so move a shared spot in both lists.
 */
const WING = trace(
  1.9,
  -4.6,
  4.8,
  -6.3,
  7.1,
  -8,
  9.2,
  -6.3,
  10,
  -3.4,
  8.3,
  -2.2,
  8.5,
  0.7,
  6.6,
  0.6,
  6,
  3.3,
  3.9,
  2.1,
  2.1,
  2.6,
);
const REAR = trace(
  2.1,
  2.6,
  2.3,
  4,
  3.6,
  4.9,
  3.9,
  6.6,
  3.2,
  6.1,
  2.8,
  6.8,
  2.3,
  6,
  1.4,
  6.4,
  0.9,
  8.6,
  0.55,
  11,
  1.5,
  11.9,
  0,
  13.6,
);
/**
 * The third spot of WING. The ends of FINGERS are spots of WING too, and all three have to move
 * with it.
 */
const WRIST: Spot = [7.1, -8];
const FINGERS = trace(8.5, 0.7, 6, 3.3);

export function dragonChart(model: SolidModel): void {
  for (const side of [-1, 1]) {
    const mirror = ([x, z]: Spot): Spot => [side * x, z];
    for (const part of [HEAD, WING, REAR]) line(model, part.map(mirror), 0.32);
    for (const tip of FINGERS) line(model, [mirror(WRIST), mirror(tip)], 0.17);
    dashes(model, mirror([2, -4.3]), mirror([2.2, 2.4]));
    cross(model, mirror([3.5, -3.4]), 0.5);
    model.lump(at(side * 0.5, 0.02, -10.9), [0.17, 0.14, 0.24], lime);
  }
  // These cuts run from flank to flank, so they are drawn once, outside the loop over the halves.
  for (const [z, half] of [
    [-9.4, 0.8],
    [-6.8, 0.7],
    [-3.6, 1.9],
    [3.4, 2],
    [6.6, 1.2],
    [9.6, 0.7],
  ])
    dashes(model, [-half, z], [half, z]);
  hoop(model, [0, 0], 1.6, 0.32);
  hoop(model, [0, 0], 2.4, 0.2);
}
