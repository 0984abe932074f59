import { FULL_TURN } from '../../../game/content/shared/numbers';
import { mapPalette } from '../palette';
import { newPen, type Pen } from '../pen';
import { drawEdgeTicks, drawLockBadge, drawRankBadge, markerGlyphs, stateOverlays } from './glyphs';
import type { MapMarkerArt } from './semantics';

/** Enough for the largest marker on a dense screen. */
const SPRITE_PIXELS = 48;
const UNIT = SPRITE_PIXELS / 24;
const KEYLINE = 1.4 * UNIT;
const KEYLINE_COPIES = 12;

const sprites = new Map<string, HTMLCanvasElement>();

function inGlyphSpace(pen: Pen, paint: () => void): void {
  pen.save();
  pen.setTransform(UNIT, 0, 0, UNIT, SPRITE_PIXELS / 2, SPRITE_PIXELS / 2);
  pen.lineCap = pen.lineJoin = 'round';
  paint();
  pen.restore();
}

function recolour(pen: Pen, colour: string, strength: number): void {
  pen.save();
  Object.assign(pen, { globalCompositeOperation: 'source-atop', globalAlpha: strength, fillStyle: colour });
  pen.fillRect(0, 0, SPRITE_PIXELS, SPRITE_PIXELS);
  pen.restore();
}

function buildSprite({ id, state, locked, rank, bountiful }: MapMarkerArt, tint?: string): HTMLCanvasElement {
  const palette = mapPalette();
  const glyph = newPen(SPRITE_PIXELS);
  inGlyphSpace(glyph, () => markerGlyphs[id](glyph, palette));
  if (tint) recolour(glyph, tint, 1);
  if (state && state !== 'active') recolour(glyph, palette.neutralFallback, 0.8);

  const pen = newPen(SPRITE_PIXELS);
  for (let copy = 0; copy < KEYLINE_COPIES; copy++) {
    const angle = (copy / KEYLINE_COPIES) * FULL_TURN;
    pen.drawImage(glyph.canvas, KEYLINE * Math.cos(angle), KEYLINE * Math.sin(angle));
  }
  recolour(pen, palette.keyline, 1);
  pen.drawImage(glyph.canvas, 0, 0);
  inGlyphSpace(pen, () => {
    if (state) stateOverlays[state](pen, palette);
    if (locked) drawLockBadge(pen, palette);
    if (rank) drawRankBadge(pen, palette, rank);
    if (bountiful) drawEdgeTicks(pen, palette);
  });
  return pen.canvas;
}

/** Painted once with its dark rim and its badges, then only copied. */
export function markerSprite(art: MapMarkerArt, tint?: string): HTMLCanvasElement {
  const key = `${art.id} ${art.state} ${art.locked} ${art.rank} ${art.bountiful} ${tint}`;
  const sprite = sprites.get(key) ?? buildSprite(art, tint);
  sprites.set(key, sprite);
  return sprite;
}
