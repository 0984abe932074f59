import { clamp } from '../../../game/content/shared/numbers';

/** The centre, then the petals, in the order in which they stand for slots. */
export const DIRECTIONS = ['center', 'up', 'right', 'down', 'left'] as const;
export type Direction = (typeof DIRECTIONS)[number];

export interface RingPlacement {
  originX: number;
  originY: number;
  petals: readonly { direction: Direction; dx: number; dy: number }[];
}

const STEPS: Record<Direction, readonly [x: number, y: number]> = {
  center: [0, 0],
  up: [0, -1],
  right: [1, 0],
  down: [0, 1],
  left: [-1, 0],
};

/** Round the control, moved as far as it takes to keep every petal on the screen. */
export function ringPetalLayout({
  buttonCx,
  buttonCy,
  radius,
  petalHalf,
  margin = 0,
  viewportWidth,
  viewportHeight,
}: {
  buttonCx: number;
  buttonCy: number;
  radius: number;
  petalHalf: number;
  margin?: number;
  viewportWidth: number;
  viewportHeight: number;
}): RingPlacement {
  const reach = radius + petalHalf + margin;
  const within = (center: number, room: number) => (room >= 2 * reach ? clamp(center, reach, room - reach) : room / 2);
  return {
    originX: within(buttonCx, viewportWidth),
    originY: within(buttonCy, viewportHeight),
    petals: DIRECTIONS.map((direction) => {
      const [x, y] = STEPS[direction];
      return { direction, dx: x * radius, dy: y * radius };
    }),
  };
}

export interface StripPlacement {
  centers: readonly number[];
  pitch: number;
  /** It had to be pushed back onto the screen, perhaps over its own anchor. */
  clamped: boolean;
}

export function stripItemCenters({
  anchorX,
  itemSize,
  gap,
  count,
  direction = 'left',
  margin = 0,
  viewportWidth,
}: {
  anchorX: number;
  itemSize: number;
  gap: number;
  count: number;
  direction?: 'left' | 'right';
  margin?: number;
  viewportWidth: number;
}): StripPlacement {
  const pitch = itemSize + gap;
  if (count <= 0) return { centers: [], pitch, clamped: false };
  const way = direction === 'left' ? -1 : 1;
  const last = anchorX + way * pitch * count;
  const overflow = way < 0 ? margin - (last - itemSize / 2) : last + itemSize / 2 - (viewportWidth - margin);
  const back = overflow > 0 ? -way * overflow : 0;
  return {
    centers: Array.from({ length: count }, (_, i) => anchorX + way * pitch * (i + 1) + back),
    pitch,
    clamped: overflow > 0,
  };
}

type TapTarget = 'anchor' | 'item' | 'elsewhere';
/** An `action` anchor does something by itself; a `toggle` only opens its menu. */
export type AnchorRole = 'action' | 'toggle';

export type TapDecision =
  { kind: 'open' | 'default' | 'dismiss' | 'gesture' | 'none' } | { kind: 'choose'; index: number };

/** What a tap comes to that was no hold and no slide. */
export function gestureMenuTapDecision({
  target,
  tapMenus,
  open,
  anchorRole = 'action',
  index = -1,
}: {
  target: TapTarget;
  tapMenus: boolean;
  open: boolean;
  anchorRole?: AnchorRole;
  index?: number;
}): TapDecision {
  const isToggle = anchorRole === 'toggle';
  if (target === 'item') return open && index >= 0 ? { kind: 'choose', index } : { kind: 'none' };
  if (target === 'elsewhere') return { kind: open && (tapMenus || isToggle) ? 'dismiss' : 'none' };
  if (open && isToggle) return { kind: 'dismiss' };
  if (!tapMenus) return { kind: 'gesture' };
  return { kind: open ? 'default' : 'open' };
}

/** Milliseconds after which a resting finger opens a menu, and pixels after which a moving one does. */
export const HOLD_MS = 250;
export const FLICK_PX = 22;
