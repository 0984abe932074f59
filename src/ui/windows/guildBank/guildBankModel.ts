import {
  BANK_BLOCK,
  guildBankPrices,
  guildBankStep,
  isBarredFromGuildBank,
  TREASURY_LIMIT,
} from '../../../game/content/economy/counters';
import type { InventoryEntry } from '../../../game/content/items/item';
import type { GuildBankInfo } from '../../../game/sim/economy/views';

/** What the guild could buy next, or the player for it. */
interface Purchase {
  price: number | null;
  affordable: boolean;
}

export type GuildBankModel = {
  readOnly: boolean;
  treasury: { copper: number; canDepositGold: boolean; canWithdrawGold: boolean };
  /** Null for who may only look. */
  buy: Purchase | null;
} & (
  | { kind: 'unopened' }
  | {
      kind: 'guild';
      used: number;
      total: number;
      blockSlots: number;
      /** A dormant stack is one that the bank keeps and won't release. */
      slots: { entry: InventoryEntry; dormant: boolean }[];
      emptyCells: number;
      hasDormant: boolean;
    }
);

/** The first purchase is paid by whoever makes it, the later ones out of the treasury. */
export function guildBankModel(info: GuildBankInfo, ownCopper: number): GuildBankModel {
  const { canEdit, treasury: copper, purchasedSlots, nextExpansionPrice, capacity: total } = info;
  const treasury = {
    copper,
    canDepositGold: canEdit && copper < TREASURY_LIMIT,
    canWithdrawGold: canEdit && copper > 0,
  };
  const shared = { readOnly: !canEdit, treasury };
  if (guildBankStep(purchasedSlots) === 0) {
    const price = nextExpansionPrice ?? guildBankPrices[0];
    return { kind: 'unopened', ...shared, buy: canEdit ? { price, affordable: Math.floor(ownCopper) >= price } : null };
  }
  const price = nextExpansionPrice;
  const slots = info.slots.map((entry) => ({ entry, dormant: isBarredFromGuildBank(entry) }));
  return {
    kind: 'guild',
    ...shared,
    buy: canEdit ? { price, affordable: price !== null && copper >= price } : null,
    used: slots.length,
    total,
    blockSlots: BANK_BLOCK,
    slots,
    emptyCells: Math.max(0, total - slots.length),
    hasDormant: slots.some(({ dormant }) => dormant),
  };
}
