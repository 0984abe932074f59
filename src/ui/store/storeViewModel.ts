import type { NativeRail, Rail, SorviumSku } from '../../game/session/api/storeRecords';
import { type Amount, balanceAtLeast } from '../../game/session/sorvium/amounts';
import { NO_WALLET_BALANCES, type StoreSnapshot, type WalletBalances } from '../../game/session/sorvium/storeSnapshot';

export interface BuyRow {
  sku: string;
  usd: number;
  sorvium: number;
  stripeConfigured: boolean;
  solAmountBase: Amount;
  usdcAmountBase: Amount;
  qelAmountBase: Amount;
  solAffordable: boolean;
  usdcAffordable: boolean;
  qelAffordable: boolean;
}
export type StoreRails = Record<Rail, boolean>;

/** Of the Sorvium window. */
export interface StoreView {
  disabled: boolean;
  hasBalance: boolean;
  balance: number | null;
  qelDiscountBps: number | null;
  walletBalances: WalletBalances;
  buyRows: readonly BuyRow[];
  rails: StoreRails;
  buyDisabled: boolean;
}

const NO_RAILS: StoreRails = { stripe: false, sol: false, usdc: false, qel: false };

export function storeViewModel(snapshot: StoreSnapshot): StoreView {
  const { balance, nativePrices = [], nativeRails, qelDiscountBps = null } = snapshot;
  if (balance === null)
    return {
      disabled: true,
      hasBalance: false,
      balance,
      qelDiscountBps: null,
      walletBalances: NO_WALLET_BALANCES,
      buyRows: [],
      rails: NO_RAILS,
      buyDisabled: true,
    };
  const walletBalances = snapshot.walletBalances ?? NO_WALLET_BALANCES;
  const prices = new Map(nativePrices.map((price) => [price.sku, price]));
  const buyRows = snapshot.skus.map(({ sku, usd, sorvium, stripeConfigured = true }: SorviumSku): BuyRow => {
    const { solAmountBase = null, usdcAmountBase = null, qelAmountBase = null } = prices.get(sku) ?? {};
    return {
      sku,
      usd,
      sorvium,
      stripeConfigured,
      solAmountBase,
      usdcAmountBase,
      qelAmountBase,
      solAffordable: balanceAtLeast(walletBalances.solLamports, solAmountBase),
      usdcAffordable: balanceAtLeast(walletBalances.usdcBaseUnits, usdcAmountBase),
      qelAffordable: balanceAtLeast(walletBalances.qelBaseUnits, qelAmountBase),
    };
  });
  const isOffered = (rail: NativeRail) =>
    nativeRails?.[rail] === true && buyRows.some((row) => row[`${rail}AmountBase`] !== null);
  const rails = {
    stripe: buyRows.some(({ stripeConfigured }) => stripeConfigured),
    sol: isOffered('sol'),
    usdc: isOffered('usdc'),
    qel: isOffered('qel'),
  };
  const buyDisabled = !Object.values(rails).includes(true);
  return { disabled: false, hasBalance: true, balance, qelDiscountBps, walletBalances, buyRows, rails, buyDisabled };
}
