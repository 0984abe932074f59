// Gives bars, icons and texts KAL7's skills beside the classic abilities. Only a page may import it, which plays one game
// at a time: a realm serves both.
import { addAbilityDefs } from '../../abilities/abilityDefs';
import { kal7SkillAbilityCatalog } from './skillAbilities';

// The classic class of a row says what is paid with: here that is always mana.
addAbilityDefs(kal7SkillAbilityCatalog.map((def) => ({ ...def, class: 'mage' })));
