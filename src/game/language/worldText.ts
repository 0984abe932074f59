import { abilityIdByAlias } from '../content/abilities/abilityDefs';
import { fillPlaceholders, type TextValues } from '../content/shared/placeholders';
import { own } from '../content/shared/records';
import { wordsId } from '../content/textKeys';
import { messages } from '../sim/world/messages';
import type { ChatLine } from '../sim/world/worldEvent';
import {
  localizeContentName,
  localizePassageText,
  localizeQuestTitle,
  localizeRiftTheme,
  localizeTalentName,
  localizeUnitName,
} from './contentNames';
import { contentText, hasRenamedCreatures } from './contentText';
import { english } from './en/english';
import { formatMoney, formatNumber, formatPercent } from './format';
import { localizeClock, localizeDurationText, localizeServerZoneName, localizeWhoStatus } from './serverText';
import { getLanguage, type TextKey, templateIn, templateInUse, translateOptional } from './translate';

// The world writes finished English sentences. They are recognised by the very templates it wrote them from, so a
// changed wording can't lose its translation. A language holds them under `sim.` and their key in `messages`.

interface Sentence {
  key: string;
  pattern: RegExp;
  slots: string[];
  /** How much of it is fixed wording. */
  fixedLength: number;
}

/** Slots for what players wrote or are called. */
const VERBATIM_SLOTS = new Set(['player', 'playerName', 'petName', 'looter', 'buyer', 'from', 'to', 'text', 'words']);
/** Loose ones, which fit only what an answer lists. */
const LISTED = 'readoutEntries.';
/** Slots whose words are of one kind. */
const SLOT_WORDS: Readonly<Record<string, (words: string) => string | undefined>> = {
  title: localizeQuestTitle,
  theme: localizeRiftTheme,
  solo: (words) => localizeSentence(words),
  pair: (words) => localizeSentence(words),
  entries: (words) => localizeEntries(words),
  drinkEntries: (words) => localizeEntries(words),
  list: (words) => localizeEntries(words),
  landmarks: (words) => localizeEntries(words, `${LISTED}landmark`),
  when: (words) => localizeListed(words),
  kind: (words) => localizeListed(words),
  unit: localizeUnitName,
  time: localizeClock,
  difficulty: (words) => translateOptional(`hudChrome.finder.${words}`) ?? undefined,
  resource: (words) => translateOptional(`abilityUi.resources.${words.toLowerCase()}`) ?? undefined,
};
/** Not within brackets. */
const BETWEEN_ENTRIES = /, (?!(?:\([^()]*\)|[^()[\]])*[)\]])/;
const LONG_NUMBER = /^[1-9]\d{3,}$/;
const DECIMAL = /^\d+\.(\d+)$/;
const PERCENT = /^\d+%$/;
const MONEY = /^(?=\d)(?:(\d+)g ?)?(?:(\d+)s ?)?(?:(\d+)c)?$/;

const FAMILY = 'hudChrome.mobTooltip.family.';
const PAGE_WORDS =
  /^((itemUi\.slots|delveUi\.(moduleName|board\.tier|object))\.|worldContent\.(mailbox|noticeboard)Name$)/;
/** Words that the page has too, and the key they stand under there. */
const PAGE_KEYS = new Map<string, string>([
  ...Object.entries(english).flatMap(([key, label]) => (PAGE_WORDS.test(key) ? [[label, key] as const] : [])),
  ...Object.entries(english).flatMap(([key, label]) =>
    key.startsWith(FAMILY) ? [[label.toLowerCase(), key] as const] : [],
  ),
  ['uncommon', 'itemUi.quality.uncommon'],
  ['rare', 'itemUi.quality.rare'],
  ['epic', 'itemUi.quality.epic'],
  ['Fiesta', 'fiesta.score.title'],
  ['Condemnation', 'hudChrome.warlock.doom'],
  ['Fate Threads', 'hudChrome.warlock.fateThreads'],
  ['Soul Fragments', 'hudChrome.warlock.soulFragments'],
  ['Demon Heal', 'hud.pet.healDemon'],
  ['Water Jet', 'hud.pet.waterJet'],
  ['Crimson', 'hudChrome.bg.crimson'],
  ['Azure', 'hudChrome.bg.azure'],
]);

