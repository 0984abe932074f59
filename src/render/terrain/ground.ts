// The near ground: squares of 256 yards that split into 128 and 64 toward the camera. Every chunk has 32 by 32 quads,
// so the finest one shows exactly the lattice that feet stand on.
import { Group, type Material, type Mesh } from 'three';
import type { Point } from '../../game/content/shared/geometry';
import {
  type ChunkBuffers,
  type ChunkParams,
  createTerrainChunkJob,
  terrainChunkSteps,
  zoneRectangle,
} from '../../game/content/terrain/chunk';
import type { ZoneBuildJob } from '../../game/content/terrain/chunkMessages';
import { LATTICE_TILE_SIZE, storeLatticeTile } from '../../game/content/terrain/lattice';
import { ROOT_SIZE, rootSquares } from '../../game/content/terrain/squares';
import type { Bounds, ZoneDef } from '../../game/content/zones/zoneDef';
import type { GraphicsProfile } from '../../game/settings/graphics';
import { recordBuild } from '../measuring/buildLedger';
import { runInSlices } from '../pacing/gpuWorkQueue';
import { createChunkMesh } from './chunkMesh';
import { zoneBuildWorkers } from './chunkWorkers';

export const FINE_SIZE = LATTICE_TILE_SIZE;
const QUADS = 32;
/** Vertices along a chunk's side, with its skirt. */
export const CHUNK_SIDE = QUADS + 3;
/** By the terrain detail level: nearer than this the ground is at its finest. */
const FINE_WITHIN = [96, 128, 160, 224, 320];
/** A chunk is asked for this many yards before it is shown, and so is there in time at any speed. */
const LOOK_AHEAD = 32;
const REVIEW_AFTER = 4; // yards of camera travel
const FORGET_AFTER_MS = 20_000;
const BUILDS_AT_ONCE = 4;

interface GroundView {
  readonly seed: number;
  readonly profile: GraphicsProfile;
  /** Yards around the camera that have near ground. */
  readonly reach: number;
}

class Chunk {
  mesh: Mesh | null = null;
  buffers: ChunkBuffers | null = null;
  children: Chunk[] | null = null;
  /** Needs building, for the first time or after an edit. */
  stale = true;
  building = false;
  /** Lower is sooner. */
  priority = 0;
  wantedAt = 0;
  /** Zone preparations that wait for this chunk. */
  readonly waiters: { zoneId: string; settle(error?: unknown): void }[] = [];

  constructor(
    readonly x0: number,
    readonly z0: number,
    readonly size: number,
  ) {}

  distanceTo(x: number, z: number): number {
    return Math.hypot(
      Math.max(this.x0 - x, 0, x - this.x0 - this.size),
      Math.max(this.z0 - z, 0, z - this.z0 - this.size),
    );
  }

  overlaps({ minX, maxX, minZ, maxZ }: Bounds): boolean {
    return this.x0 < maxX && this.x0 + this.size > minX && this.z0 < maxZ && this.z0 + this.size > minZ;
  }

  split(): Chunk[] {
    const half = this.size / 2;
    this.children ??= [0, 1, 2, 3].map((k) => new Chunk(this.x0 + (k & 1) * half, this.z0 + (k >> 1) * half, half));
    return this.children;
  }

  /** Whether it, or its parts together, can cover its square. */
  get drawable(): boolean {
    return this.mesh !== null || this.childrenDrawable;
  }

  get childrenDrawable(): boolean {
    return this.children?.every((child) => child.drawable) ?? false;
  }
}

const rootChunks = (): Chunk[] => rootSquares().map(({ x0, z0, size }) => new Chunk(x0, z0, size));

function splits({ profile }: GroundView, chunk: Chunk, x: number, z: number, ahead: number): boolean {
  if (chunk.size === FINE_SIZE) return false;
  const fineWithin = FINE_WITHIN[Math.round(profile.levels.terrainDetail) - 1];
  return chunk.distanceTo(x, z) - ahead < fineWithin * (chunk.size === ROOT_SIZE ? 3 : 1);
}

/** What it takes for a zone to stand as it is seen from a point. */
function chunksOf(view: GroundView, roots: readonly Chunk[], zone: ZoneDef, { x, z }: Point): Chunk[] {
  const area = zoneRectangle(zone);
  const collect = (chunk: Chunk): Chunk[] => {
    if (!chunk.overlaps(area)) return [];
    return splits(view, chunk, x, z, 0) ? chunk.split().flatMap(collect) : [chunk];
  };
  return roots.filter((root) => root.distanceTo(x, z) < view.reach).flatMap(collect);
}

function paramsOf({ seed, profile }: GroundView, { x0, z0, size }: Chunk): ChunkParams {
  const spacing = size / QUADS;
  return { x0, z0, size, spacing, seed, withSplat: true, skirtSpan: spacing, lowShade: !profile.shadowMap };
}

