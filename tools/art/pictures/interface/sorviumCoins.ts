// The store's coin: a violet rim round a teal face with a cut gem in its middle. And the plain coins of the other rails.

import { type Canvas, createCanvas, type SKRSContext2D } from '@napi-rs/canvas';
import type { SeededRandom } from '../../../../src/game/content/shared/random';
import type { ArtRow } from '../../pipeline/artRow';

const RIM = ['#6a45a8', '#2b1b4d', '#160c2c'];
const FACE = ['#2fd0c0', '#0d5d63'];
const GEM_FACETS = 8;

interface Metal {
  rim: readonly string[];
  face: readonly string[];
  gem: boolean;
}
const sorvium: Metal = { rim: RIM, face: FACE, gem: true };

function shade(pen: SKRSContext2D, radius: number, colours: readonly string[]): void {
  const light = pen.createRadialGradient(-0.4 * radius, -0.45 * radius, 0.05 * radius, 0, 0, 1.15 * radius);
  for (const [index, colour] of colours.entries()) light.addColorStop(index / (colours.length - 1), colour);
  pen.fillStyle = light;
}

function disc(pen: SKRSContext2D, radius: number): void {
  pen.beginPath();
  pen.arc(0, 0, radius, 0, 2 * Math.PI);
}

/** Each facet by where it looks: the light comes from the upper left. */
function cutGem(pen: SKRSContext2D, radius: number): void {
  const corner = (index: number, reach: number) => {
    const angle = ((index + 0.5) / GEM_FACETS) * 2 * Math.PI;
    return [Math.cos(angle) * reach, Math.sin(angle) * reach] as const;
  };
  for (let side = 0; side < GEM_FACETS; side++) {
    const light = 0.5 + 0.5 * Math.cos(((side + 1) / GEM_FACETS - 0.625) * 2 * Math.PI);
    pen.fillStyle = `hsl(${168 + 14 * light} ${62 + 20 * light}% ${38 + 46 * light}%)`;
    pen.beginPath();
    pen.moveTo(...corner(side, radius));
    pen.lineTo(...corner(side + 1, radius));
    pen.lineTo(...corner(side + 1, 0.5 * radius));
    pen.lineTo(...corner(side, 0.5 * radius));
    pen.fill();
  }
  pen.fillStyle = '#bffff2';
  pen.beginPath();
  for (let side = 0; side < GEM_FACETS; side++) pen.lineTo(...corner(side, 0.5 * radius));
  pen.fill();
}

/** Round its own middle, seen as much from the side as `tilt` says: 1 is from the front. */
function drawCoin(pen: SKRSContext2D, radius: number, metal: Metal, tilt = 1): void {
  const thickness = radius * 0.34 * Math.sqrt(1 - tilt * tilt);
  pen.save();
  for (let depth = thickness; depth > 0; depth -= 1) {
    pen.save();
    pen.translate(depth, 0);
    pen.scale(tilt, 1);
    disc(pen, radius);
    pen.fillStyle = depth > thickness - 2 ? metal.rim[2] : metal.rim[1];
    pen.fill();
    pen.restore();
  }
  pen.scale(tilt, 1);
  disc(pen, radius);
  shade(pen, radius, metal.rim);
  pen.fill();
  pen.lineWidth = 0.04 * radius;
  pen.strokeStyle = 'rgba(190,165,240,0.7)';
  pen.stroke();
  disc(pen, 0.8 * radius);
  shade(pen, 0.8 * radius, metal.face);
  pen.fill();
  pen.lineWidth = 0.045 * radius;
  pen.strokeStyle = 'rgba(8,4,20,0.55)';
  pen.stroke();
  disc(pen, 0.66 * radius);
  pen.strokeStyle = 'rgba(255,255,255,0.22)';
  pen.stroke();
  if (metal.gem) cutGem(pen, 0.46 * radius);
  // One highlight, upper left.
  pen.beginPath();
  pen.arc(0, 0, 0.88 * radius, 1.12 * Math.PI, 1.36 * Math.PI);
  pen.lineWidth = 0.07 * radius;
  pen.lineCap = 'round';
  pen.strokeStyle = 'rgba(255,255,255,0.6)';
  pen.stroke();
  pen.restore();
}

function onCanvas(side: number, draw: (pen: SKRSContext2D) => void): Promise<Uint8Array> {
  const canvas: Canvas = createCanvas(side, side);
  draw(canvas.getContext('2d'));
  return canvas.encode('webp', 92);
}

const oneCoin = (side: number, metal: Metal, tilt = 1) =>
  onCanvas(side, (pen) => {
    pen.translate(side * (tilt < 1 ? 0.47 : 0.5), side / 2);
    drawCoin(pen, side * 0.46, metal, tilt);
  });

/** Lying coins on a heap, the hindmost first. */
function heap(count: number, random: SeededRandom): Promise<Uint8Array> {
  const side = 192;
  const radius = count > 8 ? 30 : count > 1 ? 40 : 62;
  const perRow = count > 8 ? 5 : Math.min(count, 3);
  const places = Array.from({ length: count }, (_, index) => {
    let [row, left] = [0, index];
    while (left >= perRow - row) {
      left -= perRow - row;
      row++;
    }
    return { x: (left - (perRow - row - 1) / 2) * radius * 1.05, y: -row * radius * 0.78 };
  });
  return onCanvas(side, (pen) => {
    pen.translate(side / 2, count > 1 ? side - radius - 16 : side / 2);
    Object.assign(pen, { shadowColor: 'rgba(6,4,16,0.55)', shadowBlur: 0 });
    for (const { x, y } of places.toSorted((a, b) => b.y - a.y)) {
      pen.save();
      pen.translate(x, y);
      pen.rotate((random.next() - 0.5) * 0.7);
      drawCoin(pen, radius, sorvium, 0.86);
      pen.restore();
    }
  });
}

const plainCoin = (rim: string[], face: string[]) => () => oneCoin(48, { rim, face, gem: false });

export const rows: ArtRow[] = [
  { path: '/sorvium/icons/sorvium_coin_64.webp', wave: 3, make: () => oneCoin(64, sorvium) },
  { path: '/sorvium/sorvium_coin_hero_3q.webp', wave: 3, make: () => oneCoin(256, sorvium, 0.8) },
  { path: '/sorvium/pack_single.webp', wave: 3, make: (random) => heap(1, random) },
  { path: '/sorvium/pack_small.webp', wave: 3, make: (random) => heap(5, random) },
  { path: '/sorvium/pack_large.webp', wave: 3, make: (random) => heap(15, random) },
  {
    path: '/ui/currency/rail_usdc.webp',
    wave: 3,
    make: plainCoin(['#7fb4f2', '#2a62b0', '#173a70'], ['#5c9ceb', '#1f4f96']),
  },
  {
    path: '/ui/currency/rail_sol.webp',
    wave: 3,
    make: plainCoin(['#c39cf5', '#6a3cb4', '#3a1d70'], ['#a06be8', '#4d2790']),
  },
];
