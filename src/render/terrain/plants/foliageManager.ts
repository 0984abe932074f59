// Trees, rocks and bushes. They are kept as plain lists in square buckets; whenever the camera has moved, those in
// sight are packed into one batch a model. So thousands of plants cost some thirty draw calls, and none that is unseen.
import { Group, type Material, type PerspectiveCamera, Sphere, Vector3 } from 'three';
import { hasCustomTopology } from '../../../game/content/activeWorld';
import { clamp } from '../../../game/content/shared/formulas';
import { terrainBounds } from '../../../game/content/terrain/chunk';
import { groundBounds } from '../../../game/content/terrain/squares';
import type { Bounds } from '../../../game/content/zones/zoneDef';
import type { FoliageStats } from '../../../game/perf/rendererStats';
import { rounded } from '../../../game/perf/samples';
import type { GraphicsProfile } from '../../../game/settings/graphics';
import { airUniforms } from '../../assets/air';
import type { Atmosphere } from '../../look/atmosphere';
import { runInSlices } from '../../pacing/gpuWorkQueue';
import type { Frame } from '../../stage';
import { applyCanopyDetail, ensureCanopyTextures } from './canopyDetail';
import { convertFoliageMaterial } from './foliageMaterial';
import { foliageModels, loadFoliageModels, type PlantPart } from './foliageModels';
import { type FineGround, GrassChunkStreamer, landPasture } from './grassChunkStreamer';
import { GhostPool } from './occluders';
import type { Plant, PlantReach } from './plant';
import { PlantBatch } from './plantBatch';
import { leafGlowOf } from './plantSurfaces';
import { buildTreeInstances } from './trees';
import { buildDressing } from './undergrowth';

type Distances = Record<PlantReach | 'detail', number>;
/** By the foliage level, in yards. Nearer than `detail` a tree has its full model. */
// biome-ignore format: a table
const DISTANCES: Distances[] = [
  { detail: 45,  fill: 160, core: 340, rock: 90,  bush: 70,  small: 36 },
  { detail: 75,  fill: 240, core: 380, rock: 140, bush: 110, small: 55 },
  { detail: 90,  fill: 300, core: 470, rock: 170, bush: 130, small: 70 },
  { detail: 120, fill: 380, core: 560, rock: 200, bush: 160, small: 85 },
  { detail: 150, fill: 460, core: 660, rock: 240, bush: 190, small: 100 },
];
const BUCKET_SIZE = 64;
const BUCKET_RADIUS = BUCKET_SIZE * Math.SQRT1_2;
const BUILD_SLICE_MS = 1;
/** Plants are packed with so much margin that the camera may move and turn this far before it is done again. */
const REPACK = { yards: 1.5, radians: 0.06, quality: 0.01 };
const OCCLUDER_RANGE = 40;

const SHRINK_SHARE = 0.12; // of its reach, over which a plant shrinks away
const reachShare = (quality: number): number => 0.45 + 0.55 * Math.min(1, quality);

interface Bucket extends Bounds {
  distance: number;
  trees: Plant[] | null;
  dressing: Plant[] | null;
}

const ball = new Sphere();
const heading = new Vector3();

const nearerFirst = (a: Bucket, b: Bucket): number => a.distance - b.distance;

/** The plants of one level of detail: what is within reach, and what of it is drawn. */
class PlantTally {
  buckets = 0;
  visibleBuckets = 0;
  draws = 0;
  visibleDraws = 0;
  triangles = 0;
  visibleTriangles = 0;

  addBatch(batch: PlantBatch): void {
    this.draws += batch.meshes.length;
    if (batch.count === 0) return;
    this.visibleDraws += batch.meshes.length;
    this.visibleTriangles += batch.count * batch.triangles;
  }
}

