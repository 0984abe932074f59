// Coming, going and coming back, over real sockets.
import { expect, test, vi } from 'vitest';
import { emptyMoveInput } from '../../../src/game/content/shared/moveInput';
import { byeReasons, CONNECTION_LOST } from '../../../src/game/session/protocol';
import { addMob, eventsOf } from '../../../src/game/sim/world/testWorld';
import { layTable, type Player, retry, type Table, TestSocket } from './testClients';

async function startFight(table: Table, player: Player) {
  const { pos } = table.unitOf(player);
  const wolf = addMob(table.world, 'forest_wolf', { x: pos.x, z: pos.z + 2 }, 1, { hpBase: 5000, dmgBase: 1 });
  await table.step();
  player.session.targetEntity(wolf.id);
  player.session.startAutoAttack();
  await table.step(50);
  return wolf;
}

test('cut off for five seconds in a fight, he goes on as the same unit and hears nothing twice', async () => {
  const table = await layTable();
  const ada = await table.join('Ada');
  const { session } = ada;
  const wolf = await startFight(table, ada);
  const [unit, shownWolf] = [session.player, session.entities.get(wolf.id)];
  session.chat('before');
  session.setMoveInput({ ...emptyMoveInput(), strafeLeft: true }, null);
  session.sendInput();
  await table.step();

  const awaited = session.kal7ClaimAchievement('any');
  ada.socket.terminate();
  await table.step();
  const { x, z } = table.unitOf(ada).pos;
  await table.step(100);
  expect([session.connected, session.chat('unheard'), await awaited, ada.reports]).toEqual([
    false,
    false,
    false,
    ['lost 1/42'],
  ]);
  expect(table.unitOf(ada)).toMatchObject({ pos: { x, z }, inCombat: true });

  session.setMoveInput(emptyMoveInput(), null);
  await retry(table);
  expect(ada.reports).toEqual(['lost 1/42', 'back']);
  expect(session.player).toBe(unit);
  expect(session.entities.get(wolf.id)).toBe(shownWolf);
  expect([unit.hp, unit.targetId, shownWolf?.hp]).toEqual([table.unitOf(ada).hp, wolf.id, wolf.hp]);
  expect(eventsOf(ada.events, 'log').flatMap(({ chat }) => chat?.words ?? [])).toEqual(['before']);

  // The close of the socket that was given up must not count against the new one.
  ada.socket.onclose?.({} as never);
  expect([session.connected, ada.reports.length]).toEqual([true, 2]);
});

test('a second page takes the character over, and the first stays out even if it was away at the time', async () => {
  const table = await layTable();
  const first = await table.join('Ada');
  first.session.chat('/join world');
  await table.step();
  const second = table.open(first);
  await table.step();
  expect(table.world.ctx.channelSubs.size).toBe(0);
  vi.advanceTimersByTime(5000);
  expect([first.reports, first.session.sessionEnded]).toEqual([[byeReasons.takenOver], true]);
  expect(second.session.playerId).toBe(first.session.playerId);

  second.socket.terminate();
  const third = table.open(first);
  await table.step();
  await retry(table);
  expect([second.reports, third.reports]).toEqual([['lost 1/42', byeReasons.alreadyInWorld], []]);
  expect([third.session.connected, table.realm.live.playerCount]).toEqual([true, 1]);
});

test('a restarted realm is found again, with another id and another clock', async () => {
  const table = await layTable();
  const bo = await table.join('Bo');
  const ada = await table.join('Ada', 'warrior', { copper: 77, level: 10 });
  const { session } = ada;
  bo.session.logout();
  session.saveActionBarLayout({ forms: 1 });
  session.flushActionBarLayoutSave();
  session.chat('/join world');
  table.unitOf(ada).cooldowns.set('charge', 100);
  await table.step(40);
  const { playerId, time } = session;

  await table.realm.restart();
  await table.settle();
  await retry(table);
  expect(ada.reports).toEqual(['lost 1/42', 'back']);
  expect([session.playerId !== playerId, session.time < time]).toEqual([true, true]);
  expect([session.player.name, session.copper, session.entities.has(playerId)]).toEqual(['Ada', 77, false]);
  expect(session.player.cooldowns.get('charge')).toBeCloseTo(98, 0);
  expect(table.world.ctx.channelSubs.get(session.playerId)).toEqual(new Set(['world']));
  expect(session.resolvedAbility('charge')).not.toBeNull();
  expect([session.takeActionBarLayoutRestore(), session.takeActionBarLayoutRestore()]).toEqual([
    { forms: 1 },
    undefined,
  ]);
});

