// What each tab of the market shows, worked out from the world's answer and from what the player has chosen.
import { MARKET, staysWithOwner } from '../../../game/content/economy/counters';
import { ANY, type MarketQuery, marketFacets } from '../../../game/content/economy/marketFacets';
import { type InventoryEntry, type ItemDef, type ItemInstance, isBound } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { languageTag } from '../../../game/language/translate';
import type { MarketInfo, MarketRow, Sale } from '../../../game/sim/economy/views';
import { itemDisplayName } from '../../tooltips/itemParts';

const MOST_OVER_VENDOR = 10;
const USUAL_OVER_VENDOR = 4;

export type MarketFilters = Pick<MarketQuery, 'itemType' | 'subtype' | 'armorClass' | 'primaryStat' | 'rarity'>;
export const noFilters: MarketFilters = {
  itemType: ANY,
  subtype: ANY,
  armorClass: ANY,
  primaryStat: ANY,
  rarity: ANY,
};

export type SubtypeKind = 'armorSlot' | 'weaponFamily' | 'bagCapacity';
export interface MarketFilterSpec {
  subtype: { kind: SubtypeKind; values: readonly string[] } | null;
  armorClass: boolean;
  primaryStat: boolean;
}

/** Which further questions a kind of goods allows. */
export function marketFilterSpec(itemType: string): MarketFilterSpec {
  const { armorSlots, weaponFamilies, bagCapacities } = marketFacets;
  if (itemType === 'armor')
    return { subtype: { kind: 'armorSlot', values: armorSlots }, armorClass: true, primaryStat: true };
  if (itemType === 'weapon')
    return { subtype: { kind: 'weaponFamily', values: weaponFamilies }, armorClass: false, primaryStat: true };
  const isBag = itemType === 'bag';
  return {
    subtype: isBag ? { kind: 'bagCapacity', values: bagCapacities } : null,
    armorClass: false,
    primaryStat: false,
  };
}

export interface ListedRow extends MarketRow {
  item: ItemDef;
}

export type MarketBrowseModel =
  | { state: 'empty'; reason: 'search' | 'filtered' | 'browse' }
  | {
      state: 'list';
      items: ListedRow[];
      page: number;
      pageCount: number;
      /** This and the range count other sellers' goods only: the player's own lead every page. */
      total: number;
      start: number;
      end: number;
    };

/** His own goods lead. The world pages the others by their English names, so each page is put in order by itself. */
const byShownName = (a: MarketRow, b: MarketRow): number =>
  Number(b.mine) - Number(a.mine) || itemDisplayName(a.itemId).localeCompare(itemDisplayName(b.itemId), languageTag());

export function marketBrowseModel(info: MarketInfo, filters: MarketFilters): MarketBrowseModel {
  const items = info.listings.flatMap((row) => {
    const item = itemDefs[row.itemId];
    return item ? [{ ...row, item }] : [];
  });
  if (info.sort === 'name') items.sort(byShownName);
  if (items.length === 0) {
    const filtered = Object.values(filters).some((value) => value !== ANY);
    return { state: 'empty', reason: info.filter.trim() ? 'search' : filtered ? 'filtered' : 'browse' };
  }
  const own = items.filter(({ mine }) => mine).length;
  const start = info.page * MARKET.pageRows;
  const end = start + items.length - own;
  return { state: 'list', items, page: info.page, pageCount: info.pageCount, total: info.totalCount - own, start, end };
}

export type MarketSellModel =
  | { state: 'pick-empty' | 'cannot-market' }
  | {
      state: 'form';
      itemId: string;
      instance?: ItemInstance;
      have: number;
      /** For one, in copper. */
      suggested: number;
    };

/** Four times what a vendor pays, or what he asks, but never more than ten times that. */
export function suggestedPrice({ sellValue, buyValue }: Pick<ItemDef, 'sellValue' | 'buyValue'>): number {
  const base = Math.max(1, sellValue ?? 0);
  return Math.max(1, buyValue ? Math.min(buyValue, MOST_OVER_VENDOR * base) : USUAL_OVER_VENDOR * base);
}

export function marketSellModel(itemId: string | null, owned: number, instance?: ItemInstance): MarketSellModel {
  const item = itemId === null ? undefined : itemDefs[itemId];
  if (!item || owned <= 0) return { state: 'pick-empty' };
  if (staysWithOwner(item) || isBound(instance)) return { state: 'cannot-market' };
  return {
    state: 'form',
    itemId: item.id,
    have: instance ? 1 : owned,
    suggested: suggestedPrice(item),
    ...(instance && { instance }),
  };
}

export interface MarketCollectModel {
  isEmpty: boolean;
  proceeds: number;
  rows: InventoryEntry[];
  sales: Sale[];
  salesOmitted: number;
  /** Things that wait. */
  waiting: number;
}

export function marketCollectModel(info: MarketInfo): MarketCollectModel {
  const { collectionCopper: proceeds, collectionItems, collectionSales, collectionSalesOmitted } = info;
  const isKnown = ({ itemId }: { itemId: string }) => itemDefs[itemId] !== undefined;
  const sales = collectionSales.filter(isKnown);
  return {
    isEmpty: proceeds <= 0 && collectionItems.length === 0 && collectionSales.length === 0,
    proceeds,
    rows: collectionItems.filter(isKnown),
    sales,
    salesOmitted: collectionSalesOmitted + collectionSales.length - sales.length,
    waiting: collectionItems.length + collectionSales.length + collectionSalesOmitted,
  };
}
