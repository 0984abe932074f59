// All that is prepared for the graphics card outside a frame passes through here, one thing at a time.
import type { Steps } from '../../game/content/shared/steps';
import { isPageHidden } from '../../game/settings/pageHidden';
import { recordBuild } from '../measuring/buildLedger';
import { type GpuPrepBudget, kindOf } from './gpuPrepBudget';
import { GPU_PRIORITY, isArrivalPriority } from './gpuPriority';
import { QueueLog } from './queueLog';

export interface GpuWorkOptions {
  /** The turn ends with the task's first wait: what it has started goes on beside the next. */
  releaseTail?: boolean;
}

interface Waiting {
  label: string;
  priority: number;
  queuedAt: number;
  deferredFrames: number;
  refusedInFrame: number;
  releaseTail: boolean;
  task(): unknown;
  settle(result: unknown): void;
  fail(error: unknown): void;
}

/** A turn ends after so long whatever its task waits for, or a compile that never settles would hold up all others. */
const TAIL_CAP_MS = 8000;
/** Without frames, as in a tab that has just been hidden, the queue looks again by itself. */
const LONGEST_SLEEP_MS = 500;

const CLASSES = ['cosmetic', 'approaching', 'visible', 'actionable'] as const;

/** Lets the page draw and answer input. Unlike a timer it isn't slowed in a hidden tab. */
export function yieldToMain(): Promise<void> {
  return new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(null);
  });
}

/** Ends the wait, not the work: a compile may never settle, and nothing may hang on it. Answers whether it has settled. */
export async function withinTime(work: Promise<unknown>, limitMs: number, what: string): Promise<boolean> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<false>((resolve) => {
    timer = setTimeout(() => {
      console.warn(`${what} never settled after ${limitMs}ms, going on`);
      resolve(false);
    }, limitMs);
  });
  try {
    return await Promise.race([work.then(() => true), limit]);
  } finally {
    clearTimeout(timer);
  }
}

/** One task at a time, by priority, then in order of arrival; while the world is shown, as many as a frame can bear. */
export class GpuWorkQueue {
  /** The world is behind a curtain: no frame comes, and only what the arrival needs is done. */
  covered = true;
  private readonly waiting: Waiting[] = [];
  private readonly log: QueueLog;
  private running: Promise<void> | null = null;
  private closed: Error | null = null;
  private wake: (() => void) | null = null;
  private frame = 0;

  constructor(
    private readonly budget: GpuPrepBudget | null = null,
    private readonly now = () => performance.now(),
  ) {
    this.log = new QueueLog(now);
  }

  get isClosed(): boolean {
    return this.closed !== null;
  }

  run<T>(
    task: () => T | Promise<T>,
    priority: number = GPU_PRIORITY.BACKGROUND,
    label = 'work',
    { releaseTail = false }: GpuWorkOptions = {},
  ): Promise<T> {
    if (this.closed) return Promise.reject(this.closed);
    return new Promise((resolve, fail) => {
      this.waiting.splice(this.waiting.findLastIndex((other) => other.priority >= priority) + 1, 0, {
        label,
        priority,
        queuedAt: this.now(),
        deferredFrames: 0,
        refusedInFrame: -1,
        releaseTail,
        task,
        settle: resolve as (result: unknown) => void,
        fail,
      });
      this.wake?.();
      this.running ??= this.drain();
    });
  }

  noteFrame(now: number): void {
    this.frame++;
    this.log.noteFrame(now);
    this.wake?.();
  }

  stats() {
    return this.log.stats(this.waiting.length);
  }

  /** Fails what waits; completes when the task in hand has. */
  async shutdown(error: Error): Promise<void> {
    this.closed = error;
    for (const { fail } of this.waiting.splice(0)) fail(error);
    this.wake?.();
    await this.running;
  }

  private async drain(): Promise<void> {
    do {
      await yieldToMain();
      const next = this.takeAdmitted();
      if (next) await this.take(next).finally(() => this.log.endTurn());
      else if (this.waiting.length > 0) await this.sleep();
    } while (this.waiting.length > 0);
    this.running = null;
  }

  private takeAdmitted(): Waiting | undefined {
    const place = this.waiting.findIndex((work) => this.mayRun(work));
    return place < 0 ? undefined : this.waiting.splice(place, 1)[0];
  }

  private mayRun(work: Waiting): boolean {
    const { budget, covered, frame } = this;
    if (!budget) return !covered || isArrivalPriority(work.priority);
    // Nobody is kept waiting for frames by what runs in a hidden tab.
    if (!covered && isPageHidden()) return true;
    if (work.refusedInFrame === frame) return false;
    const { admit } = budget.admit({
      kind: work.label,
      cls: CLASSES[work.priority] ?? 'other',
      priority: work.priority,
      cover: covered,
      deferredFrames: work.deferredFrames,
    });
    if (!admit) {
      work.refusedInFrame = frame;
      work.deferredFrames++;
    }
    return admit;
  }

  private sleep(): Promise<void> {
    return new Promise((resolve) => {
      const timer = setTimeout(() => {
        // A refusal holds for one frame; where none comes, for one sleep.
        this.frame++;
        this.wake?.();
      }, LONGEST_SLEEP_MS);
      this.wake = () => {
        clearTimeout(timer);
        this.wake = null;
        resolve();
      };
    });
  }

  private async take({ label, priority, queuedAt, releaseTail, task, settle, fail }: Waiting): Promise<void> {
    const unit = this.log.begin(label, priority, queuedAt);
    const work = (async () => task())().then(settle, fail);
    const syncMs = this.log.endSync(unit);
    this.budget?.record(kindOf(label), syncMs);
    this.budget?.spend(syncMs);
    const tail = work.then(() => this.log.settle(unit));
    if (releaseTail) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const cap = new Promise<void>((resolve) => {
      timer = setTimeout(() => {
        this.log.noteTailCap(unit);
        resolve();
      }, TAIL_CAP_MS);
    });
    await Promise.race([tail, cap]);
    clearTimeout(timer);
  }
}

const SLICE_MS = 4;

/** Holds the page's thread no longer than a slice and a step. Slices are booked as builds of a `kind`. */
export async function runInSlices<Result>(steps: Steps<Result>, kind?: string): Promise<Result> {
  for (;;) {
    const startedAt = performance.now();
    let step = steps.next();
    while (!step.done && performance.now() - startedAt < SLICE_MS) step = steps.next();
    if (kind) recordBuild(kind, startedAt);
    if (step.done) return step.value;
    await yieldToMain();
  }
}
