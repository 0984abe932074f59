/*
 * Paints each sign round the origin from path data and the tones of the given ink. A painter
 * starts with the drop shadow that its caller has set, and either keeps it for the silhouette or
 * swaps it at once for a glow through `shine`; details drawn after `clearGlyphShadow` cast
 * neither. Blend mode and shadow may be left changed, so callers save and restore round each call,
 * as `paintIconLayers` and the `drips` effect do.
 */
import { FULL_TURN } from '../../game/content/shared/numbers';
import {
  clearGlyphShadow,
  colorWithAlpha,
  disc,
  fill,
  flameOutlinePath,
  flaredBarPath,
  type GlyphPainter,
  glint,
  line,
  lit,
  makeLinearGradient,
  makeRadialGradient,
  rounded,
  shine,
} from './strokes';

/** Elements and signs. */
export const magicGlyphs = {
  whirl(pen, ink) {
    const turns = 'M-29-23Q0-36 29-23Q8-7-21-9Q3-17 22-8Q6 5-14 4Q3-3 15 5Q4 14-7 15Q3 10 9 16Q5 24-2 32';
    // An open line has no edge to stroke, so a wider stroke beneath serves as one: (8.6 - 5.4) / 2
    // leaves 1.6 units of accent on each side.
    line(pen, turns, ink.accent, 8.6);
    line(pen, turns, ink.base, 5.4);
    clearGlyphShadow(pen);
    line(pen, turns, ink.light, 1.9, 0.9);
  },
  droplet(pen, ink) {
    fill(pen, 'M0-28Q19-3 17 9Q15 26 0 26Q-15 26-17 9Q-19-3 0-28Z', rounded(pen, ink, -6, 2, 32), ink.accent, 1.8);
    clearGlyphShadow(pen);
    glint(pen, -6, 6, 4.5);
  },
  moon(pen, ink) {
    // The second arc runs back the other way round with a smaller radius, which hollows the disc
    // into a crescent.
    fill(pen, 'M13-25A27 27 0 1 0 22 17A22 22 0 0 1 13-25Z', lit(pen, ink, 0.6, [-22, -18, 8, 24]), ink.accent, 2);
    clearGlyphShadow(pen);
    fill(pen, disc(-16, -3, 3.6), colorWithAlpha(ink.dark, 0.45));
    fill(pen, disc(-7, 15, 2.6), colorWithAlpha(ink.dark, 0.45));
  },
  flame(pen, ink) {
    fill(
      pen,
      flameOutlinePath,
      makeLinearGradient(pen, 0, -26, 0, 26, [
        [0, ink.base],
        [1, ink.dark],
      ]),
      ink.accent,
      1.8,
    );
    clearGlyphShadow(pen);
    pen.globalCompositeOperation = 'lighter';
    for (const [scale, colour, opacity] of [
      [0.68, ink.base, 0.7],
      [0.42, ink.light, 0.9],
    ] as const) {
      pen.save();
      // Keeps the feet of the inner flames together just inside the outer one, whose foot is at
      // 26: at scale 0.68 it lands on 26 * 0.68 + 6.64 = 24.32, at 0.42 on 24.58.
      pen.translate(0, 27 * (1 - scale) - 2);
      pen.scale(scale, scale);
      // Multiplied, not set, so that a layer's own opacity still counts: 0.5 becomes 0.35 for the
      // first flame.
      pen.globalAlpha *= opacity;
      fill(pen, flameOutlinePath, colour);
      pen.restore();
    }
  },
  bolt(pen, ink) {
    // The tail goes first, so that the ball covers its front end. Its clear stop is made by adding
    // two alpha digits to `dark`, which works only with six-digit hex colours.
    fill(
      pen,
      'M-30 30Q-12 2 2-12L15 0Q0 14-30 30Z',
      makeLinearGradient(pen, -28, 28, 8, -8, [
        [0, `${ink.dark}00`],
        [0.5, ink.base],
        [1, ink.light],
      ]),
    );
    fill(
      pen,
      disc(11, -11, 14.5),
      makeRadialGradient(pen, 8, -14, 16, [
        [0, '#fff'],
        [0.35, ink.light],
        [0.75, ink.base],
        [1, ink.dark],
      ]),
      ink.accent,
      1.4,
    );
    clearGlyphShadow(pen);
    line(pen, 'M-22 12L-14 4M-6 26L0 19', ink.light, 2.2, 0.8);
  },
  meteor(pen, ink) {
    pen.globalCompositeOperation = 'lighter';
    fill(
      pen,
      'M-10-8L28-30L18-8L32-6L6 14Z',
      makeLinearGradient(pen, -4, 6, 30, -26, [
        [0, ink.glow],
        [0.5, ink.base],
        [1, `${ink.dark}00`],
      ]),
    );
    // Only the trail adds its light to the ground. The rock has to cover what lies beneath, and
    // its dark rim would hardly show if it were added too.
    pen.globalCompositeOperation = 'source-over';
    fill(
      pen,
      'M-22-2L-10-14L5-10L12 4L5 20L-12 25L-24 14Z',
      makeRadialGradient(pen, -12, -2, 30, [
        [0, ink.light],
        [0.4, ink.base],
        [1, '#2a1206'],
      ]),
      '#1d0c04',
      2,
    );
    clearGlyphShadow(pen);
    line(pen, 'M-14 3L-6 8L-8 17M-6 8L4 4', ink.glow, 2.2);
  },
  lightning(pen, ink) {
    shine(pen, ink.glow, 6);
    // `fill` drops the glow before it strokes the edge, so the light comes from the body alone.
    fill(pen, 'M6-30L-17 4L-3 4L-9 30L18-8L3-8L12-30Z', lit(pen, ink, 0.5, [-6, -28, 6, 28]), ink.accent, 2);
  },
  snowflake(pen, ink) {
    const arm = 'M0 0L0-28M0-17L8-24M0-17L-8-24M0-9L6-14M0-9L-6-14';
    shine(pen, ink.glow, 5);
    for (let k = 0; k < 6; k++) {
      pen.save();
      pen.rotate((k * Math.PI) / 3);
      line(pen, arm, colorWithAlpha(ink.dark, 0.6), 5);
      line(pen, arm, ink.light, 3.2);
      pen.restore();
    }
    // Hides the hub, where the dark backing of each arm was laid over the arms before it.
    fill(pen, disc(0, 0, 4), '#fff');
  },
  sunburst(pen, ink) {
    clearGlyphShadow(pen);
    for (let k = 0; k < 8; k++) {
      pen.save();
      pen.rotate((k * Math.PI) / 4);
      // Long rays point along the axes and short ones along the diagonals. Their feet reach at
      // most 10.3 units from the centre, so the disc of radius 12 hides them.
      const length = k % 2 ? 21 : 30;
      fill(
        pen,
        `M-5-9L0${-length}L5-9Z`,
        makeLinearGradient(pen, 0, -9, 0, -length, [
          [0, ink.light],
          [1, ink.glow],
        ]),
        colorWithAlpha(ink.dark, 0.7),
        1.2,
      );
      pen.restore();
    }
    shine(pen, ink.glow, 8);
    fill(
      pen,
      disc(0, 0, 12),
      makeRadialGradient(pen, -3, -4, 14, [
        [0, '#fff'],
        [0.5, ink.light],
        [1, ink.base],
      ]),
    );
  },
  ascension_seal(pen, ink) {
    shine(pen, ink.glow, 6);
    // Two half circles, because an SVG arc that ends where it starts is not drawn at all.
    line(pen, 'M20 0A20 20 0 1 1-20 0A20 20 0 1 1 20 0', ink.light, 3.4);
    for (let k = 0; k < 5; k++) {
      pen.save();
      pen.rotate((k * FULL_TURN) / 5);
      fill(pen, 'M0-30L6.5-20L0-10L-6.5-20Z', k % 2 ? ink.base : ink.light, ink.accent, 1.4);
      pen.restore();
    }
    fill(
      pen,
      disc(0, 0, 8),
      makeRadialGradient(pen, -2, -2, 9, [
        [0, '#fff'],
        [0.5, ink.light],
        [1, ink.base],
      ]),
    );
    line(pen, 'M0-4.5L0 4.5M-4.5 0L4.5 0', ink.dark, 2);
  },
  crosshair(pen, ink) {
    shine(pen, ink.glow, 5);
    line(pen, 'M22 0A22 22 0 1 1-22 0A22 22 0 1 1 22 0M11 0A11 11 0 1 1-11 0A11 11 0 1 1 11 0', ink.base, 3.6);
    clearGlyphShadow(pen);
    line(pen, 'M0-30L0-15M0 30L0 15M-30 0L-15 0M30 0L15 0', ink.light, 3.6);
    fill(pen, disc(0, 0, 3.6), ink.accent);
  },
  cross(pen, ink) {
    // Every tone moves up one step, so the cross is paler than other glyphs in the same ink.
    const paint = lit(pen, { light: '#fff', base: ink.light, dark: ink.base });
    const beam = 'M-22-13L-22-1L-14-3.4L14-3.4L22-1L22-13L14-10.6L-14-10.6Z';
    shine(pen, ink.glow, 6);
    // Both outlines first, so that the two bars melt into one shape.
    for (const bar of [flaredBarPath(-28, 28), beam]) line(pen, bar, ink.accent, 5.4);
    clearGlyphShadow(pen);
    for (const bar of [flaredBarPath(-28, 28), beam]) fill(pen, bar, paint, ink.light, 2);
  },
  sigil_rune(pen, ink) {
    fill(pen, disc(0, 0, 24), colorWithAlpha(ink.accent, 0.6), ink.accent, 6.5);
    shine(pen, ink.glow, 6);
    line(pen, disc(0, 0, 24), ink.base, 4);
    line(pen, 'M-9 14L-9-14L9 1M9 14L9-14L-9 1', ink.glow, 3.8);
  },
  tendrils(pen, ink) {
    for (const [path, width] of [
      ['M-4 28Q-26 8-17-10Q-9-22-5-11', 6],
      ['M0 28Q-4 2 4-14Q12-28 17-17', 7],
      ['M4 28Q24 14 20 0Q15-8 12 1', 6],
    ] as const) {
      // Each tendril is finished before the next begins, so its outline and shadow still part it
      // from the one it crosses.
      line(pen, path, ink.accent, width + 2.4);
      line(
        pen,
        path,
        makeLinearGradient(pen, 0, 28, 0, -24, [
          [0, ink.dark],
          [0.5, ink.base],
          [1, ink.light],
        ]),
        width,
      );
    }
  },
} satisfies Record<string, GlyphPainter>;
