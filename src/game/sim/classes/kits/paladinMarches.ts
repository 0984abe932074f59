// Two ways to reach the enemy: through him (Veilbound March) and over him (Valkyr's Calling).
import type { EffectOf } from '../../../content/abilities/effect';
import { TICK_SECONDS, TIMER_EPSILON } from '../../../content/shared/constants';
import { distXZ, facingToward } from '../../../content/shared/geometry';
import { smoothstep } from '../../../content/shared/numbers';
import { removeAuras } from '../../auras/applyAura';
import { hindersMovement } from '../../auras/auraKinds';
import { hasLostControl } from '../../auras/control';
import { findAura } from '../../auras/find';
import { type AuraSpec, grantState } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { placeAura, softCapShare } from '../../casting/effects/steps';
import { cue, cueAt } from '../../combat/cues';
import { damageDoneMult, dealDamage } from '../../combat/damage';
import { hostilesInRadius } from '../../combat/relations';
import { dragToward, hoverAt, traceLeapPath } from '../../movement/forced';
import { standAt } from '../../movement/ground';
import { hasLineOfSight } from '../../movement/sight';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { closestApproach } from '../groundTraps';
import { ASCENSION, addDevotion } from './paladinAscension';

const MARCH = { id: 'veilbound_march', touch: 1.1, burstRadius: 10, burst: 36, ascendedBurst: 54, pull: 2, threat: 3 };
export const VEIL_MARK: AuraSpec = {
  id: 'veilbound_mark',
  name: 'Veil Mark',
  kind: 'dot',
  duration: 6,
  value: 12,
  tickInterval: 1,
  threatMult: 3,
  school: 'holy',
};
const FLIGHT = { seconds: 2, rising: 0.5, gliding: 1, lift: 5, arc: 0.75, landsBefore: 1.5 };

/** `value2`: ascended. `value3`: the first enemy has been marked. */
export function startVeilboundMarch(ctx: WorldContext, cast: Cast, effect: EffectOf<'veilboundMarch'>): void {
  const { caster } = cast;
  const { duration } = effect;
  removeAuras(ctx, caster, hindersMovement);
  const state = { value2: Number(cast.spentStates.has(ASCENSION.id)), value3: 0, unstoppable: true };
  placeAura(ctx, cast, caster, effect, { kind: 'buff_speed', duration, value: effect.speedMult, ...state });
  placeAura(
    ctx,
    cast,
    caster,
    { ...effect, auraId: `${MARCH.id}_armor` },
    { kind: 'buff_armor_pct', duration, value: effect.armorPct },
  );
}

function burstVeilboundMarch(ctx: WorldContext, unit: Entity, name: string, ascended: boolean): void {
  for (const marked of hostilesInRadius(ctx, unit, unit.pos, MARCH.burstRadius)) {
    if (!findAura(marked, VEIL_MARK.id, unit.id)) continue;
    const blow = { school: 'holy', ability: name, abilityId: MARCH.id, threat: { mult: MARCH.threat } } as const;
    dealDamage(ctx, unit, marked, ascended ? MARCH.ascendedBurst : MARCH.burst, blow);
    if (ascended) dragToward(ctx, marked, unit.pos, Math.min(MARCH.pull, distXZ(marked.pos, unit.pos) - 1));
  }
  cueAt(ctx, unit.pos, 'holy', 'nova', { radius: MARCH.burstRadius, ability: 'march_burst' });
}

export function updateVeilboundMarch(ctx: WorldContext, unit: Entity): void {
  const march = findAura(unit, MARCH.id);
  if (!march) return;
  for (const enemy of hostilesInRadius(ctx, unit, unit.pos, distXZ(unit.prevPos, unit.pos) + MARCH.touch)) {
    if (closestApproach(unit, enemy.pos) > MARCH.touch || findAura(enemy, VEIL_MARK.id, unit.id)) continue;
    grantState(ctx, unit, VEIL_MARK, enemy);
    if (!march.value3) addDevotion(unit, 1);
    march.value3 = 1;
  }
  if (march.remaining <= TICK_SECONDS + TIMER_EPSILON) burstVeilboundMarch(ctx, unit, march.name, march.value2 === 1);
}

