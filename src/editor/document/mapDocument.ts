// A map as its author made it: the world's content, and what was sculpted, painted and placed on top of the land.

import type { Point } from '../../game/content/shared/geometry';
import type {
  BiomePaint,
  BlockerSegment,
  GroundObjectKind,
  Placement,
  TerrainEdit,
} from '../../game/content/zones/assembly';
import type { SpawnCamp } from '../../game/content/zones/mob';
import type { NpcDef } from '../../game/content/zones/npcDef';
import type { ZoneDef } from '../../game/content/zones/zoneDef';

export interface MapMeta {
  id: string;
  name: string;
  description: string;
  createdAt: number;
  updatedAt: number;
  seed: number;
  parentId: string;
}

export interface MapContent {
  zones: ZoneDef[];
  camps: SpawnCamp[];
  npcs: Record<string, NpcDef>;
  objects: GroundObjectKind[];
  roads: Point[][];
}

export interface BiomePaintGrid extends BiomePaint {
  ids: number[];
}

export interface MapDocument {
  version: 2;
  meta: MapMeta;
  content: MapContent;
  terrainEdits: TerrainEdit[];
  placements: Placement[];
  biomePaint?: BiomePaintGrid;
  blockers?: BlockerSegment[];
  waterLevel?: number;
  playerStart?: Point;
}

export const maxTerrainEdits = 4000;
export const maxPlacements = 4000;
export const maxBlockers = 128;
export const maxCamps = 600;
export const maxPaintCells = 1_000_000;
/** Yards from the middle of the world, in x and in z. */
export const mapCoordinateLimit = 10_000;
export const maxNameLength = 60;
export const waterLevels = { min: -40, max: 40 };
/** As an author can size a thing. */
export const placeScales = { min: 0.1, max: 5 };
/** As he can make them; a camp of the land may be larger. */
export const campCounts = { min: 1, max: 8 };
export const campRadii = { min: 4, max: 30 };
export const minCollideRadius = 0.1;
export const maxCollideRadius = 30;
/** An entry of a paint grid that leaves the land as it is. */
export const UNPAINTED = 255;
