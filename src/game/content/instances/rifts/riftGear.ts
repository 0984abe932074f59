// A piece of rift gear: what it holds, and what it costs to make more of it. Rules and windows both ask here.

import { type ItemInstance, type PrimaryStat, primaryStatKeys, type Stats } from '../../items/item';
import { enchantDefs } from '../../professions/enchants';
import type { RiftTier } from '../../shared/constants';
import { isRecord } from '../../shared/records';
import { riftGemIds } from '../riftItems';

export type RiftGemId = (typeof riftGemIds)[number];

/** The `rift` field of an item's copy. */
export interface RiftGear {
  sourceEventId: string;
  tier: RiftTier;
  power: number;
  upgradeLevel: number;
  maxUpgradeLevel: number;
  /** The primary stat, then the secondary. */
  baseStats: { stat: keyof Stats; value: number }[];
  enchant?: { stat: PrimaryStat; value: number };
  gemSlots: number;
  gems: RiftGemId[];
}

export const RIFT_ENCHANT_COST = 4; // essence
export const upgradeCost = ({ upgradeLevel }: Pick<RiftGear, 'upgradeLevel'>): number => 2 + 2 * upgradeLevel;

const MAX_UPGRADE = 5;
const GEM_BONUS = 2;
const gemStats: Record<RiftGemId, keyof Stats> = {
  rift_gem_crimson: 'str',
  rift_gem_azure: 'int',
  rift_gem_verdant: 'sta',
};

export const isRiftGem = (itemId: string): itemId is RiftGemId => riftGemIds.includes(itemId as RiftGemId);

const bands: Record<string, readonly [primary: PrimaryStat, secondary: PrimaryStat]> = {
  riftbound_band_of_might: ['str', 'sta'],
  riftbound_band_of_insight: ['int', 'spi'],
  riftbound_band_of_guile: ['agi', 'sta'],
};

const powerOfRank: Record<RiftTier, number> = { C: 2, B: 3, A: 4, S: 6 };
const slotsOfRank: Record<RiftTier, number> = { C: 1, B: 1, A: 1, S: 2 };

export const secondaryOf = (power: number): number => Math.max(1, Math.ceil(power / 2));

/** A new piece without upgrade, or null for an item that is no rift gear. */
export function newRiftGear(itemId: string, tier: RiftTier, sourceEventId: string): RiftGear | null {
  const stats = Object.hasOwn(bands, itemId) ? bands[itemId] : null;
  if (!stats) return null;
  const power = powerOfRank[tier];
  return {
    sourceEventId,
    tier,
    power,
    upgradeLevel: 0,
    maxUpgradeLevel: MAX_UPGRADE,
    baseStats: [
      { stat: stats[0], value: power },
      { stat: stats[1], value: secondaryOf(power) },
    ],
    gemSlots: slotsOfRank[tier],
    gems: [],
  };
}

/** What the copy adds to the stats of its item's row. */
export function riftGearStats({ baseStats, upgradeLevel, enchant, gems }: RiftGear): Partial<Stats> {
  const stats: Partial<Stats> = {};
  const add = (stat: keyof Stats, value: number) => {
    if (value > 0) stats[stat] = (stats[stat] ?? 0) + value;
  };
  for (const { stat, value } of baseStats) add(stat, value);
  add(baseStats[0].stat, upgradeLevel);
  add('sta', Math.floor(upgradeLevel / 2));
  if (enchant) add(enchant.stat, enchant.value);
  for (const gem of gems) add(gemStats[gem], GEM_BONUS);
  return stats;
}

/** What an enchanter has put on it beside stays on it. */
export function recomputeRiftGearStats(instance: ItemInstance): void {
  if (!instance.rift) return;
  const stats = riftGearStats(instance.rift);
  const { statBonus = {} } = enchantDefs.get(instance.enchant ?? '') ?? {};
  for (const [stat, bonus] of Object.entries(statBonus) as [keyof Stats, number][]) {
    stats[stat] = (stats[stat] ?? 0) + bonus;
  }
  instance.rolled = { ...instance.rolled, quality: 'epic', stats };
}

/** What is left of a piece that is broken: its power, and half of what went into its upgrades. */
export const essenceWithin = ({ power, upgradeLevel }: RiftGear): number =>
  power + Math.floor((upgradeLevel * (upgradeLevel + 1)) / 2);

const LONGEST_EVENT_ID = 128; // characters

const isTier = (tier: unknown): tier is RiftTier => typeof tier === 'string' && Object.hasOwn(powerOfRank, tier);

/** A stored piece made anew, so that it is no better than one that was won. Null where the stored one can't have been. */
export function riftGearFromPayload(
  itemId: string,
  { rift: stored, ...rest }: ItemInstance,
  owner: ItemInstance['boundTo'],
): ItemInstance | null {
  const { tier, sourceEventId, upgradeLevel, enchant, gems }: Partial<Record<keyof RiftGear, unknown>> = stored ?? {};
  const isEventId =
    typeof sourceEventId === 'string' && sourceEventId !== '' && sourceEventId.length <= LONGEST_EVENT_ID;
  if (!isTier(tier) || !isEventId) return null;
  const fresh = newRiftGear(itemId, tier, sourceEventId);
  const isLevel = Number.isInteger(upgradeLevel) && (upgradeLevel as number) >= 0;
  if (!fresh || !isLevel || (upgradeLevel as number) > fresh.maxUpgradeLevel) return null;
  const kept = Array.isArray(gems)
    ? gems.filter((gem): gem is RiftGemId => typeof gem === 'string' && isRiftGem(gem))
    : [];
  if (kept.length > fresh.gemSlots) return null;
  const rift: RiftGear = { ...fresh, upgradeLevel: upgradeLevel as number, gems: kept };
  if (enchant !== undefined) {
    const { stat, value } = isRecord(enchant) ? enchant : {};
    if (!primaryStatKeys.includes(stat as PrimaryStat) || value !== secondaryOf(fresh.power)) return null;
    rift.enchant = { stat: stat as PrimaryStat, value: value as number };
  }
  const instance: ItemInstance = { ...rest, ...(owner !== undefined && { boundTo: owner }), rift };
  recomputeRiftGearStats(instance);
  return instance;
}

/** What a command on a piece answers. */
export type RiftGearResult =
  | { ok: true; action: 'upgrade'; itemId: string; upgradeLevel: number; essenceSpent: number }
  | { ok: true; action: 'enchant'; itemId: string; essenceSpent: number }
  | { ok: true; action: 'socket'; itemId: string }
  | { ok: false; action: RiftGearAction; itemId: string; reason: RiftGearRefusal };
export type RiftGearAction = 'upgrade' | 'enchant' | 'socket';
export type RiftGearRefusal =
  | 'dead'
  | 'not_found'
  | 'not_rift_gear'
  | 'max_upgrade'
  | 'insufficient_essence'
  | 'invalid_stat'
  | 'invalid_gem'
  | 'sockets_full';
