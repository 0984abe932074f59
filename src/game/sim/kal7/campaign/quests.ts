// Taking quests, talking them on, and handing them in.

import { kal7ArcMaps } from '../../../content/kal7/arc/arcMaps';
import { kal7NpcTemplateId } from '../../../content/kal7/arc/arcNpcs';
import { type Kal7ArcQuestDef, kal7StageTargets } from '../../../content/kal7/arc/arcQuest';
import {
  type Kal7ArcQuestState,
  kal7ArcQuest,
  kal7ArcQuests,
  kal7CurrentStage,
  nextKal7MainQuest,
} from '../../../content/kal7/arc/arcQuests';
import { kal7LegacyQuest } from '../../../content/kal7/arc/legacyQuest';
import type { Id } from '../../../content/shared/constants';
import { fnv1aHash } from '../../../content/shared/random';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';
import { takeKal7LedgerItems } from '../counts';
import { markKal7StateChanged } from '../playerFields';
import { playKal7LegacyQuest } from './legacy';
import { isKal7CampaignMap, kal7MapAt } from './maps';
import { grantKal7AcceptGrants, grantKal7QuestRewards } from './rewards';
import { recordKal7StageEvidence } from './stages';

export type Kal7NpcAction = 'accept' | 'advance' | 'complete';

/** The same all day for one player, and another for the next. */
function drawPool(ctx: WorldContext, record: PlayerRecord, quest: Kal7ArcQuestDef): number[] | undefined {
  const count = quest.objectivePoolSelection ?? 0;
  if (count <= 0) return undefined;
  const hash = (index: number): number =>
    fnv1aHash([quest.questId, ctx.utcDay, record.entityId, index].join(':')) >>> 0;
  return quest.stages
    .map((_, index) => index)
    .sort((a, b) => hash(a) - hash(b))
    .slice(0, count);
}

export function acceptKal7ArcQuest(ctx: WorldContext, record: PlayerRecord, quest: Kal7ArcQuestDef): Kal7ArcQuestState {
  const pool = drawPool(ctx, record, quest);
  const state: Kal7ArcQuestState = {
    questId: quest.questId,
    state: quest.stages.length > 0 ? 'active' : 'ready',
    stageIndex: 0,
    stageProgress: 0,
    ...(pool && { selectedStageIndexes: pool }),
  };
  record.kal7ArcQuests = { ...record.kal7ArcQuests, [quest.questId]: state };
  grantKal7AcceptGrants(ctx, record, quest);
  markKal7StateChanged(record);
  ctx.emit({ type: 'questAccepted', questId: quest.questId, pid: record.entityId });
  return state;
}

export function turnInKal7ArcQuest(ctx: WorldContext, record: PlayerRecord, state: Kal7ArcQuestState): void {
  const quest = kal7ArcQuest(state.questId);
  if (!quest || state.state !== 'ready') return;
  state.state = 'done';
  state.completedDay = ctx.utcDay;
  grantKal7QuestRewards(ctx, record, quest);
  ctx.emit({ type: 'questDone', questId: quest.questId, pid: record.entityId });
}

function mayTake(ctx: WorldContext, record: PlayerRecord, quest: Kal7ArcQuestDef, level: number): boolean {
  if (record.kal7ArcQuests?.[quest.questId] || !isKal7CampaignMap(ctx, quest.mapId)) return false;
  if (quest.group === 'main') return nextKal7MainQuest(record.kal7ArcQuests) === quest;
  return level >= (quest.levelRange?.[0] ?? 1);
}

