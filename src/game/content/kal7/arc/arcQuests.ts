// The quests of the campaign by map and in the order of their story.
import type { Kal7ArcQuestDef, Kal7ArcStage } from './arcQuest';
import { normalizeKal7Quest } from './normalizing';
import { kal7Chapters } from './quests/chapters';

export const kal7ArcQuests: readonly Kal7ArcQuestDef[] = kal7Chapters.flatMap(({ quests }) =>
  quests.map(normalizeKal7Quest),
);

const byId: ReadonlyMap<string, Kal7ArcQuestDef> = new Map(kal7ArcQuests.map((quest) => [quest.questId, quest]));

/** One chain through all maps. */
export const kal7MainQuests: readonly Kal7ArcQuestDef[] = kal7ArcQuests.filter((quest) => quest.group === 'main');

export function kal7ArcQuest(questId: string): Kal7ArcQuestDef | undefined {
  return byId.get(questId);
}

export interface Kal7ArcQuestState {
  questId: string;
  state: 'active' | 'ready' | 'done';
  stageIndex: number;
  stageProgress: number;
  /** The stages drawn for the day, in their order. */
  selectedStageIndexes?: number[];
  completedDay?: string;
  /** World time of the last second held in a zone; not kept. */
  lastEvidenceAt?: number;
}

export function kal7StageCount(quest: Kal7ArcQuestDef, state: Kal7ArcQuestState): number {
  return state.selectedStageIndexes?.length ?? quest.stages.length;
}

/** Its place in the quest's own list. */
export function kal7StagePosition(state: Kal7ArcQuestState): number {
  return state.selectedStageIndexes?.[state.stageIndex] ?? state.stageIndex;
}

export function kal7CurrentStage(state: Kal7ArcQuestState): Kal7ArcStage | undefined {
  return state.state === 'active' ? kal7ArcQuest(state.questId)?.stages[kal7StagePosition(state)] : undefined;
}

/** How many stages lie behind him; one that he is at counts by its steps. */
export function kal7StagesDone(quest: Kal7ArcQuestDef, state: Kal7ArcQuestState): number {
  if (state.state !== 'active') return kal7StageCount(quest, state);
  return state.stageIndex + state.stageProgress / (quest.stages[kal7StagePosition(state)]?.goal ?? 1);
}

type QuestStates = Readonly<Record<string, Kal7ArcQuestState>> | undefined;

export function nextKal7MainQuest(states: QuestStates): Kal7ArcQuestDef | undefined {
  return kal7MainQuests.find(({ questId }) => states?.[questId]?.state !== 'done');
}
