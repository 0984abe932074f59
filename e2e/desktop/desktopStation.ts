// What only the desktop app and the mobile one show, and the pages that lead there, for `npm run look`.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import type { UpdateEvent } from '../../src/game/session/desktopBridge';
import { stageApp } from '../../tools/desktop/stage';
import { ScriptedPlayer } from '../player';
import { ownRealm } from '../realm';
import type { Station } from '../stations';
import { DesktopApp, freePort, originAt } from './desktopApp';

const SCREEN = { width: 960, height: 540 };

const UPDATE: Record<string, UpdateEvent[]> = {
  checking: [{ type: 'checking' }],
  downloading: [
    { type: 'available', version: '0.4.0' },
    { type: 'progress', percent: 62 },
  ],
  ready: [{ type: 'downloaded', version: '0.4.0' }],
};

/** Fades take their time, and no world's clock runs there. */
const settled = (page: Page) => page.waitForTimeout(700);

async function appScreens(fileFor: Parameters<Station>[0], realmUrl: string, port: number, folder: string) {
  const site = process.env.GAME_DIST ?? 'dist';
  const appFolder = await stageApp({ out: join(folder, 'app'), site, stamp: { apiOrigin: realmUrl } });
  const app = await DesktopApp.start({ appFolder, data: join(folder, 'data'), port, viewport: SCREEN });
  try {
    const player = await app.player({ graphicsPreset: 1 });
    const { page } = player;
    await page.waitForSelector('#btn-play:enabled');
    await settled(page);
    for (const event of [{ type: 'checking' }, { type: 'not-available' }])
      await app.ask('windows.0.send', 'updateEvent', event);
    await player.picture(fileFor('desktop-update-uptodate'));
    await page.reload();
    await page.waitForSelector('#btn-play:enabled');
    await settled(page);
    for (const [mode, events] of Object.entries(UPDATE)) {
      for (const event of events) await app.ask('windows.0.send', 'updateEvent', event);
      await settled(page);
      await player.picture(fileFor(`desktop-update-${mode}`));
    }
    await page.click('.desktop-update-later');
    await page.click('#nav-btn-login');
    await page.waitForSelector('#btn-login-browser');
    await page.click('#btn-login-browser');
    await settled(page);
    await player.picture(fileFor('desktop-login'));
    await page.click('#btn-login-back');
    await page.waitForSelector('#btn-play');
    await player.enter('hunter');
    await player.open('options-menu');
    for (const [name, row] of [
      ['graphics', 'hud.options.displayMode:0'],
      ['interface', 'hudChrome.options.forceHighPerfGpu'],
    ]) {
      await page.click(`#options-menu [data-focus-key="hud.options.${name}"]`);
      await page.locator(`[data-focus-key="${row}"]`).scrollIntoViewIfNeeded();
      await player.picture(fileFor(`desktop-options-${name}`));
      await page.click('#options-menu .back-btn');
    }
    for (const fault of new Set(player.faults)) console.warn(fault);
  } finally {
    await app.close();
  }
}

async function webScreens(fileFor: Parameters<Station>[0], url: string) {
  const player = await ScriptedPlayer.visit({ ...SCREEN, url: `${url}/desktop-login` });
  const { page } = player;
  try {
    await page.waitForSelector('#login-panel:not([hidden])');
    await settled(page);
    await player.picture(fileFor('desktop-handoff-sign-in'));
    await page.click('#btn-auth-toggle');
    for (const [field, text] of [
      ['user', 'Annika'],
      ['pass', 'a good secret'],
      ['email', 'annika@example.org'],
    ])
      await page.fill(`#login-${field}`, text);
    await page.click('#btn-login');
    await page.waitForSelector('#handoff-panel:not([hidden])');
    await settled(page);
    await player.picture(fileFor('desktop-handoff'));
    // Only a realm has news.
    await page.evaluate(() => localStorage.setItem('qel_play_mode', 'online'));
    await page.goto(url);
    await page.waitForSelector('#btn-play:enabled');
    for (const view of ['download', 'news']) {
      await page.click(`#nav-btn-${view}`);
      await page.waitForSelector(`#${view}-view:not([hidden])`);
      await settled(page);
      await player.picture(fileFor(`desktop-${view}`));
    }
  } finally {
    await player.leave();
  }
}

/** A shell that says what it is told to. */
const MOBILE_SHELL = `globalThis.qelNativeApp = {
  updates: { addListener: async (event, listener) => ((globalThis.ota ??= {})[event] = listener, { remove() {} }), apply: async () => true },
  storeUpdate: async () => ({ storeVersion: '0.4.0' }),
}`;

async function mobileScreens(fileFor: Parameters<Station>[0], url: string) {
  const player = await ScriptedPlayer.visit({ width: 844, height: 390, touch: true, url });
  const { page } = player;
  try {
    await page.addInitScript(MOBILE_SHELL);
    await page.reload();
    await page.waitForSelector('.native-update-cta');
    await settled(page);
    await player.picture(fileFor('mobile-store-update'));
    await page.click('.native-update-later');
    await page.evaluate(() => Reflect.get(globalThis, 'ota').download({ percent: 62 }));
    await settled(page);
    await player.picture(fileFor('mobile-update'));
  } finally {
    await player.leave();
  }
}

export const desktopStation: Station = async (fileFor) => {
  const folder = mkdtempSync(join(tmpdir(), 'desktop-'));
  const port = await freePort();
  const realm = await ownRealm({ allowedOrigins: [originAt(port)] });
  try {
    await webScreens(fileFor, realm.url);
    await mobileScreens(fileFor, realm.url);
    await appScreens(fileFor, realm.url, port, folder);
  } finally {
    await realm.stop();
    rmSync(folder, { recursive: true, force: true });
  }
};
