// A hall is built as a ship is, and then turned over: the keel becomes the ridge, and the strakes keep out the snow.

import { lerp } from '../../../../src/game/content/shared/numbers';
import { type Slope, snowOn } from '../highwatch/snowfall';
import { at, type Triple } from '../solid/faces';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { barkLeft, carved, carvedShade, hewn, logs, pitch, sawn, shingles, wool } from './paints';

export interface HullShape {
  /** Half its width amidships, and half its length. */
  half: number;
  long: number;
  eaves: number;
  ridge: number;
  /** How much higher the ridge is at both ends. */
  sheer: number;
  /** How far the ends lean out over the ground, as a bow does. */
  rake: number;
  /** From which share of the slope snow lies, on the left and on the right as one faces the door. */
  snow?: readonly [left: number, right: number];
}

const BELLY = 2.5;
const STRAKE = 0.52;
const LOG = 0.44;
/** Between two joints of the hull. */
const SHINGLES = 3;

export interface Hull extends HullShape {
  /** At `along` from -1 (the stern) to 1 (the door). */
  ridgeAt(along: number): number;
  widthAt(y: number, along: number): number;
  /** Half the length at this height. */
  lengthAt(y: number): number;
}

export function hullOf(shape: HullShape): Hull {
  const { half, long, eaves, ridge, sheer, rake } = shape;
  const ridgeAt = (along: number) => ridge + sheer * Math.abs(along) ** 2.4;
  const widthAt = (y: number, along: number) => {
    const up = Math.min(1, Math.max(0, (y - eaves) / (ridgeAt(along) - eaves)));
    return half * (1 - 0.2 * along * along) * (1 - up ** BELLY);
  };
  const lengthAt = (y: number) => long - rake * Math.max(0, 1 - y / (ridge + sheer)) ** 1.3;
  return { ...shape, ridgeAt, widthAt, lengthAt };
}

function shingle(
  model: SolidModel,
  slope: Slope,
  [left, right]: readonly [number, number],
  [foot, top]: readonly [number, number],
): void {
  const paint = model.pick(shingles);
  const tone = 0.88 + model.stray(0.12);
  const [under, over] = [-0.02, 0.16].map((lift) => [slope(left, foot, lift), slope(right, foot, lift)]);
  const head = [slope(left, top, 0.03), slope(right, top, 0.03)];
  model.face([over[0], over[1], head[1], head[0]], paint, tone);
  model.face([under[0], under[1], over[1], over[0]], paint, 0.45 * tone);
  // Its sides are what one sees of it from before the door.
  model.face([under[0], over[0], head[0]], paint, tone);
  model.face([over[1], under[1], head[1]], paint, tone);
}

/** The roof, which is nearly all of it. */
export function planking(model: SolidModel, hull: Hull): void {
  const { long, eaves, ridge, snow = [0, 0.6] } = hull;
  for (const [k, covered] of snow.entries()) {
    const side = k ? 1 : -1;
    const slope: Slope = (along, up, lift) => {
      const y = eaves + (hull.ridgeAt(along) - eaves) * up;
      return [along * hull.lengthAt(y), y + 0.7 * lift * up, hull.widthAt(y, along) + lift * (1.1 - 0.5 * up)];
    };
    model.within(at(0, 0, 0, (side * Math.PI) / 2), () => {
      const rows = Math.round((ridge - eaves) / STRAKE);
      const joints = spread(-1, 1, Math.max(5, Math.round(long * 2)));
      for (let row = 0; row < rows; row++) {
        const [foot, top] = [row / rows, Math.min(1, (row + 1.15) / rows)];
        if (foot > covered + 0.16) break;
        for (let j = 1; j < joints.length; j++) {
          const [from, to] = [joints[j - 1], joints[j]];
          const lath = [slope(from, foot, 0.01), slope(to, foot, 0.01), slope(to, top, 0.01), slope(from, top, 0.01)];
          model.face(lath, pitch[1], 0.6);
          for (let part = 0; part < SHINGLES; part++) {
            const [left, right] = [part, part + 1].map((share) => lerp(from, to, share / SHINGLES));
            shingle(model, slope, [left, right], [foot - (0.08 + model.stray(0.08)) / rows, top]);
          }
        }
      }
      if (covered < 1)
        snowOn(model, (along, up, lift) => slope(along, up, 1.5 * lift), covered, Math.round(2.4 * long));
      // What the strakes stand on.
      const wall = (along: number, y: number): Triple => [along * hull.lengthAt(y), y, hull.widthAt(0, along) - 0.12];
      for (let j = 1; j < joints.length; j++) {
        const [left, right] = [joints[j - 1], joints[j]];
        model.face([wall(left, 0), wall(right, 0), wall(right, eaves + 0.1), wall(left, eaves + 0.1)], pitch[1], 0.7);
      }
    });
  }
}

