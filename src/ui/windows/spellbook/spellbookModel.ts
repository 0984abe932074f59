import type { AbilityDef, KnownAbility } from '../../../game/content/abilities/ability';
import { abilityDefs } from '../../../game/content/abilities/abilityDefs';
import { specAllowsAbility } from '../../../game/content/abilities/known';
import { isTaught } from '../../../game/content/abilities/taught';
import { classDefs } from '../../../game/content/classes/classDefs';
import type { PlayerClass } from '../../../game/content/shared/constants';

export interface SpellbookRow {
  def: AbilityDef;
  /** Null while it is still to come. */
  known: KnownAbility | null;
}

/** The class's abilities in their order, learnt or still to come for this specialisation; then what talents grant. */
export function spellbookModel(
  cls: PlayerClass,
  known: readonly KnownAbility[],
  spec: string | null,
  level: number,
): SpellbookRow[] {
  const knownById = new Map(known.map((entry) => [entry.def.id, entry]));
  return [...new Set([...classDefs[cls].abilities, ...knownById.keys()])].flatMap((id) => {
    const def = abilityDefs[id];
    if (!def || !isTaught(def)) return [];
    const entry = knownById.get(id) ?? null;
    return entry || specAllowsAbility(def, spec, level) ? { def, known: entry } : [];
  });
}

/** Changes exactly when a row would read differently. */
export function knownSignature(known: readonly KnownAbility[]): string {
  return known
    .map(({ def, rank, cost, castTime, cooldown, bonusCharges }) => [
      def.id,
      rank,
      cost,
      castTime,
      cooldown,
      bonusCharges,
    ])
    .join();
}
