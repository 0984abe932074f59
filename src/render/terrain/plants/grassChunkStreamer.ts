// Grass grows in small squares around the player: the nearest missing one first, for a slice of each frame.
import {
  Group,
  type InstancedBufferGeometry,
  InstancedInterleavedBuffer,
  InterleavedBufferAttribute,
  type Material,
  Mesh,
  Sphere,
  Vector3,
} from 'three';
import { lerp, smoothstep } from '../../../game/content/shared/numbers';
import type { Steps } from '../../../game/content/shared/steps';
import type { ChunkBuffers } from '../../../game/content/terrain/chunk';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { rounded } from '../../../game/perf/samples';
import type { GraphicsProfile } from '../../../game/settings/graphics';
import type { Frame } from '../../stage';
import { createTuftMaterial, paintTuftCards, THINNING, tuftGeometry, tuftUniforms } from './grassMaterial';
import { GRASS_CHUNK_SIZE, growTufts, RANK_OFFSET, TUFT_STRIDE } from './tufts';

/** The finest ground at a point, once it is built. */
export type FineGround = (x: number, z: number) => ChunkBuffers | null;

/** What grass grows on. */
interface Pasture {
  /** Where its own frame stands in the world. */
  readonly origin: Vector3;
  /** Null where nothing can grow yet. Another answer than before means that all grows anew. */
  groundAt(x: number, z: number): object | null;
  heightAt(x: number, z: number): number;
  /** The tufts of one square. */
  grow(x0: number, z0: number, density: number): Steps<Float32Array>;
}

export const landPasture = (seed: number, fineGround: FineGround): Pasture => ({
  origin: new Vector3(),
  groundAt: fineGround,
  heightAt: (x, z) => terrainHeight(x, z, seed),
  grow: (x0, z0, density) => growTufts(x0, z0, fineGround(x0, z0) as ChunkBuffers, seed, density),
});

/** Of a frame, what says which squares are wanted. */
type Sight = Pick<Frame, 'focus' | 'frustum'>;

/** By the foliage level: factors on how thick grass stands and how far it reaches. */
const LEVELS = [
  { density: 0.5, reach: 0.55 },
  { density: 0.8, reach: 0.85 },
  { density: 1, reach: 1 },
  { density: 1.25, reach: 1.15 },
  { density: 1.5, reach: 1.3 },
];
const MARGIN = 8; // yards beyond the reach in which chunks are made ready
const BUILD_SLICE_MS = 1;
const KEPT_CHUNKS = 240;

interface GrassChunk {
  mesh: Mesh<InstancedBufferGeometry>;
  tufts: Float32Array;
  /** What it grew on; an edit brings other ground. */
  ground: object;
  lastUsed: number;
}

/** A square underway. */
interface Growth {
  column: number;
  row: number;
  ground: object;
  steps: Steps<Float32Array>;
  spentMs: number;
}

/** How many tufts have a lower rank. */
function countBelow(tufts: Float32Array, rank: number): number {
  let low = 0;
  for (let high = tufts.length / TUFT_STRIDE; low < high; ) {
    const middle = (low + high) >> 1;
    if (tufts[middle * TUFT_STRIDE + RANK_OFFSET] < rank) low = middle + 1;
    else high = middle;
  }
  return low;
}

const ball = new Sphere();

export class GrassChunkStreamer {
  readonly group = new Group();
  visibleTufts = 0;
  private readonly chunks = new Map<number, GrassChunk>();
  private readonly cards = paintTuftCards();
  private readonly material: Material;
  private readonly level: (typeof LEVELS)[number];
  private readonly nearestMissing = { column: 0, row: 0, distance: Infinity };
  private growth: Growth | null = null;
  private missing = 0;
  private visibleChunks = 0;
  private quality = 1;
  private surveys = 0;
  private readonly builds = { count: 0, dropped: 0, lastMs: 0, totalMs: 0 };

  constructor(
    profile: GraphicsProfile,
    private readonly pasture: Pasture,
  ) {
    this.material = createTuftMaterial(this.cards, profile.windSway);
    this.level = LEVELS[Math.round(profile.levels.foliageDensity) - 1];
    this.group.matrixAutoUpdate = false;
  }

  update(frame: Frame): void {
    // Eased, so that the governor's steps don't make the meadow jump.
    this.quality += (frame.levels.grass - this.quality) * (frame.dt > 0 ? Math.min(1, frame.dt) : 1);
    tuftUniforms.uFadeFar.value = (20 + 40 * this.quality) * this.level.reach;
    const { origin } = this.pasture;
    tuftUniforms.uPlayerPos.value.set(frame.focus.x - origin.x, frame.focus.z - origin.z);
    const deadline = performance.now() + BUILD_SLICE_MS;
    while (this.buildNext(frame, deadline) && performance.now() < deadline);
  }

  /**
   * Shows what is there and grows the nearest chunk that isn't; false when none is missing. What isn't done by the
   * deadline goes on next time.
   */
  buildNext(sight: Sight, deadline = Infinity): boolean {
    this.survey(sight);
    if (this.missing === 0) return false;
    const { column, row } = this.nearestMissing;
    const [x0, z0] = [column * GRASS_CHUNK_SIZE, row * GRASS_CHUNK_SIZE];
    const ground = this.pasture.groundAt(x0, z0);
    if (!ground) return false;
    let { growth } = this;
    if (growth?.column !== column || growth.row !== row || growth.ground !== ground) {
      const steps = this.pasture.grow(x0, z0, this.level.density);
      growth = this.growth = { column, row, ground, steps, spentMs: 0 };
    }
    const startedAt = performance.now();
    let step = growth.steps.next();
    while (!step.done && performance.now() < deadline) step = growth.steps.next();
    growth.spentMs += performance.now() - startedAt;
    if (!step.done) return true;
    this.growth = null;
    const tufts = step.value;
    this.drop(column * 65536 + row);
    this.chunks.set(column * 65536 + row, {
      mesh: this.createMesh(tufts, x0, z0),
      tufts,
      ground,
      lastUsed: this.surveys,
    });
    if (this.chunks.size > KEPT_CHUNKS)
      this.drop([...this.chunks].reduce((a, b) => (b[1].lastUsed < a[1].lastUsed ? b : a))[0]);
    this.builds.count++;
    this.builds.lastMs = growth.spentMs;
    this.builds.totalMs += this.builds.lastMs;
    return true;
  }

