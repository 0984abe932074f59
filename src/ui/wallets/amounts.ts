import { formatNumber } from '../../game/language/format';

/** An amount in its asset's smallest unit, to its last digit. */
export const formatBaseAmount = (amount: bigint | string, decimals: number): string =>
  formatNumber(Number(amount) / 10 ** decimals, { maximumFractionDigits: decimals });
