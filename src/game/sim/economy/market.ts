// The World Market: what is for sale, what waits for each seller, and the ways from one into the other.
import { MARKET } from '../../content/economy/counters';
import { houseStock } from '../../content/economy/houseStock';
import type { InventoryEntry, ItemInstance } from '../../content/items/item';
import { itemDefs, itemNameOf } from '../../content/items/itemDefs';
import { newStack } from '../../content/items/stacks';
import { type Id, TICK_SECONDS } from '../../content/shared/constants';
import { characterKey, playerWithKey } from '../world/characterKey';
import type { PlayerRecord } from '../world/playerRecord';
import { logLine } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { counterNear } from './counters';
import { keepsGoods } from './keeper';
import { MarketViews } from './marketViews';
import { marketMessages as text } from './messages';
import type { Sale } from './views';

const EXPIRY_EVERY_TICKS = 1 / TICK_SECONDS;
const EXPIRY_COLOR = '#caa472';
const HOUSE_NAME = 'The Merchant';

export interface MarketListing {
  id: number;
  /** Empty for the house. */
  sellerKey: string;
  sellerName: string;
  itemId: string;
  count: number;
  /** For all of it. */
  price: number;
  /** World time; Infinity for the house. */
  expiresAt: number;
  /** The Merchant's own: it never runs out, and is set out anew at each start. */
  house: boolean;
  craftedRecipeId?: string;
  instance?: ItemInstance;
}

export interface SalesLog {
  /** The latest first. */
  entries: Sale[];
  /** Earlier ones, which it has no room for. */
  omitted: number;
}

/** What waits for a seller at the Merchant's. */
export interface MarketCollection {
  copper: number;
  items: InventoryEntry[];
  sales: SalesLog;
}

export interface WorldMarket {
  /** In the order in which they were put up. */
  marketListings: MarketListing[];
  /** By seller key. */
  readonly marketCollections: Map<string, MarketCollection>;
  nextListingId: number;
  readonly merchantIds: Id[];
  readonly views: MarketViews;
  /** Rises with every change of the listings or of what waits. */
  browseRev: number;
}

export function createMarket(): WorldMarket {
  return {
    marketListings: [],
    marketCollections: new Map(),
    nextListingId: 1,
    merchantIds: [],
    views: new MarketViews(),
    browseRev: 0,
  };
}

/** Sets out the house's stock. Before any stored book is read, so that its ids are known to be taken. */
export function seedHouseListings({ market }: WorldContext): void {
  for (const { itemId, count, price } of houseStock) {
    if (!itemDefs[itemId]) continue;
    const id = market.nextListingId++;
    const offer = { id, itemId, count, price, sellerKey: '', sellerName: HOUSE_NAME, expiresAt: Infinity, house: true };
    market.marketListings.push(offer);
  }
  market.views.forget();
  market.browseRev++;
}

export function isAtMerchant(ctx: WorldContext, pid: Id): boolean {
  return keepsGoods(ctx, ctx.players.get(pid)) && counterNear(ctx, pid, ctx.market.merchantIds) !== undefined;
}

/** Older listings bear his name instead of his key. */
export function belongsTo({ house, sellerKey }: MarketListing, player: PlayerRecord): boolean {
  return !house && (sellerKey === characterKey(player) || sellerKey === player.name);
}

export function listingsOf({ market }: WorldContext, player: PlayerRecord): readonly MarketListing[] {
  const { marketListings, views } = market;
  const his = views.of(marketListings, characterKey(player));
  const older = views.of(marketListings, player.name);
  return older.length === 0 || older === his ? his : [...his, ...older];
}

export function sellerInWorld(ctx: WorldContext, key: string): PlayerRecord | undefined {
  const player = playerWithKey(ctx, key);
  if (player) return player;
  for (const other of ctx.players.values()) if (other.name === key) return other;
  return undefined;
}

export function goodsOf({ itemId, count, instance, craftedRecipeId }: MarketListing): InventoryEntry {
  return newStack(itemId, count, instance, craftedRecipeId);
}

