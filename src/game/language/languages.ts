/** Each language by its own name, in the order of every language menu. */
export const languageLabels = {
  en: 'English (US)',
  es: 'Español (LatAm)',
  es_ES: 'Español (España)',
  fr_FR: 'Français (France)',
  fr_CA: 'Français (Canada)',
  en_CA: 'English (Canada)',
  it_IT: 'Italiano',
  de_DE: 'Deutsch',
  zh_CN: '简体中文',
  zh_TW: '繁體中文',
  ko_KR: '한국어',
  ja_JP: '日本語',
  pt_BR: 'Português (Brasil)',
  ru_RU: 'Русский',
  cs_CZ: 'Čeština',
  nl_NL: 'Nederlands',
  pl_PL: 'Polski',
  id_ID: 'Bahasa Indonesia',
  tr_TR: 'Türkçe',
  sv_SE: 'Svenska',
  vi_VN: 'Tiếng Việt',
  da_DK: 'Dansk',
};

export type Language = keyof typeof languageLabels;
/** Dotted key to template. What a language lacks is shown in English. */
export type LocaleTable = Readonly<Record<string, string>>;

export const supportedLanguages = Object.keys(languageLabels) as Language[];

export function isSupportedLanguage(code: unknown): code is Language {
  return typeof code === 'string' && Object.hasOwn(languageLabels, code);
}

/** One chunk a language, fetched on first use. */
export const localeLoaders: Record<Exclude<Language, 'en'>, () => Promise<LocaleTable>> = {
  es: async () => (await import('./locales/es')).es,
  es_ES: async () => (await import('./locales/es_ES')).es_ES,
  fr_FR: async () => (await import('./locales/fr_FR')).fr_FR,
  fr_CA: async () => (await import('./locales/fr_CA')).fr_CA,
  en_CA: async () => (await import('./locales/en_CA')).en_CA,
  it_IT: async () => (await import('./locales/it_IT')).it_IT,
  de_DE: async () => (await import('./locales/de_DE')).de_DE,
  zh_CN: async () => (await import('./locales/zh_CN')).zh_CN,
  zh_TW: async () => (await import('./locales/zh_TW')).zh_TW,
  ko_KR: async () => (await import('./locales/ko_KR')).ko_KR,
  ja_JP: async () => (await import('./locales/ja_JP')).ja_JP,
  pt_BR: async () => (await import('./locales/pt_BR')).pt_BR,
  ru_RU: async () => (await import('./locales/ru_RU')).ru_RU,
  cs_CZ: async () => (await import('./locales/cs_CZ')).cs_CZ,
  nl_NL: async () => (await import('./locales/nl_NL')).nl_NL,
  pl_PL: async () => (await import('./locales/pl_PL')).pl_PL,
  id_ID: async () => (await import('./locales/id_ID')).id_ID,
  tr_TR: async () => (await import('./locales/tr_TR')).tr_TR,
  sv_SE: async () => (await import('./locales/sv_SE')).sv_SE,
  vi_VN: async () => (await import('./locales/vi_VN')).vi_VN,
  da_DK: async () => (await import('./locales/da_DK')).da_DK,
};

/** The code that stands for a bare language: the first of the menu that speaks it. */
function aliasOf(language: string): Language | undefined {
  return isSupportedLanguage(language) ? undefined : supportedLanguages.find((code) => code.startsWith(`${language}_`));
}

/** Candidate codes for a platform's locale string such as `pt-br.UTF-8`, best first. */
export function parseLocaleString(text: string): string[] {
  const [first, ...rest] = text
    .trim()
    .split(/[.@]/)[0]
    .split(/[-_]/)
    .map((piece) => piece.trim())
    .filter(Boolean);
  if (!first) return [];
  const language = first.toLowerCase();
  const region = rest.find((piece) => /^[a-z]{2}$|\d{3}$/i.test(piece));
  return [region && `${language}_${region.toUpperCase()}`, language, aliasOf(language)].filter(
    (code) => code !== undefined,
  );
}
