import type { InventoryEntry, ItemDef } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { stacksFit } from '../../../game/content/items/stacks';
import {
  bulkCount,
  isBoughtSingly,
  isSellableCopy,
  isSoldInBulk,
  junkValue,
  MAX_PURCHASE_COUNT,
  vendorPrice,
} from '../../../game/content/items/trade';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { toolRequirement } from '../../tooltips/gatherNode';
import { resolveItemAction } from '../bags/resolveItemAction';

export const PURCHASE_MULTIPLES = [1, 5, 10, 20, 'custom'] as const;
export type PurchaseMultiple = (typeof PURCHASE_MULTIPLES)[number];
export type Customer = Pick<GameWorld, 'inventory' | 'vendorBuyback' | 'copper' | 'honor' | 'gatheringProficiency'>;

export interface VendorGoodsRow {
  item: ItemDef;
  /** What one click buys; `custom` asks. */
  count: number | 'custom';
  price: { copper: number; honor: number }; // for that click; for one unit where it asks
  affordable: boolean;
  bulkQuantity?: number;
  /** A skill that the tool asks for and the player lacks. He may buy it all the same. */
  unmet?: { professionId: string; skill: number };
  requiredLevel?: number;
}
/** A stack of the bags or of the buyback list, with its place there. */
export interface VendorStackRow extends InventoryEntry {
  index: number;
  price: number; // copper: for the whole stack when selling, for one copy when buying back
}
export interface VendorWindowModel {
  goods: VendorGoodsRow[];
  sellable: VendorStackRow[];
  buyback: (VendorStackRow & { affordable: boolean })[];
  junk: { count: number; copper: number };
  multiple: PurchaseMultiple;
  /** Null where nothing costs honor. */
  honorBalance: number | null;
}

/** What another game asks for an item, and from whom. */
export interface PriceList {
  unitPrice(itemId: string): number | undefined;
  requiredLevel(itemId: string): number | undefined;
}

function goodsRow(
  item: ItemDef,
  customer: Customer,
  multiple: PurchaseMultiple,
  prices: PriceList | undefined,
): VendorGoodsRow {
  const usual = vendorPrice(item);
  const unit = { ...usual, copper: prices?.unitPrice(item.id) ?? usual.copper };
  const requiredLevel = prices?.requiredLevel(item.id);
  const count = isBoughtSingly(item) ? 1 : multiple;
  const units = count === 'custom' ? 1 : count;
  const price = { copper: unit.copper * units, honor: unit.honor * units };
  const requirement = toolRequirement(item);
  const lacksSkill =
    requirement && (customer.gatheringProficiency.get(requirement.professionId) ?? 0) < requirement.skill;
  return {
    item,
    count,
    price,
    affordable: customer.copper >= price.copper && customer.honor >= price.honor,
    ...(isSoldInBulk(item) && { bulkQuantity: bulkCount(unit.copper, customer.copper) }),
    ...(lacksSkill && { unmet: requirement }),
    ...(requiredLevel !== undefined && { requiredLevel: Math.max(1, Math.floor(requiredLevel)) }),
  };
}

export function vendorWindowModel(
  itemIds: readonly string[],
  customer: Customer,
  multiple: PurchaseMultiple = 1,
  prices?: PriceList,
): VendorWindowModel {
  const goods = itemIds
    .flatMap((itemId) => itemDefs[itemId] ?? [])
    .map((item) => goodsRow(item, customer, multiple, prices))
    .filter(({ price }) => price.copper > 0 || price.honor > 0);
  const sellable = customer.inventory.flatMap((entry, index) => {
    const item = itemDefs[entry.itemId];
    const wanted =
      item?.sellValue && isSellableCopy(entry) && resolveItemAction(item, { vendorOpen: true }).code === 'vendorSell';
    return wanted ? [{ ...entry, index, price: item.sellValue * entry.count }] : [];
  });
  const buyback = customer.vendorBuyback.flatMap((entry, index) => {
    const price = itemDefs[entry.itemId]?.sellValue;
    return price !== undefined && entry.count > 0
      ? [{ ...entry, index, price, affordable: customer.copper >= price }]
      : [];
  });
  const honorBalance = goods.some(({ price }) => price.honor > 0) ? Math.max(0, Math.floor(customer.honor)) : null;
  return { goods, sellable, buyback, junk: junkValue(customer.inventory), multiple, honorBalance };
}

/** The most that one purchase may bring and the bags can hold. */
export function buyCustomMax(inventory: readonly InventoryEntry[], capacity: number, itemId: string): number {
  let count = MAX_PURCHASE_COUNT;
  while (count > 0 && !stacksFit(inventory, capacity, [{ itemId, count }])) count--;
  return count;
}
