// What a player does at the Merchant's: put up, buy, take back and collect.
import { MARKET } from '../../content/economy/counters';
import { type InventoryEntry, type ItemInstance, isBound, isLocked, sameInstance } from '../../content/items/item';
import { itemDefs, itemNameOf } from '../../content/items/itemDefs';
import { countInStacks } from '../../content/items/stacks';
import type { Id } from '../../content/shared/constants';
import { moneyText } from '../../content/shared/money';
import { own } from '../../content/shared/records';
import { countFungibleItem, hasRoomFor, takeFromStacks } from '../items/bags';
import { itemMessages } from '../items/messages';
import { bumpDeedStat } from '../quests/deeds';
import { onInventoryChangedForQuests } from '../quests/objectives';
import { characterKey } from '../world/characterKey';
import { itemWithCount, lootLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { countFreeTwins, handOver, isFreeTwinOf, takePlain } from './counters';
import {
  belongsTo,
  collectionChanged,
  collectionFor,
  collectionForSeller,
  goodsOf,
  isAtMerchant,
  isEmptyCollection,
  listingsOf,
  logOf,
  putUp,
  sellerInWorld,
  takeDown,
} from './market';
import { marketMessages as text } from './messages';

// Putting up.

/** Why nobody may list this at all, or null. */
function goodsRefusal(itemId: string): string | null {
  const item = itemDefs[itemId];
  if (item.kind === 'quest') return text.noQuestItems;
  return item.noMarketList || item.soulbound ? text.notListable : null;
}

function priceRefusal(price: number): string | null {
  if (!(Number.isFinite(price) && price >= 1)) return text.priceTooLow;
  return price > MARKET.highestPrice ? text.priceTooHigh : null;
}

/** Each group's share of the price: by its units, but at least 1. The last gets what remains. */
function sharesOf(price: number, groups: readonly InventoryEntry[], count: number): number[] {
  let remaining = price;
  return groups.map((group, index) => {
    const after = groups.length - 1 - index;
    const share =
      after === 0 ? remaining : Math.max(1, Math.min(remaining - after, Math.floor((price * group.count) / count)));
    remaining -= share;
    return share;
  });
}

export function marketList(ctx: WorldContext, pid: Id, itemId: string, amount: number, total: number): boolean {
  const player = ctx.players.get(pid);
  if (!player || !isAtMerchant(ctx, pid)) return refuse(ctx, pid, text.listTooFar);
  if (!own(itemDefs, itemId)) return false;
  const barred = goodsRefusal(itemId);
  if (barred) return refuse(ctx, pid, barred);
  if (!Number.isFinite(amount)) return refuse(ctx, pid, text.countMissing);
  const count = Math.max(1, Math.floor(amount));
  if (countFungibleItem(ctx, pid, itemId) < count) return refuse(ctx, pid, text.notEnoughGoods);
  const price = Math.floor(total);
  const unpriced = priceRefusal(price);
  if (unpriced) return refuse(ctx, pid, unpriced);
  const held = listingsOf(ctx, player).length;
  // What was made by different recipes never shares a stack, so it can't share a listing either.
  const groups = takePlain(
    player.inventory.map((entry) => ({ ...entry })),
    itemId,
    count,
  );
  if (held >= MARKET.listings || held + groups.length > MARKET.listings) return refuse(ctx, pid, text.tooManyListings);
  if (price < groups.length) return refuse(ctx, pid, text.priceTooLow);

  takePlain(player.inventory, itemId, count);
  onInventoryChangedForQuests(ctx, player);
  const shares = sharesOf(price, groups, count);
  for (const [index, group] of groups.entries()) putUp(ctx, player, group, shares[index]);
  ctx.changedHands(pid);
  lootLine(ctx, pid, text.listed, { item: itemWithCount(itemId, count), money: moneyText(price) });
  return true;
}

export function marketListInstance(
  ctx: WorldContext,
  pid: Id,
  itemId: string,
  total: number,
  instance: ItemInstance,
): boolean {
  const player = ctx.players.get(pid);
  if (!player || !isAtMerchant(ctx, pid)) return refuse(ctx, pid, text.listTooFar);
  if (!own(itemDefs, itemId)) return false;
  const barred = goodsRefusal(itemId);
  if (barred) return refuse(ctx, pid, barred);
  if (countFreeTwins(player, itemId, instance) === 0) {
    const isBoundTwin = (entry: InventoryEntry) => isBound(entry.instance) && sameInstance(entry.instance, instance);
    const holdsBound = countInStacks(player.inventory, itemId, isBoundTwin) > 0;
    return refuse(ctx, pid, holdsBound ? text.boundNotListable : text.notEnoughGoods);
  }
  if (isLocked(instance)) return refuse(ctx, pid, itemMessages.lockedUnsellable);
  const price = Math.floor(total);
  const unpriced = priceRefusal(price);
  if (unpriced) return refuse(ctx, pid, unpriced);
  if (listingsOf(ctx, player).length >= MARKET.listings) return refuse(ctx, pid, text.tooManyListings);

  const [copy] = takeFromStacks(player.inventory, itemId, 1, [isFreeTwinOf(instance)]);
  onInventoryChangedForQuests(ctx, player);
  putUp(ctx, player, { ...copy, count: 1 }, price);
  ctx.changedHands(pid);
  lootLine(ctx, pid, text.listed, { item: itemNameOf(itemId), money: moneyText(price) });
  return true;
}

export function marketCancel(ctx: WorldContext, pid: Id, id: number): boolean {
  const player = ctx.players.get(pid);
  if (!player || !isAtMerchant(ctx, pid)) return refuse(ctx, pid, text.tooFar);
  const listing = ctx.market.marketListings.find((each) => each.id === id);
  if (!listing) return false;
  if (!belongsTo(listing, player)) return refuse(ctx, pid, text.notYours);
  const goods = goodsOf(listing);
  if (!hasRoomFor(player, goods)) return refuse(ctx, pid, itemMessages.bagsFull);

  takeDown(ctx, listing);
  handOver(ctx, pid, goods, true);
  ctx.changedHands(pid);
  lootLine(ctx, pid, text.reclaimed, { item: itemWithCount(goods.itemId, goods.count) });
  return true;
}

// Buying.

export function marketBuy(ctx: WorldContext, pid: Id, id: number): boolean {
  const buyer = ctx.players.get(pid);
  if (!buyer || !isAtMerchant(ctx, pid)) return refuse(ctx, pid, text.tooFar);
  const listing = ctx.market.marketListings.find((each) => each.id === id);
  if (!listing || !itemDefs[listing.itemId]) return refuse(ctx, pid, text.listingGone);
  if (belongsTo(listing, buyer)) return refuse(ctx, pid, text.ownListing);
  const { itemId, count, price, house, sellerKey } = listing;
  if (buyer.copper < price) return refuse(ctx, pid, text.cannotAfford);
  const goods = goodsOf(listing);
  if (!hasRoomFor(buyer, goods)) return refuse(ctx, pid, itemMessages.bagsFull);

  buyer.copper -= price;
  handOver(ctx, pid, goods, true);
  if (!house) {
    takeDown(ctx, listing);
    const proceeds = Math.floor((price * (100 - MARKET.cutPct)) / 100);
    const collection = collectionFor(ctx, sellerKey);
    collection.copper += proceeds;
    const sale = { itemId, count, price, proceeds, buyerName: buyer.name };
    collection.sales = logOf([sale, ...collection.sales.entries], collection.sales.omitted);
    collectionChanged(ctx, sellerKey);
    const seller = sellerInWorld(ctx, sellerKey);
    if (seller) {
      const money = { money: moneyText(price), proceeds: moneyText(proceeds) };
      lootLine(ctx, seller.entityId, text.sold, { buyer: buyer.name, item: itemNameOf(itemId), ...money });
    }
  }
  ctx.changedHands(pid);
  lootLine(ctx, pid, text.bought, { item: itemWithCount(itemId, count), money: moneyText(price) });
  return true;
}

export function marketCollect(ctx: WorldContext, pid: Id): boolean {
  const player = ctx.players.get(pid);
  if (!player || !isAtMerchant(ctx, pid)) return refuse(ctx, pid, text.tooFar);
  const collection = collectionForSeller(ctx, player);
  if (!collection || isEmptyCollection(collection)) return refuse(ctx, pid, text.nothingToCollect);

  const { copper, items } = collection;
  if (copper > 0) {
    player.copper += copper;
    lootLine(ctx, pid, text.collected, { money: moneyText(copper) });
    bumpDeedStat(ctx, pid, 'marketSaleCopper', copper);
  }
  const kept: InventoryEntry[] = [];
  for (const goods of items) {
    if (hasRoomFor(player, goods)) handOver(ctx, pid, goods);
    else kept.push(goods);
  }
  const key = characterKey(player);
  if (kept.length > 0) Object.assign(collection, { copper: 0, items: kept, sales: logOf([], 0) });
  else ctx.market.marketCollections.delete(key);
  collectionChanged(ctx, key);
  ctx.changedHands(pid);
  return kept.length === 0 || refuse(ctx, pid, itemMessages.bagsFull);
}
