// How Devotion is earned, the blessings he radiates, and his talents. What it is spent on: `paladinAscension.ts`.
import type { KnownAbility } from '../../../content/abilities/ability';
import { type AbilityEffect, findEffect } from '../../../content/abilities/effect';
import { type Id, TICK_SECONDS, TIMER_EPSILON } from '../../../content/shared/constants';
import { applyAura, removeAuras, withdrawAuras } from '../../auras/applyAura';
import { RADIATED_AURAS } from '../../auras/auraKinds';
import { bearersOf, findAura, hasAuraKind } from '../../auras/find';
import { type AuraSpec, endState, grantState } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { group, repeatCast } from '../../casting/effects/steps';
import { learntAbility, modsOf } from '../../casting/known';
import { castingMessages } from '../../casting/messages';
import { cue } from '../../combat/cues';
import { dealDamage } from '../../combat/damage';
import { recalcPlayer } from '../../combat/stats';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { ClassKit } from '../classKit';
import { claimIcd } from '../procs';
import {
  ASCENSION,
  addDevotion,
  applyAscensionEmpowerment,
  devotionCostOf,
  isAscended,
  noteAscendedCast,
  onAscensionEnded,
  spendAscensionCharge,
  spendDevotion,
  strengthenPlainBlow,
} from './paladinAscension';
import { updateVeilboundMarch, VEIL_MARK } from './paladinMarches';
import { finalEdictCharge, mirrorToBeacon, noteJudgedEnemies, pulseAegisDome, releaseAegisDome } from './paladinRites';

/** He gives one of these at a time. */
const DEVOTIONS = ['dawn_devotion', 'grace_devotion', 'radiant_devotion'];
const REPRISAL_ABILITIES = ['sunward_disc', 'hammer_of_grace', 'holy_light'];
const REPRISAL = { chance: 0.25, discFactor: 1.2 };
const ICD = { block: 3, zeal: 6, dawnEcho: 6 }; // seconds
const VEIL_MARK_GUARD = 0.2;
const GRACE_SHIELD_CAP = 0.1; // share of the maximum health

const SOLAR_REPRISAL: AuraSpec = {
  id: 'paladin_solar_reprisal',
  name: 'Solar Reprisal',
  kind: 'solar_reprisal',
  duration: 10,
  school: 'holy',
};
const RECURRING_GRACE: AuraSpec = {
  id: 'recurring_grace_absorb',
  name: 'Recurring Grace',
  kind: 'absorb',
  duration: 10,
  school: 'holy',
};
const STEADY_HANDS: AuraSpec = {
  id: 'pal_steady_hands',
  name: 'Steady Hands',
  kind: 'hot',
  duration: 6,
  tickInterval: 2,
  school: 'holy',
};
const STEED_BURST: AuraSpec = {
  id: 'paladin_divine_steed',
  name: 'Divine Steed',
  kind: 'buff_speed',
  duration: 2,
  school: 'holy',
};

export function applySolarReprisal(known: KnownAbility): KnownAbility {
  const rewritten = (change: (effect: AbilityEffect) => AbilityEffect) => ({
    ...known,
    cooldown: 0,
    effects: known.effects.map(change),
  });
  if (known.def.id === 'holy_light') return { ...known, castTime: 0 };
  if (known.def.id === 'sunward_disc') return { ...known, cost: 0, cooldown: 0 };
  return rewritten((effect) => (effect.type === 'directDamage' ? { ...effect, selfHealDamageFrac: 1 } : effect));
}

export function onProtectionBlock(ctx: WorldContext, unit: Entity): void {
  const devotion = unit.paladinDevotion;
  if (!devotion || devotion.blockIcdRemaining > 0) return;
  devotion.blockIcdRemaining = ICD.block;
  addDevotion(unit, 1);
  if (ctx.rng.chance(REPRISAL.chance) && grantState(ctx, unit, SOLAR_REPRISAL))
    cue(ctx, unit, unit, 'holy', 'procSurge');
}

export function removeRadiatedAuras(
  ctx: WorldContext,
  unit: Entity,
  abilityIds: readonly string[] = RADIATED_AURAS,
): void {
  withdrawAuras(ctx, unit, (aura) => abilityIds.includes(aura.id));
}

function withPet(ctx: WorldContext, pid: Id): Entity[] {
  return [pid, ctx.entities.get(pid)?.petId ?? -1].flatMap((id) => ctx.entities.get(id) ?? []);
}

