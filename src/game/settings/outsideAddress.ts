import { siteOrigin } from './siteOrigin';

/** An address that came from outside, if the page may load or open it: `https:`, or on the page's own origin. Else empty. */
export function safeAddress(address: string | null | undefined): string {
  if (!address || !URL.canParse(address, siteOrigin())) return '';
  const { protocol, origin, href } = new URL(address, siteOrigin());
  return protocol === 'https:' || (protocol === 'http:' && origin === siteOrigin()) ? href : '';
}
