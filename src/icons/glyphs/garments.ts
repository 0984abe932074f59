import { clearGlyphShadow, disc, fill, type GlyphPainter, GOLD, line, lit, WOOD } from './strokes';

const MAIL_SHIRT = 'M-8-26Q0-19 8-26L20-22L28-6L19-2L16-8L17 27L4 27L0 19L-4 27L-17 27L-16-8L-19-2L-28-6L-20-22Z';
const RING_PITCH = 5.4;

/** What is worn on the chest, but for plate: each has an outline of its own, which still shows at 32 pixels. */
export const garmentGlyphs = {
  tunic(pen, ink) {
    fill(
      pen,
      'M-8-24L0-15L8-24L18-21L30-8L22 0L15-7L14 6L19 26L-19 26L-14 6L-15-7L-22 0L-30-8L-18-21Z',
      lit(pen, ink),
      ink.accent,
      2.2,
    );
    clearGlyphShadow(pen);
    line(pen, 'M-9-22L0-12L9-22M-17 22L17 22', ink.light, 2, 0.85);
    line(pen, 'M-7 11L-9 20M7 11L9 20', ink.dark, 1.6, 0.7);
    fill(pen, 'M-14.5 3H14.5V9H-14.5Z', WOOD.dark);
    fill(pen, 'M-3.5 2H3.5V10H-3.5Z', GOLD.base, '#33210a', 1);
  },
  robe(pen, ink) {
    const cloth = lit(pen, ink, 0.5, [-18, -26, 18, 30]);
    fill(pen, 'M-10-24L-19-18L-30 8L-19 13L-10-8ZM10-24L19-18L30 8L19 13L10-8Z', cloth, ink.accent, 2);
    fill(pen, 'M-11-23Q-9-33 0-33Q9-33 11-23L9-4L20 31Q0 35-20 31L-9-4Z', cloth, ink.accent, 2.2);
    clearGlyphShadow(pen);
    fill(pen, 'M-6-25Q0-31 6-25L0-15Z', ink.accent);
    line(pen, 'M-7 4L-12 29M7 4L12 29', ink.dark, 1.8, 0.75);
    line(pen, 'M0-14L0 32M-9-3Q0 1 9-3M-28 6L-20 10M28 6L20 10', GOLD.base, 2.2);
  },
  jerkin(pen, ink) {
    fill(
      pen,
      'M-7-27L0-12L7-27L16-25Q14-9 21-5L17 10L21 25L5 27L0 20L-5 27L-21 25L-17 10L-21-5Q-14-9-16-25Z',
      lit(pen, ink),
      ink.accent,
      2.2,
    );
    clearGlyphShadow(pen);
    line(pen, 'M0-12L0 20', ink.accent, 3.4);
    line(pen, 'M-5-9L5-3L-5 3L5 9L-5 15M5-9L-5-3L5 3L-5 9L5 15', '#f0dfb4', 1.5);
    pen.setLineDash([2.5, 3]);
    line(pen, 'M-12-22Q-11-8-16-3L-13 10L-16 22M12-22Q11-8 16-3L13 10L16 22', ink.light, 1.3, 0.9);
  },
  hauberk(pen, ink) {
    fill(pen, MAIL_SHIRT, lit(pen, ink), ink.accent, 2.2);
    clearGlyphShadow(pen);
    pen.save();
    pen.clip(new Path2D(MAIL_SHIRT));
    const rings = new Path2D();
    for (let row = -6; row <= 6; row++) {
      for (let column = -6; column <= 6; column++) {
        rings.addPath(disc((column + (row % 2) / 2) * RING_PITCH, row * RING_PITCH * 0.85, 2.3));
      }
    }
    line(pen, rings, ink.accent, 1.1, 0.7);
    pen.restore();
    line(pen, 'M-9-25Q0-16 9-25', WOOD.base, 4);
  },
} satisfies Record<string, GlyphPainter>;
