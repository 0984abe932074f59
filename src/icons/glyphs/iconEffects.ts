/*
 * Paints the extras that a recipe can add to its glyphs, round the same origin. `paintIconLayers`
 * runs `glow` before the glyphs and the others after them, in the order of the recipe, with no
 * save or restore between them. An effect that changes the transform or the blend mode therefore
 * has to put it back itself.
 */
import { magicGlyphs } from './magic';
import { colorWithAlpha, fill, type GlyphPainter, line, makeRadialGradient } from './strokes';

const star = (x: number, y: number, radius: number): string => {
  const waist = radius * 0.2;
  return `M${x} ${y - radius}Q${x + waist} ${y - waist} ${x + radius} ${y}Q${x + waist} ${y + waist} ${x} ${y + radius}Q${x - waist} ${y + waist} ${x - radius} ${y}Q${x - waist} ${y - waist} ${x} ${y - radius}Z`;
};

/** Laid over the glyphs; only `glow` lies beneath them. */
export const iconEffects = {
  glow(pen, ink) {
    pen.fillStyle = makeRadialGradient(pen, 0, 0, 31, [
      [0, colorWithAlpha(ink.glow, 0.55)],
      [1, colorWithAlpha(ink.glow, 0)],
    ]);
    pen.fillRect(-50, -50, 100, 100);
  },
  sparkle(pen, ink) {
    pen.globalCompositeOperation = 'lighter';
    fill(pen, star(-18, -14, 5.5) + star(16, -20, 4.5) + star(20, 12, 3.5), ink.light);
    pen.globalCompositeOperation = 'source-over';
  },
  crack(pen, ink) {
    line(pen, 'M-1 1L-7 9L-5 16L-11 25M2-2L9-10L7-17L13-26', ink.dark, 2, 0.9);
  },
  drips(pen, ink) {
    for (const [x, y] of [
      [-10, 18],
      [0, 24],
      [10, 16],
    ]) {
      pen.save();
      pen.translate(x, y);
      pen.scale(0.24, 0.24);
      magicGlyphs.droplet(pen, ink);
      pen.restore();
    }
  },
  motion(pen, ink) {
    // Adding `aside` to x and taking it from y shifts a streak squarely across its own direction:
    // 8.4 moves it about 11.9 units.
    const streaks = [-8.4, 0, 8.4].map((aside) => `M${aside - 26} ${-26 - aside}L${22 + aside} ${22 - aside}`);
    line(pen, streaks.join(''), ink.light, 2.6, 0.4);
  },
  arcs(pen, ink) {
    for (const [radius, opacity] of [
      [18, 0.8],
      [26, 0.55],
      [34, 0.3],
    ]) {
      const ripple = new Path2D();
      // With y down, negative angles lie above the x axis, so the ripples fill the upper right,
      // from about 80 to 10 degrees.
      ripple.arc(0, 0, radius, -1.4, -0.18);
      line(pen, ripple, ink.light, 2.6, opacity);
    }
  },
} satisfies Record<string, GlyphPainter>;

export type EffectName = keyof typeof iconEffects;
