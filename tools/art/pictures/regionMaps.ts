// The campaign's regions as small maps, for the guide.
import { createCanvas } from '@napi-rs/canvas';
import { installWorld } from '../../../src/game/content/activeWorld';
import { kal7ArcMaps } from '../../../src/game/content/kal7/arc/arcMaps';
import { profileWorldContent } from '../../../src/game/content/kal7/arc/campaignWorld';
import { kal7MapPlacements } from '../../../src/game/content/kal7/arc/placement';
import { DEFAULT_SEED } from '../../../src/game/content/shared/constants';
import type { Point } from '../../../src/game/content/shared/geometry';
import { FULL_TURN } from '../../../src/game/content/shared/numbers';
import { zoneRectangle } from '../../../src/game/content/terrain/chunk';
import { mapGroundSize, paintMapGround } from '../../../src/game/content/terrain/paint/mapGround';
import type { ArtRow } from '../pipeline/artRow';

/** Twice what the guide shows, for fine screens. */
const LONGER_SIDE = 560;
const QUALITY = 82;
/** Where people live, and where the story is played. */
const TOWN = { radius: 12, fill: '#ffc94d' };
/**
 * Radii are pixels of the finished picture, so marks are the same size for large and small
 * regions.
 */
const SITE = { radius: 6, fill: '#f3e6c4' };
const INK = '#4a3418';

export const rows: ArtRow[] = kal7ArcMaps.map(({ mapId, sequence }) => ({
  path: `/textures/regions/${mapId}.webp`,
  wave: 3,
  cost: 2,
  make() {
    // The world is installed before anything is painted, as `paintMapGround` is handed just the
    // image, the region and a seed. `sequence` counts from 1, hence the index less one here and
    // for the placements.
    const world = profileWorldContent();
    installWorld(world);
    const region = zoneRectangle(world.zones[sequence - 1]);
    const longest = Math.max(region.maxX - region.minX, region.maxZ - region.minZ);
    // A region of 1400 by 700 gets a scale of 0.4 and so about 560 by 280 pixels.
    const { width, height } = mapGroundSize(region, LONGER_SIDE / longest);
    const canvas = createCanvas(width, height);
    const pen = canvas.getContext('2d');
    const image = pen.createImageData(width, height);
    // Run to its end for what it does to `image`; the values it yields are dropped.
    Array.from(paintMapGround(image, region, DEFAULT_SEED));
    pen.putImageData(image, 0, 0);
    const { hub, sites } = kal7MapPlacements[sequence - 1];
    const scale = width / (region.maxX - region.minX);
    const mark = ({ x, z }: Point, { radius, fill }: typeof TOWN): void => {
      pen.beginPath();
      // A larger z lies higher on the map, so rows count down from `maxZ`.
      pen.arc((x - region.minX) * scale, (region.maxZ - z) * scale, radius, 0, FULL_TURN);
      pen.fillStyle = fill;
      pen.fill();
      pen.lineWidth = 3;
      pen.strokeStyle = INK;
      pen.stroke();
    };
    for (const { pos } of sites) mark(pos, SITE);
    // Last, so that no site covers the town.
    mark(hub, TOWN);
    return canvas.encode('webp', QUALITY);
  },
}));
