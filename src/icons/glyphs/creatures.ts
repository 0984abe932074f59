import {
  clearGlyphShadow,
  disc,
  fill,
  type GlyphPainter,
  glint,
  line,
  lit,
  makeLinearGradient,
  rounded,
  shine,
} from './strokes';

/** Bodies and their parts. */
export const creatureGlyphs = {
  fist(pen, ink) {
    fill(
      pen,
      'M-19-8Q-20-19-11-19Q-8-23-2-21Q3-25 8-20Q17-20 18-9Q22 4 15 15L13 25L-10 25L-12 14Q-20 6-19-8Z',
      lit(pen, ink, 0.55),
      ink.accent,
      2,
    );
    clearGlyphShadow(pen);
    line(pen, 'M-10-18L-9-5M-1-20L-1-5M8-19L8-6', ink.dark, 2, 0.9);
    fill(pen, 'M-17-3Q-4-8 11-4Q15 1 10 5Q-4 1-14 8Q-19 3-17-3Z', ink.base, ink.dark, 1.6);
    line(pen, 'M-13-2Q-3-5 8-2', ink.light, 1.8, 0.8);
  },
  hand(pen, ink) {
    fill(
      pen,
      'M-11 26L-12 8L-22-4Q-23-10-17-9L-10-3L-11-21Q-9-26-5-21L-3-7L-2-26Q1-31 5-26L5-7L9-22Q13-26 15-21L13-4L18-12Q22-14 22-9Q18 6 12 13L11 26Z',
      lit(pen, ink, 0.55),
      ink.accent,
      2,
    );
    clearGlyphShadow(pen);
    line(pen, 'M-7 10Q2 3 11 7', ink.dark, 1.8, 0.7);
  },
  skull(pen, ink) {
    fill(
      pen,
      'M-21-5Q-21-27 0-27Q21-27 21-5Q21 6 13 10L12 25L-12 25L-13 10Q-21 6-21-5Z',
      rounded(pen, ink, -8, -14, 42, 0.6),
      ink.accent,
      2,
    );
    clearGlyphShadow(pen);
    fill(pen, disc(-8.5, -3, 5.8, 6.4), ink.accent);
    fill(pen, disc(8.5, -3, 5.8, 6.4), ink.accent);
    fill(pen, 'M0 4L3.4 11L-3.4 11Z', ink.accent);
    line(pen, 'M-6 17L-6 24M0 17L0 24M6 17L6 24', ink.accent, 2);
  },
  paw(pen, ink) {
    fill(
      pen,
      'M0-1Q17 3 17 17Q16 27 5 23Q0 21-5 23Q-16 27-17 17Q-17 3 0-1Z',
      rounded(pen, ink, -6, 6, 28),
      ink.accent,
      1.8,
    );
    for (const [x, y] of [
      [-20, -4],
      [-8, -18],
      [8, -18],
      [20, -4],
    ]) {
      fill(pen, disc(x, y, 6, 8, x / 50), rounded(pen, ink, x - 2, y - 3, 11), ink.accent, 1.8);
    }
  },
  claw_slash(pen, ink) {
    for (const [x, reach] of [
      [-17, 24],
      [0, 31],
      [17, 24],
    ]) {
      const gash = `M${x + 11} ${-reach}Q${x + 12} 4 ${x - 12} ${reach}Q${x - 9} -4 ${x + 11} ${-reach}Z`;
      fill(pen, gash, lit(pen, ink, 0.55, [0, -22, 0, 36]), ink.accent, 1.5);
    }
  },
  wing(pen, ink) {
    fill(
      pen,
      'M-24 20Q-22-18 22-27Q19-15 12-11Q20-10 24-12Q18 0 9 2Q15 4 19 2Q12 13 2 13Q6 16 9 16Q-4 25-24 20Z',
      lit(pen, ink),
      ink.accent,
      2,
    );
    clearGlyphShadow(pen);
    line(pen, 'M-18 14Q-12-8 12-18M-12 15Q-4 2 10-3', ink.dark, 1.8, 0.7);
  },
  heart(pen, ink) {
    fill(
      pen,
      'M0 26Q-27 6-23-10Q-18-25-6-21Q-1-19 0-13Q1-19 6-21Q18-25 23-10Q27 6 0 26Z',
      rounded(pen, ink, -9, -10, 38),
      ink.accent,
      2,
    );
    clearGlyphShadow(pen);
    glint(pen, -12, -10, 5);
  },
  eye(pen, ink) {
    fill(
      pen,
      'M-28 0Q0-24 28 0Q0 24-28 0Z',
      makeLinearGradient(pen, 0, -14, 0, 14, [
        [0, '#fff'],
        [1, ink.light],
      ]),
      ink.accent,
      2.4,
    );
    clearGlyphShadow(pen);
    fill(pen, disc(0, 0, 10.5), rounded(pen, ink, -3, -4, 14), ink.accent, 1.4);
    fill(pen, disc(0, 0, 4.8), ink.accent);
    glint(pen, -4, -4, 3);
  },
  roar(pen, ink) {
    fill(pen, 'M-25-9Q-13-26 0-20Q13-26 25-9Q24 15 0 27Q-24 15-25-9Z', lit(pen, ink), ink.accent, 2);
    clearGlyphShadow(pen);
    fill(
      pen,
      'M-18-6Q0-18 18-6Q17 11 0 20Q-17 11-18-6Z',
      makeLinearGradient(pen, 0, -10, 0, 20, [
        [0, '#2b0606'],
        [1, '#7c1a12'],
      ]),
    );
    fill(
      pen,
      'M-14-9L-10 4L-6-11ZM-4-12L-1-4L2-12ZM6-11L10 4L14-9ZM-9 14L-6 5L-2 17ZM2 17L6 5L9 14Z',
      '#fff6df',
      '#4a2a1a',
      0.8,
    );
  },
  dragon_head(pen, ink) {
    fill(pen, 'M-8-20Q-14-34-32-36Q-22-28-20-12ZM2-24Q2-36-12-41Q-8-32-8-20Z', ink.light, ink.accent, 1.8);
    fill(
      pen,
      'M-32 6Q-28-14-12-20Q4-28 14-16Q28-14 34-2Q34 5 24 5L10 6L26 12Q24 20 10 18Q4 32-16 32Q-10 22-15 15Q-22 6-32 6Z',
      rounded(pen, ink, -2, -14, 42, 0.5),
      ink.accent,
      2,
    );
    clearGlyphShadow(pen);
    fill(pen, 'M12 6L14 12L18 6ZM21 5L23 10L26 5Z', '#fffaf0');
    fill(pen, 'M0-9L13-7Q8 0 0-9Z', '#ffe14a', ink.accent, 1.2);
    fill(pen, disc(28, -4, 1.7), ink.accent);
    line(pen, 'M-24 3Q-14-8-2-14M-14 14Q-6 4 4 2', ink.dark, 2, 0.8);
  },
  imp_head(pen, ink) {
    fill(
      pen,
      'M-11-12Q-22-14-21-28Q-15-19-4-19ZM11-12Q22-14 21-28Q15-19 4-19Z',
      makeLinearGradient(pen, 0, -28, 0, -10, [
        [0, ink.light],
        [1, ink.dark],
      ]),
      ink.accent,
      1.8,
    );
    fill(pen, 'M-14-3L-29-10Q-26 4-13 8ZM14-3L29-10Q26 4 13 8Z', ink.base, ink.accent, 1.8);
    fill(
      pen,
      'M0-18Q18-18 17 0Q16 17 0 26Q-16 17-17 0Q-18-18 0-18Z',
      rounded(pen, ink, -6, -8, 34, 0.6),
      ink.accent,
      2,
    );
    clearGlyphShadow(pen);
    fill(pen, 'M-12-4L-3 0L-10 3ZM12-4L3 0L10 3Z', '#ffe14a');
    line(pen, 'M-8 11Q0 17 8 11', ink.accent, 2.4);
  },
  sheep_head(pen) {
    fill(pen, 'M-12-4L-29-1Q-26 10-12 7ZM12-4L29-1Q26 10 12 7Z', '#8d7f74', '#2f2822', 1.8);
    fill(
      pen,
      'M-12-8L12-8Q13 12 6 25Q0 29-6 25Q-13 12-12-8Z',
      makeLinearGradient(pen, -10, -8, 10, 24, [
        [0, '#b6a798'],
        [1, '#6d6056'],
      ]),
      '#2f2822',
      2,
    );
    for (const [x, y, radius] of [
      [-13, -11, 9],
      [13, -11, 9],
      [-7, -20, 9.5],
      [7, -20, 9.5],
      [0, -12, 10],
    ])
      fill(
        pen,
        disc(x, y, radius),
        rounded(pen, { light: '#fff', base: '#f1ece0', dark: '#b9b0a0' }, x - 3, y - 4, radius * 1.7),
        '#8f8675',
        0.9,
      );
    clearGlyphShadow(pen);
    fill(pen, disc(-6.5, 3, 2.4, 3), '#17120e');
    fill(pen, disc(6.5, 3, 2.4, 3), '#17120e');
    line(pen, 'M-3 19L-2 21M3 19L2 21', '#17120e', 2.2);
  },
  void_brute(pen, ink) {
    fill(pen, 'M0-29Q15-26 15-10Q29-6 29 26L-29 26Q-29-6-15-10Q-15-26 0-29Z', lit(pen, ink), ink.accent, 2.2);
    clearGlyphShadow(pen);
    fill(pen, 'M0-21Q10-18 9-5Q5 4 0 5Q-5 4-9-5Q-10-18 0-21Z', ink.accent);
    line(pen, 'M-17 2Q-11 14-13 25M17 2Q11 14 13 25', ink.dark, 2.4, 0.8);
    shine(pen, ink.glow, 6);
    fill(pen, 'M-8-12L-1-7L-7-4ZM8-12L1-7L7-4Z', '#c87bff');
  },
} satisfies Record<string, GlyphPainter>;
