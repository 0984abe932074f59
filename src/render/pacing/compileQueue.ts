// Compiles take turns to start and then go on in the driver, each with a time limit.
import type { Material } from 'three';
import { GPU_PRIORITY } from './gpuPriority';
import type { GpuWorkQueue } from './gpuWorkQueue';

/** Tells a piece of work that nobody waits for it any more. */
export interface AbortToken {
  readonly fired: boolean;
}
export interface CompilePiece {
  id: string;
  run(token: AbortToken): unknown;
}
export interface CompileOutcome {
  failed: boolean;
  timedOut: boolean;
}
export interface CompileOptions {
  priority?: number;
  label?: string;
}

interface LinkedProgram {
  isReady(): boolean;
}
/** What the 3D library keeps for each material. */
export interface MaterialRecords {
  get(material: Material): { programs?: Map<string, LinkedProgram>; currentProgram?: LinkedProgram };
}

const FIRST_POLL_MS = 10;
const LONGEST_POLL_MS = 100;
/** Asking the driver may itself take time; it gets no more than this share. */
const POLL_SHARE = 0.05;

export function waitForProgramsReady(
  records: MaterialRecords,
  materials: Iterable<Material>,
  token: AbortToken,
  now = () => performance.now(),
): Promise<{ settled: boolean; ready: number; pending: number }> {
  let pending: LinkedProgram[] = [];
  for (const material of materials) pending.push(...(records.get(material).programs?.values() ?? []));
  let ready = 0;
  return new Promise((resolve, reject) => {
    let delay = FIRST_POLL_MS;
    const poll = () => {
      try {
        const startedAt = now();
        const waiting = pending.filter((program) => !program.isReady());
        ready += pending.length - waiting.length;
        pending = waiting;
        if (pending.length === 0) resolve({ settled: true, ready, pending: 0 });
        else if (token.fired) resolve({ settled: false, ready, pending: pending.length });
        else {
          setTimeout(poll, delay);
          delay = Math.min(LONGEST_POLL_MS, Math.max(delay, (now() - startedAt) / POLL_SHARE));
        }
      } catch (error) {
        reject(error);
      }
    };
    poll();
  });
}

export class CompileQueue {
  private last: Promise<unknown> = Promise.resolve();

  /** Without a shared queue its tasks run strictly one after another. */
  constructor(
    private readonly shared: GpuWorkQueue | null = null,
    private readonly onTimeout: (label: string, limitMs: number) => void = () => {},
  ) {}

  submit<T>(
    task: () => T | Promise<T>,
    { priority = GPU_PRIORITY.LIVE_VIEW, label = 'compile' }: CompileOptions = {},
  ): Promise<T> {
    if (this.shared) return this.shared.run(task, priority, label, { releaseTail: true });
    const turn = this.last.then(task);
    this.last = turn.catch(() => {});
    return turn;
  }

  run(piece: CompilePiece, limitMs: number, options?: CompileOptions): Promise<CompileOutcome> {
    return this.runPieces([piece], limitMs, options);
  }

  /** Reports what went wrong in place of failing. A piece whose time is up isn't stopped, only told. */
  async runPieces(
    pieces: readonly CompilePiece[],
    limitMs: number,
    { priority, label = 'compile' }: CompileOptions = {},
  ): Promise<CompileOutcome> {
    const outcome = { failed: false, timedOut: false };
    const timers = new Set<ReturnType<typeof setTimeout>>();
    let aborted = false;
    const runPiece = async (piece: CompilePiece) => {
      let timeUp = false;
      const token = {
        get fired() {
          return timeUp || aborted;
        },
      };
      let timer: ReturnType<typeof setTimeout> | undefined;
      const limit = new Promise<void>((resolve) => {
        if (aborted) return;
        timer = setTimeout(() => {
          timeUp = true;
          if (!outcome.timedOut) this.onTimeout(label, limitMs);
          outcome.timedOut = true;
          resolve();
        }, limitMs);
        timers.add(timer);
      });
      try {
        const work = (async () => piece.run(token))();
        await Promise.race([work, limit]);
      } catch {
        outcome.failed = true;
      }
      clearTimeout(timer);
    };
    try {
      await Promise.all(
        pieces.map((piece, place) =>
          this.submit(() => runPiece(piece), { priority, label: pieces.length > 1 ? `${label}:${place}` : label }),
        ),
      );
    } catch (error) {
      aborted = true;
      for (const timer of timers) clearTimeout(timer);
      throw error;
    }
    return outcome;
  }
}
