// From far away a body is one still mesh in its idle pose: no skeleton to pose, nothing to upload.
import { BufferAttribute, BufferGeometry, type Material, Matrix4, type Mesh, type Object3D, Vector3 } from 'three';
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js';
import { markSharedGeometry } from '../assets/materials';
import { isSkinned, meshesOf } from './skinning';

export interface FarBake {
  /** One group for each source mesh. */
  geo: BufferGeometry;
  mats: Material[];
  isBody: boolean[];
}

/** The body itself: not what it holds, nor what is painted or glows on it. The order is that of a far mesh's groups. */
export function bodyMeshesOf(model: Object3D): Mesh[] {
  return meshesOf(model).filter(
    ({ visible, userData }) => visible && !userData.weaponMesh && !userData.weaponVfxMesh && !userData.decal,
  );
}

function posedGeometry(mesh: Mesh, placement: Matrix4, withUv: boolean): BufferGeometry {
  const { attributes, index } = mesh.geometry;
  const toPlace = new Matrix4().multiplyMatrices(placement, mesh.matrixWorld);
  const position = new BufferAttribute(new Float32Array(attributes.position.count * 3), 3);
  const vertex = new Vector3();
  for (let i = 0; i < position.count; i++) {
    vertex.fromBufferAttribute(attributes.position, i);
    if (isSkinned(mesh)) mesh.applyBoneTransform(i, vertex);
    vertex.applyMatrix4(toPlace).toArray(position.array, i * 3);
  }
  const geometry = new BufferGeometry().setAttribute('position', position).setIndex(index);
  if (withUv) geometry.setAttribute('uv', attributes.uv);
  geometry.computeVertexNormals();
  return geometry;
}

/** The meshes' world matrices must be up to date. */
export function bakeFarMesh(placement: Matrix4, meshes: readonly Mesh[]): FarBake | null {
  const withUv = meshes.every(({ geometry }) => geometry.hasAttribute('uv'));
  const geo = meshes.length
    ? mergeGeometries(
        meshes.map((mesh) => posedGeometry(mesh, placement, withUv)),
        true,
      )
    : null;
  if (!geo) return null;
  return {
    geo: markSharedGeometry(geo),
    mats: meshes.map(({ material }) => [material].flat()[0]),
    isBody: meshes.map(({ userData }) => userData.bodyMesh === true),
  };
}
