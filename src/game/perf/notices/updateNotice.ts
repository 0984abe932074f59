// Tells a player whose server has a newer game than his page, which can then fetch no more of its own parts.
import { createStatusLine } from './statusLine';
import '../../language/en/perf';

/** Its name carries a hash of all that it may fetch. */
const entryScript = (page: ParentNode): string | null | undefined =>
  page.querySelector('script[type=module][src]')?.getAttribute('src');

async function hasNewerPage(): Promise<boolean> {
  const own = entryScript(document);
  const answer = await fetch(location.pathname, { cache: 'no-store' }).catch(() => null);
  if (!own || !answer?.ok) return false;
  const current = entryScript(new DOMParser().parseFromString(await answer.text(), 'text/html'));
  return Boolean(current) && current !== own;
}

/** Asks only once a part is missing: until then an old page plays as well as a new one. */
export function watchForUpdates(): void {
  let isTold = false;
  const ask = async (): Promise<void> => {
    if (!(await hasNewerPage()) || isTold) return;
    isTold = true;
    removeEventListener('vite:preloadError', ask);
    const line = createStatusLine('update-notice', 'gpuNotice.dismiss', () => line.remove());
    line.show('updateNotice.message');
  };
  addEventListener('vite:preloadError', ask);
}
