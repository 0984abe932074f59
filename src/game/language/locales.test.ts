import { expect, it } from 'vitest';
import { english } from './en/english';
import { localeLoaders } from './languages';
import { languageTag } from './translate';

const englishTexts: Record<string, string | undefined> = english;
const PLURAL_KEY = /^(hudChrome\.plurals\.\w+)\.(\w+)$/;
const tokensOf = (text: string) => (text.match(/\{[^{}]+\}|\$[A-Za-z]/g) ?? []).sort().join(' ');

it.each(Object.entries(localeLoaders))('%s has only English keys, with their placeholders', async (code, load) => {
  const forms: string[] = new Intl.PluralRules(languageTag(code)).resolvedOptions().pluralCategories;
  const faults = Object.entries(await load()).filter(([key, text]) => {
    if (key.startsWith('entities.')) return false;
    const [, plural, form] = PLURAL_KEY.exec(key) ?? [];
    if (plural && !forms.includes(form)) return true;
    const source = englishTexts[plural ? `${plural}.other` : key];
    return source === undefined || tokensOf(source) !== tokensOf(text);
  });
  expect(faults).toEqual([]);
});
