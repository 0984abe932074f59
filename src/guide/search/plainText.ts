// Texts as they are compared: in small letters, without accents.

/** What takes a letter apart leaves these whole, though keyboards elsewhere lack them. */
const OTHER_LETTERS: Readonly<Record<string, string>> = { ł: 'l', đ: 'd', ø: 'o', ı: 'i', ß: 'ss', æ: 'ae', œ: 'oe' };

/** But for the marks that make another sound of a Japanese letter, which nobody leaves out. */
const ACCENTS = /[^\P{M}\u3099\u309a]/gu;

export const plainLetter = (letter: string): string =>
  letter
    .normalize('NFD')
    .replace(ACCENTS, '')
    .normalize('NFC')
    .toLowerCase()
    .replace(/[łđøıßæœ]/g, (other) => OTHER_LETTERS[other]);

export function normalizeGuideSearchText(text: string): string {
  return plainLetter(text).replace(/\s+/g, ' ').trim();
}
