import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { expect, it } from 'vitest';

/** The second game's own files, and pages apart from the game. */
const MAY = /[\\/]kal7[\\/]|^(guide|editor|admin)[\\/]|[\\/]playtest[\\/]|\.test\.ts$/;
const STATIC_IMPORT = /^(?:import|export) (?!type )[^;(]*?['"][^'"]*\/kal7\//m;

it('costs a classic game nothing: no module of it brings the second game along', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((path) => path.endsWith('.ts'));
  const classic = files.filter((path) => !MAY.test(path) && !basename(path).startsWith('kal7'));
  expect(classic.length).toBeGreaterThan(500);
  expect(classic.filter((path) => STATIC_IMPORT.test(readFileSync(`src/${path}`, 'utf8')))).toEqual([]);
});
