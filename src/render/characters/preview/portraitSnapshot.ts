// From the small context's canvas to something that can be packed: a bitmap for the worker, or pixels read back without
// holding up the page.
import type { WebGLRenderer } from 'three';
import { recordBuild } from '../../measuring/buildLedger';
import { whenDrawn } from '../../whenDrawn';

export type CapturePath = 'transfer' | 'readback';

const CHANNELS = 4;
const DRAWN_LIMIT_MS = 10_000;

export class PortraitSnapshot {
  /** Ways that have failed once aren't tried again. */
  private readonly failed = new Set<CapturePath>();
  /** Some drivers never say that they have drawn; one is asked in vain only once. */
  private tellsWhenDrawn = true;

  async take(renderer: WebGLRenderer, size: number, wanted: CapturePath): Promise<ImageBitmap | ImageData | null> {
    const gl = renderer.getContext() as WebGL2RenderingContext;
    if (this.tellsWhenDrawn) this.tellsWhenDrawn = await whenDrawn(gl, DRAWN_LIMIT_MS);
    if (gl.isContextLost()) return null;
    const { domElement } = renderer;
    const shot =
      (wanted === 'transfer' && (await this.attempt('transfer', () => createImageBitmap(domElement)))) ||
      (this.tellsWhenDrawn && (await this.attempt('readback', () => readBack(gl, size)))) ||
      copyCanvas(domElement, size);
    // Lost meanwhile, it has given an empty picture.
    return gl.isContextLost() ? null : shot;
  }

  /** In a new context everything is worth another try. */
  reset(): void {
    this.failed.clear();
    this.tellsWhenDrawn = true;
  }

  private async attempt<Shot>(path: CapturePath, capture: () => Promise<Shot>): Promise<Shot | null> {
    if (this.failed.has(path)) return null;
    const startedAt = performance.now();
    try {
      const shot = await capture();
      recordBuild(`part:portrait-${path}`, startedAt);
      return shot;
    } catch {
      this.failed.add(path);
      recordBuild(`part:portrait-${path}-failed`, startedAt);
      return null;
    }
  }
}

/** The copy into a buffer goes on in the driver; the page looks only when it is done. */
async function readBack(gl: WebGL2RenderingContext, size: number): Promise<ImageData> {
  const buffer = gl.createBuffer();
  const bottomUp = new Uint8Array(size * size * CHANNELS);
  try {
    gl.bindBuffer(gl.PIXEL_PACK_BUFFER, buffer);
    gl.bufferData(gl.PIXEL_PACK_BUFFER, bottomUp.byteLength, gl.STREAM_READ);
    gl.readPixels(0, 0, size, size, gl.RGBA, gl.UNSIGNED_BYTE, 0);
    gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
    if (!(await whenDrawn(gl, DRAWN_LIMIT_MS))) throw new Error('The card never said that it had copied a portrait');
    gl.bindBuffer(gl.PIXEL_PACK_BUFFER, buffer);
    gl.getBufferSubData(gl.PIXEL_PACK_BUFFER, 0, bottomUp);
  } finally {
    gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
    gl.deleteBuffer(buffer);
  }
  return topDown(bottomUp, size);
}

/** The card's first row is the picture's last, and its colours are multiplied by their alpha. */
export function topDown(bottomUp: Uint8Array, size: number): ImageData {
  const image = new ImageData(size, size);
  const row = size * CHANNELS;
  for (let y = 0; y < size; y++) image.data.set(bottomUp.subarray((size - 1 - y) * row, (size - y) * row), y * row);
  for (let at = 0; at < image.data.length; at += CHANNELS) {
    const alpha = image.data[at + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = 0; channel < 3; channel++) image.data[at + channel] = (image.data[at + channel] * 255) / alpha;
  }
  return image;
}

function copyCanvas(canvas: HTMLCanvasElement, size: number): ImageData | null {
  const startedAt = performance.now();
  const copy = document.createElement('canvas');
  copy.width = copy.height = size;
  const pen = copy.getContext('2d');
  pen?.drawImage(canvas, 0, 0, size, size);
  const pixels = pen?.getImageData(0, 0, size, size) ?? null;
  recordBuild('portrait-canvas', startedAt);
  return pixels;
}
