// Outside the three first zones the world is sea, and content brings its own dry land: every hub, road, camp and
// spot adds a blob to one field. So a coast moves when a zone grows, and neighbours always agree at their border.

import { hasCustomTopology } from '../../activeWorld';
import { builtinWorld, centreZones, worldBounds } from '../../builtinWorld';
import { isInstanceSpace } from '../../instances/space';
import { distXZ, type Point } from '../../shared/geometry';
import { fractalNoise } from '../../shared/noise';
import { CENTRE_COLUMN_HALF_WIDTH, type Circle, zoneHolds } from '../../zones/zoneDef';
import { CellIndex } from '../cellIndex';
import { roadPaths } from '../roads';
import { interactionSpots } from '../spots';

const MAINLAND_ZONES = 3;
const SHORE = 0.02;

function landBlobs(): CellIndex<Circle> {
  const { zones, camps, roads } = builtinWorld;
  const around = ({ x, z }: Point, radius: number): Circle => ({ x, z, radius: 1.8 * radius + 44 });
  const content = [
    ...camps.map((camp) => around(camp.center, camp.radius + 4)),
    ...roadPaths(roads).flatMap(({ pts }) => pts.filter((_, i) => i % 3 === 0).map((point) => around(point, 6))),
    ...interactionSpots.map((spot) => around(spot, spot.category === 'gatherNode' ? 6 : 7)),
  ];
  const blobs: Circle[] = [];
  for (const zone of zones) {
    if (centreZones.slice(0, MAINLAND_ZONES).includes(zone)) continue;
    const wanted = [
      around(zone.hub, 1.6 * zone.hub.radius),
      ...zone.lakes.map((lake) => around(lake, 1.5 * lake.radius)),
      ...content.filter(({ x, z }) => zoneHolds(zone, x, z)),
    ];
    for (const blob of wanted) {
      if (!blobs.some((earlier) => distXZ(earlier, blob) + blob.radius <= earlier.radius + 12)) blobs.push(blob);
    }
  }
  const cells = new CellIndex<Circle>(64);
  for (const blob of blobs) cells.add(blob, blob.x, blob.z, blob.radius);
  return cells;
}

let blobCells: CellIndex<Circle> | undefined;
const last = { x: Number.NaN, z: Number.NaN, field: 0 };

/** Below 0 in open water, about 0 at the shore, rising inland. */
export function landField(x: number, z: number): number {
  if (x === last.x && z === last.z) return last.field;
  blobCells ??= landBlobs();
  const warpedX = x + (fractalNoise(0.015 * x, 0.015 * z, 9101, 3) - 0.5) * 46;
  const warpedZ = z + (fractalNoise(0.015 * x + 73, 0.015 * z - 41, 9103, 3) - 0.5) * 46;
  let field = (fractalNoise(0.05 * x, 0.05 * z, 9107, 2) - 0.5) * 0.2 - 0.06;
  for (const blob of blobCells.at(warpedX, warpedZ)) {
    const u = (warpedX - blob.x) / blob.radius;
    const v = (warpedZ - blob.z) / blob.radius;
    const inside = 1 - u * u - v * v;
    if (inside > 0) field += inside * inside;
  }
  last.x = x;
  last.z = z;
  last.field = field;
  return field;
}

/** Yards from the rim of the world, and from the sounds beside Hollow and Frostveil, within which the sea is open. */
const OPEN_SEA = 48;

/** In the bays and straits of the side lands a shore is always near. */
function isFarOut(x: number, z: number): boolean {
  const out = Math.abs(x);
  if (z < 180 || z > worldBounds.maxZ - OPEN_SEA || out > worldBounds.maxX - OPEN_SEA) return true;
  const [first, last] = [centreZones[MAINLAND_ZONES], centreZones[centreZones.length - 1]];
  if (z >= last.zMax) return out < CENTRE_COLUMN_HALF_WIDTH + 8;
  return z >= first.zMin && Math.abs(out - CENTRE_COLUMN_HALF_WIDTH) < OPEN_SEA;
}

/** Open sea, where a swimmer tires. Lakes of the mainland and the water beside the causeway don't count. */
export function outerSeaAt(x: number, z: number): boolean {
  if (isInstanceSpace(x) || hasCustomTopology()) return false;
  if (Math.abs(x) > 620 || z < -240 || z > worldBounds.maxZ + 60) return false;
  if (Math.abs(x) <= 180 && z >= -180 && z <= 940) return false;
  if (x >= 140 && x <= 190 && z >= -70 && z <= 20) return false;
  return isFarOut(x, z) && landField(x, z) < SHORE;
}
