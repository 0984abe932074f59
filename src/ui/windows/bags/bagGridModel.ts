import {
  type InventoryEntry,
  type ItemDef,
  type ItemKind,
  qualityOf,
  qualityRank,
} from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { compareBagItems } from '../../../game/content/items/stacks';
import { isGatheringMaterial } from '../../../game/content/professions/tradeGoods';
import { plainText } from '../../../game/language/plainText';
import { itemDisplayName } from '../../tooltips/itemParts';

const ofKind =
  (...kinds: ItemKind[]) =>
  (item: ItemDef) =>
    kinds.includes(item.kind);
const CHIP_TESTS = {
  all: () => true,
  weapon: ofKind('weapon'),
  armor: ofKind('armor', 'held_offhand'),
  consumable: ofKind('food', 'drink', 'potion', 'elixir'),
  material: isGatheringMaterial,
  tool: ofKind('tool'),
  quest: ofKind('quest'),
  mount: ofKind('mount'),
};
export type BagChip = keyof typeof CHIP_TESTS;
export const BAG_CHIPS = Object.keys(CHIP_TESTS) as BagChip[];
export const BAG_SORTS = ['bag', 'quality', 'name'] as const;

export interface BagFilter {
  chip: BagChip;
  search: string;
  sort: (typeof BAG_SORTS)[number];
}
export type BagGridRow = { section: 'quest' | 'other' } | { stack: InventoryEntry };
export interface BagGridModel {
  state: 'items' | 'empty' | 'noMatch';
  /** The rows are the bags as they lie, so a stack may be dragged to another cell. */
  positional: boolean;
  rows: BagGridRow[];
  emptyCells: number;
  overflow: number;
}

/** From a stored record or a control; whatever is no valid choice becomes the default. */
export function bagFilterFrom({ chip, search, sort }: Record<string, unknown> = {}): BagFilter {
  return {
    chip: BAG_CHIPS.find((each) => each === chip) ?? 'all',
    search: typeof search === 'string' ? search : '',
    sort: BAG_SORTS.find((each) => each === sort) ?? 'bag',
  };
}

/** Hides nothing. */
export function isNeutral({ chip, search }: BagFilter): boolean {
  return chip === 'all' && !search.trim();
}

export function bagFilterMatches(item: ItemDef, chip: BagChip): boolean {
  return CHIP_TESTS[chip](item);
}

function itemQualityRank({ itemId }: InventoryEntry): number {
  const item = itemDefs[itemId];
  return item ? qualityRank(qualityOf(item)) : -1;
}

export function filterAndSortBag(
  entries: readonly InventoryEntry[],
  { chip, search, sort }: BagFilter,
): InventoryEntry[] {
  const text = plainText(search.trim());
  const passing = entries.filter(({ itemId }) => {
    const item = itemDefs[itemId];
    return item
      ? bagFilterMatches(item, chip) && plainText(itemDisplayName(itemId)).includes(text)
      : chip === 'all' && !text;
  });
  if (sort === 'quality')
    return passing.sort((a, b) => itemQualityRank(b) - itemQualityRank(a) || compareBagItems(a, b));
  if (sort === 'name')
    return passing.sort(
      (a, b) => itemDisplayName(a.itemId).localeCompare(itemDisplayName(b.itemId)) || compareBagItems(a, b),
    );
  return passing;
}

/** Quest items stand apart and first, unless they are all there is. */
export function bagGridSections(entries: readonly InventoryEntry[]): BagGridRow[] {
  const rows = entries.map((stack) => ({ stack }));
  const quest = rows.filter(({ stack }) => itemDefs[stack.itemId]?.kind === 'quest');
  if (quest.length === 0 || quest.length === rows.length) return rows;
  return [{ section: 'quest' }, ...quest, { section: 'other' }, ...rows.filter((row) => !quest.includes(row))];
}

export function bagGridModel(inventory: readonly InventoryEntry[], filter: BagFilter, capacity: number): BagGridModel {
  const overflow = Math.max(0, inventory.length - capacity);
  const positional = isNeutral(filter) && filter.sort === 'bag';
  const emptyCells = positional ? Math.max(0, capacity - inventory.length) : 0;
  const rows = positional
    ? inventory.map((stack) => ({ stack }))
    : bagGridSections(filterAndSortBag(inventory, filter));
  const nothing = inventory.length === 0 ? 'empty' : 'noMatch';
  return { state: rows.length + emptyCells > 0 ? 'items' : nothing, positional, rows, emptyCells, overflow };
}
