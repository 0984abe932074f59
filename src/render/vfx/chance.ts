// Effects roll their own dice: the world's generator must not feel who is watching.

/** One value, or the bounds of a roll. */
export type Range = number | readonly [low: number, high: number];

export const between = (low: number, high: number): number => low + (high - low) * Math.random();
export const jitter = (reach: number): number => between(-reach, reach);
export const roll = (range: Range): number => (typeof range === 'number' ? range : between(range[0], range[1]));
