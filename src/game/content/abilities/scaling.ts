import type { Span } from '../shared/constants';
import type { TalentScale } from './ability';
import { type AuraKind, auraTraits } from './auraKind';
import type { AbilityEffect, AbilityEffectKind, EffectOf } from './effect';
import type { DamagingKind, OtherKind } from './effectCategory';

/** Whether 1, not 0, is the value of this kind that changes nothing. */
export function isMultiplierAura(kind: AuraKind): boolean {
  return auraTraits[kind].factor === true;
}

export function scaleBuffValue(kind: AuraKind, value: number, factor: number): number {
  return isMultiplierAura(kind) ? 1 + (value - 1) * factor : value * factor;
}

const grown = (amount: number, factor: number, flat = 0) => Math.round(amount * factor + flat);
const grownSpan = <T extends Span>(span: T, factor: number, flat = 0): T => ({
  ...span,
  min: grown(span.min, factor, flat),
  max: grown(span.max, factor, flat),
});

/** Answers the fields that change, or nothing when this effect is exempt. */
type Scaler<K extends AbilityEffectKind> = (
  effect: EffectOf<K>,
  scale: TalentScale,
  flat: number,
) => Partial<EffectOf<K>> | null;

const damageSpan = <T extends Span>(effect: T, { damage }: TalentScale, flat: number) =>
  grownSpan(effect, damage, flat);
const healingSpan = <T extends Span>(effect: T, { healing }: TalentScale, flat: number) =>
  grownSpan(effect, healing, flat);
const weaponBonus = (effect: { bonus: number }, { damage }: TalentScale, flat: number) => ({
  bonus: grown(effect.bonus, damage, flat),
});
const damageFactor = (effect: { damageMult?: number }, { damage }: TalentScale) => ({
  damageMult: (effect.damageMult ?? 1) * damage,
});
const damageAmount = (effect: { damage: number }, { damage }: TalentScale, flat: number) => ({
  damage: grown(effect.damage, damage, flat),
});
const damagingBuff = (effect: { kind: AuraKind; value: number }, { damage }: TalentScale, flat: number) =>
  auraTraits[effect.kind].damage ? { value: grown(effect.value, damage, flat) } : null;

const scalers: { [K in OtherKind]?: Scaler<K> } & { [K in DamagingKind]: Scaler<K> | null } = {
  weaponDamage: weaponBonus,
  imbue: weaponBonus,
  weaponStrike: (effect, scale, flat) => ({
    ...weaponBonus(effect, scale, flat),
    weaponMult: (effect.weaponMult ?? 1) * scale.damage,
  }),
  directDamage: damageSpan,
  chainDamage: damageSpan,
  aoeDamage: damageSpan,
  groundAoE: (effect, scale, flat) => (effect.allyBuffPct ? null : damageSpan(effect, scale, flat)),
  aoeRoot: (effect, { damage }) => grownSpan(effect, damage),
  drainTick: (effect, { damage }) => grownSpan(effect, damage),
  repositionToAim: ({ landingAoe }, scale, flat) =>
    landingAoe ? { landingAoe: damageSpan(landingAoe, scale, flat) } : null,
  finisherDamage: ({ base, perCombo }, { damage }, flat) => ({
    base: grown(base, damage, flat),
    perCombo: grown(perCombo, damage),
  }),
  dot({ directPct, total, baseTotal = 0, perComboTotal }, scale, flat) {
    if (directPct !== undefined) return null;
    const factor = scale.damage * scale.dot;
    if (perComboTotal === undefined) return { total: grown(total, factor, flat) };
    return {
      total: grown(total, factor, flat),
      baseTotal: grown(baseTotal, factor, flat),
      perComboTotal: grown(perComboTotal, factor),
    };
  },
  heal: (effect, scale, flat) => (effect.casterMaxHpPct === undefined ? healingSpan(effect, scale, flat) : null),
  aoeHeal: healingSpan,
  chainHeal: healingSpan,
  hot: ({ total }, { healing, hot }, flat) => ({ total: grown(total, healing * hot, flat) }),
  absorb({ amount, casterMaxHpPct }, { healing, absorb }, flat) {
    const scaled = { amount: grown(amount, healing * absorb, flat) };
    if (casterMaxHpPct === undefined) return scaled;
    return { ...scaled, casterMaxHpPct: Math.round(casterMaxHpPct * healing * absorb * 1e4) / 1e4 };
  },
  paladinAegis: (effect, { healing }, flat) => ({
    tickMin: grown(effect.tickMin, healing, flat),
    tickMax: grown(effect.tickMax, healing, flat),
    finalMin: grown(effect.finalMin, healing),
    finalMax: grown(effect.finalMax, healing),
  }),
  druidOverbloom: ({ burst }, { healing }) => ({ burst: burst * healing }),
  massTemporalEcho: ({ heal }, scale, flat) => ({ heal: healingSpan(heal, scale, flat) }),
  consumeAura: ({ deal, heal }, scale, flat) => ({
    ...(deal && { deal: damageSpan(deal, scale, flat) }),
    // The flat bonus counts once for each ability.
    ...(heal && { heal: healingSpan(heal, scale, deal ? 0 : flat) }),
  }),
  afflictionSentence: (effect, scale, flat) => ({ ...damageFactor(effect, scale), flat: (effect.flat ?? 0) + flat }),
  afflictionViolence: damageAmount,
  afflictionLitany: damageAmount,
  lifeTap: ({ mana }, { damage }, flat) => ({ mana: grown(mana, damage, flat) }),
  hunterBloodhook: damageFactor,
  hunterShrapnel: (effect, { damage }) => ({
    primaryMin: grown(effect.primaryMin, damage),
    primaryMax: grown(effect.primaryMax, damage),
    splashMin: grown(effect.splashMin, damage),
    splashMax: grown(effect.splashMax, damage),
    spreadTotal: grown(effect.spreadTotal, damage),
  }),
  selfBuff: damagingBuff,
  buffTarget: damagingBuff,
  // Talents don't strengthen the row, but at most the blow.
  consumeDot: null,
  empoweredCone: null,
  frozenOrb: null,
  valkyrsCalling: null,
  veilboundMarch: null,
  destructionConflagrate: null,
  packCommand: null,
  unleashBeast: null,
  hunterStampede: null,
  reapingCommand: null,
};

/** The effect with its amounts strengthened; kinds without amounts come back as they are. */
export function scaleAbilityEffect<K extends AbilityEffectKind>(
  effect: EffectOf<K>,
  scale: TalentScale,
  flat = 0,
): EffectOf<K> {
  const changes = (scalers[effect.type as K] as Scaler<K> | undefined)?.(effect, scale, flat);
  return changes ? { ...effect, ...changes } : effect;
}

export function lengthenEffect(effect: AbilityEffect, seconds: number): AbilityEffect {
  const lasts =
    effect.type === 'selfBuff' || effect.type === 'buffTarget' || effect.type === 'absorb' || effect.type === 'hot';
  return lasts ? { ...effect, duration: Math.max(0, effect.duration + seconds) } : effect;
}

export function strengthenBuff(effect: AbilityEffect, factor: number): AbilityEffect {
  if (effect.type === 'selfBuff' || effect.type === 'buffTarget') {
    return { ...effect, value: scaleBuffValue(effect.kind, effect.value, factor) };
  }
  if (effect.type === 'finisherHaste') return { ...effect, mult: 1 + (effect.mult - 1) * factor };
  if (effect.type === 'imbue') return { ...effect, bonus: grown(effect.bonus, factor) };
  return effect;
}
