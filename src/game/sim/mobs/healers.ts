// A creature that stands by the greatest of its side and heals it, more with every pulse.
import { TICK_SECONDS } from '../../content/shared/constants';
import { distXZ, facingToward } from '../../content/shared/geometry';
import { CHANNEL_CASTS } from '../../content/zones/mob';
import { isSchoolBlocked } from '../auras/control';
import { applyHeal } from '../combat/healing';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { alliesAround } from './cues';
import { approach } from './fighting';
import { interruptMechanics } from './mechanics';

const BEDSIDE = 6; // yards

/** False when it has nobody to heal and fights like any other. */
export function updateChannelHealer(ctx: WorldContext, mob: Entity): boolean {
  const heal = mob.template?.channelHeal;
  if (!heal) return false;
  const ward = protecteeOf(ctx, mob, heal.radius);
  const near = ward !== undefined && distXZ(mob.pos, ward.pos) <= BEDSIDE;
  const channels = near && !isSchoolBlocked(mob, heal.school ?? 'shadow');
  if (!channels && mob.castingAbility === CHANNEL_CASTS.channelHeal) interruptMechanics(ctx, mob);
  if (!ward) return false;
  mob.aiState = near ? 'attack' : 'chase';
  mob.facing = facingToward(mob.pos, ward.pos, mob.facing);
  if (!near) approach(ctx, mob, ward);
  if (!channels) return true;

  mob.channelTimer -= TICK_SECONDS;
  if (mob.channelTimer <= 0) {
    const amount = Math.min(heal.maxHeal, heal.baseHeal + mob.channelRamp) * (mob.mechanicHealMult ?? 1);
    applyHeal(ctx, mob, ward, Math.round(amount), heal.name);
    mob.channelTimer = heal.every;
    mob.channelRamp += heal.rampAdd;
  }
  mob.castingAbility = CHANNEL_CASTS.channelHeal;
  mob.castTotal = heal.every;
  mob.castRemaining = mob.channelTimer;
  mob.channeling = true;
  return true;
}

function protecteeOf(ctx: WorldContext, mob: Entity, radius: number): Entity | undefined {
  let ward = ctx.entities.get(mob.healProtecteeId ?? 0);
  if (ward && !ward.dead && distXZ(mob.pos, ward.pos) <= radius) return ward;
  ward = undefined;
  for (const ally of alliesAround(ctx, mob, radius)) if (ally !== mob && ally.maxHp > (ward?.maxHp ?? 0)) ward = ally;
  mob.healProtecteeId = ward?.id ?? null;
  return ward;
}
