// Paints soft shade into the corners: dark where little sky is seen, light on top.

import { BufferGeometry, Float32BufferAttribute, FrontSide, Ray, Vector3 } from 'three';
import { MeshBVH, SAH } from 'three-mesh-bvh';
import type { Faces } from './faces';

const GOLDEN_ANGLE = 2.399963;
const RAYS = 14;
const DARKEST = 0.42;

/** More rays go straight out than along the surface, as light falls. */
const directions = Array.from({ length: RAYS }, (_, k) => {
  const out = (k + 0.5) / RAYS;
  return [Math.sqrt(out) * Math.cos(k * GOLDEN_ANGLE), Math.sqrt(1 - out), Math.sqrt(out) * Math.sin(k * GOLDEN_ANGLE)];
});

/** All `parts` shade each other. Light that travels `reach` yards counts as free. */
export function bakeShade(parts: readonly Faces[], reach: number, groundY: number): void {
  const positions = [-60, groundY, -60, 60, groundY, -60, 60, groundY, 60, -60, groundY, 60];
  const indices = [0, 2, 1, 0, 3, 2];
  let top = 0.1;
  for (const part of parts) {
    for (const index of part.indices) indices.push(index + positions.length / 3);
    for (const [k, value] of part.positions.entries()) {
      positions.push(value);
      if (k % 3 === 1) top = Math.max(top, value);
    }
  }
  const tree = new MeshBVH(
    new BufferGeometry().setAttribute('position', new Float32BufferAttribute(positions, 3)).setIndex(indices),
    { strategy: SAH },
  );

  const ray = new Ray();
  const [position, normal, across, along] = [new Vector3(), new Vector3(), new Vector3(), new Vector3()];
  function openSky(): number {
    const flat = Math.abs(normal.y) > 0.9;
    across
      .set(flat ? 1 : 0, flat ? 0 : 1, 0)
      .cross(normal)
      .normalize();
    along.crossVectors(normal, across);
    ray.origin.copy(position).addScaledVector(normal, 0.02 * reach);
    ray.origin.y += 0.005;
    let free = 0;
    for (const [a, n, b] of directions) {
      ray.direction.copy(across).multiplyScalar(a).addScaledVector(normal, n).addScaledVector(along, b);
      // Back faces let the ray out: a corner hidden in a beam must not blacken the wall beside it.
      free += (tree.raycastFirst(ray, FrontSide, 0, reach)?.distance ?? reach) / reach;
    }
    return free / RAYS;
  }

  for (const { positions: places, normals, tones } of parts) {
    for (let i = 0; i < tones.length; i++) {
      position.fromArray(places, 3 * i);
      normal.fromArray(normals, 3 * i);
      const light = Math.min(1, 0.1 + 0.66 * openSky() + 0.08 * (1 + normal.y) + (0.1 * position.y) / top);
      tones[i] = Math.min(1, tones[i] * (DARKEST + (1 - DARKEST) * light));
    }
  }
}
