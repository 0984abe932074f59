// A browser fetches a file of a few megabytes whole as soon as it plays, in the way of all that a world needs. So it is
// handed a piece at a time, a little ahead of what is heard.

import { packagedOrigin } from '../settings/siteOrigin';

const TYPE = 'audio/mpeg';
/** Bytes, some ten seconds of music. */
const PIECE = 160 * 1024;
/** Seconds that are kept ready. */
const AHEAD = 8;
const EVENTS = ['play', 'timeupdate'];

async function fetchPiece(address: string, from: number): Promise<{ bytes: ArrayBuffer; isLast: boolean }> {
  const response = await fetch(address, { headers: { Range: `bytes=${from}-${from + PIECE - 1}` } });
  if (!response.ok) throw new Error(`${address}: ${response.status}`);
  const bytes = await response.arrayBuffer();
  const [, size] = response.headers.get('Content-Range')?.split('/') ?? [];
  // Not every server knows how to give a piece.
  return { bytes, isLast: response.status === 200 || from + bytes.byteLength >= Number(size) };
}

/**
 * Where a browser takes no pieces, or one can't be had, it is left to fetch the file in its own way. So is an app that has its
 * files on the player's disk.
 */
export function streamAsHeard(element: HTMLAudioElement, address: string): void {
  if (packagedOrigin || !globalThis.MediaSource?.isTypeSupported(TYPE)) {
    element.src = address;
    return;
  }
  const source = new MediaSource();
  let buffer: SourceBuffer | undefined;
  let given = 0;
  let isBusy = false;

  async function goOn(): Promise<void> {
    const { buffered, currentTime, paused } = element;
    const isAhead = buffered.length > 0 && buffered.end(buffered.length - 1) > currentTime + AHEAD;
    if (paused || isBusy || isAhead || source.readyState !== 'open') return;
    isBusy = true;
    try {
      const { bytes, isLast } = await fetchPiece(address, given);
      buffer ??= source.addSourceBuffer(TYPE);
      const taken = new Promise((resolve) => buffer?.addEventListener('updateend', resolve, { once: true }));
      buffer.appendBuffer(bytes);
      await taken;
      given += bytes.byteLength;
      if (isLast) source.endOfStream();
    } catch {
      for (const event of EVENTS) element.removeEventListener(event, goOn);
      const wasPlaying = !element.paused;
      element.src = address;
      if (wasPlaying) element.play().catch(() => {});
    }
    isBusy = false;
  }

  for (const event of EVENTS) element.addEventListener(event, goOn);
  source.addEventListener('sourceopen', goOn);
  element.src = URL.createObjectURL(source);
}
