// The realm as a process: killed outright, started twice, and told things from the command line.
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { expect, it, onTestFinished, vi } from 'vitest';
import { WebSocket } from 'ws';
import type { InventoryEntry } from '../../src/game/content/items/item';
import { countInStacks } from '../../src/game/content/items/stacks';
import { GameSession } from '../../src/game/session/gameSession';
import { copiesFolder, copiesOf } from './copies/copies';
import { startRealm } from './startRealm';
import { Database } from './store/database';
import { databasePath, openStore } from './store/store';
import { type TestCharacter, type TestRealm, testRealm } from './testRealm';
import { Table } from './wire/testClients';

const HERB = 'silverleaf_herb';
const HOARDER = 'Hoarder';
const PURSE = 100_000;
const HERBS = 400;
/** After how many coins shown to the hoarder the realm is killed, in each of its lives. */
const KILLED_AFTER = [1, 7, 20, 3, 45];

function run(script: string, ...args: string[]): ChildProcess {
  const child = spawn(process.execPath, ['--import', 'tsx', `tools/realm/${script}`, ...args]);
  onTestFinished(() => void child.kill('SIGKILL'));
  return child;
}

async function outcomeOf(child: ChildProcess): Promise<{ code: number; said: string }> {
  let said = '';
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', (text) => (said += text));
  const [code] = await once(child, 'close');
  return { code, said };
}

/** The address in the first line that it prints. */
async function addressOf(child: ChildProcess): Promise<string> {
  const died = outcomeOf(child).then(({ said }) => [said]);
  const [line] = await Promise.race([once(createInterface(child.stdout as NodeJS.ReadableStream), 'line'), died]);
  return /http:\/\/[\d.]+:\d+/.exec(line)?.[0] ?? expect.unreachable(line);
}

function goodsOf(data: string, characters: TestCharacter[]): { copper: number; herbs: number }[] {
  const store = openStore(data, Date.now);
  const saves = characters.map(({ accountId, characterId }) => store.characters.owned(accountId, characterId)?.saved);
  store.db.close();
  return saves.map((saved) => {
    const { copper, inventory }: { copper: number; inventory: InventoryEntry[] } = JSON.parse(saved ?? '');
    return { copper, herbs: countInStacks(inventory, HERB) };
  });
}

it('killed again and again, it loses and doubles nothing that changed hands', async () => {
  const realm = await testRealm({ now: Date.now });
  onTestFinished(() => realm.stop());
  const inventory = Array.from({ length: HERBS / 20 }, () => ({ itemId: HERB, count: 20 }));
  const traders = ['Ada', 'Bryn', 'Cole'].map((name) => realm.addCharacter(name, 'mage', { copper: PURSE, inventory }));
  const everybody = [realm.addCharacter(HOARDER, 'mage', { inventory: [] }), ...traders];
  await realm.pause();

  let hoard = 0;
  for (const coins of KILLED_AFTER) {
    const child = run('testMarket.ts', realm.data, HERB, HOARDER);
    const url = await addressOf(child);
    // The kill follows at once on the snapshot that shows the coin.
    class WatchedSocket extends WebSocket {
      override emit(event: string, ...given: unknown[]): boolean {
        const heard = super.emit(event, ...given);
        if (sessions[0].copper >= hoard + coins) child.kill('SIGKILL');
        return heard;
      }
    }
    vi.stubGlobal('WebSocket', WatchedSocket);
    const sessions = everybody.map(({ token, characterId }) => new GameSession(token, characterId, 'mage', url));
    await once(child, 'close');
    for (const session of sessions) session.close();
    vi.unstubAllGlobals();

    const goods = goodsOf(realm.data, everybody);
    const total = (what: 'copper' | 'herbs') => goods.reduce((sum, held) => sum + held[what], 0);
    expect([total('copper'), total('herbs')]).toEqual([3 * PURSE, 3 * HERBS]);
    expect(sessions[0].copper).toBeGreaterThanOrEqual(hoard + coins);
    expect(goods[0].copper).toBeGreaterThanOrEqual(sessions[0].copper);
    expect(goods[0].herbs).toBeGreaterThanOrEqual(countInStacks(sessions[0].inventory, HERB));
    hoard = goods[0].copper;
  }
});

