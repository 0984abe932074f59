import type { KnownAbility } from '../../game/content/abilities/ability';
import { abilityDefs } from '../../game/content/abilities/abilityDefs';
import { buildAbilityAtRank } from '../../game/content/abilities/known';
import type { TalentMods } from '../../game/content/classes/talents';
import type { Entity } from '../../game/sim/world/entity';

/** Whose numbers a tooltip shows. The game's world is one. */
export interface Reader {
  readonly player: Entity;
  readonly known: readonly KnownAbility[];
  readonly talentMods: TalentMods;
}

/** The ability as the reader knows it, or as it would be if learnt today. */
export function previewResolvedAbility(id: string, { known, player, talentMods }: Reader): KnownAbility | null {
  const def = abilityDefs[id];
  return known.find((entry) => entry.def.id === id) ?? (def ? buildAbilityAtRank(def, player.level, talentMods) : null);
}

export function castFactorOf(caster: Entity): number {
  let factor = 1 / (1 + caster.spellHaste);
  for (const { kind, value } of caster.auras) {
    if (kind === 'buff_spellhaste') factor /= value;
    if (kind === 'cast_slow') factor *= value;
  }
  return factor;
}
