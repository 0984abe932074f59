// What a question may be after. Each of its words tells the more, the fewer places hold it.
import { idleWords } from '../language/guideText';
import type { GuideSearchEntry } from './entries';
import { normalizeGuideSearchText } from './plainText';

/** By where a word stands: in what a thing is called, in what is explained there, or in a quest's story. */
const WEIGHTS = { names: 3, text: 1, story: 0.5 };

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

/** Without "how", "where" and their like. */
function tellingWords(question: string): string[] {
  const idle = new Set(wordsOf(normalizeGuideSearchText(idleWords())));
  return [...new Set(wordsOf(question))].filter((word) => !idle.has(word));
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
  if (shared >= LONG_STEM && ending <= LONGEST_ENDING) return ending === 1 ? 0.9 : 0.6;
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
  for (const asked of tellingWords(question)) {
    const holders = new Map<GuideSearchEntry, number>();
    for (const [word, places] of vocabularyOf(entries)) {
      const like = likeness(word, asked);
      if (like === 0) continue;
      for (const [entry, weight] of places) holders.set(entry, Math.max(like * weight, holders.get(entry) ?? 0));
    }
    const cards = new Set([...holders.keys()].map(({ cardId, href }) => cardId ?? href)).size;
    const rarity = Math.log(1 + entries.length / cards);
    for (const [entry, weight] of holders) told.set(entry, (told.get(entry) ?? 0) + weight * rarity);
  }
  const most = Math.max(...told.values());
  return [...told]
    .filter(([, much]) => much > most / 2)
    .sort(([, a], [, b]) => b - a)
    .map(([entry]) => entry);
}
