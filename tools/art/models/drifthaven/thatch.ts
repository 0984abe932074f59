// Roofs and sails of Drifthaven: what keeps the sun off, in two kinds.

import { lerp } from '../../../../src/game/content/shared/numbers';
import { at, between, type Triple } from '../solid/faces';
import { lapped, type Slope } from '../solid/slope';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { bone, fluke } from './bones';
import { glassFloat } from './glass';
import {
  brownDrift,
  coralSail,
  creamSail,
  darkDrift,
  freshThatch,
  oldThatch,
  paleDrift,
  palmThatch,
  seaworn,
  silverDrift,
  unlit,
} from './paints';

const FRONDS = [palmThatch, palmThatch, oldThatch, freshThatch];
/** Of each frond. */
const LEAVES = 3;

/** Leaves that hang out over the `foot` of a frond in the lowest of `rows`, or in one above it. */
function fringe(
  model: SolidModel,
  slope: Slope,
  [left, right]: readonly [number, number],
  foot: number,
  { rows, isLowest }: { rows: number; isLowest: boolean },
): void {
  const leaf = (right - left) / LEAVES;
  const hang = (from: number, to: number, [held, lift]: readonly [number, number], reach: number, tipLift: number) => {
    const tip = slope((from + to) / 2 + model.stray(0.4 * leaf), foot - reach / rows, tipLift);
    const corners = [tip, slope(Math.min(1, to), held, lift), slope(Math.max(-1, from), held, lift)];
    const [paint, tone] = [model.pick(FRONDS), 0.86 + model.stray(0.16)];
    // One sees those at the eaves from behind, too.
    if (isLowest) model.sheet(corners, paint, tone);
    else model.face(corners, paint, tone);
  };
  for (let from = left; from < right - 0.5 * leaf; from += leaf) {
    const held = foot + (0.55 + model.stray(0.25)) / rows;
    hang(from - 0.2 * leaf, from + 1.2 * leaf, [held, 0.13], (isLowest ? 0.24 : 0.34) + model.stray(0.16), 0.1);
    // At the eaves, where one sees how thick it lies.
    for (const half of isLowest ? [0, 0.5] : [])
      hang(from + (half - 0.1) * leaf, from + (half + 0.6) * leaf, [foot, 0.16], 0.2 + model.stray(0.2), -0.1);
  }
}

