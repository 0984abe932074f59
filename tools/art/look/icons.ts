// Icons at the sizes the game shows them: all glyphs, every table, and the small files of the interface.

import { type Canvas, createCanvas, type Image, loadImage } from '@napi-rs/canvas';
import { type GlyphName, iconGlyphs } from '../../../src/icons/glyphs/iconGlyphs';
import { type IconRecipe, makeIconRecipe } from '../../../src/icons/recipe';
import { abilityIconRecipes } from '../../../src/icons/tables/abilityIconRecipes';
import { auraIconRecipes } from '../../../src/icons/tables/auraIconRecipes';
import { crestIconRecipes } from '../../../src/icons/tables/crestIconRecipes';
import { itemIconRecipes } from '../../../src/icons/tables/itemIconRecipes';
import { paintedIcon } from '../pictures/interface/iconCanvas';
import type { Desk } from './sheets';

/**
 * Lays pictures on shelves, each with one height, and saves them as four sheets. Painted icons
 * come from recipes, the interface's own pictures from files on the desk. sheetOf first finds a
 * place for every picture and only then paints, because the canvas can't be made before its height
 * is known.
 */
const SHEET_WIDTH = 1500; // pixels
const GAP = 4; // pixels

type Shelf = [pictures: (Canvas | Image)[], height: number];

function sheetOf(shelves: Shelf[]): Uint8Array {
  const placed: [picture: Canvas | Image, x: number, y: number, width: number, height: number][] = [];
  let y = GAP;
  for (const [pictures, height] of shelves) {
    let x = GAP;
    for (const picture of pictures) {
      const width = (picture.width * height) / picture.height;
      // Square pictures of 96 pixels take 100 each, so fifteen fit: the last ends exactly at 1500,
      // and the sixteenth opens a new row.
      if (x + width > SHEET_WIDTH) [x, y] = [GAP, y + height + GAP];
      placed.push([picture, x, y, width, height]);
      x += width + GAP;
    }
    // Here y is still the top of the shelf's last row, so its height is added along with a wider
    // gap.
    y += height + 3 * GAP;
  }
  const sheet = createCanvas(SHEET_WIDTH, y);
  const pen = sheet.getContext('2d');
  pen.fillStyle = '#39415c';
  pen.fillRect(0, 0, SHEET_WIDTH, y);
  pen.imageSmoothingQuality = 'high';
  for (const place of placed) pen.drawImage(...place);
  return sheet.toBuffer('image/png');
}

/**
 * The size is that of painting, not of showing: recipes painted at 96 are scaled down by shelves
 * of 48, 40 or 24.
 */
const painted = (recipes: Iterable<IconRecipe>, size = 96) =>
  Array.from(recipes, (recipe) => paintedIcon(recipe, '', size));

export async function draw(desk: Desk): Promise<void> {
  // Promise.all keeps the order of the files, whichever is loaded first.
  const files = async (pattern: RegExp) =>
    Promise.all([...(await desk.files(pattern)).values()].map((file) => loadImage(file)));
  // All glyphs get the same two other arguments, so that the icons differ by glyph alone.
  const glyphs = Object.keys(iconGlyphs).map((glyph) => makeIconRecipe('storm', 'gold', [glyph as GlyphName]));
  desk.save(
    'glyphs.png',
    sheetOf([
      [painted(glyphs), 96],
      [painted(glyphs, 20), 20],
    ]),
  );
  desk.save('abilities.png', sheetOf([[painted(abilityIconRecipes.values()), 48]]));
  desk.save(
    'items.png',
    sheetOf([
      [painted(itemIconRecipes.values()), 48],
      [painted(crestIconRecipes.values()), 40],
      [painted(auraIconRecipes.values()), 24],
    ]),
  );
  desk.save(
    'interface.png',
    sheetOf([
      [await files(/^\/ui\/items\//), 96],
      [await files(/^\/ui\/(cursors|currency)\//), 32],
      [await files(/^\/(ui\/brand\/|icon-|ostravel-logo)/), 240],
    ]),
  );
}
