import { isInstanceSpace } from '../../content/instances/space';
import type { InventoryEntry } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { fineGradeOf } from '../../content/items/materials';
import { countInStacks } from '../../content/items/stacks';
import { own } from '../../content/shared/records';
import { questDefs } from '../../content/zones/allQuests';
import type { EscortDef } from '../../content/zones/escort';
import type { LootEntry } from '../../content/zones/mob';
import {
  objectiveTargetCount,
  type QuestDef,
  type QuestLogEntry,
  type QuestObjective,
} from '../../content/zones/quest';
import { sharersOf, showVision } from '../instances/raid/relics';
import { addItem } from '../items/bags';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { checkQuestReady } from './availability';
import { questMessages } from './messages';

/** The item of a collect objective, then what may stand in for it. */
export function itemsCountingFor({ type, itemId }: QuestObjective): string[] {
  if (type !== 'collect' || !itemId) return [];
  const fine = fineGradeOf(itemId);
  return fine ? [itemId, fine] : [itemId];
}

export function heldFor(inventory: readonly InventoryEntry[], objective: QuestObjective): number {
  return itemsCountingFor(objective).reduce((sum, itemId) => sum + countInStacks(inventory, itemId), 0);
}

/** Sets each objective to what `countOf` makes of it, at most its target. Answers whether any moved. */
function updateCounts(
  ctx: WorldContext,
  player: PlayerRecord,
  entry: QuestLogEntry,
  countOf: (objective: QuestObjective, count: number) => number,
): boolean {
  const { questId, counts } = entry;
  const quest = questDefs[questId];
  let changed = false;
  for (const [objectiveIndex, objective] of quest?.objectives.entries() ?? []) {
    const before = counts[objectiveIndex] ?? 0;
    const required = objectiveTargetCount(quest, entry, objectiveIndex);
    const current = Math.min(required, countOf(objective, before));
    if (current === before) continue;
    changed = true;
    counts[objectiveIndex] = current;
    player.counters.questProgress = (player.counters.questProgress ?? 0) + Math.max(0, current - before);
    const text = `${objective.label}: ${current}/${required}`;
    ctx.emit({ type: 'questProgress', questId, objectiveIndex, current, required, text, pid: player.entityId });
  }
  if (changed) checkQuestReady(ctx, player, entry);
  return changed;
}

/** One step for every objective in the log that `matches`. */
function credit(ctx: WorldContext, player: PlayerRecord, matches: (objective: QuestObjective) => boolean): boolean {
  let advanced = false;
  for (const entry of player.questLog.values()) {
    advanced = updateCounts(ctx, player, entry, (objective, count) => count + (matches(objective) ? 1 : 0)) || advanced;
  }
  return advanced;
}

/** Every change of the bags ends here, so that collect objectives always match what the player carries. */
export function onInventoryChangedForQuests(ctx: WorldContext, player: PlayerRecord): void {
  player.wireRev++;
  for (const entry of player.questLog.values()) {
    updateCounts(ctx, player, entry, (objective, count) =>
      objective.type === 'collect' ? heldFor(player.inventory, objective) : count,
    );
  }
}

export function onMobKilledForQuests(ctx: WorldContext, player: PlayerRecord, mob: Entity): void {
  credit(ctx, player, ({ type, targetMobId }) => type === 'kill' && targetMobId === mob.templateId);
}

export function onNodeGatheredForQuests(ctx: WorldContext, player: PlayerRecord, kind: string): void {
  credit(ctx, player, ({ type, nodeType }) => type === 'gather' && nodeType === kind);
}

export function interactNpcForQuests(ctx: WorldContext, player: PlayerRecord, npc: Entity): boolean {
  return credit(ctx, player, ({ type, targetNpcId }) => type === 'interact' && targetNpcId === npc.templateId);
}

/** One step for every objective that asks for something to be done to this kind of object. */
export function creditObjectUse(ctx: WorldContext, player: PlayerRecord, itemId: string): boolean {
  return credit(ctx, player, ({ type, targetObjectItemId }) => type === 'interact' && targetObjectItemId === itemId);
}

