/** What takes a letter apart leaves these whole, though keyboards elsewhere lack them. */
const OTHER_LETTERS: Readonly<Record<string, string>> = {
  ł: 'l',
  đ: 'd',
  ø: 'o',
  ı: 'i',
  ß: 'ss',
  æ: 'ae',
  œ: 'oe',
  '’': "'",
};

/** But for the marks that make another sound of a Japanese letter, which nobody leaves out. */
const ACCENTS = /[^\P{M}\u3099\u309a]/gu;

/** A text as whoever searches may have typed it: in small letters, without accents. */
export const plainText = (text: string): string =>
  text
    .normalize('NFD')
    .replace(ACCENTS, '')
    .normalize('NFC')
    .toLowerCase()
    .replace(/[łđøıßæœ’]/g, (other) => OTHER_LETTERS[other]);
