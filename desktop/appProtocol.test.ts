/*
 * Runs the protocol handler against real files in a temporary folder. Folder and files are made
 * while the module loads, before the handler, because that reads index.html once as it is created.
 * The tests share this handler through fetchPage, which builds a request from a path and an
 * optional Range header, and change no file, so their order doesn't matter.
 */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it } from 'vitest';
import { createAppProtocolHandler } from './appProtocol';

const root = mkdtempSync(join(tmpdir(), 'pages-'));
afterAll(() => rmSync(root, { recursive: true }));
const dist = join(root, 'dist');
mkdirSync(join(dist, 'audio'), { recursive: true });
// Lies beside dist, so a path that climbed out would find a real file and answer 200.
writeFileSync(join(root, 'secret.json'), 'secret');
writeFileSync(join(dist, 'index.html'), '<script>boot()</script><script src="/a.js"></script><SCRIPT\n></SCRIPT>');
// Each byte is its offset modulo 256, so the first byte of an answer shows where it began.
writeFileSync(join(dist, 'audio', 'song.ogg'), Buffer.from(Array.from({ length: 1000 }, (_, at) => at % 256)));
writeFileSync(join(dist, 'audio', 'none.mp3'), '');

const serve = createAppProtocolHandler(
  dist,
  'https://realm.example:444',
  async (file) => new Response(readFileSync(file)),
);
const fetchPage = (path: string, range?: string) =>
  serve(new Request(`app://rezirezuvedezorad${path}`, { headers: range ? { Range: range } : {} }));

// A missing path without an extension gets the page; a folder, or a missing file with an
// extension, gets 404. Escaped separators outlast URL parsing and turn into real ones when the
// handler decodes them.
it.each<[string, number, string?]>([
  ['/', 200, 'boot()'],
  ['/?lang=de_DE', 200, 'boot()'],
  ['/some/place', 200, 'boot()'],
  ['/audio', 404],
  ['/missing.png', 404],
  ['/%2e%2e/secret.json', 404],
  ['/..%2fsecret.json', 404],
  ['/audio/..%2f..%2f..%2fsecret.json', 404],
  ['/..%5csecret.json', 404],
  ['/index.html%00.png', 404],
  ['//etc/passwd.conf', 404],
])('answers %s with %i', async (path, status, text = 'not found') => {
  const response = await fetchPage(path);
  expect(response.status).toBe(status);
  expect(await response.text()).toContain(text);
  const policy = response.headers.get('Content-Security-Policy');
  expect(policy).toContain("connect-src 'self' blob: https://realm.example:444 wss://realm.example:444 wss:;");
  // One hash: of the only script that stands in the page itself.
  expect(policy).toMatch(/script-src 'self' 'wasm-unsafe-eval' 'sha256-[\w+/]{43}=';/);
});

it('fails a request whose escapes mean nothing', () => expect(fetchPage('/%E0%A4%A')).rejects.toThrow());

// The last offset is 999: an end beyond it is cut back, a start beyond it gets 416. Null means no
// Content-Range, as the header is ignored and the whole song sent.
it.each([
  ['bytes=0-', 206, '0-999/1000'],
  ['  bytes=0-0 ', 206, '0-0/1000'],
  ['bytes=500-2000', 206, '500-999/1000'],
  ['bytes=-200', 206, '800-999/1000'],
  ['bytes=-5000', 206, '0-999/1000'],
  ['bytes=-0', 416, '*/1000'],
  ['bytes=1000-', 416, '*/1000'],
  [`bytes=${'9'.repeat(400)}-`, 416, '*/1000'],
  ['bytes=1500-1200', 200, null],
  ['bytes=600-500', 200, null],
  ['bytes=-', 200, null],
  ['Bytes=0-', 200, null],
  ['bytes=0-1,5-6', 200, null],
  ['bytes= 0-', 200, null],
])('answers the range %s of a song with %i', async (range, status, served) => {
  const response = await fetchPage('/audio/song.ogg', range);
  expect([response.status, response.headers.get('Content-Range')]).toEqual([status, served && `bytes ${served}`]);
  const bytes = new Uint8Array(await response.arrayBuffer());
  const [, first, last] = /^(\d+)-(\d+)/.exec(served ?? '0-999') ?? [];
  // For 500-2000 this expects byte 244 first and 500 bytes in all.
  if (status !== 416) expect([bytes[0], bytes.length]).toEqual([Number(first) % 256, Number(last) - Number(first) + 1]);
  if (status === 200) expect(response.headers.get('Accept-Ranges')).toBe('bytes');
});

it('serves ranges of media only, and none of an empty file', async () => {
  expect((await fetchPage('/index.html', 'bytes=0-3')).status).toBe(200);
  expect((await fetchPage('/audio/none.mp3', 'bytes=0-')).status).toBe(416);
  expect((await fetchPage('/audio/none.mp3', 'bytes=5-3')).status).toBe(200);
});
