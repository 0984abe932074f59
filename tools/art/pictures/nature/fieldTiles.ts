// The ground of the battleground: three meadows, trodden earth, gravel and two pavings, each close to its neighbours in
// value, so that one can be painted into the other. And what a fight leaves on them.

import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { ArtRow } from '../../pipeline/artRow';
import { css, dice, ellipse, leafStroke, mix, type Pen, type Rgb, resized, rgb, wrapped } from '../brush';
import { type Easel, earthForms, meadowForms, paintTile, type Recipe, SIDE } from './groundTiles';

type Passes = Recipe['passes'];

const BLADES: Passes = [
  [700, 70, 6, 0.5],
  [2200, 40, 7, 0.6],
  [4200, 22, 7, 0.65],
];
const LONG_BLADES: Passes = [
  [700, 120, 11, 0.5],
  [2200, 70, 11, 0.6],
  [3600, 40, 9, 0.65],
];
const CLODS: Passes = [
  [420, 80, 2.2, 0.4],
  [1100, 36, 2.2, 0.4],
  [2600, 13, 2, 0.45],
];

/** Daisies, buttercups and clover heads in drifts. */
function flowers(easel: Easel): void {
  // Runs first, so that the heads lie over the meadow. They go to the colour pen alone and leave
  // the relief as it was.
  meadowForms(easel);
  const { colour, random, place } = easel;
  const heads: Rgb[] = [0xf2efe0, 0xf0d056, 0xc9a0d0].map(rgb);
  for (let drift = 0; drift < 22; drift++) {
    const [driftX, driftY] = place();
    // One colour for the whole drift: its nine heads fall within 65 pixels of the drift's middle
    // on either axis, and so read as a patch.
    const head = heads[Math.floor(random() * heads.length)];
    for (let k = 0; k < 9; k++) {
      const [x, y] = [driftX + (random() - 0.5) * 130, driftY + (random() - 0.5) * 130];
      // At most 5.6, which with the offset shadow stays under 8 pixels from the middle, within the
      // 12 given to wrapped.
      const size = 3.2 + 2.4 * random();
      wrapped(colour, x, y, 12, (context) => {
        context.fillStyle = css(mix(head, easel.shade, 0.55), 0.6);
        ellipse(context, 1, 2, size * 1.2, size);
        context.fillStyle = css(head, 0.9);
        ellipse(context, 0, 0, size, size * 0.85);
      });
    }
  }
}

function cushions(easel: Easel): void {
  meadowForms(easel);
  const { colour, height, random, place, shade, light, mid } = easel;
  for (let k = 0; k < 60; k++) {
    const [x, y] = place();
    const radius = 18 + 26 * random();
    // Place and radius are drawn before this loop, so that the painted cushion and its relief
    // cover the same spot.
    for (const pen of [colour, height]) {
      wrapped(pen, x, y, 2 * radius, (context) => {
        const dome = context.createRadialGradient(-radius * 0.3, -radius * 0.3, 0, 0, 0, radius);
        // Asks about the outer `pen`, not the context handed in: the colour picture takes tones of
        // the palette, the height picture takes greys.
        const toned = pen === colour;
        dome.addColorStop(0, toned ? css(mix(mid, light, 0.7), 0.75) : css([200, 200, 200], 0.7));
        dome.addColorStop(0.75, toned ? css(mix(mid, shade, 0.5), 0.5) : css([120, 120, 120], 0.5));
        dome.addColorStop(1, css(shade, 0));
        context.fillStyle = dome;
        ellipse(context, 0, 0, radius, radius * 0.8);
      });
    }
  }
}

/** Hoofprints, boot marks and splintered wood. */
function trodden(easel: Easel): void {
  earthForms(easel);
  const { colour, random, place, shade, light } = easel;
  for (let k = 0; k < 70; k++) {
    const [x, y] = place();
    const [turn, size] = [random() * 6.3, 12 + 8 * random()];
    wrapped(colour, x, y, 50, (context) => {
      context.rotate(turn);
      // The pale ellipse goes down first and a little aside, so that only a thin rim of it shows
      // past the dark print. The context is already turned, so this rim turns with the print.
      context.fillStyle = css(light, 0.25);
      ellipse(context, 2, 3, size * 1.15, size * 0.62);
      context.fillStyle = css(shade, 0.55);
      ellipse(context, 0, 0, size, size * 0.5);
      // The second, smaller mark ends at 1.9 times the size, 38 pixels for the largest print,
      // within the 50 given to wrapped.
      ellipse(context, size * 1.5, 0, size * 0.4, size * 0.42);
    });
  }
}

