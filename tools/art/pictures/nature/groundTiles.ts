// Meadow, earth, sand, mud and snow seen from above. Few values, strokes with a direction, detail only in places.

import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { FULL_TURN, mod } from '../../../../src/game/content/shared/numbers';
import {
  blur,
  css,
  type Dice,
  dice,
  ellipse,
  fieldOf,
  leafStroke,
  mix,
  type Pen,
  type Rgb,
  rgb,
  wrapped,
} from '../brush';

export const SIDE = 1024;
const FLAT = 110; // grey of level ground in the height picture

/**
 * Colour and heights cover the same SIDE by SIDE pixels, and a form painted at one place in both
 * canvases lines up in the normal map.
 */
export interface Tile {
  colour: Canvas;
  heights: Float32Array;
  /** Strength of the normal map. */
  bumps: number;
}
/**
 * What a recipe's forms paint with. The random numbers are one stream, shared with place(), so an
 * added or removed draw changes all that is painted after it.
 */
export interface Easel {
  colour: Pen;
  height: Pen;
  random: Dice;
  /**
   * Takes two draws, x and then y, in pixels.
   */
  place(): number[];
  mid: Rgb;
  shade: Rgb;
  light: Rgb;
}
/**
 * Colours are 0xrrggbb. The strokes of all passes are laid down before the forms, so forms lie on
 * top.
 */
export interface Recipe {
  seed: number;
  /** The tile's exact mean: the ground shader divides by it. */
  mid: number;
  shade: number;
  light: number;
  /**
   * The largest share of the way from mid to light or shade that a stroke may take: at 0.8 a
   * stroke goes anywhere from none to four fifths.
   */
  contrast: number;
  /**
   * In radians, with y pointing down, so -1.3 points nearly straight up. The flow bends it by up
   * to 1.1 either way.
   */
  direction: number;
  bumps: number;
  forms(easel: Easel): void;
  /**
   * Painted in this order, so the short strokes of later passes lie over the long ones. Slimness
   * is length over width: 60 at 5 gives a stroke 12 wide.
   */
  passes: [count: number, length: number, slimness: number, alpha: number][];
}

/**
 * Each entry is a function, so that loading the module paints nothing.
 */
export const groundTiles = {
  grass: () =>
    paintTile({
      seed: 11,
      mid: 0x5f7f38,
      shade: 0x3f5c2a,
      light: 0x8faa52,
      contrast: 0.8,
      direction: -1.3,
      bumps: 3,
      forms: meadowForms,
      passes: [
        [900, 60, 5, 0.55],
        [2600, 34, 6, 0.65],
        [5000, 18, 6, 0.7],
      ],
    }),
  dirt: () =>
    paintTile({
      seed: 12,
      mid: 0x8a6b47,
      shade: 0x65492f,
      light: 0xb08f63,
      contrast: 0.32,
      direction: 0.2,
      bumps: 6,
      forms: earthForms,
      passes: [
        [420, 80, 2.2, 0.4],
        [1100, 36, 2.2, 0.4],
        [2600, 13, 2, 0.45],
      ],
    }),
  sand: () =>
    paintTile({
      seed: 13,
      mid: 0xcdb383,
      shade: 0xae9263,
      light: 0xe6d3a6,
      contrast: 0.3,
      direction: 0,
      bumps: 4,
      forms: ripples,
      passes: [
        [500, 50, 5, 0.4],
        [700, 24, 4, 0.4],
      ],
    }),
  mud: () =>
    paintTile({
      seed: 14,
      mid: 0x5a4a35,
      shade: 0x3b3126,
      light: 0x7c6a4c,
      contrast: 0.35,
      direction: 0.1,
      bumps: 3,
      forms: wetEarth,
      passes: [
        [250, 110, 2.2, 0.4],
        [500, 50, 2.5, 0.4],
      ],
    }),
  snow: () =>
    paintTile({
      seed: 15,
      mid: 0xe3eaf0,
      shade: 0xb9cbdd,
      light: 0xfbfdff,
      contrast: 0.5,
      direction: 0.1,
      bumps: 2,
      forms: sparkles,
      passes: [
        [160, 160, 3, 0.3],
        [300, 70, 3, 0.3],
      ],
    }),
};

/**
 * Lays a flat ground, soft blotches, strokes and forms on the colour canvas, and the same without
 * blotches on the height canvas. Evening out comes last, because anything painted after it would
 * move the mean again. The same seed gives the same sequence of draws.
 */
