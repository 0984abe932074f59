// What a question may be after. Each of its words tells the more, the fewer places hold it.
import { commonWords } from '../language/guideText';
import type { GuideSearchEntry } from './entries';
import { normalizeGuideSearchText } from './plainText';

/** By where a word stands: in what a thing is called, in what is explained there, or in a quest's story. */
const WEIGHTS = { names: 3, text: 1, story: 0.5 };
/** What a verb tells, to a thing's one: who would buy a horse is after the horse. */
const VERB = 0.4;

// letters
const SHORTEST = 2;
const SHORTEST_STEM = 3;
const LONG_STEM = 4;
const LONGEST_ENDING = 3;
const SHORTEST_PART = 5;

/** No space parts Chinese or Japanese words, nor a Korean one from its ending: there each two signs in a row are one. */
const SPACELESS = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u;
const pairsOf = (run: string): string[] =>
  Array.from({ length: Math.max(1, run.length - 1) }, (_, at) => run.slice(at, at + 2));

function wordsOf(text: string): string[] {
  const runs = text.split(/[^\p{L}\p{N}]+/u);
  return runs.flatMap((run) => (SPACELESS.test(run) ? pairsOf(run) : run.length >= SHORTEST ? run : []));
}

const segmenter = 'Segmenter' in Intl ? new Intl.Segmenter('zh', { granularity: 'word' }) : undefined;
/** As a dictionary parts a run of Chinese or Japanese. Any other is one word. */
const partsOf = (run: string): string[] =>
  segmenter && SPACELESS.test(run) ? Array.from(segmenter.segment(run), ({ segment }) => segment) : [run];

interface IdleWords {
  readonly words: ReadonlySet<string>;
  /** What says as little at the end of another word. */
  readonly endings: readonly string[];
}

/** By the list of a language, which is read once. */
const idleWords = new Map<string, IdleWords>();

function readIdleWords(): IdleWords {
  const list = commonWords('idle');
  const known = idleWords.get(list);
  if (known) return known;
  const given = normalizeGuideSearchText(list).split(' ');
  const endings = given.filter((word) => word.startsWith('-')).map((ending) => ending.slice(1));
  const idle = { words: new Set(given.flatMap(partsOf)), endings };
  idleWords.set(list, idle);
  return idle;
}

function withoutEnding(word: string, endings: readonly string[]): string {
  // A word of two signs may only look as if it had one.
  const fitting = endings.filter((ending) => word.endsWith(ending) && word.length > Math.max(2, ending.length));
  return word.slice(0, word.length - Math.max(0, ...fitting.map(({ length }) => length)));
}

/** Without "how", "where" and their like, unless it says nothing else. */
function tellingWords(question: string): string[] {
  const { words: idle, endings } = readIdleWords();
  // An idle word leaves a gap, lest its neighbours be taken for one.
  const telling = question.replace(/[\p{L}\p{N}]+/gu, (run) =>
    partsOf(run)
      .map((part) => {
        const stem = withoutEnding(part, endings);
        return idle.has(part) || idle.has(stem) ? ' ' : stem;
      })
      .join(''),
  );
  const words = wordsOf(telling);
  return [...new Set(words.length > 0 ? words : wordsOf(question))];
}

/** How likely a word is what was asked for. Endings matter little: who asks what "heals" is shown what is called "Heal". */
function likeness(word: string, asked: string): number {
  if (word === asked) return 1;
  const [short, long] = word.length < asked.length ? [word, asked] : [asked, word];
  // A single sign may be a word, and then stands in a pair with whatever is beside it.
  if (SPACELESS.test(asked)) return long.includes(short) ? 0.3 : 0;
  let shared = 0;
  while (shared < word.length && word[shared] === asked[shared]) shared++;
  const ending = Math.max(word.length, asked.length) - shared;
  if (shared >= LONG_STEM && ending <= LONGEST_ENDING) {
    if (ending === 1) return 0.9;
    // "Forgot" has nothing to do with "forge", though "trading" has with "trade".
    return shared > LONG_STEM || shared === short.length ? 0.6 : 0.2;
  }
  if (shared === SHORTEST_STEM && ending === 1) return 0.35;
  // It may be in the midst of being typed, or one of the two a part of the other, as "smith" is of "blacksmith".
  const isPart = short.length >= SHORTEST_PART && long.includes(short);
  return isPart || (asked.length >= SHORTEST_STEM && word.startsWith(asked)) ? 0.3 : 0;
}

/** As they stand in the text. */
export function wordsAskedFor(text: string, question: string): string[] {
  const asked = tellingWords(question);
  return wordsOf(text).filter((word) => asked.some((each) => likeness(word, each) > 0));
}

/** By word, where it stands and how much it tells of that place. */
type Vocabulary = ReadonlyMap<string, ReadonlyMap<GuideSearchEntry, number>>;

function readVocabulary(entries: readonly GuideSearchEntry[]): Vocabulary {
  const vocabulary = new Map<string, Map<GuideSearchEntry, number>>();
  for (const entry of entries) {
    const { words = '', text = '', label, type, haystack, isStory } = entry;
    const [name, kind] = [label, type].map(normalizeGuideSearchText);
    const parts = isStory
      ? { names: '', text: name, story: haystack }
      : { names: `${name} ${words}`, text: `${kind} ${text}`, story: '' };
    for (const [part, weight] of Object.entries(WEIGHTS) as [keyof typeof WEIGHTS, number][]) {
      for (const word of new Set(wordsOf(parts[part]))) {
        const places = vocabulary.get(word) ?? new Map<GuideSearchEntry, number>();
        vocabulary.set(word, places.set(entry, weight + (places.get(entry) ?? 0)));
      }
    }
  }
  return vocabulary;
}

/** Read once, and not again with each letter that is typed. */
const vocabularies = new WeakMap<readonly GuideSearchEntry[], Vocabulary>();

function vocabularyOf(entries: readonly GuideSearchEntry[]): Vocabulary {
  const vocabulary = vocabularies.get(entries) ?? readVocabulary(entries);
  vocabularies.set(entries, vocabulary);
  return vocabulary;
}

/** The best come first, and only those that tell more than half as much. */
export function answersTo(entries: readonly GuideSearchEntry[], question: string): GuideSearchEntry[] {
  const told = new Map<GuideSearchEntry, number>();
  const verbs = new Set(wordsOf(normalizeGuideSearchText(commonWords('verbs'))));
  for (const asked of tellingWords(question)) {
    const holders = new Map<GuideSearchEntry, number>();
    const isVerb = verbs.has(asked);
    for (const [word, places] of vocabularyOf(entries)) {
      // A verb is like no other word: who would "verkaufen" isn't after what he can "kaufen".
      const like = isVerb ? Number(word === asked) : likeness(word, asked);
      if (like === 0) continue;
      // In a text a single sign may mean anything.
      const least = Math.min(word.length, asked.length) === 1 ? WEIGHTS.names : 0;
      for (const [entry, weight] of places)
        if (weight >= least) holders.set(entry, Math.max(like * weight, holders.get(entry) ?? 0));
    }
    const cards = new Set([...holders.keys()].map(({ cardId, href }) => cardId ?? href)).size;
    const rarity = Math.log(1 + entries.length / cards) * (isVerb ? VERB : 1);
    for (const [entry, weight] of holders) told.set(entry, (told.get(entry) ?? 0) + weight * rarity);
  }
  const most = Math.max(...told.values());
  return [...told]
    .filter(([, much]) => much > most / 2)
    .sort(([, a], [, b]) => b - a)
    .map(([entry]) => entry);
}
