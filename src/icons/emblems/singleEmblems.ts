// Emblems that stand alone, each for one honour.
import { roundBlank } from './medallions';
import {
  circle,
  DARK,
  disc,
  element,
  FACE,
  faceGradient,
  LIGHT,
  line,
  METAL,
  metalGradient,
  outline,
  path,
  picture,
  polygon,
} from './svg';

export function paintRoseEmblem(size: number): string {
  const mat = { hi: '#ff8fae', mid: '#e0355f', lo: '#5c0f26', faceHi: '#3a1020', faceLo: '#1c0810' };
  const ellipse = (rx: number, ry: number, more: object) =>
    element('ellipse', { cx: 32, cy: 29.5, rx, ry, fill: 'none', ...more });
  return picture(
    size,
    metalGradient(mat, 0.5, 0.6) + faceGradient(mat, 38, 30, 80),
    roundBlank(),
    path('M31 50Q21 51 17.5 41.5Q28 40.5 31 50ZM33 50Q43 51 46.5 41.5Q36 40.5 33 50Z', LIGHT),
    circle(32, 29.5, 11.4, LIGHT, outline(mat.lo, 1, 0.5)),
    ellipse(5, 11.2, outline(mat.mid, 1.2)),
    line('M21.6 25.4H42.4M21.6 33.6H42.4', mat.mid, 1.2),
    ellipse(17.5, 5.4, { ...outline(LIGHT, 1.5), transform: 'rotate(-18 32 29.5)' }),
  );
}

export function paintCrownEmblem(size: number): string {
  const mat = { hi: '#fff0b8', mid: '#e8b23c', lo: '#7a4c0e', faceHi: '#8a5c17', faceLo: '#3c250a' };
  const edge = outline(mat.lo, 1, 0.45);
  return picture(
    size,
    metalGradient(mat, 0.45, 0) + faceGradient(mat, 38, 30, 80),
    path(polygon(12, 31, 25), METAL, outline(DARK, 2)),
    disc(23.4, FACE, outline(DARK, 1.2, 0.6)),
    disc(22, 'none', outline(LIGHT, 1, 0.3)),
    path('M20.5 38.5L18 25L26 31L32 20L38 31L46 25L43.5 38.5Z', LIGHT, edge),
    circle(18, 23.6, 2.2, LIGHT, edge) + circle(32, 18.4, 2.9, LIGHT, edge) + circle(46, 23.6, 2.2, LIGHT, edge),
    path('M20.5 40H43.5V45.4H20.5Z', LIGHT, edge),
    ...['#e8b23c', '#e0355f', '#2268cf'].map((jewel, index) => circle(25.5 + 6.5 * index, 42.7, 1.7, jewel)),
  );
}

/** The reliquary curator's: a figure eight. */
export function reliquarySigilIconSvg(size = 128): string {
  const mat = { hi: '#fbeec2', mid: '#b99a52', lo: '#4e3a16', faceHi: '#24525a', faceLo: '#0b1f26' };
  const eight =
    'M32 32C36 26.5 38 24 40.5 24C47.2 24 47.2 40 40.5 40C38 40 36 37.5 32 32S26 24 23.5 24C16.8 24 16.8 40 23.5 40C26 40 28 37.5 32 32Z';
  return picture(
    size,
    metalGradient(mat, 0.5, 0.35) + faceGradient(mat, 42, 26, 90),
    disc(25, METAL, outline(DARK, 2.4)),
    disc(19, FACE, outline(DARK, 1.1, 0.55)),
    line('M20 20A17 17 0 0 1 40 15.6', '#fff', 1.6, 0.3),
    line(eight, '#06141a', 4.4) + line(eight, '#9ff0e0', 2.3),
    disc(2.6, LIGHT, outline('#06141a', 0.9, 0.7)),
  );
}
