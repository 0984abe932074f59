import { BufferAttribute, BufferGeometry, type Material, Matrix4, type Object3D, SkinnedMesh } from 'three';
import { isSkinned, meshesOf } from './skinning';

const BIND_TOLERANCE = 0.001;
const UNMOVED = new Matrix4();

/** With uniform attribute types, so that copies of any origin can be merged. Morph targets stay behind. */
export function transformGeometryCopy(geometry: BufferGeometry, matrix: Matrix4): BufferGeometry {
  const copy = new BufferGeometry();
  for (const [name, source] of Object.entries(geometry.attributes)) {
    const { count, itemSize } = source;
    const values = name === 'skinIndex' ? new Uint16Array(count * itemSize) : new Float32Array(count * itemSize);
    const plain = source instanceof BufferAttribute && !source.normalized;
    if (plain) values.set(source.array);
    else
      for (let i = 0; i < values.length; i++) values[i] = source.getComponent(Math.floor(i / itemSize), i % itemSize);
    copy.setAttribute(name, new BufferAttribute(values, itemSize));
  }
  if (geometry.index) copy.setIndex(new BufferAttribute(Uint32Array.from(geometry.index.array), 1));
  return matrix.equals(UNMOVED) ? copy : copy.applyMatrix4(matrix);
}

/** All must have the same attributes, as copies from the function above do. */
function joinGeometries(parts: readonly BufferGeometry[]): BufferGeometry {
  const joint = new BufferGeometry();
  const vertices = parts.reduce((sum, { attributes }) => sum + attributes.position.count, 0);
  for (const [name, { itemSize }] of Object.entries(parts[0].attributes)) {
    const values = name === 'skinIndex' ? new Uint16Array(vertices * itemSize) : new Float32Array(vertices * itemSize);
    let next = 0;
    for (const { attributes } of parts) {
      values.set(attributes[name].array, next);
      next += attributes[name].array.length;
    }
    joint.setAttribute(name, new BufferAttribute(values, itemSize));
  }
  const lengthOf = ({ index, attributes }: BufferGeometry) => index?.count ?? attributes.position.count;
  const corners = new Uint32Array(parts.reduce((sum, part) => sum + lengthOf(part), 0));
  let [corner, first] = [0, 0];
  for (const part of parts) {
    const own = part.index?.array;
    for (let i = 0; i < lengthOf(part); i++) corners[corner++] = first + (own ? own[i] : i);
    first += part.attributes.position.count;
  }
  return joint.setIndex(new BufferAttribute(corners, 1));
}

const sameBind = (a: SkinnedMesh, b: SkinnedMesh) =>
  a.bindMatrix.elements.every((value, i) => Math.abs(value - b.bindMatrix.elements[i]) <= BIND_TOLERANCE);

/** One draw call for all meshes of one material and skeleton. Gives the geometries it made: the caller owns them. */
export function mergeSkinnedMeshes(
  root: Object3D,
  mayMerge: (mesh: SkinnedMesh) => boolean = () => true,
): BufferGeometry[] {
  root.updateMatrixWorld(true);
  const groups = new Map<string, SkinnedMesh[]>();
  for (const mesh of meshesOf(root).filter(isSkinned)) {
    if (!mesh.visible || Array.isArray(mesh.material) || mesh.morphTargetInfluences?.length || !mayMerge(mesh))
      continue;
    const key = `${mesh.material.uuid}|${mesh.skeleton.uuid}`;
    groups.set(key, [...(groups.get(key) ?? []), mesh]);
  }

  const made: BufferGeometry[] = [];
  for (const group of groups.values()) {
    const [base] = group;
    const members = group.filter((mesh) => sameBind(mesh, base));
    if (members.length < 2) continue;
    const intoBase = (mesh: SkinnedMesh) => new Matrix4().copy(base.bindMatrix).invert().multiply(mesh.bindMatrix);
    const geometry = joinGeometries(members.map((mesh) => transformGeometryCopy(mesh.geometry, intoBase(mesh))));
    const merged = new SkinnedMesh(geometry, base.material as Material).copy(base, false);
    merged.geometry = geometry;
    merged.name = `${base.name}_bodymerged`;
    base.parent?.add(merged);
    for (const mesh of members) mesh.removeFromParent();
    made.push(geometry);
  }
  return made;
}
