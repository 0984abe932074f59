/*
 * Merges the five glyph tables into one lookup, from which the names are derived. A key found in
 * two tables silently takes the later one, so names must differ across them.
 */
import { creatureGlyphs } from './creatures';
import { garmentGlyphs } from './garments';
import { gearGlyphs } from './gear';
import { goodsGlyphs } from './goods';
import { magicGlyphs } from './magic';
import type { GlyphPainter } from './strokes';

const allGlyphs = { ...gearGlyphs, ...garmentGlyphs, ...goodsGlyphs, ...creatureGlyphs, ...magicGlyphs };

export type GlyphName = keyof typeof allGlyphs;
export const iconGlyphs: Readonly<Record<GlyphName, GlyphPainter>> = allGlyphs;
