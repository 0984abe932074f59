// Cloning skinned models, and keeping their skinning cheap.
import {
  type Bone,
  BufferAttribute,
  BufferGeometry,
  DataTexture,
  FloatType,
  Matrix4,
  type Mesh,
  type Object3D,
  PropertyBinding,
  RGBAFormat,
  Skeleton,
  type SkinnedMesh,
  Sphere,
  Vector3,
} from 'three';
import { bodyDepthMaterial } from '../pacing/steadyDepthMaterial';

export const isSkinned = (object: Object3D): object is SkinnedMesh => (object as SkinnedMesh).isSkinnedMesh === true;

export function meshesOf(root: Object3D): Mesh[] {
  const meshes: Mesh[] = [];
  root.traverse((object) => {
    if ((object as Mesh).isMesh) meshes.push(object as Mesh);
  });
  return meshes;
}

export const skeletonsOf = (root: Object3D) => [
  ...new Set(
    meshesOf(root)
      .filter(isSkinned)
      .map((mesh) => mesh.skeleton),
  ),
];

/** The loader strips dots and brackets from names. */
export function findNode(root: Object3D, name: string): Object3D | null {
  return root.getObjectByName(name) ?? root.getObjectByName(PropertyBinding.sanitizeNodeName(name)) ?? null;
}

// Only used to sort by depth. Left empty, the renderer would skin every vertex on the CPU to find one.
const SORTING_SPHERE = new Sphere(new Vector3(0, 1, 0), 3);
const ignoreChange = () => {};
const isBone = (node: Object3D | null): node is Bone => (node as Bone | null)?.isBone === true;

function showBearers({ target }: { target: Object3D }): void {
  for (let node: Object3D | null = target; isBone(node); node = node.parent) node.visible = true;
}

/** Meshes that shared a skeleton still share one, so its matrices are worked out and uploaded once. */
export function cloneRigged(source: Object3D, keeps: (node: Object3D) => boolean = () => true): Object3D {
  const copies = new Map<Object3D, Object3D>();
  const copy = (node: Object3D): Object3D => {
    const clone = node.clone(false);
    copies.set(node, clone);
    for (const child of node.children) if (keeps(child)) clone.add(copy(child));
    if (!isBone(clone)) return clone;
    // Bones are turned by quaternion only; keeping their Euler angles in step would double the cost of a pose.
    clone.quaternion._onChange(ignoreChange);
    // Most never bear anything that is drawn. Each pass of a frame would look at all of them.
    clone.visible = clone.children.some((child) => !isBone(child) || child.visible);
    if (!clone.visible) clone.addEventListener('childadded', showBearers);
    return clone;
  };
  const root = copy(source);
  const skeletons = new Map<Skeleton, Skeleton>();
  for (const mesh of meshesOf(root).filter(isSkinned)) {
    const old = mesh.skeleton;
    const skeleton =
      skeletons.get(old) ??
      new Skeleton(
        old.bones.map((bone) => copies.get(bone) as Bone),
        old.boneInverses,
      );
    skeletons.set(old, skeleton);
    mesh.bind(skeleton, mesh.bindMatrix);
    mesh.boundingSphere = SORTING_SPHERE;
    mesh.frustumCulled = false;
    mesh.customDepthMaterial = bodyDepthMaterial;
  }
  return root;
}

/** Ascending; null when an index attribute can't be trusted. */
function usedJoints(geometries: BufferGeometry[], boneCount: number): number[] | null {
  const used = new Set<number>();
  for (const geometry of geometries) {
    const indices = geometry.getAttribute('skinIndex');
    if (indices?.itemSize !== 4 || indices.normalized) return null;
    for (let i = 0; i < indices.count * 4; i++) {
      const joint = indices.getComponent(i >> 2, i & 3);
      if (!Number.isInteger(joint) || joint < 0 || joint >= boneCount) return null;
      used.add(joint);
    }
  }
  return used.size > 0 && used.size <= 65536 ? [...used].sort((a, b) => a - b) : null;
}

