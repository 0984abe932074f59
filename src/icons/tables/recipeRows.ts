// Recipes are written one to a line:
//
//   id   background/palette   layer+layer   effect effect
//
// A layer is a glyph, then as needed `:palette`, `@place`, and `(x,y,scale,turn)` of which any may stay empty.
// A further layer without a place of its own is a badge in the lower right corner, and the picture moves aside for it.

import { iconEffects } from '../glyphs/iconEffects';
import { iconGlyphs } from '../glyphs/iconGlyphs';
import { iconBackgrounds, iconPalettes } from '../palettes';
import {
  backdropMotif,
  badgeBottomRight,
  badgeTopLeft,
  badgeTopRight,
  type IconPrim,
  type IconRecipe,
  makeIconRecipe,
} from '../recipe';

export type RecipeTable = ReadonlyMap<string, IconRecipe>;
type Place = Omit<IconPrim, 'p'>;

/** Each place is one copy of the glyph or several. */
const places = {
  topLeft: [badgeTopLeft],
  topRight: [badgeTopRight],
  bottomRight: [badgeBottomRight],
  behind: [backdropMotif],
  over: [{}],
  inside: [{ s: 0.55 }],
  rain: [{ x: -11, y: -11, s: 0.6 }, { s: 0.72 }, { x: 11, y: 11, s: 0.84 }],
  volley: [{ x: -12, y: -12, s: 0.55 }, { s: 0.65 }, { x: 12, y: 12, s: 0.75 }],
  heap: [
    { y: -12, s: 0.58 },
    { x: -14, y: 10, s: 0.58 },
    { x: 14, y: 10, s: 0.58 },
  ],
  pair: [
    { x: -7, s: 0.85, rot: -0.5 },
    { x: 7, s: 0.85, rot: 0.5 },
  ],
  crossed: [{ s: 0.95 }, { s: 0.95, rot: Math.PI / 2 }],
} satisfies Record<string, Place[]>;
const CORNER_BADGE: Place = { ...badgeBottomRight, x: 18, y: 18, s: 0.52 };
const BESIDE_BADGE: Place = { x: -4, y: -4, s: 0.94 };

const LAYER = /^(\w+)(?::(\w+))?(?:@(\w+))?(?:\((.*)\))?$/;
const MEASURES = ['x', 'y', 's', 'rot'] as const;

function keyOf<Table extends object>(table: Table, name: string): keyof Table {
  if (!Object.hasOwn(table, name)) throw new Error(`Unknown name in an icon recipe: ${name}`);
  return name as keyof Table;
}

const hasPlace = (layer: string): boolean => /[@(]/.test(layer);

function readLayer(text: string, usualPlace: Place): IconPrim[] {
  const [, glyph = text, palette, place, measures] = LAYER.exec(text) ?? [];
  const own: IconPrim = { p: keyOf(iconGlyphs, glyph) };
  if (palette) own.pal = keyOf(iconPalettes, palette);
  for (const [at, value] of measures?.split(',').entries() ?? []) if (value) own[MEASURES[at]] = Number(value);
  const copies: Place[] = place ? places[keyOf(places, place)] : [measures ? {} : usualPlace];
  return copies.map((copy) => ({ ...copy, ...own }));
}

function readLayers(text: string): IconPrim[] {
  const layers = text.split('+');
  const main = layers.findIndex((layer) => !layer.includes('@behind'));
  const badged = layers.some((layer, at) => at > main && !hasPlace(layer));
  return layers.flatMap((layer, at) => readLayer(layer, at > main ? CORNER_BADGE : badged ? BESIDE_BADGE : {}));
}

export function readRecipeRows(...texts: string[]): RecipeTable {
  const table = new Map<string, IconRecipe>();
  for (const row of texts.flatMap((text) => text.trim().split('\n'))) {
    const [id, colours, layers, ...effects] = row.trim().split(/\s+/);
    if (!id) continue;
    if (table.has(id)) throw new Error(`Two icon recipes for ${id}`);
    const [background, palette] = colours.split('/');
    const fx = effects.map((effect) => keyOf(iconEffects, effect));
    table.set(
      id,
      makeIconRecipe(
        keyOf(iconBackgrounds, background),
        keyOf(iconPalettes, palette),
        layers ? readLayers(layers) : [],
        fx,
      ),
    );
  }
  return table;
}
