// Ruin gathers with small spells and is spent on great ones.
import type { KnownAbility } from '../../../content/abilities/ability';
import { type EffectOf, findEffect } from '../../../content/abilities/effect';
import { limitBearers, removeAura } from '../../auras/applyAura';
import { bearersOf, findAura } from '../../auras/find';
import { type AuraSpec, addStacks, grantState, stacksOf } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { echoDamage, foe, noteDamage } from '../../casting/effects/steps';
import { knowsAbility } from '../../casting/known';
import { cue } from '../../combat/cues';
import { dealDamage } from '../../combat/damage';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { countTo } from '../procs';

const FULL_RUIN = 5;
const RUIN_GAINS: Record<string, number> = { shadow_bolt: 1, conflagrate: 1, shadowburn: 2 };
const DESOLATED_BOLT_SPEED = 1.4;
const BRAND_SHARE = { others: 0.3, own: 0.15 };

const fire = { school: 'fire' } as const;
export const RUIN: AuraSpec = {
  ...fire,
  id: 'destruction_ruin',
  name: 'Ruin',
  kind: 'destruction_ruin',
  duration: 20,
  maxStacks: FULL_RUIN,
};
const DESOLATION: AuraSpec = {
  ...fire,
  id: 'desolation',
  name: 'Desolation',
  kind: 'desolation',
  duration: 15,
  maxStacks: 2,
};
const BRAND = {
  ...fire,
  id: 'ruinous_brand',
  name: 'Ruinous Brand',
  kind: 'ruinous_brand',
  value: BRAND_SHARE.others,
} as const;
const CLAIM = { ...fire, id: 'duskfire_claim_mark', name: 'Duskfire Claim', kind: 'mark' } as const;

/** A gain at full Ruin buys no time. */
export function gainRuin(ctx: WorldContext, warlock: Entity, amount: number): void {
  if (amount >= 1 && stacksOf(warlock, RUIN) < FULL_RUIN) addStacks(ctx, warlock, RUIN, amount);
}

export function desolated(warlock: Entity, known: KnownAbility): KnownAbility {
  if (!known.def.ruinCost || stacksOf(warlock, DESOLATION) === 0) return known;
  const effects = known.effects.map((effect) => (effect.type === 'groundAoE' ? { ...effect, delayed: false } : effect));
  return { ...known, effects, castTime: known.castTime / DESOLATED_BOLT_SPEED };
}

export function spendRuin(ctx: WorldContext, { caster, known: { def } }: Cast): void {
  if (!def.ruinCost) return;
  addStacks(ctx, caster, RUIN, -def.ruinCost);
  addStacks(ctx, caster, DESOLATION, -1);
}

export function conflagrateImmolate(ctx: WorldContext, cast: Cast): void {
  const { caster } = cast;
  const target = foe(ctx, cast);
  const burn = target && findAura(target, 'immolate', caster.id);
  if (!target || !burn) return;
  burn.remaining -= burn.tickInterval ?? 3;
  if (burn.remaining <= 0) removeAura(ctx, target, burn);
  const blow = { school: burn.school, ability: cast.known.def.name, abilityId: cast.id, direct: true };
  noteDamage(ctx, cast, target, dealDamage(ctx, caster, target, burn.value, blow), false);
  if (knowsAbility(ctx, caster, DESOLATION.id) && countTo(caster, DESOLATION.id, 2)) addStacks(ctx, caster, DESOLATION);
}

export function applyRuinousBrand(
  ctx: WorldContext,
  cast: Cast,
  { duration, charges }: EffectOf<'ruinousBrand'>,
): void {
  const target = foe(ctx, cast);
  if (!target) return;
  limitBearers(ctx, cast.caster, BRAND.id, target);
  grantState(ctx, cast.caster, { ...BRAND, duration, stacks: charges }, target);
}

export function claimForDuskfire(ctx: WorldContext, cast: Cast, { duration, ruin }: EffectOf<'duskfireClaim'>): void {
  const target = foe(ctx, cast);
  if (target) grantState(ctx, cast.caster, { ...CLAIM, duration, value: ruin }, target);
}

export function collectClaim(ctx: WorldContext, warlock: Entity, fallen: Entity): void {
  gainRuin(ctx, warlock, findAura(fallen, CLAIM.id, warlock.id)?.value ?? 0);
}

function copyToBrand(ctx: WorldContext, cast: Cast): void {
  const { caster, known } = cast;
  const [branded] =
    knowsAbility(ctx, caster, BRAND.id) && findEffect(known.effects, 'directDamage')
      ? bearersOf(ctx, caster, BRAND.id)
      : [];
  const brand = branded && findAura(branded, BRAND.id, caster.id);
  if (!brand) return;
  brand.stacks = (brand.stacks ?? 1) - 1;
  if (brand.stacks <= 0) removeAura(ctx, branded, brand);
  cue(ctx, caster, branded, known.def.school, known.def.projectileFx ?? 'projectile', { ability: cast.id });
  echoDamage(
    ctx,
    cast,
    branded,
    cast.result.damage * (branded === cast.target ? BRAND_SHARE.own : brand.value),
    BRAND.name,
  );
}

export function afterDestructionImpact(ctx: WorldContext, cast: Cast): void {
  if (cast.result.damage <= 0) return;
  gainRuin(ctx, cast.caster, RUIN_GAINS[cast.id] ?? 0);
  copyToBrand(ctx, cast);
}
