import { BANK_BLOCK } from '../../../game/content/economy/counters';
import { cloneInventoryEntry, type InventoryEntry, isLocked } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { bankFit } from '../../../game/sim/economy/counters';
import type { BankInfo } from '../../../game/sim/economy/views';
import { type BagFilter, bagFilterMatches, filterAndSortBag, isNeutral } from '../bags/bagGridModel';

export interface BankGridModel {
  used: number;
  total: number;
  state: 'items' | 'empty' | 'noMatch';
  /** With their places in the bank. */
  stacks: { entry: InventoryEntry; index: number }[];
  emptyCells: number;
  buy: { blockSlots: number; price: number | null };
}

/** Null: no banker is in reach. */
export function bankGridModel(info: BankInfo | null, filter: BagFilter): BankGridModel | null {
  if (!info) return null;
  const { slots, capacity: total, nextExpansionCost: price } = info;
  const used = slots.length;
  const stacks = filterAndSortBag(slots, filter).map((entry) => ({
    entry,
    index: slots.indexOf(entry),
  }));
  const emptyCells = used > 0 && isNeutral(filter) ? Math.max(0, total - used) : 0;
  const state = used === 0 ? 'empty' : stacks.length + emptyCells > 0 ? 'items' : 'noMatch';
  return { used, total, state, stacks, emptyCells, buy: { blockSlots: BANK_BLOCK, price } };
}

export interface DepositPlan {
  /** Places in the bags, from the last to the first, so that each still holds its stack when its turn comes. */
  sends: number[];
  /** Something would not fit. */
  full: boolean;
}

/** All the materials that he hasn't locked. */
export function planDepositAll(
  inventory: readonly InventoryEntry[],
  { slots, capacity }: Pick<BankInfo, 'slots' | 'capacity'>,
): DepositPlan {
  const bags = inventory.map(cloneInventoryEntry);
  const bank = slots.map(cloneInventoryEntry);
  const plan: DepositPlan = { sends: [], full: false };
  for (let index = bags.length - 1; index >= 0; index--) {
    const { itemId, instance } = bags[index];
    const item = itemDefs[itemId];
    if (!item || !bagFilterMatches(item, 'material') || isLocked(instance)) continue;
    if (bankFit(bags, index, undefined, bank, capacity).moved > 0) plan.sends.push(index);
    else plan.full = true;
  }
  return plan;
}
