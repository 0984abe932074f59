// How a text of the content is named, and its key in a language's table. No content is loaded for it.

export type KindWithId =
  'class' | 'ability' | 'item' | 'itemSet' | 'mob' | 'npc' | 'quest' | 'zone' | 'dungeon' | 'delve' | 'letter' | 'deed';
export interface TextOfRow {
  kind: KindWithId;
  id: string;
  /** Of an item set also `bonus2`, `bonus3` …, by the number of pieces. */
  field: string;
  /** The English text of a mob or person that no table holds. */
  source?: string;
}
export type EntityTextRef =
  | TextOfRow
  | { kind: 'questObjective'; questId: string; objectiveIndex: number; field?: string }
  | { kind: 'zonePoi'; zoneId: string; poiIndex: number; field?: string };

export const keyTables: Record<KindWithId, string> = {
  class: 'classes',
  ability: 'abilities',
  item: 'items',
  itemSet: 'itemSets',
  mob: 'mobs',
  npc: 'npcs',
  quest: 'quests',
  zone: 'zones',
  dungeon: 'dungeons',
  delve: 'delves',
  letter: 'letters',
  deed: 'deeds',
};

/** A shout, or what is told of a blow, is known by its English words. */
export const wordsId = (words: string): string =>
  words
    .toLowerCase()
    .replace(/'/g, '')
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_|_$/g, '');

const keyPart = (id: string) => id.replace(/[^\w-]/g, '_');

export function entityTextKey(ref: EntityTextRef): string {
  if (ref.kind === 'questObjective') {
    return `entities.quests.${keyPart(ref.questId)}.objectives.${ref.objectiveIndex}.label`;
  }
  if (ref.kind === 'zonePoi') return `entities.zones.${keyPart(ref.zoneId)}.pois.${ref.poiIndex}.label`;
  const field = ref.kind === 'item' || ref.kind === 'mob' ? 'name' : ref.field;
  return `entities.${keyTables[ref.kind]}.${keyPart(ref.id)}.${field}`;
}
