// The terms of post, market, trade and banks. Times are in seconds, money in copper.
import type { InventoryEntry, ItemDef } from '../items/item';
import { isBound } from '../items/item';
import { itemDefs } from '../items/itemDefs';

const DAY = 24 * 60 * 60;

export const COUNTER_REACH = 7; // yards, from a mailbox, Merchant or banker

export const POST = {
  postage: 30,
  deliverySeconds: 45,
  parcels: 3,
  /** Letters kept for one player. The game's own come on top. */
  capacity: 50,
  /** Of these, from strangers. */
  strangersCapacity: 25,
  parcelLifetime: 30 * DAY,
  emptyLifetime: 3 * DAY,
  subjectLength: 64, // characters
  bodyLength: 600,
} as const;

export const MARKET = {
  /** Of the price of each sale, for the house. */
  cutPct: 5,
  listingSeconds: 2 * DAY,
  listings: 12,
  highestPrice: 1_000_000_000,
  pageRows: 50,
  sales: 20,
} as const;

export const TRADE = {
  range: 10, // yards, to open one
  breakRange: 15,
  lines: 6,
} as const;

export const BANK_BLOCK = 6; // slots
const BANK_BASE_SLOTS = 24;
export const bankPrices = [500, 1000, 2500, 5000, 10_000, 20_000, 50_000, 100_000] as const;

export const GUILD_BANK_LOG = 50; // of the latest entries, which members read; the realm keeps far more
export const TREASURY_LIMIT = 1_000_000_000;
/** The first opens the guild bank and is paid by whoever opens it; the rest come out of the treasury. */
export const guildBankPrices = [50_000, 25_000, 50_000, 100_000, 200_000, 400_000, 800_000] as const;
const GUILD_BANK_OPENING_SLOTS = 24;

interface BankSlots {
  purchasedSlots: number;
  bonusSlots: number;
}

export function bankCapacity({ purchasedSlots, bonusSlots }: BankSlots): number {
  return BANK_BASE_SLOTS + purchasedSlots + bonusSlots;
}

/** Null when the bank can't grow any further. */
export function nextBankPrice(purchasedSlots: number): number | null {
  return bankPrices[Math.floor(purchasedSlots / BANK_BLOCK)] ?? null;
}

/** How many purchases a guild bank has behind it; none until it is opened. */
export function guildBankStep(purchasedSlots: number): number {
  return purchasedSlots <= 0 ? 0 : 1 + Math.floor((purchasedSlots - GUILD_BANK_OPENING_SLOTS) / BANK_BLOCK);
}

export function guildBankBlock(step: number): number {
  return step === 0 ? GUILD_BANK_OPENING_SLOTS : BANK_BLOCK;
}

export function nextGuildBankPrice(purchasedSlots: number): number | null {
  return guildBankPrices[guildBankStep(purchasedSlots)] ?? null;
}

/** A thing that its owner can't pass on: neither post nor market nor a guild bank takes it. */
export function staysWithOwner(item: ItemDef | undefined): boolean {
  return !!item && (item.kind === 'quest' || !!item.soulbound || !!item.noMarketList);
}

/** The guild bank keeps such a stack if it should come to hold one, but neither takes nor gives it. */
export function isBarredFromGuildBank({ itemId, instance }: InventoryEntry): boolean {
  return staysWithOwner(itemDefs[itemId]) || isBound(instance);
}
