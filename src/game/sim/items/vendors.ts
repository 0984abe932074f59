import { heroicMarkItemId } from '../../content/instances/dungeonDefs';
import { heroicMarkWares } from '../../content/instances/heroicWares';
import { cloneItemInstance, type ItemDef, type ItemInstance, isBound, isLocked } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { addItemStacks, countInStacks, type ItemCopy, newStack, sameCopy } from '../../content/items/stacks';
import {
  BUYBACK_LIMIT,
  bulkCount,
  isBoughtSingly,
  isJunkStack,
  isSellableCopy,
  isSoldInBulk,
  MAX_PURCHASE_COUNT,
  MERCHANT_REACH,
  vendorPrice,
} from '../../content/items/trade';
import type { Id } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { moneyText } from '../../content/shared/money';
import { noteItemDiscovered } from '../quests/deeds';
import { onInventoryChangedForQuests } from '../quests/objectives';
import { learnRiding, RIDING_LEVEL } from '../riding/lesson';
import { ownsMount } from '../riding/mounts';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { itemWithCount, livingPlayer, lootLine, refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import {
  addItem,
  countItem,
  hasRoomFor,
  holdsItemAt,
  keepLastTest,
  plainFirst,
  removeItem,
  takeFromChosenStack,
  takeFromStacks,
  wholeCount,
} from './bags';
import { itemMessages } from './messages';

function isMerchant(entity: Entity | undefined): entity is Entity {
  return entity?.kind === 'npc' && entity.vendorItems.length > 0;
}

function npcNearby(ctx: WorldContext, unit: Entity, wanted: (npc: Entity) => boolean): boolean {
  for (const other of ctx.entities.values()) {
    if (other.kind === 'npc' && distXZ(other.pos, unit.pos) <= MERCHANT_REACH && wanted(other)) return true;
  }
  return false;
}

function mountRefusal(player: PlayerRecord, unit: Entity, item: ItemDef): string | null {
  if (item.kind !== 'mount') return null;
  if (!player.ridingTrained) return itemMessages.mountNeedsRiding;
  if (unit.level < RIDING_LEVEL) return itemMessages.mountNeedsLevel;
  return ownsMount(player, item.mount ?? '') ? itemMessages.mountOwned : null;
}

export function buyFromVendor(
  ctx: WorldContext,
  pid: Id,
  npcId: Id,
  itemId: string,
  { count = 1, bulk = false }: { count?: number; bulk?: boolean } = {},
): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  const { meta: player, e: unit } = who;
  const merchant = ctx.entities.get(npcId);
  if (!isMerchant(merchant)) return refuse(ctx, pid, itemMessages.merchantUnavailable);
  if (!merchant.vendorItems.includes(itemId)) return refuse(ctx, pid, itemMessages.notSoldHere);
  const item = itemDefs[itemId];
  const free = ctx.devCommands && !!merchant.devVendor;
  const price = item && !free ? vendorPrice(item) : { copper: 0, honor: 0 };
  if (!item || (!free && !price.copper && !price.honor)) return refuse(ctx, pid, itemMessages.notForSale);
  if (unit.dead) return refuse(ctx, pid, itemMessages.dead);
  if (distXZ(unit.pos, merchant.pos) > MERCHANT_REACH) return refuse(ctx, pid, itemMessages.tooFar);
  if (!bulk && !(Number.isInteger(count) && count >= 1 && count <= MAX_PURCHASE_COUNT))
    return refuse(ctx, pid, itemMessages.notForSale);
  if (item.teachesRiding) return learnRiding(ctx, pid, merchant.id);
  const noMount = mountRefusal(player, unit, item);
  if (noMount) return refuse(ctx, pid, noMount);

  let units = isBoughtSingly(item) ? 1 : count;
  if (bulk) units = isSoldInBulk(item) ? bulkCount(price.copper, player.copper) : 1;
  if (player.copper < price.copper * units) return refuse(ctx, pid, itemMessages.notEnoughMoney);
  if (player.honor < price.honor * units) return refuse(ctx, pid, itemMessages.notEnoughHonor);
  if (!hasRoomFor(player, { itemId, count: units })) return refuse(ctx, pid, itemMessages.bagsFull);

  player.copper -= price.copper * units;
  player.honor -= price.honor * units;
  addItem(ctx, pid, itemId, units);
  ctx.emit({ type: 'vendor', action: 'buy', itemId, pid });
  return true;
}