/** What a paladin among them radiates reaches all who live, also one who has only just joined, been raised or been called. */
export function syncPersistentPaladinPartyAuras(ctx: WorldContext, members: readonly Id[]): void {
  const living = members.flatMap((pid) => withPet(ctx, pid)).filter(({ dead }) => !dead);
  for (const source of living) {
    for (const aura of source.auras.filter(
      ({ id, sourceId }) => sourceId === source.id && RADIATED_AURAS.includes(id),
    )) {
      for (const bearer of living) if (!findAura(bearer, aura.id)) applyAura(ctx, bearer, { ...aura });
    }
  }
}

/** The paladin is no longer in this player's group. */
export function cutRadiatedAuras(ctx: WorldContext, pid: Id, paladinId: Id): void {
  for (const bearer of withPet(ctx, pid)) {
    removeAuras(ctx, bearer, ({ id, sourceId }) => sourceId === paladinId && RADIATED_AURAS.includes(id));
  }
}

/** Sacred Concord doubles all his blessings while it lasts. */
function weighBlessings(ctx: WorldContext, unit: Entity): void {
  const factor = hasAuraKind(unit, 'buff_aura_mastery') ? 2 : 1;
  for (const id of [...RADIATED_AURAS, ...DEVOTIONS]) {
    const value = findEffect(learntAbility(ctx, unit, id)?.effects ?? [], 'buffTarget')?.value;
    for (const bearer of value === undefined ? [] : bearersOf(ctx, unit, id)) {
      Object.assign(findAura(bearer, id, unit.id) ?? {}, { value: (value ?? 0) * factor });
      recalcPlayer(ctx, bearer);
    }
  }
}

function afterSolarStep(ctx: WorldContext, cast: Cast): void {
  const { caster } = cast;
  const { paladinDivineSteed, paladinDivineSteedBurstPct, paladinRadiantStride } = cast.mods.global;
  const speed = findAura(caster, cast.id);
  if (!speed) return;
  if (paladinDivineSteed > 0) {
    Object.assign(speed, { duration: paladinDivineSteed, remaining: paladinDivineSteed });
    grantState(ctx, caster, { ...STEED_BURST, value: speed.value + paladinDivineSteedBurstPct });
  }
  if (paladinRadiantStride <= 0) return;
  for (const member of group(ctx, cast, paladinRadiantStride))
    if (member !== caster) grantState(ctx, caster, speed, member);
}

/** Each cast that hurt an enemy or mended a wound gives one. */
function earnDevotion(ctx: WorldContext, cast: Cast): void {
  const { caster, result } = cast;
  const { paladinZeal, paladinDawnEcho, paladinDawnEchoDevotion } = cast.mods.global;
  if (result.totalDamage + result.totalHealed <= 0 || cast.known.def.channel) return;
  addDevotion(caster, paladinZeal > 0 && claimIcd(caster, 'paladin_zeal', ICD.zeal) ? 2 : 1);
  const echoes = paladinDawnEcho > 0 && result.damage + result.healed > 0 && !cast.target?.dead;
  if (!echoes || !claimIcd(caster, 'paladin_dawn_echo', ICD.dawnEcho)) return;
  repeatCast(ctx, cast, 'Dawn Echo', paladinDawnEcho);
  addDevotion(caster, paladinDawnEchoDevotion);
}

export function addRecurringGraceAbsorb(ctx: WorldContext, unit: Entity, amount: number): void {
  const cap = Math.max(1, Math.round(unit.maxHp * GRACE_SHIELD_CAP));
  const value = Math.min(cap, (findAura(unit, RECURRING_GRACE.id, unit.id)?.value ?? 0) + amount);
  if (amount > 0) grantState(ctx, unit, { ...RECURRING_GRACE, value });
}

/** His aura adds to the swings of all who bear it, whatever their class. */
export function addRequital(ctx: WorldContext, bearer: Entity, target: Entity): void {
  const requital = findAura(bearer, 'retribution_aura');
  if (!requital) return;
  dealDamage(ctx, bearer, target, requital.value, { school: 'holy', ability: requital.name, indirect: true });
}

