import { FULL_TURN } from '../../game/content/shared/numbers';
import {
  across,
  clearGlyphShadow,
  disc,
  fill,
  type GlyphPainter,
  GOLD,
  glint,
  line,
  lit,
  makeLinearGradient,
  rounded,
  shine,
  threeTones,
  WOOD,
} from './strokes';

/** Food, loot and materials. */
export const goodsGlyphs = {
  pelt(pen, ink) {
    fill(
      pen,
      'M-6-26L0-20L6-26L11-16L25-18L18-5L22 10L14 12L10 27L4 20L0 27L-5 20L-10 27L-14 12L-22 10L-18-5L-25-18L-11-16Z',
      lit(pen, ink),
      ink.accent,
      2,
    );
    clearGlyphShadow(pen);
    line(pen, 'M-11-7L-13 0M-2-11L-3-3M7-8L6 0M-6 5L-7 12M4 5L4 12', ink.dark, 2, 0.7);
  },
  potion(pen, ink) {
    fill(pen, 'M-6-20L6-20L6-9Q19-3 19 9Q19 26 0 26Q-19 26-19 9Q-19-3-6-9Z', 'rgb(214 236 246 / .35)', '#eef8ff', 1.8);
    fill(
      pen,
      'M-17 6Q-8 2 0 6Q8 10 17 6Q17 24 0 24Q-17 24-17 6Z',
      makeLinearGradient(pen, -10, 4, 10, 26, threeTones(ink, 0.45)),
    );
    fill(pen, 'M-7-28L7-28L6-18L-6-18Z', WOOD.light, '#33210a', 1.4);
    clearGlyphShadow(pen);
    line(pen, 'M-13 0Q-8-5-3-6', '#fff', 2.4, 0.85);
    glint(pen, -9, 14, 2.6, 0.6);
  },
  waterskin(pen) {
    const hide = { light: '#cf9d5f', base: '#9c6c34', dark: '#52300f' };
    fill(pen, 'M8-18L17-29L23-25L17-12Z', hide.dark, '#2a1806', 1.8);
    fill(pen, 'M15-16Q27 2 17 17Q4 31-14 23Q-28 13-19-3Q-8-18 15-16Z', rounded(pen, hide, -8, -3, 36), '#2a1806', 2);
    clearGlyphShadow(pen);
    line(pen, 'M-20 0Q0 4 13 21', '#3c220a', 4.2);
    line(pen, 'M-12-4Q-6-10 3-11', '#f0cb94', 2.8, 0.8);
  },
  sack(pen, ink) {
    fill(
      pen,
      'M-9-14Q-26 4-22 18Q-18 27 0 27Q18 27 22 18Q26 4 9-14Z',
      rounded(pen, ink, -9, -2, 38, 0.45),
      ink.accent,
      2,
    );
    fill(pen, 'M-12-27Q-5-21 0-26Q6-21 12-27L8-14L-8-14Z', lit(pen, ink, 0.5, [-8, -27, 8, -14]), ink.accent, 1.8);
    clearGlyphShadow(pen);
    line(pen, 'M-9-14L9-14', GOLD.base, 3.6);
    line(pen, 'M-8-8Q-14 4-13 16M6-8Q12 2 12 12', ink.dark, 1.8, 0.55);
  },
  bread(pen) {
    const crust = { light: '#f2cb83', base: '#bd8438', dark: '#6a4114' };
    fill(pen, disc(0, 2, 27, 16, -0.35), rounded(pen, crust, -10, -8, 36), '#3b220a', 2);
    clearGlyphShadow(pen);
    line(pen, 'M-14-3L-7 9M-3-8L5 5M9-12L16 0', '#fbe6b6', 3.2, 0.85);
  },
  meat(pen, ink) {
    line(pen, 'M4-4L19-19', '#4a4334', 9);
    line(pen, 'M4-4L19-19', '#efe7d2', 6);
    fill(pen, disc(18, -23, 4.6), '#fffaf0', '#4a4334', 1.4);
    fill(pen, disc(23, -18, 4.6), '#efe7d2', '#4a4334', 1.4);
    fill(pen, disc(-6, 6, 21, 16, -0.7), rounded(pen, ink, -14, -3, 34, 0.5), ink.accent, 2);
    clearGlyphShadow(pen);
    line(pen, 'M-19 2Q-15-7-6-8', ink.light, 3, 0.75);
  },
  fish(pen, ink) {
    line(pen, 'M-22 24Q-15 19-8 24Q-1 29 6 24M10 19Q16 15 23 19', ink.light, 2, 0.7);
    pen.rotate(-0.35);
    fill(
      pen,
      'M-26 0Q-12-16 10-5L25-14L22 0L25 14L10 5Q-12 16-26 0Z',
      lit(pen, ink, 0.5, [0, -12, 0, 13]),
      ink.accent,
      2,
    );
    line(pen, 'M-13-7Q-9 0-13 7', ink.dark, 1.8);
    fill(pen, disc(-19, -2, 2.2), ink.accent);
  },
  leaf(pen, ink) {
    pen.rotate(0.5);
    fill(pen, 'M0-30Q20-12 13 10Q8 20 0 24Q-8 20-13 10Q-20-12 0-30Z', lit(pen, ink), ink.accent, 2);
    clearGlyphShadow(pen);
    line(pen, 'M0-20L0 32M0-6L9-13M0-6L-9-13M0 6L10-2M0 6L-10-2', ink.dark, 1.9, 0.85);
  },
  scroll(pen) {
    pen.rotate(-0.12);
    fill(
      pen,
      'M-17-22L17-22L17 22L-17 22Z',
      makeLinearGradient(pen, -14, -20, 16, 22, [
        [0, '#fbf0cf'],
        [1, '#c3a263'],
      ]),
      '#4b3510',
      1.8,
    );
    fill(
      pen,
      'M-22-27L22-27L22-19L-22-19ZM-22 19L22 19L22 27L-22 27Z',
      makeLinearGradient(pen, 0, -27, 0, 27, [
        [0, '#f6e7bd'],
        [1, '#a07c40'],
      ]),
      '#4b3510',
      1.8,
    );
    clearGlyphShadow(pen);
    line(pen, 'M-10-10L10-10M-10-2L8-2M-10 6L10 6M-10 13L3 13', '#7d5b2a', 2);
  },
  candle(pen) {
    fill(pen, disc(0, 24, 20, 5.5), '#b59a66', '#4a3a1c', 1.6);
    fill(
      pen,
      'M-9-6Q-4-10 0-7Q5-10 9-6L9 24L-9 24Z',
      makeLinearGradient(pen, -9, 0, 9, 0, [
        [0, '#f6ecd2'],
        [1, '#9a8054'],
      ]),
      '#4a3a1c',
      1.8,
    );
    clearGlyphShadow(pen);
    line(pen, 'M-5-5L-5 5M4-5L4 0', '#fffaf0', 2.8);
    line(pen, 'M0-7L0-12', '#2b2013', 2);
    shine(pen, '#ffb45e');
    fill(
      pen,
      'M0-31Q9-19 4-12Q0-9-4-12Q-9-19 0-31Z',
      makeLinearGradient(pen, 0, -30, 0, -10, [
        [0, '#ff9c34'],
        [0.6, '#ffe28a'],
        [1, '#fff'],
      ]),
    );
  },
  crate(pen) {
    fill(pen, 'M-24-14L-8-25L25-18L10-6Z', '#c99a5c', '#2c1a08', 1.8);
    fill(pen, 'M10-6L25-18L24 12L10 26Z', '#6b441d', '#2c1a08', 1.8);
    fill(pen, 'M-24-14L10-6L10 26L-23 17Z', '#a3713a', '#2c1a08', 1.8);
    clearGlyphShadow(pen);
    line(pen, 'M-24-4L10 5M-23 7L10 15', '#5d3a17', 1.8);
    line(pen, 'M-21-9L8 20M7 0L-20 12', '#d8ab6c', 3.6);
    for (const [x, y] of [
      [-20, -9],
      [7, -2],
      [7, 21],
      [-19, 13],
    ])
      fill(pen, disc(x, y, 1.3), '#2c1a08');
  },
  gem(pen, ink) {
    fill(pen, 'M0-27L21-12L21 10L0 27L-21 10L-21-12Z', lit(pen, ink), ink.accent, 2);
    clearGlyphShadow(pen);
    line(
      pen,
      'M0-13L11-6L11 6L0 14L-11 6L-11-6ZM0-27L0-13M21-12L11-6M21 10L11 6M0 27L0 14M-21 10L-11 6M-21-12L-11-6',
      ink.light,
      1.5,
      0.75,
    );
    glint(pen, -8, -13, 4);
  },
  coin(pen, ink) {
    fill(pen, disc(0, 0, 24), rounded(pen, ink, -9, -10, 42, 0.55), ink.accent, 2);
    clearGlyphShadow(pen);
    line(pen, 'M17 0A17 17 0 1 1-17 0A17 17 0 1 1 17 0', ink.dark, 1.8, 0.8);
    line(pen, 'M-19-9A21 21 0 0 1 4-20.6', ink.light, 2.4);
    fill(pen, 'M0-11L10-3L10 10L-10 10L-10-3Z', ink.dark);
  },
  ingot(pen, ink) {
    fill(pen, 'M-28 14L-18-4L10-10L28 2L20 19L-12 22Z', lit(pen, ink, 0.45, [-20, -8, 18, 24]), ink.accent, 2);
    clearGlyphShadow(pen);
    fill(pen, 'M-18-4L10-10L28 2L-4 7Z', ink.light);
    line(pen, 'M-4 7L-12 21', ink.accent, 1.8, 0.7);
    line(pen, 'M-9-2L8-6', '#fff', 2.2, 0.7);
  },
  pill(pen, ink) {
    fill(pen, disc(0, 1, 21), rounded(pen, ink, -8, -9, 34, 0.45), ink.accent, 2);
    clearGlyphShadow(pen);
    line(pen, 'M0-20Q14-10 0 1Q-14 12 0 22', ink.dark, 2.6, 0.75);
    fill(pen, disc(4, -9, 2.8), ink.dark);
    fill(pen, disc(-4, 11, 2.8), ink.light);
    glint(pen, -10, -9, 4.4);
  },
  tome(pen, ink) {
    pen.rotate(-0.14);
    fill(pen, 'M-19-26L17-26L21-22L21 26L-15 26L-19 22Z', ink.dark, ink.accent, 2);
    fill(pen, 'M-15 20L21 20L21 25L-14 25Z', '#f3e6c2', ink.accent, 1.4);
    fill(pen, 'M-19-26L17-26L17 20L-15 20L-19 22Z', lit(pen, ink, 0.5), ink.accent, 1.8);
    clearGlyphShadow(pen);
    line(pen, 'M-12-26L-12 20', ink.dark, 2.4, 0.8);
    fill(pen, 'M3-14L10-4L3 8L-4-4Z', GOLD.light, GOLD.dark, 1.6);
  },
  /** Its setting is empty: the stone is a layer of its own at (0,-17). */
  ring(pen, ink) {
    const band = 'M22 7A22 20 0 1 1-22 7A22 20 0 1 1 22 7M14.5 9A14.5 13 0 1 0-14.5 9A14.5 13 0 1 0 14.5 9Z';
    fill(pen, band, lit(pen, ink, 0.4), ink.accent, 2);
    clearGlyphShadow(pen);
    line(pen, 'M-18.5 1A19 17 0 0 1-9-9', ink.light, 2.6, 0.9);
    fill(pen, 'M-10-21L10-21L13-12L7-5L-7-5L-13-12Z', lit(pen, ink, 0.5, [-8, -22, 8, -4]), ink.accent, 2);
  },
  /** The pendant's face is empty: the stone is a layer of its own at (0,11). */
  amulet(pen, ink) {
    line(pen, 'M-21-28Q-19-8-4-2M21-28Q19-8 4-2', ink.accent, 5.4);
    line(pen, 'M-21-28Q-19-8-4-2M21-28Q19-8 4-2', ink.light, 2.6);
    fill(pen, disc(0, 11, 16.5), rounded(pen, ink, -7, 3, 30, 0.5), ink.accent, 2);
    clearGlyphShadow(pen);
    fill(pen, disc(0, 11, 11), ink.dark);
    line(pen, 'M-13 6A14 14 0 0 1 2-2.6', ink.light, 2.2);
  },
  bone(pen, ink) {
    pen.rotate(0.75);
    fill(
      pen,
      'M-4-16Q-12-15-12-22Q-11-29-4-27Q0-31 4-27Q11-29 12-22Q12-15 4-16L4 16Q12 15 12 22Q11 29 4 27Q0 31-4 27Q-11 29-12 22Q-12 15-4 16Z',
      across(pen, ink, 12),
      ink.accent,
      2,
    );
  },
  fang(pen, ink) {
    fill(pen, 'M-15-20Q-2-27 12-21Q15 8-7 28Q-2 4-15-20Z', lit(pen, ink, 0.55), ink.accent, 2);
    clearGlyphShadow(pen);
    fill(pen, 'M-16-20Q-2-28 13-21L11-12Q-1-18-12-12Z', ink.dark);
    line(pen, 'M-3-9Q2 4-2 15', ink.light, 2.4, 0.85);
  },
  web(pen, ink) {
    const spokes = Array.from({ length: 6 }, (_, k) => (k * FULL_TURN) / 6 + 0.26);
    const at = (angle: number, radius: number) => `${Math.cos(angle) * radius} ${Math.sin(angle) * radius}`;
    line(pen, spokes.map((angle) => `M0 0L${at(angle, 30)}`).join(''), ink.light, 2.2, 0.9);
    for (const radius of [10, 19, 28]) {
      line(
        pen,
        spokes
          .map(
            (angle) =>
              `M${at(angle, radius)}Q${at(angle + FULL_TURN / 12, radius * 0.68)} ${at(angle + FULL_TURN / 6, radius)}`,
          )
          .join(''),
        ink.light,
        2,
        0.9,
      );
    }
  },
  bell(pen, ink) {
    fill(pen, disc(0, 20, 6), ink.dark, ink.accent, 1.6);
    fill(pen, 'M-22 18Q-14 11-14-5Q-13-21 0-22Q13-21 14-5Q14 11 22 18Z', lit(pen, ink, 0.55), ink.accent, 2);
    line(pen, 'M0-22A4 4 0 1 1 0.1-22', ink.base, 2.6);
    clearGlyphShadow(pen);
    line(pen, 'M-8-9Q-8-15-3-17', ink.light, 2.6, 0.85);
    line(pen, 'M-17 12L17 12', ink.dark, 2, 0.8);
  },
  hourglass(pen, ink) {
    fill(
      pen,
      'M-14-21L14-21Q14-6 3 0Q14 6 14 21L-14 21Q-14 6-3 0Q-14-6-14-21Z',
      'rgb(220 238 248 / .42)',
      ink.accent,
      1.6,
    );
    clearGlyphShadow(pen);
    fill(pen, 'M-9-10L9-10Q6-3 0 0Q-6-3-9-10ZM-11 20Q-6 9 0 8Q6 9 11 20Z', '#ffd86b');
    line(pen, 'M0 0L0 10', '#ffd86b', 1.8);
    fill(
      pen,
      'M-18-28L18-28L18-21L-18-21ZM-18 21L18 21L18 28L-18 28Z',
      lit(pen, GOLD, 0.5, [-16, -26, 16, 28]),
      '#33210a',
      1.6,
    );
  },
} satisfies Record<string, GlyphPainter>;
