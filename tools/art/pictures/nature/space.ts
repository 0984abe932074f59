// What hangs over the rifts: one picture of a whole sky, with three sights in it, so that it can be turned to show each.

import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { latticeHash } from '../../../../src/game/content/shared/noise';
import { clamp01, lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import type { ArtRow } from '../../pipeline/artRow';
import { css, type Dice, mix, type Pen, pictureOf, type Rgb, rgb } from '../brush';

/**
 * Twice as wide as high, so that one degree is about 5.7 pixels both ways at the horizon; `at`
 * relies on it.
 */
const [WIDTH, HEIGHT] = [2048, 1024];
/** Clouds are soft: they are worked out at this share of the size. */
const COARSE = 0.45;

type Direction = readonly [number, number, number];

/**
 * Takes shares of the picture's width and height and gives a vector of length 1. The left and
 * right edges yield the same direction, which is what lets `noise` close the seam; the middle
 * gives (1, 0, 0).
 */
function directionAt(x: number, y: number): Direction {
  const around = (x - 0.5) * 2 * Math.PI;
  const up = (0.5 - y) * Math.PI;
  return [Math.cos(up) * Math.cos(around), Math.sin(up), Math.cos(up) * Math.sin(around)];
}

const ease = (t: number) => t * t * (3 - 2 * t);

/** Noise in space, so that the picture has neither seam nor pole. */
function noise(x: number, y: number, z: number, seed: number): number {
  const [i, j, k] = [Math.floor(x), Math.floor(y), Math.floor(z)];
  const [u, v, w] = [ease(x - i), ease(y - j), ease(z - k)];
  // `latticeHash` takes two coordinates and a seed, so the third coordinate goes into the seed.
  // The far layer of cell k is the near layer of cell k + 1, which joins them.
  const near = seed + 7919 * k;
  const far = near + 7919;
  const low = lerp(latticeHash(i, j, near), latticeHash(i + 1, j, near), u);
  const high = lerp(latticeHash(i, j + 1, near), latticeHash(i + 1, j + 1, near), u);
  const lowBehind = lerp(latticeHash(i, j, far), latticeHash(i + 1, j, far), u);
  const highBehind = lerp(latticeHash(i, j + 1, far), latticeHash(i + 1, j + 1, far), u);
  return lerp(lerp(low, high, v), lerp(lowBehind, highBehind, v), w);
}

/**
 * Each octave is twice as fine and 0.52 times as strong as the last. Dividing by the total weight
 * keeps the sum in the range of a single `noise`, whatever the number of octaves.
 */
function clouds([x, y, z]: Direction, scale: number, seed: number, octaves = 5): number {
  let [sum, weight, total] = [0, 1, 0];
  for (let octave = 0; octave < octaves; octave++) {
    const size = scale * 2 ** octave;
    sum += weight * noise(x * size + 40, y * size + 40, z * size + 40, seed + octave);
    total += weight;
    weight *= 0.52;
  }
  return sum / total;
}

const deep = rgb(0x070a1c);
const dusk = rgb(0x1a1440);
const violet = rgb(0x6a3cc0);
const rose = rgb(0xd05a9c);
const teal = rgb(0x2a8cb0);
const pale = rgb(0xc8d4ff);
/** The plane in which most of the stars lie. */
const POLE: Direction = [0.42, 0.86, -0.3];

const add = (a: Rgb, b: Rgb, share: number): Rgb => a.map((part, k) => part + b[k] * share);

/**
 * `bend` pushes both the band and the wisps about, so neither runs straight. The seeds are spaced
 * so that no two calls share an octave's seed: 11 to 13, 23 to 27, 37 to 41 and so on.
 */
function nebula(direction: Direction): Rgb {
  const [x, y, z] = direction;
  const bend = clouds(direction, 1.6, 11, 3) - 0.5;
  const height = x * POLE[0] + y * POLE[1] + z * POLE[2] + 0.5 * bend;
  const band = Math.exp(-((height / 0.24) ** 2));
  const wisps = clouds([x + 0.4 * bend, y + 0.3 * bend, z], 2.4, 23);
  // Highest where the noise crosses 0.5, which draws thin lines. The powers below thin them
  // further: 0.9 becomes 0.73 at the third and 0.39 at the ninth.
  const filaments = 1 - Math.abs(2 * clouds(direction, 3.1, 37) - 1);
  const dust = smoothstep(0.5, 0.72, clouds(direction, 4.2, 51)) * band;
  let colour = mix(deep, dusk, clamp01(1.4 * wisps - 0.2));
  colour = add(colour, violet, 0.85 * smoothstep(0.42, 0.78, wisps) * (0.35 + band));
  colour = add(colour, teal, 0.7 * smoothstep(0.5, 0.8, clouds(direction, 1.9, 67)) * (0.3 + 0.8 * filaments ** 3));
  colour = add(colour, rose, 0.75 * filaments ** 9 * (0.2 + band));
  colour = add(colour, pale, 0.5 * band ** 3 * (0.4 + 0.6 * wisps));
  // Dust comes last, as it has to darken the light added before it.
  return mix(colour, rgb(0x0a0614), 0.62 * dust);
}

/** Draws at a place of the sky as if it were flat there. Yards are degrees. */
function at(pen: Pen, across: number, up: number, draw: () => void): void {
  const degree = WIDTH / 360;
  pen.save();
  pen.translate(across * WIDTH, HEIGHT / 2 - up * degree);
  // A row of the picture shrinks on the sphere with the cosine of its height, so shapes are
  // widened to make up for it: twice at 60 degrees. Near 90 this runs away, which is why
  // `greatStars` stops at 80.
  pen.scale(degree / Math.cos((up * Math.PI) / 180), degree);
  draw();
  pen.restore();
}

/**
 * Draws about the pen's origin. The gradient is clear from `radius` outward, so the square's
 * corners don't show.
 */
function glowAt(pen: Pen, radius: number, colour: Rgb, strength: number): void {
  const gradient = pen.createRadialGradient(0, 0, 0, 0, 0, radius);
  for (const [stop, share] of [
    [0, 1],
    [0.25, 0.5],
    [0.6, 0.12],
    [1, 0],
  ])
    gradient.addColorStop(stop, css(colour, strength * share));
  pen.fillStyle = gradient;
  pen.fillRect(-radius, -radius, 2 * radius, 2 * radius);
}

/** Two arms of stars about a bright heart, seen from the side. */
function galaxy(pen: Pen, random: Dice): void {
  pen.globalCompositeOperation = 'lighter';
  pen.rotate(-0.42);
  // Called after the turn, so the disc is flattened along its own axis and then tilted as a whole.
  pen.scale(1, 0.4);
  glowAt(pen, 21, rgb(0x5a48c0), 0.55);
  glowAt(pen, 11, rgb(0xffc890), 0.75);
  for (let k = 0; k < 9000; k++) {
    const out = random() ** 0.7;
    const arm = k % 2 ? Math.PI : 0;
    // Three dice less 1.5 centre on 0 and seldom come near the ends, so stars crowd along the arm;
    // the spread widens from 0.35 at the heart to 0.85 at the rim.
    const scatter = (random() + random() + random() - 1.5) * (0.35 + 0.5 * out);
    const angle = arm + 4.6 * out ** 0.62 + scatter;
    const reach = 1.5 + 19 * out;
    const colour = mix(rgb(0xffe0b0), random() < 0.12 ? rgb(0xff70b0) : rgb(0x90b4ff), clamp01(1.5 * out));
    const size = 0.05 + 0.22 * random() ** 5;
    pen.fillStyle = css(colour, 0.2 + 0.5 * random());
    pen.beginPath();
    // 7 is more than a full turn, so the circle closes.
    pen.arc(reach * Math.cos(angle), reach * Math.sin(angle), size, 0, 7);
    pen.fill();
    if (k % 14 === 0) {
      pen.save();
      pen.translate(reach * Math.cos(angle), reach * Math.sin(angle));
      glowAt(pen, 2.2, colour, 0.16);
      pen.restore();
    }
  }
  glowAt(pen, 3.4, rgb(0xfff4e0), 1);
}

/**
 * Leaves its clip on the pen, so a caller that draws on beyond the disc has to wrap it in save and
 * restore.
 */
function sphere(pen: Pen, radius: number, lit: Rgb, shaded: Rgb, bands: readonly Rgb[]): void {
  pen.beginPath();
  pen.arc(0, 0, radius, 0, 7);
  pen.clip();
  pen.fillStyle = css(lit);
  pen.fillRect(-radius, -radius, 2 * radius, 2 * radius);
  for (const [k, band] of bands.entries()) {
    pen.fillStyle = css(band, 0.55);
    const y = radius * (-0.8 + (1.6 * k) / bands.length);
    pen.beginPath();
    pen.ellipse(0, y, radius * 1.1, radius * 0.09 * (1 + (k % 3)), 0, 0, 7);
    pen.fill();
  }
  // The lamp stands up and to the left. Nothing is darkened within 0.45 of a radius from it, and
  // the far edge, 1.7 radii off, is almost wholly in shade.
  const lamp = -0.5 * radius;
  const shade = pen.createRadialGradient(lamp, lamp, 0, lamp, lamp, 1.5 * radius);
  shade.addColorStop(0.3, css(shaded, 0));
  shade.addColorStop(0.66, css(shaded, 0.55));
  shade.addColorStop(0.95, css(shaded, 0.97));
  pen.fillStyle = shade;
  pen.fillRect(-radius, -radius, 2 * radius, 2 * radius);
}

/** A world with a ring, half of it in its own night. */
function ringed(pen: Pen): void {
  const ring = (from: number, to: number) => {
    for (const [radius, width, colour, alpha] of [
      [15, 1.5, 0xc8a890, 0.7],
      [17.2, 1.9, 0xe8ccb0, 0.85],
      [19.6, 1, 0x9a86b0, 0.6],
      [21.2, 0.5, 0xc0b0d8, 0.4],
    ]) {
      pen.lineWidth = width;
      pen.strokeStyle = css(rgb(colour), alpha);
      pen.beginPath();
      pen.ellipse(0, 0, radius, radius * 0.2, 0, from, to);
      pen.stroke();
    }
  };
  glowAt(pen, 22, rgb(0x8a5ac8), 0.35);
  pen.rotate(0.3);
  // The far half goes under the world and the near half over it, so the order of these three makes
  // the ring pass round.
  ring(Math.PI, 2 * Math.PI);
  pen.save();
  sphere(
    pen,
    10.5,
    rgb(0xe0a878),
    rgb(0x10081c),
    [0xc88a5c, 0xf0c8a0, 0xb07860, 0xe8b890, 0xc49070, 0xa87058].map(rgb),
  );
  pen.restore();
  ring(0, Math.PI);
}

/** A moon that something has broken, and what came out of it. */
function broken(pen: Pen, random: Dice): void {
  glowAt(pen, 24, rgb(0x30a0a8), 0.5);
  pen.save();
  sphere(pen, 8.5, rgb(0xb8c4cc), rgb(0x060a14), [0xa0acb4, 0xc8d2d8, 0x98a4b0].map(rgb));
  pen.strokeStyle = css(rgb(0x70fff0), 0.9);
  pen.lineWidth = 0.35;
  // Cracks start just outside the rim, and the clip trims them. The rubble below flies off round
  // -0.35, much the same direction as that start.
  for (const turn of [-0.3, 0.5, 1.2]) {
    pen.beginPath();
    pen.moveTo(8.5, -3);
    for (let step = 1; step < 6; step++)
      pen.lineTo(8.5 - step * 1.8 * Math.cos(turn) + random(), -3 + step * 1.8 * Math.sin(turn) + random() - 0.5);
    pen.stroke();
  }
  pen.restore();
  for (let k = 0; k < 60; k++) {
    const out = 8 + 12 * random() ** 1.6;
    const angle = -0.35 + 0.8 * (random() - 0.5);
    const size = 0.25 + 1.5 * random() ** 4;
    pen.save();
    pen.translate(out * Math.cos(angle), out * Math.sin(angle));
    pen.rotate(6 * random());
    pen.fillStyle = css(mix(rgb(0xb0bcc8), rgb(0x38424e), random()));
    pen.beginPath();
    for (let corner = 0; corner < 6; corner++)
      pen.lineTo(size * (0.6 + 0.4 * random()) * Math.cos(corner), size * (0.6 + 0.4 * random()) * Math.sin(corner));
    pen.fill();
    pen.restore();
  }
}

/** Only the great ones: the others are drawn by the game, which keeps them sharp. */
function greatStars(pen: Pen, random: Dice): void {
  for (let k = 0; k < 90; k++) {
    // The arcsine spreads stars evenly over the sphere; even steps in height would crowd them at
    // the poles.
    const up = (Math.asin(2 * random() - 1) * 180) / Math.PI;
    const colour = [0xffffff, 0xffe0b8, 0xb8d0ff, 0xffc0d8][Math.floor(4 * random())];
    const size = 0.3 + 1.1 * random() ** 4;
    if (Math.abs(up) > 80) continue;
    at(pen, random(), up, () => {
      pen.globalCompositeOperation = 'lighter';
      glowAt(pen, 1.6 * size, rgb(colour), 0.9);
      if (size < 0.8) return;
      pen.fillStyle = css(rgb(colour), 0.5);
      for (const turn of [0, Math.PI / 2]) {
        pen.rotate(turn);
        pen.fillRect(-2.6 * size, -0.05, 5.2 * size, 0.1);
      }
    });
  }
}

/**
 * Dice are shared by the stars, the galaxy and the moon in this order, so one more roll in an
 * early step changes what comes after. Stars go first so that the worlds cover them.
 */
function paint(random: Dice): Canvas {
  const [width, height] = [WIDTH * COARSE, HEIGHT * COARSE];
  const soft = pictureOf(width, height, (pixel) =>
    nebula(directionAt(((pixel % width) + 0.5) / width, (Math.floor(pixel / width) + 0.5) / height)),
  );
  const sky = createCanvas(WIDTH, HEIGHT);
  const pen = sky.getContext('2d');
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(soft, 0, 0, WIDTH, HEIGHT);
  greatStars(pen, random);
  at(pen, 0.17, 24, () => galaxy(pen, random));
  at(pen, 0.5, 20, () => ringed(pen));
  at(pen, 0.83, 21, () => broken(pen, random));
  return sky;
}

export const rows: ArtRow[] = [
  {
    path: '/env/space_galaxy.jpg',
    wave: 3,
    cost: 6,
    make: (random) => paint(() => random.next()).toBuffer('image/jpeg', 88),
  },
];
