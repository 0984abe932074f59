import { type BufferGeometry, Group, InstancedMesh, type Material, Object3D, SphereGeometry } from 'three';
import type { Point } from '../../game/content/shared/geometry';
import { SeededRandom } from '../../game/content/shared/random';
import { groundHeight } from '../../game/content/terrain/height';
import { currentWaterLevel } from '../../game/content/terrain/water';
import { standableTopUnder } from '../../game/sim/movement/colliders';
import { createWorldMaterial, disposeTree } from '../assets/materials';
import { dressingModel, loadDressingModels } from '../dressing/dressingModels';
import { propAssetMeshes } from '../dressing/propAssets';
import type { Stage } from '../stage';
import type { Splash } from './ripples';

const MODEL = '/models/nature/fish.glb';
const SEED_SALT = 1365185911;
const REST = { least: 7, most: 22, retry: 2.5 }; // seconds
const LEAP = { seconds: 0.95, height: 1.15, travel: 2.2, dive: 0.3 }; // the rest in yards
const SPOT = { nearest: 5, farthest: 26, depth: 0.8, tries: 4 };

interface Fish extends Point {
  leaping: boolean;
  /** Seconds: of rest left, or of the leap so far. */
  timer: number;
  heading: number;
}

const pose = new Object3D();
pose.rotation.order = 'YXZ';

/** A few fish that keep near the player, unseen but for the moment of a leap. All of them are one draw call. */
export class FishSchool {
  readonly group = new Group();
  private readonly rng: SeededRandom;
  private readonly fish: Fish[];
  private bodies: InstancedMesh[];
  private disposed = false;

  constructor(
    private readonly stage: Pick<Stage, 'seed' | 'profile' | 'compileGate'>,
    private readonly splash: Splash,
  ) {
    const { standardMaterials } = stage.profile;
    const count = standardMaterials ? 12 : 5;
    this.rng = new SeededRandom(stage.seed ^ SEED_SALT);
    this.fish = Array.from({ length: count }, (_, index) => ({
      leaping: false,
      timer: REST.least + (this.rng.next() * (REST.most - REST.least) * (index + 1)) / count,
      x: 0,
      z: 0,
      heading: 0,
    }));
    const scales = standardMaterials
      ? { color: 0x7f97a6, roughness: 0.4, metalness: 0.55, emissive: 0x12303d, emissiveIntensity: 0.18 }
      : { color: 0x95a9b6 };
    this.bodies = [this.batchOf(new SphereGeometry(1, 8, 5).scale(0.07, 0.15, 0.35), createWorldMaterial(scales))];
    this.group.name = 'fish';
    this.group.add(...this.bodies);
    // A plain body serves if the model never comes.
    this.takeModel().catch((error: unknown) => console.warn('The fish keep their plain bodies', error));
  }

  update(player: Point, dt: number): void {
    let shown = 0;
    for (const fish of this.fish) {
      if (fish.leaping) this.fly(fish, dt);
      else this.rest(fish, player, dt);
      if (!fish.leaping || fish.timer === 0) continue;
      for (const body of this.bodies) body.setMatrixAt(shown, pose.matrix);
      shown++;
    }
    for (const body of this.bodies) {
      body.count = shown;
      body.visible = body.instanceMatrix.needsUpdate = shown > 0;
    }
  }

  dispose(): void {
    this.disposed = true;
  }

  private batchOf(geometry: BufferGeometry, material: Material): InstancedMesh {
    const batch = new InstancedMesh(geometry, material, this.fish.length);
    batch.frustumCulled = batch.visible = false;
    return batch;
  }

  private async takeModel(): Promise<void> {
    await loadDressingModels([MODEL]);
    if (this.disposed || !dressingModel(MODEL)) return;
    const { parts } = propAssetMeshes(MODEL, { asBuilt: true, plain: true });
    const bodies = parts.map(({ geometry, material }) => this.batchOf(geometry, material));
    const model = new Group().add(...bodies);
    await this.stage.compileGate(model);
    if (this.disposed) return;
    for (const plain of this.bodies) disposeTree(plain.removeFromParent());
    this.bodies = bodies;
    this.group.add(model);
  }

  private isOpenWater(x: number, z: number): boolean {
    const { seed } = this.stage;
    const level = currentWaterLevel();
    return groundHeight(x, z, seed) <= level - SPOT.depth && standableTopUnder(seed, x, z, 1, Infinity) < level;
  }

  private rest(fish: Fish, player: Point, dt: number): void {
    const { rng } = this;
    fish.timer -= dt;
    if (fish.timer > 0) return;
    fish.timer = REST.retry;
    for (let tries = 0; tries < SPOT.tries; tries++) {
      const bearing = rng.range(0, 2 * Math.PI);
      const distance = rng.range(SPOT.nearest, SPOT.farthest);
      fish.x = player.x + Math.sin(bearing) * distance;
      fish.z = player.z + Math.cos(bearing) * distance;
      if (!this.isOpenWater(fish.x, fish.z)) continue;
      fish.heading = rng.range(0, 2 * Math.PI);
      // It must come down in water, too.
      if (
        !this.isOpenWater(fish.x + Math.sin(fish.heading) * LEAP.travel, fish.z + Math.cos(fish.heading) * LEAP.travel)
      )
        continue;
      fish.leaping = true;
      fish.timer = 0;
      this.splash(fish.x, fish.z, 0.42, 0.55);
      return;
    }
  }

  /** Leaves its place in `pose`. The arc begins and ends just under the surface. */
  private fly(fish: Fish, dt: number): void {
    fish.timer += dt;
    const share = Math.min(1, fish.timer / LEAP.seconds);
    const x = fish.x + Math.sin(fish.heading) * LEAP.travel * share;
    const z = fish.z + Math.cos(fish.heading) * LEAP.travel * share;
    const height = 4 * LEAP.height * share * (1 - share) - LEAP.dive;
    const pitch = Math.atan2(4 * LEAP.height * (1 - 2 * share), LEAP.travel);
    pose.position.set(x, currentWaterLevel() + height, z);
    pose.rotation.set(-pitch, fish.heading, 0.25 * Math.sin(9 * fish.timer));
    pose.updateMatrix();
    if (share < 1) return;
    fish.leaping = false;
    fish.timer = this.rng.range(REST.least, REST.most);
    this.splash(x, z, 0.58, 0.9);
  }
}
