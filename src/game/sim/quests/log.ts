import { cloneInventoryEntry, type InventoryEntry } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { bagCapacity, stacksFit } from '../../content/items/stacks';
import { amendsRequired, professionChoices } from '../../content/professions/standing';
import type { Id, PlayerClass } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { moneyText } from '../../content/shared/money';
import { fillPlaceholders } from '../../content/shared/placeholders';
import { own } from '../../content/shared/records';
import { questDefs } from '../../content/zones/allQuests';
import {
  objectiveTargetCount,
  type QuestDef,
  type QuestLogEntry,
  questRewardGroup,
  questTurnInNpcIds,
} from '../../content/zones/quest';
import { refreshKnownAbilities } from '../casting/known';
import { grantExperience } from '../combat/experience';
import { queueQuestLetter } from '../economy/postOffice';
import { partyOf } from '../groups/party';
import { addItem, holdsItemAt, plainFirst, takeFromStacks } from '../items/bags';
import { itemMessages } from '../items/messages';
import { lootMessages } from '../loot/messages';
import { applyCompletionEffect } from '../professions/archetype';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { LOG_YELLOW, livingPlayer, logLine, lootLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { questStateFor } from './availability';
import { setCadence } from './cadence';
import { markDeedsDirty } from './deeds';
import { questMessages } from './messages';
import { heldFor, itemsCountingFor, onInventoryChangedForQuests } from './objectives';

export const QUEST_NPC_REACH = 7; // yards

export function questRewardFor(quest: QuestDef, cls: PlayerClass): string | undefined {
  return (cls === 'druid' ? quest.itemRewards.druid : undefined) ?? quest.itemRewards[questRewardGroup(cls)];
}

/** Null when one of these people is within reach; `absent` when none of them is in the world. */
function reachRefusal(ctx: WorldContext, unit: Entity, npcIds: readonly string[], absent: string): string | null {
  let refusal = absent;
  for (const npc of ctx.entities.values()) {
    if (npc.kind !== 'npc' || !npcIds.includes(npc.templateId)) continue;
    if (distXZ(npc.pos, unit.pos) <= QUEST_NPC_REACH) return null;
    refusal = itemMessages.tooFar;
  }
  return refusal;
}

/** A choice is needed exactly when the quest changes his trade. */
function choiceSuits({ completionEffect }: QuestDef, player: PlayerRecord, selection = ''): boolean {
  return completionEffect ? professionChoices(completionEffect, player.archetype).includes(selection) : !selection;
}

export function acceptQuestCommand(ctx: WorldContext, pid: Id, questId: string, selection?: string): boolean {
  const who = livingPlayer(ctx, pid);
  if (!who) return false;
  if (questStateFor(ctx, pid, questId) !== 'available') return refuse(ctx, pid, questMessages.notAvailable);
  const quest = questDefs[questId];
  if (!choiceSuits(quest, who.meta, selection)) return refuse(ctx, pid, questMessages.choiceNotAvailable);
  const outOfReach = reachRefusal(ctx, who.e, [quest.giverNpcId], questMessages.giverNotNearby);
  return outOfReach ? refuse(ctx, pid, outOfReach) : acceptQuestForPlayer(ctx, who.meta, quest, selection);
}

export function acceptQuestForPlayer(
  ctx: WorldContext,
  player: PlayerRecord,
  quest: QuestDef,
  selection?: string,
): boolean {
  const pid = player.entityId;
  if (!choiceSuits(quest, player, selection)) return false;
  if (quest.requiresRidingTrained && !player.ridingTrained) return refuse(ctx, pid, questMessages.needsRiding);

  // Start items come even into full bags: without them the quest could not be done.
  for (const itemId of quest.requiredItems ?? []) if (!holdsItemAt(player, itemId)) addItem(ctx, pid, itemId);
  const { id: questId, rev } = quest;
  player.questLog.set(questId, {
    questId,
    counts: quest.objectives.map(() => 0),
    state: 'active',
    ...(selection && { selection }),
    ...(quest.resolvedObjectiveCounts && {
      resolvedCounts: quest.objectives.map(() => amendsRequired(player.archetype.switchCount)),
    }),
    ...(rev !== undefined && { rev }),
  });
  ctx.emit({ type: 'questAccepted', questId, pid });
  logLine(ctx, pid, LOG_YELLOW, questMessages.accepted, { title: quest.name });
  onInventoryChangedForQuests(ctx, player);
  return true;
}

/** Who has thrown away what his quest can't be done without gets another from its giver. What is for sale he buys. */
export function replaceStartItems(ctx: WorldContext, player: PlayerRecord, giver: Entity): void {
  for (const { questId, state } of player.questLog.values()) {
    const quest = questDefs[questId];
    if (state !== 'active' || quest?.giverNpcId !== giver.templateId) continue;
    for (const itemId of quest.requiredItems ?? [])
      if (itemDefs[itemId]?.kind === 'quest' && !holdsItemAt(player, itemId)) addItem(ctx, player.entityId, itemId);
  }
}

export function acceptLinkedQuest(ctx: WorldContext, pid: Id, questId: string, sharerId: Id): boolean {
  const player = ctx.players.get(pid);
  if (!player) return false;
  const quest = own(questDefs, questId);
  if (!quest || quest.retired || quest.shareable === false) return refuse(ctx, pid, questMessages.notShareable);
  const sharer = ctx.players.get(sharerId);
  // A link to one's own quest would be a way round the giver.
  if (sharerId === pid || !partyOf(ctx, pid)?.members.includes(sharerId)) {
    return refuse(ctx, pid, questMessages.notInSharersParty, { player: sharer?.name ?? 'that player' });
  }
  if (questStateFor(ctx, pid, questId) !== 'available') return refuse(ctx, pid, questMessages.notAvailable);
  if (!acceptQuestForPlayer(ctx, player, quest)) return false;
  if (sharer) ctx.notice(sharerId, fillPlaceholders(questMessages.sharedAccepted, { player: player.name }));
  return true;
}

export function abandonQuest(ctx: WorldContext, pid: Id, questId: string): boolean {
  const player = ctx.players.get(pid);
  if (!player) return false;
  if (!player.questLog.delete(questId)) return refuse(ctx, pid, questMessages.notInLog);
  player.wireRev++;
  logLine(ctx, pid, LOG_YELLOW, questMessages.abandoned, { title: questDefs[questId]?.name ?? questId });
  return true;
}

function takeCollected(inventory: InventoryEntry[], quest: QuestDef, entry: QuestLogEntry): void {
  for (const [index, objective] of quest.objectives.entries()) {
    let owed = objectiveTargetCount(quest, entry, index);
    for (const itemId of itemsCountingFor(objective))
      owed -= takeFromStacks(inventory, itemId, owed, plainFirst()).length;
  }
}

function rewardFits(player: PlayerRecord, quest: QuestDef, entry: QuestLogEntry): boolean {
  const itemId = questRewardFor(quest, player.cls);
  if (!itemId) return true;
  const afterwards = player.inventory.map(cloneInventoryEntry);
  takeCollected(afterwards, quest, entry);
  return stacksFit(afterwards, bagCapacity(player.bags), [{ itemId, count: 1 }]);
}

export function turnInQuestCommand(ctx: WorldContext, pid: Id, questId: string): boolean {
  const who = livingPlayer(ctx, pid);
  if (!who) return false;
  const quest = own(questDefs, questId);
  if (!quest) return refuse(ctx, pid, questMessages.notAvailable);
  const entry = who.meta.questLog.get(questId);
  if (!entry) return refuse(ctx, pid, questMessages.notInLog);
  if (entry.state !== 'ready') return refuse(ctx, pid, questMessages.notComplete);
  if (!choiceSuits(quest, who.meta, entry.selection)) return refuse(ctx, pid, questMessages.choiceNoLongerAvailable);
  const outOfReach = reachRefusal(ctx, who.e, questTurnInNpcIds(quest), questMessages.turnInNotNearby);
  if (outOfReach) return refuse(ctx, pid, outOfReach);
  if (!rewardFits(who.meta, quest, entry)) return refuse(ctx, pid, itemMessages.bagsFull);
  return turnInQuestForPlayer(ctx, who.meta, quest) || refuse(ctx, pid, questMessages.notComplete);
}

export function turnInQuestForPlayer(ctx: WorldContext, player: PlayerRecord, quest: QuestDef): boolean {
  const { id: questId, copperReward, repeatCadenceTicks } = quest;
  const pid = player.entityId;
  const entry = player.questLog.get(questId);
  if (!entry) return false;
  const met = quest.objectives.every((objective, index) => {
    const count = objective.type === 'collect' ? heldFor(player.inventory, objective) : entry.counts[index];
    return count >= objectiveTargetCount(quest, entry, index);
  });
  if (!met || !choiceSuits(quest, player, entry.selection)) return false;

  // Out of the log first, or the recount would report the items handed over as progress lost.
  player.questLog.delete(questId);
  takeCollected(player.inventory, quest, entry);
  onInventoryChangedForQuests(ctx, player);
  if (!player.questsDone.has(questId)) player.counters.questsCompleted = (player.counters.questsCompleted ?? 0) + 1;
  player.questsDone.add(questId);
  markDeedsDirty(ctx, pid);
  if (quest.completionEffect && entry.selection)
    applyCompletionEffect(ctx, player, quest.completionEffect, entry.selection);

  if (copperReward > 0) {
    player.copper += copperReward;
    lootLine(ctx, pid, lootMessages.receivedMoney, { money: moneyText(copperReward) });
  }
  const reward = questRewardFor(quest, player.cls);
  if (reward) addItem(ctx, pid, reward);
  grantExperience(ctx, pid, quest.xpReward);
  if (repeatCadenceTicks) setCadence(player.questCadence, questId, ctx.tickCount, repeatCadenceTicks);
  refreshKnownAbilities(ctx, player, true);
  ctx.emit({ type: 'questDone', questId, pid });
  logLine(ctx, pid, LOG_YELLOW, questMessages.completed, { title: quest.name });
  queueQuestLetter(ctx, pid, questId);
  return true;
}
