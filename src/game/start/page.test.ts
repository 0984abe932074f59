import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { checkCharacterName } from '../content/shared/characterName';
import { english } from '../language/en/english';
import { serverUnavailableCopy } from './unavailable/copy';

const page = readFileSync('index.html', 'utf8');
const everyPage = readdirSync('.')
  .filter((name) => name.endsWith('.html'))
  .map((name) => readFileSync(name, 'utf8'))
  .join('\n');
const textsOf = (folder: string, names: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => names.test(file))
    .map((file) => readFileSync(`${folder}/${file}`, 'utf8'))
    .join('\n');
const CODE = /(?<!\.test)\.ts$/;
const sources = textsOf('src', CODE);
const found = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map((match) => match[1]);

it('has every element that the code looks up, once', () => {
  const ids = found(page, / id="([\w-]+)"/g);
  const onAnyPage = found(everyPage, / id="([\w-]+)"/g);
  const madeByCode = found(sources, /\bid(?:="| = '|: ')([a-z][\w-]*)["']/g);
  const lookedUp = found(sources, /(?:byId|getElementById)(?:<\w+>)?\('([\w-]+)'\)/g);
  expect(lookedUp.length).toBeGreaterThan(40);
  expect(lookedUp.filter((id) => !onAnyPage.includes(id) && !madeByCode.includes(id))).toEqual([]);
  expect(ids.filter((id, index) => ids.indexOf(id) !== index)).toEqual([]);
});

it('is scaled in Safari as elsewhere, which hands lines down unscaled and tells boxes in scaled pixels', () => {
  const scaled = found(textsOf('src', /\.css$/), /\{([^{}]*\bzoom:[^{}]*)\}/g);
  expect(scaled.length).toBeGreaterThan(5);
  expect(scaled.filter((rule) => !rule.includes('line-height:'))).toEqual([]);
  // `boxOnScreen` measures there.
  expect(textsOf('src/game/start', CODE)).not.toContain('getBoundingClientRect');
});

it('marks its texts with keys that exist', () => {
  expect(found(page, /data-i18n(?:-\w+)?="([^"]+)"/g).filter((key) => !(key in english))).toEqual([]);
});

it.each([
  [' bRANNOC ', { name: 'Brannoc' }],
  ['élodie', { name: 'Élodie' }],
  ['ELİF', { name: 'Elif' }],
  ['  ', { error: 'errors.characterNameRequired' }],
  ['A', { error: 'errors.characterNameInvalid' }],
  ['Sir Bo', { error: 'errors.characterNameInvalid' }],
  ['<b>x', { error: 'errors.characterNameInvalid' }],
  ['Bo\u3164', { error: 'errors.characterNameInvalid' }],
])('checks the name "%s"', (typed, outcome) => expect(checkCharacterName(typed)).toMatchObject(outcome));

it('finds a language for the maintenance page', () => {
  expect(serverUnavailableCopy('fr-CA', 'de_DE', 'en')[0]).toBe('fr_CA');
  expect(serverUnavailableCopy('xx', '__proto__', 'es-MX')[0]).toBe('es');
});
