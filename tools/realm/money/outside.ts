// What the store needs from outside the realm. Money is a whole number of an asset's smallest unit.
import type { CardCheckout, NativeRail } from '../../../src/game/session/api/storeRecords';

export type Asset = NativeRail;

export interface CardProvider {
  /** The same purchase has the same checkout. Once it is paid, the provider tells the realm, and may do so again. */
  checkout(purchase: { id: string; title: string; usdCents: number }): CardCheckout;
}

export interface Transfer {
  asset: Asset;
  from: string;
  to: string;
  amount: bigint;
  /** Further addresses that it names, without which nobody could tell what it is for. */
  references: string[];
}

export interface Transaction {
  signature: string;
  /** It can't be undone any more. */
  final: boolean;
  transfers: Transfer[];
}

export interface Chain {
  /** Addresses: of the tokens, and of whoever is paid. */
  mints: Readonly<Record<Exclude<Asset, 'sol'>, string>>;
  treasury: string;
  /** Null when nobody knows it at the moment. */
  usdPerUnit(asset: Asset): Promise<number | null>;
  balanceOf(asset: Asset, owner: string): Promise<bigint>;
  latestBlockhash(): Promise<string>;
  /** Those that name this reference. */
  transactionsFor(reference: string): Promise<Transaction[]>;
}

/** How long after its block hash a transaction can still land. */
export const SENDABLE_MS = 10 * 60_000;