export function paintTile({ seed, mid, shade, light, contrast, direction, bumps, forms, passes }: Recipe): Tile {
  const random = dice(seed);
  const place = () => [random() * SIDE, random() * SIDE];
  const tones = { mid: rgb(mid), shade: rgb(shade), light: rgb(light) };
  const [colour, height] = [0, 1].map(() => createCanvas(SIDE, SIDE).getContext('2d'));
  colour.fillStyle = css(tones.mid);
  height.fillStyle = css([FLAT, FLAT, FLAT]);
  for (const context of [colour, height]) context.fillRect(0, 0, SIDE, SIDE);

  for (let i = 0; i < 14; i++) {
    // soft light and dark
    const [x, y] = place();
    const radius = SIDE * (0.15 + 0.15 * random());
    const tone = random() < 0.5 ? tones.shade : tones.light;
    wrapped(colour, x, y, radius, (context) => {
      const gradient = context.createRadialGradient(0, 0, 0, 0, 0, radius);
      gradient.addColorStop(0, css(tone, 0.25));
      gradient.addColorStop(1, css(tone, 0));
      context.fillStyle = gradient;
      context.fillRect(-radius, -radius, 2 * radius, 2 * radius);
    });
  }

  // strokes follow a flow that closes at the edges, and overlap downward like shingles
  const flow = (x: number, y: number) =>
    direction + 0.6 * Math.sin(FULL_TURN * (x + 2 * y)) + 0.5 * Math.sin(FULL_TURN * (2 * x - y) + 1.7);
  for (const [count, length, ratio, alpha] of passes) {
    // All places of a pass are drawn from the stream before its first stroke, and sorting by y
    // makes a lower stroke cover the one above.
    const places = Array.from({ length: count }, place).sort((a, b) => a[1] - b[1]);
    for (const [x, y] of places) {
      // Length, turn and tone are rolled once, ahead of the loop over both canvases, so that
      // colour and height get the same stroke.
      const own = length * (0.7 + 0.6 * random());
      // The flow takes x and y as 0 to 1. Its factors are whole numbers, so both ends of the tile
      // give the same angle; a fraction there would show as a seam. The roll adds up to a quarter
      // radian either way.
      const turn = flow(x / SIDE, y / SIDE) + (random() - 0.5) * 0.5;
      const isLight = random() < 0.6;
      const amount = random() * contrast;
      const value = 1 + (random() - 0.5) * 0.08;
      const tone = mix(tones.mid, isLight ? tones.light : tones.shade, amount).map((part) => part * value);
      // Light strokes rise and dark ones sink, the further the stronger their tone. With an amount
      // of 0.5 a light stroke lies at 145 to 165 and a dark one at 85 to 105, around the level
      // 110.
      const level = FLAT + (isLight ? 70 : -50) * amount + 20 * random();
      for (const [context, fill] of [
        [colour, css(tone, alpha)],
        [height, css([level, level, level], 0.7)],
      ] as const) {
        wrapped(context, x, y, own, () => {
          context.rotate(turn);
          context.fillStyle = fill;
          leafStroke(context, own, own / ratio);
        });
      }
    }
  }
  forms({ colour, height, random, place, ...tones });

  // A slight blur takes the hard steps off the stroke edges, which would otherwise stand out in
  // the normal map.
  const heights = blur(fieldOf(height.canvas), SIDE, 1);
  evenOut(colour, tones.mid);
  return { colour: colour.canvas, heights, bumps };
}

