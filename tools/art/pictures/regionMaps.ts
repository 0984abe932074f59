// The campaign's regions as small maps, for the guide.
import { createCanvas } from '@napi-rs/canvas';
import { installWorld } from '../../../src/game/content/activeWorld';
import { kal7ArcMaps } from '../../../src/game/content/kal7/arc/arcMaps';
import { profileWorldContent } from '../../../src/game/content/kal7/arc/campaignWorld';
import { DEFAULT_SEED } from '../../../src/game/content/shared/constants';
import { zoneRectangle } from '../../../src/game/content/terrain/chunk';
import { mapGroundSize, paintMapGround } from '../../../src/game/content/terrain/mapGround';
import type { ArtRow } from '../pipeline/artRow';

/** Twice what the guide shows, for fine screens. */
const LONGER_SIDE = 560;
const QUALITY = 82;

export const rows: ArtRow[] = kal7ArcMaps.map(({ mapId, sequence }) => ({
  path: `/textures/regions/${mapId}.webp`,
  wave: 3,
  cost: 2,
  make() {
    const world = profileWorldContent();
    installWorld(world);
    const region = zoneRectangle(world.zones[sequence - 1]);
    const longest = Math.max(region.maxX - region.minX, region.maxZ - region.minZ);
    const { width, height } = mapGroundSize(region, LONGER_SIDE / longest);
    const canvas = createCanvas(width, height);
    const pen = canvas.getContext('2d');
    const image = pen.createImageData(width, height);
    Array.from(paintMapGround(image, region, DEFAULT_SEED));
    pen.putImageData(image, 0, 0);
    return canvas.encode('webp', QUALITY);
  },
}));
