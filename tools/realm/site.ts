// Files from the realm's own port: the built game, and the updates of the desktop app.
import { createHash } from 'node:crypto';
import { createReadStream, type Stats } from 'node:fs';
import { readFile, stat, writeFile } from 'node:fs/promises';
import type { IncomingMessage } from 'node:http';
import { dirname, extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';
import { getMimeType, mimes } from 'hono/utils/mime';
import { isGuidePath } from '../page/guidePaths';
import { Download, sendDownload } from './download';
import { freeBytesBeside, NoRoom, RESERVE_BYTES } from './store/room';
import { Turns } from './turns';

const CONTENT_TYPES = { ...mimes, ogg: 'audio/ogg', ktx2: 'image/ktx2' };
/** Pictures, sounds and fonts are packed already. */
const COMPRESSIBLE = new Set(['.html', '.js', '.css', '.json', '.webmanifest', '.svg', '.glb', '.parcel', '.wasm']);

/** The browser's first choice of these. What brotli says once it needn't repeat, however far apart it stands. */
const PACKERS = {
  br: (bytes: Buffer) =>
    promisify(brotliCompress)(bytes, {
      params: { [constants.BROTLI_PARAM_QUALITY]: 5, [constants.BROTLI_PARAM_SIZE_HINT]: bytes.length },
    }),
  gzip: (bytes: Buffer) => promisify(gzip)(bytes),
  /** For a page, whose picture's address is completed, packed or not. */
  identity: async (bytes: Buffer) => bytes,
};
type Packing = keyof typeof PACKERS;

const isPage = (file: string) => extname(file) === '.html';

/**
 * Chat programs show a link with the page's picture. They take only a whole address for it, and run no script. `og:url` is left
 * alone: whole, it would have `/?ref=…` lead to `/`, and every page of the guide to the first.
 */
const withWholePictures = (page: Buffer, publicUrl: string): Buffer =>
  Buffer.from(String(page).replaceAll(':image" content="/', `:image" content="${publicUrl}/`));

/** Four threads read all files, and pack them, too. Who asks for the whole site leaves some to the others. */
const packers = new Turns(2);

function packingFor(file: string, accepted = ''): Packing | undefined {
  if (!COMPRESSIBLE.has(extname(file))) return undefined;
  const known = (['br', 'gzip'] as const).find((packing) => new RegExp(`\\b${packing}\\b`).test(accepted));
  return known ?? (isPage(file) ? 'identity' : undefined);
}

/** Answers where it lies: `place`, unless it is there already. `address` is the caller's. */
async function pack(
  file: string,
  changedAt: number,
  packing: Packing,
  place: string,
  address: string,
  publicUrl: string,
): Promise<string> {
  // A build has taken its time over what everybody fetches first. Who has replaced such a file since has not.
  const ready = `${file}.${packing}`;
  const isReady = await stat(ready).then(
    ({ mtimeMs }) => mtimeMs >= changedAt,
    () => false,
  );
  if (isReady) return ready;
  // What is left of the disk is for those who play.
  if (freeBytesBeside(dirname(place)) < RESERVE_BYTES) throw new NoRoom();
  await packers.take(address, async () => {
    const bytes = await readFile(file);
    await writeFile(place, await PACKERS[packing](isPage(file) ? withWholePictures(bytes, publicUrl) : bytes));
  });
  return place;
}

/** The beginning of its digest. */
const CONTENT_MARK = /^[\da-f]{5,64}$/;

async function digestOf(file: string): Promise<string> {
  const hash = createHash('sha256');
  for await (const piece of createReadStream(file)) hash.update(piece);
  return hash.digest('hex');
}

/** Undefined for a path that leads to nothing, out of the folder, or through a hidden one. */
async function findFile(root: string, urlPath: string): Promise<{ file: string; stats: Stats } | undefined> {
  let path: string;
  try {
    path = decodeURIComponent(urlPath);
  } catch {
    return undefined;
  }
  if (/[/\\]\.|\0/.test(path)) return undefined;
  // A page goes by its name, with or without `.html`. Were each slash looked at anew, thousands would take half a second.
  const page = isGuidePath(path) ? '/wiki.html' : `${path.replace(/(?<!\/)\/+$/, '') || '/index'}.html`;
  for (const file of [join(root, path), join(root, page)]) {
    const stats = file.startsWith(root + sep) ? await stat(file).catch(() => undefined) : undefined;
    if (stats?.isFile()) return { file, stats };
  }
  return undefined;
}

/** `under` is where its paths begin. What it packs goes into the folder `packedFiles`: in memory it would be a hundred megabytes. */
export function serveSite(
  app: Hono<{ Bindings: HttpBindings }>,
  folder: string,
  packedFiles: string,
  addressOf: (incoming: IncomingMessage) => string,
  publicUrl: string,
  under = '',
): void {
  const root = resolve(folder);
  // Each file is packed once, on another thread: nobody waits for somebody else's first visit.
  const packed = new Map<string, { tag: string; path: Promise<string | undefined> }>();
  function packedFile(
    file: string,
    { mtimeMs }: Stats,
    tag: string,
    packing: Packing,
    address: string,
  ): Promise<string | undefined> {
    const key = `${packing} ${file}`;
    let entry = packed.get(key);
    if (entry?.tag !== tag) {
      // Who is being sent what the file was before goes on with that.
      const place = join(packedFiles, createHash('sha256').update(`${key} ${tag}`).digest('hex'));
      const path = pack(file, mtimeMs, packing, place, address, publicUrl).catch(() => {
        // A full disk, say. It goes out as it is.
        packed.delete(key);
        return undefined;
      });
      entry = { tag, path };
      packed.set(key, entry);
    }
    return entry.path;
  }

  const digests = new Map<string, { tag: string; digest: Promise<string> }>();
  /** An old page may ask for what has been replaced meanwhile: that must not be kept under the old address. */
  async function isMarked(file: string, tag: string, mark = ''): Promise<boolean> {
    if (!CONTENT_MARK.test(mark)) return false;
    let entry = digests.get(file);
    if (entry?.tag !== tag) {
      entry = { tag, digest: digestOf(file) };
      entry.digest.catch(() => digests.delete(file));
      digests.set(file, entry);
    }
    return (await entry.digest).startsWith(mark);
  }

  app.get(`${under}/*`, async (exchange) => {
    const { req } = exchange;
    const found = await findFile(root, new URL(req.url).pathname.slice(under.length));
    if (!found) return exchange.notFound();
    const { file, stats } = found;
    const tag = `${stats.size}-${stats.mtimeMs}`;
    const headers: Record<string, string> = {
      'Content-Type': getMimeType(file, CONTENT_TYPES) ?? 'application/octet-stream',
      // What the bundler makes has its content's hash in its name, art and sounds have it behind it.
      'Cache-Control':
        req.path.startsWith('/assets/') || (await isMarked(file, tag, req.query('v')))
          ? 'max-age=31536000, immutable'
          : 'no-cache',
      Vary: 'Accept-Encoding',
    };
    const address = addressOf(exchange.env.incoming);
    const packing = packingFor(file, req.header('Accept-Encoding'));
    const smaller = packing && (await packedFile(file, stats, tag, packing, address));
    const encoding = packing !== 'identity' && { 'Content-Encoding': packing };
    const small = smaller ? new Download(smaller, { ...headers, ...encoding }, `"${tag}-${packing}"`) : undefined;
    const whole = new Download(file, headers, `"${tag}"`);
    // Somebody may have cleared the folder of what is packed.
    const response =
      (small && (await sendDownload(exchange, small, address))) ?? (await sendDownload(exchange, whole, address));
    return response ?? exchange.notFound();
  });
}
