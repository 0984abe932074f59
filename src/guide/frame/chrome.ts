// What stands round every page: the bar with brand, search, language and the way into the game, and the menu.
import { escapeHtml } from '../../game/language/format';
import type { Language } from '../../game/language/languages';
import { frameText } from '../language/guideText';
import { type GuideGroup, guideHomePath, guidePath, guideSequence } from '../routes';
import { GuideSearchBox, guideSearchHtml } from '../search/searchBox';
import { guideLanguageSelect, LANGUAGE_SELECT_ID } from './languageSelect';
import { guideGroupLabel } from './navigationAids';

export interface GuideChrome {
  /** Receives each page, and the focus with it. */
  readonly mainEl: HTMLElement;
  readonly search: GuideSearchBox | undefined;
  /** Marks a page's entry of the menu by its path; the empty path marks none. */
  setActive(sub: string): void;
  setSidebarVisible(isVisible: boolean): void;
  closeMenu(): void;
}

interface ChromeCallbacks {
  onLanguageChange(code: Language): void;
}

function menuHtml(): string {
  const groups = [...new Set(guideSequence.map(({ group }) => group))] as GuideGroup[];
  const lists = groups.map((group) => {
    const links = guideSequence
      .filter((route) => route.group === group)
      .map(
        ({ sub, navKey }) =>
          `<li><a href="${guidePath(sub)}" data-sub="${sub}">${escapeHtml(frameText(navKey))}</a></li>`,
      );
    return `<p class="guide-menu-group">${escapeHtml(guideGroupLabel(group))}</p><ul>${links.join('')}</ul>`;
  });
  return `<nav class="guide-menu" id="guide-menu" aria-label="${escapeHtml(frameText('guide.menu.label'))}">${lists.join('')}</nav>`;
}

function frameHtml(): string {
  const text = (key: Parameters<typeof frameText>[0]): string => escapeHtml(frameText(key));
  return `<a class="guide-skip" href="#guide-main">${text('guide.skip')}</a>
    <header class="guide-top">
      <button type="button" class="guide-menu-button" aria-expanded="false" aria-controls="guide-menu">${text('guide.menu.open')}</button>
      <a class="guide-brand" href="${guideHomePath}">${text('guide.brand')} <span>${text('guide.breadcrumb.home')}</span></a>
      ${guideSearchHtml()}
      ${guideLanguageSelect()}
      <a class="guide-play" href="/play">${text('guide.play')}</a>
    </header>
    <div class="guide-body-row">${menuHtml()}<main id="guide-main" tabindex="-1"></main></div>`;
}

const isTyping = (target: EventTarget | null): boolean =>
  target instanceof HTMLElement && (target.isContentEditable || /^(INPUT|TEXTAREA|SELECT)$/.test(target.tagName));

/** Everything that it listens to ends with the signal. */
export function buildGuideChrome(mount: HTMLElement, callbacks: ChromeCallbacks, signal: AbortSignal): GuideChrome {
  mount.innerHTML = frameHtml();
  const find = <Found extends HTMLElement>(selector: string): Found => mount.querySelector(selector) as Found;
  const [row, menu, button] = [find('.guide-body-row'), find('.guide-menu'), find('.guide-menu-button')];
  const languages = find<HTMLSelectElement>(`#${LANGUAGE_SELECT_ID}`);
  const search = GuideSearchBox.wire(mount, signal);

  const setOpen = (isOpen: boolean): void => {
    menu.classList.toggle('is-open', isOpen);
    button.setAttribute('aria-expanded', String(isOpen));
  };
  const isOpen = (): boolean => menu.classList.contains('is-open');
  button.addEventListener('click', () => setOpen(!isOpen()), { signal });
  languages.addEventListener('change', () => callbacks.onLanguageChange(languages.value as Language), { signal });
  document.addEventListener(
    'click',
    ({ target }) => {
      if (target instanceof Element && !target.closest('.guide-menu, .guide-menu-button')) setOpen(false);
    },
    { signal },
  );
  document.addEventListener(
    'keydown',
    (event) => {
      if (event.key === 'Escape' && isOpen()) {
        setOpen(false);
        button.focus();
      }
      const isPlain = !event.ctrlKey && !event.metaKey && !event.altKey;
      if (event.key === '/' && isPlain && !isTyping(event.target)) {
        event.preventDefault();
        search?.focus();
      }
    },
    { signal },
  );

  return {
    mainEl: find('#guide-main'),
    search,
    setActive(sub) {
      for (const link of menu.querySelectorAll<HTMLElement>('[data-sub]')) {
        if (sub && link.dataset.sub === sub) link.setAttribute('aria-current', 'page');
        else link.removeAttribute('aria-current');
      }
    },
    setSidebarVisible: (isVisible) => void row.parentElement?.classList.toggle('guide-without-sidebar', !isVisible),
    closeMenu: () => setOpen(false),
  };
}