function pebbles(easel: Easel): void {
  const { colour, height, random, place, mid, shade, light } = easel;
  for (let k = 0; k < 2600; k++) {
    const [x, y] = place();
    // Squaring favours small stones: a draw of 0.5 gives a radius of 7.25, where an even spread
    // would give 10.5.
    const radius = 4 + 13 * random() ** 2;
    const [flat, turn, tone] = [0.65 + 0.3 * random(), random() * 3, mix(shade, light, random())];
    layStone({ colour, height }, x, y, radius, radius * flat, turn, mix(mid, tone, 0.6), shade);
  }
}

/**
 * Just the two pens, so that pebbles can hand over a bare pair and cobbles its whole easel.
 */
type Pens = Pick<Easel, 'colour' | 'height'>;

/** A dome, lit from the upper left, in its own shadow. */
function layStone(
  { colour, height }: Pens,
  x: number,
  y: number,
  halfWidth: number,
  halfHeight: number,
  turn: number,
  tone: Rgb,
  shade: Rgb,
): void {
  // Taken from the longer half, since a turned stone may point it in any direction.
  const reach = 1.4 * Math.max(halfWidth, halfHeight);
  wrapped(colour, x, y, reach, (context) => {
    context.fillStyle = css(shade, 0.55);
    // The turn goes to the ellipse and the context is not rotated. So the shadow's offset, and the
    // highlight below, keep the same direction however the stone lies.
    ellipse(context, 2, 3, halfWidth * 1.08, halfHeight * 1.1, turn);
    context.fillStyle = css(tone);
    ellipse(context, 0, 0, halfWidth, halfHeight, turn);
    const lit = context.createRadialGradient(
      -halfWidth * 0.3,
      -halfHeight * 0.4,
      0,
      0,
      0,
      Math.max(halfWidth, halfHeight),
    );
    lit.addColorStop(0, css([255, 250, 236], 0.2));
    lit.addColorStop(0.6, css([255, 250, 236], 0));
    lit.addColorStop(1, css(shade, 0.35));
    context.fillStyle = lit;
    ellipse(context, 0, 0, halfWidth, halfHeight, turn);
  });
  wrapped(height, x, y, reach, (context) => {
    // Centred, unlike the highlight, because the light's direction belongs in the colour alone.
    // The gradient is round and measured by the longer half: a stone 0.65 as high as wide breaks
    // off at about 196 on its short sides, not at 80.
    const dome = context.createRadialGradient(0, 0, 0, 0, 0, Math.max(halfWidth, halfHeight));
    dome.addColorStop(0, css([235, 235, 235]));
    dome.addColorStop(0.75, css([190, 190, 190]));
    dome.addColorStop(1, css([80, 80, 80]));
    context.fillStyle = dome;
    ellipse(context, 0, 0, halfWidth, halfHeight, turn);
  });
}

const MOSS = rgb(0x5d6a3a);

function bedding({ colour, height, random, place, shade }: Easel): void {
  colour.fillStyle = css(mix(shade, [60, 56, 44], 0.5));
  // Lower than the stones laid on it, whose levels run from 80 to 235, so the joints sink in the
  // relief.
  height.fillStyle = css([70, 70, 70]);
  // Covers both pictures entirely, so bedding has to come before any stone.
  for (const pen of [colour, height]) pen.fillRect(0, 0, SIDE, SIDE);
  for (let k = 0; k < 900; k++) {
    const [x, y] = place();
    const size = 5 + 15 * random();
    wrapped(colour, x, y, size, (context) => {
      context.fillStyle = css(mix(MOSS, shade, 0.5 * random()), 0.7);
      ellipse(context, 0, 0, size, size * 0.7);
    });
  }
}

/** Round stones in rows, bedded in moss. */
function cobbles(easel: Easel): void {
  bedding(easel);
  const { random, mid, shade, light } = easel;
  // The number of rows must stay even: every other row is shifted by half a stone, and with an odd
  // number two unshifted rows would meet where the tile repeats.
  const [rows, columns] = [28, 26];
  const [high, wide] = [SIDE / rows, SIDE / columns];
  for (let row = 0; row < rows; row++)
    for (let column = 0; column < columns; column++) {
      // In an even row the first stone is centred near the left edge and reaches over it; wrapped
      // takes care of the part beyond.
      const x = (column + (row % 2) / 2 + 0.16 * (random() - 0.5)) * wide;
      const y = (row + 0.5 + 0.14 * (random() - 0.5)) * high;
      const tone = mix(mid, random() < 0.5 ? light : shade, 0.7 * random());
      layStone(
        easel,
        x,
        y,
        wide * (0.42 + 0.07 * random()),
        high * (0.42 + 0.07 * random()),
        random() * 0.5,
        tone,
        shade,
      );
    }
}