export function startValkyrsCalling(
  ctx: WorldContext,
  cast: Cast,
  { min, max, radius, softCap }: EffectOf<'valkyrsCalling'>,
): void {
  const { caster, target } = cast;
  if (!target) return;
  const { name: abilityName, school } = cast.known.def;
  const share = Math.max(0, 1 - FLIGHT.landsBefore / distXZ(caster.pos, target.pos));
  const near = {
    x: caster.pos.x + (target.pos.x - caster.pos.x) * share,
    z: caster.pos.z + (target.pos.z - caster.pos.z) * share,
  };
  const path = { from: { ...caster.pos }, to: traceLeapPath(ctx, caster, near), elapsed: 0 };
  caster.chargeTargetId = null;
  caster.leap = undefined;
  caster.valkyrsCalling = {
    ...path,
    landingAoe: { min, max, radius, softCap },
    abilityName,
    school,
    ascended: cast.spentStates.has(ASCENSION.id),
  };
  grantState(ctx, caster, {
    id: cast.id,
    name: abilityName,
    kind: 'internal_cd',
    duration: FLIGHT.seconds + TICK_SECONDS,
    school,
  });
  cueAt(ctx, caster.pos, school, 'nova', { radius: 3, ability: 'calling_takeoff' });
}

type Flight = NonNullable<Entity['valkyrsCalling']>;

/** Straight up, across in a shallow arc, straight down. */
function fly(unit: Entity, { from, to, elapsed }: Flight): void {
  const progress = (start: number, seconds: number) => smoothstep(0, seconds, elapsed - start);
  const apex = Math.max(from.y, to.y) + FLIGHT.lift;
  const across = progress(FLIGHT.rising, FLIGHT.gliding);
  const diving = FLIGHT.rising + FLIGHT.gliding;
  const height =
    from.y + (apex - from.y) * progress(0, FLIGHT.rising) + (to.y - apex) * progress(diving, FLIGHT.seconds - diving);
  hoverAt(
    unit,
    from.x + (to.x - from.x) * across,
    height + FLIGHT.arc * Math.sin(Math.PI * across),
    from.z + (to.z - from.z) * across,
  );
  unit.facing = facingToward(unit.pos, to, unit.facing);
}

function strikeFromAbove(
  ctx: WorldContext,
  unit: Entity,
  { landingAoe, abilityName: ability, school, ascended }: Flight,
): void {
  const abilityId = 'valkyrs_calling';
  cueAt(ctx, unit.pos, school, 'nova', { radius: landingAoe.radius, ability: abilityId, sourceId: unit.id });
  if (ascended) cue(ctx, unit, unit, school, 'paladinAscensionImpact', { ability: abilityId, impact: 'area' });
  const victims = hostilesInRadius(ctx, unit, unit.pos, landingAoe.radius).filter((victim) =>
    hasLineOfSight(ctx, unit, victim),
  );
  const factor = softCapShare(landingAoe.softCap, victims.length) * damageDoneMult(unit, school);
  let dealt = 0;
  for (const victim of victims) {
    const amount = Math.round(ctx.rng.range(landingAoe.min, landingAoe.max) * factor);
    dealt += dealDamage(ctx, unit, victim, amount, { school, ability, abilityId, direct: true, area: true });
  }
  if (dealt > 0) addDevotion(unit, 1);
}

/** True while the flight owns the paladin. */
export function updateValkyrsCalling(ctx: WorldContext, unit: Entity): boolean {
  const flight = unit.valkyrsCalling;
  if (!flight) return false;
  if (unit.dead || hasLostControl(unit)) {
    unit.valkyrsCalling = undefined;
    return false;
  }
  flight.elapsed += TICK_SECONDS;
  if (flight.elapsed < FLIGHT.seconds - TIMER_EPSILON) {
    fly(unit, flight);
  } else {
    unit.valkyrsCalling = undefined;
    standAt(unit, flight.to.x, flight.to.y, flight.to.z);
    strikeFromAbove(ctx, unit, flight);
  }
  return true;
}