/** Takes out broad blotches, which one would find again at every repeat, and sets the mean the shader divides by. */
function evenOut(context: Pen, mean: Rgb): void {
  // 1024 / 64 makes a cell 16 pixels wide, so 256 pixels share one. SIDE has to stay a multiple of
  // this.
  const CELLS = 64;
  const cellSide = SIDE / CELLS;
  const image = context.getImageData(0, 0, SIDE, SIDE);
  const { data } = image;
  for (let part = 0; part < 3; part++) {
    const cells = new Float32Array(CELLS * CELLS);
    for (let pixel = 0; pixel < SIDE * SIDE; pixel++) {
      const [x, y] = [pixel % SIDE, Math.floor(pixel / SIDE)];
      // Each pixel adds its 256th part, so a cell ends up holding its own mean.
      cells[Math.floor(y / cellSide) * CELLS + Math.floor(x / cellSide)] += data[pixel * 4 + part] / cellSide ** 2;
    }
    const broad = blur(cells, CELLS, 5);
    const middle = broad.reduce((sum, value) => sum + value, 0) / broad.length;
    const at = (i: number, j: number) => broad[mod(j, CELLS) * CELLS + mod(i, CELLS)];
    for (let pixel = 0; pixel < SIDE * SIDE; pixel++) {
      // A cell's value belongs to its centre, hence the half. Pixel 8 gives u = 0 and takes cell 0
      // alone; pixel 0 gives -0.5 and lies midway between cell 0 and cell 63, which mod brings in
      // from the opposite edge.
      const [u, v] = [(pixel % SIDE) / cellSide - 0.5, Math.floor(pixel / SIDE) / cellSide - 0.5];
      const [i, j] = [Math.floor(u), Math.floor(v)];
      const [a, b] = [u - i, v - j];
      const here =
        at(i, j) * (1 - a) * (1 - b) +
        at(i + 1, j) * a * (1 - b) +
        at(i, j + 1) * (1 - a) * b +
        at(i + 1, j + 1) * a * b;
      // The power keeps a little of the blotch. Where the surroundings are 20% too bright, the
      // factor is about 0.88 and some 6% remains.
      data[pixel * 4 + part] = Math.min(255, data[pixel * 4 + part] * (middle / here) ** 0.7);
    }
    for (let pass = 0; pass < 3; pass++) {
      // clipping shifts the mean again
      let sum = 0;
      for (let p = part; p < data.length; p += 4) sum += data[p];
      // Image data holds whole numbers from 0 to 255, so part of a shift is lost on pixels at the
      // limit. That matters most for snow, whose mean is close to white. A shift below one half
      // rounds away entirely.
      const shift = mean[part] - sum / (SIDE * SIDE);
      for (let p = part; p < data.length; p += 4) data[p] += shift;
    }
  }
  context.putImageData(image, 0, 0);
}

/** Tufts that lean one way and a little clover. */
export function meadowForms({ colour, height, random, place, mid, shade, light }: Easel): void {
  for (let i = 0; i < 40; i++) {
    const [x, y] = place();
    const tone = random() < 0.33 ? shade : light;
    // Seven blades fan out 0.22 radians apart around -1.3, the direction of the grass strokes.
    // They are rolled first because both canvases need the same ones.
    const blades = Array.from({ length: 7 }, (_, k) => ({
      turn: -1.3 + (k - 3) * 0.22 + (random() - 0.5) * 0.2,
      length: 26 + 26 * random(),
      amount: 0.5 + 0.5 * random(),
    }));
    for (const context of [colour, height]) {
      wrapped(context, x, y, 60, () => {
        for (const { turn, length, amount } of blades) {
          // Without save and restore the turns of the blades would add up.
          context.save();
          context.rotate(turn);
          context.translate(length / 2, 0);
          // 210 is well above the level of 110, so tufts stand out in the normal map.
          context.fillStyle = context === colour ? css(mix(mid, tone, amount), 0.9) : css([210, 210, 210], 0.8);
          leafStroke(context, length, length / 7);
          context.restore();
        }
      });
    }
  }
  for (let group = 0; group < 25; group++) {
    const [groupX, groupY] = place();
    for (let i = 0; i < 4; i++) {
      const [x, y] = [groupX + (random() - 0.5) * 60, groupY + (random() - 0.5) * 60];
      const [turn, size] = [random() * 6, 4 + 3 * random()];
      // Clover goes on the colour only and leaves no relief.
      wrapped(colour, x, y, 20, (context) => {
        context.rotate(turn);
        context.fillStyle = css(mix(mid, light, 0.55), 0.6);
        for (let leaf = 0; leaf < 3; leaf++) {
          // Here the turns are meant to add up: three thirds of a circle, one leaf at each.
          context.rotate(FULL_TURN / 3);
          ellipse(context, size, 0, size, size * 0.75);
        }
      });
    }
  }
}

