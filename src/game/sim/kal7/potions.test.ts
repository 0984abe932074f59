import { expect, it } from 'vitest';
import { addItem } from '../items/bags';
import { eventsOf, run, testWorld } from '../world/testWorld';
import { kal7Rules } from './kal7Rules';

function thirsty(level: number, potions: string[]) {
  const world = testWorld({ level, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  for (const id of potions) addItem(world.ctx, world.playerId, id, 5);
  world.tick();
  const left = () => potions.map((id) => world.record.inventory.find((stack) => stack?.itemId === id)?.count);
  return { world, left };
}

it('drinks each kind by itself when he runs low, and again ten seconds later', () => {
  const { world, left } = thirsty(10, ['minor_healing_potion', 'minor_mana_potion']);
  const { player } = world;
  const runLow = () => {
    Object.assign(player, { hp: 10, resource: 0 });
    return false;
  };
  runLow();
  world.tick();
  expect(left()).toEqual([4, 4]);
  expect(player.hp).toBeGreaterThan(player.maxHp / 4);
  runLow();
  run(world, 9, runLow);
  expect(left()).toEqual([4, 4]);
  run(world, 1.5, runLow);
  expect(left()).toEqual([3, 3]);
});

it('keeps the stronger ones for who has the level', () => {
  const { world, left } = thirsty(29, ['lesser_healing_potion']);
  world.player.hp = Math.ceil(world.player.maxHp * 0.7);
  world.useItem('lesser_healing_potion');
  expect(eventsOf(world.tick(), 'error').map(({ text }) => text)).toEqual(['You must be level 30 to drink that.']);
  world.setPlayerLevel(30);
  world.player.hp = Math.ceil(world.player.maxHp * 0.6);
  world.useItem('lesser_healing_potion');
  expect(left()).toEqual([4]);
});
