// A hall is built as a ship is, and then turned over: the keel becomes the ridge, and the strakes keep out the snow.

import { lerp } from '../../../../src/game/content/shared/numbers';
import { snowOn } from '../highwatch/snowfall';
import { at, type Triple } from '../solid/faces';
import type { Paint } from '../solid/paints';
import { lapped, type Slope } from '../solid/slope';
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
  /** Between which places `along` its left side the old snow went down one night, and took the shingles with it. */
  slip?: readonly [from: number, to: number];
}

const BELLY = 2.5;
const STRAKE = 0.52;
const LOG = 0.44;
/** How much of a log's height is rounded off, above and below. */
const ROUNDED = 0.1;
/** Through the middle of every other log. */
const PURLINS = [2, 4, 6, 8].map((log) => (log + 0.5) * LOG);
/** Between two joints of the hull. */
const SHINGLES = 3;
/** How far each reaches over its neighbours, as a share of half the roof: what only touches lets the dark through. */
const SEAM = 0.006;
/** Of the slope: this winter's snow lies on last winter's from here up. */
const NEW_SNOW = 0.68;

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
  sides: readonly [number, number],
  ends: readonly [number, number],
): void {
  const paint = model.pick(shingles);
  const tone = 0.88 + model.stray(0.12);
  const { upper, end } = lapped(slope, sides, ends, 0.16);
  model.face(upper, paint, tone);
  model.face(end, paint, 0.45 * tone);
  // The sides of the outermost are what one sees from before the door. Between two shingles they would be black hairs.
  if (sides[0] <= -1) model.face([end[0], upper[0], upper[3]], paint, tone);
  if (sides[1] >= 1) model.face([upper[1], end[1], upper[2]], paint, tone);
}

/** Laths between the `joints`, up to `highest`, and shingles on them as far up as `nailed` says for each place. */
function shingled(
  model: SolidModel,
  slope: Slope,
  joints: readonly number[],
  rows: number,
  highest: number,
  nailed: (along: number) => number,
): void {
  for (let row = 0; row < rows; row++) {
    const [foot, top] = [row / rows, Math.min(1, (row + 1.15) / rows)];
    if (foot > highest) return;
    for (let j = 1; j < joints.length; j++) {
      const [from, to] = [joints[j - 1], joints[j]];
      const lath = [slope(from, foot, 0.01), slope(to, foot, 0.01), slope(to, top, 0.01), slope(from, top, 0.01)];
      model.face(lath, pitch[1], 0.6);
      if (foot > nailed((from + to) / 2)) continue;
      for (let part = 0; part < SHINGLES; part++) {
        const [left, right] = [part, part + 1].map((share) => lerp(from, to, share / SHINGLES));
        shingle(model, slope, [left - SEAM, right + SEAM], [foot - (0.08 + model.stray(0.08)) / rows, top]);
      }
    }
  }
}

/** The roof, which is nearly all of it. */
export function planking(model: SolidModel, hull: Hull): void {
  const { long, eaves, ridge, snow = [0, 0.6], slip } = hull;
  const joints = spread(-1, 1, Math.max(5, Math.round(long * 2)));
  const slope: Slope = (along, up, lift) => {
    const y = eaves + (hull.ridgeAt(along) - eaves) * up;
    return [along * hull.lengthAt(y), y + 0.7 * lift * up, hull.widthAt(y, along) + lift * (1.1 - 0.5 * up)];
  };
  /** What the shingles stand on. */
  const wall = (along: number, y: number): Triple => [along * hull.lengthAt(y), y, hull.widthAt(0, along) - 0.12];
  for (const [k, covered] of snow.entries())
    model.within(at(0, 0, 0, (k ? Math.PI : -Math.PI) / 2), () => {
      const isBare = (along: number) => k === 0 && slip !== undefined && along > slip[0] && along < slip[1];
      const nailed = (along: number) => covered + (isBare(along) ? 0.02 : 0.16);
      const highest = k === 0 && slip ? NEW_SNOW + 0.1 : covered + 0.16;
      shingled(model, slope, joints, Math.round((ridge - eaves) / STRAKE), highest, nailed);
      const columns = Math.round(2.6 * long);
      const old = (along: number) => (isBare(along) ? 1 : covered);
      snowOn(model, (along, up, lift) => slope(along, up, 1.3 * lift), old, columns, NEW_SNOW + 0.14);
      snowOn(model, (along, up, lift) => slope(along, up, 2.2 * lift), NEW_SNOW, columns);
      // What the shingles were nailed to, with snow on both its ends.
      if (k === 0 && slip)
        for (const [log, up] of spread(covered + 0.11, NEW_SNOW + 0.08, 5).entries())
          model.pole(slope(slip[0] - 0.07, up, 0), slope(slip[1] + 0.07, up, 0), 0.17, logs[log % logs.length], {
            sides: 8,
          });
      for (let j = 1; j < joints.length; j++) {
        const [left, right] = [joints[j - 1], joints[j]];
        model.face([wall(left, 0), wall(right, 0), wall(right, eaves + 0.1), wall(left, eaves + 0.1)], pitch[1], 0.7);
      }
    });
}

