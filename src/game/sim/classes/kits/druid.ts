// Shapes, and a tally for each calling: Moontide, Old Blood and Verdance.
import { type EffectOf, findEffect } from '../../../content/abilities/effect';
import { MELEE_RANGE } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { removeAura, removeAuras } from '../../auras/applyAura';
import { hindersMovement, isForm } from '../../auras/auraKinds';
import { applyRootAura } from '../../auras/control';
import { findAura, hasAuraKind, ticksLeft } from '../../auras/find';
import { type AuraSpec, addStacks, endState, grantState, stacksOf } from '../../auras/states';
import { breakStealth } from '../../auras/stealth';
import { type Cast, createCast } from '../../casting/cast';
import { gainMana } from '../../casting/cost';
import { plantHot } from '../../casting/effects/healing';
import { heal } from '../../casting/effects/steps';
import { learntAbility, playerMods, withCost } from '../../casting/known';
import { enterCombat } from '../../combat/engagement';
import { isFriendlyTo, partyTargetsAround } from '../../combat/relations';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { ClassKit } from '../classKit';
import { claimIcd } from '../procs';

const FULL_TALLY = 3;
const OLD_BLOOD_FACTOR = 1.5;
const HIGHMOON_MANA_SHARE = 0.06;
const LOPING_STRIDE_ICD = 15; // seconds
const FURY_PULSE = { ticks: 40, radius: 30 };

const tally = { duration: 20, maxStacks: FULL_TALLY, school: 'nature' } as const;
const MOONTIDE: AuraSpec = { ...tally, id: 'moontide', name: 'Moontide', kind: 'moontide' };
const OLD_BLOOD: AuraSpec = { ...tally, id: 'old_blood', name: 'Old Blood', kind: 'old_blood' };
const VERDANCE: AuraSpec = { ...tally, id: 'verdance', name: 'Verdance', kind: 'verdance' };
const LOPING_STRIDE: AuraSpec = {
  id: 'loping_stride',
  name: 'Loping Stride',
  kind: 'buff_speed',
  duration: 3,
  value: 1.4,
  school: 'nature',
};
const NATURES_FURY: AuraSpec = {
  id: 'natures_fury',
  name: "Nature's Fury",
  kind: 'buff_spellcrit',
  duration: 5,
  school: 'nature',
};
const WILD_RUSH: AuraSpec = { id: 'feral_charge', name: 'Wild Rush', kind: 'internal_cd', duration: 5 };

/** Remembers whom the rush is for, until it arrives. */
export function wildRushState(target: Entity): AuraSpec {
  return { ...WILD_RUSH, value2: target.id };
}

function finishWildRush(ctx: WorldContext, unit: Entity): void {
  const rush = unit.chargeTargetId === null && findAura(unit, WILD_RUSH.id);
  if (!rush) return;
  removeAura(ctx, unit, rush);
  const target = ctx.entities.get(rush.value2 ?? -1);
  const effect = findEffect(learntAbility(ctx, unit, WILD_RUSH.id)?.effects ?? [], 'feralCharge');
  if (!effect || !target || target.dead || distXZ(unit.pos, target.pos) > MELEE_RANGE) return;
  const { id, name } = WILD_RUSH;
  enterCombat(ctx, unit, target);
  if (hasAuraKind(unit, 'form_bear'))
    applyRootAura(ctx, unit, target, name, `${id}_root`, effect.rootDuration, 'physical');
  if (hasAuraKind(unit, 'form_cat')) {
    grantState(
      ctx,
      unit,
      { id: `${id}_slow`, name, kind: 'slow', duration: effect.slowDuration, value: effect.slowMult },
      target,
    );
  }
}

export function pulseNaturesFury(ctx: WorldContext, unit: Entity, value: number): void {
  if (value <= 0 || (ctx.tickCount - unit.id) % FURY_PULSE.ticks !== 0 || !hasAuraKind(unit, 'form_moonkin')) return;
  for (const member of partyTargetsAround(ctx, unit, unit.pos, FURY_PULSE.radius)) {
    const held = findAura(member, NATURES_FURY.id, unit.id);
    if (held) held.remaining = held.duration;
    else grantState(ctx, unit, { ...NATURES_FURY, value }, member);
  }
}

