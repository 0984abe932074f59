// What a question may be after. Rare words decide, so no language needs a list of idle ones.
import type { GuideSearchEntry } from './entries';
import { normalizeGuideSearchText } from './plainText';

// letters
const SHORTEST = 3;
const LONGEST_STEM = 4;
const LONGEST_ENDING = 3;
/** By where a word stands: in the name, in what is explained, or in the story of a quest, which tells little of the game. */
const WEIGHTS = { name: 3, text: 2, other: 1 };
/** What more cards than these hold, such as "where", says nothing of what is asked for. */
const MOST_CARDS = 12;

/** No space parts Chinese or Japanese words, nor a Korean one from its ending: there each two signs in a row are one. */
const SPACELESS = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u;
const pairsOf = (run: string): string[] => Array.from({ length: run.length - 1 }, (_, at) => run.slice(at, at + 2));

function longWords(text: string): string[] {
  const runs = text.split(/[^\p{L}\p{N}]+/u);
  return runs.flatMap((run) => (SPACELESS.test(run) ? pairsOf(run) : run.length >= SHORTEST ? run : []));
}

/** But for the ending: who asks what "heals" is shown what is called "Heal". */
function isSameWord(a: string, b: string): boolean {
  let shared = 0;
  while (shared < a.length && a[shared] === b[shared]) shared++;
  return (
    shared >= Math.min(a.length, b.length, LONGEST_STEM) && Math.max(a.length, b.length) - shared <= LONGEST_ENDING
  );
}

type Comparison = (word: string, asked: string) => boolean;
const beginsSo: Comparison = (word, asked) => word.startsWith(asked);

const holds = (words: readonly string[], asked: string, isMeant: Comparison = isSameWord): boolean =>
  words.some((word) => isMeant(word, asked));

/** As they stand in the text. */
export function wordsAskedFor(text: string, question: string): string[] {
  const asked = longWords(question);
  return longWords(text).filter((word) => holds(asked, word));
}

const readWords = (entry: GuideSearchEntry) => ({
  entry,
  name: longWords(normalizeGuideSearchText(entry.label)),
  text: longWords(entry.text ?? ''),
  other: longWords(entry.haystack),
});

/** Read once, and not again with each letter that is typed. */
const wordsRead = new WeakMap<GuideSearchEntry, ReturnType<typeof readWords>>();

function wordsOf(entry: GuideSearchEntry): ReturnType<typeof readWords> {
  const words = wordsRead.get(entry) ?? readWords(entry);
  wordsRead.set(entry, words);
  return words;
}

/** The fewer hold a word, the more it tells. The best come first, and only those that tell more than half as much. */
export function answersTo(entries: readonly GuideSearchEntry[], question: string): GuideSearchEntry[] {
  const rows = entries.map(wordsOf);
  const holdersOf = (asked: string, isMeant: Comparison) =>
    rows.flatMap(({ entry, ...words }) => {
      const where = (['name', 'text', 'other'] as const).find((place) => holds(words[place], asked, isMeant));
      return where ? { entry, weight: WEIGHTS[where] } : [];
    });
  const told = new Map<GuideSearchEntry, number>();
  for (const asked of longWords(question)) {
    const known = holdersOf(asked, isSameWord);
    // It may still be in the midst of being typed.
    const holders = known.length > 0 ? known : holdersOf(asked, beginsSo);
    const cards = new Set(holders.map(({ entry: { cardId, href } }) => cardId ?? href)).size;
    if (cards > MOST_CARDS) continue;
    for (const { entry, weight } of holders) told.set(entry, (told.get(entry) ?? 0) + weight / cards);
  }
  const most = Math.max(...told.values());
  return [...told]
    .filter(([, much]) => much > most / 2)
    .sort(([, a], [, b]) => b - a)
    .map(([entry]) => entry);
}
