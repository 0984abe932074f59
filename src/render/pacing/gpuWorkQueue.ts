/** Higher runs first. */
export const GPU_PRIORITY = { background: 0, visiblePrewarm: 1, liveView: 2 } as const;

interface Waiting {
  priority: number;
  start(): Promise<void>;
  fail(error: Error): void;
}

/** An idle callback waits as long as frames are busy, hence the timeout. */
export function idleSlot(timeoutMs = 100): Promise<void> {
  return new Promise((resolve) => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve(), { timeout: timeoutMs });
    else setTimeout(resolve, 16);
  });
}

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

/** Ends the wait, not the work: a compile may never settle, and nothing may hang on it. */
export async function withinTime(work: Promise<unknown>, limitMs: number, what: string): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<void>((resolve) => {
    timer = setTimeout(() => {
      console.warn(`${what} never settled after ${limitMs}ms, going on`);
      resolve();
    }, limitMs);
  });
  try {
    await Promise.race([work, limit]);
  } finally {
    clearTimeout(timer);
  }
}

/** GPU work outside the frame: one task at a time, by priority, then in order of arrival. */
export class GpuWorkQueue {
  private readonly waiting: Waiting[] = [];
  private running: Promise<void> | null = null;
  private closed: Error | null = null;

  get isClosed(): boolean {
    return this.closed !== null;
  }

  run<T>(task: () => T | Promise<T>, priority: number = GPU_PRIORITY.background): Promise<T> {
    if (this.closed) return Promise.reject(this.closed);
    return new Promise((resolve, fail) => {
      const start = () => (async () => task())().then(resolve, fail);
      this.waiting.splice(this.waiting.findLastIndex((other) => other.priority >= priority) + 1, 0, {
        priority,
        start,
        fail,
      });
      this.running ??= this.drain();
    });
  }

  /** Fails what waits; completes when the task in hand has. */
  async shutdown(error: Error): Promise<void> {
    this.closed = error;
    for (const { fail } of this.waiting.splice(0)) fail(error);
    await this.running;
  }

  private async drain(): Promise<void> {
    do {
      await yieldToMain();
      await this.waiting.shift()?.start();
    } while (this.waiting.length > 0);
    this.running = null;
  }
}

const SLICE_MS = 4;

/** Runs a pausable job on the page's thread without ever holding it for long. */
export async function runInSlices<T>(steps: Generator<void, T>): Promise<T> {
  for (let deadline = performance.now() + SLICE_MS; ; ) {
    const step = steps.next();
    if (step.done) return step.value;
    if (performance.now() < deadline) continue;
    await yieldToMain();
    deadline = performance.now() + SLICE_MS;
  }
}
