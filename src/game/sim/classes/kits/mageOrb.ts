import type { EffectOf } from '../../../content/abilities/effect';
import { abilityScalingBonus } from '../../../content/abilities/power';
import { type Id, type Span, TICK_SECONDS, TIMER_EPSILON } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import { type AuraSpec, addStacks, grantState } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { cueAt } from '../../combat/cues';
import { damageDoneMult, dealDamage } from '../../combat/damage';
import { hostilesInRadius } from '../../combat/relations';
import { hasLineOfSight } from '../../movement/sight';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { ICICLES } from './mageFrost';

const ORB_SPEED = 4; // yards a second
/** It hangs over an enemy this near, so that its pulses aren't wasted beyond him. */
const HALT_DISTANCE = 2; // yards
const ORB_SLOW: Omit<AuraSpec, 'name'> = {
  id: 'frozen_orb_slow',
  kind: 'slow',
  duration: 2,
  value: 0.7,
  school: 'frost',
};

export interface FrozenOrb extends Point, Span {
  sourceId: Id;
  dirX: number;
  dirZ: number;
  radius: number;
  spBonus: number;
  remaining: number;
  interval: number;
  pulseTimer: number;
  abilityName: string;
  abilityId: string;
  halted: boolean;
}

export function launchFrozenOrb(ctx: WorldContext, { caster, id, known }: Cast, effect: EffectOf<'frozenOrb'>): void {
  const { min, max, radius, duration, interval } = effect;
  const { x, z } = caster.pos;
  const flight = { sourceId: caster.id, radius, dirX: Math.sin(caster.facing), dirZ: Math.cos(caster.facing) };
  cueAt(ctx, caster.pos, 'frost', 'nova', { radius, ability: id });
  cueAt(ctx, caster.pos, 'frost', 'orb', { ...flight, phase: 'release', ability: id, speed: ORB_SPEED, duration });
  const pulses = { min, max, spBonus: abilityScalingBonus(known, effect, caster), interval, pulseTimer: interval };
  ctx.frozenOrbs.push({
    ...flight,
    ...pulses,
    x,
    z,
    remaining: duration,
    abilityName: known.def.name,
    abilityId: id,
    halted: false,
  });
}

export function endFrozenOrbs(ctx: WorldContext, mage: Entity, test: (orb: FrozenOrb) => boolean): void {
  const ended = ctx.frozenOrbs.filter((orb) => orb.sourceId === mage.id && test(orb));
  for (const orb of ended) cueAt(ctx, orb, 'frost', 'end', { ability: orb.abilityId, sourceId: mage.id });
  ctx.frozenOrbs = ctx.frozenOrbs.filter((orb) => !ended.includes(orb));
}

function pulseFrozenOrb(ctx: WorldContext, orb: FrozenOrb, mage: Entity): void {
  const { radius, abilityId, abilityName: name } = orb;
  cueAt(ctx, orb, 'frost', 'nova', { radius, ability: abilityId });
  const victims = hostilesInRadius(ctx, mage, orb, radius).filter((unit) => hasLineOfSight(ctx, mage, unit));
  for (const victim of victims) {
    grantState(ctx, mage, { ...ORB_SLOW, name }, victim);
    const amount = Math.round((ctx.rng.range(orb.min, orb.max) + orb.spBonus) * damageDoneMult(mage, 'frost'));
    dealDamage(ctx, mage, victim, amount, { school: 'frost', ability: name, abilityId, area: true });
  }
  if (victims.length > 0) addStacks(ctx, mage, ICICLES);
}

/** False when it has melted. */
function drift(ctx: WorldContext, orb: FrozenOrb): boolean {
  const mage = ctx.entities.get(orb.sourceId);
  if (!mage || mage.dead) return false;
  const halted = hostilesInRadius(ctx, mage, orb, HALT_DISTANCE).length > 0;
  if (halted !== orb.halted)
    cueAt(ctx, orb, 'frost', 'orb', { phase: halted ? 'halt' : 'resume', sourceId: mage.id, ability: orb.abilityId });
  orb.halted = halted;
  const step = halted ? 0 : ORB_SPEED * TICK_SECONDS;
  orb.x += orb.dirX * step;
  orb.z += orb.dirZ * step;
  orb.remaining -= TICK_SECONDS;
  orb.pulseTimer -= TICK_SECONDS;
  if (orb.pulseTimer <= TIMER_EPSILON) {
    orb.pulseTimer += orb.interval;
    pulseFrozenOrb(ctx, orb, mage);
  }
  return orb.remaining > TIMER_EPSILON;
}

export function updateFrozenOrbs(ctx: WorldContext): void {
  const orbs = ctx.frozenOrbs;
  for (let i = orbs.length - 1; i >= 0; i--) if (!drift(ctx, orbs[i])) orbs.splice(i, 1);
}
