// Roofs and sails of Drifthaven: what keeps the sun off, in two kinds.

import { lerp } from '../../../../src/game/content/shared/numbers';
import { at, between, type Triple } from '../solid/faces';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { bone, fluke } from './bones';
import { bottleEnd } from './glass';
import { cane, coralSail, creamSail, darkDrift, freshThatch, oldThatch, palmThatch, silverDrift } from './paints';

/** A place on a roof: `along` its foot from -1 to 1 as one sees it from outside, `up` from 0 to 1, raised by `lift`. */
type Slope = (along: number, up: number, lift: number) => Triple;

/** Fronds in rows, the lowest with the longest tips. */
export function thatch(model: SolidModel, slope: Slope, rows: number, fronds: number): void {
  for (let row = 0; row < rows; row++) {
    const joints = spread(-1, 1, fronds + 1).map((along, k) =>
      k > 0 && k < fronds ? along + model.stray(0.5 / fronds) : along,
    );
    for (let k = 1; k < joints.length; k++) {
      const [left, right] = [joints[k - 1], joints[k]];
      const foot = (row + model.stray(0.12)) / rows;
      const tip = foot - (row > 0 ? 0.5 : 0.42) / rows;
      const top = Math.min(1, (row + 1.15) / rows);
      const paint = model.pick([palmThatch, palmThatch, oldThatch, freshThatch]);
      const middle = (left + right) / 2 + model.stray(0.2 / fronds);
      const edge = [slope(left, foot, 0.15), slope(middle, tip, 0.18), slope(right, foot, 0.15)];
      model.face([...edge, slope(right, top, 0.03), slope(left, top, 0.03)], paint, 0.86 + model.stray(0.14));
      model.face([slope(left, foot, -0.02), slope(right, foot, -0.02), edge[2], edge[1], edge[0]], oldThatch, 0.45);
    }
  }
  // From below. It sags with the ridge, so it can't be one piece.
  for (const up of [0, 0.25, 0.5, 0.75])
    for (const along of [-1, -0.5, 0, 0.5]) {
      const [left, right] = [along, along + 0.5];
      const low = [slope(right, up, -0.04), slope(left, up, -0.04)];
      model.face([...low, slope(left, up + 0.25, -0.04), slope(right, up + 0.25, -0.04)], oldThatch, 0.5);
    }
}

interface Saddle {
  /** Half sizes at the eaves. */
  x: number;
  z: number;
  eaves: number;
  /** The ridge's height in its middle, and how much higher it rises over both ends. */
  ridge: number;
  rise: number;
  /** How far the ridge leans out over the gables. */
  prow: number;
  /** Of the tails on its gables. */
  tail: number;
}

const HOLLOW = 0.16;
/** Where a gable's wall stands, as a share of the roof's half length. */
const GABLE = 0.8;

/** A roof with a sway back, a tail at both ends and a window of bottles in each gable. */
export function saddleRoof(model: SolidModel, { x, z, eaves, ridge, rise, prow, tail }: Saddle): void {
  const ridgeAt = (along: number) => ridge + rise * along * along;
  const point = (side: number, up: number, along: number, lift: number): Triple => {
    const drawnIn = (1 - up) * (1 - HOLLOW * Math.sin(up * Math.PI));
    return [
      side * (x * drawnIn + lift),
      lerp(eaves, ridgeAt(along), up) + 0.5 * lift,
      along * (z + prow * Math.max(0, up)),
    ];
  };
  const length = 2 * (z + prow);
  for (const side of bothSides) {
    thatch(
      model,
      (along, up, lift) => point(side, up, -side * along, lift),
      Math.round((ridge - eaves) / 0.66),
      Math.round(length / 0.44),
    );
    for (const end of bothSides) {
      const verge = spread(-0.04, 1.03, 6).map((up) => point(side, up, end, 0.1));
      for (let k = 1; k < verge.length; k++) model.beam(verge[k - 1], verge[k], 0.13, silverDrift, 0.2);
    }
  }
  const crest = spread(-1, 1, 7).map((along): Triple => [0, ridgeAt(along) + 0.08, along * (z + prow)]);
  bone(
    model,
    crest,
    crest.map(() => 0.24),
    { paint: oldThatch, sides: 6, steps: 1, flat: 0.8 },
  );
  for (const along of [-0.6, -0.2, 0.2, 0.6])
    model.box(at(0, ridgeAt(along) - 0.02, along * (z + prow)), [0.62, 0.34, 0.14], silverDrift);
  for (const end of bothSides) {
    fluke(model, [0, ridgeAt(1) + 0.05, end * (z + prow - 0.12)], tail, silverDrift);
    gable(model, end, (side, up) => point(side, up, end * GABLE, -0.06));
  }
}

/** Mats of cane between two slopes, and as many bottles as fit. */
function gable(model: SolidModel, end: number, edge: (side: number, up: number) => Triple): void {
  const [right, left] = [end, -end];
  for (const [k, up] of spread(0, 0.88, 7).slice(1).entries()) {
    const low = (k * 0.88) / 6;
    model.face(
      [edge(left, low), edge(right, low), edge(right, up), edge(left, up)],
      k % 2 ? cane : darkDrift,
      0.85 + model.stray(0.1),
    );
  }
  for (const [row, up] of [0.16, 0.31, 0.46, 0.61].entries()) {
    const [from, to] = [edge(left, up), edge(right, up)];
    const lean = Math.atan2(edge(1, 1)[2] - edge(1, 0)[2], edge(1, 1)[1] - edge(1, 0)[1]) * end;
    const count = Math.max(1, Math.floor((Math.hypot(to[0] - from[0]) - 0.5) / 0.46));
    for (let k = 0; k < count; k++) {
      const [x, y, z] = between(from, to, 0.5 + ((k - (count - 1) / 2) * 0.46) / Math.abs(to[0] - from[0]));
      bottleEnd(model, at(x, y, z + 0.05 * end, end > 0 ? 0 : Math.PI, lean), 0.2 - 0.01 * row);
    }
  }
}

/** Cloth between four corners that go round it, striped from the first edge to the third, and hanging through by `sag`. */
export function sail(model: SolidModel, [a, b, c, d]: readonly Triple[], sag: number, stripes = 6): void {
  const point = (u: number, v: number): Triple => {
    const [x, y, z] = between(between(a, b, u), between(d, c, u), v);
    return [x, y - sag * Math.sin(Math.PI * v) * (0.4 + 0.6 * Math.sin(Math.PI * u)), z];
  };
  for (let stripe = 0; stripe < stripes; stripe++) {
    const [left, right] = [stripe / stripes, (stripe + 1) / stripes];
    for (const v of [0, 1 / 3, 2 / 3])
      model.sheet(
        [point(left, v), point(right, v), point(right, v + 1 / 3), point(left, v + 1 / 3)],
        stripe % 2 ? creamSail : coralSail,
      );
  }
}
