// A character's own bank, which is the same at every banker.
import { BANK_BLOCK, bankCapacity, bankPrices, nextBankPrice } from '../../content/economy/counters';
import type { InventoryEntry } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { bagCapacity } from '../../content/items/stacks';
import type { Id } from '../../content/shared/constants';
import { itemMessages } from '../items/messages';
import { markDeedsDirty, markVisited } from '../quests/deeds';
import { onInventoryChangedForQuests } from '../quests/objectives';
import type { PlayerRecord } from '../world/playerRecord';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { worldMessages } from '../world/worldMessages';
import { bankFit, counterNear } from './counters';
import { bankMessages as text } from './messages';
import type { BankInfo } from './views';

export function isAtBanker(ctx: WorldContext, pid: Id): boolean {
  return counterNear(ctx, pid, ctx.bankerIds) !== undefined;
}

/** Using a bank counts as a visit to it, as talking to the banker does. */
function noteBankVisit(ctx: WorldContext, pid: Id): void {
  markVisited(ctx, pid, 'npc:bank');
}

function isQuestItem(stack: InventoryEntry | undefined): boolean {
  return itemDefs[stack?.itemId ?? '']?.kind === 'quest';
}

export function bankDeposit(ctx: WorldContext, pid: Id, index: number, count?: number): boolean {
  const player = ctx.players.get(pid);
  if (!player || !isAtBanker(ctx, pid)) return refuse(ctx, pid, text.tooFar);
  const { inventory, bank } = player;
  if (isQuestItem(inventory[index])) return refuse(ctx, pid, text.questItem);
  const { refusal } = bankFit(inventory, index, count, bank.inventory, bankCapacity(bank));
  if (refusal) return refusal === 'no_fit' && refuse(ctx, pid, text.full);
  onInventoryChangedForQuests(ctx, player);
  noteBankVisit(ctx, pid);
  return true;
}

export function bankWithdraw(ctx: WorldContext, pid: Id, slot: number, count?: number): boolean {
  const player = ctx.players.get(pid);
  if (!player || !isAtBanker(ctx, pid)) return refuse(ctx, pid, text.tooFar);
  const stored = player.bank.inventory[slot];
  // His bags would lose it at the next login.
  if (stored && !itemDefs[stored.itemId]) return refuse(ctx, pid, worldMessages.cannotDoThat);
  const { refusal } = bankFit(player.bank.inventory, slot, count, player.inventory, bagCapacity(player.bags));
  if (refusal) return refusal === 'no_fit' && refuse(ctx, pid, itemMessages.bagsFull);
  onInventoryChangedForQuests(ctx, player);
  noteBankVisit(ctx, pid);
  return true;
}

export function bankBuySlots(ctx: WorldContext, pid: Id): boolean {
  const player = ctx.players.get(pid);
  if (!player || !isAtBanker(ctx, pid)) return refuse(ctx, pid, text.tooFar);
  const price = nextBankPrice(player.bank.purchasedSlots);
  if (price === null) return refuse(ctx, pid, text.cannotExpand);
  if (player.copper < price) return refuse(ctx, pid, text.cannotAfford);
  player.copper -= price;
  player.bank.purchasedSlots += BANK_BLOCK;
  ctx.notice(pid, text.slotsBought);
  noteBankVisit(ctx, pid);
  markDeedsDirty(ctx, pid);
  return true;
}

export function bankInfoFor(ctx: WorldContext, pid: Id): BankInfo | null {
  const player = ctx.players.get(pid);
  if (!player || !isAtBanker(ctx, pid)) return null;
  const { bank, bankBonusSources } = player;
  const { inventory, purchasedSlots, bonusSlots } = bank;
  const nextExpansionCost = nextBankPrice(purchasedSlots);
  const sizes = { capacity: bankCapacity(bank), purchasedSlots, bonusSlots, nextExpansionCost };
  return { slots: inventory, ...sizes, bonusSources: bankBonusSources };
}

/** Slots are bought in blocks, so a stored number between two of them goes down to the lower. */
export function soundBank({ inventory, purchasedSlots, bonusSlots }: PlayerRecord['bank']): PlayerRecord['bank'] {
  const blocks = Math.min(Math.floor(purchasedSlots / BANK_BLOCK), bankPrices.length);
  return { inventory, purchasedSlots: blocks * BANK_BLOCK, bonusSlots };
}
