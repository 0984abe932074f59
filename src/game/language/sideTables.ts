import { dialectBase, type Language, supportedLanguages } from './languages';
import { createLocaleTableLoader, type LocaleTableLoader } from './localeTableLoader';

/** The files beside a language's main table, each fetched by the page or feature that speaks it. */
export type SideTable = 'messages' | 'names' | 'descriptions' | 'deeds' | 'kal7' | 'editor' | 'guide';

const hasOwnTables = (code: Language) => code !== 'en' && code !== 'en_CA' && !dialectBase[code];

export function sideTableLoader(name: SideTable): LocaleTableLoader {
  const loaders = supportedLanguages
    .filter(hasOwnTables)
    .map((code) => [code, () => import(`./locales/${code}/${name}.ts`)] as const);
  return createLocaleTableLoader({ dialectBase, loaders: Object.fromEntries(loaders) });
}
