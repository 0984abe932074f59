// Where each map of the campaign comes to lie in the classic land.
import { builtinWorld } from '../../../builtinWorld';
import { distXZ, type Point } from '../../../shared/geometry';
import { clamp } from '../../../shared/numbers';
import { terrainHeight } from '../../../terrain/lattice';
import { waterSurfaceHeight } from '../../../terrain/water';
import { type ZoneDef, zoneHolds, zoneMaxX, zoneMinX } from '../../../zones/zoneDef';
import { kal7ArcMaps } from '../arcMaps';
import { kal7StageTargets } from '../arcQuest';
import { kal7ArcQuests } from '../arcQuests';
import { kal7StageObjectivePoint } from '../objectivePoints';
import { type Kal7MapPlacement, kal7MapPlacements } from '../placement';
import { KAL7_LOCAL_SCALE, type Kal7ArcMapProjection } from '../projection';

/** The classic zone of the like land, by the map's place in the story. Where two share one, each has a part of its roads. */
const TARGET_ZONES = [
  ...['eastbrook_vale', 'mirefen_marsh', 'farshore_isle', 'galecrest'],
  ...['veiled_hollow', 'wraithwood', 'wraithwood', 'galecrest'],
  ...['willowfen', 'mirefen_marsh', 'palmreach', 'willowfen'],
  ...['amberfall', 'amberfall', 'drakelands', 'drakelands'],
  ...['frostveil', 'frostveil', 'nightbloom', 'nightbloom'],
];
const SITES = 6;
const DRY_BY = 0.2; // yards above the water
/** Between the places of a map, where its roads are long enough. */
const APART = 60;

export interface Kal7CampaignPlacementDef {
  readonly mapId: string;
  readonly targetZoneId: string;
  readonly hub: Point;
  readonly sites: readonly Point[];
}

const roadPointsIn = (zone: ZoneDef): Point[] => builtinWorld.roads.flat().filter(({ x, z }) => zoneHolds(zone, x, z));

/** Yards within which two roads meet, as for who walks along them. */
const JUNCTION = 8;

/** Those to which the roads lead from the hub; all of them where it has too few. */
function joinedRoadPoints(zone: ZoneDef): Point[] {
  const roads = builtinWorld.roads.filter((road) => road.some(({ x, z }) => zoneHolds(zone, x, z)));
  const near = (road: readonly Point[], at: Point): boolean => road.some((other) => distXZ(other, at) <= JUNCTION);
  const meet = (a: readonly Point[], b: readonly Point[]): boolean =>
    near(b, a[0]) || near(b, a[a.length - 1]) || near(a, b[0]) || near(a, b[b.length - 1]);
  const toHub = (road: readonly Point[]): number => Math.min(...road.map((at) => distXZ(at, zone.hub)));
  const joined = [roads.reduce((best, road) => (toHub(road) < toHub(best) ? road : best))];
  for (const road of joined) joined.push(...roads.filter((other) => !joined.includes(other) && meet(road, other)));
  const points = joined.flat().filter(({ x, z }) => zoneHolds(zone, x, z));
  return points.length > 2 * SITES ? points : roadPointsIn(zone);
}

/** As far from all that is taken as the roads allow, and the first ones nearest to the start. */
function spreadOut(points: readonly Point[], from: Point, taken: Point[]): Point[] {
  const chosen: Point[] = [];
  const free = (at: Point): number => Math.min(...taken.map((other) => distXZ(other, at)));
  for (let step = 0; step <= SITES; step++) {
    const far = points.filter((at) => free(at) >= APART);
    const next = far.length > 0 ? far.sort((a, b) => distXZ(a, from) - distXZ(b, from))[0] : best(points, free);
    taken.push(next);
    chosen.push(next);
  }
  return chosen;
}

const best = (points: readonly Point[], worth: (at: Point) => number): Point =>
  points.reduce((found, at) => (worth(at) > worth(found) ? at : found));

function defineCampaignPlacements(): Kal7CampaignPlacementDef[] {
  const taken = new Map<string, Point[]>();
  return kal7ArcMaps.map(({ mapId }, index) => {
    const targetZoneId = TARGET_ZONES[index];
    const zone = builtinWorld.zones.find(({ id }) => id === targetZoneId);
    const points = zone ? joinedRoadPoints(zone) : [];
    const used = taken.get(targetZoneId) ?? [{ x: 1e6, z: 1e6 }];
    taken.set(targetZoneId, used);
    const [hub, ...sites] = spreadOut(points, zone?.hub ?? { x: 0, z: 0 }, used);
    return { mapId, targetZoneId, hub, sites };
  });
}

