// @vitest-environment happy-dom
// @vitest-environment-options { "happyDOM": { "settings": { "fetch": { "disableSameOriginPolicy": true } } } }
// The page's side and a real realm between a player's clicks and his wallet's signatures.
import { readFileSync } from 'node:fs';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { type TestRealm, testRealm } from '../../../../../tools/realm/testRealm';
import { hudWallet } from '../../../session/wallets/hudWallet';
import { TestPhoneApp } from '../../../session/wallets/testPhoneApp';
import { takeWalletReturn } from '../../walletPages/walletReturn';
import { api } from '../api';
import { createSorviumHooks } from '../store/sorviumHooks';
import { refreshLinkGroups } from './linkGroups';

vi.mock('../../../../ui/wallets/walletIcons', () => ({ walletIcon: () => '' }));

let realm: TestRealm;
let accountId: number;
/**
 * `realm` is read when a transaction is sent and not here, as it gets its value in beforeAll,
 * after this line has run.
 */
const phone = new TestPhoneApp((signed) => {
  const transactionBase64 = Buffer.from(signed).toString('base64');
  return realm.client().call('POST', 'stand-ins/chain/send', { transactionBase64 });
});

async function click(selector: string): Promise<void> {
  (await vi.waitUntil(() => document.querySelector<HTMLElement>(selector))).click();
}

beforeAll(async () => {
  realm = await testRealm({ byHand: false, standIns: true, allowedOrigins: [location.origin] });
  const owner = realm.addCharacter('Maren');
  accountId = owner.accountId;
  Object.assign(api, { base: realm.url, token: owner.token });
  // No window opens: the phone answers the address it is called with, and its reply goes straight
  // to the code that takes a wallet's return. That closes the circle between page and app within
  // one process.
  vi.stubGlobal('open', async (url: string) => takeWalletReturn(await phone.answer(url)));
  Object.defineProperty(navigator, 'userAgent', { value: 'Android' });
});
afterAll(() => realm.stop());

it('links a phone’s wallet and pays from it', async () => {
  document.body.innerHTML = '<div id="start-screen"><div id="charselect-side"></div></div>';
  await refreshLinkGroups();
  await click('#btn-wallet');
  await click('.wallet-picker-option[aria-label=Phantom]');
  await click('.wallet-app-launch-button');
  // The same selector fits the button of both launches, one to connect and one to sign. Without
  // waiting for the first request the second click could fall on the first button again.
  await vi.waitUntil(() => phone.requests.length === 1);
  await click('.wallet-app-launch-button');
  await vi.waitUntil(() => hudWallet.status().kind === 'linked_connected');
  expect(realm.store.wallets.linkedTo(accountId)).toBe(phone.address);

  const shop = createSorviumHooks(async () => {});
  // Not awaited yet: the purchase can't finish until the launch button below is clicked, so
  // waiting here would hang the test.
  const bought = shop.buy('usdc', 'sorvium_500');
  await click('.wallet-app-launch-button');
  await bought;
  expect(await shop.balance()).toBe(500);
  // USDC counts in millionths, so 95_010_000 is 95.01 USDC left in the wallet after the purchase.
  expect(await realm.running.money?.chain.balanceOf('usdc', phone.address)).toBe(95_010_000n);
});

it('signs in the browser for the desktop app, after it has said what for', async () => {
  const payer = phone.address;
  const order = { rail: 'sol', sku: 'sorvium_500', payer };
  const { reference } = await api.call<{ reference: string }>('POST', 'sorvium/native/quote', order);
  const request = { kind: 'transaction', reference, expectedAddress: payer } as const;
  // Quote and handoff are made while the player's token is still set. After it is cleared, the
  // code is what leads the page to this order.
  const { code } = await api.createDesktopWalletHandoff(request);
  // The browser has no session of his.
  api.token = '';
  // The main part of the real page is used, so an id renamed there fails here. The slice stops
  // before the closing tag, which the parser supplies.
  const page = readFileSync('wallet-handoff.html', 'utf8');
  document.body.innerHTML = page.slice(page.indexOf('<main'), page.indexOf('</main>'));
  // Importing the page's module is what runs it, so both the markup and the code in the hash have
  // to be in place before.
  location.hash = `code=${code}`;
  await import('../../walletPages/handoffPage');
  // Read before the click on the sign button: the player must see amount, goods and account before
  // his wallet is asked.
  const said = document.getElementById('handoff-request')?.textContent;
  expect(said).toBe('Pay 0.0499 SOL for 500 Sorvium, credited to the account Maren_account.');
  await click('#handoff-sign');
  await click('.wallet-app-launch-button');
  await vi.waitUntil(() => document.querySelector('#handoff-return:not([hidden])'));
  // The outcome is looked up at the realm under the same code, since that is where the desktop app
  // can fetch it.
  expect(realm.store.wallets.handoff(code)?.result).toMatchObject({ kind: 'transaction', address: payer });
});
