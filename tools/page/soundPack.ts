// Lists the sounds that lie in a built site, so that its pages play them in place of those they were built with.
import { createHash } from 'node:crypto';
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join, parse } from 'node:path';
import { clips, SFX_FOLDER, SFX_PACK_URL } from '../../src/game/audio/clips';
import { MOST_MANIFEST_BYTES } from '../../src/game/audio/fetchSfxPack';
import {
  bundleDigest,
  catalogHashOf,
  PACK_FORMAT,
  type PackClip,
  parseClip,
  parseSfxPackManifest,
  VOICE,
  VOICE_KEY,
} from '../../src/game/audio/sfxPackManifest';

interface Take {
  id: string;
  file: string;
}

/** A name may end in a number of its own. */
function keyAndId(name: string): [key: string, id: string] {
  const [, key, id] = (!clips.has(name) && /^(.+)_(\d+)$/.exec(name)) || [name, name, 'main'];
  return [key, id];
}

/** Beside the built-in file of an only take there may be numbered ones, or the other way round: those are the keeper's. */
function chosenTakes(key: string, takes: Take[]): Take[] {
  const numbered = takes.filter(({ id }) => id !== 'main').sort((a, b) => Number(a.id) - Number(b.id));
  const choices = [...takes.filter(({ id }) => id === 'main').map((take) => [take]), numbered].filter(
    ({ length }) => length > 0,
  );
  const builtIn = clips.get(key)?.variants[0].url;
  return choices.find(([{ file }]) => SFX_FOLDER + file !== builtIn) ?? choices[0];
}

async function packClip(folder: string, key: string, takes: Take[]): Promise<PackClip> {
  const { gain, playbackRate } = clips.get(key) ?? { ...VOICE, playbackRate: 1 };
  const variants = await Promise.all(
    takes.map(async ({ id, file }) => {
      const bytes = await readFile(join(folder, file));
      const sha256 = createHash('sha256').update(bytes).digest('hex');
      return { id, url: `${SFX_FOLDER}${file}?v=${sha256.slice(0, 12)}`, bytes: bytes.length, sha256 };
    }),
  );
  const clip = parseClip(key, { variants, gain, playbackRate }, gain);
  if (clip) return clip;
  throw new Error(
    `The game would refuse ${takes.map(({ file }) => file).join(', ')}. A file may have 4 MiB and mustn't be empty; several takes of a sound are MP3s, numbered from _1 on without a gap, 8 at most.`,
  );
}

/** Answers how many sounds the pack has, and the files that belong to none. */
export async function writeSoundPack(site: string): Promise<{ sounds: number; strangers: string[] }> {
  const folder = join(site, SFX_FOLDER);
  const files = await readdir(folder).catch(() => {
    throw new Error(`There are no sounds in ${folder}. Build the game first, with npm run build.`);
  });
  const found = new Map<string, Take[]>();
  const strangers: string[] = [];
  for (const file of files) {
    const { name, ext } = parse(file);
    if (!/^\.(mp3|wav|flac|ogg)$/.test(ext)) continue;
    const [key, id] = keyAndId(name);
    if (clips.has(key) || VOICE_KEY.test(key)) found.set(key, [...(found.get(key) ?? []), { id, file }]);
    else strangers.push(file);
  }
  const missing = [...clips.keys()].filter((key) => !found.has(key) && !VOICE_KEY.test(key));
  if (missing.length > 0) throw new Error(`${folder} has no file for ${missing.join(', ')}.`);

  const packClips: Record<string, PackClip> = {};
  for (const [key, takes] of found) packClips[key] = await packClip(folder, key, chosenTakes(key, takes));
  const catalogHash = catalogHashOf(clips);
  const bundleId = await bundleDigest(catalogHash, packClips);
  const manifest = { ...PACK_FORMAT, bundleId, catalogHash, clips: packClips };
  const text = JSON.stringify(manifest);
  // A page says nothing of a pack that it refuses, so it is asked here.
  const accepted = text.length <= MOST_MANIFEST_BYTES && (await parseSfxPackManifest(manifest, catalogHash, clips));
  if (!accepted)
    throw new Error('The game would refuse these sounds: there are too many, or they have more than 128 MiB together.');
  await writeFile(join(site, SFX_PACK_URL), text);
  return { sounds: found.size, strangers };
}
