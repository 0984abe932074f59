// All zones at once: where each lies on the sheet, and the way from one to the next by keys.

import type { Point } from '../../game/content/shared/geometry';
import { zoneRectangle } from '../../game/content/terrain/chunk';
import { type Bounds, type ZoneDef, zoneAtOrNear } from '../../game/content/zones/zoneDef';
import { type MapPoint, type MapRect, rectOf, regionView, toMap } from './projection';

const COLUMNS = 4;
const GAP = 4; // pixels
const TOP_STRIP = 30;
const SEA_MARGIN = 10;
const ACROSS_COST = 4;

export interface ContinentRegion {
  zone: ZoneDef;
  rect: MapRect;
  labelX: number;
  labelY: number;
  isCurrent: boolean;
}

export interface ContinentLayout {
  /** Where the picture of the world lies; null for the grid of tiles that stands in for it. */
  image: MapRect | null;
  regions: ContinentRegion[];
  /** Null for a point that is off the sheet. */
  spotOf(point: Point): MapPoint | null;
}

const LEAST_SIDE = 40;

/** Whether each land would have room for its name on one picture of them all. Those far apart are shown as tiles. */
export function fitsOnePicture(zones: readonly ZoneDef[], bounds: Bounds, size: number): boolean {
  const view = regionView(bounds, size);
  return zones.every((zone) => {
    const { w, h } = rectOf(view, zoneRectangle(zone));
    return Math.min(w, h) >= LEAST_SIDE;
  });
}

function tileOf(index: number, count: number, size: number): MapRect {
  const rows = Math.max(1, Math.ceil(count / COLUMNS));
  const w = (size - GAP * (COLUMNS + 1)) / COLUMNS;
  const h = (size - TOP_STRIP - GAP * (rows + 1)) / rows;
  return {
    mx: GAP + (index % COLUMNS) * (w + GAP),
    my: TOP_STRIP + GAP + Math.floor(index / COLUMNS) * (h + GAP),
    w,
    h,
  };
}

/** `pictured` is what the picture of the world covers, when there is one. */
export function continentMapLayout(
  zones: readonly ZoneDef[],
  currentZoneId: string,
  size: number,
  pictured: Bounds | null,
): ContinentLayout {
  const view = pictured && regionView(pictured, size, 1 - (2 * SEA_MARGIN) / size);
  const regions = zones.map((zone, index) => {
    const rect = view ? rectOf(view, zoneRectangle(zone)) : tileOf(index, zones.length, size);
    return {
      zone,
      rect,
      labelX: rect.mx + rect.w / 2,
      labelY: rect.my + rect.h / 2,
      isCurrent: zone.id === currentZoneId,
    };
  });
  const image = view && rectOf(view, pictured);
  const spotOf = (point: Point) => {
    if (view && image) return holds(image, toMap(view, point)) ? toMap(view, point) : null;
    const { labelX, labelY, rect } = regions[zones.indexOf(zoneAtOrNear(zones, point.x, point.z))];
    return { mx: labelX, my: labelY + Math.min(14, rect.h / 4) };
  };
  return { image, regions, spotOf };
}

function holds({ mx, my, w, h }: MapRect, at: MapPoint): boolean {
  return at.mx >= mx && at.mx <= mx + w && at.my >= my && at.my <= my + h;
}

export function regionAt(regions: readonly ContinentRegion[], at: MapPoint): ContinentRegion | undefined {
  return regions.find(({ rect }) => holds(rect, at));
}

export const ARROWS: Record<string, [right: number, down: number]> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};
export const CONTINENT_KEYS = [...Object.keys(ARROWS), 'Home', 'End'];

/** Any key that doesn't move gives the zone that keys would start from. */
export function nextContinentZone(
  regions: readonly ContinentRegion[],
  hoveredId: string | null,
  key = '',
): string | null {
  const inOrder = regions.toSorted(
    (a, b) => a.labelY - b.labelY || a.labelX - b.labelX || a.zone.id.localeCompare(b.zone.id),
  );
  if (key === 'Home' || key === 'End') return inOrder.at(key === 'Home' ? 0 : -1)?.zone.id ?? null;
  const start =
    regions.find(({ zone }) => zone.id === hoveredId) ?? regions.find((each) => each.isCurrent) ?? inOrder.at(0);
  if (!start) return null;
  const [right, down] = ARROWS[key] ?? [0, 0];
  let best = { region: start, cost: Infinity };
  for (const region of regions) {
    const [dx, dy] = [region.labelX - start.labelX, region.labelY - start.labelY];
    const along = dx * right + dy * down;
    const cost = along + ACROSS_COST * Math.abs(dx * down + dy * right);
    if (along > 0 && cost < best.cost) best = { region, cost };
  }
  return best.region.zone.id;
}
