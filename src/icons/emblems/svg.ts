// The strokes that all emblems are made of. Each is an SVG over a view of 64 by 64, handed out as a picture's address.

/** `hi`, `mid` and `lo` are the metal's; the other two the enamel's that it holds. */
export interface Material {
  hi: string;
  mid: string;
  lo: string;
  faceHi: string;
  faceLo: string;
}

type Attributes = Record<string, string | number>;
export type Stop = [offset: number, colour: string, opacity?: number];

export const DARK = '#1c140a';
export const LIGHT = '#fff6df';
export const METAL = 'url(#m)';
export const FACE = 'url(#f)';
export const CENTRE = 32;

export function element(tag: string, attributes: Attributes, inside = ''): string {
  const written = Object.entries(attributes).map(([name, value]) => ` ${name}="${value}"`);
  return `<${tag}${written.join('')}>${inside}</${tag}>`;
}

export const outline = (stroke: string, width: number, opacity = 1): Attributes => ({
  stroke,
  'stroke-width': width,
  'stroke-opacity': opacity,
});

export const path = (d: string, fill: string, more: Attributes = {}) => element('path', { d, fill, ...more });
export const line = (d: string, colour: string, width: number, opacity = 1) =>
  path(d, 'none', outline(colour, width, opacity));
export const circle = (cx: number, cy: number, r: number, fill: string, more: Attributes = {}) =>
  element('circle', { cx, cy, r, fill, ...more });
export const disc = (r: number, fill: string, more?: Attributes) => circle(CENTRE, CENTRE, r, fill, more);

export const repeat = (count: number, paint: (index: number) => string): string =>
  Array.from({ length: count }, (_, index) => paint(index)).join('');

/** Degrees, clockwise from the top. */
export function around(radius: number, degrees: number): [x: number, y: number] {
  const angle = (degrees * Math.PI) / 180;
  const round = (value: number) => Number(value.toFixed(2));
  return [round(CENTRE + radius * Math.sin(angle)), round(CENTRE - radius * Math.cos(angle))];
}

/** A corner at the top; with two radii, a star. */
export function polygon(corners: number, ...radii: number[]): string {
  const count = corners * radii.length;
  return `${repeat(count, (at) => `${at ? 'L' : 'M'}${around(radii[at % radii.length], (360 * at) / count)}`)}Z`;
}

const stopsOf = (stops: Stop[]) =>
  stops
    .map(([offset, colour, opacity = 1]) => element('stop', { offset, 'stop-color': colour, 'stop-opacity': opacity }))
    .join('');

/** From the top left corner to `toX` of the way along the bottom. */
export const metalGradient = ({ hi, mid, lo }: Pick<Material, 'hi' | 'mid' | 'lo'>, middle: number, toX: number) =>
  element(
    'linearGradient',
    { id: 'm', x1: 0, y1: 0, x2: toX, y2: 1 },
    stopsOf([
      [0, hi],
      [middle, mid],
      [1, lo],
    ]),
  );

/** Centre and radius are percentages. */
export const radialGradient = (id: string, [x, y, radius]: [number, number, number], ...stops: Stop[]) =>
  element('radialGradient', { id, cx: `${x}%`, cy: `${y}%`, r: `${radius}%` }, stopsOf(stops));

export const faceGradient = ({ faceHi, faceLo }: Material, x: number, y: number, radius: number) =>
  radialGradient('f', [x, y, radius], [0, faceHi], [1, faceLo]);

export function picture(size: number, gradients: string, ...layers: string[]): string {
  const frame = { xmlns: 'http://www.w3.org/2000/svg', width: size, height: size, viewBox: '0 0 64 64' };
  const pen = { 'stroke-linecap': 'round', 'stroke-linejoin': 'round' };
  const svg = element('svg', { ...frame, ...pen }, element('defs', {}, gradients) + layers.join(''));
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}
