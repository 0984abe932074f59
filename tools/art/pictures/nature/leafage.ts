// The sheet that heaps, bushes and large leaves are cut from. Fallen leaves have their own colours; all else is nearly
// white, and gets its colour from the model.

import { createCanvas, loadImage } from '@napi-rs/canvas';
import { LEAFAGE_URL } from '../../../../src/game/content/models/leafage';
import { FULL_TURN } from '../../../../src/game/content/shared/numbers';
import { leafCluster } from '../../models/foliage/leafPictures';
import type { ArtRow } from '../../pipeline/artRow';
import { css, type Dice, dice, ellipse, mix, type Pen, type Rgb, rgb } from '../brush';

const [WIDTH, HEIGHT] = [640, 512];

/** Left, top, width and height in pixels. Tall ones grow from their lower edge. */
const cells = {
  heap: [0, 0, 256, 256],
  sprig: [256, 0, 256, 256],
  broad: [0, 256, 128, 256],
  frond: [128, 256, 128, 256],
  vine: [256, 256, 128, 256],
  fern: [384, 256, 128, 256],
  rose: [512, 0, 128, 128],
  grass: [512, 256, 128, 256],
  /** White, for what is painted by its model alone. */
  plain: [512, 128, 32, 32],
} as const;
export type LeafageCell = keyof typeof cells;

/** Where a point of a cell lies on the sheet: `across` from the left, `up` from the lower edge, both 0 to 1. */
export function onSheet(cell: LeafageCell, across: number, up: number): [u: number, v: number] {
  const [left, top, width, height] = cells[cell];
  return [(left + across * width) / WIDTH, 1 - (top + (1 - up) * height) / HEIGHT];
}

const WHITE: Rgb = [255, 255, 255];
const SHADE: Rgb = [96, 104, 92];
const SUNNY: Rgb = [255, 236, 150];
const autumn = [0xf0a838, 0xe88a2c, 0xdc7a28, 0xc8522c, 0xf6bc50, 0xb4482a].map(rgb);

/** From the origin along +x: a lit and a shaded half, ragged edges, and a pale midrib. */
function leaf(pen: Pen, length: number, width: number, colour: Rgb, random: Dice, sun = WHITE, steps = 7): void {
  const edge = (side: number) => {
    pen.beginPath();
    pen.moveTo(0, 0);
    for (let k = 1; k < steps; k++) {
      const along = k / steps;
      const half = (width / 2) * Math.sin(Math.PI * along ** 0.8) * (0.78 + 0.32 * random());
      pen.lineTo(length * (along + 0.05 * random()), side * half);
    }
    pen.lineTo(length, 0);
    pen.fill();
  };
  pen.fillStyle = css(mix(colour, sun, 0.16));
  edge(-1);
  pen.fillStyle = css(mix(colour, [0, 0, 0], 0.2));
  edge(1);
  pen.strokeStyle = css(mix(colour, sun, 0.5), 0.8);
  pen.lineWidth = Math.max(0.8, width / 14);
  pen.beginPath();
  pen.moveTo(-0.12 * length, 0);
  pen.lineTo(0.94 * length, 0);
  pen.stroke();
}

/** Seen from above: deep ones dark, upper ones bright, and the last lying loose round it. */
function heap(pen: Pen): void {
  const random = dice(11);
  const shoreAt = (angle: number) => 92 + 11 * Math.sin(3 * angle + 1) + 6 * Math.sin(7 * angle);
  pen.fillStyle = css([148, 62, 26]);
  pen.beginPath();
  for (let k = 0; k < 60; k++) {
    const angle = (k / 60) * FULL_TURN;
    pen.lineTo(128 + 0.93 * shoreAt(angle) * Math.cos(angle), 128 + 0.93 * shoreAt(angle) * Math.sin(angle));
  }
  pen.fill();
  const count = 900;
  for (let k = 0; k < count; k++) {
    const angle = random() * FULL_TURN;
    const shore = shoreAt(angle);
    const out = k < count / 12 ? shore + 14 * random() : shore * Math.sqrt(random());
    const depth = k / count;
    const colour = mix(autumn[Math.floor(autumn.length * random())], [104, 38, 18], 0.5 * (1 - depth));
    pen.save();
    pen.translate(128 + out * Math.cos(angle), 128 + out * Math.sin(angle));
    pen.rotate(random() * FULL_TURN);
    const [length, width] = [15 + 9 * random(), 9 + 4 * random()];
    pen.translate(-length / 2, 0);
    if (out < shore - 8) {
      pen.fillStyle = 'rgba(96, 32, 12, 0.35)';
      pen.beginPath();
      pen.ellipse(length / 2 + 1.5, 2.5, length / 2, width / 2, 0, 0, FULL_TURN);
      pen.fill();
    }
    leaf(pen, length, width, colour, random, SUNNY, 5);
    pen.restore();
  }
}

