// The five ways of a spirit. Each follows from its progress alone, so it is the same at any frame rate.

/** Yards from the anchor: along the way it faced when it came, to the left of that, and above the ground. */
export interface PathPoint {
  ahead: number;
  aside: number;
  up: number;
}

interface Path {
  put(point: PathPoint, progress: number): void;
  /** The progress at which it strikes. */
  strikesAt?: number;
}

const ease = (t: number): number => (1 - Math.cos(Math.PI * t)) / 2;
const LEAP = { from: 0.4, span: 0.45 };
const CIRCLE_RADIUS = 1.95; // yards

export type SpiritPath = 'rise' | 'lunge' | 'pounce' | 'circle' | 'swoop';

export const SPIRIT_PATHS: Record<SpiritPath, Path> = {
  rise: { put() {} },
  lunge: {
    strikesAt: 0.38,
    put(point, progress) {
      point.ahead = 6.4 * ease(progress) - 2.8;
    },
  },
  pounce: {
    strikesAt: LEAP.from + 0.55 * LEAP.span,
    put(point, progress) {
      const leap = Math.min(1, (progress - LEAP.from) / LEAP.span);
      point.ahead = leap < 0 ? -2.2 + 1.2 * ease(progress / LEAP.from) : -1 + 3.2 * leap;
      point.up = leap < 0 ? 0 : 1.7 * Math.sin(Math.PI * leap);
    },
  },
  circle: {
    put(point, progress) {
      const angle = -Math.PI / 2 + 1.5 * Math.PI * ease(progress);
      point.ahead = CIRCLE_RADIUS * Math.cos(angle);
      point.aside = CIRCLE_RADIUS * Math.sin(angle);
    },
  },
  swoop: {
    strikesAt: 0.42,
    put(point, progress) {
      point.ahead = 12 * progress - 6;
      point.up = Math.max(5.5 - 5 * Math.sin(Math.PI * progress), 1.55);
    },
  },
};
