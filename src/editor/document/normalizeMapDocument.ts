// Everything that comes from outside (a file, a store, a server) becomes a sound document here, or none.

import { DEFAULT_SEED } from '../../game/content/shared/constants';
import type { Point } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';
import { isRecord } from '../../game/content/shared/records';
import type { BlockerSegment, GroundObjectKind, Placement, TerrainEdit } from '../../game/content/zones/assembly';
import type { SpawnCamp } from '../../game/content/zones/mob';
import type { NpcDef } from '../../game/content/zones/npcDef';
import {
  type BiomeId,
  biomeList,
  type Circle,
  type PointOfInterest,
  type ZoneDef,
  zoneMaxX,
  zoneMinX,
} from '../../game/content/zones/zoneDef';
import {
  type BiomePaintGrid,
  type MapContent,
  type MapDocument,
  type MapMeta,
  mapCoordinateLimit,
  maxBlockers,
  maxCamps,
  maxCollideRadius,
  maxNameLength,
  maxPaintCells,
  maxPlacements,
  maxTerrainEdits,
  minCollideRadius,
  UNPAINTED,
  waterLevels,
} from './mapDocument';

const ID_LENGTH = 64;
const TEXT_LENGTH = 500;
const ASSET_ID_LENGTH = 128;
const MOST = { zones: 24, npcs: 200, objects: 400, positions: 100, lakes: 32, pois: 64, ids: 64 };
const ROADS = { most: 128, points: 256, length: 100_000 };
const BLOCKER = { shortest: 0.5, longest: 200 };
/** Yards. The water of a longer one would take all memory. */
const LONGEST_ZONE = 2000;

const isNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value);
const numberOr = (value: unknown, fallback: number): number => (isNumber(value) ? value : fallback);
const textOr = (value: unknown, fallback: string): string => (typeof value === 'string' ? value : fallback);
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
/** The nearest that a map may hold. */
export const withinMap = (coordinate: number): number => clamp(coordinate, -mapCoordinateLimit, mapCoordinateLimit);
const isOnMap = ({ x, z }: Point): boolean => Math.abs(x) <= mapCoordinateLimit && Math.abs(z) <= mapCoordinateLimit;
const isPoint = (value: unknown): value is Record<string, unknown> & Point =>
  isRecord(value) && isNumber(value.x) && isNumber(value.z);
const clampedPoint = ({ x, z }: Point): Point => ({ x: withinMap(x), z: withinMap(z) });
const contentId = (value: unknown): string | null =>
  typeof value === 'string' && value.length > 0 && value.length <= ID_LENGTH ? value : null;
const idList = (value: unknown): string[] =>
  listOf(value)
    .filter((id): id is string => typeof id === 'string')
    .slice(0, MOST.ids)
    .map((id) => id.slice(0, ID_LENGTH));

/** Names every field that there is, so that the build asks here for a new one; those without a value are left out. */
function recordOf<T extends object>(fields: { [Field in keyof Required<T>]: T[Field] }): T {
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as T;
}

/** The first so many entries, less those that are none. */
function each<T>(list: unknown, most: number, read: (value: unknown) => T | null): T[] {
  return listOf(list)
    .slice(0, most)
    .flatMap((value) => read(value) ?? []);
}

export function normalizeMapDocument(input: unknown): MapDocument | null {
  let source = input;
  if (typeof input === 'string') {
    try {
      source = JSON.parse(input);
    } catch {
      return null;
    }
  }
  if (!isRecord(source)) return null;
  const content = normalizeContent(isRecord(source.content) ? source.content : {});
  if (!content) return null;
  const blockers = each(source.blockers, maxBlockers, normalizeBlocker);
  const start = source.playerStart;
  return recordOf<MapDocument>({
    version: 2,
    meta: normalizeMapMeta(source.meta),
    content,
    terrainEdits: each(source.terrainEdits, maxTerrainEdits, normalizeTerrainEdit),
    placements: each(source.placements, maxPlacements, normalizePlacement),
    biomePaint: normalizeBiomePaint(source.biomePaint),
    blockers: blockers.length > 0 ? blockers : undefined,
    waterLevel: isNumber(source.waterLevel) ? clamp(source.waterLevel, waterLevels.min, waterLevels.max) : undefined,
    playerStart: isPoint(start) ? { x: start.x, z: start.z } : undefined,
  });
}

function normalizeContent(source: Record<string, unknown>): MapContent | null {
  const zones = listOf(source.zones).filter(isUsableZone).slice(0, MOST.zones).map(normalizeZone);
  if (zones.length === 0) return null;
  const people = Object.entries(isRecord(source.npcs) ? source.npcs : {}).slice(0, MOST.npcs);
  return {
    zones,
    camps: each(source.camps, maxCamps, normalizeCamp),
    npcs: Object.fromEntries(
      people.flatMap(([key, value]) => {
        const npc = normalizeNpc(value);
        return npc ? [[key.slice(0, ID_LENGTH), npc]] : [];
      }),
    ),
    objects: each(source.objects, MOST.objects, normalizeGroundObject),
    roads: normalizeRoads(source.roads),
  };
}

