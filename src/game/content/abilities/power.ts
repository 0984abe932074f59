import { clamp, MAX_LEVEL } from '../shared/formulas';
import type { AbilityDef, KnownAbility } from './ability';
import { type AbilityEffect, type AbilityEffectKind, type EffectOf, findEffect } from './effect';
import type { DamagingKind, OtherKind } from './effectCategory';

// What the caster's power adds to an ability. Rules and tooltips both ask here, so they can't disagree.

/** Any unit will do. */
export interface CasterPowers {
  spellPower: number;
  rangedPower: number;
  attackPower: number;
  level?: number;
}

export const combatPowerScaling = {
  /** A cast this long takes the whole power; shorter ones their share. */
  fullCastSeconds: 3.5,
  /** Instants count as this long. */
  shortestCastSeconds: 1.5,
  areaShare: 0.333,
  /** This share of attack or ranged power counts, so that it weighs like spell power. */
  physicalShare: 0.25,
  /** This share of the power counts for each `periodicSeconds` that an effect over time runs. */
  periodicShare: 0.15,
  periodicSeconds: 3,
  attackPowerPerFinisherPoint: 14,
  /** A hunter's beast has this share of his ranged power as attack power. */
  beastShare: 0.25,
  /** A commanded strike adds this share of the beast's attack power: as much as a swing of half a second. */
  beastStrikeShare: 0.5 / 14,
} as const;

/** A Sentence can be spoken from `least` Condemnation, and is greatest at `most` and with all `threads`. */
export const SENTENCE = {
  least: 20,
  most: 100,
  threads: 3,
  base: 60,
  perCondemnation: 3,
  leastLevelShare: 0.25,
} as const;

/** Before Fate Threads, the warlock's states and the flat bonus of talents. */
export function sentenceDamage(
  effect: EffectOf<'afflictionSentence'>,
  condemnation: number,
  level = MAX_LEVEL,
): number {
  const levelShare = clamp(level / MAX_LEVEL, SENTENCE.leastLevelShare, 1);
  return (SENTENCE.base + SENTENCE.perCondemnation * condemnation) * levelShare * (effect.damageMult ?? 1);
}

function scalingPower(def: AbilityDef, powers: CasterPowers): number {
  if (def.scalesWith === 'ranged') return powers.rangedPower * combatPowerScaling.physicalShare;
  return def.school === 'physical' ? powers.attackPower * combatPowerScaling.physicalShare : powers.spellPower;
}

/** The part of his power that a spell of that length adds to its blow. */
export function castShare(castTime: number): number {
  const { shortestCastSeconds, fullCastSeconds } = combatPowerScaling;
  return Math.min(Math.max(castTime, shortestCastSeconds), fullCastSeconds) / fullCastSeconds;
}

export function directBonus(power: number, castTime: number, area = false, coefficient = castShare(castTime)): number {
  return Math.round(power * coefficient * (area ? combatPowerScaling.areaShare : 1));
}

function channelBonus(power: number, channel: { duration: number; ticks: number }, area = false): number {
  return directBonus(power, 0, area, channel.duration / combatPowerScaling.fullCastSeconds / channel.ticks);
}

function tickBonus(power: number, interval: number): number {
  return Math.round((power * combatPowerScaling.periodicShare * interval) / combatPowerScaling.periodicSeconds);
}

export function tickCount({ duration, interval }: { duration: number; interval: number }): number {
  return interval > 0 ? Math.max(1, duration / interval) : 1;
}

/** What all ticks come to before the power bonus: each tick is a whole number, so not always the row's `total`. */
export function periodicTotal(effect: EffectOf<'dot' | 'hot'>): number {
  const ticks = tickCount(effect);
  return Math.max(1, Math.round(effect.total / ticks)) * ticks;
}

const damagePower = (known: KnownAbility, powers: CasterPowers) =>
  scalingPower(known.def, powers) * (known.talentScale?.damage ?? 1);
const healingPower = (known: KnownAbility, powers: CasterPowers) =>
  powers.spellPower * (known.talentScale?.healing ?? 1);

/** The bonus of one tick. An ability that also hits or heals at once has had its bonus there. */
export function abilityTickBonus(known: KnownAbility, effect: EffectOf<'dot' | 'hot'>, powers: CasterPowers): number {
  if (effect.type === 'hot') {
    if (findEffect(known.effects, 'heal')) return 0;
    return tickBonus(healingPower(known, powers) * (known.talentScale?.hot ?? 1), effect.interval);
  }
  if (findEffect(known.effects, 'directDamage', 'aoeDamage', 'aoeRoot')) return 0;
  return tickBonus(damagePower(known, powers) * (known.talentScale?.dot ?? 1), effect.interval);
}

function hitBonus(known: KnownAbility, powers: CasterPowers, area: boolean, coefficient?: number): number {
  const power = damagePower(known, powers);
  const { channel } = known.def;
  return channel ? channelBonus(power, channel, area) : directBonus(power, known.castTime, area, coefficient);
}

