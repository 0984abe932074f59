// The ground under the maps, painted by the page's own routine, only ahead of time and finer.
import { createCanvas } from '@napi-rs/canvas';
import { builtinWorld, worldBounds } from '../../../src/game/content/builtinWorld';
import { DEFAULT_SEED } from '../../../src/game/content/shared/constants';
import { zoneRectangle } from '../../../src/game/content/terrain/chunk';
import { mapGroundSize, paintMapGround, shippedMaps } from '../../../src/game/content/terrain/paint/mapGround';
import type { ArtRow } from '../pipeline/artRow';

const QUALITY = 86;

export const rows: ArtRow[] = Object.entries(shippedMaps).map(([key, pixelsPerYard]) => ({
  path: `/map_bg/${key}.webp`,
  wave: 1,
  cost: 4,
  make() {
    // A key that names no zone, such as one for the whole world, finds nothing here, and the
    // picture then covers the world's bounds.
    const zone = builtinWorld.zones.find(({ id }) => id === key);
    const region = zone ? zoneRectangle(zone) : worldBounds;
    const { width, height } = mapGroundSize(region, pixelsPerYard);
    const canvas = createCanvas(width, height);
    const pen = canvas.getContext('2d');
    const image = pen.createImageData(width, height);
    // Array.from walks the returned steps to their end and drops their values; what counts is what
    // is left in `image`. It has to finish before putImageData copies the pixels to the canvas.
    Array.from(paintMapGround(image, region, DEFAULT_SEED));
    pen.putImageData(image, 0, 0);
    return canvas.encode('webp', QUALITY);
  },
}));