/** Along a log that reaches from -`half` to `half`: long scars of the adze, and what bark it has missed. */
function hew(model: SolidModel, half: number, on: (x: number, up: number) => Triple): void {
  for (let x = -half + 0.5 * model.random(); x < half - 0.25; ) {
    const long = Math.min(half - x, 0.4 + 0.6 * model.random());
    const bark = model.random() < 0.4;
    // Bark stays on where a log is lowest, which the adze can't reach.
    const [low, high] = bark ? [0, 0.3 + model.stray(0.12)] : [0.5 + model.stray(0.15), 0.78 + model.stray(0.15)];
    const corners = [on(x, low), on(x + long, low), on(x + 0.8 * long, high), on(x + 0.15 * long, high - 0.05)];
    model.face(bark ? corners : corners.with(1, on(x + long, high)), bark ? barkLeft : hewn, 0.92 + model.stray(0.08));
    x += long + 0.2 + 0.5 * model.random();
  }
}

/**
 * Logs across the end that looks to +z from `along` 1, between two curved boards that were once a stem. At the heights
 * of `purlins` others come out through it, which carry the roof.
 */
export function gable(model: SolidModel, hull: Hull, purlins: readonly number[] = [1.1, 1.98, 2.86, 3.74]): void {
  const ridge = hull.ridgeAt(1);
  const half = (height: number) => Math.max(0.06, hull.widthAt(Math.min(height, ridge), 1) - 0.04);
  /** In front of the logs' middle by `out`. */
  const on = (x: number, y: number, out: number): Triple => [x, y, hull.lengthAt(y) - 0.3 + out];
  for (let [y, k] = [0, 0]; y < ridge - 0.35; y += LOG, k++) {
    const rows: [number, number][] = [
      [y, 0.5],
      [y + 0.1, 0.3],
      [y + LOG - 0.1, 0.3],
      [y + LOG, 0.5],
    ];
    const paint = logs[k % logs.length];
    const tone = 0.92 + model.stray(0.08);
    for (let row = 1; row < rows.length; row++) {
      const [[low, lowIn], [high, highIn]] = [rows[row - 1], rows[row]];
      const [near, far] = [hull.lengthAt(low) - lowIn, hull.lengthAt(high) - highIn];
      model.face(
        [
          [-half(low), low, near],
          [half(low), low, near],
          [half(high), high, far],
          [-half(high), high, far],
        ],
        paint,
        tone * [0.7, 1, 1.08][row - 1],
      );
    }
    const seam = half(y + 0.04);
    if (k > 0)
      model.face(
        [
          on(-seam, y - 0.045, -0.11),
          on(seam, y - 0.045, -0.11),
          on(seam, y + 0.045, -0.11),
          on(-seam, y + 0.045, -0.11),
        ],
        wool,
      );
    hew(model, half(y + LOG) - 0.1, (x, up) => on(x, y + 0.1 + up * (LOG - 0.2), 0.012));
  }
  for (const y of purlins)
    for (const side of bothSides)
      model.within(at(...on(side * (half(y + 0.2) - 0.36), y, 0)), () => {
        model.disc(at(0, 0, 0), 0.21, 0.26, barkLeft, 9);
        model.disc(at(0, 0, 0.25), 0.18, 0.03, sawn, 9);
        model.disc(at(0, 0, 0.27), 0.085, 0.02, logs[1], 7);
      });
  for (const side of [-1, 1]) {
    const edge = spread(0, 0.97, 8).map((up): Triple => {
      const y = up * ridge;
      return [side * (hull.widthAt(y, 1) + 0.02), y, hull.lengthAt(y) - 0.06];
    });
    for (let k = 1; k < edge.length; k++) model.beam(edge[k - 1], edge[k], 0.3, k % 2 ? carved : carvedShade, 0.34);
  }
}