export function normalizeMapMeta(value: unknown): MapMeta {
  const meta = isRecord(value) ? value : {};
  const createdAt = numberOr(meta.createdAt, 0);
  return {
    id: textOr(meta.id, '').slice(0, ID_LENGTH),
    name: textOr(meta.name, 'Untitled Map').slice(0, maxNameLength),
    description: textOr(meta.description, '').slice(0, TEXT_LENGTH),
    createdAt,
    updatedAt: numberOr(meta.updatedAt, createdAt),
    seed: Math.floor(numberOr(meta.seed, DEFAULT_SEED)),
    parentId: textOr(meta.parentId, '').slice(0, ID_LENGTH),
  };
}

export function isUsableZone(value: unknown): value is ZoneDef {
  return isRecord(value) && isNumber(value.zMin) && isNumber(value.zMax) && isPoint(value.hub);
}

/** From the lower end to the upper, whichever was named first. */
function sideOf(a: number, b: number): [number, number] {
  const from = withinMap(Math.min(a, b));
  return [from, Math.min(withinMap(Math.max(a, b)), from + LONGEST_ZONE)];
}

/** In place: fields that nobody here knows stay with the zone. */
export function normalizeZone(zone: ZoneDef): ZoneDef {
  const given = zone as unknown as Record<string, unknown>;
  const hub = zone.hub as unknown as Record<string, unknown> & Point;
  zone.id = textOr(given.id, 'zone');
  zone.name = textOr(given.name, 'Zone');
  [zone.zMin, zone.zMax] = sideOf(zone.zMin, zone.zMax);
  for (const edge of ['xMin', 'xMax'] as const) {
    if (isNumber(given[edge])) zone[edge] = withinMap(given[edge]);
    else delete zone[edge];
  }
  // One edge alone is measured against the usual other one, which is only written down where it has to move.
  const [minX, maxX] = sideOf(zoneMinX(zone), zoneMaxX(zone));
  if (minX !== zoneMinX(zone)) zone.xMin = minX;
  if (maxX !== zoneMaxX(zone)) zone.xMax = maxX;
  zone.hub = {
    ...clampedPoint(hub),
    radius: isNumber(hub.radius) ? clamp(hub.radius, 1, 200) : 20,
    name: textOr(hub.name, ''),
  };
  zone.graveyard = clampedPoint(isPoint(given.graveyard) ? given.graveyard : hub);
  zone.lakes = listOf(given.lakes)
    .filter((lake): lake is Circle => isPoint(lake) && isNumber(lake.radius))
    .slice(0, MOST.lakes)
    .map((lake) => ({ ...lake, ...clampedPoint(lake), radius: clamp(lake.radius, 0.5, 200) }));
  zone.pois = listOf(given.pois)
    .filter((poi): poi is PointOfInterest & Record<string, unknown> => isPoint(poi))
    .slice(0, MOST.pois)
    .map((poi) => ({ ...poi, ...clampedPoint(poi), label: textOr(poi.label, '') }));
  zone.welcome = textOr(given.welcome, '');
  zone.biome = biomeList.includes(given.biome as BiomeId) ? zone.biome : 'vale';
  const [low, high] = listOf(given.levelRange);
  const level = (value: number): number => clamp(Math.floor(value), 1, 60);
  zone.levelRange = isNumber(low) && isNumber(high) ? [level(low), level(high)] : [1, 10];
  for (const pass of ['southPassX', 'westPassZ', 'eastPassZ'] as const) if (!isNumber(given[pass])) delete zone[pass];
  return zone;
}

export function normalizeCamp(value: unknown): SpawnCamp | null {
  if (!isRecord(value) || !isPoint(value.center)) return null;
  const mobId = contentId(value.mobId);
  if (!mobId) return null;
  const minLevel = isNumber(value.minLevel) ? clamp(Math.floor(value.minLevel), 1, 250) : undefined;
  return recordOf<SpawnCamp>({
    mobId,
    center: clampedPoint(value.center),
    radius: clamp(numberOr(value.radius, 5), 0.5, 100),
    count: clamp(Math.floor(numberOr(value.count, 1)), 1, 32),
    spacing: isNumber(value.spacing) && value.spacing > 0 ? Math.min(value.spacing, 100) : undefined,
    shuns: Array.isArray(value.shuns) ? idList(value.shuns) : undefined,
    offStream: value.offStream === true || undefined,
    minLevel,
    maxLevel: isNumber(value.maxLevel) ? clamp(Math.floor(value.maxLevel), minLevel ?? 1, 250) : undefined,
  });
}

