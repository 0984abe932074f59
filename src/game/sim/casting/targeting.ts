import type { KnownAbility } from '../../content/abilities/ability';
import { findEffect } from '../../content/abilities/effect';
import { effectCategory } from '../../content/abilities/effectCategory';
import { isSportAbility } from '../../content/abilities/sport';
import { spaceAt } from '../../content/instances/space';
import { type Id, MELEE_RANGE } from '../../content/shared/constants';
import { distXZ, type Point } from '../../content/shared/geometry';
import { isInFrontOf } from '../combat/melee';
import { isFallenFoe, isFriendlyTo, isHiddenFrom, isHostileTo } from '../combat/relations';
import { groupMemberIds } from '../groups/party';
import { hasLineOfSight, hasLineOfSightBetween, isWalledOff } from '../movement/sight';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import type { Cast } from './cast';
import { castingMessages } from './messages';

const FACING_LIMIT = 2.2; // radians to either side
const MASS_RESURRECTION_RANGE = 40; // yards
/** A target that steps back while the cast runs is still reached. */
export const RANGE_TOLERANCE = 2; // yards

export interface CastRequest {
  targetId?: Id | null;
  aim?: Point | null;
}

export type Aiming = Pick<Cast, 'target' | 'hostile' | 'aim'>;

export function facesTarget(unit: Entity, target: Entity): boolean {
  return isInFrontOf(unit, target, FACING_LIMIT);
}

/**
 * Within arm's reach only hedges, castle walls and what players fight among (an arena's pillars, a maze) block. A spell may go down from a wall,
 * but no blow, for none could answer it.
 */
export function seesTarget(ctx: WorldContext, unit: Entity, target: Entity, range = MELEE_RANGE): boolean {
  const space = spaceAt(unit.pos.x);
  const withinReach = distXZ(unit.pos, target.pos) <= MELEE_RANGE && space !== 'arena' && space !== 'fixedLayout';
  if (!withinReach) return hasLineOfSight(ctx, unit, target);
  if (!isWalledOff(ctx.cfg.seed, unit.pos, target.pos)) return true;
  return range > MELEE_RANGE && hasLineOfSight(ctx, unit, target);
}

export function enemyRefusal(ctx: WorldContext, unit: Entity, target: Entity | null): string | null {
  if (!target || isHiddenFrom(ctx, unit, target)) return castingMessages.noTarget;
  if (target.dead) return castingMessages.targetDead;
  return isHostileTo(ctx, unit, target) ? null : castingMessages.invalidTarget;
}

/**
 * A blow at the foe whose fall has just ended the fight. With another after him or his pet he must read why nothing happens. The
 * creatures themselves are asked: `engagedPids` still counts the one that he has felled since the last tick.
 */
export function comesLate(ctx: WorldContext, unit: Entity, target: Entity | null): boolean {
  if (!unit.inCombat || !isFallenFoe(ctx, unit, target)) return false;
  for (const { dead, aggroTargetId: prey } of ctx.entities.values()) {
    if (!dead && prey !== null && (ctx.entities.get(prey)?.ownerId ?? prey) === unit.id) return false;
  }
  return true;
}

export function deadGroupMembers(ctx: WorldContext, caster: Entity): Entity[] {
  return groupMemberIds(ctx, caster.id)
    .flatMap((pid) => ctx.entities.get(pid) ?? [])
    .filter((member) => member.dead);
}

export function isRaisable(ctx: WorldContext, caster: Entity, member: Entity): boolean {
  return distXZ(caster.pos, member.pos) <= MASS_RESURRECTION_RANGE && hasLineOfSight(ctx, caster, member);
}

/** Whom or where a press means, or why it can't. Null for a blow that comes late. */
export function chooseTarget(
  ctx: WorldContext,
  caster: Entity,
  { def, effects }: KnownAbility,
  request: CastRequest,
): Aiming | string | null {
  const targetId = request.targetId ?? caster.targetId;
  const selected = targetId === null ? null : (ctx.entities.get(targetId) ?? null);
  if (def.targetMode === 'position') {
    const { x, z } = def.selfCentered ? caster.pos : (request.aim ?? (selected ?? caster).pos);
    return Number.isFinite(x + z) ? { target: null, hostile: false, aim: { x, z } } : castingMessages.outOfRange;
  }
  if (!def.requiresTarget && def.targetType !== 'friendly') return { target: null, hostile: false, aim: null };

  const inGroup = (unit: Entity) => groupMemberIds(ctx, caster.id).includes(unit.id);
  if (def.targetsDead) {
    return selected?.dead && inGroup(selected)
      ? { target: selected, hostile: false, aim: null }
      : castingMessages.needsDeadAlly;
  }
  const refusal = enemyRefusal(ctx, caster, selected);
  if (def.targetType !== 'friendly' && !refusal) return { target: selected, hostile: true, aim: null };
  if (refusal && def.targetType !== 'friendly' && def.targetType !== 'any') {
    const isBlow = effects.some(({ type }) => effectCategory(type) === 'damage');
    return isBlow && comesLate(ctx, caster, selected) ? null : refusal;
  }

  const ally = selected && !selected.dead && isFriendlyTo(ctx, caster, selected) ? selected : caster;
  return def.partyOnlyTarget && !inGroup(ally)
    ? castingMessages.notInGroup
    : { target: ally, hostile: false, aim: null };
}

/** The target has died, left or changed sides since the press; or the dead one has got up. */
export function lostTargetRefusal(ctx: WorldContext, { caster, target, hostile, known }: Cast): string | null {
  if (findEffect(known.effects, 'massResurrectGroup')) {
    const fallen = deadGroupMembers(ctx, caster);
    if (caster.inCombat) return castingMessages.inCombat;
    if (fallen.length === 0) return castingMessages.nobodyToRaise;
    return fallen.some((member) => isRaisable(ctx, caster, member)) ? null : castingMessages.outOfRange;
  }
  if (!target) return null;
  if (ctx.entities.get(target.id) !== target) return castingMessages.noTarget;
  if (known.def.targetsDead) {
    const isFallenFriend = target.dead && groupMemberIds(ctx, caster.id).includes(target.id);
    return isFallenFriend ? null : castingMessages.needsDeadAlly;
  }
  if (hostile) return enemyRefusal(ctx, caster, target);
  return target.dead ? castingMessages.targetDead : null;
}

export function rangeRefusal({ caster, target, aim, known: { def } }: Cast, tolerance = 0): string | null {
  const point = target?.pos ?? aim;
  if (!point || target === caster || def.selfCentered) return null;
  // On the pitch an aim is a direction and a strength; what must be in reach is the ball.
  if (!target && isSportAbility(def.id)) return null;
  const distance = distXZ(caster.pos, point);
  if (distance > (def.range || MELEE_RANGE) + tolerance) return castingMessages.outOfRange;
  return tolerance === 0 && distance < (def.minRange ?? 0) ? castingMessages.tooClose : null;
}

export function sightRefusal(ctx: WorldContext, { caster, target, aim, known }: Cast): string | null {
  // A leap is traced against the walls itself, and clears the low ones.
  const aimed = aim && !findEffect(known.effects, 'repositionToAim') && !isSportAbility(known.def.id);
  const seen = target
    ? seesTarget(ctx, caster, target, known.def.range)
    : !aimed || hasLineOfSightBetween(ctx.cfg.seed, caster.pos, aim);
  return seen ? null : castingMessages.noSight;
}
