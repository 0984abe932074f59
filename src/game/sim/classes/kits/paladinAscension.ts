// Devotion gathers with every blow and every heal. Twenty of it buy an Ascension: a few casts in a greater form.
import type { KnownAbility } from '../../../content/abilities/ability';
import { type AbilityEffect, changedEffect, type EffectOf } from '../../../content/abilities/effect';
import { clamp } from '../../../content/shared/numbers';
import { applyAura, removeAura } from '../../auras/applyAura';
import { findAura } from '../../auras/find';
import { makeAura } from '../../auras/makeAura';
import { type AuraSpec, grantState } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { enlargeEffect } from '../../casting/empowerments';
import { modsOf } from '../../casting/known';
import { cue, cueAt } from '../../combat/cues';
import { dealDamage } from '../../combat/damage';
import { applyHeal } from '../../combat/healing';
import { hostilesInRadius, partyTargetsAround } from '../../combat/relations';
import type { Aura } from '../../world/aura';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';

export const MAX_DEVOTION = 20;
export const ASCENSION = { id: 'divine_ascension', charges: 5, seconds: 45 } as const;
const SACRED_RESERVE = 5; // Devotion
/** A blow's, until he has a specialisation: nothing of his is marked before, and he knows little else. */
const PLAIN_BLOW = { devotion: 5, holyDamage: 8 };
const SUN_BURST = { amount: 150, damageRadius: 10, healRadius: 20 };
const PERPETUAL_SUN: AuraSpec = {
  id: 'paladin_perpetual_sun',
  name: 'Perpetual Sun',
  kind: 'internal_cd',
  duration: 5,
  value: 2,
  school: 'holy',
};

interface AscendedForm {
  spec: string | string[];
  role?: 'healing' | 'defensive' | 'area' | 'bySide';
  /** On every amount of the ability. */
  scale?: number;
  /** Laid over the effects of that kind. */
  changes?: { [K in AbilityEffect['type']]?: Partial<EffectOf<K>> };
  adds?: (paladin: Entity) => AbilityEffect;
  instant?: boolean;
  /** Comes with the Ascension, and costs it no charge. */
  free?: boolean;
}

const ASCENDED_FORMS: Record<string, AscendedForm> = {
  mercy_lance: { spec: 'holy', role: 'bySide' },
  solar_invocation: {
    spec: 'holy',
    role: 'bySide',
    adds: () => ({ type: 'aoeHeal', min: 90, max: 110, radius: 10, centerOnTarget: true, playersOnly: true }),
  },
  dawns_embrace: { spec: 'holy', role: 'healing', scale: 1.35, instant: true },
  radiant_chorus: { spec: 'holy', role: 'healing', scale: 1.2, changes: { aoeHeal: { radius: 40 } } },
  life_covenant: { spec: 'holy', free: true, adds: () => ({ type: 'absorb', amount: 120, duration: 6 }) },
  final_edict: {
    spec: 'retribution',
    role: 'area',
    adds: () => ({ type: 'aoeDamage', min: 55, max: 70, radius: 6, softCap: 5 }),
  },
  dawnfall: { spec: 'retribution', role: 'area', scale: 1.5, changes: { aoeDamage: { radius: 10 } } },
  hammer_of_wrath: { spec: 'retribution', scale: 1.3 },
  valkyrs_calling: { spec: 'retribution', scale: 1.5 },
  faithforged_guard: { spec: 'retribution', role: 'defensive', scale: 1.5 },
  guardian_covenant: {
    spec: 'retribution',
    role: 'defensive',
    changes: { buffTarget: { value: 0.3 }, selfBuff: { value: 0.3 } },
  },
  consecration: { spec: ['protection', 'retribution'], role: 'area', scale: 1.3 },
  vowkeeper_strike: {
    spec: 'protection',
    adds: ({ maxHp }) => ({
      type: 'absorb',
      amount: Math.max(1, Math.round(maxHp * 0.06)),
      duration: 6,
      auraId: 'vowkeeper_strike_absorb',
    }),
  },
  bastion_sweep: { spec: 'protection', role: 'area', scale: 1.3, changes: { aoeDamage: { radius: 8 } } },
  holy_shield: {
    spec: 'protection',
    role: 'defensive',
    scale: 1.5,
    changes: { selfBuff: { value: 0.4, duration: 10 }, absorb: { duration: 10 } },
  },
  bastion_rite: { spec: 'protection', role: 'defensive', changes: { selfBuff: { duration: 10 } } },
  sunward_disc: { spec: 'protection', scale: 1.3, changes: { chainDamage: { jumps: 5 } } },
  oath_chain: { spec: 'protection', role: 'area' },
  veilbound_march: { spec: 'protection', role: 'area' },
  sacred_challenge: {
    spec: 'protection',
    free: true,
    adds: () => ({ type: 'selfBuff', kind: 'buff_dr', value: 0.15, duration: 4 }),
  },
};

