// Files from the realm's own port: the built game, and the updates of the desktop app.
import { createReadStream, type Stats } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { Readable } from 'node:stream';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { getMimeType, mimes } from 'hono/utils/mime';
import { isGuidePath } from '../page/guidePaths';
import type { App } from './routes/router';

const CONTENT_TYPES = { ...mimes, ogg: 'audio/ogg', ktx2: 'image/ktx2' };
/** Pictures, sounds and fonts are packed already. */
const COMPRESSIBLE = new Set(['.html', '.js', '.css', '.json', '.webmanifest', '.svg', '.glb', '.wasm']);

/** Undefined for a path that leads to nothing, out of the folder, or through a hidden one. */
async function findFile(root: string, urlPath: string): Promise<{ file: string; stats: Stats } | undefined> {
  let path: string;
  try {
    path = decodeURIComponent(urlPath);
  } catch {
    return undefined;
  }
  if (/[/\\]\.|\0/.test(path)) return undefined;
  // A page goes by its name, with or without `.html`.
  const page = isGuidePath(path) ? '/wiki.html' : `${path.replace(/\/+$/, '') || '/index'}.html`;
  for (const file of [join(root, path), join(root, page)]) {
    const stats = file.startsWith(root + sep) ? await stat(file).catch(() => undefined) : undefined;
    if (stats?.isFile()) return { file, stats };
  }
  return undefined;
}

/** The one range that is asked for, when it lies in the file. Music is streamed and looped by these. */
function rangeIn(header: string | undefined, size: number): { start: number; end: number } | undefined {
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(header ?? '') ?? [];
  const range = { start: Number(from), end: to ? Math.min(Number(to), size - 1) : size - 1 };
  return range.start <= range.end ? range : undefined;
}

/** `under` is where its paths begin. */
export function serveSite(app: App, folder: string, under = ''): void {
  const root = resolve(folder);
  // Each file is packed once, on another thread: the ticks don't wait for somebody's first visit.
  const packed = new Map<string, { tag: string; bytes: Promise<Buffer> }>();
  function packedBytes(file: string, tag: string): Promise<Buffer> {
    let entry = packed.get(file);
    if (entry?.tag !== tag) {
      entry = { tag, bytes: readFile(file).then((bytes) => promisify(gzip)(bytes)) };
      entry.bytes.catch(() => packed.delete(file));
      packed.set(file, entry);
    }
    return entry.bytes;
  }

  app.get(`${under}/*`, async (exchange) => {
    const { req } = exchange;
    const found = await findFile(root, new URL(req.url).pathname.slice(under.length));
    if (!found) return exchange.notFound();
    const { file, stats } = found;
    const tag = `W/"${stats.size}-${stats.mtimeMs}"`;
    const headers: Record<string, string> = {
      'Content-Type': getMimeType(file, CONTENT_TYPES) ?? 'application/octet-stream',
      // What the bundler makes has its content's hash in its name.
      'Cache-Control': req.path.startsWith('/assets/') ? 'max-age=31536000, immutable' : 'no-cache',
      ETag: tag,
      Vary: 'Accept-Encoding',
    };
    if (req.header('If-None-Match') === tag) return new Response(null, { status: 304, headers });
    if (COMPRESSIBLE.has(extname(file)) && /\bgzip\b/.test(req.header('Accept-Encoding') ?? '')) {
      const bytes = (await packedBytes(file, tag)) as Uint8Array<ArrayBuffer>;
      return new Response(bytes, { headers: { ...headers, 'Content-Encoding': 'gzip' } });
    }

    const range = rangeIn(req.header('Range'), stats.size);
    headers['Accept-Ranges'] = 'bytes';
    headers['Content-Length'] = String(range ? range.end - range.start + 1 : stats.size);
    if (range) headers['Content-Range'] = `bytes ${range.start}-${range.end}/${stats.size}`;
    const body = req.method === 'HEAD' ? null : (Readable.toWeb(createReadStream(file, range)) as ReadableStream);
    return new Response(body, { status: range ? 206 : 200, headers });
  });
}
