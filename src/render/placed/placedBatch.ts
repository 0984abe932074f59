import {
  type Color,
  DynamicDrawUsage,
  InstancedBufferAttribute,
  InstancedMesh,
  type Matrix4,
  Sphere,
  Vector3,
} from 'three';
import { boxOfPieces, isGlowing } from '../dressing/zoneFeature';
import type { PlacedPart } from './placedParts';

/** All placed things of one kind that are in sight: one draw call a part. */
export class PlacedBatch {
  readonly meshes: InstancedMesh[];
  /** Of one of them, at scale 1. */
  readonly ball: Sphere;
  private count = 0;
  private readonly matrices: InstancedBufferAttribute;
  private readonly tints: InstancedBufferAttribute;

  constructor(
    readonly parts: readonly PlacedPart[],
    readonly capacity: number,
  ) {
    const floats = (each: number) =>
      new InstancedBufferAttribute(new Float32Array(capacity * each), each).setUsage(DynamicDrawUsage);
    this.matrices = floats(16);
    this.tints = floats(3);
    this.ball = boxOfPieces(parts).getBoundingSphere(new Sphere(new Vector3(), 1));
    this.meshes = parts.map(({ geometry, material, isLeaf }) => {
      const mesh = new InstancedMesh(geometry, material, 0);
      mesh.instanceMatrix = this.matrices;
      if (isLeaf) mesh.instanceColor = this.tints;
      mesh.visible = mesh.frustumCulled = mesh.matrixAutoUpdate = false;
      mesh.castShadow = mesh.receiveShadow = !isGlowing(material);
      return mesh;
    });
  }

  clear(): void {
    this.count = 0;
  }

  add(matrix: Matrix4, tint: Color): void {
    if (this.count === this.capacity) return;
    matrix.toArray(this.matrices.array, 16 * this.count);
    tint.toArray(this.tints.array, 3 * this.count++);
  }

  commit(): void {
    for (const mesh of this.meshes) {
      mesh.count = this.count;
      mesh.visible = this.count > 0;
    }
    for (const attribute of [this.matrices, this.tints]) {
      attribute.clearUpdateRanges();
      attribute.addUpdateRange(0, this.count * attribute.itemSize);
      attribute.needsUpdate = this.count > 0;
    }
  }

  /** Its geometries are its own; of the materials only some. */
  dispose(withParts: boolean): void {
    for (const mesh of this.meshes) {
      mesh.removeFromParent();
      mesh.dispose();
    }
    if (!withParts) return;
    for (const { geometry, material, own } of this.parts) {
      geometry.dispose();
      if (own) material.dispose();
    }
  }
}