/** One great leaf, torn along its veins, dark at its foot. */
function broad(pen: Pen): void {
  const random = dice(21);
  const [foot, tip, middle] = [252, 5, 64];
  const halfAt = (up: number) => 58 * Math.sin(Math.PI * Math.min(1, 0.08 + 0.92 * up) ** 0.72) ** 0.75;
  const yAt = (up: number) => foot + (tip - foot) * up;
  for (const side of [-1, 1]) {
    const fill = pen.createLinearGradient(0, foot, 0, tip);
    const tone = side < 0 ? 1 : 0.8;
    for (const [at, value] of [
      [0, 120],
      [0.35, 190],
      [0.8, 240],
      [1, 255],
    ])
      fill.addColorStop(at, css([value * tone, value * tone, value * tone * 0.9]));
    pen.fillStyle = fill;
    pen.beginPath();
    pen.moveTo(middle, foot);
    const ribs = 13;
    for (let k = 0; k < 4 * ribs; k++) {
      const up = k / (4 * ribs);
      // Torn open along a vein: the strip above hangs a little over the gap.
      const torn = k % 4 === 0 && k > 8 && random() < 0.42;
      if (torn) pen.lineTo(middle + side * halfAt(up) * (0.3 + 0.35 * random()), yAt(up - 0.03));
      pen.lineTo(middle + side * (halfAt(up) + (torn ? 2 : 1.5 * Math.sin(1.57 * k))), yAt(up + (torn ? -0.012 : 0)));
    }
    pen.lineTo(middle, tip);
    pen.fill();
    pen.save();
    pen.clip();
    for (let k = 1; k < ribs; k++) {
      const up = k / ribs;
      pen.lineWidth = 1.6;
      for (const [shift, colour] of [
        [0, css(WHITE, 0.5)],
        [2.4, css(SHADE, 0.45)],
      ] as const) {
        pen.strokeStyle = colour;
        pen.beginPath();
        pen.moveTo(middle, yAt(up - 0.07) + shift);
        pen.quadraticCurveTo(middle + side * 30, yAt(up - 0.03) + shift, middle + side * 62, yAt(up + 0.035) + shift);
        pen.stroke();
      }
    }
    pen.restore();
  }
  pen.fillStyle = css([255, 255, 225]);
  pen.beginPath();
  pen.moveTo(middle - 4, foot);
  pen.lineTo(middle, tip + 6);
  pen.lineTo(middle + 4, foot);
  pen.fill();
}

interface Feather {
  seed: number;
  pairs: number;
  /** Of a leaflet. */
  width: number;
  /** How far leaflets point up, in radians. */
  lean: number;
  /** A share of the other colours: less than 1 for what will be green. */
  blue: number;
  /** Half the width at a share of the height. */
  girth(up: number): number;
}

/** Leaflets on both sides of a rib. */
function feather(pen: Pen, { seed, pairs, width, lean, blue, girth }: Feather): void {
  const random = dice(seed);
  for (let k = 0; k < pairs; k++) {
    const up = (k + 0.6) / pairs;
    for (const side of [-1, 1]) {
      const value = (130 + 120 * up) * (side < 0 ? 1 : 0.84) * (0.9 + 0.1 * random());
      const length = girth(up) * (0.86 + 0.2 * random());
      pen.save();
      pen.translate(64, 252 - 236 * up);
      pen.scale(side, 1);
      pen.rotate(-lean - 0.5 * up + 0.16 * (random() - 0.5));
      leaf(pen, length, width, [value, value, blue * value], random);
      pen.restore();
    }
  }
  pen.strokeStyle = css([240, 238, 240 * blue]);
  pen.lineWidth = 4;
  pen.beginPath();
  pen.moveTo(64, 254);
  pen.lineTo(64, 14);
  pen.stroke();
}

/** Hangs down from the upper edge. */
function vine(pen: Pen): void {
  const random = dice(41);
  const xAt = (down: number) => 64 + 10 * Math.sin(7 * down);
  pen.strokeStyle = css([150, 140, 110]);
  pen.lineWidth = 4;
  pen.beginPath();
  for (let k = 0; k <= 20; k++) pen.lineTo(xAt(k / 20), 2 + 11.6 * k);
  pen.stroke();
  const count = 64;
  for (let k = 0; k < count; k++) {
    const down = k / count;
    const value = 135 + 115 * random() * (1 - 0.3 * down);
    pen.save();
    pen.translate(xAt(down) + 14 * (random() - 0.5), 4 + 222 * down);
    pen.rotate(Math.PI / 2 + (k % 2 ? 1 : -1) * (0.35 + 0.75 * random()));
    leaf(pen, (34 + 16 * random()) * (1 - 0.4 * down), 19 * (1 - 0.3 * down), [value, value, 0.88 * value], random);
    pen.restore();
  }
}

