// Which enchants take a reagent, and which pieces each can go on.
import type { InventoryEntry, ItemInstance } from '../../../../game/content/items/item';
import { itemDefs } from '../../../../game/content/items/itemDefs';
import {
  ENCHANT_TIERS,
  type EnchantDef,
  type EnchantTier,
  enchantDefs,
  replaceRefusal,
} from '../../../../game/content/professions/enchants';
import { EQUIP_SLOTS, type EquipSlot } from '../../../../game/content/shared/constants';
import { plainestCopyAt } from '../../../../game/sim/professions/itemWork';
import type { GameWorld } from '../../../../game/sim/world/gameWorld';
import { type ReagentRow, reagentRow } from '../crafting/craftingModel';

type Stacks = readonly InventoryEntry[];

export interface EnchantUse {
  enchant: EnchantDef;
  reagents: ReagentRow[];
  affordable: boolean;
}

export interface EnchantTarget {
  itemId: string;
  count: number;
  /** Of a worn piece. */
  slot?: EquipSlot;
  /** Of the copy that the world would take. */
  instance?: ItemInstance;
  /** What would be lost. */
  replace?: EnchantDef;
  /** He has this item both with an enchant and without, so each row must say which it is. */
  mixedHolding?: boolean;
}

export function enchantUsesForReagent(inventory: Stacks, itemId: string): EnchantUse[] {
  return [...enchantDefs.values()]
    .filter(({ reagents }) => reagents.some((reagent) => reagent.itemId === itemId))
    .map((enchant) => {
      const reagents = enchant.reagents.map((reagent) => reagentRow(inventory, reagent));
      return { enchant, reagents, affordable: reagents.every(({ satisfied }) => satisfied) };
    });
}

/** Within a tier the table's order, which is by slot. */
export function enchantUsesGrouped(inventory: Stacks, itemId: string): { tier: EnchantTier; rows: EnchantUse[] }[] {
  const uses = enchantUsesForReagent(inventory, itemId);
  return ENCHANT_TIERS.map((tier) => ({ tier, rows: uses.filter(({ enchant }) => enchant.tier === tier) })).filter(
    ({ rows }) => rows.length > 0,
  );
}

/** Nothing for a copy whose enchant can't make way for this one. */
function targetOf(copy: EnchantTarget, enchant: EnchantDef): EnchantTarget[] {
  const current = copy.instance?.enchant;
  if (!current) return [copy];
  return replaceRefusal(current, enchant.id) ? [] : [{ ...copy, replace: enchantDefs.get(current) }];
}

export function equippedEnchantTargets(
  { equipment, equipmentInstance }: Pick<GameWorld, 'equipment' | 'equipmentInstance'>,
  enchant: EnchantDef,
): EnchantTarget[] {
  return EQUIP_SLOTS.flatMap((slot) => {
    const itemId = equipment[slot];
    if (!itemId || itemDefs[itemId]?.slot !== enchant.itemSlot) return [];
    return targetOf({ itemId, count: 1, slot, instance: equipmentInstance[slot] }, enchant);
  });
}

/** For each item a row for its plain copies, and one for those enchanted. */
export function enchantTargets(
  inventory: Stacks,
  enchant: EnchantDef,
  worn: readonly EnchantTarget[] = [],
): EnchantTarget[] {
  const fitting = inventory.filter(({ itemId }) => itemDefs[itemId]?.slot === enchant.itemSlot);
  const total = (stacks: Stacks) => stacks.reduce((sum, { count }) => sum + count, 0);
  return [...new Set(fitting.map(({ itemId }) => itemId))].flatMap((itemId) => {
    const plain = fitting.filter((stack) => stack.itemId === itemId && !stack.instance?.enchant);
    const enchanted = fitting.filter((stack) => stack.itemId === itemId && stack.instance?.enchant);
    const rows: EnchantTarget[] = [
      ...(plain.length > 0
        ? [{ itemId, count: total(plain), instance: inventory[plainestCopyAt(inventory, itemId)].instance }]
        : []),
      ...(enchanted.length > 0
        ? targetOf({ itemId, count: total(enchanted), instance: enchanted[0].instance }, enchant)
        : []),
    ];
    const mixedHolding = plain.length > 0 && [...rows, ...worn].some((row) => row.itemId === itemId && row.replace);
    return mixedHolding ? rows.map((row) => ({ ...row, mixedHolding })) : rows;
  });
}
