// Things strewn over a map where nobody needs the room: the same each time, and never on a road or at a site.
import { decorModels, isDecorKey } from '../../../models/decor';
import { distanceToSegment, distXZ, type Point } from '../../../shared/geometry';
import { SeededRandom } from '../../../shared/random';
import type { DecorProp } from '../../../zones/assembly';

export interface KeepClear {
  readonly places: readonly { readonly at: Point; readonly radius: number }[];
  readonly roads: readonly (readonly Point[])[];
}

interface Area {
  readonly xMin: number;
  readonly xMax: number;
  readonly zMin: number;
  readonly zMax: number;
}

/** What is strewn, and how many of it. */
export type Strewn = readonly [key: string, count: number, scale?: number];

const ROAD_MARGIN = 6; // yards
const APART = 7;
const RIM = 14;
const TRIES = 60;
/** What is less wide or high would not be seen from the road. */
const LEAST_SIZE = 1.5;

const seenAt = (key: string, scale: number): number =>
  isDecorKey(key) ? Math.max(scale, LEAST_SIZE / Math.max(...decorModels[key].size)) : scale;

export function distanceToRoad(road: readonly Point[], { x, z }: Point): number {
  return Math.min(...road.slice(1).map((to, index) => distanceToSegment(road[index], to, x, z)));
}

export function strew(seed: number, area: Area, clear: KeepClear, things: readonly Strewn[]): DecorProp[] {
  const random = new SeededRandom(seed);
  const placed: DecorProp[] = [];
  const isFree = (at: Point): boolean =>
    clear.places.every((place) => distXZ(place.at, at) > place.radius) &&
    clear.roads.every((road) => distanceToRoad(road, at) > ROAD_MARGIN) &&
    placed.every((other) => distXZ(other, at) > APART);
  for (const [key, count, scale = 1] of things) {
    for (let n = 0; n < count; n++) {
      for (let tries = 0; tries < TRIES; tries++) {
        const x = area.xMin + RIM + random.next() * (area.xMax - area.xMin - 2 * RIM);
        const z = area.zMin + RIM + random.next() * (area.zMax - area.zMin - 2 * RIM);
        if (!isFree({ x, z })) continue;
        const size = seenAt(key, scale) * (0.85 + 0.3 * random.next());
        placed.push({ key, x, z, rot: random.next() * 2 * Math.PI, scale: size, wild: true });
        break;
      }
    }
  }
  return placed;
}
