import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { writeSoundPack } from '../../../tools/page/soundPack';
import { clips, SFX_FOLDER, SFX_PACK_URL } from './clips';
import { fetchSfxPack } from './fetchSfxPack';
import { bundleDigest, catalogHashOf, PACK_FORMAT, type PackClip } from './sfxPackManifest';

const builtIn = new Map([...clips].filter(([key]) => ['ui_click', 'ui_coin', 'mob_boar_hurt'].includes(key)));
const sha256 = 'ab'.repeat(32);
const take = (id: string, file: string, bytes = 100) => ({
  id,
  url: `/audio/sfx/${file}?v=${sha256.slice(0, 12)}`,
  bytes,
  sha256,
});
const blob = (id: string, bytes = 100) => ({ ...take(id, '', bytes), url: `/audio/sfx/blobs/${sha256}.mp3` });
const clip = (...variants: PackClip['variants']) => ({ variants, gain: 0.5, playbackRate: 4 });
const fullClip = clip(...Array.from({ length: 8 }, (_, i) => blob(String(i + 1), 4 * 1024 * 1024)));

async function manifest(changes: Record<string, PackClip | null> = {}) {
  const all = {
    ui_click: clip(take('main', 'ui_click.ogg')),
    ui_coin: clip(take('1', 'ui_coin_1.mp3'), blob('2')),
    mob_yeti_idle: clip(blob('2'), blob('5')),
    ...changes,
  };
  const kept = Object.fromEntries(Object.entries(all).filter(([, record]) => record)) as Record<string, PackClip>;
  return { ...PACK_FORMAT, catalogHash: 'hash', bundleId: await bundleDigest('hash', kept), clips: kept };
}

function fetched(body: BodyInit, init?: ResponseInit) {
  vi.stubGlobal('fetch', async () => new Response(body, init));
  return fetchSfxPack('/pack.json', 'hash', builtIn);
}

test('a sound pack replaces the files and may add voices', async () => {
  const table = await fetched(JSON.stringify(await manifest()));
  expect(table.get('ui_click')).toMatchObject({
    preload: 'startup',
    spatial: false,
    gain: 0.5,
    variants: [{ sha256 }],
  });
  expect(table.get('mob_yeti_idle')).toMatchObject({ category: 'voices', spatial: true });
});

test.each<[string, Record<string, PackClip | null>]>([
  ['lacks a clip', { ui_coin: null }],
  ['adds a clip that is no voice', { ui_new: clip(blob('1')) }],
  ['is too loud', { ui_coin: { ...clip(blob('1')), gain: 3 } }],
  ['is too slow', { ui_coin: { ...clip(blob('1')), playbackRate: 0.2 } }],
  ['has nine takes', { ui_coin: clip(...fullClip.variants, blob('9')) }],
  ['skips a take', { ui_coin: clip(blob('1'), blob('3')) }],
  ['names another host', { ui_coin: clip({ ...blob('1'), url: `//example.com${blob('1').url}` }) }],
  ["names another clip's file", { ui_click: clip(take('main', 'ui_coin.mp3')) }],
  ['has half a byte', { ui_coin: clip(blob('1', 1.5)) }],
  ['is too big', { ui_coin: fullClip, mob_a_idle: fullClip, mob_b_idle: fullClip, mob_c_idle: fullClip }],
])('a pack that %s is refused whole', async (_, changes) => {
  expect(await fetched(JSON.stringify(await manifest(changes)))).toBe(builtIn);
});

test('so is one that was tampered with, is too long, or is no text', async () => {
  const good = await manifest();
  const text = JSON.stringify(good);
  expect(await fetched(JSON.stringify({ ...good, bundleId: sha256 }))).toBe(builtIn);
  expect(await fetched(text, { headers: { 'content-length': '524289' } })).toBe(builtIn);
  expect(await fetched(text.padEnd(524_289))).toBe(builtIn);
  expect(await fetched(new Uint8Array([0xff]))).toBe(builtIn);
});

test("a keeper's own sounds are listed so that a page takes them, until the list is touched", async () => {
  const site = mkdtempSync(join(tmpdir(), 'site-'));
  onTestFinished(() => rmSync(site, { recursive: true }));
  mkdirSync(join(site, SFX_FOLDER), { recursive: true });
  const builtInFiles = [...clips.values()].flatMap(({ variants }) => variants.map(({ url }) => url));
  const own = ['ui_click.wav', 'ui_error_1.mp3', 'ui_error_2.mp3', 'mob_yeti_idle_2.mp3', 'ui_clik.mp3'];
  for (const url of [...builtInFiles, ...own.map((file) => SFX_FOLDER + file)]) writeFileSync(join(site, url), url);
  expect(await writeSoundPack(site)).toEqual({ sounds: clips.size + 1, strangers: ['ui_clik.mp3'] });

  const text = readFileSync(join(site, SFX_PACK_URL), 'utf8');
  const read = (body: string) => {
    vi.stubGlobal('fetch', async () => new Response(body));
    return fetchSfxPack(SFX_PACK_URL, catalogHashOf(clips), clips);
  };
  const table = await read(text);
  const filesOf = (key: string) => table.get(key)?.variants.map(({ url }) => url.replace(/\?v=.*/, ''));
  expect(['ui_click', 'ui_error', 'mob_yeti_idle'].flatMap(filesOf)).toEqual(
    own.slice(0, 4).map((file) => SFX_FOLDER + file),
  );
  expect(await read(text.replace(/"bytes":\d/, '"bytes":9'))).toBe(clips);
  // Over plain HTTP.
  vi.stubGlobal('crypto', {});
  expect(await read(text)).toEqual(table);

  writeFileSync(join(site, SFX_FOLDER, 'ui_error_4.mp3'), 'after a gap');
  await expect(writeSoundPack(site)).rejects.toThrow('ui_error_4.mp3');
});
