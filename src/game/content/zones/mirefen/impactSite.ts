/** Where something fell from the sky, in a gap of the marsh's western hills. Yards. */
export const IMPACT_SITE = {
  x: 150,
  z: 295,
  scorchRadius: 12,
  rimRadius: 8.5,
  /** Beside the middle, where its debris lies. */
  meteor: { x: 149, z: 296.6 },
  cullRadius: 150,
} as const;

export const METEOR = { length: 3.8, width: 2.2, top: 0.75, rot: -0.55 } as const;
