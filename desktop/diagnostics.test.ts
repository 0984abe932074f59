import { normalize } from 'node:path';
import { expect, it } from 'vitest';
import { clampText, normalizeConsoleMessage, redactSecrets, rendererErrorLogEntry } from './diagnostics';
import { logPath } from './logging';

it.each([
  ['abcd', 3, 'abc...'],
  ['abc', 3, 'abc'],
  ['ab\u{1F600}', 3, 'ab...'],
  ['ab\uD83D', 5, 'ab'],
  ['a\r\n\tb\u202Ec\u200Dd\u{E0041}e', 99, 'a b c d e'],
  [42, 9, ''],
])('clamps %j to %i', (text, length, expected) => expect(clampText(text, length)).toBe(expected));

it.each([
  ['bearer abc.def-12 ok', 'Bearer [redacted] ok'],
  ['Bearer abc', 'Bearer abc'],
  ['Authorization: Bearer abcdefgh', 'Authorization: [redacted] [redacted]'],
  ['password: "two words" then', 'password: [redacted] then'],
  ['?token=abc&x=1 next', '?token=[redacted] next'],
  ['{"linkToken":"abc","id":1}', '{"linkToken":[redacted],"id":1}'],
  [
    "clientSecret='a b' access_token=x passwordHash = y",
    'clientSecret=[redacted] access_token=[redacted] passwordHash = [redacted]',
  ],
  ['a token of thanks', 'a token of thanks'],
])('masks %s', (text, expected) => expect(redactSecrets(text)).toBe(expected));

it('takes over nothing but the known fields of a page error', () => {
  const report = { kind: 'error', message: 'no\nway', line: 12.9, col: '3', secret: 1 };
  expect(rendererErrorLogEntry(report)).toEqual({ kind: 'error', message: 'no way', stack: '', source: '', line: 12 });
  expect(rendererErrorLogEntry({ ...report, kind: 'Error' })).toBeNull();
});

it('reads a console line in either form', () => {
  const record = { level: 'warning', message: 'careful', lineNumber: 7, sourceId: 'a.js' };
  const line = { level: 'warning', message: 'careful', source: 'a.js:7' };
  expect(normalizeConsoleMessage(record)).toEqual(line);
  expect(normalizeConsoleMessage({}, 2, 'careful', 7, 'a.js')).toEqual(line);
  expect(normalizeConsoleMessage({}, 9, 'careful')).toEqual({ level: 'info', message: 'careful', source: '' });
  expect(normalizeConsoleMessage({ level: 'error' })).toBeNull();
});

it('keeps the log under the name of the package, wherever the preferences are', () => {
  const folders = { home: '/me', appData: '/me/data' };
  expect(['linux', 'win32', 'darwin'].map((system) => logPath(system, folders))).toEqual(
    ['/me/data/ostravel/logs/main.log', '/me/data/ostravel/logs/main.log', '/me/Library/Logs/ostravel/main.log'].map(
      normalize,
    ),
  );
});
