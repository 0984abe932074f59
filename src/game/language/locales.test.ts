import { expect, it, onTestFinished } from 'vitest';
import { messages } from '../sim/world/messages';
import { english } from './en/english';
import { localeLoaders } from './localeLoaders';
import { languageTag, loadLocale, setLanguage } from './translate';
import { localizeSystemText } from './worldText';

function flatten(table: object, prefix: string): [key: string, template: string][] {
  return Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'string' ? [[prefix + key, value]] : flatten(value, `${prefix}${key}.`),
  );
}

const englishTexts: Record<string, string | undefined> = {
  ...english,
  ...Object.fromEntries(flatten(messages, 'sim.')),
};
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

it('gives a refusal of the world in German', async () => {
  await loadLocale('de_DE');
  setLanguage('de_DE');
  onTestFinished(() => setLanguage('en'));
  expect(localizeSystemText(messages.casting.outOfRange)).toBe('Außer Reichweite.');
  expect(localizeSystemText('Equipped (0/9): Off Hand: (empty).')).toBe('Angelegt (0/9): Nebenhand: (leer).');
});
