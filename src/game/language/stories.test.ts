import { expect, it, onTestFinished } from 'vitest';
import { kal7CreatureKeys, kal7NameKeys, kal7Stories } from '../../ui/kal7/testStories';
import { installWorld } from '../content/activeWorld';
import { kal7ArcMaps } from '../content/kal7/arc/arcMaps';
import { profileWorldContent } from '../content/kal7/arc/campaignWorld';
import { kal7ArcPeople } from '../content/kal7/arc/people';
import { awaitingTranslation } from './awaitingTranslation';
import { localizeContentName } from './contentNames';
import type { Language, LocaleTable } from './languages';
import type { SideTable } from './sideTables';
import { classicStories, type StoryText, stillEnglish } from './testStories';
import './en/kal7/creatures';
import { hasTranslation, loadAllTexts, setLanguage, speakAlso } from './translate';

const tables = import.meta.glob<{ table: LocaleTable }>('./locales/*/*tories.json', { eager: true, import: 'default' });
/** Those that aren't a dialect of another. */
const languages = Object.keys(import.meta.glob('./locales/*/names.ts')).map((path) => path.split('/')[2] as Language);

async function expectTold(game: SideTable, stories: readonly StoryText[], names: readonly string[] = []) {
  onTestFinished(() => setLanguage('en'));
  await speakAlso(game);
  const told = languages.map((code) => [code, tables[`./locales/${code}/${game}.json`]?.table ?? {}] as const);
  // Things that one clicks, and auras, are named all over the rules: each language has what another has.
  const allKeys = new Set([...names, ...told.flatMap(([, table]) => Object.keys(table))]);
  const lacking: Record<string, Language[]> = {};
  for (const [language, table] of told) {
    await loadAllTexts(language);
    setLanguage(language);
    const untold = [...stillEnglish(stories), ...[...allKeys].filter((key) => !(key in table))];
    for (const key of new Set(untold)) lacking[key] = [...(lacking[key] ?? []), language];
  }
  const forgotten = Object.keys(lacking).filter((key) => !awaitingTranslation.includes(key));
  expect(
    forgotten.map((key) => `${key}: ${lacking[key].join(', ')}`),
    `Write these in locales/<language>/${game}.json, or leave them to others in awaitingTranslation.ts`,
  ).toEqual([]);
  const done = awaitingTranslation.filter((key) => told.every(([, table]) => key in table));
  expect(done, 'Told in every language: strike them from awaitingTranslation.ts').toEqual([]);
}

it('tells every story in every language', () => expectTold('stories', classicStories()));

it('tells those of the second game too, and names its creatures and gear', async () => {
  expect(kal7CreatureKeys().filter((key) => !hasTranslation(key))).toEqual([]);
  installWorld(profileWorldContent());
  onTestFinished(() => installWorld(null));
  await expectTold('kal7Stories', kal7Stories(), kal7NameKeys());
});

it.each(['ru_RU', 'ja_JP', 'ko_KR', 'zh_CN', 'zh_TW'] as const)(
  'writes all people and lands of %s in its own letters',
  async (language) => {
    await speakAlso('kal7');
    await loadAllTexts(language);
    setLanguage(language);
    onTestFinished(() => setLanguage('en'));
    const told = Object.values(tables[`./locales/${language}/kal7Stories.json`].table);
    const names = [...kal7ArcPeople, ...kal7ArcMaps].map(({ name }) => localizeContentName(name));
    const latin = [...told, ...names].filter((text) =>
      /[A-Za-z]{2}/.test(text.replace(/\{\w+\}|KAL7|Ostravel|II+/g, '')),
    );
    expect(latin).toEqual([]);
  },
);
