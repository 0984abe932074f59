import { heroicMarkItemId } from '../../../game/content/instances/dungeonDefs';
import type { InventoryEntry, ItemDef } from '../../../game/content/items/item';
import { countInStacks } from '../../../game/content/items/stacks';

export interface HeroicShopRow {
  itemId: string;
  item: ItemDef;
  marks: number;
  affordable: boolean;
}
export interface HeroicShopModel {
  /** Marks held. */
  balance: number;
  rows: HeroicShopRow[];
}

export const marksIn = (inventory: readonly InventoryEntry[]): number => countInStacks(inventory, heroicMarkItemId);

export function heroicShopModel(
  offers: readonly { itemId: string; marks: number }[],
  itemTable: Readonly<Record<string, ItemDef>>,
  marksHeld: number,
): HeroicShopModel {
  const rows = offers.flatMap(({ itemId, marks }): HeroicShopRow[] => {
    const item = itemTable[itemId];
    return item ? [{ itemId, item, marks, affordable: marks <= marksHeld }] : [];
  });
  return { balance: marksHeld, rows };
}
