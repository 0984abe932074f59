import { expect, it } from 'vitest';
import { mechChromas } from '../../../content/items/skins';
import { randomAppearance } from '../../../content/models/appearance';
import { outfitList } from '../../../content/models/bodyParts';
import { goodsScene } from '../../items/testGoods';
import { eventsOf } from '../testWorld';

const CACHE = 'event_skin_token';
const PLATE = 'alien_armor_plate';
const stack = (itemId: string, count = 1) => ({ itemId, count });

it('a roll stays as it fell until a skin within its rank is claimed, for exactly one cache', async () => {
  const { world, me, carried } = goodsScene([stack(CACHE, 2)]);
  const seat = world.seat(me.entityId);
  seat.useItem(CACHE);
  me.pendingSkinRank = 'rare';
  seat.player.modularAppearance = randomAppearance({ gender: 'male', outfit: 'royal' }, () => 0);
  const outfit = () => seat.player.modularAppearance?.outfit;
  seat.useItem(CACHE);
  expect(eventsOf(world.tick(), 'skinEvent').at(-1)).toMatchObject({ rank: 'rare' });
  for (const refused of [0, 6, 8, 1.5]) expect(await seat.claimEventSkin(refused)).toBe(false);
  expect([outfit(), carried()]).toEqual(['royal', [`${CACHE} x2`]]);
  expect(await seat.claimEventSkin(5)).toBe(true);
  expect([me.skin, me.skinCatalog, carried()]).toEqual([5, 'class', [`${CACHE} x1`]]);
  expect(outfit()).toBe(outfitList[5]);
  expect(await seat.claimEventSkin(4)).toBe(false);
});

it('a roll whose cache is gone passes to the next one, of whichever kind', async () => {
  const { world, me, carried } = goodsScene([stack(PLATE)]);
  const seat = world.seat(me.entityId);
  Object.assign(me, { pendingSkinRank: 'epic', pendingSkinCatalog: 'class', pendingSkinItemId: CACHE });
  seat.useItem(PLATE);
  expect(eventsOf(world.tick(), 'skinEvent')).toMatchObject([{ rank: 'epic', catalog: 'mech' }]);
  expect([await seat.claimEventSkin(mechChromas.length - 1), carried()]).toEqual([true, []]);
  expect(seat.accountCosmetics.mechChromaIds).toEqual(['vanguard_chrome']);
});

it('a painted plate gives its paint, which stays his when he takes it off, and no other can be worn', () => {
  const { world, me } = goodsScene([stack('onyx_gold_armor_plate')]);
  const seat = world.seat(me.entityId);
  const onyx = mechChromas.findIndex(({ id }) => id === 'onyx_gold');
  expect([seat.useItem('onyx_gold_armor_plate'), me.skin, me.skinCatalog]).toEqual([true, onyx, 'mech']);
  expect([seat.unequipMechChroma('imperial_gold'), seat.unequipMechChroma('onyx_gold')]).toEqual([false, true]);
  expect([me.skin, me.skinCatalog]).toEqual([0, 'class']);
  expect([seat.changeSkin(0, 'mech'), seat.changeSkin(onyx, 'mech')]).toEqual([false, true]);
});

it('each weapon has the skin that was chosen for its kind, however it came into the hand', () => {
  const { world, me } = goodsScene([stack('worn_sword'), stack('rusty_dagger')], [], { playerClass: 'rogue' });
  const seat = world.seat(me.entityId);
  seat.player.weaponSkinLoadout = { sword: 'guildmark_arming_sword', dagger: 'guildmark_dirk' };
  const shown = (): string | null => seat.player.weaponSkinId;
  for (const [itemId, skin] of [
    ['worn_sword', 'guildmark_arming_sword'],
    ['rusty_dagger', 'guildmark_dirk'],
  ]) {
    seat.unequipItem('mainhand');
    expect([shown(), seat.equipItem(itemId), shown()]).toEqual([null, true, skin]);
  }
});