/** Avenging Wrath doubles what blows and heals gather. */
export function addDevotion(unit: Entity, amount: number): void {
  const devotion = unit.paladinDevotion;
  const zeal = findAura(unit, 'avenging_wrath') ? 2 : 1;
  if (devotion && !unit.dead) devotion.value = Math.min(MAX_DEVOTION, devotion.value + amount * zeal);
}

function setDevotion({ paladinDevotion: devotion }: Entity, change: number): void {
  if (devotion) devotion.value = clamp(devotion.value + change, 0, MAX_DEVOTION);
}

export function grantDevotion(_ctx: WorldContext, { caster }: Cast, { amount }: EffectOf<'grantDevotion'>): void {
  setDevotion(caster, amount);
}

export function devotionCostOf({ def }: KnownAbility): number {
  return def.devotionCost ?? (def.id === ASCENSION.id ? MAX_DEVOTION : 0);
}

export function spendDevotion({ caster, known }: Cast): void {
  setDevotion(caster, -devotionCostOf(known));
}

export function isAscended({ paladinDevotion: devotion }: Entity): boolean {
  return devotion !== undefined && devotion.ascensionCharges > 0 && devotion.ascensionRemaining > 0;
}

export function ascend(ctx: WorldContext, { caster, known, mods }: Cast): void {
  if (!caster.paladinDevotion) return;
  const stacks = ASCENSION.charges + mods.global.ascensionChargeBonus;
  Object.assign(caster.paladinDevotion, { ascensionCharges: stacks, ascensionRemaining: ASCENSION.seconds });
  applyAura(
    ctx,
    caster,
    makeAura(caster, ASCENSION.id, known.def.name, 'divine_ascension', ASCENSION.seconds, 0, 'holy', {
      stacks,
      ofBuild: true,
    }),
  );
}

/** Its aura has gone: run out, spent or cancelled. */
export function onAscensionEnded(ctx: WorldContext, unit: Entity, ranItsCourse: boolean): void {
  if (!unit.paladinDevotion) return;
  Object.assign(unit.paladinDevotion, { ascensionCharges: 0, ascensionRemaining: 0 });
  if (ranItsCourse && !unit.dead && modsOf(ctx, unit).global.paladinSacredReserve > 0)
    setDevotion(unit, SACRED_RESERVE);
}

function ascendedForm(unit: Entity, abilityId: string, spec: string | null): AscendedForm | undefined {
  const form = isAscended(unit) ? ASCENDED_FORMS[abilityId] : undefined;
  if (!form || spec === null) return undefined;
  return (typeof form.spec === 'string' ? form.spec === spec : form.spec.includes(spec)) ? form : undefined;
}

function scaled(effect: AbilityEffect, scale: number): AbilityEffect {
  if (effect.type === 'threatPulse') return effect;
  if (effect.type === 'absorb' && effect.casterMaxHpPct)
    return { ...effect, casterMaxHpPct: effect.casterMaxHpPct * scale };
  if (effect.type === 'selfBuff' && effect.kind === 'paladin_debt_of_light')
    return { ...effect, value: Math.round(effect.value * scale) };
  return enlargeEffect(effect, scale);
}

