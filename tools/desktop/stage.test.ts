import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it } from 'vitest';
import { packerConfig, stampFeed } from './pack';
import { checkedOrigin, stageApp } from './stage';

const root = mkdtempSync(join(tmpdir(), 'stage-'));
afterAll(() => rmSync(root, { recursive: true }));

it('stages the game without the pages for the browser, and a shell that needs nothing else', async () => {
  const site = join(root, 'site');
  const page = (script: string) => `<head><meta charset="utf-8"><script src="/assets/${script}"></script></head>`;
  const files = {
    'index.html': page('game-1a.js'),
    'admin.html': page('admin-2b.js'),
    'icon-512.png': 'icon',
    'audio/song.ogg': 'song',
    'assets/game-1a.js': 'import("./late-3c.js")',
    'assets/late-3c.js': 'new URL("look-4d.css")',
    'assets/look-4d.css': '',
    'assets/admin-2b.js': '',
  };
  for (const [name, text] of Object.entries(files)) {
    mkdirSync(join(site, name, '..'), { recursive: true });
    writeFileSync(join(site, name), text);
  }
  const stamp = { distribution: 'steam', apiOrigin: 'https://play.example/x' };
  const app = await stageApp({ out: join(root, 'app'), site, stamp, version: '1.2.3' });
  const list = (folder: string) => readdirSync(join(app, folder)).sort();
  const read = (file: string) => readFileSync(join(app, file), 'utf8');
  expect([list('dist'), list('dist/assets')]).toEqual([
    ['assets', 'audio', 'icon-512.png', 'index.html'],
    ['game-1a.js', 'late-3c.js', 'look-4d.css'],
  ]);
  expect(read('dist/index.html')).toContain('<meta name="api-origin" content="https://play.example">');
  expect(readFileSync(join(site, 'index.html'), 'utf8')).not.toContain('api-origin');

  const manifest = JSON.parse(read('package.json'));
  expect(manifest).toMatchObject({
    name: 'ostravel',
    version: '1.2.3',
    qelDesktop: { ...stamp, apiOrigin: 'https://play.example' },
  });
  expect(list('node_modules')).toEqual(expect.arrayContaining(Object.keys(manifest.dependencies)));
  const needs = (file: string) =>
    [...read(`shell/${file}.cjs`).matchAll(/require\("([^"]+)"\)/g)].flatMap(([, name]) =>
      name.startsWith('node:') ? [] : name,
    );
  expect([list('shell').length, needs('bridge'), needs('startShell')]).toEqual([3, ['electron'], []]);
  expect(needs('main').sort()).toEqual(['./startShell.cjs', 'electron']);
});

it('takes no server that anybody on the way could pretend to be', () => {
  expect(['https://a.example/', 'http://localhost:8787', 'http://[::1]:1'].map(checkedOrigin)).toEqual([
    'https://a.example',
    'http://localhost:8787',
    'http://[::1]:1',
  ]);
  for (const text of ['http://a.example', 'file:///x', 'nonsense']) expect(() => checkedOrigin(text)).toThrow(text);
});

it.each([
  [{ distribution: 'Steam' }, 'Steam is no distribution'],
  [{ crashSubmitUrl: 'http://a.example/' }, 'must be an https address'],
])('makes no app that would silently be another: %o', (stamp, message) =>
  expect(stageApp({ out: join(root, 'other'), site: root, stamp })).rejects.toThrow(message),
);

it('packs for the channel of its server, and says in the feed for which that is', () => {
  const { publish, protocols } = packerConfig('https://test.example', root);
  expect(publish).toMatchObject({ provider: 'generic', url: 'https://test.example/desktop-updates', channel: 'dev' });
  expect(protocols[0].schemes).toEqual(['ostravel']);
  const stamped = stampFeed('version: 1\n', 'https://test.example');
  expect(stamped).toBe('version: 1\nostravelApiOrigin: https://test.example\n');
  expect(stampFeed(stamped, 'https://test.example')).toBe(stamped);
});
