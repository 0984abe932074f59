// Sums of money as whole numbers of the smallest unit, which outgrow what a number can hold.
import { isDiscount } from './sorviumClient';

export type Amount = string | number | null | undefined;

function wholeOf(amount: Amount): bigint | null {
  try {
    return amount ? BigInt(amount) : null;
  } catch {
    return null;
  }
}

export function balanceAtLeast(balance: Amount, amount: Amount): boolean {
  const [has, needs] = [wholeOf(balance), wholeOf(amount)];
  return has !== null && needs !== null && has >= needs;
}

/** Null for what is no whole number from 0. */
export function validAmount(amount: unknown): string | number | null {
  if (typeof amount === 'number') return Number.isSafeInteger(amount) && amount >= 0 ? amount : null;
  return typeof amount === 'string' && /^\d{1,30}$/.test(amount) ? amount : null;
}

/** Whole coins as the smallest unit, cut where that ends. */
export function baseUnitsOf(coins: number | null, decimals: number): string | null {
  if (coins === null || !Number.isFinite(coins) || coins < 0) return null;
  const [whole, fraction = ''] = coins.toFixed(Math.min(decimals, 20)).split('.');
  return String(BigInt(whole + fraction.padEnd(decimals, '0')));
}

/** The discount that all packs have in common, in hundredths of a percent. */
export function sharedDiscountBps(prices: readonly { qelDiscountBps: number | null }[]): number | null {
  const [first] = prices;
  const isShared = prices.every(({ qelDiscountBps: bps }) => isDiscount(bps) && bps === first.qelDiscountBps);
  return isShared ? (first?.qelDiscountBps ?? null) : null;
}
