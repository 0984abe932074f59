// The ladder of the forge: each rank asks for its metal, darksteel and the piece of the rank before.
import { kal7ClassIds } from '../classes';
import type { Kal7MaterialKey } from '../materials';
import { KAL7_GEAR_RANKS, type Kal7EquipmentDef, kal7RankItems } from './equipment';

const RARITIES = ['common', 'uncommon', 'rare', 'epic', 'legendary', 'mythic'] as const;
const METALS: readonly Kal7MaterialKey[] = [
  'metalCommon',
  'metalUncommon',
  'metalRare',
  'metalEpic',
  'metalLegendary',
  'metalMythic',
];
const DARKSTEEL_COSTS = [100, 1000, 10_000, 100_000, 1_000_000, 10_000_000];
const METAL_COUNT = 50;

export type Kal7Rarity = (typeof RARITIES)[number];
type ItemsByClass = Readonly<Record<number, readonly Kal7EquipmentDef[]>>;

export interface Kal7EquipmentRank {
  readonly catalogRank: number;
  readonly rarity: Kal7Rarity;
  readonly metal: Kal7MaterialKey;
  readonly metalCount: number;
  readonly darksteelCost: number;
  readonly previousCatalogRank?: number;
  readonly itemsByClass: ItemsByClass;
  readonly previousItemsByClass: ItemsByClass;
}

export function buildKal7EquipmentRank(rank: number): Kal7EquipmentRank {
  const rarity = RARITIES[rank - 1];
  const metal = METALS[rank - 1];
  const darksteelCost = DARKSTEEL_COSTS[rank - 1];
  if (!rarity || !metal || !darksteelCost) {
    throw new Error(`KAL7 equipment progression rank ${rank} is incomplete`);
  }
  const itemsOf = (of: number): ItemsByClass =>
    Object.fromEntries(kal7ClassIds.map((classId) => [classId, of > 0 ? kal7RankItems(classId, of) : []]));
  return Object.freeze({
    catalogRank: rank,
    rarity,
    metal,
    metalCount: METAL_COUNT,
    darksteelCost,
    ...(rank > 1 && { previousCatalogRank: rank - 1 }),
    itemsByClass: itemsOf(rank),
    previousItemsByClass: itemsOf(rank - 1),
  });
}

export const kal7EquipmentRanks: readonly Kal7EquipmentRank[] = KAL7_GEAR_RANKS.map(buildKal7EquipmentRank);

export function kal7EquipmentRank(rank: number): Kal7EquipmentRank | undefined {
  return kal7EquipmentRanks.find((row) => row.catalogRank === rank);
}

export function kal7RankRarity(rank: number): Kal7Rarity | undefined {
  return kal7EquipmentRank(rank)?.rarity;
}
