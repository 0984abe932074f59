import { craftingStations } from './professions/crafts';
import type { Point } from './shared/geometry';
import { eastbrookTownLayout } from './towns/eastbrookTownLayout';
import { campList, contentModules, npcDefs, zoneList } from './zones/allZones';
import { type BlockerSegment, mergeTownProps, type WorldAssembly } from './zones/assembly';
import type { NpcDef } from './zones/npcDef';
import { graveyards, mailboxes, musterBoards, noticeboards } from './zones/services';
import { type Bounds, CENTRE_COLUMN_HALF_WIDTH, type ZoneDef, zoneMaxX, zoneMinX } from './zones/zoneDef';

/** A walled yard far off the map. */
export const jailOrigin: Point = { x: -12_000, z: -12_000 };

function squareOfWalls({ x, z }: Point, half: number): BlockerSegment[] {
  return [
    { x1: x - half, z1: z - half, x2: x + half, z2: z - half },
    { x1: x + half, z1: z - half, x2: x + half, z2: z + half },
    { x1: x + half, z1: z + half, x2: x - half, z2: z + half },
    { x1: x - half, z1: z + half, x2: x - half, z2: z - half },
  ];
}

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
  blockers: [...squareOfWalls(jailOrigin, 38), ...squareOfWalls(jailOrigin, 17)],
  terrainEdits: [{ ...jailOrigin, radius: 48, delta: 0, falloff: 'flat', mode: 'level' }],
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
