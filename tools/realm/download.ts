// Files on their way out, a piece at a time: who reads slowly, or not at all, holds up one piece and has no copy of the whole.
import { open, stat } from 'node:fs/promises';
import { ReadableStream } from 'node:stream/web';
import type { Context } from 'hono';
import { Turns } from './turns';

/** A thousand who have stopped reading keep one or two each. Smaller ones would cost much more of a core. */
const PIECE_BYTES = 32 * 1024;

/** A piece in each of the door's rounds, and each household has its turn: thousands who download would make them long for all. */
const readers = new Turns(1);

/** What a route answers to have a file sent. */
export class Download {
  constructor(
    readonly file: string,
    readonly headers: Record<string, string>,
    /** Another one for every other content. With it a broken download can go on. */
    readonly tag?: string,
    /** What is sent before and after the file, which then goes out as a part of something. */
    readonly frame?: [before: string, after: string],
  ) {}
}

type Range = { start: number; end: number };

/** The one range that is asked for; undefined for the whole, and null when it lies beyond the end. Music is looped by these, too. */
function rangeIn(header: string | undefined, size: number): Range | null | undefined {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (!from && !to) return undefined;
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return start <= end ? { start, end } : null;
}

/**
 * Opens the file when the first piece is wanted: who has hung up by then leaves none open. Unlike a stream it reads nothing
 * ahead, of which a thousand who don't read would fill hundreds of megabytes.
 */
async function* readPieces(path: string, { start, end }: Range, address: string) {
  const file = await open(path);
  try {
    for (let at = start; at <= end; ) {
      const buffer = Buffer.allocUnsafe(Math.min(PIECE_BYTES, end + 1 - at));
      const { bytesRead } = await readers.take(address, () => file.read(buffer, 0, buffer.length, at));
      if (bytesRead === 0) throw new Error(`${path} has become shorter`);
      yield buffer.subarray(0, bytesRead);
      at += bytesRead;
    }
  } finally {
    await file.close();
  }
}

async function* piecesOf(file: string, range: Range, address: string, [before, after]: Download['frame'] = ['', '']) {
  if (before) yield Buffer.from(before);
  yield* readPieces(file, range, address);
  if (after) yield Buffer.from(after);
}

/** Packed or not, and as a proxy may have marked it when it packed the file itself. */
const contentOf = (tag: string | undefined) => tag?.replace(/^W\/|(?:-gzip|-br|-identity)+(?="$)/g, '');

/** Undefined when there is no such file. `address` is the caller's. */
export async function sendDownload(
  { req }: Context,
  download: Download,
  address: string,
): Promise<Response | undefined> {
  const { file, tag, frame } = download;
  const headers = { ...download.headers, ...(tag && { ETag: tag, 'Accept-Ranges': 'bytes' }) };
  if (tag && contentOf(req.header('If-None-Match')) === contentOf(tag))
    return new Response(null, { status: 304, headers });
  const size = (await stat(file).catch(() => undefined))?.size;
  if (size === undefined) return undefined;
  const goesOn = tag && (req.header('If-Range') ?? tag) === tag;
  const range = goesOn ? rangeIn(req.header('Range'), size) : undefined;
  const { start, end } = range ?? { start: 0, end: size - 1 };
  const isEmpty = range === null || size === 0 || req.method === 'HEAD';
  const length = range === null ? 0 : end - start + 1 + Buffer.byteLength(frame?.join('') ?? '');
  return new Response(
    isEmpty ? null : (ReadableStream.from(piecesOf(file, { start, end }, address, frame)) as BodyInit),
    {
      status: range === null ? 416 : range ? 206 : 200,
      headers: {
        ...headers,
        'Content-Length': String(length),
        ...(range !== undefined && { 'Content-Range': `bytes ${range ? `${start}-${end}` : '*'}/${size}` }),
      },
    },
  );
}
