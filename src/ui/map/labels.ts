// Keeping words and signs from covering each other.

import { clamp } from '../../game/content/shared/numbers';
import { type MapPoint, pixelsApart } from './projection';

const EDGE = 6; // pixels
const STACK_ORDER = [0, -1, 1, -2, 2, -3, 3];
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

/** Moves each label up or down until it is clear of the earlier ones and of `taken`. `labelY` is the baseline. */
export function stackMapLabels<Label extends MapPoint & { width: number }>(
  labels: readonly Label[],
  size: number,
  height: number,
  pad = 3,
  taken: readonly LabelBox[] = [],
): (Label & { labelX: number; labelY: number })[] {
  const boxes = [...taken];
  return labels.map((label) => {
    const half = label.width / 2;
    const labelX = clamp(label.mx, EDGE + half, size - EDGE - half);
    const baseline = (steps: number) => clamp(label.my + steps * (height + pad), EDGE + height, size - EDGE);
    for (const labelY of STACK_ORDER.map(baseline)) {
      // Labels one step apart touch and no more.
      const box = { left: labelX - half - pad, right: labelX + half + pad, top: labelY - height, bottom: labelY + pad };
      if (boxes.some((other) => overlap(box, other))) continue;
      boxes.push(box);
      return { ...label, labelX, labelY };
    }
    return { ...label, labelX, labelY: baseline(0) };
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