/** Of another game, whose texts come with it. */
export function addPageWords(keys: readonly TextKey[]): void {
  for (const key of keys) PAGE_KEYS.set(templateIn('en', key) ?? key, key);
}

const englishByKey = new Map(flatten(messages));
/** Short texts that a rule puts into the slot of another: "passive", "(empty)", "Auto-taunt is on." */
const keyByEnglish = new Map([...englishByKey].map(([key, text]) => [text, key]));
let sentences: Sentence[] | undefined;

/** What another game's rules say besides. */
export function addSentences(table: object): void {
  for (const [key, text] of flatten(table)) {
    englishByKey.set(key, text);
    if (!keyByEnglish.has(text)) keyByEnglish.set(text, key);
  }
  sentences = undefined;
}

function flatten(table: object, prefix = ''): [key: string, template: string][] {
  return Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'string' ? [[prefix + key, value]] : flatten(value, `${prefix}${key}.`),
  );
}

/** The most exact first: "Bought back {item}" must be tried before "Bought {item}". */
function compileSentences(): Sentence[] {
  const compiled = [...englishByKey].map(([key, template]) => {
    const pieces = template.split(/\{(\w+)\}/);
    const fixed = pieces.filter((_, index) => index % 2 === 0);
    const escaped = fixed.map((words) => words.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
    // Three full stops will do for it.
    const source = escaped.join('(.*)').replaceAll('…', '(?:…|\\.{3})');
    const slots = pieces.filter((_, index) => index % 2 === 1);
    return { key, pattern: new RegExp(`^${source}$`), slots, fixedLength: fixed.join('').length };
  });
  return compiled.sort((a, b) => b.fixedLength - a.fixedLength);
}

const translationOf = (key: string) => templateInUse(`sim.${key}`);

/** A sentence of the world by its key, for refusals that the client can give without asking. */
export function simMessage(key: string, values?: TextValues): string {
  return fillPlaceholders(translationOf(key) ?? englishByKey.get(key) ?? key, values);
}

/**
 * The name of an aura, a blow or a class resource: a word of the rules or the page, an ability, a talent, or what a
 * creature's trick is called.
 */
export function localizeSimLabel(label: string): string {
  const abilityId = abilityIdByAlias(label);
  if (abilityId) return contentText({ kind: 'ability', id: abilityId, field: 'name' });
  const language = getLanguage();
  if (language === 'en') return label;
  const key = keyByEnglish.get(label);
  const pageKey = PAGE_KEYS.get(label);
  return (
    (key && translationOf(key)) ??
    (pageKey && templateIn(language, pageKey)) ??
    translateOptional(`entities.effectNames.${label}`) ??
    localizeTalentName(label)
  );
}

/** Undefined for what is no sum of money. */
export function localizeSimMoney(text: string): string | undefined {
  const coins = MONEY.exec(text);
  return coins ? formatMoney(coins.slice(1).reduce((sum, count = '0') => sum * 100 + Number(count), 0)) : undefined;
}

const QUEST_LINES = / — .+ \d+\/\d+| \(ready\)/;
const QUEST_LINE_PIECES = /( \(ready\)| — | \| | \d+\/\d+(?:, )?)/;

/** "Wolves at the Door — Forest Wolf slain 3/8 | …", as the quest log is read out in the chat. */
function localizeQuestLines(words: string): string {
  if (!QUEST_LINES.test(words)) return words;
  const ready = ` (${templateInUse('questUi.log.readyStatus')})`;
  const pieces = words.split(QUEST_LINE_PIECES);
  return pieces.map((piece) => (piece === ' (ready)' ? ready : localizeContentName(piece))).join('');
}

/** Each answers a word that it doesn't know as it is. */
const WORDS = [
  localizeQuestLines,
  localizeContentName,
  localizeWhoStatus,
  localizeDurationText,
  localizeServerZoneName,
];

/** Money, a name with or without its count, or a list of such ("Chest: Recruit's Tunic, Legs: (empty)"). */
function localizeValue(value: string): string {
  const money = localizeSimMoney(value);
  if (money) return money;
  if (LONG_NUMBER.test(value)) return formatNumber(Number(value));
  const decimals = DECIMAL.exec(value)?.[1].length;
  if (PERCENT.test(value)) return formatPercent(Number.parseInt(value, 10));
  if (decimals) return formatNumber(Number(value), { minimumFractionDigits: decimals });
  for (const localize of WORDS) {
    const whole = localize(value);
    if (whole !== value) return whole;
  }
  return value
    .split(/(, |: | x\d+)/)
    .map(localizeSimLabel)
    .join('');
}

function localizeEntries(words: string, kind = LISTED): string {
  const quests = localizeQuestLines(words);
  if (quests !== words) return quests;
  const entries = words.split(BETWEEN_ENTRIES);
  return entries.map((entry) => localizeListed(entry, kind)).join(', ');
}

function localizeListed(entry: string, kind = LISTED): string {
  const listed = localizeSentence(entry, kind);
  return listed === entry ? localizeValue(entry) : listed;
}

/** Undefined for what no creature says, and nobody tells of its blows. */
const localizeSaid = (words: string): string | undefined => templateIn(getLanguage(), `said.${wordsId(words)}`);

function localizeSentence(text: string, keyPrefix?: string): string {
  sentences ??= compileSentences();
  let bestLength = 0;
  let inEnglish = text;
  for (const { key, pattern, slots, fixedLength } of sentences) {
    // Two rules may say the same sentence, and either's translation will do; a looser template's will not.
    if (fixedLength < bestLength) break;
    const asked = keyPrefix ? key.startsWith(keyPrefix) : !key.startsWith(LISTED);
    const found = asked && pattern.exec(text);
    if (!found) continue;
    bestLength = fixedLength;
    const fill = (template: string, localize: (words: string, slot: string) => string) => {
      const values = slots.map((slot, index) => {
        const words = found[index + 1];
        return [slot, VERBATIM_SLOTS.has(slot) ? words : localize(words, slot)];
      });
      return fillPlaceholders(template, Object.fromEntries(values));
    };
    const template = translationOf(key);
    if (template !== undefined)
      return fill(template, (words, slot) => own(SLOT_WORDS, slot)?.(words) ?? localizeValue(words));
    if (hasRenamedCreatures()) inEnglish = fill(englishByKey.get(key) ?? text, localizeUnitName);
  }
  return inEnglish;
}

/** Any line of the world in the player's language; one that is unknown or untranslated stays English. */
export function localizeSystemText(text: string): string {
  if (getLanguage() !== 'en') return localizePassageText(text) ?? localizeSaid(text) ?? localizeSentence(text);
  // Even in English one that names a key has other words for who has none, and a creature may be called something else.
  const key = keyByEnglish.get(text);
  return (key && translationOf(key)) ?? (hasRenamedCreatures() ? localizeSentence(text) : text);
}

/**
 * What is said in the chat and over heads. Creatures speak the reader's language, players their own; but "waves at Osk."
 * is everybody's.
 */
export function localizeSpeech({ channel, cls, words }: Pick<ChatLine, 'channel' | 'cls' | 'words'>): string {
  if (getLanguage() === 'en') return words;
  if (channel === 'emote') return localizeSentence(words, 'emotes.');
  return cls ? words : (localizeSaid(words) ?? words);
}

/** Loot, money and shop lines stand in the same table as all others. */
export const localizeLootText = localizeSystemText;
