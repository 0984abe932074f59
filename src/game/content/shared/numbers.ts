// The small arithmetic that rules, picture, interface and art tools all share.

/** In radians. */
export const FULL_TURN = 2 * Math.PI;

/** The lower bound wins where there is no room between the two. */
export function clamp(value: number, low: number, high: number): number {
  return Math.max(low, Math.min(value, high));
}

export function clamp01(value: number): number {
  return clamp(value, 0, 1);
}

export function lerp(from: number, to: number, share: number): number {
  return from + (to - from) * share;
}

export function smoothstep(from: number, to: number, value: number): number {
  const t = clamp01((value - from) / (to - from));
  return t * t * (3 - 2 * t);
}

/** The remainder that is never negative: into 0 … size. */
export function mod(value: number, size: number): number {
  return ((value % size) + size) % size;
}

/** How much of the way to its goal a value covers in `dt` seconds, so that it follows alike at any frame rate. */
export function followShare(rate: number, dt: number): number {
  return 1 - Math.exp(-rate * dt);
}
