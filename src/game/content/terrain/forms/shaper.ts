import { lerp } from '../../shared/numbers';
import type { Bounds, Circle } from '../../zones/zoneDef';

/** One of the large forms of the built-in world: it takes a height and gives one back. */
export interface Shaper {
  /** Outside them it changes nothing. */
  bounds: Bounds;
  shape(x: number, z: number, height: number, seed: number): number;
}

/** The level that beds and shores of the built-in world are cut to. */
export const WATER_LEVEL = -4.3;

/** Moves ground that is higher than `level` toward it, and leaves lower ground alone. */
export function lowerTo(level: number, height: number, share: number): number {
  return height > level ? lerp(height, level, share) : height;
}

/** The rectangle round some circles, each grown by a margin. */
export function boundsAround(circles: readonly Circle[], margin = 0): Bounds {
  const edges = (edge: (circle: Circle, reach: number) => number) =>
    circles.map((circle) => edge(circle, circle.radius + margin));
  return {
    minX: Math.min(...edges(({ x }, reach) => x - reach)),
    maxX: Math.max(...edges(({ x }, reach) => x + reach)),
    minZ: Math.min(...edges(({ z }, reach) => z - reach)),
    maxZ: Math.max(...edges(({ z }, reach) => z + reach)),
  };
}
