import { dialectBase, type Language, supportedLanguages } from './languages';
import { createLocaleTableLoader, type LocaleTableLoader } from './localeTableLoader';

/** The files beside a language's main table, each fetched by the page or feature that speaks it. */
export type SideTable =
  'messages' | 'names' | 'descriptions' | 'deeds' | 'kal7' | 'editor' | 'guide' | 'stories' | 'kal7Stories';

/** What people say in either game. It is much: a page fetches it after the first step, and no type checker reads it. */
const STORIES: ReadonlySet<SideTable> = new Set(['stories', 'kal7Stories']);

const hasOwnTables = (code: Language) => code !== 'en' && code !== 'en_CA' && !dialectBase[code];

export function sideTableLoader(name: SideTable): LocaleTableLoader {
  const fetchTable = STORIES.has(name)
    ? (code: Language) => import(`./locales/${code}/${name}.json`)
    : (code: Language) => import(`./locales/${code}/${name}.ts`);
  const loaders = supportedLanguages.filter(hasOwnTables).map((code) => [code, () => fetchTable(code)] as const);
  return createLocaleTableLoader({ dialectBase, loaders: Object.fromEntries(loaders) });
}
