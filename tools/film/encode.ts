import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { launchBrowser } from '../../e2e/browser';
import { FRAMES_A_SECOND } from '../art/pictures/scenes/posterFilm';
import { PROJECT_ROOT } from '../art/pipeline/bundles';

const LIBRARY = join(PROJECT_ROOT, 'node_modules/mediabunny/dist/bundles/mediabunny.min.mjs');
/** Encoders exist on secure pages only. */
const DESK = 'https://film.test/';
/** Of 63, where 0 is the best. What stands still keeps the quality of the first frame. */
const [FINE, COARSE] = [32, 57];
/** So many frames become ever finer up to the end, lest the first one be seen to be sharper. */
const REFINED = 30;

const [WIDTH, HEIGHT] = [1920, 1080];
/** How bright red, green and blue are to the eye (BT.709). */
const [RED, GREEN, BLUE] = [0.2126, 0.7152, 0.0722];

/**
 * Brightness from 16 to 235, then the two colours at half size. A canvas would give an encoder 0 to 255, and some browsers
 * show that without its darkest and lightest tones, whatever the file says.
 */
async function frameBytes(file: string): Promise<Buffer> {
  const pen = createCanvas(WIDTH, HEIGHT).getContext('2d');
  pen.drawImage(await loadImage(file), 0, 0);
  const { data } = pen.getImageData(0, 0, WIDTH, HEIGHT);
  const size = WIDTH * HEIGHT;
  const bytes = Buffer.alloc(size * 1.5);
  const half = WIDTH / 2;
  const blues = new Float32Array(size / 4);
  const reds = new Float32Array(size / 4);
  for (let pixel = 0; pixel < size; pixel++) {
    const [red, green, blue] = [data[pixel * 4], data[pixel * 4 + 1], data[pixel * 4 + 2]];
    const luma = RED * red + GREEN * green + BLUE * blue;
    bytes[pixel] = Math.round(16 + (219 / 255) * luma);
    const square = ((pixel / WIDTH) >> 1) * half + ((pixel % WIDTH) >> 1);
    blues[square] += (blue - luma) / 4;
    reds[square] += (red - luma) / 4;
  }
  for (let square = 0; square < size / 4; square++) {
    bytes[size + square] = Math.round(128 + ((112 / 255) * blues[square]) / (1 - BLUE));
    bytes[size * 1.25 + square] = Math.round(128 + ((112 / 255) * reds[square]) / (1 - RED));
  }
  return bytes;
}

/** One key frame and 191 that say what has moved since, as a WebM file of VP9, which every browser plays. */
export async function encodeFilm(frames: readonly string[]): Promise<Buffer> {
  const quantizers = frames.map((_, frame) => {
    const left = frame && frames.length - frame;
    return Math.round(FINE + (COARSE - FINE) * Math.min(1, left / REFINED));
  });
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage();
    await page.route(`${DESK}**`, async (route) => {
      const name = new URL(route.request().url()).pathname.slice(1);
      if (name === 'library') return route.fulfill({ contentType: 'text/javascript', body: readFileSync(LIBRARY) });
      return route.fulfill({ contentType: 'text/html', body: name && (await frameBytes(frames[Number(name)])) });
    });
    await page.goto(DESK);
    const film = await page.evaluate(
      async ({ quantizers, rate, codedWidth, codedHeight }) => {
        const address = '/library';
        const {
          BufferTarget,
          Output,
          Quality,
          VideoSample,
          VideoSampleSource,
          WebMOutputFormat,
        }: typeof import('mediabunny') = await import(address);
        const colorSpace = { primaries: 'bt709', transfer: 'bt709', matrix: 'bt709', fullRange: false } as const;
        const shape = { format: 'I420', codedWidth, codedHeight, colorSpace, duration: 1 / rate } as const;
        const target = new BufferTarget();
        const output = new Output({ format: new WebMOutputFormat(), target });
        const quality = new Quality({ quantizer: quantizers[0] });
        const source = new VideoSampleSource({ codec: 'vp9', quality, keyFrameInterval: quantizers.length });
        output.addVideoTrack(source, { frameRate: rate });
        await output.start();
        for (const [frame, quantizer] of quantizers.entries()) {
          const bytes = await (await fetch(`/${frame}`)).arrayBuffer();
          const sample = new VideoSample(bytes, { ...shape, timestamp: frame / rate });
          await source.add(sample, { vp9: { quantizer } });
          sample.close();
        }
        await output.finalize();
        // Text is what comes out of a page.
        return new Promise<string>((resolve) => {
          const reader = new FileReader();
          reader.onload = () => resolve(String(reader.result));
          reader.readAsDataURL(new Blob([target.buffer ?? new ArrayBuffer()]));
        });
      },
      { quantizers, rate: FRAMES_A_SECOND, codedWidth: WIDTH, codedHeight: HEIGHT },
    );
    return Buffer.from(film.slice(film.indexOf(',') + 1), 'base64');
  } finally {
    await browser.close();
  }
}
