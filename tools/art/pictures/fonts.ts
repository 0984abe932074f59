import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { ArtRow } from '../pipeline/artRow';

const packaged = createRequire(import.meta.url).resolve;

/** A browser fetches a subset only when a text needs it, by the ranges in `tokens.css`. Cinzel has Latin letters only. */
const TITLE_SUBSETS = ['latin', 'latin-ext'];
const TEXT_SUBSETS = [...TITLE_SUBSETS, 'cyrillic', 'vietnamese'];
const TEXT_WEIGHTS = [400, 700, 800];

/** Address on the site, and the file in its package; painters of lettering register the same files. */
export const fontFiles: Record<string, string> = Object.fromEntries([
  ...TITLE_SUBSETS.map((subset) => [
    `/fonts/cinzel-400-700-${subset}.woff2`,
    packaged(`@fontsource-variable/cinzel/files/cinzel-${subset}-wght-normal.woff2`),
  ]),
  ...TEXT_SUBSETS.flatMap((subset) =>
    TEXT_WEIGHTS.map((weight) => [
      `/fonts/alegreya-sans-${weight}-${subset}.woff2`,
      packaged(`@fontsource/alegreya-sans/files/alegreya-sans-${subset}-${weight}-normal.woff2`),
    ]),
  ),
]);

export const rows: ArtRow[] = Object.entries(fontFiles).map(([path, file]) => ({
  path,
  wave: 1,
  make: () => readFileSync(file),
}));
