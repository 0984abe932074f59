// The paintings at half size; beside each its values at 160 pixels, where the subject must still read.

import { createCanvas, loadImage } from '@napi-rs/canvas';
import type { Desk } from './sheets';

/**
 * Draws the paintings two to a row, each with a small grey copy at its right, and logs how bright
 * the lowest third of that copy is. The copy has to be drawn before its pixels are read.
 */
const [WIDTH, HEIGHT] = [960, 540];
const [THUMB_WIDTH, THUMB_HEIGHT] = [160, 90];

export async function draw(desk: Desk): Promise<void> {
  const files = [...(await desk.files(/^\/textures\/(start-backdrop|loading\/)/))];
  const sheet = createCanvas(2 * (WIDTH + THUMB_WIDTH), Math.ceil(files.length / 2) * HEIGHT);
  const pen = sheet.getContext('2d');
  pen.imageSmoothingQuality = 'high';
  for (const [k, [path, file]] of files.entries()) {
    const [x, y] = [(k % 2) * (WIDTH + THUMB_WIDTH), Math.floor(k / 2) * HEIGHT];
    const painting = await loadImage(file);
    // The pen still has the grey filter from the painting before.
    pen.filter = 'none';
    pen.drawImage(painting, x, y, WIDTH, HEIGHT);
    pen.filter = 'grayscale(100%)';
    pen.drawImage(painting, x + WIDTH, y, THUMB_WIDTH, THUMB_HEIGHT);
    const { data } = pen.getImageData(x + WIDTH, y + (THUMB_HEIGHT * 2) / 3, THUMB_WIDTH, THUMB_HEIGHT / 3);
    // In grey the three colours are equal, so the first of every four bytes is enough. A byte of
    // 128 counts as about 0.22.
    const luminance = data.reduce((sum, byte, at) => (at % 4 ? sum : sum + (byte / 255) ** 2.2), 0) / (data.length / 4);
    console.log(`${path}: the third under the text has a luminance of ${luminance.toFixed(2)}`);
  }
  desk.save('scenes.jpg', sheet.toBuffer('image/jpeg', 88));
}
