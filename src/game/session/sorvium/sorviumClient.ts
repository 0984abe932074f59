// The store's routes. No operation throws: without a session, without an answer or with a useless one it gives its fallback.

import { isRecord } from '../../content/shared/records';
import type {
  NativeConfirmRequest,
  NativeConfirmResult,
  NativePrice,
  NativeQuote,
  NativeQuoteRequest,
  NativeRail,
  NativeRails,
  PurchaseRequest,
  PurchaseResult,
  SorviumBalance,
  SorviumSku,
  SpendAnswer,
  SpendRequest,
  StoreItem,
} from '../api/storeRecords';
import { apiUrl } from '../origin';

export interface SorviumClientConfig {
  /** Asked for each request, so that a logout counts at once. */
  token(): string | null | undefined;
  base?: string;
}

export interface PackSnapshot {
  available: boolean;
  balance: number | null;
  skus: readonly SorviumSku[];
  nativeRails?: NativeRails;
}
export interface CosmeticStoreSnapshot {
  available: boolean;
  balance: number | null;
  items: readonly StoreItem[];
}
interface Catalogue {
  available?: boolean;
  skus?: SorviumSku[];
}
interface ItemList {
  available?: boolean;
  items?: StoreItem[];
}
interface RailsAnswer {
  available: boolean;
  rails?: NativeRails;
}

/** Only the realm says what is sold. */
const DEFAULT_SKUS: readonly SorviumSku[] = [];
const DEFAULT_ITEMS: readonly StoreItem[] = [];
export const MAX_DISCOUNT_BPS = 9000;
export const NO_QUOTE: NativeQuote = { ok: false };

const NO_BALANCE: SorviumBalance = { available: false, balance: null };
const NO_CATALOGUE: Catalogue = { available: false };
const NO_ITEMS: ItemList = { available: false };
const NO_RAILS: RailsAnswer = { available: false };

export function isDiscount(bps: unknown): bps is number {
  return Number.isInteger(bps) && (bps as number) >= 0 && (bps as number) <= MAX_DISCOUNT_BPS;
}

export class SorviumClient {
  constructor(private readonly config: SorviumClientConfig) {}

  getResult<Answer>(path: string, fallback: Answer): Promise<{ ok: boolean; value: Answer }> {
    return this.request('GET', path, undefined, fallback);
  }

  async get<Answer>(path: string, fallback: Answer): Promise<Answer> {
    return (await this.getResult(path, fallback)).value;
  }

  async post<Answer>(path: string, body: object, fallback: Answer): Promise<Answer> {
    return (await this.request('POST', path, body, fallback)).value;
  }

  balance(): Promise<SorviumBalance> {
    return this.get('/api/sorvium/balance', NO_BALANCE);
  }

  price(sku: string): Promise<{ sku: string; usd: number | null; sorvium: number | null }> {
    return this.get(`/api/sorvium/price/${encodeURIComponent(sku)}`, { sku, usd: null, sorvium: null });
  }

  async skus(): Promise<readonly SorviumSku[]> {
    return (await this.get('/api/sorvium/skus', NO_CATALOGUE)).skus ?? DEFAULT_SKUS;
  }

  async store(): Promise<readonly StoreItem[]> {
    return (await this.get('/api/sorvium/store', NO_ITEMS)).items ?? DEFAULT_ITEMS;
  }

  async storeSnapshot(): Promise<CosmeticStoreSnapshot> {
    const [balance, store] = await Promise.all([
      this.getResult('/api/sorvium/balance', NO_BALANCE),
      this.getResult('/api/sorvium/store', NO_ITEMS),
    ]);
    return {
      available: [balance, store].every(({ ok, value }) => ok && value.available !== false),
      balance: balance.value.balance ?? null,
      items: store.value.items ?? DEFAULT_ITEMS,
    };
  }

  async packSnapshot(): Promise<PackSnapshot> {
    const [balance, catalogue, rails] = await Promise.all([
      this.getResult('/api/sorvium/balance', NO_BALANCE),
      this.getResult('/api/sorvium/skus', NO_CATALOGUE),
      this.getResult('/api/sorvium/native/rails', NO_RAILS),
    ]);
    return {
      available: [balance, catalogue, rails].every(({ ok, value }) => ok && value.available === true),
      balance: balance.value.balance ?? null,
      skus: catalogue.value.skus ?? DEFAULT_SKUS,
      nativeRails: rails.value.rails,
    };
  }

  nativeRails(): Promise<RailsAnswer> {
    return this.get('/api/sorvium/native/rails', NO_RAILS);
  }

  async nativePrice(rail: NativeRail, sku: string): Promise<NativePrice> {
    const fallback = { rail, sorvium: null, amountBase: null, discountBps: null, reason: 'unavailable' };
    const path = `/api/sorvium/native/price/${rail}?sku=${encodeURIComponent(sku)}`;
    const price: NativePrice = await this.get(path, fallback);
    return { ...price, discountBps: isDiscount(price.discountBps) ? price.discountBps : null };
  }

  solBalance(owner: string): Promise<{ owner: string; lamports: string | number | null }> {
    return this.get(`/api/sorvium/native/balance/sol/${encodeURIComponent(owner)}`, { owner, lamports: null });
  }

  usdcBalance(owner: string): Promise<{ owner: string; amountBase: string | number | null }> {
    return this.get(`/api/sorvium/native/balance/usdc/${encodeURIComponent(owner)}`, { owner, amountBase: null });
  }

  purchase(order: PurchaseRequest): Promise<PurchaseResult> {
    return this.post('/api/sorvium/purchase', order, { ok: false });
  }

  nativeQuote(order: NativeQuoteRequest): Promise<NativeQuote> {
    return this.post('/api/sorvium/native/quote', order, NO_QUOTE);
  }

  /** The coins are on their way already, so a question that got lost leaves the payment pending and not refused. */
  nativeConfirm(payment: NativeConfirmRequest): Promise<NativeConfirmResult> {
    return this.post('/api/sorvium/native/confirm', payment, { ok: false, settled: false, pending: true });
  }

  spend(order: SpendRequest): Promise<SpendAnswer> {
    return this.post('/api/sorvium/spend', order, { granted: false, balance: null });
  }

  private async request<Answer>(
    method: string,
    path: string,
    body: object | undefined,
    fallback: Answer,
  ): Promise<{ ok: boolean; value: Answer }> {
    const token = this.config.token();
    if (!token) return { ok: false, value: fallback };
    try {
      const headers = { Authorization: `Bearer ${token}`, ...(body && { 'Content-Type': 'application/json' }) };
      const url = apiUrl(path, this.config.base);
      const response = await fetch(url, { method, headers, body: body && JSON.stringify(body) });
      const answer: unknown = response.ok && (await response.json());
      if (isRecord(answer)) return { ok: true, value: answer as Answer };
    } catch {
      // As if the realm had said no.
    }
    return { ok: false, value: fallback };
  }
}
