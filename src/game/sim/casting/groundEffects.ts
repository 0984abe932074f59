import { type Id, type School, type Span, TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import type { Point, Pos } from '../../content/shared/geometry';
import { applyAura } from '../auras/applyAura';
import { makeAura } from '../auras/makeAura';
import { kitOf } from '../classes/classHooks';
import { type FrostRing, type HunterTrap, updateFrostRing, updateHunterTrap } from '../classes/groundTraps';
import { applyIgnite } from '../classes/kits/mageFire';
import { type HourglassZone, updateHourglassZone } from '../classes/kits/mageHourglass';
import { cueAt } from '../combat/cues';
import { damageDoneMult, dealDamage } from '../combat/damage';
import { friendliesInRadius, hostilesInRadius } from '../combat/relations';
import { hasLineOfSight } from '../movement/sight';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import type { Cast } from './cast';

/** An area that pulses, or with one of the last three blocks, one that waits for somebody to step in. */
export interface GroundEffect extends Span {
  id: Id;
  sourceId: Id;
  pos: Pos;
  radius: number;
  duration: number;
  remaining: number;
  interval: number;
  tickTimer: number;
  school: School;
  /** The name shown. */
  ability: string;
  abilityId: string;
  spBonus?: number;
  threat?: { flat?: number; mult?: number };
  slowMult?: number;
  slowDuration?: number;
  igniteFrac?: number;
  allyBuffPct?: number;
  devotionOnFirstHit?: number;
  /** Seconds that its hits may still take off Frozen Orb. */
  orbCdr?: number;
  frostRing?: FrostRing;
  hunterTrap?: HunterTrap;
  temporalHourglass?: HourglassZone;
}

export function placeGroundEffect(
  ctx: WorldContext,
  { caster, id: abilityId, known: { def } }: Cast,
  at: Point,
  fields: Pick<GroundEffect, 'radius' | 'duration'> & Partial<GroundEffect>,
): GroundEffect {
  const { duration } = fields;
  const effect: GroundEffect = {
    id: ctx.nextId++,
    sourceId: caster.id,
    pos: ctx.groundPos(at.x, at.z),
    min: 0,
    max: 0,
    remaining: duration,
    interval: duration,
    tickTimer: duration,
    school: def.school,
    ability: def.name,
    abilityId,
    ...fields,
  };
  ctx.groundAoEs.push(effect);
  return effect;
}

/** They leave the list with the next tick, so this is safe while it is being walked. */
export function endGroundEffects(ctx: WorldContext, source: Entity, test: (effect: GroundEffect) => boolean): void {
  for (const effect of ctx.groundAoEs) {
    if (effect.sourceId !== source.id || effect.remaining <= 0 || !test(effect)) continue;
    effect.remaining = 0;
    cueAt(ctx, effect.pos, effect.school, 'end', { ability: effect.abilityId, sourceId: source.id });
  }
}

/** A storm that its caster left behind in a hall would fall upon the next party's foes. */
export function clearGroundEffects(ctx: WorldContext, isInside: (at: Point) => boolean): void {
  ctx.groundAoEs = ctx.groundAoEs.filter(({ pos }) => !isInside(pos));
  ctx.frozenOrbs = ctx.frozenOrbs.filter((orb) => !isInside(orb));
}

export function pulseGroundAoE(ctx: WorldContext, source: Entity, effect: GroundEffect): void {
  const { pos, radius, remaining, school, ability, abilityId, allyBuffPct, slowMult, slowDuration, threat } = effect;
  cueAt(ctx, pos, school, 'tick', { radius, ability: abilityId, sourceId: source.id, duration: remaining });
  if (allyBuffPct) {
    for (const ally of friendliesInRadius(ctx, source, pos, radius)) {
      const blessing = makeAura(
        source,
        'rune_of_power',
        ability,
        'buff_dmg_done',
        effect.interval + 1,
        allyBuffPct,
        school,
      );
      applyAura(ctx, ally, { ...blessing, grantedBy: abilityId });
    }
    return;
  }
  const victims = hostilesInRadius(ctx, source, pos, radius).filter((unit) => hasLineOfSight(ctx, source, unit));
  for (const victim of victims) {
    if (slowMult && slowDuration) {
      applyAura(ctx, victim, makeAura(source, `${abilityId}_slow`, ability, 'slow', slowDuration, slowMult, school));
    }
    const amount = (ctx.rng.range(effect.min, effect.max) + (effect.spBonus ?? 0)) * damageDoneMult(source, school);
    if (effect.igniteFrac) applyIgnite(ctx, source, victim, Math.round(Math.round(amount) * effect.igniteFrac));
    dealDamage(ctx, source, victim, Math.round(amount), { school, ability, abilityId, threat, area: true });
  }
  if (victims.length > 0) kitOf(source).onGroundPulse?.(ctx, source, effect, victims.length);
}

/** False when the effect is over. */
function updateGroundEffect(ctx: WorldContext, effect: GroundEffect): boolean {
  effect.remaining -= TICK_SECONDS;
  if (effect.remaining <= TIMER_EPSILON) return false;
  const source = ctx.entities.get(effect.sourceId);
  if (!source) return false;
  if (effect.frostRing) return updateFrostRing(ctx, source, effect, effect.frostRing);
  if (effect.hunterTrap) return updateHunterTrap(ctx, source, effect, effect.hunterTrap);
  if (effect.temporalHourglass) return updateHourglassZone(ctx, source, effect, effect.temporalHourglass);
  for (effect.tickTimer -= TICK_SECONDS; effect.tickTimer <= TIMER_EPSILON; effect.tickTimer += effect.interval) {
    if (!source.dead) pulseGroundAoE(ctx, source, effect);
  }
  return true;
}

export function updateGroundEffects(ctx: WorldContext): void {
  const effects = ctx.groundAoEs;
  for (let i = effects.length - 1; i >= 0; i--) {
    if (!updateGroundEffect(ctx, effects[i])) effects.splice(i, 1);
  }
}