export function kal7QuestNpcAction(
  ctx: WorldContext,
  npcTemplateId: string,
  pid: Id,
  questId: string,
  action: Kal7NpcAction,
): boolean {
  const who = ctx.resolve(pid);
  const quest = kal7ArcQuest(questId);
  if (!who || who.e.dead || !quest || !isKal7CampaignMap(ctx, quest.mapId)) return false;
  const { meta: record, e: unit } = who;
  const isHere = (npcId: string): boolean => npcId !== '' && kal7NpcTemplateId(quest.mapId, npcId) === npcTemplateId;
  const state = record.kal7ArcQuests?.[questId];
  if (action === 'complete') {
    if (state?.state !== 'ready' || !isHere(quest.turnInNpcId)) return false;
    turnInKal7ArcQuest(ctx, record, state);
    return true;
  }
  if (action === 'advance') {
    const stage = state && kal7CurrentStage(state);
    if (!state || !stage || (stage.kind !== 'talk' && stage.kind !== 'deliver')) return false;
    const target = kal7StageTargets(stage).find(isHere);
    const result = target && recordKal7StageEvidence(record, state, { kind: 'talk', target });
    if (!result || result === 'blocked') return false;
    if (result === 'ready' && isHere(quest.turnInNpcId)) turnInKal7ArcQuest(ctx, record, state);
    return true;
  }
  if (!isHere(quest.giverNpcId) || !mayTake(ctx, record, quest, unit.level)) return false;
  const taken = acceptKal7ArcQuest(ctx, record, quest);
  if (quest.stages[0]?.kind === 'talk') {
    recordKal7StageEvidence(record, taken, { kind: 'talk', target: quest.giverNpcId });
  }
  return true;
}

/** True when the person belongs to the campaign: the classic quests have nothing to say to him. */
export function kal7TalkToNpc(ctx: WorldContext, npcTemplateId: string, pid: Id): boolean {
  if (!npcTemplateId.startsWith('kal7_')) return false;
  const record = ctx.players.get(pid);
  if (!record || record.kal7NarrativeDialogue) return true;
  if (npcTemplateId === kal7LegacyQuest.giverTemplateId) {
    const unit = ctx.entities.get(pid);
    if (unit && !unit.dead) playKal7LegacyQuest(ctx, unit);
    return true;
  }
  for (const state of Object.values(record.kal7ArcQuests ?? {})) {
    const action = state.state === 'ready' ? 'complete' : 'advance';
    if (state.state !== 'done' && kal7QuestNpcAction(ctx, npcTemplateId, pid, state.questId, action)) return true;
  }
  const main = nextKal7MainQuest(record.kal7ArcQuests);
  if (main && kal7QuestNpcAction(ctx, npcTemplateId, pid, main.questId, 'accept')) return true;
  kal7ArcQuests.some(
    ({ group, questId }) => group !== 'main' && kal7QuestNpcAction(ctx, npcTemplateId, pid, questId, 'accept'),
  );
  return true;
}

/** Answers the quest that the board acted on or offered. */
export function kal7RepeatableQuestAtBoard(ctx: WorldContext, pid: Id, boardId?: Id): string | null {
  const who = ctx.resolve(pid);
  if (!who) return null;
  const { meta: record, e: unit } = who;
  const site = ctx.worldContent.services.noticeboards.find((board) => board.entityId === boardId);
  // Two maps may share a land, so that its board is told by its name.
  const map = kal7ArcMaps.find(({ mapId }) => site?.id.includes(mapId)) ?? kal7MapAt(ctx, site ?? unit.pos);
  const quests = kal7ArcQuests.filter((quest) => quest.group === 'repeatable' && quest.mapId === map?.mapId);
  for (const { questId } of quests) {
    const state = record.kal7ArcQuests?.[questId];
    if (!state) continue;
    const stage = kal7CurrentStage(state);
    if (stage?.kind === 'deliver-local-materials') {
      const amount = Math.max(1, (stage.goal ?? 1) - state.stageProgress);
      const taken = takeKal7LedgerItems(record, amount, (key) => key.startsWith('material-'));
      if (taken) recordKal7StageEvidence(record, state, { kind: 'stage', stageKind: stage.kind, amount });
      return questId;
    }
    if (state.state === 'ready') {
      turnInKal7ArcQuest(ctx, record, state);
      return questId;
    }
    if (state.state === 'done' && state.completedDay !== ctx.utcDay) {
      const { [questId]: _, ...others } = record.kal7ArcQuests ?? {};
      record.kal7ArcQuests = others;
      markKal7StateChanged(record);
    }
  }
  const free = quests.find(({ questId }) => !record.kal7ArcQuests?.[questId]);
  if (free) acceptKal7ArcQuest(ctx, record, free);
  return free?.questId ?? quests[0]?.questId ?? null;
}