export function addToBuyback(player: PlayerRecord, copy: ItemCopy, count = 1): void {
  const list = player.vendorBuyback;
  const index = list.findIndex((entry) => sameCopy(entry, copy));
  const entry =
    index >= 0
      ? list.splice(index, 1)[0]
      : newStack(copy.itemId, 0, copy.instance && cloneItemInstance(copy.instance), copy.craftedRecipeId);
  entry.count += count;
  list.unshift(entry);
  list.splice(BUYBACK_LIMIT);
}

function takeForSale(player: PlayerRecord, itemId: string, count: number): ItemCopy[] {
  const walks = plainFirst((instance) => isBound(instance) || isLocked(instance), keepLastTest(player.name));
  return takeFromStacks(player.inventory, itemId, count, walks);
}

/** Pays for exactly the copies that left the bags; answers the sum. */
function payFor(ctx: WorldContext, player: PlayerRecord, copies: readonly ItemCopy[]): number {
  let copper = 0;
  for (const copy of copies) {
    addToBuyback(player, copy);
    copper += itemDefs[copy.itemId].sellValue;
  }
  player.copper += copper;
  onInventoryChangedForQuests(ctx, player);
  return copper;
}

export function sellToVendor(ctx: WorldContext, pid: Id, itemId: string, count = 1, slotIndex?: number): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  const { meta: player, e: unit } = who;
  const item = itemDefs[itemId];
  const held = countInStacks(player.inventory, itemId);
  if (!item || held === 0) return refuse(ctx, pid, itemMessages.notHeld);
  if (unit.dead) return refuse(ctx, pid, itemMessages.dead);
  const asked = Math.min(wholeCount(count), held);
  if (asked <= 0) return false;
  if (!npcNearby(ctx, unit, isMerchant)) return refuse(ctx, pid, itemMessages.noMerchant);
  if (item.noVendorSell || item.soulbound) return refuse(ctx, pid, itemMessages.notForSale);
  if (item.kind === 'quest') return refuse(ctx, pid, itemMessages.questItemUnsellable);
  if (!holdsItemAt(player, itemId, slotIndex)) return refuse(ctx, pid, itemMessages.notHeld);
  const chosen = player.inventory[slotIndex ?? -1];
  const offered =
    chosen && chosen.count >= asked ? [chosen] : player.inventory.filter((entry) => entry.itemId === itemId);
  if (!offered.some(isSellableCopy)) {
    return refuse(
      ctx,
      pid,
      offered.some(({ instance }) => isBound(instance)) ? itemMessages.boundUnsellable : itemMessages.lockedUnsellable,
    );
  }

  const copies = takeFromChosenStack(player, itemId, asked, slotIndex) ?? takeForSale(player, itemId, asked);
  const money = moneyText(payFor(ctx, player, copies));
  ctx.emit({ type: 'vendor', action: 'sell', itemId, pid });
  lootLine(ctx, pid, itemMessages.sold, { item: itemWithCount(itemId, copies.length), money });
  const kept = asked - copies.length;
  if (kept > 0)
    lootLine(ctx, pid, kept === 1 ? itemMessages.keptBoundOne : itemMessages.keptBoundMany, { count: kept });
  return true;
}

