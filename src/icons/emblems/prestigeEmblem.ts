import {
  around,
  circle,
  DARK,
  disc,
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
  repeat,
} from './svg';

const PIPS = { count: 9, radius: 19.2, degreesApart: 40 };

export function paintNinePipEmblem(accent: string, mid: string, lit: number, size: number): string {
  const mat = { hi: accent, mid, lo: '#160b22', faceHi: '#241536', faceLo: '#120a1c' };
  const { count, radius, degreesApart } = PIPS;
  const span = (lit - 1) * degreesApart;
  const arc = `M${around(radius, 0)}A${radius} ${radius} 0 ${Number(span > 180)} 1 ${around(radius, span)}`;
  const pip = (index: number) => {
    const [x, y] = around(radius, index * degreesApart);
    if (index >= lit) return circle(x, y, 2.1, '#120a18', outline(accent, 1, 0.3));
    return circle(x, y, 3.4, accent, { opacity: 0.35 }) + circle(x, y, 2.3, accent) + circle(x, y, 1, LIGHT);
  };
  return picture(
    size,
    metalGradient(mat, 0.55, 0.7) + faceGradient(mat, 42, 30, 85),
    path(polygon(8, 30, 24.6), METAL, outline(DARK, 2.2)),
    disc(23, FACE, outline(DARK, 1.2, 0.6)),
    disc(21.8, 'none', outline(LIGHT, 1, 0.2)),
    lit > 1 ? line(arc, accent, 1.6, 0.75) : '',
    repeat(count, pip),
    path('M32 22.5L37.4 30.5L32 43.5L26.6 30.5Z', LIGHT),
    line('M26.6 30.5H37.4M32 22.5V43.5', mid, 0.7),
    path('M32 26L34.8 30.5L32 38L29.2 30.5Z', accent, { opacity: 0.75 }),
  );
}

/** A pip is lit for each rank. Beyond the ninth, the figure beside it has to say. */
export const prestigeEmblem = (rank: number, size: number): string =>
  paintNinePipEmblem('#c79bff', '#6a35c0', Math.min(PIPS.count, rank), size);
