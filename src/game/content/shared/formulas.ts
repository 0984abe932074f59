// The numeric core of the game: experience, chances, armour and rage. Levels are whole, chances are 0 to 1.
import { clamp } from './numbers';

export const MAX_LEVEL = 20;
/** From this level on, whoever is brought back or rescued is weak for a while. */
export const SICKNESS_LEVEL = 10;
const MAX_VIRTUAL_LEVEL = 200;

/** Experience from level n to n + 1, level 1 first. */
export const XP_PER_LEVEL: readonly number[] = [
  400, 900, 1400, 2100, 2800, 3600, 4500, 5400, 6500, 7600, 8800, 10100, 11400, 12900, 14400, 16000, 17700, 19400,
  21300, 23200,
];
export const PRESTIGE_STEP = XP_PER_LEVEL[MAX_LEVEL - 1];

/** Lifetime experience at which a level begins, indexed by level. Levels past the cap are virtual. */
export const LIFETIME_XP_TABLE: readonly number[] = (() => {
  const starts = [0, 0];
  for (let level = 1; level < MAX_LEVEL; level++) starts.push(starts[level] + XP_PER_LEVEL[level - 1]);
  for (let level = MAX_LEVEL, step = PRESTIGE_STEP; level < MAX_VIRTUAL_LEVEL; level++, step *= 1.1) {
    starts.push(starts[level] + Math.round(step));
  }
  return starts;
})();

export const LIFETIME_XP_MILESTONES: readonly { id: string; lifetimeXp: number; kind: 'title' | 'border' }[] = [
  { id: 'veteran', lifetimeXp: 250_000, kind: 'title' },
  { id: 'champion', lifetimeXp: 500_000, kind: 'title' },
  { id: 'paragon', lifetimeXp: 1_000_000, kind: 'border' },
  { id: 'mythic', lifetimeXp: 2_500_000, kind: 'border' },
  { id: 'eternal', lifetimeXp: 5_000_000, kind: 'title' },
];

/** Percentage points lost against a target 0, 1, 2, and 3 or more levels above the attacker. */
export const LEVEL_GAP_PENALTY: readonly number[] = [0, 2.5, 14, 21];
export const MOB_MISS_CAP = 0.2;
export const MOB_ARMOR_FLOOR_GAP = 3; // levels
export const MOB_ARMOR_FLOOR = 0.2; // the reduction left against wild mobs that far below
export const SUNDER_PER_STACK = 0.02;
export const FAERIE_FIRE_ARMOR = 0.1;

export const BATTLE_STANCE_RAGE = 0.1;
export const RECKLESS_RAGE = 0.5;
export const BERSERKER_CRIT_DAMAGE = 0.03;
export const BERSERKER_CRIT_CHANCE = 0.03;
export const ENRAGE_DAMAGE = 0.07;
export const ENRAGE_ATTACK_SPEED = 0.25;
export const ENRAGE_MOVE_FACTOR = 1.1;
export const GUARDED_STANCE_THREAT = 0.3;
export const MASTERY_BATTLE_CRIT_DAMAGE = 0.15;
export const MASTERY_BERSERKER_HASTE = 0.05;
export const MASTERY_GUARDED_THRESHOLD = 0.2; // share of maximum health from which a hit is heavy
export const MASTERY_GUARDED_REDUCTION = 0.15;

export { clamp };

export function xpToNextLevel(level: number): number {
  return XP_PER_LEVEL[clamp(Math.floor(level), 1, MAX_LEVEL) - 1];
}

export function xpForLevel(level: number): number {
  return LIFETIME_XP_TABLE[clamp(Math.floor(level), 1, MAX_VIRTUAL_LEVEL)];
}

export function levelForXp(lifetimeXp: number): number {
  let level = 1;
  while (level < MAX_VIRTUAL_LEVEL && LIFETIME_XP_TABLE[level + 1] <= lifetimeXp) level++;
  return level;
}

export function levelProgress(lifetimeXp: number): { level: number; into: number; span: number } {
  const level = levelForXp(lifetimeXp);
  const span = Math.max(1, xpForLevel(level + 1) - xpForLevel(level));
  return { level, into: clamp(lifetimeXp - xpForLevel(level), 0, span), span };
}

export function prestigeRanksAvailable(lifetimeXp: number): number {
  return Math.max(0, Math.floor((lifetimeXp - xpForLevel(MAX_LEVEL)) / PRESTIGE_STEP));
}

export function canPrestige(level: number, lifetimeXp: number, prestigeRank: number): boolean {
  return level >= MAX_LEVEL && prestigeRank < prestigeRanksAvailable(lifetimeXp);
}

export function xpToNextPrestige(lifetimeXp: number, prestigeRank: number): number {
  return Math.max(0, xpForLevel(MAX_LEVEL) + (prestigeRank + 1) * PRESTIGE_STEP - lifetimeXp);
}

/** A mob this many levels below the player, or more, is grey and worth nothing. */
export function greyLevelGap(playerLevel: number): number {
  if (playerLevel <= 7) return 5;
  if (playerLevel <= 9) return 6;
  return playerLevel <= 15 ? 7 : 8;
}

/** `mob.template` may promise its own worth, whoever kills it. */
export function isWorthless(
  mob: { level: number; template?: { kal7XpReward?: number } | null },
  playerLevel: number,
): boolean {
  return mob.template?.kal7XpReward === undefined && playerLevel - mob.level >= greyLevelGap(playerLevel);
}

/** A fight to be chosen, not stumbled into. */
export function isOverpowering(foe: { kind: string; level: number }, playerLevel: number): boolean {
  return foe.kind === 'mob' && foe.level - playerLevel >= 3;
}

export function killXp(mobLevel: number, playerLevel: number): number {
  const base = 45 + 5 * mobLevel;
  const above = mobLevel - playerLevel;
  if (above >= 0) return Math.round(base * (1 + 0.05 * Math.min(above, 4)));
  return Math.round(base * Math.max(0, 1 + above / greyLevelGap(playerLevel)));
}

export function rageConversion(level: number): number {
  return 0.0091 * level * level + 3.23 * level + 4.27;
}

export function rageFromDamage(damage: number, level: number): number {
  return (7.5 * damage) / rageConversion(level);
}

/** Percent points that a gear rating is worth at a level. */
export function ratingConversion(rating: number, level: number): number {
  return rating / (Math.max(1, level) * 1.5);
}

export function hitChanceByLevel(attackerLevel: number, targetLevel: number): number {
  const gap = targetLevel - attackerLevel;
  const percent = gap <= 0 ? 96 - gap : 96 - LEVEL_GAP_PENALTY[Math.min(gap, 3)];
  return clamp(percent / 100, 0.05, 0.99);
}

export function missChanceByLevel(attackerLevel: number, targetLevel: number): number {
  const gap = targetLevel - attackerLevel;
  const percent = gap > 0 ? 5 + LEVEL_GAP_PENALTY[Math.min(gap, 3)] : 5 + 0.2 * gap;
  return clamp(percent / 100, 0.005, 0.95);
}

export function armorMitigation(armor: number, attackerLevel: number): number {
  const worn = Math.max(0, armor);
  return Math.min(0.75, worn / (worn + 85 * attackerLevel + 400));
}
