// The market as plain data, and what becomes of it when a character is renamed or deleted.
import { MARKET } from '../../content/economy/counters';
import { cloneInventoryEntry, type InventoryEntry } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { isRecord } from '../../content/shared/records';
import type { WorldContext } from '../world/worldContext';
import { renameSigner, storedGoods, wholeOr0 } from './counters';
import {
  collectionChanged,
  goodsOf,
  isEmptyLog,
  listingChanged,
  logOf,
  type MarketCollection,
  type MarketListing,
  mergeMarketCollections,
  type SalesLog,
  sendToCollection,
  takeDown,
} from './market';
import type { Sale } from './views';

const LONGEST_BUYER_NAME = 32; // characters

/** Its time is whole seconds from the moment of saving. */
export interface SavedListing extends Omit<MarketListing, 'expiresAt' | 'house'> {
  secondsLeft: number;
}
export interface SavedCollection {
  key: string;
  copper: number;
  items: InventoryEntry[];
  sales?: SalesLog;
}
export interface MarketBook {
  listings: SavedListing[];
  collections: SavedCollection[];
  nextListingId: number;
}

export function savedListing(listing: MarketListing, now: number): SavedListing {
  const { id, sellerKey, sellerName, price, expiresAt } = listing;
  const left = expiresAt === Infinity ? MARKET.listingSeconds : expiresAt - now;
  const goods = cloneInventoryEntry(goodsOf(listing));
  return { id, sellerKey, sellerName, price, ...goods, secondsLeft: Math.max(0, Math.round(left)) };
}

export function savedCollection(key: string, { copper, items, sales }: MarketCollection): SavedCollection {
  const saved = { key, copper, items: items.map(cloneInventoryEntry) };
  return isEmptyLog(sales) ? saved : { ...saved, sales: copyOfLog(sales) };
}

const copyOfLog = ({ entries, omitted }: SalesLog): SalesLog => ({
  entries: entries.map((sale) => ({ ...sale })),
  omitted,
});

export function serializeMarket({ market, time }: WorldContext): MarketBook {
  return {
    listings: market.marketListings.filter(({ house }) => !house).map((listing) => savedListing(listing, time)),
    collections: Array.from(market.marketCollections, ([key, collection]) => savedCollection(key, collection)),
    nextListingId: market.nextListingId,
  };
}

export function parseSalesLog(saved: unknown): SalesLog {
  if (!isRecord(saved)) return { entries: [], omitted: 0 };
  const sales = (Array.isArray(saved.entries) ? saved.entries : []).flatMap((entry): Sale[] => {
    if (!isRecord(entry) || typeof entry.itemId !== 'string' || entry.itemId === '') return [];
    const { itemId, count, price, proceeds, buyerName } = entry;
    const buyer = typeof buyerName === 'string' ? buyerName.slice(0, LONGEST_BUYER_NAME) : '';
    const numbers = { count: Math.max(1, wholeOr0(count)), price: wholeOr0(price), proceeds: wholeOr0(proceeds) };
    return [{ itemId, ...numbers, buyerName: buyer }];
  });
  return logOf(sales, wholeOr0(saved.omitted));
}

const isListingId = (value: unknown): value is number => Number.isSafeInteger(value) && (value as number) >= 1;

/** Keeps each sound id that is still free, and gives the others new ones. Answers the next free id after them. */
function assignLoadedListingIds(
  { marketListings, nextListingId }: WorldContext['market'],
  saved: readonly Record<string, unknown>[],
  savedNext: unknown,
): { ids: number[]; next: number; reissued: number } {
  const taken = new Set(marketListings.map(({ id }) => id));
  const valid = saved.map(({ id }) => id).filter(isListingId);
  let next = [...taken, ...valid].reduce((free, id) => Math.max(free, id + 1), Math.max(1, nextListingId));
  if (isListingId(savedNext)) next = Math.max(next, savedNext);
  let reissued = 0;
  const ids = saved.map(({ id }) => {
    const kept = isListingId(id) && !taken.has(id);
    if (!kept) reissued++;
    const given = kept ? id : next++;
    taken.add(given);
    return given;
  });
  return { ids, next, reissued };
}

