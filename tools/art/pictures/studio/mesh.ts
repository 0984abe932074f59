// What the studio photographs: the game's own model files, and shapes made on the spot.

import { NodeIO, type Texture } from '@gltf-transform/core';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { BufferAttribute, BufferGeometry, Color, Matrix4 } from 'three';
import { fnv1aHash, SeededRandom } from '../../../../src/game/content/shared/random';
import type { ArtRow } from '../../pipeline/artRow';

/** A place, a direction or a linear colour. */
export type Triple = readonly number[];

interface Pixels {
  width: number;
  height: number;
  data: Uint8ClampedArray;
}

export interface Mesh {
  name: string;
  positions: ArrayLike<number>;
  normals: ArrayLike<number>;
  /** Linear, three a vertex. Above 1 a surface shines by itself. */
  colours: ArrayLike<number>;
  indices: ArrayLike<number>;
  /** Cut out where it is transparent. */
  picture?: { image: Pixels; uvs: ArrayLike<number> };
  /** Light comes through it, and its normals hold for both sides. */
  leafy?: boolean;
  /** Shines by itself even where it is dark. */
  shines?: boolean;
  /** Wherever it turns away it shows its other side. */
  thin?: boolean;
}
export type Model = readonly Mesh[];

/** Linear light of an sRGB colour. */
export const tone = (hex: number, strength = 1): Triple => new Color(hex).multiplyScalar(strength).toArray();

const LIT_PANE = 3.2;

async function pixelsOf(texture: Texture): Promise<Pixels> {
  const image = await loadImage(Buffer.from(texture.getImage() ?? []));
  const pen = createCanvas(image.width, image.height).getContext('2d');
  pen.drawImage(image, 0, 0);
  // Copied into a plain record: each look at the canvas library's own is a call into native code.
  const { width, height, data } = pen.getImageData(0, 0, image.width, image.height);
  return { width, height, data };
}

/** Makes a model file as the pipeline would, and reads it in its rest pose. */
export async function modelOf(row: ArtRow): Promise<Model> {
  const document = await new NodeIO().readBinary(await row.make(new SeededRandom(fnv1aHash(row.path))));
  const meshes: Mesh[] = [];
  for (const node of document.getRoot().listNodes()) {
    for (const primitive of node.getMesh()?.listPrimitives() ?? []) {
      const read = (name: string) => primitive.getAttribute(name)?.getArray() ?? [];
      const geometry = new BufferGeometry()
        .setAttribute('position', new BufferAttribute(Float32Array.from(read('POSITION')), 3))
        .setAttribute('normal', new BufferAttribute(Float32Array.from(read('NORMAL')), 3))
        .applyMatrix4(new Matrix4().fromArray(node.getWorldMatrix()));
      const positions = geometry.attributes.position.array;
      const material = primitive.getMaterial();
      const glow = material?.getEmissiveFactor() ?? [0, 0, 0];
      const base = material?.getBaseColorFactor() ?? [1, 1, 1];
      const shades = primitive.getAttribute('COLOR_0');
      const colours = new Float32Array(positions.length);
      for (let at = 0; at < colours.length; at += 3) {
        const shade = shades?.getElement(at / 3, []) ?? [1, 1, 1];
        for (let part = 0; part < 3; part++) colours[at + part] = base[part] * shade[part] + glow[part] * LIT_PANE;
      }
      const texture = material?.getBaseColorTexture();
      meshes.push({
        name: node.getName(),
        positions,
        normals: geometry.attributes.normal.array,
        colours,
        indices: primitive.getIndices()?.getArray() ?? [],
        picture: texture ? { image: await pixelsOf(texture), uvs: read('TEXCOORD_0') } : undefined,
        leafy: material?.getAlphaMode() === 'MASK',
      });
    }
  }
  return meshes;
}

/** A colour for all of a shape, or one that depends on place and normal. */
export type Coat = Triple | ((x: number, y: number, z: number, upness: number) => Triple);

export function coated(geometry: BufferGeometry, coat: Coat): Mesh {
  geometry.computeVertexNormals();
  const positions = geometry.attributes.position.array;
  const normals = geometry.attributes.normal.array;
  const colours = new Float32Array(positions.length);
  for (let at = 0; at < positions.length; at += 3) {
    colours.set(
      typeof coat === 'function'
        ? coat(positions[at], positions[at + 1], positions[at + 2], Math.abs(normals[at + 1]))
        : coat,
      at,
    );
  }
  const indices = geometry.index?.array ?? Array.from({ length: positions.length / 3 }, (_, corner) => corner);
  return { name: '', positions, normals, colours, indices };
}
