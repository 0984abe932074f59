// The honor quartermaster's goods, as the sections in which they are shown.
import type { ItemDef } from '../../../game/content/items/item';
import type { ItemSetDef } from '../../../game/content/items/sets';
import { own } from '../../../game/content/shared/records';

export interface WarfareContext {
  honor: number;
  ownedItemIds: ReadonlySet<string>;
  equippedItemIds: ReadonlySet<string>;
}

export interface WarfareOffer {
  itemId: string;
  item: ItemDef;
  honor: number;
  affordable: boolean;
  /** Bought already; he may buy another. */
  owned: boolean;
}

export interface WarfareSection {
  kind: 'set' | 'jewelry' | 'weapons';
  key: string;
  offers: WarfareOffer[];
  /** Of a set. */
  ownedPieces?: number;
  equippedPieces?: number;
  totalPieces?: number;
  tiers?: { pieces: number; met: boolean }[];
  nextTier?: { pieces: number; remaining: number };
}

function setSection(
  key: string,
  offers: WarfareOffer[],
  set: ItemSetDef | undefined,
  worn: ReadonlySet<string>,
): WarfareSection {
  const equippedPieces = offers.filter(({ itemId }) => worn.has(itemId)).length;
  const ownedPieces = offers.filter(({ owned }) => owned).length;
  const tiers = (set?.bonuses ?? [])
    .filter(({ pieces }) => pieces <= offers.length)
    .map(({ pieces }) => ({ pieces, met: equippedPieces >= pieces }));
  // What there is still to buy: a piece in the bags only wants putting on.
  const next = tiers.find(({ pieces }) => pieces > ownedPieces);
  return {
    kind: 'set',
    key,
    offers,
    ownedPieces,
    equippedPieces,
    totalPieces: offers.length,
    tiers,
    nextTier: next && { pieces: next.pieces, remaining: next.pieces - ownedPieces },
  };
}

export function groupWarfareVendor(
  itemIds: readonly string[],
  itemTable: Readonly<Record<string, ItemDef>>,
  setTable: Readonly<Record<string, ItemSetDef>>,
  { honor, ownedItemIds, equippedItemIds }: WarfareContext,
): { sections: WarfareSection[]; balance: number } {
  const balance = Math.max(0, Math.floor(honor));
  const offers = itemIds.flatMap((itemId): WarfareOffer[] => {
    const item = own(itemTable, itemId);
    const price = Math.floor(item?.priceHonor ?? 0);
    if (!item || price <= 0) return [];
    return [{ itemId, item, honor: price, affordable: balance >= price, owned: ownedItemIds.has(itemId) }];
  });
  const others = offers.filter(({ item }) => !item.set);
  const bySet = new Map<string, WarfareOffer[]>();
  for (const offer of offers) {
    const { set } = offer.item;
    if (set) bySet.set(set, [...(bySet.get(set) ?? []), offer]);
  }
  const sections: WarfareSection[] = [
    ...[...bySet].map(([key, pieces]) => setSection(key, pieces, own(setTable, key), equippedItemIds)),
    { kind: 'jewelry', key: 'jewelry', offers: others.filter(({ item }) => item.kind !== 'weapon') },
    { kind: 'weapons', key: 'weapons', offers: others.filter(({ item }) => item.kind === 'weapon') },
  ];
  return { balance, sections: sections.filter((section) => section.offers.length > 0) };
}
