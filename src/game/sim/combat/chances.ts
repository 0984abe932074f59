import {
  armorMitigation,
  BATTLE_STANCE_RAGE,
  BERSERKER_CRIT_CHANCE,
  BERSERKER_CRIT_DAMAGE,
  hitChanceByLevel,
  MASTERY_BATTLE_CRIT_DAMAGE,
  MOB_ARMOR_FLOOR,
  MOB_ARMOR_FLOOR_GAP,
  MOB_MISS_CAP,
  missChanceByLevel,
  RECKLESS_RAGE,
} from '../../content/shared/formulas';
import { hasAuraKind, sumAuras } from '../auras/find';
import { modsOf } from '../casting/known';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

const MAX_SPELL_HIT = 0.99;

function isWildAgainstPlayer(attacker: Entity, target: Entity): boolean {
  const wild = attacker.kind === 'mob' && attacker.hostile && attacker.ownerId === null;
  return wild && (target.kind === 'player' || target.ownerId !== null);
}

export function missChance(attacker: Entity, target: Entity): number {
  const byLevel = missChanceByLevel(attacker.level, target.level);
  if (isWildAgainstPlayer(attacker, target)) return Math.min(byLevel, MOB_MISS_CAP);
  return Math.max(0, byLevel - attacker.hitBonus);
}

export function spellHitChance(attacker: Entity, target: Entity): number {
  return Math.min(MAX_SPELL_HIT, hitChanceByLevel(attacker.level, target.level) + attacker.hitBonus);
}

export function extraMissChance(attacker: Entity): number {
  return sumAuras(attacker, 'blind');
}

/** Armour counts less against wild creatures far below: they stay a little dangerous. */
export function armorMitigationFor(attacker: Entity, target: Entity, armor: number): number {
  const reduction = armorMitigation(armor, attacker.level);
  const gap = target.level - attacker.level;
  if (gap <= 0 || !isWildAgainstPlayer(attacker, target)) return reduction;
  return Math.min(reduction, reduction - (reduction - MOB_ARMOR_FLOOR) * Math.min(1, gap / MOB_ARMOR_FLOOR_GAP));
}

export function rageGenMultiplier(unit: Entity): number {
  let factor = 1;
  for (const { kind, value } of unit.auras) {
    if (kind === 'buff_rage_gen') factor += value;
    else if (kind === 'buff_reckless') factor += RECKLESS_RAGE;
    else if (kind === 'battle_stance') factor += BATTLE_STANCE_RAGE;
  }
  return factor;
}

export function berserkerCritBonus(unit: Entity): number {
  return hasAuraKind(unit, 'berserker_stance') ? BERSERKER_CRIT_CHANCE : 0;
}

/** What stance and the target's plight add to the chance of a critical strike. */
export function situationalCrit(ctx: WorldContext, attacker: Entity, target: Entity): number {
  const rooted = hasAuraKind(target, 'root') ? modsOf(ctx, attacker).global.critVsRooted : 0;
  return berserkerCritBonus(attacker) + rooted;
}

export function critVulnerability(target: Entity): number {
  return sumAuras(target, 'crit_vuln');
}

export function critFactor(
  ctx: WorldContext,
  attacker: Entity,
  target: Entity,
  blow: 'swing' | 'strike' | 'spell',
): number {
  let factor =
    2 + (blow === 'spell' ? attacker.critDmgSpellBonus : attacker.critDmgPhysBonus) + critVulnerability(target);
  if (hasAuraKind(attacker, 'berserker_stance')) factor *= 1 + BERSERKER_CRIT_DAMAGE;
  const mastered = modsOf(ctx, attacker).global.stanceMastery > 0 && hasAuraKind(attacker, 'battle_stance');
  return mastered && blow !== 'swing' ? factor * (1 + MASTERY_BATTLE_CRIT_DAMAGE) : factor;
}

/** Creatures land no critical strikes on a tank. */
export function isCritProtected(ctx: WorldContext, target: Entity): boolean {
  return modsOf(ctx, target).role === 'tank';
}
