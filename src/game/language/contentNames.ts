import { abilityList } from '../content/abilities/abilityDefs';
import { travelPortalsOf } from '../content/activeWorld';
import { builtinWorld } from '../content/builtinWorld';
import { classDefs } from '../content/classes/classDefs';
import { delveDefs } from '../content/instances/delves/delveDefs';
import { dungeonDefs } from '../content/instances/dungeonDefs';
import { riftThemes } from '../content/instances/rifts/riftThemes';
import { itemDefs } from '../content/items/itemDefs';
import type { EntityTextRef } from '../content/textKeys';
import { questsWithTexts } from '../content/texts';
import { mobTemplates } from '../content/zones/allMobs';
import { questDefs } from '../content/zones/allQuests';
import { contentText } from './contentText';
import { contentTranslation } from './contentTranslation';
import { getLanguage, templateIn, translate, translateOptional } from './translate';

// The world speaks English, names included. These find the thing behind a name and answer in the player's language;
// a name that nothing bears comes back as it is.

let refsByName: Map<string, EntityTextRef> | undefined;

/** Where two things share a name, the later wins. */
function indexNames(): Map<string, EntityTextRef> {
  const quests = questsWithTexts();
  const tables = {
    class: Object.entries(classDefs).map(([id, { name }]) => ({ id, name })),
    quest: quests,
    dungeon: Object.values(dungeonDefs),
    delve: Object.values(delveDefs),
    zone: builtinWorld.zones,
    mob: Object.values(mobTemplates),
    npc: Object.values(builtinWorld.npcs),
    item: Object.values(itemDefs),
    ability: abilityList,
  };
  const refs = new Map<string, EntityTextRef>(
    quests.flatMap(({ id: questId, objectives }) =>
      objectives.map(({ label }, objectiveIndex) => [label, { kind: 'questObjective', questId, objectiveIndex }]),
    ),
  );
  for (const { id: zoneId, pois } of builtinWorld.zones)
    for (const [poiIndex, { label }] of pois.entries()) refs.set(label, { kind: 'zonePoi', zoneId, poiIndex });
  for (const kind of Object.keys(tables) as (keyof typeof tables)[]) {
    for (const { id, name } of tables[kind]) refs.set(name, { kind, id, field: kind === 'quest' ? 'title' : 'name' });
  }
  return refs;
}

/** People and lands of another game, which come with it. */
const otherNames = new Map<string, EntityTextRef>();

export function addNames(names: Iterable<readonly [name: string, ref: EntityTextRef]>): void {
  for (const [name, ref] of names) otherNames.set(name, ref);
}

function localizeOtherName(name: string): string | undefined {
  const ref = otherNames.get(name);
  return ref && contentTranslation(ref);
}

export function localizeContentName(name: string): string {
  if (getLanguage() === 'en') return localizeCreature(name);
  refsByName ??= indexNames();
  const ref = refsByName.get(name);
  return ref
    ? contentText(ref)
    : (localizeOtherName(name) ??
        localizeRiftFloorName(name) ??
        localizeRiftName(name) ??
        localizeThing(name) ??
        localizeCreature(name));
}

let unitsByName: Map<string, EntityTextRef> | undefined;

/** Of who may be a player or his pet, and bear the name of an ability or a town. */
export function localizeUnitName(name: string): string {
  if (getLanguage() === 'en') return localizeCreature(name);
  unitsByName ??= new Map<string, EntityTextRef>([
    ...Object.values(mobTemplates).map((mob) => [mob.name, { kind: 'mob', id: mob.id, field: 'name' }] as const),
    ...Object.values(builtinWorld.npcs).map((npc) => [npc.name, { kind: 'npc', id: npc.id, field: 'name' }] as const),
  ]);
  const ref = unitsByName.get(name);
  return ref ? contentText(ref) : (localizeOtherName(name) ?? localizeCreature(name));
}

/** What one clicks, and places that no table of the content holds. */
const localizeThing = (name: string): string | undefined => templateIn(getLanguage(), `entities.things.${name}`);

/** Another game's are in no table of the content, and in English too it may call them by other names than its rules do. */
const localizeCreature = (name: string): string => contentText({ kind: 'mob', id: '', field: 'name', source: name });

/** Some quests are called like a creature or a dungeon, and not alike in every language. Undefined for any other name. */
export function localizeQuestTitle(name: string): string | undefined {
  const quest = Object.values(questDefs).find((def) => def.name === name);
  return quest && contentText({ kind: 'quest', id: quest.id, field: 'title' });
}

const RIFT_FLOOR = /^(.+) (Reaches|Sanctum): Depth (\d+)$/;
/** Of a floor whose rift has a story: the last one bears the rift's own name. */
const TOLD_RIFT_FLOOR = /^.+: (.+) Depth (\d+)$/;
const RIFT_PLACES = { Reaches: 'hudChrome.riftMap.reaches', Sanctum: 'hudChrome.riftMap.sanctum' } as const;

/** A floor is called by its theme, its kind and its depth. */
function localizeRiftFloorName(name: string): string | undefined {
  const [, toldTheme, toldDepth] = TOLD_RIFT_FLOOR.exec(name) ?? [];
  const [, themeName = toldTheme, place = 'Reaches', depth = toldDepth] = RIFT_FLOOR.exec(name) ?? [];
  const theme = localizeRiftTheme(themeName);
  return theme && translate(RIFT_PLACES[place as keyof typeof RIFT_PLACES], { theme, depth });
}

/** As it stands behind the kind of a floor: in some languages "of the frost". Undefined for any other word. */
export function localizeRiftTheme(name: string): string | undefined {
  const themeId = riftThemes.find((theme) => theme.name === name)?.id;
  return themeId && translate(`hudChrome.riftMap.theme.${themeId}`);
}

const RIFT_NAME = /^The (\S+) (\S+)$/;

/** A rift is called by a word of its first floor's theme and one for the gap itself; the written one has a name. */
function localizeRiftName(name: string): string | undefined {
  // The words that it is made of stand in the same table, and mean something else by themselves.
  if (!name.startsWith('The ')) return undefined;
  const whole = translateOptional(`entities.rifts.${name}`);
  if (whole !== null) return whole;
  const [noun, place] = (RIFT_NAME.exec(name) ?? [])
    .slice(1)
    .map((word) => translateOptional(`entities.rifts.${word}`));
  return noun && place ? translate('hudChrome.riftMap.name', { noun, place }) : undefined;
}

/** What is said of going into or out of a dungeon or delve, or through a portal between zones; undefined for any other text. */
export function localizePassageText(text: string): string | undefined {
  for (const field of ['enterText', 'leaveText'] as const) {
    const dungeon = Object.values(dungeonDefs).find((def) => def[field] === text);
    if (dungeon) return contentText({ kind: 'dungeon', id: dungeon.id, field });
    const delve = Object.values(delveDefs).find((def) => def[field] === text);
    if (delve) return contentText({ kind: 'delve', id: delve.id, field });
    const portal = travelPortalsOf(builtinWorld).find((def) => def[field] === text);
    if (portal) return translateOptional(`entities.portals.${portal.id}.${field}`) ?? text;
  }
  return undefined;
}

/** Talents, specialisations and masteries are translated by name; one named after its ability takes that translation. */
export function localizeTalentName(name: string): string {
  return translateOptional(`entities.talentNames.${name}`) ?? localizeContentName(name);
}
