// Standing at a counter, and the goods that go over it.
import { COUNTER_REACH } from '../../content/economy/counters';
import {
  cloneInventoryEntry,
  cloneItemInstance,
  type InventoryEntry,
  type ItemInstance,
  isBound,
  sameInstance,
} from '../../content/items/item';
import { addItemStacks, countInStacks, type ItemCopy, sameCopy } from '../../content/items/stacks';
import type { Id } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { isRecord } from '../../content/shared/records';
import { addItem, addItemInstance, takeFromStacks } from '../items/bags';
import { withoutLock } from '../items/locks';
import { sanitizeInstancePayload } from '../items/sanitizeInstancePayload';
import { characterKey } from '../world/characterKey';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';

/** The counter at which he stands, of those with these ids. */
export function counterNear(ctx: WorldContext, pid: Id, ids: readonly Id[]): Entity | undefined {
  const unit = ctx.entities.get(pid);
  if (!unit) return undefined;
  for (const id of ids) {
    const counter = ctx.entities.get(id);
    if (counter && distXZ(counter.pos, unit.pos) <= COUNTER_REACH) return counter;
  }
  return undefined;
}

/** Goods that somebody has had before, so they count as no find. `callerLogs`: another line says what he gets. */
export function handOver(ctx: WorldContext, pid: Id, goods: InventoryEntry, callerLogs = false): void {
  const { itemId, count, instance, craftedRecipeId } = goods;
  const options = { craftedRecipeId, movement: true, callerLogs };
  if (instance) addItemInstance(ctx, pid, itemId, cloneItemInstance(instance), count, options);
  else addItem(ctx, pid, itemId, count, options);
}

/** What binds when it is traded does so now. */
export function boundTo(receiver: PlayerRecord, given: InventoryEntry): InventoryEntry {
  const goods = withoutLock(given);
  if (!goods.instance?.bindOnTrade || isBound(goods.instance)) return goods;
  return { ...goods, instance: { ...goods.instance, boundTo: characterKey(receiver) } };
}

/** A test for the unbound copies that are exactly like this one. */
export function isFreeTwinOf(instance: ItemInstance): (entry: InventoryEntry) => boolean {
  return (entry) => !!entry.instance && !isBound(entry.instance) && sameInstance(entry.instance, instance);
}

export function countFreeTwins({ inventory }: PlayerRecord, itemId: string, instance: ItemInstance): number {
  return countInStacks(inventory, itemId, isFreeTwinOf(instance));
}

/** Plain copies, from the last stack to the first, in one stack for each recipe that they were made by. */
export function takePlain(list: InventoryEntry[], itemId: string, count: number): InventoryEntry[] {
  return gathered(takeFromStacks(list, itemId, count, [({ instance }) => !instance]));
}

/** Copies as stacks of any size, in the order in which each kind was first met. */
export function gathered(copies: readonly ItemCopy[]): InventoryEntry[] {
  const goods: InventoryEntry[] = [];
  for (const copy of copies) {
    const same = goods.find((stack) => sameCopy(stack, copy));
    if (same) same.count++;
    else goods.push({ ...copy, count: 1 });
  }
  return goods;
}

export interface BankMove {
  /** 0 after a refusal. */
  moved: number;
  refusal?: 'invalid' | 'no_fit';
  /** What has moved, as one stack. */
  goods?: InventoryEntry;
}

const refusedAs = (refusal: 'invalid' | 'no_fit'): BankMove => ({ moved: 0, refusal });

/**
 * Moves a stack or a part of it between two lists. One whose copies have marks of their own moves whole. `arrive` says
 * what becomes of them on the way.
 */
export function bankFit(
  source: InventoryEntry[],
  index: number,
  count: number | undefined,
  destination: InventoryEntry[],
  capacity: number,
  arrive = (stack: InventoryEntry): InventoryEntry => stack,
): BankMove {
  const stack = Number.isInteger(index) ? source[index] : undefined;
  if (!stack) return refusedAs('invalid');
  const arriving = arrive(stack);
  const amount = arriving.instance || count === undefined ? stack.count : Math.floor(count);
  if (!(amount > 0 && amount <= stack.count)) return refusedAs('invalid');
  const goods = { ...cloneInventoryEntry(arriving), count: amount };
  const after = destination.map((entry) => ({ ...entry }));
  addItemStacks(after, goods.itemId, amount, goods.instance, goods.craftedRecipeId);
  if (after.length > Math.max(capacity, destination.length)) return refusedAs('no_fit');

  addItemStacks(destination, goods.itemId, amount, goods.instance, goods.craftedRecipeId);
  if (amount === stack.count) source.splice(index, 1);
  else stack.count -= amount;
  return { moved: amount, goods };
}

/** Coins and counts as they were stored; 0 for what is none. */
export function wholeOr0(stored: unknown): number {
  const whole = Math.floor(Number(stored));
  return Number.isSafeInteger(whole) && whole > 0 ? whole : 0;
}

/**
 * Reads back goods that were kept outside of a character's save, and notes what had to be dropped from them. A parcel
 * may hold more than a stack does, and goods that this version doesn't know are kept: a later one may know them again.
 */
export function storedGoods(stored: unknown, noteDropped: (field: string) => void): InventoryEntry | undefined {
  if (!isRecord(stored) || typeof stored.itemId !== 'string' || stored.itemId === '') return undefined;
  const { itemId, instance, craftedRecipeId } = stored;
  const goods: InventoryEntry = { itemId, count: wholeOr0(stored.count) || 1 };
  if (isRecord(instance)) {
    const { payload, dropped } = sanitizeInstancePayload(cloneItemInstance(instance));
    for (const field of dropped) noteDropped(`${itemId}.${field}`);
    if (payload) goods.instance = payload;
  }
  if (typeof craftedRecipeId === 'string') goods.craftedRecipeId = craftedRecipeId;
  return goods;
}

/** After its maker has taken another name. Answers whether it was his. */
export function renameSigner(instance: ItemInstance | undefined, oldName: string, newName: string): boolean {
  if (!instance || oldName === newName || instance.signer !== oldName) return false;
  instance.signer = newName;
  return true;
}
