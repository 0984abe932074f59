import { type OutputChunk, rolldown } from 'rolldown';
import { expect, test } from 'vitest';
import { english } from './en/english';

const PAGES = ['src/game/start/main.ts', 'src/editor/main.ts'];
const TABLES = 'src/game/language/en/';
/** A text's key, as code names it and as a table begins its row. */
const KEY = /["']([\w-]+\.[\w.-]+)["'](:?)/g;

test('whatever is fetched late brings the texts along that it speaks', async () => {
  const early = new Set(Object.keys(english));
  const noStyles = { '.css': 'empty' } as const;
  const bundle = await rolldown({ input: PAGES, treeshake: false, logLevel: 'silent', moduleTypes: noStyles });
  const { output } = await bundle.generate({ preserveModules: true, preserveModulesRoot: '.' });
  await bundle.close();
  const files = new Map(output.flatMap((file) => (file.type === 'chunk' ? [[file.fileName, file] as const] : [])));

  const tableOf = new Map<string, string>();
  const spokenIn = new Map<string, string[]>();
  for (const [name, { code }] of files) {
    const found = [...code.matchAll(KEY)];
    if (name.startsWith(TABLES)) for (const [, key, row] of found) if (row && !early.has(key)) tableOf.set(key, name);
    if (!name.includes('/language/')) spokenIn.set(name, [...new Set(found.map(([, key]) => key))]);
  }
  expect(tableOf.size).toBeGreaterThan(2000);

  const broughtBy = (name: string) => {
    const brought = new Set([name]);
    for (const one of brought) for (const next of files.get(one)?.imports ?? []) brought.add(next);
    return brought;
  };
  const fetchedFirst = ({ isEntry, fileName, dynamicImports }: OutputChunk) => (isEntry ? fileName : dynamicImports);
  const raw = new Set<string>();
  for (const first of new Set([...files.values()].flatMap(fetchedFirst))) {
    const brought = broughtBy(first);
    for (const name of brought) {
      for (const key of spokenIn.get(name) ?? []) {
        const table = tableOf.get(key);
        if (table && !brought.has(table)) raw.add(`${name}: ${key} of ${table}`);
      }
    }
  }
  expect([...raw], 'Import the table where the text is spoken').toEqual([]);
});