/**
 * Draws around the origin with the fill already set, so the caller moves and turns the pen first.
 */
function roundedBox(pen: Pen, halfWidth: number, halfHeight: number, radius: number): void {
  pen.beginPath();
  pen.roundRect(-halfWidth, -halfHeight, 2 * halfWidth, 2 * halfHeight, radius);
  pen.fill();
}

/** Squared blocks in courses of their own width. */
function setts(easel: Easel): void {
  bedding(easel);
  const { colour, height, random, mid, shade, light } = easel;
  const rows = 20;
  const high = SIDE / rows;
  for (let row = 0; row < rows; row++) {
    // 14, 15 or 16 blocks, so that joints do not line up from course to course. The last course
    // has 15 and the first 14, which holds across the tile's edge too.
    const count = 14 + (row % 3);
    // One shift for the whole course. As a whole number of blocks fills the width, the course
    // still closes on itself.
    const shift = random();
    for (let k = 0; k < count; k++) {
      const wide = SIDE / count;
      const [x, y] = [(k + shift) * wide, (row + 0.5) * high];
      const turn = (random() - 0.5) * 0.05;
      const tone = mix(mid, random() < 0.55 ? light : shade, 0.75 * random());
      // Each side gives up 2.5 to 4.5 pixels, which leaves joints of about 5 to 9 between
      // neighbours. Drawn before the two painters, as are turn and chip, so that colour and relief
      // agree on the block.
      const [hw, hh] = [wide / 2 - 2.5 - 2 * random(), high / 2 - 2.5 - 2 * random()];
      const chip = random();
      wrapped(colour, x, y, wide, (context) => {
        context.rotate(turn);
        context.fillStyle = css(tone);
        roundedBox(context, hw, hh, 8);
        context.fillStyle = css(light, 0.35);
        // A lit strip along the upper edge, and below a dark one along the foot. The inset of 6
        // keeps both clear of the rounded corners.
        context.fillRect(-hw + 6, -hh + 2, 2 * hw - 12, 3);
        context.fillStyle = css(shade, 0.45);
        context.fillRect(-hw + 6, hh - 5, 2 * hw - 12, 3);
        context.fillStyle = css(mix(tone, shade, 0.5), 0.35);
        ellipse(context, hw * (chip - 0.5), hh * (0.5 - chip), hw * 0.4, hh * 0.25, chip * 3);
      });
      wrapped(height, x, y, wide, (context) => {
        context.rotate(turn);
        // Flat, with no dome: blocks differ only in how high they stand, from 185 to 235.
        const level = 185 + 50 * chip;
        context.fillStyle = css([level, level, level]);
        roundedBox(context, hw, hh, 8);
      });
    }
  }
}

/**
 * Spread first in the three meadow recipes, so a field written after it there would win.
 */
const grasses = { direction: -1.3, bumps: 3, contrast: 0.8 };

const recipes: Record<string, Recipe> = {
  Grass002: {
    ...grasses,
    seed: 61,
    mid: 0x7e8a46,
    shade: 0x596630,
    light: 0xb3b468,
    forms: meadowForms,
    passes: LONG_BLADES,
  },
  Grass003: { ...grasses, seed: 62, mid: 0x55703a, shade: 0x39522a, light: 0x7d9a52, forms: cushions, passes: BLADES },
  Grass004: { ...grasses, seed: 63, mid: 0x6b8b40, shade: 0x4a692e, light: 0x98b25c, forms: flowers, passes: BLADES },
  Ground107: {
    seed: 64,
    mid: 0x8d8576,
    shade: 0x655e52,
    light: 0xb0a898,
    contrast: 0.4,
    direction: 0.2,
    bumps: 5,
    forms: pebbles,
    passes: CLODS,
  },
  Ground116: {
    seed: 65,
    mid: 0x5e4a36,
    shade: 0x3f3124,
    light: 0x83694c,
    contrast: 0.4,
    direction: 0.2,
    bumps: 5,
    forms: trodden,
    passes: CLODS,
  },
  Cobblestone001: {
    seed: 66,
    mid: 0x8b8880,
    shade: 0x5a5850,
    light: 0xb2afa6,
    contrast: 0.3,
    direction: 0.2,
    bumps: 6,
    forms: cobbles,
    passes: [],
  },
  Cobblestone002: {
    seed: 67,
    mid: 0x9a8b76,
    shade: 0x685b4a,
    light: 0xc2b49c,
    contrast: 0.3,
    direction: 0.2,
    bumps: 6,
    forms: setts,
    passes: [],
  },
};

