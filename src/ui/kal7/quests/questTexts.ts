// What quests and their steps are called, wherever KAL7's HUD speaks of them.
import '../../../game/language/en/kal7/quests';
import { isInstanceSpace } from '../../../game/content/instances/space';
import { kal7ArcMaps } from '../../../game/content/kal7/arc/arcMaps';
import { kal7LocalNpc, kal7NpcTemplateId } from '../../../game/content/kal7/arc/arcNpcs';
import {
  type Kal7ArcQuestDef,
  type Kal7Beat,
  type Kal7StageFamily,
  type Kal7StageKind,
  kal7StageFamilies,
} from '../../../game/content/kal7/arc/arcQuest';
import {
  type Kal7ArcQuestState,
  kal7ArcQuest,
  kal7ArcQuests,
  kal7StagePosition,
} from '../../../game/content/kal7/arc/arcQuests';
import { kal7LegacyQuest } from '../../../game/content/kal7/arc/legacyQuest';
import { kal7ArcPeople, kal7ArcPerson } from '../../../game/content/kal7/arc/people';
import type { Point } from '../../../game/content/shared/geometry';
import { own } from '../../../game/content/shared/records';
import { addQuestTexts } from '../../../game/content/texts';
import { addNames, localizeContentName } from '../../../game/language/contentNames';
import { contentText } from '../../../game/language/contentText';
import { type TextKey, templateInUse, translate } from '../../../game/language/translate';
import { kal7ArcMapIndexAt } from '../../../game/sim/kal7/campaign/maps';
import type { Kal7TrackerEntry } from '../../../game/sim/kal7/campaign/tracker';

addQuestTexts([
  ...kal7ArcQuests.map(({ questId: id, title: name, purpose: text, stages }) => ({
    ...{ id, name, text },
    objectives: stages.map((stage) => ({ label: stage.text })),
  })),
  { id: kal7LegacyQuest.id, name: kal7LegacyQuest.name, text: kal7LegacyQuest.words.accept, objectives: [] },
]);

addNames([
  ...kal7ArcPeople.map(({ mapId, npcId, name }) => {
    return [name, { kind: 'npc', id: kal7NpcTemplateId(mapId, npcId), field: 'name' }] as const;
  }),
  ...kal7ArcMaps.map(({ mapId, name }) => [name, { kind: 'zone', id: `kal7_${mapId}`, field: 'name' }] as const),
]);

export const kal7ObjectiveKindLabels: Readonly<Record<Kal7StageKind, TextKey>> = Object.fromEntries(
  (Object.keys(kal7StageFamilies) as Kal7StageFamily[]).flatMap((family) =>
    kal7StageFamilies[family].map((kind) => [kind, `hudChrome.kal7.campaign.objective.${family}`]),
  ),
) as Record<Kal7StageKind, TextKey>;

export const isKal7LegacyQuest = (questId: string): boolean => questId === kal7LegacyQuest.id;

export const kal7QuestTitle = (questId: string): string => contentText({ kind: 'quest', id: questId, field: 'title' });

export const kal7QuestNarrative = (questId: string): string =>
  contentText({ kind: 'quest', id: questId, field: 'text' });

/** English stands in the records themselves. */
const told = (questId: string, part: string, english: string): string =>
  templateInUse(`entities.quests.${questId}.${part}`) ?? english;

export function kal7StageText(questId: string, objectiveIndex: number): string | undefined {
  const stage = kal7ArcQuest(questId)?.stages[objectiveIndex];
  return stage && contentText({ kind: 'questObjective', questId, objectiveIndex });
}

/** Of the step that he is at. */
export const kal7StepText = (state: Kal7ArcQuestState): string | undefined =>
  state.state === 'active' ? kal7StageText(state.questId, kal7StagePosition(state)) : undefined;

/** What is said in the course of it, in the player's language. The rules know the speaker by his English name. */
export const kal7QuestLines = ({ questId, giverNpcId, dialogue }: Kal7ArcQuestDef): Kal7ArcQuestDef['dialogue'] =>
  dialogue.map(({ beat, speaker, text }, index) => ({
    beat,
    speaker: giverNpcId ? speaker : translate('worldContent.noticeboardName'),
    text: told(questId, `dialogue.${index}`, text),
  }));

export const kal7LegacyWords = (beat: Kal7Beat): string =>
  told(kal7LegacyQuest.id, beat === 'accept' ? 'text' : beat, kal7LegacyQuest.words[beat]);

/** An arc's person goes by another name on some maps. */
export function kal7PersonName(mapId: string, npcId: string): string | undefined {
  const name = kal7LocalNpc(mapId, npcId)?.name ?? kal7ArcPerson(npcId)?.name;
  return name && localizeContentName(name);
}

export function kal7ReturnToName(questId: string): string {
  const quest = kal7ArcQuest(questId);
  if (!quest) return localizeContentName('Tarek');
  return kal7PersonName(quest.mapId, quest.turnInNpcId) ?? translate('hudChrome.questTracker.kal7.noticeboard');
}

function kal7ReadyLabel(questId: string): string {
  return translate('hudChrome.questTracker.kal7.returnTo', { name: kal7ReturnToName(questId) });
}

export interface Kal7ObjectiveLabelInput {
  questId: string;
  kind: Kal7TrackerEntry['objective']['kind'];
  stageKind?: Kal7StageKind;
  /** In the quest's own list of stages. */
  stageIndex?: number;
  ready: boolean;
}

/** For whom the story goes on in another land: the sign on his map that leads there. */
export function kal7PassageText(questId: string, here: Point): string {
  const quest = kal7ArcQuest(questId);
  const goal = kal7ArcMaps.findIndex(({ mapId }) => mapId === quest?.mapId);
  const from = kal7ArcMapIndexAt(here);
  if (quest?.group !== 'main' || goal === from || isInstanceSpace(here.x)) return '';
  const { name } = kal7ArcMaps[from + Math.sign(goal - from)];
  return translate('hud.core.mapMarkerLabels.worldPassage', { name: localizeContentName(name) });
}

function reachGiverLabel(questId: string): string {
  if (isKal7LegacyQuest(questId)) return translate('hudChrome.questTracker.kal7.reachTarek');
  const quest = kal7ArcQuest(questId);
  const name = quest && kal7PersonName(quest.mapId, quest.giverNpcId);
  const travel = translate('hudChrome.kal7.campaign.objective.travel');
  return name ? `${travel}: ${name}` : travel;
}

export function kal7ObjectiveLabel({ questId, kind, stageKind, stageIndex, ready }: Kal7ObjectiveLabelInput): string {
  if (kind === 'inspect-clues') return translate('hudChrome.questTracker.kal7.inspectClues');
  if (kind === 'reach-giver') return reachGiverLabel(questId);
  if (kind === 'return-giver' && isKal7LegacyQuest(questId))
    return translate('hudChrome.questTracker.kal7.returnToTarek');
  if (kind === 'return-giver' || ready) return kal7ReadyLabel(questId);
  const text = kal7StageText(questId, stageIndex ?? -1);
  const key = stageKind && own(kal7ObjectiveKindLabels, stageKind);
  return text || translate(key ?? 'hudChrome.kal7.campaign.objective.complete');
}
