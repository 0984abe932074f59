// Frost wins by shattering: it freezes a target, or treats it as frozen, and strikes while that lasts.
import { findEffect } from '../../../content/abilities/effect';
import { findAura, hasAuraKind } from '../../auras/find';
import { type AuraSpec, addStacks, grantState, spendCharge, stacksOf } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { knowsAbility } from '../../casting/known';
import { cue } from '../../combat/cues';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';

const FROZEN_LANCE_FACTOR = 3;
const SHATTER_CRIT = 0.3;
const CHANCE = { fingers: 0.15, brainFreeze: 0.2 };
const AS_IF_FROZEN = 'as_if_frozen';

const frost = { school: 'frost' } as const;
export const ICICLES: AuraSpec = {
  ...frost,
  id: 'icicles',
  name: 'Icicles',
  kind: 'icicles',
  duration: 30,
  maxStacks: 5,
};
const FINGERS: AuraSpec = {
  ...frost,
  id: 'fingers_of_frost',
  name: 'Fingers of Frost',
  kind: 'fingers_of_frost',
  duration: 15,
  value: 0,
  maxStacks: 2,
};
const WINTERS_CHILL: AuraSpec = {
  ...frost,
  id: 'winters_chill',
  name: "Winter's Chill",
  kind: 'winters_chill',
  duration: 6,
  charges: 2,
};
const brainFreeze = { ...frost, name: 'Brain Freeze', duration: 15, empowerAbilities: ['flurry'] };
const BRAIN_FREEZE: AuraSpec[] = [
  { ...brainFreeze, id: 'brain_freeze', kind: 'next_cast_free' },
  { ...brainFreeze, id: 'brain_freeze_instant', kind: 'next_cast_instant' },
];

function isFrozen(target: Entity): boolean {
  return target.auras.some(({ kind, school }) => kind === 'root' || (kind === 'stun' && school === 'frost'));
}

function shatters(cast: Cast, target: Entity): boolean {
  return isFrozen(target) || (target === cast.target && cast.spentStates.has(AS_IF_FROZEN));
}

/** True ice costs nothing; else the chill on the target is used before the mage's own Fingers. */
export function spendFrostStates(ctx: WorldContext, cast: Cast): void {
  const { caster, target, id } = cast;
  if (
    !target ||
    !cast.hostile ||
    id === 'flurry' ||
    isFrozen(target) ||
    !findEffect(cast.known.effects, 'directDamage')
  )
    return;
  const chill = findAura(target, WINTERS_CHILL.id, caster.id);
  if (chill) spendCharge(ctx, target, chill);
  else if (id === 'ice_lance' && stacksOf(caster, FINGERS) > 0) addStacks(ctx, caster, FINGERS, -1);
  else return;
  cast.spentStates.add(AS_IF_FROZEN);
}

export function frozenHitMult(_ctx: WorldContext, cast: Cast, target: Entity): number {
  return cast.id === 'ice_lance' && shatters(cast, target) ? FROZEN_LANCE_FACTOR : 1;
}

export function frozenCritBonus(ctx: WorldContext, cast: Cast, target: Entity): number {
  if (!shatters(cast, target)) return 0;
  // Against a rooted target everybody's roll has counted this talent already.
  const mastery = hasAuraKind(target, 'root') ? 0 : cast.mods.global.critVsRooted;
  return mastery + (knowsAbility(ctx, cast.caster, 'shatter') ? SHATTER_CRIT : 0);
}

export function addFingersOfFrost(ctx: WorldContext, mage: Entity): void {
  if (stacksOf(mage, FINGERS) === FINGERS.maxStacks) return;
  addStacks(ctx, mage, FINGERS);
  cue(ctx, mage, mage, 'frost', 'procSurge');
}

export function afterFrostImpact(ctx: WorldContext, { caster, id, target, result }: Cast): void {
  if (!target || !result.connected) return;
  if (id === 'flurry' && !target.dead) grantState(ctx, caster, WINTERS_CHILL, target);
  if (id !== 'frostbolt') return;
  if (knowsAbility(ctx, caster, 'glacial_spike')) addStacks(ctx, caster, ICICLES);
  if (ctx.rng.chance(CHANCE.fingers)) addFingersOfFrost(ctx, caster);
  if (!knowsAbility(ctx, caster, 'flurry') || !ctx.rng.chance(CHANCE.brainFreeze)) return;
  for (const aura of BRAIN_FREEZE) grantState(ctx, caster, aura);
  cue(ctx, caster, caster, 'frost', 'procSurge');
}
