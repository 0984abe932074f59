import type { AbilityEffectKind } from '../../../content/abilities/effect';
import { grantHunterFocus } from '../../classes/kits/hunter';
import { rageGenMultiplier } from '../../combat/chances';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { EffectTable } from '../cast';
import { shortenCooldown } from '../cooldowns';
import { gainMana, gainResource } from '../cost';

/** Health as a price: no shield takes it, it draws no threat, and it never kills. */
export function payHealth(ctx: WorldContext, unit: Entity, price: number, ability: string): void {
  const amount = Math.min(Math.round(price), unit.hp - 1);
  if (amount <= 0) return;
  unit.hp -= amount;
  ctx.emit({
    type: 'damage',
    sourceId: unit.id,
    targetId: unit.id,
    amount,
    crit: false,
    school: 'shadow',
    ability,
    kind: 'hit',
  });
}

export const resourceEffects = {
  gainResource(ctx, cast, { amount }) {
    const { caster } = cast;
    if (caster.resourceType === 'focus') grantHunterFocus(ctx, caster, amount, cast.id);
    else if (caster.resourceType !== 'rage') gainResource(caster, amount);
    else gainResource(caster, amount * rageGenMultiplier(caster) * (1 + cast.mods.global.abilityRagePct));
  },

  lifeTap(ctx, { caster, known }, { hp, mana }) {
    payHealth(ctx, caster, hp, known.def.name);
    gainMana(caster, mana);
  },

  selfDamagePctCurrent(ctx, { caster, known }, { pct }) {
    payHealth(ctx, caster, caster.hp * pct, known.def.name);
  },

  selfDamagePctMax(ctx, { caster, known }, { pct }) {
    payHealth(ctx, caster, caster.maxHp * pct, known.def.name);
  },

  clearCooldowns(_ctx, { caster }, { abilities }) {
    for (const id of abilities) shortenCooldown(caster, id);
  },
} satisfies Partial<EffectTable<AbilityEffectKind>>;
