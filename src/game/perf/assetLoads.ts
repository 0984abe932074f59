// What has been fetched for the picture, by type.
import { percentileOf, rounded } from './samples';

const ASSET_TYPES = ['gltf', 'hdr', 'texture'] as const;
/** `hdr` are the skies, which are large. */
export type AssetType = (typeof ASSET_TYPES)[number];

export interface AssetLoadRecord {
  url: string;
  ms: number;
  bytes: number;
  failed: boolean;
}

const SLOWEST_SHOWN = 5;

/** Of the loads that succeeded; the others are only counted. */
export function loadTimingStats(records: readonly AssetLoadRecord[]) {
  const loaded = records.filter(({ failed }) => !failed);
  const times = loaded.map(({ ms }) => ms).sort((a, b) => a - b);
  const slowest = loaded.toSorted((a, b) => b.ms - a.ms).slice(0, SLOWEST_SHOWN);
  return {
    count: loaded.length,
    failed: records.length - loaded.length,
    avgMs: rounded(times.reduce((sum, ms) => sum + ms, 0) / Math.max(1, times.length)),
    p95Ms: percentileOf(times, 0.95),
    maxMs: percentileOf(times, 1),
    bytes: loaded.reduce((sum, { bytes }) => sum + bytes, 0),
    slowest: slowest.map(({ url, ms, bytes }) => ({ url, ms: rounded(ms), bytes })),
  };
}

const loads: Record<AssetType, AssetLoadRecord[]> = { gltf: [], hdr: [], texture: [] };
const preload = { waitMs: 0, tasks: 0 };

/** The browser keeps the sizes of so many files; its own limit of 250 is reached before the first step. */
const REMEMBERED_FILES = 5000;
globalThis.performance?.setResourceTimingBufferSize?.(REMEMBERED_FILES);

function bytesOf(url: string): number {
  if (!globalThis.location) return 0;
  const [timing] = performance.getEntriesByName(new URL(url, location.href).href, 'resource');
  return (timing as PerformanceResourceTiming | undefined)?.encodedBodySize ?? 0;
}

export function recordAssetLoad(type: AssetType, url: string, startedAt: number, succeeded: boolean): void {
  const ms = performance.now() - startedAt;
  loads[type].push({ url, ms, bytes: succeeded ? bytesOf(url) : 0, failed: !succeeded });
}

/** The loading screen has waited so long for files. */
export function notePreload(waitMs: number): void {
  preload.waitMs = rounded(waitMs);
  preload.tasks = ASSET_TYPES.reduce((sum, type) => sum + loads[type].length, 0);
}

export function assetLoadSummary() {
  const byType = Object.fromEntries(ASSET_TYPES.map((type) => [type, loadTimingStats(loads[type])]));
  return { preload: { ...preload }, byType: byType as Record<AssetType, ReturnType<typeof loadTimingStats>> };
}
