import { removeAura } from '../auras/applyAura';
import { sumAuras } from '../auras/find';
import { runWeaponProcs } from '../classes/gearProcs';
import { fireCritProcs } from '../classes/procs';
import { addThreat } from '../mobs/threat';
import { noteBattlegroundSupport } from '../pvp/battleground/kills';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { isHostileTo } from './relations';
import { spellCrit } from './stats';

const HEAL_CRIT_FACTOR = 1.5;
const THREAT_PER_HEALTH = 0.5;
/** No creature fights a unit from further away: it would have gone home. */
const THREAT_REACH = 100; // yards

export interface HealOptions {
  abilityId?: string;
  /** Echoes and talent heals: no critical, no procs. */
  secondary?: boolean;
  /** The amount as given, without any factor. */
  raw?: boolean;
  /** Receives the whole heal, what the target had no room for included. */
  out?: { resolved: number };
}

export function healingTakenMult(unit: Entity): number {
  let factor = 1;
  for (const { kind, value } of unit.auras) if (kind === 'mortal_wound') factor *= 1 - value;
  return factor;
}

export function healingDoneMult(unit: Entity): number {
  return (1 + sumAuras(unit, 'buff_healing_done')) * (1 + sumAuras(unit, 'sacred_form'));
}

/** Shared evenly among the creatures that fight the healed unit. */
export function healingThreat(ctx: WorldContext, healer: Entity, healed: Entity, amount: number): void {
  if (amount <= 0 || !healed.inCombat || healer.dead || (healer.kind === 'mob' && healer.ownerId === null)) return;
  const foes: Entity[] = [];
  ctx.grid.forEachInRadius(healed.pos.x, healed.pos.z, THREAT_REACH, (mob) => {
    if (mob.threat.has(healed.id) && !mob.dead && isHostileTo(ctx, healed, mob)) foes.push(mob);
  });
  for (const mob of foes) addThreat(ctx, mob, healer, (amount * THREAT_PER_HEALTH) / foes.length);
  if (foes.length > 0) healer.combatTimer = 0;
}

/** Answers how much of the heal was eaten. */
function feedHealAbsorbs(ctx: WorldContext, target: Entity, amount: number): number {
  let eaten = 0;
  for (const aura of target.auras) {
    if (aura.kind !== 'heal_absorb' || eaten >= amount) continue;
    const bite = Math.min(Math.ceil(aura.value), amount - eaten);
    aura.value -= bite;
    eaten += bite;
    if (aura.value <= 0) removeAura(ctx, target, aura);
  }
  return eaten;
}

/** Answers the health restored. */
export function applyHeal(
  ctx: WorldContext,
  healer: Entity,
  target: Entity,
  amount: number,
  name: string,
  { abilityId, secondary, raw, out }: HealOptions = {},
): number {
  if (target.dead) return 0;
  const crit = !secondary && !raw && ctx.rng.chance(spellCrit(healer));
  const critical = crit ? HEAL_CRIT_FACTOR + healer.critDmgHealBonus : 1;
  const whole = Math.round(raw ? amount : amount * healingDoneMult(healer) * critical * healingTakenMult(target));
  const absorbed = feedHealAbsorbs(ctx, target, whole);
  const restored = Math.min(whole - absorbed, target.maxHp - target.hp);
  const overheal = whole - absorbed - restored;
  if (out) out.resolved = whole - absorbed;
  target.hp += restored;
  ctx.emit({
    type: 'heal2',
    sourceId: healer.id,
    targetId: target.id,
    amount: restored,
    crit,
    ability: name,
    ...(abilityId && { abilityId }),
    ...(absorbed > 0 && { absorbed }),
    ...(overheal > 0 && { overheal }),
  });
  healingThreat(ctx, healer, target, restored);
  if (restored > 0 && target.kind === 'player') noteBattlegroundSupport(ctx, target, healer);
  if (crit && abilityId) fireCritProcs(ctx, healer, abilityId, target);
  if (!secondary) runWeaponProcs(ctx, healer, target, 'heal');
  return restored;
}

/** One tick of an aura. A unit at full health hears nothing of it. */
export function healOverTime(
  ctx: WorldContext,
  healer: Entity | null,
  target: Entity,
  amount: number,
  aura: Aura,
): void {
  if (target.dead) return;
  const whole = Math.round(amount * healingTakenMult(target));
  const left = whole - feedHealAbsorbs(ctx, target, whole);
  const restored = Math.min(left, target.maxHp - target.hp);
  if (restored <= 0) return;
  target.hp += restored;
  ctx.emit({
    type: 'heal2',
    sourceId: aura.sourceId,
    targetId: target.id,
    amount: restored,
    crit: false,
    ability: aura.name,
    abilityId: aura.id,
    hot: true,
    ...(left > restored && { overheal: left - restored }),
  });
  if (healer) healingThreat(ctx, healer, target, restored);
}
