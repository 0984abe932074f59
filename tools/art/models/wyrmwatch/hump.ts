// A house on which no dragon can sit down: logs in a skirt of clay, a hump of wet hides, and stakes through all of it.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import type { SolidModel } from '../solid/solidModel';
import { hideRow, onPanel, type Panel } from './hides';
import { clay, gloom, logs, oxblood, shoe, stake, strap } from './paints';

/** A rectangle with its corners cut off, at some height. */
export interface Ring {
  y: number;
  x: number;
  z: number;
  cut: number;
}

/** From the front's left corner on, counter-clockwise from above. Panel 0 is the front, 2 the right side. */
export function cornersOf({ y, x, z, cut }: Ring): Triple[] {
  return [
    [cut - x, y, z],
    [x - cut, y, z],
    [x, y, z - cut],
    [x, y, cut - z],
    [x - cut, y, -z],
    [cut - x, y, -z],
    [-x, y, cut - z],
    [-x, y, z - cut],
  ];
}

export function panelOf(low: Ring, high: Ring, side: number): Panel {
  const [from, to] = [cornersOf(low), cornersOf(high)];
  const next = (side + 1) % 8;
  return [from[side], from[next], to[next], to[side]];
}

/** Hides from the eaves to the top. `bare` says where there are none. */
export function hideHump(
  model: SolidModel,
  rings: readonly Ring[],
  bare = (_level: number, _side: number) => false,
): void {
  for (let level = 1; level < rings.length; level++)
    for (let side = 0; side < 8; side++) {
      const panel = panelOf(rings[level - 1], rings[level], side);
      if (!bare(level, side)) hideRow(model, panel, { legs: side % 2 ? 0 : 0.42 });
    }
  model.face(cornersOf(rings[rings.length - 1]), logs[1]);
  model.face(cornersOf(rings[0]).toReversed(), gloom);
}

/** Rises from `foot`, leans by `lean` toward the bearing `turn`, and ends in an iron shoe. */
export function shodStake(
  model: SolidModel,
  foot: Triple,
  turn: number,
  lean: number,
  length: number,
  radius = 0.18,
): void {
  const place = at(...foot, turn, lean);
  const neck = length - 5.5 * radius;
  lathe(model, place, [radius, 0, 0.85 * radius, neck], stake, 5);
  lathe(model, place, [1.35 * radius, neck - 0.06, 1.1 * radius, neck + 1.5 * radius, 0, length], shoe, 5);
}

/** Upright logs, each of three faces, from one corner to the next as one goes counter-clockwise. */
export function palings(model: SolidModel, from: Triple, to: Triple, height: number, width = 0.46): void {
  const [dx, dz] = [to[0] - from[0], to[2] - from[2]];
  const length = Math.hypot(dx, dz);
  const count = Math.max(1, Math.round(length / width));
  const [outX, outZ] = [-dz / length, dx / length];
  const point = (share: number, out: number, y: number): Triple => [
    from[0] + dx * share + outX * out,
    from[1] + y,
    from[2] + dz * share + outZ * out,
  ];
  for (let k = 0; k < count; k++) {
    const wood = model.pick(logs);
    const tone = 1 + model.stray(0.08);
    const cuts = [0, 0.28, 0.72, 1].map((share, i) => [(k + share) / count, i % 3 ? 0.13 : 0] as const);
    for (let i = 1; i < cuts.length; i++) {
      const [[u, out], [v, further]] = [cuts[i - 1], cuts[i]];
      model.face(
        [point(u, out, 0), point(v, further, 0), point(v, further, height), point(u, out, height)],
        wood,
        tone,
      );
    }
  }
}

/** Clay thrown at the foot of the logs by the handful: it is what the house grows out of. */
export function claySkirt(model: SolidModel, foot: Ring, top: Ring): void {
  for (let side = 0; side < 8; side++) {
    const panel = panelOf(foot, top, side);
    const [[fromX, , fromZ], [toX, , toZ]] = panel;
    const count = Math.max(1, Math.round(Math.hypot(toX - fromX, toZ - fromZ) / 0.7));
    let left = 1;
    for (let k = 0; k < count; k++) {
      const right = k === count - 1 ? 1 : 1 + model.stray(0.33);
      const [from, to] = [k / count, (k + 1) / count];
      const handful = [
        onPanel(panel, from, 0),
        onPanel(panel, to, 0),
        onPanel(panel, to, right),
        onPanel(panel, from, left),
      ];
      model.face(handful, clay[(k + side) % 3], 1 + model.stray(0.05));
      left = right;
    }
  }
}

/** Every eave has its row of them. They are inspected weekly, by whoever is thirsty. */
export function fireBucket(model: SolidModel, [x, y, z]: Triple): void {
  lathe(model, at(x, y - 0.46, z), [0.13, 0, 0.2, 0.34, 0.16, 0.34, 0, 0.26], oxblood, 7);
  lathe(model, at(x, y - 0.2, z), [0.215, 0, 0.215, 0.06], strap, 7);
  model.box(at(x, y - 0.14, z), [0.03, 0.3, 0.03], strap);
}
