// The card's colours and faces, and its way of writing. All measures are card units: 1200 by 630.

export type Pen = CanvasRenderingContext2D;

export const PALETTE = {
  bgTop: '#232a45',
  bgBottom: '#0c0d16',
  gold: '#ffd766',
  goldDim: '#cfa850',
  cream: '#f4ecd6',
  muted: '#a9a48f',
  panel: 'rgba(6,8,18,0.55)',
  panelEdge: 'rgba(207,168,80,0.38)',
  frame: '#8a6524',
  frameInner: '#07080d',
  ink: '#1c1407',
};

export const displayFace = (size: number) => `700 ${size}px Cinzel, Georgia, serif`;
export const textFace = (weight: number, size: number) => `${weight} ${size}px "Alegreya Sans", "Segoe UI", sans-serif`;

/** `colour` is `#rrggbb`. */
export const withAlpha = (colour: string, alpha: number) =>
  colour +
  Math.round(alpha * 255)
    .toString(16)
    .padStart(2, '0');

export interface Writing {
  font: string;
  colour: string;
  maxWidth?: number;
  align?: CanvasTextAlign;
}

/** Below this share of its size a text is narrowed instead. */
const SMALLEST_SHARE = 0.62;

export function widthOf(pen: Pen, text: string, font: string): number {
  pen.font = font;
  return pen.measureText(text).width;
}

/** A text that is too wide is set smaller. Answers the width that it took. */
export function write(
  pen: Pen,
  text: string,
  x: number,
  y: number,
  { font, colour, maxWidth, align = 'left' }: Writing,
): number {
  const natural = widthOf(pen, text, font);
  const width = Math.min(natural, maxWidth ?? natural);
  const share = Math.max(SMALLEST_SHARE, width / natural);
  if (share < 1) pen.font = font.replace(/[\d.]+(?=px)/, (size) => String(Number(size) * share));
  pen.fillStyle = colour;
  pen.textAlign = align;
  pen.fillText(text, x, y, maxWidth);
  pen.textAlign = 'left';
  return width;
}

export function withShadow(pen: Pen, colour: string, blur: number, paint: () => void): void {
  pen.save();
  pen.shadowColor = colour;
  // A shadow takes no notice of the pen's scale.
  pen.shadowBlur = blur * pen.getTransform().a;
  paint();
  pen.restore();
}

export function shaded(gradient: CanvasGradient, ...colours: string[]): CanvasGradient {
  for (const [index, colour] of colours.entries()) gradient.addColorStop(index / (colours.length - 1), colour);
  return gradient;
}
