// The coat of brush strokes over the town. Stones, planks and shingles are modelled one by one, so the atlas draws no
// joints of its own: they would run across the real ones.

import { type Canvas, createCanvas } from '@napi-rs/canvas';
import {
  TOWN_ATLAS_COLUMNS,
  TOWN_ATLAS_GUTTER,
  TOWN_ATLAS_NORMAL_URL,
  TOWN_ATLAS_ROUGHNESS_URL,
  TOWN_ATLAS_URL,
  type TownSurface,
  townSurfaceList,
} from '../../../src/game/content/models/townSurfaces';
import type { ArtRow } from '../pipeline/artRow';
import { blur, css, dice, fieldOf, leafStroke, normalMap, type Pen } from './brush';

const SIDE = 1024;
const CELL = SIDE / TOWN_ATLAS_COLUMNS;
const CANVAS_STRIPES = 8;

interface Coat {
  /** Of a stroke, in pixels. */
  length: number;
  width: number;
  /** Radians from level, and how far strokes stray from that. */
  angle: number;
  stray: number;
  /** The darkest stroke; the lightest is white. */
  darkest: number;
  roughness: number;
}

const UPRIGHT = Math.PI / 2;
const stone: Coat = { length: 16, width: 4, angle: 0, stray: 0.6, darkest: 0.78, roughness: 0.92 };
const smooth: Coat = { length: 40, width: 8, angle: 0.7, stray: 0.2, darkest: 0.9, roughness: 0.85 };

const coats: Record<TownSurface, Coat> = {
  lightStoneBlocks: stone,
  mediumGrayStone: stone,
  darkStoneBlocks: stone,
  warmPlaster: { length: 26, width: 7, angle: 0.3, stray: 0.9, darkest: 0.86, roughness: 0.95 },
  horizontalWarmTimber: { length: 40, width: 1.6, angle: 0, stray: 0.05, darkest: 0.76, roughness: 0.8 },
  verticalDarkTimber: { length: 40, width: 1.6, angle: UPRIGHT, stray: 0.05, darkest: 0.76, roughness: 0.8 },
  cobaltPaintedPlanks: { length: 34, width: 2.2, angle: UPRIGHT, stray: 0.05, darkest: 0.84, roughness: 0.7 },
  cobaltRoofShingles: { length: 18, width: 2.4, angle: UPRIGHT, stray: 0.15, darkest: 0.78, roughness: 0.78 },
  warmGoldMetal: { ...smooth, roughness: 0.45 },
  darkForgedMetal: { ...smooth, roughness: 0.6 },
  darkBrownLeather: smooth,
  cyanCrystal: { ...smooth, roughness: 0.3 },
  blueCreamCanvas: { ...smooth, angle: UPRIGHT, roughness: 0.95 },
  plain: smooth,
};

function atlas(paintCell: (pen: Pen, surface: TownSurface) => void): Canvas {
  const canvas = createCanvas(SIDE, SIDE);
  const pen = canvas.getContext('2d');
  pen.fillStyle = '#fff';
  pen.fillRect(0, 0, SIDE, SIDE);
  for (const [cell, surface] of townSurfaceList.entries()) {
    pen.save();
    pen.translate((cell % TOWN_ATLAS_COLUMNS) * CELL, Math.floor(cell / TOWN_ATLAS_COLUMNS) * CELL);
    pen.beginPath();
    pen.rect(0, 0, CELL, CELL);
    pen.clip();
    paintCell(pen, surface);
    pen.restore();
  }
  return canvas;
}

function strokes(pen: Pen, surface: TownSurface): void {
  const { length, width, angle, stray, darkest } = coats[surface];
  const random = dice(townSurfaceList.indexOf(surface) + 1);
  for (let stroke = 0; stroke < (2.5 * CELL * CELL) / (length * width); stroke++) {
    const value = 255 * (darkest + (1 - darkest) * Math.sqrt(random()));
    pen.save();
    pen.fillStyle = css([value, value, value - 2], 0.7);
    pen.translate(random() * CELL, random() * CELL);
    pen.rotate(angle + (random() - 0.5) * 2 * stray);
    leafStroke(pen, length * (0.6 + 0.8 * random()), width);
    pen.restore();
  }
}

function colours(pen: Pen, surface: TownSurface): void {
  strokes(pen, surface);
  if (surface !== 'blueCreamCanvas') return;
  const gutter = CELL * TOWN_ATLAS_GUTTER;
  const stripe = (CELL - 2 * gutter) / CANVAS_STRIPES;
  pen.globalCompositeOperation = 'multiply';
  for (let k = 0; k < CANVAS_STRIPES; k++) {
    pen.fillStyle = k % 2 ? '#fff6e2' : '#6f94dc';
    pen.fillRect(gutter + k * stripe, 0, stripe, CELL);
  }
}

function roughness(pen: Pen, surface: TownSurface): void {
  pen.fillStyle = css([255, 255 * coats[surface].roughness, surface.endsWith('Metal') ? 150 : 0]);
  pen.fillRect(0, 0, CELL, CELL);
}

const row = (path: string, draw: () => Canvas): ArtRow => ({ path, wave: 1, make: () => draw().encode('webp', 88) });

export const rows: ArtRow[] = [
  row(TOWN_ATLAS_URL, () => atlas(colours)),
  row(TOWN_ATLAS_NORMAL_URL, () => normalMap(blur(fieldOf(atlas(strokes)), SIDE, 1), SIDE, 3)),
  row(TOWN_ATLAS_ROUGHNESS_URL, () => atlas(roughness)),
];
