// Chronomancy heals by hurting: the mage's Arcane damage echoes on the allies he has marked.

import type { KnownAbility } from '../../../content/abilities/ability';
import { abilityDefs } from '../../../content/abilities/abilityDefs';
import { type EffectOf, findEffect } from '../../../content/abilities/effect';
import { castShare } from '../../../content/abilities/power';
import { limitBearers } from '../../auras/applyAura';
import { bearersOf, findAura } from '../../auras/find';
import { type AuraSpec, addStacks, endState, grantState, stacksOf } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { ally, group, heal } from '../../casting/effects/steps';
import { cue } from '../../combat/cues';
import { applyHeal } from '../../combat/healing';
import { partyTargetsAround } from '../../combat/relations';
import { type CascadeTarget, logCascadeCast } from '../../dev/cascadeLog';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';

const FULL_CHARGE = 4;
/** What each Arcane Charge adds. */
const PER_CHARGE = { surgeDamage: 0.05, surgeSpeed: 0.05, surgeCost: 1, dartsDamage: 9 };

const arcane = { school: 'arcane' } as const;
const ARCANE_CHARGE: AuraSpec = {
  ...arcane,
  id: 'arcane_surge',
  name: 'Arcane Charge',
  kind: 'arcane_charge',
  duration: 10,
  maxStacks: FULL_CHARGE,
};
const PERFECT_MOMENT: AuraSpec = {
  ...arcane,
  id: 'perfect_moment',
  name: 'Perfect Moment',
  kind: 'perfect_moment',
  duration: 10,
};
const echo = { ...arcane, name: 'Temporal Echo', kind: 'temporal_echo' } as const;
const OWN_ECHO = { ...echo, id: 'temporal_echo', value: 0.4 };
const GROUP_ECHO = { ...echo, id: 'temporal_cascade', value: 0.13, echoGroup: true };

export function chargedSurge(mage: Entity, known: KnownAbility): KnownAbility {
  const charges = stacksOf(mage, ARCANE_CHARGE);
  if (charges === 0) return known;
  const cost = Math.round(known.cost * (1 + PER_CHARGE.surgeCost * charges));
  // A shorter cast would draw less on his power, and eat up what the charges add.
  const spellPowerCoeff = castShare(known.castTime);
  const effects = known.effects.map((effect) =>
    effect.type === 'directDamage' ? { ...effect, spellPowerCoeff } : effect,
  );
  return { ...known, cost, effects, castTime: known.castTime / (1 + PER_CHARGE.surgeSpeed * charges) };
}

export function useArcaneCharges(ctx: WorldContext, cast: Cast): void {
  const { caster, id } = cast;
  const charges = stacksOf(caster, ARCANE_CHARGE);
  if (id === 'arcane_surge') {
    cast.damageMult *= 1 + PER_CHARGE.surgeDamage * charges;
    addStacks(ctx, caster, ARCANE_CHARGE);
  } else if (id === 'arcane_missiles') {
    cast.flatBonus += Math.round((charges * PER_CHARGE.dartsDamage) / (cast.known.def.channel?.ticks ?? 1));
    if (!findAura(caster, PERFECT_MOMENT.id)) endState(ctx, caster, ARCANE_CHARGE);
  }
}

export function triggerPerfectMoment(ctx: WorldContext, { caster }: Cast): void {
  grantState(ctx, caster, PERFECT_MOMENT);
  addStacks(ctx, caster, ARCANE_CHARGE, FULL_CHARGE);
  cue(ctx, caster, caster, 'arcane', 'procSurge');
}

export function markTemporalEcho(ctx: WorldContext, cast: Cast, { duration }: EffectOf<'temporalEcho'>): void {
  const target = ally(cast);
  if (!target) return;
  limitBearers(ctx, cast.caster, OWN_ECHO.id, target);
  endState(ctx, target, GROUP_ECHO);
  grantState(ctx, cast.caster, { ...OWN_ECHO, duration }, target);
  cue(ctx, cast.caster, target, 'arcane', 'temporalGlyph');
}

/** It never takes the place of the stronger single echo, but may lengthen it. */
export function applyGroupTemporalEcho(ctx: WorldContext, cast: Cast, effect: EffectOf<'massTemporalEcho'>): void {
  const { caster } = cast;
  const { duration, radius, maxTargets } = effect;
  const reached: CascadeTarget[] = [];
  for (const member of partyTargetsAround(ctx, caster, (cast.target ?? caster).pos, radius).slice(0, maxTargets)) {
    const initialHeal = heal(ctx, cast, member, ctx.rng.range(effect.heal.min, effect.heal.max));
    const own = findAura(member, OWN_ECHO.id, caster.id);
    reached.push({ unit: member, individual: !!own, initialHeal });
    if (own) own.remaining = Math.max(own.remaining, duration);
    else if (grantState(ctx, caster, { ...GROUP_ECHO, duration }, member))
      cue(ctx, caster, member, 'arcane', 'temporalGlyph');
  }
  if (caster.cascadeDevStats) logCascadeCast(ctx, caster, caster.cascadeDevStats, reached);
}

export function echoArcaneDamage(ctx: WorldContext, mage: Entity, damage: number): void {
  const stats = mage.cascadeDevStats;
  if (stats) stats.arcaneDamage += damage;
  for (const { id, name, value } of [OWN_ECHO, GROUP_ECHO]) {
    for (const bearer of bearersOf(ctx, mage, id)) {
      const out = { resolved: 0 };
      const restored = applyHeal(ctx, mage, bearer, damage * value, name, { secondary: true, out });
      if (!stats) continue;
      stats.convertedHeal += restored;
      stats.convertedOverheal += out.resolved - restored;
    }
  }
}

function rewoundBy(
  ctx: WorldContext,
  unit: Entity,
  { fraction, maxHpFraction, windowSec }: EffectOf<'rewind'>,
): number {
  let recent = 0;
  for (const { at, amount } of unit.recentDamage ?? []) if (at >= ctx.time - windowSec) recent += amount;
  return Math.min(recent * fraction, unit.maxHp * maxHpFraction);
}

/** For the party frames: what a Rewind cast right now would give back. */
export function rewindableHealth(ctx: WorldContext, unit: Entity): number {
  const effect = unit.recentDamage && findEffect(abilityDefs.temporal_rewind.effects, 'rewind');
  return effect ? Math.min(rewoundBy(ctx, unit, effect), unit.maxHp - unit.hp) : 0;
}

export function castRewind(ctx: WorldContext, cast: Cast, effect: EffectOf<'rewind'>): void {
  const { caster } = cast;
  cue(ctx, caster, caster, 'arcane', 'temporalRewindNova');
  cue(ctx, caster, caster, 'arcane', 'temporalClock');
  for (const member of group(ctx, cast, effect.radius)) {
    const amount = rewoundBy(ctx, member, effect);
    if (amount > 0 && heal(ctx, cast, member, amount, true) > 0) cue(ctx, caster, member, 'arcane', 'temporalGlyph');
  }
}
