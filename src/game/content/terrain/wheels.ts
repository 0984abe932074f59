import { activeWorld, zonesOf } from '../activeWorld';
import { distanceToSegment, type Point } from '../shared/geometry';
import { smoothstep } from '../shared/numbers';
import type { WorldAssembly } from '../zones/assembly';
import { CellIndex, length, oncePer } from './cellIndex';
import { straightStretches, walkedLine } from './roads';

/** Yards. Farther off nothing is asked about them. */
const REACH = 5;
/** Yards from another road, or from where this one ends, within which the tracks are lost among others. */
const CROSSING = { from: 3, to: 6.5 };
/** Of a hub's radius: a town's streets are swept. */
const SWEPT = { until: 1.2, from: 2 };

interface Stretch {
  from: Point;
  to: Point;
  line: readonly Point[];
}

const stretchesOf = oncePer((world: WorldAssembly) => {
  const zones = zonesOf(world);
  const hubs = zones.map(({ hub }) => hub);
  const straight = straightStretches(zones);
  const stretches = new CellIndex<Stretch>(4);
  for (const road of world.roads) {
    if (road.length < 2) continue;
    const line = walkedLine(road, straight);
    for (let i = 1; i < line.length; i++) {
      const [from, to] = [line[i - 1], line[i]];
      const reach = REACH + CROSSING.to + length(to.x - from.x, to.z - from.z) / 2;
      stretches.add({ from, to, line }, (from.x + to.x) / 2, (from.z + to.z) / 2, reach);
    }
  }
  return { stretches, hubs };
});

const wheels = { across: 0, worn: 0 };

/**
 * Where a point lies on a road that carts use: yards from its middle line, above 0 on one side and below it on the other,
 * and how clearly their tracks show, 0 to 1. The next call overwrites the answer.
 */
export function wheelsAt(x: number, z: number): Readonly<typeof wheels> {
  const { stretches, hubs } = stretchesOf(activeWorld());
  const near = stretches.at(x, z);
  wheels.across = REACH;
  wheels.worn = 0;
  let own: Stretch | undefined;
  for (const stretch of near) {
    const distance = distanceToSegment(stretch.from, stretch.to, x, z);
    if (distance >= wheels.across) continue;
    wheels.across = distance;
    own = stretch;
  }
  if (!own) return wheels;
  const { from, to, line } = own;
  let crossing = Infinity;
  for (const stretch of near)
    if (stretch.line !== line) crossing = Math.min(crossing, distanceToSegment(stretch.from, stretch.to, x, z));
  for (const end of [line[0], line[line.length - 1]]) crossing = Math.min(crossing, length(end.x - x, end.z - z));
  wheels.worn = smoothstep(CROSSING.from, CROSSING.to, crossing);
  for (const hub of hubs)
    wheels.worn *= smoothstep(SWEPT.until * hub.radius, SWEPT.from * hub.radius, length(x - hub.x, z - hub.z));
  if ((to.x - from.x) * (z - from.z) < (to.z - from.z) * (x - from.x)) wheels.across *= -1;
  return wheels;
}
