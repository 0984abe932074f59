// The letters and the market of a running world, and what of them the next save must write.

import type { GoodsBook } from '../../../src/game/sim/economy/keeper';
import { loadMail, savedLetter } from '../../../src/game/sim/economy/mailBook';
import { loadMarket, savedCollection, savedListing } from '../../../src/game/sim/economy/marketBook';
import type { WorldContext } from '../../../src/game/sim/world/worldContext';
import type { Goods, GoodsClock, GoodsRow } from '../store/goods';

type Stored = Record<string, unknown>;
type Changes = Map<number | string, boolean>;

export class CounterBooks {
  /** By their keys, whether they are gone. */
  private readonly changed: Record<GoodsBook, Changes> = {
    letters: new Map(),
    listings: new Map(),
    collections: new Map(),
  };
  /** How long the realm had been running when this world began. */
  private startedAt = 0;

  constructor(private readonly ctx: WorldContext) {}

  /** Reads all that is stored into the world. `log` hears of whatever had to be mended. */
  open(store: Pick<Goods, 'all' | 'clockOf'>, realm: string, log: (line: string) => void): void {
    const { ctx } = this;
    const { runningSeconds, nextMailId, nextListingId } = store.clockOf(realm);
    this.startedAt = runningSeconds;
    const entries = (book: GoodsBook) => store.all(realm, book).filter((entry): entry is Stored => entry !== null);
    const mail = entries('letters').map((letter) => ({
      ...letter,
      deliverIn: Number(letter.deliverIn) - runningSeconds,
      secondsLeft: this.secondsLeft(letter),
    }));
    const listings = entries('listings').map((listing) => ({ ...listing, secondsLeft: this.secondsLeft(listing) }));
    const market = { listings, collections: entries('collections'), nextListingId };
    for (const line of [...loadMail(ctx, { mail, nextMailId }), ...loadMarket(ctx, market)]) log(line);
  }

  note(book: GoodsBook, id: number | string, gone = false): void {
    this.changed[book].set(id, gone);
  }

  get clock(): GoodsClock {
    const { time, postOffice, market } = this.ctx;
    const { nextMailId } = postOffice;
    return { runningSeconds: this.startedAt + time, nextMailId, nextListingId: market.nextListingId };
  }

  /** What has to be saved since the last time. */
  takeRows(): GoodsRow[] {
    const { postOffice, market } = this.ctx;
    // Seen from the realm's first second, what is left of a time is the time itself.
    const first = -this.startedAt;
    const { letters, listings, collections } = this.changed;
    const rows: GoodsRow[] = [
      ...rowsOf('letters', letters, postOffice.mail, (letter) => savedLetter(letter, first)),
      ...rowsOf('listings', listings, market.marketListings, (listing) => savedListing(listing, first)),
    ];
    for (const id of collections.keys()) {
      const collection = market.marketCollections.get(String(id));
      rows.push({ book: 'collections', id, entry: collection ? savedCollection(String(id), collection) : null });
    }
    for (const ids of [letters, listings, collections]) ids.clear();
    return rows;
  }

  /** -1 is never, and stays so. */
  private secondsLeft({ secondsLeft }: Stored): number {
    const at = Number(secondsLeft);
    return at < 0 ? at : Math.max(0, at - this.startedAt);
  }
}

function rowsOf<Each extends { id: number }>(
  book: GoodsBook,
  changed: Changes,
  list: readonly Each[],
  entryOf: (each: Each) => object,
): GoodsRow[] {
  const present = new Map<number | string, Each>();
  let sought = 0;
  for (const gone of changed.values()) if (!gone) sought++;
  // There may be tens of thousands, and mostly the latest have changed.
  for (let index = list.length - 1; index >= 0 && present.size < sought; index--) {
    if (changed.get(list[index].id) === false) present.set(list[index].id, list[index]);
  }
  return Array.from(changed.keys(), (id) => {
    const each = present.get(id);
    return { book, id, entry: each ? entryOf(each) : null };
  });
}
