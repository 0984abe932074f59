// The realm from the command line: `npm start`, `npm run serve` and `npm run realm`.
import { existsSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { isAdminRole } from '../../src/admin/rights';
import { networkAddress } from './callerAddress';
import { dayOf } from './copies/copies';
import { makeCopy } from './copies/makeCopy';
import { restoreCopy } from './copies/restore';
import { DiskTrouble, inPlainWords } from './copies/trouble';
import { isEveryAddress, ownAddresses } from './ownAddresses';
import {
  defaultSettings,
  isLoopback,
  parseCommandLine,
  type RealmSettings,
  SWITCHES_HELP,
  switchesKeptByNpm,
} from './settings';
import type { RealmOptions, RunningRealm } from './startRealm';
import { Database } from './store/database';
import { lockDataFolder } from './store/lock';
import { isOutdated } from './store/migrations';
import { databasePath, openStore, type Store } from './store/store';

type Given = Partial<RealmSettings>;

const HELP = `npm start -- [switches]                   the dev server, and a realm with stand-ins behind it
npm run serve -- [switches]               the built game and its realm, on one port
npm run realm -- [switches]               a realm alone
npm run realm -- grant <username> <role>  gives a registered account a role: admin, moderator or viewer
npm run realm -- unblock <address>        lets a blocked address in again, with its household
npm run realm -- copy                     makes a copy of the data now, though the realm may be running
npm run realm -- restore [day]            goes back to the newest copy, or to that of a day such as 2030-01-31
npm run realm -- sounds [folder]          has the built game play the sounds that you laid into it

${SWITCHES_HELP}`;

function fail(error: unknown): never {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}

async function start(options: RealmOptions): Promise<RunningRealm> {
  // Only now the whole game is loaded, which granting a role can do without.
  const { startRealm } = await import('./startRealm');
  const realm = await startRealm({
    ...options,
    outlivesFaults: true,
    onFailure(error) {
      const why = error instanceof DiskTrouble ? error.message : error;
      console.error('The realm has stopped, rather than show anything that it could not keep.', why);
      process.exit(1);
    },
  });
  // A Ctrl-C may come twice, from the terminal and from npm.
  let stopping = false;
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
    process.on(signal, () => {
      if (stopping) return;
      stopping = true;
      const players = realm.realms.playerCount;
      realm.stop().then(() => {
        console.log(`${players > 0 ? `Everybody has been saved (${players}). ` : ''}The realm is closed.`);
        process.exit(0);
      }, fail);
    });
  }
  return realm;
}

function announce({ settings, frontUrl }: RunningRealm, host = settings.host): void {
  console.log(`The realm ${settings.name} is open at ${frontUrl}. Its data is in ${settings.data}.`);
  const { protocol, hostname } = new URL(frontUrl);
  if (isLoopback(hostname) || protocol === 'https:') return;
  const others = isEveryAddress(host) && !settings.publicUrl ? ownAddresses().slice(1) : [];
  if (others.length > 0) {
    const at = (address: string) => Object.assign(new URL(frontUrl), { hostname: address }).origin;
    const urls = others.map(({ address, adapter }) => `${at(address)} (${adapter})`);
    console.log(`Whoever can't reach that may find it at ${urls.join(' or ')}.`);
  }
  console.log('Plain HTTP hides no password: tell your guests not to use one that they use elsewhere.');
}

/** Elsewhere there is no browser to open, and trying to ends in a page of errors. */
const hasScreen = process.platform !== 'linux' || Boolean(process.env.DISPLAY || process.env.WAYLAND_DISPLAY);

async function withDevServer({ host, port, ...given }: Given): Promise<void> {
  const [{ createServer }, { besideRealm }, { reachableName }] = await Promise.all([
    import('vite'),
    import('./devServer'),
    import('./startRealm'),
  ]);
  // Only the dev server reaches it, and passes on who is calling.
  const realm = await start({ standIns: true, ...given, port: 0, proxies: [defaultSettings.host] });
  const { data, publicUrl } = realm.settings;
  const allowedHosts = publicUrl ? [new URL(publicUrl).hostname] : [];
  const page = await createServer({
    server: { ...besideRealm(realm.url, data), host, port, allowedHosts, open: hasScreen },
  });
  await page.listen();
  const bound = page.httpServer?.address() as AddressInfo;
  realm.frontUrl = publicUrl || `http://${host ? reachableName(host, bound) : 'localhost'}:${bound.port}`;
  announce(realm, host);
}

