// Giving up a fight: running home untouchable, and standing there as if nothing had happened.

import { isInstanceSpace } from '../../content/instances/space';
import { TICK_SECONDS } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { removeAuras } from '../auras/applyAura';
import { isHarmfulAura } from '../auras/auraKinds';
import { placeOnGround } from '../movement/ground';
import { moveSpeedMultiplier } from '../movement/playerMotion';
import { travelToward } from '../movement/steering';
import type { Entity } from '../world/entity';
import { armMechanicTimers } from '../world/population/units';
import type { WorldContext } from '../world/worldContext';
import { endLeap, mendEgg } from './brood';
import { interruptMechanics } from './mechanics';

const EVADE_SPEED_FACTOR = 1.6;
const HOME_RADIUS = 1; // yards
export const STALL_SECONDS = 5;
/** More than the step to and fro of a mob that tries a wall again and again, and less than one walks that is circled. */
const HEADWAY = 0.25; // seconds of its running

/** The stall timer a tick later: it starts over whenever the mob gets away from where it stood. */
export function stallAfterTick(mob: Entity, stall: number): number {
  const headway = HEADWAY * mob.moveSpeed * moveSpeedMultiplier(mob);
  if (distXZ(mob.pos, mob.stallPoint) <= headway) return stall + TICK_SECONDS;
  mob.stallPoint.x = mob.pos.x;
  mob.stallPoint.z = mob.pos.z;
  return 0;
}

/** Forgets foes and plans; health, tap and auras are the caller's. */
export function leaveFight(ctx: WorldContext, mob: Entity): void {
  interruptMechanics(ctx, mob);
  mob.threat.clear();
  mob.aggroTargetId = null;
  mob.forcedTargetId = null;
  mob.forcedTargetTimer = 0;
  mob.inCombat = false;
  mob.evadeStall = 0;
  mob.chaseStall = 0;
  mob.fleeTimer = 0;
  mob.fleeReturnTimer = 0;
  mob.wanderTarget = null;
  mob.detour.length = 0;
}

export function startEvade(ctx: WorldContext, mob: Entity): void {
  leaveFight(ctx, mob);
  mob.aiState = 'evade';
  mob.tappedById = null;
  removeAuras(ctx, mob, isHarmfulAura);
}

export function runHome(ctx: WorldContext, mob: Entity): void {
  const { spawnPos } = mob;
  if (distXZ(mob.pos, spawnPos) > HOME_RADIUS) {
    travelToward(ctx, mob, spawnPos, mob.moveSpeed * EVADE_SPEED_FACTOR);
    mob.evadeStall = stallAfterTick(mob, mob.evadeStall);
    if (mob.evadeStall < STALL_SECONDS) return;
    placeOnGround(ctx, mob, spawnPos.x, spawnPos.z);
  }
  evadeMob(ctx, mob);
}

/** The reset at the end of an evade. */
export function evadeMob(ctx: WorldContext, mob: Entity): void {
  if (mob.combatExitHoldUntil > ctx.time) return;
  dismissAdds(ctx, mob);
  makeWhole(ctx, mob);
  // Whoever waits in a hall waits facing its entrance.
  if (isInstanceSpace(mob.spawnPos.x)) mob.facing = Math.PI;
  mob.evadeEpoch++;
  mob.despawnTimer = mob.leashDespawnSecs ?? mob.despawnTimer;
}

export function resetMobForRespawn(ctx: WorldContext, mob: Entity): void {
  dismissAdds(ctx, mob);
  makeWhole(ctx, mob);
  placeOnGround(ctx, mob, mob.spawnPos.x, mob.spawnPos.z);
  mob.dead = false;
  mob.hostile = !mob.friendlyPracticeTarget;
  mob.lootable = false;
  mob.loot = null;
  mob.lootRecipientIds = undefined;
  mob.lootPartyId = undefined;
  mob.lootFfaTimer = Infinity;
  mob.harvestClaimedBy = null;
  mob.detonateTimer = Infinity;
  if (mob.template?.broodEgg) mendEgg(mob);
  clearTargetsOn(ctx, mob);
}

export function clearTargetsOn(ctx: WorldContext, unit: Entity): void {
  for (const pid of ctx.players.keys()) {
    const player = ctx.entities.get(pid);
    if (player?.targetId !== unit.id) continue;
    player.targetId = null;
    player.autoAttack = false;
  }
}

/** Their corpses stay until they decay. */
export function dismissAdds(ctx: WorldContext, boss: Entity): void {
  for (const id of boss.summonedIds.splice(0)) if (!ctx.entities.get(id)?.dead) ctx.dropEntity(id);
}

function makeWhole(ctx: WorldContext, mob: Entity): void {
  leaveFight(ctx, mob);
  removeAuras(ctx, mob, () => true);
  mob.aiState = 'idle';
  mob.hp = mob.maxHp;
  mob.tappedById = null;
  mob.partedIds = undefined;
  mob.leashAnchor = null;
  mob.chainPullInbound = false;
  mob.hasFled = false;
  mob.swingTimer = 0;
  mob.bossDamagers.clear();
  mob.firedSummons = 0;
  mob.enraged = false;
  mob.healedThisPull = false;
  mob.yelledEngage = false;
  mob.infernoGatesFired = 0;
  mob.loudYellIndex = 0;
  mob.channelRamp = 0;
  if (mob.shoutFired) mob.shoutFired = false;
  if (mob.swingCleaveCount) mob.swingCleaveCount = 0;
  if (mob.counterStunReadyAt) mob.counterStunReadyAt = undefined;
  if (mob.mobChargeCooldown) mob.mobChargeCooldown = 0;
  if (mob.mechanicReadyAt) mob.mechanicReadyAt = undefined;
  endLeap(mob);
  if (mob.template) armMechanicTimers(mob, mob.template);
  mob.wanderTimer = ctx.idleRng.range(2, 8);
}
