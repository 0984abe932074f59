import type { Language } from './languages';
import {
  getLanguage,
  languageTag,
  loadAllTexts,
  setLanguage,
  type TextKey,
  translate,
  translateOptional,
} from './translate';

/** Raised on the document after a switch; its detail is `{ language }`. */
export const LANGUAGE_CHANGE_EVENT = 'qel:languagechange';

/** Marker attribute, and the attribute that gets the text; null for the element's content. */
const MARKERS = {
  'data-i18n': null,
  'data-i18n-aria': 'aria-label',
  'data-i18n-placeholder': 'placeholder',
  'data-i18n-title': 'title',
  'data-i18n-alt': 'alt',
  'data-i18n-content': 'content',
};

const GAME_NAME = 'Ostravel';
const relocalizers = new Map<string, () => void>();

/** For parts of the start screens that build their texts in code. The same key again replaces the rebuild. */
export function registerRelocalizer(key: string, rebuild: () => void): void {
  relocalizers.set(key, rebuild);
}

export function unregisterRelocalizer(key: string): void {
  relocalizers.delete(key);
}

export function relocalizeStartPanel(): void {
  for (const rebuild of [...relocalizers.values()]) rebuild();
}

export function applyDomTranslations(): void {
  document.documentElement.lang = languageTag();
  translateMarked(document);
  applySeoData(getLanguage());
}

/** For markup that joins the page later. */
export function translateMarked(root: ParentNode): void {
  for (const [marker, attribute] of Object.entries(MARKERS)) {
    for (const element of root.querySelectorAll(`[${marker}]`)) {
      const text = translateOptional(element.getAttribute(marker) ?? '');
      if (text === null) continue;
      if (attribute) element.setAttribute(attribute, text);
      else element.textContent = text;
    }
  }
}

/** Gives an element a text that follows every later switch of the language. */
export function markText(element: HTMLElement, key: TextKey): void {
  element.dataset.i18n = key;
  element.textContent = translate(key);
}

/** What search engines and link previews read. */
export function applySeoData(code: Language): void {
  const site: string = import.meta.env.VITE_SITE_URL ?? location.origin;
  const url = code === 'en' ? `${site}/` : `${site}/?lang=${code}`;
  document.querySelector('link[rel=canonical]')?.setAttribute('href', url);
  document.querySelector('meta[property="og:url"]')?.setAttribute('content', url);

  const holder = document.getElementById('structured-data');
  if (!holder) return;
  const publisher = { '@id': `${site}/#organization` };
  const logo = `${site}/ostravel-logo.png`;
  const page = {
    name: GAME_NAME,
    url,
    inLanguage: languageTag(code),
    description: translate('seo.description'),
    publisher,
  };
  const graph = [
    { '@type': 'WebSite', '@id': `${site}/#website`, ...page },
    {
      '@type': 'Organization',
      ...publisher,
      name: GAME_NAME,
      url: import.meta.env.VITE_ORGANIZATION_URL ?? site,
      logo,
      sameAs: [],
    },
    {
      '@type': 'VideoGame',
      '@id': `${site}/#game`,
      ...page,
      genre: translate('seo.genre'),
      playMode: translate('seo.playMode'),
      applicationCategory: translate('seo.applicationCategory'),
      operatingSystem: translate('seo.operatingSystem'),
      image: logo,
      sameAs: [],
    },
  ];
  holder.textContent = JSON.stringify({ '@context': 'https://schema.org', '@graph': graph }, null, 2);
}

/** Answers false, and changes nothing, when the language can't be loaded. */
export async function switchLanguage(code: Language, onStatus?: (text: string) => void): Promise<boolean> {
  onStatus?.(translate('settings.languageLoading'));
  try {
    await loadAllTexts(code);
  } catch {
    onStatus?.(translate('settings.languageLoadFailed'));
    return false;
  }
  onStatus?.('');
  setLanguage(code);
  const address = new URL(location.href);
  address.searchParams.set('lang', code);
  history.pushState({}, '', address);
  applyDomTranslations();
  relocalizeStartPanel();
  document.dispatchEvent(new CustomEvent(LANGUAGE_CHANGE_EVENT, { detail: { language: code }, bubbles: true }));
  return true;
}
