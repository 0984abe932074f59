// The icons that the client asks for by address. Same painter, same recipes: a file and the drawn icon look alike.

import { createCanvas } from '@napi-rs/canvas';
import {
  auraIconUrl,
  crestIconUrl,
  currencyIconIds,
  currencyIconUrl,
  HEROIC_MARK_URL,
  skillArtIds,
  skillIconUrl,
} from '../../../../src/icons/art';
import { paintIconLayers } from '../../../../src/icons/paintIconFrame';
import { type IconKind, iconSeedText } from '../../../../src/icons/recipe';
import { resolveIconRecipe } from '../../../../src/icons/resolveIconRecipe';
import { auraArtRecipes } from '../../../../src/icons/tables/auraIconRecipes';
import { crestIconRecipes } from '../../../../src/icons/tables/crestIconRecipes';
import type { ArtRow } from '../../pipeline/artRow';
import { iconPenOf, paintedIcon } from './iconCanvas';

const TILE_SIDE = 128; // pixels
const INLINE_SIDE = 64; // pixels
const QUALITY = 90;

const tile = (kind: IconKind, id: string) =>
  paintedIcon(resolveIconRecipe(kind, id), iconSeedText(kind, id, TILE_SIDE), TILE_SIDE);

/** The glyph alone, to stand in a line of text. */
function inline(id: string) {
  const canvas = createCanvas(INLINE_SIDE, INLINE_SIDE);
  const pen = iconPenOf(canvas);
  pen.translate(INLINE_SIDE / 2, INLINE_SIDE / 2);
  paintIconLayers(pen, { ...resolveIconRecipe('item', id), fx: [] });
  return canvas;
}

function filesOf(ids: Iterable<string>, urlOf: (id: string) => string | null, paint: typeof inline): ArtRow[] {
  return [...ids].flatMap((id) => {
    const path = urlOf(id);
    return path ? [{ path, wave: 1, cost: 0.01, make: () => paint(id).encode('webp', QUALITY) }] : [];
  });
}

export const rows: ArtRow[] = [
  ...filesOf(crestIconRecipes.keys(), crestIconUrl, (id) => tile('crest', id)),
  ...filesOf(skillArtIds, skillIconUrl, (id) => tile('ability', id)),
  ...filesOf(auraArtRecipes.keys(), auraIconUrl, (id) => tile('aura', id)),
  ...filesOf(currencyIconIds, currencyIconUrl, inline),
  ...filesOf(['heroic_mark'], () => HEROIC_MARK_URL, inline),
];
