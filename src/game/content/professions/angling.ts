// What bites where, on which rod, and what it teaches.
import { type ItemQuality, qualityRank } from '../items/item';

export const FISHING_CAP = 200;
export const FISHING_CAST_SECONDS = 15;
export const SOONEST_BITE = 3; // seconds
export const BASE_REEL_SECONDS = 2;
/** The proficiency that opens each band. Band n also asks for a rod of tier n + 1. */
export const FISHING_BANDS = [0, 100, 200];

const LONGEST_BITE = 12; // seconds, on a rod of the first tier
const REEL_PER_RARITY = 0.25; // seconds

/** By the water's tier, which is also the rod that it asks for. */
const WATERS = [
  { fish: ['raw_mirror_trout', 'raw_river_perch'], teachesUpTo: 100 },
  { fish: ['raw_marsh_pike', 'raw_bog_eel'], teachesUpTo: 150 },
  { fish: ['raw_frostgill_trout', 'raw_stonescale_carp'], teachesUpTo: FISHING_CAP },
];
const FISH_WEIGHTS = [45, 35];
/** Every other zone has water of the highest tier. */
const WATER_TIER_BY_ZONE: Record<string, number> = { eastbrook_vale: 1, mirefen_marsh: 2, farshore_isle: 2 };

export const RARE_CATCH = 'glimmerfin_koi';
/** Weights by band. */
const BYCATCH = { tangled_weed: [12, 6, 3], soggy_boot: [8, 4, 2], [RARE_CATCH]: [1, 3, 6] };
/** Vendors call all fish junk; an angler does not. */
const TROPHIES: ReadonlySet<string> = new Set([...WATERS.flatMap(({ fish }) => fish), RARE_CATCH]);

const JUNK_TEACHES_UP_TO = 100;
const GAIN_BELOW: readonly [proficiency: number, gain: number][] = [
  [50, 1],
  [100, 0.5],
  [150, 0.1],
  [FISHING_CAP, 0.05],
];

/** Catches that bite only in one place, and only for who is after them. */
export const questCatches = [
  { questId: 'q_the_codfather', itemId: 'the_codfather', x: -110, z: 310, radius: 55, chance: 0.25 },
];

export function waterTier(zoneId: string): number {
  return WATER_TIER_BY_ZONE[zoneId] ?? WATERS.length;
}

export function rodBand(rodTier: number): number {
  return Math.max(0, Math.min(FISHING_BANDS.length, rodTier) - 1);
}

export function fishingBand(proficiency: number, rodTier: number): number {
  return Math.min(
    rodBand(rodTier),
    FISHING_BANDS.findLastIndex((opensAt) => proficiency >= opensAt),
  );
}

export function catchList(band: number, zoneId: string): { itemId: string; weight: number }[] {
  return [
    ...WATERS[waterTier(zoneId) - 1].fish.map((itemId, index) => ({ itemId, weight: FISH_WEIGHTS[index] })),
    ...Object.entries(BYCATCH).map(([itemId, weights]) => ({ itemId, weight: weights[band] })),
  ];
}

export function longestBiteSeconds(rodTier: number): number {
  return LONGEST_BITE - (rodTier - 1);
}

export function reelSeconds(rarity: ItemQuality): number {
  return BASE_REEL_SECONDS + REEL_PER_RARITY * Math.max(0, qualityRank(rarity) - qualityRank('common'));
}

export function proficiencyAfterCatch(proficiency: number, itemId: string, zoneId: string): number {
  const { teachesUpTo } = WATERS[waterTier(zoneId) - 1];
  const limit = TROPHIES.has(itemId) ? teachesUpTo : Math.min(teachesUpTo, JUNK_TEACHES_UP_TO);
  if (proficiency >= limit) return proficiency;
  const gain = GAIN_BELOW.find(([below]) => proficiency < below)?.[1] ?? 0;
  // In whole hundredths, or five hundred tenths would fall just short of 150.
  return Math.min(limit, Math.round((proficiency + gain) * 100) / 100);
}
