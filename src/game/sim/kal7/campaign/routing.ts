// The next place to walk to for who must cross maps: one portal at a time.
import { kal7ArcMaps } from '../../../content/kal7/arc/arcMaps';
import type { Kal7ArcMapProjection } from '../../../content/kal7/arc/projection';
import { distXZ, type Point } from '../../../content/shared/geometry';
import type { TravelPortal, WorldAssembly } from '../../../content/zones/assembly';
import { type ZoneDef, zoneHolds } from '../../../content/zones/zoneDef';
import { kal7ArcMapIndexAt } from './maps';

/** An errand may lie on a border: its next stop is a few steps away, and not a land. */
const A_FEW_STEPS = 20; // yards
const CAMPAIGN_PORTAL = /^kal7_qel_(m\d{2})_(m\d{2})_/;

export function kal7RouteWaypoint(
  from: Point,
  to: Point,
  portals: readonly TravelPortal[],
  projections: readonly Kal7ArcMapProjection[] | undefined,
  world: WorldAssembly,
  questMapId?: string,
): Point {
  if (world.travelPortals) return acrossZones(from, to, portals, world.zones, questMapId) ?? to;
  const start = kal7ArcMapIndexAt(from, projections);
  const goal = kal7ArcMapIndexAt(to, projections);
  if (start === goal) return to;
  const maps = projections ? projections.map((row) => row.mapId) : kal7ArcMaps.map((map) => map.mapId);
  const up = goal > start;
  const [a, b] = up ? [start, start + 1] : [start - 1, start];
  const portal = portals.find(({ id }) => id === `kal7_${maps[a]}_to_${maps[b]}`);
  // Without a way on he stays where he is.
  return portal ? (up ? portal.a : portal.b) : from;
}

function acrossZones(
  from: Point,
  to: Point,
  portals: readonly TravelPortal[],
  zones: readonly ZoneDef[],
  questMapId: string | undefined,
): Point | null {
  const zoneOf = (point: Point): ZoneDef | undefined => zones.find((zone) => zoneHolds(zone, point.x, point.z));
  const start = zoneOf(from);
  const goal = zoneOf(to);
  if (!start || !goal || start === goal || distXZ(from, to) < A_FEW_STEPS) return null;
  for (const portal of portals) {
    const a = zoneOf(portal.a);
    const b = zoneOf(portal.b);
    if (!a || !b) continue;
    const codes = CAMPAIGN_PORTAL.exec(portal.id)?.slice(1);
    if (codes && questMapId && !codes.some((code) => questMapId.startsWith(`${code}-`))) continue;
    if (goal === b && start !== b) {
      if (start === a) return portal.a;
      const link = codes && linkBetween(portals, zoneOf, start, a);
      if (link) return link;
    } else if (start === b && goal === a) return portal.b;
  }
  return null;
}

function linkBetween(
  portals: readonly TravelPortal[],
  zoneOf: (point: Point) => ZoneDef | undefined,
  start: ZoneDef,
  goal: ZoneDef,
): Point | null {
  for (const { a, b } of portals) {
    if (zoneOf(a) === start && zoneOf(b) === goal) return a;
    if (zoneOf(b) === start && zoneOf(a) === goal) return b;
  }
  return null;
}
