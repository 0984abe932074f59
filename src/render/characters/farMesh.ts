// From far away a body is one still mesh in its idle pose: no skeleton to pose, nothing to upload.
import {
  Box3,
  BufferAttribute,
  BufferGeometry,
  type Material,
  type Matrix4,
  type Mesh,
  type Object3D,
  Vector3,
} from 'three';
import { markSharedGeometry } from '../assets/materials';
import { coarsenBody, cornerCountOf } from './coarseGeometry';
import { isSkinned, meshesOf } from './skinning';

export interface FarBake {
  /** One group for each source mesh: a look, which is one mesh, is one draw call. */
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

const FAR_GRAIN = 0.12; // metres: about a pixel where far meshes begin
const vertex = new Vector3();

/** The meshes' world matrices must be up to date. The point is overwritten by the next. */
function eachPosedVertex(meshes: readonly Mesh[], visit: (point: Vector3, mesh: Mesh, index: number) => void): void {
  for (const mesh of meshes) {
    const { position } = mesh.geometry.attributes;
    for (let index = 0; index < position.count; index++) {
      vertex.fromBufferAttribute(position, index);
      if (isSkinned(mesh)) mesh.applyBoneTransform(index, vertex);
      visit(vertex.applyMatrix4(mesh.matrixWorld), mesh, index);
    }
  }
}

export function posedBounds(meshes: readonly Mesh[]): Box3 {
  const bounds = new Box3();
  eachPosedVertex(meshes, (point) => bounds.expandByPoint(point));
  return bounds.isEmpty() ? bounds.expandByPoint(vertex.setScalar(0)) : bounds;
}

export function bakeFarMesh(placement: Matrix4, meshes: readonly Mesh[]): FarBake | null {
  if (meshes.length === 0) return null;
  const vertexCount = ({ geometry }: Mesh) => geometry.attributes.position.count;
  const cornerCount = ({ geometry }: Mesh) => cornerCountOf(geometry);
  const total = (count: (mesh: Mesh) => number) => meshes.reduce((sum, mesh) => sum + count(mesh), 0);
  const position = new BufferAttribute(new Float32Array(total(vertexCount) * 3), 3);
  const uv = new BufferAttribute(new Float32Array(position.count * 2), 2);
  const [{ geometry: first }] = meshes;
  let next = 0;
  eachPosedVertex(meshes, (point, { geometry }, index) => {
    const paint = geometry.attributes.uv;
    if (paint) uv.setXY(next, paint.getX(index), paint.getY(index));
    point.applyMatrix4(placement).toArray(position.array, next++ * 3);
  });

  const geo = new BufferGeometry().setAttribute('position', position).setAttribute('uv', uv);
  if (first.attributes.paint) geo.setAttribute('paint', first.attributes.paint.clone() as BufferAttribute);
  const corners = new Uint32Array(total(cornerCount));
  let [firstCorner, firstVertex] = [0, 0];
  for (const [group, mesh] of meshes.entries()) {
    const { index } = mesh.geometry;
    const count = cornerCount(mesh);
    for (let corner = 0; corner < count; corner++)
      corners[firstCorner + corner] = firstVertex + (index?.getX(corner) ?? corner);
    geo.addGroup(firstCorner, count, group);
    firstCorner += count;
    firstVertex += vertexCount(mesh);
  }
  geo.setIndex(new BufferAttribute(corners, 1)).computeVertexNormals();
  return {
    geo: markSharedGeometry(coarsenBody(geo, FAR_GRAIN)),
    mats: meshes.map(({ material }) => [material].flat()[0]),
    isBody: meshes.map(({ userData }) => userData.bodyMesh === true),
  };
}
