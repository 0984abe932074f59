// The vertical half of a player's step: staying on the ground, jumping, falling and landing.
import { TICK_SECONDS } from '../../content/shared/constants';
import { clamp } from '../../content/shared/formulas';
import { distXZ } from '../../content/shared/geometry';
import type { MoveInput } from '../../content/shared/moveInput';
import { MOVEMENT } from '../../content/shared/movement';
import { groundHeight } from '../../content/terrain/height';
import { dealDamage } from '../combat/damage';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { standableTopAlongMove, TOP_TOLERANCE } from './colliders';
import { isDeepWater, isSteepGround, standAt, supportHeight, swimBodyHeight } from './ground';
import { movementMessages } from './messages';
import type { Stride } from './playerMotion';
import { isSwimming, lowestDiveHeight, stepSwimming } from './swimming';

const GRAVITY = 16; // yards a second, each second
const JUMP_SPEED = 6;
/** Who has just run off an edge may still jump. */
const LATE_JUMP_SECONDS = 0.15;
const TOP_SNAP = 0.9;
export const SAFE_FALL = 12; // yards
const FALL_DAMAGE_PER_YARD = 0.07; // of maximum health

export function jumpMultiplier(unit: Entity): number {
  let factor = 1;
  for (const aura of unit.auras) if (aura.kind === 'buff_jump') factor = Math.max(factor, aura.value);
  return unit.mountKey ? factor * MOVEMENT.mountJumpFactor : factor;
}

export function takeOff(unit: Entity, stride: Stride, strength = 1): void {
  unit.vy = JUMP_SPEED * strength * jumpMultiplier(unit);
  unit.vx = stride.vx;
  unit.vz = stride.vz;
  unit.onGround = false;
  unit.jumping = true;
  unit.fallStartY = unit.pos.y;
}

export function updateFallAndJump(ctx: WorldContext, unit: Entity, input: MoveInput, stride: Stride): void {
  const { seed } = ctx.cfg;
  if (isSwimming(seed, unit)) {
    stepSwimming(seed, unit, input, stride);
    return;
  }
  if (input.jump && stride.free && !stride.sliding && canJump(seed, unit)) takeOff(unit, stride);
  if (unit.onGround) keepFooting(seed, unit, stride.sliding);
  else fly(ctx, unit);
}

function canJump(seed: number, unit: Entity): boolean {
  if (unit.onGround) return true;
  const justLeft = !unit.jumping && unit.vy <= 0 && unit.vy > -GRAVITY * LATE_JUMP_SECONDS;
  return justLeft && !isSteepGround(seed, unit.pos.x, unit.pos.z);
}

function keepFooting(seed: number, unit: Entity, sliding: boolean): void {
  const { pos, prevPos } = unit;
  const top = standableTopAlongMove(seed, prevPos, pos, MOVEMENT.bodyRadius, pos.y);
  const below = supportHeight(seed, pos.x, pos.z, pos.y + TOP_TOLERANCE);
  const support = Math.abs(top - pos.y) <= TOP_SNAP ? Math.max(top, below) : below;
  const snap = Math.max(MOVEMENT.stepHeight, 0.4 + distXZ(prevPos, pos) * MOVEMENT.maxSlope);
  if (support >= pos.y - snap) pos.y = support;
  else {
    unit.onGround = false;
    unit.jumping = false;
    unit.vx = (pos.x - prevPos.x) / TICK_SECONDS;
    unit.vz = (pos.z - prevPos.z) / TICK_SECONDS;
    // A slide is already a fall: a late jump from it would be a ladder up any cliff.
    unit.vy = sliding ? -GRAVITY * LATE_JUMP_SECONDS : 0;
  }
  unit.fallStartY = pos.y;
}

function fly(ctx: WorldContext, unit: Entity): void {
  const { seed } = ctx.cfg;
  const { pos } = unit;
  // Looked for from the height before this step, so that no fall is fast enough to pass a roof, and a step above it,
  // since a jump up a pitched roof meets it higher than it left it.
  const support = supportHeight(seed, pos.x, pos.z, pos.y + MOVEMENT.stepHeight);
  unit.vy -= GRAVITY * TICK_SECONDS;
  pos.y += unit.vy * TICK_SECONDS;
  unit.fallStartY = Math.max(unit.fallStartY, pos.y);

  const swimLine = swimBodyHeight();
  if (pos.y <= swimLine && support < swimLine && isDeepWater(seed, pos.x, pos.z)) {
    const plunge = clamp((-unit.vy - JUMP_SPEED) * MOVEMENT.plungeFactor, 0, MOVEMENT.plungeCap);
    standAt(unit, pos.x, Math.max(lowestDiveHeight(groundHeight(pos.x, pos.z, seed)), swimLine - plunge), pos.z);
  } else if (pos.y <= support) {
    const damage = Math.round(unit.maxHp * (unit.fallStartY - support - SAFE_FALL) * FALL_DAMAGE_PER_YARD);
    standAt(unit, pos.x, support, pos.z);
    if (damage > 0) dealHazardDamage(ctx, unit, damage, movementMessages.falling);
  }
}

/** Who was killed in mid-air comes down all the same. */
export function dropCorpse(ctx: WorldContext, unit: Entity): void {
  if (!unit.onGround) fly(ctx, unit);
}

export function dealHazardDamage(ctx: WorldContext, unit: Entity, amount: number, name: string): void {
  dealDamage(ctx, null, unit, amount, { school: 'physical', ability: name, kind: 'hit', indirect: true });
}
