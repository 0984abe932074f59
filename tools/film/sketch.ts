// The painting as it was when its film was made, so small that only what one sees counts, and not how it was packed.

import { type Canvas, createCanvas, loadImage } from '@napi-rs/canvas';

export const PAINTING = '/textures/start-backdrop.webp';
export const SKETCH = 'tools/film/sketch.png';
const [WIDTH, HEIGHT] = [64, 36];

export async function sketchOf(picture: Buffer): Promise<Canvas> {
  const canvas = createCanvas(WIDTH, HEIGHT);
  const pen = canvas.getContext('2d');
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(await loadImage(picture), 0, 0, WIDTH, HEIGHT);
  return canvas;
}

/** By how much of 255 the two differ where they differ most. */
export async function unlikeness(...pictures: [Buffer, Buffer]): Promise<number> {
  const [one, other] = await Promise.all(
    pictures.map(async (picture) => (await sketchOf(picture)).getContext('2d').getImageData(0, 0, WIDTH, HEIGHT).data),
  );
  return one.reduce((most, value, at) => Math.max(most, Math.abs(value - other[at])), 0);
}