/** The ground of a zone as it is seen from a point, the nearest first. */
export function groundJobs(view: GroundView, zone: ZoneDef, from: Point): ZoneBuildJob[] {
  const away = (chunk: Chunk): number => chunk.distanceTo(from.x, from.z);
  const chunks = chunksOf(view, rootChunks(), zone, from).sort((a, b) => away(a) - away(b));
  return chunks.map((chunk) => ({ ...paramsOf(view, chunk), kind: 'chunk' }));
}

export class TerrainView implements GroundView {
  /** Its direct children are the chunk meshes. */
  readonly group = new Group();
  /** Whether each of `rootSquares` is drawn here; the far view leaves those out. */
  readonly covered: boolean[] = [];
  private readonly roots = rootChunks();
  private readonly built = new Set<Chunk>();
  private readonly fine = new Map<number, Chunk>();
  private readonly queue = new Set<Chunk>();
  private readonly urgentZones = new Set<string>();
  private readonly reviewed = { x: NaN, z: NaN };
  /** Yards within which it is asked for: just after entering, less than its reach. */
  private within = Infinity;
  private building = 0;
  private cancelled = false;

  constructor(
    readonly seed: number,
    readonly profile: GraphicsProfile,
    private readonly material: Material,
    readonly reach: number,
  ) {
    this.group.name = 'terrain';
    this.group.matrixAutoUpdate = false;
  }

  get pendingChunks(): number {
    return this.queue.size + this.building;
  }

  /** Yards from the camera to the nearest square without any ground yet. */
  get readyFar(): number {
    let far = Infinity;
    for (const root of this.roots)
      if (!root.drawable) far = Math.min(far, root.distanceTo(this.reviewed.x, this.reviewed.z));
    return far;
  }

  /** The vertices of the finest chunk at a point, once it is built: grass takes its colours from them. */
  fineChunkAt(x: number, z: number): ChunkBuffers | null {
    return this.fine.get(fineKey(x, z))?.buffers ?? null;
  }

  /** Completes when the zone stands as it is seen from the `priority` point. */
  async ensureZone(
    zone: ZoneDef,
    progress: (done: number, total: number) => void,
    { priority, pace }: { priority: { x: number; z: number }; pace?: 'idle' },
  ): Promise<void> {
    if (this.cancelled) throw new Error('Terrain streaming cancelled');
    if (pace !== 'idle') this.urgentZones.add(zone.id);
    // In the background a zone needs only what the camera, which is elsewhere, can see of it.
    const from = pace === 'idle' && !Number.isNaN(this.reviewed.x) ? this.reviewed : priority;
    const needed = chunksOf(this, this.roots, zone, from);

    let done = 0;
    const builds = needed.map(async (chunk) => {
      this.want(chunk, chunk.distanceTo(from.x, from.z));
      if (!chunk.mesh) {
        await new Promise<void>((resolve, reject) =>
          chunk.waiters.push({ zoneId: zone.id, settle: (error) => (error ? reject(error) : resolve()) }),
        );
      }
      progress(++done, needed.length);
    });
    this.pump();
    await Promise.all(builds).finally(() => this.urgentZones.delete(zone.id));
  }

  /** A zone that is being built in the background is needed now. */
  escalateZone(zoneId: string): void {
    this.urgentZones.add(zoneId);
  }

  update(x: number, z: number, within = Infinity): void {
    const isSame = within === this.within && Math.hypot(x - this.reviewed.x, z - this.reviewed.z) < REVIEW_AFTER;
    if (this.cancelled || isSame) return;
    this.within = within;
    this.reviewed.x = x;
    this.reviewed.z = z;
    this.review();
  }

  /** Hills throw shadows only under a low sun. */
  setCastShadow(on: boolean): void {
    for (const mesh of this.group.children) mesh.castShadow = on;
  }

  /** After an edit. The old meshes stay until the new ones are there. */
  rebuildRegion({ minX, maxX, minZ, maxZ }: Bounds): void {
    const outdate = (chunk: Chunk): void => {
      const margin = chunk.size / QUADS; // slopes look one step beyond the edge
      const area = { minX: minX - margin, maxX: maxX + margin, minZ: minZ - margin, maxZ: maxZ + margin };
      if (!chunk.overlaps(area)) return;
      // Those under way, too.
      chunk.stale = true;
      chunk.children?.forEach(outdate);
    };
    this.roots.forEach(outdate);
    this.review();
  }

  /** Open `ensureZone` calls fail, so that no zone counts as prepared on a view that was thrown away. */
  cancelStreaming(): void {
    this.cancelled = true;
    const fail = (chunk: Chunk): void => {
      for (const waiter of chunk.waiters.splice(0)) waiter.settle(new Error('Terrain streaming cancelled'));
      chunk.children?.forEach(fail);
    };
    this.roots.forEach(fail);
    this.queue.clear();
  }