/** The end of a hall that looks to +z. */
interface Front {
  /** Half its width at a height. */
  half(y: number): number;
  /** A place on its logs, or in front of them by `out`. */
  on(x: number, y: number, out: number): Triple;
}

function log(model: SolidModel, { half, on }: Front, y: number, paint: Paint): void {
  const rows = [
    [y, -0.2],
    [y + ROUNDED, 0],
    [y + LOG - ROUNDED, 0],
    [y + LOG, -0.2],
  ];
  const tone = 0.92 + model.stray(0.08);
  for (const [k, light] of [0.7, 1, 1.08].entries()) {
    const [[low, lowOut], [high, highOut]] = [rows[k], rows[k + 1]];
    const foot = [on(-half(low), low, lowOut), on(half(low), low, lowOut)];
    model.face([...foot, on(half(high), high, highOut), on(-half(high), high, highOut)], paint, tone * light);
  }
}

/** Where two logs meet at `y`. */
function caulk(model: SolidModel, { half, on }: Front, y: number): void {
  const [reach, low, high] = [half(y + 0.04), y - 0.045, y + 0.045];
  const corners = [on(-reach, low, -0.11), on(reach, low, -0.11), on(reach, high, -0.11), on(-reach, high, -0.11)];
  model.face(corners, wool);
}

/** Of the log that lies on `y`: long scars of the adze, and what bark it has missed. */
function hew(model: SolidModel, front: Front, y: number): void {
  const half = front.half(y + LOG) - 0.1;
  const on = (x: number, up: number) => front.on(x, y + ROUNDED + up * (LOG - 2 * ROUNDED), 0.012);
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

/** Sawn off where it comes out through the logs, with the roof on it. */
function purlin(model: SolidModel, place: Triple): void {
  model.within(at(...place), () => {
    model.disc(at(0, 0, 0), 0.21, 0.26, barkLeft, 9);
    model.disc(at(0, 0, 0.25), 0.18, 0.03, sawn, 9);
    model.disc(at(0, 0, 0.27), 0.085, 0.02, logs[1], 7);
  });
}

/**
 * Logs across the end that looks to +z from `along` 1, between two curved boards that were once a stem. The `purlins` are
 * named by their heights.
 */
export function gable(model: SolidModel, hull: Hull, purlins: readonly number[] = PURLINS): void {
  const ridge = hull.ridgeAt(1);
  const front: Front = {
    half: (y) => Math.max(0.06, hull.widthAt(Math.min(y, ridge), 1) - 0.04),
    on: (x, y, out) => [x, y, hull.lengthAt(y) - 0.3 + out],
  };
  for (let [y, k] = [0, 0]; y < ridge - 0.35; y += LOG, k++) {
    log(model, front, y, logs[k % logs.length]);
    if (k > 0) caulk(model, front, y);
    hew(model, front, y);
  }
  for (const y of purlins)
    for (const side of bothSides) purlin(model, front.on(side * (front.half(y + 0.2) - 0.36), y, 0));
  for (const side of bothSides) {
    const edge = spread(0, 0.97, 8).map((up): Triple => {
      const y = up * ridge;
      return [side * (hull.widthAt(y, 1) + 0.02), y, hull.lengthAt(y) - 0.06];
    });
    for (let k = 1; k < edge.length; k++) model.beam(edge[k - 1], edge[k], 0.3, k % 2 ? carved : carvedShade, 0.34);
  }
}
