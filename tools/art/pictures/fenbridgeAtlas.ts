// Fenbridge's colours: every surface in strokes of its own paint, with moss in patches and damp rising from the ground.

import { type Canvas, createCanvas } from '@napi-rs/canvas';
import {
  FENBRIDGE_ATLAS_URLS,
  FENBRIDGE_TILE,
  type FenbridgeSurface,
  fenbridgeSurfaceList,
} from '../../../src/game/content/models/fenbridgeSurfaces';
import { TOWN_ATLAS_COLUMNS } from '../../../src/game/content/models/townSurfaces';
import type { ArtRow } from '../pipeline/artRow';
import { blur, css, type Dice, dice, fieldOf, leafStroke, mix, normalMap, type Pen, type Rgb, rgb } from './brush';

/** All is drawn in cells of this many units, whatever the picture's size. */
const CELL = 512;
const YARD = CELL / FENBRIDGE_TILE;
const UPRIGHT = Math.PI / 2;
const MOSS = [rgb(0x4c6a34), rgb(0x7f9a48)];
const DAMP = rgb(0x27331f);
const DAMP_HEIGHT = 1.5 * YARD;

interface Grain {
  /** Of a stroke. */
  length: number;
  width: number;
  /** Radians from level, and how far strokes stray from that. */
  angle: number;
  stray: number;
}

interface Coat {
  dark: number;
  light: number;
  grain: Grain;
  /** Patches in a cell. What has none is kept dry too. */
  moss: number;
  roughness: number;
}

const stony: Grain = { length: 14, width: 5, angle: 0, stray: 0.7 };
const daubed: Grain = { length: 26, width: 8, angle: UPRIGHT, stray: 0.6 };
const along: Grain = { length: 46, width: 2.4, angle: 0, stray: 0.05 };
const upright: Grain = { ...along, angle: UPRIGHT };
const stalks: Grain = { length: 26, width: 2, angle: UPRIGHT, stray: 0.14 };

// biome-ignore format: a table
const coats: Record<FenbridgeSurface, Coat> = {
  lightStoneBlocks:     { dark: 0x8a9186, light: 0xacb0a2, grain: stony, moss: 16, roughness: 0.8 },
  mediumGrayStone:      { dark: 0x666f6b, light: 0x87908a, grain: stony, moss: 20, roughness: 0.75 },
  darkStoneBlocks:      { dark: 0x39423c, light: 0x4e5750, grain: stony, moss: 10, roughness: 0.75 },
  warmPlaster:          { dark: 0xc0bc98, light: 0xe0d9b6, grain: daubed, moss: 5, roughness: 0.9 },
  horizontalWarmTimber: { dark: 0x7d6646, light: 0xad9266, grain: upright, moss: 6, roughness: 0.72 },
  verticalDarkTimber:   { dark: 0x4f4536, light: 0x74644c, grain: upright, moss: 4, roughness: 0.6 },
  cobaltPaintedPlanks:  { dark: 0x487c75, light: 0x7aa89c, grain: upright, moss: 3, roughness: 0.65 },
  cobaltRoofShingles:   { dark: 0x566862, light: 0x7f9084, grain: stalks, moss: 26, roughness: 0.6 },
  warmGoldMetal:        { dark: 0xa98430, light: 0xd9b352, grain: daubed, moss: 0, roughness: 0.45 },
  darkForgedMetal:      { dark: 0x323434, light: 0x4f463e, grain: stony, moss: 0, roughness: 0.55 },
  darkBrownLeather:     { dark: 0x4c3422, light: 0x6a4a2e, grain: daubed, moss: 0, roughness: 0.7 },
  cyanCrystal:          { dark: 0x6fd0a0, light: 0xa8f0c0, grain: daubed, moss: 0, roughness: 0.3 },
  blueCreamCanvas:      { dark: 0xb0a47e, light: 0xd0c6a0, grain: upright, moss: 2, roughness: 0.95 },
  plain:                { dark: 0xe2e6de, light: 0xffffff, grain: daubed, moss: 0, roughness: 0.85 },
  reedThatch:           { dark: 0x716a42, light: 0xb3a670, grain: stalks, moss: 14, roughness: 0.9 },
  weatheredWood:        { dark: 0x7c7662, light: 0xaca388, grain: upright, moss: 8, roughness: 0.68 },
};

