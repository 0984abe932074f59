// Who is sent what.
import { expect, test, vi } from 'vitest';
import { zoneAt } from '../../../src/game/content/activeWorld';
import { distXZ } from '../../../src/game/content/shared/geometry';
import { dealDamage } from '../../../src/game/sim/combat/damage';
import { handleDeath } from '../../../src/game/sim/combat/handleDeath';
import { enterDungeonDoor } from '../../../src/game/sim/instances/doors';
import { addItem } from '../../../src/game/sim/items/bags';
import { addMob, eventsOf, teleport } from '../../../src/game/sim/world/testWorld';
import { worldMessages } from '../../../src/game/sim/world/worldMessages';
import { switchTarget } from '../../../src/game/start/controls/hostility';
import type { RunningWorld } from '../../../src/game/start/runningWorld';
import { layTable } from './testClients';

test('units come at 130 yards and go at 150, and one that he has not been sent is no target', async () => {
  const table = await layTable();
  const [ada, bo] = [await table.join('Ada'), await table.join('Bo', 'mage')];
  const boId = bo.session.playerId;
  const seenAt = async (yards: number) => {
    const { x, z } = table.unitOf(ada).pos;
    teleport(table.world, table.unitOf(bo), { x, z: z + yards });
    await table.step(6);
    return ada.session.entities.has(boId);
  };
  expect(ada.session.entities.get(boId)).toMatchObject({ name: 'Bo', kind: 'player', templateId: 'mage' });
  ada.session.targetEntity(boId);
  expect([await seenAt(145), await seenAt(155), await seenAt(135)]).toEqual([true, false, false]);
  expect([table.unitOf(ada).targetId, ada.session.player.targetId]).toEqual([null, null]);

  ada.session.targetEntity(boId);
  await table.step();
  expect([table.unitOf(ada).targetId, eventsOf(ada.events, 'error').at(-1)?.text]).toEqual([
    null,
    worldMessages.noSuchTarget,
  ]);
  expect(await seenAt(125)).toBe(true);

  // The map draws the people of his whole zone, and of no other.
  teleport(table.world, table.unitOf(ada), { x: 0, z: 170 });
  await table.step(6);
  const people = [...table.world.entities.values()].filter(
    ({ kind, pos }) => kind === 'npc' && distXZ(pos, table.unitOf(ada).pos) > 150,
  );
  const sent = people.filter(({ id }) => ada.session.entities.has(id));
  expect(sent).toEqual(people.filter(({ pos }) => zoneAt(pos.x, pos.z).id === 'eastbrook_vale'));
  expect(sent.length).toBeGreaterThan(5);

  const giant = addMob(table.world, 'thunzharr_waking_peak', { x: 0, z: -100 }, 20);
  await table.step(6);
  expect(ada.session.entities.has(giant.id)).toBe(true);

  // The plan of a hall shows the way out from its far end.
  enterDungeonDoor(table.world.ctx, ada.session.playerId, 'wildheart_basin');
  const { x, z } = table.unitOf(ada).pos;
  teleport(table.world, table.unitOf(ada), { x, z: z + 200 });
  await table.step(6);
  expect([...ada.session.entities.values()].map(({ templateId }) => templateId)).toContain('dungeon_exit');
});

test('a player in stealth is kept from those who may attack him', async () => {
  const table = await layTable();
  const [ada, bo] = [await table.join('Ada'), await table.join('Bo', 'rogue', { level: 10 })];
  const seen = async () => {
    await table.step(6);
    return ada.session.entities.has(bo.session.playerId);
  };
  bo.session.castAbility('stealth');
  expect([await seen(), table.unitOf(bo).stealthed]).toEqual([true, true]);
  table.unitOf(ada).jailed = table.unitOf(bo).jailed = true;
  expect(await seen()).toBe(false);
  bo.session.castAbility('stealth');
  expect(await seen()).toBe(true);
});

test('a bystander sees the fight and hears what is said, and is sent nothing private', async () => {
  const table = await layTable();
  const { world } = table;
  const ada = await table.join('Ada', 'warrior', { copper: 987_654_321, level: 10 });
  const [bo, cy] = [await table.join('Bo'), await table.join('Cy')];
  const unit = table.unitOf(ada);
  teleport(world, table.unitOf(cy), { x: unit.pos.x, z: unit.pos.z + 80 });
  addItem(world.ctx, unit.id, 'ogre_toe_ring');
  unit.cooldowns.set('secret_cooldown', 60);
  const wolf = addMob(world, 'forest_wolf', { x: unit.pos.x, z: unit.pos.z + 2 }, 1, { hpBase: 500, aggroRadius: 0 });
  dealDamage(world.ctx, unit, wolf, 7, { school: 'fire' });
  ada.session.chat('hello all');
  ada.session.chat('/w Cy a secret word');
  await table.step(5);

  const shown = ({ session }: typeof ada) => session.entities.get(wolf.id) ?? expect.unreachable();
  expect([[...shown(ada).threat.keys()], shown(bo).threat.size]).toEqual([[unit.id], 0]);
  expect(
    [ada, bo, cy].map(({ events }) => eventsOf(events, 'damage').filter(({ amount }) => amount === 7).length),
  ).toEqual([1, 1, 0]);
  expect([bo, cy].map(({ events }) => eventsOf(events, 'log').flatMap(({ chat }) => chat?.words ?? []))).toEqual([
    ['hello all'],
    ['a secret word'],
  ]);

  handleDeath(world.ctx, wolf, unit);
  wolf.loot = { copper: 1, items: [{ itemId: 'secret_drop', count: 1, personalFor: [unit.id] }] };
  await table.step(5);
  expect([ada, bo].map((player) => shown(player).loot?.items.length)).toEqual([1, 0]);
  expect(shown(ada).threat.size).toBe(0);
  const secrets = /987654321|ogre_toe_ring|secret/;
  expect([ada, bo].map(({ socket }) => secrets.test(socket.heard.join()))).toEqual([true, false]);
  expect(JSON.stringify(Object.values(bo.session).filter((value) => typeof value === 'string'))).not.toContain(
    bo.token,
  );
});

