import { FULL_TURN } from '../../game/content/shared/numbers';
import {
  across,
  clearGlyphShadow,
  disc,
  fill,
  type GlyphPainter,
  GOLD,
  glint,
  haft,
  line,
  lit,
  makeLinearGradient,
  makeRadialGradient,
  rounded,
  shieldOutlinePath,
  threeTones,
  WOOD,
} from './strokes';

/** Weapons, tools and armour. */
export const gearGlyphs = {
  sword(pen, ink) {
    pen.rotate(-Math.PI / 4);
    fill(pen, 'M0-38L6.5-28L5.6 12L-5.6 12L-6.5-28Z', across(pen, ink, 6), ink.accent, 1.6);
    line(pen, 'M0-29L0 9', ink.light, 1.8);
    fill(pen, 'M-15 8Q0 15 15 8L16 13Q0 21-16 13Z', lit(pen, GOLD, 0.5, [0, 8, 0, 19]), '#33210a', 1.4);
    fill(pen, 'M-2.9 17L2.9 17L2.9 29L-2.9 29Z', '#4a3018', '#1d1006', 1.2);
    fill(pen, disc(0, 32, 4.8), rounded(pen, GOLD, -1.5, 30.5, 6), '#33210a', 1.4);
  },
  dagger(pen, ink) {
    pen.rotate(-Math.PI / 4);
    fill(pen, 'M0-32L8-16L6.5 6L-6.5 6L-8-16Z', across(pen, ink, 8), ink.accent, 1.8);
    line(pen, 'M0-25L0 4', ink.light, 1.8);
    fill(pen, 'M-14 5Q0 12 14 5L14 10Q0 17-14 10Z', lit(pen, GOLD, 0.5, [0, 5, 0, 15]), '#33210a', 1.4);
    fill(pen, 'M-3.4 13L3.4 13L3.4 25L-3.4 25Z', '#4a3018', '#1d1006', 1.2);
    fill(pen, disc(0, 27, 4.4), rounded(pen, GOLD, -1, 26, 6), '#33210a', 1.4);
  },
  spear(pen, ink) {
    pen.rotate(Math.PI / 4);
    haft(pen, -14, 37, 2.4);
    fill(pen, 'M-3-7Q-13 2-8 12L0-2L8 12Q13 2 3-7Z', '#c0392b', '#2e0805', 1.2);
    fill(pen, 'M0-41L9-23L4.5-11L-4.5-11L-9-23Z', across(pen, ink, 9), ink.accent, 1.8);
    line(pen, 'M0-34L0-14', ink.light, 1.8);
    fill(pen, 'M-6-12L6-12L4-6L-4-6Z', GOLD.base, '#33210a', 1.2);
  },
  axe(pen, ink) {
    pen.rotate(0.5);
    haft(pen, -27, 31, 3);
    fill(pen, 'M4-22Q-8-20-17-29Q-27-10-17 9Q-9-1 4-3Z', lit(pen, ink, 0.55, [-24, -20, 4, 2]), ink.accent, 2);
    line(pen, 'M-18-24Q-24-10-17 4', ink.light, 2, 0.9);
    fill(pen, 'M3-19L11-17L11-6L3-5Z', ink.dark, ink.accent, 1.4);
  },
  mace(pen, ink) {
    pen.rotate(0.6);
    haft(pen, -8, 32, 3);
    fill(pen, disc(0, -15, 14), rounded(pen, ink, -5, -20, 22, 0.55), ink.accent, 2);
    for (let k = 0; k < 6; k++) {
      const angle = (k * Math.PI) / 3 + 0.3;
      fill(pen, disc(Math.cos(angle) * 13, -15 + Math.sin(angle) * 13, 3.4), ink.light, ink.accent, 1.2);
    }
  },
  staff(pen, ink) {
    pen.rotate(0.5);
    haft(pen, -14, 34, 2.8);
    fill(pen, 'M-8-13Q0-4 8-13L5-6L-5-6Z', GOLD.base, '#33210a', 1.2);
    fill(
      pen,
      disc(0, -21, 10.5),
      makeRadialGradient(pen, -3, -25, 16, [
        [0, '#fff'],
        [0.25, ink.glow],
        [0.6, ink.base],
        [1, ink.dark],
      ]),
      ink.accent,
      1.8,
    );
    clearGlyphShadow(pen);
    glint(pen, -4, -26, 3);
  },
  bow(pen, ink) {
    pen.rotate(0.35);
    line(pen, 'M-9-30L-9 30', ink.light, 1.6);
    line(pen, 'M-9-30Q4-26 10-12Q15 0 10 12Q4 26-9 30', ink.accent, 7);
    line(pen, 'M-9-30Q4-26 10-12Q15 0 10 12Q4 26-9 30', ink.base, 4.4);
    clearGlyphShadow(pen);
    line(pen, 'M-5-28Q5-24 9-12', ink.light, 1.6, 0.9);
    fill(pen, 'M8-6L15-6L15 6L8 6Z', ink.accent);
  },
  arrow(pen, ink) {
    pen.rotate(Math.PI / 4);
    haft(pen, -16, 28, 1.8);
    fill(pen, 'M0-34L9-15L0-19L-9-15Z', lit(pen, ink, 0.5, [-8, -30, 8, -14]), ink.accent, 1.8);
    fill(pen, 'M-2 18L-9 24L-9 34L-2 29ZM2 18L9 24L9 34L2 29Z', ink.light, ink.accent, 1.2);
  },
  crossbow(pen, ink) {
    pen.rotate(Math.PI / 4);
    haft(pen, -24, 32, 3.6);
    line(pen, 'M-27-8L0 8L27-8', '#f0dfb4', 1.6);
    line(pen, 'M-27-8Q0-32 27-8', ink.accent, 7.5);
    line(pen, 'M-27-8Q0-32 27-8', ink.base, 4.6);
    clearGlyphShadow(pen);
    line(pen, 'M0 8L0-28', ink.light, 2.2);
    fill(pen, 'M0-38L5.5-26L-5.5-26Z', ink.light, ink.accent, 1.4);
  },
  chain(pen, ink) {
    pen.rotate(Math.PI / 4);
    for (const y of [-25, 0, 25]) {
      line(pen, disc(0, y, 7.5, 11), ink.accent, 7);
      line(pen, disc(0, y, 7.5, 11), ink.base, 4);
      line(pen, `M-7.5 ${y + 4}Q-8 ${y - 9} 0 ${y - 11}`, ink.light, 1.6);
    }
    for (const y of [-12.5, 12.5]) {
      line(pen, `M0 ${y - 7}L0 ${y + 7}`, ink.accent, 8);
      line(pen, `M0 ${y - 7}L0 ${y + 7}`, ink.light, 4.4);
    }
  },
  fishing_rod(pen, ink) {
    const pole = 'M-26 28Q-14-14 20-27';
    line(pen, pole, ink.accent, 5.6);
    line(pen, pole, ink.light, 2.8);
    line(pen, 'M-26 28L-21.5 14', '#33210a', 8);
    line(pen, 'M-26 28L-21.5 14', WOOD.light, 5.4);
    fill(pen, disc(-13, 14, 6.5), rounded(pen, GOLD, -15, 12, 9), '#33210a', 1.6);
    clearGlyphShadow(pen);
    fill(pen, disc(-13, 14, 2), '#33210a');
    line(pen, 'M20-27L20 14', '#ffffff', 1.4, 0.9);
    line(pen, 'M20 12L20 22Q20 29 14 29Q8 29 8 20L11 23', '#e6edf2', 2.6);
    fill(pen, disc(20, 0, 5.5), '#f4f1e8', '#33100a', 1.4);
    fill(pen, 'M14.5 0A5.5 5.5 0 0 1 25.5 0Z', '#e0402c');
  },
  totem(pen, ink) {
    fill(pen, 'M-10-17L-30-24L-27-12L-20-5L-10-3ZM10-17L30-24L27-12L20-5L10-3Z', lit(pen, ink), ink.accent, 1.8);
    fill(pen, 'M-12-27Q0-33 12-27L12 30L-12 30Z', across(pen, WOOD, 12), '#241405', 2);
    clearGlyphShadow(pen);
    line(pen, 'M-12 2H12', '#241405', 2.4);
    for (const y of [-17, 10]) for (const x of [-5.5, 5.5]) fill(pen, disc(x, y, 3.2), ink.light, '#241405', 1.4);
    fill(pen, 'M-4-11H4L0-2Z', GOLD.base, '#241405', 1.2);
    fill(pen, 'M-7 18H7V25H-7Z', '#f0dfb4', '#241405', 1.6);
    line(pen, 'M-2.3 18V25M2.3 18V25', '#241405', 1.2);
  },
  pickaxe(pen, ink) {
    pen.rotate(0.55);
    haft(pen, -18, 32, 3);
    fill(
      pen,
      'M-27-8Q-16-27 0-27Q16-27 27-8Q14-17 0-17Q-14-17-27-8Z',
      lit(pen, ink, 0.55, [-20, -26, 18, -8]),
      ink.accent,
      1.8,
    );
  },
  needle(pen, ink) {
    line(pen, 'M20-20Q30 0 12 6Q-6 12 4 22Q10 28 18 24', GOLD.dark, 4.4);
    line(pen, 'M20-20Q30 0 12 6Q-6 12 4 22Q10 28 18 24', GOLD.base, 2.4);
    pen.rotate(0.75);
    fill(pen, 'M0 34L-3.4 6L-4-24Q0-32 4-24L3.4 6Z', across(pen, ink, 4), ink.accent, 1.8);
    fill(pen, disc(0, -21, 1.5, 4.4), ink.accent);
  },
  gear(pen, ink) {
    const teeth = new Path2D();
    for (let k = 0; k < 32; k++) {
      const radius = k % 4 < 2 ? 29 : 21.5,
        angle = ((k + 0.5) * FULL_TURN) / 32;
      teeth.lineTo(Math.cos(angle) * radius, Math.sin(angle) * radius);
    }
    teeth.closePath();
    fill(pen, teeth, lit(pen, ink, 0.55), ink.accent, 2);
    fill(pen, disc(0, 0, 8.5), ink.dark, ink.accent, 2);
    line(pen, 'M-15-7Q-12-14-5-16', ink.light, 2.8, 0.85);
  },
  shield(pen, ink) {
    fill(pen, shieldOutlinePath, makeLinearGradient(pen, -10, -26, 8, 27, threeTones(ink, 0.45)), ink.accent, 2.6);
    clearGlyphShadow(pen);
    pen.save();
    pen.scale(0.82, 0.82);
    line(pen, shieldOutlinePath, ink.light, 1.5, 0.75);
    pen.restore();
    fill(
      pen,
      disc(0, -2, 5.5),
      makeRadialGradient(pen, -1.5, -3.5, 6, [
        [0, ink.light],
        [1, ink.dark],
      ]),
      ink.accent,
      1.2,
    );
  },
  boot(pen, ink) {
    fill(pen, 'M-14-26L6-26L6 2Q22 4 25 15L25 21L-15 21Q-12 2-14-26Z', lit(pen, ink), ink.accent, 2);
    fill(pen, 'M-16 19L26 19L26 26L-16 26Z', ink.accent);
    clearGlyphShadow(pen);
    line(pen, 'M-13-19L6-19M-1-8L7-9M0-1L9-2M3 6L13 4', ink.light, 2, 0.75);
  },
  boarball(pen, ink) {
    fill(pen, disc(0, 0, 25), rounded(pen, { light: '#ffffff', base: '#e9e7de', dark: '#8f8a7c' }), ink.accent, 2.2);
    clearGlyphShadow(pen);
    fill(pen, 'M0-10L9.5-3L6 8L-6 8L-9.5-3Z', '#1d1b19');
    line(pen, 'M0-10L0-22M9.5-3L21-8M6 8L13 18M-6 8L-13 18M-9.5-3L-21-8', '#4a463f', 1.8);
    fill(
      pen,
      'M-6-24Q0-26 6-24L0-18ZM21-12Q26-2 24 4L17-3ZM-21-12Q-26-2-24 4L-17-3ZM17 18Q12 23 8 24L10 16ZM-17 18Q-12 23-8 24L-10 16Z',
      '#1d1b19',
    );
  },
  helm(pen, ink) {
    fill(pen, 'M-19 3Q-20-27 0-27Q20-27 19 3L16 24L5 27L5 8L-5 8L-5 27L-16 24Z', lit(pen, ink), ink.accent, 2.2);
    clearGlyphShadow(pen);
    fill(pen, 'M-15-1L15-1L14 5L4 6L3 22L-3 22L-4 6L-14 5Z', 'rgb(0 0 0 / .78)');
    line(pen, 'M-18-4Q0-10 18-4', ink.dark, 2.2);
    line(pen, 'M-10-20Q-4-25 3-24', ink.light, 2.6, 0.85);
  },
  chestplate(pen, ink) {
    fill(pen, 'M-9-24Q0-16 9-24L23-18L20 0Q17 16 14 25L-14 25Q-17 16-20 0L-23-18Z', lit(pen, ink), ink.accent, 2.2);
    clearGlyphShadow(pen);
    line(pen, 'M0-17L0 24M-16 4Q-8 10 0 5Q8 10 16 4', ink.dark, 2, 0.8);
    line(pen, 'M-19-15L-11-19', ink.light, 2.6, 0.9);
  },
  trousers(pen, ink) {
    fill(pen, 'M-16-26L16-26L19 26L5 26L0-4L-5 26L-19 26Z', lit(pen, ink), ink.accent, 2.2);
    clearGlyphShadow(pen);
    line(pen, 'M-16-18L16-18', ink.dark, 3, 0.8);
    line(pen, 'M-14-14L-15 22', ink.light, 1.6, 0.7);
  },
  belt(pen, ink) {
    fill(pen, 'M-29-9Q0-2 29-9L29 9Q0 16-29 9Z', lit(pen, ink, 0.5, [0, -9, 0, 14]), ink.accent, 2);
    clearGlyphShadow(pen);
    line(pen, 'M-27-4Q-18-1-12-1M27-4Q18-1 12-1', ink.light, 1.4, 0.7);
    fill(pen, 'M-11-11L11-11L11 16L-11 16Z', lit(pen, GOLD, 0.5, [-10, -10, 10, 16]), '#33210a', 2);
    fill(pen, 'M-5-5L5-5L5 10L-5 10Z', '#20140a');
    line(pen, 'M-6 2L5 2', GOLD.light, 2.4);
  },
  gauntlet(pen, ink) {
    fill(pen, 'M-14 26L-18 12L-13 2L-14-16L-8-24L9-24L15-14L13 2L18 12L14 26Z', lit(pen, ink), ink.accent, 2.2);
    clearGlyphShadow(pen);
    line(pen, 'M-13 3Q0 9 13 3M-15 13Q0 19 15 13', ink.dark, 2, 0.85);
    line(pen, 'M-5-22L-5-9M2-23L2-9M9-21L8-9', ink.dark, 1.8, 0.8);
    for (const x of [-9, -1.5, 5.5]) fill(pen, disc(x, -6, 2), ink.light, ink.accent, 0.8);
  },
  pauldron(pen, ink) {
    fill(pen, 'M-25 14Q-26-18 2-22Q24-18 26 4Q16 6 10 16Q-8 10-25 14Z', lit(pen, ink), ink.accent, 2.2);
    fill(pen, 'M-3-21L3-31L8-20Z', ink.accent);
    clearGlyphShadow(pen);
    line(pen, 'M-22 4Q-6-1 15 8M-18-7Q-2-11 21-2', ink.dark, 2.2, 0.8);
    line(pen, 'M-15-11Q-9-17-1-18', ink.light, 2.6, 0.85);
  },
} satisfies Record<string, GlyphPainter>;
