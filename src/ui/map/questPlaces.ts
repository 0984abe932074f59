// Where quests lead: who offers them, and where their objectives can be worked.
import { hasCustomTopology } from '../../game/content/activeWorld';
import { type DungeonDef, dungeonDefs } from '../../game/content/instances/dungeonDefs';
import { nodeYieldItem } from '../../game/content/items/materials';
import type { ResourceNode } from '../../game/content/professions/nodes';
import { resourceNodesOf } from '../../game/content/professions/worldNodes';
import { LESSON_OBJECTIVE, ridingLessonAnchor } from '../../game/content/riding/course';
import { distXZ, type Point } from '../../game/content/shared/geometry';
import { own } from '../../game/content/shared/records';
import { oncePer } from '../../game/content/terrain/cellIndex';
import { mobTemplates } from '../../game/content/zones/allMobs';
import { questDefs } from '../../game/content/zones/allQuests';
import { escortDefs } from '../../game/content/zones/allZones';
import type { WorldAssembly } from '../../game/content/zones/assembly';
import {
  objectiveTargetCount,
  type QuestLogEntry,
  type QuestObjective,
  questHasTurnInNpc,
} from '../../game/content/zones/quest';
import type { GameWorld } from '../../game/sim/world/gameWorld';

const AREA_MARGIN = 4; // yards
const SMALLEST_AREA = 6; // yards
const NODE_CLUSTER_GAP = 30; // yards

/** The most pressing first. */
export const OFFER_KINDS = ['ready', 'available', 'repeat', 'cooldown'] as const;
export type OfferKind = (typeof OFFER_KINDS)[number];

type QuestLog = ReadonlyMap<string, QuestLogEntry>;
export type Seeker = Pick<GameWorld, 'questState'> & { craftingIdentity: { cadenceBlockedQuests: string[] } };

export interface QuestOffer {
  questId: string;
  kind: OfferKind;
}

export interface ObjectiveRef {
  questId: string;
  objectiveIndex: number;
}

interface Area {
  center: Point;
  radius: number;
}

export interface ObjectiveArea extends Area {
  objectives: ObjectiveRef[];
}

export interface QuestGiverMarker {
  npcId: string;
  pos: Point;
  kind: OfferKind;
  quests: QuestOffer[];
}

/** What a person has to say about each of his quests, in his own order. Those under way are left out. */
export function questOffers(seeker: Seeker, npcId: string, questIds: readonly string[]): QuestOffer[] {
  return questIds.flatMap((questId): QuestOffer[] => {
    const quest = own(questDefs, questId);
    if (!quest) return [];
    const state = seeker.questState(questId);
    if (state === 'ready') return questHasTurnInNpc(quest, npcId) ? [{ questId, kind: 'ready' }] : [];
    if (quest.giverNpcId !== npcId) return [];
    if (state === 'available') return [{ questId, kind: quest.repeatable ? 'repeat' : 'available' }];
    const resting = quest.repeatable && seeker.craftingIdentity.cadenceBlockedQuests.includes(questId);
    return resting && state === 'unavailable' ? [{ questId, kind: 'cooldown' }] : [];
  });
}

export function byUrgency(a: { kind: OfferKind }, b: { kind: OfferKind }): number {
  return OFFER_KINDS.indexOf(a.kind) - OFFER_KINDS.indexOf(b.kind);
}

export function questGiverMarkers(
  seeker: Seeker,
  content: WorldAssembly,
  offersOf = (npcId: string, questIds: readonly string[]): QuestOffer[] => questOffers(seeker, npcId, questIds),
): QuestGiverMarker[] {
  return Object.values(content.npcs).flatMap(({ id, pos, questIds, dynamic }) => {
    const quests = dynamic ? [] : offersOf(id, questIds);
    quests.sort(byUrgency);
    return quests.length > 0 ? [{ npcId: id, pos, kind: quests[0].kind, quests }] : [];
  });
}

/** Every objective of a quest with its progress, which never shows more than is asked. */
export function objectiveProgress(questId: string, entry?: QuestLogEntry) {
  const quest = own(questDefs, questId);
  return (quest?.objectives ?? []).map((objective, objectiveIndex) => {
    const total = quest ? objectiveTargetCount(quest, entry, objectiveIndex) : 0;
    const current = Math.min(entry?.counts[objectiveIndex] ?? 0, total);
    return { questId, objectiveIndex, objective, current, total, done: current >= total };
  });
}
export type ObjectiveProgress = ReturnType<typeof objectiveProgress>[number];

export function openObjectives(questLog: QuestLog): ObjectiveProgress[] {
  return [...questLog.values()].flatMap((entry) => objectiveProgress(entry.questId, entry).filter(({ done }) => !done));
}

function servedBy({ questId, objective }: ObjectiveProgress, mobId: string): boolean {
  if (objective.type === 'kill') return objective.targetMobId === mobId;
  const loot = objective.type === 'collect' ? (own(mobTemplates, mobId)?.loot ?? []) : [];
  return loot.some((drop) => drop.itemId === objective.itemId && (drop.questId ?? questId) === questId);
}

/** The open objectives that this kind of creature serves: by dying, or by what it drops for the quest. */
export function questObjectivesForMob(questLog: QuestLog, templateId: string): ObjectiveProgress[] {
  return openObjectives(questLog).filter((open) => servedBy(open, templateId));
}

