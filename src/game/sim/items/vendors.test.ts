import { describe, expect, it } from 'vitest';
import { itemDefs } from '../../content/items/itemDefs';
import { teleport } from '../world/testWorld';
import { type GoodsScene, goodsScene, stack } from './testGoods';

const WILKES = ['trader_wilkes'];

describe('buying', () => {
  it('gives a count, a bundle as far as the purse goes, and tools singly', () => {
    const { world, me, npc, carried } = goodsScene([], WILKES);
    me.copper = 220;
    world.buyItem(npc.id, 'baked_bread', { count: 5 });
    world.buyItem(npc.id, 'handaxe', { count: 5 });
    world.buyItem(npc.id, 'spring_water', { bulk: true });
    expect([carried(), me.copper]).toEqual([['baked_bread x5', 'handaxe x1', 'spring_water x3'], 0]);
  });

  it.each<[string, string, number, ((scene: GoodsScene) => void)?]>([
    ['That item is not sold here.', 'worn_sword', 1],
    ['That item is not for sale.', 'baked_bread', 1.5],
    ['That item is not for sale.', 'baked_bread', -1],
    ['That item is not for sale.', 'baked_bread', 21],
    ['Too far away.', 'baked_bread', 1, ({ world }) => teleport(world, world.player, { x: 0, z: 9.01 })],
    ['Not enough money.', 'baked_bread', 5, ({ fillBags }) => fillBags()],
    ['Your bags are full.', 'baked_bread', 1, ({ fillBags }) => fillBags()],
  ])('refuses with "%s" (%s x%d) and takes nothing', (text, itemId, count, prepare) => {
    const scene = goodsScene([], WILKES);
    scene.me.copper = 100;
    prepare?.(scene);
    const before = scene.carried();
    scene.world.buyItem(scene.npc.id, itemId, { count });
    expect([scene.errors(), scene.me.copper, scene.carried()]).toEqual([[text], 100, before]);
  });
});

it('marks of heroic victories buy a mount once, for who can ride it', () => {
  const { world, me, npc, carried, errors } = goodsScene([stack('heroic_mark', 120)], ['heroic_quartermaster'], {
    level: 20,
  });
  const buy = () => world.buyHeroicItem(npc.id, 'reins_drakemaw_raptor');
  buy();
  me.ridingTrained = true;
  buy();
  buy();
  expect(errors()).toEqual(['You must learn to ride first. Find a riding trainer.', 'You already own that mount.']);
  expect(carried()).toEqual(['heroic_mark x60', 'reins_drakemaw_raptor x1']);
});

describe('selling', () => {
  it('holds bound and locked copies back, and says so', () => {
    const { world, me, lootLines, errors } = goodsScene(
      [stack('wolf_fang', 1, { locked: true }), stack('wolf_fang', 3), stack('wolf_fang', 1, { boundTo: 1 })],
      WILKES,
    );
    world.sellItem('wolf_fang', 5);
    expect(lootLines()).toEqual(['Sold Wolf Fang x3 for 12c.', 'Kept 2 bound copies.']);
    world.sellItem('wolf_fang', 2);
    world.sellItem('wolf_fang', 1, { slotIndex: 0 });
    expect(errors()).toEqual(['That item is bound and cannot be sold.', 'That item is locked and cannot be sold.']);
    expect(me.copper).toBe(12);
  });

  it('refuses quest items, starter tools and empty air', () => {
    const { world, errors } = goodsScene([stack('boar_hide'), stack('handaxe'), stack('wolf_fang')], WILKES);
    world.sellItem('boar_hide');
    world.sellItem('handaxe');
    teleport(world, world.player, { x: 30, z: 0 });
    world.sellItem('wolf_fang');
    expect(errors()).toEqual([
      'You cannot sell quest items.',
      'That item is not for sale.',
      'There is no merchant nearby.',
    ]);
  });

  it('takes as junk only what is grey and free, and pays for just that', () => {
    const bags = [
      stack('soggy_boot', 2),
      stack('tallow_candle', 3),
      stack('tallow_candle', 4, { locked: true }),
      stack('copper_ore'),
    ];
    const { world, lootLines, carried } = goodsScene(bags, WILKES);
    world.sellAllJunk();
    expect(lootLines()).toEqual(['Sold 5 junk items for 17c.']);
    expect(carried()).toEqual(['tallow_candle x4', 'copper_ore x1']);
  });

  it('gives back the very copy, for what it fetched, though the list has moved', () => {
    const instance = { signer: 'Ann', rolled: { quality: 'rare', stats: { str: 3 } } } as const;
    const { world, me } = goodsScene([stack('keen_dirk'), stack('keen_dirk', 1, instance)], WILKES);
    world.sellItem('keen_dirk', 1, { slotIndex: 1 });
    world.sellItem('keen_dirk');
    world.buyBackItem('keen_dirk', 0, instance);
    expect([me.inventory, me.vendorBuyback, me.copper]).toEqual([
      [stack('keen_dirk', 1, instance)],
      [stack('keen_dirk')],
      120,
    ]);
  });

  it('remembers twelve kinds, the latest first', () => {
    const ids = Object.values(itemDefs)
      .filter(({ kind }) => kind === 'junk')
      .slice(0, 13)
      .map(({ id }) => id);
    const { world, me } = goodsScene(
      ids.map((id) => stack(id, 2)),
      WILKES,
    );
    for (const id of [...ids, ids[5]]) world.sellItem(id);
    expect([me.vendorBuyback.length, me.vendorBuyback[0], me.vendorBuyback[11]]).toEqual([
      12,
      stack(ids[5], 2),
      stack(ids[1]),
    ]);
  });
});
