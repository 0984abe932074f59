import type { Language, LocaleTable } from './languages';

interface TableModule {
  table: LocaleTable;
  /** What dialects of this language say otherwise. */
  dialects?: Partial<Record<Language, LocaleTable>>;
}

export interface LocaleTableLoader {
  /** Rejects when the table can't be fetched; the next call tries again. */
  ensure(locale: Language): Promise<void>;
  get(locale: Language): LocaleTable | undefined;
}

/** For texts that a page or feature needs beside the language's main table. English has them built in. */
export function createLocaleTableLoader({
  dialectBase,
  loaders,
}: {
  dialectBase: Partial<Record<Language, Language>>;
  loaders: Partial<Record<Language, () => Promise<TableModule>>>;
}): LocaleTableLoader {
  const tables = new Map<Language, LocaleTable>();
  const loads = new Map<Language, Promise<void>>();

  return {
    get: (locale) => tables.get(locale),
    ensure(locale) {
      const load = loaders[dialectBase[locale] ?? locale];
      if (!load || tables.has(locale)) return Promise.resolve();
      let running = loads.get(locale);
      if (!running) {
        running = load()
          .then(({ table, dialects }) => {
            tables.set(locale, dialects?.[locale] ? { ...table, ...dialects[locale] } : table);
          })
          .finally(() => loads.delete(locale));
        loads.set(locale, running);
      }
      return running;
    },
  };
}
