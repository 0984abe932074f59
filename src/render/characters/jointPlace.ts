import type { Object3D, Vector3 } from 'three';

/**
 * Where a joint is in the world: what `getWorldPosition` answers, which works out a matrix for each of the joints above it.
 * The renderer does so once more when it draws.
 */
export function placeOfJoint(joint: Object3D, out: Vector3): Vector3 {
  out.copy(joint.position);
  for (let above = joint.parent; above; above = above.parent) {
    if (above.matrixAutoUpdate) out.multiply(above.scale).applyQuaternion(above.quaternion).add(above.position);
    else out.applyMatrix4(above.matrix);
  }
  return out;
}
