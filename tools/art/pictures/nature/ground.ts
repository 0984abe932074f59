/*
 * Lists the texture files made from six painted ground tiles: a colour picture for each, normal
 * maps for four, and two packed pictures that carry three grounds in their channels. Nothing is
 * painted while the list is built. Each row's make asks tile() for its painting, and the first
 * request paints it and keeps it for the other rows. Those rows share one canvas and one height
 * field, so they must only read them.
 */
import type { Canvas } from '@napi-rs/canvas';
import type { ArtRow } from '../../pipeline/artRow';
import { fieldOf, normalMap, pictureOf, reliefOf, resized } from '../brush';
import { cliffTile } from './cliffTile';
import { groundTiles, type Tile } from './groundTiles';

/**
 * Must equal the side the tiles are painted at, since the height fields are read by this width.
 */
const SIDE = 1024;
const painters = { ...groundTiles, rock: cliffTile };
type Ground = keyof typeof painters;

// Several files come from one painting.
const painted = new Map<Ground, Tile>();
function tile(ground: Ground): Tile {
  const known = painted.get(ground) ?? painters[ground]();
  painted.set(ground, known);
  return known;
}

const row = (file: string, cost: number, make: () => Uint8Array): ArtRow => ({
  path: `/textures/terrain/${file}`,
  wave: 1,
  cost,
  make,
});
const halfSize = (picture: Canvas): Uint8Array => resized(picture, SIDE / 2).toBuffer('image/jpeg', 90);

/**
 * The order counts: the first four also get a normal map, so mud and snow have none.
 */
const fileNames: [Ground, string][] = [
  ['grass', 'Grass001'],
  ['dirt', 'Ground023'],
  ['rock', 'Rock026'],
  ['sand', 'Ground080'],
  ['mud', 'Ground071'],
  ['snow', 'Snow010A'],
];
/**
 * The position is the channel in both packed pictures: grass red, dirt green, rock blue.
 */
const PACKED: Ground[] = ['grass', 'dirt', 'rock'];

export const rows: ArtRow[] = [
  ...fileNames.map(([ground, name]) =>
    row(`${name}_Color.jpg`, ground === 'rock' ? 5 : 2, () => {
      const { colour } = tile(ground);
      return ground === 'grass' || ground === 'rock' ? colour.toBuffer('image/jpeg', 80) : halfSize(colour);
    }),
  ),
  ...fileNames
    .slice(0, 4)
    .map(([ground, name]) =>
      row(`${name}_NormalGL.jpg`, ground === 'rock' ? 5 : 2, () =>
        halfSize(normalMap(tile(ground).heights, SIDE, tile(ground).bumps)),
      ),
    ),
  row('GroundAO_Packed.png', 9, () => {
    const reliefs = PACKED.map((ground) => reliefOf(tile(ground).heights, SIDE));
    const full = pictureOf(SIDE, SIDE, (pixel) => reliefs.map((relief) => relief[pixel] * 255));
    const half = resized(full, SIDE / 2);
    const channels = PACKED.map((_, channel) => fieldOf(half, channel));
    // Steps of 8 leave few distinct values, which PNG packs well: 0.5 gives 127.5 / 8, rounded to
    // 16, so 128.
    const inSteps = (pixel: number) => channels.map((channel) => Math.round((channel[pixel] * 255) / 8) * 8);
    return pictureOf(SIDE / 2, SIDE / 2, inSteps).toBuffer('image/png');
  }),
  // All that the cheap ground needs: the light and dark of three tiles, one a channel, around a mean of a half.
  row('GroundStrokes.jpg', 8, () => {
    const values = PACKED.map((ground) => fieldOf(resized(tile(ground).colour, SIDE / 2), 1));
    const means = values.map((field) => field.reduce((sum, value) => sum + value, 0) / field.length);
    // A pixel at its tile's mean gives 127.5, one at half the mean about 28, and one at 1.37 times
    // the mean already reaches 255.
    const relative = (pixel: number) => values.map((field, k) => 127.5 * (field[pixel] / means[k]) ** 2.2);
    return pictureOf(SIDE / 2, SIDE / 2, relative).toBuffer('image/jpeg', 95);
  }),
];
