import { describe, expect, it, test } from 'vitest';
import { houseStock } from '../../content/economy/houseStock';
import { type MarketQuery, marketFacets, marketQueryFromInput, marketTest } from '../../content/economy/marketFacets';
import type { InventoryEntry } from '../../content/items/item';
import { itemDefs } from '../../content/items/itemDefs';
import { stack } from '../items/testGoods';
import { eventsOf } from '../world/testWorld';
import { loadMarket, purgeMarketSeller, rekeyMarketSeller, serializeMarket } from './marketBook';
import { marketMessages as text } from './messages';
import { type CounterScene, counterScene, skip } from './testCounters';

const HERB = 'silverleaf_herb';
const KEEN = { signer: 'Tester', enchant: 'enchant_a' };
const HOURS = 3600;
const crafted = (count: number, craftedRecipeId: string): InventoryEntry => ({
  ...stack(HERB, count),
  craftedRecipeId,
});

const listed = ({ world }: CounterScene) => world.ctx.market.marketListings.filter(({ house }) => !house);
const query = (changes: Partial<MarketQuery>): MarketQuery => ({ ...marketQueryFromInput({}), ...changes });

describe('listing', () => {
  test.each<[string, number, number, string]>([
    ['heroic_mark', 1, 5, text.notListable],
    ['greyjaw_fang', 1, 5, text.noQuestItems],
    [HERB, 31, 5, text.notEnoughGoods],
    [HERB, 1, 0.5, text.priceTooLow],
    [HERB, 1, 1e9 + 1, text.priceTooHigh],
    [HERB, 30, 1, text.priceTooLow],
  ])('%s x%d for %d is refused', (itemId, count, price, sentence) => {
    const scene = counterScene([[crafted(20, 'a'), stack(HERB, 10), stack('heroic_mark'), stack('greyjaw_fang')]]);
    expect([scene.world.marketList(itemId, count, price), scene.told()]).toEqual([false, [sentence]]);
  });

  it('parts what different recipes have made, and the price with it', () => {
    const scene = counterScene([[crafted(20, 'a'), stack(HERB, 10), crafted(1, 'b')]]);
    scene.world.marketList(HERB, 30.7, 100);
    expect(listed(scene).map(({ count, price, craftedRecipeId }) => [count, price, craftedRecipeId])).toEqual([
      [1, 3, 'b'],
      [10, 33, undefined],
      [19, 64, 'a'],
    ]);
    expect(scene.told()).toEqual(['Listed Sheenleaf Herb x30 on the World Market for 1s.']);
  });

  it('takes no copy that is locked against selling', () => {
    const scene = counterScene([[stack(HERB, 5, { locked: true })]]);
    expect([scene.world.marketListInstance(HERB, 5, { locked: true }), scene.told()]).toEqual([
      false,
      ['That item is locked and cannot be sold.'],
    ]);
  });

  it('has twelve places for each', () => {
    const scene = counterScene([[crafted(5, 'a'), stack(HERB, 20)]]);
    const { world } = scene;
    for (let count = 0; count < 11; count++) world.marketList(HERB, 1, 5);
    expect([world.marketList(HERB, 10, 50), world.marketList(HERB, 1, 5), world.marketList(HERB, 1, 5)]).toEqual([
      false,
      true,
      false,
    ]);
  });
});

