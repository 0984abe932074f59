/** A name as it can stand in an address and a file's name: "Élodie" is "elodie". Empty for one of another script. */
export function handleOf(name: string): string {
  return name
    .normalize('NFKD')
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '');
}

export const CARD_WIDTH = 1200; // pixels
export const CARD_HEIGHT = 630;