export function normalizeNpc(value: unknown): NpcDef | null {
  if (!isRecord(value) || !isPoint(value.pos)) return null;
  const id = contentId(value.id);
  if (!id) return null;
  const has = (duty: keyof NpcDef) => value[duty] === true || undefined;
  return recordOf<NpcDef>({
    id,
    name: textOr(value.name, 'Villager').slice(0, maxNameLength),
    title: textOr(value.title, '').slice(0, maxNameLength),
    pos: clampedPoint(value.pos),
    facing: numberOr(value.facing, 0),
    color: Math.floor(clamp(numberOr(value.color, 0xffffff), 0, 0xffffff)),
    questIds: idList(value.questIds),
    greeting: textOr(value.greeting, '').slice(0, TEXT_LENGTH),
    vendorItems: Array.isArray(value.vendorItems) ? idList(value.vendorItems) : undefined,
    devVendor: has('devVendor'),
    market: has('market'),
    banker: has('banker'),
    heroicVendor: has('heroicVendor'),
    warfareVendor: has('warfareVendor'),
    cardMaster: has('cardMaster'),
    dynamic: has('dynamic'),
  });
}

export function normalizeGroundObject(value: unknown): GroundObjectKind | null {
  const itemId = isRecord(value) ? contentId(value.itemId) : null;
  if (!itemId || !isRecord(value)) return null;
  return {
    itemId,
    name: textOr(value.name, '').slice(0, maxNameLength),
    positions: each(value.positions, MOST.positions, (at) => (isPoint(at) ? clampedPoint(at) : null)),
  };
}

/** What is left once all of them together would be too long is dropped. */
export function normalizeRoads(value: unknown): Point[][] {
  const roads: Point[][] = [];
  let length = 0;
  for (const entry of listOf(value).slice(0, ROADS.most)) {
    const road: Point[] = [];
    for (const at of listOf(entry).slice(0, ROADS.points)) {
      if (!isPoint(at) || !isOnMap(at)) continue;
      const last = road.at(-1);
      const step = last ? Math.hypot(at.x - last.x, at.z - last.z) : 0;
      if (length + step > ROADS.length) break;
      length += step;
      road.push({ x: at.x, z: at.z });
    }
    if (road.length >= 2) roads.push(road);
  }
  return roads;
}

export function normalizeTerrainEdit(value: unknown): TerrainEdit | null {
  if (!isPoint(value) || !isOnMap(value) || !isNumber(value.radius) || value.radius <= 0) return null;
  return recordOf<TerrainEdit>({
    x: value.x,
    z: value.z,
    radius: clamp(value.radius, 0.1, 200),
    delta: clamp(numberOr(value.delta, 0), -200, 200),
    falloff: value.falloff === 'flat' ? 'flat' : 'smooth',
    mode: value.mode === 'level' ? 'level' : undefined,
  });
}

export function normalizePlacement(value: unknown): Placement | null {
  if (!isPoint(value) || !isOnMap(value)) return null;
  const { assetId } = value;
  if (typeof assetId !== 'string' || assetId.length > ASSET_ID_LENGTH) return null;
  return recordOf<Placement>({
    assetId,
    x: value.x,
    z: value.z,
    rotY: numberOr(value.rotY, 0),
    scale: clamp(numberOr(value.scale, 1) || 1, 0.05, 40),
    collide: value.collide === true,
    collideRadius: isNumber(value.collideRadius)
      ? clamp(value.collideRadius, minCollideRadius, maxCollideRadius)
      : undefined,
  });
}

export function normalizeBiomePaint(value: unknown): BiomePaintGrid | undefined {
  if (!isRecord(value)) return undefined;
  const { cell, cols, rows, ids, affectsTerrain } = value;
  if (!isNumber(cell) || !isNumber(cols) || !isNumber(rows) || cell <= 0 || cols <= 0 || rows <= 0) return undefined;
  if (cols * rows > maxPaintCells || !Array.isArray(ids) || ids.length !== cols * rows) return undefined;
  return recordOf<BiomePaintGrid>({
    cell,
    cols,
    rows,
    originX: numberOr(value.originX, 0),
    originZ: numberOr(value.originZ, 0),
    ids: ids.map((id) => (Number.isInteger(id) && id >= 0 && id < biomeList.length ? id : UNPAINTED)),
    affectsTerrain: typeof affectsTerrain === 'boolean' ? affectsTerrain : undefined,
  });
}

/** None for one too short to matter; a longer one than allowed keeps its start and its direction. */
export function blockerSegment(x1: number, z1: number, x2: number, z2: number): BlockerSegment | null {
  const length = Math.hypot(x2 - x1, z2 - z1);
  if (length < BLOCKER.shortest) return null;
  if (length <= BLOCKER.longest + 1e-6) return { x1, z1, x2, z2 };
  const share = BLOCKER.longest / length;
  return { x1, z1, x2: x1 + (x2 - x1) * share, z2: z1 + (z2 - z1) * share };
}

export function normalizeBlocker(value: unknown): BlockerSegment | null {
  if (!isRecord(value)) return null;
  const { x1, z1, x2, z2 } = value;
  if (!isNumber(x1) || !isNumber(z1) || !isNumber(x2) || !isNumber(z2)) return null;
  return blockerSegment(withinMap(x1), withinMap(z1), withinMap(x2), withinMap(z2));
}