/** Long blades from one foot, the hindmost dark. */
function grass(pen: Pen): void {
  const random = dice(61);
  const count = 21;
  for (let k = 0; k < count; k++) {
    const depth = k / count;
    const aside = 2 * random() - 1;
    const [foot, tip] = [64 + 20 * aside, 64 + 58 * aside + 10 * (random() - 0.5)];
    const top = 250 - (240 - 70 * aside * aside) * (0.72 + 0.28 * random());
    const middle = [foot + 0.16 * (tip - foot), top + 0.42 * (252 - top)];
    const value = (170 + 85 * depth) * (0.9 + 0.1 * random());
    for (const [half, light] of [
      [4.5, 1],
      [0.5, 0.84],
    ]) {
      const fill = pen.createLinearGradient(0, 252, 0, top);
      fill.addColorStop(0, css([0.7 * light * value, 0.7 * light * value, 0.65 * light * value]));
      fill.addColorStop(0.6, css([light * value, light * value, 0.92 * light * value]));
      fill.addColorStop(
        1,
        css([light * Math.min(255, 1.12 * value), light * Math.min(255, 1.1 * value), light * value]),
      );
      pen.fillStyle = fill;
      pen.beginPath();
      pen.moveTo(foot - half, 254);
      pen.quadraticCurveTo(middle[0] - half, middle[1], tip, top);
      pen.quadraticCurveTo(middle[0] + 4.5, middle[1], foot + 4.5, 254);
      pen.fill();
    }
  }
}

/** Petals from the outermost to the heart, each round in the shadow of the next, so that they can be told from afar. */
function rose(pen: Pen): void {
  for (const [ring, [out, size, petals]] of [
    [36, 27, 5],
    [21, 20, 5],
    [9, 13, 3],
  ].entries()) {
    if (ring > 0) {
      pen.fillStyle = css([88, 50, 62], 0.6);
      ellipse(pen, 64, 64, out + size + 3, out + size + 3);
    }
    for (let k = 0; k < petals; k++) {
      const turn = ((k + 0.5 * ring) / petals) * FULL_TURN;
      pen.save();
      pen.translate(64 + out * Math.cos(turn), 64 + out * Math.sin(turn));
      pen.rotate(turn);
      const fill = pen.createRadialGradient(-1.1 * size, 0, 0, -0.5 * size, 0, 1.4 * size);
      fill.addColorStop(0, css([120, 76, 90]));
      fill.addColorStop(0.55, css([222, 202, 208]));
      fill.addColorStop(1, css(WHITE));
      pen.fillStyle = fill;
      ellipse(pen, 0, 0, 0.92 * size, 1.02 * size);
      pen.strokeStyle = css([120, 76, 90], 0.4);
      pen.lineWidth = 2.5;
      pen.stroke();
      pen.restore();
    }
  }
  pen.fillStyle = css([110, 64, 78]);
  ellipse(pen, 64, 64, 6, 6);
}

async function paintSheet(): Promise<Uint8Array> {
  const canvas = createCanvas(WIDTH, HEIGHT);
  const sheet = canvas.getContext('2d');
  const sprig = await loadImage(leafCluster());
  const painters: Record<LeafageCell, (pen: Pen) => void> = {
    heap,
    sprig(pen) {
      // A model's colours can't be lighter than white, as those of the woods are.
      pen.filter = 'brightness(1.3)';
      pen.drawImage(sprig, 0, 0);
    },
    broad,
    frond: (pen) =>
      feather(pen, {
        seed: 31,
        pairs: 27,
        width: 13,
        lean: 0.45,
        blue: 0.88,
        girth: (up) => 62 * Math.sin(Math.PI * (0.16 + 0.8 * up)) ** 0.6,
      }),
    vine,
    rose,
    grass,
    plain(pen) {
      pen.fillStyle = css(WHITE);
      pen.fillRect(0, 0, 32, 32);
    },
    fern: (pen) =>
      feather(pen, { seed: 51, pairs: 15, width: 21, lean: 0.12, blue: 1, girth: (up) => 60 * (1 - up) ** 0.75 + 5 }),
  };
  for (const [cell, paint] of Object.entries(painters)) {
    const [left, top, width, height] = cells[cell as LeafageCell];
    sheet.save();
    sheet.beginPath();
    sheet.rect(left, top, width, height);
    sheet.clip();
    sheet.translate(left, top);
    // Gives the clear parts a leaf's colour, else edges darken.
    sheet.fillStyle = cell === 'heap' ? 'rgba(190, 100, 40, 0.02)' : 'rgba(190, 196, 170, 0.02)';
    sheet.fillRect(0, 0, width, height);
    paint(sheet);
    sheet.restore();
  }
  return canvas.encode('webp', 88);
}

export const rows: ArtRow[] = [{ path: LEAFAGE_URL, wave: 2, make: paintSheet }];
