// Draws the page of an address into its frame, and keeps title, focus, scroll and language in step with it.
import { escapeHtml } from '../game/language/format';
import { type Language, languageMeant } from '../game/language/languages';
import { getLanguage, languageTag, loadAllTexts, setLanguage } from '../game/language/translate';
import { buildGuideChrome, type GuideChrome } from './frame/chrome';
import { LANGUAGE_SELECT_ID } from './frame/languageSelect';
import { buildGuideToc, guideBreadcrumbsHtml, guideSequenceNavHtml } from './frame/navigationAids';
import { setGuideMeta } from './head';
import { frameText } from './language/guideText';
import { guidePageFor } from './pages/pageTable';
import { GuideRouter } from './router';
import { type GuideRouteMatch, guideHomePath, matchGuideRoute } from './routes';

const pathOf = (path: string): string => path.replace(/#.*$/s, '');
const currentPath = (): string => location.pathname + location.hash;

function guideNotFoundHtml(): string {
  const text = (key: Parameters<typeof frameText>[0]): string => escapeHtml(frameText(key));
  return `<article class="guide-article guide-not-found"><h1>${text('guide.notFound.title')}</h1>
    <p>${text('guide.notFound.body')}</p>
    <p class="guide-hero-cta"><button type="button" class="guide-cta" data-search>${text('guide.notFound.search')}</button>
    <a class="guide-cta guide-cta-ghost" href="${guideHomePath}">${text('guide.notFound.home')}</a></p></article>`;
}

/** The drawn crests weigh more than the whole guide, so they come only once a file has failed. */
function afterGuideRender(main: HTMLElement): void {
  const crests = main.querySelectorAll<HTMLImageElement>('img[data-crest-fallback-id]');
  const fallBack = (): void =>
    void import('../icons/crests').then(({ applyCrestFallbacks }) => applyCrestFallbacks(main));
  for (const image of crests) image.addEventListener('error', fallBack, { once: true });
}

export class GuideApp {
  private readonly router = new GuideRouter((path) => this.navigate(path));
  private chrome: GuideChrome | undefined;
  private chromeLife: AbortController | undefined;
  private isFirstNavigation = true;
  private isLanguageNamed = false;
  private shownPath = '';
  private wantedLanguage: Language = getLanguage();
  private cleanups: (() => void)[] = [];

  constructor(private readonly mount: HTMLElement) {}

  start(): void {
    const chrome = this.rebuildChrome();
    this.applyDocumentLang();
    this.router.start();
    const query = new URLSearchParams(location.search).get('q');
    if (query) chrome.search?.open(query);
  }

  rebuildChrome(): GuideChrome {
    this.chromeLife?.abort();
    this.chromeLife = new AbortController();
    const callbacks = { onLanguageChange: (code: Language) => void this.changeLanguage(code) };
    this.chrome = buildGuideChrome(this.mount, callbacks, this.chromeLife.signal);
    return this.chrome;
  }

  /** None of the languages is written from right to left. */
  applyDocumentLang(): void {
    document.documentElement.lang = languageTag();
    document.documentElement.dir = 'ltr';
  }

  async changeLanguage(code: Language): Promise<void> {
    this.wantedLanguage = code;
    try {
      await loadAllTexts(code);
    } catch {
      const select = document.getElementById(LANGUAGE_SELECT_ID) as HTMLSelectElement | null;
      if (this.wantedLanguage === code && select) select.value = getLanguage();
      return;
    }
    // Another may have been chosen while this one was on its way.
    if (this.wantedLanguage !== code) return;
    setLanguage(code);
    this.isLanguageNamed = true;
    this.keepLanguageInAddress();
    this.withViewTransition(() => {
      this.rebuildChrome();
      this.applyDocumentLang();
      this.renderRoute(currentPath());
    });
  }

  navigate(path: string): void {
    this.keepLanguageInAddress();
    const isWithinPage = path.includes('#') && pathOf(path) === this.shownPath;
    if (isWithinPage) this.focusMain(path);
    else this.withViewTransition(() => this.renderRoute(path));
  }

  withViewTransition(update: () => void): void {
    const isCalm = window.matchMedia?.('(prefers-reduced-motion: reduce)').matches;
    if (this.isFirstNavigation || !document.startViewTransition || isCalm) {
      update();
      return;
    }
    const { updateCallbackDone, ready, finished } = document.startViewTransition(update);
    updateCallbackDone.catch((error) => console.error('Guide navigation failed mid transition', error));
    // They reject when the next page cuts this transition short.
    for (const stage of [ready, finished]) stage.catch(() => {});
  }

  renderRoute(path: string): void {
    const { chrome } = this;
    if (!chrome) return;
    this.runPageCleanup();
    const match = matchGuideRoute(path);
    const pageTitle = match ? this.drawPage(chrome.mainEl, match) : this.drawNotFound(chrome);
    this.shownPath = pathOf(path);
    const hasSidebar = match !== undefined && match.route.id !== 'home';
    chrome.setActive(match?.route.sub ?? '');
    chrome.setSidebarVisible(hasSidebar);
    document.body.dataset.guideRoute = match?.route.id ?? 'notfound';
    afterGuideRender(chrome.mainEl);
    const brand = frameText('guide.brand');
    const title = pageTitle === brand ? brand : frameText('guide.docTitle', { page: pageTitle, brand });
    setGuideMeta({ route: match?.route, title });
    chrome.closeMenu();
    this.focusMain(path);
  }

  /** Answers the page's title. */
  private drawPage(main: HTMLElement, { route, params }: GuideRouteMatch): string {
    const page = guidePageFor(route.id);
    const context = { params, sub: route.sub, titleKey: route.navKey };
    const detailTitle = page.titleFor?.(context);
    const title = detailTitle ?? frameText(page.titleKey ?? route.navKey);
    const isHome = route.id === 'home';
    main.innerHTML = isHome
      ? page.render(context)
      : guideBreadcrumbsHtml(route, params.length > 0, title) + page.render(context) + guideSequenceNavHtml(route);
    this.addCleanup(page.mount?.(main, context));
    if (!isHome) this.addCleanup(buildGuideToc(main));
    return title;
  }

  private drawNotFound({ mainEl, search }: GuideChrome): string {
    mainEl.innerHTML = guideNotFoundHtml();
    mainEl.querySelector('[data-search]')?.addEventListener('click', () => search?.focus());
    return frameText('guide.notFound.title');
  }

  /** Once an address has named a language, all do: without it, or with an old one, a reload would bring another back. */
  private keepLanguageInAddress(): void {
    const address = new URL(location.href);
    const named = address.searchParams.get('lang');
    this.isLanguageNamed ||= languageMeant(named) !== undefined;
    if (!this.isLanguageNamed || named === getLanguage()) return;
    address.searchParams.set('lang', getLanguage());
    history.replaceState(history.state, '', address);
  }

  addCleanup(cleanup: (() => void) | undefined): void {
    if (cleanup) this.cleanups.push(cleanup);
  }

  runPageCleanup(): void {
    const all = this.cleanups;
    this.cleanups = [];
    for (const cleanup of all) cleanup();
  }

  focusMain(path: string): void {
    const main = this.chrome?.mainEl;
    const isFirst = this.isFirstNavigation;
    this.isFirstNavigation = false;
    const chosen = this.chrome?.search?.takeChosenCard();
    const target = main && targetOf(main, path.split('#')[1] || chosen);
    for (const marked of main?.querySelectorAll('.is-target') ?? []) marked.classList.remove('is-target');
    if (target) {
      target.classList.add('is-target');
      target.scrollIntoView({ behavior: 'instant', block: 'start' });
    } else if (!isFirst) {
      scrollTo({ top: 0, behavior: 'instant' });
      main?.focus({ preventScroll: true });
    }
  }
}

function targetOf(main: HTMLElement, id: string | undefined): HTMLElement | undefined {
  if (!id) return undefined;
  try {
    return main.querySelector<HTMLElement>(`#${CSS.escape(decodeURIComponent(id))}`) ?? undefined;
  } catch {
    return undefined;
  }
}
