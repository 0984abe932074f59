// Writes models the way the game's loaders want them: plain arrays, one primitive a mesh, no extension.
import {
  type Accessor,
  Document,
  type Material,
  type Mesh,
  type Node,
  NodeIO,
  type Skin,
  type TypedArray,
  VertexLayout,
} from '@gltf-transform/core';

type Triple = readonly [number, number, number];
type Numbers = ArrayLike<number>;

export interface GlbMaterial {
  name: string;
  /** Linear RGB; white when absent. */
  color?: Triple;
  emissive?: Triple;
  roughness?: number;
  metalness?: number;
  /** PNG bytes. A `sheet` is clamped and has no mipmaps, lest its swatches bleed; a `tile` repeats. */
  image?: Uint8Array;
  sampling?: 'sheet' | 'tile';
  alphaCutoff?: number;
  doubleSided?: boolean;
}

export interface GlbMesh {
  material: GlbMaterial;
  pos: Numbers;
  nor: Numbers;
  idx: Numbers;
  uv?: Numbers;
  /** Linear, three or four numbers a vertex. */
  color?: Numbers;
  /** Four a vertex; joints count in the order of the model's `joints`. */
  joints?: Numbers;
  weights?: Numbers;
  /** Offsets of the positions by target name. */
  morphs?: Record<string, Numbers>;
}

/** Without a mesh it is a group or a socket. Nodes may share a mesh, meshes a material: they are written once. */
export interface GlbNode {
  name: string;
  mesh?: GlbMesh;
  children?: GlbNode[];
  translation?: Triple;
  rotation?: readonly [number, number, number, number];
  scale?: Triple;
}

/** Parents first; `place` is in the model's space. Only joints that carry no flesh may rest turned. */
export interface GlbJoint {
  name: string;
  parent: string | null;
  place: Triple;
  rotation?: readonly [number, number, number, number];
}

export interface GlbClip {
  times: Numbers;
  turns: Record<string, Numbers>;
  moves: Record<string, Numbers>;
}

export interface GlbModel {
  nodes: GlbNode[];
  joints?: GlbJoint[];
  clips?: Record<string, GlbClip>;
}

const LINEAR = 9729;
const CLAMP_TO_EDGE = 33071;

/** Rounds to a binary fraction: the zeroed low bytes cost almost nothing once gzipped. */
const rounded = (list: Numbers, bits: number) => Float32Array.from(list, (v) => Math.round(v * 2 ** bits) / 2 ** bits);

/** Rounded like the rest, the first weight taking up the error so that each four still sum to 1. */
function roundedWeights(list: Numbers): Float32Array<ArrayBuffer> {
  const weights = rounded(list, 7);
  for (let i = 0; i < weights.length; i += 4) weights[i] = 1 - weights[i + 1] - weights[i + 2] - weights[i + 3];
  return weights;
}

class GlbWriter {
  readonly document = new Document();
  private readonly buffer = this.document.createBuffer();
  readonly scene = this.document.createScene();
  private readonly materials = new Map<GlbMaterial, Material>();
  private readonly meshes = new Map<GlbMesh, Mesh>();
  private readonly jointNodes = new Map<string, Node>();
  private skin: Skin | null = null;

  private accessor(type: 'SCALAR' | 'VEC2' | 'VEC3' | 'VEC4' | 'MAT4', array: TypedArray): Accessor {
    return this.document.createAccessor().setType(type).setArray(array).setBuffer(this.buffer);
  }

  private material(source: GlbMaterial): Material {
    const known = this.materials.get(source);
    if (known) return known;
    const material = this.document
      .createMaterial(source.name)
      .setBaseColorFactor([...(source.color ?? [1, 1, 1]), 1])
      .setEmissiveFactor([...(source.emissive ?? [0, 0, 0])])
      .setMetallicFactor(source.metalness ?? 0)
      .setRoughnessFactor(source.roughness ?? 0.85)
      .setDoubleSided(source.doubleSided ?? false);
    if (source.alphaCutoff) material.setAlphaMode('MASK').setAlphaCutoff(source.alphaCutoff);
    if (source.image) {
      const shared = this.document
        .getRoot()
        .listTextures()
        .find((texture) => texture.getImage() === source.image);
      material.setBaseColorTexture(
        shared ?? this.document.createTexture(source.name).setImage(source.image).setMimeType('image/png'),
      );
      if (source.sampling !== 'tile') {
        material
          .getBaseColorTextureInfo()
          ?.setMinFilter(LINEAR)
          .setMagFilter(LINEAR)
          .setWrapS(CLAMP_TO_EDGE)
          .setWrapT(CLAMP_TO_EDGE);
      }
    }
    this.materials.set(source, material);
    return material;
  }

