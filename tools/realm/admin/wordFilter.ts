// Finds listed words in what players write: whole ones, whatever their case or accents.

/** Each sign without its accent, and of which sign of the text it came. */
function fold(text: string): { folded: string; origins: number[] } {
  let folded = '';
  const origins: number[] = [];
  let at = 0;
  for (const sign of text) {
    const plain = sign.normalize('NFKD').replace(/\p{M}/gu, '').toLowerCase();
    folded += plain;
    for (let unit = 0; unit < plain.length; unit++) origins.push(at);
    at += sign.length;
  }
  origins.push(at);
  return { folded, origins };
}

/** Two words with the same key are one. */
export const wordKey = (word: string): string => fold(word.normalize('NFC').trim().replace(/\s+/g, ' ')).folded;

export interface Find {
  /** As it is listed. */
  word: string;
  start: number;
  end: number;
}

/** Answers every listed word of a text, in the text's order. */
export function createFinder(words: readonly string[]): (text: string) => Find[] {
  const byKey = new Map(words.map((word) => [wordKey(word), word]));
  byKey.delete('');
  if (byKey.size === 0) return () => [];
  // Of two that begin alike the longer one is meant.
  const keys = [...byKey.keys()].sort((a, b) => b.length - a.length);
  const any = keys.map((key) => key.replace(/[.*+?^${}()|[\]\\/]/g, '\\$&')).join('|');
  const pattern = new RegExp(`(?<![\\p{L}\\p{N}])(?:${any})(?![\\p{L}\\p{N}])`, 'gu');
  return (text) => {
    const { folded, origins } = fold(text);
    return Array.from(folded.matchAll(pattern), ({ 0: key, index }) => ({
      word: byKey.get(key) as string,
      start: origins[index],
      end: origins[index + key.length],
    }));
  };
}
