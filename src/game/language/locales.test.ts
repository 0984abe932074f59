import { expect, it, onTestFinished } from 'vitest';
import { kal7Stories } from '../../ui/kal7/testStories';
import { abilityList } from '../content/abilities/abilityDefs';
import { installWorld } from '../content/activeWorld';
import { talentDefs } from '../content/classes/talentDefs';
import { profileWorldContent } from '../content/kal7/arc/campaignWorld';
import { kal7Messages, kal7SkillRefusals } from '../sim/kal7/progress/messages';
import { messages } from '../sim/world/messages';
import { contentText, englishClassName } from './contentText';
import { english } from './en/english';
import type { Language, LocaleTable } from './languages';
import { localeLoaders } from './localeLoaders';
import { classicStories } from './testStories';
import { languageTag, loadAllTexts, setLanguage, speakAlso } from './translate';
import { localizeSystemText } from './worldText';

function flatten(table: object, prefix: string): [key: string, template: string][] {
  return Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'string' ? [[prefix + key, value]] : flatten(value, `${prefix}${key}.`),
  );
}

/** What abilities and talents do stands in their own tables. */
const descriptions: [key: string, template: string][] = [
  ...abilityList.flatMap(({ id, description, specNotes = {} }): [string, string][] => [
    [`entities.abilities.${id}.description`, description],
    ...Object.entries(specNotes).map(([spec, note]): [string, string] => [
      `entities.abilities.${id}.specNote_${spec}`,
      note,
    ]),
  ]),
  ...Object.values(talentDefs).flatMap(({ specs, rows }) => [
    ...specs.flatMap((spec): [string, string][] => [
      [`entities.specs.${spec.class}.${spec.id}.description`, spec.description],
      [`entities.specs.${spec.class}.${spec.id}.mastery`, spec.mastery.description],
    ]),
    ...rows.flatMap(({ options }) =>
      options.map(({ id, description }): [string, string] => [`entities.talents.${id}.description`, description]),
    ),
  ]),
];

// Those of later features and other pages add themselves to the first.
import.meta.glob(['./en/**/*.ts', '../../guide/language/guideText.ts'], { eager: true });
const englishTexts: Record<string, string | undefined> = {
  ...english,
  ...Object.fromEntries(descriptions),
  ...Object.fromEntries(flatten({ ...messages, kal7: kal7Messages, kal7Skills: kal7SkillRefusals }, 'sim.')),
};
const sideTables = import.meta.glob<{ table: LocaleTable; dialects?: Record<string, LocaleTable> }>([
  './locales/*/*.{ts,json}',
  '!./locales/*/game.ts',
]);
const classic = classicStories();
installWorld(profileWorldContent());
const stories = new Map([...classic, ...kal7Stories()].map(({ key, english }) => [key, english]));
installWorld(null);
const PLURAL_KEY = /^(hudChrome\.plurals\.\w+)\.(\w+)$/;
/** These belong to the content's own records, which speak without placeholders. */
const NAMES =
  /^(entities\.(?!abilities\.\w+\.(?:description|specNote_\w+)|talents\.|specs\.)|hudChrome\.kal7\.collectibles\.|fiesta\.augment\.\w+\.(name|desc)$)/;
/** What a language bends after the word that it stands with. */
const BENT = /^(itemUi\.(?:quality|kind)\.\w+|auth\.look\.option\.\w+|abilityUi\.tooltip\.cost)\.\w+$/;
const tokensOf = (text: string) => (text.match(/\{[^{}]+\}|\$[A-Za-z]/g) ?? []).sort().join(' ');

it.each(Object.keys(localeLoaders))('%s has only English keys, with their placeholders', async (code) => {
  const plurals = new Intl.PluralRules(languageTag(code));
  const forms: string[] = plurals.resolvedOptions().pluralCategories;
  /** Elsewhere this form also stands for 21, and must say so. */
  const oneIsOne = plurals.select(21) !== 'one';
  const sides = Object.entries(sideTables).filter(([path]) => path.startsWith(`./locales/${code}/`));
  const tables = [
    await localeLoaders[code as Exclude<Language, 'en'>](),
    ...(await Promise.all(sides.map(([, load]) => load()))).flatMap(({ table, dialects = {} }) => [
      table,
      ...Object.values(dialects),
    ]),
  ];
  const faults = tables.flatMap(Object.entries<string>).filter(([key, text]) => {
    // A sentence may get by without a token that the English has.
    const whole = stories.get(key) ?? englishTexts[BENT.exec(key)?.[1] ?? ''];
    if (whole !== undefined)
      return tokensOf(text)
        .split(' ')
        .some((token) => !whole.includes(token));
    if (NAMES.test(key)) return tokensOf(text) !== '';
    const [, plural, form] = PLURAL_KEY.exec(key) ?? [];
    if (plural && !forms.includes(form)) return true;
    const sources = plural ? [`${plural}.other`, ...(form === 'one' && oneIsOne ? [key] : [])] : [key];
    return !sources.some((source) => tokensOf(englishTexts[source] ?? '{}') === tokensOf(text));
  });
  expect(faults).toEqual([]);
});

it('gives a refusal of the world in German', async () => {
  await speakAlso('messages');
  await loadAllTexts('de_DE');
  setLanguage('de_DE');
  onTestFinished(() => setLanguage('en'));
  expect(localizeSystemText(messages.casting.outOfRange)).toBe('Außer Reichweite.');
  expect(localizeSystemText('The first 10 that you hand in today.')).toBe('Die ersten 10, die du heute abgibst.');
  expect(localizeSystemText('Equipped (0/9): Off Hand: (empty).')).toBe('Angelegt (0/9): Nebenhand: (leer).');
});

it('names the class in English where the speech is still English', async () => {
  await loadAllTexts('de_DE');
  setLanguage('de_DE');
  onTestFinished(() => setLanguage('en'));
  const address = { classNameLower: 'magier', englishClassLower: englishClassName('mage').toLowerCase() };
  expect(contentText({ kind: 'npc', id: 'marshal_redbrook', field: 'greeting' }, address)).toContain(', mage,');
});
