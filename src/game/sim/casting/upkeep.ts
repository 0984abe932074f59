import { TICK_SECONDS, TIMER_EPSILON } from '../../content/shared/constants';
import { CASTING_MANA_SHARE, healthPerStep, MANA_REST_SECONDS, manaPerStep } from '../../content/shared/regeneration';
import { hasLostControl } from '../auras/control';
import { auraOfKind, sumAuras } from '../auras/find';
import { kitOf } from '../classes/classHooks';
import { healingTakenMult } from '../combat/healing';
import type { Entity, Meal } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { completeRecharges, settleCharges } from './cooldowns';
import { gainMana, gainResource, setComboPoints } from './cost';
import { playerMods } from './known';

const REGEN_TICKS = 40;
const REGEN_SECONDS = REGEN_TICKS * TICK_SECONDS;
const ENERGY_PER_STEP = 20;
const FOCUS_PER_STEP = 10;
const RAGE_LOSS_PER_STEP = 2;
const SECOND_WIND_BELOW = 0.35; // share of the maximum health
const STEPS_PER_MEAL_SOUND = 3;

function restoreHealth(unit: Entity, amount: number): number {
  const restored = Math.min(Math.round(amount), unit.maxHp - unit.hp);
  unit.hp += restored;
  return restored;
}

/** Answers the meal while some of it is left. */
function takeBite(ctx: WorldContext, unit: Entity, meal: Meal | null): Meal | null {
  if (!meal) return null;
  const amount = restoreHealth(unit, meal.hpPer2s * healingTakenMult(unit));
  gainMana(unit, meal.manaPer2s);
  const sfxTick = meal.ticksElapsed++ % STEPS_PER_MEAL_SOUND === 0;
  if (amount > 0 || sfxTick) ctx.emit({ type: 'heal', targetId: unit.id, amount, source: meal.kind, sfxTick });
  meal.remaining -= REGEN_SECONDS;
  return meal.remaining > 0 ? meal : null;
}

/** All players regenerate on the same ticks. */
export function regenResources(ctx: WorldContext, unit: Entity, record: PlayerRecord): void {
  if (ctx.tickCount % REGEN_TICKS !== 0) return;
  if (!ctx.rules.regenerate(ctx, unit)) recover(ctx, unit, record);
  unit.eating = takeBite(ctx, unit, unit.eating);
  unit.drinking = takeBite(ctx, unit, unit.drinking);
}

function recover(ctx: WorldContext, unit: Entity, record: PlayerRecord): void {
  const { manaRegenPct, secondWindPctPerSec } = playerMods(record).global;
  if (!hasLostControl(unit)) gainResource(unit, Math.round(sumAuras(unit, 'resource_sap')));

  const rested = unit.fiveSecondRule >= MANA_REST_SECONDS - TIMER_EPSILON;
  gainMana(unit, manaPerStep(unit.stats.spi, unit.level) * (1 + manaRegenPct) * (rested ? 1 : CASTING_MANA_SHARE));
  if (unit.resourceType === 'energy')
    gainResource(unit, Math.round(ENERGY_PER_STEP * (1 + sumAuras(unit, 'buff_energyregen'))));
  if (unit.resourceType === 'focus') gainResource(unit, FOCUS_PER_STEP);
  if (unit.resourceType === 'rage' && !unit.inCombat) unit.resource = Math.max(0, unit.resource - RAGE_LOSS_PER_STEP);

  if (!unit.inCombat && unit.eating?.hpPer2s !== 0) restoreHealth(unit, healthPerStep(unit.stats.sta));
  if (secondWindPctPerSec > 0 && unit.hp < unit.maxHp * SECOND_WIND_BELOW) {
    const amount = restoreHealth(unit, unit.maxHp * secondWindPctPerSec * REGEN_SECONDS);
    if (amount > 0) ctx.emit({ type: 'heal', targetId: unit.id, amount });
  }
}

export function countDown(seconds: number): number {
  return seconds - TICK_SECONDS > TIMER_EPSILON ? seconds - TICK_SECONDS : 0;
}

function runTimers(timers: Map<string, number>, step: number): void {
  if (timers.size === 0) return;
  for (const [key, seconds] of timers) {
    if (seconds - step > TIMER_EPSILON) timers.set(key, seconds - step);
    else timers.delete(key);
  }
}

/** One tick of a player's clocks, dead or alive. */
export function tickCooldowns(ctx: WorldContext, unit: Entity): void {
  unit.gcdRemaining = countDown(unit.gcdRemaining);
  unit.potionCdRemaining = countDown(unit.potionCdRemaining);
  unit.firebottleCdRemaining = countDown(unit.firebottleCdRemaining);
  unit.fiveSecondRule += TICK_SECONDS;
  unit.combatTimer += TICK_SECONDS;
  if (unit.comboPoints > 0 && ctx.time >= unit.comboUntil) setComboPoints(ctx, unit, 0);
  if (unit.procState) runTimers(unit.procState.icds, TICK_SECONDS);

  // The value of a stasis is the rate at which cooldowns recover in it.
  const step = TICK_SECONDS * Math.max(1, auraOfKind(unit, 'stasis')?.value ?? 1);
  runTimers(unit.cooldowns, step);
  if (!unit.abilityCharges) return;
  for (const [abilityId, state] of unit.abilityCharges) {
    if (state.charges >= state.maxCharges) continue;
    completeRecharges(state);
    const rate = kitOf(unit).rechargeRate?.(unit, abilityId) ?? 1;
    for (let i = 0; i < state.recharges.length; i++) state.recharges[i] -= step * rate;
    settleCharges(unit, abilityId, state);
  }
}
