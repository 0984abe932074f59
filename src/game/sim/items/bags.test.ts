import { describe, expect, it } from 'vitest';
import type { RiftGear } from '../../content/instances/rifts/riftGear';
import { PLAYER_CLASSES } from '../../content/shared/constants';
import { eventsOf, hold, run } from '../world/testWorld';
import { addItem, addItemInstance, removeItem } from './bags';
import { revalidateOffhandForSpec } from './equipment';
import { bestGearKit, grantGearKit } from './gearKits';
import { unbindItem } from './locks';
import { sanitizeInstancePayload } from './sanitizeInstancePayload';
import { goodsScene, stack } from './testGoods';

describe('bags', () => {
  it('give every copy its own record, and the stack’s own to the last one out', () => {
    const { world, me } = goodsScene();
    const signature = { signer: 'Ann' };
    addItemInstance(world.ctx, me.entityId, 'copper_ore', signature, 2);
    expect(me.inventory).toEqual([stack('copper_ore', 2, signature)]);
    const taken = removeItem(world.ctx, me.entityId, 'copper_ore', 5);
    expect(taken.map((instance) => instance === signature)).toEqual([false, true]);
    expect(me.inventory).toEqual([]);
  });

  it('discard the stack that is meant; else plain copies first and one’s own work last', () => {
    const ore = (signer?: string) => stack('copper_ore', 3, signer ? { signer } : undefined);
    const { world, me } = goodsScene([ore(), ore('Ann'), ore('Tester'), stack('heroic_mark')]);
    world.discardItem('copper_ore', 2, { slotIndex: 2 });
    world.discardItem('copper_ore', 5);
    world.discardItem('heroic_mark');
    expect(me.inventory.map(({ count, instance }) => [count, instance?.signer])).toEqual([
      [1, 'Ann'],
      [1, 'Tester'],
      [1, undefined],
    ]);
  });

  it('split, swap and pour stacks without making or losing a copy', () => {
    const { world, carried, fillBags, errors } = goodsScene([
      stack('baked_bread', 18),
      stack('worn_sword'),
      stack('baked_bread', 9),
    ]);
    world.splitInventoryStack(2, 4);
    world.moveInventoryStack(3, 0);
    world.moveInventoryStack(1, 0);
    world.moveInventoryStack(0, 9);
    expect(carried()).toEqual(['baked_bread x20', 'baked_bread x5', 'baked_bread x2', 'worn_sword x1']);
    fillBags();
    world.splitInventoryStack(0, 20);
    world.splitInventoryStack(0, 1);
    expect(errors()).toEqual(['That stack cannot be split that way.', 'Your bags are full.']);
  });

  it('go on and come off only while every stack keeps a cell', () => {
    const { world, me, fillBags, errors } = goodsScene([
      stack('wolfhide_satchel'),
      stack('linen_pouch'),
      stack('linen_pouch', 1, { signer: 'Ann' }),
    ]);
    fillBags();
    world.useItem('wolfhide_satchel');
    fillBags();
    world.equipBag('linen_pouch', 0);
    world.unequipBag(0);
    world.equipBag('linen_pouch', 1, { slotIndex: 1 });
    expect(errors()).toEqual([
      'You have too many items to swap to that bag.',
      'You have too many items to remove that bag.',
      'That bag cannot be equipped while it carries a special property.',
    ]);
    world.equipBag('linen_pouch');
    expect([world.bagCapacity, me.inventory[0].instance]).toEqual([32, { signer: 'Ann' }]);
  });
});

