// The same campaign in the classic land, for comparison: its hubs and sites lie along the roads there.
import { activeWorld, installWorld, worldPassages } from '../../../activeWorld';
import { builtinWorld } from '../../../builtinWorld';
import { dungeonDefs } from '../../../instances/dungeonDefs';
import { DEFAULT_SEED } from '../../../shared/constants';
import type { Point } from '../../../shared/geometry';
import type { NoticeboardSite, TravelPortal, WorldAssembly } from '../../../zones/assembly';
import type { ZoneDef } from '../../../zones/zoneDef';
import { type Kal7ArcMap, kal7ArcMap, kal7ArcMaps } from '../arcMaps';
import { buildKal7CampaignWorld, kal7BoardAt } from '../campaignWorld';
import { kal7Welcomes } from '../greetings';
import { kal7MapPlacements } from '../placement';
import { kal7PortalEnd } from '../portals';
import { type Kal7ArcMapProjection, remapAuthoredPoint } from '../projection';
import { FreeSpots, placeCampaignCamps, placeCampaignNpcs, remapCampaignCamps } from './inhabitants';
import { campaignPlacements } from './placements';

/** A portal stands aside from the place that it belongs to, which would be no place to stay otherwise. */
const PORTAL_ASIDE = 9; // yards
const PORTAL_RADIUS = 3;

const codeOf = (mapId: string): string => mapId.slice(0, 3);

/** From the last site of a map to the hub of the next, where that is another land. */
function campaignPortals(projections: readonly Kal7ArcMapProjection[], spots: FreeSpots): TravelPortal[] {
  return projections.slice(1).flatMap((to, index): TravelPortal[] => {
    const from = projections[index];
    if (from.targetZoneId === to.targetZoneId) return [];
    const [a, b] = [from.mapId, to.mapId].map((mapId) => kal7ArcMap(mapId)?.name ?? mapId);
    // An end beyond the border would lead nowhere.
    const beside = (at: Point, { targetZoneId }: Kal7ArcMapProjection): Point =>
      spots.find(at, PORTAL_ASIDE, zoneById(targetZoneId));
    return [
      {
        id: `kal7_qel_${codeOf(from.mapId)}_${codeOf(to.mapId)}_road`,
        a: kal7PortalEnd(beside(from.portalOut, from), from.portalOut),
        b: kal7PortalEnd(beside(to.portalIn, to), to.portalIn),
        radius: PORTAL_RADIUS,
        enterText: `Travelled to ${b}.`,
        leaveText: `Returned to ${a}.`,
      },
    ];
  });
}

const zoneById = (zoneId: string): ZoneDef | undefined => builtinWorld.zones.find(({ id }) => id === zoneId);

/** A land that the campaign comes to is known by the campaign's places alone, and greets with its words. */
export function mergeKal7ArcMapPois(
  zones: readonly ZoneDef[],
  maps: readonly ZoneDef[],
  projections: readonly Kal7ArcMapProjection[],
): ZoneDef[] {
  return zones.map((zone) => {
    const here = projections.filter(({ targetZoneId }) => targetZoneId === zone.id);
    if (here.length === 0) return zone;
    const pois = here.flatMap(({ mapId }) =>
      (maps.find(({ id }) => id === `kal7_${mapId}`)?.pois ?? []).map((poi, index) => ({
        ...poi,
        ...remapAuthoredPoint(projections, mapId, poi),
        id: poi.id ?? `kal7_${mapId}_poi_${index}`,
        ...(poi.diagnosticSpawn && { diagnosticSpawn: remapAuthoredPoint(projections, mapId, poi.diagnosticSpawn) }),
      })),
    );
    const welcome = kal7Welcomes[(kal7ArcMap(here[0].mapId)?.sequence ?? 1) - 1];
    return { ...zone, pois, welcome };
  });
}

function build(maps: readonly Kal7ArcMap[], seed: number): WorldAssembly {
  const projections = campaignPlacements(maps.length, seed);
  const campaign = buildKal7CampaignWorld(maps);
  const hub = builtinWorld.zones.at(0)?.hub;
  if (!hub) throw new Error('KAL7 QEL comparison world requires the QEL starter hub');
  const spots = new FreeSpots(seed);
  const mapAt = ({ x, z }: Point): string =>
    kal7MapPlacements.find(({ xMin, xMax, zMin, zMax }) => x >= xMin && x < xMax && z >= zMin && z < zMax)?.mapId ?? '';
  const placed = (at: Point): Point => remapAuthoredPoint(projections, mapAt(at), at);

  const travelPortals = Object.freeze([...campaignPortals(projections, spots), ...worldPassages]);
  const noticeboards = campaign.services.noticeboards.map(
    (board): NoticeboardSite => ({ ...board, ...kal7BoardAt(spots.find(placed(board), 5)) }),
  );
  const npcs = placeCampaignNpcs(Object.values(campaign.npcs), projections, ({ pos }) => mapAt(pos), spots);
  const graveyards = campaign.services.graveyards.map((site) => ({ ...site, ...spots.find(placed(site), 8) }));
  const doors = Object.values(dungeonDefs).flatMap(({ overworldDoor, doorPos }) =>
    overworldDoor === false ? [] : [doorPos],
  );
  const camps = placeCampaignCamps(remapCampaignCamps(campaign.camps, projections), {
    zones: builtinWorld.zones,
    people: [...Object.values(npcs).map(({ pos }) => pos), ...noticeboards, ...graveyards],
    doors: [...doors, ...travelPortals.flatMap(({ a, b }) => [a, a.landing, b, b.landing])],
    story: projections.flatMap(({ controlPoints }) => controlPoints.slice(3).map(({ target }) => target)),
    seed,
  });
  return {
    ...builtinWorld,
    // The town where all begins stands there as ever.
    zones: mergeKal7ArcMapPois(builtinWorld.zones, campaign.zones, projections).map((zone) => {
      const town = zone.id === 'eastbrook_vale' && zoneById(zone.id)?.pois.find(({ label }) => label === zone.hub.name);
      return town ? { ...zone, pois: [...zone.pois, town] } : zone;
    }),
    camps,
    npcs,
    groundObjects: campaign.groundObjects.map((kind) => ({
      ...kind,
      positions: kind.positions.map((at) => spots.find(placed(at), 6)),
    })),
    travelPortals: [...travelPortals],
    playerStart: { x: hub.x, z: hub.z },
    services: {
      stations: [],
      mailboxes: builtinWorld.services.mailboxes,
      noticeboards,
      musterBoards: builtinWorld.services.musterBoards,
      graveyards,
    },
    kal7ArcMapProjections: projections,
  };
}

/** Throws where the campaign doesn't fit into the land. */
export function kal7QelComparisonWorld(count = kal7ArcMaps.length, seed = DEFAULT_SEED): WorldAssembly {
  const before = activeWorld();
  // Its ground and its walls are asked for.
  installWorld(builtinWorld);
  try {
    return build(kal7ArcMaps.slice(0, count), seed);
  } finally {
    installWorld(before);
  }
}
