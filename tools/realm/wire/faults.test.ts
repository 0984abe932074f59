// One creature or one player whose step fails, over real sockets, and what the others notice of it.
import { expect, test, vi } from 'vitest';
import { byeReasons } from '../../../src/game/session/protocol';
import { addMob } from '../../../src/game/sim/world/testWorld';
import { layTable, type Player, retry, type Table } from './testClients';

/** From now on reading it fails, so many times. */
function spoil(of: object | undefined, field: string, times = Infinity, error = new Error('spoilt')): void {
  let value = Reflect.get(of ?? {}, field);
  Object.defineProperty(of, field, {
    get() {
      if (times-- > 0) throw error;
      return value;
    },
    set(next) {
      value = next;
    },
  });
}

const recordOf = ({ world, realm }: Table, { characterId }: Player) =>
  world.ctx.players.get(realm.live.pidOf(characterId) ?? -1);

async function faultyTable() {
  const failures: unknown[] = [];
  const lines = vi.spyOn(console, 'error').mockImplementation(() => {});
  const table = await layTable({ outlivesFaults: true, onFailure: (error) => failures.push(error) });
  return {
    table,
    failures,
    lines,
    ada: await table.join('Ada', 'warrior', { copper: 77 }),
    bo: await table.join('Bo'),
  };
}

test('a faulty wolf and a faulty player go, the other plays on, and the player is back as last saved', async () => {
  const { table, failures, lines, ada, bo } = await faultyTable();
  const { live } = table.realm;
  const wolf = addMob(table.world, 'forest_wolf', { x: 0, z: 40 });
  spoil(wolf, 'combatTimer', 1);
  await table.step(3);
  expect([table.world.entities.get(wolf.id), lines.mock.calls.length]).toEqual([wolf, 1]);
  expect(lines.mock.calls[0][0]).toMatch(/^Forest Wolf \(forest_wolf\) .*spoilt \| at .*$/);
  spoil(wolf, 'combatTimer');
  await table.step(3);
  expect([table.world.entities.has(wolf.id), lines.mock.calls.length]).toEqual([false, 2]);

  const held = bo.session.playerId;
  for (const again of [1, 2]) {
    Object.assign(recordOf(table, ada) ?? {}, { copper: 999 });
    spoil(recordOf(table, ada), 'playtimeSeconds');
    await table.step();
    expect([live.isInWorld(ada.characterId), table.savedOf(ada)?.copper]).toEqual([false, 77]);
    await retry(table);
    expect([ada.session.copper, ada.reports.length]).toEqual([77, 2 * again]);
  }
  spoil(recordOf(table, ada), 'playtimeSeconds');
  await table.step();
  expect([ada.reports.at(-1), ada.session.sessionEnded]).toEqual([byeReasons.keepsFailing, true]);
  expect((await table.dial(ada)).sentAway).toBe(byeReasons.keepsFailing);
  table.realm.advance(600_000);
  table.open(ada);
  await table.step();
  expect(live.isInWorld(ada.characterId)).toBe(true);

  bo.session.chat('still here');
  await table.step();
  expect([bo.reports, bo.session.connected, bo.session.playerId, failures]).toEqual([[], true, held, []]);
  expect(bo.events.some((event) => event.type === 'log' && event.chat?.words === 'still here')).toBe(true);
});

test.each<[string, (table: Table, ada: Player) => void]>([
  [
    'an error of the store',
    (table, ada) =>
      spoil(recordOf(table, ada), 'playtimeSeconds', 1, Object.assign(new Error('spoilt'), { code: 'SQLITE_IOERR' })),
  ],
  [
    'goods that have just passed',
    (table, ada) => {
      spoil(recordOf(table, ada), 'playtimeSeconds', 1);
      table.world.ctx.changedHands(ada.session.playerId);
    },
  ],
  [
    'goods that pass after the fault',
    (table, ada) => {
      spoil(recordOf(table, ada), 'playtimeSeconds', 1);
      const emit = () => table.world.ctx.changedHands(ada.session.playerId) ?? false;
      table.world.ctx.delayedEvents.push({ at: 0, event: { type: 'log', text: '', color: '' }, guard: emit });
    },
  ],
  [
    'the twenty-first fault within a minute',
    (table) => {
      for (let count = 0; count < 21; count++)
        spoil(addMob(table.world, 'forest_wolf', { x: 3 * count, z: 40 }), 'combatTimer', 1);
    },
  ],
])('ends the realm: %s', async (_, fail) => {
  const { table, failures, ada } = await faultyTable();
  fail(table, ada);
  await table.step();
  expect(failures).toEqual([expect.objectContaining({ message: 'spoilt' })]);
});
