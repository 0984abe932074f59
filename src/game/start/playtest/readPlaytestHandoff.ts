// Reads the map that the editor has left, and lays it over the world that the editor began with.

import { editorWorldTemplate } from '../../content/kal7/arc/editorWorldTemplate';
import { DEFAULT_SEED, type PlayerClass } from '../../content/shared/constants';
import type { Point } from '../../content/shared/geometry';
import { kal7ClassKeys, SECOND_PROFILE } from '../../content/shared/profileClasses';
import { isRecord } from '../../content/shared/records';
import type { GraveyardSite, WorldAssembly } from '../../content/zones/assembly';
import type { ZoneDef } from '../../content/zones/zoneDef';
import { PLAYTEST_KEY } from './playtestRecord';

type CustomContent = Pick<WorldAssembly, 'zones' | 'camps' | 'groundObjects' | 'roads' | 'props' | 'playerStart'> &
  Partial<WorldAssembly>;

export interface Playtest {
  content: WorldAssembly;
  seed: number;
  playerClass: PlayerClass;
  playerName: string;
  gameProfile: typeof SECOND_PROFILE;
}

const LONGEST_NAME = 24;

function isUsableZone(zone: unknown): boolean {
  if (!isRecord(zone) || !isRecord(zone.hub)) return false;
  const { zMin, zMax, hub, lakes, pois } = zone;
  const numbers = [zMin, zMax, hub.x].every((value) => typeof value === 'number');
  return numbers && Array.isArray(lakes) && Array.isArray(pois);
}

export function isWorldContent(value: unknown): value is CustomContent {
  if (!isRecord(value)) return false;
  const { zones, camps, groundObjects, roads, props, playerStart } = value;
  if (!Array.isArray(zones) || zones.length === 0 || !zones.every(isUsableZone)) return false;
  if (![camps, groundObjects, roads].every(Array.isArray) || !props) return false;
  return isRecord(playerStart) && typeof playerStart.x === 'number';
}

/** Those that the author has put somewhere himself. The usual land has its own, not all of them where its zones say. */
function movedGraveyards(zones: readonly ZoneDef[], usual: readonly ZoneDef[]): GraveyardSite[] {
  return zones.flatMap(({ id, name, graveyard }) => {
    const at: Partial<Point> | undefined = graveyard;
    const before = usual.find((zone) => zone.id === id)?.graveyard;
    if (typeof at?.x !== 'number' || typeof at.z !== 'number' || (at.x === before?.x && at.z === before.z)) return [];
    return { id: `graveyard-${id}`, name, x: at.x, z: at.z };
  });
}

/** The towns, services and props stay those of the world below. */
export function worldFromContent(content: CustomContent, seed: number): WorldAssembly {
  const template = editorWorldTemplate(seed);
  const { zones, camps, npcs, groundObjects, roads, playerStart } = content;
  return {
    ...template,
    zones,
    camps,
    npcs: npcs as WorldAssembly['npcs'],
    groundObjects,
    roads,
    playerStart,
    services: {
      ...template.services,
      graveyards: [...template.services.graveyards, ...movedGraveyards(zones, template.zones)],
    },
    terrainEdits: [...template.terrainEdits, ...(content.terrainEdits ?? [])],
    placements: [...(template.placements ?? []), ...(content.placements ?? [])],
    blockers: [...template.blockers, ...(content.blockers ?? [])],
    biomePaint: content.biomePaint ?? template.biomePaint,
    waterLevel: content.waterLevel ?? template.waterLevel,
    kal7ArcMapProjections: content.kal7ArcMapProjections ?? template.kal7ArcMapProjections,
  };
}

function takeHandoff(): unknown {
  try {
    const text = sessionStorage.getItem(PLAYTEST_KEY);
    // Whatever becomes of it, it starts one play test at most.
    if (text !== null) sessionStorage.removeItem(PLAYTEST_KEY);
    return JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
}

export function readPlaytestHandoff(): Playtest | null {
  const handoff = takeHandoff();
  if (!isRecord(handoff) || !isWorldContent(handoff.content)) return null;
  if (handoff.gameProfile !== SECOND_PROFILE) return null;
  const { seed: given, playerClass: cls, playerName: name } = handoff;
  const seed = typeof given === 'number' && Number.isFinite(given) ? given : DEFAULT_SEED;
  return {
    content: worldFromContent(handoff.content, seed),
    seed,
    playerClass: kal7ClassKeys.some((key) => key === cls) ? (cls as PlayerClass) : 'warrior',
    playerName: typeof name === 'string' && name.trim() ? name.slice(0, LONGEST_NAME) : 'Mapmaker',
    gameProfile: SECOND_PROFILE,
  };
}
