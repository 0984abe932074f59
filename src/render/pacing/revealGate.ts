// Says of a family of things whether they may be shown: cold until somebody first asks, then compiling, then warm for good.
import type { Object3D } from 'three';
import { GPU_PRIORITY } from './gpuPriority';
import { recordRendererWatchdog } from './watchdog';

type GateState = 'cold' | 'compiling' | 'warm';
interface Entry {
  state: GateState;
  roots: Map<Object3D, boolean>;
  ready: number;
  imminent: boolean;
}
export interface Readiness {
  ready: number;
  total: number;
}

export const revealStats = {
  gates: 0,
  gatedRoots: 0,
  watchdogRoots: 0,
  imminentHolds: 0,
  revealedRoots: 0,
  revealedAtReach: 0,
};

export function createRevealGate(
  startCompile: (key: string, imminent: boolean) => void,
  { onImminentHold }: { onImminentHold?: (key: string) => void } = {},
) {
  const entries = new Map<string, Entry>();
  const entryOf = (key: string): Entry => {
    let entry = entries.get(key);
    if (!entry) {
      entry = { state: 'cold', roots: new Map(), ready: 0, imminent: false };
      entries.set(key, entry);
    }
    return entry;
  };
  const warmWhenReady = (entry: Entry) => {
    if (entry.ready === entry.roots.size) entry.state = 'warm';
  };
  return {
    /** True once things of this key may be shown. The first question starts their compiles. */
    allow(key: string, imminent: boolean): boolean {
      const entry = entryOf(key);
      if (entry.state === 'warm') return true;
      if (imminent && !entry.imminent) {
        entry.imminent = true;
        onImminentHold?.(key);
      }
      if (entry.state === 'cold') {
        entry.state = 'compiling';
        startCompile(key, entry.imminent);
      }
      return false;
    },
    settle(key: string): void {
      const entry = entryOf(key);
      for (const root of entry.roots.keys()) entry.roots.set(root, true);
      entry.ready = entry.roots.size;
      entry.state = 'warm';
    },
    /** Its roots are gone, and would else be held for good. */
    forget: (key: string): void => void entries.delete(key),
    state: (key: string): GateState => entries.get(key)?.state ?? 'cold',
    noteRoots(key: string, roots: readonly Object3D[]): void {
      const entry = entryOf(key);
      for (const root of roots) if (!entry.roots.has(root)) entry.roots.set(root, false);
      if (entry.roots.size === 0) entry.state = 'warm';
    },
    settleRoot(key: string, root: Object3D): void {
      const entry = entries.get(key);
      if (entry?.roots.get(root) !== false) return;
      entry.roots.set(root, true);
      entry.ready++;
      warmWhenReady(entry);
    },
    rootReady(key: string, root: Object3D): boolean {
      const entry = entries.get(key);
      return entry !== undefined && (entry.state === 'warm' || entry.roots.get(root) === true);
    },
    heldImminentKeys(): number {
      let held = 0;
      for (const { imminent, state } of entries.values()) if (imminent && state !== 'warm') held++;
      return held;
    },
    readiness(key: string, out: Readiness): Readiness {
      const entry = entries.get(key);
      out.ready = entry?.ready ?? 0;
      out.total = entry?.roots.size ?? 0;
      return out;
    },
  };
}

export interface WatchedGateOptions {
  /** Answers how to cancel. */
  schedule?: (callback: () => void, ms: number) => () => void;
  compile(root: Object3D, imminent: boolean): Promise<unknown>;
  expectedMs?: (key: string, total: number, roots: readonly Object3D[]) => number;
  startAfterInitialPaint?: () => Promise<unknown> | undefined;
}

const REVEAL_WATCHDOG_MS = 10_000;
const readiness: Readiness = { ready: 0, total: 0 };

function scheduleTimer(callback: () => void, ms: number): () => void {
  const timer = setTimeout(callback, ms);
  return () => clearTimeout(timer);
}

