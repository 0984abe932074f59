import { FULL_TURN } from '../../../game/content/shared/numbers';
import { mapPalette } from '../palette';
import { newPen, type Pen, whenEmptied } from '../pen';
import type { MapPoint } from '../projection';
import { drawCount, drawEdgeTicks, drawLockBadge, drawRankBadge, markerGlyphs, stateOverlays } from './glyphs';
import type { MapMarkerArt } from './semantics';

/** Glyphs are drawn on a square of this side. */
const GLYPH_SIDE = 24;
const KEYLINE = 1.4;
const KEYLINE_COPIES = 12;

/** A window that is being pulled larger asks for one size after the other. */
const KEPT_SPRITES = 400;

const sprites = new Map<string, HTMLCanvasElement>();
whenEmptied(() => sprites.clear());

function inGlyphSpace(pen: Pen, paint: () => void): void {
  const side = pen.canvas.width;
  pen.save();
  pen.setTransform(side / GLYPH_SIDE, 0, 0, side / GLYPH_SIDE, side / 2, side / 2);
  pen.lineCap = pen.lineJoin = 'round';
  paint();
  pen.restore();
}

function recolour(pen: Pen, colour: string, strength: number): void {
  pen.save();
  Object.assign(pen, { globalCompositeOperation: 'source-atop', globalAlpha: strength, fillStyle: colour });
  pen.fillRect(0, 0, pen.canvas.width, pen.canvas.width);
  pen.restore();
}

function buildSprite(
  { id, state, locked, rank, bountiful, count }: MapMarkerArt,
  pixels: number,
  tint?: string,
): HTMLCanvasElement {
  const palette = mapPalette();
  const glyph = newPen(pixels);
  inGlyphSpace(glyph, () => markerGlyphs[id](glyph, palette));
  if (tint) recolour(glyph, tint, 1);
  if (state && state !== 'active') recolour(glyph, palette.neutralFallback, 0.8);

  const pen = newPen(pixels);
  const rim = (KEYLINE * pixels) / GLYPH_SIDE;
  for (let copy = 0; copy < KEYLINE_COPIES; copy++) {
    const angle = (copy / KEYLINE_COPIES) * FULL_TURN;
    pen.drawImage(glyph.canvas, rim * Math.cos(angle), rim * Math.sin(angle));
  }
  // A class may have the colour of a foe.
  recolour(pen, id === 'party-member' ? 'white' : palette.keyline, 1);
  pen.drawImage(glyph.canvas, 0, 0);
  inGlyphSpace(pen, () => {
    if (state) stateOverlays[state](pen, palette);
    if (locked) drawLockBadge(pen, palette);
    if (rank) drawRankBadge(pen, palette, rank);
    if (bountiful) drawEdgeTicks(pen, palette);
    if (count) drawCount(pen, palette, count);
  });
  return pen.canvas;
}

/** Painted once with its dark rim and its badges, then only copied. */
function markerSprite(art: MapMarkerArt, pixels: number, tint?: string): HTMLCanvasElement {
  const key = `${pixels} ${art.id} ${art.state} ${art.locked} ${art.rank} ${art.bountiful} ${art.count} ${tint}`;
  const known = sprites.get(key);
  if (known) return known;
  if (sprites.size >= KEPT_SPRITES) sprites.clear();
  const sprite = buildSprite(art, pixels, tint);
  sprites.set(key, sprite);
  return sprite;
}

/**
 * A sign is as many pixels wide as its sprite and begins on a whole one, for at this size any filtering would blur it.
 * What is turned must be filtered, so it has more of them.
 */
export function stampMarker(
  pen: Pen,
  { art, tint, turn }: { art: MapMarkerArt; tint?: string; turn?: number },
  { mx, my }: MapPoint,
  size: number,
): void {
  const { a: density, e, f } = pen.getTransform();
  const pixels = Math.round(size * density);
  const x = mx * density + e;
  const y = my * density + f;
  pen.save();
  pen.resetTransform();
  if (turn === undefined) {
    const sprite = markerSprite(art, pixels, tint);
    pen.drawImage(sprite, Math.round(x - pixels / 2), Math.round(y - pixels / 2));
  } else {
    pen.translate(x, y);
    pen.rotate(turn);
    pen.drawImage(markerSprite(art, 2 * pixels, tint), -pixels / 2, -pixels / 2, pixels, pixels);
  }
  pen.restore();
}
