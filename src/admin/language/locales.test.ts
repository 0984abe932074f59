import { expect, it } from 'vitest';
import { awaitingTranslation } from '../../game/language/awaitingTranslation';
import type { AdminTable } from './adminText';
import { english } from './en';

const tokensOf = (text: string) => (text.match(/\{\w+\}/g) ?? []).sort().join(' ');
const shape = (texts: AdminTable) => Object.entries(texts).map(([key, text]) => `${key} ${tokensOf(text)}`);

it('has every text in every language, with its placeholders, but for those that wait for others', async () => {
  const modules = import.meta.glob<Record<string, AdminTable>>('./locales/*.ts', { eager: true });
  const tables = Object.entries(modules).map(([path, module]) => [path, Object.values(module)[0]] as const);
  for (const [path, table] of tables) {
    const due = Object.entries(english).filter(([key]) => key in table || !awaitingTranslation.includes(key));
    expect(shape(table).sort(), `${path}, or leave the text to others in awaitingTranslation.ts`).toEqual(
      shape(Object.fromEntries(due)).sort(),
    );
  }
  const done = awaitingTranslation.filter((key) => tables.every(([, table]) => key in table));
  expect(done, 'Written in every language: strike them from awaitingTranslation.ts').toEqual([]);
});
