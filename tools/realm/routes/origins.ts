// Which pages may speak to the realm. Without this, any site that a player visits could use the realm on his machine.
import type { IncomingHttpHeaders } from 'node:http';
import { isIP } from 'node:net';
import { APP_ORIGIN } from '../../../desktop/identity';
import type { RealmSettings } from '../settings';

function parsed(url: string): URL | undefined {
  return URL.canParse(url) ? new URL(url) : undefined;
}

/**
 * By an address, a name that only this machine can mean, or the one that its keeper has given it. Any other can be a
 * stranger's, who points it here so that his page counts as the realm's own.
 */
export function isOwnHost({ host = '' }: IncomingHttpHeaders, { publicUrl }: RealmSettings): boolean {
  const name = parsed(`http://${host}`)?.hostname ?? '';
  const isAddress = isIP(name.replace(/^\[|\]$/g, '')) !== 0;
  return isAddress || /(^|\.)localhost$/.test(name) || (name !== '' && name === parsed(publicUrl)?.hostname);
}

/** Only a browser sends an origin; what comes without one is nobody's unwitting tool. */
export function isAllowedOrigin({ origin, host }: IncomingHttpHeaders, settings: RealmSettings): boolean {
  if (origin === undefined) return true;
  const own = [`http://${host}`, `https://${host}`, settings.publicUrl].filter(Boolean);
  return [...own, APP_ORIGIN, ...settings.allowedOrigins].includes(origin);
}
