import { execFileSync } from 'node:child_process';
import * as fs from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeEach, expect, it } from 'vitest';
import {
  defaultDesktopPrefs,
  desktopPrefsTempPath,
  loadDesktopPrefs,
  openPrefsStore,
  saveDesktopPrefs,
} from './desktopPrefs';

const root = fs.mkdtempSync(join(tmpdir(), 'prefs-'));
afterAll(() => fs.rmSync(root, { recursive: true }));

let path = '';
let made = 0;
beforeEach(() => {
  path = join(root, String(made++), 'desktop-prefs.json');
  fs.mkdirSync(join(path, '..'));
});

const defaults = defaultDesktopPrefs();
const wild = { x: -99_999, y: 5, width: 500, height: 20_000 };

it.each<[string, string, object]>([
  ['a file without a version', '{"gpuForceOptOut":true}', { gpuForceOptOut: true }],
  ['a byte-order mark', '\uFEFF{"version":1,"displayMode":"windowed"}', { displayMode: 'windowed' }],
  ['another version', '{"version":2,"gpuForceOptOut":true}', {}],
  ['values of the wrong type', '{"gpuForceOptOut":"true","maximized":1,"displayMode":"Borderless"}', {}],
  ['half a rectangle', '{"windowBounds":{"x":1,"y":1,"width":1100}}', {}],
  [
    'a rectangle out of all bounds',
    JSON.stringify({ windowBounds: wild, displayId: 4 }),
    { windowBounds: { x: -32_768, y: 5, width: 1024, height: 16_384 }, displayId: 4 },
  ],
  ['a list', '[1]', {}],
  ['half a record', '{"gpuForceOptOut":tr', {}],
  ['a file that is too large', `{"gpuForceOptOut":true${' '.repeat(70_000)}}`, {}],
])('reads %s', (_, text, expected) => {
  fs.writeFileSync(path, text);
  expect(loadDesktopPrefs(path)).toEqual({ ...defaults, ...expected });
});

it('takes the defaults at once where there is no file but something else', () => {
  expect(loadDesktopPrefs(path)).toEqual(defaults);
  fs.mkdirSync(path);
  expect(loadDesktopPrefs(path)).toEqual(defaults);
  if (process.platform === 'win32') return;
  fs.rmdirSync(path);
  // A read of it would never end.
  execFileSync('mkfifo', [path]);
  expect(loadDesktopPrefs(path)).toEqual(defaults);
});

it('writes the new record whole, or leaves the old one', () => {
  const wanted = { ...defaults, maximized: true };
  expect(saveDesktopPrefs(path, { ...wanted, unknown: 1 })).toBe(true);
  expect(fs.readFileSync(path, 'utf8')).toBe(JSON.stringify(wanted));

  const failing = (name: 'fsyncSync' | 'renameSync') => ({
    ...fs,
    [name]: () => {
      throw new Error('disk full');
    },
  });
  expect(saveDesktopPrefs(path, defaults, failing('renameSync'))).toBe(false);
  expect(saveDesktopPrefs(path, defaults, failing('fsyncSync'))).toBe(false);
  expect(loadDesktopPrefs(path)).toEqual(wanted);

  const taken = desktopPrefsTempPath(path, () => 7);
  expect(taken).toMatch(/\.\d+-00000007\.tmp$/);
  // Few may make a link there.
  if (process.platform === 'win32') return;
  fs.symlinkSync(join(root, 'elsewhere'), taken);
  expect(saveDesktopPrefs(path, defaults, fs, () => 7)).toBe(false);
  expect(fs.readdirSync(join(path, '..')).sort()).toEqual([path, taken].map((file) => file.split('/').at(-1)).sort());
});

it('remembers nothing that the file does not hold', () => {
  const prefs = openPrefsStore(path);
  expect(prefs.change({ displayMode: 'windowed' })).toBe(true);
  fs.rmSync(path);
  fs.mkdirSync(path);
  expect(prefs.change({ gpuForceOptOut: true, displayMode: 'borderless' })).toBe(false);
  expect(prefs.values).toEqual({ ...defaults, displayMode: 'windowed' });
});