/** Adds what was saved to the house's stock. Answers a line for each thing that was doubtful or had to be mended. */
export function loadMarket(ctx: WorldContext, saved: Partial<Record<keyof MarketBook, unknown>> | null): string[] {
  if (!saved) return [];
  const { market, time } = ctx;
  const notes: string[] = [];
  const dropped: string[] = [];
  const listings = (Array.isArray(saved.listings) ? saved.listings : []).filter(
    (entry): entry is Record<string, unknown> => isRecord(entry) && typeof entry.itemId === 'string',
  );
  const { ids, next, reissued } = assignLoadedListingIds(market, listings, saved.nextListingId);
  for (const [index, entry] of listings.entries()) {
    const goods = storedGoods(entry, (field) => dropped.push(`listing.${field}`));
    if (!goods) continue;
    if (!itemDefs[goods.itemId]) notes.push(`market: keeping listing with unknown item id ${goods.itemId}`);
    const { sellerKey, sellerName, price, secondsLeft } = entry;
    const key = typeof sellerKey === 'string' ? sellerKey : '';
    const left = Number.isFinite(secondsLeft) ? Math.max(0, secondsLeft as number) : MARKET.listingSeconds;
    const listing: MarketListing = {
      ...goods,
      count: goods.instance ? 1 : goods.count,
      id: ids[index],
      sellerKey: key,
      sellerName: typeof sellerName === 'string' ? sellerName : key || '?',
      price: Math.min(MARKET.highestPrice, Math.max(1, wholeOr0(price))),
      expiresAt: time + left,
      house: false,
    };
    market.marketListings.push(listing);
    if (listing.id === entry.id) continue;
    if (isListingId(entry.id)) ctx.cfg.goodsKeeper?.changed('listings', entry.id);
    listingChanged(ctx, listing);
  }
  for (const entry of Array.isArray(saved.collections) ? saved.collections : []) {
    if (!isRecord(entry) || typeof entry.key !== 'string') continue;
    const goods = (Array.isArray(entry.items) ? entry.items : []).flatMap(
      (item) => storedGoods(item, (field) => dropped.push(field)) ?? [],
    );
    const collection = { copper: wholeOr0(entry.copper), items: goods, sales: parseSalesLog(entry.sales) };
    market.marketCollections.set(entry.key, collection);
  }
  market.nextListingId = next;
  if (dropped.length > 0) notes.push(`market book: dropped ${dropped.join(', ')}`);
  if (reissued > 0) notes.push(`market: reissued ${reissued} persisted listing id(s) that collided or were malformed`);
  market.views.forget();
  market.browseRev++;
  reclaimSoulboundListings(ctx);
  return notes;
}

/** What can't be sold any more waits for its seller. */
export function reclaimSoulboundListings(ctx: WorldContext): void {
  const barred = ctx.market.marketListings.filter(({ house, itemId }) => !house && itemDefs[itemId]?.soulbound);
  for (const listing of barred) sendToCollection(ctx, listing);
}

/** Gathers a character's listings and goods under his id and his new name. True when anything has changed. */
export function rekeyMarketSeller(ctx: WorldContext, characterId: number, oldName: string, newName: string): boolean {
  if (!Number.isFinite(characterId)) return false;
  const key = String(characterId);
  const { marketListings, marketCollections } = ctx.market;
  const merged = [oldName, newName].map((name) => mergeMarketCollections(ctx, name, key));
  let changed = merged.includes(true);
  for (const listing of marketListings) {
    if (listing.house || ![key, oldName, newName].includes(listing.sellerKey)) continue;
    const resigned = renameSigner(listing.instance, oldName, newName);
    if (!resigned && listing.sellerKey === key && listing.sellerName === newName) continue;
    Object.assign(listing, { sellerKey: key, sellerName: newName });
    listingChanged(ctx, listing);
    changed = true;
  }
  const resigned = marketCollections.get(key)?.items.map(({ instance }) => renameSigner(instance, oldName, newName));
  if (resigned?.includes(true)) collectionChanged(ctx, key);
  return changed || resigned?.includes(true) === true;
}

/** Of a deleted character: his goods and proceeds go with him. True when there were any. */
export function purgeMarketSeller(ctx: WorldContext, characterId: number, name: string): boolean {
  if (!Number.isFinite(characterId)) return false;
  const keys = [String(characterId), name].filter((key) => key !== '');
  const { marketListings, marketCollections } = ctx.market;
  const his = marketListings.filter(({ house, sellerKey }) => !house && keys.includes(sellerKey));
  for (const listing of his) takeDown(ctx, listing);
  const emptied = keys.filter((key) => marketCollections.delete(key));
  for (const key of emptied) collectionChanged(ctx, key);
  return his.length + emptied.length > 0;
}
