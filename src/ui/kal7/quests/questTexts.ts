// What quests and their steps are called, wherever KAL7's HUD speaks of them.
import '../../../game/language/en/kal7/quests';
import { kal7LocalNpc } from '../../../game/content/kal7/arc/arcNpcs';
import { type Kal7StageFamily, type Kal7StageKind, kal7StageFamilies } from '../../../game/content/kal7/arc/arcQuest';
import { kal7ArcQuest, kal7ArcQuests } from '../../../game/content/kal7/arc/arcQuests';
import { kal7LegacyQuest } from '../../../game/content/kal7/arc/legacyQuest';
import { kal7ArcPerson } from '../../../game/content/kal7/arc/people';
import { own } from '../../../game/content/shared/records';
import { addQuestTexts } from '../../../game/content/texts';
import { contentText } from '../../../game/language/contentText';
import { type TextKey, translate } from '../../../game/language/translate';
import type { Kal7TrackerEntry } from '../../../game/sim/kal7/campaign/tracker';

addQuestTexts([
  ...kal7ArcQuests.map(({ questId: id, title: name, purpose: text }) => ({ id, name, text })),
  { id: kal7LegacyQuest.id, name: kal7LegacyQuest.name, text: kal7LegacyQuest.words.accept },
]);

export const kal7ObjectiveKindLabels: Readonly<Record<Kal7StageKind, TextKey>> = Object.fromEntries(
  (Object.keys(kal7StageFamilies) as Kal7StageFamily[]).flatMap((family) =>
    kal7StageFamilies[family].map((kind) => [kind, `hudChrome.kal7.campaign.objective.${family}`]),
  ),
) as Record<Kal7StageKind, TextKey>;

export const isKal7LegacyQuest = (questId: string): boolean => questId === kal7LegacyQuest.id;

export const kal7QuestTitle = (questId: string): string => contentText({ kind: 'quest', id: questId, field: 'title' });

export function kal7QuestNarrative(questId: string): string {
  return kal7ArcQuest(questId)?.purpose ?? (isKal7LegacyQuest(questId) ? kal7LegacyQuest.words.accept : '');
}

/** An arc's person goes by another name on some maps. */
export function kal7PersonName(mapId: string, npcId: string): string | undefined {
  return kal7LocalNpc(mapId, npcId)?.name ?? kal7ArcPerson(npcId)?.name;
}

export function kal7ReturnToName(questId: string): string {
  const quest = kal7ArcQuest(questId);
  if (!quest) return 'Tarek';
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
  const text = kal7ArcQuest(questId)?.stages[stageIndex ?? -1]?.text;
  const key = stageKind && own(kal7ObjectiveKindLabels, stageKind);
  return text || translate(key ?? 'hudChrome.kal7.campaign.objective.complete');
}