export function completeEscortObjective(ctx: WorldContext, player: PlayerRecord, { id, questId }: EscortDef): void {
  const entry = player.questLog.get(questId);
  if (entry) updateCounts(ctx, player, entry, ({ escortId }, count) => (escortId === id ? Infinity : count));
}

/** The quest that still wants such a thing used where it stands: a bell rung, a stone read, a lantern lit. */
export function questAskingToUse({ questLog }: PlayerRecord, itemId: string): QuestLogEntry | undefined {
  return [...questLog.values()].find((entry) => {
    const quest = questDefs[entry.questId];
    return quest?.objectives.some(
      ({ targetObjectItemId }, index) =>
        targetObjectItemId === itemId && entry.counts[index] < objectiveTargetCount(quest, entry, index),
    );
  });
}

/** By its place, which outlasts a world's ids. */
export function objectKey({ pos }: Entity): string {
  return `${Math.round(pos.x)},${Math.round(pos.z)}`;
}

/** Looked for in every frame, and they never move. */
const keys = new WeakMap<Entity, string>();

/** A player's record, or what the page knows of him. */
export interface QuestsOfPlayer {
  readonly questLog: ReadonlyMap<string, QuestLogEntry>;
  readonly questsDone: ReadonlySet<string>;
}

/** Whether he has done there what his quest asks, or has finished it. */
export function hasUsedObject({ questLog, questsDone }: QuestsOfPlayer, object: Entity): boolean {
  const questId = own(itemDefs, object.objectItemId ?? '')?.questId;
  if (!questId || isInstanceSpace(object.pos.x)) return false;
  const entry = questLog.get(questId);
  if (!entry?.creditedObjects) return !entry && questsDone.has(questId);
  const key = keys.get(object) ?? objectKey(object);
  keys.set(object, key);
  return entry.creditedObjects.includes(key);
}

const SHOWS_USE = 30; // seconds, to those who have yet to use it

/** The thing stays for the next player, and counts once for each. */
export function useQuestObject(ctx: WorldContext, player: PlayerRecord, entry: QuestLogEntry, object: Entity): boolean {
  const key = objectKey(object);
  if (entry.creditedObjects?.includes(key)) return refuse(ctx, player.entityId, questMessages.alreadyDone);
  const itemId = object.objectItemId ?? '';
  const credited = sharersOf(ctx, object, player).filter((sharer) => {
    const asking = questAskingToUse(sharer, itemId);
    if (asking?.questId !== entry.questId || asking.creditedObjects?.includes(key)) return false;
    asking.creditedObjects = [...(asking.creditedObjects ?? []), key];
    return creditObjectUse(ctx, sharer, itemId);
  });
  if (credited.length > 0) Object.assign(object, { used: true, respawnTimer: SHOWS_USE });
  showVision(ctx, object, credited);
  return credited.length > 0;
}

export function isQuestInteractionEntity(entity: Entity): boolean {
  return entity.kind === 'npc' && !entity.dead;
}

/** A quest drop falls only for who is on the quest and still short of it. One that no objective asks for he gets once. */
export function needsQuestDrop(
  player: PlayerRecord,
  { questId = '', itemId = '' }: Pick<LootEntry, 'questId' | 'itemId'>,
): boolean {
  const entry = player.questLog.get(questId);
  const quest = questDefs[questId];
  if (!entry || !quest) return false;
  if (!quest.objectives.some((objective) => objective.itemId === itemId))
    return countInStacks(player.inventory, itemId) === 0;
  return quest.objectives.some(
    (objective, index) =>
      objective.itemId === itemId && entry.counts[index] < objectiveTargetCount(quest, entry, index),
  );
}

/** Brings every objective to its target, handing out what was to be collected. */
export function fillObjectives(ctx: WorldContext, player: PlayerRecord, quest: QuestDef, entry: QuestLogEntry): void {
  for (const [index, objective] of quest.objectives.entries()) {
    const [itemId] = itemsCountingFor(objective);
    if (itemId)
      addItem(
        ctx,
        player.entityId,
        itemId,
        objectiveTargetCount(quest, entry, index) - heldFor(player.inventory, objective),
      );
  }
  updateCounts(ctx, player, entry, () => Number.POSITIVE_INFINITY);
}
