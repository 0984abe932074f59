// The console's own texts, apart from the game's. A key that English doesn't have fails the build.
import { signal } from '@preact/signals';
import { supportedLanguages } from '../../game/language/languages';
import { english } from './en';

export type AdminTextKey = keyof typeof english;
export type AdminTable = Readonly<Record<string, string>>;
export type AdminTextValues = Readonly<Record<string, string | number>>;

export const ADMIN_LOCALES: readonly string[] = supportedLanguages;

const tables = new Map<string, AdminTable>([['en', english]]);
const loaders = import.meta.glob<Record<string, AdminTable>>('./locales/*.ts');
const loading = new Map<string, Promise<void>>();

function chosenAtStart(): string {
  try {
    const wishes = [new URLSearchParams(location.search).get('lang'), localStorage.getItem('locale')];
    return wishes.find((code) => code !== null && ADMIN_LOCALES.includes(code)) ?? 'en';
  } catch {
    return 'en';
  }
}

/** Whatever shows a text is drawn anew when it changes. */
const current = signal(chosenAtStart());

export const currentAdminLocale = (): string => current.value;

/** For every number and date. */
export const adminFormatLocale = (): string => current.value.replace('_', '-');

/** Its table must have been loaded. The choice is the game's, too, which keeps it in the same place. */
export function setAdminLocale(code: string): void {
  if (!ADMIN_LOCALES.includes(code)) return;
  current.value = code;
  document.documentElement.lang = adminFormatLocale();
  try {
    localStorage.setItem('locale', code);
  } catch {
    // It holds until the page is closed.
  }
  const address = new URL(location.href);
  // What the address says wins at the next start.
  if (!address.searchParams.has('lang')) return;
  address.searchParams.set('lang', code);
  history.replaceState(history.state, '', address);
}

export function loadAdminLocale(code: string): Promise<void> {
  const load = loaders[`./locales/${code}.ts`];
  if (tables.has(code) || !load) return Promise.resolve();
  let running = loading.get(code);
  if (!running) {
    running = load()
      .then((module) => void tables.set(code, module.default ?? module[code]))
      .finally(() => loading.delete(code));
    loading.set(code, running);
  }
  return running;
}

export function lookupAdminText(key: AdminTextKey, values?: AdminTextValues): string {
  const text = tables.get(current.value)?.[key] ?? english[key] ?? key;
  if (!values) return text;
  return text.replace(/\{(\w+)\}/g, (whole, name) => (Object.hasOwn(values, name) ? String(values[name]) : whole));
}

/** Several sentences in a row. Chinese and Japanese have no space between them. */
export const lookupAdminTexts = (keys: readonly AdminTextKey[]): string =>
  keys
    .map((key) => lookupAdminText(key))
    .join(' ')
    .replaceAll('。 ', '。');
