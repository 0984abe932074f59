// Class rules keep their state in auras, so that the player sees it: procs, tallies and lockouts.
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { applyAura, removeAura } from './applyAura';
import { findAura, ticksLeft } from './find';

/** An aura as a class writes it down, before anybody carries it. */
export type AuraSpec = Pick<Aura, 'id' | 'name' | 'kind' | 'duration'> & Partial<Aura>;

export function grantState(ctx: WorldContext, source: Entity, spec: AuraSpec, bearer = source): boolean {
  const defaults = { value: 0, school: 'physical', ofBuild: true } as const;
  return applyAura(ctx, bearer, { ...defaults, ...spec, remaining: spec.duration, sourceId: source.id });
}

/** True when the unit had it. */
export function endState(ctx: WorldContext, unit: Entity, { id }: { id: string }): boolean {
  const aura = findAura(unit, id);
  if (aura) removeAura(ctx, unit, aura);
  return aura !== undefined;
}

/** Starts the source's own lockout unless it is running; true when it was free. */
export function claimLockout(ctx: WorldContext, source: Entity, lockout: AuraSpec, bearer = source): boolean {
  return !findAura(bearer, lockout.id, source.id) && grantState(ctx, source, lockout, bearer);
}

export function stacksOf(unit: Entity, { id }: { id: string }): number {
  const aura = findAura(unit, id);
  return aura ? (aura.stacks ?? 1) : 0;
}

/** A gain renews the time; a loss leaves it running. At 0 the aura goes. */
export function setStacks(ctx: WorldContext, unit: Entity, tally: AuraSpec, count: number): void {
  const stacks = Math.min(Math.floor(count), tally.maxStacks ?? Infinity);
  const aura = findAura(unit, tally.id);
  if (stacks <= 0) {
    if (aura) removeAura(ctx, unit, aura);
  } else if (aura) {
    if (count >= (aura.stacks ?? 1)) aura.remaining = tally.duration;
    aura.stacks = stacks;
    aura.value = tally.value ?? stacks;
  } else {
    grantState(ctx, unit, { value: stacks, ...tally, stacks });
  }
}

export function addStacks(ctx: WorldContext, unit: Entity, tally: AuraSpec, count = 1): void {
  setStacks(ctx, unit, tally, stacksOf(unit, tally) + count);
}

/** One use of an aura with charges; the last one, or its only one, ends it. */
export function spendCharge(ctx: WorldContext, unit: Entity, aura: Aura): void {
  if (aura.charges !== undefined && aura.charges > 1) aura.charges -= 1;
  else removeAura(ctx, unit, aura);
}

/** A wound that takes in what was left of the one before, so that a second critical loses nothing of the first. */
export function rollWound(ctx: WorldContext, source: Entity, target: Entity, wound: AuraSpec, amount: number): void {
  if (target.dead || amount <= 0) return;
  const old = findAura(target, wound.id, source.id);
  const total = amount + (old ? old.value * ticksLeft(old) : 0);
  const value = Math.max(1, Math.round((total * (wound.tickInterval ?? 1)) / wound.duration));
  grantState(ctx, source, { ...wound, value, tickTimer: old?.tickTimer }, target);
}
