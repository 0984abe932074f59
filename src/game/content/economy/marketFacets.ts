// How the World Market sorts its goods into drawers: what a search may ask for, and which items it then finds.
import {
  ITEM_QUALITIES,
  type ItemDef,
  type ItemSlot,
  type PrimaryStat,
  primaryStatKeys,
  qualityOf,
} from '../items/item';
import { itemDefs } from '../items/itemDefs';
import { weaponKindOf } from '../items/weaponSkins';
import { own } from '../shared/records';

export interface MarketQuery {
  search: string;
  /** Items that bear the sought words in the player's own language, which the market doesn't know. */
  named?: readonly string[];
  itemType: string;
  subtype: string;
  armorClass: string;
  primaryStat: string;
  rarity: string;
  sort: string;
  page: number;
  collapseLowest: boolean;
}

export const ANY = 'all';
const MAX_SEARCH = 40; // characters
/** The longest list that a command may carry. */
export const MAX_NAMED = 256; // items

/** Cosmetics are things that give a look and nothing else. */
function isCosmetic({ use }: ItemDef): boolean {
  return use?.type === 'skinSelect' || use?.type === 'mechChroma';
}

const typeTests = {
  weapon: ({ kind, slot }) => kind === 'weapon' && slot === 'mainhand',
  armor: ({ kind, slot }) => (kind === 'armor' || kind === 'held_offhand') && slot !== undefined,
  consumable: ({ kind }) => kind === 'food' || kind === 'drink' || kind === 'potion' || kind === 'elixir',
  bag: ({ kind }) => kind === 'bag',
  material: (item) => !isCosmetic(item) && (item.kind === 'junk' || item.kind === 'tool'),
  cosmetic: isCosmetic,
  other: ({ kind }) => kind === 'quest' || kind === 'mount',
} satisfies Record<string, (item: ItemDef) => boolean>;
export type MarketItemType = keyof typeof typeTests;

const ARMOR_SLOTS: readonly ItemSlot[] = [
  'helmet',
  'neck',
  'shoulder',
  'chest',
  'gloves',
  'waist',
  'legs',
  'feet',
  'ring',
  'offhand',
];
const WEAPON_FAMILIES = ['sword', 'dagger', 'staff', 'mace', 'axe'];
const OTHER_FAMILY = 'other';
const bagCapacities = new Set(Object.values(itemDefs).flatMap(({ bagSlots }) => bagSlots ?? []));

/** Every value that a facet may have, the one for "whatever" first. */
export const marketFacets = {
  itemTypes: [ANY, ...(Object.keys(typeTests) as MarketItemType[])],
  armorSlots: [ANY, ...ARMOR_SLOTS],
  weaponFamilies: [ANY, ...WEAPON_FAMILIES, OTHER_FAMILY],
  bagCapacities: [ANY, ...[...bagCapacities].sort((a, b) => a - b).map(String)],
  armorClasses: [ANY, 'cloth', 'leather', 'mail'],
  primaryStats: [ANY, ...primaryStatKeys],
  rarities: [ANY, ...ITEM_QUALITIES],
  sorts: ['name', 'price'],
} as const satisfies Record<string, readonly string[]>;

const subtypes = [...marketFacets.armorSlots, ...marketFacets.weaponFamilies, ...marketFacets.bagCapacities];

/** Makes a query of whatever a client has sent. */
export function marketQueryFromInput(input: { readonly [Field in keyof MarketQuery]?: unknown }): MarketQuery {
  const known = (value: unknown, values: readonly string[], otherwise = ANY) =>
    typeof value === 'string' && values.includes(value) ? value : otherwise;
  const { search, page } = input;
  const named = Array.isArray(input.named)
    ? input.named.slice(0, MAX_NAMED).filter((id) => typeof id === 'string' && own(itemDefs, id))
    : [];
  return {
    ...(named.length > 0 && { named }),
    search: typeof search === 'string' ? search.slice(0, MAX_SEARCH) : '',
    itemType: known(input.itemType, marketFacets.itemTypes),
    subtype: known(input.subtype, subtypes),
    armorClass: known(input.armorClass, marketFacets.armorClasses),
    primaryStat: known(input.primaryStat, marketFacets.primaryStats),
    rarity: known(input.rarity, marketFacets.rarities),
    sort: known(input.sort, marketFacets.sorts, 'name'),
    page: typeof page === 'number' && Number.isFinite(page) ? Math.max(0, Math.floor(page)) : 0,
    collapseLowest: input.collapseLowest === true,
  };
}

function isOfSubtype(item: ItemDef, subtype: string): boolean {
  if (item.kind === 'bag') return String(item.bagSlots) === subtype;
  if (item.kind !== 'weapon') return item.slot === subtype;
  const family = weaponKindOf(item.id) ?? OTHER_FAMILY;
  return subtype === (WEAPON_FAMILIES.includes(family) ? family : OTHER_FAMILY);
}

/** A test for the whole book, so that the query is read once and not for every row. */
export function marketTest(query: MarketQuery): (item: ItemDef | undefined) => boolean {
  const sought = query.search.trim().toLowerCase();
  const { itemType, subtype, armorClass, primaryStat, rarity } = query;
  const isOfType = itemType === ANY ? null : typeTests[itemType as MarketItemType];
  const tests: ((item: ItemDef) => boolean)[] = [];
  if (isOfType) tests.push(isOfType);
  if (subtype !== ANY) tests.push((item) => isOfSubtype(item, subtype));
  if (armorClass !== ANY) tests.push((item) => item.armorType === armorClass);
  if (primaryStat !== ANY) tests.push(({ stats }) => (stats?.[primaryStat as PrimaryStat] ?? 0) > 0);
  if (rarity !== ANY) tests.push((item) => qualityOf(item) === rarity);
  const named = new Set(query.named);
  if (sought) tests.push(({ id, name }) => named.has(id) || name.toLowerCase().includes(sought));
  // Goods that this version doesn't know match nothing that is asked of them.
  return (item) => (item ? tests.every((passes) => passes(item)) : tests.length === 0);
}
