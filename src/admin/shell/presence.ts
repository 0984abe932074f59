import { getOrCreateVisitorId } from '../../game/start/landing/sitePresence';

const PING_INTERVAL_MS = 45_000;

/** As the game's pages do, so that the overview can count who is here. */
export function pingSitePresence(): void {
  const body = JSON.stringify({ visitorId: getOrCreateVisitorId(), page: 'admin' });
  const send = (): void => {
    if (document.visibilityState === 'hidden') return;
    const headers = { 'Content-Type': 'application/json' };
    fetch('/api/site-presence', { method: 'POST', headers, body, keepalive: true })
      .then((response) => response.arrayBuffer())
      .catch(() => {});
  };
  send();
  const timer = setInterval(send, PING_INTERVAL_MS);
  addEventListener('pagehide', () => clearInterval(timer), { once: true });
  document.addEventListener('visibilitychange', send);
}
