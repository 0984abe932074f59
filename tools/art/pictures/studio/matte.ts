// From a lit stage to a painting: bloom and shafts, then broad patches of colour, then the brush.

import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { fractalNoise } from '../../../../src/game/content/shared/noise';
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { boxBlur, exposed, softBlur } from './fields';
import { FARTHEST_SEEN, type Lit, lightStage } from './lighting';
import { tone } from './mesh';
import { HEIGHT, type Stage, WIDTH } from './stage';
import { blown } from './wind';

const COARSE = 4; // pixels a cell of the glow
const COLUMNS = WIDTH / COARSE;
const ROWS = HEIGHT / COARSE;
const PATCH = 2; // pixels from the middle of a patch to its edge
/** A thing ends where its neighbour is so many times nearer or farther. */
const OUTLINE = 1.5;
/** Count, length in pixels, and how unlike a colour may be (of 255) and still be painted over. */
const BRUSHES = [
  [2600, 90, 20],
  [11000, 38, 24],
  [30000, 15, 30],
];

/** What bright things spill over their neighbours, and the shafts that the glare sends past the things before it. */
function glowOf(stage: Stage, light: Float32Array, nearness: Float32Array): Float32Array {
  const { mood } = stage;
  const bright = new Float32Array(COLUMNS * ROWS * 3);
  const open = new Float32Array(COLUMNS * ROWS);
  for (let pixel = 0; pixel < nearness.length; pixel++) {
    const cell = Math.floor(pixel / WIDTH / COARSE) * COLUMNS + Math.floor((pixel % WIDTH) / COARSE);
    const excess = smoothstep(0.8, 2, Math.max(light[pixel * 3], light[pixel * 3 + 1], light[pixel * 3 + 2]));
    for (let part = 0; part < 3; part++)
      bright[cell * 3 + part] += (Math.min(6, light[pixel * 3 + part]) * excess) / COARSE ** 2;
    open[cell] += smoothstep(0.3, 1.5, 1 / nearness[pixel] / mood.haze.distance) / COARSE ** 2;
  }
  const wide = softBlur(bright, COLUMNS, 3, 14);
  const glow = softBlur(bright, COLUMNS, 3, 2).map((close, at) => 0.22 * close + 0.3 * wide[at]);
  const { at, colour, shafts = 0 } = mood.glare;
  const shaftLight = tone(colour, shafts);
  for (let cell = 0; shafts && cell < open.length; cell++) {
    const [x, y] = [cell % COLUMNS, Math.floor(cell / COLUMNS)];
    const [toX, toY] = [at[0] * COLUMNS - x, at[1] * ROWS - y];
    let clear = 0;
    for (let step = 0; step < 1; step += 1 / 32)
      clear += (open[Math.round(y + toY * step) * COLUMNS + Math.round(x + toX * step)] ?? 1) / 32;
    const streak = smoothstep(
      0.35,
      0.75,
      fractalNoise(Math.atan2(toX, -toY) * 6 + 0.3 * stage.swing(1), stage.swing(0.5) ** 2, 3, 2),
    );
    const share =
      clear * streak * Math.exp((-2.6 * Math.hypot(toX, toY)) / ROWS) * smoothstep(0, 40, Math.hypot(toX, toY));
    for (let part = 0; part < 3; part++) glow[cell * 3 + part] += shaftLight[part] * share;
  }
  return glow;
}

/** Bytes of sRGB. Corners and the foot of the picture sink into the dark: white text stands there. */
function developed(light: Float32Array, glow: Float32Array): Float32Array {
  const picture = new Float32Array(light.length);
  for (let y = 0; y < HEIGHT; y++) {
    const foot = 1 - 0.55 * smoothstep(0.66, 1.05, y / HEIGHT);
    for (let x = 0; x < WIDTH; x++) {
      const kept = foot * (1 - 0.45 * smoothstep(0.1, 0.55, (x / WIDTH - 0.5) ** 2 + (y / HEIGHT - 0.45) ** 2));
      const cell = (Math.floor(y / COARSE) * COLUMNS + Math.floor(x / COARSE)) * 3;
      const at = (y * WIDTH + x) * 3;
      for (let part = 0; part < 3; part++) picture[at + part] = exposed((light[at + part] + glow[cell + part]) * kept);
    }
  }
  return picture;
}

