import { creatureGlyphs } from './creatures';
import { gearGlyphs } from './gear';
import { goodsGlyphs } from './goods';
import { magicGlyphs } from './magic';
import type { GlyphPainter } from './strokes';

const allGlyphs = { ...gearGlyphs, ...goodsGlyphs, ...creatureGlyphs, ...magicGlyphs };

export type GlyphName = keyof typeof allGlyphs;
export const iconGlyphs: Readonly<Record<GlyphName, GlyphPainter>> = allGlyphs;
