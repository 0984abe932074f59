// Texts of the content: the tokens they may hold, and their English wording.
import { abilityDefs } from './abilities/abilityDefs';
import { activeWorld } from './activeWorld';
import { classDefs } from './classes/classDefs';
import { deedTable } from './deeds/deedTable';
import { gameLetters } from './economy/gameLetters';
import { delveDefs } from './instances/delves/delveDefs';
import { dungeonDefs } from './instances/dungeonDefs';
import { itemDefs } from './items/itemDefs';
import { itemSetDefs } from './items/sets';
import { fillPlaceholders, type TextValues } from './shared/placeholders';
import { own } from './shared/records';
import type { EntityTextRef, KindWithId, TextOfRow } from './textKeys';
import { mobTemplates } from './zones/allMobs';
import { questDefs } from './zones/allQuests';

/** In the order of replacing; each token takes the first of its values that is given. */
const TOKENS: readonly (readonly [token: string, value: string, orElse?: string])[] = [
  ['$N', 'playerName', 'name'],
  ['$C', 'classNameLower', 'className'],
  ['$d', 'damage', 'd'],
  ['$o', 'overTime'],
  ['$b', 'buff'],
  ['$t', 'duration'],
  ['$h', 'healing'],
  ['$e', 'hostilePveDuration'],
  ['$p', 'hostilePvpDuration'],
  ['$g', 'groundDuration'],
  ['$s', 'selfCooldownRecovery'],
  ['$a', 'allyCooldownRecovery'],
];

/** Fills the `$` tokens, then the placeholders. */
export function fillTextTemplate(template: string, values?: TextValues): string {
  if (!values) return template;
  let text = template;
  for (const [token, name, orElse = name] of TOKENS) {
    const value = values[name] ?? values[orElse];
    // A function, so that "$&" in a value isn't read as a pattern.
    if (value != null) text = text.replaceAll(token, () => String(value));
  }
  return fillPlaceholders(text, values);
}

interface QuestTexts {
  readonly id: string;
  readonly name: string;
  readonly text: string;
  readonly objectives: readonly { readonly label: string }[];
}

/** Another game's quests, once the page plays it. */
const moreQuests = new Map<string, QuestTexts>();

export function addQuestTexts(quests: Iterable<QuestTexts>): void {
  for (const quest of quests) moreQuests.set(quest.id, quest);
}

export const questsWithTexts = (): QuestTexts[] => [...Object.values(questDefs), ...moreQuests.values()];

export const isOtherQuest = (id: string): boolean => moreQuests.has(id);

const zoneById = (id: string) => activeWorld().zones.find((zone) => zone.id === id);

const ENGLISH: Record<KindWithId, (ref: TextOfRow) => string | undefined> = {
  class: ({ id, field }) => {
    const name = own(classDefs, id)?.name;
    return field === 'name' ? name : name?.toLowerCase();
  },
  ability: ({ id, field }) => own(abilityDefs, id)?.[field === 'name' ? 'name' : 'description'],
  item: ({ id }) => own(itemDefs, id)?.name,
  itemSet: ({ id, field }) => {
    const set = own(itemSetDefs, id);
    return field === 'name' ? set?.name : set?.bonuses.find((bonus) => `bonus${bonus.pieces}` === field)?.text;
  },
  mob: ({ id, source }) => own(mobTemplates, id)?.name ?? source,
  npc: ({ id, field, source }) =>
    own(activeWorld().npcs, id)?.[field === 'title' || field === 'greeting' ? field : 'name'] ?? source,
  quest: ({ id, field }) =>
    own(questDefs, id)?.[field === 'completion' ? 'completionText' : field === 'text' ? 'text' : 'name'] ??
    moreQuests.get(id)?.[field === 'text' ? 'text' : 'name'],
  zone: ({ id, field }) => zoneById(id)?.[field === 'welcome' ? 'welcome' : 'name'],
  dungeon: ({ id, field }) => own(dungeonDefs, id)?.[field === 'enterText' || field === 'leaveText' ? field : 'name'],
  letter: ({ id, field }) => {
    const { senderName, subject, body } = own(gameLetters, id) ?? {};
    return field === 'sender' ? senderName : field === 'subject' ? subject : body;
  },
  deed: ({ id, field }) => own(deedTable, id)?.[field === 'description' ? 'description' : 'name'],
  delve: ({ id, field }) => own(delveDefs, id)?.[field === 'enterText' || field === 'leaveText' ? field : 'name'],
};

/** The English text; for something unknown, its id. */
export function entityTextFallback(ref: EntityTextRef): string {
  if (ref.kind === 'questObjective') {
    const { objectives } = own(questDefs, ref.questId) ?? moreQuests.get(ref.questId) ?? {};
    return objectives?.[ref.objectiveIndex]?.label ?? `${ref.questId}.${ref.objectiveIndex}`;
  }
  if (ref.kind === 'zonePoi') {
    return zoneById(ref.zoneId)?.pois[ref.poiIndex]?.label ?? `${ref.zoneId}.pois.${ref.poiIndex}`;
  }
  return ENGLISH[ref.kind](ref) ?? ref.id;
}
