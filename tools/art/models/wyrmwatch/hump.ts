// A house on which no dragon can sit down: logs in a skirt of clay, a hump of wet hides, and stakes through all of it.

import { at, type Triple } from '../solid/faces';
import { lathe } from '../solid/lathe';
import { type SolidModel, spread } from '../solid/solidModel';
import { hideRow, onPanel, type Panel } from './hides';
import { clay, gloom, logs, oxblood, rope, shoe, stake, strap } from './paints';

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
      if (bare(level, side)) continue;
      // No hide lies so close that one wouldn't look in under it.
      model.face([...panel], gloom);
      hideRow(model, panel, { legs: side % 2 ? 0 : 0.42 });
    }
  // Over every other corner a rope, from the eaves to the top: up here roofs leave.
  for (let level = 1; level < rings.length; level++)
    for (let corner = 0; corner < 8; corner += 2) {
      if (bare(level, corner) || bare(level, (corner + 7) % 8)) continue;
      const [low, high] = [rings[level - 1], rings[level]].map((ring): Triple => {
        const [x, y, z] = cornersOf(ring)[corner];
        const far = 1 + 0.2 / Math.hypot(x, z);
        return [x * far, y + 0.06, z * far];
      });
      model.beam(low, high, 0.07, rope);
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

/** Half its width, in yards. */
const DOORSTEP = 0.7;
/** How far it bulges and how light it is, from its foot to its lip and back to the wall: share, yards, tone. */
const THROWN = [
  [0, 0, 0.8],
  [0.35, 0.1, 0.95],
  [0.75, 0.11, 1],
  [0.97, 0.05, 1.05],
  [1, -0.1, 1],
] as const;

/** Clay thrown at the foot of the logs by the handful: it is what the house grows out of. */
export function claySkirt(model: SolidModel, foot: Ring, top: Ring): void {
  for (let side = 0; side < 8; side++) {
    const panel = panelOf(foot, top, side);
    const [[fromX, , fromZ], [toX, , toZ]] = panel;
    const length = Math.hypot(toX - fromX, toZ - fromZ);
    const [outX, outZ] = [(fromZ - toZ) / length, (toX - fromX) / length];
    const count = Math.max(2, Math.round(length / 0.34));
    const handfuls = spread(0, 1, count + 1).map((along, k) => {
      const isCorner = k % count === 0;
      const [high, thick] = isCorner ? [1, 1] : [1 + model.stray(0.2), 1 + model.stray(0.6)];
      const [middle, , far] = onPanel(panel, along, 0);
      // Both sides of a corner bulge the same way, or it would gape. The doorstep is kept clear.
      const reach = Math.hypot(middle, far);
      const [pushX, pushZ] = isCorner ? [middle / reach, far / reach] : [outX, outZ];
      const isDoorstep = side === 0 && Math.abs(middle) < DOORSTEP;
      return THROWN.map(([share, bulge]): Triple => {
        const [x, y, z] = onPanel(panel, along, share * (isDoorstep ? 0.1 : high));
        return [x + pushX * bulge * thick, y, z + pushZ * bulge * thick];
      });
    });
    for (let k = 0; k < count; k++)
      for (let row = 1; row < THROWN.length; row++) {
        const [here, next] = [handfuls[k], handfuls[k + 1]];
        const corners = [here[row - 1], next[row - 1], next[row], here[row]];
        model.face(corners, clay[(k + side) % 3], THROWN[row][2] + model.stray(0.05));
      }
  }
}

/** Every eave has its row of them. They are inspected weekly, by whoever is thirsty. */
export function fireBucket(model: SolidModel, [x, y, z]: Triple): void {
  lathe(model, at(x, y - 0.46, z), [0.13, 0, 0.2, 0.34, 0.16, 0.34, 0, 0.26], oxblood, 7);
  lathe(model, at(x, y - 0.2, z), [0.215, 0, 0.215, 0.06], strap, 7);
  model.box(at(x, y - 0.14, z), [0.03, 0.3, 0.03], strap);
}
