import type { Language, LocaleTable } from './languages';

/** One chunk a language, fetched on first use. */
export const localeLoaders: Record<Exclude<Language, 'en'>, () => Promise<LocaleTable>> = {
  es: async () => (await import('./locales/es/game')).es,
  es_ES: async () => (await import('./locales/es_ES/game')).es_ES,
  fr_FR: async () => (await import('./locales/fr_FR/game')).fr_FR,
  fr_CA: async () => (await import('./locales/fr_CA/game')).fr_CA,
  en_CA: async () => (await import('./locales/en_CA/game')).en_CA,
  it_IT: async () => (await import('./locales/it_IT/game')).it_IT,
  de_DE: async () => (await import('./locales/de_DE/game')).de_DE,
  zh_CN: async () => (await import('./locales/zh_CN/game')).zh_CN,
  zh_TW: async () => (await import('./locales/zh_TW/game')).zh_TW,
  ko_KR: async () => (await import('./locales/ko_KR/game')).ko_KR,
  ja_JP: async () => (await import('./locales/ja_JP/game')).ja_JP,
  pt_BR: async () => (await import('./locales/pt_BR/game')).pt_BR,
  ru_RU: async () => (await import('./locales/ru_RU/game')).ru_RU,
  cs_CZ: async () => (await import('./locales/cs_CZ/game')).cs_CZ,
  nl_NL: async () => (await import('./locales/nl_NL/game')).nl_NL,
  pl_PL: async () => (await import('./locales/pl_PL/game')).pl_PL,
  id_ID: async () => (await import('./locales/id_ID/game')).id_ID,
  tr_TR: async () => (await import('./locales/tr_TR/game')).tr_TR,
  sv_SE: async () => (await import('./locales/sv_SE/game')).sv_SE,
  vi_VN: async () => (await import('./locales/vi_VN/game')).vi_VN,
  da_DK: async () => (await import('./locales/da_DK/game')).da_DK,
};
