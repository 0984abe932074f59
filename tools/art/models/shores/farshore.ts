import { bough, streamer } from '../solid/boughs';
import { at } from '../solid/faces';
import { looseStones } from '../solid/growth';
import { shard, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';

const bleached = p.paint('bleached_wood', 0xcfc4ae, 'Wood');
const corals = [0xe98a78, 0xf2b36a, 0xd9709a].map((hex, k) => p.paint(`coral_${k}`, hex, 'Plaster'));
const chalk = p.paint('chalk_rock', 0xcac4b4, 'Rock');
const oldChalk = p.paint('old_chalk_rock', 0x9d988e, 'Rock');
const tainted = p.paint('tainted_rock', 0x4a3f5c, 'Rock');
const rift = p.paint('riftGlow', 0xb066ff, null);

export function farshoreCoral(model: SolidModel): void {
  for (const [k, turn] of around(3).entries()) {
    model.within(at(0, 0, 0, turn), () => {
      const top = 1 - 0.2 * k;
      bough(model, spine(0, 0, 0.05, 0, 0.5 * top, 0.25, 0.05, top, 0.3), 0.08, corals[k], { tip: 0.6, sides: 3 });
      bough(model, spine(0, 0.4 * top, 0.22, -0.25, 0.8 * top, 0.42), 0.06, corals[k], { tip: 0.6, sides: 3 });
    });
  }
}

export function farshoreDriftwood(model: SolidModel): void {
  bough(model, spine(-1.1, 0.16, 0, -0.2, 0.18, 0.15, 0.6, 0.3, 0, 1.1, 0.95, 0.1), 0.2, bleached, { tip: 0.25 });
  bough(model, spine(-0.2, 0.2, 0.15, -0.1, 0.7, 0.5), 0.09, bleached, { sides: 4 });
  for (const turn of [0.8, 2.4, -1.2]) shard(model, at(-1.1, 0.16, 0, 0, turn, 0.6), 0.55, 0.07, bleached);
}

/** The ground has burst, and something shines from under it. */
export function riftCrack(model: SolidModel): void {
  const course = spread(-6, 6, 9).map((x, k) => [
    x,
    (k % 2 ? 0.7 : -0.7) + model.stray(0.4),
    0.55 * (1 - (x / 6.2) ** 2),
  ]);
  for (let k = 1; k < course.length; k++) {
    const [[x0, z0, w0], [x1, z1, w1]] = [course[k - 1], course[k]];
    model.face(spine(x0, 0.16, z0 + w0, x1, 0.16, z1 + w1, x1, 0.16, z1 - w1, x0, 0.16, z0 - w0), rift);
    for (const side of bothSides) {
      const lip = at((x0 + x1) / 2, 0, (z0 + z1) / 2 + side * (w0 + 0.3), Math.atan2(z0 - z1, x1 - x0), 0.5 * side);
      model.box(lip, [1.7, 0.3 + 0.5 * w0, 0.5], tainted, { jitter: 0.15 });
    }
    if (k % 3 === 0) model.face(spine(x0 - 0.2, 0.16, z0, x0 + 0.6, 0.16, z0 + 2.6, x0 + 0.2, 0.16, z0), rift);
  }
}

/** Stones that were thrown up, and have forgotten to come down. */
export function riftShards(model: SolidModel): void {
  looseStones(model, [1.2, 1.2], 6, 0.6, [tainted]);
  shard(model, at(0, -0.3, 0), 3.2, 0.45, rift);
  for (const [k, turn] of around(5).entries()) {
    const place = at(0, 1.4 + 0.7 * k, 0, turn).multiply(at(0, 0, 1.3 - 0.14 * k, 0, 0.4));
    model.lump(place, [0.42, 0.44 - 0.04 * k, 0.34], tainted);
  }
}

/** Beds of chalk on each other, each a little smaller and none quite over the last; dark seams run between some. */
function beds(model: SolidModel, height: number, [width, depth]: [number, number], shrinking: number): void {
  const count = Math.max(2, Math.round(height / 2.6));
  for (let k = 0; k < count; k++) {
    const size = 1 - (shrinking * k) / count;
    const place = at(model.stray(0.08 * width), (height * k) / count, model.stray(0.2), model.stray(0.12));
    model.box(place, [width * size, (height / count) * 1.05, depth * size], k % 3 === 2 ? oldChalk : chalk, {
      jitter: 0.05,
      taper: 0.9,
      bevel: 0.3,
      vary: 0.1,
    });
  }
}

/** One rock, split from top to foot, and the two halves no longer of a height. */
function split(model: SolidModel, [low, high]: [number, number], width: number, depth: number): void {
  for (const side of bothSides) {
    const height = side < 0 ? low : high;
    model.within(at(0.62 * width * side, -0.6, 0, 0, 0, -0.12 * side), () => {
      beds(model, height, [width, depth], 0.45);
      model.sheet(
        spine(-0.5 * width * side, 0.6, -1.4, -0.5 * width * side, 0.6, 1.4, -0.5 * width * side, 0.7 * height, 0),
        rift,
      );
    });
  }
  shard(model, at(0, 0, 0), 0.65 * low, 0.5, rift);
  looseStones(model, [width, 0.5 * depth], 12, 0.9, [chalk, tainted]);
}

export const splitCliff = (model: SolidModel) => split(model, [8.6, 11.2], 4, 5.4);
/** Most of it lies about. */
export const splitStump = (model: SolidModel) => split(model, [2.9, 5], 4, 5.2);
export const splitNeedle = (model: SolidModel) => split(model, [10.5, 18.5], 3.7, 4.6);

/** It has been about to fall since spring. What broke off it has not come down either. */
export function leaningCliff(model: SolidModel): void {
  model.within(at(0, -1.6, 0, 0, 0, 0.36), () => {
    beds(model, 21.5, [8.6, 6.6], 0.3);
    model.sheet(spine(-4.5, 1.5, -1.2, -4.5, 1.5, 1.2, -3.7, 15, 0), rift);
  });
  model.within(at(4.3, -0.8, 0.6, 0.4, 0, 0.14), () => beds(model, 7.5, [4.4, 5], 0.5));
  for (const [x, y, size] of [
    [-9.2, 12.5, 1.3],
    [-7.4, 9.6, 0.8],
    [-10.4, 15.6, 0.9],
    [-6.6, 6.9, 0.5],
  ])
    model.lump(at(x, y, model.stray(1)), [size, 1.15 * size, 0.9 * size], size > 1 ? chalk : tainted);
  shard(model, at(-4.4, -0.4, 1.2, 0, 0, 0.5), 7.5, 0.6, rift);
  looseStones(model, [5.5, 3.6], 14, 1.1, [chalk, tainted]);
}

/** A net on a pole, and the gulls' share of the catch. */
export function shoreMark(model: SolidModel): void {
  bough(model, spine(0, 0, 0, 0.1, 2, 0, -0.05, 3.8, 0.05), 0.14, bleached, { tip: 0.5 });
  model.beam([-0.7, 3, 0.1], [0.7, 3.1, 0.1], 0.1, bleached);
  for (const side of bothSides) {
    streamer(model, [0.55 * side, 3, 0.1], 1.5, 0.5, p.sacking);
    model.lump(at(0.55 * side, 2.7, 0.1), [0.18, 0.2, 0.18], side > 0 ? p.redCloth : p.teal);
  }
  model.lump(at(0, 3.95, 0.05), [0.14, 0.14, 0.3], p.linen);
  model.lump(at(0, 4.12, 0.25), [0.09, 0.1, 0.11], p.linen);
  looseStones(model, [0.4, 0.4], 5, 0.35, [chalk]);
}
