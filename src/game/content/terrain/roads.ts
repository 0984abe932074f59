import { activeWorld, hasCustomTopology, zonesOf } from '../activeWorld';
import { distanceToSegment, type Point } from '../shared/geometry';
import { fractalNoise } from '../shared/noise';
import { smoothstep } from '../shared/numbers';
import type { WorldAssembly } from '../zones/assembly';
import type { Bounds, Circle, ZoneDef } from '../zones/zoneDef';
import { CellIndex, length, oncePer } from './cellIndex';

export const ROAD_HALF_WIDTH = 2;
const STEP = 5; // yards between the points of a curve
const BOX_MARGIN = 24;
/** Nothing cares about a road farther off than this. */
const REACH = 36;
const ROADSIDE = 5;
const SHAKE = 7;

export interface RoadPath extends Bounds {
  pts: Point[];
}

function catmullRom(a: number, b: number, c: number, d: number, t: number): number {
  return 0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}

/** Smooth curves through the points of each road. */
export function roadPaths(roads: readonly (readonly Point[])[]): RoadPath[] {
  return roads.map((road) => {
    const pts: Point[] = [];
    for (let i = 0; i + 1 < road.length; i++) {
      const [before, from, to, after] = [road[Math.max(0, i - 1)], road[i], road[i + 1], road[i + 2] ?? road[i + 1]];
      const steps = Math.max(1, Math.ceil(length(to.x - from.x, to.z - from.z) / STEP));
      for (let step = 0; step < steps; step++) {
        const t = step / steps;
        pts.push({
          x: catmullRom(before.x, from.x, to.x, after.x, t),
          z: catmullRom(before.z, from.z, to.z, after.z, t),
        });
      }
    }
    if (road.length > 0) pts.push({ ...road[road.length - 1] });
    const xs = pts.map((point) => point.x);
    const zs = pts.map((point) => point.z);
    return {
      pts,
      minX: Math.min(...xs) - BOX_MARGIN,
      maxX: Math.max(...xs) + BOX_MARGIN,
      minZ: Math.min(...zs) - BOX_MARGIN,
      maxZ: Math.max(...zs) + BOX_MARGIN,
    };
  });
}

/** Yards. Each land's roads end before its border, and those of the next begin beyond it. */
const BORDER_GAP = 14;

/** What lies between two ends in the open, so that one can follow the road. Whoever draws lands of his own closes them himself. */
function gapsBetween(world: WorldAssembly): Point[][] {
  if (hasCustomTopology(world)) return [];
  const inTown = ({ x, z }: Point) =>
    zonesOf(world).some(({ hub }) => length(x - hub.x, z - hub.z) < hub.radius + BORDER_GAP);
  const ends = world.roads.flatMap((road) => road.slice(0, 1).concat(road.slice(-1))).filter((end) => !inTown(end));
  return ends.flatMap((from, n) =>
    ends
      .slice(n + 1)
      .filter((to) => length(to.x - from.x, to.z - from.z) < BORDER_GAP)
      .map((to) => [from, to]),
  );
}

interface Stretch {
  from: Point;
  to: Point;
}

/** Where roads don't wander. */
export const straightStretches = (zones: readonly ZoneDef[]): Circle[] =>
  zones.flatMap(({ hub, gates = [] }) => [hub, ...gates]);

const networkOf = oncePer((world: WorldAssembly) => {
  const stretches = new CellIndex<Stretch>(16);
  const closeStretches = new CellIndex<Stretch>(4);
  for (const { pts } of roadPaths([...world.roads, ...gapsBetween(world)])) {
    for (let i = 1; i < pts.length; i++) {
      const [from, to] = [pts[i - 1], pts[i]];
      stretches.add({ from, to }, to.x, to.z, REACH + STEP + SHAKE / 2);
      const reach = ROADSIDE + SHAKE / 2 + length(to.x - from.x, to.z - from.z) / 2;
      closeStretches.add({ from, to }, (from.x + to.x) / 2, (from.z + to.z) / 2, reach);
    }
  }
  const hubs = new CellIndex<Circle>(64);
  for (const hub of straightStretches(zonesOf(world))) hubs.add(hub, hub.x, hub.z, 2 * hub.radius);
  return { stretches, closeStretches, hubs };
});

/** Yards to the middle line of the nearest road; infinity where none is near. */
export function roadDistance(x: number, z: number): number {
  const { stretches, hubs } = networkOf(activeWorld());
  return nearestWithin(REACH, stretches.at(x, z), hubs, x, z);
}

/** The same within five yards of a road, infinity beyond: nearly free, for what only asks whether it is on one. */
export function roadsideDistance(x: number, z: number): number {
  const { closeStretches, hubs } = networkOf(activeWorld());
  return nearestWithin(ROADSIDE, closeStretches.at(x, z), hubs, x, z);
}

const wanderX = (x: number, z: number) => fractalNoise(0.045 * x, 0.045 * z, 9203, 2) - 0.5;
const wanderZ = (x: number, z: number) => fractalNoise(0.045 * x + 37, 0.045 * z - 11, 9205, 2) - 0.5;

/** In the country a road wanders a little; in town it keeps its line, else it would miss the gate. */
function shakeNear(hubs: readonly Circle[], x: number, z: number): number {
  let shake = SHAKE;
  for (const hub of hubs) shake *= smoothstep(1.2 * hub.radius, 2 * hub.radius, length(x - hub.x, z - hub.z));
  return shake;
}

/** The middle line of a road as it is walked: smoothed, and wandering. `hubs` are the `straightStretches` along it. */
export function walkedLine(road: readonly Point[], hubs: readonly Circle[]): Point[] {
  return roadPaths([road])[0].pts.map(({ x, z }) => {
    let at = { x, z };
    // Where it wanders to is told there, and not where it comes from.
    for (let tries = 0; tries < 3; tries++) {
      const shake = shakeNear(hubs, at.x, at.z);
      at = { x: x - wanderX(at.x, at.z) * shake, z: z - wanderZ(at.x, at.z) * shake };
    }
    return at;
  });
}

function nearestWithin(reach: number, near: readonly Stretch[], hubs: CellIndex<Circle>, x: number, z: number): number {
  if (near.length === 0) return Infinity;
  const shake = shakeNear(hubs.at(x, z), x, z);
  const shakenX = x + wanderX(x, z) * shake;
  const shakenZ = z + wanderZ(x, z) * shake;
  let nearest = Infinity;
  for (const { from, to } of near) {
    const distance = distanceToSegment(from, to, shakenX, shakenZ);
    if (distance < nearest) nearest = distance;
  }
  return nearest < reach ? nearest : Infinity;
}
