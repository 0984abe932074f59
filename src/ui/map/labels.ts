// Keeping words and signs from covering each other.

import { clamp } from '../../game/content/shared/numbers';
import { type MapPoint, pixelsApart } from './projection';

const EDGE = 6; // pixels
// biome-ignore format: a table
const SPOTS = [
  { row: 0 }, { row: -1 }, { row: 1 }, { row: 0, side: 1 }, { row: 0, side: -1 }, { row: -2 }, { row: 2 },
  { row: -1, side: 1 }, { row: -1, side: -1 }, { row: 1, side: 1 }, { row: 1, side: -1 }, { row: -3 }, { row: 3 },
  { row: 0, side: 0.4 }, { row: 0, side: -0.4 }, { row: 1, side: 0.4 }, { row: 1, side: -0.4 },
  { row: -1, side: 0.4 }, { row: -1, side: -0.4 }, { row: 2, side: 1 }, { row: 2, side: -1 },
  { row: -2, side: 1 }, { row: -2, side: -1 },
];
const RINGS = 3;
// biome-ignore format: a table
const DIRECTIONS = [[1, 0], [-1, 0], [0, -1], [0, 1], [0.75, -0.75], [-0.75, -0.75], [0.75, 0.75], [-0.75, 0.75]];

export interface LabelBox {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

const overlap = (a: LabelBox, b: LabelBox) =>
  a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom;

/**
 * Moves each label up or down until it is clear of the earlier ones and of `taken`. `labelY` is the baseline. One with
 * `aside` may also stand beside its anchor, that many pixels from it. One without `hasRoom` has stayed where it was.
 */
export function stackMapLabels<Label extends MapPoint & { width: number; aside?: number }>(
  labels: readonly Label[],
  size: number,
  height: number,
  pad = 3,
  taken: readonly LabelBox[] = [],
): (Label & { labelX: number; labelY: number; hasRoom: boolean })[] {
  const boxes = [...taken];
  return labels.map((label) => {
    const half = label.width / 2;
    const spots = SPOTS.filter(({ side }) => !side || label.aside !== undefined).map(({ row, side = 0 }) => ({
      labelX: clamp(label.mx + side * (half + (label.aside ?? 0)), EDGE + half, size - EDGE - half),
      labelY: clamp(label.my + row * (height + pad), EDGE + height, size - EDGE),
    }));
    for (const { labelX, labelY } of spots) {
      // Labels one step apart touch and no more.
      const box = { left: labelX - half - pad, right: labelX + half + pad, top: labelY - height, bottom: labelY + pad };
      if (boxes.some((other) => overlap(box, other))) continue;
      boxes.push(box);
      return { ...label, labelX, labelY, hasRoom: true };
    }
    return { ...label, ...spots[0], hasRoom: false };
  });
}

/** The anchor if it is free, else the first free point on widening rings around it. */
export function placeMapLabel(
  anchor: MapPoint,
  placed: readonly MapPoint[],
  size: number,
  { edgeInset, separation }: { edgeInset: number; separation: number },
): MapPoint {
  const inset = (value: number) => clamp(value, edgeInset, size - edgeInset);
  const isFree = (point: MapPoint) =>
    inset(point.mx) === point.mx &&
    inset(point.my) === point.my &&
    placed.every((other) => pixelsApart(point, other) >= separation);
  if (isFree(anchor)) return { mx: anchor.mx, my: anchor.my };
  for (let ring = 1; ring <= RINGS; ring++) {
    const reach = (ring * separation) / 2;
    const free = DIRECTIONS.map(([x, y]) => ({ mx: anchor.mx + x * reach, my: anchor.my + y * reach })).find(isFree);
    if (free) return free;
  }
  return { mx: inset(anchor.mx), my: inset(anchor.my) };
}
