import { abilityList } from '../content/abilities/abilityDefs';
import { travelPortalsOf } from '../content/activeWorld';
import { builtinWorld } from '../content/builtinWorld';
import { classDefs } from '../content/classes/classDefs';
import { delveDefs } from '../content/instances/delves/delveDefs';
import { dungeonDefs } from '../content/instances/dungeonDefs';
import { riftThemes } from '../content/instances/rifts/riftThemes';
import { itemDefs } from '../content/items/itemDefs';
import type { EntityTextRef } from '../content/textKeys';
import { mobTemplates } from '../content/zones/allMobs';
import { questDefs } from '../content/zones/allQuests';
import { contentText } from './contentText';
import { getLanguage, translate, translateOptional } from './translate';

// The world speaks English, names included. These find the thing behind a name and answer in the player's language;
// a name that nothing bears comes back as it is.

let refsByName: Map<string, EntityTextRef> | undefined;

/** Where two things share a name, the later wins. */
function indexNames(): Map<string, EntityTextRef> {
  const tables = {
    class: Object.entries(classDefs).map(([id, { name }]) => ({ id, name })),
    quest: Object.values(questDefs),
    dungeon: Object.values(dungeonDefs),
    delve: Object.values(delveDefs),
    zone: builtinWorld.zones,
    mob: Object.values(mobTemplates),
    npc: Object.values(builtinWorld.npcs),
    item: Object.values(itemDefs),
    ability: abilityList,
  };
  const refs = new Map<string, EntityTextRef>();
  for (const kind of Object.keys(tables) as (keyof typeof tables)[]) {
    for (const { id, name } of tables[kind]) refs.set(name, { kind, id, field: kind === 'quest' ? 'title' : 'name' });
  }
  return refs;
}

export function localizeContentName(name: string): string {
  if (getLanguage() === 'en') return name;
  refsByName ??= indexNames();
  const ref = refsByName.get(name);
  return ref ? contentText(ref) : (localizeRiftFloorName(name) ?? localizeRiftName(name) ?? name);
}

const RIFT_FLOOR = /^(.+) (Reaches|Sanctum): Depth (\d+)$/;
const RIFT_PLACES = { Reaches: 'hudChrome.riftMap.reaches', Sanctum: 'hudChrome.riftMap.sanctum' } as const;

/** A floor is called by its theme, its kind and its depth. */
function localizeRiftFloorName(name: string): string | undefined {
  const [, themeName, place, depth] = RIFT_FLOOR.exec(name) ?? [];
  const themeId = riftThemes.find((theme) => theme.name === themeName)?.id;
  if (!themeId) return undefined;
  const theme = translate(`hudChrome.riftMap.theme.${themeId}`);
  return translate(RIFT_PLACES[place as keyof typeof RIFT_PLACES], { theme, depth });
}

const RIFT_NAME = /^The (\S+) (\S+)$/;

/** A rift is called by a word of its first floor's theme and one for the gap itself; the written one has a name. */
function localizeRiftName(name: string): string | undefined {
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
