import {
  BackSide,
  BufferAttribute,
  BufferGeometry,
  type Material,
  Mesh,
  MeshBasicMaterial,
  MeshDepthMaterial,
  type Scene,
} from 'three';
import { inCategory } from '../measuring/renderCategory';

function withoutPictures<M extends Material>(depthMaterial: M): M {
  for (const picture of ['map', 'alphaMap'])
    Object.defineProperty(depthMaterial, picture, { get: () => null, set() {}, configurable: true });
  return depthMaterial;
}

/** Lent to bodies, instances and the rest by turns, the common one would have its program looked up at each turn. */
export const bodyDepthMaterial = withoutPictures(new MeshDepthMaterial({ side: BackSide }));
export const instanceDepthMaterial = withoutPictures(new MeshDepthMaterial({ side: BackSide }));

/**
 * The library lends one depth material to all casters, and copies each one's picture onto it. Only cut-out leaves need
 * that, and they have depth materials of their own; the others would get a program for every mixture of the two.
 * Must come before anything else in the scene.
 */
export function steadyDepthMaterial(scene: Scene): void {
  const corners = new BufferAttribute(new Float32Array(9), 3);
  // With normals, as all others have: without, it would need programs of its own.
  const point = new BufferGeometry().setAttribute('position', corners).setAttribute('normal', corners);
  const first = new Mesh(point, new MeshBasicMaterial({ colorWrite: false, depthWrite: false }));
  Object.assign(first, { name: 'first-caster', castShadow: true, frustumCulled: false });
  first.onBeforeShadow = (_renderer, _object, _camera, _shadowCamera, _geometry, depthMaterial: Material) => {
    withoutPictures(depthMaterial);
    first.visible = false;
  };
  scene.add(inCategory('prewarm', first));
}
