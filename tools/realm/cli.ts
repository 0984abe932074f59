// The realm from the command line: `npm start`, `npm run serve` and `npm run realm`.
import { existsSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { isAdminRole } from '../../src/admin/rights';
import { defaultSettings, isLoopback, parseCommandLine, type RealmSettings, SWITCHES_HELP } from './settings';
import type { RealmOptions, RunningRealm } from './startRealm';
import { databasePath, openStore } from './store/store';

type Given = Partial<RealmSettings>;

const HELP = `npm start -- [switches]                  the dev server, and a realm with stand-ins behind it
npm run serve -- [switches]              the built game and its realm, on one port
npm run realm -- [switches]              a realm alone
npm run realm -- grant <username> admin  makes a registered account an administrator
npm run realm -- sounds [folder]         has the built game play the sounds that you laid into it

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
    onFailure(error) {
      console.error('The realm has stopped, rather than show anything that it could not keep.', error);
      process.exit(1);
    },
  });
  // A Ctrl-C may come twice, from the terminal and from npm.
  let stopping = false;
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
    process.on(signal, () => {
      if (stopping) return;
      stopping = true;
      realm.stop().then(() => process.exit(0), fail);
    });
  }
  return realm;
}

function announce({ settings, frontUrl }: RunningRealm): void {
  console.log(`The realm ${settings.name} is open at ${frontUrl}. Its data is in ${settings.data}.`);
  if (isLoopback(settings.host) || frontUrl.startsWith('https:')) return;
  console.log('Plain HTTP hides no password: tell your guests not to use one that they use elsewhere.');
}

async function withDevServer({ port, ...given }: Given): Promise<void> {
  const [{ createServer }, { besideRealm }, { reachableName }] = await Promise.all([
    import('vite'),
    import('./devServer'),
    import('./startRealm'),
  ]);
  const realm = await start({ standIns: true, ...given, port: 0 });
  const { data, publicUrl } = realm.settings;
  const allowedHosts = publicUrl ? [new URL(publicUrl).hostname] : [];
  const page = await createServer({
    server: { ...besideRealm(realm.url, data), host: given.host, port, allowedHosts, open: true },
  });
  await page.listen();
  const bound = page.httpServer?.address() as AddressInfo;
  realm.frontUrl = publicUrl || `http://${given.host ? reachableName(given.host) : 'localhost'}:${bound.port}`;
  announce(realm);
}

async function withBuiltGame(given: Given): Promise<void> {
  const { BUILT_GAME, buildWhenNeeded } = await import('./builtGame');
  await buildWhenNeeded();
  announce(await start({ ...given, site: BUILT_GAME }));
}

/** Takes no lock: a running realm reads an account's roles whenever one of its characters enters. */
function grant({ data = defaultSettings.data }: Given, username?: string, role?: string): void {
  if (!username || !role || !isAdminRole(role)) throw new Error(HELP);
  if (!existsSync(databasePath(data))) throw new Error(`No realm has its data in ${data}.`);
  const { db, accounts } = openStore(data, Date.now);
  const account = accounts.byName(username);
  if (account) accounts.grant(account.id, role);
  db.close();
  if (!account) throw new Error(`Nobody has registered as ${username}.`);
  console.log(`${account.username} now has the role ${role}. It counts from the next time a character enters.`);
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
  sounds,
  help: () => console.log(HELP),
};

try {
  const args = process.argv.slice(2);
  const { words, given } = parseCommandLine(args.includes('--help') ? ['help'] : args);
  const [command = 'run', ...rest] = words;
  if (!Object.hasOwn(commands, command)) throw new Error(HELP);
  await commands[command](given, ...rest);
} catch (error) {
  fail(error);
}
