/*
 * Decides how items share stacks, how much room bags give, and in what order bag contents are
 * sorted. Sizes and categories are looked up in itemDefs by id, and sameCopy settles whether two
 * entries may merge. addItemStacks and mergePartialStacks change the list they are given, while
 * stacksFit runs the same filling on a trial list, so its answer matches what addItemStacks would
 * then do. Ask stacksFit first, since addItemStacks itself never refuses.
 */
import {
  cloneItemInstance,
  type InventoryEntry,
  type ItemDef,
  type ItemInstance,
  type ItemKind,
  instanceStacks,
  qualityOf,
  qualityRank,
  sameInstance,
} from './item';
import { itemDefs } from './itemDefs';
import { itemRequiredLevel } from './levels';

export const BACKPACK_SLOTS = 16;
export const BAG_SOCKETS = 4;
const DEFAULT_STACK_SIZE = 20;
const UNSTACKED_KINDS: ReadonlySet<ItemKind> = new Set(['weapon', 'armor', 'held_offhand', 'bag', 'mount', 'tool']);

/** What makes two copies the same: they may share a stack only when all of it agrees. */
export type ItemCopy = Omit<InventoryEntry, 'count'>;

/**
 * An explicit stackSize wins over the kind, so a tool with stackSize 5 stacks to 5. Without one,
 * the unstacked kinds get 1 and the rest 20, as does an id with no definition.
 */
export function stackSizeOf(item: ItemDef | undefined): number {
  return item?.stackSize ?? (item && UNSTACKED_KINDS.has(item.kind) ? 1 : DEFAULT_STACK_SIZE);
}

/** In stacks, not in copies. */
export function bagCapacity(bags: readonly (string | null)[]): number {
  // Empty sockets and unknown bag ids add nothing: one bag of 6 slots beside three nulls gives 16
  // + 6 = 22.
  return bags.reduce((slots, id) => slots + (id ? (itemDefs[id]?.bagSlots ?? 0) : 0), BACKPACK_SLOTS);
}

export function countInStacks(
  list: readonly InventoryEntry[],
  itemId: string,
  counts?: (entry: InventoryEntry) => boolean,
): number {
  let count = 0;
  for (const entry of list) if (entry.itemId === itemId && (!counts || counts(entry))) count += entry.count;
  return count;
}

export function sameCopy(a: ItemCopy, b: ItemCopy): boolean {
  return a.itemId === b.itemId && a.craftedRecipeId === b.craftedRecipeId && sameInstance(a.instance, b.instance);
}

export function newStack(
  itemId: string,
  count: number,
  instance?: ItemInstance,
  craftedRecipeId?: string,
): InventoryEntry {
  // Absent fields are left out altogether instead of being stored as undefined.
  return { itemId, count, ...(instance && { instance }), ...(craftedRecipeId !== undefined && { craftedRecipeId }) };
}

/** Tops up what is there, then appends. Room is the caller's concern. */
export function addItemStacks(
  list: InventoryEntry[],
  itemId: string,
  count: number,
  instance?: ItemInstance,
  craftedRecipeId?: string,
): void {
  const size = stackSizeOf(itemDefs[itemId]);
  const copy = { itemId, instance, craftedRecipeId };
  let left = count;
  for (const entry of list) {
    if (left <= 0) return;
    // Skipping full and overfull entries keeps size - entry.count above zero, so a top-up can
    // never take copies away.
    if (entry.count >= size || !sameCopy(entry, copy)) continue;
    const taken = Math.min(size - entry.count, left);
    entry.count += taken;
    left -= taken;
  }
  while (left > 0) {
    // With size 20, adding 45 to a list holding a matching stack of 15 first tops that up by 5,
    // then appends 20 and 20. Copies whose instance does not stack are appended one by one.
    const taken = instanceStacks(instance) ? Math.min(size, left) : 1;
    // Each new stack gets its own clone, so the stacks do not share the caller's instance object.
    list.push(newStack(itemId, taken, instance && cloneItemInstance(instance), craftedRecipeId));
    left -= taken;
  }
}

/** Whether all of `goods` find a place. Overfull bags still take what only tops up their stacks. */
export function stacksFit(
  list: readonly InventoryEntry[],
  capacity: number,
  goods: readonly InventoryEntry[],
): boolean {
  // Copying the entries is enough, because filling changes only their counts and the length of the
  // list.
  const trial = list.map((entry) => ({ ...entry }));
  for (const { itemId, count, instance, craftedRecipeId } of goods)
    addItemStacks(trial, itemId, count, instance, craftedRecipeId);
  // For a list of 18 entries in 16 slots the limit is 18: topping up passes, a nineteenth entry
  // fails.
  return trial.length <= Math.max(capacity, list.length);
}

export function mergePartialStacks(list: InventoryEntry[]): void {
  const whole = (entry: InventoryEntry) => Number.isInteger(entry.count) && entry.count > 0;
  // Removals happen only behind i, so the walk neither skips nor repeats an entry. With size 20,
  // entries of 12 and 15 become 20 and 7, and the 7 then takes its own turn at gathering.
  for (const [i, into] of list.entries()) {
    if (!whole(into) || !instanceStacks(into.instance)) continue;
    const size = stackSizeOf(itemDefs[into.itemId]);
    for (let j = i + 1; j < list.length && into.count < size; j++) {
      const from = list[j];
      if (!from || !whole(from) || !sameCopy(into, from)) continue;
      const moved = Math.min(size - into.count, from.count);
      into.count += moved;
      from.count -= moved;
      // Stepping j back makes the loop look at the entry that has just slid into the freed place.
      if (from.count === 0) list.splice(j--, 1);
    }
  }
}

/** Grey goods that serve no recipe, quest or harvest: all that "sell junk" may take. */
export function isVendorTrash(item: ItemDef | undefined): item is ItemDef {
  return item?.quality === 'poor' && item.kind !== 'quest' && !item.noVendorSell && !item.soulbound;
}

const KIND_ORDER: Record<ItemKind, number> = {
  weapon: 0,
  armor: 0,
  held_offhand: 0,
  food: 1,
  drink: 1,
  potion: 1,
  elixir: 1,
  junk: 2,
  quest: 3,
  bag: 4,
  tool: 4,
  mount: 4,
};
const TRASH_ORDER = 5;
const UNKNOWN_ORDER = 6;

function categoryOrder(item: ItemDef | undefined): number {
  if (!item) return UNKNOWN_ORDER;
  const order = KIND_ORDER[item.kind];
  // Trash leaves the place of its kind: a poor weapon that may be sold sorts at 5, not at 0.
  return isVendorTrash(item) ? TRASH_ORDER : order;
}
// By code unit, so that every machine sorts a character's bags alike.
const compareText = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0);

export function compareBagItems(a: InventoryEntry, b: InventoryEntry): number {
  const itemA = itemDefs[a.itemId];
  const itemB = itemDefs[b.itemId];
  const byCategory = categoryOrder(itemA) - categoryOrder(itemB);
  // Names and levels need both definitions. If just one is missing, its category of 6 already puts
  // it last; if both are, the ids decide.
  if (!itemA || !itemB) return byCategory || compareText(a.itemId, b.itemId);
  return (
    byCategory ||
    qualityRank(qualityOf(itemB)) - qualityRank(qualityOf(itemA)) ||
    itemRequiredLevel(itemB) - itemRequiredLevel(itemA) ||
    compareText(itemA.name, itemB.name) ||
    compareText(a.itemId, b.itemId) ||
    b.count - a.count
  );
}
