// Work for the page's idle time, the moments between two frames. On a page that is never idle it goes ahead all the same.

export interface IdleDeadlineLike {
  didTimeout: boolean;
  timeRemaining(): number;
  source?: string;
}
/** Calls back once, at the latest after the timeout. */
export type IdleScheduler = (callback: (deadline?: IdleDeadlineLike) => void, timeoutMs: number) => void;

export interface IdleOutcome {
  /** The page was never idle, and the wait forced its way through. */
  forcedProgress: boolean;
  source: string;
  timeRemainingMs: number;
}

export const IDLE_TIMEOUT_MS = 100;
const TIMER_SOURCE = 'cooperative-timer';
const TIMER_MS = 16;
const TIMER_SLICE_MS = 4;

/** Where a page has no idle callbacks, a timer stands in for them. */
export const defaultIdleScheduler: IdleScheduler = (callback, timeoutMs) => {
  if (typeof requestIdleCallback === 'function') {
    requestIdleCallback(callback, { timeout: timeoutMs });
    return;
  }
  setTimeout(
    () => callback({ didTimeout: false, timeRemaining: () => TIMER_SLICE_MS, source: TIMER_SOURCE }),
    TIMER_MS,
  );
};

const remainingOf = (deadline?: IdleDeadlineLike): number =>
  deadline ? Math.max(0, deadline.timeRemaining()) : Number.POSITIVE_INFINITY;

/** Waits for one idle slot; lets so many timeouts pass before it takes one by force. */
export function cooperativeIdleWait(
  timeoutMs = IDLE_TIMEOUT_MS,
  {
    scheduler = defaultIdleScheduler,
    maxTimeoutDeferrals = 0,
  }: { scheduler?: IdleScheduler; maxTimeoutDeferrals?: number } = {},
): Promise<IdleOutcome> {
  let deferralsLeft = Math.max(0, Math.floor(maxTimeoutDeferrals) || 0);
  return new Promise((resolve) => {
    const ask = () =>
      scheduler((deadline) => {
        const forcedProgress = deadline?.didTimeout ?? false;
        const timeRemainingMs = remainingOf(deadline);
        if (!forcedProgress && timeRemainingMs === 0) return ask();
        if (forcedProgress && deferralsLeft-- > 0) return ask();
        const source = deadline?.source === TIMER_SOURCE ? TIMER_SOURCE : forcedProgress ? 'idle-timeout' : 'idle';
        resolve({ forcedProgress, source, timeRemainingMs });
      }, timeoutMs);
    ask();
  });
}

/** Applies an operation to each item, a batch in an idle slot. One that throws ends it with that failure. */
export function runInIdleBatches<Item>(
  items: readonly Item[],
  apply: (item: Item) => void,
  {
    scheduler = defaultIdleScheduler,
    timeoutMs = IDLE_TIMEOUT_MS,
    batchSize = 1,
    cancelled = () => false,
  }: { scheduler?: IdleScheduler; timeoutMs?: number; batchSize?: number; cancelled?: () => boolean } = {},
): Promise<void> {
  const batch = Math.max(1, Math.floor(batchSize) || 1);
  let next = 0;
  return new Promise((resolve, reject) => {
    const ask = () => scheduler(onIdle, timeoutMs);
    const onIdle = (deadline?: IdleDeadlineLike): void => {
      if (cancelled()) {
        resolve();
        return;
      }
      const forced = deadline?.didTimeout ?? false;
      if (!forced && remainingOf(deadline) === 0) {
        ask();
        return;
      }
      try {
        for (let done = 0; done < batch && next < items.length; done++) {
          apply(items[next++]);
          if (!forced && remainingOf(deadline) === 0) break;
        }
      } catch (error) {
        reject(error);
        return;
      }
      if (next < items.length) ask();
      else resolve();
    };
    if (items.length > 0) ask();
    else resolve();
  });
}

export interface SpeculativeUnit {
  id: string;
  run(): Promise<unknown>;
}

/** Runs units in the background, where they can be paused, until somebody needs all of them. */
export function createSpeculativeIdleRunner(
  units: readonly SpeculativeUnit[] | (() => readonly SpeculativeUnit[]),
  { batchSize = 2, idle = () => cooperativeIdleWait() }: { batchSize?: number; idle?: () => Promise<unknown> } = {},
) {
  const batch = Math.max(1, Math.floor(batchSize) || 1);
  const failed: string[] = [];
  let list: readonly SpeculativeUnit[] | null = null;
  let next = 0;
  let previewing = false;
  let committed = false;
  let loop: Promise<void> | null = null;
  let commitment: Promise<void> | null = null;
  let fulfil = () => {};

  const all = (): readonly SpeculativeUnit[] => {
    list ??= typeof units === 'function' ? units() : units;
    return list;
  };
  const isLeft = () => next < all().length;
  const isWanted = () => previewing || committed;

  async function work(): Promise<void> {
    while (isWanted() && isLeft()) {
      await idle();
      if (!isWanted()) break;
      const chosen = all().slice(next, next + batch);
      next += chosen.length;
      const outcomes = await Promise.allSettled(chosen.map(async (unit) => unit.run()));
      for (const [place, { status }] of outcomes.entries()) if (status === 'rejected') failed.push(chosen[place].id);
    }
  }

  function start(): void {
    loop ??= work().finally(() => {
      loop = null;
      if (!committed) return;
      if (isLeft()) return start();
      previewing = false;
      fulfil();
    });
  }

  return {
    startPreview(): void {
      if (!isLeft()) return;
      previewing = true;
      start();
    },
    pausePreview(): void {
      if (!committed) previewing = false;
    },
    commit(): Promise<void> {
      commitment ??= new Promise((resolve) => {
        committed = previewing = true;
        fulfil = resolve;
        if (loop || isLeft()) start();
        else {
          previewing = false;
          resolve();
        }
      });
      return commitment;
    },
    whenPausedOrComplete: (): Promise<void> => loop ?? Promise.resolve(),
    snapshot: () => ({
      active: isWanted() && isLeft(),
      committed,
      completed: next,
      total: all().length,
      failed: [...failed],
    }),
  };
}
