import type { Language } from './languages';
import type { SideTable } from './sideTables';

/** What people say in either game. It is much: a page fetches it after the first step, and no type checker reads it. */
const STORIES: ReadonlySet<SideTable> = new Set(['stories', 'kal7Stories']);

export const fetchSideTable = (code: Language, name: SideTable) =>
  STORIES.has(name) ? import(`./locales/${code}/${name}.json`) : import(`./locales/${code}/${name}.ts`);
