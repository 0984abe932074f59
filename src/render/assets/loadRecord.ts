export interface AssetLoadSummary {
  loaded: number;
  failed: number;
  totalMs: number;
  slowest: { name: string; ms: number } | null;
}

const summary: AssetLoadSummary = { loaded: 0, failed: 0, totalMs: 0, slowest: null };

export function recordAssetLoad(name: string, startedAt: number, succeeded: boolean): void {
  const ms = performance.now() - startedAt;
  summary[succeeded ? 'loaded' : 'failed']++;
  summary.totalMs += ms;
  if (ms > (summary.slowest?.ms ?? -1)) summary.slowest = { name, ms };
}

export function assetLoadSummary(): AssetLoadSummary {
  return { ...summary };
}
