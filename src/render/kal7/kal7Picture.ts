// Joins what KAL7 shows to the picture and to the icons.
import { kal7VisualClasses } from '../../game/content/kal7/visuals';
import { modularVisualKey } from '../../game/content/models/visualKeys';
import { addWeaponModels } from '../../game/content/models/weaponModels';
import { npcLook } from '../../game/content/models/worn';
import { type Entity, isMechSkinnedPlayer } from '../../game/sim/world/entity';
import { addAbilityIconRecipes } from '../../icons/resolveIconRecipe';
import { kal7SkillIconRecipes } from '../../icons/tables/kal7SkillIconRecipes';
import { addVisualDefinitions, visualDefinitions } from '../characters/definitionTable';
import { type ProfilePicture, setProfilePicture } from '../profilePicture';
import { beginKal7Attack, beginKal7Cast } from './casts';
import { kal7CreatureBodies, kal7CreatureKey } from './creatures';
import { kal7HeroBodies } from './heroes';
import { kal7NodeTint } from './ore';
import { kal7PersonKey } from './people';
import { kal7PlayerAppearance } from './playerLook';
import { kal7PortalsOf } from './portals';
import { kal7SpellOf } from './spells';

const weaponFamilyOf = (name: string): string => {
  if (name.includes('crossbow')) return '2H_Crossbow';
  if (name.includes('greatsword')) return '2H_Sword';
  if (name.includes('spear')) return 'VAR_POLEARM';
  return name.includes('staff') ? 'VAR_STAFF' : 'VAR_WAND';
};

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

export function installKal7Picture(): void {
  const weapons = Object.values(kal7VisualClasses).flatMap(({ weaponItemIds }) => weaponItemIds);
  addWeaponModels(Object.fromEntries(weapons.map((name) => [name, weaponFamilyOf(name)])));
  addAbilityIconRecipes(kal7SkillIconRecipes);
  addVisualDefinitions({ ...kal7CreatureBodies, ...kal7HeroBodies() });
  setProfilePicture({
    bodyOf,
    spellOf: kal7SpellOf,
    featureOf: kal7PortalsOf,
    nodeTintOf: kal7NodeTint,
    beginCast: beginKal7Cast,
    beginAttack: beginKal7Attack,
  });
}
