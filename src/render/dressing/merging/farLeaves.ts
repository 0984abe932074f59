import { Box3, type BufferGeometry, type InstancedMesh, type Vector3 } from 'three';
import { runAtOnce } from '../../../game/content/shared/steps';
import { materialsOf } from '../../assets/materials';
import { isLeafy, thinLeaves } from './thinLeaves';

/** Yards from the nearest of a batch. */
const THINNER_FROM = 170;
const ONE_IN = 4;

/** Batches of plants that have fewer leaves from afar. They stand still, and most share a shape. */
export class FarLeaves {
  private readonly thinned = new Map<BufferGeometry, BufferGeometry>();
  private readonly batches: { mesh: InstancedMesh; near: BufferGeometry; far: BufferGeometry; bounds: Box3 }[];

  constructor(meshes: readonly InstancedMesh[]) {
    this.batches = meshes
      .filter((mesh) => isLeafy(materialsOf(mesh)[0]))
      .map((mesh) => {
        const near = mesh.geometry;
        const far = this.thinned.get(near) ?? runAtOnce(thinLeaves(near, ONE_IN));
        this.thinned.set(near, far);
        return { mesh, near, far, bounds: new Box3().setFromObject(mesh) };
      });
  }

  update(eye: Vector3): void {
    for (const { mesh, near, far, bounds } of this.batches)
      mesh.geometry = bounds.distanceToPoint(eye) < THINNER_FROM ? near : far;
  }

  dispose(): void {
    for (const geometry of this.thinned.values()) geometry.dispose();
  }
}
