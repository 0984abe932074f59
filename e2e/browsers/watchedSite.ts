import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';
import { proxy } from 'hono/proxy';

/** WebKit tells its driver nothing of a page's errors, so the page itself does, from its first line on. */
const TELL_FAULTS = `<script>{
  const tell = (fault) => navigator.sendBeacon('/page-faults', String(fault));
  const describe = (error) => error?.stack ? error + ' ' + error.stack : error;
  addEventListener('error', ({ error, message }) => tell(describe(error) ?? message));
  addEventListener('unhandledrejection', ({ reason }) => tell(describe(reason)));
  const log = console.error;
  console.error = (...words) => { tell(words.map(describe).join(' ')); log(...words); };
}</script>`;

export interface WatchedSite {
  url: string;
  /** Errors of the page and on its console, and requests that failed. */
  faults: string[];
  close(): void;
}

/** Stands between a browser and the game's server, and hears of all that goes wrong. */
export async function watchSite(origin: string): Promise<WatchedSite> {
  const faults: string[] = [];
  const app = new Hono();
  app.post('/page-faults', async (context) => {
    faults.push(await context.req.text());
    return context.body(null, 204);
  });
  app.all('*', async ({ req }) => {
    const { pathname, search } = new URL(req.url);
    // A realm answers only pages of its own origin.
    const headers = { ...req.header(), origin: undefined };
    const answer = await proxy(new URL(pathname + search, origin), { ...req, headers });
    if (answer.status >= 400) faults.push(`${answer.status} ${pathname}`);
    if (!answer.headers.get('content-type')?.startsWith('text/html')) return answer;
    const page = new Response((await answer.text()).replace('<head>', `<head>${TELL_FAULTS}`), answer);
    page.headers.delete('content-length');
    return page;
  });
  const server = createServer(getRequestListener(app.fetch)).listen(0, '127.0.0.1');
  await once(server, 'listening');
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    faults,
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
}