/** A gate that compiles its roots, and opens after a while even if that never ends. */
export function createWatchedRevealGate(
  { schedule = scheduleTimer, compile, expectedMs, startAfterInitialPaint }: WatchedGateOptions,
  rootsOf: (key: string) => readonly Object3D[],
) {
  /** One step's fault must not keep anything hidden. */
  function guarded<T>(complaint: string, key: string, fallback: T, step: () => T): T {
    try {
      return step();
    } catch (error) {
      console.error(complaint, key, error);
      return fallback;
    }
  }

  const start = (key: string, imminent: boolean): void => {
    const roots = guarded<readonly Object3D[]>('Reveal gate roots lookup failed', key, [], () => rootsOf(key));
    gate.noteRoots(key, roots);
    const { total } = gate.readiness(key, readiness);
    revealStats.gatedRoots += total;
    const painted =
      total > 0
        ? guarded('Reveal gate initial-paint lookup failed', key, undefined, () => startAfterInitialPaint?.())
        : undefined;
    const go = () => compileRoots(key, imminent, roots, total);
    if (painted) painted.then(go, go);
    else go();
  };

  function compileRoots(key: string, imminent: boolean, roots: readonly Object3D[], total: number): void {
    const startedAt = performance.now();
    const age = () => performance.now() - startedAt;
    const standing = () => {
      const { ready: readyRoots, total: totalRoots } = gate.readiness(key, readiness);
      return { key, ageMs: age(), readyRoots, totalRoots };
    };
    let done = total === 0;
    const requests = roots.map((root) =>
      guarded('Reveal gate compile request failed', key, Promise.resolve<unknown>(undefined), () =>
        compile(root, imminent),
      ).then(
        () => gate.settleRoot(key, root),
        () => gate.settleRoot(key, root),
      ),
    );
    if (done) return;
    const expected = expectedMs
      ? guarded('Reveal gate expected-cost lookup failed', key, 0, () => expectedMs(key, total, roots))
      : 0;
    const cancelSoftDeadline =
      expected > 0 && expected < REVEAL_WATCHDOG_MS
        ? schedule(() => {
            if (!done && gate.state(key) !== 'warm')
              recordRendererWatchdog({ kind: 'reveal-soft-deadline', ...standing() });
          }, expected)
        : () => {};
    const cancelWatchdog = schedule(() => {
      if (done || gate.state(key) === 'warm') return;
      done = true;
      cancelSoftDeadline();
      console.warn(`Reveal gate watchdog revealed ${key} before its compiles settled`);
      const record = standing();
      recordRendererWatchdog({ kind: 'reveal-watchdog', ...record });
      revealStats.watchdogRoots += record.totalRoots - record.readyRoots;
      gate.settle(key);
    }, REVEAL_WATCHDOG_MS);
    void Promise.all(requests).then(() => {
      cancelWatchdog();
      cancelSoftDeadline();
      if (done) return;
      done = true;
      gate.settle(key);
    });
  }

  const gate = createRevealGate(start, { onImminentHold: () => void revealStats.imminentHolds++ });
  revealStats.gates++;
  return {
    ...gate,
    noteRootRevealed: (_root: Object3D): void => void revealStats.revealedRoots++,
    noteRootRevealedAtReach: (_root: Object3D): void => void revealStats.revealedAtReach++,
  };
}

/** The options of a watched gate whose roots are prepared by a renderer. */
export function createCompileAdapter({
  prepare,
  startAfterInitialPaint,
  predictRevealMs,
}: {
  prepare(root: Object3D, priority: number, label: string): Promise<unknown>;
  startAfterInitialPaint?: () => Promise<unknown> | undefined;
  /** For one root. */
  predictRevealMs(): number;
}): Pick<WatchedGateOptions, 'compile' | 'expectedMs' | 'startAfterInitialPaint'> {
  return {
    startAfterInitialPaint,
    compile: (root, imminent) =>
      prepare(root, imminent ? GPU_PRIORITY.LIVE_VIEW : GPU_PRIORITY.VISIBLE_PREWARM, 'reveal-gate'),
    expectedMs: (_key, total) => total * predictRevealMs(),
  };
}
