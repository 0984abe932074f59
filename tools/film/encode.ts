import { readFileSync } from 'node:fs';
import { join } from 'node:path';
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

/** One key frame and 191 that say what has moved since, as a WebM file of VP9, which every browser plays. */
export async function encodeFilm(frames: readonly string[]): Promise<Buffer> {
  const quantizers = frames.map((_, frame) => {
    const left = frame && frames.length - frame;
    return Math.round(FINE + (COARSE - FINE) * Math.min(1, left / REFINED));
  });
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage();
    await page.route(`${DESK}**`, (route) => {
      const name = new URL(route.request().url()).pathname.slice(1);
      if (name === 'library') return route.fulfill({ contentType: 'text/javascript', body: readFileSync(LIBRARY) });
      return route.fulfill({ contentType: 'text/html', body: name && readFileSync(frames[Number(name)]) });
    });
    await page.goto(DESK);
    const film = await page.evaluate(
      async ({ quantizers, rate }) => {
        const address = '/library';
        const { BufferTarget, CanvasSource, Output, Quality, WebMOutputFormat }: typeof import('mediabunny') =
          await import(address);
        const canvas = new OffscreenCanvas(1920, 1080);
        const target = new BufferTarget();
        const output = new Output({ format: new WebMOutputFormat(), target });
        const quality = new Quality({ quantizer: quantizers[0] });
        const source = new CanvasSource(canvas, { codec: 'vp9', quality, keyFrameInterval: quantizers.length });
        output.addVideoTrack(source, { frameRate: rate });
        await output.start();
        for (const [frame, quantizer] of quantizers.entries()) {
          const picture = await createImageBitmap(await (await fetch(`/${frame}`)).blob());
          canvas.getContext('2d')?.drawImage(picture, 0, 0);
          await source.add(frame / rate, 1 / rate, { vp9: { quantizer } });
        }
        await output.finalize();
        // Text is what comes out of a page.
        return new Promise<string>((resolve) => {
          const reader = new FileReader();
          reader.onload = () => resolve(String(reader.result));
          reader.readAsDataURL(new Blob([target.buffer ?? new ArrayBuffer()]));
        });
      },
      { quantizers, rate: FRAMES_A_SECOND },
    );
    return Buffer.from(film.slice(film.indexOf(',') + 1), 'base64');
  } finally {
    await browser.close();
  }
}
