import { describe, expect, it } from 'vitest';
import { stack } from '../../../game/sim/items/testGoods';
import { buyCustomMax, type Customer, vendorWindowModel } from './vendorWindowModel';

const customer = (more: Partial<Customer> = {}): Customer => ({
  inventory: [],
  vendorBuyback: [],
  copper: 110,
  honor: 0,
  gatheringProficiency: new Map(),
  ...more,
});

describe('the shop', () => {
  it('prices a click by the multiple, but not for what is bought singly', () => {
    const { goods } = vendorWindowModel(
      ['baked_bread', 'mystery', 'worn_sword', 'handaxe', 'iron_mining_pick'],
      customer(),
      5,
    );
    expect(goods).toMatchObject([
      { count: 5, price: { copper: 125 }, affordable: false, bulkQuantity: 4 },
      { count: 1, price: { copper: 20 }, affordable: true },
      { count: 1, unmet: { professionId: 'mining', skill: 25 } },
    ]);
  });

  it('lists only what would sell, and each row by its true place', () => {
    const inventory = [
      stack('boar_hide'),
      stack('handaxe'),
      stack('soggy_boot', 2, { locked: true }),
      stack('soggy_boot', 3),
    ];
    const vendorBuyback = [stack('wolf_fang', 0), stack('keen_dirk')];
    expect(vendorWindowModel([], customer({ inventory, vendorBuyback }))).toMatchObject({
      sellable: [{ index: 3, price: 3 }],
      junk: { count: 3, copper: 3 },
      buyback: [{ index: 1, price: 120, affordable: false }],
    });
  });

  it('offers no more than the bags hold', () => {
    expect([1, 2].map((capacity) => buyCustomMax([stack('baked_bread', 13)], capacity, 'baked_bread'))).toEqual([
      7, 20,
    ]);
  });
});