  private mesh(name: string, source: GlbMesh): Mesh {
    const known = this.meshes.get(source);
    if (known) return known;
    const count = source.pos.length / 3;
    const primitive = this.document
      .createPrimitive()
      .setMaterial(this.material(source.material))
      .setIndices(this.accessor('SCALAR', count < 65535 ? Uint16Array.from(source.idx) : Uint32Array.from(source.idx)))
      .setAttribute('POSITION', this.accessor('VEC3', rounded(source.pos, 14)))
      .setAttribute('NORMAL', this.accessor('VEC3', rounded(source.nor, 8)));
    if (source.uv) primitive.setAttribute('TEXCOORD_0', this.accessor('VEC2', rounded(source.uv, 10)));
    if (source.color) {
      primitive.setAttribute(
        'COLOR_0',
        this.accessor(source.color.length === count * 4 ? 'VEC4' : 'VEC3', rounded(source.color, 10)),
      );
    }
    if (source.joints && source.weights) {
      primitive.setAttribute('JOINTS_0', this.accessor('VEC4', Uint8Array.from(source.joints)));
      primitive.setAttribute('WEIGHTS_0', this.accessor('VEC4', roundedWeights(source.weights)));
    }
    const mesh = this.document.createMesh(name).addPrimitive(primitive);
    const morphs = Object.entries(source.morphs ?? {});
    for (const [target, offsets] of morphs) {
      const values = rounded(offsets, 13);
      const movedVertices = values.filter((_, i) => i % 3 === 0 && values.subarray(i, i + 3).some(Boolean)).length;
      const moved = this.accessor('VEC3', values).setSparse(movedVertices < count / 2);
      primitive.addTarget(this.document.createPrimitiveTarget(target).setAttribute('POSITION', moved));
    }
    if (morphs.length) mesh.setExtras({ targetNames: morphs.map(([target]) => target) });
    this.meshes.set(source, mesh);
    return mesh;
  }

  node(source: GlbNode): Node {
    const node = this.document.createNode(source.name);
    if (source.translation) node.setTranslation([...source.translation]);
    if (source.rotation) node.setRotation([...source.rotation]);
    if (source.scale) node.setScale([...source.scale]);
    if (source.mesh) node.setMesh(this.mesh(source.name, source.mesh));
    if (source.mesh?.joints) node.setSkin(this.skin);
    for (const child of source.children ?? []) node.addChild(this.node(child));
    return node;
  }

  skeleton(joints: GlbJoint[]): void {
    const skin = this.document.createSkin();
    const inverseBind: number[] = [];
    for (const { name, parent, place, rotation } of joints) {
      const from = joints.find((joint) => joint.name === parent)?.place ?? [0, 0, 0];
      const node = this.node({
        name,
        rotation,
        translation: [place[0] - from[0], place[1] - from[1], place[2] - from[2]],
      });
      (this.jointNodes.get(parent ?? '') ?? this.scene).addChild(node);
      this.jointNodes.set(name, node);
      inverseBind.push(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, -place[0], -place[1], -place[2], 1);
      skin.addJoint(node);
    }
    this.skin = skin
      .setSkeleton(skin.listJoints()[0])
      .setInverseBindMatrices(this.accessor('MAT4', Float32Array.from(inverseBind)));
  }

  clip(name: string, { times, turns, moves }: GlbClip): void {
    const animation = this.document.createAnimation(name);
    const input = this.accessor('SCALAR', Float32Array.from(times));
    const track = (joint: string, path: 'rotation' | 'translation', values: Numbers) => {
      const node = this.jointNodes.get(joint);
      if (!node) throw new Error(`clip ${name} moves an unknown joint: ${joint}`);
      const output = this.accessor(path === 'rotation' ? 'VEC4' : 'VEC3', rounded(values, 14));
      const sampler = this.document.createAnimationSampler().setInput(input).setOutput(output);
      const channel = this.document
        .createAnimationChannel()
        .setSampler(sampler)
        .setTargetNode(node)
        .setTargetPath(path);
      animation.addSampler(sampler).addChannel(channel);
    };
    for (const [joint, values] of Object.entries(turns)) track(joint, 'rotation', values);
    for (const [joint, values] of Object.entries(moves)) track(joint, 'translation', values);
  }
}

export function writeGlb({ nodes, joints, clips = {} }: GlbModel): Promise<Uint8Array> {
  const writer = new GlbWriter();
  if (joints) writer.skeleton(joints);
  for (const node of nodes) writer.scene.addChild(writer.node(node));
  for (const [name, clip] of Object.entries(clips)) writer.clip(name, clip);
  return new NodeIO().setVertexLayout(VertexLayout.SEPARATE).writeBinary(writer.document);
}
