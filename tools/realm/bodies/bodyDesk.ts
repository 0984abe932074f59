// Reads what strangers send. Megabytes of JSON take the time of many ticks, so whatever isn't small goes to a thread of its own.
import { once } from 'node:events';
import { setTimeout as startTimer } from 'node:timers';
import { setTimeout } from 'node:timers/promises';
import { Worker } from 'node:worker_threads';
import { refusals } from '../../../src/game/session/api/refusals';
import { Refusal } from '../routes/route';
import type { Files } from '../store/files';
import { Turns } from '../turns';
import { type BodyKind, FILELESS, type readers } from './readers';
import type { ReadingAnswer, ReadingJob } from './readingThread';

/** Two seconds are the most that any eight megabytes take on a machine with time. */
const LONGEST_READING_MS = 30_000;
/** All commits wait while the database's log is cut off, and the longer it has grown, the longer that takes. */
const DATABASE_BYTES_A_SECOND = 4 * 1024 * 1024;
/** Then the thread ends, and with it goes the memory that it has taken. */
const IDLE_MS = 60_000;
/**
 * The less a thread may take, the sooner it clears up. This is four times what the worst body needs, for one that has taken it
 * all would end the whole process.
 */
const MEMORY = { maxOldGenerationSizeMb: 384, maxYoungGenerationSizeMb: 16 };

type ValueOf<Kind extends BodyKind> = ReturnType<(typeof readers)[Kind]>;

/** What a request has had written. */
export interface Holding {
  /** The file of his body. If no row names it by the end, it goes. */
  addFile(file: string): void;
  release(): void;
}

export class BodyDesk {
  private thread: Worker | null = null;
  private idle: NodeJS.Timeout | undefined;
  /** One at a time, so that a pile of the worst takes one core and the memory of one. */
  private readonly turns = new Turns(1);

  private readonly slowTurns = new Turns(1);

  constructor(private readonly files: Files) {}

  hold(): Holding {
    const written: string[] = [];
    return {
      addFile: (file) => void written.push(file),
      release: () => {
        for (const file of written) this.files.removeLoose(file);
      },
    };
  }

  /** The bytes are gone afterwards. */
  async read<Kind extends BodyKind>(
    kind: Kind,
    bytes: Buffer,
    address: string,
    holding: Holding,
  ): Promise<ValueOf<Kind>> {
    if (FILELESS.has(kind))
      await this.slowTurns.take(address, () => setTimeout((1000 * bytes.length) / DATABASE_BYTES_A_SECOND));
    return (await this.turns.take(address, () => this.readElsewhere(kind, bytes, holding))) as ValueOf<Kind>;
  }

  close(): void {
    clearTimeout(this.idle);
    void this.thread?.terminate();
    this.thread = null;
  }

  private async readElsewhere(kind: BodyKind, bytes: Buffer, holding: Holding): Promise<unknown> {
    clearTimeout(this.idle);
    this.thread ??= await hire();
    const file = FILELESS.has(kind) ? null : this.files.reserve();
    const job: ReadingJob = { kind, bytes, path: file ? this.files.pathOf(file) : '' };
    const over = new AbortController();
    let isReady = false;
    try {
      const answered = once(this.thread, 'message', over) as Promise<[ReadingAnswer]>;
      // Handed over, and not copied, unless it is one of many in a buffer.
      const isAlone = bytes.length === bytes.buffer.byteLength;
      this.thread.postMessage(job, isAlone ? [bytes.buffer as ArrayBuffer] : []);
      const [answer] = await Promise.race([answered, setTimeout(LONGEST_READING_MS, [null], over)]);
      if (!answer) throw new Refusal(413, refusals.requestTooLarge);
      isReady = true;
      if (file) holding.addFile(file);
      if ('refused' in answer) throw new Refusal(answer.refused.status, answer.refused.message);
      return answer.result;
    } finally {
      over.abort();
      if (isReady) this.idle = startTimer(() => this.close(), IDLE_MS).unref();
      else this.close();
    }
  }
}

async function hire(): Promise<Worker> {
  const thread = new Worker(new URL('startThread.mjs', import.meta.url), { execArgv: [], resourceLimits: MEMORY });
  thread.unref();
  // On a busy machine it takes its time to load.
  await once(thread, 'message');
  return thread;
}
