// A rain of fire is planned at once from its cue alone, so that all who watch see the same rocks.
import type { Id } from '../../../../game/content/shared/constants';
import type { Point } from '../../../../game/content/shared/geometry';
import { clamp, FULL_TURN } from '../../../../game/content/shared/numbers';
import { hash } from '../base/timing';

export interface Fragment extends Point {
  /** Seconds from the rain's beginning to its launch. */
  at: number;
  fallDuration: number;
  rockScale: number;
  impactRadius: number;
  seed: number;
}

interface Rain extends Point {
  radius: number;
  duration: number;
  sourceId: Id;
  densityScale: number;
}

/** In the order of their launch; the last lands before the rain ends. */
export function planFelMeteorShower({ x, z, radius, duration, sourceId, densityScale }: Rain): Fragment[] {
  const seconds = Math.max(0.1, duration);
  const count = Math.max(14, Math.round(clamp(Math.round(5.5 * seconds), 24, 40) * clamp(densityScale, 0.4, 1)));
  const seed = 17 * sourceId + 31 * Math.round(x) + 47 * Math.round(z);
  return Array.from({ length: count }, (_, k) => {
    const angle = FULL_TURN * hash(seed + 5.17 * k);
    const distance = 0.9 * radius * Math.sqrt(hash(seed + 7.31 * k + 2));
    const rockScale = 0.24 + 0.24 * hash(seed + 11.9 * k);
    const fallDuration = 0.48 + 0.34 * hash(seed + 13.7 * k);
    return {
      x: x + distance * Math.cos(angle),
      z: z + distance * Math.sin(angle),
      at: (k / count) * Math.max(0.05, seconds - fallDuration),
      fallDuration,
      rockScale,
      impactRadius: 0.65 + 1.8 * rockScale,
      seed: seed + 19 * k,
    };
  }).sort((a, b) => a.at - b.at || a.seed - b.seed);
}
