import { isRecord } from '../content/shared/records';
import { onPageHiddenChange } from '../settings/pageHidden';
import { pageLock } from '../settings/pageLife';
import { PRESET_NUMBERS } from '../settings/presets';
import { remove, writeJson } from '../settings/storage';

const CHECKPOINTS = [
  'scene-build-start',
  'first-frame',
  'rendering',
  'runtime-stable',
  'first-paint',
  'far-vista-ready',
  'connection-lost',
  'connection-restored',
] as const;
export type Checkpoint = (typeof CHECKPOINTS)[number];
export type EntryFacts = Record<string, string | number | boolean | null>;

/** Lies in storage while a world is entered. */
export interface GraphicsRecoveryRecord {
  preset: number;
  at: number;
  checkpoint?: Checkpoint;
  checkpointAt?: number;
  diagnostics?: EntryFacts;
  /** Of the page that enters. */
  lock?: string;
}

export interface GraphicsRecoveryAdvice {
  from: number;
  to: number;
  ageMs: number;
  /** How far the last page came, and what it was like then. */
  checkpoint?: Checkpoint;
  checkpointAgeMs?: number;
  diagnostics?: EntryFacts;
}

export interface EntryDiagnosticsPersistence {
  start(preset: number, at: number): void;
  checkpoint(name: Checkpoint, at: number, facts: EntryFacts | undefined): void;
  clear(): void;
}

