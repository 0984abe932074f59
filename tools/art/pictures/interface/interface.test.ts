import { loadImage } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { itemDefs } from '../../../../src/game/content/items/itemDefs';
import { auraIconUrl, itemIconUrl } from '../../../../src/icons/art';
import { type GlyphName, iconGlyphs } from '../../../../src/icons/glyphs/iconGlyphs';
import { makeIconRecipe } from '../../../../src/icons/recipe';
import { mobEffectAuraIcons } from '../../../../src/icons/tables/mobEffectAuraIcons';
import { artOf } from '../../testArt';
import { paintedIcon } from './iconCanvas';

const pictures = await artOf('icons', 'weaponIcons', 'brand', 'cursors', 'scenes');

test('every weapon and every effect of a creature has its file', () => {
  const weaponUrls = Object.values(itemDefs)
    .filter(({ kind }) => kind === 'weapon')
    .map(({ id }) => [id, itemIconUrl(id)]);
  const auraUrls = [...mobEffectAuraIcons.values()].map((id) => [id, auraIconUrl(id)]);
  expect([...weaponUrls, ...auraUrls].filter(([, url]) => !pictures.has(url ?? ''))).toEqual([]);
});

test.each([
  ['/ui/classes/mage.webp', 128, 128],
  ['/ui/items/worn_sword.webp', 128, 128],
  ['/ui/currency/honor.webp', 64, 64],
  ['/ui/cursors/talk-far.png', 32, 32],
  ['/ui/brand/title.webp', 1200, 360],
  ['/icon-192.png', 192, 192],
  ['/textures/loading/hollow-crypt-party.webp', 1920, 1080],
])('%s is a picture of %i by %i', async (path, width, height) => {
  const image = await loadImage(Buffer.from((await pictures.get(path)?.()) ?? []));
  expect([image.width, image.height]).toEqual([width, height]);
});

test('at 24 pixels any two glyphs differ in more than 6 % of the tile', () => {
  const side = 24;
  const pixelsOf = (glyph: GlyphName) =>
    paintedIcon(makeIconRecipe('storm', 'gold', [glyph]), '', side)
      .getContext('2d')
      .getImageData(0, 0, side, side).data;
  const glyphs = (Object.keys(iconGlyphs) as GlyphName[]).map((name) => ({ name, bytes: pixelsOf(name) }));
  const differing = (a: Uint8ClampedArray, b: Uint8ClampedArray) =>
    a.filter((red, at) => at % 4 === 0 && Math.abs(red - b[at]) > 24).length / side ** 2;
  const alike = glyphs.flatMap((one, k) =>
    glyphs
      .slice(0, k)
      .filter((other) => differing(one.bytes, other.bytes) <= 0.06)
      .map((other) => `${one.name} = ${other.name}`),
  );
  expect(alike).toEqual([]);
});
