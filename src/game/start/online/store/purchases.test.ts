// @vitest-environment happy-dom
import { setImmediate } from 'node:timers/promises';
import { expect, it, vi } from 'vitest';
import type { NativeConfirmResult } from '../../../session/api/storeRecords';
import type { SorviumClient } from '../../../session/sorvium/sorviumClient';
import { openStripeCheckout } from './cardCheckout';
import { pollNativeConfirm, purchaseSorvium } from './purchaseSorvium';

const PENDING: NativeConfirmResult = { ok: false, settled: false, pending: true };
const clientOf = (operations: object) => operations as unknown as SorviumClient;

it('asks again until the payment has settled, within its time even when the clock stands still', async () => {
  const waits: number[] = [];
  const delayMs = async (ms: number) => void waits.push(ms);
  const answers = [PENDING, PENDING, PENDING, { ok: true, settled: true }];
  const client = clientOf({ nativeConfirm: async () => answers.shift() ?? PENDING });
  const poll = (maxElapsedMs: number) => pollNativeConfirm(client, 'r', 's', { delayMs, nowMs: () => 0, maxElapsedMs });
  expect(await poll(60_000)).toEqual({ ok: true, settled: true });
  expect(waits.splice(0)).toEqual([1000, 2000, 3000]);
  expect(await poll(4000)).toBe(PENDING);
  expect(waits).toEqual([1000, 2000, 1000]);
});

it("stops at the realm's own refusal, and signs nothing without a whole quote", async () => {
  const nativeConfirm = vi.fn(async () => ({ ok: false, settled: false }));
  const nativeSignAndSend = vi.fn(async () => 'signature');
  const buy = (quote: object) =>
    purchaseSorvium(clientOf({ nativeQuote: async () => quote, nativeConfirm }), 'sol', 'a', {
      nativePayer: 'me',
      nativeSignAndSend,
    });
  expect(await buy({ ok: true, reference: 'r' })).toEqual({ ok: true, reference: 'r' });
  expect(nativeSignAndSend).not.toHaveBeenCalled();
  expect(await buy({ ok: true, reference: 'r', transactionBase64: 't' })).toEqual({ ok: false, settled: false });
  expect([nativeSignAndSend.mock.lastCall, nativeConfirm.mock.calls.length]).toEqual([['t', 'sol', 'r'], 1]);
});

it('destroys a checkout that arrives after its dialog was closed, and tells of one that was completed', async () => {
  const labels = { title: 'T', close: 'C', loading: 'L', failed: 'F' };
  const checkout = { mount: vi.fn(), destroy: vi.fn() };
  let complete = () => {};
  let arrive = () => {};
  vi.stubGlobal('Stripe', () => ({
    createEmbeddedCheckoutPage: ({ onComplete }: { onComplete(): void }) => {
      complete = onComplete;
      return new Promise((resolve) => {
        arrive = () => resolve(checkout);
      });
    },
  }));
  const onComplete = vi.fn();
  const open = async () => {
    const opening = openStripeCheckout({ publishableKey: 'p', clientSecret: 's' }, labels, { onComplete });
    await setImmediate();
    return { opening };
  };
  const late = await open();
  document.querySelector<HTMLElement>('.stripe-checkout-close')?.click();
  arrive();
  await late.opening;
  expect([checkout.mount.mock.calls.length, checkout.destroy.mock.calls.length]).toEqual([0, 1]);

  const next = await open();
  arrive();
  await next.opening;
  complete();
  expect([checkout.mount.mock.lastCall, onComplete.mock.calls.length]).toEqual([['#stripe-checkout-mount'], 1]);
  expect(document.getElementById('stripe-checkout-overlay')).toBeNull();
});
