// The small things of a land that lie and grow about a hub, so that one arrives in a place and not on a floor.
import { distXZ, type Point } from '../../../shared/geometry';
import { FULL_TURN } from '../../../shared/numbers';
import { SeededRandom } from '../../../shared/random';
import { pointAtBearing } from '../../../towns/plan';
import type { DecorProp } from '../../../zones/assembly';
import type { Circle } from '../../../zones/zoneDef';
import { reachOf } from './furnishing';
import type { Thing } from './openLand';
import { distanceToRoad } from './strewing';

/**
 * How many lean together, all the way round from behind the hub; some stand alone. Evenly strewn they would look sown.
 * Most are in the middle of the list, where one arrives.
 */
const GROUPS = [1, 2, 4, 5, 1, 5, 4, 2, 1];
/** How they crowd toward the way in. At 1 as many would lie behind the hub as before it. */
const TOWARD_ARRIVAL = 2.5;
/** Yards from the hub, where people stand and talk, and from the middle of a road. */
const FROM = { hub: 7, road: 3 };
const FARTHEST = 17.5;
const GROUPS_APART = 3.5;
/** Of the one in the middle. */
const COMPANION = { least: 0.5, most: 0.85 };
/** Things that lean together may overlap a little. */
const LEANING = 0.8;
const TRIES = 80;

interface KeepClear {
  /** And lines of sight. */
  readonly roads: readonly (readonly Point[])[];
  readonly taken: readonly Circle[];
}

function hasRoom(prop: DecorProp, hub: Point, { roads, taken }: KeepClear): boolean {
  const reach = reachOf(prop);
  const fromHub = distXZ(hub, prop);
  return (
    fromHub - reach > FROM.hub &&
    fromHub < FARTHEST &&
    taken.every((circle) => distXZ(circle, prop) > circle.radius + reach) &&
    roads.every((road) => distanceToRoad(road, prop) > FROM.road + reach)
  );
}

const isApart = (prop: DecorProp, others: readonly DecorProp[], yards: number, share = 1): boolean =>
  others.every((other) => distXZ(other, prop) > yards + share * (reachOf(other) + reachOf(prop)));

/** The same each time. Nobody bumps into any of them. `wayIn` is the bearing from which one arrives. */
export function kal7Underfoot(
  seed: number,
  { hub, wayIn }: { readonly hub: Point; readonly wayIn: number },
  clear: KeepClear,
  things: readonly Thing[],
): DecorProp[] {
  const random = new SeededRandom(seed);
  const placed: DecorProp[] = [];
  const setDown = (
    [key, scale = 1]: Thing,
    nextSpot: (reach: number) => Point,
    isFree: (prop: DecorProp) => boolean,
  ): DecorProp | undefined => {
    const prop = { key, x: 0, z: 0, rot: random.next() * FULL_TURN, scale, wild: true };
    const reach = reachOf(prop);
    for (let tries = 0; tries < TRIES; tries++) {
      const there = { ...prop, ...nextSpot(reach) };
      if (hasRoom(there, hub, clear) && isFree(there)) return there;
    }
  };

  for (const [group, count] of GROUPS.entries()) {
    const [key, scale = 1] = things[group % things.length];
    // Each in its own part of the round, or wherever there is room.
    let width = 1;
    const somewhere = (): Point => {
      width += 0.1;
      const aside = (2 * (group + 0.5 + (random.next() - 0.5) * width)) / GROUPS.length - 1;
      const bearing = wayIn + Math.PI * Math.sign(aside) * Math.abs(aside) ** TOWARD_ARRIVAL;
      return pointAtBearing(hub, bearing, Math.sqrt(random.range(FROM.hub ** 2, FARTHEST ** 2)));
    };
    const largest = setDown([key, scale * random.range(0.9, 1.15)], somewhere, (prop) =>
      isApart(prop, placed, GROUPS_APART),
    );
    if (!largest) continue;
    const together = [largest];
    const beside = (reach: number): Point =>
      pointAtBearing(largest, random.next() * FULL_TURN, (reachOf(largest) + reach) * random.range(0.9, 1.5));
    for (let companion = 1; companion < count; companion++) {
      const size = scale * random.range(COMPANION.least, COMPANION.most);
      const small = setDown([key, size], beside, (prop) => isApart(prop, together, 0, LEANING));
      if (small) together.push(small);
    }
    placed.push(...together);
  }
  return placed;
}