  dispose(): void {
    this.cancelStreaming();
    for (const chunk of this.built) this.drop(chunk);
    this.group.removeFromParent();
  }

  private review(): void {
    const { x, z } = this.reviewed;
    for (const mesh of this.group.children) mesh.visible = false;
    for (const chunk of this.queue) if (chunk.waiters.length === 0) this.queue.delete(chunk);
    this.roots.forEach((root, index) => {
      const distance = root.distanceTo(x, z);
      if (distance < Math.min(this.reach, this.within) + LOOK_AHEAD) this.request(root, x, z);
      this.covered[index] = distance < this.reach && root.drawable;
      if (distance < this.reach) this.show(root, x, z);
    });
    const now = performance.now();
    for (const chunk of this.built) {
      if (chunk.mesh?.visible) chunk.wantedAt = now;
      else if (now - chunk.wantedAt > FORGET_AFTER_MS) this.drop(chunk);
    }
    this.pump();
  }

  private request(chunk: Chunk, x: number, z: number): void {
    if (!splits(this, chunk, x, z, -LOOK_AHEAD)) this.want(chunk, chunk.distanceTo(x, z));
    if (splits(this, chunk, x, z, LOOK_AHEAD)) for (const child of chunk.split()) this.request(child, x, z);
  }

  /** The wanted fineness where it is there, else whatever covers the square. */
  private show(chunk: Chunk, x: number, z: number): void {
    if (chunk.mesh && !(splits(this, chunk, x, z, 0) && chunk.childrenDrawable)) chunk.mesh.visible = true;
    else if (chunk.children) for (const child of chunk.children) this.show(child, x, z);
  }

  private want(chunk: Chunk, priority: number): void {
    chunk.wantedAt = performance.now();
    chunk.priority = priority;
    if (chunk.stale && !chunk.building) this.queue.add(chunk);
  }

  private pump(): void {
    const rank = (chunk: Chunk): number =>
      chunk.priority - (chunk.waiters.some(({ zoneId }) => this.urgentZones.has(zoneId)) ? 1e6 : 0);
    while (this.building < (zoneBuildWorkers() ? BUILDS_AT_ONCE : 1) && this.queue.size > 0) {
      const next = [...this.queue].reduce((best, chunk) => (rank(chunk) < rank(best) ? chunk : best));
      this.queue.delete(next);
      void this.build(next, rank(next) < FINE_SIZE);
    }
  }

  private async build(chunk: Chunk, urgent: boolean): Promise<void> {
    const { x0, z0, size } = chunk;
    const { seed } = this;
    const params = paramsOf(this, chunk);
    let failure: unknown;
    chunk.stale = false;
    chunk.building = true;
    this.building++;
    try {
      const fromWorker = await zoneBuildWorkers()?.buildChunk(params, { urgent });
      if (this.cancelled) return;
      const buffers = fromWorker ?? (await runInSlices(terrainChunkSteps(createTerrainChunkJob(params))));
      if (this.cancelled) return;
      if (fromWorker && !fromWorker.isLate && size === FINE_SIZE) {
        storeLatticeTile(
          x0,
          z0,
          seed,
          (column, row) => buffers.positions[((row + 1) * CHUNK_SIDE + column + 1) * 3 + 1],
        );
      }
      this.attach(chunk, buffers);
    } catch (error) {
      console.warn('Terrain chunk failed', error);
      failure = error;
    } finally {
      chunk.building = false;
      this.building--;
    }
    for (const waiter of chunk.waiters.splice(0)) waiter.settle(failure);
    chunk.stale ||= failure !== undefined;
    if (failure || Number.isNaN(this.reviewed.x)) this.pump();
    else this.review();
  }

  private attach(chunk: Chunk, buffers: ChunkBuffers): void {
    const startedAt = performance.now();
    chunk.mesh?.geometry.dispose();
    chunk.mesh?.removeFromParent();
    chunk.mesh = createChunkMesh(buffers, this.material);
    chunk.buffers = buffers;
    chunk.wantedAt = performance.now();
    this.group.add(chunk.mesh);
    this.built.add(chunk);
    if (chunk.size === FINE_SIZE) this.fine.set(fineKey(chunk.x0, chunk.z0), chunk);
    recordBuild('zone:ground', startedAt);
  }

  private drop(chunk: Chunk): void {
    chunk.mesh?.geometry.dispose();
    chunk.mesh?.removeFromParent();
    chunk.mesh = chunk.buffers = null;
    chunk.stale = true;
    this.built.delete(chunk);
  }
}

const fineKey = (x: number, z: number): number => Math.floor(x / FINE_SIZE) * 65536 + Math.floor(z / FINE_SIZE);