test('a chosen target never flickers back, and a refused choice is taken back', async () => {
  const table = await layTable();
  const ada = await table.join('Ada');
  const { session, socket } = ada;
  const [first, second] = [...session.entities.values()].filter(({ kind }) => kind === 'npc').map(({ id }) => id);
  const held: string[] = [];
  const sending = vi.spyOn(socket, 'send').mockImplementation((text) => void held.push(String(text)));
  for (const id of [first, second, first]) session.targetEntity(id);
  sending.mockRestore();
  for (const text of held) {
    socket.send(text);
    await table.step();
    expect(session.player.targetId).toBe(first);
  }

  vi.spyOn(socket, 'send').mockImplementationOnce(() => {});
  session.targetEntity(second);
  await table.step(10);
  expect(session.player.targetId).toBe(second);
  await table.step();
  expect(session.player.targetId).toBe(first);
});

test('an attack that follows the tab key at once begins on the new target', async () => {
  const table = await layTable();
  const ada = await table.join('Ada');
  const unit = table.unitOf(ada);
  const wolves = [-1, 1].map((side) =>
    addMob(table.world, 'forest_wolf', { x: unit.pos.x + side, z: unit.pos.z + 2 }, 1, { aggroRadius: 0 }),
  );
  await table.step();
  const { session } = ada;
  session.targetEntity(wolves[0].id);
  session.startAutoAttack();
  await table.step();

  const frame = vi.fn();
  vi.stubGlobal('requestAnimationFrame', frame);
  const game = { world: session, online: session, settings: { get: () => true } } as unknown as RunningWorld;
  switchTarget(game, (world) => world.tabTarget());
  await table.step();
  frame.mock.lastCall?.[0]();
  expect(session.player.autoAttack).toBe(false);
  session.startAutoAttack();
  await table.step();
  expect(unit).toMatchObject({ targetId: wolves[1].id, autoAttack: true });
  expect(session.player.autoAttack).toBe(true);
});

test('a double click locks or sells one stack, and a talk goes on as if the realm had answered', async () => {
  const table = await layTable();
  const swords = [
    { itemId: 'worn_sword', count: 1 },
    { itemId: 'worn_sword', count: 1 },
  ];
  const ada = await table.join('Ada', 'warrior', { inventory: swords });
  const { session } = ada;
  const visit = async (wanted: (npc: typeof session.player) => boolean) => {
    teleport(table.world, table.unitOf(ada), [...session.entities.values()].find(wanted)?.pos ?? expect.unreachable());
    await table.step();
  };
  await visit(({ vendorItems }) => vendorItems.length > 0);
  const lock = () => session.setItemLocked('worn_sword', true, { slotIndex: 1, seen: swords[1] });
  expect([lock(), lock()]).toEqual([true, false]);
  const click = () => session.sellItem('worn_sword', 1, { slotIndex: 0 });
  expect([click(), click()]).toEqual([true, false]);
  await table.step();
  expect([session.inventory.length, session.vendorBuyback.length, click()]).toEqual([1, 1, true]);
  const greet = () => session.talkToNpc(session.player.id);
  expect([greet(), greet()]).toEqual([true, false]);

  session.acceptQuest('q_wolves');
  expect(session.questState('q_wolves')).toBe('active');
  teleport(table.world, table.unitOf(ada), { x: 100, z: 100 });
  await table.step();
  expect(session.questState('q_wolves')).toBe('available');
});

test('quick clicks sell what he saw, though the bags close up before the second is heard', async () => {
  const table = await layTable();
  const dear = { itemId: 'worn_sword', count: 1, instance: { signer: 'Ada' } };
  const inventory = [{ itemId: 'wolf_fang', count: 1 }, { itemId: 'worn_sword', count: 1 }, dear];
  const ada = await table.join('Ada', 'warrior', { inventory });
  const { session } = ada;
  const trader = [...session.entities.values()].find(({ vendorItems }) => vendorItems.length > 0);
  teleport(table.world, table.unitOf(ada), trader?.pos ?? expect.unreachable());
  await table.step();
  for (const slotIndex of [0, 1]) {
    const seen = session.inventory[slotIndex];
    session.sellItem(seen.itemId, 1, { slotIndex, seen });
  }
  await table.step();
  expect(session.inventory).toEqual([dear]);
});

test('a bystander is shown at once whom a townsman attends to, and how long another takes to mount', async () => {
  const table = await layTable();
  const ada = await table.join('Ada', 'warrior', { level: 20, ridingTrained: true, ownedMounts: ['valorsteed'] });
  const { session } = await table.join('Bob');
  const npc = [...session.entities.values()].find(({ vendorItems }) => vendorItems.length > 0) ?? expect.unreachable();
  const restFacing = expect.closeTo(npc.facing, 1);
  teleport(table.world, table.unitOf(ada), { x: npc.pos.x + 2, z: npc.pos.z });
  ada.session.greetNpc(npc.id);
  ada.session.toggleMounted();
  await table.step();
  // By this his anvil stays where it is while he turns.
  expect(npc.attention).toMatchObject({ restFacing });
  await table.step(5);
  const { id, mountCastRemaining } = table.unitOf(ada);
  expect(mountCastRemaining).toBeGreaterThan(0);
  expect(session.entities.get(id)?.mountCastRemaining).toBeCloseTo(mountCastRemaining);
});
