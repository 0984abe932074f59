import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import '../../ui/kal7/sanctuaries/collectibleNames';
import { kal7Stories } from '../../ui/kal7/testStories';
import { abilityList } from '../content/abilities/abilityDefs';
import { installWorld, travelPortalsOf } from '../content/activeWorld';
import { builtinWorld } from '../content/builtinWorld';
import { talentDefs } from '../content/classes/talentDefs';
import { fiestaAugments } from '../content/contests/fiesta';
import { relicCollections } from '../content/deeds/relics';
import { profileWorldContent } from '../content/kal7/arc/campaignWorld';
import { kal7LegacyWorld } from '../content/kal7/arc/legacyWorld';
import '../content/kal7/skills/pageAbilities';
import { mountList } from '../content/riding/mountDefs';
import { type EntityTextRef, type KindWithId, keyTables } from '../content/textKeys';
import { entityTextFallback } from '../content/texts';
import { kal7Messages, kal7SkillRefusals } from '../sim/kal7/progress/messages';
import { messages } from '../sim/world/messages';
import { contentText, englishClassName } from './contentText';
import { english } from './en/english';
import { dialectBase, type Language, type LocaleTable } from './languages';
import { localeLoaders } from './localeLoaders';
import { classicStories } from './testStories';
import { languageTag, loadAllTexts, setLanguage, speakAlso, templateIn } from './translate';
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
async function tablesOf(code: string): Promise<LocaleTable[]> {
  const main = await localeLoaders[code as Exclude<Language, 'en'>]();
  const paths = Object.keys(sideTables).filter((path) => path.startsWith(`./locales/${code}/`));
  const sides = await Promise.all(paths.map((path) => sideTables[path]()));
  return [main, ...sides.flatMap(({ table, dialects = {} }) => [table, ...Object.values(dialects)])];
}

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
  const tables = await tablesOf(code);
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

it('has nothing in a dialect alone, which its language would then say in English', async () => {
  const sides = await Promise.all(Object.values(sideTables).map((load) => load()));
  const alone = sides.flatMap(({ table, dialects = {} }) =>
    Object.values(dialects)
      .flatMap(Object.keys)
      .filter((key) => !(key in table)),
  );
  expect(alone).toEqual([]);
});

/** What players of this language or dialect read. */
async function textsIn(code: Exclude<Language, 'en'>): Promise<[key: string, text: string][]> {
  const folder = `./locales/${dialectBase[code] ?? code}/`;
  const paths = Object.keys(sideTables).filter((path) => path.startsWith(folder));
  const sides = await Promise.all(paths.map((path) => sideTables[path]()));
  const tables = [
    await localeLoaders[code](),
    ...sides.map(({ table, dialects }) => ({ ...table, ...dialects?.[code] })),
  ];
  return tables.flatMap(Object.entries<string>);
}

it.each([
  ['fr_FR', 'breaks no line before a mark', /« | (?:[:;»]|[!?](?!\w|\{))/],
  ['es', 'speaks as Latin America does', /\b(?:puls(?:a|as|ar)\b|añad)/i],
  ['es_ES', 'speaks as Spain does', /\b(?:presiona|agr[eé]ga|mouse\b)/i],
] as const)('%s %s', async (code, _, slip) => {
  const faults = (await textsIn(code)).filter(([key, text]) => !key.startsWith('guide.words.') && slip.test(text));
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

/** What records call themselves, whose keys no table of the content has. */
const recordTexts = new Map<string, string | undefined>([
  ...relicCollections.flatMap(({ id, name, description }) => [
    [`entities.relicPages.${id}.name`, name] as const,
    [`entities.relicPages.${id}.description`, description] as const,
  ]),
  ...mountList.map(({ key, name }) => [`entities.mounts.${key}.name`, name] as const),
  ...fiestaAugments.flatMap(({ id, name, description }) => [
    [`fiesta.augment.${id}.name`, name] as const,
    [`fiesta.augment.${id}.desc`, description] as const,
  ]),
  ...travelPortalsOf(builtinWorld).flatMap(({ id, enterText, leaveText }) => [
    [`entities.portals.${id}.enterText`, enterText] as const,
    [`entities.portals.${id}.leaveText`, leaveText] as const,
  ]),
]);
const kinds = new Map(Object.entries(keyTables).map(([kind, table]) => [table, kind as KindWithId]));
const ENTITY_KEY = /^entities\.(\w+)\.([^.]+)\.(?:(\w+)|(objectives|pois)\.(\d+)\.label)$/;

/** Undefined for a thing that the present world doesn't know. */
function entityEnglish(key: string): string | undefined {
  const [, table, id, field, list, at] = ENTITY_KEY.exec(key) ?? [];
  const kind = kinds.get(table);
  if (!kind) return undefined;
  const place = { poiIndex: Number(at), objectiveIndex: Number(at) };
  const ref: EntityTextRef =
    list === 'objectives'
      ? { kind: 'questObjective', questId: id, ...place }
      : list
        ? { kind: 'zonePoi', zoneId: id, ...place }
        : { kind, id, field };
  const english = entityTextFallback(ref);
  return english.startsWith(id) ? undefined : english;
}

/**
 * Keyed by their English words, and so without a translation once these change; named by a rule, as guardians are; or what
 * players of each language type, which translates nothing.
 */
const WITHOUT_ROW = /^(said|guide\.words|entities\.(things|talentNames|effectNames|rifts|mobs\.guardian_\w+))\./;
/** By key, the first digits of a hash of the English that the translations were made from. */
const MADE_FROM = join(import.meta.dirname, 'locales/madeFrom.json');

function englishOf(key: string): string | undefined {
  const [, plural] = PLURAL_KEY.exec(key) ?? [];
  const source = plural ? `${plural}.other` : (BENT.exec(key)?.[1] ?? key);
  return (
    stories.get(key) ?? englishTexts[source] ?? recordTexts.get(key) ?? templateIn('en', source) ?? entityEnglish(key)
  );
}

it('translates what the English says now', async () => {
  const tables = (await Promise.all(Object.keys(localeLoaders).map(tablesOf))).flat();
  const keys = [...new Set(tables.flatMap(Object.keys))].filter((key) => !WITHOUT_ROW.test(key));
  const now = new Map<string, string>();
  onTestFinished(() => installWorld(null));
  for (const world of [null, profileWorldContent(), kal7LegacyWorld()]) {
    installWorld(world);
    for (const key of keys) {
      const english = now.has(key) ? undefined : englishOf(key);
      if (english !== undefined) now.set(key, createHash('sha256').update(english).digest('hex').slice(0, 8));
    }
  }
  expect(keys.filter((key) => !now.has(key))).toEqual([]);

  const madeFrom = new Map<string, string>(Object.entries(JSON.parse(readFileSync(MADE_FROM, 'utf8'))));
  const read = process.env.TRANSLATED?.split(/\s+/).filter(Boolean) ?? [];
  for (const key of read) {
    const mark = now.get(key);
    if (mark) madeFrom.set(key, mark);
    else madeFrom.delete(key);
  }
  if (read.length > 0)
    writeFileSync(MADE_FROM, `${JSON.stringify(Object.fromEntries([...madeFrom].sort()), null, 2)}\n`);
  const outdated = [...new Set([...now.keys(), ...madeFrom.keys()])].filter(
    (key) => now.get(key) !== madeFrom.get(key),
  );
  expect(
    outdated,
    'Their English has changed. Read them in every language, or take them out there; then run this test with TRANSLATED="KEY KEY"',
  ).toEqual([]);
});
