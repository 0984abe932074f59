// What a player at a counter sees. Each view is there only while he stands at that counter.
import type { InventoryEntry, ItemInstance } from '../../content/items/item';
import type { Id } from '../../content/shared/constants';
import type { BankBonusSource } from '../world/playerRecord';

export const LETTER_KINDS = ['player', 'npc', 'system'] as const;
export type LetterKind = (typeof LETTER_KINDS)[number];

export interface MailMessage {
  id: number;
  senderName: string;
  kind: LetterKind;
  /** A letter that the game itself has written has its texts in `gameLetters[letterId]`. */
  letterId?: string;
  subject: string;
  body: string;
  copper: number;
  items: InventoryEntry[];
  read: boolean;
}

export interface MailboxInfo {
  /** The newest first. */
  messages: MailMessage[];
  totalCount: number;
  unread: number;
  postage: number;
  maxAttachments: number;
  deliverySeconds: number;
}

/** What a player puts into a letter. An instance names a copy in his bags; it is that copy that leaves. */
export interface MailParcel {
  itemId: string;
  count: number;
  instance?: ItemInstance;
}

export interface MarketRow {
  id: number;
  sellerName: string;
  itemId: string;
  count: number;
  /** For all of it. */
  price: number;
  mine: boolean;
  house: boolean;
  instance?: ItemInstance;
}

export interface Sale {
  itemId: string;
  count: number;
  price: number;
  /** The price less the house's cut. */
  proceeds: number;
  buyerName: string;
}

export interface MarketInfo {
  listings: MarketRow[];
  totalCount: number;
  /** The search. This and the next seven are the query as the market has understood it. */
  filter: string;
  itemType: string;
  subtype: string;
  armorClass: string;
  primaryStat: string;
  rarity: string;
  sort: string;
  collapseLowest: boolean;
  page: number;
  pageCount: number;
  collectionCopper: number;
  collectionItems: InventoryEntry[];
  collectionSales: Sale[];
  collectionSalesOmitted: number;
  cutPct: number;
  maxListings: number;
  myListingCount: number;
  sellPriceItemId: string | null;
  /** For one unit of that item. */
  sellLowestPrice: number | null;
}

export interface BankInfo {
  slots: readonly InventoryEntry[];
  capacity: number;
  purchasedSlots: number;
  bonusSlots: number;
  /** Null when the bank can't grow any further. */
  nextExpansionCost: number | null;
  bonusSources: readonly BankBonusSource[];
}

export interface GuildBankInfo {
  canEdit: boolean;
  treasury: number;
  /** 0 until it has been opened. */
  purchasedSlots: number;
  nextExpansionPrice: number | null;
  capacity: number;
  slots: readonly InventoryEntry[];
}

export interface TradeLine {
  itemId: string;
  count: number;
}

export interface TradeOfferView {
  lines: (TradeLine & {
    /** The very copies that would change hands, in stacks. */
    goods: InventoryEntry[];
  })[];
  copper: number;
  accepted: boolean;
}

export interface TradeView {
  otherPid: Id;
  otherName: string;
  mine: TradeOfferView;
  theirs: TradeOfferView;
  /** Rises with every change of what would be exchanged. `commitTrade` names the one that the player has seen. */
  revision: number;
}
