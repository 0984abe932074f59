// The desktop app has no wallet of its own: the player's browser signs, and a link brings the app back.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it, onTestFinished } from 'vitest';
import { type BuildStamp, stageApp } from '../../tools/desktop/stage';
import type { TestRealm } from '../../tools/realm/testRealm';
import { chooseRealm, enterWorld, returnAs, shows } from '../online/screens';
import { ScriptedWallet } from '../online/scriptedWallet';
import { ScriptedPlayer } from '../player';
import { ownRealm } from '../realm';
import { type AppLaunch, DesktopApp, freePort, launchOnceMore, originAt } from './desktopApp';

const folder = mkdtempSync(join(tmpdir(), 'desktop-'));
let port: number;
let realm: TestRealm;

beforeAll(async () => {
  port = await freePort();
  realm = await ownRealm({ standIns: true, allowedOrigins: [originAt(port)] });
});
afterAll(async () => {
  await realm.stop();
  rmSync(folder, { recursive: true, force: true });
});

async function start(distribution: BuildStamp['distribution']): Promise<[DesktopApp, AppLaunch]> {
  const stamp = { apiOrigin: realm.url, distribution };
  const site = process.env.GAME_DIST ?? 'dist';
  const appFolder = await stageApp({ out: join(folder, `${distribution}-app`), site, stamp });
  const data = join(folder, `${distribution}-data`);
  const launch = { appFolder, data, port, viewport: { width: 1100, height: 620 } };
  const app = await DesktopApp.start(launch);
  onTestFinished(() => app.close().catch(() => {}));
  return [app, launch];
}

it('links and pays through the browser', async () => {
  const owner = realm.addCharacter('Maren', 'mage');
  const wallet = new ScriptedWallet();
  const [app, launch] = await start('website');
  const player = await app.player({ graphicsPreset: 1 });
  const { page } = player;

  let visits = 0;
  /** What the player does in his browser, once the app has opened it. */
  async function signInBrowser(told: string): Promise<void> {
    visits++;
    await expect.poll(() => app.ask<string[]>('openedInBrowser'), { timeout: 60_000 }).toHaveLength(visits);
    const address = (await app.ask<string[]>('openedInBrowser')).at(-1) ?? '';
    expect(address).toMatch(/\/wallet-handoff#code=/);
    const browser = await ScriptedPlayer.visit({ url: `${realm.url}/server-unavailable.html` });
    await wallet.moveInto(browser.page, realm);
    await browser.page.goto(address);
    await shows(browser.page, '#handoff-request', told);
    await browser.page.click('#handoff-sign');
    await browser.page.click('.wallet-picker-option:has-text("Scripted")');
    const link = await browser.page.getAttribute('#handoff-return:not([hidden])', 'href');
    await browser.leave();
    expect(await launchOnceMore({ ...launch, args: [link ?? ''] })).toBe(0);
  }

  await page.waitForSelector('#btn-play:enabled');
  await returnAs(page, owner, 'Maren_account');
  await chooseRealm(page);
  await page.click('#btn-wallet');
  await signInBrowser('Maren_account');
  await page.waitForSelector('#btn-wallet.is-linked');
  expect(realm.store.wallets.linkedTo(owner.accountId)).toBe(wallet.address);

  await enterWorld(player);
  await player.open('bags');
  await page.click('[data-sorvium-launcher]');
  await page.waitForSelector('[data-rail=stripe]:disabled');
  await page.click('[data-rail=usdc]');
  await page.click('[data-sku=sorvium_500]:enabled');
  await signInBrowser('4.99 USDC');
  await shows(page, '[data-sorvium-balance]', '500');
  expect(player.faults).toEqual([]);
});

it('links Steam in its build, where no wallet is shown', async () => {
  const [app] = await start('steam');
  await app.set('steamTicket', [1, 2, 3]);
  const { page } = await app.player({ graphicsPreset: 1 });
  await page.waitForSelector('#btn-play:enabled');
  await returnAs(page, realm.addCharacter('Tobb', 'hunter'), 'Tobb_account');
  await chooseRealm(page);
  await page.click('#btn-steam-link');
  await shows(page, '#steam-status', 'Linked to 7656');
  expect(await page.locator('#btn-wallet, .account-wallet-card').count()).toBe(0);
});
