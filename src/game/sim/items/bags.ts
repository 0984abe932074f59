import {
  cloneInventoryEntry,
  cloneItemInstance,
  type InventoryEntry,
  type ItemInstance,
  instanceStacks,
  isLocked,
  isWearable,
} from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import {
  addItemStacks,
  bagCapacity,
  compareBagItems,
  countInStacks,
  type ItemCopy,
  mergePartialStacks,
  newStack,
  sameCopy,
  stackSizeOf,
  stacksFit,
} from '../../content/items/stacks';
import type { Id } from '../../content/shared/constants';
import { fillPlaceholders } from '../../content/shared/placeholders';
import { countRelic } from '../deeds/reliquary';
import { noteItemDiscovered } from '../quests/deeds';
import { onInventoryChangedForQuests } from '../quests/objectives';
import type { PlayerRecord } from '../world/playerRecord';
import { itemWithCount, LOG_GREY, logLine, refuse } from '../world/replies';
import type { BagRef } from '../world/views';
import type { WorldContext } from '../world/worldContext';
import { maybeAutoEquip } from './equipment';
import { itemMessages } from './messages';

export interface AddOptions {
  craftedRecipeId?: string;
  movement?: boolean; // between the player's own holders: not a find
  silent?: boolean;
  callerLogs?: boolean;
  lootOrigin?: 'monster-drop';
}
export type InstanceTest = (instance: ItemInstance) => boolean;
type StackTest = (entry: InventoryEntry) => boolean;

function isPlain(entry: InventoryEntry): boolean {
  return !entry.instance;
}

export function countItem(ctx: WorldContext, pid: Id, itemId: string, counts?: StackTest): number {
  return countInStacks(ctx.players.get(pid)?.inventory ?? [], itemId, counts);
}
export function countFungibleItem(ctx: WorldContext, pid: Id, itemId: string): number {
  return countItem(ctx, pid, itemId, isPlain);
}

/** None for goods that this version doesn't know: the bags' save would lose them, and where they lie they are kept. */
export function hasRoomFor(player: PlayerRecord, ...goods: InventoryEntry[]): boolean {
  return goods.every(({ itemId }) => itemDefs[itemId]) && stacksFit(player.inventory, bagCapacity(player.bags), goods);
}
export function canAddItem(ctx: WorldContext, pid: Id, itemId: string, count = 1): boolean {
  const player = ctx.players.get(pid);
  return !!player && hasRoomFor(player, { itemId, count });
}

/** Never refuses: where room matters, ask `canAddItem` first. */
export function addItem(ctx: WorldContext, pid: Id, itemId: string, count = 1, options: AddOptions = {}): void {
  const player = ctx.players.get(pid);
  if (!player || !(count >= 1)) return;
  addItemStacks(player.inventory, itemId, count, undefined, options.craftedRecipeId);
  announceReceipt(ctx, player, itemId, count, options);
  if (player.autoEquip && isWearable(itemDefs[itemId])) maybeAutoEquip(ctx, pid, itemId);
}

/** The bags take `instance` over: the caller keeps no hold on it. */
export function addItemInstance(
  ctx: WorldContext,
  pid: Id,
  itemId: string,
  instance: ItemInstance,
  count = 1,
  options: AddOptions = {},
): void {
  const player = ctx.players.get(pid);
  if (!player || !(count >= 1)) return;
  const { craftedRecipeId } = options;
  const size = stackSizeOf(itemDefs[itemId]);
  for (let copy = 0; copy < count; copy++) {
    const stack = player.inventory.find(
      (entry) => entry.count < size && sameCopy(entry, { itemId, instance, craftedRecipeId }),
    );
    if (stack) stack.count++;
    else
      player.inventory.push(newStack(itemId, 1, copy === 0 ? instance : cloneItemInstance(instance), craftedRecipeId));
  }
  announceReceipt(ctx, player, itemId, count, options);
}

