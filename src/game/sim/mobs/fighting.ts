// A creature in a fight: pursuit, leash, swings and flight.

import { isInstanceSpace } from '../../content/instances/space';
import { LOG_COLORS } from '../../content/shared/colors';
import { TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import { distXZ, facingToward, type Point } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { isRooted, isSchoolBlocked } from '../auras/control';
import { hasAuraKind } from '../auras/find';
import { swingIntervalMult } from '../combat/swings';
import { moveSpeedMultiplier } from '../movement/playerMotion';
import { hasLineOfSight, isWalledOff } from '../movement/sight';
import { moveToward, travelToward } from '../movement/steering';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { breakEggs } from './brood';
import { tryStartMobCharge } from './charges';
import { announce, flash } from './cues';
import { STALL_SECONDS, stallAfterTick, startEvade } from './evading';
import { updateChannelHealer } from './healers';
import { mobMessages } from './messages';
import { type MobSpell, updateMobSpell } from './mobSpell';
import { mobSwing } from './mobSwing';
import { mobRangeProfile } from './templates';
import { retargetMobOrEvade, updateMobTarget } from './threat';

const FLEE_BELOW = 0.15; // of maximum health
const FLEE_CHANCE = 0.35;
const FLEE_SECONDS = 3;
/** After a flight the leash waits this long for the mob to come back. */
const FLEE_RETURN_SECONDS = 5;
/** A caster's first shot comes at most this long after it is in range. */
const FIRST_SHOT_SECONDS = 0.4;

/** The step of a mob in `chase` or `attack`. */
export function updateMobAttack(ctx: WorldContext, mob: Entity): 'done' | 'runAttackMechanics' {
  const target = updateMobTarget(ctx, mob);
  if (!target) {
    retargetMobOrEvade(ctx, mob);
    return 'done';
  }
  if (maybeFlee(ctx, mob)) return 'done';
  if (updateLeash(mob)) {
    startEvade(ctx, mob);
    return 'done';
  }
  if (holdsForShout(ctx, mob, target) || updateChannelHealer(ctx, mob)) return 'done';
  if (tryStartMobCharge(ctx, mob, target)) return 'done';

  const spell = mob.template?.petSpell;
  if (spell && !isSchoolBlocked(mob, spell.school)) updateRangedCaster(ctx, mob, target, spell);
  else updateMeleePursuit(ctx, mob, target);
  if (mob.aiState === 'attack') {
    mob.chaseStall = 0;
    return 'runAttackMechanics';
  }
  if (mob.aiState !== 'chase' || isRooted(mob)) return 'done';
  mob.chaseStall = stallAfterTick(mob, mob.chaseStall);
  if (mob.chaseStall >= STALL_SECONDS) startEvade(ctx, mob);
  return 'done';
}

/** Once a tick. True when it has come too far. */
function updateLeash(mob: Entity): boolean {
  const { pos, spawnPos } = mob;
  if (distXZ(pos, spawnPos) > (mob.template?.hardLeashRadius ?? Infinity)) return true;
  const leash = isInstanceSpace(spawnPos.x) ? MOVEMENT.instanceLeashRange : MOVEMENT.leashRange;
  const out = distXZ(pos, mob.leashAnchor ?? spawnPos);
  // Called from the far end of a dungeon, it must first arrive.
  if (mob.chainPullInbound) mob.chainPullInbound = out > leash - 1;
  if (mob.chainPullInbound) return false;
  mob.fleeReturnTimer = out <= leash - 1 ? 0 : Math.max(0, mob.fleeReturnTimer - TICK_SECONDS);
  return out > leash && mob.fleeReturnTimer === 0;
}

function holdsForShout(ctx: WorldContext, mob: Entity, target: Entity): boolean {
  const shout = mob.template?.engageShout;
  if (!shout) return false;
  if (!mob.shoutFired) {
    mob.shoutFired = true;
    mob.shoutIntroUntil = ctx.time + shout.rootSeconds;
    flash(ctx, mob, 'physical', 'shout', 'creature_roar');
    breakEggs(ctx, mob, shout);
  }
  if (ctx.time >= (mob.shoutIntroUntil ?? 0)) return false;
  face(mob, target);
  mob.aiState = 'attack';
  return true;
}

function face(mob: Entity, target: Entity): void {
  mob.facing = facingToward(mob.pos, target.pos, mob.facing);
}

/** A rooted mob only turns. */
export function approach(ctx: WorldContext, mob: Entity, target: Entity): void {
  if (isRooted(mob) || mob.moveSpeed === 0) face(mob, target);
  else travelToward(ctx, mob, target.pos, mob.moveSpeed * moveSpeedMultiplier(mob));
}

export function updateMeleePursuit(ctx: WorldContext, mob: Entity, target: Entity): void {
  const { meleeRange, desiredRange } = mobRangeProfile(mob.templateId, mob.scale);
  mob.swingTimer = Math.max(0, mob.swingTimer - TICK_SECONDS);
  const distance = distXZ(mob.pos, target.pos);
  const walledOff = distance <= meleeRange + 1 && isWalledOff(ctx.cfg.seed, mob.pos, target.pos);
  const wasInReach = mob.aiState === 'attack' && distance <= meleeRange && !walledOff;
  if (distance > desiredRange || walledOff) approach(ctx, mob, target);
  else face(mob, target);
  const inReach = distXZ(mob.pos, target.pos) <= meleeRange && !walledOff;
  // The state is set first: the blow may end the fight, for either side.
  mob.aiState = inReach ? 'attack' : 'chase';
  if (!(inReach || wasInReach) || mob.swingTimer > TIMER_EPSILON || hasAuraKind(mob, 'disarm')) return;
  const haste = mob.enraged ? (mob.template?.enrage?.hasteMult ?? 1) : 1;
  mob.swingTimer = (mob.weapon.speed * swingIntervalMult(mob)) / haste;
  mobSwing(ctx, mob, target);
}

export function updateRangedCaster(ctx: WorldContext, mob: Entity, target: Entity, spell: MobSpell): void {
  if (distXZ(mob.pos, target.pos) > spell.range || !hasLineOfSight(ctx, mob, target)) {
    mob.aiState = 'chase';
    mob.rangedWindupReleaseTick = null;
    mob.swingTimer = Math.max(0, mob.swingTimer - TICK_SECONDS);
    approach(ctx, mob, target);
  } else if (mob.aiState === 'attack') updateMobSpell(ctx, mob, target, spell);
  else {
    mob.aiState = 'attack';
    mob.swingTimer = Math.min(mob.swingTimer, FIRST_SHOT_SECONDS);
  }
}

/** Common people may lose heart, once a fight. */
export function maybeFlee(ctx: WorldContext, mob: Entity): boolean {
  if (mob.hasFled || mob.hp >= mob.maxHp * FLEE_BELOW) return false;
  if (mob.mobFamily !== 'humanoid' || mob.mobElite || mob.mobBoss) return false;
  mob.hasFled = true;
  if (!ctx.rng.chance(FLEE_CHANCE)) return false;
  mob.aiState = 'flee';
  mob.fleeTimer = FLEE_SECONDS;
  announce(ctx, mob, mobMessages.flees, LOG_COLORS.emote);
  return true;
}

const away: Point = { x: 0, z: 0 };

export function flee(ctx: WorldContext, mob: Entity): void {
  const foe = mob.aggroTargetId === null ? undefined : ctx.entities.get(mob.aggroTargetId);
  mob.fleeTimer -= TICK_SECONDS;
  if (!foe || mob.fleeTimer <= 0) {
    mob.aiState = 'chase';
    mob.fleeReturnTimer = FLEE_RETURN_SECONDS;
  } else if (!isRooted(mob)) {
    const heading = facingToward(foe.pos, mob.pos, mob.facing);
    away.x = mob.pos.x + Math.sin(heading) * mob.moveSpeed;
    away.z = mob.pos.z + Math.cos(heading) * mob.moveSpeed;
    moveToward(ctx, mob, away, mob.moveSpeed * MOVEMENT.fleeFactor * moveSpeedMultiplier(mob));
  }
}
