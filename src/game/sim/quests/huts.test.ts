import { expect, it } from 'vitest';
import { questDefs } from '../../content/zones/allQuests';
import { countItem } from '../items/bags';
import { eventsOf, run, teleport, testWorld } from '../world/testWorld';
import type { World } from '../world/world';
import { acceptQuestForPlayer } from './log';

const positions = [
  { x: 4, z: 0 },
  { x: 40, z: 0 },
];
const shallows = () => testWorld({ level: 9, objects: [{ itemId: 'murloc_hut', name: 'Mudfin Hut', positions }] });

function arsonist(): World {
  const world = shallows();
  const record = world.ctx.players.get(world.playerId);
  if (record) acceptQuestForPlayer(world.ctx, record, questDefs.q_deepfen_purge);
  world.tick();
  return world;
}

/** What comes of a throw: the refusal, or the count of burnt huts. */
function throwBottle(world: World): string | number | undefined {
  world.useItem('firebottle');
  const events = world.tick();
  return eventsOf(events, 'error')[0]?.text ?? eventsOf(events, 'questProgress')[0]?.current;
}

it('a bottle burns the nearest hut, and both need their time before the next', () => {
  const world = arsonist();
  expect(throwBottle(world)).toBe(1);
  teleport(world, world.player, { x: 35, z: 0 });
  expect(throwBottle(world)).toMatch(/not ready/);
  run(world, 5);
  expect(throwBottle(world)).toBe(2);
  run(world, 5);
  expect(throwBottle(world)).toBe('These huts are already smouldering.');
  run(world, 115);
  expect(throwBottle(world)).toBe(3);
  teleport(world, world.player, { x: 20, z: 0 });
  expect(throwBottle(world)).toMatch(/no hut/);
  expect(countItem(world.ctx, world.playerId, 'firebottle')).toBe(1);
});

it('using a hut burns it for all to see, but only with the quest', () => {
  const use = (world: World) => {
    const hut = [...world.entities.values()].find(({ objectItemId }) => objectItemId === 'murloc_hut');
    world.pickUpObject(hut?.id ?? 0);
    return world.tick();
  };
  expect(eventsOf(use(shallows()), 'error')).toMatchObject([{ text: 'You have no reason to torch that.' }]);
  const [fire] = eventsOf(use(arsonist()), 'worldObjectBurning');
  expect(fire).toMatchObject(positions[0]);
  expect(fire.pid).toBeUndefined();
});

it('a hut smoulders on through leaving and coming back, and no longer than it would have', () => {
  const world = arsonist();
  run(world, 500);
  throwBottle(world);
  run(world, 100);
  const next = shallows();
  next.loadCharacter(next.playerId, JSON.parse(JSON.stringify(world.saveCharacter(world.playerId))));
  expect(throwBottle(next)).toMatch(/smouldering/);
  run(next, 20);
  expect(throwBottle(next)).toBe(2);
});
