// What a person of the campaign has to say just now, and what comes of listening.

import { kal7NpcTemplateId } from '../../../game/content/kal7/arc/arcNpcs';
import { type Kal7ArcQuestDef, type Kal7Beat, kal7StageTargets } from '../../../game/content/kal7/arc/arcQuest';
import {
  kal7ArcQuest,
  kal7ArcQuests,
  kal7CurrentStage,
  kal7StagesDone,
  nextKal7MainQuest,
} from '../../../game/content/kal7/arc/arcQuests';
import '../../../game/language/en/kal7/quests';
import { kal7LegacyQuest } from '../../../game/content/kal7/arc/legacyQuest';
import { translate } from '../../../game/language/translate';
import { type Kal7SpokenLine, kal7BeatLines, parseNarrativeDialogue } from '../../../game/sim/kal7/campaign/narrative';
import type { Kal7NpcAction } from '../../../game/sim/kal7/campaign/quests';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import { kal7LegacyWords, kal7QuestLines, kal7QuestNarrative, kal7QuestTitle, kal7StepText } from './questTexts';

export interface Kal7Dialogue {
  npcName: string;
  questId: string | null;
  questTitle: string | null;
  action: Kal7NpcAction | 'none';
  lines: readonly Kal7SpokenLine[];
  objectiveText: string | null;
  progress: { current: number; total: number } | null;
  /** The world runs it, and goes on when it has been read. */
  autoNarrative: boolean;
  readingSeconds: number | null;
}

const beats: Readonly<Record<Kal7NpcAction | 'none', Kal7Beat>> = {
  accept: 'accept',
  advance: 'reveal',
  complete: 'complete',
  none: 'reveal',
};

export function buildKal7Dialogue(
  npcName: string,
  quest: Kal7ArcQuestDef,
  action: Kal7Dialogue['action'],
  state: Kal7ProfilePayload,
  autoNarrative = false,
): Kal7Dialogue {
  const entry = state.kal7ArcQuests?.[quest.questId];
  const stage = entry && kal7CurrentStage(entry);
  const purpose = kal7QuestNarrative(quest.questId);
  const objectiveText = (entry && kal7StepText(entry)) ?? purpose;
  const text = action === 'complete' ? purpose : objectiveText;
  const total = stage?.goal ?? 1;
  // Who asks too early hears again what it is about, and nothing of what he is still to find.
  const isEarly = action === 'none' && entry && kal7StagesDone(quest, entry) < (quest.revealAt ?? 0);
  return {
    npcName,
    questId: quest.questId,
    questTitle: kal7QuestTitle(quest.questId),
    action,
    lines: kal7BeatLines({ dialogue: kal7QuestLines(quest) }, isEarly ? 'accept' : beats[action], text, npcName),
    objectiveText,
    progress: entry && stage ? { current: Math.min(entry.stageProgress, total), total } : null,
    autoNarrative,
    readingSeconds: autoNarrative ? (state.kal7NarrativeDialogue?.durationSeconds ?? null) : null,
  };
}

/** He who has the one quest of a land without the campaign. */
function legacyDialogue(npcName: string, { kal7Quests }: Kal7ProfilePayload): Kal7Dialogue {
  const { id, sites } = kal7LegacyQuest;
  const entry = kal7Quests?.[id];
  const isActive = entry?.state === 'active';
  const action = !entry ? 'accept' : entry.state === 'ready' ? 'complete' : 'none';
  const isDone = entry?.state === 'done';
  return {
    npcName,
    questId: isDone ? null : id,
    questTitle: isDone ? null : kal7QuestTitle(id),
    action,
    lines: isDone ? [] : [{ speaker: npcName, text: kal7LegacyWords(beats[action]) }],
    objectiveText: isDone || entry?.state === 'ready' ? null : translate('hudChrome.questTracker.kal7.inspectClues'),
    progress: isActive ? { current: entry.inspected.length, total: sites.length } : null,
    autoNarrative: false,
    readingSeconds: null,
  };
}

/** Null for somebody who belongs to no map of the campaign. */
export function kal7DialogueForNpc(
  templateId: string,
  npcName: string,
  state: Kal7ProfilePayload | null,
): Kal7Dialogue | null {
  if (!state || !templateId.startsWith('kal7_')) return null;
  if (templateId === kal7LegacyQuest.giverTemplateId) return legacyDialogue(npcName, state);
  const is = ({ mapId }: Kal7ArcQuestDef, npcId: string): boolean =>
    npcId !== '' && kal7NpcTemplateId(mapId, npcId) === templateId;
  const told = parseNarrativeDialogue(state.kal7NarrativeDialogue);
  const toldQuest = told?.npcTemplateId === templateId ? kal7ArcQuest(told.questId) : undefined;
  if (told && toldQuest) return buildKal7Dialogue(npcName, toldQuest, told.action, state, true);

  const entries = Object.values(state.kal7ArcQuests ?? {}).flatMap((entry) => {
    const quest = kal7ArcQuest(entry.questId);
    return quest && entry.state !== 'done' ? [{ entry, quest }] : [];
  });
  for (const { entry, quest } of entries) {
    if (entry.state === 'ready' && is(quest, quest.turnInNpcId))
      return buildKal7Dialogue(npcName, quest, 'complete', state);
    const stage = kal7CurrentStage(entry);
    const isAsked = stage?.kind === 'talk' || stage?.kind === 'deliver';
    if (isAsked && kal7StageTargets(stage).some((target) => is(quest, target)))
      return buildKal7Dialogue(npcName, quest, 'advance', state);
  }
  const isNew = ({ questId }: Kal7ArcQuestDef) => state.kal7ArcQuests?.[questId] === undefined;
  const main = nextKal7MainQuest(state.kal7ArcQuests);
  if (main && isNew(main) && is(main, main.giverNpcId)) return buildKal7Dialogue(npcName, main, 'accept', state);
  const other = kal7ArcQuests.find(
    (quest) =>
      quest.group !== 'main' &&
      isNew(quest) &&
      is(quest, quest.giverNpcId) &&
      state.playerLevel >= (quest.levelRange?.[0] ?? 1),
  );
  if (other) return buildKal7Dialogue(npcName, other, 'accept', state);
  const linked = entries.find(({ quest }) => [quest.giverNpcId, quest.turnInNpcId].some((npcId) => is(quest, npcId)));
  if (linked) return buildKal7Dialogue(npcName, linked.quest, 'none', state);
  return {
    npcName,
    questId: null,
    questTitle: null,
    action: 'none',
    lines: [],
    objectiveText: null,
    progress: null,
    autoNarrative: false,
    readingSeconds: null,
  };
}
