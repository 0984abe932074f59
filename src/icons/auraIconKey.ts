import { AURA_KIND_PREFIX } from './derivedRecipes';
import { hasAuraIconRecipe } from './resolveIconRecipe';
import { mobEffectAuraIcons } from './tables/mobEffectAuraIcons';

/** The id under which an aura's icon is asked for: its own, that of what caused it, or else its kind's. */
export function auraIconKey(id: string, kind: string): string {
  const shared = mobEffectAuraIcons.get(id);
  if (shared) return shared;
  // An ability's second effect is named after it: `hamstring_slow`.
  for (let stem = id.replace(/^powerup_/, ''); stem; stem = stem.slice(0, Math.max(0, stem.lastIndexOf('_')))) {
    if (hasAuraIconRecipe(stem)) return stem;
  }
  return AURA_KIND_PREFIX + kind;
}
