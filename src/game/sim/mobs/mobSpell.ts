// The bolts of creatures and pets that fight from afar.

import { TICK_SECONDS } from '../../content/shared/constants';
import { facingToward } from '../../content/shared/geometry';
import type { MobTemplate } from '../../content/zones/mob';
import { spellHitChance } from '../combat/chances';
import { dealDamage, reportAvoided } from '../combat/damage';
import { enterCombat } from '../combat/engagement';
import { petDamageMult } from '../pets/petStats';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { mobOnHit } from './onHit';

export type MobSpell = NonNullable<MobTemplate['petSpell']>;

/** One tick of a caster whose target is in range. */
export function updateMobSpell(ctx: WorldContext, caster: Entity, target: Entity, spell: MobSpell): void {
  caster.facing = facingToward(caster.pos, target.pos, caster.facing);
  caster.swingTimer -= TICK_SECONDS;
  if (caster.rangedWindupReleaseTick == null) {
    if (caster.swingTimer > 0) return;
    const windupTicks = Math.round((spell.windup ?? 0) / TICK_SECONDS);
    caster.swingTimer = spell.every;
    caster.rangedWindupReleaseTick = ctx.tickCount + windupTicks;
    if (windupTicks > 0) show(ctx, caster, target, spell, 'windup');
  }
  if (ctx.tickCount < caster.rangedWindupReleaseTick) return;
  caster.rangedWindupReleaseTick = null;
  fire(ctx, caster, target, spell);
}

function show(ctx: WorldContext, caster: Entity, target: Entity, { school }: MobSpell, fx: string): void {
  ctx.emit({ type: 'spellfx', sourceId: caster.id, targetId: target.id, school, fx });
}

function fire(ctx: WorldContext, caster: Entity, target: Entity, spell: MobSpell): void {
  const { school, name, min, max } = spell;
  show(ctx, caster, target, spell, 'projectile');
  if (!ctx.rng.chance(spellHitChance(caster, target))) {
    reportAvoided(ctx, caster, target, 'resist', school, name);
    enterCombat(ctx, caster, target);
    return;
  }
  const factor = petDamageMult(ctx, caster, school) * (caster.rangedDamageMult ?? 1);
  const damage = ctx.rng.range(min + caster.level * 0.8, max + caster.level * 1.1) * factor;
  const amount = Math.max(1, Math.round(damage));
  dealDamage(ctx, caster, target, amount, { school, ability: name, direct: true });
  // A wild caster never swings: what his hits leave behind comes with his bolts.
  if (caster.ownerId === null) mobOnHit(ctx, caster, target, amount);
}