function announceReceipt(
  ctx: WorldContext,
  player: PlayerRecord,
  itemId: string,
  count: number,
  options: AddOptions,
): void {
  const { silent, callerLogs, lootOrigin } = options;
  noteItemDiscovered(ctx, player.entityId, itemId);
  if (!options.movement) countRelic(player, itemId, count);
  ctx.emit({
    type: 'loot',
    text: fillPlaceholders(itemMessages.received, { item: itemWithCount(itemId, count) }),
    itemId,
    count,
    pid: player.entityId,
    ...(silent && { silent }),
    ...(callerLogs && { callerLogs }),
    ...(lootOrigin && { lootOrigin }),
  });
  onInventoryChangedForQuests(ctx, player);
}

/** Splits one copy off a stack. The stack's own instance leaves only with its last copy. */
export function takeOne(list: InventoryEntry[], index: number): ItemCopy {
  const { count, ...copy } = list[index];
  if (count <= 1) list.splice(index, 1);
  else {
    list[index].count--;
    if (copy.instance) copy.instance = cloneItemInstance(copy.instance);
  }
  return copy;
}

/** One walk from the end of the list for each test, until `count` copies have left. */
export function takeFromStacks(
  list: InventoryEntry[],
  itemId: string,
  count: number,
  walks: readonly StackTest[],
): ItemCopy[] {
  const taken: ItemCopy[] = [];
  for (const wanted of walks) {
    for (let index = list.length - 1; index >= 0; index--) {
      const entry = list[index];
      if (entry.itemId !== itemId || !wanted(entry)) continue;
      for (let left = entry.count; left > 0 && taken.length < count; left--) taken.push(takeOne(list, index));
    }
  }
  return taken;
}

function removeCopies(
  ctx: WorldContext,
  pid: Id,
  itemId: string,
  count: number,
  walks: readonly StackTest[],
): ItemCopy[] {
  const player = ctx.players.get(pid);
  if (!player) return [];
  const taken = takeFromStacks(player.inventory, itemId, count, walks);
  onInventoryChangedForQuests(ctx, player);
  return taken;
}

function instancesOf(copies: readonly ItemCopy[]): ItemInstance[] {
  return copies.flatMap(({ instance }) => instance ?? []);
}

/** Plain copies first, then special ones; never those that `excluded` names, and last those that `keptLast` does. */
export function plainFirst(excluded?: InstanceTest, keptLast?: InstanceTest): StackTest[] {
  const allowed: StackTest = ({ instance }) => !!instance && !excluded?.(instance);
  return [isPlain, (entry) => allowed(entry) && !(entry.instance && keptLast?.(entry.instance)), allowed];
}

/** People part last with what they have signed themselves, and with what they have locked. */
export function keepLastTest(playerName: string): InstanceTest {
  return (instance) => instance.signer === playerName || isLocked(instance);
}

export function removeItem(ctx: WorldContext, pid: Id, itemId: string, count = 1): ItemInstance[] {
  return instancesOf(removeCopies(ctx, pid, itemId, count, [() => true]));
}
export function removeItemPlainFirst(
  ctx: WorldContext,
  pid: Id,
  itemId: string,
  count: number,
  excluded?: InstanceTest,
  keptLast?: InstanceTest,
): ItemCopy[] {
  return removeCopies(ctx, pid, itemId, count, plainFirst(excluded, keptLast));
}

/** Where the chosen copy lies by now: the bags close up behind what leaves them, also while a line keeps the order back. */
export function cellOf({ inventory }: PlayerRecord, { slotIndex, seen }: BagRef): number {
  const cell = inventory.findLastIndex((entry, index) => index <= slotIndex && !!seen && sameCopy(entry, seen));
  return cell < 0 ? slotIndex : cell;
}

/** Whether the chosen stack holds the item, or any stack when none is chosen. */
export function holdsItemAt(player: PlayerRecord, itemId: string, slotIndex?: number): boolean {
  if (slotIndex === undefined) return countInStacks(player.inventory, itemId) > 0;
  return player.inventory[slotIndex]?.itemId === itemId;
}

