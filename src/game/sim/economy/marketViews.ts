// The market's book as it is read: by item, by seller, and by what is sought. A view is made when it is first asked for after
// goods have come in; what leaves is only taken out of it, since far more is bought than put up.
import { type MarketQuery, marketTest } from '../../content/economy/marketFacets';
import { itemDefs, itemNameOf } from '../../content/items/itemDefs';
import type { MarketListing } from './market';

const byPrice = (a: MarketListing, b: MarketListing): number => a.price - b.price;

function grouped(listings: readonly MarketListing[], keyOf: (listing: MarketListing) => string) {
  const groups = new Map<string, MarketListing[]>();
  for (const listing of listings) {
    const key = keyOf(listing);
    const alike = groups.get(key);
    if (alike) alike.push(listing);
    else groups.set(key, [listing]);
  }
  return groups;
}

/** Lower case and without marks: compared by code unit, which is some fifty times as fast as by the rules of a language. */
function nameKeyOf(itemId: string): string {
  return itemNameOf(itemId).normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
}

/** In the order of the items' names, and each item's by price. */
function inNameOrder(listings: readonly MarketListing[]): Map<string, MarketListing[]> {
  const names = Array.from(
    grouped(listings, ({ itemId }) => itemId),
    ([itemId, alike]) => ({ name: nameKeyOf(itemId), itemId, alike }),
  );
  names.sort((a, b) => (a.name < b.name ? -1 : a.name > b.name ? 1 : 0));
  return new Map(names.map(({ itemId, alike }) => [itemId, alike.sort(byPrice)]));
}

function takeOut(view: MarketListing[] | undefined, listing: MarketListing): void {
  const at = view?.indexOf(listing) ?? -1;
  if (at >= 0) view?.splice(at, 1);
}

interface Find {
  listings: MarketListing[];
  /** How many of those that have left have been taken out. */
  takenOut: number;
}

const MOST_FINDS = 50;

export class MarketViews {
  private byItem: Map<string, MarketListing[]> | null = null;
  private bySeller: Map<string, MarketListing[]> | null = null;
  /** By what is sought: people leaf through its pages, and many ask alike. They catch up when they are asked for. */
  private readonly finds = new Map<string, Find>();
  /** Since goods last came in. */
  private left: MarketListing[] = [];

  /** In the order that the query asks for. */
  found(listings: readonly MarketListing[], query: MarketQuery): readonly MarketListing[] {
    const { left, finds } = this;
    const sought = JSON.stringify({ ...query, page: 0 });
    let find = finds.get(sought);
    if (!find) {
      if (finds.size >= MOST_FINDS) finds.clear();
      find = { listings: this.search(listings, query), takenOut: left.length };
      finds.set(sought, find);
    }
    while (find.takenOut < left.length) takeOut(find.listings, left[find.takenOut++]);
    return find.listings;
  }

  /** There are far fewer items than listings, so the items are asked. */
  private search(listings: readonly MarketListing[], query: MarketQuery): MarketListing[] {
    this.byItem ??= inNameOrder(listings);
    const passes = marketTest(query);
    const sought = [...this.byItem].filter(([itemId]) => passes(itemDefs[itemId]));
    const found = sought.flatMap(([, alike]) => alike);
    return query.sort === 'price' ? found.sort(byPrice) : found;
  }

  of(listings: readonly MarketListing[], sellerKey: string): readonly MarketListing[] {
    this.bySeller ??= grouped(listings, (listing) => listing.sellerKey);
    return this.bySeller.get(sellerKey) ?? [];
  }

  /** Something has been put up, or has changed hands. */
  forget(): void {
    this.byItem = null;
    this.bySeller = null;
    this.left = [];
    this.finds.clear();
  }

  drop(listing: MarketListing): void {
    takeOut(this.byItem?.get(listing.itemId), listing);
    takeOut(this.bySeller?.get(listing.sellerKey), listing);
    this.left.push(listing);
  }
}
