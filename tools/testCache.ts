import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Plugin } from 'vitest/config';

const SETTINGS = ['tsconfig.base.json', 'tsconfig.json'];
const IMPORTS = /(?:from|import|import\() ?'(\.[^']+)'/g;
/** In the order in which they are looked for. */
const ENDINGS = ['.mjs', '.js', '.mts', '.ts', '.jsx', '.tsx'];

/**
 * Vitest keeps each module as translated, under a key of what the module says. Two more things decide the translation: how
 * TypeScript is set, and which file an import without an ending means, for one may have been renamed.
 */
export function testCache(): Plugin {
  return {
    name: 'test-cache',
    configureVitest({ experimental_defineCacheKeyGenerator: addToKey }) {
      const settings = SETTINGS.map((file) => readFileSync(file, 'utf8')).join();
      addToKey(({ id, sourceCode }) => {
        const folder = dirname(id);
        const meant = Array.from(sourceCode.matchAll(IMPORTS), ([, name]) =>
          ENDINGS.find((ending) => existsSync(join(folder, name + ending))),
        );
        return settings + meant.join();
      });
    },
  };
}