describe('equipment', () => {
  it('carries a copy’s record onto the body and back, and the stats with it', () => {
    const rolled = { rolled: { stats: { sta: 5 } } };
    const { world, me } = goodsScene([stack('militia_vest'), stack('militia_vest', 1, rolled)]);
    const stamina = world.player.stats.sta;
    world.useItem('militia_vest', { slotIndex: 1 });
    expect(world.player.stats.sta).toBe(stamina + 6);
    world.unequipItem('chest');
    expect(me.inventory).toEqual([stack('militia_vest'), stack('recruit_tunic'), stack('militia_vest', 1, rolled)]);
    expect(world.player.stats.sta).toBe(stamina);
  });

  it('refuses a two-hander when both hands would not fit back into the bags', () => {
    const { world, me, fillBags, errors } = goodsScene([stack('eastbrook_buckler'), stack('eastbrook_greatsword')]);
    world.equipItem('eastbrook_buckler');
    fillBags();
    world.equipItem('eastbrook_greatsword');
    expect(errors()).toEqual(['Your bags are full.']);
    me.inventory.pop();
    world.equipItem('eastbrook_greatsword');
    expect(world.equipment).toEqual({ chest: 'recruit_tunic', mainhand: 'eastbrook_greatsword' });
    expect(me.inventory).toHaveLength(16);
  });

  it('puts on what is better by itself, but never gives up the weapon for it', () => {
    const { world, me } = goodsScene();
    me.autoEquip = true;
    for (const itemId of [
      'rusty_hatchet',
      'hollowbone_hauberk',
      'apprentice_robe',
      'hobnail_boots',
      'eastbrook_greatsword',
      'eastbrook_buckler',
    ])
      addItem(world.ctx, me.entityId, itemId);
    expect(world.equipment).toEqual({
      chest: 'recruit_tunic',
      feet: 'hobnail_boots',
      mainhand: 'eastbrook_greatsword',
    });

    world.setPlayerLevel(20);
    me.equipment = { mainhand: 'gravewyrm_cleaver', offhand: 'heroic_bonewrought_bulwark' };
    addItem(world.ctx, me.entityId, 'ironshod_maul');
    expect(world.equipment).toEqual({ mainhand: 'gravewyrm_cleaver', offhand: 'heroic_bonewrought_bulwark' });
  });

  it('takes off a second weapon that the specialisation no longer allows', () => {
    const { world, me, carried } = goodsScene();
    me.equipment.offhand = 'rusty_hatchet';
    revalidateOffhandForSpec(world.ctx, me.entityId);
    expect([world.equipment.offhand, carried()]).toEqual([undefined, ['rusty_hatchet x1']]);
  });

  it.each(PLAYER_CLASSES)('dresses a %s in his whole kit', (playerClass) => {
    const { world, me } = goodsScene([], [], { playerClass, level: 20 });
    expect(grantGearKit(world.ctx, me.entityId)?.bagsEquipped).toBe(4);
    expect(world.equipment).toEqual(bestGearKit(playerClass, null).equip);
  });
});

describe('using items', () => {
  it('feeds over twenty seconds, seated, and not in a fight', () => {
    const eater = goodsScene([stack('baked_bread', 2)], [], { level: 10 });
    const faster = goodsScene([], [], { level: 10 });
    for (const { world } of [eater, faster]) world.player.hp = 1;
    eater.world.useItem('baked_bread');
    expect(eater.world.player.sitting).toBe(true);
    for (const { world } of [eater, faster]) run(world, 21);
    expect(eater.world.player.hp - faster.world.player.hp).toBe(60);
    hold(eater.world, { forward: true });
    expect(eventsOf(run(eater.world, 0.5), 'log').map(({ text }) => text)).toEqual(['You stand up.']);
    eater.world.player.inCombat = true;
    eater.world.useItem('baked_bread');
    expect(eater.carried()).toEqual(['baked_bread x1']);
  });

  it('takes one piece for two quick taps', () => {
    const { world, errors, carried } = goodsScene([stack('baked_bread', 3), stack('elixir_of_the_bear', 2)], [], {
      level: 10,
    });
    world.player.hp = 1;
    for (const itemId of ['baked_bread', 'baked_bread', 'elixir_of_the_bear', 'elixir_of_the_bear'])
      world.useItem(itemId);
    expect([errors(), carried()]).toEqual([[], ['baked_bread x2', 'elixir_of_the_bear x1']]);
    run(world, 0.5);
    world.useItem('baked_bread');
    expect(carried()).toEqual(['baked_bread x1', 'elixir_of_the_bear x1']);
  });

  it('wastes neither bread nor potion: not at full health, not on cooldown, not mana on a warrior', () => {
    const { world, errors, carried } = goodsScene([
      stack('minor_healing_potion', 3),
      stack('minor_mana_potion'),
      stack('baked_bread'),
    ]);
    world.useItem('baked_bread');
    world.useItem('minor_healing_potion');
    world.useItem('minor_mana_potion');
    world.player.hp = 1;
    world.useItem('minor_healing_potion');
    expect(world.player.hp).toBeGreaterThan(100);
    world.player.hp = 1;
    world.useItem('minor_healing_potion');
    expect(errors()).toEqual([
      'You are already at full health.',
      'You are already at full health.',
      'You have no mana to restore.',
      'You cannot drink another potion yet.',
    ]);
    expect(carried()).toEqual(['minor_healing_potion x2', 'minor_mana_potion x1', 'baked_bread x1']);
  });

  it('lets a second elixir replace the first', () => {
    const { world } = goodsScene([stack('elixir_of_the_boar'), stack('elixir_of_the_bear')]);
    const stamina = world.player.stats.sta;
    world.useItem('elixir_of_the_boar');
    world.useItem('elixir_of_the_bear');
    expect(world.player.stats.sta).toBe(stamina + 12);
  });
});

