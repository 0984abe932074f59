// An ability without an entry in `cooldowns` is ready. One with charges has an entry only while it has none left.
import type { KnownAbility } from '../../content/abilities/ability';
import { TIMER_EPSILON } from '../../content/shared/constants';
import { findAura } from '../auras/find';
import { type AuraSpec, grantState } from '../auras/states';
import { kitOf } from '../classes/classHooks';
import type { AbilityCharge, Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

/** Talents that turn spent resource into time take at most this much off within their window. */
const TRIM_LIMIT = 10; // seconds

export function cooldownKey({ cooldownId, def }: KnownAbility): string {
  return cooldownId ?? def.id;
}

export function ensureAbilityCharges(
  unit: Entity,
  abilityId: string,
  extra: number,
  rechargeLength: number,
): AbilityCharge | null {
  if (extra <= 0 || rechargeLength <= 0) return null;
  unit.abilityCharges ??= new Map();
  const maxCharges = 1 + Math.floor(extra);
  const state = unit.abilityCharges.get(abilityId) ?? {
    charges: maxCharges,
    maxCharges,
    recharge: 0,
    rechargeLength,
    recharges: [],
  };
  Object.assign(state, { maxCharges, rechargeLength, charges: Math.min(state.charges, maxCharges) });
  unit.abilityCharges.set(abilityId, state);
  return state;
}

/** An old save counts only the charge that comes back next. */
export function completeRecharges(state: AbilityCharge): void {
  for (let missing = state.recharges.length; missing < state.maxCharges - state.charges; missing++) {
    state.recharges.push(state.recharge + missing * state.rechargeLength);
  }
}

/** Hands back the charges whose time is up, and brings `recharge` and the cooldown entry in line. */
export function settleCharges(unit: Entity, abilityId: string, state: AbilityCharge): void {
  while (state.recharges.length > 0 && state.recharges[0] <= TIMER_EPSILON) {
    state.recharges.shift();
    state.charges = Math.min(state.maxCharges, state.charges + 1);
  }
  if (state.charges >= state.maxCharges) state.recharges.length = 0;
  state.recharge = state.recharges[0] ?? 0;
  if (state.charges > 0) unit.cooldowns.delete(abilityId);
  else unit.cooldowns.set(abilityId, state.recharge);
}

export function startAbilityCooldown(unit: Entity, abilityId: string, seconds: number, extraCharges = 0): void {
  if (seconds <= 0) return;
  const state = ensureAbilityCharges(unit, abilityId, extraCharges, seconds);
  if (state) {
    state.charges = Math.max(0, state.charges - 1);
    state.recharges.push(seconds);
    state.recharges.sort((a, b) => a - b);
    settleCharges(unit, abilityId, state);
    return;
  }
  const shared = kitOf(unit).sharedCooldown;
  for (const id of shared?.includes(abilityId) ? shared : [abilityId]) unit.cooldowns.set(id, seconds);
}

/** Without `seconds` the ability is ready at once, with all its charges. */
export function shortenCooldown(unit: Entity, abilityId: string, seconds = Infinity): void {
  const state = unit.abilityCharges?.get(abilityId);
  if (state) {
    for (let i = 0; i < state.recharges.length; i++) state.recharges[i] -= seconds;
    settleCharges(unit, abilityId, state);
    return;
  }
  const left = (unit.cooldowns.get(abilityId) ?? 0) - seconds;
  if (left > TIMER_EPSILON) unit.cooldowns.set(abilityId, left);
  else unit.cooldowns.delete(abilityId);
}

/** The charge that would have come back last. */
export function refundCharge(unit: Entity, abilityId: string): void {
  const state = unit.abilityCharges?.get(abilityId);
  if (!state || state.charges >= state.maxCharges) return;
  state.charges += 1;
  state.recharges.pop();
  settleCharges(unit, abilityId, state);
}

/** The window's aura counts the seconds taken off since it opened. */
export function trimCooldowns(
  ctx: WorldContext,
  unit: Entity,
  window: AuraSpec,
  abilityIds: readonly string[],
  seconds: number,
): void {
  const open = findAura(unit, window.id);
  const trim = Math.min(seconds, TRIM_LIMIT - (open?.value ?? 0));
  if (trim <= 0) return;
  if (open) open.value += trim;
  else grantState(ctx, unit, { ...window, value: trim });
  for (const id of abilityIds) shortenCooldown(unit, id, trim);
}

/** After a change of talents: what was spent stays spent, whether it is now counted in charges or as a cooldown. */
export function rescaleAbilityCharges(unit: Entity, known: readonly KnownAbility[]): void {
  for (const { def, bonusCharges, cooldown } of known) {
    const held = unit.abilityCharges?.get(def.id);
    if (held) completeRecharges(held);
    const running = unit.cooldowns.get(def.id);
    const timers = held?.recharges.length ? held.recharges : running ? [running] : [];
    if (timers.length === 0 && !held) continue;
    unit.abilityCharges?.delete(def.id);
    const state = ensureAbilityCharges(unit, def.id, bonusCharges, cooldown);
    if (state) {
      state.recharges = timers.slice(0, state.maxCharges);
      state.charges = state.maxCharges - state.recharges.length;
      settleCharges(unit, def.id, state);
    } else if (timers.length > 0 && cooldown > 0) {
      unit.cooldowns.set(def.id, timers[0]);
    } else if (!kitOf(unit).sharedCooldown?.includes(def.id)) {
      unit.cooldowns.delete(def.id);
    }
  }
  if (unit.abilityCharges?.size === 0) unit.abilityCharges = undefined;
}
