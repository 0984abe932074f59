// Whatever comes up a socket: it is refused, nothing changes, and the others play on.
import { expect, onTestFinished, test, vi } from 'vitest';
import { refusals } from '../../../src/game/session/api/refusals';
import { byeReasons } from '../../../src/game/session/protocol';
import { commandNames, commands, encodeCommand } from '../../../src/game/sim/world/commands';
import { nested, rightArguments, wrongArguments } from '../../../src/game/sim/world/testCommands';
import type { TestCharacter } from '../testRealm';
import { enterSecondGame } from './played/secondGameTable';
import { layTable, type Table, TestSocket } from './testClients';

type Attack = (table: Table, own: TestCharacter, victim: TestCharacter) => Promise<TestSocket>;

function saying(...texts: (string | Buffer)[]): Attack {
  return async (table, own) => {
    const socket = await table.dial(own);
    for (const text of texts) socket.send(text);
    return socket;
  };
}

const deep = `${'['.repeat(15_000)}${']'.repeat(15_000)}`;
const STAYS = 'stays';
const CUT = 'is cut off';

const ATTACKS: Record<string, [outcome: string, Attack]> = {
  'no greeting': [
    byeReasons.rejected,
    async (table) => {
      const socket = await table.dial();
      table.realm.advance(5001);
      return socket;
    },
  ],
  'a command before the greeting': [
    byeReasons.rejected,
    async (table) => {
      const socket = await table.dial();
      socket.say({ cmd: 'chat', text: 'hello' });
      return socket;
    },
  ],
  "another's character": [
    refusals.characterNotFound,
    (table, own, { characterId }) => table.dial({ ...own, characterId }),
  ],
  'an invented token': [refusals.notAuthenticated, (table, own) => table.dial({ ...own, token: 'f'.repeat(64) })],
  'a token that is logged out while it plays': [
    byeReasons.signedOut,
    async (table, { accountId, ...own }) => {
      const token = table.realm.store.tokens.issue('session', accountId);
      const socket = await table.dial({ ...own, accountId, token });
      await Object.assign(table.realm.client(), { token }).logout();
      expect((await table.dial({ ...own, accountId, token })).sentAway).toBe(refusals.notAuthenticated);
      return socket;
    },
  ],
  'a token that is no text': [byeReasons.rejected, (table, own) => table.dial(own, { token: true as never })],
  'another version': [byeReasons.otherVersion, (table, own) => table.dial(own, { version: 'old' })],
  'another profile': [refusals.characterNotFound, (table, own) => table.dial(own, { profile: 'kal7-gameplay-port' })],
  'a blocked address': [
    byeReasons.rejected,
    async (table, own) => {
      const { addresses } = table.realm.store;
      addresses.block('127.0.0.1', own.accountId, '', null);
      const socket = await table.dial(own);
      addresses.unblock('127.0.0.1');
      return socket;
    },
  ],
  'a foreign page': [refusals.foreignOrigin, (table, own) => table.dial(own, {}, 'https://elsewhere.example')],
  'what is no JSON': [byeReasons.rejected, saying('{"cmd":')],
  'a binary frame': [byeReasons.rejected, saying(Buffer.from('{"cmd":"sort_inventory"}'))],
  'an oversized frame': [CUT, saying(JSON.stringify({ cmd: 'chat', text: 'a'.repeat(33_000) }))],
  'a flood': [byeReasons.tooFast, saying(...Array(300).fill('{"cmd":"stop_auto_attack"}'))],
  'a few that take long to parse': [byeReasons.tooFast, saying(...Array(9).fill(`{"cmd":${deep}}`))],
  'deep nesting': [STAYS, saying(`{"cmd":"save_action_bar_layout","layout":{"a":${deep}}}`, `{"cmd":${deep}}`)],
  'a prototype': [
    STAYS,
    saying(
      '{"__proto__":{"cmd":"unstuck"}}',
      '{"cmd":"apply_talents","allocation":{"spec":null,"rows":{"__proto__":"a"}}}',
    ),
  ],
  'keys that are no flags': [
    STAYS,
    saying('{"t":"input","seq":1,"mi":{"f":50}}', '{"t":"input","seq":2,"mi":null,"facing":1e999}'),
  ],
  "a surplus argument that names another's unit": [
    STAYS,
    async (table, own, victim) => {
      const socket = await table.dial(own);
      const pid = table.unitOf(victim).id;
      socket.say({ cmd: 'discard_item', item: 'wolf_fang', pid, playerId: pid, args: ['wolf_fang', 1, null, pid] });
      return socket;
    },
  ],
  'wrong types for every command': [
    STAYS,
    async (table, own) => {
      const socket = await table.dial(own);
      for (const name of commandNames.filter((each) => commands[each].wire !== null)) {
        const frame = encodeCommand(name, rightArguments(name) as never);
        for (const args of wrongArguments(name)) {
          socket.say({
            ...frame,
            ...Object.fromEntries(commands[name].fields.map(([field], index) => [field, args[index]])),
            rid: nested(3),
          });
        }
        await socket.settle();
        table.realm.advance(1000);
      }
      return socket;
    },
  ],
};

