// Whether an update was made for the same servers as this install.
import { PRODUCTION_API_ORIGIN } from '../identity';
import { type Fields, isRecord } from '../records';

export function apiOriginKey(value: unknown): string | null {
  if (typeof value !== 'string' || !URL.canParse(value)) return null;
  const { protocol, origin } = new URL(value);
  return protocol === 'http:' || protocol === 'https:' ? origin : null;
}

export function isProductionApiOrigin(origin: unknown): boolean {
  return apiOriginKey(origin) === PRODUCTION_API_ORIGIN;
}

/** Testers' builds read feed files that players' installs never ask for. */
export function updateChannelForOrigin(apiOrigin: unknown): 'latest' | 'dev' {
  return isProductionApiOrigin(apiOrigin) ? 'latest' : 'dev';
}

export interface OfferVerdict {
  ok: boolean;
  /** Feed files from before the two tracks were split have none. */
  stamped: boolean;
  offeredOrigin?: string;
  expectedOrigin?: string;
}

export function evaluateUpdateOffer({ apiOrigin, info }: { apiOrigin: unknown; info: unknown }): OfferVerdict {
  const offer: Fields = isRecord(info) ? info : {};
  const stamp = offer.ostravelApiOrigin ?? offer.qelApiOrigin ?? '';
  if (stamp === '') return { ok: true, stamped: false };
  const offered = apiOriginKey(stamp);
  if (offered !== null && offered === apiOriginKey(apiOrigin)) return { ok: true, stamped: true };
  return { ok: false, stamped: true, offeredOrigin: String(stamp), expectedOrigin: String(apiOrigin) };
}
