// What things of the game are called in the reader's language: as the game itself calls them there.
import type { Kal7ArcMap } from '../game/content/kal7/arc/arcMaps';
import { kal7NpcTemplateId } from '../game/content/kal7/arc/arcNpcs';
import type { Kal7ArcQuestDef } from '../game/content/kal7/arc/arcQuest';
import type { Kal7ArcPerson } from '../game/content/kal7/arc/people';
import type { Kal7ClassDef } from '../game/content/kal7/classes';
import { kal7CreatureKey } from '../game/content/kal7/creatureKeys';
import { kal7SkillNames } from '../game/content/kal7/skills/names';
import type { Kal7SkillDef } from '../game/content/kal7/skills/skill';
import { kal7SkillAbilityId } from '../game/content/kal7/skills/skillAbilities';
import type { KindWithId } from '../game/content/textKeys';
import type { MobTemplate } from '../game/content/zones/mob';
import { contentTranslation } from '../game/language/contentTranslation';
import '../game/language/en/kal7/creatures';
import { translateOptional } from '../game/language/translate';
import { kal7MetalNameKeys } from './facts';

const nameOf = (kind: KindWithId, id: string, english: string, field = 'name'): string =>
  contentTranslation({ kind, id, field }) ?? english;

export const className = ({ key, name }: Kal7ClassDef): string => translateOptional(`classes.${key}`) ?? name;
export const regionName = ({ mapId, name }: Kal7ArcMap): string => nameOf('zone', `kal7_${mapId}`, name);
export const creatureName = ({ name }: MobTemplate): string => translateOptional(kal7CreatureKey(name)) ?? name;
export const dungeonName = ({ id, name }: { id: string; name: string }): string => nameOf('dungeon', id, name);
export const materialName = (key: string): string => translateOptional(kal7MetalNameKeys[key] ?? '') ?? key;

export const skillName = ({ skillId, displayName }: Kal7SkillDef): string =>
  nameOf('ability', kal7SkillAbilityId(skillId), kal7SkillNames[skillId] ?? displayName);

export const questTitle = ({ questId, title }: Kal7ArcQuestDef): string => nameOf('quest', questId, title, 'title');
export const questPurpose = ({ questId, purpose }: Kal7ArcQuestDef): string =>
  nameOf('quest', questId, purpose, 'text');

export const personId = ({ mapId, npcId }: Kal7ArcPerson): string => kal7NpcTemplateId(mapId, npcId);
export const personName = (person: Kal7ArcPerson): string => nameOf('npc', personId(person), person.name);
