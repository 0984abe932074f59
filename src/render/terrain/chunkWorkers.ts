import { activeWorld } from '../../game/content/activeWorld';
import { builtinWorld } from '../../game/content/builtinWorld';
import type { ChunkBuffers, ChunkParams } from '../../game/content/terrain/chunk';
import {
  buffersOf,
  type WaterFillParams,
  type ZoneBuildJob,
  type ZoneBuildReply,
} from '../../game/content/terrain/chunkMessages';
import type { ShoreValues } from '../../game/content/terrain/shore';

const MOST_WORKERS = 3;

interface Job {
  request: ZoneBuildJob;
  complete(reply: ZoneBuildReply | null): void;
}
interface Slot {
  worker: Worker;
  job: Job | null;
}

/** Each worker does one job at a time. Every failure answers null: the caller then does the work itself. */
export class ZoneBuildWorkerPool {
  private slots: Slot[];
  private readonly waiting: Job[] = [];
  private nextId = 1;

  constructor(workers: Worker[]) {
    this.slots = workers.map((worker) => {
      const slot: Slot = { worker, job: null };
      worker.onmessage = ({ data }: MessageEvent<ZoneBuildReply>) => this.finish(slot, data);
      worker.onerror = () => this.retire(slot);
      return slot;
    });
  }

  get size(): number {
    return this.slots.length;
  }

  async buildChunk(params: ChunkParams, { urgent = false } = {}): Promise<ChunkBuffers | null> {
    const reply = await this.run({ ...params, kind: 'chunk' }, urgent);
    return reply?.ok && reply.kind === 'chunk' ? reply : null;
  }

  /** Takes the buffers of `x` and `z` away from the caller. */
  async fillWater(params: WaterFillParams, { urgent = false } = {}): Promise<ShoreValues | null> {
    const reply = await this.run({ ...params, kind: 'water-fill' }, urgent);
    return reply?.ok && reply.kind === 'water-fill' ? reply : null;
  }

  dispose(): void {
    for (const job of this.waiting.splice(0)) job.complete(null);
    for (const slot of this.slots) this.retire(slot);
  }

  private run(request: ZoneBuildJob, urgent: boolean): Promise<ZoneBuildReply | null> {
    return new Promise((complete) => {
      this.waiting[urgent ? 'unshift' : 'push']({ request, complete });
      this.dispatch();
    });
  }

  private dispatch(): void {
    if (this.slots.length === 0) for (const job of this.waiting.splice(0)) job.complete(null);
    const slot = this.slots.find(({ job }) => !job);
    const job = slot && this.waiting.shift();
    if (!slot || !job) return;
    slot.job = job;
    try {
      slot.worker.postMessage({ ...job.request, id: this.nextId++ }, buffersOf(job.request));
    } catch {
      this.finish(slot, null);
    }
  }

  private finish(slot: Slot, reply: ZoneBuildReply | null): void {
    slot.job?.complete(reply);
    slot.job = null;
    this.dispatch();
  }

  private retire(slot: Slot): void {
    slot.worker.terminate();
    this.slots = this.slots.filter((other) => other !== slot);
    this.finish(slot, null);
  }
}

const startWorker = (): Worker => new Worker(new URL('../../workers/ground.ts', import.meta.url), { type: 'module' });

/** Leaves one core to the page. */
export function createZoneBuildWorkerPool(start = startWorker): ZoneBuildWorkerPool | null {
  const wanted = Math.max(1, Math.min(MOST_WORKERS, (globalThis.navigator?.hardwareConcurrency ?? 2) - 1));
  const workers: Worker[] = [];
  for (let i = 0; i < wanted; i++) {
    try {
      workers.push(start());
    } catch {
      if (i === 0) return null;
    }
  }
  return new ZoneBuildWorkerPool(workers);
}

let pagePool: ZoneBuildWorkerPool | null | undefined;

/** The page's one pool, while the active world is the one that workers know. */
export function zoneBuildWorkers(): ZoneBuildWorkerPool | null {
  if (activeWorld() !== builtinWorld) return null;
  if (pagePool === undefined) pagePool = createZoneBuildWorkerPool();
  return pagePool;
}