export class FoliageManager {
  readonly group = new Group();
  readonly grass: GrassChunkStreamer;
  private readonly far: Distances;
  private readonly bounds = hasCustomTopology() ? groundBounds() : terrainBounds();
  private readonly buckets = new Map<number, Bucket>();
  /** The buckets within reach, nearest first. */
  private readonly around: Bucket[] = [];
  private readonly batches = new Map<string, { near: PlantBatch; far: PlantBatch }>();
  private readonly allBatches: PlantBatch[] = [];
  private readonly materials = new Map<string, Material>();
  private readonly ghosts: GhostPool;
  private readonly nearOccluders: Plant[] = [];
  readonly modelsReady: Promise<void>;
  private readonly surveyedAt = new Vector3(Infinity, 0, 0);
  private readonly packed = { eye: new Vector3(), heading: new Vector3(), zoom: 0, quality: 1, stale: true };
  /** Follows the governor's level slowly, so that his steps don't make the wood's edge jump. */
  private quality = 1;
  private unbuilt = false;
  private disposed = false;

  constructor(
    private readonly seed: number,
    private readonly profile: GraphicsProfile,
    fineGround: FineGround,
  ) {
    this.group.name = 'foliage';
    this.group.matrixAutoUpdate = false;
    this.far = DISTANCES[Math.round(profile.levels.foliageDensity) - 1];
    this.grass = new GrassChunkStreamer(profile, landPasture(seed, fineGround));
    this.ghosts = new GhostPool((model, part) => this.createMaterial(model, part), profile.shadowMap > 0);
    this.group.add(this.ghosts.group);
    ensureCanopyTextures(profile).catch((error) => console.warn('Crowns stay flat', error));
    this.modelsReady = loadFoliageModels()
      .catch((error) => console.warn('Some plants are missing', error))
      .then(() => this.createBatches());
  }

  sync(frame: Frame, camera: PerspectiveCamera, atmosphere: Atmosphere): void {
    const { packed } = this;
    const { eye } = frame;
    this.group.visible = this.grass.group.visible = frame.outdoors;
    if (!frame.outdoors) return;
    this.grass.update(frame);
    if (this.surveyedAt.distanceTo(eye) > BUCKET_SIZE / 4) this.survey(eye);
    for (const deadline = performance.now() + BUILD_SLICE_MS; this.buildNext() && performance.now() < deadline; );

    if (this.ghosts.updateOccluderFades(this.nearOccluders, eye, frame.subject, frame.dt, frame.reducedMotion))
      packed.stale = true;

    const isFirst = packed.zoom === 0;
    this.quality += (frame.levels.foliage - this.quality) * (isFirst || frame.dt === 0 ? 1 : Math.min(1, frame.dt));
    const zoom = camera.projectionMatrix.elements[0];
    camera.getWorldDirection(heading);
    const moved = packed.eye.distanceTo(eye) > REPACK.yards || packed.heading.distanceTo(heading) > REPACK.radians;
    const regraded = Math.abs(this.quality - packed.quality) > REPACK.quality;
    if (!packed.stale && !moved && !regraded && Math.abs(zoom - packed.zoom) < 0.02) return;
    packed.eye.copy(eye);
    packed.heading.copy(heading);
    packed.zoom = zoom;
    packed.quality = this.quality;
    packed.stale = false;
    this.pack(frame, atmosphere);
  }

  /** Behind a curtain: builds all that is wanted around the camera, without the frame's budget. */
  async fill(frame: Frame): Promise<void> {
    await this.modelsReady;
    await runInSlices(this.buildAll(frame));
  }

  /** After the ground was edited. */
  forget(region?: Bounds): void {
    for (const [key, { minX, maxX, minZ, maxZ }] of this.buckets) {
      if (!region || (minX <= region.maxX && maxX >= region.minX && minZ <= region.maxZ && maxZ >= region.minZ))
        this.buckets.delete(key);
    }
    this.surveyedAt.x = Infinity;
  }

  /** Whether anything within reach is still missing. */
  get isGrowing(): boolean {
    return this.unbuilt || this.grass.isGrowing;
  }

  /** Yards at which plants begin to shrink away. Whatever stands in for them must be there by then. */
  fullUntil(reach: PlantReach): number {
    return this.far[reach] * reachShare(this.packed.quality) * (1 - SHRINK_SHARE);
  }

