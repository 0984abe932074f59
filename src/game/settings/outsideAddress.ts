import { siteOrigin } from './siteOrigin';

/** `URL.canParse` came with Safari 17 and Chrome 120. */
export function parseAddress(text: string, base?: string): URL | null {
  try {
    return new URL(text, base);
  } catch {
    return null;
  }
}

/** An address that came from outside, if the page may load or open it: `https:`, or on the page's own origin. Else empty. */
export function safeAddress(address: string | null | undefined): string {
  const url = address ? parseAddress(address, siteOrigin()) : null;
  if (!url) return '';
  const { protocol, origin, href } = url;
  return protocol === 'https:' || (protocol === 'http:' && origin === siteOrigin()) ? href : '';
}