/** Fronds in rows, each split into leaves at its end. */
export function thatch(model: SolidModel, slope: Slope, rows: number, fronds: number): void {
  for (let row = 0; row < rows; row++) {
    const joints = spread(-1, 1, fronds + 1).map((along, k) =>
      k > 0 && k < fronds ? along + model.stray(0.5 / fronds) : along,
    );
    for (let k = 1; k < joints.length; k++) {
      const sides = [joints[k - 1], joints[k]] as const;
      const foot = (row + model.stray(0.12)) / rows;
      const { upper, end } = lapped(slope, sides, [foot, Math.min(1, (row + 1.15) / rows)], 0.15);
      model.face(upper, model.pick(FRONDS), 0.86 + model.stray(0.14));
      model.face(end, oldThatch, 0.45);
      fringe(model, slope, sides, foot, { rows, isLowest: row === 0 });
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

/** How far a slope is drawn in between eaves and ridge, as a share of its width. */
const HOLLOW = 0.16;
/** Where a gable's wall stands, as a share of the roof's half length. */
const GABLE = 0.8;

/** A roof with a sway back, a tail at both ends and a net with its floats on each gable. */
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
      overhang(model, side * end, (up, lift) => {
        const [px, py, pz] = point(side, up, end, lift);
        return [px, py, pz + 0.08 * end];
      });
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

/** Fresh each spring, since it is what one sees from the door. */
const VERGE = [freshThatch, palmThatch, freshThatch, oldThatch];

/** What hangs over the front of a roof that `verge` runs up. `way` is 1 where one goes up to the left as one faces it. */
function overhang(model: SolidModel, way: number, verge: (up: number, lift: number) => Triple): void {
  for (const [lift, length, count] of [
    [0.08, 0.62, 20],
    [0.2, 0.42, 26],
  ])
    for (const up of spread(0.05, 0.96, count)) {
      const [low, high] = [verge(up - 0.05, lift), verge(up + 0.05, lift)];
      const [x, y, z] = between(low, high, 0.5);
      const long = length * (1 + model.stray(0.35));
      const tip: Triple = [x - Math.sign(x) * 0.3 * long, y - long, z + model.stray(0.02)];
      model.face(way > 0 ? [tip, low, high] : [tip, high, low], model.pick(VERGE), 0.84 + model.stray(0.16));
    }
}

const BOARDS = [silverDrift, paleDrift, brownDrift, paleDrift, silverDrift, paleDrift, brownDrift, seaworn];

/** A place on a gable: `across` in yards from left to right as one faces it, `up` as far as its slopes, `out` before it. */
type OnGable = (across: number, up: number, out: number) => Triple;

/** Upright, as high as the roof lets it be at either edge, and cracked by the sun. */
function board(
  model: SolidModel,
  on: OnGable,
  [from, to]: readonly [number, number],
  foot: number,
  [left, right]: readonly number[],
): void {
  const [a, b, slant] = [from + 0.018, to - 0.018, model.stray(0.012)];
  const corners = [on(a, foot + slant, 0), on(b, foot - slant, 0), on(b, right, 0), on(a, left, 0)];
  model.face(corners, model.pick(BOARDS), 0.9 + model.stray(0.1));
  const long = Math.min(left, right) - foot;
  if (long < 0.05) return;
  for (const share of [0.2, 0.48, 0.76]) {
    const x = lerp(from, to, share + model.stray(0.08));
    const [low, high] = [foot + long * 0.3 * model.random(), foot + long * (0.65 + 0.3 * model.random())];
    model.face([on(x - 0.014, low, 0.01), on(x + 0.018, low, 0.01), on(x, high, 0.01)], darkDrift, 0.8);
  }
}

/** In uneven columns from -`half` to `half`, each of as many as it takes to reach the roof, which `topAt` knows. */
function boarded(model: SolidModel, on: OnGable, half: number, topAt: (across: number) => number): void {
  for (let from = -half; from < half - 0.05; ) {
    const to = Math.min(half, from + 0.27 + 0.12 * model.random());
    const out = 0.03 + 0.04 * model.random();
    const tops = [topAt(from), topAt(to)];
    const highest = Math.max(...tops);
    for (let foot = 0.02 + 0.03 * model.random(); foot < highest - 0.02; ) {
      const long = 0.28 + 0.4 * model.random();
      // No stump is left over for its end.
      const head = foot + long > highest - 0.12 ? 1 : foot + long;
      const heads = tops.map((top) => Math.max(foot, Math.min(head, top)));
      board(model, (across, up, lift) => on(across, up, out + lift), [from, to], foot, heads);
      foot = head + 0.008;
    }
    from = to;
  }
}

/** Whatever boards the tide brought, upright between two slopes, and a net with its floats on them. */
function gable(model: SolidModel, end: number, edge: (side: number, up: number) => Triple): void {
  const [right, left] = [end, -end];
  const on: OnGable = (across, up, out) => {
    const [, y, z] = edge(1, up);
    return [across * end, y, z + out * end];
  };
  const heights = spread(0, 0.97, 40);
  for (const up of spread(0, 0.8, 5))
    model.face([edge(left, up), edge(right, up), edge(right, up + 0.2), edge(left, up + 0.2)], unlit);
  boarded(model, on, edge(1, 0)[0], (across) => heights.findLast((up) => edge(1, up)[0] >= Math.abs(across)) ?? 0);
  const lean = Math.atan2(edge(1, 1)[2] - edge(1, 0)[2], edge(1, 1)[1] - edge(1, 0)[1]) * end;
  const hang = (across: number, up: number, radius: number) => {
    const [x, y, z] = on(across, up, 0.08);
    glassFloat(model, at(x, y, z, end > 0 ? 0 : Math.PI, lean), radius);
  };
  floatNet(model, on, (up) => edge(1, up)[0], hang);
}

/** How high the floats hang in a gable, as shares of it, and how many yards apart. */
const NET = { rows: [0.16, 0.31, 0.46, 0.61], mesh: 0.46 };

/** As many floats as fit, each in a mesh of the net that is nailed up between the slopes. */
function floatNet(
  model: SolidModel,
  on: OnGable,
  halfAt: (up: number) => number,
  hang: (across: number, up: number, radius: number) => void,
): void {
  for (const [row, up] of NET.rows.entries()) {
    const above = NET.rows[row + 1] ?? 1;
    const count = Math.max(1, Math.floor((2 * halfAt(up) - 0.5) / NET.mesh));
    const outermost = ((count - 1) / 2) * NET.mesh;
    for (let across = -outermost; across < outermost + 0.01; across += NET.mesh) {
      hang(across, up, 0.19 - 0.01 * row);
      for (const next of [across - NET.mesh / 2, across + NET.mesh / 2])
        if (Math.abs(next) < halfAt(above) - 0.1) cord(model, on, [across, up], [next, above]);
    }
    for (const side of bothSides) cord(model, on, [side * outermost, up], [side * (halfAt(up) - 0.05), up + 0.03]);
  }
}

/** Of the net, from one place on a gable to another. */
function cord(model: SolidModel, on: OnGable, from: readonly [number, number], to: readonly [number, number]): void {
  const rise = on(0, 1, 0)[1] - on(0, 0, 0)[1];
  const [across, up] = [to[0] - from[0], rise * (to[1] - from[1])];
  const half = 0.013 / Math.hypot(across, up);
  const edge = ([x, y]: readonly [number, number], side: number) =>
    on(x - side * half * up, y + (side * half * across) / rise, 0.09);
  model.face([edge(from, -1), edge(to, -1), edge(to, 1), edge(from, 1)], darkDrift, 0.6);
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
