// Deep water: floating, diving, breath, and the open sea that tires.
import { LOG_COLORS } from '../../content/shared/colors';
import { TICK_SECONDS } from '../../content/shared/constants';
import { clamp } from '../../content/shared/formulas';
import type { MoveInput } from '../../content/shared/moveInput';
import { MOVEMENT } from '../../content/shared/movement';
import { outerSeaAt } from '../../content/terrain/forms/landField';
import { groundHeight } from '../../content/terrain/height';
import { currentWaterLevel } from '../../content/terrain/water';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { isDeepWater, standAt, swimBodyHeight } from './ground';
import { dealHazardDamage, takeOff } from './jumping';
import { movementMessages } from './messages';
import type { Stride } from './playerMotion';

export const BREATH_TICKS = 1200;
const BREATH_REFILL = 10; // ticks of breath for each tick of air
const HAZARD_PERIOD = 40; // ticks
const HAZARD_SHARE = 0.1; // of maximum health
const FATIGUE_GRACE = 200; // ticks
const FATIGUE_REMINDER = 100; // ticks
const LEAP_STRENGTH = 0.7;

/** Who rises is on his way out of the water. */
export function isSwimming(seed: number, { pos, vy }: Entity): boolean {
  return vy <= 0 && pos.y <= swimBodyHeight() + 0.05 && isDeepWater(seed, pos.x, pos.z);
}

/** The head is under water. */
export function isSubmerged(unit: Entity): boolean {
  return unit.pos.y < swimBodyHeight() - 0.12;
}

export function lowestDiveHeight(ground: number): number {
  return Math.min(swimBodyHeight(), ground + MOVEMENT.bottomClearance);
}

export function stepSwimming(seed: number, unit: Entity, input: MoveInput, stride: Stride): void {
  const { x, y, z } = unit.pos;
  const surface = swimBodyHeight();
  const steer = Math.min(1, Math.abs(input.swimSteer ?? 1));
  const jumps = input.jump && stride.free;
  let rise = 1;
  if (jumps) unit.swimDiving = false;
  else if (input.dive && stride.free) {
    unit.swimDiving = true;
    rise = -steer;
  } else if (input.surface && stride.free) rise = steer;
  else if (unit.swimDiving) rise = 0;

  const lowest = lowestDiveHeight(groundHeight(x, z, seed));
  standAt(unit, x, clamp(y + rise * MOVEMENT.verticalSwimSpeed * TICK_SECONDS, lowest, surface), z);
  if (unit.pos.y >= surface - 1e-6) unit.swimDiving = false;
  if (jumps && y >= surface - 0.001) takeOff(unit, stride, LEAP_STRENGTH);
}

export function updateDrowning(ctx: WorldContext, player: Entity): void {
  if (player.dead || !isSubmerged(player) || !isSwimming(ctx.cfg.seed, player)) {
    player.breathUsedTicks = player.dead ? 0 : Math.max(0, player.breathUsedTicks - BREATH_REFILL);
    player.drownTicks = 0;
  } else if (player.breathUsedTicks < BREATH_TICKS) player.breathUsedTicks++;
  else if (++player.drownTicks % HAZARD_PERIOD === 0) {
    dealHazardDamage(ctx, player, Math.max(1, Math.round(player.maxHp * HAZARD_SHARE)), movementMessages.drowning);
  }
}

export function updateFatigue(ctx: WorldContext, player: Entity): void {
  const { x, y, z } = player.pos;
  if (player.dead || y > currentWaterLevel() + 0.4 || !outerSeaAt(x, z)) {
    player.fatigueTicks = 0;
    return;
  }
  const ticks = ++player.fatigueTicks;
  const text = movementMessages.tiring;
  if (ticks === 1) ctx.emit({ type: 'log', text, color: LOG_COLORS.fatigue, pid: player.id });
  if (ticks % FATIGUE_REMINDER === 1) ctx.error(player.id, text);
  const waves = (ticks - FATIGUE_GRACE) / HAZARD_PERIOD;
  if (waves < 1 || !Number.isInteger(waves)) return;
  dealHazardDamage(ctx, player, Math.max(5, Math.round(player.maxHp * HAZARD_SHARE * waves)), movementMessages.fatigue);
}
