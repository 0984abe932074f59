// One projection for ground, markers, hover and drag: north (+z) is up, and +x lies to the left as it does in the view.
import { type Point, wrapAngle } from '../../game/content/shared/geometry';
import { clamp, followShare } from '../../game/content/shared/numbers';
import type { Bounds } from '../../game/content/zones/zoneDef';

/** In a map's own pixels, whatever size it is shown at. */
export interface MapPoint {
  mx: number;
  my: number;
}

export interface MapRect extends MapPoint {
  w: number;
  h: number;
}

export interface MapView {
  center: Point;
  /** Pixels to a yard. */
  scale: number;
  /** The side of the square. */
  size: number;
}

/** Clockwise from the top. */
export const COMPASS_POINTS = ['N', 'NE', 'E', 'SE', 'S', 'SW', 'W', 'NW'] as const;
export type CompassPoint = (typeof COMPASS_POINTS)[number];

/** Of a bearing in radians, clockwise from north. */
export function compassPointOf(bearing: number): CompassPoint {
  return COMPASS_POINTS[Math.round(bearing / (Math.PI / 4)) & 7];
}

const TURN_RATE = 18;
const LEAST_TURN = 0.01; // radians

/** A unit turns a tick at a time. What shows its facing goes after it smoothly, and begins with NaN. */
export function followFacing(shown: number, facing: number, dt: number): number {
  const gap = wrapAngle(facing - shown);
  return Math.abs(gap) > LEAST_TURN ? shown + gap * followShare(TURN_RATE, dt) : facing;
}

export function toMap({ center, scale, size }: MapView, { x, z }: Point): MapPoint {
  return { mx: size / 2 + (center.x - x) * scale, my: size / 2 + (center.z - z) * scale };
}

export function toWorld({ center, scale, size }: MapView, { mx, my }: MapPoint): Point {
  return { x: center.x - (mx - size / 2) / scale, z: center.z - (my - size / 2) / scale };
}

export function rectOf(view: MapView, { minX, maxX, minZ, maxZ }: Bounds): MapRect {
  return { ...toMap(view, { x: maxX, z: maxZ }), w: (maxX - minX) * view.scale, h: (maxZ - minZ) * view.scale };
}

export function isShown({ size }: MapView, { mx, my }: MapPoint, margin = 0): boolean {
  return mx >= -margin && my >= -margin && mx <= size + margin && my <= size + margin;
}

export function pixelsApart(a: MapPoint, b: MapPoint): number {
  return Math.hypot(a.mx - b.mx, a.my - b.my);
}

/** At zoom 1 the whole region is shown; closer in, the view stops at its edges. */
export function regionView(region: Bounds, size: number, zoom = 1, wanted: Point | null = null): MapView {
  const scale = (zoom * size) / Math.max(region.maxX - region.minX, region.maxZ - region.minZ);
  const half = size / 2 / scale;
  const within = (low: number, high: number, value: number | undefined) =>
    value === undefined || high - low <= 2 * half ? (low + high) / 2 : clamp(value, low + half, high - half);
  const center = { x: within(region.minX, region.maxX, wanted?.x), z: within(region.minZ, region.maxZ, wanted?.z) };
  return { center, scale, size };
}

/** The centre that brings a point of the world under a point of the map. */
export function centerPutting(point: Point, { mx, my }: MapPoint, scale: number, size: number): Point {
  return { x: point.x + (mx - size / 2) / scale, z: point.z + (my - size / 2) / scale };
}

/** Null while the canvas has no box. */
export function pointerOnMap(
  canvas: HTMLElement,
  size: number,
  { clientX, clientY }: { clientX: number; clientY: number },
): (MapPoint & { perClientPixel: number }) | null {
  const { left, top, width, height } = canvas.getBoundingClientRect();
  if (width === 0 || height === 0) return null;
  return { mx: ((clientX - left) * size) / width, my: ((clientY - top) * size) / height, perClientPixel: size / width };
}

/** The next of some steps; at either end it stays. */
export function stepped(steps: readonly number[], current: number, direction: number): number {
  return steps[clamp(steps.indexOf(current) + Math.sign(direction), 0, steps.length - 1)];
}
