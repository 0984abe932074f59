// The market's book as it is read: in either order, and by seller. A view is made when it is first asked for after goods
// have come in; what leaves is only taken out of it, since far more is bought than put up.
import { itemNameOf } from '../../content/items/itemDefs';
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

/** There are far fewer names than listings, so only the names are sorted by name. */
function inNameOrder(listings: readonly MarketListing[]): MarketListing[] {
  const names = Array.from(
    grouped(listings, ({ itemId }) => itemId),
    ([itemId, alike]) => ({ name: nameKeyOf(itemId), alike }),
  );
  names.sort((a, b) => (a.name < b.name ? -1 : a.name > b.name ? 1 : 0));
  return names.flatMap(({ alike }) => alike.sort(byPrice));
}

export class MarketViews {
  private byName: MarketListing[] | null = null;
  private byPrice: MarketListing[] | null = null;
  private bySeller: Map<string, MarketListing[]> | null = null;

  sorted(listings: readonly MarketListing[], sort: string): readonly MarketListing[] {
    this.byName ??= inNameOrder(listings);
    if (sort !== 'price') return this.byName;
    this.byPrice ??= [...this.byName].sort(byPrice);
    return this.byPrice;
  }

  of(listings: readonly MarketListing[], sellerKey: string): readonly MarketListing[] {
    this.bySeller ??= grouped(listings, (listing) => listing.sellerKey);
    return this.bySeller.get(sellerKey) ?? [];
  }

  /** Something has been put up, or has changed hands. */
  forget(): void {
    this.byName = null;
    this.byPrice = null;
    this.bySeller = null;
  }

  drop(listing: MarketListing): void {
    for (const view of [this.byName, this.byPrice, this.bySeller?.get(listing.sellerKey)]) {
      const at = view?.indexOf(listing) ?? -1;
      if (at >= 0) view?.splice(at, 1);
    }
  }
}