const BLOOD = rgb(0x5a1414);
const DECAL_SIDE = 512;

function decal(paint: (pen: Pen, random: () => number) => void, seed: number): Canvas {
  const canvas = createCanvas(DECAL_SIDE, DECAL_SIDE);
  const pen = canvas.getContext('2d');
  // Painters work around the middle, from -256 to 256. The canvas is never filled, so what they
  // leave bare stays transparent, and what goes past the edge is cut.
  pen.translate(DECAL_SIDE / 2, DECAL_SIDE / 2);
  paint(pen, dice(seed));
  return canvas;
}

function drop(
  pen: Pen,
  x: number,
  y: number,
  length: number,
  width: number,
  turn: number,
  tone: Rgb,
  alpha: number,
): void {
  // Save and restore keep the shift and turn from adding up over many drops, and give the caller
  // its own fill back.
  pen.save();
  pen.translate(x, y);
  pen.rotate(turn);
  pen.fillStyle = css(tone, alpha);
  leafStroke(pen, length, width);
  pen.restore();
}

/** Dark and glossy, with a ragged rim. */
function bloodPool(pen: Pen, random: () => number): void {
  // From the largest to the smallest, each over the last: a thin stain, the red body, then a
  // darker core.
  for (const [size, tone, alpha] of [
    [1, mix(BLOOD, [30, 8, 8], 0.3), 0.5],
    [0.88, BLOOD, 0.85],
    [0.66, mix(BLOOD, [24, 4, 6], 0.6), 0.9],
  ] as const) {
    pen.fillStyle = css(tone, alpha);
    pen.beginPath();
    for (let k = 0; k <= 60; k++) {
      const turn = (2 * Math.PI * k) / 60;
      // The waves go round 3, 7 and 13 whole times, so the rim closes without a step. The factor
      // is at most 0.99, which keeps the pool within 213 by 164 pixels of the middle.
      const ragged = 0.78 + 0.1 * Math.sin(3 * turn + 1) + 0.06 * Math.sin(7 * turn) + 0.05 * Math.sin(13 * turn + 2);
      pen.lineTo(215 * size * ragged * Math.cos(turn), 165 * size * ragged * Math.sin(turn));
    }
    pen.fill();
  }
  for (let k = 0; k < 26; k++) {
    const turn = random() * 2 * Math.PI;
    // Loose drops around the rim: 230 out plus a radius of 10 still lies inside the half side of
    // 256.
    const out = 175 + 55 * random();
    pen.fillStyle = css(BLOOD, 0.75);
    ellipse(pen, out * Math.cos(turn), 0.78 * out * Math.sin(turn), 3 + 7 * random(), 3 + 5 * random());
  }
  // The pale streak is the gloss and has to come last, on top of the core.
  drop(pen, -40, -50, 150, 16, -0.35, [190, 120, 110], 0.4);
}

/** Flung from one side. */
function bloodSplatter(pen: Pen, random: () => number): void {
  // Moves the source to the left, which leaves the room on the right for the spray.
  pen.translate(-150, 0);
  for (let k = 0; k < 130; k++) {
    const turn = (random() - 0.5) * 1.5;
    // The power above 1 crowds the drops near the source. Each is turned along its own path, so
    // that all point away from it.
    const out = 30 + 350 * random() ** 1.3;
    const length = 14 + 46 * random();
    const tone = mix(BLOOD, [40, 8, 8], random());
    drop(pen, out * Math.cos(turn), out * Math.sin(turn), length, length * (0.12 + 0.25 * random()), turn, tone, 0.85);
  }
  pen.fillStyle = css(BLOOD, 0.8);
  // Three blobs cover the source, where the drops run together.
  for (const [x, y, size] of [
    [0, 0, 34],
    [34, 14, 22],
    [24, -24, 18],
  ])
    ellipse(pen, x, y, size, size * 0.8);
}

export const rows: ArtRow[] = [
  ...Object.entries(recipes).map(
    ([name, recipe]): ArtRow => ({
      path: `/textures/terrain/${name}_Color.jpg`,
      wave: 3,
      cost: 2,
      // Painted at the full side and then halved, which smooths the strokes. Nothing is painted
      // until make is called, and only the colour is written.
      make: () => resized(paintTile(recipe).colour, SIDE / 2).toBuffer('image/jpeg', 88),
    }),
  ),
  { path: '/textures/decals/blood_pool.png', wave: 3, make: () => decal(bloodPool, 71).toBuffer('image/png') },
  { path: '/textures/decals/blood_splatter.png', wave: 3, make: () => decal(bloodSplatter, 72).toBuffer('image/png') },
];