function valuesOf(picture: Float32Array): Float32Array {
  const values = new Float32Array(WIDTH * HEIGHT);
  for (let pixel = 0; pixel < values.length; pixel++)
    values[pixel] = 0.35 * picture[pixel * 3] + 0.5 * picture[pixel * 3 + 1] + 0.15 * picture[pixel * 3 + 2];
  return values;
}

/** Kuwahara's filter: a pixel takes the colour of the calmest patches that touch it. Detail melts, edges stay. */
function inPatches(picture: Float32Array): Float32Array {
  const values = valuesOf(picture);
  const means = boxBlur(picture, WIDTH, 3, PATCH);
  const meanValues = boxBlur(values, WIDTH, 1, PATCH);
  const calm = boxBlur(
    values.map((value) => value * value),
    WIDTH,
    1,
    PATCH,
  ).map((square, pixel) => 1 / (12 + square - meanValues[pixel] ** 2) ** 2);
  const patched = new Float32Array(picture.length);
  for (let pixel = 0; pixel < values.length; pixel++) {
    const x = pixel % WIDTH;
    const y = (pixel - x) / WIDTH;
    let total = 0;
    for (let corner = 0; corner < 4; corner++) {
      const column = corner & 1 ? Math.min(WIDTH - 1, x + PATCH) : Math.max(0, x - PATCH);
      const patch = (corner & 2 ? Math.min(HEIGHT - 1, y + PATCH) : Math.max(0, y - PATCH)) * WIDTH + column;
      total += calm[patch];
      for (let part = 0; part < 3; part++) patched[pixel * 3 + part] += means[patch * 3 + part] * calm[patch];
    }
    // A fifth of the picture shines through, lest staffs and rigging vanish.
    for (let at = pixel * 3; at < pixel * 3 + 3; at++) patched[at] = (0.8 * patched[at]) / total + 0.2 * picture[at];
  }
  return patched;
}

interface Stroke {
  y: number;
  angle: number;
  /** From its middle to its end, in pixels. */
  half: number;
  tolerance: number;
  lighter: number;
  warmer: number;
}

/** A stroke covers only colours like its own. */
function draw(stroke: Stroke, x: number, thickness: number, picture: Float32Array, paint: Float32Array): void {
  const { y, angle, half, tolerance, lighter, warmer } = stroke;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const middle = (y * WIDTH + Math.round(x)) * 3;
  const [red, green, blue] = picture.subarray(middle, middle + 3);
  for (let row = Math.max(0, y - half); row <= Math.min(HEIGHT - 1, y + half); row++) {
    for (let column = Math.max(0, Math.ceil(x - half)); column <= Math.min(WIDTH - 1, x + half); column++) {
      const along = ((column - x) * cos + (row - y) * sin) / half;
      const inside = 0.3 * half * (1 - along ** 2 * along ** 2) - Math.abs((row - y) * cos - (column - x) * sin);
      if (inside <= 0) continue;
      const at = (row * WIDTH + column) * 3;
      const unlike =
        (Math.abs(picture[at] - red) + Math.abs(picture[at + 1] - green) + Math.abs(picture[at + 2] - blue)) / 3;
      const alike = smoothstep(tolerance, tolerance * 0.4, unlike);
      const cover = Math.min(1, inside) * alike * (0.55 + 0.3 * along) * thickness;
      paint[at] += (red * lighter + warmer - paint[at]) * cover;
      paint[at + 1] += (green * lighter - paint[at + 1]) * cover;
      paint[at + 2] += (blue * lighter - warmer - paint[at + 2]) * cover;
    }
  }
}

