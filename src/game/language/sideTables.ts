import { dialectBase, type Language, supportedLanguages } from './languages';
import { createLocaleTableLoader, type LocaleTableLoader } from './localeTableLoader';

/** The files beside a language's main table, each fetched by the page or feature that speaks it. */
export type SideTable =
  'messages' | 'names' | 'descriptions' | 'deeds' | 'kal7' | 'editor' | 'guide' | 'stories' | 'kal7Stories';

const hasOwnTables = (code: Language) => code !== 'en' && code !== 'en_CA' && !dialectBase[code];

export function sideTableLoader(name: SideTable): LocaleTableLoader {
  // A long list of files, and who plays in English needs none of them.
  const fetchTable = async (code: Language) => (await import('./sideTableFiles')).fetchSideTable(code, name);
  const loaders = supportedLanguages.filter(hasOwnTables).map((code) => [code, () => fetchTable(code)] as const);
  return createLocaleTableLoader({ dialectBase, loaders: Object.fromEntries(loaders) });
}
