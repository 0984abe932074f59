// What the glyphs draw with. A glyph fills about ±30 units round the origin, y down, lit from the upper left:
// first the silhouette, which casts the shadow, then `clearGlyphShadow` and the inner lines.

import { FULL_TURN } from '../../game/content/shared/numbers';
import type { IconPalette } from '../palettes';

export type Pen = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;
/** May leave the pen in any state. */
export type GlyphPainter = (pen: Pen, ink: IconPalette) => void;

type Tones = Pick<IconPalette, 'base' | 'light' | 'dark'>;
type Stops = readonly (readonly [offset: number, colour: string])[];
type Paint = string | CanvasGradient;
/** SVG path data, or a path already built. */
type Outline = string | Path2D;

export const WOOD: Tones = { base: '#8a6234', light: '#c08f55', dark: '#3f2610' };
export const GOLD: Tones = { base: '#d9a13a', light: '#ffe6a0', dark: '#7a5212' };

export const flameOutlinePath = 'M0 26C-15 19-13 4-7-5C-10-13-3-19 2-26C3-16 11-13 13-2C15 11 10 21 0 26Z';
export const shieldOutlinePath = 'M0-26Q13-22 20-18Q20-2 16 10Q9 20 0 26Q-9 20-16 10Q-20-2-20-18Q-13-22 0-26Z';
export const flaredBarPath = (top: number, bottom: number): string =>
  `M-6 ${top}H6L3.2 ${top + 7}V${bottom - 7}L6 ${bottom}H-6L-3.2 ${bottom - 7}V${top + 7}Z`;

export function colorWithAlpha(colour: string, opacity: number): string {
  const [red, green, blue] = [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));
  return `rgba(${red},${green},${blue},${opacity})`;
}

export function withStops(gradient: CanvasGradient, stops: Stops): CanvasGradient {
  for (const [offset, colour] of stops) gradient.addColorStop(offset, colour);
  return gradient;
}

export const makeLinearGradient = (pen: Pen, x0: number, y0: number, x1: number, y1: number, stops: Stops) =>
  withStops(pen.createLinearGradient(x0, y0, x1, y1), stops);

export const makeRadialGradient = (pen: Pen, x: number, y: number, radius: number, stops: Stops) =>
  withStops(pen.createRadialGradient(x, y, 0, x, y, radius), stops);

export const threeTones = ({ light, base, dark }: Tones, middle: number): Stops => [
  [0, light],
  [middle, base],
  [1, dark],
];

/** A flat thing, shaded along a line. */
export const lit = (pen: Pen, tones: Tones, middle = 0.5, [x0, y0, x1, y1] = [-16, -22, 16, 24]) =>
  makeLinearGradient(pen, x0, y0, x1, y1, threeTones(tones, middle));

/** A bulging thing, shaded away from its hot spot. */
export const rounded = (pen: Pen, tones: Tones, x = -8, y = -10, radius = 36, middle = 0.5) =>
  makeRadialGradient(pen, x, y, radius, threeTones(tones, middle));

/** A blade or a shaft, shaded across its width. */
export const across = (pen: Pen, tones: Tones, halfWidth: number) =>
  lit(pen, tones, 0.55, [-halfWidth, 0, halfWidth, 0]);

export function roundRectPath(pen: Pen, x: number, y: number, width: number, height: number, radius: number): void {
  pen.beginPath();
  pen.roundRect(x, y, width, height, radius);
}

export function disc(x: number, y: number, radius: number, radiusY = radius, turn = 0): Path2D {
  const path = new Path2D();
  path.ellipse(x, y, radius, radiusY, turn, 0, FULL_TURN);
  return path;
}

const pathOf = (outline: Outline): Path2D => (typeof outline === 'string' ? new Path2D(outline) : outline);

export function line(pen: Pen, outline: Outline, paint: Paint, width: number, opacity = 1): void {
  pen.save();
  pen.globalAlpha *= opacity;
  pen.lineCap = pen.lineJoin = 'round';
  pen.strokeStyle = paint;
  pen.lineWidth = width;
  pen.stroke(pathOf(outline));
  pen.restore();
}

export function fill(pen: Pen, outline: Outline, paint: Paint, edge?: string, edgeWidth = 2): void {
  const path = pathOf(outline);
  pen.fillStyle = paint;
  pen.fill(path);
  if (!edge) return;
  // The edge casts no shadow of its own: it would fall on the filling and muddy it.
  pen.save();
  clearGlyphShadow(pen);
  line(pen, path, edge, edgeWidth);
  pen.restore();
}

export function clearGlyphShadow(pen: Pen): void {
  pen.shadowColor = 'transparent';
  pen.shadowBlur = pen.shadowOffsetX = pen.shadowOffsetY = 0;
}

/** From here on things glow instead of casting a shadow. */
export function shine(pen: Pen, colour: string, blur = 7): void {
  clearGlyphShadow(pen);
  pen.shadowColor = colour;
  pen.shadowBlur = blur;
}

export function glint(pen: Pen, x: number, y: number, radius = 3.4, opacity = 0.8): void {
  fill(pen, disc(x, y, radius, radius * 0.6, -0.7), colorWithAlpha('#ffffff', opacity));
}

export function haft(pen: Pen, from: number, to: number, halfWidth = 2.7): void {
  fill(pen, `M${-halfWidth} ${from}H${halfWidth}V${to}H${-halfWidth}Z`, across(pen, WOOD, halfWidth), '#241405', 1.4);
}
