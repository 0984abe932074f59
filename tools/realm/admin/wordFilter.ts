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

/** Where no blanks part words, as in Chinese, it knows them by heart. */
const dictionary = new Intl.Segmenter('en', { granularity: 'word' });

const lettersOf = (text: string): string[] =>
  text
    .normalize('NFKD')
    .toLowerCase()
    .split(/(?!\p{M})/u);

/**
 * Accents may be left out or added. With others in their place it is another word: "lớn" isn't "lồn".
 * Nobody leaves out the marks that make another sound of a Japanese letter: ガス isn't カス.
 */
function isSpeltAlike(found: string, word: string): boolean {
  const wanted = lettersOf(word);
  return lettersOf(found).every((letter, at) => {
    const other = wanted[at] ?? '';
    return letter === other || (Math.min(letter.length, other.length) < 2 && !/[\u3099\u309a]/.test(letter + other));
  });
}

/** Answers every listed word of a text. One may lie within another. */
export function createFinder(words: readonly string[]): (text: string) => Find[] {
  const byKey = new Map(words.map((word) => [wordKey(word), word]));
  byKey.delete('');
  if (byKey.size === 0) return () => [];
  return (text) => {
    const { folded, origins } = fold(text);
    const parts = dictionary.segment(text);
    const isEdge = (at: number) =>
      !/[\p{L}\p{N}]$/u.test(folded.slice(0, at)) ||
      !/^[\p{L}\p{N}]/u.test(folded.slice(at)) ||
      // A Korean sign is folded into several.
      (origins[at] !== origins[at - 1] && parts.containing(origins[at])?.index === origins[at]);
    const finds: Find[] = [];
    for (const [key, word] of byKey) {
      for (let at = folded.indexOf(key); at >= 0; at = folded.indexOf(key, at + 1)) {
        const [start, end] = [origins[at], origins[at + key.length]];
        if (isEdge(at) && isEdge(at + key.length) && isSpeltAlike(text.slice(start, end), word))
          finds.push({ word, start, end });
      }
    }
    return finds;
  };
}
