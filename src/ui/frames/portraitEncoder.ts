import type { PortraitFraming, PortraitFramingName } from '../hud/services';

const ENCODE_TIMEOUT_MS = 10_000;
const HEADSHOT: PortraitFraming = { fov: 26, targetYFromFeetFrac: 0.7, extentFrac: 0.44 };
const BODY: PortraitFraming = { fov: 45, targetYFromFeetFrac: 0.5, extentFrac: 1.15 };

export const portraitFraming = (name: PortraitFramingName): PortraitFraming => (name === 'body' ? BODY : HEADSHOT);

export interface PortraitEncodeRequest {
  requestId: number;
  bitmap: ImageBitmap;
  /** Edge of the square picture in pixels; 0 or less takes the bitmap's longer side. */
  size: number;
}
export interface PortraitEncodeReply {
  requestId: number;
  url?: string;
  error?: string;
}

const startWorker = () => new Worker(new URL('../../workers/portraits.ts', import.meta.url), { type: 'module' });

/** The last resort: the page draws and packs it by itself. */
export function encodeOnPage(shot: ImageBitmap | ImageData, size: number): string | null {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = size;
  const context = canvas.getContext('2d');
  if (shot instanceof ImageData) context?.putImageData(shot, 0, 0);
  else {
    context?.drawImage(shot, 0, 0, size, size);
    shot.close();
  }
  return context ? canvas.toDataURL() : null;
}

const canUseWorker = () => typeof OffscreenCanvas !== 'undefined';

/** Turns captured portraits into PNG addresses, in a worker; once that has failed, on the page. */
export class PortraitEncoder {
  private worker: Worker | null = null;
  private failed = !canUseWorker();
  /** It lives, but couldn't pack a picture: no more are handed over. */
  private refused = false;
  private nextRequestId = 1;
  private readonly pending = new Map<number, (url: string | null) => void>();

  constructor(private readonly createWorker = startWorker) {}

  /** While the worker does its work, pictures are handed over to it; after that they are read back as pixels. */
  get takesBitmaps(): boolean {
    return !this.failed && !this.refused;
  }

  /** What has failed may work again, as with new graphics. Whoever waits is answered without a picture. */
  reset(): void {
    this.fail();
    this.failed = !canUseWorker();
    this.refused = false;
  }

  /** Takes a bitmap over. Never rejects. */
  async encode(shot: ImageBitmap | ImageData, size: number): Promise<string | null> {
    const worker = this.getPortraitEncodeWorker();
    return worker && !(shot instanceof ImageData)
      ? this.encodePortraitViaWorker(worker, shot, size)
      : encodeOnPage(shot, size);
  }

  private getPortraitEncodeWorker(): Worker | null {
    if (this.failed || this.worker) return this.worker;
    try {
      const worker = this.createWorker();
      worker.onmessage = ({ data: { requestId, url } }: MessageEvent<PortraitEncodeReply>) => {
        if (worker === this.worker && !url) this.refused = true;
        this.pending.get(requestId)?.(url ?? null);
      };
      // The last words of one that was let go say nothing about the next.
      worker.onerror = worker.onmessageerror = () => {
        if (worker === this.worker) this.fail();
      };
      this.worker = worker;
    } catch {
      this.fail();
    }
    return this.worker;
  }

  private encodePortraitViaWorker(worker: Worker, bitmap: ImageBitmap, size: number): Promise<string | null> {
    return new Promise((resolve) => {
      const requestId = this.nextRequestId++;
      const timer = setTimeout(() => this.fail(), ENCODE_TIMEOUT_MS);
      this.pending.set(requestId, (url) => {
        clearTimeout(timer);
        this.pending.delete(requestId);
        resolve(url);
      });
      try {
        worker.postMessage({ requestId, bitmap, size } satisfies PortraitEncodeRequest, [bitmap]);
      } catch {
        bitmap.close();
        this.fail();
      }
    });
  }

  private fail(): void {
    this.failed = true;
    this.worker?.terminate();
    this.worker = null;
    for (const answer of this.pending.values()) answer(null);
  }
}