export function applyAscensionEmpowerment(unit: Entity, spec: string | null, known: KnownAbility): KnownAbility {
  const form = ascendedForm(unit, known.def.id, spec);
  if (!form) return known;
  const effects = known.effects.map((effect) =>
    changedEffect(scaled(effect, form.scale ?? 1), form.changes?.[effect.type]),
  );
  if (form.adds) effects.push(form.adds(unit));
  return { ...known, effects, castTime: form.instant ? 0 : known.castTime };
}

export function spendsAscension(unit: Entity, abilityId: string, spec: string | null): boolean {
  const form = ascendedForm(unit, abilityId, spec);
  return form !== undefined && !form.free;
}

export function noteAscendedCast(cast: Cast): void {
  if (!spendsAscension(cast.caster, cast.id, cast.mods.spec)) return;
  cast.spentStates.add(ASCENSION.id);
  if (cast.id === 'mercy_lance') cast.forceCrit = true;
}

function triggerPerpetualSun(ctx: WorldContext, unit: Entity): void {
  const { amount, damageRadius, healRadius } = SUN_BURST;
  const { name } = PERPETUAL_SUN;
  cueAt(ctx, unit.pos, 'holy', 'nova', { radius: damageRadius, ability: 'perpetual_sun_burst' });
  for (const enemy of hostilesInRadius(ctx, unit, unit.pos, damageRadius)) {
    dealDamage(ctx, unit, enemy, amount, { school: 'holy', ability: name, indirect: true });
  }
  for (const member of partyTargetsAround(ctx, unit, unit.pos, healRadius))
    applyHeal(ctx, unit, member, amount, name, { secondary: true });
  grantState(ctx, unit, PERPETUAL_SUN);
}

export function spendAscensionCharge(ctx: WorldContext, cast: Cast): void {
  const { caster, id: ability } = cast;
  const { paladinDivinePurposeChance: keepChance, paladinPerpetualSun } = cast.mods.global;
  const aura = findAura(caster, ASCENSION.id);
  if (!aura || !caster.paladinDevotion || !cast.spentStates.has(ASCENSION.id)) return;
  const { role = 'offensive' } = ASCENDED_FORMS[ability];
  const impact = role === 'bySide' ? (cast.hostile ? 'offensive' : 'healing') : role;
  // The Valkyr shows hers when she lands.
  if (!caster.valkyrsCalling)
    cue(ctx, caster, (impact !== 'area' && cast.target) || caster, 'holy', 'paladinAscensionImpact', {
      ability,
      impact,
    });
  if (keepChance > 0 && ctx.rng.chance(keepChance)) return;
  if (takeCharge(ctx, caster, aura) && paladinPerpetualSun > 0) triggerPerpetualSun(ctx, caster);
}

/** True when it was the last. */
function takeCharge(ctx: WorldContext, unit: Entity, aura: Aura): boolean {
  if (!unit.paladinDevotion) return false;
  aura.stacks = --unit.paladinDevotion.ascensionCharges;
  return aura.stacks === 0 && removeAura(ctx, unit, aura);
}

export function strengthenPlainBlow(ctx: WorldContext, unit: Entity, target: Entity): void {
  addDevotion(unit, PLAIN_BLOW.devotion);
  const aura = findAura(unit, ASCENSION.id);
  if (!aura || !isAscended(unit) || target.dead) return;
  cue(ctx, unit, target, 'holy', 'paladinAscensionImpact', { ability: ASCENSION.id, impact: 'offensive' });
  dealDamage(ctx, unit, target, PLAIN_BLOW.holyDamage, { school: 'holy', ability: aura.name, indirect: true });
  takeCharge(ctx, unit, aura);
}
