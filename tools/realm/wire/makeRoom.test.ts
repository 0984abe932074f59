import { expect, it } from 'vitest';
import { byeReasons } from '../../../src/game/session/protocol';
import { type Body, whoMakesRoom } from './makeRoom';
import { layTable } from './testClients';

const household = (address: string, count: number, ...left: (number | null)[]): Body[] =>
  Array.from({ length: count }, (_, index) => ({ address, leftAtMs: left[index % left.length] }));

it.each<[string, Body[], Body | undefined]>([
  ['nobody, while all are played', household('10.0.0.1', 200, null), undefined],
  ['none of twenty friends whose line was just cut', household('10.0.0.1', 20, 90_000), undefined],
  [
    'the one who has been away longest',
    household('10.0.0.1', 3, 50_000, 40_000, 90_000),
    { address: '10.0.0.1', leftAtMs: 40_000 },
  ],
  [
    'one of a household that has left more than it may play',
    [...household('10.0.0.1', 20, 50_000), ...household('10.0.0.2', 41, 99_000)],
    { address: '10.0.0.2', leftAtMs: 99_000 },
  ],
  ['nobody at once behind a proxy that nobody named', household('127.0.0.1', 100, 99_000), undefined],
])('%s', (_, bodies, expected) => {
  expect(whoMakesRoom(bodies, 100_000)).toEqual(expected);
});

it('a newcomer takes the place of a body on a full realm; its player is saved, and comes back when there is room', async () => {
  const table = await layTable({ cap: 2 });
  const { realm } = table;
  const ada = await table.join('Ada', 'warrior', { copper: 5 });
  await table.join('Bo');
  const online = async () => (await realm.client().realmStatus(realm.url)).players;
  Object.assign(table.world.ctx.players.get(ada.session.playerId) ?? {}, { copper: 6 });
  ada.socket.terminate();
  await table.step();
  expect(await online()).toBe(1);

  const newcomer = realm.addCharacter('Cy');
  expect((await table.dial(newcomer)).sentAway).toBe(byeReasons.full);
  realm.advance(20_000);
  const entered = await table.dial(newcomer);
  await table.step();
  expect([entered.sentAway, realm.live.isInWorld(ada.characterId), table.savedOf(ada)?.copper]).toEqual([
    undefined,
    false,
    6,
  ]);

  const early = await table.dial(ada, { resume: true });
  expect([early.sentAway, early.readyState]).toEqual([undefined, early.CLOSED]);
  entered.say({ cmd: 'logout' });
  await table.step(2);
  expect((await table.dial(ada, { resume: true })).frames[0]).toMatchObject({ t: 'welcome' });
  expect(await online()).toBe(2);
});
