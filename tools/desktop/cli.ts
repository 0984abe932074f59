// The desktop app from the command line: `npm run desktop`, `desktop:stage` and `desktop:pack`.
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { APP_ORIGIN, PRODUCTION_API_ORIGIN } from '../../desktop/identity';
import type { StandInSetting } from '../../desktop/standIn/main';
import { BUILT_GAME, buildWhenNeeded } from '../realm/builtGame';
import { defaultSettings } from '../realm/settings';
import { parseDesktopSwitches, STAMP_HELP } from './commandLine';
import { checkedOrigin, STAGED_APP, stageApp } from './stage';

const HELP = `npm run desktop                        the desktop app, with a realm of its own
npm run desktop -- --stand-in [link]   the same in Chromium, where the app's runtime can't be had
npm run desktop:stage -- [switches]    writes the application folder, ${STAGED_APP}
npm run desktop:pack -- [switches]     writes that, and makes this system's installer of it

${STAMP_HELP}`;

const STAND_IN_PORT = defaultSettings.port + 1;
const STAND_IN_DATA = resolve('.desktop/data');

type Switches = ReturnType<typeof parseDesktopSwitches>;

async function stage({ stamp, version }: Switches): Promise<string> {
  await buildWhenNeeded();
  const folder = await stageApp({ out: STAGED_APP, site: BUILT_GAME, stamp, version });
  console.log(`The application folder is ${folder}.`);
  return folder;
}

async function pack(switches: Switches): Promise<void> {
  const folder = await stage(switches);
  const { packApp } = await import('./pack');
  const output = packApp(folder, checkedOrigin(switches.stamp.apiOrigin ?? PRODUCTION_API_ORIGIN));
  console.log(
    `The installer and its feed are in ${output}. A realm hands out what lies in its data's desktop-updates.`,
  );
}

/** Its own installer fetches it, once. Nothing else of it may be touched before: that would fetch it as well. */
function fetchRuntime(): boolean {
  return spawnSync(process.execPath, ['node_modules/electron/install.js'], { stdio: 'inherit' }).status === 0;
}

function launchStandIn(args: string[]) {
  const setting: StandInSetting = { appFolder: resolve(STAGED_APP), port: STAND_IN_PORT, visible: true };
  return spawn(process.execPath, ['--import', 'tsx', 'desktop/standIn/main.ts', ...args], {
    env: { ...process.env, XDG_CONFIG_HOME: STAND_IN_DATA, STAND_IN: JSON.stringify(setting) },
    stdio: 'inherit',
  });
}

async function run({ stamp, version, standIn, positionals }: Switches): Promise<void> {
  // A link for the app that runs already.
  if (standIn && positionals.length > 0 && existsSync(STAGED_APP)) {
    await once(launchStandIn(positionals), 'exit');
    return;
  }
  if (!standIn && !fetchRuntime()) {
    console.error("\nThe desktop app's runtime can't be fetched here. The same app runs in Chromium:\n");
    console.error('  npm run desktop -- --stand-in');
    process.exitCode = 1;
    return;
  }
  await buildWhenNeeded();
  const { startRealm } = await import('../realm/startRealm');
  const standInOrigin = `http://${new URL(APP_ORIGIN).host}.localhost:${STAND_IN_PORT}`;
  const realm = await startRealm({ site: BUILT_GAME, standIns: true, allowedOrigins: standIn ? [standInOrigin] : [] });
  const folder = await stageApp({
    out: STAGED_APP,
    site: BUILT_GAME,
    version,
    stamp: { apiOrigin: realm.url, ...stamp },
  });
  const app = standIn
    ? launchStandIn([])
    : spawn(process.execPath, ['node_modules/electron/cli.js', folder], { stdio: 'inherit' });
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => app.kill(signal));
  await once(app, 'exit');
  await realm.stop();
}

const commands: Record<string, (switches: Switches) => Promise<unknown>> = { run, stage, pack };

try {
  const [command, ...args] = process.argv.slice(2);
  const switches = parseDesktopSwitches(args);
  if (switches.help) console.log(HELP);
  else await commands[command](switches);
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}
