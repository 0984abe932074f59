// What a question may be after, when nothing holds all of its words. Rare words decide, so no language needs a list of idle ones.
import type { GuideSearchEntry } from './entries';
import { normalizeGuideSearchText } from './plainText';

// letters
const SHORTEST = 4;
const LONGEST_ENDING = 2;
/** What more cards than these hold, such as "where", says nothing of what is asked for. */
const MOST_CARDS = 5;

const longWords = (text: string): string[] => text.split(/[^\p{L}\p{N}]+/u).filter(({ length }) => length >= SHORTEST);

/** But for the ending: who asks what "heals" is shown what is called "Heal". */
function isSameWord(a: string, b: string): boolean {
  let shared = 0;
  while (shared < a.length && a[shared] === b[shared]) shared++;
  return shared >= SHORTEST && Math.max(a.length, b.length) - shared <= LONGEST_ENDING;
}

const holds = (words: readonly string[], asked: string): boolean => words.some((word) => isSameWord(word, asked));

/** As they stand in the text. */
export function wordsAskedFor(text: string, question: string): string[] {
  const asked = longWords(question);
  return longWords(text).filter((word) => holds(asked, word));
}

/**
 * The fewer hold a word, the more it tells, and twice as much in a name. The best come first, and none that tells less than
 * half as much.
 */
export function answersTo(entries: readonly GuideSearchEntry[], question: string): GuideSearchEntry[] {
  const rows = entries.map((entry) => ({
    entry,
    name: longWords(normalizeGuideSearchText(entry.label)),
    words: longWords(entry.haystack),
  }));
  const told = new Map<GuideSearchEntry, number>();
  for (const asked of longWords(question)) {
    const holders = rows.filter(({ words }) => holds(words, asked));
    const cards = new Set(holders.map(({ entry: { cardId, href } }) => cardId ?? href)).size;
    if (cards > MOST_CARDS) continue;
    for (const { entry, name } of holders)
      told.set(entry, (told.get(entry) ?? 0) + (holds(name, asked) ? 2 : 1) / cards);
  }
  const most = Math.max(...told.values());
  return [...told]
    .filter(([, much]) => much >= most / 2)
    .sort(([, a], [, b]) => b - a)
    .map(([entry]) => entry);
}
