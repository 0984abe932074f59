// Catching a ledge in mid-air and pulling up onto it.
import { TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import type { Pos } from '../../content/shared/geometry';
import { MOVEMENT } from '../../content/shared/movement';
import { smoothstep } from '../../content/shared/numbers';
import { groundHeight } from '../../content/terrain/height';
import { hasLostControl, isRooted } from '../auras/control';
import type { Entity } from '../world/entity';
import { isBlocked, standableTopUnder } from './colliders';
import { crossesBarrier, isSteepGround, standAt, supportHeight } from './ground';
import { AIRBORNE_PROBE } from './groundSolver';

const MAX_RISING_SPEED = 2.5;
/** Lower ledges are reached by the jump alone. */
const JUMP_HEIGHT = 1.125;
const CLIMB_SECONDS = 0.3;
const CLIMB_SECONDS_PER_YARD = 0.16;

export function startClimb(unit: Entity, seed: number): boolean {
  if (unit.onGround || unit.climb || unit.dead || unit.vy > MAX_RISING_SPEED) return false;
  if (hasLostControl(unit) || isRooted(unit)) return false;
  const { x, y, z } = unit.pos;
  const ledge = findClimbLedgeAhead(seed, unit);
  if (!ledge || ledge.y - supportHeight(seed, x, z, y + 0.001) < JUMP_HEIGHT + AIRBORNE_PROBE) return false;
  const duration = CLIMB_SECONDS + CLIMB_SECONDS_PER_YARD * Math.max(0, ledge.y - y);
  unit.climb = { from: { x, y, z }, to: ledge, elapsed: 0, duration };
  unit.vx = 0;
  unit.vy = 0;
  unit.vz = 0;
  unit.jumping = false;
  return true;
}

export function findClimbLedgeAhead(seed: number, { pos, vx, vz, facing }: Entity): Pos | null {
  const heading = Math.hypot(vx, vz) > 0.5 ? Math.atan2(vx, vz) : facing;
  const reach = MOVEMENT.bodyRadius + MOVEMENT.climbProbe;
  const x = pos.x + Math.sin(heading) * reach;
  const z = pos.z + Math.cos(heading) * reach;
  const ground = groundHeight(x, z, seed);
  const top = Math.max(ground, standableTopUnder(seed, x, z, 0, pos.y + MOVEMENT.climbMax));
  if (top < pos.y + MOVEMENT.climbMin || top > pos.y + MOVEMENT.climbMax) return null;
  if ((top === ground && isSteepGround(seed, x, z)) || crossesBarrier(x, pos.z, z)) return null;
  // Walls reach down to the ground, so where the feet have room the head has too.
  if (isBlocked(seed, x, z, MOVEMENT.bodyRadius, { height: { y: top, lift: 0 } })) return null;
  return { x, y: top + 0.001, z };
}

/** Up first, then over the edge. True while the climb owns the unit. */
export function stepClimb(unit: Entity): boolean {
  const { climb, pos } = unit;
  if (!climb) return false;
  const { from, to } = climb;
  climb.elapsed += TICK_SECONDS;
  if (climb.elapsed >= climb.duration - TIMER_EPSILON) {
    unit.climb = undefined;
    standAt(unit, to.x, to.y, to.z);
    return true;
  }
  const share = climb.elapsed / climb.duration;
  const over = smoothstep(0.45, 1, share);
  pos.x = from.x + (to.x - from.x) * over;
  pos.z = from.z + (to.z - from.z) * over;
  pos.y = from.y + (to.y - from.y) * smoothstep(0, 0.7, share);
  return true;
}
