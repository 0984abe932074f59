/**
 * Records what differed around a slow frame. The caller hands in the present state and the worst
 * frame time; the sampler holds a baseline copy, gathers the worst time for at least
 * sampleEveryMs, and stores the changed keys if it reached hitchFrameMs. The first call after
 * creation or reset only sets the baseline.
 */
export type ForensicsState = Record<string, number | string | null>;

export interface HitchForensicsRecord {
  atMs: number;
  worstFrameMs: number;
  intervalMs: number;
  diff: Record<string, { from: number | string | null; to: number | string | null }>;
}

interface HitchSamplerOptions {
  hitchFrameMs: number;
  sampleEveryMs: number;
  limit: number;
}

/** Looks at the state of things now and then, and keeps what had changed when a slow frame lay between two looks. */
export function createHitchSampler({ hitchFrameMs, sampleEveryMs, limit }: HitchSamplerOptions) {
  const kept: HitchForensicsRecord[] = [];
  let previous: ForensicsState | null = null;
  let intervalStart = 0;
  let worst = 0;

  return {
    sample(now: number, worstFrameMs: number, state: ForensicsState): void {
      const before = previous;
      if (before) {
        if (Number.isFinite(worstFrameMs)) worst = Math.max(worst, worstFrameMs);
        // Leaving here keeps both baseline and worst time, so a slow frame early in the interval
        // still counts at its end.
        if (now - intervalStart < sampleEveryMs) return;
        if (worst >= hitchFrameMs) {
          const changed = Object.keys(state).filter((key) => Object.hasOwn(before, key) && before[key] !== state[key]);
          const diff = Object.fromEntries(changed.map((key) => [key, { from: before[key], to: state[key] }]));
          kept.push({ atMs: now, worstFrameMs: worst, intervalMs: now - intervalStart, diff });
          if (kept.length > Math.max(1, limit)) kept.shift();
        }
      }
      // A copy, so the caller may go on changing its own object.
      previous = { ...state };
      intervalStart = now;
      worst = 0;
    },
    records: (): HitchForensicsRecord[] => structuredClone(kept),
    reset(): void {
      kept.length = 0;
      previous = null;
    },
  };
}
