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

/** Dialects share the side tables of the language that they are spoken from. */
export const dialectBase: Partial<Record<Language, Language>> = { es_ES: 'es', fr_CA: 'fr_FR' };

export const supportedLanguages = Object.keys(languageLabels) as Language[];

export function isSupportedLanguage(code: unknown): code is Language {
  return typeof code === 'string' && Object.hasOwn(languageLabels, code);
}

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

/** Whoever wrote it into an address by hand may have left out the region, or put a hyphen before it. */
export function languageMeant(text: string | null): Language | undefined {
  return parseLocaleString(text ?? '').find(isSupportedLanguage);
}
