// What lies on the ground and waits: the mage's ring of frost and the hunter's traps.
import type { EffectOf } from '../../content/abilities/effect';
import { type Id, TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import { clamp } from '../../content/shared/formulas';
import { distXZ, type Point } from '../../content/shared/geometry';
import { clamp01 } from '../../content/shared/numbers';
import { applyAura } from '../auras/applyAura';
import { applyRootAura, diminishedControlDuration } from '../auras/control';
import { makeAura } from '../auras/makeAura';
import type { Cast } from '../casting/cast';
import { centreOf } from '../casting/effects/steps';
import { endGroundEffects, type GroundEffect, placeGroundEffect } from '../casting/groundEffects';
import { hasTalent } from '../casting/known';
import { enemyRefusal } from '../casting/targeting';
import { cueAt } from '../combat/cues';
import { enterCombat } from '../combat/engagement';
import { hostilesInRadius } from '../combat/relations';
import { hasLineOfSight } from '../movement/sight';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { onHunterTrapTriggered } from './kits/hunter';

/** Nothing runs further in one tick, so who crossed the edge is still within this of it. */
export const CROSSING_MARGIN = 2; // yards
const IDLE_CUE = { ticks: 40, radius: 0.8 };
const WIDE_JAWS_SLOW = 0.6;

export interface FrostRing {
  freezeDuration: number;
  innerRadius: number;
  /** Each unit is frozen once. */
  triggeredIds: Set<Id>;
}

export interface HunterTrap {
  armRemaining: number;
  freezeDuration: number;
  /** Present on a trap that roots and slows, absent on one that stuns. */
  jaws?: { slowMult: number; slowDuration: number };
}

/** How near the unit's last step came to a point. */
export function closestApproach({ prevPos: from, pos: to }: Entity, point: Point): number {
  const dx = to.x - from.x;
  const dz = to.z - from.z;
  const along = clamp01(((point.x - from.x) * dx + (point.z - from.z) * dz) / (dx * dx + dz * dz || 1));
  return Math.hypot(from.x + dx * along - point.x, from.z + dz * along - point.z);
}

function crossers(ctx: WorldContext, source: Entity, { pos, radius }: GroundEffect, innerRadius = 0): Entity[] {
  return hostilesInRadius(ctx, source, pos, radius + CROSSING_MARGIN).filter((unit) => {
    return (
      closestApproach(unit, pos) <= radius && Math.max(distXZ(unit.pos, pos), distXZ(unit.prevPos, pos)) >= innerRadius
    );
  });
}

export function createFrostRing(
  ctx: WorldContext,
  cast: Cast,
  effect: EffectOf<'aoeRoot'>,
  ring: { innerRadius: number; duration: number },
): void {
  const { radius } = effect;
  const frostRing = {
    freezeDuration: effect.duration,
    innerRadius: clamp(ring.innerRadius, 0, radius),
    triggeredIds: new Set<Id>(),
  };
  placeGroundEffect(ctx, cast, centreOf(cast), { radius, duration: ring.duration, frostRing });
}

export function updateFrostRing(ctx: WorldContext, source: Entity, effect: GroundEffect, ring: FrostRing): true {
  for (const unit of crossers(ctx, source, effect, ring.innerRadius)) {
    if (ring.triggeredIds.has(unit.id)) continue;
    ring.triggeredIds.add(unit.id);
    enterCombat(ctx, source, unit);
    applyRootAura(ctx, source, unit, effect.ability, `${effect.abilityId}_root`, ring.freezeDuration, effect.school);
  }
  return true;
}

/** A hunter has one trap. */
function layTrap(
  ctx: WorldContext,
  cast: Cast,
  at: Point,
  radius: number,
  duration: number,
  hunterTrap: HunterTrap,
): void {
  endGroundEffects(ctx, cast.caster, (effect) => effect.hunterTrap !== undefined);
  placeGroundEffect(ctx, cast, at, { radius, duration, hunterTrap });
  cueAt(ctx, at, 'frost', 'nova', { radius, ability: 'trap_laid' });
}

export function placeFrostTrap(
  ctx: WorldContext,
  cast: Cast,
  effect: EffectOf<'aoeRoot'>,
  trap: { armTime: number; lifetime: number },
): void {
  layTrap(ctx, cast, cast.caster.pos, effect.radius, trap.lifetime, {
    armRemaining: trap.armTime,
    freezeDuration: effect.duration,
  });
}

export function placeFrostjawTrap(ctx: WorldContext, cast: Cast, effect: EffectOf<'frostjawTrap'>): void {
  const { caster } = cast;
  const { radius, lifetime, armTime, rootDuration, slowMult, slowDuration } = effect;
  const target = ctx.entities.get(caster.targetId ?? -1);
  const inReach =
    target && !enemyRefusal(ctx, caster, target) && distXZ(caster.pos, target.pos) <= cast.known.def.range;
  const { pos } = inReach && hasLineOfSight(ctx, caster, target) ? target : caster;
  layTrap(ctx, cast, pos, radius, lifetime, {
    armRemaining: armTime,
    freezeDuration: rootDuration,
    jaws: { slowMult, slowDuration },
  });
}

function spring(
  ctx: WorldContext,
  hunter: Entity,
  effect: GroundEffect,
  { jaws, freezeDuration }: HunterTrap,
  victim: Entity,
): void {
  const { ability: name, abilityId, school } = effect;
  enterCombat(ctx, hunter, victim);
  if (!jaws) {
    const seconds = diminishedControlDuration(ctx, hunter, victim, 'controlledStun', freezeDuration);
    if (seconds !== null)
      applyAura(ctx, victim, makeAura(hunter, `${abilityId}_freeze`, name, 'stun', seconds, 0, school));
    return;
  }
  const wide = hasTalent(ctx, hunter, 'hun_r11_wide_jaws');
  const slowSeconds = jaws.slowDuration + (wide ? freezeDuration : 0);
  for (const unit of hostilesInRadius(ctx, hunter, effect.pos, effect.radius)) {
    if (wide || unit === victim)
      applyAura(ctx, unit, makeAura(hunter, `${abilityId}_freeze`, name, 'root', freezeDuration, 0, school));
    applyAura(
      ctx,
      unit,
      makeAura(hunter, `${abilityId}_slow`, name, 'slow', slowSeconds, wide ? WIDE_JAWS_SLOW : jaws.slowMult, school),
    );
  }
  onHunterTrapTriggered(ctx, hunter, effect.pos);
}

/** False once it has sprung. */
export function updateHunterTrap(ctx: WorldContext, hunter: Entity, effect: GroundEffect, trap: HunterTrap): boolean {
  const { pos, school, abilityId: ability } = effect;
  if (trap.armRemaining > TIMER_EPSILON) {
    trap.armRemaining -= TICK_SECONDS;
    return true;
  }
  if (ctx.tickCount % IDLE_CUE.ticks === 0) cueAt(ctx, pos, school, 'nova', { radius: IDLE_CUE.radius, ability });
  const [victim] = crossers(ctx, hunter, effect);
  if (!victim) return true;
  spring(ctx, hunter, effect, trap, victim);
  cueAt(ctx, pos, school, 'nova', { radius: effect.radius, ability });
  return false;
}
