// What the Sorvium window shows: packs, rails, and how far the player's wallet would reach.
import { type NativeRail, type NativeRails, RAIL_DECIMALS, type SorviumSku } from '../api/storeRecords';
import { type Amount, baseUnitsOf, sharedDiscountBps, validAmount } from './amounts';
import type { SorviumClient } from './sorviumClient';

/** In each asset's smallest unit; null for what couldn't be read. */
export interface WalletBalances {
  solLamports: Amount;
  usdcBaseUnits: Amount;
  qelBaseUnits: Amount;
}
export interface NativePackPrice {
  sku: string;
  solAmountBase: Amount;
  usdcAmountBase: Amount;
  qelAmountBase: Amount;
  qelDiscountBps: number | null;
}
export interface StoreSnapshot {
  available: boolean;
  balance: number | null;
  skus: readonly SorviumSku[];
  nativeRails?: NativeRails;
  qelDiscountBps?: number | null;
  walletBalances?: WalletBalances;
  nativePrices?: readonly NativePackPrice[];
}

export interface StoreWallet {
  /** Whether this page offers to connect one. */
  offered(): Promise<boolean>;
  /** The address that would pay: the connected one, else the account's. */
  payer(): Promise<string | null>;
  /** Whole tokens. */
  qelBalance(owner: string): Promise<number | null>;
}

const NO_RAILS: NativeRails = { sol: false, usdc: false, qel: false };
export const NO_WALLET_BALANCES: WalletBalances = { solLamports: null, usdcBaseUnits: null, qelBaseUnits: null };

async function balancesOf(client: SorviumClient, wallet: StoreWallet): Promise<WalletBalances> {
  const owner = await wallet.payer();
  if (!owner) return NO_WALLET_BALANCES;
  const [sol, usdc, qel] = await Promise.all([
    client.solBalance(owner),
    client.usdcBalance(owner),
    wallet.qelBalance(owner),
  ]);
  return {
    solLamports: validAmount(sol.lamports),
    usdcBaseUnits: validAmount(usdc.amountBase),
    qelBaseUnits: baseUnitsOf(qel, RAIL_DECIMALS.qel),
  };
}

async function pricesOf(client: SorviumClient, rails: NativeRails, { sku }: SorviumSku): Promise<NativePackPrice> {
  const priceOn = async (rail: NativeRail) => (rails[rail] === true ? client.nativePrice(rail, sku) : null);
  const [sol, usdc, qel] = await Promise.all([priceOn('sol'), priceOn('usdc'), priceOn('qel')]);
  return {
    sku,
    solAmountBase: validAmount(sol?.amountBase),
    usdcAmountBase: validAmount(usdc?.amountBase),
    qelAmountBase: validAmount(qel?.amountBase),
    qelDiscountBps: qel?.discountBps ?? null,
  };
}

/** Rejects only when the wallet can't be reached. */
export async function loadStoreSnapshot(client: SorviumClient, wallet: StoreWallet): Promise<StoreSnapshot> {
  const packs = await client.packSnapshot();
  if (!packs.available) return packs;
  const offered = await wallet.offered();
  const nativeRails = (offered && packs.nativeRails) || NO_RAILS;
  const walletBalances = offered ? await balancesOf(client, wallet) : NO_WALLET_BALANCES;
  const nativePrices = await Promise.all(packs.skus.map((sku) => pricesOf(client, nativeRails, sku)));
  return { ...packs, nativeRails, qelDiscountBps: sharedDiscountBps(nativePrices), walletBalances, nativePrices };
}
