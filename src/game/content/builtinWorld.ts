import { jailOrigin, jailTerrainEdit, jailWallSegments } from './instances/jail';
import { craftingStations } from './professions/crafts';
import { eastbrookTownLayout } from './towns/eastbrookTownLayout';
import { campList, contentModules, npcDefs, zoneList } from './zones/allZones';
import { mergeTownProps, type WorldAssembly } from './zones/assembly';
import type { NpcDef } from './zones/npcDef';
import { graveyards, mailboxes, musterBoards, noticeboards } from './zones/services';
import { type Bounds, CENTRE_COLUMN_HALF_WIDTH, type ZoneDef, zoneMaxX, zoneMinX } from './zones/zoneDef';

const jailWalls = jailWallSegments.map(({ x1, z1, x2, z2 }) => ({
  x1: jailOrigin.x + x1,
  z1: jailOrigin.z + z1,
  x2: jailOrigin.x + x2,
  z2: jailOrigin.z + z2,
}));

export const builtinWorld: WorldAssembly = {
  zones: zoneList,
  camps: campList,
  npcs: npcDefs,
  groundObjects: contentModules.flatMap((module) => module.groundObjects ?? []),
  roads: contentModules.flatMap((module) => module.roads ?? []),
  props: mergeTownProps(contentModules.flatMap((module) => module.props ?? [])),
  places: contentModules.flatMap((module) => module.places ?? []),
  playerStart: { ...eastbrookTownLayout.services.playerStart.position },
  services: { stations: [...craftingStations], mailboxes, noticeboards, musterBoards, graveyards },
  blockers: jailWalls,
  terrainEdits: [jailTerrainEdit],
};

export const worldBounds: Readonly<Bounds> = {
  minX: Math.min(...zoneList.map(zoneMinX)),
  maxX: Math.max(...zoneList.map(zoneMaxX)),
  minZ: Math.min(...zoneList.map((zone) => zone.zMin)),
  maxZ: Math.max(...zoneList.map((zone) => zone.zMax)),
};

const isCentreZone = (zone: ZoneDef) =>
  zoneMinX(zone) <= -CENTRE_COLUMN_HALF_WIDTH && zoneMaxX(zone) >= CENTRE_COLUMN_HALF_WIDTH;
/** From south to north. */
export const centreZones: readonly ZoneDef[] = zoneList.filter(isCentreZone);
export const sideZones: readonly ZoneDef[] = zoneList.filter((zone) => !isCentreZone(zone));

const npcIndexes = new WeakMap<object, Map<string, NpcDef>>();

/** By each record's own id: a custom map may key its table as it likes, or bring none. */
export function npcIndex(world: Partial<Pick<WorldAssembly, 'npcs'>>): ReadonlyMap<string, NpcDef> {
  let index = npcIndexes.get(world);
  if (!index) {
    index = new Map(Object.values(world.npcs ?? {}).map((npc) => [npc.id, npc]));
    npcIndexes.set(world, index);
  }
  return index;
}
