// How one gets over the ice of a rift, or off it again.
import {
  goalOf,
  lanesOf,
  OFF_THE_ICE,
  slideDirections,
  slidesOf,
  slidesToGoal,
} from '../../../src/game/content/instances/rifts/iceSlide';
import type { RiftIceZone } from '../../../src/game/content/instances/rifts/riftFloor';
import type { Point } from '../../../src/game/content/shared/geometry';

function cellAt(zone: RiftIceZone, { x, z }: Point, columns: number): number {
  const column = Math.floor((x - zone.x + zone.hw) / zone.cell);
  return Math.floor((z - zone.z + zone.hd) / zone.cell) * columns + column;
}

/** Which way to slide from here for the fewest slides to the sigil; null where none leads there. */
export function wayOverIce(zone: RiftIceZone, from: Point): Point | null {
  const lanes = lanesOf(zone);
  return slidesToGoal(lanes).get(cellAt(zone, from, lanes.columns))?.way ?? null;
}

/** Which way to slide from here to be soonest on firm ground. */
export function wayOffIce(zone: RiftIceZone, from: Point): Point {
  const lanes = lanesOf(zone);
  const ends = slidesOf(lanes);
  const start = cellAt(zone, from, lanes.columns);
  const seen = new Set([start]);
  let front = slideDirections.map((way, k) => ({ first: way as Point, at: ends[start * 4 + k] }));
  while (front.length > 0) {
    const out = front.find(({ at }) => at === OFF_THE_ICE);
    if (out) return out.first;
    front = front.flatMap(({ first, at }) => {
      if (seen.has(at)) return [];
      seen.add(at);
      return slideDirections.map((_, k) => ({ first, at: ends[at * 4 + k] }));
    });
  }
  throw new Error('no way off the ice');
}

/** Where to walk onto the ice for the fewest slides: a point before its edge, and the way to go from there. */
export function bestStepOnIce(zone: RiftIceZone): { from: Point; way: Point; slides: number } | null {
  const lanes = lanesOf(zone);
  const { columns, rows, blocked } = lanes;
  const ends = slidesOf(lanes);
  const known = slidesToGoal(lanes, ends);
  const middle = (column: number, row: number): Point => ({
    x: zone.x - zone.hw + (column + 0.5) * zone.cell,
    z: zone.z - zone.hd + (row + 0.5) * zone.cell,
  });
  const steps = slideDirections.flatMap((way, k) =>
    Array.from({ length: way.x === 0 ? columns : rows }, (_, lane) => {
      const column = way.x === 0 ? lane : way.x > 0 ? 0 : columns - 1;
      const row = way.z === 0 ? lane : way.z > 0 ? 0 : rows - 1;
      const cell = row * columns + column;
      const isShut = blocked.has(cell) || cell === goalOf(lanes);
      const onward = isShut ? undefined : known.get(ends[cell * 4 + k]);
      return onward && { from: middle(column - way.x, row - way.z), way, slides: onward.slides + 1 };
    }).filter((step) => step !== undefined),
  );
  return steps.sort((a, b) => a.slides - b.slides)[0] ?? null;
}
