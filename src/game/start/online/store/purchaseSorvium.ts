// One purchase of a pack, by card or from a wallet, up to the realm's last word on it.
import type {
  CardCheckout,
  NativeConfirmResult,
  NativeQuote,
  NativeRail,
  PurchaseResult,
  Rail,
} from '../../../session/api/storeRecords';
import { NO_QUOTE, type SorviumClient } from '../../../session/sorvium/sorviumClient';

export interface PurchaseOptions {
  stripe?(checkout: CardCheckout, purchaseId: string): Promise<void>;
  /** Absent, the connected wallet pays. */
  nativePayer?: string | null;
  /** Answers the signature of what was sent. */
  nativeSignAndSend?(transactionBase64: string, rail: NativeRail, reference: string): Promise<string>;
}

export interface PollingOptions {
  delayMs?(ms: number): Promise<unknown>;
  nowMs?(): number;
  maxElapsedMs?: number;
}

const CONFIRM_WAITS_MS = [1000, 2000, 3000, 5000, 5000, 10_000];
const CONFIRM_BUDGET_MS = 120_000;

const isPending = ({ pending, settled }: NativeConfirmResult): boolean => pending === true && !settled;

/** Sent coins can't be taken back, so a lost answer is asked for again until the time is up. */
export async function pollNativeConfirm(
  client: SorviumClient,
  reference: string,
  signature: string,
  {
    delayMs = (ms) => new Promise((resolve) => setTimeout(resolve, ms)),
    nowMs = Date.now,
    maxElapsedMs = CONFIRM_BUDGET_MS,
  }: PollingOptions = {},
): Promise<NativeConfirmResult> {
  const startedAt = nowMs();
  let waited = 0;
  let answer = await client.nativeConfirm({ reference, signature });
  for (let attempt = 0; isPending(answer); attempt++) {
    // A clock that stands still, or was set back, must not make this last for ever.
    const used = Math.max(nowMs() - startedAt, 0, waited);
    const wait = Math.min(CONFIRM_WAITS_MS[attempt] ?? CONFIRM_WAITS_MS.at(-1) ?? 0, maxElapsedMs - used);
    if (wait <= 0) break;
    await delayMs(wait);
    waited += wait;
    answer = await client.nativeConfirm({ reference, signature });
  }
  return answer;
}

async function connectedAddress(): Promise<string | null> {
  const { loadWallet } = await import('../links/walletLink');
  return (await loadWallet()).currentWallet().address;
}

export async function purchaseSorvium(
  client: SorviumClient,
  rail: Rail,
  sku: string,
  options: PurchaseOptions,
): Promise<PurchaseResult | NativeQuote | NativeConfirmResult> {
  if (rail === 'stripe') {
    const result = await client.purchase({ rail, sku, idempotencyKey: newKey() });
    const { ok, purchaseId, stripe } = result;
    if (ok && purchaseId && stripe) await options.stripe?.(stripe, purchaseId);
    return result;
  }
  if (!options.nativeSignAndSend) return NO_QUOTE;
  const payer = options.nativePayer ?? (await connectedAddress());
  if (!payer) return NO_QUOTE;
  const quote = await client.nativeQuote({ rail, sku, payer });
  const { ok, reference, transactionBase64 } = quote;
  if (!ok || !reference || !transactionBase64) return quote;
  const signature = await options.nativeSignAndSend(transactionBase64, rail, reference);
  return pollNativeConfirm(client, reference, signature);
}

/** `randomUUID` is for secure pages only, and a realm at home isn't one. */
function newKey(): string {
  return Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join('');
}
