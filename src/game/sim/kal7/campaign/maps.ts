// Which of the campaign's maps a world has, and which of them a place belongs to.
import { type Kal7ArcMap, kal7ArcMap, kal7ArcMapOfCode, kal7ArcMaps } from '../../../content/kal7/arc/arcMaps';
import { type Kal7ArcQuestState, nextKal7MainQuest } from '../../../content/kal7/arc/arcQuests';
import { kal7MapPlacements } from '../../../content/kal7/arc/placement';
import type { Kal7ArcMapProjection } from '../../../content/kal7/arc/projection';
import { distXZ, type Point } from '../../../content/shared/geometry';
import type { WorldAssembly } from '../../../content/zones/assembly';
import type { WorldContext } from '../../world/worldContext';

export function kal7ProjectionsOf(ctx: WorldContext): readonly Kal7ArcMapProjection[] | undefined {
  return ctx.worldContent.kal7ArcMapProjections;
}

const mapIdsByWorld = new WeakMap<WorldAssembly, readonly string[]>();

/** Asked for in every tick of whoever follows the story. */
export function kal7CampaignMapIds(ctx: WorldContext): readonly string[] {
  const world = ctx.worldContent;
  let mapIds = mapIdsByWorld.get(world);
  if (!mapIds) {
    const zones = new Set(world.zones.map((zone) => zone.id));
    mapIds =
      kal7ProjectionsOf(ctx)?.map((row) => row.mapId) ??
      kal7ArcMaps.filter((map) => zones.has(`kal7_${map.mapId}`)).map((map) => map.mapId);
    mapIdsByWorld.set(world, mapIds);
  }
  return mapIds;
}

export function isKal7CampaignMap(ctx: WorldContext, mapId: string): boolean {
  return kal7CampaignMapIds(ctx).includes(mapId);
}

/** More than any land is long. */
const FAR = 1e5; // yards

interface Box {
  xMin: number;
  xMax: number;
  zMin: number;
  zMax: number;
}

function distanceToBox({ xMin, xMax, zMin, zMax }: Box, { x, z }: Point): number {
  return Math.hypot(Math.max(xMin - x, 0, x - xMax), Math.max(zMin - z, 0, z - zMax));
}

/** The nearest, for a point in between. Two that have come to lie in one land are told apart by their places. */
export function kal7ArcMapIndexAt(point: Point, projections?: readonly Kal7ArcMapProjection[]): number {
  const boxes: readonly Box[] = projections?.map((row) => row.target) ?? kal7MapPlacements;
  const toPlaces = (index: number): number =>
    Math.min(0, ...(projections?.[index].controlPoints.map(({ target }) => distXZ(target, point) - FAR) ?? []));
  let nearest = 0;
  for (let index = 1; index < boxes.length; index++) {
    const nearer = distanceToBox(boxes[index], point) - distanceToBox(boxes[nearest], point);
    if (nearer < 0 || (nearer === 0 && toPlaces(index) < toPlaces(nearest))) nearest = index;
  }
  return nearest;
}

export function kal7MapAt(ctx: WorldContext, point: Point): Kal7ArcMap | undefined {
  const projections = kal7ProjectionsOf(ctx);
  const index = kal7ArcMapIndexAt(point, projections);
  return projections ? kal7ArcMap(projections[index]?.mapId ?? '') : kal7ArcMaps[index];
}

/** The first, every one where he has had something to do, and the one where his story goes on. */
export function isKal7MapUnlocked(
  mapId: string,
  quests: Readonly<Record<string, Kal7ArcQuestState>> | undefined,
): boolean {
  if (mapId === kal7ArcMaps[0].mapId || nextKal7MainQuest(quests)?.mapId === mapId) return true;
  return Object.keys(quests ?? {}).some((questId) => kal7ArcMapOfCode(questId)?.mapId === mapId);
}
