// What the tracker and the status line say, from the same record on either side of the wire.

import type { Kal7StageKind } from '../../../content/kal7/arc/arcQuest';
import { kal7ArcQuest, kal7ArcQuests, kal7CurrentStage } from '../../../content/kal7/arc/arcQuests';
import { kal7LegacyQuest } from '../../../content/kal7/arc/legacyQuest';
import { own } from '../../../content/shared/records';
import { type Kal7Journey, type Kal7JourneyInputs, nextKal7Journey } from './journey';

export interface Kal7TrackerEntry {
  id: string;
  complete: boolean;
  autoJourneyAvailable: boolean;
  autoJourneyActive: boolean;
  autoJourneySuspended: boolean;
  objective: {
    kind: 'campaign-stage' | 'reach-giver' | 'inspect-clues' | 'return-giver';
    stageKind?: Kal7StageKind;
    stageIndex?: number;
    current: number;
    total: number;
  };
}

function followed({ kal7AutoQuest }: Kal7JourneyInputs, questId: string) {
  const isIt = kal7AutoQuest?.questId === questId;
  return { autoJourneyActive: isIt, autoJourneySuspended: isIt && kal7AutoQuest.suspended };
}

export function kal7QuestTrackerEntries(inputs: Kal7JourneyInputs): Kal7TrackerEntry[] {
  const journey = nextKal7Journey(inputs);
  const rows = campaignRows(inputs, journey);
  const next = nextKal7Journey({ ...inputs, kal7AutoQuest: undefined });
  const untaken =
    next?.source === 'arc' && next.phase === 'to-giver' && !(journey?.active && journey.source === 'legacy');
  const reach: Kal7TrackerEntry[] = untaken
    ? [
        {
          id: next.questId,
          complete: false,
          autoJourneyAvailable: true,
          ...followed(inputs, next.questId),
          objective: { kind: 'reach-giver', current: 0, total: 1 },
        },
      ]
    : [];
  const legacy = legacyKal7TrackerEntry(inputs, journey?.questId);
  if (rows.length + reach.length === 0) return legacy ? [legacy] : [];
  const isMain = ({ id }: Kal7TrackerEntry): boolean => kal7ArcQuest(id)?.group === 'main';
  const followsLegacy = inputs.kal7AutoQuest?.questId === kal7LegacyQuest.id;
  return [
    ...rows.filter(isMain),
    ...reach,
    ...rows.filter((row) => !isMain(row)),
    ...(legacy && followsLegacy ? [legacy] : []),
  ];
}

function campaignRows(inputs: Kal7JourneyInputs, journey: Kal7Journey | null): Kal7TrackerEntry[] {
  return kal7ArcQuests.flatMap(({ questId, mapId, group, levelRange }) => {
    const state = inputs.kal7ArcQuests?.[questId];
    const shown = state && (state.state !== 'done' || (journey?.active && journey.questId === questId));
    if (!shown || (inputs.campaignMapIds && !inputs.campaignMapIds.includes(mapId))) return [];
    const stage = kal7CurrentStage(state);
    const oldEnough = group === 'main' || inputs.playerLevel >= (levelRange?.[0] ?? 1);
    return {
      id: questId,
      complete: state.state !== 'active',
      autoJourneyAvailable: journey?.questId === questId || (state.state !== 'done' && oldEnough),
      ...followed(inputs, questId),
      objective: {
        kind: 'campaign-stage',
        ...(stage && { stageKind: stage.kind }),
        stageIndex: state.stageIndex,
        current: state.stageProgress,
        total: stage?.goal ?? 1,
      },
    };
  });
}

export function legacyKal7TrackerEntry(inputs: Kal7JourneyInputs, journeyQuestId?: string): Kal7TrackerEntry | null {
  const { id, sites } = kal7LegacyQuest;
  const state = inputs.kal7Quests?.[id];
  const follows = inputs.kal7AutoQuest?.questId === id;
  if (state?.state === 'done' || (!state && !follows)) return null;
  return {
    id,
    complete: state?.state === 'ready',
    autoJourneyAvailable: journeyQuestId === id,
    ...followed(inputs, id),
    objective: !state
      ? { kind: 'reach-giver', current: 0, total: 1 }
      : state.state === 'active'
        ? { kind: 'inspect-clues', current: state.inspected.length, total: sites.length }
        : { kind: 'return-giver', current: 0, total: 1 },
  };
}

export function autoQuestStatusText(inputs: Kal7JourneyInputs): string {
  const { kal7AutoQuest: auto } = inputs;
  if (!auto) return 'Auto quest off';
  const quest = kal7ArcQuest(auto.questId);
  if (!quest) return legacyStatus(inputs);
  const { title, giverNpcId, turnInNpcId } = quest;
  if (auto.suspended) return `${title}: paused (manual control)`;
  const state = inputs.kal7ArcQuests?.[quest.questId];
  if (!state) return `${title}: walking to ${giverNpcId}`;
  if (state.state === 'ready') return `${title}: returning to ${turnInNpcId}`;
  const stage = kal7CurrentStage(state);
  return `${title}: ${stage ? stage.text || stage.kind : 'complete'}`;
}

function legacyStatus({ kal7AutoQuest: auto, kal7Quests }: Kal7JourneyInputs): string {
  const { name, sites, id } = kal7LegacyQuest;
  if (auto?.suspended) return `${name}: paused (manual control)`;
  if (auto?.phase === 'to-giver') return `${name}: walking to Tarek`;
  if (auto?.phase === 'return') return `${name}: returning to Tarek`;
  if (auto?.phase !== 'to-site') return `${name}: complete`;
  const inspected = kal7Quests?.[id]?.inspected.length ?? 0;
  return `${name}: inspecting clue ${Math.min(inspected + 1, sites.length)} of ${sites.length}`;
}

export function kal7Journal({ kal7ArcQuests: states = {} }: Pick<Kal7JourneyInputs, 'kal7ArcQuests'>) {
  const journal: { underway: string[]; completed: string[] } = { underway: [], completed: [] };
  for (const { questId, title } of kal7ArcQuests) {
    const state = own(states, questId);
    const stage = state?.state === 'active' && kal7CurrentStage(state);
    if (state?.state === 'done') journal.completed.push(title);
    else if (stage)
      journal.underway.push(`${title} — ${stage.text || stage.kind} ${state.stageProgress}/${stage.goal ?? 1}`);
    else if (state) journal.underway.push(`${title} (ready)`);
  }
  return journal;
}
