/*
 * Turns one sample and the player's config into what the panel shows: rows in the order of the
 * metrics table, badges, and the graph if wanted.
 */
import type { TextKey } from '../../game/language/translate';
import type { PerfOverlayConfig } from './config';
import { type PerfOverlayValue, perfOverlayMetrics, type Severity } from './metrics';
import type { PerfOverlaySample } from './sample';

export type PerfBadge = 'backgrounded' | 'offline';

export interface PerfOverlayRows {
  rows: { key: string; labelKey: TextKey; value: PerfOverlayValue; severity: Severity }[];
  badges: PerfBadge[];
  graph: { samples: number[]; targetMs: number } | null;
}

const TARGET_MS = 1000 / 60;

export function perfOverlayRows(sample: PerfOverlaySample, config: PerfOverlayConfig): PerfOverlayRows {
  const rows = perfOverlayMetrics.flatMap(({ key, labelKey, read, severity }) => {
    const value = config.metrics[key] ? read(sample) : null;
    // A null reading leaves no row, just as a metric switched off does.
    return value ? [{ key, labelKey, value, severity: config.thresholds ? severity(sample) : 'neutral' }] : [];
  });
  const badges: PerfBadge[] = [];
  if (sample.backgrounded) badges.push('backgrounded');
  // Playing without a session earns no badge; this is for a session whose line is down.
  if (sample.online && !sample.connected) badges.push('offline');
  const { frameSamples: samples } = sample;
  // A single sample makes no line.
  return { rows, badges, graph: config.graph && samples.length > 1 ? { samples, targetMs: TARGET_MS } : null };
}