export const paladinKit: ClassKit = {
  guardsFront: true,

  adjust(_ctx, unit, known, mods) {
    const reprises = REPRISAL_ABILITIES.includes(known.def.id) && findAura(unit, SOLAR_REPRISAL.id);
    return applyAscensionEmpowerment(unit, mods.spec, reprises ? applySolarReprisal(known) : known);
  },

  waives: (unit, _id, gate) => gate === 'health' && (isAscended(unit) || !!findAura(unit, 'avenging_wrath')),

  shortage: ({ paladinDevotion }, known) =>
    (paladinDevotion?.value ?? 0) < devotionCostOf(known) ? castingMessages.noDevotion : null,

  beforeCast(ctx, cast) {
    const { caster, id, known } = cast;
    // A Mending Light that was already under way when the Reprisal came leaves it for the next.
    const reprised = REPRISAL_ABILITIES.includes(id) && known.castTime === 0 && endState(ctx, caster, SOLAR_REPRISAL);
    if (reprised && id === 'sunward_disc') cast.damageMult *= REPRISAL.discFactor;
    noteAscendedCast(cast);
    noteJudgedEnemies(ctx, cast);
  },

  onPaid: (_ctx, cast) => spendDevotion(cast),

  onHit(ctx, cast, target) {
    finalEdictCharge(ctx, cast, target);
    if (cast.id === 'sunward_disc' && target !== cast.target) addDevotion(cast.caster, 1);
  },

  onHeal(ctx, { caster, id, mods: { global } }, target, whole, restored) {
    mirrorToBeacon(ctx, caster, target, restored);
    if (id === 'hammer_of_grace') addRecurringGraceAbsorb(ctx, caster, whole * global.paladinRecurringGrace);
    if (id === 'holy_light' && global.paladinSteadyHandsHotPct > 0) {
      grantState(
        ctx,
        caster,
        { ...STEADY_HANDS, value: Math.max(1, Math.round((whole * global.paladinSteadyHandsHotPct) / 3)) },
        target,
      );
    }
  },

  afterImpact: earnDevotion,

  afterCast(ctx, cast) {
    const { caster, id } = cast;
    spendAscensionCharge(ctx, cast);
    if (id === 'solar_step') afterSolarStep(ctx, cast);
    if (DEVOTIONS.includes(id))
      removeRadiatedAuras(
        ctx,
        caster,
        DEVOTIONS.filter((other) => other !== id),
      );
    if (hasAuraKind(caster, 'buff_aura_mastery')) weighBlessings(ctx, caster);
  },

  onChannelEnd: releaseAegisDome,

  onGroundPulse(_ctx, unit, effect) {
    addDevotion(unit, effect.devotionOnFirstHit ?? 0);
    effect.devotionOnFirstHit = 0;
  },

  onWeaponHit(ctx, unit, target, { abilityId }) {
    if (abilityId === null && modsOf(ctx, unit).spec === null) strengthenPlainBlow(ctx, unit, target);
  },

  onDefended(ctx, unit, outcome) {
    if (outcome === 'block' && modsOf(ctx, unit).spec === 'protection') onProtectionBlock(ctx, unit);
  },

  damageTakenMult: (_ctx, unit, _amount, _school, source) =>
    source && findAura(source, VEIL_MARK.id, unit.id) ? 1 - VEIL_MARK_GUARD : 1,

  onAuraEnded(ctx, unit, aura, bearer) {
    if (bearer !== unit) return;
    if (aura.id === ASCENSION.id) onAscensionEnded(ctx, unit, aura.stacks === 0 || aura.remaining <= TIMER_EPSILON);
    if (aura.kind === 'buff_aura_mastery') weighBlessings(ctx, unit);
    if (RADIATED_AURAS.includes(aura.id)) removeRadiatedAuras(ctx, unit, [aura.id]);
  },

  tick(ctx, unit, { runningCast }) {
    const devotion = unit.paladinDevotion;
    if (devotion) {
      devotion.blockIcdRemaining = Math.max(0, devotion.blockIcdRemaining - TICK_SECONDS);
      devotion.outOfCombatTime = unit.inCombat ? 0 : devotion.outOfCombatTime + TICK_SECONDS;
      devotion.ascensionRemaining = findAura(unit, ASCENSION.id)?.remaining ?? 0;
    }
    updateVeilboundMarch(ctx, unit);
    if (runningCast) pulseAegisDome(ctx, runningCast);
  },

  onGone(ctx, unit) {
    removeRadiatedAuras(ctx, unit);
    if (unit.dead && unit.paladinDevotion) Object.assign(unit.paladinDevotion, { value: 0, outOfCombatTime: 0 });
  },
};
