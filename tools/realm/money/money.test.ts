// Buying and spending, over the realm's own routes, with a wallet that really signs.
import { afterAll, beforeAll, expect, it, onTestFinished, vi } from 'vitest';
import type { ApiClient } from '../../../src/game/session/api/apiClient';
import type {
  NativeConfirmResult,
  NativeQuote,
  NativeRail,
  PurchaseResult,
  SpendAnswer,
} from '../../../src/game/session/api/storeRecords';
import { SorviumClient } from '../../../src/game/session/sorvium/sorviumClient';
import { pollNativeConfirm } from '../../../src/game/start/online/store/purchaseSorvium';
import { TestConsole } from '../admin/testConsole';
import { type TestRealm, testRealm } from '../testRealm';
import { TestWallet } from './testWallet';
import { draftTransfer } from './transactions';

let realm: TestRealm;
beforeAll(async () => {
  realm = await testRealm({ standIns: true });
});
afterAll(() => realm.stop());

/**
 * Counts up through LETTERS so that no two characters share a name: the first is Buyera, the
 * second Buyerb. The alphabet is the limit, at 26 buyers for the file.
 */
let buyers = 0;
const LETTERS = 'abcdefghijklmnopqrstuvwxyz';

/**
 * Gives each account a client of its own with the token set on it, so two buyers in one test would
 * not share a session.
 */
function buyer(): { api: ApiClient; accountId: number } {
  const { token, accountId } = realm.addCharacter(`Buyer${LETTERS[buyers++]}`);
  return { api: Object.assign(realm.client(), { token }), accountId };
}

const balance = async (api: ApiClient) => (await api.call<{ balance: number }>('GET', 'sorvium/balance')).balance;
/**
 * The cost is the caller's to state, because the till compares it with its own price and refuses
 * when they differ.
 */
const spend = (api: ApiClient, itemId: string, costSorvium: number, kind = 'skin') =>
  api.call<SpendAnswer>('POST', 'sorvium/spend', { itemId, kind, costSorvium });
/**
 * Required holds for the type alone: a refused quote still comes without reference or draft, so
 * use this where the quote is expected to succeed.
 */
const quote = (api: ApiClient, payer: string, rail: NativeRail = 'qel', sku = 'sorvium_500') =>
  api.call<Required<NativeQuote>>('POST', 'sorvium/native/quote', { rail, sku, payer });
const confirm = (api: ApiClient, reference: string, signature: string) =>
  api.call<NativeConfirmResult>('POST', 'sorvium/native/confirm', { reference, signature });

/**
 * Puts the signed draft on the chain without a word to the till. Whether confirm() or a beat then
 * finds the payment is up to the test.
 */
async function send(wallet: TestWallet, draft: string): Promise<string> {
  const body = { transactionBase64: wallet.signTransaction(draft) };
  return (await realm.client().call<{ signature: string }>('POST', 'stand-ins/chain/send', body)).signature;
}

/**
 * Returns once the provider has taken the payment. The Sorvium comes later, after the clock has
 * moved on and the realm has had a beat.
 */
async function payByCard(api: ApiClient, sku: string, idempotencyKey: string): Promise<PurchaseResult> {
  const purchase = await api.call<PurchaseResult>('POST', 'sorvium/purchase', { rail: 'stripe', sku, idempotencyKey });
  await api.call('POST', 'stand-ins/card/pay', { clientSecret: purchase.stripe?.clientSecret });
  return purchase;
}

it('counts what it asks of the card provider, and not what players ask of it', async () => {
  const staff = TestConsole.of(realm, 'Warden', 'admin');
  const { api } = buyer();
  const asked = async (): Promise<number> => {
    const { metrics } = (await staff.get('provider-usage')).usage;
    return metrics.find(({ labelKey }: { labelKey: string }) => labelKey === 'usage.sorvium').counts.day;
  };
  // The realm is shared, so the count is compared with what it was before, not with a fixed
  // number.
  const before = await asked();
  await balance(api);
  await api.call('POST', 'sorvium/purchase', { rail: 'stripe', sku: 'sorvium_500', idempotencyKey: 'counted' });
  expect(await asked()).toBe(before + 1);
});

it('credits a card payment when the provider tells of it, and only once', async () => {
  const { api } = buyer();
  const first = await payByCard(api, 'sorvium_1050', 'a key');
  // The key decides, not the pack: the second request names sorvium_6000 but gets the purchase
  // begun for sorvium_1050, and pays that one again.
  expect(await payByCard(api, 'sorvium_6000', 'a key')).toEqual(first);
  await realm.running.beat();
  expect(await balance(api)).toBe(0);
  realm.advance(2000);
  // Two beats at once may both carry the provider's notice. A double credit would show as 2100.
  await Promise.all([realm.running.beat(), realm.running.beat()]);
  expect(await balance(api)).toBe(1050);
});

