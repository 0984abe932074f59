import { pendingKey, REQUEST_PARAMETER, responseKey } from '../../session/wallets/phoneStorage';
import { parseAddress } from '../../settings/outsideAddress';
import { readRecord, write } from '../../settings/storage';

const REQUEST_ID = /^[A-Za-z0-9-]{1,80}$/;
const PENDING_MS = 5 * 60_000;

/** Leaves the wallet app's answer for the page that waits for it, and tells where that is. Null when nobody has asked. */
export function takeWalletReturn({ search, origin }: Pick<Location, 'search' | 'origin'>): string | null {
  const request = new URLSearchParams(search).get(REQUEST_PARAMETER) ?? '';
  if (!REQUEST_ID.test(request)) return null;
  const { returnUrl, createdAt } = readRecord(pendingKey(request)) ?? {};
  if (typeof createdAt !== 'number' || !(Math.abs(Date.now() - createdAt) <= PENDING_MS)) return null;
  if (typeof returnUrl !== 'string' || parseAddress(returnUrl)?.origin !== origin) return null;
  write(responseKey(request), search);
  return returnUrl;
}
