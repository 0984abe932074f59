// Where each map of the campaign lies in the world, and where its quests are played.
import type { Point } from '../../shared/geometry';
import { kal7ArcMap, kal7ArcMaps } from './arcMaps';
import { kal7AuthoredMaps } from './authoredMaps';

export interface Kal7MissionSite {
  readonly id: string;
  readonly pos: Point;
  readonly dangerTier: number;
  readonly questId?: string;
  readonly label?: string;
  readonly gameplay?: string;
}

export interface Kal7MapPlacement {
  readonly mapId: string;
  readonly xMin: number;
  readonly xMax: number;
  readonly zMin: number;
  readonly zMax: number;
  readonly hub: Point;
  readonly portalIn: Point;
  readonly portalOut: Point;
  /** Six; the last one ends the map. */
  readonly sites: readonly Kal7MissionSite[];
}

const GRID_ORIGIN_X = 6400;
const COLUMN = 352; // yards
const ROW = 312;
const SIZE = { width: 280, depth: 240 };
const BLOCK_COLUMNS = [0, 2, 4, 6];
const SLOTS = [
  [0, 0],
  [1, 0],
  [0, 1],
  [1, 1],
];

/** From the hub; every other map has them mirrored. */
const SITE_TEMPLATE: readonly (readonly [id: string, dx: number, dz: number, dangerTier: number])[] = [
  ['arrival', 34, 22, 1],
  ['first-trail', -58, 52, 1],
  ['crossing', 62, 78, 2],
  ['deep-ground', -70, 116, 2],
  ['stronghold', 58, 142, 3],
  ['seal', -8, 172, 4],
];

const PORTAL_IN_BEFORE_HUB = 22;
const PORTAL_OUT_BEYOND_SITE = 14;

export function kal7MapPlacement(sequence: number, mapId: string): Kal7MapPlacement {
  const authored = kal7AuthoredMaps[mapId];
  if (authored) {
    const { bounds, hub, portalIn, portalOut, missionSites } = authored;
    return {
      mapId,
      ...bounds,
      hub: { ...hub },
      portalIn: { ...portalIn },
      portalOut: { ...portalOut },
      sites: missionSites,
    };
  }
  const [slotColumn, slotRow] = SLOTS[(sequence - 1) % 4];
  const xMin = GRID_ORIGIN_X + (BLOCK_COLUMNS[Math.floor((sequence - 1) / 4) - 1] + slotColumn) * COLUMN;
  const zMin = slotRow * ROW;
  const hub = { x: xMin + 140, z: zMin + 38 };
  const mirror = sequence % 2 === 0 ? -1 : 1;
  const sites = SITE_TEMPLATE.map(([id, dx, dz, dangerTier]) => ({
    id,
    pos: { x: hub.x + dx * mirror, z: hub.z + dz },
    dangerTier,
  }));
  const last = sites[sites.length - 1].pos;
  return {
    mapId,
    xMin,
    xMax: xMin + SIZE.width,
    zMin,
    zMax: zMin + SIZE.depth,
    hub,
    portalIn: { x: hub.x, z: hub.z - PORTAL_IN_BEFORE_HUB },
    portalOut: { x: last.x, z: last.z + PORTAL_OUT_BEYOND_SITE },
    sites,
  };
}

export const kal7MapPlacements: readonly Kal7MapPlacement[] = kal7ArcMaps.map((map) =>
  kal7MapPlacement(map.sequence, map.mapId),
);

export function kal7PlacementOf(mapId: string): Kal7MapPlacement | undefined {
  return kal7MapPlacements[(kal7ArcMap(mapId)?.sequence ?? 0) - 1];
}

/** The site of the map's n-th quest. */
export function kal7MissionSite(mapId: string, order: number): Kal7MissionSite | undefined {
  const sites = kal7PlacementOf(mapId)?.sites;
  return sites?.[(order - 1) % sites.length];
}
