// What a vein or a herb is worth to a KAL7 character, beside what goes into his bags.

import type { ItemQuality } from '../../content/items/item';
import { kal7GatheredKind, kal7GatherReward } from '../../content/kal7/arc/gathering';
import { scaleKal7Reward } from '../../content/kal7/growth/training';
import type { Kal7MaterialKey } from '../../content/kal7/materials';
import type { ResourceNode } from '../../content/professions/nodes';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { kal7StatusValues } from './combat/sides';
import { addCurrency, addMaterial } from './counts';
import { markKal7StateChanged } from './playerFields';

/** Boosts of gathering and of mining. */
const SPEED_STATUSES = { ore: 93, wood: 91, herb: 91 } as const;
const DARKSTEEL_A_PIECE = 100;
const DARKSTEEL_BY_RARITY: Readonly<Record<ItemQuality, number>> = {
  poor: 1,
  common: 1,
  uncommon: 2,
  rare: 4,
  epic: 8,
  legendary: 16,
};
const EXTRA_HERBS: Partial<Record<ItemQuality, number>> = { epic: 1, legendary: 2 };

export function kal7GatherSeconds(unit: Entity, { type }: ResourceNode, seconds: number): number {
  return (seconds * 10000) / (10000 + (kal7StatusValues(unit)[SPEED_STATUSES[type]] ?? 0));
}

export interface Kal7Gathered {
  material?: Kal7MaterialKey;
  amount: number;
  darksteel: number;
}

export function convertKal7LootMaterial(
  record: PlayerRecord,
  node: ResourceNode,
  rarity: ItemQuality,
  quantity: number,
  statusValues: Readonly<Record<number, number>>,
): Kal7Gathered {
  const count = Math.max(0, Math.floor(quantity));
  const reward = kal7GatherReward(node.id);
  if (count === 0 || !reward) return { amount: 0, darksteel: 0 };
  const { material } = reward;
  markKal7StateChanged(record);
  if (reward.kind === 'training-material') {
    const amount = count + (EXTRA_HERBS[rarity] ?? 0);
    addMaterial(record, material, amount);
    addMaterial(record, kal7GatheredKind(reward.family, rarity), count);
    return { material, amount, darksteel: 0 };
  }
  addMaterial(record, material, count);
  if (!reward.darksteel) return { material, amount: count, darksteel: 0 };
  const found = count * DARKSTEEL_A_PIECE * DARKSTEEL_BY_RARITY[rarity];
  const darksteel = scaleKal7Reward(found, 'darksteel', statusValues);
  addCurrency(record, 'darksteel', darksteel);
  return { material, amount: count, darksteel };
}