test('he looks for his realm for longer than three minutes, then gives up, and says so once', async () => {
  const table = await layTable();
  const ada = await table.join('Ada');
  await table.realm.pause();
  let seconds = 0;
  for (let attempt = 0; attempt < 46; attempt++) {
    await table.settle();
    for (let waited = 0; waited <= 100 && TestSocket.all.length === 0; waited++) {
      vi.advanceTimersByTime(100);
      if (!ada.session.sessionEnded) seconds += 0.1;
    }
  }
  const attempts = Array.from({ length: 42 }, (_, index) => `lost ${index + 1}/42`);
  expect(ada.reports).toEqual([...attempts, CONNECTION_LOST]);
  expect(seconds).toBeGreaterThan(180);
  await table.realm.start();
});

test('logging out leaves at once, but neither that nor a pulled plug ends a fight', async () => {
  const table = await layTable();
  const { live } = table.realm;
  const players = [await table.join('Calm'), await table.join('Fighter'), await table.join('Unplugged')];
  const [calm, fighter, unplugged] = players;
  const present = () => players.map(({ characterId }) => live.isInWorld(characterId));
  calm.session.logout();
  unplugged.session.close();
  await table.step();
  expect(present()).toEqual([false, true, true]);

  table.unitOf(unplugged).pos.x += 40;
  await startFight(table, fighter);
  fighter.session.logout();
  await table.step(20);
  expect(present()).toEqual([false, true, true]);
  table.realm.advance(60_000);
  await table.step();
  expect(present()).toEqual([false, false, false]);
  expect([table.world.ctx.players.size, table.savedOf(fighter)?.cls]).toEqual([0, 'warrior']);
});

test('keys hold for a second without a word, and a jump between two ticks counts', async () => {
  const table = await layTable();
  const ada = await table.join('Ada');
  const { session } = ada;
  const press = (keys: object) => {
    session.setMoveInput({ ...emptyMoveInput(), ...keys }, null);
    session.sendInput();
  };
  press({ jump: true });
  press({});
  await table.step();
  expect(session.player.onGround).toBe(false);

  await table.step(30);
  const { facing } = session.player;
  press({ turnLeft: true });
  await table.step(40);
  expect(Math.cos(session.player.facing - facing)).toBeCloseTo(-1);
});

test('goods that change hands are saved together before anybody is shown them; if that fails, nobody is', async () => {
  const onFailure = vi.fn();
  const table = await layTable({ onFailure });
  const [ada, bo] = [await table.join('Ada', 'warrior', { copper: 10 }), await table.join('Bo')];
  const pay = () => {
    const [from, to] = [ada, bo].map(({ session }) => table.world.ctx.players.get(session.playerId));
    if (from && to) [from.copper, to.copper] = [from.copper - 1, to.copper + 1];
    table.world.ctx.changedHands(ada.session.playerId, bo.session.playerId);
  };
  pay();
  await table.step();
  expect([table.savedOf(ada)?.copper, table.savedOf(bo)?.copper, bo.session.copper]).toEqual([9, 1, 1]);

  pay();
  vi.spyOn(table.realm.store.accounts, 'setCosmetics').mockImplementation(() => {
    throw new Error('the disk is full');
  });
  await table.step(2);
  expect([table.savedOf(ada)?.copper, table.savedOf(bo)?.copper, bo.session.copper]).toEqual([9, 1, 1]);
  expect([onFailure.mock.calls.length, bo.session.connected]).toEqual([1, false]);
});

test('he is saved on a new level, and within half a minute anyway', async () => {
  const table = await layTable();
  const ada = await table.join('Ada');
  table.world.setPlayerLevel(2, ada.session.playerId);
  await table.step();
  expect(table.savedOf(ada)?.level).toBe(2);
  Object.assign(table.world.ctx.players.get(ada.session.playerId) ?? {}, { copper: 5 });
  await table.step(600);
  expect([table.savedOf(ada)?.copper, ada.session.copper]).toEqual([5, 5]);
});
