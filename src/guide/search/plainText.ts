// Texts as they are compared: in small letters, without accents.
export const plainLetter = (letter: string): string =>
  letter.normalize('NFD').replace(/\p{M}/gu, '').normalize('NFC').toLowerCase();

export function normalizeGuideSearchText(text: string): string {
  return plainLetter(text).replace(/\s+/g, ' ').trim();
}
