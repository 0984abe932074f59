// The reed harbour is an island: wherever one stands on it, the horizon is masts, piers and reeds.

import type { DecorKey } from '../../../models/decor';
import { hash01 } from '../../../shared/noise';
import { pointAtBearing } from '../../../towns/plan';
import { NO_TREES, NO_UNDERGROWTH, type Place } from '../../../zones/place';
import type { Placed } from './dressings';

/** From the hub to the map's middle, and from there to its edges. */
const MIDDLE = { x: 0, z: 82 };
const REACH = { ahead: 120, aside: 140 };
const QUARTER = Math.PI / 2;
const [NORTH, EAST, SOUTH, WEST] = [0, 1, 2, 3];

/** Yards beyond the edge. */
const FAIRWAY = 3.5;
const PIER = -2;
const SHORE = -7;
const REEDS_EVERY = 17;

type Berth = readonly [side: number, along: number, size: number];

// biome-ignore format: a table
const berths: readonly Berth[] = [
  [NORTH, -104, 1.58], [NORTH, -62, 2.1], [NORTH, -22, 1.35], [NORTH, 44, 1.5], [NORTH, 70, 2.02], [NORTH, 112, 1.65],
  [EAST, -92, 1.95], [EAST, -56, 1.43], [EAST, -30, 1.73], [EAST, 2, 2.18], [EAST, 38, 1.35], [EAST, 74, 1.8],
  [SOUTH, -96, 1.5], [SOUTH, -60, 1.88], [SOUTH, -32, 1.43], [SOUTH, 24, 1.65], [SOUTH, 50, 2.18], [SOUTH, 100, 1.58],
  [WEST, -84, 2.02], [WEST, -48, 1.43], [WEST, -14, 1.8], [WEST, 14, 2.18], [WEST, 52, 1.5], [WEST, 92, 1.88],
];
const piers: readonly (readonly [side: number, along: number])[] = [
  [NORTH, 56],
  [EAST, -15],
  [SOUTH, -46],
  [SOUTH, 36],
  [WEST, -1],
];

function onRim(key: DecorKey, side: number, along: number, out: number, turn: number, scale = 1): Placed {
  const bearing = side * QUARTER;
  const edge = pointAtBearing(MIDDLE, bearing, (side % 2 ? REACH.aside : REACH.ahead) + out);
  const { x, z } = pointAtBearing(edge, bearing + QUARTER, along);
  return [key, x, z, bearing + turn, scale];
}

function* reeds(): Generator<Placed> {
  for (const side of [NORTH, EAST, SOUTH, WEST]) {
    const length = side % 2 ? REACH.ahead : REACH.aside;
    for (let along = REEDS_EVERY / 2 - length; along < length; along += REEDS_EVERY) {
      const roll = (salt: number) => hash01(along, side, 4300 + salt);
      if (piers.some((pier) => pier[0] === side && Math.abs(pier[1] - along) < 9)) continue;
      yield onRim(
        'tallReeds',
        side,
        along + 8 * (roll(0) - 0.5),
        SHORE + 3 * roll(1),
        6 * roll(2),
        0.9 + 0.5 * roll(3),
      );
    }
  }
}

export const reedHarbourShores: readonly Placed[] = [
  ...piers.map(([side, along]) => onRim('tarredPier', side, along, PIER, 0)),
  // Bow to stern along the water, and none quite straight.
  ...berths.map(([side, along, size]) =>
    onRim('reedBoat', side, along, FAIRWAY, (along > 0 ? 1 : -1) * QUARTER + 0.2 * hash01(along, side, 4310), size),
  ),
  ...reeds(),
];

/** From the hub. No tree stands between a camp and the masts; they were needed for the masts. */
// biome-ignore format: a table
export const reedHarbourPlaces: readonly Place[] = [
  { x: -30, z: 82, to: { x: 30, z: 82 }, radius: 148, flowers: 0, grassHeight: 1.2, trees: NO_TREES },
  { x: -30, z: 82, to: { x: 30, z: 82 }, radius: 148, ground: 'sedge', strength: 0.85 },
  { x: -30, z: 82, to: { x: 30, z: 82 }, radius: 148, heights: [-1, 1.1], ground: 'mud', reeds: 0.7 },
  { x: 0, z: 0, radius: 27, ground: 'trodden', strength: 0.25, reeds: 0 },
  { x: 0, z: 0, radius: 15, edge: 5, ground: 'trodden', strength: 0.85, undergrowth: NO_UNDERGROWTH },
];
