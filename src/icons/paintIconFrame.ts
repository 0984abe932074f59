import { fnv1aHash, SeededRandom } from '../game/content/shared/random';
import { iconEffects } from './glyphs/iconEffects';
import { iconGlyphs } from './glyphs/iconGlyphs';
import {
  colorWithAlpha,
  makeLinearGradient,
  makeRadialGradient,
  type Pen,
  roundRectPath,
  withStops,
} from './glyphs/strokes';
import { iconBackgrounds, iconPalettes } from './palettes';
import type { IconRecipe } from './recipe';

/** A canvas of the page, of a worker or of the art tools. */
export interface IconSurface {
  width: number;
  height: number;
  getContext(kind: '2d', options?: CanvasRenderingContext2DSettings): Pen | null;
}

const TILE = 100; // units
const SPECKS = 40;
/** The picture is enlarged as a whole inside its frame: at 20 pixels an empty margin is all one would see. */
const PICTURE_ZOOM = 1.2;

function paintGround(pen: Pen, [centre, middle, rim]: string[], seedText: string): void {
  pen.fillStyle = makeRadialGradient(pen, 35, 30, 85, [
    [0, centre],
    [0.55, middle],
    [1, rim],
  ]);
  pen.fillRect(0, 0, TILE, TILE);
  pen.fillStyle = withStops(pen.createRadialGradient(50, 50, 55, 50, 50, 85), [
    [0, 'rgba(0,0,0,0)'],
    [1, 'rgba(0,0,0,0.45)'],
  ]);
  pen.fillRect(0, 0, TILE, TILE);
  const random = new SeededRandom(fnv1aHash(seedText));
  for (let speck = 0; speck < SPECKS; speck++) {
    pen.fillStyle = speck % 2 === 0 ? 'rgba(0,0,0,0.06)' : 'rgba(255,255,255,0.04)';
    pen.fillRect(random.range(2, 98), random.range(2, 98), 1.4, 1.4);
  }
}

/** Glyphs and effects round the pen's origin, without a tile. */
export function paintIconLayers(pen: Pen, { pal, prims, fx = [] }: IconRecipe): void {
  const ink = iconPalettes[pal];
  if (fx.includes('glow')) iconEffects.glow(pen, ink);
  for (const prim of prims) {
    pen.save();
    pen.translate(prim.x ?? 0, prim.y ?? 0);
    pen.rotate(prim.rot ?? 0);
    pen.scale(prim.s || 1, prim.s || 1);
    pen.globalAlpha = prim.alpha || 1;
    // A canvas measures shadows in pixels, whatever its scale: small icons get the stronger relief they need.
    pen.shadowColor = 'rgba(0,0,0,0.6)';
    pen.shadowBlur = 3;
    pen.shadowOffsetX = 1;
    pen.shadowOffsetY = 2;
    iconGlyphs[prim.p](pen, prim.pal ? iconPalettes[prim.pal] : ink);
    pen.restore();
  }
  for (const effect of fx) if (effect !== 'glow') iconEffects[effect](pen, ink);
}

function strokeRim(pen: Pen, inset: number, radius: number, width: number, paint: string | CanvasGradient): void {
  roundRectPath(pen, inset, inset, TILE - 2 * inset, TILE - 2 * inset, radius);
  pen.lineWidth = width;
  pen.strokeStyle = paint;
  pen.stroke();
}

/** Sizes the canvas and paints the icon: a rounded tile lit from the upper left, its picture, a bevelled rim. */
export function paintIconFrame(canvas: IconSurface, recipe: IconRecipe, seedText: string, size: number): void {
  canvas.width = canvas.height = size;
  // Icons are encoded at once; on the graphics card each would wait for the frame that is being drawn.
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  if (!pen) throw new Error('2D canvas context is unavailable');
  const ground = iconBackgrounds[recipe.bg];
  pen.scale(size / TILE, size / TILE);

  pen.save();
  paintGround(pen, ground, seedText);
  pen.translate(TILE / 2, TILE / 2);
  pen.scale(PICTURE_ZOOM, PICTURE_ZOOM);
  paintIconLayers(pen, recipe);
  pen.restore();

  // Cut out afterwards instead of clipped: a worker's canvas smooths the edge of a clip otherwise than the page's.
  pen.globalCompositeOperation = 'destination-in';
  roundRectPath(pen, 0.5, 0.5, 99, 99, 12);
  pen.fill();
  pen.globalCompositeOperation = 'source-over';

  const bevel = makeLinearGradient(pen, 0, 0, TILE, TILE, [
    [0, 'rgba(255,255,255,0.28)'],
    [0.5, 'rgba(255,255,255,0.05)'],
    [0.55, 'rgba(0,0,0,0.1)'],
    [1, 'rgba(0,0,0,0.55)'],
  ]);
  strokeRim(pen, 1, 11, 2, '#000000');
  strokeRim(pen, 2.4, 10, 1.5, bevel);
  strokeRim(pen, 3.6, 9, 1, colorWithAlpha(ground[0], 0.22));
}
