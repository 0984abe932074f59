import { AURA_KIND_PREFIX } from './derivedRecipes';
import { hasAuraIconRecipe } from './resolveIconRecipe';
import { mobEffectAuraIcons } from './tables/mobEffectAuraIcons';

/** What a skill of KAL7 leaves on a unit bears its number: `kal7_1401_stun`. */
const KAL7_EFFECT = /^kal7_(\d+)_/;

/** The id under which an aura's icon is asked for: its own, that of what caused it, or else its kind's. */
export function auraIconKey(id: string, kind: string): string {
  const shared = mobEffectAuraIcons.get(id);
  if (shared) return shared;
  const skill = KAL7_EFFECT.exec(id)?.[1];
  if (skill && hasAuraIconRecipe(`kal7_skill_${skill}`)) return `kal7_skill_${skill}`;
  // An ability's second effect is named after it: `hamstring_slow`.
  for (let stem = id.replace(/^powerup_/, ''); stem; stem = stem.slice(0, Math.max(0, stem.lastIndexOf('_')))) {
    if (hasAuraIconRecipe(stem)) return stem;
  }
  return AURA_KIND_PREFIX + kind;
}
