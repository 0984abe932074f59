// A guild's bank. Whose it is and who may touch it, the realm says at each command.
import {
  guildBankBlock,
  guildBankStep,
  isBarredFromGuildBank,
  nextGuildBankPrice,
  TREASURY_LIMIT,
} from '../../content/economy/counters';
import { cloneInventoryEntry, type InventoryEntry } from '../../content/items/item';
import { itemDefs, itemNameOf } from '../../content/items/itemDefs';
import { addItemStacks, bagCapacity, type ItemCopy, sameCopy } from '../../content/items/stacks';
import type { Id } from '../../content/shared/constants';
import { clamp } from '../../content/shared/formulas';
import { moneyText } from '../../content/shared/money';
import { fillPlaceholders } from '../../content/shared/placeholders';
import { withoutLock } from '../items/locks';
import { itemMessages } from '../items/messages';
import { noteItemDiscovered } from '../quests/deeds';
import { onInventoryChangedForQuests } from '../quests/objectives';
import type { PlayerRecord } from '../world/playerRecord';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { closedMessages } from '../world/worldMessages';
import { isAtBanker } from './bank';
import { bankFit } from './counters';
import type { GuildBankAccess, GuildBankEntry, GuildBankState } from './keeper';
import { bankMessages, guildBankMessages as text } from './messages';
import type { GuildBankInfo } from './views';

const MOST_COPPER = Number.MAX_SAFE_INTEGER;

/** The sentence for a stack that may not enter or leave, or null. */
export function guildBankRefusal(stack: InventoryEntry, direction: 'deposit' | 'withdraw' = 'deposit'): string | null {
  // What this version doesn't know would be lost from the bags of whoever took it.
  if (direction === 'withdraw' && !itemDefs[stack.itemId]) return text.notWithdrawable;
  if (!isBarredFromGuildBank(stack)) return null;
  if (direction === 'withdraw') return text.notWithdrawable;
  const item = itemDefs[stack.itemId];
  if (item?.kind === 'quest') return text.questItem;
  return item?.soulbound ? text.soulbound : text.notStorable;
}

interface Counter {
  player: PlayerRecord;
  bank: GuildBankAccess;
}

/** The bank that he may change, while he stands at a banker. Null after a refusal. */
function openFor(ctx: WorldContext, pid: Id, isSound = true): Counter | null {
  const player = ctx.players.get(pid);
  const { goodsKeeper } = ctx.cfg;
  if (!goodsKeeper) refuse(ctx, pid, closedMessages.online);
  else if (!player || !isAtBanker(ctx, pid)) refuse(ctx, pid, bankMessages.tooFar);
  else {
    const bank = isSound ? goodsKeeper.guildBankOf(pid) : null;
    if (bank?.canEdit) return { player, bank };
  }
  return null;
}

const isAmount = (copper: number): boolean => Number.isSafeInteger(copper) && copper > 0;

function close(
  ctx: WorldContext,
  { player, bank }: Counter,
  entry: GuildBankEntry,
  notice: string,
  values?: Record<string, string>,
): true {
  bank.record(entry);
  ctx.changedHands(player.entityId);
  ctx.notice(player.entityId, fillPlaceholders(notice, values));
  return true;
}

export function guildBankDepositGold(ctx: WorldContext, pid: Id, copper: number): boolean {
  const counter = openFor(ctx, pid, isAmount(copper));
  if (!counter) return false;
  const { player, bank } = counter;
  if (player.copper < copper) return refuse(ctx, pid, text.notEnoughMoney);
  if (bank.state.treasury + copper > TREASURY_LIMIT) return refuse(ctx, pid, text.treasuryFull);
  player.copper -= copper;
  bank.state.treasury += copper;
  const entry = { op: 'deposit_gold', copperDelta: copper } as const;
  return close(ctx, counter, entry, text.goldDeposited, { money: moneyText(copper) });
}

export function guildBankWithdrawGold(ctx: WorldContext, pid: Id, copper: number): boolean {
  const counter = openFor(ctx, pid, isAmount(copper));
  if (!counter) return false;
  const { player, bank } = counter;
  if (bank.state.treasury < copper) return refuse(ctx, pid, text.treasuryShort);
  if (copper > MOST_COPPER - player.copper) return refuse(ctx, pid, text.purseFull);
  bank.state.treasury -= copper;
  player.copper += copper;
  const entry = { op: 'withdraw_gold', copperDelta: -copper } as const;
  return close(ctx, counter, entry, text.goldWithdrawn, { money: moneyText(copper) });
}

export function guildBankDeposit(ctx: WorldContext, pid: Id, index: number, count?: number): boolean {
  const held = ctx.players.get(pid)?.inventory[index];
  const counter = openFor(ctx, pid, held !== undefined);
  if (!counter || !held) return false;
  const { player, bank } = counter;
  const barred = guildBankRefusal(held);
  if (barred) return refuse(ctx, pid, barred);
  const { inventory, purchasedSlots } = bank.state;
  const { refusal, goods } = bankFit(player.inventory, index, count, inventory, purchasedSlots, withoutLock);
  if (refusal || !goods) return refusal === 'no_fit' && refuse(ctx, pid, text.full);
  onInventoryChangedForQuests(ctx, player);
  return close(ctx, counter, { op: 'deposit', goods }, text.deposited, { item: itemNameOf(goods.itemId) });
}