  get isGrowing(): boolean {
    return this.missing > 0;
  }

  perfStats() {
    const { chunks, builds, missing } = this;
    let tufts = 0;
    for (const chunk of chunks.values()) tufts += chunk.tufts.length / TUFT_STRIDE;
    return {
      grassEnabled: true,
      grassQuality: rounded(this.quality),
      grassActiveRadius: rounded(tuftUniforms.uFadeFar.value),
      grassChunks: chunks.size + missing,
      grassReadyChunks: chunks.size,
      grassQueuedChunks: missing,
      grassVisibleChunks: this.visibleChunks,
      grassTufts: tufts,
      grassVisibleTufts: this.visibleTufts,
      grassBuiltChunks: builds.count,
      grassDisposedChunks: builds.dropped,
      grassLastBuildMs: rounded(builds.lastMs),
      grassBuildMs: rounded(builds.totalMs),
      grassCacheLimit: KEPT_CHUNKS,
    };
  }

  dispose(): void {
    for (const key of this.chunks.keys()) this.drop(key);
    this.material.dispose();
    this.cards.dispose();
  }

  private survey({ focus, frustum }: Sight): void {
    const { nearestMissing, growth, pasture } = this;
    const { origin } = pasture;
    const [focusX, focusZ] = [focus.x - origin.x, focus.z - origin.z];
    const fadeFar = tuftUniforms.uFadeFar.value;
    const reach = fadeFar + MARGIN;
    const half = GRASS_CHUNK_SIZE / 2;
    this.surveys++;
    this.missing = this.visibleChunks = this.visibleTufts = 0;
    nearestMissing.distance = Infinity;
    for (const mesh of this.group.children) mesh.visible = false;

    for (
      let column = Math.floor((focusX - reach) / GRASS_CHUNK_SIZE);
      column * GRASS_CHUNK_SIZE < focusX + reach;
      column++
    ) {
      for (let row = Math.floor((focusZ - reach) / GRASS_CHUNK_SIZE); row * GRASS_CHUNK_SIZE < focusZ + reach; row++) {
        const x = column * GRASS_CHUNK_SIZE + half;
        const z = row * GRASS_CHUNK_SIZE + half;
        const distance = Math.sqrt(
          Math.max(0, Math.abs(x - focusX) - half) ** 2 + Math.max(0, Math.abs(z - focusZ) - half) ** 2,
        );
        const ground = distance <= reach && pasture.groundAt(x, z);
        if (!ground) continue;
        const chunk = this.chunks.get(column * 65536 + row);
        if (chunk?.ground !== ground) {
          this.missing++;
          // The one underway comes first, however he turns.
          const rank = growth?.column === column && growth.row === row ? -1 : distance;
          if (rank < nearestMissing.distance) Object.assign(nearestMissing, { column, row, distance: rank });
        }
        if (!chunk) continue;
        const { geometry } = chunk.mesh;
        chunk.lastUsed = this.surveys;
        if (distance >= fadeFar || !geometry.boundingSphere) continue;
        ball.copy(geometry.boundingSphere).center.add(origin);
        if (!frustum.intersectsSphere(ball)) continue;
        geometry.instanceCount = countBelow(
          chunk.tufts,
          lerp(1, THINNING.least, smoothstep(THINNING.from, 1, distance / fadeFar)),
        );
        chunk.mesh.visible = geometry.instanceCount > 0;
        this.visibleChunks++;
        this.visibleTufts += geometry.instanceCount;
      }
    }
  }

  private createMesh(tufts: Float32Array, x0: number, z0: number): Mesh<InstancedBufferGeometry> {
    const buffer = new InstancedInterleavedBuffer(tufts, TUFT_STRIDE);
    const geometry = tuftGeometry();
    geometry.setAttribute('aPlace', new InterleavedBufferAttribute(buffer, 4, 0));
    geometry.setAttribute('aLook', new InterleavedBufferAttribute(buffer, 4, 4));
    geometry.setAttribute('aShape', new InterleavedBufferAttribute(buffer, 3, 8));
    const [x, z] = [x0 + GRASS_CHUNK_SIZE / 2, z0 + GRASS_CHUNK_SIZE / 2];
    geometry.boundingSphere = new Sphere(new Vector3(x, this.pasture.heightAt(x, z), z), 0.85 * GRASS_CHUNK_SIZE);
    const mesh = new Mesh(geometry, this.material);
    mesh.visible = mesh.frustumCulled = mesh.matrixAutoUpdate = false;
    mesh.receiveShadow = mesh.matrixWorldNeedsUpdate = true;
    this.group.add(mesh);
    return mesh;
  }

  private drop(key: number): void {
    const mesh = this.chunks.get(key)?.mesh;
    mesh?.geometry.dispose();
    mesh?.removeFromParent();
    if (this.chunks.delete(key)) this.builds.dropped++;
  }
}
