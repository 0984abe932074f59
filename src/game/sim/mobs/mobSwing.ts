import { reflectThorns } from '../classes/procs';
import { armorMitigationFor, critVulnerability, isCritProtected } from '../combat/chances';
import { damageDoneMult, dealDamage } from '../combat/damage';
import { enterCombat } from '../combat/engagement';
import { blockedDamage, rollMeleeTable } from '../combat/melee';
import { statConversionFactors } from '../combat/playerStats';
import { effectiveArmor, effectiveAttackPower } from '../combat/stats';
import { gravebreakerSplash } from '../instances/raid/gravebreaker';
import { petDamageMult } from '../pets/petStats';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { mobOnHit } from './onHit';

const CRIT_CHANCE = 0.05;

/** One melee swing of a creature or pet. */
export function mobSwing(ctx: WorldContext, mob: Entity, target: Entity): void {
  if (ctx.rules.swing(ctx, mob, target)) return;
  const outcome = rollMeleeTable(ctx, mob, target, null);
  if (outcome !== 'hit' && outcome !== 'block') {
    enterCombat(ctx, mob, target);
    return;
  }
  const { min, max, speed } = mob.weapon;
  const fromPower = (effectiveAttackPower(mob) / statConversionFactors.attackPowerPerDamageSecond) * speed;
  let damage = ctx.rng.range(min, max) + fromPower;
  const crit = ctx.rng.chance(CRIT_CHANCE) && !isCritProtected(ctx, target);
  if (crit) damage *= 2 + critVulnerability(target);
  if (mob.enraged) damage *= mob.template?.enrage?.dmgMult ?? 1;
  const swing = damage;
  damage *=
    (mob.ownerId === null ? damageDoneMult(mob) : petDamageMult(ctx, mob)) *
    (1 - armorMitigationFor(mob, target, effectiveArmor(target)));
  if (outcome === 'block') damage = blockedDamage(ctx, target, damage);

  const amount = Math.max(1, Math.round(damage));
  dealDamage(ctx, mob, target, amount, {
    school: 'physical',
    ability: null,
    kind: outcome,
    crit,
    weapon: true,
    direct: true,
  });
  // A tamed beast has left the tricks of its kind in the wild.
  if (mob.ownerId === null) mobOnHit(ctx, mob, target, amount);
  if (mob.nythraxis) gravebreakerSplash(ctx, mob, target, swing);
  reflectThorns(ctx, target, mob);
}
