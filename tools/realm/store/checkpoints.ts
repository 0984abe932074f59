// SQLite appends what is committed to a log, and now and then carries it over into the database: a checkpoint, which waits for
// the disk. A thread of its own does that, with a connection of its own, so that no tick waits.
import { once } from 'node:events';
import { statSync } from 'node:fs';
import { Worker } from 'node:worker_threads';
import type { Database } from './database';

const MB = 1024 * 1024;
const LOOK_MS = 500;
/** From when on the log is carried over. To cut it off takes longer the longer it is, and a commit may have to wait for that. */
const LONG_LOG = 16 * MB;
/** If the thread fails, the ticks have to wait from here on. */
const LONGEST_LOG = 128 * MB;

export class Checkpoints {
  private running: Promise<void> | null = null;
  private hasFailed = false;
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
      // Length alone is no reason: a few strangers can fill it so far between two looks.
      if (this.hasFailed && size > LONGEST_LOG) this.db.exec('PRAGMA wal_checkpoint(PASSIVE)');
      const script = new URL('checkpointThread.mjs', import.meta.url);
      await once(new Worker(script, { execArgv: [], workerData: this.path }), 'exit');
      this.hasFailed = false;
    } catch (error) {
      this.hasFailed = true;
      this.log(`The database's log couldn't be carried over. This is tried again. ${error}`);
    }
  }
}
