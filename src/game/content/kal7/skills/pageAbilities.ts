// Gives bars, icons and texts KAL7's skills beside the classic abilities. Only a page may import it, which plays one game
// at a time: a realm serves both.
import { addAbilityAliases, addAbilityDefs } from '../../abilities/abilityDefs';
import { kal7Classes } from '../classes';
import { kal7SkillAbilityCatalog, kal7SkillAbilityId, kal7UltimateAbilityId } from './skillAbilities';
import { kal7ClassSkills } from './skills';

// The classic class of a row says what is paid with: here that is always mana.
addAbilityDefs(kal7SkillAbilityCatalog.map((def) => ({ ...def, class: 'mage' })));
addAbilityAliases(
  kal7Classes.flatMap(({ classId, ultimateDisplayName }) => [
    ...kal7ClassSkills(classId).map(({ displayName, skillId }) => [displayName, kal7SkillAbilityId(skillId)] as const),
    [ultimateDisplayName, kal7UltimateAbilityId(classId)] as const,
  ]),
);
