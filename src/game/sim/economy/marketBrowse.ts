// What a player sees of the market: it is filtered, sorted and paged here, and never in the page.
import { MARKET } from '../../content/economy/counters';
import { type MarketQuery, marketQueryFromInput } from '../../content/economy/marketFacets';
import { cloneInventoryEntry, cloneItemInstance } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import type { Id } from '../../content/shared/constants';
import { own } from '../../content/shared/records';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import {
  collectionForSeller,
  isAtMerchant,
  isEmptyCollection,
  listingsOf,
  type MarketListing,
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

/** Of each item the listing that is cheapest by the unit. */
function cheapestOfEach(listings: readonly MarketListing[]): MarketListing[] {
  const cheapest = new Map<string, MarketListing>();
  for (const listing of listings) {
    const best = cheapest.get(listing.itemId);
    if (!best || listing.price / listing.count < best.price / best.count) cheapest.set(listing.itemId, listing);
  }
  return listings.filter((listing) => cheapest.get(listing.itemId) === listing);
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
  const rev = browseRevFor(ctx, pid);
  if (!player || rev === null) return null;
  const { marketQuery, sellPriceItemId } = player;
  const query = marketQuery ?? DEFAULT_QUERY;
  const last = lastSeen.get(player);
  if (last?.rev === rev && last.query === query && last.sellPriceItemId === sellPriceItemId) return last.info;

  const waiting = collectionForSeller(ctx, player);
  const { search, page: _asked, named: _named, ...facets } = query;
  const info: MarketInfo = {
    ...pageFor(ctx, player, query),
    filter: search,
    ...facets,
    collectionCopper: waiting?.copper ?? 0,
    collectionItems: (waiting?.items ?? []).map(cloneInventoryEntry),
    collectionSales: (waiting?.sales.entries ?? []).map((sale) => ({ ...sale })),
    collectionSalesOmitted: waiting?.sales.omitted ?? 0,
    cutPct: MARKET.cutPct,
    maxListings: MARKET.listings,
    sellPriceItemId,
    sellLowestPrice: lowestUnitPrice(ctx.market, sellPriceItemId),
  };
  lastSeen.set(player, { rev: ctx.market.browseRev, query, sellPriceItemId, info });
  return info;
}

type Page = Pick<MarketInfo, 'listings' | 'totalCount' | 'page' | 'pageCount' | 'myListingCount'>;

/** His own goods lead every page, and are counted with none. */
function pageFor(ctx: WorldContext, player: PlayerRecord, query: MarketQuery): Page {
  const { marketListings, views } = ctx.market;
  const passing = views.found(marketListings, query);
  const found = query.collapseLowest ? cheapestOfEach(passing) : passing;
  const his = listingsOf(ctx, player);
  const mine = his.length > 0 ? found.filter((listing) => his.includes(listing)) : [];
  const others = mine.length > 0 ? found.filter((listing) => !mine.includes(listing)) : found;
  const pageCount = Math.max(1, Math.ceil(others.length / MARKET.pageRows));
  const page = Math.min(query.page, pageCount - 1);
  const start = page * MARKET.pageRows;
  const rowOf = (listing: MarketListing): MarketRow => {
    const { id, sellerName, itemId, count, price, house, instance } = listing;
    const isMine = mine.includes(listing);
    const row = { id, sellerName: isMine ? player.name : sellerName, itemId, count, price, mine: isMine, house };
    return instance ? { ...row, instance: cloneItemInstance(instance) } : row;
  };
  const listings = [...mine.slice(0, MARKET.listings), ...others.slice(start, start + MARKET.pageRows)].map(rowOf);
  return { listings, totalCount: found.length, page, pageCount, myListingCount: his.length };
}
