// SQLite appends what is committed to a log, and now and then carries it over into the database: a checkpoint, which waits for
// the disk. A thread of its own does that, with a connection of its own, so that no tick waits.
import { once } from 'node:events';
import { statSync } from 'node:fs';
import { Worker } from 'node:worker_threads';
import type { Database } from './database';

const MB = 1024 * 1024;
const LOOK_MS = 5000;
/** From when on the log is carried over. A commit may just then have to wait for the disk once, so it shouldn't be often. */
const LONG_LOG = 32 * MB;
/** Then the thread has failed for long, and the ticks have to wait. */
const LONGEST_LOG = 128 * MB;

export class Checkpoints {
  private running: Promise<void> | null = null;
  private readonly timer = setInterval(() => void this.look(), LOOK_MS).unref();

  constructor(
    private readonly db: Database,
    private readonly path: string,
    private readonly log: (line: string) => void,
  ) {}

  /** Carries the log over if it is long. */
  look(): Promise<void> {
    const { size = 0 } = statSync(`${this.path}-wal`, { throwIfNoEntry: false }) ?? {};
    // Never two at once.
    if (!this.running && size > LONG_LOG)
      this.running = this.carryOver(size).finally(() => {
        this.running = null;
      });
    return this.running ?? Promise.resolve();
  }

  /** Waits for what is under way. */
  async stop(): Promise<void> {
    clearInterval(this.timer);
    await this.running;
  }

  private async carryOver(size: number): Promise<void> {
    try {
      if (size > LONGEST_LOG) this.db.exec('PRAGMA wal_checkpoint(PASSIVE)');
      else {
        const script = new URL('checkpointThread.mjs', import.meta.url);
        await once(new Worker(script, { execArgv: [], workerData: this.path }), 'exit');
      }
    } catch (error) {
      this.log(`The database's log couldn't be carried over. This is tried again. ${error}`);
    }
  }
}
