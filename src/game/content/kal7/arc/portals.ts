// The portals that join the campaign's maps in the order of its story.
import type { Point } from '../../shared/geometry';
import type { TravelPortal, TravelPortalEnd, WorldAssembly } from '../../zones/assembly';
import { kal7ArcMap, kal7ArcMapOfCode, kal7ArcMaps } from './arcMaps';
import { kal7PlacementOf } from './placement';
import type { Kal7ArcMapProjection } from './projection';

const PORTAL_RADIUS = 3; // yards
const LANDING = 8;

/** One lands on the side of the map's hub, facing it. */
export function kal7PortalEnd(portal: Point, hub: Point): TravelPortalEnd {
  const facing = Math.atan2(hub.x - portal.x, hub.z - portal.z);
  const landing = { x: portal.x + Math.sin(facing) * LANDING, z: portal.z + Math.cos(facing) * LANDING, facing };
  return { x: portal.x, z: portal.z, landing };
}

export function buildKal7TravelPortals(projections?: readonly Kal7ArcMapProjection[]): readonly TravelPortal[] {
  const placed = kal7ArcMaps.flatMap(({ mapId, name, portalTo }) => {
    const projection = projections?.find((row) => row.mapId === mapId);
    const placement = projections ? projection : kal7PlacementOf(mapId);
    if (!placement) return [];
    const hub = projection ? projection.portalIn : (kal7PlacementOf(mapId)?.hub ?? placement.portalIn);
    return [{ mapId, name, portalTo, hub, portalIn: placement.portalIn, portalOut: placement.portalOut }];
  });
  return Object.freeze(
    placed.slice(1).flatMap((b, index) => {
      const a = placed[index];
      if (!a.portalTo.includes(b.mapId)) return [];
      return Object.freeze({
        id: `kal7_${a.mapId}_to_${b.mapId}`,
        a: kal7PortalEnd(a.portalOut, a.hub),
        b: kal7PortalEnd(b.portalIn, b.hub),
        radius: PORTAL_RADIUS,
        enterText: `Travelled to ${b.name}.`,
        leaveText: `Returned to ${a.name}.`,
      });
    }),
  );
}

const byWorld = new WeakMap<WorldAssembly, readonly TravelPortal[]>();

export function kal7TravelPortals(world: WorldAssembly): readonly TravelPortal[] {
  let portals = byWorld.get(world);
  if (!portals) {
    const zones = new Set(world.zones.map((zone) => zone.id));
    const projections = world.kal7ArcMapProjections;
    portals =
      world.travelPortals ??
      buildKal7TravelPortals(projections).filter((portal) =>
        projections
          ? true
          : (['a-to-b', 'b-to-a'] as const).every((way) => zones.has(`kal7_${kal7PortalDestination(portal.id, way)}`)),
      );
    byWorld.set(world, portals);
  }
  return portals;
}

export type PortalDirection = 'a-to-b' | 'b-to-a';

export function kal7PortalDestination(portalId: string, direction: PortalDirection): string | undefined {
  const forward = direction === 'a-to-b';
  const tutorial = /^kal7_qel_tutorial_(m\d{2})_/.exec(portalId);
  if (tutorial) return forward ? kal7ArcMaps[0].mapId : kal7ArcMapOfCode(tutorial[1])?.mapId;
  const projected = /^kal7_qel_(m\d{2})_(m\d{2})_/.exec(portalId);
  if (projected) return kal7ArcMapOfCode(projected[forward ? 2 : 1])?.mapId;
  const [a, b] = portalId.replace(/^kal7_/, '').split('_to_');
  return b === undefined ? undefined : kal7ArcMap(forward ? b : a)?.mapId;
}
