// Fire lives on critical strikes: each leaves a burn, and two in a row buy a great spell at once.
import { findEffect } from '../../../content/abilities/effect';
import { EXHAUSTIONS } from '../../auras/exhaustion';
import { findAura, hasAuraKind } from '../../auras/find';
import { type AuraSpec, endState, grantState, rollWound } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { shortenCooldown } from '../../casting/cooldowns';
import { knowsAbility, modsOf } from '../../casting/known';
import { cue, cueAt } from '../../combat/cues';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { classMessages } from '../messages';

const STREAK_SPELLS = ['fireball', 'pyroblast', 'fire_blast', 'scorch', 'dragons_breath', 'meteor'];
const IGNITION_SHARE = 0.3;
const CAUTERIZE = { health: 0.3, burn: 0.04, color: '#ff7a1a' };

const fire = { school: 'fire' } as const;
const HEATING_UP: AuraSpec = { ...fire, id: 'heating_up', name: 'Heating Up', kind: 'internal_cd', duration: 10 };
const streak = { ...fire, name: 'Hot Streak', duration: 12, empowerAbilities: ['pyroblast', 'flamestrike'] };
const HOT_STREAK: AuraSpec[] = [
  { ...streak, id: 'hot_streak', kind: 'next_cast_free' },
  { ...streak, id: 'hot_streak_instant', kind: 'next_cast_instant' },
];
const IGNITE: AuraSpec = {
  ...fire,
  id: 'ignite',
  name: 'Ignite',
  kind: 'dot',
  duration: 6,
  tickInterval: 2,
  finalDamage: true,
};
const FATIGUE = EXHAUSTIONS.cauterize_fatigue;
const CAUTERIZING: AuraSpec = {
  ...fire,
  id: 'cauterizing',
  name: 'Cauterized',
  kind: 'dot',
  duration: 6,
  tickInterval: 1,
};

export function updateHeatingUp(ctx: WorldContext, { caster, id, result }: Cast): void {
  if (!STREAK_SPELLS.includes(id) || !result.connected) return;
  const heated = endState(ctx, caster, HEATING_UP);
  if (!result.crit) return;
  if (!hasAuraKind(caster, 'combustion')) shortenCooldown(caster, 'combustion', 1);
  for (const aura of heated ? HOT_STREAK : [HEATING_UP]) grantState(ctx, caster, aura);
  if (heated) cue(ctx, caster, caster, 'fire', 'procSurge');
}

export function igniteOnCrit(
  ctx: WorldContext,
  { caster, known, mods }: Cast,
  target: Entity,
  damage: number,
  crit: boolean,
): void {
  if (!crit || known.def.school !== 'fire') return;
  const share = mods.global.ignitionPct + (knowsAbility(ctx, caster, 'ignition') ? IGNITION_SHARE : 0);
  applyIgnite(ctx, caster, target, damage * share);
}

export function applyIgnite(ctx: WorldContext, source: Entity, target: Entity, amount: number): void {
  rollWound(ctx, source, target, IGNITE, amount);
}

export function tryCauterize(ctx: WorldContext, mage: Entity): boolean {
  if (modsOf(ctx, mage).spec !== 'fire' || findAura(mage, FATIGUE.id)) return false;
  mage.hp = Math.max(1, Math.round(mage.maxHp * CAUTERIZE.health));
  grantState(ctx, mage, FATIGUE);
  grantState(ctx, mage, { ...CAUTERIZING, value: Math.max(1, Math.round(mage.maxHp * CAUTERIZE.burn)) });
  cue(ctx, mage, mage, 'fire', 'wardBloom');
  ctx.emit({ type: 'log', text: classMessages.cauterized, color: CAUTERIZE.color, pid: mage.id });
  return true;
}

/** The rock is seen falling while the bar runs, and lands as it fills. */
export function announceMeteor(ctx: WorldContext, { id, caster, aim, known }: Cast, duration: number): void {
  if (id !== 'meteor' || !aim) return;
  const radius = findEffect(known.effects, 'aoeDamage')?.radius;
  cueAt(ctx, aim, 'fire', 'meteorFall', { radius, duration, sourceId: caster.id, ability: id });
}
