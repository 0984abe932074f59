// What a realm does for the counters, and a world in a page can do without.
import type { InventoryEntry } from '../../content/items/item';
import type { Id } from '../../content/shared/constants';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';

/** What is kept in rows of its own, and not with a character. */
export type GoodsBook = 'letters' | 'listings' | 'collections';

export interface Addressee {
  /** His mail key. */
  key: string;
  name: string;
  /** He doesn't know the sender. */
  isStranger?: boolean;
}

export interface GuildBankState {
  inventory: InventoryEntry[];
  purchasedSlots: number;
  treasury: number;
}

export const JOURNAL_OPS = [
  'open_bank',
  'buy_slots',
  'deposit_gold',
  'withdraw_gold',
  'deposit',
  'withdraw',
  'admin_purge',
] as const;

/** One recorded change of a guild bank, with all that it takes to undo it. */
export interface GuildBankEntry {
  op: (typeof JOURNAL_OPS)[number];
  purchasedSlotsBefore?: number;
  purchasedSlotsAfter?: number;
  /** What it did to the treasury. */
  copperDelta?: number;
  /** What an opener has paid from his own purse. */
  copperPaid?: number;
  /** The units that it moved, as one stack. */
  goods?: InventoryEntry;
}

/** A guild's bank, as one of its members stands before it. */
export interface GuildBankAccess {
  state: GuildBankState;
  canEdit: boolean;
  /** The change has been made: it goes into the journal, and with the next save to the store. */
  record(entry: GuildBankEntry): void;
}

export interface GoodsKeeper {
  /** This row has been made, changed or, if `gone`, removed: it's written with the next save. */
  changed(book: GoodsBook, key: number | string, gone?: boolean): void;
  /** Any character, in the world or not. Null for nobody, and for one who has blocked the sender. */
  addressee(senderPid: Id, name: string): Addressee | null;
  /** Null for who has no guild. His rank is looked up at each call. */
  guildBankOf(pid: Id): GuildBankAccess | null;
}

/**
 * Whether letters and listings may bear this player's key. On a realm they outlast him, and the key of one without a
 * character will be somebody else's.
 */
export function keepsGoods({ cfg }: WorldContext, player: PlayerRecord | undefined): player is PlayerRecord {
  return !!player && (player.characterId !== undefined || !cfg.goodsKeeper);
}
