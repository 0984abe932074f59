// The trapper's loop: hook and bleed, build Momentum, leap out, and come back in harder.
import type { EffectOf } from '../../../content/abilities/effect';
import { abilityScalingBonus, combatPowerScaling, directBonus, tickCount } from '../../../content/abilities/power';
import { TIMER_EPSILON } from '../../../content/shared/constants';
import { removeAura } from '../../auras/applyAura';
import { findAura, hasAuraKind } from '../../auras/find';
import { type AuraSpec, addStacks, endState, grantState, stacksOf } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { shortenCooldown } from '../../casting/cooldowns';
import { echoDamage, foe, hit, land } from '../../casting/effects/steps';
import { modsOf } from '../../casting/known';
import { damageDoneMult, dealDamage } from '../../combat/damage';
import { enterCombat } from '../../combat/engagement';
import { hostilesInRadius } from '../../combat/relations';
import { hasLineOfSight } from '../../movement/sight';
import { startCharge } from '../../movement/steering';
import { afterArmor } from '../../pets/petAttacks';
import { livingPetOf } from '../../pets/pets';
import { sendPetAt } from '../../pets/petTargets';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { petStrike } from './hunterPack';

const FULL_MOMENTUM = 3;
const DAMAGE_PER_MOMENTUM = 0.15;
const REENTRY_STRIKE = { min: 18, max: 24, name: 'Bloodhook Re-entry' };
const BLOODTRAIL = { spreadReach: 5, spreadTargets: 2, spreadShare: 0.6, radius: 2, burst: 1.25, tear: 1.5, bite: 18 };

/** Holds the target's id, the wound's total and its length while he is under way. */
const HOOK: AuraSpec = { id: 'bloodhook_charge', name: 'Bloodhook', kind: 'internal_cd', duration: 3 };
const WOUND = { id: 'bloodhook_bleed', name: 'Bloodhook Wound', kind: 'dot' } as const;
const SPLINTERS = { id: 'shrapnel_wound', name: 'Shrapnel Wound', kind: 'dot' } as const;
const MOMENTUM: AuraSpec = {
  id: 'hunting_momentum',
  name: 'Hunting Momentum',
  kind: 'hunter_momentum',
  duration: 8,
  maxStacks: FULL_MOMENTUM,
};
const REENTRY: AuraSpec = { id: 'fieldcraft_reentry', name: 'Armed Re-entry', kind: 'hunter_reentry', duration: 12 };

function isOnBloodtrail(hunter: Entity): boolean {
  return hasAuraKind(hunter, 'hunter_bloodtrail');
}

interface Bleed {
  total: number;
  duration: number;
  interval: number;
}

function openWound(
  ctx: WorldContext,
  hunter: Entity,
  target: Entity,
  wound: typeof WOUND | typeof SPLINTERS,
  bleed: Bleed,
): void {
  if (target.dead) return;
  const { duration, interval } = bleed;
  const value = Math.max(1, Math.round((bleed.total / tickCount(bleed)) * damageDoneMult(hunter)));
  grantState(ctx, hunter, { ...wound, duration, value, tickInterval: interval, tickTimer: interval }, target);
  enterCombat(ctx, hunter, target);
}

export function startBloodhookCharge(ctx: WorldContext, cast: Cast, effect: EffectOf<'hunterBloodhook'>): void {
  const { caster: hunter, target } = cast;
  if (!target) return;
  const total = effect.bleedTotal * (effect.damageMult ?? 1) + abilityScalingBonus(cast.known, effect, hunter);
  startCharge(ctx, hunter, target);
  // A moment shorter than the aura, which must still be there when the rush gives up.
  hunter.chargeTimeLeft = HOOK.duration - TIMER_EPSILON;
  const wound = { value2: total, value3: effect.bleedDuration, tickInterval: effect.bleedInterval };
  grantState(ctx, hunter, { ...HOOK, value: target.id, ...wound });
  enterCombat(ctx, hunter, target);
}

/** Answers the Momentum behind an armed blow, 0 for any other. Full Momentum is used up with it. */
function spendReentry(ctx: WorldContext, hunter: Entity): number {
  const stacks = stacksOf(hunter, MOMENTUM);
  if (stacks === 0 || !endState(ctx, hunter, REENTRY)) return 0;
  if (stacks === FULL_MOMENTUM) endState(ctx, hunter, MOMENTUM);
  return stacks;
}

function strikeOnReentry(ctx: WorldContext, hunter: Entity, target: Entity, stacks: number): void {
  const fromPower = directBonus(hunter.rangedPower * combatPowerScaling.physicalShare, 0);
  const rolled = ctx.rng.range(REENTRY_STRIKE.min, REENTRY_STRIKE.max) * (1 + DAMAGE_PER_MOMENTUM * stacks);
  const blow = (rolled + fromPower) * (1 + modsOf(ctx, hunter).global.meleeDmgPct) * damageDoneMult(hunter);
  const marks = { school: 'physical', ability: REENTRY_STRIKE.name, direct: true } as const;
  dealDamage(ctx, hunter, target, afterArmor(blow, hunter, target), marks);
}

