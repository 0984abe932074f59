// Where the window opens: where it was, as long as something is drawn there and its title can be grabbed.
import type { Rectangle } from '../platform';
import { clamp, isNumber, isRecord } from '../records';

export const MIN_WINDOW_WIDTH = 1024;
export const MIN_WINDOW_HEIGHT = 720;
export const MAX_WINDOW_DIMENSION = 16384;
export const MIN_WINDOW_POSITION = -32768;
export const MAX_WINDOW_POSITION = 32767;
export const MIN_VISIBLE_WIDTH = 100;
export const MIN_VISIBLE_HEIGHT = 50;

export interface WindowRestore extends Rectangle {
  maximized: boolean;
  /** What was saved could be used. */
  restored: boolean;
}

interface UsableDisplay {
  id: unknown;
  workArea: Rectangle;
}

/** `Math.round` goes up at the halves too, but answers -0. */
const nearest = (value: number): number => Math.floor(value + 0.5);
const nearestWidth = (width: number): number => nearest(clamp(width, MIN_WINDOW_WIDTH, MAX_WINDOW_DIMENSION));
const nearestHeight = (height: number): number => nearest(clamp(height, MIN_WINDOW_HEIGHT, MAX_WINDOW_DIMENSION));
const nearestPosition = (at: number): number => nearest(clamp(at, MIN_WINDOW_POSITION, MAX_WINDOW_POSITION));

function readableBounds(value: unknown): Rectangle | null {
  if (!isRecord(value)) return null;
  const { x, y, width, height } = value;
  if (!isNumber(x) || !isNumber(y) || !isNumber(width) || !isNumber(height)) return null;
  return width > 0 && height > 0 ? { x, y, width, height } : null;
}

function usableDisplay(value: unknown): UsableDisplay | null {
  const display = isRecord(value) ? value : {};
  const workArea = readableBounds(display.workArea);
  const { id } = display;
  return workArea && id !== undefined && id !== null ? { id, workArea } : null;
}

const usableDisplays = (list: unknown): UsableDisplay[] =>
  Array.isArray(list) ? list.flatMap((display) => usableDisplay(display) ?? []) : [];

function overlap(a: Rectangle, b: Rectangle): { width: number; height: number } {
  return {
    width: Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x),
    height: Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y),
  };
}

export function boundsUsableOn(bounds: Rectangle, workArea: Rectangle): boolean {
  const { width, height } = overlap(bounds, workArea);
  return width >= MIN_VISIBLE_WIDTH && height >= MIN_VISIBLE_HEIGHT && bounds.y >= workArea.y;
}

function squaredDistanceToRect({ x, y }: { x: number; y: number }, area: Rectangle): number {
  const dx = Math.max(area.x - x, 0, x - (area.x + area.width));
  const dy = Math.max(area.y - y, 0, y - (area.y + area.height));
  return dx * dx + dy * dy;
}

export function nearestDisplay<D extends { workArea: Rectangle }>(
  displays: readonly D[],
  point: { x: number; y: number },
): D | null {
  let found: D | null = null;
  let least = Number.POSITIVE_INFINITY;
  for (const display of displays) {
    const distance = squaredDistanceToRect(point, display.workArea);
    if (distance < least) [found, least] = [display, distance];
  }
  return found;
}

function centeredDefaults(display: UsableDisplay | null, defaults: unknown): Rectangle {
  const size = isRecord(defaults) ? defaults : {};
  const wantedWidth = isNumber(size.width) ? size.width : MIN_WINDOW_WIDTH;
  const wantedHeight = isNumber(size.height) ? size.height : MIN_WINDOW_HEIGHT;
  if (!display) return { x: 0, y: 0, width: nearestWidth(wantedWidth), height: nearestHeight(wantedHeight) };
  const area = display.workArea;
  const width = nearestWidth(Math.min(wantedWidth, area.width));
  const height = nearestHeight(Math.min(wantedHeight, area.height));
  return {
    x: nearest(area.x + (area.width - width) / 2),
    y: nearest(area.y + (area.height - height) / 2),
    width,
    height,
  };
}

interface RestoreInput {
  saved?: unknown;
  displays?: unknown;
  primaryId?: unknown;
  defaults?: unknown;
}

export function resolveWindowRestore(input: RestoreInput = {}): WindowRestore {
  const displays = usableDisplays(input.displays);
  const saved = isRecord(input.saved) ? input.saved : {};
  const bounds = readableBounds(saved.windowBounds);
  const savedDisplay = displays.find(({ id }) => id === saved.displayId);
  if (bounds && savedDisplay && displays.some(({ workArea }) => boundsUsableOn(bounds, workArea))) {
    return {
      x: nearestPosition(bounds.x),
      y: nearestPosition(bounds.y),
      width: nearestWidth(bounds.width),
      height: nearestHeight(bounds.height),
      maximized: saved.maximized === true,
      restored: true,
    };
  }
  const primary = displays.find(({ id }) => id === input.primaryId) ?? displays[0] ?? null;
  const centre = bounds && { x: bounds.x + bounds.width / 2, y: bounds.y + bounds.height / 2 };
  const anchor = (centre && nearestDisplay(displays, centre)) ?? primary;
  return { ...centeredDefaults(anchor, input.defaults), maximized: false, restored: false };
}
