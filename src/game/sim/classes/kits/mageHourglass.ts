// The Hourglass of Suspension stops time for one unit: a friend rests and heals, an enemy stands until he is hurt.

import type { EffectOf } from '../../../content/abilities/effect';
import { zoneAt } from '../../../content/activeWorld';
import { isInstanceSpace } from '../../../content/instances/space';
import { TICK_SECONDS, TIMER_EPSILON } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { type AuraSpec, grantState } from '../../auras/states';
import { stopCast } from '../../casting/advanceCast';
import type { Cast } from '../../casting/cast';
import { centreOf, spareFromSwings } from '../../casting/effects/steps';
import { type GroundEffect, placeGroundEffect } from '../../casting/groundEffects';
import { enterCombat } from '../../combat/engagement';
import { healOverTime } from '../../combat/healing';
import { hostilesInRadius, isHostileTo, partyTargetsAround, pvpController } from '../../combat/relations';
import { hasLineOfSight } from '../../movement/sight';
import type { Aura } from '../../world/aura';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { CROSSING_MARGIN } from '../groundTraps';

export const HOURGLASS_ID = 'temporal_hourglass';
/** A waiting hourglass is lost when its maker goes this far, or into another land. */
const TETHER = 300; // yards

export interface HourglassZone {
  effect: EffectOf<'temporalHourglass'>;
  sourceOrigin: Point;
}

function stopTimeFor(
  ctx: WorldContext,
  mage: Entity,
  unit: Entity,
  effect: EffectOf<'temporalHourglass'>,
  name: string,
): boolean {
  const aura = { id: HOURGLASS_ID, name, school: 'arcane' } as const;
  if (isHostileTo(ctx, mage, unit)) {
    const duration = pvpController(ctx, unit) ? effect.hostilePvpDuration : effect.hostilePveDuration;
    if (!grantState(ctx, mage, { ...aura, kind: 'incapacitate', duration, breaksOnDamage: true }, unit)) return false;
    spareFromSwings(mage, unit);
    return enterCombat(ctx, mage, unit);
  }
  if (unit.castingAbility) stopCast(ctx, unit);
  unit.autoAttack = false;
  const stasis: AuraSpec = {
    ...aura,
    kind: 'stasis',
    duration: effect.duration,
    value: unit === mage ? effect.selfCooldownRate : effect.allyCooldownRate,
    tickInterval: 1,
    temporalHealRemaining: Math.round(unit.maxHp * effect.healMaxHpPct),
    temporalHealTicksRemaining: Math.round(effect.duration),
  };
  return grantState(ctx, mage, stasis, unit);
}

/** In the order in which a cast chooses: friends before enemies, the mage before all. */
function candidates(ctx: WorldContext, mage: Entity, at: Point, radius: number): Entity[] {
  const friends = partyTargetsAround(ctx, mage, at, radius).sort((a, b) => Number(b === mage) - Number(a === mage));
  return [...friends, ...hostilesInRadius(ctx, mage, at, radius)];
}

export function castTemporalHourglass(ctx: WorldContext, cast: Cast, effect: EffectOf<'temporalHourglass'>): void {
  const { caster } = cast;
  const at = centreOf(cast);
  // One that lies in wait needs nobody's eyes: it takes whoever steps on it.
  const unit =
    distXZ(at, caster.pos) <= effect.selfRadius
      ? caster
      : candidates(ctx, caster, at, effect.captureRadius).find(
          (each) => each === caster || hasLineOfSight(ctx, caster, each),
        );
  const temporalHourglass = { effect, sourceOrigin: { ...caster.pos } };
  if (unit) stopTimeFor(ctx, caster, unit, effect, cast.known.def.name);
  else
    placeGroundEffect(ctx, cast, at, {
      radius: effect.captureRadius,
      duration: effect.groundDuration,
      temporalHourglass,
    });
}

/** The share of a step at which it entered the circle: 0 for one that began inside, above 1 for one that never did. */
function contact(from: Point, to: Point, { pos: centre, radius }: GroundEffect): number {
  const outside = distXZ(from, centre) ** 2 - radius ** 2;
  if (outside <= 0) return 0;
  const lengthSq = distXZ(from, to) ** 2;
  const toward = (centre.x - from.x) * (to.x - from.x) + (centre.z - from.z) * (to.z - from.z);
  const room = toward ** 2 - lengthSq * outside;
  return toward > 0 && room >= 0 ? (toward - Math.sqrt(room)) / lengthSq : Infinity;
}

/** It takes whoever touched it first. False once it has taken a unit, or its maker is gone. */
export function updateHourglassZone(
  ctx: WorldContext,
  mage: Entity,
  zone: GroundEffect,
  { effect, sourceOrigin: origin }: HourglassZone,
): boolean {
  const abroad = !isInstanceSpace(origin.x) && zoneAt(origin.x, origin.z) !== zoneAt(mage.pos.x, mage.pos.z);
  if (mage.dead || abroad || distXZ(origin, mage.pos) > TETHER) return false;
  // The steps of the tick in which it was set down were taken before it lay there.
  const isFresh = zone.duration - zone.remaining <= TICK_SECONDS + TIMER_EPSILON;
  return !candidates(ctx, mage, zone.pos, zone.radius + CROSSING_MARGIN)
    .map((unit) => ({ unit, at: contact(isFresh ? unit.pos : unit.prevPos, unit.pos, zone) }))
    .filter(({ at }) => at <= 1)
    .sort((a, b) => a.at - b.at || a.unit.id - b.unit.id)
    .some(({ unit }) => stopTimeFor(ctx, mage, unit, effect, zone.ability));
}

export function tickHourglassStasisHeal(ctx: WorldContext, mage: Entity, aura: Aura, unit: Entity): void {
  const { temporalHealRemaining: pool = 0, temporalHealTicksRemaining: ticks = 0 } = aura;
  if (pool <= 0 || ticks <= 0) return;
  const share = Math.ceil(pool / ticks);
  aura.temporalHealRemaining = pool - share;
  aura.temporalHealTicksRemaining = ticks - 1;
  healOverTime(ctx, mage, unit, share, aura);
}