it('sells a pack on each rail for exactly its price', async () => {
  const { api } = buyer();
  const wallet = new TestWallet();
  const { chain } = realm.running.money ?? {};
  const before = { sol: 2_000_000_000n, usdc: 100_000_000n, qel: 5_000_000_000n };
  // For 499 cents: 49_900_000 lamports are 0.0499 SOL, which is 100 dollars a SOL, and 4_990_000
  // is 4.99 USDC. The qel price has a tenth taken off, 499 × 0.9 = 449.1, hence its digits.
  const prices = { sol: 49_900_000n, usdc: 4_990_000n, qel: 449_100_000n };
  for (const rail of ['sol', 'usdc', 'qel'] as const) {
    const { reference, transactionBase64 } = await quote(api, wallet.address, rail);
    const signature = await send(wallet, transactionBase64);
    // The transaction has landed and matches the quote but isn't final yet, so nothing is credited
    // and the page is told to wait.
    expect(await confirm(api, reference, signature)).toEqual({ ok: true, settled: false, pending: true });
    realm.advance(2000);
    expect(await confirm(api, reference, signature)).toEqual({ ok: true, settled: true });
    // Asking again after the credit gives the same answer; the sum of 1500 below, three packs of
    // 500, shows that it added nothing.
    expect(await confirm(api, reference, signature)).toEqual({ ok: true, settled: true });
    expect(await chain?.balanceOf(rail, wallet.address)).toBe(before[rail] - prices[rail]);
  }
  expect(await balance(api)).toBe(1500);
});

it('settles a payment once for a page whose first answers are lost', async () => {
  const { api } = buyer();
  const wallet = new TestWallet();
  const { reference, transactionBase64 } = await quote(api, wallet.address);
  const signature = await send(wallet, transactionBase64);
  const answers: number[] = [];
  // Kept before the stub takes its place, since the stub has to reach the real realm and would
  // otherwise call itself.
  const realFetch = globalThis.fetch;
  vi.stubGlobal('fetch', async (...request: Parameters<typeof fetch>) => {
    const answer = await realFetch(...request);
    // The realm has done its work each time.
    answers.push(answers.length < 2 ? 500 : answer.status);
    return answers.length <= 2 ? new Response('', { status: 500 }) : answer;
  });
  onTestFinished(() => void vi.unstubAllGlobals());
  const client = new SorviumClient({ token: () => api.token, base: realm.url });
  // Moves the realm's clock in place of waiting, by at most 600 ms a step, so that the page has to
  // ask several times before the payment is final.
  const delayMs = async (ms: number) => realm.advance(Math.min(ms, 600));
  expect(await pollNativeConfirm(client, reference, signature, { delayMs })).toEqual({ ok: true, settled: true });
  expect(answers).toEqual([500, 500, 200, 200, 200]);
  expect(await balance(api)).toBe(500);
});

it('credits what was paid though nobody tells it, however late it looks', async () => {
  const { api } = buyer();
  const wallet = new TestWallet();
  const { transactionBase64 } = await quote(api, wallet.address);
  await send(wallet, transactionBase64);
  // Quoted now but sent a day later, to show what becomes of a draft that nobody paid in time.
  const unpaid = await quote(api, wallet.address);
  realm.advance(24 * 60 * 60_000);
  await realm.running.beat();
  expect(await balance(api)).toBe(500);
  expect(realm.store.sorvium.openQuotes()).toEqual([]);
  // The draft's block hash is too old for the chain by now. That is why a quote may be closed: its
  // draft can't land afterwards.
  await expect(send(wallet, unpaid.transactionBase64)).rejects.toThrow('has run out');
});

it('takes one payment that names two quotes for one of them, and stops waiting for the other', async () => {
  const { api } = buyer();
  const wallet = new TestWallet();
  const quotes = [await quote(api, wallet.address, 'usdc'), await quote(api, wallet.address, 'usdc')];
  const { chain } = realm.running.money ?? {};
  if (!chain) throw new Error('There is no chain');
  const references = quotes.map(({ reference }) => reference);
  const payment = { asset: 'usdc', from: wallet.address, to: chain.treasury, amount: 4_990_000n } as const;
  // Drafted here and not by the till, because a quote's own draft names a single reference. The
  // amount fits both quotes, so each of them alone would accept this payment.
  await send(wallet, await draftTransfer({ ...payment, references }, chain.mints, await chain.latestBlockhash()));
  realm.advance(2000);
  await realm.running.beat();
  expect(await balance(api)).toBe(500);
  // A day is well past the eleven minutes a quote is waited for. The second quote's only matching
  // payment is already spent on the first, so it is closed uncredited.
  realm.advance(24 * 60 * 60_000);
  await realm.running.beat();
  expect(await balance(api)).toBe(500);
  expect(realm.store.sorvium.openQuotes()).toEqual([]);
});

it('sells a skin at its price, once, and never below 0', async () => {
  const { api, accountId } = buyer();
  await payByCard(api, 'sorvium_500', 'b');
  realm.advance(2000);
  await realm.running.beat();
  // The stated cost is right, so the refusal comes from the balance of 500 and not from a changed
  // price.
  expect(await spend(api, 'cinderbrand', 600)).toMatchObject({
    granted: false,
    reason: 'insufficient_balance',
    costSorvium: 600,
  });
  // One of the five pays, 500 − 200 = 300. The others find the skin owned and are granted it at no
  // charge, with the same balance.
  const bought = await Promise.all(Array.from({ length: 5 }, () => spend(api, 'guildmark_dirk', 200)));
  expect(bought).toEqual(bought.map(() => ({ granted: true, balance: 300 })));
  expect(realm.store.accounts.cosmeticsOf(accountId).weaponSkinIds).toEqual(['guildmark_dirk']);
});
