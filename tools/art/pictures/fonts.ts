import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { ArtRow } from '../pipeline/artRow';

const packaged = createRequire(import.meta.url).resolve;
const sans = (face: string): string => packaged(`@fontsource/alegreya-sans/files/alegreya-sans-latin-${face}.woff2`);

/** Address on the site, and the file in its package; painters of lettering register the same files. */
export const fontFiles = {
  '/fonts/cinzel-400-700-latin.woff2': packaged('@fontsource-variable/cinzel/files/cinzel-latin-wght-normal.woff2'),
  '/fonts/alegreya-sans-400-latin.woff2': sans('400-normal'),
  '/fonts/alegreya-sans-700-latin.woff2': sans('700-normal'),
  '/fonts/alegreya-sans-800-latin.woff2': sans('800-normal'),
};

export const rows: ArtRow[] = Object.entries(fontFiles).map(([path, file]) => ({
  path,
  wave: 1,
  make: () => readFileSync(file),
}));