test('hostile sockets', async () => {
  const table = await layTable();
  const bystander = await table.join('Ada', 'warrior', { inventory: [{ itemId: 'wolf_fang', count: 3 }] });
  const own = table.realm.addCharacter('Mal');
  // He enters once, and his unit lingers through all that follows.
  await table.dial(own);
  const state = () =>
    [bystander, own].map((each) => {
      const { playtimeSeconds, restedXp, ...saved } = table.world.saveCharacter(table.unitOf(each).id);
      return [saved, table.world.ctx.players.get(table.unitOf(each).id)?.actionBarLayout];
    });
  // Past the first look round, which notes where they stand.
  await table.step(20);
  const before = state();

  for (const [what, [outcome, attack]] of Object.entries(ATTACKS)) {
    const socket = await attack(table, own, bystander);
    await table.step(2);
    expect.soft(socket.sentAway ?? (socket.readyState === socket.OPEN ? STAYS : CUT), what).toBe(outcome);
    expect.soft(state(), what).toEqual(before);
    expect.soft([bystander.reports, bystander.session.tickCount], what).toEqual([[], table.world.tickCount]);
    expect.soft(socket.heard.join(), what).not.toContain('wolf_fang');
  }
});

test('whoever says no more than he may stays, though the realm was held up and hears it all at once', async () => {
  const table = await layTable();
  const socket = await table.dial(table.realm.addCharacter('Ada'));
  await table.step(2);
  table.realm.advance(40_000);
  for (let second = 0; second < 40; second++) {
    for (let said = 0; said < 50; said++) socket.say({ cmd: 'stop_auto_attack' });
    await socket.settle();
  }
  await table.step(3);
  expect([socket.readyState, socket.sentAway]).toEqual([socket.OPEN, undefined]);
});

test('a command that throws is refused, and the world goes on', async () => {
  const table = await layTable();
  const ada = await table.join('Ada');
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(commands.sortInventory, 'rule').mockImplementationOnce(() => {
    throw new Error('a fault of ours');
  });
  const outcomes = [1, 2].map(() => ada.session.cmdWithOutcome({ cmd: 'sort_inventory' }));
  await table.step();
  expect([await Promise.all(outcomes), logged.mock.calls.length]).toEqual([[false, true], 1]);
  expect(ada.socket.frames.slice(-3).map(({ t }) => t)).toEqual(['snap', 'outcome', 'outcome']);
});

test('the limits of a realm and of an account; and a save that cannot be read is left as it is', async () => {
  const table = await layTable({ cap: 4 });
  const { realm } = table;
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const future = realm.addCharacter('Future', 'warrior', { version: 2 as never, copper: 5 });
  const first = realm.addCharacter('Aa');
  const fellows = ['Ab', 'Ac', 'Ad'].map((name) => realm.addCharacter(name, 'mage', undefined, first.accountId));
  const reasons = [];
  for (const each of [future, first, ...fellows, realm.addCharacter('Ba'), realm.addCharacter('Ca')]) {
    reasons.push((await table.dial(each)).sentAway);
  }
  const admitted = undefined;
  expect(reasons).toEqual([
    byeReasons.rejected,
    admitted,
    admitted,
    admitted,
    byeReasons.crowdedAccount,
    admitted,
    byeReasons.full,
  ]);
  await realm.restart();
  expect(table.savedOf(future)).toMatchObject({ version: 2, copper: 5 });
});

test('a socket that answers no ping is closed without a reason, so that its client may come back', async () => {
  const table = await layTable();
  const ada = await table.join('Ada');
  ada.socket.pause();
  table.realm.advance(30_001);
  // What he may have said meanwhile is heard first.
  for (let look = 0; look < 2; look++) {
    table.realm.step();
    await fetch(`${table.realm.url}/api/status`);
  }
  ada.socket.resume();
  await table.settle();
  expect([ada.reports, table.realm.live.isInWorld(ada.characterId)]).toEqual([['lost 1/42'], true]);
});

test('an address has forty sockets, greeted or not, and this machine many more', async () => {
  const table = await layTable({ proxies: ['127.0.0.1'] });
  onTestFinished(() => {
    TestSocket.address = '';
  });
  async function dialFrom(address: string, count: number): Promise<TestSocket[]> {
    TestSocket.address = address;
    return Promise.all(Array.from({ length: count }, () => table.dial()));
  }
  const refused = (sockets: TestSocket[]) => sockets.flatMap(({ sentAway }) => sentAway ?? []);

  const household = await dialFrom('192.0.2.7', 40);
  expect(refused(household)).toEqual([]);
  expect(refused(await dialFrom('192.0.2.7', 1))).toEqual([byeReasons.crowdedAddress]);
  expect(refused(await dialFrom('192.0.2.8', 1))).toEqual([]);
  expect(refused(await dialFrom('::ffff:127.0.0.1', 41))).toEqual([]);
  household[0].close();
  await table.step();
  expect(refused(await dialFrom('192.0.2.7', 2))).toEqual([byeReasons.crowdedAddress]);

  // Those that have gone on to the second game count as well.
  TestSocket.address = '192.0.2.9';
  await enterSecondGame(table, 'Lanca', 'paladin');
  expect(refused(await dialFrom('192.0.2.9', 40))).toEqual([byeReasons.crowdedAddress]);
});

test('a reader who falls a megabyte behind is cut off without a reason, and may resume', async () => {
  const table = await layTable();
  const bystander = await table.join('Ada');
  const slow = table.realm.addCharacter('Slow');
  const socket = await table.dial(slow);
  await table.step();
  const { id } = table.unitOf(slow);
  socket.pause();
  // The system's own buffers take some megabytes first.
  const notices = 200;
  for (let notice = 0; notice < notices; notice++) {
    table.world.ctx.notice(id, 'a'.repeat(250_000));
    table.realm.step();
    await bystander.socket.settle();
  }
  socket.resume();
  await table.step();
  expect([socket.readyState, socket.sentAway]).toEqual([socket.CLOSED, undefined]);
  expect(socket.heard.length).toBeLessThan(notices);
  expect([bystander.reports, bystander.session.tickCount]).toEqual([[], table.world.tickCount]);

  const again = await table.dial(slow, { resume: true });
  await table.step();
  expect(again.frames).toMatchObject([{ t: 'welcome', pid: id }, { reset: true }]);
});
