// Units moved by force rather than by their own steps: knockbacks, pulls, leaps and blinks.
import type { AbilityDef } from '../../content/abilities/ability';
import type { EffectOf } from '../../content/abilities/effect';
import { TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import { angleToward, distXZ, type Point, type Pos } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { applyAura, removeAura } from '../auras/applyAura';
import { hasLostControl, isRooted } from '../auras/control';
import { hasAuraKind } from '../auras/find';
import { makeAura } from '../auras/makeAura';
import { kitOf } from '../classes/classHooks';
import { cueAt } from '../combat/cues';
import { damageDoneMult, dealDamage } from '../combat/damage';
import { enterCombat } from '../combat/engagement';
import { hostilesInRadius } from '../combat/relations';
import { ignoreDoorHere } from '../instances/doors';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { pushOutOfColliders } from './colliders';
import {
  crossesBarrier,
  isDeepWater,
  isSteepGround,
  placeOnGround,
  standAt,
  supportHeight,
  tooSteep,
  walkingHeight,
} from './ground';
import { hasLineOfSight } from './sight';
import { resolveMove } from './steering';

const PIECE = 0.5; // yards: the ground is looked at this often along the way
/** A body pushed further than this from where it was going has met a wall. */
const BLOCKED_BEYOND = 0.125; // yards
/** What is no higher than this above the take-off, a leap clears. */
const LEAP_LIFT = 1.5; // yards
const LEAP = { height: 3, speed: 28, shortest: 0.45 };
const PULL_SUFFIX = '_pull';

type Leap = NonNullable<Entity['leap']>;

function isImmovable(unit: Entity): boolean {
  return hasAuraKind(unit, 'ice_block') || hasAuraKind(unit, 'stasis') || unit.auras.some((aura) => aura.unstoppable);
}

function canBeDisplaced(unit: Entity): boolean {
  return !unit.dead && !unit.mobBoss && !unit.template?.dummy && !isImmovable(unit);
}

/** Slides a body over the ground until water, a cliff or a wall stops it. Answers how far it was pushed. */
function shove(ctx: WorldContext, unit: Entity, heading: number, distance: number, overFences = false): number {
  const { seed } = ctx.cfg;
  let { x, z } = unit.pos;
  let pushed = 0;
  while (pushed < distance - 1e-6) {
    const piece = Math.min(PIECE, distance - pushed);
    const goal = { x: x + Math.sin(heading) * piece, z: z + Math.cos(heading) * piece };
    if (isDeepWater(seed, goal.x, goal.z) || tooSteep(seed, x, z, goal.x, goal.z) || crossesBarrier(x, z, goal.z))
      break;
    const reached = resolveMove(ctx, x, z, goal.x, goal.z, MOVEMENT.bodyRadius, unit, overFences);
    ({ x, z } = reached);
    pushed += piece;
    if (distXZ(reached, goal) > BLOCKED_BEYOND) break;
  }
  if (pushed === 0) return 0;
  standAt(unit, x, Math.max(walkingHeight(seed, x, z), supportHeight(seed, x, z, unit.pos.y + 0.001)), z);
  ignoreDoorHere(ctx, unit);
  ctx.rebucket(unit);
  return pushed;
}

export function applyKnockback(
  ctx: WorldContext,
  source: Pick<Entity, 'id' | 'pos' | 'facing'>,
  target: Entity,
  yards: number,
): number {
  if (target.template?.dummy || (target.id !== source.id && isImmovable(target))) return 0;
  const heading = distXZ(source.pos, target.pos) < 0.0001 ? source.facing : angleToward(source.pos, target.pos);
  return shove(ctx, target, heading, yards * (1 - target.knockbackResistance));
}

export function dragToward(ctx: WorldContext, unit: Entity, point: Point, yards: number): void {
  if (canBeDisplaced(unit)) shove(ctx, unit, angleToward(unit.pos, point), yards, true);
}

/** Who can't be pulled, or is near enough already, is only slowed. */
export function pullTargets(
  ctx: WorldContext,
  source: Entity,
  primary: Entity,
  count: number,
  { id, name, school, range }: AbilityDef,
  { stopDistance, travelSpeed, slowMult, slowDuration }: EffectOf<'pullTarget'>,
): void {
  const others = hostilesInRadius(ctx, source, source.pos, count > 1 ? range : 0).filter(
    (unit) => unit !== primary && canBeDisplaced(unit) && hasLineOfSight(ctx, source, unit),
  );
  for (const target of [primary, ...others].slice(0, count)) {
    const gap = distXZ(source.pos, target.pos) - stopDistance;
    const pull = {
      pullStopDistance: stopDistance,
      pullSpeed: travelSpeed,
      pullSlowMult: slowMult,
      pullSlowDuration: slowDuration,
    };
    const aura =
      gap > 1e-6 && canBeDisplaced(target)
        ? makeAura(
            source,
            id + PULL_SUFFIX,
            name,
            'forced_move',
            gap / Math.max(0.01, travelSpeed) + 1,
            1,
            school,
            pull,
          )
        : makeAura(source, `${id}_slow`, name, 'slow', slowDuration, slowMult, school);
    applyAura(ctx, target, aura);
    enterCombat(ctx, source, target);
  }
}

export function updatePullAura(ctx: WorldContext, unit: Entity, aura: Aura): void {
  const { pullStopDistance = 0, pullSpeed = 0, pullSlowMult = 1, pullSlowDuration = 0 } = aura;
  if (isImmovable(unit)) return;
  const source = ctx.entities.get(aura.sourceId);
  if (source && !source.dead) {
    const gap = distXZ(unit.pos, source.pos) - pullStopDistance;
    const step = pullSpeed * TICK_SECONDS;
    dragToward(ctx, unit, source.pos, Math.min(gap, step));
    const left = distXZ(unit.pos, source.pos) - pullStopDistance;
    // Behind a wall he gets no nearer, and the pull is over.
    if (left < gap - 0.001 && left > 0.001) return;
  }
  removeAura(ctx, unit, aura);
  const id = `${aura.id.slice(0, -PULL_SUFFIX.length)}_slow`;
  applyAura(
    ctx,
    unit,
    makeAura({ id: aura.sourceId }, id, aura.name, 'slow', pullSlowDuration, pullSlowMult, aura.school),
  );
}

/** Where a leap toward the point comes down: before deep water, a cliff or a high wall, but beyond a low fence. */
export function traceLeapPath(ctx: WorldContext, unit: Entity, aim: Point): Pos {
  const { seed } = ctx.cfg;
  const { pos } = unit;
  const steps = Math.ceil(distXZ(pos, aim) / PIECE);
  const isFree = (point: Point, y: number, lift: number) => {
    const options = { ignoreFences: true, height: { y, lift } };
    return distXZ(pushOutOfColliders(seed, point.x, point.z, MOVEMENT.bodyRadius, options), point) <= BLOCKED_BEYOND;
  };
  let passed: Point = pos;
  let landing: Pos = { ...pos };
  for (let step = 1; step <= steps; step++) {
    const next = { x: pos.x + ((aim.x - pos.x) * step) / steps, z: pos.z + ((aim.z - pos.z) * step) / steps };
    if (isDeepWater(seed, next.x, next.z) || tooSteep(seed, passed.x, passed.z, next.x, next.z)) break;
    const ground = walkingHeight(seed, next.x, next.z);
    if (crossesBarrier(passed.x, passed.z, next.z) || !isFree(next, Math.max(pos.y, ground), LEAP_LIFT)) break;
    passed = next;
    // What can be cleared can't always be stood on.
    const y = supportHeight(seed, next.x, next.z, Math.max(pos.y, ground) + LEAP_LIFT);
    const onFence =
      distXZ(pushOutOfColliders(seed, next.x, next.z, MOVEMENT.bodyRadius, { height: { y, lift: 0 } }), next) >
      BLOCKED_BEYOND;
    if (!onFence && !isSteepGround(seed, next.x, next.z)) landing = { ...next, y };
  }
  return landing;
}

export function blinkTo(ctx: WorldContext, unit: Entity, aim: Point): void {
  const { x, y, z } = traceLeapPath(ctx, unit, aim);
  placeOnGround(ctx, unit, x, z);
  standAt(unit, x, y, z);
  ignoreDoorHere(ctx, unit);
  unit.prevPos.y = y;
}

export function startLeap(
  ctx: WorldContext,
  unit: Entity,
  aim: Point,
  leap: Pick<Leap, 'school' | 'abilityName' | 'abilityId'> & Partial<Leap>,
): void {
  const to = traceLeapPath(ctx, unit, aim);
  const duration = Math.max(LEAP.shortest, distXZ(unit.pos, to) / LEAP.speed);
  const charged = unit.chargeTargetId !== null;
  unit.chargeTargetId = null;
  if (charged) kitOf(unit).onChargeEnd?.(ctx, unit, undefined, false);
  unit.leap = { from: { ...unit.pos }, to, elapsed: 0, duration, height: LEAP.height, ...leap };
}

/** A body that a rule carries through the air: it has no speed of its own and no fall behind it. */
export function hoverAt(unit: Entity, x: number, y: number, z: number): void {
  standAt(unit, x, y, z);
  unit.onGround = false;
  unit.jumping = true;
}

function strikeLanding(ctx: WorldContext, unit: Entity, { landingAoe, school, abilityName, abilityId }: Leap): void {
  if (!landingAoe) return;
  cueAt(ctx, unit.pos, school, 'nova', { radius: landingAoe.radius, ability: abilityId, sourceId: unit.id });
  for (const victim of hostilesInRadius(ctx, unit, unit.pos, landingAoe.radius)) {
    if (!hasLineOfSight(ctx, unit, victim)) continue;
    const amount = Math.round(ctx.rng.range(landingAoe.min, landingAoe.max) * damageDoneMult(unit, school));
    dealDamage(ctx, unit, victim, amount, { school, ability: abilityName, abilityId, direct: true, area: true });
  }
}

/** True while a leap owns the unit. Who is stunned in the air drops, and lands no blow. */
export function updateLeap(ctx: WorldContext, unit: Entity): boolean {
  const { leap } = unit;
  if (!leap) return false;
  if (unit.dead || hasLostControl(unit) || isRooted(unit)) {
    unit.leap = undefined;
    return false;
  }
  const { from, to } = leap;
  leap.elapsed += TICK_SECONDS;
  if (leap.elapsed >= leap.duration - TIMER_EPSILON) {
    unit.leap = undefined;
    standAt(unit, to.x, to.y, to.z);
    strikeLanding(ctx, unit, leap);
    return true;
  }
  const t = leap.elapsed / leap.duration;
  const x = from.x + (to.x - from.x) * t;
  const z = from.z + (to.z - from.z) * t;
  const arc = from.y + (to.y - from.y) * t + leap.height * 4 * t * (1 - t);
  hoverAt(unit, x, Math.max(arc, walkingHeight(ctx.cfg.seed, x, z)), z);
  return true;
}