function atlas(
  side: number,
  paintCell: (pen: Pen, coat: Coat, random: Dice, surface: FenbridgeSurface) => void,
): Canvas {
  const canvas = createCanvas(side, side);
  const pen = canvas.getContext('2d');
  pen.scale(side / (CELL * TOWN_ATLAS_COLUMNS), side / (CELL * TOWN_ATLAS_COLUMNS));
  for (const [cell, surface] of fenbridgeSurfaceList.entries()) {
    pen.save();
    pen.translate((cell % TOWN_ATLAS_COLUMNS) * CELL, Math.floor(cell / TOWN_ATLAS_COLUMNS) * CELL);
    pen.beginPath();
    pen.rect(0, 0, CELL, CELL);
    pen.clip();
    paintCell(pen, coats[surface], dice(cell + 40), surface);
    pen.restore();
  }
  return canvas;
}

function stroke(
  pen: Pen,
  x: number,
  y: number,
  colour: Rgb,
  { length, width, angle, stray }: Grain,
  random: Dice,
): void {
  pen.save();
  pen.fillStyle = css(colour, 0.6);
  pen.translate(x, y);
  pen.rotate(angle + (random() - 0.5) * 2 * stray);
  leafStroke(pen, length * (0.6 + 0.8 * random()), width);
  pen.restore();
}

function brushed(pen: Pen, dark: Rgb, light: Rgb, grain: Grain, random: Dice): void {
  pen.fillStyle = css(mix(dark, light, 0.5));
  pen.fillRect(0, 0, CELL, CELL);
  for (let k = 0; k < (0.9 * CELL * CELL) / (grain.length * grain.width); k++)
    stroke(pen, random() * CELL, random() * CELL, mix(dark, light, random()), grain, random);
}

function colours(pen: Pen, { dark, light, grain, moss }: Coat, random: Dice): void {
  brushed(pen, rgb(dark), rgb(light), grain, random);
  if (moss === 0) return;
  const dab = { ...grain, length: 0.4 * grain.length, width: 3.5 };
  for (let patch = 0; patch < moss; patch++) {
    const [x, y, reach] = [random() * CELL, (1 - random() ** 1.5) * CELL, YARD * (0.4 + 0.7 * random())];
    const near = (middle: number) => middle + reach * (random() + random() - 1);
    for (let k = 0; k < 2.2 * reach; k++) stroke(pen, near(x), near(y), mix(MOSS[0], MOSS[1], random()), dab, random);
  }
  const rising = pen.createLinearGradient(0, CELL, 0, CELL - DAMP_HEIGHT);
  rising.addColorStop(0, css(DAMP, 0.35));
  rising.addColorStop(1, css(DAMP, 0));
  pen.fillStyle = rising;
  pen.fillRect(0, 0, CELL, CELL);
}

function relief(pen: Pen, { grain }: Coat, random: Dice): void {
  brushed(pen, rgb(0xc0c0c0), rgb(0xffffff), grain, random);
}

function roughness(pen: Pen, coat: Coat, _: Dice, surface: FenbridgeSurface): void {
  pen.fillStyle = css([255, 255 * coat.roughness, surface.endsWith('Metal') ? 150 : 0]);
  pen.fillRect(0, 0, CELL, CELL);
}

const row = (path: string, draw: () => Canvas): ArtRow => ({
  path,
  wave: 2,
  cost: 1,
  make: () => draw().encode('webp', 86),
});

export const rows: ArtRow[] = [
  row(FENBRIDGE_ATLAS_URLS.map, () => atlas(2048, colours)),
  row(FENBRIDGE_ATLAS_URLS.normal, () => normalMap(blur(fieldOf(atlas(1024, relief)), 1024, 1), 1024, 3)),
  row(FENBRIDGE_ATLAS_URLS.roughness, () => atlas(1024, roughness)),
];
