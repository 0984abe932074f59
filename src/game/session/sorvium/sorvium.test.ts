import { afterEach, expect, it, vi } from 'vitest';
import { balanceAtLeast, baseUnitsOf, sharedDiscountBps, validAmount } from './amounts';
import { SorviumClient } from './sorviumClient';
import { loadStoreSnapshot, type StoreWallet } from './storeSnapshot';

afterEach(() => vi.unstubAllGlobals());

/** Answers by path; a status for those that aren't there. */
function scriptRoutes(routes: Record<string, unknown>) {
  const asked: string[] = [];
  vi.stubGlobal('fetch', async (url: string) => {
    asked.push(url);
    const body = routes[url.replace('https://realm.example/api/sorvium/', '')];
    if (body instanceof Error) throw body;
    return body === undefined ? new Response('', { status: 500 }) : Response.json(body);
  });
  return asked;
}
const clientWith = (token = 'token') => new SorviumClient({ token: () => token, base: 'https://realm.example' });

it('compares sums beyond what a number holds, and takes no part for a sum', () => {
  const pairs = [
    ['1000', '999'],
    ['9007199254740993', '9007199254740992'],
    [999, '1000'],
    [0, 0],
    ['12.5', 1],
    [5, null],
  ] as const;
  expect(pairs.map(([balance, amount]) => balanceAtLeast(balance, amount))).toEqual([
    ...[true, true, false],
    ...[false, false, false],
  ]);
  expect([validAmount('12'), validAmount(7), validAmount('1e3'), validAmount(1.5), validAmount(null)]).toEqual([
    ...['12', 7],
    ...[null, null, null],
  ]);
  expect([baseUnitsOf(4500.25, 6), baseUnitsOf(0, 6), baseUnitsOf(null, 6)]).toEqual(['4500250000', '0', null]);
  const discounts = (...list: (number | null)[]) =>
    sharedDiscountBps(list.map((qelDiscountBps) => ({ qelDiscountBps })));
  expect([discounts(500, 500), discounts(500, 250), discounts(500, null), discounts()]).toEqual([
    500,
    null,
    null,
    null,
  ]);
});

it('never throws, asks nobody without a session, and keeps a payment pending whose answer was lost', async () => {
  const asked = scriptRoutes({ balance: new Error('offline'), skus: null, 'price/a%20%26%2Fb': { usd: 5 } });
  expect(await clientWith('').packSnapshot()).toMatchObject({ available: false, balance: null, skus: [] });
  expect(asked).toEqual([]);
  const client = clientWith();
  expect(await client.balance()).toEqual({ available: false, balance: null });
  expect(await client.skus()).toEqual([]);
  expect(await client.price('a &/b')).toEqual({ usd: 5 });
  expect(await client.purchase({ rail: 'stripe', sku: 'a', idempotencyKey: 'k' })).toEqual({ ok: false });
  expect(await client.nativeConfirm({ reference: 'r', signature: 's' })).toMatchObject({
    pending: true,
    settled: false,
  });
});

it('believes a discount only as whole hundredths of a percent', async () => {
  const client = clientWith();
  const kept: unknown[] = [];
  for (const discountBps of [0, 9000, 9001, 12.5, '500', -1]) {
    scriptRoutes({ 'native/price/qel?sku=a': { amountBase: '1', discountBps } });
    kept.push((await client.nativePrice('qel', 'a')).discountBps);
  }
  expect(kept).toEqual([0, 9000, null, null, null, null]);
});

it('prices the rails that are offered, and none where this page has no wallets', async () => {
  const skus = [{ sku: 'a', usd: 5, sorvium: 500 }];
  const asked = scriptRoutes({
    balance: { available: true, balance: 3 },
    skus: { available: true, skus },
    'native/rails': { available: true, rails: { sol: true, usdc: false, qel: true } },
    'native/balance/sol/me': { lamports: '70' },
    'native/price/sol?sku=a': { amountBase: '50' },
    'native/price/qel?sku=a': { amountBase: '900', discountBps: 1000 },
  });
  const wallet = (offered: boolean): StoreWallet => ({
    offered: async () => offered,
    payer: async () => 'me',
    qelBalance: async () => 2,
  });
  expect(await loadStoreSnapshot(clientWith(), wallet(true))).toMatchObject({
    available: true,
    balance: 3,
    qelDiscountBps: 1000,
    walletBalances: { solLamports: '70', usdcBaseUnits: null, qelBaseUnits: '2000000' },
    nativePrices: [{ sku: 'a', solAmountBase: '50', usdcAmountBase: null, qelAmountBase: '900' }],
  });
  asked.length = 0;
  expect(await loadStoreSnapshot(clientWith(), wallet(false))).toMatchObject({
    nativeRails: { sol: false, usdc: false, qel: false },
    nativePrices: [{ sku: 'a', solAmountBase: null }],
  });
  expect(asked).toHaveLength(3);
});
