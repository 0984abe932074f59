export interface DrawCounters {
  calls: number;
  triangles: number;
  points: number;
  lines: number;
}

const KEYS = ['calls', 'triangles', 'points', 'lines'] as const;
const noDraws = (): DrawCounters => ({ calls: 0, triangles: 0, points: 0, lines: 0 });

/** The library counts on and on; this says what was drawn since the last time one asked. */
export function createDrawStats() {
  let baseline: DrawCounters | null = null;
  return {
    beginFrame(counters: DrawCounters, out: DrawCounters = noDraws()): DrawCounters {
      for (const key of KEYS) out[key] = baseline ? Math.max(0, counters[key] - baseline[key]) : 0;
      baseline ??= noDraws();
      for (const key of KEYS) baseline[key] = counters[key];
      return out;
    },
    /** The counters were set to zero, after something was drawn that belongs to no frame. */
    noteOutOfBand(): void {
      baseline ??= noDraws();
      for (const key of KEYS) baseline[key] = 0;
    },
  };
}