/** Strokes follow the forms. In a film those of the sky drift with the clouds, and change as these do. */
function brushed({ random, moment }: Stage, { air, nearness }: Lit, picture: Float32Array, forms: Float32Array) {
  const paint = picture.slice();
  const isSky = (x: number, y: number) => nearness[y * WIDTH + Math.round(x)] <= FARTHEST_SEEN;
  const come = smoothstep(0, 1, moment);
  for (const [count, length, tolerance] of BRUSHES) {
    for (let each = 0; each < count; each++) {
      const [x, y] = [random.int(1, WIDTH - 2), random.int(1, HEIGHT - 2)];
      const middle = y * WIDTH + x;
      const angle =
        Math.atan2(forms[middle + 1] - forms[middle - 1], forms[middle - WIDTH] - forms[middle + WIDTH]) +
        random.range(-0.3, 0.3);
      const [lighter, warmer] = [random.range(0.975, 1.025), random.range(-2, 2)];
      const half = Math.round(length * random.range(0.3, 0.65));
      const stroke = { y, angle, half, tolerance, lighter, warmer };
      if (!moment || !isSky(x, y)) {
        draw(stroke, x, 1, picture, paint);
        continue;
      }
      for (const [gone, thickness] of [
        [moment, Math.sqrt(1 - come)],
        [moment - 1, Math.sqrt(come)],
      ]) {
        const there = (x + gone * air.drift(y) + WIDTH) % WIDTH;
        if (isSky(there, y)) draw(stroke, there, thickness, picture, paint);
      }
    }
  }
  return paint;
}

/** A triangle covers a pixel or it doesn't: before a bright sky that makes a staircase of every outline. */
function smoothed(paint: Float32Array, nearness: Float32Array): Float32Array {
  const smooth = paint.slice();
  for (let pixel = WIDTH + 1; pixel < nearness.length - WIDTH - 1; pixel++) {
    const near = nearness[pixel];
    const [left, right] = [nearness[pixel - 1], nearness[pixel + 1]];
    const [above, below] = [nearness[pixel - WIDTH], nearness[pixel + WIDTH]];
    const isOutline =
      Math.max(left, right, above, below) > near * OUTLINE || Math.min(left, right, above, below) < near / OUTLINE;
    if (!isOutline) continue;
    for (let at = pixel * 3; at < pixel * 3 + 3; at++) {
      smooth[at] = 0;
      for (let row = -1; row <= 1; row++)
        for (let column = -1; column <= 1; column++)
          smooth[at] += (paint[at + (row * WIDTH + column) * 3] * (2 - row * row) * (2 - column * column)) / 16;
    }
  }
  return smooth;
}

/** What the strokes follow. A film's follow those of the painting: else they would turn about from frame to frame. */
export type Forms = Float32Array;

export function paintStage(stage: Stage, still?: Forms): { canvas: Canvas; forms: Forms } {
  const lit = lightStage(stage);
  const { light, nearness } = lit;
  const picture = inPatches(developed(light, glowOf(stage, light, nearness)));
  const forms = still ?? softBlur(valuesOf(picture), WIDTH, 1, 6);
  const paint = blown(stage, lit, smoothed(brushed(stage, lit, picture, forms), nearness));
  const canvas = createCanvas(WIDTH, HEIGHT);
  const pen = canvas.getContext('2d');
  const image = pen.createImageData(WIDTH, HEIGHT);
  const bytes = image.data.fill(255);
  for (let pixel = 0; pixel < nearness.length; pixel++)
    for (let part = 0; part < 3; part++) bytes[pixel * 4 + part] = paint[pixel * 3 + part];
  pen.putImageData(image, 0, 0);
  for (const touch of stage.touches) {
    pen.save();
    touch(pen);
    pen.restore();
  }
  return { canvas, forms };
}