/** `seen`: the copy that he saw in that slot. Another may have been quicker, and the list has closed up. */
export function guildBankWithdraw(ctx: WorldContext, pid: Id, slot: number, count?: number, seen?: ItemCopy): boolean {
  const counter = openFor(ctx, pid, Number.isInteger(slot) && slot >= 0);
  const stored = counter?.bank.state.inventory[slot];
  if (!counter || !stored || (seen && !sameCopy(stored, seen))) return false;
  const { player, bank } = counter;
  const barred = guildBankRefusal(stored, 'withdraw');
  if (barred) return refuse(ctx, pid, barred);
  const room = bagCapacity(player.bags);
  const { refusal, goods } = bankFit(bank.state.inventory, slot, count, player.inventory, room);
  if (refusal || !goods) return refusal === 'no_fit' && refuse(ctx, pid, itemMessages.bagsFull);
  noteItemDiscovered(ctx, pid, goods.itemId);
  onInventoryChangedForQuests(ctx, player);
  return close(ctx, counter, { op: 'withdraw', goods }, text.withdrawn, { item: itemNameOf(goods.itemId) });
}

/** The first purchase opens the bank, out of the purse of whoever makes it. The treasury pays for the rest. */
export function guildBankBuySlots(ctx: WorldContext, pid: Id): boolean {
  const counter = openFor(ctx, pid);
  if (!counter) return false;
  const { player, bank } = counter;
  const { state } = bank;
  const { purchasedSlots: before } = state;
  const price = nextGuildBankPrice(before);
  const step = guildBankStep(before);
  if (price === null) return refuse(ctx, pid, text.cannotExpand);
  const opens = step === 0;
  if (opens && player.copper < price) return refuse(ctx, pid, text.notEnoughMoney);
  if (!opens && state.treasury < price) return refuse(ctx, pid, text.cannotAfford);

  if (opens) player.copper -= price;
  else state.treasury -= price;
  state.purchasedSlots += guildBankBlock(step);
  const slots = { purchasedSlotsBefore: before, purchasedSlotsAfter: state.purchasedSlots };
  return opens
    ? close(ctx, counter, { op: 'open_bank', ...slots, copperPaid: price }, text.opened)
    : close(ctx, counter, { op: 'buy_slots', ...slots, copperDelta: -price }, text.slotsBought);
}

export function guildBankInfoFor(ctx: WorldContext, pid: Id): GuildBankInfo | null {
  const bank = isAtBanker(ctx, pid) ? ctx.cfg.goodsKeeper?.guildBankOf(pid) : null;
  if (!bank) return null;
  const { inventory, purchasedSlots, treasury } = bank.state;
  const sizes = { purchasedSlots, capacity: purchasedSlots, nextExpansionPrice: nextGuildBankPrice(purchasedSlots) };
  return { canEdit: bank.canEdit, treasury, ...sizes, slots: inventory };
}

// Undoing what the journal tells.

/** Out of as many stacks as it takes, from the last to the first. */
function takeBack(inventory: InventoryEntry[], goods: InventoryEntry): void {
  let left = goods.count;
  for (let index = inventory.length - 1; index >= 0 && left > 0; index--) {
    const stack = inventory[index];
    if (!sameCopy(stack, goods)) continue;
    const taken = Math.min(stack.count, left);
    stack.count -= taken;
    left -= taken;
    if (stack.count === 0) inventory.splice(index, 1);
  }
}

const undo: Record<GuildBankEntry['op'], (state: GuildBankState, entry: GuildBankEntry) => void> = {
  open_bank: undoPurchase,
  buy_slots: undoPurchase,
  deposit_gold: undoPayment,
  withdraw_gold: undoPayment,
  deposit: ({ inventory }, { goods }) => goods && takeBack(inventory, goods),
  withdraw: putBack,
  admin_purge: putBack,
};

function undoPayment(state: GuildBankState, { copperDelta = 0 }: GuildBankEntry): void {
  state.treasury = clamp(state.treasury - copperDelta, 0, TREASURY_LIMIT);
}

function undoPurchase(state: GuildBankState, entry: GuildBankEntry): void {
  const { op, purchasedSlotsBefore, purchasedSlotsAfter } = entry;
  if (purchasedSlotsBefore === undefined || state.purchasedSlots !== purchasedSlotsAfter) return;
  state.purchasedSlots = purchasedSlotsBefore;
  if (op === 'buy_slots') undoPayment(state, entry);
}

function putBack({ inventory }: GuildBankState, { goods }: GuildBankEntry): void {
  if (!goods) return;
  const { itemId, count, instance, craftedRecipeId } = cloneInventoryEntry(goods);
  addItemStacks(inventory, itemId, count, instance, craftedRecipeId);
}

/** From the last entry to the first. */
export function revertGuildBankJournal(state: GuildBankState, entries: readonly GuildBankEntry[]): void {
  for (const entry of entries.toReversed()) undo[entry.op](state, entry);
}