export function sellAllJunk(ctx: WorldContext, pid: Id): boolean {
  const who = livingPlayer(ctx, pid);
  if (!who) return false;
  const player = who.meta;
  if (!npcNearby(ctx, who.e, isMerchant)) return refuse(ctx, pid, itemMessages.noMerchant);
  const junk = player.inventory.filter(isJunkStack).map(({ itemId, count }) => ({ itemId, count }));
  const copies = junk.flatMap(({ itemId, count }) => takeForSale(player, itemId, count));
  if (copies.length === 0) return false;

  const money = moneyText(payFor(ctx, player, copies));
  ctx.emit({ type: 'vendor', action: 'sell', pid });
  lootLine(ctx, pid, copies.length === 1 ? itemMessages.soldJunkOne : itemMessages.soldJunkMany, {
    count: copies.length,
    money,
  });
  return true;
}

/** The index is only a hint: the list may have moved since the window drew it. */
export function buyBackItem(
  ctx: WorldContext,
  pid: Id,
  itemId: string,
  index?: number,
  instance?: ItemInstance,
  craftedRecipeId?: string,
): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  const player = who.meta;
  const list = player.vendorBuyback;
  const anyCopy = !instance && craftedRecipeId === undefined;
  const entry =
    [list[index ?? -1], ...list].find((each) => each && sameCopy(each, { itemId, instance, craftedRecipeId })) ??
    list.find((each) => anyCopy && each.itemId === itemId);
  const item = itemDefs[itemId];
  if (!item || !entry || entry.count <= 0) return refuse(ctx, pid, itemMessages.noBuyback);
  if (who.e.dead) return refuse(ctx, pid, itemMessages.dead);
  if (!npcNearby(ctx, who.e, isMerchant)) return refuse(ctx, pid, itemMessages.noMerchant);
  if (player.copper < item.sellValue) return refuse(ctx, pid, itemMessages.notEnoughMoney);
  if (!hasRoomFor(player, { ...entry, count: 1 })) return refuse(ctx, pid, itemMessages.bagsFull);

  player.copper -= item.sellValue;
  if (--entry.count === 0) list.splice(list.indexOf(entry), 1);
  addItemStacks(player.inventory, itemId, 1, entry.instance, entry.craftedRecipeId);
  noteItemDiscovered(ctx, pid, itemId);
  onInventoryChangedForQuests(ctx, player);
  ctx.emit({ type: 'vendor', action: 'buyback', itemId, pid });
  lootLine(ctx, pid, itemMessages.boughtBack, { item: item.name, money: moneyText(item.sellValue) });
  return true;
}

export function buyHeroicItem(ctx: WorldContext, pid: Id, itemId: string, wares = heroicMarkWares): boolean {
  const who = ctx.resolve(pid);
  if (!who) return false;
  const marks = wares.find((ware) => ware.itemId === itemId)?.marks;
  if (marks === undefined) return refuse(ctx, pid, itemMessages.notSoldHere);
  const item = itemDefs[itemId];
  if (!item) return refuse(ctx, pid, itemMessages.notForSale);
  if (who.e.dead) return refuse(ctx, pid, itemMessages.dead);
  if (!npcNearby(ctx, who.e, (npc) => !!ctx.worldContent.npcs?.[npc.templateId]?.heroicVendor))
    return refuse(ctx, pid, itemMessages.tooFar);
  const noMount = mountRefusal(who.meta, who.e, item);
  if (noMount) return refuse(ctx, pid, noMount);
  if (countItem(ctx, pid, heroicMarkItemId) < marks)
    return refuse(ctx, pid, itemMessages.notEnoughMarks, { marks, item: item.name });
  if (!hasRoomFor(who.meta, { itemId, count: 1 })) return refuse(ctx, pid, itemMessages.bagsFull);

  removeItem(ctx, pid, heroicMarkItemId, marks);
  addItem(ctx, pid, itemId);
  ctx.emit({ type: 'vendor', action: 'buy', itemId, pid });
  return true;
}
