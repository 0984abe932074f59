// The three birds of the mage's overlay. They share one plan, because one set of cuts in the style sheet takes them apart.

import { type Canvas, createCanvas, Path2D } from '@napi-rs/canvas';
import { FULL_TURN, lerp } from '../../../../src/game/content/shared/numbers';
import type { ArtRow } from '../../pipeline/artRow';
import type { Pen } from '../brush';

const SIDE = 512;

interface Plumage {
  /** From a feather's root to its tip, for the outer, middle and inner rank. */
  ranks: [root: string, tip: string][];
  ink: string;
  light: string;
  /** One feather from the origin along +x, 100 long and about 20 wide. */
  feather: string;
  /** What stands behind the head. */
  halo?(pen: Pen): void;
}

function clockFace(pen: Pen): void {
  pen.strokeStyle = '#ffe08a';
  pen.lineWidth = 5;
  pen.beginPath();
  pen.arc(0, 0, 50, 0, FULL_TURN);
  pen.stroke();
  for (let hour = 0; hour < 12; hour++) {
    pen.rotate(FULL_TURN / 12);
    pen.stroke(new Path2D(hour % 3 === 2 ? 'M36 0H62' : 'M43 0H50'));
  }
}

const BIRDS: Record<string, Plumage> = {
  'fire-phoenix-v2': {
    ranks: [
      ['#ff9a1f', '#c4200f'],
      ['#ffd04a', '#f2571a'],
      ['#fff6c8', '#ffab2e'],
    ],
    ink: '#4a0d06',
    light: '#fffbe6',
    feather: 'M0 0C22-16 44-4 66-9C80-12 88-20 100-16C90-10 88 4 70 9C46 16 20 14 0 0Z',
  },
  'chronomancy-phoenix-v2': {
    ranks: [
      ['#5a2bb0', '#c79bff'],
      ['#8a4fe0', '#ffd76a'],
      ['#fff3c9', '#e8b04a'],
    ],
    ink: '#22104a',
    light: '#fffaf0',
    feather: 'M0 0C20-9 60-13 82-10Q94-8 100 0Q94 8 82 10C60 13 20 9 0 0Z',
    halo: clockFace,
  },
  'frost-phoenix-v1': {
    ranks: [
      ['#1f5fc4', '#a8ecff'],
      ['#3f9cf0', '#e6fbff'],
      ['#ffffff', '#8fdcff'],
    ],
    ink: '#0b2452',
    light: '#ffffff',
    feather: 'M0 0L30-7L70-11L100 0L70 11L30 7Z',
  },
};

interface Feather {
  x: number;
  y: number;
  /** Degrees, clockwise from pointing outward. */
  angle: number;
  length: number;
  width: number;
  rank: number;
}

function drawFeather(pen: Pen, bird: Plumage, { x, y, angle, length, width, rank }: Feather): void {
  const outline = new Path2D(bird.feather);
  const paint = pen.createLinearGradient(10, 0, 100, 0);
  for (const [stop, colour] of bird.ranks[rank].entries()) paint.addColorStop(stop, colour);
  pen.save();
  pen.translate(x, y);
  pen.rotate((angle * FULL_TURN) / 360);
  pen.scale(length / 100, width);
  pen.strokeStyle = bird.ink;
  pen.lineWidth = 3.5;
  pen.stroke(outline);
  pen.fillStyle = paint;
  pen.fill(outline);
  pen.globalAlpha = 0.55;
  pen.fillStyle = bird.light;
  pen.fill(new Path2D('M8 0L50-2.4L78-1L50 1Z'));
  pen.restore();
}

/** Three ranks along a raised arm: short and hanging at the shoulder, long and pointing up at the wrist. */
function wingFeathers(): Feather[] {
  return [1, 0.66, 0.36].flatMap((reach, rank) =>
    Array.from({ length: 10 }, (_, index): Feather => {
      const along = index / 9;
      return {
        x: lerp(30, 122, along ** 0.8),
        y: lerp(236, 134, along ** 1.3),
        angle: lerp(62, -56, along),
        length: reach * lerp(84, 140, Math.sin(along * 1.9)),
        width: 1.35 - rank * 0.12,
        rank,
      };
    }),
  );
}

const TAIL: Feather[] = [
  { x: 10, y: 318, angle: 52, length: 128, width: 1.2, rank: 0 },
  { x: 6, y: 318, angle: 68, length: 168, width: 1.35, rank: 0 },
  { x: 2, y: 318, angle: 84, length: 184, width: 1.4, rank: 0 },
  { x: 6, y: 312, angle: 62, length: 96, width: 1.1, rank: 1 },
  { x: 2, y: 312, angle: 81, length: 118, width: 1.2, rank: 1 },
];
const CREST: Feather[] = [
  { x: 8, y: 126, angle: -58, length: 54, width: 0.7, rank: 0 },
  { x: 2, y: 122, angle: -82, length: 78, width: 0.8, rank: 1 },
];
const BREAST: Feather[] = [280, 252, 224, 196, 170].flatMap((y, row) => [
  { x: 17 - Math.abs(row - 2) * 3, y: y - 8, angle: 82, length: 52, width: 1, rank: 1 },
  { x: 0, y, angle: 90, length: 54, width: 1.15, rank: 2 },
]);

function drawHead(pen: Pen, { ranks, ink, light }: Plumage): void {
  const shape = (outline: string, colour: Pen['fillStyle'], edge: number) => {
    pen.lineWidth = edge;
    pen.fillStyle = colour;
    pen.stroke(new Path2D(outline));
    pen.fill(new Path2D(outline));
  };
  const paint = pen.createLinearGradient(0, 108, 0, 190);
  paint.addColorStop(0, ranks[2][0]);
  paint.addColorStop(1, ranks[2][1]);
  pen.strokeStyle = ink;
  shape(
    'M0 108C18 108 28 122 27 138L31 156L21 153L20 184L9 176L0 192L-9 176L-20 184L-21 153L-31 156L-27 138C-28 122-18 108 0 108Z',
    paint,
    6,
  );
  shape('M0 136L9 145L0 174L-9 145Z', ranks[0][0], 4);
  for (const side of [1, -1]) shape(`M${7 * side} 138L${22 * side} 128L${18 * side} 140Z`, light, 5);
}

function paintBird(bird: Plumage): Canvas {
  const canvas = createCanvas(SIDE, SIDE);
  const pen = canvas.getContext('2d');
  pen.lineJoin = 'round';
  pen.translate(SIDE / 2, 0);
  pen.save();
  pen.translate(0, 126);
  bird.halo?.(pen);
  pen.restore();
  for (const feather of [...TAIL, ...wingFeathers(), ...CREST, ...BREAST]) {
    for (let side = 0; side < 2; side++) {
      drawFeather(pen, bird, feather);
      pen.scale(-1, 1);
    }
  }
  drawHead(pen, bird);
  return canvas;
}

export const rows: ArtRow[] = Object.entries(BIRDS).map(([name, bird]) => ({
  path: `/ui/procs/${name}.webp`,
  wave: 2,
  make: () => paintBird(bird).encode('webp', 88),
}));
