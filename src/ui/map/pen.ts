import { FULL_TURN } from '../../game/content/shared/numbers';

// Strokes that all maps share.
export type Pen = CanvasRenderingContext2D;

export function penOf(canvas: HTMLCanvasElement, settings?: CanvasRenderingContext2DSettings): Pen {
  const pen = canvas.getContext('2d', settings);
  if (!pen) throw new Error('The browser gives no 2D context');
  return pen;
}

export function newPen(width: number, height = width, settings?: CanvasRenderingContext2DSettings): Pen {
  return penOf(Object.assign(document.createElement('canvas'), { width, height }), settings);
}

/** For who keeps what he has drawn: a driver that starts anew has forgotten it, also on canvases out of sight. */
export function whenEmptied(forget: () => void): void {
  globalThis.addEventListener?.('contextrestored', forget, true);
}

/** Clears a square canvas, to be drawn on as if it were `size` wide however many pixels it has. */
export function beginSheet(pen: Pen, size: number, pixels = pen.canvas.width): void {
  const { canvas } = pen;
  if (canvas.width !== pixels) canvas.width = canvas.height = pixels;
  pen.setTransform(pixels / size, 0, 0, pixels / size, 0, 0);
  pen.clearRect(0, 0, size, size);
  pen.lineCap = pen.lineJoin = 'round';
}

export function disc(pen: Pen, x: number, y: number, radius: number, colour: string): void {
  pen.fillStyle = colour;
  pen.beginPath();
  pen.arc(x, y, radius, 0, FULL_TURN);
  pen.fill();
}

export function ring(pen: Pen, x: number, y: number, radius: number, colour: string, width: number): void {
  pen.strokeStyle = colour;
  pen.lineWidth = width;
  pen.beginPath();
  pen.arc(x, y, radius, 0, FULL_TURN);
  pen.stroke();
}

export function fillShape(pen: Pen, outline: string, colour: string): void {
  pen.fillStyle = colour;
  pen.fill(new Path2D(outline));
}

export function strokeShape(pen: Pen, outline: string, colour: string, width: number): void {
  pen.strokeStyle = colour;
  pen.lineWidth = width;
  pen.stroke(new Path2D(outline));
}

export const TITLE_FACE = 'Cinzel, Georgia, serif';
export const TEXT_FACE = '"Alegreya Sans", system-ui, sans-serif';
