// The game's own icon painter, at work in Node.

import { type Canvas, createCanvas, Path2D } from '@napi-rs/canvas';
import type { Pen as IconPen } from '../../../../src/icons/glyphs/strokes';
import { type IconSurface, paintIconFrame } from '../../../../src/icons/paintIconFrame';
import type { IconRecipe } from '../../../../src/icons/recipe';

// The glyphs build their paths with the browser's global.
Object.assign(globalThis, { Path2D });

/** This canvas draws like a browser's, but its types are its own. */
export const iconPenOf = (canvas: Canvas): IconPen => canvas.getContext('2d') as unknown as IconPen;

export function paintedIcon(recipe: IconRecipe, seedText: string, size: number): Canvas {
  const canvas = createCanvas(size, size);
  paintIconFrame(canvas as unknown as IconSurface, recipe, seedText, size);
  return canvas;
}
