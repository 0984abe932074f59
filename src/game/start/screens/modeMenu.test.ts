// @vitest-environment happy-dom
import { readFileSync } from 'node:fs';
import { afterEach, expect, it, vi } from 'vitest';
import { wireModeMenu } from './modeMenu';

afterEach(() => localStorage.clear());

it.each([
  ['at home', 'http://localhost:8787', null, true, ['offline']],
  ['at a friend’s realm', 'http://192.168.1.5:8787', null, true, ['online']],
  ['there, after playing offline', 'http://192.168.1.5:8787', 'offline', true, ['offline']],
  ['on a site without a realm', 'https://games.example', null, false, ['online', 'offline']],
])('begins %s with what one came for', async (_, address, remembered, ok, modes) => {
  Reflect.get(window, 'happyDOM').setURL(address);
  vi.stubGlobal('fetch', async () => ({ ok }));
  if (remembered) localStorage.setItem('qel_play_mode', remembered);
  [document.body.innerHTML] = /<section id="mode-select"[\s\S]*?<\/section>/.exec(
    readFileSync('index.html', 'utf8'),
  ) ?? [''];
  const heard: string[] = [];
  wireModeMenu((mode) => heard.push(mode));
  await vi.waitFor(() => expect(heard).toEqual(modes));
  expect(document.querySelector('#server-select [aria-selected=true]')?.getAttribute('data-mode')).toBe(modes.at(-1));
});
