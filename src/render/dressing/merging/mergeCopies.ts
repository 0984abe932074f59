import { BufferAttribute, BufferGeometry, type Material, Matrix3, type Matrix4, Texture } from 'three';
import type { Steps } from '../../../game/content/shared/steps';
import { joinCorners } from './geometry';

/** A shape of plain floats, and where it stands. It may be shared: nothing is changed. */
export interface Copy {
  geometry: BufferGeometry;
  place: Matrix4;
}

const turn = new Matrix3();

function writePositions(into: Float32Array, from: ArrayLike<number>, first: number, { elements: m }: Matrix4): void {
  for (let i = 0, at = 3 * first; i < from.length; i += 3, at += 3) {
    const [x, y, z] = [from[i], from[i + 1], from[i + 2]];
    into[at] = m[0] * x + m[4] * y + m[8] * z + m[12];
    into[at + 1] = m[1] * x + m[5] * y + m[9] * z + m[13];
    into[at + 2] = m[2] * x + m[6] * y + m[10] * z + m[14];
  }
}

/** Four bytes each, since cards want them aligned. */
function writeNormals(into: Int8Array, from: ArrayLike<number>, first: number, place: Matrix4): void {
  const { elements: m } = turn.getNormalMatrix(place);
  for (let i = 0, at = 4 * first; i < from.length; i += 3, at += 4) {
    const x = m[0] * from[i] + m[3] * from[i + 1] + m[6] * from[i + 2];
    const y = m[1] * from[i] + m[4] * from[i + 1] + m[7] * from[i + 2];
    const z = m[2] * from[i] + m[5] * from[i + 1] + m[8] * from[i + 2];
    const scale = 127 / (Math.sqrt(x * x + y * y + z * z) || 1);
    into[at] = Math.round(scale * x);
    into[at + 1] = Math.round(scale * y);
    into[at + 2] = Math.round(scale * z);
  }
}

function writeColours(into: Uint16Array, from: ArrayLike<number>, first: number): void {
  for (let i = 0; i < from.length; i++) into[3 * first + i] = Math.round(65_535 * Math.min(1, from[i]));
}

function roomFor(name: string, vertices: number, itemSize: number): BufferAttribute {
  if (name === 'normal') return new BufferAttribute(new Int8Array(4 * vertices), 4, true);
  if (name === 'color') return new BufferAttribute(new Uint16Array(3 * vertices), 3, true);
  return new BufferAttribute(new Float32Array(itemSize * vertices), itemSize);
}

const hasPicture = (material: Material) => Object.values(material).some((value) => value instanceof Texture);

/**
 * Copies of many shapes as one, for good: directions in bytes, colours in half their bits, and no uv where the material
 * has no picture to lay on. Null for an empty list, and for shapes whose attributes differ.
 */
export function* mergeCopies(copies: readonly Copy[], material: Material): Steps<BufferGeometry | null> {
  if (copies.length === 0) return null;
  const names = Object.keys(copies[0].geometry.attributes);
  let vertices = 0;
  for (const { geometry } of copies) {
    const isAlike =
      names.length === Object.keys(geometry.attributes).length && names.every((name) => geometry.hasAttribute(name));
    if (!isAlike || !geometry.index !== !copies[0].geometry.index) {
      console.error(`Shapes with other attributes than ${names} can't be merged with them`);
      return null;
    }
    vertices += geometry.attributes.position.count;
  }
  const merged = new BufferGeometry();
  const { uv, ...attributes } = copies[0].geometry.attributes;
  for (const [name, { itemSize }] of Object.entries(uv && hasPicture(material) ? { ...attributes, uv } : attributes))
    merged.setAttribute(name, roomFor(name, vertices, itemSize));
  let vertex = 0;
  for (const { geometry, place } of copies) {
    for (const [name, { array, itemSize }] of Object.entries(merged.attributes)) {
      const source = geometry.attributes[name].array;
      if (name === 'position') writePositions(array as Float32Array, source, vertex, place);
      else if (name === 'normal') writeNormals(array as Int8Array, source, vertex, place);
      else if (name === 'color') writeColours(array as Uint16Array, source, vertex);
      else (array as Float32Array).set(source, itemSize * vertex);
    }
    vertex += geometry.attributes.position.count;
    yield;
  }
  // Or the frame that first shows it would have to.
  merged.computeBoundingBox();
  yield;
  merged.computeBoundingSphere();
  yield;
  return copies[0].geometry.index ? merged.setIndex(joinCorners(copies.map(({ geometry }) => geometry))) : merged;
}
