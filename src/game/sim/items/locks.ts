import {
  cloneItemInstance,
  type InventoryEntry,
  type ItemDef,
  type ItemInstance,
  type ItemQuality,
  isBound,
  isLocked,
  qualityOf,
} from '../../content/items/item';
import { itemDefs, itemNameOf } from '../../content/items/itemDefs';
import { isCommissionEligible, STATION_REACH } from '../../content/professions/workshop';
import type { Id } from '../../content/shared/constants';
import { distXZ, type Point } from '../../content/shared/geometry';
import { moneyText } from '../../content/shared/money';
import { onInventoryChangedForQuests } from '../quests/objectives';
import type { PlayerRecord } from '../world/playerRecord';
import { LOG_GREEN, logLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { addItemInstance, hasRoomFor } from './bags';
import { followCopy, itemPin } from './copyPins';
import { unbindMessages } from './messages';

export interface LockResult {
  ok: boolean;
  itemId: string;
  locked: boolean;
  reason?: 'not_held';
}
export type UnbindRefusal =
  'unbind_not_eligible' | 'unbind_not_bound' | 'unbind_out_of_range' | 'unbind_no_space' | 'unbind_cannot_afford';
export interface UnbindResult {
  ok: boolean;
  itemId: string;
  fee: number; // copper
  reason?: UnbindRefusal;
}

const UNBIND_FEES: Record<ItemQuality, number> = {
  poor: 100,
  common: 100,
  uncommon: 500,
  rare: 2500,
  epic: 10_000,
  legendary: 50_000,
};

/** An instance with nothing else to say goes altogether, so that the copy stacks with plain ones again. */
function without(instance: ItemInstance | undefined, field: keyof ItemInstance): ItemInstance | undefined {
  const rest = cloneItemInstance(instance ?? {});
  delete rest[field];
  return Object.keys(rest).length > 0 ? rest : undefined;
}

function setInstance(stack: InventoryEntry, instance: ItemInstance | undefined): void {
  if (instance) stack.instance = instance;
  else delete stack.instance;
}

/** For goods that go to somebody else: a lock is against one's own slips. */
export function withoutLock(goods: InventoryEntry): InventoryEntry {
  if (!isLocked(goods.instance)) return goods;
  const free = { ...goods };
  setInstance(free, without(goods.instance, 'locked'));
  return free;
}

export function setItemLocked(
  ctx: WorldContext,
  pid: Id,
  itemId: string,
  locked: boolean,
  slotIndex?: number,
): LockResult {
  const player = ctx.players.get(pid);
  const stacks = (player?.inventory ?? []).filter(
    (entry, index) => entry.itemId === itemId && index === (slotIndex ?? index),
  );
  if (!player || stacks.length === 0) return { ok: false, itemId, locked, reason: 'not_held' };
  const stack = stacks.find(({ instance }) => isLocked(instance) !== locked);
  if (stack) {
    setInstance(stack, locked ? { ...stack.instance, locked } : without(stack.instance, 'locked'));
    onInventoryChangedForQuests(ctx, player);
  }
  return { ok: true, itemId, locked };
}

/** A master of his craft frees what was made for somebody, and never what a rift gave to its winner. */
export function isReleasable({ itemId, instance }: InventoryEntry): boolean {
  return isBound(instance) && !instance?.rift && isCommissionEligible(itemDefs[itemId]);
}

function boundStack(player: PlayerRecord | null, itemId: string): InventoryEntry | undefined {
  return player?.inventory.find((entry) => entry.itemId === itemId && isReleasable(entry));
}

export function unbindFee(item: ItemDef): number {
  return UNBIND_FEES[qualityOf(item)];
}

export function checkUnbind(
  stations: readonly { pos: Point }[],
  player: PlayerRecord | null,
  at: Point | null,
  itemId: string,
): UnbindResult {
  const item = itemDefs[itemId];
  if (!item) return { ok: false, itemId, fee: 0 };
  const fee = unbindFee(item);
  const refused = (reason: UnbindRefusal) => ({ ok: false, itemId, fee, reason });
  const stack = boundStack(player, itemId);
  if (!isCommissionEligible(item)) return refused('unbind_not_eligible');
  if (!player || !stack) return refused('unbind_not_bound');
  if (!at || !stations.some(({ pos }) => distXZ(pos, at) <= STATION_REACH)) return refused('unbind_out_of_range');
  if (
    stack.count > 1 &&
    !hasRoomFor(player, { ...stack, count: 1, instance: without(stack.instance, 'boundTo') ?? {} })
  )
    return refused('unbind_no_space');
  return player.copper < fee ? refused('unbind_cannot_afford') : { ok: true, itemId, fee };
}

export function unbindItem(ctx: WorldContext, pid: Id, itemId: string): UnbindResult {
  const who = ctx.resolve(pid);
  if (!who) return { ok: false, itemId, fee: 0 };
  const result = checkUnbind(ctx.stationPlacements, who.meta, who.e.pos, itemId);
  const stack = boundStack(who.meta, itemId);
  if (result.reason) refuse(ctx, pid, unbindMessages[result.reason]);
  if (!result.ok || !stack) return result;

  who.meta.copper -= result.fee;
  const freed = without(stack.instance, 'boundTo');
  const pin = itemPin(itemId, stack.instance);
  if (stack.count === 1) {
    setInstance(stack, freed);
    onInventoryChangedForQuests(ctx, who.meta);
  } else {
    stack.count--;
    addItemInstance(ctx, pid, itemId, freed ?? {}, 1, {
      craftedRecipeId: stack.craftedRecipeId,
      movement: true,
      silent: true,
    });
  }
  followCopy(who.meta, pin, itemPin(itemId, freed));
  logLine(ctx, pid, LOG_GREEN, unbindMessages.released, { item: itemNameOf(itemId), money: moneyText(result.fee) });
  return result;
}
