// A wallet signs in the player's own browser. These are the address that leads there and the link that leads back.
import { DEEP_LINK_PROTOCOL, LEGACY_DEEP_LINK_PROTOCOL } from './identity';

const WALLET_CODE = /^[A-Za-z0-9_-]{43}$/;
const DEEP_LINK_SCHEMES = [`${DEEP_LINK_PROTOCOL}:`, `${LEGACY_DEEP_LINK_PROTOCOL}:`];

/** The first `code` of a link of the app's own that leads to `host`; null for any other text. */
export function codeOfDeepLink(value: unknown, host: string): string | null {
  if (typeof value !== 'string' || !URL.canParse(value)) return null;
  const link = new URL(value);
  if (!DEEP_LINK_SCHEMES.includes(link.protocol) || link.hostname !== host) return null;
  return link.searchParams.get('code') || null;
}

export function sanitizeWalletHandoffCode(value: unknown): string | null {
  return typeof value === 'string' && WALLET_CODE.test(value) ? value : null;
}

export function parseWalletHandoffDeepLink(value: unknown): { code: string } | null {
  const code = sanitizeWalletHandoffCode(codeOfDeepLink(value, 'wallet-handoff'));
  return code ? { code } : null;
}

/** The code travels behind the `#`, which no server's log sees. */
export function buildWalletHandoffBrowserUrl(origin: string, code: unknown): string {
  const sound = sanitizeWalletHandoffCode(code);
  if (!sound) throw new Error('invalid wallet handoff code');
  const url = new URL('/wallet-handoff', origin);
  url.hash = String(new URLSearchParams({ code: sound }));
  return url.href;
}