describe('a copy’s record', () => {
  it('goes altogether with its last field', () => {
    const { world, me } = goodsScene([stack('worn_sword')]);
    world.setItemLocked('worn_sword', true);
    expect(me.inventory).toEqual([stack('worn_sword', 1, { locked: true })]);
    world.setItemLocked('worn_sword', false, { slotIndex: 0 });
    expect(me.inventory).toStrictEqual([stack('worn_sword')]);
  });

  it('is unbound at a station, for a fee, one copy at a time', () => {
    const won = stack('keen_dirk', 1, { boundTo: 1, rift: {} as RiftGear });
    const { world, me } = goodsScene([won, stack('keen_dirk', 3, { boundTo: 1, signer: 'Ann' })]);
    const release = () => unbindItem(world.ctx, me.entityId, 'keen_dirk');
    expect(release().reason).toBe('unbind_out_of_range');
    world.ctx.stationPlacements = [
      { id: 'forge', type: 'forge', zoneId: 'test_field', masterNpcId: '', pos: { x: 0, z: 20 } },
    ];
    expect(release().reason).toBe('unbind_cannot_afford');
    me.copper = 600;
    expect([release().ok, me.copper]).toEqual([true, 100]);
    // What a rift has given stays its winner's.
    expect(me.inventory).toEqual([
      won,
      stack('keen_dirk', 2, { boundTo: 1, signer: 'Ann' }),
      stack('keen_dirk', 1, { signer: 'Ann' }),
    ]);
  });

  const keys = (count: number) => Object.fromEntries(Array.from({ length: count }, (_, at) => [`k${at}`, 1]));
  const textOf = (length: number) => ['x'.repeat(length - '[""]'.length)];
  it.each<[string, unknown, unknown, string[]]>([
    ['a list', [1], undefined, ['payload']],
    ['digits for keys', { 0: 1, 1: 2 }, undefined, ['payload']],
    ['25 keys', keys(25), undefined, ['payload']],
    ['24 keys', keys(24), keys(24), []],
    ['markup for a name', { signer: '<b>' }, undefined, ['signer', 'payload']],
    [
      'long texts',
      { enchant: 'x'.repeat(65), ['k'.repeat(65)]: 1, locked: true },
      { locked: true },
      ['enchant', '(overlong-key)'],
    ],
    ['a large inner object', { rift: { a: textOf(1025), b: textOf(1024) } }, { rift: { b: textOf(1024) } }, ['rift.a']],
  ])('is cleaned on loading: %s', (_, saved, payload, dropped) => {
    expect(sanitizeInstancePayload(saved)).toEqual({ payload, dropped });
  });
});
