// A creature's rush at a distant foe.
import { TICK_SECONDS } from '../../content/shared/constants';
import { distXZ, facingToward } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { applyAura } from '../auras/applyAura';
import { isRooted } from '../auras/control';
import { moveToward } from '../movement/steering';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { announceMechanic, mobAura } from './cues';

/** The foe is stunned when the charge starts, not when it lands. */
export function tryStartMobCharge(ctx: WorldContext, mob: Entity, target: Entity): boolean {
  const charge = mob.template?.charge;
  if (!charge || !mob.chargeEnabled || mob.mobChargeCooldown || isRooted(mob)) return false;
  const distance = distXZ(mob.pos, target.pos);
  if (distance < charge.minRange || distance > charge.maxRange) return false;
  mob.mobChargeCooldown = charge.cooldown;
  mob.mobChargeTargetId = target.id;
  mob.mobChargeTimeLeft = MOVEMENT.chargeSeconds;
  announceMechanic(ctx, mob, charge.name);
  applyAura(ctx, target, mobAura(mob, 'mob_charge_stun', 'stun', 0, { ...charge, duration: charge.stunDuration }));
  return true;
}

/** True while the charge owns the tick. */
export function stepMobCharge(ctx: WorldContext, mob: Entity): boolean {
  if (mob.mobChargeCooldown) mob.mobChargeCooldown = Math.max(0, mob.mobChargeCooldown - TICK_SECONDS);
  if (!mob.mobChargeTargetId) return false;
  const target = ctx.entities.get(mob.mobChargeTargetId);
  mob.mobChargeTimeLeft = (mob.mobChargeTimeLeft ?? 0) - TICK_SECONDS;
  if (!target || target.dead) mob.mobChargeTargetId = null;
  else if (mob.mobChargeTimeLeft <= 0 || isRooted(mob) || distXZ(mob.pos, target.pos) <= MOVEMENT.chargeArrival) {
    mob.mobChargeTargetId = null;
    mob.facing = facingToward(mob.pos, target.pos, mob.facing);
  } else moveToward(ctx, mob, target.pos, mob.moveSpeed * MOVEMENT.chargeFactor);
  return true;
}
