import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it } from 'vitest';
import { libraryLoaders } from './libraries';

const root = mkdtempSync(join(tmpdir(), 'libraries-'));
afterAll(() => rmSync(root, { recursive: true }));

it('takes an installed app’s libraries from its own package alone, by whatever way that is reached', () => {
  for (const [folder, name] of [
    ['disk/app', 'own'],
    ['disk', 'foreign'],
  ]) {
    const library = join(root, folder, 'node_modules', name);
    mkdirSync(library, { recursive: true });
    writeFileSync(join(library, 'index.js'), `module.exports = '${name}'`);
  }
  symlinkSync(join(root, 'disk'), join(root, 'home'), 'junction');
  const [load, ...others] = libraryLoaders(join(root, 'home', 'app'), true);
  expect([load('own'), others]).toEqual(['own', []]);
  expect(() => load('foreign')).toThrow("isn't part of the app");
});