describe('a sale', () => {
  it('pays the seller 95 %, whoever is quicker gets it, and the house never runs out', () => {
    const scene = counterScene([[stack('worn_sword', 1, KEEN), stack(HERB, 5)], [], []]);
    const { world, players } = scene;
    const [me, bo, cy] = players.map(({ entityId }) => world.seat(entityId));
    world.marketListInstance('worn_sword', 1021, KEEN);
    const [{ id }] = listed(scene);
    scene.wait();
    expect([me.marketBuy(id), cy.marketBuy(id), bo.marketBuy(id), me.marketCancel(id)]).toEqual([
      false,
      true,
      false,
      false,
    ]);
    expect(scene.told()).toEqual(
      expect.arrayContaining([
        text.ownListing,
        text.listingGone,
        'Cy bought your Pitted Shortsword for 10s 21c - collect 9s 69c from the Merchant.',
      ]),
    );
    expect([cy.inventory, cy.copper]).toEqual([[stack('worn_sword', 1, KEEN)], 10_000 - 1021]);
    expect(me.marketInfo).toMatchObject({
      collectionCopper: 969,
      collectionSales: [{ buyerName: 'Cy', proceeds: 969 }],
    });
    expect([me.marketCollect(), me.copper, me.marketCollect(), me.marketCollectPending]).toEqual([
      true,
      10_969,
      false,
      false,
    ]);

    const [{ count, price }] = houseStock;
    expect([bo.marketBuy(1), bo.marketBuy(1), bo.copper]).toEqual([true, true, 10_000 - 2 * price]);
    expect(players[1].inventory.reduce((sum, each) => sum + each.count, 0)).toBe(2 * count);
  });

  it('that nobody makes sends the goods back after two days, and then nobody can buy them', () => {
    const scene = counterScene([[stack(HERB, 5)], []]);
    const { world, players } = scene;
    world.marketList(HERB, 5, 10);
    const [{ id }] = listed(scene);
    skip(scene, 47 * HOURS);
    world.chat('/listings');
    expect(scene.told()).toEqual(['Your market listings (1/12): Sheenleaf Herb x5 — 10c (59m left).']);
    const [{ text: notice }] = eventsOf(skip(scene, HOURS), 'log');
    expect(notice).toBe('Your market listing of Sheenleaf Herb expired and waits at the Merchant.');
    expect(world.seat(players[1].entityId).marketBuy(id)).toBe(false);
    expect([world.marketCollect(), players[0].inventory]).toEqual([true, [stack(HERB, 5)]]);
  });
});

describe('browsing', () => {
  const facets: [Partial<MarketQuery>, finds: string, not: string][] = [
    [{ search: 'SHEEN' }, HERB, 'worn_sword'],
    [{ search: 'dolch', named: ['keen_dirk'] }, 'keen_dirk', 'worn_sword'],
    [{ itemType: 'weapon' }, 'worn_sword', 'recruit_tunic'],
    [{ itemType: 'armor' }, 'silverthread_slippers', 'worn_sword'],
    [{ itemType: 'consumable' }, 'baked_bread', HERB],
    [{ itemType: 'material' }, HERB, 'baked_bread'],
    [{ itemType: 'bag', subtype: '6' }, 'linen_pouch', 'travelers_knapsack'],
    [{ itemType: 'armor', subtype: 'feet' }, 'silverthread_slippers', 'ironlink_hauberk'],
    [{ itemType: 'weapon', subtype: 'dagger' }, 'keen_dirk', 'worn_sword'],
    [{ armorClass: 'mail' }, 'ironlink_hauberk', 'silverthread_slippers'],
    [{ primaryStat: 'str' }, 'ironlink_hauberk', 'goldweave_robe'],
    [{ rarity: 'uncommon' }, 'ironlink_hauberk', 'silverthread_slippers'],
  ];
  it.each(facets)('with %o', (changes, finds, not) => {
    const passes = marketTest(marketQueryFromInput(query(changes)));
    expect([passes(itemDefs[finds]), passes(itemDefs[not])]).toEqual([true, false]);
  });

  it('asks for nothing that isn’t in the lists', () => {
    const rubbish = { search: 7, itemType: 'nonsense', rarity: 5, sort: 'id', page: -3.5, collapseLowest: 'yes' };
    expect(marketQueryFromInput(rubbish)).toEqual(marketQueryFromInput({}));
    expect(marketQueryFromInput({ search: 'x'.repeat(90), page: 2.9 })).toMatchObject({
      search: 'x'.repeat(40),
      page: 2,
    });
    const many = [7, 'nonsense', 'worn_sword', ...Array(10_000).fill('keen_dirk')];
    expect(marketQueryFromInput({ named: many }).named).toHaveLength(254);
    expect(marketFacets.bagCapacities.slice(0, 3)).toEqual(['all', '6', '8']);
  });

  it('pages the others’ goods, with one’s own before them on every page', () => {
    const scene = counterScene([[stack(HERB, 3)]]);
    const { world } = scene;
    for (const price of [7, 8, 9]) world.marketList(HERB, 1, price);
    const others = Array.from({ length: 120 }, (_, index) => ({
      ...stack(HERB, 2),
      sellerKey: '99',
      price: 500 - index,
    }));
    loadMarket(world.ctx, { listings: others });
    world.marketSearch(query({ search: 'sheen', sort: 'price', page: 9 }));
    const info = world.marketInfo;
    expect(info).toBe(world.marketInfo);
    expect([info?.totalCount, info?.pageCount, info?.page, info?.listings.length]).toEqual([123, 3, 2, 3 + 20]);
    expect(info?.listings.slice(0, 4).map(({ price, mine }) => [price, mine])).toEqual([
      [7, true],
      [8, true],
      [9, true],
      [481, false],
    ]);
    world.marketSearch(query({ collapseLowest: true }));
    world.marketSellPrice(HERB);
    const lowest = world.marketInfo;
    expect(lowest?.totalCount).toBe(houseStock.length + 1);
    expect([lowest?.sellPriceItemId, lowest?.sellLowestPrice]).toEqual([HERB, 7]);
  });
});

