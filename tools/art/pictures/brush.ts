// Tools for painted surfaces. Everything is laid on so that the tile's edges meet.

import { type Canvas, createCanvas, type SKRSContext2D } from '@napi-rs/canvas';
import { clamp, clamp01, FULL_TURN, mod } from '../../../src/game/content/shared/numbers';
import { SeededRandom } from '../../../src/game/content/shared/random';

/** Red, green and blue from 0 to 255. */
export type Rgb = number[];
export type Pen = SKRSContext2D;
export type Dice = () => number;

/** A picture that was chosen by eye keeps its own seed, whatever file it goes into. */
export function dice(seed: number): Dice {
  const random = new SeededRandom(seed);
  return () => random.next();
}

export const rgb = (hex: number): Rgb => [16, 8, 0].map((shift) => (hex >> shift) & 255);
export const mix = (a: Rgb, b: Rgb, t: number): Rgb => a.map((part, k) => part + (b[k] - part) * t);
export const css = (colour: Rgb, alpha = 1): string =>
  `rgba(${colour.map((part) => Math.floor(clamp(part, 0, 255))).join()}, ${alpha})`;

export function leafStroke(context: Pen, length: number, width: number): void {
  context.beginPath();
  context.moveTo(-length / 2, 0);
  context.quadraticCurveTo(0, -width, length / 2, 0);
  context.quadraticCurveTo(0, width, -length / 2, 0);
  context.fill();
}

/** Draws at every copy of the place that reaches into the tile. Take random numbers before, or the copies differ. */
export function wrapped(context: Pen, x: number, y: number, reach: number, draw: (context: Pen) => void): void {
  const side = context.canvas.width;
  for (const copyX of [x - side, x, x + side]) {
    for (const copyY of [y - side, y, y + side]) {
      if (copyX + reach < 0 || copyX - reach > side || copyY + reach < 0 || copyY - reach > side) continue;
      context.save();
      context.translate(copyX, copyY);
      draw(context);
      context.restore();
    }
  }
}

interface Strokes {
  width: number;
  height: number;
  paintedHeight?: number;
  passes: [count: number, length: number, slimness: number, needs?: (x: number, y: number) => boolean][];
  random: Dice;
  angle(x: number, y: number): number;
  /** Widens strokes near the pole of a sky. */
  stretch?(y: number): number;
}

/**
 * The painter's pass: says for every pixel under which stroke it lies, as the index of the stroke's middle (or its own).
 * A computed field that takes its values from there comes out as a brush painting with firm edges.
 */
export function strokeMap({
  width,
  height,
  paintedHeight = height,
  passes,
  random,
  angle,
  stretch = () => 1,
}: Strokes): Int32Array {
  const middle = Int32Array.from({ length: width * height }, (_, pixel) => pixel);
  for (const [count, length, ratio, needs] of passes) {
    for (let k = 0; k < count; k++) {
      const x = Math.floor(random() * width);
      const y = Math.floor(random() * paintedHeight);
      if (needs && !needs(x, y)) continue;
      const half = (length * (0.6 + 0.8 * random())) / 2;
      const turn = angle(x, y);
      const [c, s] = [Math.cos(turn), Math.sin(turn)];
      const wide = stretch(y);
      const reach = Math.ceil(half * wide);
      const [slim, slant] = [half / ratio, wide / (s || 1e-9)];
      for (let q = -Math.ceil(half); q <= half + 1; q++) {
        const row = mod(y + q, height) * width;
        // A slim stroke covers little of most rows.
        const [end, otherEnd] = [(q * c - slim) * slant, (q * c + slim) * slant];
        const last = Math.min(reach, Math.ceil(Math.max(end, otherEnd)));
        for (let p = Math.max(-reach, Math.floor(Math.min(end, otherEnd))); p <= last; p++) {
          const along = ((p / wide) * c + q * s) / half;
          const across = ((q * c - (p / wide) * s) * ratio) / half;
          if (Math.abs(across) <= 1 - along * along) middle[row + mod(x + p, width)] = y * width + x;
        }
      }
    }
  }
  return middle;
}

/** Blurs a square field across its edges; `side` is a power of two. */
export function blur(field: Float32Array, side: number, sigma: number): Float32Array {
  const reach = Math.ceil(sigma * 2.5);
  const kernel = Array.from({ length: 2 * reach + 1 }, (_, k) => Math.exp(-((k - reach) ** 2) / (2 * sigma * sigma)));
  const total = kernel.reduce((sum, weight) => sum + weight, 0);
  const last = side - 1;
  const pass = (source: Float32Array, stepX: number, stepY: number) =>
    source.map((_, pixel) => {
      const x = pixel % side;
      const y = (pixel - x) / side;
      let sum = 0;
      for (let k = -reach; k <= reach; k++)
        sum += source[((y + k * stepY) & last) * side + ((x + k * stepX) & last)] * kernel[k + reach];
      return sum / total;
    });
  return pass(pass(field, 1, 0), 0, 1);
}

/** Normal map of a height field (0 to 1), green upward. */
export function normalMap(heights: Float32Array, side: number, strength: number): Canvas {
  return pictureOf(side, side, (pixel) => {
    const [x, y] = [pixel % side, Math.floor(pixel / side)];
    const at = (dx: number, dy: number) => heights[mod(y + dy, side) * side + mod(x + dx, side)];
    const slopeX = (at(-1, 0) - at(1, 0)) * strength;
    const slopeY = (at(0, 1) - at(0, -1)) * strength;
    const length = Math.hypot(slopeX, slopeY, 1);
    return [slopeX, slopeY, 1].map((part) => 127.5 + (127.5 * part) / length);
  });
}

/** What stands out of its surroundings, 0 to 1, flat ground 0.5. */
export function reliefOf(heights: Float32Array, side: number): Float32Array {
  const around = blur(heights, side, 8);
  return heights.map((height, pixel) => clamp01(0.5 + 2.2 * (height - around[pixel])));
}

export function pictureOf(width: number, height: number, colourAt: (pixel: number) => Rgb): Canvas {
  const canvas = createCanvas(width, height);
  const context = canvas.getContext('2d');
  const image = context.createImageData(width, height);
  for (let pixel = 0; pixel < width * height; pixel++) {
    const colour = colourAt(pixel);
    for (let part = 0; part < 4; part++) image.data[pixel * 4 + part] = colour[part] ?? 255;
  }
  context.putImageData(image, 0, 0);
  return canvas;
}

export function ellipse(context: Pen, x: number, y: number, radiusX: number, radiusY: number, turn = 0): void {
  context.beginPath();
  context.ellipse(x, y, radiusX, radiusY, turn, 0, FULL_TURN);
  context.fill();
}

/** One channel of a picture as a field from 0 to 1. */
export function fieldOf(picture: Canvas, channel = 0): Float32Array {
  const { data } = picture.getContext('2d').getImageData(0, 0, picture.width, picture.height);
  return new Float32Array(data.length / 4).map((_, pixel) => data[pixel * 4 + channel] / 255);
}

/** A square picture at another size. */
export function resized(picture: Canvas, side: number): Canvas {
  const canvas = createCanvas(side, side);
  const context = canvas.getContext('2d');
  context.imageSmoothingQuality = 'high';
  context.drawImage(picture, 0, 0, side, side);
  return canvas;
}
