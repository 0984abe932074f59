import { execSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium, type LaunchOptions, type Page } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** Windows and a Mac put no browser into `PATH`, but the library knows their places. Every Windows has Edge. */
const CHANNELS: Partial<Record<NodeJS.Platform, string>> = { win32: 'msedge', darwin: 'chrome' };

function onPath(names: readonly string[]): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find((file) => existsSync(file));
}

/** As root on Debian a missing browser is installed; anywhere else that is the owner's decision. */
export function findBrowser(names: readonly string[], packages: string): string | undefined {
  const found = onPath(names);
  if (found || process.getuid?.() !== 0 || !existsSync('/etc/debian_version')) return found;
  console.log(`Installing ${packages}, to play the game in.`);
  execSync(`apt-get update -qq && apt-get install -y -qq --no-install-recommends ${packages}`, {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
  return onPath(names);
}

/** Answers how to launch it. */
export function findChromium(): Pick<LaunchOptions, 'executablePath' | 'channel'> {
  const executablePath = process.env.CHROMIUM_PATH ?? findBrowser(NAMES, 'chromium');
  const channel = CHANNELS[process.platform];
  if (!executablePath && !channel)
    throw new Error('No Chromium found. Install Chromium or Chrome, or name its program in CHROMIUM_PATH.');
  return { executablePath, channel };
}

/** A name for this machine that the browser takes for another's. */
export const LAN_HOST = 'realm.test';

/** Draws as a machine without a graphics card does: only WebGL is emulated, the page around it is painted directly. */
export function launchBrowser(): Promise<Browser> {
  return chromium.launch({
    ...findChromium(),
    args: [
      '--use-angle=swiftshader-webgl',
      '--enable-unsafe-swiftshader',
      '--enable-precise-memory-info',
      `--host-resolver-rules=MAP ${LAN_HOST} 127.0.0.1`,
    ],
  });
}

/** The page's own scripts hear of its new size with the next frame, and only then is it laid out for it. */
export async function resize(page: Page, width: number, height: number): Promise<void> {
  await page.setViewportSize({ width, height });
  await page.evaluate(() => new Promise(requestAnimationFrame));
}
