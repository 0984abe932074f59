// The one quest that the log shows: what the player follows, else what the story asks of him next.
import type { Kal7ArcQuestDef, Kal7StageKind } from '../../../game/content/kal7/arc/arcQuest';
import {
  type Kal7ArcQuestState,
  kal7ArcQuest,
  kal7CurrentStage,
  kal7StagePosition,
} from '../../../game/content/kal7/arc/arcQuests';
import { kal7LegacyQuest } from '../../../game/content/kal7/arc/legacyQuest';
import { nextKal7Journey } from '../../../game/sim/kal7/campaign/journey';
import { kal7CopperByFormula } from '../../../game/sim/kal7/campaign/rewards';
import type { Kal7TrackerEntry } from '../../../game/sim/kal7/campaign/tracker';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';

export interface Kal7QuestLogItem {
  questId: string;
  ready: boolean;
  objective: {
    kind: Kal7TrackerEntry['objective']['kind'];
    stageKind?: Kal7StageKind;
    /** In the quest's own list of stages. */
    stageIndex?: number;
    current: number;
    total: number;
  };
  xpReward: number;
  copperReward: number;
  autoJourneyActive: boolean;
  autoJourneySuspended: boolean;
  autoJourneyAvailable: boolean;
}

export interface Kal7QuestLogModel {
  summary: { active: number; completed: number };
  item: Kal7QuestLogItem | null;
  empty: boolean;
}

type State = Partial<Kal7ProfilePayload>;

const nothing = (completed: number): Kal7QuestLogModel => ({
  summary: { active: 0, completed },
  item: null,
  empty: true,
});

const showing = (item: Kal7QuestLogItem, completed: number): Kal7QuestLogModel => ({
  summary: { active: 1, completed },
  item,
  empty: false,
});

function followed({ kal7AutoQuest: auto }: State, questId: string) {
  const isIt = auto?.questId === questId;
  return { autoJourneyActive: isIt, autoJourneySuspended: isIt && auto.suspended };
}

export function kal7LegacyQuestLogModel(
  state: State,
  journeyQuestId: string | undefined,
  completed?: number,
): Kal7QuestLogModel {
  const { id, sites, xpReward, copperReward } = kal7LegacyQuest;
  const entry = state.kal7Quests?.[id];
  const done = completed ?? (entry?.state === 'done' ? 1 : 0);
  const follows = state.kal7AutoQuest?.questId === id;
  if ((!entry || entry.state === 'done') && !follows) return nothing(done);
  const objective: Kal7QuestLogItem['objective'] =
    entry?.state === 'active'
      ? { kind: 'inspect-clues', current: Math.min(entry.inspected.length, sites.length), total: sites.length }
      : { kind: entry?.state === 'ready' ? 'return-giver' : 'reach-giver', current: 0, total: 1 };
  const ready = entry?.state === 'ready' || entry?.state === 'done';
  const autoJourneyAvailable = journeyQuestId === id;
  return showing(
    { questId: id, ready, objective, xpReward, copperReward, ...followed(state, id), autoJourneyAvailable },
    done,
  );
}

function kal7QuestPay(quest: Kal7ArcQuestDef): { xpReward: number; copperReward: number } {
  const { xp, copper } = quest.rewards ?? {};
  return {
    xpReward: xp ?? quest.xp ?? 0,
    copperReward: (copper ?? quest.copper ?? 0) + kal7CopperByFormula(quest),
  };
}

function reachGiverItem(state: State, questId: string): Kal7QuestLogItem | null {
  const quest = kal7ArcQuest(questId);
  return (
    (quest && {
      questId,
      ready: false,
      objective: { kind: 'reach-giver', current: 0, total: 1 },
      ...kal7QuestPay(quest),
      ...followed(state, questId),
      autoJourneyAvailable: true,
    }) ??
    null
  );
}

function entryItem(
  state: State,
  entry: Kal7ArcQuestState | undefined,
  journeyQuestId?: string,
): Kal7QuestLogItem | null {
  const quest = entry && kal7ArcQuest(entry.questId);
  if (!quest) return null;
  const stage = kal7CurrentStage(entry);
  return {
    questId: entry.questId,
    ready: entry.state !== 'active',
    objective: {
      kind: 'campaign-stage',
      stageKind: stage?.kind,
      stageIndex: kal7StagePosition(entry),
      current: entry.stageProgress,
      total: stage?.goal ?? 1,
    },
    ...kal7QuestPay(quest),
    ...followed(state, entry.questId),
    autoJourneyAvailable: journeyQuestId === entry.questId,
  };
}

/** `wanted`: a quest of his tracker that the player has picked himself. */
export function kal7QuestLogModel(payload: Kal7ProfilePayload | null, wanted?: string | null): Kal7QuestLogModel {
  const state: State = payload ?? {};
  const journey = nextKal7Journey({ playerLevel: 1, fullCampaignAvailable: false, ...state });
  const entries = Object.values(state.kal7ArcQuests ?? {}).filter(({ questId }) => {
    const mapId = kal7ArcQuest(questId)?.mapId;
    return mapId !== undefined && (state.campaignMapIds?.includes(mapId) ?? true);
  });
  const completed = entries.filter((entry) => entry.state === 'done').length;
  if (journey?.active && journey.source === 'legacy') return kal7LegacyQuestLogModel(state, journey.questId, completed);
  const arcQuestId = journey?.source === 'arc' ? journey.questId : undefined;
  if (entries.length === 0 && !arcQuestId) return kal7LegacyQuestLogModel(state, journey?.questId);

  const open = entries.filter(
    ({ questId, state: at }) => at !== 'done' || (journey?.active === true && questId === arcQuestId),
  );
  const shown =
    open.find(({ questId }) => questId === arcQuestId) ??
    open.find(({ questId }) => kal7ArcQuest(questId)?.group === 'main') ??
    open[0];
  const picked = open.find(({ questId }) => questId === wanted);
  // The story's next, whose giver waits for him. He may pick it while he follows another.
  const untaken = [wanted, arcQuestId].find((id) => id && kal7ArcQuest(id) && !state.kal7ArcQuests?.[id]);
  const item = untaken && !picked ? reachGiverItem(state, untaken) : entryItem(state, picked ?? shown, arcQuestId);
  return item ? showing(item, completed) : nothing(completed);
}

/** Changes whenever anything shown does. */
export function kal7QuestLogSignature({ summary, item }: Kal7QuestLogModel): string {
  if (!item) return `${summary.active}|${summary.completed}|empty`;
  const { questId, ready, objective, xpReward, copperReward } = item;
  return [
    [summary.active, summary.completed, questId, ready],
    [objective.kind, objective.stageKind ?? '', objective.stageIndex ?? '', objective.current, objective.total],
    [xpReward, copperReward, item.autoJourneyActive, item.autoJourneySuspended, item.autoJourneyAvailable],
  ]
    .flat()
    .join('|');
}