  perfStats(): FoliageStats {
    const { around, buckets, batches, packed } = this;
    const near = new PlantTally();
    const far = new PlantTally();
    for (const batch of batches.values()) {
      near.addBatch(batch.near);
      if (batch.far !== batch.near) far.addBatch(batch.far);
    }
    const detail = this.far.detail * reachShare(packed.quality);
    for (const { distance, trees, dressing } of around) {
      const tally = distance < detail ? near : far;
      tally.buckets++;
      if (trees?.length || dressing?.length) tally.visibleBuckets++;
      for (const plants of [trees, dressing])
        for (const { model } of plants ?? []) tally.triangles += batches.get(model)?.near.triangles ?? 0;
    }
    const byLod = (of: (tally: PlantTally) => number) => ({ near: of(near), far: of(far) });
    const sum = (of: (tally: PlantTally) => number) => of(near) + of(far);
    return {
      modelQuality: rounded(packed.quality),
      modelBuckets: buckets.size,
      modelVisibleBuckets: sum((tally) => tally.visibleBuckets),
      modelBucketsByLod: byLod((tally) => tally.buckets),
      modelVisibleByLod: byLod((tally) => tally.visibleBuckets),
      modelDraws: sum((tally) => tally.draws),
      modelVisibleDraws: sum((tally) => tally.visibleDraws),
      modelDrawsByLod: byLod((tally) => tally.draws),
      modelVisibleDrawsByLod: byLod((tally) => tally.visibleDraws),
      modelTriangles: sum((tally) => tally.triangles),
      modelVisibleTriangles: sum((tally) => tally.visibleTriangles),
      modelTrianglesByLod: byLod((tally) => tally.triangles),
      modelVisibleTrianglesByLod: byLod((tally) => tally.visibleTriangles),
      ...this.grass.perfStats(),
    };
  }

  dispose(): void {
    this.disposed = true;
    for (const part of [this.grass, this.ghosts, ...this.allBatches, ...this.materials.values()]) part.dispose();
  }

  private createMaterial(model: string, part: PlantPart): Material {
    const material = convertFoliageMaterial(part, leafGlowOf(model), this.profile.windSway);
    return part.surface === 'Leaves' ? applyCanopyDetail(material, model.split('_')[0], this.profile) : material;
  }

  private createBatches(): void {
    if (this.disposed) return;
    for (const [name, model] of foliageModels) {
      const materialFor = (part: PlantPart): Material => {
        const key = `${name.split('_')[0]}:${part.surface}`;
        const material = this.materials.get(key) ?? this.createMaterial(name, part);
        this.materials.set(key, material);
        return material;
      };
      const batch = (parts: PlantPart[], capacity: number): PlantBatch => {
        const made = new PlantBatch(parts, materialFor, capacity);
        this.allBatches.push(made);
        this.group.add(...made.meshes);
        return made;
      };
      const near = batch(model.near, 900);
      this.batches.set(name, { near, far: model.far.length > 0 ? batch(model.far, 2000) : near });
    }
    for (const model of ['oak_1', 'bush_flowers_1']) this.ghosts.spare(model);
    this.packed.stale = true;
  }

