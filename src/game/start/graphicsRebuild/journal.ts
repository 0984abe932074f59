import { isRecord } from '../../content/shared/records';
import { pageLock } from '../../settings/pageLife';
import type { GraphicsSettings } from '../../settings/presets';
import { writeJson } from '../../settings/storage';

const PHASES = ['starting', 'assets-prepared', 'renderer-stopped', 'candidate-built', 'rollback-started'] as const;
const SNAPSHOT_KEYS = [
  'graphicsPreset',
  'terrainDetail',
  'foliageDensity',
  'surfaceDetail',
  'effectsQuality',
  'shadowQuality',
] as const;

export type RebuildPhase = (typeof PHASES)[number];
type GraphicsSettingsSnapshot = Pick<GraphicsSettings, (typeof SNAPSHOT_KEYS)[number]>;

/** Lies in storage while the renderer is replaced; one that is found at page start means the page died of it. */
export interface RebuildJournal {
  generation: number;
  at: number;
  phase: RebuildPhase;
  from: GraphicsSettingsSnapshot;
  target: GraphicsSettingsSnapshot;
}

const snapshotOf = (settings: GraphicsSettings) => Object.fromEntries(SNAPSHOT_KEYS.map((key) => [key, settings[key]]));

function isSnapshot(value: unknown): value is GraphicsSettingsSnapshot {
  return (
    isRecord(value) &&
    Object.keys(value).length === SNAPSHOT_KEYS.length &&
    SNAPSHOT_KEYS.every((key) => Number.isFinite(value[key]))
  );
}

export function markCrashPhase(
  phase: RebuildPhase,
  from: GraphicsSettings,
  target: GraphicsSettings,
  generation: number,
): void {
  writeJson('qel_graphics_journal', {
    generation,
    at: Date.now(),
    phase,
    from: snapshotOf(from),
    target: snapshotOf(target),
    lock: pageLock(),
  });
}

export function parseRebuildJournal(stored: unknown): RebuildJournal | null {
  if (!isRecord(stored)) return null;
  const { generation, at, from, target } = stored;
  const phase = PHASES.find((name) => name === stored.phase);
  if (typeof generation !== 'number' || !Number.isSafeInteger(generation) || generation < 1 || typeof at !== 'number')
    return null;
  return phase && isSnapshot(from) && isSnapshot(target) ? { generation, at, phase, from, target } : null;
}
