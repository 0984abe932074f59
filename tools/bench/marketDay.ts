// A realm whose counters have been in use for a long while, and the players who crowd around one of them.
import { performance } from 'node:perf_hooks';
import { MARKET } from '../../src/game/content/economy/counters';
import { marketFacets, marketQueryFromInput } from '../../src/game/content/economy/marketFacets';
import { itemDefs } from '../../src/game/content/items/itemDefs';
import { SeededRandom } from '../../src/game/content/shared/random';
import { placeOnGround } from '../../src/game/sim/movement/ground';
import type { Entity } from '../../src/game/sim/world/entity';
import type { World } from '../../src/game/sim/world/world';
import type { GoodsRow } from '../realm/store/goods';
import type { TestRealm } from '../realm/testRealm';

const LETTERS = 20_000;
const LISTINGS = 2400;
const OWNERS = 5000;
const FIRST_ID = 1000;
/** Between two things that one shopper does. */
const PAUSE_TICKS = 40;

const random = new SeededRandom(1);

/** Answers how much longer the realm takes to start with all that, in milliseconds. */
export async function stockCounters(realm: TestRealm): Promise<number> {
  const restart = async () => {
    await realm.pause();
    const start = performance.now();
    await realm.start();
    return performance.now() - start;
  };
  const empty = await restart();
  const goods = Object.keys(itemDefs).filter((id) => !itemDefs[id].soulbound && itemDefs[id].kind !== 'quest');
  const parcel = () => ({ itemId: random.pick(goods), count: 1, instance: { signer: 'Somebody' } });
  const owner = () => String(random.int(100_000, 100_000 + OWNERS));
  const text = { subject: 'About your order', body: 'It will be ready on the day after the day that I named.' };
  const letters = Array.from({ length: LETTERS }, (_, index): GoodsRow => {
    const sender = { senderKey: owner(), senderName: 'Somebody', kind: 'player', ...text };
    const held = { copper: 5, items: index % 3 === 0 ? [parcel()] : [], read: false, deliverIn: 0, secondsLeft: 1e6 };
    const entry = { id: index + 1, recipientKey: owner(), recipientName: 'Another', ...sender, ...held };
    return { book: 'letters', id: entry.id, entry };
  });
  const listings = Array.from({ length: LISTINGS }, (_, index): GoodsRow => {
    const seller = { sellerKey: owner(), sellerName: 'Somebody' };
    const entry = { id: FIRST_ID + index, ...seller, ...parcel(), price: random.int(1, 5000), secondsLeft: 1e6 };
    return { book: 'listings', id: entry.id, entry };
  });
  const clock = { runningSeconds: 0, nextMailId: LETTERS + 1, nextListingId: FIRST_ID + LISTINGS };
  realm.store.goods.save(realm.running.settings.name, {
    clock,
    rows: [...letters, ...listings],
    guildBanks: [],
    journal: [],
  });
  return (await restart()) - empty;
}

export function gatherAtMerchant({ ctx }: World, shoppers: readonly Entity[]): void {
  const merchant = ctx.entities.get(ctx.market.merchantIds[0]);
  if (!merchant) throw new Error('There is no Merchant');
  for (const { id } of shoppers) {
    const record = ctx.players.get(id);
    const unit = ctx.entities.get(id);
    if (!record || !unit) continue;
    placeOnGround(ctx, unit, merchant.pos.x, merchant.pos.z);
    Object.assign(record, { copper: 1e8, inventory: [], autoEquip: false });
  }
}

/** He looks for something, and then buys the first that he sees of others' goods. */
export function shop(world: World, { id }: Entity): void {
  const turn = (world.tickCount + id * 7) % PAUSE_TICKS;
  if (turn === 0) {
    const facets = { itemType: random.pick(marketFacets.itemTypes), sort: random.pick(marketFacets.sorts) };
    world.marketSearch(marketQueryFromInput({ ...facets, page: random.int(0, 5) }), id);
  } else if (turn === PAUSE_TICKS / 2) {
    const found = world.seat(id).marketInfo?.listings.find(({ mine, house }) => !mine && !house);
    if (found) world.marketBuy(found.id, id);
    const { inventory } = world.ctx.players.get(id) ?? { inventory: [] };
    if (inventory.length > MARKET.listings) inventory.length = 0;
  }
}