type Bonus<K extends AbilityEffectKind> = (known: KnownAbility, effect: EffectOf<K>, powers: CasterPowers) => number;

const areaHit = (known: KnownAbility, effect: { max: number }, powers: CasterPowers) =>
  effect.max > 0 ? hitBonus(known, powers, true) : 0;
const healBonus = (known: KnownAbility, _: unknown, powers: CasterPowers) =>
  directBonus(healingPower(known, powers), known.castTime);
const beastStrike = (_: KnownAbility, __: unknown, { rangedPower }: CasterPowers) =>
  Math.round(rangedPower * combatPowerScaling.beastShare * combatPowerScaling.beastStrikeShare);
const allTicks: Bonus<'dot' | 'hot'> = (known, effect, powers) =>
  abilityTickBonus(known, effect, powers) * tickCount(effect);

const bonuses: { [K in OtherKind]?: Bonus<K> } & { [K in DamagingKind]: Bonus<K> | null } = {
  directDamage: (known, effect, powers) => hitBonus(known, powers, false, effect.spellPowerCoeff),
  drainTick: (known, _, powers) => hitBonus(known, powers, false),
  aoeDamage: areaHit,
  aoeRoot: areaHit,
  chainDamage: areaHit,
  groundAoE: areaHit,
  finisherDamage({ def, talentScale }, _, { attackPower }) {
    if (def.school !== 'physical') return 0;
    return Math.round((attackPower * (talentScale?.damage ?? 1)) / combatPowerScaling.attackPowerPerFinisherPoint);
  },
  heal: (known, effect, powers) => (effect.casterMaxHpPct === undefined ? healBonus(known, effect, powers) : 0),
  aoeHeal: healBonus,
  chainHeal: healBonus,
  consumeAura(known, effect, powers) {
    if (effect.deal) return hitBonus(known, powers, false);
    return effect.heal ? healBonus(known, effect, powers) : 0;
  },
  absorb: (known, effect, powers) =>
    Math.round(healingPower(known, powers) * (known.talentScale?.absorb ?? 1) * (effect.spellPowerCoeff ?? 0)),
  dot: allTicks,
  hot: allTicks,
  hunterBloodhook: (_, effect, { rangedPower }) =>
    Math.round(rangedPower * effect.rangedPowerCoeff * (effect.damageMult ?? 1)),
  frozenOrb: (_, __, { spellPower }) => directBonus(spellPower, 0, true),
  /** The bonus of the heal at its end. */
  paladinAegis: (_, __, { spellPower }) => directBonus(spellPower, 0),
  packCommand: beastStrike,
  unleashBeast: beastStrike,
  hunterShrapnel: (known, _, powers) => hitBonus(known, powers, false),
  hunterStampede: (_, effect, { rangedPower }) => Math.round(rangedPower * effect.rangedPowerCoeff),
  // The weapon or the rule itself brings the caster's power along, or there is none in it.
  weaponStrike: null,
  weaponDamage: null,
  consumeDot: null,
  empoweredCone: null,
  valkyrsCalling: null,
  veilboundMarch: null,
  destructionConflagrate: null,
  afflictionSentence: null,
  afflictionViolence: null,
  afflictionLitany: null,
  reapingCommand: null,
};

/** For one hit, or one tick of a channel; of a `dot` or `hot`, for all its ticks. Talents are included. */
export function abilityScalingBonus<K extends AbilityEffectKind>(
  known: KnownAbility,
  effect: EffectOf<K>,
  powers: CasterPowers,
): number {
  return (bonuses[effect.type as K] as Bonus<K> | undefined)?.(known, effect, powers) ?? 0;
}

const PRIMARY_KINDS = [
  'directDamage',
  'heal',
  'weaponDamage',
  'weaponStrike',
  'aoeDamage',
  'aoeHeal',
  'chainHeal',
  'aoeRoot',
  'chainDamage',
  'groundAoE',
  'valkyrsCalling',
  'repositionToAim',
  'consumeAura',
  'finisherDamage',
  'drainTick',
  'sunder',
  'faerieFire',
  'lifeTap',
  'hunterBloodhook',
  'hunterShrapnel',
  'hunterStampede',
  'afflictionLitany',
] as const;
export type PrimaryEffect = EffectOf<(typeof PRIMARY_KINDS)[number]>;

function isPrimary(effect: AbilityEffect): effect is PrimaryEffect {
  if (effect.type === 'repositionToAim') return effect.landingAoe !== undefined;
  return (PRIMARY_KINDS as readonly string[]).includes(effect.type);
}

/** The effect that carries the ability's main number. */
export function abilityPrimaryEffect(known: KnownAbility): PrimaryEffect | undefined {
  return known.effects.find(isPrimary);
}
