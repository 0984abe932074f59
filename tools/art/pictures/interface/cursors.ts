// Pointers of 32 pixels with their tip at (2, 2).

import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { type GlyphName, iconGlyphs } from '../../../../src/icons/glyphs/iconGlyphs';
import { disc, fill, type GlyphPainter, line, lit, type Pen } from '../../../../src/icons/glyphs/strokes';
import { type IconPalette, iconPalettes } from '../../../../src/icons/palettes';
import type { ArtRow } from '../../pipeline/artRow';
import { iconPenOf } from './iconCanvas';

const SIDE = 32; // pixels
const OUTLINE = '#14100c';
const { steel, gold, leather, bone } = iconPalettes;

const speechBubble: GlyphPainter = (pen, ink) => {
  fill(
    pen,
    'M-14-20H14Q28-20 28-6Q28 10 14 10H0L-16 25L-13 10Q-28 10-28-6Q-28-20-14-20Z',
    lit(pen, ink, 0.7),
    ink.accent,
    2.5,
  );
  for (const x of [-13, 0, 13]) fill(pen, disc(x, -5, 3.8), ink.accent);
};

/** A sign beside a small point, so that one still sees where the click will land. */
const sign = (glyph: GlyphName | GlyphPainter, ink: IconPalette) => (pen: Pen) => {
  fill(pen, 'M2 2L11 4.5L4.5 11Z', gold.light, gold.dark, 0.8);
  pen.translate(18.5, 18.5);
  pen.scale(0.41, 0.41);
  (typeof glyph === 'string' ? iconGlyphs[glyph] : glyph)(pen, ink);
};

const plainPointers = {
  arrow(pen: Pen) {
    fill(pen, 'M2 2L20 16L12.5 17L17 26L13 28L8.5 19L3 24Z', lit(pen, gold, 0.6, [2, 2, 18, 26]), gold.accent, 0.8);
    line(pen, 'M4 5.5L4.6 19', gold.light, 1);
  },
  gauntlet(pen: Pen) {
    const plate = lit(pen, steel, 0.55, [4, 4, 24, 26]);
    fill(
      pen,
      'M2 2Q4.5 1.5 6 3L12 9Q14 6 16.5 8Q19.5 6 21.5 9Q25 8.5 26 12.5L26 19L19 26L11 24L5 18.5Q5 15 8.5 16L10.5 17L9.5 13L2.5 5.5Z',
      plate,
      steel.accent,
      0.8,
    );
    line(pen, 'M12 9L15 12.5M16.5 8L19 11.5M21.5 9L22.5 11.5M6 8.5L8.5 6', steel.dark, 1.1);
    fill(pen, 'M16.5 25.5L25.5 16.5L30 22L22 30Z', lit(pen, gold, 0.5, [18, 18, 28, 28]), gold.accent, 0.8);
  },
};

/** These have a grey twin for a target that is too far away. */
const actionPointers = {
  attack(pen: Pen) {
    pen.translate(16.3, 16.3);
    pen.scale(0.53, 0.53);
    iconGlyphs.sword(pen, steel);
  },
  talk: sign(speechBubble, bone),
  loot: sign('sack', leather),
  gather: sign('pickaxe', steel),
  interact: sign('gear', gold),
};

function pointer(draw: (pen: Pen) => void, filter: string): Canvas {
  const picture = createCanvas(SIDE, SIDE);
  draw(iconPenOf(picture));
  const canvas = createCanvas(SIDE, SIDE);
  const pen = canvas.getContext('2d');
  // A dark rim of one pixel keeps it readable on snow and at night.
  for (const [x, y] of [
    [-1, 0],
    [1, 0],
    [0, -1],
    [0, 1],
    [1, 1],
  ])
    pen.drawImage(picture, x, y);
  pen.globalCompositeOperation = 'source-in';
  pen.fillStyle = OUTLINE;
  pen.fillRect(0, 0, SIDE, SIDE);
  pen.globalCompositeOperation = 'source-over';
  pen.filter = filter;
  pen.drawImage(picture, 0, 0);
  return canvas;
}

const filesOf = (pointers: Record<string, (pen: Pen) => void>, ending = '', filter = 'none'): ArtRow[] =>
  Object.entries(pointers).map(([name, draw]) => ({
    path: `/ui/cursors/${name}${ending}.png`,
    wave: 1,
    make: () => pointer(draw, filter).encode('png'),
  }));

export const rows: ArtRow[] = [
  ...filesOf(plainPointers),
  ...filesOf(actionPointers),
  ...filesOf(actionPointers, '-far', 'grayscale(100%) brightness(70%)'),
];
