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

/** The first is what the node is known for. */
export function kal7GatherYield(
  nodeId: string,
  rarity: ItemQuality,
  quantity: number,
  statusValues: Readonly<Record<number, number>>,
): { materials: (readonly [key: Kal7MaterialKey, count: number])[]; darksteel: number } {
  const count = Math.max(0, Math.floor(quantity));
  const reward = kal7GatherReward(nodeId);
  if (count === 0 || !reward) return { materials: [], darksteel: 0 };
  const { material } = reward;
  if (reward.kind === 'training-material') {
    const herbs = count + (EXTRA_HERBS[rarity] ?? 0);
    return {
      materials: [
        [material, herbs],
        [kal7GatheredKind(reward.family, rarity), count],
      ],
      darksteel: 0,
    };
  }
  const found = reward.darksteel ? count * DARKSTEEL_A_PIECE * DARKSTEEL_BY_RARITY[rarity] : 0;
  return { materials: [[material, count]], darksteel: scaleKal7Reward(found, 'darksteel', statusValues) };
}

export function convertKal7LootMaterial(
  record: PlayerRecord,
  node: ResourceNode,
  rarity: ItemQuality,
  quantity: number,
  statusValues: Readonly<Record<number, number>>,
): Kal7Gathered {
  const { materials, darksteel } = kal7GatherYield(node.id, rarity, quantity, statusValues);
  if (materials.length === 0) return { amount: 0, darksteel: 0 };
  for (const [key, count] of materials) addMaterial(record, key, count);
  if (darksteel > 0) addCurrency(record, 'darksteel', darksteel);
  markKal7StateChanged(record);
  const [[material, amount]] = materials;
  return { material, amount, darksteel };
}
