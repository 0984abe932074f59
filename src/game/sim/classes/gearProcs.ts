import type { WeaponProc, WeaponProcEffect } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { applyAura } from '../auras/applyAura';
import { findAura } from '../auras/find';
import { makeAura } from '../auras/makeAura';
import { cue } from '../combat/cues';
import { dealDamage } from '../combat/damage';
import { hostilesInRadius, isHostileTo } from '../combat/relations';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

type ChainArc = Extract<WeaponProcEffect, { kind: 'chainArc' }>;

export function fireSetProcs(ctx: WorldContext, wearer: Entity, other: Entity, trigger: string): void {
  for (const proc of wearer.setProcs) {
    if (proc.trigger !== trigger || ctx.time < (wearer.procReadyAt?.get(proc.id) ?? 0)) continue;
    const receiver = proc.applyTo === 'target' ? other : wearer;
    const againstPlayer = other.kind === 'player' && isHostileTo(ctx, wearer, other);
    if (receiver.dead || (proc.pvpOnly && !againstPlayer) || !ctx.rng.chance(proc.chance)) continue;
    wearer.procReadyAt ??= new Map();
    wearer.procReadyAt.set(proc.id, ctx.time + (proc.icd ?? 0));
    const { id, name, aura: kind, duration, maxStacks, tickInterval, school = 'arcane' } = proc;
    const stacks = maxStacks && Math.min(maxStacks, (findAura(receiver, id, wearer.id)?.stacks ?? 0) + 1);
    applyAura(
      ctx,
      receiver,
      makeAura(wearer, id, name, kind, duration, proc.value * (stacks ?? 1), school, { stacks, tickInterval }),
    );
  }
}

const atLeastOne = (amount: number) => Math.max(1, Math.round(amount));

/** Each leap is weaker than the last. The others are looked for round the first victim, once he has been struck. */
function chainArc(ctx: WorldContext, wielder: Entity, target: Entity, name: string, arc: ChainArc): void {
  const { school } = arc;
  const strike = (from: Entity, victim: Entity, damage: number) => {
    cue(ctx, from, victim, school, 'projectile');
    dealDamage(ctx, wielder, victim, atLeastOne(damage), { school, ability: name, indirect: true });
  };
  strike(wielder, target, arc.damage);
  const others = hostilesInRadius(ctx, wielder, target.pos, arc.radius).filter((unit) => unit !== target && !unit.dead);
  for (const [leap, victim] of others.slice(0, arc.jumps).entries()) {
    strike(others[leap - 1] ?? target, victim, arc.damage * arc.falloff ** (leap + 1));
  }
}

export function applyItemProcEffect(
  ctx: WorldContext,
  wielder: Entity,
  target: Entity,
  proc: WeaponProc,
  effect: WeaponProcEffect,
): void {
  if (target.dead) return;
  if (effect.kind === 'chainArc') {
    chainArc(ctx, wielder, target, proc.name, effect);
  } else if (effect.kind === 'attackSlow') {
    const { name, duration, mult } = effect;
    applyAura(ctx, target, makeAura(wielder, `${proc.id}_slow`, name, 'attackspeed', duration, mult, 'nature'));
  } else {
    const { kind, name, duration, perTick, interval: tickInterval } = effect;
    const school = kind === 'dot' ? effect.school : 'nature';
    applyAura(
      ctx,
      target,
      makeAura(wielder, proc.id, name, kind, duration, atLeastOne(perTick), school, { tickInterval }),
    );
  }
}

/** With no item named, the main hand's. */
export function runWeaponProcs(
  ctx: WorldContext,
  wielder: Entity,
  target: Entity,
  trigger: WeaponProc['trigger'],
  itemId = wielder.mainhandItemId,
): void {
  const procs = itemId === null ? undefined : itemDefs[itemId]?.weaponProcs;
  if (!procs) return;
  for (const proc of procs) {
    if (proc.trigger !== trigger || target.dead || !ctx.rng.chance(proc.chance)) continue;
    for (const effect of proc.effects) applyItemProcEffect(ctx, wielder, target, proc, effect);
  }
}
