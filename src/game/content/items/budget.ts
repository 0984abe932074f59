import {
  type ItemDef,
  type ItemQuality,
  type ItemSlot,
  type ItemStats,
  primaryStatKeys,
  type WeaponBlock,
} from './item';

type Gear = Pick<ItemDef, 'kind' | 'quality' | 'slot' | 'hand' | 'occupiesHand'>;

export const qualityLevelOffset: Record<ItemQuality, number> = {
  poor: 0,
  common: 0,
  uncommon: 1,
  rare: 3,
  epic: 6,
  legendary: 10,
};
const qualityBudgetFactor: Record<ItemQuality, number> = {
  poor: 0,
  common: 0,
  uncommon: 0.55,
  rare: 0.8,
  epic: 1,
  legendary: 1.9,
};
const slotBudgetWeight: Record<ItemSlot, number> = {
  mainhand: 1,
  offhand: 0.75,
  chest: 1,
  legs: 0.9,
  helmet: 0.85,
  shoulder: 0.75,
  waist: 0.7,
  gloves: 0.7,
  feet: 0.65,
  neck: 0.65,
  ring: 0.6,
};
const BUDGET_SCALE = 0.7;
const QUIVER_WEIGHT = 0.45;
/** What a weapon gets for taking both hands. */
const TWO_HAND_FACTOR = { stats: 1.3, damage: 1.15 };
/** A raid's gear stands this far above the level of its boss. */
export const RAID_ITEM_LEVELS = 3;

export function primaryStatTotal(stats: ItemStats = {}): number {
  return primaryStatKeys.reduce((sum, key) => sum + (stats[key] ?? 0), 0);
}

/** The points of primary stats that a piece of this item level is worth. */
export function itemStatBudget(
  level: number,
  quality: ItemQuality,
  slot: ItemSlot | undefined,
  weight?: number,
): number {
  if (!slot) return 0;
  return Math.max(
    0,
    Math.round(level * qualityBudgetFactor[quality] * (weight ?? slotBudgetWeight[slot]) * BUDGET_SCALE),
  );
}

/** An off-hand piece that leaves the hand free is worth less than its slot. */
export function heldOffhandWeight({ kind, occupiesHand }: Gear): number | undefined {
  return kind === 'held_offhand' && occupiesHand === false ? QUIVER_WEIGHT : undefined;
}

/** The budget of this very piece at an item level: that of its slot, by the hands it takes. */
export function gearStatBudget(item: Gear, level: number): number {
  const budget = itemStatBudget(level, item.quality ?? 'common', item.slot, heldOffhandWeight(item));
  return item.hand === 'twohand' ? Math.round(budget * TWO_HAND_FACTOR.stats) : budget;
}

export function weaponDpsForLevel(level: number): number {
  return 6.7 + 0.3 * level;
}

export function gearWeaponDps(item: Gear, level: number): number {
  return weaponDpsForLevel(level) * (item.hand === 'twohand' ? TWO_HAND_FACTOR.damage : 1);
}

/** The same speed and the same spread, at another damage per second. */
export function rescaleWeaponDamage({ min, max, speed }: WeaponBlock, dps: number): Pick<WeaponBlock, 'min' | 'max'> {
  const mean = (min + max) / 2;
  if (mean <= 0) return { min, max };
  const factor = (dps * speed) / mean;
  return { min: Math.max(1, Math.round(min * factor)), max: Math.max(1, Math.round(max * factor)) };
}

/** Scales the primary stats to a total of `budget`, by largest remainder. Armour is never scaled. */
export function spreadStatBudget(stats: ItemStats, budget: number): ItemStats {
  const spread: ItemStats = stats.armor === undefined ? {} : { armor: stats.armor };
  const keys = primaryStatKeys.filter((key) => (stats[key] ?? 0) > 0);
  const total = keys.reduce((sum, key) => sum + (stats[key] ?? 0), 0);
  if (total === 0 || budget <= 0) return spread;

  const shares = keys.map((key) => ({ key, share: (budget * (stats[key] ?? 0)) / total }));
  let spare = shares.reduce((left, { share }) => left - Math.floor(share), budget);
  for (const { key, share } of shares.sort((a, b) => (b.share % 1) - (a.share % 1))) {
    spread[key] = Math.floor(share) + (spare-- > 0 ? 1 : 0);
  }
  return spread;
}
