// From zone to zone. A search over the land would try half the world before it found a pass, so a long way is first
// laid along the roads, as on a map, and then walked from one bend to the next.
import { worldPassages, zoneAt } from '../../src/game/content/activeWorld';
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { distXZ, type Point } from '../../src/game/content/shared/geometry';
import { MinHeap } from '../../src/game/sim/movement/minHeap';

export interface Stage extends Point {
  /** He has done it when he is this near. Absent at the mouth of a passage, which he must step into. */
  reach?: number;
}

// yards
/** A bend may lie in a house, or at a champion's feet. */
const BEND_REACH = 30;
/** Roads whose bends are this near each other meet. */
const JUNCTION = 30;
/** A road that ends this near another zone ends at a pass, even if no road goes on from there. */
const AT_A_PASS = 15;
/** What a yard across country feels like. */
const OFF_ROAD = 1.5;

const zoneOf = ({ x, z }: Point) => zoneAt(x, z);
export const isWalledOff = (a: Point, b: Point) => zoneOf(a).sealedSouthBorder !== zoneOf(b).sealedSouthBorder;

const mouths = worldPassages.flatMap(({ a, b }) => [
  { mouth: a, landing: b.landing },
  { mouth: b, landing: a.landing },
]);
const bends: Point[] = [...builtinWorld.roads.flat(), ...mouths.flatMap(({ mouth, landing }) => [mouth, landing])];
const links = new Map(bends.map((bend) => [bend, new Map<Point, number>()]));

function link(a: Point, b: Point, going: number): void {
  if (isWalledOff(a, b)) return;
  links.get(a)?.set(b, distXZ(a, b) * going);
  links.get(b)?.set(a, distXZ(a, b) * going);
}

function linkToRoads(end: Point, within: Point): void {
  const local = builtinWorld.roads.flat().filter((bend) => zoneOf(bend) === zoneOf(within));
  link(end, local.toSorted((a, b) => distXZ(a, end) - distXZ(b, end))[0], OFF_ROAD);
}

for (const a of bends) for (const b of bends) if (distXZ(a, b) < JUNCTION) link(a, b, OFF_ROAD);
for (const road of builtinWorld.roads) {
  for (let leg = 1; leg < road.length; leg++) link(road[leg - 1], road[leg], 1);
  for (const end of [road[0], road[road.length - 1]]) {
    for (const beyond of [-AT_A_PASS, AT_A_PASS].map((yards) => ({ x: end.x + yards, z: end.z }))) {
      if (zoneOf(beyond) !== zoneOf(end)) linkToRoads(end, beyond);
    }
  }
}
for (const { mouth, landing } of mouths) {
  linkToRoads(mouth, mouth);
  linkToRoads(landing, landing);
  links.get(mouth)?.set(landing, 0);
}

/** The stages by which one comes into the goal's zone; the rest is left to the eye. */
export function itinerary(from: Point, goal: Point): Stage[] {
  const way = cheapestWay(from, goal);
  const arrival = way.findLastIndex((bend) => zoneOf(bend) !== zoneOf(goal)) + 1;
  return way.slice(0, arrival + 1).map(({ x, z }, index) => {
    const isPassage = index + 1 < way.length && isWalledOff({ x, z }, way[index + 1]);
    return isPassage ? { x, z } : { x, z, reach: BEND_REACH };
  });
}

function cheapestWay(from: Point, goal: Point): Point[] {
  const costs = new Map<Point, number>();
  const parents = new Map<Point, Point | undefined>();
  const frontier = new MinHeap();
  const offer = (bend: Point, cost: number, parent?: Point) => {
    if (cost >= (costs.get(bend) ?? Infinity)) return;
    costs.set(bend, cost);
    parents.set(bend, parent);
    frontier.push(cost, bends.indexOf(bend));
  };
  for (const bend of bends) if (zoneOf(bend) === zoneOf(from)) offer(bend, OFF_ROAD * distXZ(from, bend));
  while (frontier.size > 0) {
    const bend = bends[frontier.pop()];
    for (const [next, cost] of links.get(bend) ?? []) offer(next, (costs.get(bend) ?? 0) + cost, bend);
  }
  const total = (bend: Point) => (costs.get(bend) ?? 0) + OFF_ROAD * distXZ(bend, goal);
  const [last] = [...costs.keys()].filter((bend) => zoneOf(bend) === zoneOf(goal)).sort((a, b) => total(a) - total(b));
  const way: Point[] = [];
  for (let at: Point | undefined = last; at; at = parents.get(at)) way.unshift(at);
  return way;
}