  /** Lists the buckets within reach and lets go of those far behind. */
  private survey(eye: Vector3): void {
    const { around, buckets, bounds } = this;
    const reach = this.far.core + BUCKET_SIZE / 4;
    const cell = (at: number) => Math.floor(at / BUCKET_SIZE);
    this.surveyedAt.copy(eye);
    around.length = 0;
    for (let i = cell(Math.max(bounds.minX, eye.x - reach)); i <= cell(Math.min(bounds.maxX, eye.x + reach)); i++) {
      for (let j = cell(Math.max(bounds.minZ, eye.z - reach)); j <= cell(Math.min(bounds.maxZ, eye.z + reach)); j++) {
        const [minX, minZ] = [i * BUCKET_SIZE, j * BUCKET_SIZE];
        if (buckets.has(i * 65536 + j)) continue;
        buckets.set(i * 65536 + j, {
          minX,
          minZ,
          maxX: minX + BUCKET_SIZE,
          maxZ: minZ + BUCKET_SIZE,
          distance: 0,
          trees: null,
          dressing: null,
        });
      }
    }
    for (const [key, bucket] of buckets) {
      bucket.distance = Math.hypot(
        eye.x - clamp(eye.x, bucket.minX, bucket.maxX),
        eye.z - clamp(eye.z, bucket.minZ, bucket.maxZ),
      );
      if (bucket.distance <= reach) around.push(bucket);
      else if (bucket.distance > 1.6 * reach) buckets.delete(key);
    }
    around.sort(nearerFirst);
    this.unbuilt = this.packed.stale = true;
  }

  /** Fills the nearest bucket that lacks something; false when none does. */
  private buildNext(): boolean {
    if (!this.unbuilt) return false;
    for (const bucket of this.around) {
      if (!bucket.trees) bucket.trees = buildTreeInstances(this.seed, bucket, this.profile.leanFoliage);
      else if (bucket.dressing || bucket.distance > this.far.bush + BUCKET_SIZE / 2) continue;
      else bucket.dressing = buildDressing(this.seed, bucket, this.profile.denseDressing);
      this.packed.stale = true;
      return true;
    }
    this.unbuilt = false;
    return false;
  }

  private *buildAll(frame: Frame): Generator<void, void> {
    while (!this.disposed && (this.buildNext() || this.grass.buildNext(frame))) yield;
  }

  private pack(frame: Frame, atmosphere: Atmosphere): void {
    for (const batch of this.allBatches) batch.clear();
    this.nearOccluders.length = 0;
    const shadowRange = 1.5 * atmosphere.shadowReach;
    for (const bucket of this.around) {
      ball.center.set(
        bucket.minX + BUCKET_SIZE / 2,
        bucket.trees?.[0]?.y ?? frame.focus.y,
        bucket.minZ + BUCKET_SIZE / 2,
      );
      ball.radius = BUCKET_RADIUS + 30 + bucket.distance * REPACK.radians;
      if (bucket.distance > Math.max(shadowRange, OCCLUDER_RANGE) && !frame.frustum.intersectsSphere(ball)) continue;
      if (bucket.trees) this.packPlants(bucket.trees, frame, shadowRange);
      if (bucket.dressing && bucket.distance < this.far.bush + BUCKET_SIZE / 4)
        this.packPlants(bucket.dressing, frame, shadowRange / 2);
    }
    for (const batch of this.allBatches) batch.commit();
  }

  private packPlants(plants: readonly Plant[], { eye, frustum }: Frame, shadowRange: number): void {
    const quality = reachShare(this.packed.quality);
    const light = airUniforms.uKeyDir.value;
    for (const plant of plants) {
      const distance = Math.sqrt((plant.x - eye.x) ** 2 + (plant.z - eye.z) ** 2);
      const growth = (1 - distance / (this.far[plant.reach] * quality)) / SHRINK_SHARE;
      const batches = this.batches.get(plant.model);
      if (growth <= 0 || !batches) continue;
      if ((plant.isTree || plant.reach === 'bush') && distance < OCCLUDER_RANGE) this.nearOccluders.push(plant);
      if (plant.ghosted) continue;

      const casts = distance < shadowRange && plant.reach !== 'small';
      ball.center.set(plant.x, plant.y + 0.7 * plant.radius, plant.z);
      ball.radius = plant.radius + REPACK.yards + distance * REPACK.radians;
      if (casts) {
        // Widened to hold the plant's shadow, which may fall into the picture from outside.
        const half = (0.7 * plant.radius) / light.y;
        ball.center.addScaledVector(light, -half / 2);
        ball.radius += half;
      }
      if (frustum.intersectsSphere(ball))
        batches[distance < this.far.detail * quality ? 'near' : 'far'].add(plant, growth, casts);
    }
  }
}
