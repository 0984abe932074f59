// Joins what KAL7 shows to the picture and to the icons.

import { kal7MobTemplate } from '../../game/content/kal7/mobTemplates';
import { kal7PlayerAppearance } from '../../game/content/kal7/playerLook';
import { kal7VisualClasses } from '../../game/content/kal7/visuals';
import { addKal7WeaponModels } from '../../game/content/kal7/weaponModels';
import { modularVisualKey } from '../../game/content/models/visualKeys';
import { npcLook } from '../../game/content/models/worn';
import { addMobTemplates } from '../../game/sim/mobs/templates';
import { type Entity, isMechSkinnedPlayer } from '../../game/sim/world/entity';
import { addAbilityIconRecipes } from '../../icons/resolveIconRecipe';
import { kal7SkillIconRecipes } from '../../icons/tables/kal7SkillIconRecipes';
import { addVisualDefinitions, visualDefinitions } from '../characters/definitionTable';
import { type ProfilePicture, setProfilePicture } from '../profilePicture';
import { fellKal7, landKal7Blow } from './blows';
import { beginKal7Attack, beginKal7Cast } from './casts';
import { kal7CreatureBodies, kal7CreatureKey } from './creatures';
import { kal7HeroBodies } from './heroes';
import { kal7MountBodies } from './mounts';
import { kal7ObjectLabel } from './objectLabels';
import { kal7NodeTint } from './ore';
import { kal7PersonKey } from './people';
import { kal7PortalsOf, noteKal7Ways } from './portals';
import { kal7SpellOf, kal7SpiritModels } from './spells';

function bodyOf(entity: Entity): ReturnType<ProfilePicture['bodyOf']> {
  const { kind, templateId, name } = entity;
  if (kind === 'player') {
    const look = isMechSkinnedPlayer(entity) ? null : kal7PlayerAppearance(entity);
    return look
      ? { key: modularVisualKey(kal7VisualClasses[Number(entity.kal7VisualClassId)].visualClass), look }
      : undefined;
  }
  const key = kind === 'mob' ? kal7CreatureKey(templateId, name) : kal7PersonKey(templateId, name);
  return key ? { key, look: visualDefinitions[key]?.modular ? npcLook(templateId) : null } : undefined;
}

export const kal7Picture: ProfilePicture = {
  bodyOf,
  spellOf: kal7SpellOf,
  spiritModels: kal7SpiritModels,
  featureOf: kal7PortalsOf,
  glance: noteKal7Ways,
  labelOf: kal7ObjectLabel,
  nodeTintOf: kal7NodeTint,
  beginCast: beginKal7Cast,
  beginAttack: beginKal7Attack,
  landBlow: landKal7Blow,
  fell: fellKal7,
};

export function installKal7Picture(): void {
  // On a realm its rules, which know them too, stay away from the page.
  addMobTemplates(kal7MobTemplate);
  addKal7WeaponModels();
  addAbilityIconRecipes(kal7SkillIconRecipes);
  addVisualDefinitions({ ...kal7CreatureBodies, ...kal7HeroBodies(), ...kal7MountBodies() });
  setProfilePicture(kal7Picture);
}
