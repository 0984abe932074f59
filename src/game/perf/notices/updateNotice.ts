// Tells a player who can fetch no more of his page's parts: his server has a newer game, or his browser has given one up.
import { detectBrowserEngine } from '../../settings/motion';
import { createStatusLine } from './statusLine';
import '../../language/en/perf';

/** Their names carry a hash of all that they may fetch. The first of them seldom changes. */
const entryScripts = (page: ParentNode): (string | null)[] =>
  Array.from(page.querySelectorAll('script[type=module][src]'), (script) => script.getAttribute('src'));

/** WebKit answers for a lost part what it has answered once. The others ask the server again whenever it is called for. */
const keepsLosses = (): boolean => detectBrowserEngine(navigator.userAgent).engine === 'webkit';

async function whatIsWrong(): Promise<'updateNotice.message' | 'updateNotice.lost' | null> {
  const own = entryScripts(document);
  const answer = await fetch(location.pathname, { cache: 'no-store' }).catch(() => null);
  // While there is no server, there is none to load the page from either.
  if (!answer?.ok) return null;
  const current = entryScripts(new DOMParser().parseFromString(await answer.text(), 'text/html'));
  // This page may have more: browser extensions add theirs.
  if (current.some((script) => !own.includes(script))) return 'updateNotice.message';
  return keepsLosses() ? 'updateNotice.lost' : null;
}

/** Asks only once a part is missing: until then an old page plays as well as a new one. */
export function watchForUpdates(): void {
  let isTold = false;
  const ask = async (): Promise<void> => {
    const message = await whatIsWrong();
    if (!message || isTold) return;
    isTold = true;
    removeEventListener('vite:preloadError', ask);
    const reload = { key: 'errors.reload', act: () => location.reload() } as const;
    const line = createStatusLine('update-notice', 'gpuNotice.dismiss', () => line.remove(), reload);
    line.show(message);
  };
  addEventListener('vite:preloadError', ask);
}
