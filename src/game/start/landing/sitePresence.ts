import { packagedOrigin } from '../../settings/siteOrigin';
import { read, write } from '../../settings/storage';

const PING_INTERVAL_MS = 45_000;
const VISITOR_ID_BYTES = 18;
/** The beginning of a path, and the kind of page that it means. */
const PAGE_KINDS = { admin: 'admin', guide: 'guide', wiki: 'guide', play: 'play', links: 'links', social: 'links' };

export interface SitePresencePing {
  visitorId: string;
  page: string;
}

export function newVisitorId(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(VISITOR_ID_BYTES));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

export function getOrCreateVisitorId(): string {
  const stored = read('qel_site_visitor_id');
  if (stored) return stored;
  const fresh = newVisitorId();
  write('qel_site_visitor_id', fresh);
  return fresh;
}

export function sitePageKind(defaultKind = 'home'): string {
  const path = location.pathname.replace(/^\/+|\/+$/g, '');
  return Object.entries(PAGE_KINDS).find(([start]) => path.startsWith(start))?.[1] ?? (path || defaultKind);
}

/** Tells the page's own server, while the page is in sight, that somebody nameless has it open. The app's has none. */
export function startSitePresence(defaultKind = 'home'): void {
  if (packagedOrigin) return;
  const visitorId = getOrCreateVisitorId();
  const send = (): void => {
    if (document.visibilityState === 'hidden') return;
    const ping: SitePresencePing = { visitorId, page: sitePageKind(defaultKind) };
    const headers = { 'Content-Type': 'application/json' };
    // Nobody may be listening: offline play needs no server. An answer is read only so that the request ends.
    fetch('/api/site-presence', { method: 'POST', headers, body: JSON.stringify(ping), keepalive: true })
      .then((response) => response.arrayBuffer())
      .catch(() => {});
  };
  send();
  const timer = setInterval(send, PING_INTERVAL_MS);
  addEventListener('pagehide', () => clearInterval(timer), { once: true });
  document.addEventListener('visibilitychange', send);
}