async function withBuiltGame(given: Given): Promise<void> {
  const { BUILT_GAME, buildWhenNeeded } = await import('./builtGame');
  await buildWhenNeeded();
  const realm = await start({ ...given, site: BUILT_GAME });
  await realm.realms.reachAll();
  announce(realm);
}

function dataOf({ data = defaultSettings.data }: Given): string {
  if (!existsSync(databasePath(data))) throw new Error(`No realm has its data in ${data}.`);
  return data;
}

/**
 * Keeps no lock: a running realm reads roles and blocks anew each time. But one from before an update would find its data
 * changed under it, and let nobody sign in any more.
 */
function storeIn(given: Given): Store {
  const data = dataOf(given);
  const db = new Database(databasePath(data));
  const isOld = isOutdated(db);
  db.close();
  try {
    if (isOld) lockDataFolder(data)();
  } catch (cause) {
    throw new Error('The realm that runs is older than this command. Stop it and start it again first.', { cause });
  }
  return openStore(data, Date.now);
}

function grant(given: Given, username?: string, role?: string): void {
  if (!username || !role || !isAdminRole(role)) throw new Error(HELP);
  const { db, accounts } = storeIn(given);
  const account = accounts.byName(username);
  if (account) accounts.grant(account.id, role);
  db.close();
  if (!account) throw new Error(`Nobody has registered as ${username}.`);
  console.log(
    `${account.username} now has the role ${role}: at /admin at once, in the game from the next time a character enters.`,
  );
}

/** For a keeper who has been shut out himself. */
function unblock(given: Given, typed = ''): void {
  const address = networkAddress(typed);
  if (!address) throw new Error(HELP);
  const { db, addresses } = storeIn(given);
  const unblocked = addresses.unblock(address);
  db.close();
  if (unblocked.length === 0) throw new Error(`${address} is not blocked.`);
  console.log(`${address} is not blocked any more, nor is anybody in its household.`);
}

/** A running realm has this done each day. */
function copy(given: Given): void {
  const data = dataOf(given);
  try {
    console.log(`A copy of the realm's data lies in ${makeCopy(data, dayOf(Date.now()))}.`);
  } catch (error) {
    throw inPlainWords(error, data);
  }
}

function restore({ data = defaultSettings.data }: Given, day?: string): void {
  const wasThere = existsSync(databasePath(data));
  const { aside, ...copy } = restoreCopy(data, day);
  const former = wasThere ? ` What was there lies in ${aside}.` : '';
  console.log(`The realm's data in ${data} is that of ${copy.day}.${former}`);
}

async function sounds(_: Given, site?: string): Promise<void> {
  const [{ BUILT_GAME }, { writeSoundPack }] = await Promise.all([import('./builtGame'), import('../page/soundPack')]);
  const { sounds, strangers } = await writeSoundPack(site ?? BUILT_GAME);
  console.log(`The game plays the ${sounds} sounds in ${site ?? BUILT_GAME} from the next time a page is opened.`);
  if (strangers.length > 0) console.log(`It knows no sound by the name of ${strangers.join(', ')}.`);
}

const commands: Record<string, (given: Given, ...words: string[]) => unknown> = {
  run: async (given) => announce(await start(given)),
  dev: withDevServer,
  serve: withBuiltGame,
  grant,
  unblock,
  copy,
  restore,
  sounds,
  help: () => console.log(HELP),
};
/** How many words may follow each; any other takes none. */
const MOST_WORDS: Record<string, number> = { grant: 2, unblock: 1, restore: 1, sounds: 1 };

try {
  const args = process.argv.slice(2);
  const { words, given } = parseCommandLine(args.includes('--help') ? ['help'] : args);
  // What npm hands on of a switch may stand before the command.
  const at = words.findIndex((word) => Object.hasOwn(commands, word));
  const last = at + (MOST_WORDS[words[at]] ?? 0);
  const own = words.slice(Math.max(at, 0), last + 1);
  const strays = words.filter((_, index) => index < at || index > last);
  const kept = switchesKeptByNpm(own, strays);
  if (kept?.areOurs) throw new Error(kept.hint);
  if (strays.length > 0) throw new Error(`There is no use for "${strays[0]}" here.\n\n${HELP}`);
  const [command = 'run', ...rest] = own;
  await commands[command](given, ...rest);
  if (kept) console.log(kept.hint);
} catch (error) {
  fail(error);
}