/** One copy from the chosen stack, or the plainest one when none is chosen. Quests aren't told: the caller does that. */
export function takeCopy(player: PlayerRecord, itemId: string, slotIndex?: number): ItemCopy | null {
  if (!holdsItemAt(player, itemId, slotIndex)) return null;
  if (slotIndex !== undefined) return takeOne(player.inventory, slotIndex);
  return takeFromStacks(player.inventory, itemId, 1, plainFirst(undefined, keepLastTest(player.name)))[0] ?? null;
}

/** The chosen stack when it alone can give all `count` copies; a larger count is spread over the bags. */
export function takeFromChosenStack(
  player: PlayerRecord,
  itemId: string,
  count: number,
  slotIndex?: number,
): ItemCopy[] | null {
  const chosen = player.inventory[slotIndex ?? -1];
  if (chosen?.itemId !== itemId || chosen.count < count) return null;
  return takeFromStacks(player.inventory, itemId, count, [(entry) => entry === chosen]);
}

export function wholeCount(count: number): number {
  return Number.isFinite(count) ? Math.floor(count) : 0;
}

export function discardItem(ctx: WorldContext, pid: Id, itemId: string, count = 1, slotIndex?: number): boolean {
  const player = ctx.players.get(pid);
  if (!player) return false;
  const item = itemDefs[itemId];
  const held = countInStacks(player.inventory, itemId);
  if (!item || held === 0) return refuse(ctx, pid, itemMessages.notHeld);
  const discarded = Math.min(wholeCount(count), held);
  if (item.noDiscard || discarded <= 0) return false;
  if (!holdsItemAt(player, itemId, slotIndex)) return refuse(ctx, pid, itemMessages.notHeld);

  if (takeFromChosenStack(player, itemId, discarded, slotIndex)) onInventoryChangedForQuests(ctx, player);
  else removeItemPlainFirst(ctx, pid, itemId, discarded, undefined, keepLastTest(player.name));
  logLine(ctx, pid, LOG_GREY, itemMessages.discarded, { item: itemWithCount(itemId, discarded) });
  return true;
}

export function sortInventory(ctx: WorldContext, pid: Id): void {
  const player = ctx.players.get(pid);
  if (!player) return;
  mergePartialStacks(player.inventory);
  player.inventory.sort(compareBagItems);
  onInventoryChangedForQuests(ctx, player);
}

/** Onto its like a stack merges, onto another it swaps. The bags have no holes: dropped on a free cell it goes last. */
export function moveInventoryStack(ctx: WorldContext, pid: Id, from: number, to: number): boolean {
  const player = ctx.players.get(pid);
  if (!player) return false;
  const { inventory } = player;
  const moved = inventory[from];
  if (!moved || !Number.isInteger(to) || to < 0) return refuse(ctx, pid, itemMessages.notHeld);
  if (from === to) return true;

  const under = inventory[to];
  const room =
    under && sameCopy(moved, under) && instanceStacks(moved.instance)
      ? stackSizeOf(itemDefs[moved.itemId]) - under.count
      : 0;
  if (!under) inventory.push(...inventory.splice(from, 1));
  else if (room <= 0) [inventory[from], inventory[to]] = [under, moved];
  else {
    const poured = Math.min(room, moved.count);
    under.count += poured;
    moved.count -= poured;
    if (moved.count === 0) inventory.splice(from, 1);
  }
  onInventoryChangedForQuests(ctx, player);
  return true;
}

/** Sets part of a stack aside in a cell of its own. */
export function splitInventoryStack(ctx: WorldContext, pid: Id, slotIndex: number, count: number): boolean {
  const player = ctx.players.get(pid);
  if (!player) return false;
  const stack = player.inventory[slotIndex];
  if (!stack) return refuse(ctx, pid, itemMessages.notHeld);
  if (!Number.isInteger(count) || count < 1 || count >= stack.count) return refuse(ctx, pid, itemMessages.cannotSplit);
  if (player.inventory.length >= bagCapacity(player.bags)) return refuse(ctx, pid, itemMessages.bagsFull);

  stack.count -= count;
  player.inventory.push({ ...cloneInventoryEntry(stack), count });
  onInventoryChangedForQuests(ctx, player);
  return true;
}
