// What a player sees of the market: it is filtered, sorted and paged here, and never in the page.
import { MARKET } from '../../content/economy/counters';
import { type MarketQuery, marketQueryFromInput, marketTest } from '../../content/economy/marketFacets';
import { cloneInventoryEntry, cloneItemInstance } from '../../content/items/item';
import { itemDefs, itemNameOf } from '../../content/items/itemDefs';
import type { Id } from '../../content/shared/constants';
import { own } from '../../content/shared/records';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import {
  collectionForSeller,
  isAtMerchant,
  isEmptyCollection,
  type MarketListing,
  ownershipTest,
  type WorldMarket,
} from './market';
import type { MarketInfo, MarketRow } from './views';

const DEFAULT_QUERY = marketQueryFromInput({});

export function marketSearch({ players }: WorldContext, pid: Id, input: MarketQuery): boolean {
  const player = players.get(pid);
  if (!player) return false;
  const query = marketQueryFromInput(input);
  // The same record as long as it says the same, which is how the view is known to be still good.
  if (JSON.stringify(query) !== JSON.stringify(player.marketQuery)) player.marketQuery = query;
  return true;
}

/** From now on the market tells him what this goes for. */
export function marketSellPriceCheck({ players }: WorldContext, pid: Id, itemId: string | null): boolean {
  const player = players.get(pid);
  if (player) player.sellPriceItemId = itemId !== null && own(itemDefs, itemId) ? itemId : null;
  return !!player;
}

// The whole book, in either order.

const byPrice = (a: MarketListing, b: MarketListing): number => a.price - b.price;

/** Lower case and without marks: compared by code unit, which is some fifty times as fast as by the rules of a language. */
function nameKeyOf(itemId: string): string {
  return itemNameOf(itemId).normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
}

/** There are far fewer names than listings, so only the names are sorted by name. */
function inNameOrder(listings: readonly MarketListing[]): MarketListing[] {
  const byItem = new Map<string, MarketListing[]>();
  for (const listing of listings) {
    const alike = byItem.get(listing.itemId);
    if (alike) alike.push(listing);
    else byItem.set(listing.itemId, [listing]);
  }
  const names = Array.from(byItem, ([itemId, alike]) => ({ name: nameKeyOf(itemId), alike }));
  names.sort((a, b) => (a.name < b.name ? -1 : a.name > b.name ? 1 : 0));
  return names.flatMap(({ alike }) => alike.sort(byPrice));
}

const orders = {
  name: inNameOrder,
  price: (listings: readonly MarketListing[]) => inNameOrder(listings).sort(byPrice),
};
type Order = keyof typeof orders;

const sortedBooks = new WeakMap<WorldMarket, { [Each in Order]?: { rev: number; book: readonly MarketListing[] } }>();

export function sortedBookFor(market: WorldMarket, sort: string): readonly MarketListing[] {
  const order: Order = sort === 'price' ? 'price' : 'name';
  const cached = sortedBooks.get(market) ?? {};
  sortedBooks.set(market, cached);
  let sorted = cached[order];
  if (sorted?.rev !== market.bookRev) {
    sorted = { rev: market.bookRev, book: orders[order](market.marketListings) };
    cached[order] = sorted;
  }
  return sorted.book;
}

/** Of each item the listing that is cheapest by the unit. */
function cheapestOfEach(listings: readonly MarketListing[]): Set<MarketListing> {
  const cheapest = new Map<string, MarketListing>();
  for (const listing of listings) {
    const best = cheapest.get(listing.itemId);
    if (!best || listing.price / listing.count < best.price / best.count) cheapest.set(listing.itemId, listing);
  }
  return new Set(cheapest.values());
}

function lowestUnitPrice({ marketListings }: WorldMarket, sought: string | null): number | null {
  if (sought === null) return null;
  let lowest = Infinity;
  for (const { itemId, price, count } of marketListings) {
    if (itemId === sought) lowest = Math.min(lowest, Math.ceil(price / count));
  }
  return lowest === Infinity ? null : lowest;
}

// One player's view.

/** Moves when anybody's view of the market may have changed. */
export function browseRevFor(ctx: WorldContext, pid: Id): number | null {
  return isAtMerchant(ctx, pid) ? ctx.market.browseRev : null;
}

export function collectPendingFor(ctx: WorldContext, pid: Id): boolean {
  const player = ctx.players.get(pid);
  const collection = player && collectionForSeller(ctx, player);
  return !!collection && !isEmptyCollection(collection);
}

interface Seen {
  rev: number;
  query: MarketQuery;
  sellPriceItemId: string | null;
  info: MarketInfo;
}
const lastSeen = new WeakMap<PlayerRecord, Seen>();

export function marketInfoFor(ctx: WorldContext, pid: Id): MarketInfo | null {
  const player = ctx.players.get(pid);
  if (!player || browseRevFor(ctx, pid) === null) return null;
  const { marketQuery, sellPriceItemId } = player;
  const query = marketQuery ?? DEFAULT_QUERY;
  const collection = collectionForSeller(ctx, player);
  const rev = ctx.market.browseRev;
  const last = lastSeen.get(player);
  if (last?.rev === rev && last.query === query && last.sellPriceItemId === sellPriceItemId) return last.info;

  const book = sortedBookFor(ctx.market, query.sort);
  const passes = marketTest(query);
  const shown = query.collapseLowest ? cheapestOfEach(book.filter(({ itemId }) => passes(itemDefs[itemId]))) : null;
  const isMine = ownershipTest(player);
  const mine: MarketListing[] = [];
  const others: MarketListing[] = [];
  let myListingCount = 0;
  // The book is long and every player here reads all of it, so he does it once.
  for (const listing of book) {
    const own = isMine(listing);
    if (own) myListingCount++;
    if (shown ? shown.has(listing) : passes(itemDefs[listing.itemId])) (own ? mine : others).push(listing);
  }
  const pageCount = Math.max(1, Math.ceil(others.length / MARKET.pageRows));
  const page = Math.min(query.page, pageCount - 1);
  const start = page * MARKET.pageRows;
  const rowOf = (listing: MarketListing): MarketRow => {
    const { id, sellerName, itemId, count, price, house, instance } = listing;
    const own = isMine(listing);
    const row = { id, sellerName: own ? player.name : sellerName, itemId, count, price, mine: own, house };
    return instance ? { ...row, instance: cloneItemInstance(instance) } : row;
  };
  const { search, page: _asked, ...facets } = query;
  const info: MarketInfo = {
    listings: [...mine.slice(0, MARKET.listings), ...others.slice(start, start + MARKET.pageRows)].map(rowOf),
    totalCount: mine.length + others.length,
    filter: search,
    ...facets,
    page,
    pageCount,
    collectionCopper: collection?.copper ?? 0,
    collectionItems: (collection?.items ?? []).map(cloneInventoryEntry),
    collectionSales: (collection?.sales.entries ?? []).map((sale) => ({ ...sale })),
    collectionSalesOmitted: collection?.sales.omitted ?? 0,
    cutPct: MARKET.cutPct,
    maxListings: MARKET.listings,
    myListingCount,
    sellPriceItemId,
    sellLowestPrice: lowestUnitPrice(ctx.market, sellPriceItemId),
  };
  lastSeen.set(player, { rev, query, sellPriceItemId, info });
  return info;
}
