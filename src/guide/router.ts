// Turns clicks on the guide's own links, and the browser's back and forward, into pages drawn without a page load.
import { guideHomePath } from './routes';

/** The link that a click follows within the guide; null for one that is the browser's business. */
function followedLink(event: MouseEvent): URL | null {
  if (event.defaultPrevented || event.button !== 0) return null;
  if (event.metaKey || event.ctrlKey || event.shiftKey || event.altKey) return null;
  const link = event.target instanceof Element ? event.target.closest<HTMLAnchorElement>('a[href]') : null;
  if (!link || link.getAttribute('href')?.startsWith('#')) return null;
  if (link.target === '_blank' || link.hasAttribute('download')) return null;
  const url = new URL(link.href, location.href);
  if (url.origin !== location.origin) return null;
  // With another query the browser would load the page anew.
  if (url.hash && url.pathname === location.pathname && url.search === location.search) return null;
  const isOurs = url.pathname === guideHomePath || url.pathname.startsWith(`${guideHomePath}/`);
  return isOurs ? url : null;
}

export class GuideRouter {
  /** `navigate` gets a path that may carry a hash. */
  constructor(private readonly navigate: (path: string) => void) {}

  start(): void {
    document.addEventListener('click', (event) => {
      const url = followedLink(event);
      if (!url) return;
      event.preventDefault();
      this.go(url.pathname + url.hash);
    });
    addEventListener('popstate', () => this.navigate(location.pathname + location.hash));
    this.navigate(location.pathname + location.hash);
  }

  go(path: string): void {
    if (path !== location.pathname) history.pushState({}, '', path);
    this.navigate(path);
  }
}