describe('the book', () => {
  it('is the same after a save, without the house', () => {
    const scene = counterScene([[stack('worn_sword', 1, KEEN), crafted(30, 'a')], []]);
    scene.world.marketListInstance('worn_sword', 50, KEEN);
    scene.world.marketList(HERB, 30, 60);
    scene.world.seat(scene.players[1].entityId).marketBuy(listed(scene)[0].id);
    skip(scene, HOURS);
    const saved = JSON.parse(JSON.stringify(serializeMarket(scene.world.ctx)));
    expect(saved.listings).toMatchObject([{ count: 30, craftedRecipeId: 'a', secondsLeft: 47 * HOURS - 1 }]);
    const { ctx } = counterScene([[]]).world;
    expect(loadMarket(ctx, saved)).toEqual([]);
    expect(serializeMarket(ctx)).toEqual(saved);
  });

  it('gives new ids for those that are taken, and hands back what may not be sold any more', () => {
    const { ctx } = counterScene([[]]).world;
    const listing = { sellerKey: '7', price: 5 };
    const ids = [1, 40, 40, 'x'].map((id) => ({ ...listing, ...stack(HERB), id }));
    const marks = { ...listing, ...stack('heroic_mark', 2), id: 41 };
    const notes = loadMarket(ctx, {
      listings: [...ids, marks, { ...listing, itemId: 'lost_thing', count: 2, id: 42 }],
    });
    expect(notes).toEqual([
      'market: keeping listing with unknown item id lost_thing',
      'market: reissued 3 persisted listing id(s) that collided or were malformed',
    ]);
    expect(ctx.market.marketListings.slice(houseStock.length).map(({ id }) => id)).toEqual([43, 40, 44, 45, 42]);
    expect(ctx.market.marketCollections.get('7')?.items).toEqual([stack('heroic_mark', 2)]);
  });

  it('follows a seller who is renamed, and forgets one who is deleted', () => {
    const scene = counterScene([[stack('worn_sword', 1, KEEN)]]);
    const { ctx, playerId } = scene.world;
    scene.world.marketListInstance('worn_sword', 50, KEEN);
    loadMarket(ctx, { collections: [{ key: 'Tester', copper: 5, items: [stack('worn_sword', 1, KEEN)] }] });
    expect(rekeyMarketSeller(ctx, playerId, 'Tester', 'Best')).toBe(true);
    expect(listed(scene)).toMatchObject([{ sellerName: 'Best', instance: { signer: 'Best' } }]);
    expect(ctx.market.marketCollections.get(String(playerId))).toMatchObject({
      items: [{ instance: { signer: 'Best' } }],
    });
    expect([purgeMarketSeller(ctx, playerId, 'Best'), purgeMarketSeller(ctx, playerId, 'Best')]).toEqual([true, false]);
    expect([listed(scene), ctx.market.marketCollections.size]).toEqual([[], 0]);
  });
});
