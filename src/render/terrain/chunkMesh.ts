import { BufferAttribute, BufferGeometry, type Material, Mesh } from 'three';
import type { ChunkBuffers } from '../../game/content/terrain/chunk';

export function terrainGeometryFromJob(buffers: ChunkBuffers): BufferGeometry {
  const geometry = new BufferGeometry();
  geometry.setAttribute('position', new BufferAttribute(buffers.positions, 3));
  geometry.setAttribute('normal', new BufferAttribute(buffers.normals, 3));
  geometry.setAttribute('color', new BufferAttribute(buffers.colors, 3));
  if (buffers.splats) geometry.setAttribute('aSplat', new BufferAttribute(buffers.splats, 4));
  if (buffers.extras) geometry.setAttribute('aExtra', new BufferAttribute(buffers.extras, 4));
  if (buffers.wheels) geometry.setAttribute('aWheels', new BufferAttribute(buffers.wheels, 2));
  geometry.setIndex(new BufferAttribute(buffers.indices, 1));
  geometry.computeBoundingBox();
  geometry.computeBoundingSphere();
  return geometry;
}

/** Hidden until its view decides to show it. */
export function createChunkMesh(buffers: ChunkBuffers, material: Material): Mesh {
  const mesh = new Mesh(terrainGeometryFromJob(buffers), material);
  mesh.matrixAutoUpdate = mesh.visible = false;
  mesh.receiveShadow = true;
  mesh.renderOrder = 1; // after the things on it, which hide much of its costly paint
  return mesh;
}
