import { DynamicDrawUsage, InstancedBufferAttribute, InstancedMesh, type Material } from 'three';
import { instanceDepthMaterial } from '../../pacing/steadyDepthMaterial';
import type { PlantPart } from './foliageModels';
import type { Plant } from './plant';
import { LEAFY } from './plantSurfaces';

const floats = (count: number, each: number) =>
  new InstancedBufferAttribute(new Float32Array(count * each), each).setUsage(DynamicDrawUsage);

/** All plants of one model and level of detail that are in sight: one draw call a part. */
export class PlantBatch {
  readonly meshes: InstancedMesh[];
  count = 0;
  /** Of one plant. */
  readonly triangles: number;
  /** The first so many throw shadows. */
  private casters = 0;
  private seen = 0;
  private readonly matrices: InstancedBufferAttribute;
  private readonly leafTints: InstancedBufferAttribute;
  private readonly solidTints: InstancedBufferAttribute;

  constructor(
    parts: readonly PlantPart[],
    materialFor: (part: PlantPart) => Material,
    private readonly capacity: number,
  ) {
    this.triangles = parts.reduce((sum, { geometry }) => sum + (geometry.index?.count ?? 0) / 3, 0);
    this.matrices = floats(capacity, 16);
    this.leafTints = floats(capacity, 3);
    this.solidTints = floats(capacity, 3);
    this.meshes = parts.map((part) => {
      const mesh = new InstancedMesh(part.geometry, materialFor(part), 0);
      mesh.instanceMatrix = this.matrices;
      mesh.instanceColor = LEAFY.has(part.surface) ? this.leafTints : this.solidTints;
      mesh.visible = mesh.frustumCulled = mesh.matrixAutoUpdate = false;
      mesh.receiveShadow = true;
      if (!part.picture) mesh.customDepthMaterial = instanceDepthMaterial;
      mesh.onBeforeShadow = () => {
        mesh.count = this.casters;
      };
      mesh.onAfterShadow = () => {
        mesh.count = this.seen;
      };
      return mesh;
    });
  }

  /** For plants that have faded altogether. */
  set onlyShadows(faded: boolean) {
    this.seen = faded ? 0 : this.count;
    for (const mesh of this.meshes) mesh.count = this.seen;
  }

  clear(): void {
    this.count = this.casters = 0;
  }

  /** `growth` below 1 shrinks it into the ground: that is how plants come and go at the end of their reach. */
  add(plant: Plant, growth: number, casts: boolean): void {
    if (this.count === this.capacity) return;
    const slot = casts ? this.casters++ : this.count;
    if (slot < this.count) {
      // Makes room among the casters by moving the first of the others to the end.
      this.matrices.copyAt(this.count, this.matrices, slot);
      this.leafTints.copyAt(this.count, this.leafTints, slot);
      this.solidTints.copyAt(this.count, this.solidTints, slot);
    }
    this.count++;
    const matrices = this.matrices.array;
    matrices.set(plant.matrix, slot * 16);
    if (growth < 1) for (let k = 0; k < 12; k++) matrices[slot * 16 + k] *= growth;
    this.leafTints.array.set(plant.leafTint, slot * 3);
    this.solidTints.array.set(plant.solidTint, slot * 3);
  }

  commit(): void {
    this.seen = this.count;
    for (const mesh of this.meshes) {
      mesh.count = this.seen;
      mesh.visible = this.count > 0;
      mesh.castShadow = this.casters > 0;
    }
    if (this.count === 0) return;
    this.upload(this.matrices);
    this.upload(this.leafTints);
    this.upload(this.solidTints);
  }

  dispose(): void {
    for (const mesh of this.meshes) mesh.dispose();
  }

  private upload(attribute: InstancedBufferAttribute): void {
    attribute.clearUpdateRanges();
    attribute.addUpdateRange(0, this.count * attribute.itemSize);
    attribute.needsUpdate = true;
  }
}
