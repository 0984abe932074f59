import { isRecord } from '../content/shared/records';
import { PRESET_NUMBERS } from '../settings/presets';
import { remove, writeJson } from '../settings/storage';

export type Checkpoint =
  'scene-build-start' | 'first-frame' | 'rendering' | 'runtime-stable' | 'first-paint' | 'far-vista-ready';

export interface GraphicsRecoveryAdvice {
  from: number;
  to: number;
  ageMs: number;
}

export interface EntryDiagnostics {
  start(preset: number): void;
  checkpoint(name: Checkpoint, facts?: object): void;
  renderedFrame(now: number): void;
  suspend(): void;
  resume(preset: number): void;
  stop(): void;
}

const { low, medium, high, ultra, custom, insane } = PRESET_NUMBERS;
const LOWER_PRESET = new Map<number, number>([
  [insane, ultra],
  [ultra, high],
  [high, medium],
  [medium, low],
  [custom, medium],
]);
const ADVICE_WINDOW_MS = 600_000;
const RENDERING_INTERVAL_MS = 5000;
/** A page that has drawn this long has survived its entry. */
const STABLE_AFTER_MS = 15_000;

/** What a record left in storage says: the last entry took the page down, so try a lower preset. */
export function graphicsRecoveryFor(record: unknown, now: number): GraphicsRecoveryAdvice | null {
  if (!isRecord(record) || typeof record.preset !== 'number' || typeof record.at !== 'number') return null;
  const lastSign = typeof record.checkpointAt === 'number' ? record.checkpointAt : record.at;
  const to = LOWER_PRESET.get(record.preset);
  const recent = now >= record.at && now >= lastSign && now - lastSign <= ADVICE_WINDOW_MS;
  return recent && to ? { from: record.preset, to, ageMs: now - record.at } : null;
}

/**
 * Entering a world is when a weak driver most likely kills the page. While that lasts a record lies in storage;
 * a clean entry and a clean leave remove it, and a crash can't.
 */
export function createEntryDiagnostics(snapshot: () => object): EntryDiagnostics {
  let entry: { preset: number; at: number } | null = null;
  let suspended = false;
  let firstFrameAt: number | null = null;
  let nextRenderingAt = 0;
  const passed = new Set<Checkpoint>();

  const diagnostics: EntryDiagnostics = {
    start(preset) {
      entry = { preset, at: Date.now() };
      addEventListener('pagehide', diagnostics.stop);
      diagnostics.checkpoint('scene-build-start');
    },
    checkpoint(checkpoint, facts) {
      passed.add(checkpoint);
      if (!entry || suspended) return;
      const record = { ...entry, checkpoint, checkpointAt: Date.now(), diagnostics: { ...snapshot(), ...facts } };
      writeJson('qel_entry_guard', record);
      if (checkpoint !== 'rendering') console.info(`[entry-diag] checkpoint=${checkpoint}`, record.diagnostics);
      if (passed.has('runtime-stable') && passed.has('far-vista-ready')) diagnostics.stop();
    },
    renderedFrame(now) {
      if (!entry || suspended || passed.has('runtime-stable') || now < nextRenderingAt) return;
      nextRenderingAt = now + RENDERING_INTERVAL_MS;
      if (firstFrameAt === null) diagnostics.checkpoint('first-frame');
      else diagnostics.checkpoint(now - firstFrameAt >= STABLE_AFTER_MS ? 'runtime-stable' : 'rendering');
      firstFrameAt ??= now;
    },
    suspend() {
      suspended = true;
      remove('qel_entry_guard');
    },
    resume(preset) {
      suspended = false;
      if (!entry) return;
      entry = { preset, at: Date.now() };
      diagnostics.checkpoint('rendering');
    },
    stop() {
      entry = null;
      remove('qel_entry_guard');
    },
  };
  return diagnostics;
}