function noteListing({ market, cfg }: WorldContext, { id }: MarketListing, gone = false): void {
  market.browseRev++;
  cfg.goodsKeeper?.changed('listings', id, gone);
}

export function listingChanged(ctx: WorldContext, listing: MarketListing): void {
  ctx.market.views.forget();
  noteListing(ctx, listing);
}

export function collectionChanged({ market, cfg }: WorldContext, key: string): void {
  market.browseRev++;
  cfg.goodsKeeper?.changed('collections', key);
}

export function putUp(
  ctx: WorldContext,
  seller: PlayerRecord,
  { itemId, count, instance, craftedRecipeId }: InventoryEntry,
  price: number,
): void {
  const { market, time } = ctx;
  const listing: MarketListing = {
    id: market.nextListingId++,
    sellerKey: characterKey(seller),
    sellerName: seller.name,
    itemId,
    count,
    price,
    expiresAt: time + MARKET.listingSeconds,
    house: false,
    ...(craftedRecipeId !== undefined && { craftedRecipeId }),
    ...(instance && { instance }),
  };
  market.marketListings.push(listing);
  listingChanged(ctx, listing);
}

export function takeDown(ctx: WorldContext, listing: MarketListing): void {
  const { marketListings, views } = ctx.market;
  marketListings.splice(marketListings.indexOf(listing), 1);
  views.drop(listing);
  noteListing(ctx, listing, true);
}

// What waits for a seller.

export function isEmptyLog({ entries, omitted }: SalesLog): boolean {
  return entries.length === 0 && omitted === 0;
}

export function isEmptyCollection({ copper, items, sales }: MarketCollection): boolean {
  return copper === 0 && items.length === 0 && isEmptyLog(sales);
}

/** The latest first; what it has no room for is only counted. */
export function logOf(sales: readonly Sale[], omitted: number): SalesLog {
  return {
    entries: sales.slice(0, MARKET.sales),
    omitted: omitted + Math.max(0, sales.length - MARKET.sales),
  };
}

export function collectionFor({ market }: WorldContext, key: string): MarketCollection {
  let collection = market.marketCollections.get(key);
  if (!collection) {
    collection = { copper: 0, items: [], sales: { entries: [], omitted: 0 } };
    market.marketCollections.set(key, collection);
  }
  return collection;
}

export function mergeMarketCollections(ctx: WorldContext, from: string, to: string): boolean {
  const moved = ctx.market.marketCollections.get(from);
  if (from === '' || from === to || !moved) return false;
  const collection = collectionFor(ctx, to);
  collection.copper += moved.copper;
  collection.items.push(...moved.items);
  const { entries, omitted } = collection.sales;
  collection.sales = logOf([...moved.sales.entries, ...entries], omitted + moved.sales.omitted);
  ctx.market.marketCollections.delete(from);
  collectionChanged(ctx, from);
  collectionChanged(ctx, to);
  return true;
}

/** His, with what older books have under his name. Undefined when nothing has ever waited. */
export function collectionForSeller(ctx: WorldContext, player: PlayerRecord): MarketCollection | undefined {
  const key = characterKey(player);
  mergeMarketCollections(ctx, player.name, key);
  return ctx.market.marketCollections.get(key);
}

export function sendToCollection(ctx: WorldContext, listing: MarketListing): void {
  takeDown(ctx, listing);
  collectionFor(ctx, listing.sellerKey).items.push(goodsOf(listing));
  collectionChanged(ctx, listing.sellerKey);
}

/** Once a tick, though it looks only once a second. */
export function updateMarket(ctx: WorldContext): void {
  if (ctx.tickCount % EXPIRY_EVERY_TICKS !== 0) return;
  const { marketListings } = ctx.market;
  for (let index = marketListings.length - 1; index >= 0; index--) {
    const listing = marketListings[index];
    if (listing.house || listing.expiresAt > ctx.time) continue;
    sendToCollection(ctx, listing);
    const seller = sellerInWorld(ctx, listing.sellerKey);
    if (seller) logLine(ctx, seller.entityId, EXPIRY_COLOR, text.expired, { item: itemNameOf(listing.itemId) });
  }
}