/** A chain of near points is one cluster, however far apart its ends are. */
export function clusterPoints(things: readonly { pos: Point }[], maxGap: number): Point[][] {
  const parents = things.map((_, index) => index);
  const rootOf = (index: number): number => {
    if (parents[index] !== index) parents[index] = rootOf(parents[index]);
    return parents[index];
  };
  for (let i = 0; i < things.length; i++) {
    for (let j = i + 1; j < things.length; j++) {
      if (distXZ(things[i].pos, things[j].pos) <= maxGap) parents[rootOf(i)] = rootOf(j);
    }
  }
  const clusters = new Map<number, Point[]>();
  for (const [index, { pos }] of things.entries()) {
    clusters.set(rootOf(index), [...(clusters.get(rootOf(index)) ?? []), { x: pos.x, z: pos.z }]);
  }
  return [...clusters.values()];
}

function areaAround(points: readonly Point[]): Area {
  const mean = (axis: keyof Point) => points.reduce((sum, point) => sum + point[axis], 0) / points.length;
  const center = { x: mean('x'), z: mean('z') };
  return { center, radius: Math.max(SMALLEST_AREA, ...points.map((point) => distXZ(point, center) + AREA_MARGIN)) };
}

/** Things that stand together share an area. */
export const areasAround = (things: readonly { pos: Point }[], maxGap: number): Area[] =>
  clusterPoints(things, maxGap).map(areaAround);

function spotsOf({ type, itemId, targetObjectItemId, ...objective }: QuestObjective, content: WorldAssembly) {
  const lying = type === 'collect' ? itemId : targetObjectItemId;
  const yieldsIt = (node: ResourceNode) =>
    objective.nodeType ? node.type === objective.nodeType : nodeYieldItem(node, 0) === itemId;
  const person = own(content.npcs, objective.targetNpcId ?? '')?.pos;
  const escort = own(escortDefs, objective.escortId ?? '')?.start;
  const lesson = lying === LESSON_OBJECTIVE ? ridingLessonAnchor : undefined;
  return [
    ...content.groundObjects.filter((kind) => kind.itemId === lying).map((kind) => kind.positions),
    ...(type === 'collect' || type === 'gather'
      ? clusterPoints(resourceNodesOf(content).filter(yieldsIt), NODE_CLUSTER_GAP)
      : []),
    ...[person, escort, lesson].map((point) => (point ? [point] : [])),
  ].filter((points) => points.length > 0);
}

/** The dungeons that one enters from the open land: a map with zones of its own has none. */
export const openDoorsOf = (content: WorldAssembly): DungeonDef[] =>
  hasCustomTopology(content) ? [] : Object.values(dungeonDefs).filter(({ overworldDoor }) => overworldDoor !== false);

/** In its own halls, or behind a door in them. */
function isFoundIn({ spawns, objects = [] }: DungeonDef, open: ObjectiveProgress): boolean {
  const { type, itemId: wanted } = open.objective;
  return (
    spawns.some(({ mobId }) => servedBy(open, mobId)) ||
    objects.some(({ itemId, interactOnly, dungeonId = '' }) => {
      const beyond = own(dungeonDefs, dungeonId);
      return beyond ? isFoundIn(beyond, open) : type === 'collect' && itemId === wanted && !interactOnly;
    })
  );
}

/** What lives or lies inside a dungeon is looked for at its door. */
function doorsTo(open: ObjectiveProgress, content: WorldAssembly): Area[] {
  return openDoorsOf(content)
    .filter((dungeon) => isFoundIn(dungeon, open))
    .map(({ doorPos }) => ({ center: doorPos, radius: SMALLEST_AREA }));
}

function findAreas(open: ObjectiveProgress, content: WorldAssembly): Area[] {
  const camps = content.camps
    .filter(({ mobId }) => servedBy(open, mobId))
    .map(({ center, radius }) => ({ center, radius: radius + AREA_MARGIN }));
  const areas = [...camps, ...doorsTo(open, content), ...spotsOf(open.objective, content).map(areaAround)];
  if (areas.length > 0) return areas;
  // Whoever has no place of his own comes where something of the quest's calls him.
  const callers = questDefs[open.questId].objectives.filter(({ type }) => type === 'interact');
  return callers.flatMap((caller) => spotsOf(caller, content).map(areaAround));
}

const knownAreas = oncePer((_: WorldAssembly) => new Map<string, Area[]>());

/** They never move, and the round map asks for them ten times a second. */
function areasOf(open: ObjectiveProgress, content: WorldAssembly): Area[] {
  const known = knownAreas(content);
  const key = `${open.questId} ${open.objectiveIndex}`;
  const areas = known.get(key) ?? findAreas(open, content);
  known.set(key, areas);
  return areas;
}

/** Objectives that are worked in the same place share one area. */
export function questObjectiveAreas(questLog: QuestLog, content: WorldAssembly): ObjectiveArea[] {
  const areas = new Map<string, ObjectiveArea>();
  for (const open of openObjectives(questLog)) {
    const ref = { questId: open.questId, objectiveIndex: open.objectiveIndex };
    for (const { center, radius } of areasOf(open, content)) {
      const key = `${center.x} ${center.z} ${radius}`;
      const area = areas.get(key) ?? { center, radius, objectives: [] };
      if (!area.objectives.includes(ref)) area.objectives.push(ref);
      areas.set(key, area);
    }
  }
  return [...areas.values()];
}
