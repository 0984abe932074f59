// Music and films are played by asking for pieces of their files. Only these kinds are served so.
import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import { extname } from 'node:path';
import { Readable } from 'node:stream';

export const RANGE_CONTENT_TYPES: Readonly<Record<string, string>> = {
  '.mp3': 'audio/mpeg',
  '.m4a': 'audio/mp4',
  '.mp4': 'video/mp4',
  '.ogg': 'audio/ogg',
  '.opus': 'audio/ogg',
  '.wav': 'audio/wav',
  '.webm': 'video/webm',
};

/** Both ends belong to it. */
export interface ByteRange {
  start: number;
  end: number;
}

export function rangeContentType(file: string): string | undefined {
  return RANGE_CONTENT_TYPES[extname(file).toLowerCase()];
}

const SINGLE_RANGE = /^bytes=(\d*)-(\d*)$/;

export function parseByteRange(value: unknown, size: number): ByteRange | null {
  if (typeof value !== 'string' || !Number.isInteger(size) || size <= 0) return null;
  const [, first, second] = SINGLE_RANGE.exec(value.trim()) ?? [];
  if (!first && !second) return null;
  if (!first) return Number(second) === 0 ? null : { start: Math.max(0, size - Number(second)), end: size - 1 };
  const start = Number(first);
  const end = second ? Math.min(Number(second), size - 1) : size - 1;
  return start < size && end >= start ? { start, end } : null;
}

/** Well formed, but no byte of the file lies in it. */
export function isUnsatisfiableRange(value: unknown, size: number): boolean {
  if (typeof value !== 'string' || !Number.isInteger(size) || size < 0) return false;
  const [, first, second] = SINGLE_RANGE.exec(value.trim()) ?? [];
  if (!first) return Boolean(second) && (size === 0 || Number(second) === 0);
  // Of any length: past a certain one, two different numbers would read as equal.
  return Number(first) >= size && (!second || BigInt(second) >= BigInt(first));
}

export function rangeResponseHeaders({ start, end }: ByteRange, size: number, contentType: string) {
  return {
    'Content-Type': contentType,
    'Content-Length': String(end - start + 1),
    'Content-Range': `bytes ${start}-${end}/${size}`,
    'Accept-Ranges': 'bytes',
  };
}

/** Null when the whole file is the answer. */
export async function rangedFileResponse(
  file: string,
  range: string,
  extraHeaders: Record<string, string>,
): Promise<Response | null> {
  const contentType = rangeContentType(file);
  if (!contentType) return null;
  const stats = await stat(file).catch(() => null);
  if (!stats?.isFile()) return null;
  const { size } = stats;
  if (isUnsatisfiableRange(range, size))
    return new Response(null, { status: 416, headers: { 'Content-Range': `bytes */${size}`, ...extraHeaders } });
  const wanted = parseByteRange(range, size);
  if (!wanted) return null;
  const body = Readable.toWeb(createReadStream(file, wanted)) as ReadableStream;
  return new Response(body, {
    status: 206,
    headers: { ...rangeResponseHeaders(wanted, size, contentType), ...extraHeaders },
  });
}