export function finishBloodhookCharge(
  ctx: WorldContext,
  hunter: Entity,
  target: Entity | undefined,
  arrived: boolean,
): void {
  const hook = findAura(hunter, HOOK.id);
  if (!hook) return;
  removeAura(ctx, hunter, hook);
  if (!arrived || target?.id !== hook.value || target.dead) {
    shortenCooldown(hunter, 'bloodhook');
    return;
  }
  const bleed = { total: hook.value2 ?? 0, duration: hook.value3 ?? 0, interval: hook.tickInterval ?? 0 };
  openWound(ctx, hunter, target, WOUND, bleed);
  if (isOnBloodtrail(hunter)) {
    const beside = hostilesInRadius(ctx, hunter, target.pos, BLOODTRAIL.spreadReach).filter((unit) => unit !== target);
    const lesser = { ...bleed, total: Math.round(bleed.total * BLOODTRAIL.spreadShare) };
    for (const unit of beside.slice(0, BLOODTRAIL.spreadTargets)) openWound(ctx, hunter, unit, WOUND, lesser);
  }
  const stacks = spendReentry(ctx, hunter);
  if (stacks > 0) strikeOnReentry(ctx, hunter, target, stacks);
}

function tearWound(ctx: WorldContext, { caster, known }: Cast, target: Entity, share = 1): void {
  const wound = findAura(target, WOUND.id, caster.id);
  if (!wound) return;
  dealDamage(ctx, caster, target, wound.value * share, { school: 'physical', ability: known.def.name, indirect: true });
}

function rendWound(ctx: WorldContext, cast: Cast, target: Entity, damage: number): void {
  const { caster: hunter } = cast;
  tearWound(ctx, cast, target);
  const wound = findAura(target, WOUND.id, hunter.id);
  if (wound) Object.assign(wound, { remaining: wound.duration, tickTimer: wound.tickInterval });
  const stacks = stacksOf(hunter, MOMENTUM);
  if (stacks < FULL_MOMENTUM) addStacks(ctx, hunter, MOMENTUM, 0);
  else {
    echoDamage(ctx, cast, target, damage * DAMAGE_PER_MOMENTUM * stacks, MOMENTUM.name);
    endState(ctx, hunter, MOMENTUM);
  }
  const pet = isOnBloodtrail(hunter) && !target.dead && livingPetOf(ctx, hunter.id);
  if (!pet) return;
  sendPetAt(pet, target);
  petStrike(ctx, pet, target, { min: BLOODTRAIL.bite, max: BLOODTRAIL.bite }, 'Bloodtrail Assault');
}

export function onSurvivalStrikeHit(ctx: WorldContext, cast: Cast, target: Entity, damage: number): void {
  if (cast.id === 'mongoose_bite') rendWound(ctx, cast, target, damage);
  if (cast.id !== 'raptor_strike') return;
  addStacks(ctx, cast.caster, MOMENTUM);
  echoDamage(ctx, cast, target, damage * DAMAGE_PER_MOMENTUM * spendReentry(ctx, cast.caster), MOMENTUM.name);
}

export function shrapnelCharge(ctx: WorldContext, cast: Cast, effect: EffectOf<'hunterShrapnel'>): void {
  const { caster: hunter } = cast;
  const target = foe(ctx, cast);
  if (!target) return;
  const trailing = isOnBloodtrail(hunter);
  const primary = { min: effect.primaryMin, max: effect.primaryMax };
  const bonus = abilityScalingBonus(cast.known, effect, hunter);
  hit(ctx, cast, target, primary, bonus, { share: trailing ? BLOODTRAIL.burst : 1 });
  tearWound(ctx, cast, target, trailing ? BLOODTRAIL.tear : 1);

  const around = hostilesInRadius(ctx, hunter, target.pos, effect.radius + (trailing ? BLOODTRAIL.radius : 0)).filter(
    (unit) => unit !== target && hasLineOfSight(ctx, target, unit),
  );
  const bleed = { total: effect.spreadTotal, duration: effect.spreadDuration, interval: effect.spreadInterval };
  for (const unit of around.slice(0, effect.maxTargets - 1)) {
    if (!land(ctx, cast, unit)) continue;
    hit(ctx, cast, unit, { min: effect.splashMin, max: effect.splashMax }, 0);
    openWound(ctx, hunter, unit, SPLINTERS, bleed);
  }
}

/** Trailbreak keeps the Momentum that he has, and arms the blow with which he comes back. */
export function armReentry(ctx: WorldContext, hunter: Entity): void {
  const stacks = stacksOf(hunter, MOMENTUM);
  if (stacks === 0) return;
  addStacks(ctx, hunter, MOMENTUM, 0);
  grantState(ctx, hunter, { ...REENTRY, value: stacks, stacks });
}