export function applyRejuvenation(ctx: WorldContext, { caster, mods }: Cast, target: Entity): void {
  const known = learntAbility(ctx, caster, 'rejuvenation');
  const hot = known && findEffect(known.effects, 'hot');
  if (known && hot) plantHot(ctx, createCast({ caster, mods, known, target, hostile: false, aim: null }), target, hot);
}

export function castOverbloom(ctx: WorldContext, cast: Cast, { burst }: EffectOf<'druidOverbloom'>): void {
  const { caster, mods } = cast;
  const planted = new Set([cast.target ?? caster]);
  for (const unit of ctx.entities.values()) {
    const mendings = unit.auras.filter((aura) => aura.kind === 'hot' && aura.sourceId === caster.id);
    if (mendings.length === 0 || unit.dead || !isFriendlyTo(ctx, caster, unit)) continue;
    const pool = mendings.reduce((sum, aura) => sum + aura.value * ticksLeft(aura), 0);
    removeAuras(ctx, unit, (aura) => mendings.includes(aura));
    if (pool <= 0) continue;
    heal(ctx, cast, unit, pool * burst, true);
    if (mods.selected.dru_r14_seedspread) planted.add(unit);
  }
  for (const unit of planted) applyRejuvenation(ctx, cast, unit);
  if (mods.selected.dru_r20_natures_fury) addStacks(ctx, caster, VERDANCE);
}

function afterShift(ctx: WorldContext, { caster, mods }: Pick<Cast, 'caster' | 'mods'>): void {
  if (mods.selected.dru_r5_wildshift) removeAuras(ctx, caster, hindersMovement);
  if (mods.selected.dru_r5_loping_stride && claimIcd(caster, LOPING_STRIDE.id, LOPING_STRIDE_ICD))
    grantState(ctx, caster, LOPING_STRIDE);
}

function stepMoontide(ctx: WorldContext, { caster, id, mods }: Cast): void {
  if (id === 'moonseed') addStacks(ctx, caster, MOONTIDE, FULL_TALLY);
  if (id !== 'moonlash' && id !== 'sunlance') return;
  addStacks(ctx, caster, MOONTIDE, -1);
  if (mods.selected.dru_r14_highmoon_tithe) gainMana(caster, Math.round(caster.maxMana * HIGHMOON_MANA_SHARE));
}

function drawsOldBlood({ id }: Cast): boolean {
  return id === 'redharvest' || id === 'marrowbreak';
}

function spendFullTally(ctx: WorldContext, cast: Cast, spec: AuraSpec): boolean {
  if (stacksOf(cast.caster, spec) < FULL_TALLY) return false;
  cast.spentStates.add(spec.id);
  return endState(ctx, cast.caster, spec);
}

export const druidKit: ClassKit = {
  adjust(_ctx, unit, known) {
    const haze = known.def.requiresForm && findAura(unit, 'berserk_cost');
    return haze ? withCost(known, Math.round(known.cost * (1 - haze.value))) : known;
  },

  beforeCast(ctx, cast) {
    if (drawsOldBlood(cast) && spendFullTally(ctx, cast, OLD_BLOOD)) cast.damageMult *= OLD_BLOOD_FACTOR;
    if (cast.id === 'swiftmend') spendFullTally(ctx, cast, VERDANCE);
  },

  afterCast(ctx, cast) {
    const { caster, mods } = cast;
    if (cast.result.placed.some(({ kind }) => isForm(kind))) afterShift(ctx, cast);
    if (mods.spec === 'balance' && hasAuraKind(caster, 'form_moonkin')) stepMoontide(ctx, cast);
    if (drawsOldBlood(cast)) {
      const own = cast.spentStates.has(OLD_BLOOD.id) ? 0 : 1;
      addStacks(ctx, caster, OLD_BLOOD, own + (mods.selected.dru_r20_natures_fury ? 1 : 0));
    }
  },

  onAuraEnded(ctx, unit, aura) {
    if (aura.kind === 'form_cat') breakStealth(ctx, unit);
    const record = ctx.players.get(unit.id);
    if (record && isForm(aura.kind) && !unit.dead) afterShift(ctx, { caster: unit, mods: playerMods(record) });
  },

  tick(ctx, unit, record) {
    finishWildRush(ctx, unit);
    pulseNaturesFury(ctx, unit, playerMods(record).global.moonwingPartyCritPct);
  },
};
