import { expect, it } from 'vitest';
import type { AdminTable } from './adminText';
import { english } from './en';

const tokensOf = (text: string) => (text.match(/\{\w+\}/g) ?? []).sort().join(' ');

// A key that a table lacks would be shown to the staff as it is.
it('has every text in every language, with its placeholders', async () => {
  const tables = import.meta.glob<Record<string, AdminTable>>('./locales/*.ts', { eager: true });
  for (const [path, module] of Object.entries(tables)) {
    const [table] = Object.values(module);
    const shape = (texts: AdminTable) => Object.entries(texts).map(([key, text]) => `${key} ${tokensOf(text)}`);
    expect(shape(table).sort(), path).toEqual(shape(english).sort());
  }
});
