import { type InventoryEntry, type ItemDef, isBound, isLocked } from './item';
import { itemDefs } from './itemDefs';
import { isVendorTrash, stackSizeOf } from './stacks';

export const MERCHANT_REACH = 7; // yards
export const BUYBACK_LIMIT = 12; // entries
export const MAX_PURCHASE_COUNT = 20;
const BULK_COUNT = 5;

const positive = (value: number | undefined) =>
  value !== undefined && Number.isFinite(value) && value > 0 ? value : 0;

/** For one unit; both are 0 for what no vendor sells. */
export function vendorPrice(item: ItemDef): { copper: number; honor: number } {
  return { copper: positive(item.buyValue), honor: Math.floor(positive(item.priceHonor)) };
}

/** Tools, gear, bags and mounts. */
export function isBoughtSingly(item: ItemDef): boolean {
  return stackSizeOf(item) === 1;
}

export function isSoldInBulk(item: ItemDef): boolean {
  const { copper, honor } = vendorPrice(item);
  return copper > 0 && honor === 0 && !isBoughtSingly(item) && !item.soulbound;
}

/** A bundle, or as much of it as the purse allows. Never 0, so that an empty purse gets its refusal. */
export function bulkCount(unitPrice: number, purse: number): number {
  return unitPrice > 0 ? Math.max(1, Math.min(BULK_COUNT, Math.floor(purse / unitPrice))) : BULK_COUNT;
}

export function isSellableCopy({ instance }: InventoryEntry): boolean {
  return !isBound(instance) && !isLocked(instance);
}

export function isJunkStack(entry: InventoryEntry): boolean {
  return isVendorTrash(itemDefs[entry.itemId]) && isSellableCopy(entry);
}

export function junkValue(inventory: readonly InventoryEntry[]): { count: number; copper: number } {
  const total = { count: 0, copper: 0 };
  for (const { itemId, count } of inventory.filter(isJunkStack)) {
    total.count += count;
    total.copper += count * itemDefs[itemId].sellValue;
  }
  return total;
}