it('writes both sides of a hand-over or neither, and stops when it cannot', async () => {
  const failures: unknown[] = [];
  const realm = await testRealm({ onFailure: (error) => failures.push((error as Error).message) });
  onTestFinished(() => realm.stop());
  const table = new Table(realm);
  const pair = [realm.addCharacter('Giver', 'mage', { copper: 10 }), realm.addCharacter('Taker', 'mage', {})];
  const sockets = [await table.dial(pair[0]), await table.dial(pair[1])];
  await table.step();
  const heard = sockets.map((socket) => socket.heard.length);

  realm.store.db.exec(`CREATE TRIGGER full_disk BEFORE UPDATE ON characters WHEN NEW.name = 'Taker'
    BEGIN SELECT RAISE(ABORT, 'the disk is full'); END`);
  const [giver, taker] = realm.live.world.ctx.players.values();
  [giver.copper, taker.copper] = [0, 10];
  realm.live.world.ctx.changedHands(giver.entityId, taker.entityId);
  await table.step(2);
  expect(failures).toEqual(['the disk is full']);
  expect(sockets.map((socket) => socket.heard.length)).toEqual(heard);
  await realm.pause();
  expect(goodsOf(realm.data, pair).map(({ copper }) => copper)).toEqual([10, 0]);
});

it('leaves a save that it cannot read as it is, and lets nobody in on it', async () => {
  const realm = await testRealm();
  onTestFinished(() => realm.stop());
  const character = realm.addCharacter('Damaged');
  for (const saved of ['{"version":1,"cls":"warr', 'null', '{"version":2,"cls":"warrior"}']) {
    realm.store.db.run('UPDATE characters SET saved = ?', saved);
    expect((await new Table(realm).dial(character)).sentAway).toBeDefined();
    await realm.restart();
    expect(realm.store.characters.named('Damaged')?.saved).toBe(saved);
  }
});

it('refuses a second realm on its data, obeys its keeper while it runs, and saves at a Ctrl-C', async () => {
  const realm = await testRealm({ now: Date.now });
  onTestFinished(() => realm.stop());
  const character = realm.addCharacter('Orla');
  realm.store.addresses.block('192.0.2.7', character.accountId, '', null);
  await realm.pause();
  const cli = (...args: string[]) => run('cli.ts', ...args, '--data', realm.data);
  const child = cli('--port', '0');
  const url = await addressOf(child);

  await expect(startRealm({ data: realm.data, port: 0 })).rejects.toThrow('Another realm is running');
  const orders = [
    'grant Nobody admin',
    'grant orla_ACCOUNT admin',
    'unblock ::ffff:192.0.2.7',
    'copy',
    'copy now',
    'restore',
  ];
  const outcomes = await Promise.all(orders.map((order) => outcomeOf(cli(...order.split(' ')))));
  expect(outcomes.map(({ code }) => code)).toEqual([1, 0, 0, 0, 1, 1]);
  expect(openStore(realm.data, Date.now).addresses.isBlocked('192.0.2.7')).toBe(false);
  expect(copiesOf(realm.data)).toHaveLength(1);

  // One that still runs from before an update.
  const db = new Database(databasePath(realm.data));
  const version = db.count('SELECT user_version AS count FROM pragma_user_version');
  db.exec(`PRAGMA user_version = ${version - 1}`);
  expect(await outcomeOf(cli('grant', 'orla_account', 'viewer'))).toMatchObject({ code: 1 });
  expect(db.count('SELECT user_version AS count FROM pragma_user_version')).toBe(version - 1);
  db.exec(`PRAGMA user_version = ${version}`);
  db.close();

  const socket = await new Table({ url } as TestRealm).dial(character);
  expect(socket.frames[0]).toMatchObject({ t: 'welcome', accountAdmin: { roles: ['admin'], permissions: ['*'] } });

  child.kill('SIGINT');
  const outcome = await outcomeOf(child);
  // There it kills outright; only the key itself does not.
  if (process.platform === 'win32') return;
  expect(outcome).toEqual({ code: 0, said: expect.stringContaining('Everybody has been saved (1).') });
  expect(goodsOf(realm.data, [character])).toEqual([{ copper: 0, herbs: 0 }]);
});

it('makes a whole copy, though another is asked for meanwhile', async () => {
  const realm = await testRealm();
  onTestFinished(() => realm.stop());
  realm.store.db.run(`INSERT INTO accounts (username, created_at, attribution)
    WITH RECURSIVE counted(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM counted WHERE n < 20000)
    SELECT n, 0, hex(zeroblob(1000)) FROM counted`);
  const copies = [1, 2, 3].map(() => outcomeOf(run('cli.ts', 'copy', '--data', realm.data)));
  expect((await Promise.all(copies)).map(({ code }) => code)).toEqual([0, 0, 0]);
  const copy = new Database(databasePath(join(copiesFolder(realm.data), copiesOf(realm.data)[0])));
  expect(copy.count('SELECT count(*) AS count FROM accounts')).toBe(20_000);
  copy.close();
});

it('is started by npm without a runner in between, which would kill it when it is busy at a Ctrl-C', () => {
  const { scripts } = JSON.parse(readFileSync('package.json', 'utf8'));
  for (const name of ['start', 'serve', 'realm']) expect(scripts[name]).toMatch(/^node /);
});
