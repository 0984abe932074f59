import { Box3, InstancedMesh, Mesh, type Object3D, Vector3 } from 'three';
import type { Point } from '../../game/content/shared/geometry';
import type { Bounds } from '../../game/content/zones/zoneDef';

const box = new Box3();
const corner = new Vector3();

export const isIn = (regions: readonly Bounds[], { x, z }: Point): boolean =>
  regions.some(({ minX, maxX, minZ, maxZ }) => x >= minX && x <= maxX && z >= minZ && z <= maxZ);

/** Whether any of what is drawn stands in one of the regions: one of many copies, or a corner of what there is once. */
export function standsIn(root: Object3D, regions: readonly Bounds[]): boolean {
  return (root instanceof Mesh && reaches(root, regions)) || root.children.some((child) => standsIn(child, regions));
}

function reaches(mesh: Mesh, regions: readonly Bounds[]): boolean {
  const { geometry, matrixWorld } = mesh;
  if (mesh instanceof InstancedMesh) {
    const { array } = mesh.instanceMatrix;
    for (let i = 12; i < 16 * mesh.count; i += 16)
      if (isIn(regions, corner.fromArray(array, i).applyMatrix4(matrixWorld))) return true;
    return false;
  }
  if (!geometry.boundingBox) geometry.computeBoundingBox();
  const { min, max } = box.copy(geometry.boundingBox ?? box.makeEmpty()).applyMatrix4(matrixWorld);
  const near = regions.filter(
    ({ minX, maxX, minZ, maxZ }) => min.x < maxX && max.x > minX && min.z < maxZ && max.z > minZ,
  );
  const { position } = geometry.attributes;
  for (let i = 0; near.length > 0 && i < position.count; i++)
    if (isIn(near, corner.fromBufferAttribute(position, i).applyMatrix4(matrixWorld))) return true;
  return false;
}