/** Drops the joints that no vertex follows, and narrows the indices of the rest. */
export function compactSkinPalettes(root: Object3D) {
  const stats = {
    skeletons: 0,
    paletteMatricesBefore: 0,
    paletteMatricesAfter: 0,
    jointBytesBefore: 0,
    jointBytesAfter: 0,
  };
  const skinned = meshesOf(root).filter(isSkinned);
  for (const skeleton of skeletonsOf(root)) {
    const meshes = skinned.filter((mesh) => mesh.skeleton === skeleton);
    const geometries = [...new Set(meshes.map((mesh) => mesh.geometry))];
    const used = skeleton.boneTexture ? null : usedJoints(geometries, skeleton.bones.length);
    stats.skeletons++;
    stats.paletteMatricesBefore += skeleton.bones.length;
    stats.paletteMatricesAfter += used?.length ?? skeleton.bones.length;
    if (!used) continue;

    const shrinks = used.length < skeleton.bones.length;
    const renumbered = new Map(used.map((joint, index) => [joint, index]));
    for (const geometry of geometries) {
      const old = geometry.getAttribute('skinIndex');
      const indices = used.length <= 256 ? new Uint8Array(old.count * 4) : new Uint16Array(old.count * 4);
      const bytesBefore = old.count * 4 * old.array.BYTES_PER_ELEMENT;
      const worthIt = shrinks || indices.byteLength < bytesBefore;
      stats.jointBytesBefore += bytesBefore;
      stats.jointBytesAfter += worthIt ? indices.byteLength : bytesBefore;
      if (!worthIt) continue;
      for (let i = 0; i < indices.length; i++) indices[i] = renumbered.get(old.getComponent(i >> 2, i & 3)) ?? 0;
      // All else is shared with the file's own, of which nothing is ever drawn.
      const compact = new BufferGeometry().setIndex(geometry.index);
      const { attributes, morphAttributes, morphTargetsRelative, groups } = geometry;
      Object.assign(compact, { name: geometry.name, morphAttributes, morphTargetsRelative, groups });
      compact.attributes = { ...attributes, skinIndex: new BufferAttribute(indices, 4) };
      for (const mesh of meshes) if (mesh.geometry === geometry) mesh.geometry = compact;
    }
    if (!shrinks) continue;
    const small = new Skeleton(
      used.map((joint) => skeleton.bones[joint]),
      used.map((joint) => skeleton.boneInverses[joint]),
    );
    for (const mesh of meshes) mesh.skeleton = small;
  }
  return stats;
}

/** The library's joint texture is square; this one leaves out the rows that would stay empty. */
export function packBoneTextures(root: Object3D) {
  const stats = { skeletons: 0, texelsBefore: 0, texelsAfter: 0 };
  for (const skeleton of skeletonsOf(root)) {
    const { bones, boneMatrices, boneTexture } = skeleton;
    if (!bones.length || !boneMatrices) continue;
    const width = boneTexture?.image.width ?? Math.max(4, Math.ceil(Math.sqrt(bones.length * 4) / 4) * 4);
    const height = boneTexture?.image.height ?? Math.ceil((bones.length * 4) / width);
    stats.skeletons++;
    stats.texelsBefore += width * (boneTexture ? height : width);
    stats.texelsAfter += width * height;
    if (boneTexture) continue;
    skeleton.boneMatrices = new Float32Array(width * height * 4);
    skeleton.boneMatrices.set(boneMatrices);
    skeleton.boneTexture = new DataTexture(skeleton.boneMatrices, width, height, RGBAFormat, FloatType);
    skeleton.boneTexture.needsUpdate = true;
  }
  return stats;
}

/** Skips a skeleton's matrices and their upload while neither its pose nor its place has changed. */
export class SkeletonUpdateThrottle {
  private poseRevision = 0;
  private readonly counters = { requests: 0, updates: 0, skips: 0, paletteMatricesUpdated: 0 };
  private readonly restorers: (() => void)[];

  constructor(model: Object3D) {
    this.restorers = skeletonsOf(model).map((skeleton) => this.wrap(skeleton));
  }

  private wrap(skeleton: Skeleton): () => void {
    const ownUpdate = skeleton.update;
    const placed = new Matrix4();
    let appliedRevision = -1;
    const throttled = () => {
      const first: Bone | undefined = skeleton.bones[0];
      this.counters.requests++;
      if (first && appliedRevision === this.poseRevision && placed.equals(first.matrixWorld)) {
        this.counters.skips++;
        return;
      }
      ownUpdate.call(skeleton);
      appliedRevision = this.poseRevision;
      if (first) placed.copy(first.matrixWorld);
      this.counters.updates++;
      this.counters.paletteMatricesUpdated += skeleton.bones.length;
    };
    skeleton.update = throttled;
    return () => {
      if (skeleton.update === throttled) skeleton.update = ownUpdate;
    };
  }

  markPoseChanged(): void {
    this.poseRevision++;
  }

  stats() {
    return { ...this.counters };
  }

  dispose(): void {
    for (const restore of this.restorers.splice(0)) restore();
  }
}