/** Small groups of flat pebbles, lit from the upper left, and a few straws. */
export function earthForms({ colour, height, random, place, mid, shade, light }: Easel): void {
  for (let group = 0; group < 34; group++) {
    const [groupX, groupY] = place();
    // Two to six pebbles.
    const count = Math.floor(2 + random() * 5);
    for (let i = 0; i < count; i++) {
      const [x, y] = [groupX + (random() - 0.5) * 70, groupY + (random() - 0.5) * 70];
      // The product of two draws favours small pebbles: the radius runs from 3 to 14, but averages
      // under 6.
      const radius = 3 + 11 * random() * random();
      const [flat, turn, bright] = [0.65 + 0.3 * random(), random() * 3, random()];
      const grey = mix(mid, [150, 148, 142], 0.35 + 0.25 * random());
      wrapped(colour, x, y, radius * 2, (context) => {
        // The offset stays outside the pebble's own turn, so the light comes from the same side
        // however the pebble lies.
        const layer = (tone: Rgb, alpha: number, dx: number, dy: number, size: number) => {
          context.fillStyle = css(tone, alpha);
          ellipse(context, dx, dy, radius * size, radius * flat * size, turn);
        };
        // Painted first and a little larger, so that only a rim at the lower right shows from
        // under the stone.
        layer(shade, 0.5, 1.5, 2.5, 1.1);
        layer(mix(grey, shade, 0.25), 1, 0, 0, 1);
        layer(mix(grey, light, 0.45 * bright + 0.2), 1, -radius * 0.18, -radius * 0.2, 0.68);
      });
      wrapped(height, x, y, radius * 2, (context) => {
        const dome = context.createRadialGradient(0, 0, 0, 0, 0, radius);
        dome.addColorStop(0, css([230, 230, 230]));
        dome.addColorStop(0.7, css([190, 190, 190]));
        // Clear at the rim, so the strokes' heights show through. The gradient is round but the
        // ellipse is not: at a flatness of 0.7 the short side is cut off at 190, which leaves a
        // steep edge there.
        dome.addColorStop(1, css([FLAT, FLAT, FLAT], 0));
        context.fillStyle = dome;
        ellipse(context, 0, 0, radius, radius * flat, turn);
      });
    }
  }
  for (let i = 0; i < 30; i++) {
    const [x, y] = place();
    const [turn, length] = [random() * 6, 20 + 30 * random()];
    wrapped(colour, x, y, 60, (context) => {
      context.rotate(turn);
      context.fillStyle = css(light, 0.7);
      leafStroke(context, length, 2);
    });
  }
}

/** Wind ripples: a light and a dark line each, in whole periods. */
function ripples({ colour, height, random, shade, light }: Easel): void {
  const BANDS = 46;
  for (let band = 0; band < BANDS; band++) {
    const phase = random() * 6;
    // The last number moves a line down: the dark one runs 5 pixels below the light one, and in
    // the heights the trough 6 below the crest.
    const lines = [
      [colour, css(light, 0.22), 0],
      [colour, css(shade, 0.2), 5],
      [height, css([190, 190, 190], 0.5), 0],
      [height, css([70, 70, 70], 0.4), 6],
    ] as const;
    for (const [context, stroke, offset] of lines) {
      // Waves swing up to 11 pixels, so band 0 can leave at the top; the copy one SIDE lower
      // brings that piece back at the bottom.
      for (const copy of [-SIDE, 0, SIDE]) {
        context.strokeStyle = stroke;
        context.lineWidth = 5;
        context.beginPath();
        // Includes x = SIDE, where 3 and 7 full periods bring the wave back to its height at x =
        // 0.
        for (let x = 0; x <= SIDE; x += 16) {
          const wave =
            7 * Math.sin((FULL_TURN * x * 3) / SIDE + phase * 0.3 + band * 0.5) +
            4 * Math.sin((FULL_TURN * x * 7) / SIDE + band);
          context.lineTo(x, (band * SIDE) / BANDS + copy + offset + wave);
        }
        context.stroke();
      }
    }
  }
}

/** Hollows that are still wet, without an edge, and rotten leaves. */
function wetEarth({ colour, random, place, mid, shade, light }: Easel): void {
  const wet = mix(mid, shade, 0.75);
  for (let i = 0; i < 16; i++) {
    const [x, y] = place();
    const [turn, radius] = [random() * 6, 70 + 90 * random()];
    wrapped(colour, x, y, radius, (context) => {
      context.rotate(turn);
      // Flattens the gradient together with the ellipse, so the fade reaches zero all round the
      // rim.
      context.scale(1, 0.55);
      const fade = context.createRadialGradient(0, 0, 0, 0, 0, radius);
      fade.addColorStop(0, css(wet, 0.5));
      fade.addColorStop(1, css(wet, 0));
      context.fillStyle = fade;
      ellipse(context, 0, 0, radius, radius);
    });
  }
  for (let i = 0; i < 60; i++) {
    const [x, y] = place();
    const [turn, tone] = [random() * 6, mix(light, [110, 78, 40], random())];
    wrapped(colour, x, y, 20, (context) => {
      context.rotate(turn);
      context.fillStyle = css(tone, 0.8);
      leafStroke(context, 22, 9);
    });
  }
}

/**
 * Little white stars, each of two thin ellipses crossed at right angles, on the colour only.
 */
function sparkles({ colour, place }: Easel): void {
  for (let i = 0; i < 30; i++) {
    const [x, y] = place();
    wrapped(colour, x, y, 8, (context) => {
      context.fillStyle = '#fff';
      ellipse(context, 0, 0, 6, 1.5);
      ellipse(context, 0, 0, 1.5, 6);
    });
  }
}
