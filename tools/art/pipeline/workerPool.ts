import { once } from 'node:events';
import { availableParallelism, totalmem } from 'node:os';
import { Worker } from 'node:worker_threads';

/** With a path: make that file, or pack it, as the bundle does. Without: list the bundle's rows. */
export interface ArtJob {
  bundle: string;
  path?: string;
  /** Files that it is made from. */
  sources?: string[];
}

interface Waiting {
  job: ArtJob;
  resolve(result: unknown): void;
  reject(error: Error): void;
}

const WORKER_FILE = new URL('./worker.mjs', import.meta.url);
/** A worker never forgets a module, so an idle one goes, and the old bundles with it. */
const IDLE_MS = 5000;
/** What a thread holds towards the end of a first build. */
const WORKER_BYTES = 0.9e9;
const ALL_ELSE_BYTES = 1e9;

/** With more, a system that is short of memory would kill the whole build. */
function mostWorkers(): number {
  const room = Math.floor((totalmem() - ALL_ELSE_BYTES) / WORKER_BYTES);
  return Math.min(availableParallelism(), Math.max(1, room));
}

export class WorkerPool {
  private readonly queue: Waiting[] = [];
  private readonly idle = new Map<Worker, NodeJS.Timeout>();
  private busy = 0;

  constructor(readonly size = Number(process.env.ART_THREADS) || mostWorkers()) {}

  run<Result>(job: ArtJob): Promise<Result> {
    return new Promise((resolve, reject) => {
      const waiting = { job, resolve, reject } as Waiting;
      // Every request waits for the lists, so they never wait behind a long sculpt.
      if (job.path) this.queue.push(waiting);
      else void this.work(waiting);
      this.drain();
    });
  }

  private drain(): void {
    while (this.busy < this.size && this.queue.length > 0) void this.work(this.queue.shift() as Waiting);
  }

  private async work({ job, resolve, reject }: Waiting): Promise<void> {
    this.busy++;
    const worker = this.hire();
    try {
      worker.postMessage(job);
      const [{ result, error }] = await once(worker, 'message');
      if (error) reject(new Error(error));
      else resolve(result);
      this.rest(worker);
    } catch (crash) {
      reject(crash as Error);
    }
    this.busy--;
    this.drain();
  }

  private hire(): Worker {
    for (const [worker, timer] of this.idle) {
      clearTimeout(timer);
      this.idle.delete(worker);
      worker.ref();
      return worker;
    }
    return new Worker(WORKER_FILE, { execArgv: [] });
  }

  private rest(worker: Worker): void {
    worker.unref();
    const dismiss = () => {
      this.idle.delete(worker);
      void worker.terminate();
    };
    this.idle.set(worker, setTimeout(dismiss, IDLE_MS).unref());
  }
}
