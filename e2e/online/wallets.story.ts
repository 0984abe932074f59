// Wallets and accounts elsewhere, each with whoever stands on the other side: an extension, a phone's app, Discord, GitHub.
import { afterAll, beforeAll, expect, it, onTestFinished } from 'vitest';
import type { TestRealm } from '../../tools/realm/testRealm';
import type { ScriptedPlayer, VisitOptions } from '../player';
import { ownRealm } from '../realm';
import { chooseRealm, createCharacter, enterWorld, PASSWORD, playOnline, shows, submit, visitRealm } from './screens';
import { phoneWithWalletApp, ScriptedWallet } from './scriptedWallet';

/** A machine that draws in software may be slow to answer. */
const PATIENCE = { timeout: 60_000 };

let realm: TestRealm;

beforeAll(async () => {
  realm = await ownRealm({ standIns: true });
  realm.running.frontUrl = realm.url;
});
afterAll(() => realm.stop());

async function visit(options: VisitOptions = {}): Promise<ScriptedPlayer> {
  const player = await visitRealm(realm, { width: 1100, height: 620, ...options });
  onTestFinished(() => player.leave());
  return player;
}

async function openRoster({ page }: ScriptedPlayer): Promise<void> {
  await playOnline(page);
  await chooseRealm(page);
  await page.waitForSelector('#btn-wallet');
}

const funds = async (address: string) => {
  const { chain } = realm.running.money ?? {};
  const [sol, usdc, qel] = await Promise.all(
    (['sol', 'usdc', 'qel'] as const).map((asset) => chain?.balanceOf(asset, address)),
  );
  return { sol, usdc, qel };
};

it('links a browser’s wallet by its signature alone, and pays from it on each rail', async () => {
  const buyer = realm.addCharacter('Maren', 'mage');
  const player = await visit({ token: buyer.token });
  const { page } = player;
  const wallet = new ScriptedWallet();
  await wallet.moveInto(page, realm);
  await page.reload();
  await openRoster(player);

  for (const mood of ['sly', 'unwilling'] as const) {
    wallet.mood = mood;
    await page.click('#btn-wallet');
    await page.click('.wallet-picker-option:has-text("Scripted")');
    await page.waitForSelector('.wallet-notice');
    expect(await page.getAttribute('#btn-wallet', 'class')).not.toContain('busy');
    await page.click('#btn-wallet-signout');
    await page.waitForSelector('.wallet-notice', { state: 'detached' });
  }
  expect(realm.store.wallets.linkedTo(buyer.accountId)).toBeNull();

  wallet.mood = 'honest';
  await page.click('#btn-wallet');
  await page.click('.wallet-picker-option:has-text("Scripted")');
  await page.waitForSelector('#btn-wallet.is-linked');
  await shows(page, '#wallet-status', '5,000 QEL');
  expect(realm.store.wallets.linkedTo(buyer.accountId)).toBe(wallet.address);

  await enterWorld(player);
  await player.open('bags');
  await shows(page, '.qel-balance.is-verified', '5,000 QEL');
  await page.click('[data-sorvium-launcher]');
  const first = await funds(wallet.address);
  for (const [index, rail] of ['sol', 'usdc', 'qel'].entries()) {
    await page.click(`[data-rail=${rail}]`);
    await page.click('[data-sku=sorvium_500]:enabled');
    await shows(page, '[data-sorvium-balance]', (500 * (index + 1)).toLocaleString('en'));
    await page.waitForSelector('[data-sku=sorvium_500]:enabled');
  }
  const left = await funds(wallet.address);
  // $4.99 at 100, 1 and a cent, the last a tenth off.
  expect(
    [first.sol, first.usdc, first.qel].map((had, at) => Number(had) - Number([left.sol, left.usdc, left.qel][at])),
  ).toEqual([49_900_000, 4_990_000, 449_100_000]);
  await shows(page, '.qel-balance.is-verified', '4,550.9 QEL');
  expect(player.faults).toEqual([]);
});

it('goes to the wallet app on a phone and comes back', async () => {
  const owner = realm.addCharacter('Tobb', 'hunter');
  const player = await visit({ token: owner.token, width: 390, height: 844, touch: true });
  const { page } = player;
  const app = await phoneWithWalletApp(page.context(), realm);
  await page.addInitScript(() => {
    const phone = navigator.userAgent.replace(/\([^)]*\)/, '(Linux; Android 14; Pixel 8)');
    Object.defineProperty(navigator, 'userAgent', { get: () => phone });
  });
  await page.reload();
  await openRoster(player);
  await page.click('#btn-wallet');
  await page.click('.wallet-picker-option:has-text("Phantom")');
  for (const step of ['connect', 'sign']) {
    await page.waitForSelector('.wallet-app-launch-button');
    await page.click('.wallet-app-launch-button');
    if (step === 'connect') await expect.poll(() => app.requests.length, PATIENCE).toBe(1);
  }
  await page.waitForSelector('#btn-wallet.is-linked');
  expect(realm.store.wallets.linkedTo(owner.accountId)).toBe(app.address);
  expect(player.faults).toEqual([]);
});

it('makes an account through Discord, asks it for an address, and lets Discord go only for a password', async () => {
  const player = await visit();
  const { page } = player;
  await playOnline(page);
  await page.click('#btn-login-discord');
  await page.fill('input[name=name]', 'Orla');
  await page.click('button:has-text("Allow")');
  await page.click('#btn-discord-create');
  await page.waitForSelector('#recovery-email-modal[open]');
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await submit(page, { 'recovery-email-input': 'orla@example.com' });
  await page.waitForSelector('#recovery-email-modal:not([open])', { state: 'attached' });
  const username = await page.evaluate(() => JSON.parse(localStorage.qel_session).username);
  const account = realm.store.accounts.byName(username);
  expect(account?.email).toBe('orla@example.com');

  await chooseRealm(page);
  const [github] = await Promise.all([page.waitForEvent('popup'), page.click('#btn-github-link')]);
  await github.fill('input[name=name]', 'orla-codes');
  await github.fill('input[name=amount]', '20');
  await github.click('button:has-text("Allow")');
  await shows(page, '#github-status', '@orla-codes · Runesmith');

  await createCharacter(page, 'Orla', 'druid');
  await enterWorld(player);
  await page.click('#mm-discord');
  await page.click('#discord-window [data-unlink]');
  await submit(page, { 'discord-keep-pass': PASSWORD, 'discord-keep-confirm': PASSWORD });
  await page.waitForSelector('#discord-window [data-link]');
  await realm.client().login(username, PASSWORD);
  expect(player.faults).toEqual([]);
});
