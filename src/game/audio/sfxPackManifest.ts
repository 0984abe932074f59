// A sound pack is taken whole or not at all, and can name no file outside the client's own sound folder.
import { fnv1aHash } from '../content/shared/random';
import { isRecord } from '../content/shared/records';
import { type ClipCatalogue, SFX_FOLDER, type SfxClipEntry, type SfxVariant } from './clips';

export const PACK_FORMAT = { format: 'ostravel-sfx-pack', version: 1 };

const MOST_VARIANTS = 8;
const MOST_FILE_BYTES = 4 * 1024 * 1024;
const MOST_PACK_BYTES = 128 * 1024 * 1024;
/** Times a clip's built-in gain. */
const GAIN_HEADROOM = 2;
const DIGEST = /^[0-9a-f]{64}$/;
/** Creature voices are the only clips that a pack may add or leave out. */
export const VOICE_KEY = /^mob_[a-z0-9_]+_(aggro|attack|death|hurt|idle)$/;
export const VOICE = { category: 'voices', gain: 0.7, loop: false, preload: 'lazy', spatial: true } as const;

export interface PackClip {
  variants: Required<SfxVariant>[];
  gain: number;
  playbackRate: number;
}

const requiredKeys = (builtIn: ClipCatalogue) => [...builtIn.keys()].filter((key) => !VOICE_KEY.test(key)).sort();

/** Tells a pack that was made for a client with other clips. */
export const catalogHashOf = (builtIn: ClipCatalogue): string =>
  fnv1aHash(requiredKeys(builtIn).join('.')).toString(16);

/** SHA-256 over one line a clip, in the order of their keys. */
export async function bundleDigest(catalogHash: string, packClips: Record<string, PackClip>): Promise<string> {
  const lines = Object.keys(packClips)
    .sort()
    .map((key) => {
      const { gain, playbackRate, variants } = packClips[key];
      return [
        key,
        gain,
        playbackRate,
        ...variants.flatMap(({ id, url, bytes, sha256 }) => [id, url, bytes, sha256]),
      ].join(' ');
    });
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode([catalogHash, ...lines].join('\n')));
  return Array.from(new Uint8Array(digest), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

function hasExactly(value: unknown, ...fields: string[]): value is Record<string, unknown> {
  return (
    isRecord(value) &&
    Object.keys(value).length === fields.length &&
    fields.every((field) => Object.hasOwn(value, field))
  );
}

const isWithin = (value: unknown, least: number, most: number): value is number =>
  typeof value === 'number' && value >= least && value <= most;

export function matchesSfxVariantUrl(key: string, { url, sha256 }: Required<SfxVariant>, id: string): boolean {
  const files = id === 'main' ? ['mp3', 'wav', 'flac', 'ogg'].map((type) => `${key}.${type}`) : [`${key}_${id}.mp3`];
  return (
    url === `${SFX_FOLDER}blobs/${sha256}.mp3` ||
    files.some((file) => url === `${SFX_FOLDER}${file}?v=${sha256.slice(0, 12)}`)
  );
}

export function parseSfxVariant(key: string, record: unknown, id: string): Required<SfxVariant> | null {
  if (!hasExactly(record, 'id', 'url', 'bytes', 'sha256') || record.id !== id) return null;
  const { url, bytes, sha256 } = record;
  if (typeof url !== 'string' || typeof sha256 !== 'string' || !DIGEST.test(sha256)) return null;
  if (!isWithin(bytes, 1, MOST_FILE_BYTES) || !Number.isInteger(bytes)) return null;
  const variant = { id, url, bytes, sha256 };
  return matchesSfxVariantUrl(key, variant, id) ? variant : null;
}

/** Takes count up from 1. Those of a voice may skip numbers, so that a weak one can be dropped without renaming. */
function expectedId(key: string, records: unknown[], index: number, previous: number): string {
  const record = records[index];
  const given = isRecord(record) ? String(record.id) : '';
  if (VOICE_KEY.test(key))
    return /^[1-9]\d{0,2}$/.test(given) && Number(given) > previous ? given : String(previous + 1);
  return records.length === 1 && given === 'main' ? 'main' : String(index + 1);
}

export function parseClip(key: string, record: unknown, gainCap: number): PackClip | null {
  if (!hasExactly(record, 'variants', 'gain', 'playbackRate')) return null;
  const { variants: records, gain, playbackRate } = record;
  if (!Array.isArray(records) || !isWithin(records.length, 1, MOST_VARIANTS)) return null;
  if (!isWithin(gain, 0, gainCap) || !isWithin(playbackRate, 0.25, 4)) return null;
  const variants: PackClip['variants'] = [];
  for (const [index, each] of records.entries()) {
    const variant = parseSfxVariant(key, each, expectedId(key, records, index, Number(variants.at(-1)?.id ?? 0)));
    if (!variant) return null;
    variants.push(variant);
  }
  return { variants, gain, playbackRate };
}

export async function parseSfxPackManifest(
  manifest: unknown,
  catalogHash: string,
  builtIn: ClipCatalogue,
): Promise<ClipCatalogue | null> {
  if (!hasExactly(manifest, 'format', 'version', 'bundleId', 'catalogHash', 'clips')) return null;
  const { format, version, bundleId, clips } = manifest;
  if (format !== PACK_FORMAT.format || version !== PACK_FORMAT.version || manifest.catalogHash !== catalogHash)
    return null;
  if (!isRecord(clips) || !requiredKeys(builtIn).every((key) => Object.hasOwn(clips, key))) return null;

  const packClips: Record<string, PackClip> = {};
  const table = new Map<string, SfxClipEntry>();
  let total = 0;
  for (const [key, record] of Object.entries(clips)) {
    const base = VOICE_KEY.test(key) ? VOICE : builtIn.get(key);
    const clip = base && parseClip(key, record, base.gain * GAIN_HEADROOM);
    if (!clip) return null;
    for (const { bytes } of clip.variants) total += bytes;
    packClips[key] = clip;
    table.set(key, { ...base, ...clip });
  }
  if (total > MOST_PACK_BYTES) return null;
  // Over plain HTTP, as from a realm in the house, a browser has no SHA-256 to check it by.
  return !crypto.subtle || bundleId === (await bundleDigest(catalogHash, packClips)) ? table : null;
}
