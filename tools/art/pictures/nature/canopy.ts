// The relief of a crown seen close by: leaves in clusters, each a small dome, and the dark between them.
import { createCanvas } from '@napi-rs/canvas';
import { clamp01, FULL_TURN } from '../../../../src/game/content/shared/numbers';
import type { ArtRow } from '../../pipeline/artRow';
import {
  blur,
  css,
  dice,
  ellipse,
  fieldOf,
  normalMap,
  type Pen,
  pictureOf,
  reliefOf,
  resized,
  wrapped,
} from '../brush';

const SIDE = 512;
const KEPT_SIDE = 256;
const ROW = 6; // clusters
const LEAVES = 9;
const UNDERGROWTH = 260; // leaves in the dark behind them
const grey = (level: number): string => css([level, level, level]);

/** Highest a little off its middle, where the light comes from, and falling to its rim. */
function leaf(pen: Pen, length: number, level: number): void {
  const dome = pen.createRadialGradient(-0.15 * length, -0.1 * length, 0, 0, 0, length);
  dome.addColorStop(0, grey(level));
  dome.addColorStop(0.6, grey(level * 0.8));
  dome.addColorStop(1, grey(level * 0.42));
  pen.fillStyle = dome;
  ellipse(pen, 0, 0, length, 0.58 * length);
}

function heights(): Float32Array {
  const pen = createCanvas(SIDE, SIDE).getContext('2d');
  const random = dice(7117);
  pen.fillStyle = grey(18);
  pen.fillRect(0, 0, SIDE, SIDE);
  for (let k = 0; k < UNDERGROWTH; k++) {
    const [turn, length, level] = [random() * FULL_TURN, 24 + 12 * random(), 45 + 0.25 * k];
    wrapped(pen, random() * SIDE, random() * SIDE, 40, (context) => {
      context.rotate(turn);
      leaf(context, length, level);
    });
  }
  for (let cluster = 0; cluster < ROW * ROW; cluster++) {
    const turn = random() * FULL_TURN;
    const size = 0.85 + 0.4 * random();
    const places = Array.from({ length: LEAVES }, (_, k) => ({ k, lift: random(), aside: random() - 0.5 }));
    // Spread over a grid, so that no hole and no heap shows from afar.
    const x = ((cluster % ROW) + 0.5 + 0.8 * (random() - 0.5)) * (SIDE / ROW);
    const y = (Math.floor(cluster / ROW) + 0.5 + 0.8 * (random() - 0.5)) * (SIDE / ROW);
    wrapped(pen, x, y, 130, (context) => {
      for (const { k, lift, aside } of places) {
        // The outer ones lie lowest; the last stands over them all.
        const out = (1 - k / (LEAVES - 1)) * 38 * size;
        const angle = turn + k * 2.4 + aside;
        context.save();
        context.translate(Math.cos(angle) * out, Math.sin(angle) * out);
        context.rotate(angle + 0.5 * aside);
        leaf(context, (22 + 9 * lift) * size, 120 + 95 * (k / LEAVES) + 40 * lift);
        context.restore();
      }
    });
  }
  return blur(fieldOf(pen.canvas), SIDE, 1.6);
}

export function canopyOcclusion(): Float32Array {
  const field = heights();
  const relief = reliefOf(field, SIDE);
  return relief.map((stands, pixel) => clamp01(0.08 + 0.5 * stands + 0.55 * field[pixel]));
}

const jpeg = (picture: ReturnType<typeof pictureOf>) => resized(picture, KEPT_SIDE).toBuffer('image/jpeg', 90);

export const rows: ArtRow[] = [
  {
    path: '/textures/detail/Canopy_NormalGL.jpg',
    wave: 3,
    make: () => jpeg(normalMap(heights(), SIDE, 5)),
  },
  {
    path: '/textures/detail/Canopy_AmbientOcclusion.jpg',
    wave: 3,
    make: () => {
      const occlusion = canopyOcclusion();
      return jpeg(pictureOf(SIDE, SIDE, (pixel) => Array(3).fill(255 * occlusion[pixel])));
    },
  },
];
