import { isInstanceSpace } from '../../content/instances/space';
import { itemDefs } from '../../content/items/itemDefs';
import { isCarriedOff } from '../../content/models/questObjects';
import { CAST_FISHING, type Id } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { questDefs } from '../../content/zones/allQuests';
import type { NoticeboardSite } from '../../content/zones/assembly';
import { objectiveTargetCount } from '../../content/zones/quest';
import { useSoulwell } from '../classes/kits/soulwell';
import { delveInteract } from '../instances/delves/interact';
import { enterDungeonDoor, leaveDungeonInstance } from '../instances/doors';
import { useInstanceObject } from '../instances/encounters';
import { pickupCryptRelic, readyCircle } from '../instances/raid/relics';
import { offerRiftLock, riftOpenTreasure } from '../instances/rifts/cache';
import { descendRift, leaveRift } from '../instances/rifts/entering';
import { passRiftWay } from '../instances/rifts/ways';
import { addItem, canAddItem, countItem } from '../items/bags';
import { itemMessages } from '../items/messages';
import { fishCommand } from '../professions/fishing';
import { bumpDeedStat, markVisited } from '../quests/deeds';
import { startEscortRun } from '../quests/escorts';
import { HUT_ITEM, useHut } from '../quests/huts';
import {
  hasUsedObject,
  isQuestInteractionEntity,
  type QuestsOfPlayer,
  questAskingToUse,
  useQuestObject,
} from '../quests/objectives';
import { isSpiritHealer, talkToNpc } from '../quests/talkToNpc';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { livingPlayer, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { focusedTags, harvestCorpse } from './harvest';
import { lootMessages } from './messages';
import { LOOT_REACH, lootCorpse, lootRights } from './taking';

const TARGET_REACH = 7; // yards
const OBJECT_RESPAWN = 30; // seconds

/** Objects that lead somewhere instead of giving something. */
const objectUses = new Map<string, (ctx: WorldContext, pid: Id, object: Entity) => void>([
  ['dungeon_door', (ctx, pid, door) => door.dungeonId && enterDungeonDoor(ctx, pid, door.dungeonId)],
  ['dungeon_exit', (ctx, pid) => leaveDungeonInstance(ctx, pid)],
  ['mailbox', (ctx, pid) => ctx.emit({ type: 'mailbox', pid })],
  ['rift_portal', (ctx, pid, portal) => passRiftWay(ctx, pid, portal)],
  ['rift_descent', (ctx, pid) => descendRift(ctx, pid)],
  ['rift_beacon', (ctx, pid) => leaveRift(ctx, pid)],
  ['rift_exit', (ctx, pid) => leaveRift(ctx, pid)],
  ['rift_locked_chest', (ctx, pid, cache) => offerRiftLock(ctx, pid, cache.id)],
  ['rift_treasure', (ctx, pid, cache) => riftOpenTreasure(ctx, pid, cache.id)],
]);

function noticeboardFor(ctx: WorldContext, object: Entity): NoticeboardSite | undefined {
  return ctx.worldContent.services.noticeboards.find(
    (site) => site.templateId === object.templateId && distXZ(site, object.pos) < 1,
  );
}

function reachOf(ctx: WorldContext, object: Entity): number {
  return noticeboardFor(ctx, object)?.interactionRadius ?? LOOT_REACH;
}

/** Why the player's quests keep him from taking this item, if they do. */
function questRefusal(ctx: WorldContext, player: PlayerRecord, itemId: string): string | null {
  const item = itemDefs[itemId];
  if (!item?.questId) return null;
  const entry = player.questLog.get(item.questId);
  const quest = questDefs[item.questId];
  if (!entry || !quest) return item.pickupDeny ?? lootMessages.cannotTakeYet;
  const index = quest.objectives.findIndex((objective) => objective.type === 'collect' && objective.itemId === itemId);
  if (index < 0) return item.pickupEnough ?? lootMessages.offersNothingMore;
  const enough = countItem(ctx, player.entityId, itemId) >= objectiveTargetCount(quest, entry, index);
  return enough ? (item.pickupEnough ?? lootMessages.haveEnough) : null;
}

/** Any object, when it is clicked: it is taken, read, opened or gone through. */
export function pickUpGroundObject(ctx: WorldContext, pid: Id, objectId: Id): boolean {
  const who = livingPlayer(ctx, pid);
  const object = ctx.entities.get(objectId);
  if (!who || object?.kind !== 'object') return false;
  // Another was quicker, or he has pressed twice.
  if (!object.lootable) return true;
  if (ctx.rules.takeObject(ctx, pid, object)) return true;
  const use = objectUses.get(object.templateId);
  const board = noticeboardFor(ctx, object);
  const itemId = object.objectItemId;
  if (!use && !board && !itemId) return false;
  if (distXZ(who.e.pos, object.pos) > reachOf(ctx, object)) return refuse(ctx, pid, itemMessages.tooFar);
  if (use) {
    use(ctx, pid, object);
    return true;
  }
  if (board) {
    const contractQuestId = ctx.rules.boardQuest(ctx, pid, board.entityId) ?? undefined;
    ctx.emit({
      type: 'noticeboard',
      noticeboardId: board.templateId,
      state: 'empty',
      pid,
      ...(contractQuestId && { contractQuestId }),
    });
  }
  if (itemId === HUT_ITEM) return useHut(ctx, object, who.e, who.meta);
  const used = useInstanceObject(ctx, pid, object);
  if (used !== null) return used;
  const answer = pickupCryptRelic(ctx, object, who.meta) ?? readyCircle(ctx, object, who.meta);
  if (answer !== null) return answer;
  if (object.soulwell) useSoulwell(ctx, pid, object);
  if (board || !itemId || object.soulwell) return true;
  const asking = questAskingToUse(who.meta, itemId);
  if (asking) return useQuestObject(ctx, who.meta, asking, object);
  const refusal = questRefusal(ctx, who.meta, itemId);
  if (refusal) return refuse(ctx, pid, refusal, { item: itemDefs[itemId].name });
  if (!canAddItem(ctx, pid, itemId)) return refuse(ctx, pid, itemMessages.bagsFull);

  addItem(ctx, pid, itemId);
  object.lootable = false;
  object.respawnTimer = OBJECT_RESPAWN;
  bumpDeedStat(ctx, pid, 'groundObjectsLooted');
  return true;
}

/** Harvesting counts only for who has focus in one of the parts: else every emptied wolf would swallow the key. */
function corpseUses(ctx: WorldContext, player: PlayerRecord, corpse: Entity): { harvest: boolean; loot: boolean } {
  const { harvestable, hasLootRights } = lootRights(ctx, player.entityId, corpse);
  return { harvest: harvestable && focusedTags(player.townFocus, corpse).length > 0, loot: hasLootRights };
}

function isUsefulCorpse(ctx: WorldContext, player: PlayerRecord, entity: Entity): boolean {
  const { harvest, loot } = corpseUses(ctx, player, entity);
  return harvest || loot;
}

export function isUsableObject(entity: Entity): boolean {
  return entity.kind === 'object' && entity.lootable;
}

/**
 * A thing for a quest is only there for who has the quest, and until he has carried it off; what stands in a dungeon, for
 * all who have come in.
 */
export function isHiddenByQuests(player: QuestsOfPlayer, object: Entity): boolean {
  if (isInstanceSpace(object.pos.x)) return false;
  const itemId = object.objectItemId ?? '';
  const questId = itemDefs[itemId]?.questId;
  if (questId === undefined) return false;
  return !player.questLog.has(questId) || (isCarriedOff(itemId) && hasUsedObject(player, object));
}

function nearest(ctx: WorldContext, unit: Entity, wanted: (entity: Entity) => boolean): Entity | undefined {
  let found: Entity | undefined;
  let least = LOOT_REACH;
  ctx.grid.forEachInRadius(unit.pos.x, unit.pos.z, LOOT_REACH, (other) => {
    const distance = distXZ(unit.pos, other.pos);
    if (distance >= least || !wanted(other)) return;
    found = other;
    least = distance;
  });
  return found;
}

/** His target, when it is near and good for something. */
function usefulTarget(ctx: WorldContext, player: PlayerRecord, unit: Entity): Entity | undefined {
  const target = unit.targetId === null ? undefined : ctx.entities.get(unit.targetId);
  if (!target || distXZ(unit.pos, target.pos) > TARGET_REACH) return undefined;
  const useful = isUsefulCorpse(ctx, player, target) || isUsableObject(target) || isQuestInteractionEntity(target);
  return useful ? target : undefined;
}

/** The nearest corpse, object or person, in that order. */
function usefulNearby(ctx: WorldContext, player: PlayerRecord, unit: Entity): Entity | undefined {
  const isSeen = (object: Entity) => !isHiddenByQuests(player, object) && !ctx.rules.isForAnother(object, unit.id);
  const inReach = (object: Entity) => distXZ(unit.pos, object.pos) <= reachOf(ctx, object);
  return (
    nearest(ctx, unit, (other) => isUsefulCorpse(ctx, player, other)) ??
    nearest(ctx, unit, (other) => isUsableObject(other) && isSeen(other) && inReach(other)) ??
    nearest(ctx, unit, isQuestInteractionEntity)
  );
}

/** The one key that loots, takes, opens, talks or reels in. */
export function interactWithObject(ctx: WorldContext, pid: Id): void {
  const who = ctx.resolve(pid);
  if (!who) return;
  if (ctx.rules.interact(ctx, pid)) return;
  if (who.e.castingAbility === CAST_FISHING) return void fishCommand(ctx, who.e, who.meta);
  let chosen = who.e.dead ? nearest(ctx, who.e, isSpiritHealer) : usefulTarget(ctx, who.meta, who.e);
  if (!chosen && !who.e.dead) {
    if (startEscortRun(ctx, who.e, who.meta)) return;
    chosen = usefulNearby(ctx, who.meta, who.e);
  }
  if (!chosen) {
    if (who.e.dead) refuse(ctx, pid, itemMessages.dead);
  } else if (chosen.kind === 'mob') {
    const { harvest, loot } = corpseUses(ctx, who.meta, chosen);
    if (harvest) harvestCorpse(ctx, pid, chosen.id);
    if (loot) lootCorpse(ctx, pid, chosen.id);
  } else if (chosen.kind === 'object') {
    const use = objectUses.get(chosen.templateId);
    if (use) use(ctx, pid, chosen);
    else if (chosen.templateId.startsWith('delve_')) delveInteract(ctx, pid, chosen.id);
    else pickUpGroundObject(ctx, pid, chosen.id);
  } else if (ctx.bankerIds.includes(chosen.id)) {
    markVisited(ctx, pid, 'npc:bank');
    ctx.emit({ type: 'bank', pid });
  } else talkToNpc(ctx, pid, chosen.id);
}
