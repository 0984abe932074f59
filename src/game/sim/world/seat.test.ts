import { expect, test } from 'vitest';
import { builtinWorld } from '../../content/builtinWorld';
import { itemDefs } from '../../content/items/itemDefs';
import { DEFAULT_SEED, EQUIP_SLOTS } from '../../content/shared/constants';
import { emptyMoveInput } from '../../content/shared/moveInput';
import { SeededRandom } from '../../content/shared/random';
import { npcDefs } from '../../content/zones/allZones';
import { addItem } from '../items/bags';
import { type CommandName, commandNames, commands, decodeCommand, encodeCommand } from './commands';
import type { GameWorld } from './gameWorld';
import type { PlayerRecord } from './playerRecord';
import { rightArguments, wrongArguments } from './testCommands';
import { eventsOf, testWorld } from './testWorld';
import { World } from './world';

const BREAD = 'baked_bread';

/** Without a player, with a trader and a quest giver at the start. */
function market(): World {
  const giver = Object.values(npcDefs).find(({ questIds }) => questIds?.includes('q_wolves'));
  const trader = { ...npcDefs.spirit_healer, id: 'trader', dynamic: false, vendorItems: [BREAD] };
  const npcs = [trader, giver ?? expect.unreachable()].map((npc) => ({ ...npc, pos: { x: 2, z: 0 } }));
  return testWorld({ npcs, config: { playerClass: undefined } });
}

test('each seat reads and changes its own player, and no other', () => {
  const world = market();
  expect(world.ctx.players.size).toBe(0);
  const [ada, bo] = [world.addPlayer('warrior', 'Ada'), world.addPlayer('mage', 'Bo')].map((pid) => world.seat(pid));
  const owned = (seat: GameWorld) =>
    structuredClone([seat.copper, seat.inventory, seat.questLog, seat.accountCosmetics]);
  const [adaAtFirst, boAtFirst] = [owned(ada), owned(bo)];

  addItem(world.ctx, ada.playerId, 'worn_sword');
  ada.accountCosmetics.weaponSkinIds.push('any');
  // One argument too many would name the acting player on the world itself.
  expect((ada.sellItem as (...args: unknown[]) => boolean)('worn_sword', 1, undefined, bo.playerId)).toBe(true);
  expect([ada.acceptQuest('q_wolves'), ada.saveActionBarLayout({ of: 'Ada' })]).toEqual([true, true]);

  expect(owned(bo)).toEqual(boAtFirst);
  expect(owned(ada)).not.toEqual(adaAtFirst);
  expect([ada.questState('q_wolves'), bo.questState('q_wolves')]).toEqual(['active', 'available']);
  expect([ada.cfg.playerClass, bo.cfg.playerClass, bo.player.name]).toEqual(['warrior', 'mage', 'Bo']);
  expect([bo.takeActionBarLayoutRestore(), ada.takeActionBarLayoutRestore()]).toEqual([undefined, { of: 'Ada' }]);
  expect(world.seat(ada.playerId)).toBe(ada);

  world.removePlayer(ada.playerId);
  world.tick();
  expect([ada.sortInventory(), world.sortInventory(ada.playerId), world.sortInventory(bo.playerId)]).toEqual([
    false,
    false,
    true,
  ]);
  expect(eventsOf(world.tick(), 'error')).toEqual([]);
  expect(() => world.seat(ada.playerId)).toThrow();
});

test('two worlds in one process each keep to their own ground', () => {
  const vale = new World({ seed: DEFAULT_SEED, playerClass: 'warrior', world: builtinWorld });
  const flat = testWorld();
  const late = vale.seat(vale.addPlayer('mage', 'Late'));
  expect(flat.seat(flat.addPlayer('mage', 'Flat')).player.pos.y).toBe(0);
  expect(late.player.pos.y).toBe(vale.player.pos.y);
  expect(late.player.pos.y).not.toBe(0);
});

test('ten players send frames, half of them spoiled: nothing throws, and no item or coin is made or lost', () => {
  const world = market();
  const rng = new SeededRandom(7);
  const any = <Entry>(list: readonly Entry[]) => list[Math.floor(rng.next() * list.length)];
  const goods = [BREAD, 'worn_sword', 'training_mace', 'wolf_fang'].filter((id) => itemDefs[id]);
  const counts = [-1, 0, 0.5, 1, 1, 2, 3, 7, 1e9];
  const ref = () => any([undefined, { slotIndex: any(counts) }]);
  const handling: Partial<Record<CommandName, () => unknown[]>> = {
    moveInventoryStack: () => [any(counts), any(counts)],
    splitInventoryStack: () => [any(counts), any(counts)],
    sortInventory: () => [],
    equipItem: () => [any(goods), ref()],
    equipItemToSlot: () => [any(goods), any(EQUIP_SLOTS), ref()],
    unequipItem: () => [any(['mainhand', 'offhand'])],
    sellItem: () => [any(goods), any(counts), ref()],
    buyBackItem: () => [any(goods), any(counts)],
  };
  const framed = commandNames.filter((name) => commands[name].wire !== null && name !== 'unstuck');
  const pids = Array.from({ length: 10 }, (_, index) =>
    world.addPlayer(any(['warrior', 'rogue', 'paladin']), `P${index}`),
  );
  for (const pid of pids) for (const itemId of goods) addItem(world.ctx, pid, itemId, 3);

  // What is sold lies with the merchant, and was paid for at its value.
  const wealth = ({ inventory, equipment, vendorBuyback, copper }: PlayerRecord) => {
    const items: Record<string, number> = {};
    const worn = Object.values(equipment).map((itemId) => ({ itemId, count: 1 }));
    for (const { itemId, count } of [...inventory, ...worn, ...vendorBuyback])
      items[itemId] = (items[itemId] ?? 0) + count;
    return {
      items,
      copper: vendorBuyback.reduce((sum, { itemId, count }) => sum - count * itemDefs[itemId].sellValue, copper),
    };
  };
  const before = [...world.ctx.players.values()].map(wealth);

  const wentThrough = new Set<CommandName>();
  for (let tick = 0; tick < 400; tick++) {
    for (const pid of pids) {
      const name = rng.chance(0.7) ? any(Object.keys(handling) as CommandName[]) : any(framed);
      const sound = handling[name]?.() ?? rightArguments(name);
      const args = (rng.chance(0.5) && any(wrongArguments(name))) || sound;
      const decoded = decodeCommand(JSON.parse(JSON.stringify(encodeCommand(name, args as never))));
      if (decoded && world.run(pid, decoded.name, decoded.args) === true) wentThrough.add(name);
      const keys = {
        ...emptyMoveInput(),
        turnLeft: true,
        [any(['jump', 'dive', 'swimSteer'])]: any([true, 50, 'yes']),
      };
      world.seat(pid).setMoveInput(keys, any([null, 1, NaN]));
    }
    world.tick();
  }

  expect(Object.keys(handling).filter((name) => !wentThrough.has(name as CommandName))).toEqual([]);
  expect([...world.ctx.players.values()].map(wealth)).toEqual(before);
  const numbers = [...world.entities.values()].flatMap(({ pos, facing, hp }) => [pos.x, pos.y, pos.z, facing, hp]);
  expect(numbers.every(Number.isFinite)).toBe(true);
});
