import { activeWorld } from '../../game/content/activeWorld';
import { builtinWorld } from '../../game/content/builtinWorld';
import type { ChunkBuffers, ChunkParams } from '../../game/content/terrain/chunk';
import {
  buffersOf,
  type WaterFillParams,
  type WorldEditNotice,
  type WorldNotice,
  type ZoneBuildJob,
  type ZoneBuildReply,
} from '../../game/content/terrain/chunkMessages';
import type { FarStand, FarStandParams } from '../../game/content/terrain/growth/farStand';
import type { ShoreValues } from '../../game/content/terrain/shore';
import type { WorldAssembly } from '../../game/content/zones/assembly';
import type { Bounds } from '../../game/content/zones/zoneDef';

const MOST_WORKERS = 3;

interface Job {
  request: ZoneBuildJob;
  complete(reply: (ZoneBuildReply & Lateness) | null): void;
}
interface Lateness {
  isLate?: boolean;
}
interface Slot {
  worker: Worker;
  job: Job | null;
  /** Of the world, when the job was handed out. */
  edition: number;
}

/** Each worker does one job at a time. Every failure answers null: the caller then does the work itself. */
export class ZoneBuildWorkerPool {
  private slots: Slot[];
  private readonly waiting: Job[] = [];
  private readonly whenIdle: Job[] = [];
  /** What was begun before anybody asked for it. */
  private begun = new Map<string, Promise<(ZoneBuildReply & Lateness) | null>>();
  private nextId = 1;
  private world: WorldAssembly = builtinWorld;
  private edition = 0;

  constructor(workers: Worker[]) {
    this.slots = workers.map((worker) => {
      const slot: Slot = { worker, job: null, edition: 0 };
      worker.onmessage = ({ data }: MessageEvent<ZoneBuildReply>) => this.finish(slot, data);
      worker.onerror = () => this.retire(slot);
      return slot;
    });
  }

  get size(): number {
    return this.slots.length;
  }

  /** Whoever asks for the same later gets these answers. Those of an earlier call are dropped, unless named again. */
  begin(jobs: readonly ZoneBuildJob[]): void {
    const { begun } = this;
    const names = new Set(jobs.map(nameOf));
    const isWanted = ({ request }: Job) => !begun.has(nameOf(request)) || names.has(nameOf(request));
    this.waiting.splice(0, this.waiting.length, ...this.waiting.filter(isWanted));
    this.begun = new Map();
    this.begun = new Map(jobs.map((job) => [nameOf(job), begun.get(nameOf(job)) ?? this.run(job, false)]));
  }

  async buildChunk(params: ChunkParams, { urgent = false } = {}): Promise<(ChunkBuffers & Lateness) | null> {
    const reply = await this.run({ ...params, kind: 'chunk' }, urgent);
    return reply?.ok && reply.kind === 'chunk' ? reply : null;
  }

  /** Takes the buffers of `x` and `z` away from the caller. */
  async fillWater(params: WaterFillParams, { urgent = false } = {}): Promise<ShoreValues | null> {
    const reply = await this.run({ ...params, kind: 'water-fill' }, urgent);
    return reply?.ok && reply.kind === 'water-fill' ? reply : null;
  }

  /** One at a time, and only while nobody waits for ground. */
  async findFarStand(params: FarStandParams): Promise<FarStand | null> {
    const reply = await this.run({ ...params, kind: 'far-stand' }, 'whenIdle');
    return reply?.ok && reply.kind === 'far-stand' ? reply : null;
  }

  /** The world was edited in place. What is under way may still be of the land as it was, and says that it `isLate`. */
  learnEdits(changed: Bounds | undefined, isLayout: boolean): void {
    const { zones, camps, roads, terrainEdits, biomePaint, waterLevel } = this.world;
    const edit = { terrainEdits, biomePaint, waterLevel, ...(isLayout && { zones, camps, roads }) };
    this.edition++;
    this.begun.clear();
    const notice: WorldEditNotice = { kind: 'world-edit', edit, changed };
    for (const { worker } of this.slots) worker.postMessage(notice);
  }

  /** What still waits for another world is answered by the caller itself. */
  enter(world: WorldAssembly): void {
    if (world === this.world) return;
    this.world = world;
    this.giveUp();
    const notice: WorldNotice = { kind: 'world', world: world === builtinWorld ? null : world };
    for (const { worker } of this.slots) worker.postMessage(notice);
  }

  dispose(): void {
    this.giveUp();
    for (const slot of this.slots) this.retire(slot);
  }

  private giveUp(): void {
    this.begun.clear();
    for (const job of [...this.waiting.splice(0), ...this.whenIdle.splice(0)]) job.complete(null);
  }

  private run(request: ZoneBuildJob, urgent: boolean | 'whenIdle'): Promise<(ZoneBuildReply & Lateness) | null> {
    const name = this.begun.size > 0 ? nameOf(request) : '';
    const begun = this.begun.get(name);
    this.begun.delete(name);
    if (begun) return begun;
    return new Promise((complete) => {
      if (urgent === 'whenIdle') this.whenIdle.push({ request, complete });
      else this.waiting[urgent ? 'unshift' : 'push']({ request, complete });
      this.dispatch();
    });
  }

  private dispatch(): void {
    if (this.slots.length === 0) this.giveUp();
    const slot = this.slots.find(({ job }) => !job);
    const isIdle = this.slots.every(({ job }) => job?.request.kind !== 'far-stand');
    const job = slot && (this.waiting.shift() ?? (isIdle ? this.whenIdle.shift() : undefined));
    if (!slot || !job) return;
    slot.job = job;
    slot.edition = this.edition;
    try {
      slot.worker.postMessage({ ...job.request, id: this.nextId++ }, buffersOf(job.request));
    } catch {
      this.finish(slot, null);
    }
  }

  private finish(slot: Slot, reply: ZoneBuildReply | null): void {
    const isLate = slot.edition !== this.edition;
    slot.job?.complete(reply && isLate ? { ...reply, isLate } : reply);
    slot.job = null;
    this.dispatch();
  }

  private retire(slot: Slot): void {
    slot.worker.terminate();
    this.slots = this.slots.filter((other) => other !== slot);
    this.finish(slot, null);
  }
}

/** Equal for jobs with the same answer. The points of a shore are a grid, which its ends tell from others. */
function nameOf(job: ZoneBuildJob): string {
  if (job.kind !== 'water-fill') return JSON.stringify(job);
  const { x, z, seed } = job;
  return [seed, x.length, x[0], z[0], x.at(-1), z.at(-1)].join();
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

/** The page's one pool, at work on the active world. */
export function zoneBuildWorkers(): ZoneBuildWorkerPool | null {
  if (pagePool === undefined) pagePool = createZoneBuildWorkerPool();
  pagePool?.enter(activeWorld());
  return pagePool;
}

/** After a change of the active world's land: by the brush, or of what the land makes room for. */
export function landEdited(changed?: Bounds, isLayout = false): void {
  zoneBuildWorkers()?.learnEdits(changed, isLayout);
}
