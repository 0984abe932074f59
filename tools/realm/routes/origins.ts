// Which pages may speak to the realm. Without this, any site that a player visits could use the realm on his machine.
import type { IncomingHttpHeaders } from 'node:http';
import { isLoopback, type RealmSettings } from '../settings';

const DESKTOP_ORIGIN = 'app://rezirezuvedezorad';

function parsed(url: string): URL | undefined {
  return URL.canParse(url) ? new URL(url) : undefined;
}

/** A stranger's name can be made to point at this machine, and his page would then count as the realm's own. */
export function isOwnHost({ host = '' }: IncomingHttpHeaders, settings: RealmSettings): boolean {
  if (!isLoopback(settings.host)) return true;
  const name = parsed(`http://${host}`)?.hostname;
  return name !== undefined && (isLoopback(name) || name === parsed(settings.publicUrl)?.hostname);
}

/** Only a browser sends an origin; what comes without one is nobody's unwitting tool. */
export function isAllowedOrigin({ origin, host }: IncomingHttpHeaders, settings: RealmSettings): boolean {
  if (origin === undefined) return true;
  const own = [`http://${host}`, `https://${host}`, settings.publicUrl].filter(Boolean);
  return [...own, DESKTOP_ORIGIN, ...settings.allowedOrigins].includes(origin);
}