/** By anchor (hub, way in, way out, the six sites): how far about it the map's quests reach. */
export function campaignObjectiveOffsets(placement: Kal7MapPlacement): Point[][] {
  const anchors = [placement.hub, placement.portalIn, placement.portalOut, ...placement.sites.map(({ pos }) => pos)];
  const offsets: Point[][] = anchors.map(() => [{ x: 0, z: 0 }]);
  for (const { questId, stages } of kal7ArcQuests.filter((quest) => quest.mapId === placement.mapId)) {
    for (const stage of stages) {
      for (let step = 0; step < Math.max(1, kal7StageTargets(stage).length); step++) {
        const point = kal7StageObjectivePoint(questId, stage, step);
        if (!point) continue;
        let nearest = 0;
        for (let index = 1; index < anchors.length; index++)
          if (distXZ(anchors[index], point) < distXZ(anchors[nearest], point)) nearest = index;
        const { x, z } = anchors[nearest];
        offsets[nearest].push({ x: (point.x - x) * KAL7_LOCAL_SCALE, z: (point.z - z) * KAL7_LOCAL_SCALE });
      }
    }
  }
  return offsets;
}

export const isDry = (x: number, z: number, seed: number): boolean =>
  terrainHeight(x, z, seed) >= waterSurfaceHeight(x, z, seed) + DRY_BY;

export function dryRoadAnchor(rough: Point, zone: ZoneDef, seed: number, offsets: readonly Point[]): Point {
  let nearest: Point | undefined;
  for (const at of roadPointsIn(zone)) {
    if (nearest && distXZ(at, rough) >= distXZ(nearest, rough)) continue;
    if (offsets.every((offset) => isDry(at.x + offset.x, at.z + offset.z, seed))) nearest = at;
  }
  if (!nearest) throw new Error(`QEL zone ${zone.id} has no dry road footprint for campaign story anchors`);
  return { x: nearest.x, z: nearest.z };
}

/** The built-in world must be the installed one. Throws where the tables don't fit together. */
export function campaignPlacements(
  count: number,
  seed: number,
  definitions: readonly Kal7CampaignPlacementDef[] = defineCampaignPlacements(),
): readonly Kal7ArcMapProjection[] {
  const maps = kal7MapPlacements.slice(0, clamp(Math.floor(count), 1, kal7MapPlacements.length));
  return Object.freeze(
    maps.map((map, index): Kal7ArcMapProjection => {
      const { mapId, sites, xMin, xMax, zMin, zMax } = map;
      const definition = definitions[index];
      if (definition?.mapId !== mapId) throw new Error(`Missing QEL campaign placement for ${mapId}`);
      const zone = builtinWorld.zones.find(({ id }) => id === definition.targetZoneId);
      if (!zone) throw new Error(`Missing QEL zone ${definition.targetZoneId}`);
      if (definition.sites.length !== sites.length)
        throw new Error(`QEL campaign placement ${mapId} must define six mission sites`);
      const [atHub, atWayIn, atWayOut, ...atSites] = campaignObjectiveOffsets(map);
      const hub = dryRoadAnchor(definition.hub, zone, seed, [...atHub, ...atWayIn]);
      const placed = definition.sites.map((rough, site) =>
        dryRoadAnchor(rough, zone, seed, site === SITES - 1 ? [...atSites[site], ...atWayOut] : atSites[site]),
      );
      const last = placed[SITES - 1];
      return Object.freeze({
        mapId,
        targetZoneId: zone.id,
        source: { xMin, xMax, zMin, zMax },
        target: { xMin: zoneMinX(zone), xMax: zoneMaxX(zone), zMin: zone.zMin, zMax: zone.zMax },
        controlPoints: Object.freeze([
          { source: map.hub, target: hub },
          { source: map.portalIn, target: hub },
          { source: map.portalOut, target: last },
          ...sites.map(({ pos }, site) => ({ source: pos, target: placed[site] })),
        ]),
        localScale: KAL7_LOCAL_SCALE,
        portalIn: hub,
        portalOut: last,
      });
    }),
  );
}
