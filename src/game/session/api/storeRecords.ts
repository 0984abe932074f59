// What the routes of store, wallets and daily rewards answer. Fetched only by who uses them, so nothing else may import it
// for more than its types. Amounts of an asset are decimal text, in its smallest unit.

export type NativeRail = 'sol' | 'usdc' | 'qel';
export type Rail = 'stripe' | NativeRail;
export type AmountText = string;

// Sorvium, under `sorvium/`

export interface SorviumBalance {
  available: boolean;
  balance: number | null;
}

export interface SorviumSku {
  sku: string;
  usd: number;
  sorvium: number;
  stripeConfigured?: boolean;
}

export interface StoreItem {
  kind: 'skin';
  itemId: string;
  owned: boolean;
  costSorvium: number;
}

export type NativeRails = Record<NativeRail, boolean>;

export interface NativePrice {
  rail: NativeRail;
  sorvium: number | null;
  amountBase: AmountText | number | null;
  discountBps: number | null;
  reason?: string;
}

export interface PurchaseRequest {
  rail: 'stripe';
  sku: string;
  idempotencyKey: string;
}

export interface CardCheckout {
  publishableKey: string;
  clientSecret: string;
}

/** Any refusal of the four POSTs has the status 200, or the page would lose its reason. */
export interface PurchaseResult {
  ok: boolean;
  purchaseId?: string;
  stripe?: CardCheckout;
  reason?: string;
}

export interface NativeQuoteRequest {
  rail: NativeRail;
  sku: string;
  payer: string;
}

export interface NativeQuote {
  ok: boolean;
  reference?: string;
  transactionBase64?: string;
  reason?: string;
}

export interface NativeConfirmRequest {
  reference: string;
  signature: string;
}

export interface NativeConfirmResult {
  ok: boolean;
  settled: boolean;
  /** Neither credited nor refused yet: ask again. */
  pending?: boolean;
  reason?: string;
}

export interface SpendRequest {
  itemId: string;
  kind: string;
  /** What the player agreed to. Another price now is a refusal. */
  costSorvium: number;
}

export interface SpendAnswer {
  granted: boolean;
  reason?: 'price_changed' | 'insufficient_balance' | 'unknown_item';
  balance: number | null;
  costSorvium?: number;
}

// Wallets. The other bodies are in `records.ts`.

export interface TokenBalance {
  /** Whole tokens; null where the realm knows no chain. */
  balance: number | null;
}

/** What the page in the browser is told of a hand-off before anything is signed. */
export type OpenedHandoff =
  | { status: 'missing' }
  | { status: 'open'; username: string; kind: 'link' }
  | {
      status: 'open';
      username: string;
      kind: 'transaction';
      expectedAddress: string;
      sorvium: number;
      rail: NativeRail;
      amountBase: AmountText;
      /** Of the rail's asset: `amountBase` has so many digits after the point. */
      decimals: number;
      transactionBase64: string;
    };

// Accounts at the desktop storefronts

export interface SteamStatus {
  enabled: boolean;
  linked: boolean;
  steamId: string | null;
}

export interface EpicStatus {
  enabled: boolean;
  linked: boolean;
  epicAccountId: string | null;
}

/** Sent to the page that opened a popup. That page then sends the code on with its session, which must be the one that began. */
export interface LinkedMessage {
  type: 'qel-linked';
  provider: 'discord' | 'github';
  /** Empty: he has thought better of it. */
  code: string;
}

// Stand-ins

/** Of the card provider's script, on the realm's origin. */
export const CARD_SCRIPT_PATH = '/api/stand-ins/card.js';

export const RAIL_DECIMALS: Readonly<Record<NativeRail, number>> = { sol: 9, usdc: 6, qel: 6 };
