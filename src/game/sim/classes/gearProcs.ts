import { tickCount } from '../../content/abilities/power';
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
import { claimIcd } from './procs';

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

export function applyItemProcEffect(
  ctx: WorldContext,
  wielder: Entity,
  target: Entity,
  proc: WeaponProc,
  effect: WeaponProcEffect,
): void {
  const { id, name } = proc;
  if (effect.kind === 'chainArc') {
    const others = hostilesInRadius(ctx, wielder, target.pos, effect.radius).filter((unit) => unit !== target);
    let from = wielder;
    for (const victim of [target, ...others.slice(0, effect.jumps)]) {
      cue(ctx, from, victim, effect.school, 'projectile');
      dealDamage(ctx, wielder, victim, ctx.rng.int(effect.min, effect.max), {
        school: effect.school,
        ability: name,
        indirect: true,
      });
      from = victim;
    }
  } else if (effect.kind === 'attackSlow') {
    applyAura(
      ctx,
      target,
      makeAura(wielder, `${id}_slow`, name, 'attackspeed', effect.duration, effect.mult, 'nature'),
    );
  } else {
    const value = Math.max(1, Math.round(effect.total / tickCount(effect)));
    // A mending that a blow sets off is for the one who struck.
    const bearer = effect.kind === 'hot' && proc.trigger !== 'heal' ? wielder : target;
    applyAura(
      ctx,
      bearer,
      makeAura(wielder, id, name, effect.kind, effect.duration, value, effect.school, {
        tickInterval: effect.interval,
      }),
    );
  }
}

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
    if (proc.icd && !claimIcd(wielder, proc.id, proc.icd)) continue;
    for (const effect of proc.effects) applyItemProcEffect(ctx, wielder, target, proc, effect);
  }
}
