// Cooldowns and charges as a save or a match keeps them. What comes back from a save is not trusted.
import { clamp } from '../../content/shared/formulas';
import type { AbilityCharge, Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { applySicknessAura, type SicknessKind, sicknessOf } from './spirit';

type SavedCharges = Omit<AbilityCharge, 'recharges'> & { recharges?: number[] };
interface LegacyCharges {
  spent: number;
  cdMax: number;
}
type AbilityInfo = (abilityId: string) => { maxCharges?: number; cooldown: number } | null | undefined;

export interface CooldownSnapshot {
  abilities?: Record<string, number>;
  potion?: number;
  abilityCharges?: Record<string, SavedCharges>;
  /** The older form of `abilityCharges`. */
  charges?: Record<string, LegacyCharges>;
}

export interface CombatSnapshot {
  cooldowns: [abilityId: string, seconds: number][];
  abilityCharges: Map<string, AbilityCharge>;
  ccDr: Entity['ccDr'];
  sickness?: { kind: SicknessKind; remaining: number };
  hp: number;
  resource: number;
}

function isRunning(seconds: unknown): seconds is number {
  return typeof seconds === 'number' && Number.isFinite(seconds) && seconds > 0;
}

function isChargeState(state: SavedCharges | null | undefined): state is SavedCharges {
  if (!state || !Number.isInteger(state.charges) || !Number.isInteger(state.maxCharges)) return false;
  return state.charges <= state.maxCharges && Number.isFinite(state.recharge) && isRunning(state.rechargeLength);
}

/** Null when there is nothing to keep. */
export function snapshotCooldowns(
  cooldowns: Iterable<[string, number]>,
  potionReadyAt: number,
  now: number,
  abilityCharges: Iterable<[string, AbilityCharge]> = [],
): CooldownSnapshot | null {
  const snapshot: CooldownSnapshot = {};
  const running = [...cooldowns].filter(([, seconds]) => isRunning(seconds));
  if (running.length > 0) snapshot.abilities = Object.fromEntries(running);
  if (isRunning(potionReadyAt - now)) snapshot.potion = potionReadyAt - now;
  for (const [abilityId, { recharges, ...state }] of abilityCharges) {
    if (!isChargeState(state)) continue;
    snapshot.abilityCharges ??= {};
    snapshot.abilityCharges[abilityId] = recharges.length > 0 ? { ...state, recharges: [...recharges] } : state;
  }
  return Object.keys(snapshot).length > 0 ? snapshot : null;
}

/** Fills the maps, and answers with the time at which a potion is ready again, or -1. */
export function restoreCooldownSnapshot(
  snapshot: CooldownSnapshot | null | undefined,
  cooldowns: Map<string, number>,
  now: number,
  charges?: Map<string, AbilityCharge>,
  abilityInfo?: AbilityInfo,
  accept: (abilityId: string) => boolean = () => true,
): number {
  if (!snapshot) return -1;
  const accepted = <Value>(table?: Record<string, Value>) => Object.entries(table ?? {}).filter(([id]) => accept(id));
  for (const [abilityId, seconds] of accepted(snapshot.abilities))
    if (isRunning(seconds)) cooldowns.set(abilityId, seconds);

  const states = snapshot.abilityCharges
    ? accepted(snapshot.abilityCharges).map(([id, saved]) => [id, cappedCharges(saved)] as const)
    : accepted(snapshot.charges).map(
        ([id, old]) => [id, chargeStateFromLegacy(id, old, abilityInfo, cooldowns)] as const,
      );
  for (const [abilityId, state] of states) {
    if (!charges || !state) continue;
    charges.set(abilityId, state);
    if (state.charges > 0) cooldowns.delete(abilityId);
    else cooldowns.set(abilityId, state.recharge);
  }
  return isRunning(snapshot.potion) ? now + snapshot.potion : -1;
}

function cappedCharges(saved: SavedCharges): AbilityCharge | null {
  if (!isChargeState(saved)) return null;
  const { charges, maxCharges, rechargeLength } = saved;
  const cap = (seconds: number) => Math.min(seconds, rechargeLength);
  const recharges = Array.isArray(saved.recharges) ? saved.recharges.filter(isRunning).map(cap) : [];
  return {
    charges,
    maxCharges,
    rechargeLength,
    recharge: cap(saved.recharge),
    recharges: recharges.sort((a, b) => a - b),
  };
}

export function chargeStateFromLegacy(
  abilityId: string,
  old: LegacyCharges | null,
  abilityInfo: AbilityInfo | undefined,
  cooldowns: ReadonlyMap<string, number>,
): AbilityCharge | null {
  const { maxCharges = 1, cooldown = 0 } = abilityInfo?.(abilityId) ?? {};
  const running = cooldowns.get(abilityId);
  if (maxCharges <= 1 || !isRunning(cooldown) || !isRunning(running)) return null;
  if (!old || !Number.isInteger(old.spent) || old.spent <= 0 || !isRunning(old.cdMax)) return null;
  const charges = Math.max(0, maxCharges - old.spent);
  return { charges, maxCharges, recharge: Math.min(running, cooldown), rechargeLength: cooldown, recharges: [] };
}

const copyOf = (states: Iterable<[string, AbilityCharge]>) =>
  new Map([...states].map(([id, state]) => [id, { ...state, recharges: [...state.recharges] }]));

/** Sharing nothing with the fighter. */
export function combatSnapshotOf(fighter: Entity): CombatSnapshot {
  const sickness = sicknessOf(fighter);
  return {
    cooldowns: [...fighter.cooldowns],
    abilityCharges: copyOf(fighter.abilityCharges ?? []),
    ccDr: new Map([...fighter.ccDr].map(([kind, state]) => [kind, { ...state }])),
    ...(sickness && { sickness }),
    hp: fighter.hp,
    resource: fighter.resource,
  };
}

export function restoreCombatSnapshot(ctx: WorldContext, fighter: Entity, snapshot: CombatSnapshot): void {
  const { abilityCharges, sickness } = snapshot;
  const charges = copyOf(abilityCharges);
  fighter.cooldowns = new Map(snapshot.cooldowns);
  fighter.abilityCharges = charges.size > 0 ? charges : undefined;
  fighter.ccDr = new Map([...snapshot.ccDr].map(([kind, state]) => [kind, { ...state }]));
  if (sickness) applySicknessAura(ctx, fighter, sickness.kind, sickness.remaining);
  fighter.hp = clamp(snapshot.hp, 0, fighter.maxHp);
  fighter.resource = clamp(snapshot.resource, 0, fighter.maxResource);
}