export interface EntryDiagnostics {
  start(preset: number): void;
  checkpoint(name: Checkpoint, facts?: object): void;
  renderedFrame(now: number): void;
  markStable(message?: string): void;
  suspend(): void;
  resume(preset?: number): void;
  stop(message?: string): void;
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
const FACTS = { most: 60, key: 40, text: 160 };

/** While a line is down, only its return is worth a word. */
const OPENED_BY: Partial<Record<Checkpoint, Checkpoint>> = { 'connection-restored': 'connection-lost' };
const OPENING = new Set(Object.values(OPENED_BY));
const QUIET = new Set<Checkpoint>(['rendering']);

/** Plain values alone, and none of them long: whatever lies in storage may have been put there by anybody. */
export function sanitizeEntryFacts(value: unknown): EntryFacts | undefined {
  if (!isRecord(value)) return undefined;
  const facts: EntryFacts = {};
  for (const [key, fact] of Object.entries(value)) {
    if (Object.keys(facts).length === FACTS.most) break;
    if (key.length > FACTS.key || key === '__proto__') continue;
    if (typeof fact === 'string') facts[key] = fact.slice(0, FACTS.text);
    else if (typeof fact === 'boolean' || fact === null || Number.isFinite(fact)) facts[key] = fact as number;
  }
  return facts;
}

export function parseGraphicsRecoveryRecord(stored: unknown): GraphicsRecoveryRecord | null {
  if (!isRecord(stored)) return null;
  const { preset, at, checkpointAt } = stored;
  if (typeof preset !== 'number' || typeof at !== 'number') return null;
  const checkpoint = CHECKPOINTS.find((name) => name === stored.checkpoint);
  const diagnostics = sanitizeEntryFacts(stored.diagnostics);
  return {
    preset,
    at,
    ...(checkpoint && typeof checkpointAt === 'number' && { checkpoint, checkpointAt }),
    ...(diagnostics && { diagnostics }),
  };
}

/** What a record left in storage says: the last entry took the page down, so try a lower preset. */
export function graphicsRecoveryFor(stored: unknown, now: number): GraphicsRecoveryAdvice | null {
  const record = parseGraphicsRecoveryRecord(stored);
  const to = record && LOWER_PRESET.get(record.preset);
  if (!record || !to) return null;
  const { preset, at, checkpoint, checkpointAt = at, diagnostics } = record;
  const ageMs = now - at;
  const checkpointAgeMs = now - checkpointAt;
  if (ageMs < 0 || checkpointAgeMs < 0 || checkpointAgeMs > ADVICE_WINDOW_MS) return null;
  return {
    from: preset,
    to,
    ageMs,
    ...(checkpoint && { checkpoint, checkpointAgeMs, ...(diagnostics && { diagnostics }) }),
  };
}

function storedRecord(): EntryDiagnosticsPersistence {
  let record: GraphicsRecoveryRecord | null = null;
  let stopWatching = () => {};
  const keep = () => void (record && writeJson('qel_entry_guard', record));
  const clear = () => {
    stopWatching();
    record = null;
    remove('qel_entry_guard');
  };
  return {
    start(preset, at) {
      clear();
      record = { preset, at, lock: pageLock() };
      // Without a lock another tab would take this one for dead. While it is hidden it draws nothing that could kill it.
      if (!record.lock) stopWatching = onPageHiddenChange((hidden) => (hidden ? remove('qel_entry_guard') : keep()));
      keep();
    },
    checkpoint(checkpoint, checkpointAt, diagnostics) {
      if (!record) return;
      record = { ...record, checkpoint, checkpointAt, diagnostics };
      keep();
    },
    clear,
  };
}

let current: EntryDiagnostics | null = null;

/** For the connection, which is there before the world and after it. */
export const currentEntryDiagnostics = (): EntryDiagnostics | null => current;

/**
 * Entering a world is when a weak driver most likely kills the page. While that lasts a record lies in storage;
 * a clean entry and a clean leave remove it, and a crash can't.
 */
export function createEntryDiagnostics(
  snapshot: () => object,
  persistence: EntryDiagnosticsPersistence = storedRecord(),
  wallNow = Date.now,
): EntryDiagnostics {
  let active = false;
  let suspended = false;
  let preset = 0;
  let frames = 0;
  let firstFrameAt = 0;
  let nextRenderingAt = 0;
  let openBracket: Checkpoint | null = null;
  let last: { name: Checkpoint; facts: EntryFacts | undefined } | null = null;
  let pendingStable: { message?: string } | null = null;
  const passed = new Set<Checkpoint>();
  const leave = () => diagnostics.stop();

  const diagnostics: EntryDiagnostics = {
    start(chosen) {
      active = true;
      suspended = false;
      preset = chosen;
      frames = nextRenderingAt = 0;
      openBracket = last = pendingStable = null;
      passed.clear();
      current = diagnostics;
      addEventListener('pagehide', leave);
      persistence.start(preset, wallNow());
      diagnostics.checkpoint('scene-build-start');
    },
    checkpoint(name, more) {
      if (!active || suspended) return;
      const closes = openBracket !== null && OPENED_BY[name] === openBracket;
      if (openBracket && !closes) return;
      if (OPENING.has(name)) openBracket = name;
      else if (closes) openBracket = null;
      passed.add(name);
      const facts = sanitizeEntryFacts({ ...snapshot(), ...more });
      last = { name, facts };
      persistence.checkpoint(name, wallNow(), facts);
      if (!QUIET.has(name)) console.info(`[entry-diag] checkpoint=${name}`, facts ?? '');
      // Whoever plays on for hours must not be taken for a crash when he reloads.
      if (passed.has('runtime-stable') && passed.has('far-vista-ready')) diagnostics.stop();
    },
    renderedFrame(now) {
      if (!active || suspended || passed.has('runtime-stable')) return;
      frames++;
      if (now < nextRenderingAt) return;
      nextRenderingAt = now + RENDERING_INTERVAL_MS;
      if (frames === 1) firstFrameAt = now;
      if (now - firstFrameAt >= STABLE_AFTER_MS) diagnostics.markStable();
      else diagnostics.checkpoint(frames === 1 ? 'first-frame' : 'rendering', { frame: frames });
    },
    markStable(message) {
      if (!active || passed.has('runtime-stable')) return;
      if (suspended) {
        pendingStable = { message };
        return;
      }
      diagnostics.checkpoint('runtime-stable');
      if (message) console.info(message);
    },
    suspend() {
      if (!active || suspended) return;
      suspended = true;
      persistence.clear();
    },
    resume(chosen = preset) {
      if (!active || !suspended) return;
      suspended = false;
      preset = chosen;
      persistence.start(preset, wallNow());
      if (last) persistence.checkpoint(last.name, wallNow(), last.facts);
      const stable = pendingStable;
      pendingStable = null;
      if (stable) diagnostics.markStable(stable.message);
    },
    stop(message) {
      if (!active) return;
      active = suspended = false;
      if (current === diagnostics) current = null;
      removeEventListener('pagehide', leave);
      persistence.clear();
      if (message) console.info(message);
    },
  };
  return diagnostics;
}
