// Installers for this system, and the feed by which installed apps find the next version.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { APP_ID, DEEP_LINK_PROTOCOL, PRODUCT_NAME } from '../../desktop/identity';
import { updateChannelForOrigin } from '../../desktop/updates/updateGuard';
import runtime from '../../node_modules/electron/package.json';

/** Too large for a dependency, and of no use where the runtime can't be had. */
const PACKER = 'electron-builder@26.18.1';
const OUTPUT = '.desktop/installers';
const FEED_FILE = /^(latest|dev)(-\w+)*\.yml$/;

export function packerConfig(apiOrigin: string, output: string) {
  return {
    appId: APP_ID,
    productName: PRODUCT_NAME,
    electronVersion: runtime.version,
    directories: { output, buildResources: 'build' },
    // The folder `build` is the packer's own, and stays out of the app but for what is named.
    files: ['**/*', 'build/icon.png'],
    // Models and music are packed already, and are read in pieces.
    compression: 'store',
    npmRebuild: false,
    protocols: [{ name: PRODUCT_NAME, schemes: [DEEP_LINK_PROTOCOL] }],
    publish: {
      provider: 'generic',
      url: `${apiOrigin}/desktop-updates`,
      channel: updateChannelForOrigin(apiOrigin),
      // A realm answers one range at a time; asked for several, it would send the whole game for every small change.
      useMultipleRangeRequest: false,
    },
    linux: { target: 'AppImage', category: 'Game' },
    win: { target: 'nsis' },
    mac: { target: ['dmg', 'zip'], category: 'public.app-category.role-playing-games' },
  };
}

/** By this line an installed app knows updates that were made for its own server. */
export function stampFeed(feed: string, apiOrigin: string): string {
  return `${feed.replace(/^ostravelApiOrigin:.*\n?/m, '').trimEnd()}\nostravelApiOrigin: ${apiOrigin}\n`;
}

export function packApp(appFolder: string, apiOrigin: string): string {
  const output = resolve(OUTPUT);
  mkdirSync(output, { recursive: true });
  const config = join(output, 'packer.json');
  writeFileSync(config, JSON.stringify(packerConfig(apiOrigin, output), null, 2));
  const args = ['--yes', PACKER, '--projectDir', appFolder, '--config', config, '--publish', 'never'];
  const { status } = spawnSync('npx', args, { stdio: 'inherit', shell: process.platform === 'win32' });
  if (status !== 0) throw new Error('The packer has failed. It needs to download the runtime and its own tools.');
  for (const name of readdirSync(output).filter((file) => FEED_FILE.test(file))) {
    const file = join(output, name);
    writeFileSync(file, stampFeed(readFileSync(file, 'utf8'), apiOrigin));
  }
  return output;
}
