import { BufferAttribute, BufferGeometry, type Material } from 'three';
import type { Steps } from '../../../game/content/shared/steps';
import { withoutStrays } from '../../characters/coarseGeometry';

/** How much wider a leaf grows for each that goes: a little less than fills the gap, or crowns would swell. */
const GROWTH = 0.4;
/** Neighbours come and go by turns, however the leaves lie in the list. */
const EVENLY = 0.618034;
const LEAVES_A_STEP = 4096;

/** Leaves are cut from pictures, each a card of its own. */
export const isLeafy = ({ alphaTest }: Material): boolean => alphaTest > 0;

/**
 * One leaf in so many, and those larger: pulled together as solid shapes are, leaves would only shrink away. A leaf is
 * what a row of triangles with common corners makes.
 */
export function* thinLeaves(source: BufferGeometry, oneIn: number): Steps<BufferGeometry> {
  const { index, attributes } = source;
  const places = Float32Array.from(attributes.position.array);
  const corners = index?.array ?? Uint32Array.from({ length: attributes.position.count }, (_, vertex) => vertex);
  const kept = new Uint32Array(corners.length);
  const grown = oneIn ** GROWTH;
  let next = 0;
  let leaf = 0;
  for (let start = 0, end = 0; start < corners.length; start = end, leaf++) {
    if (leaf % LEAVES_A_STEP === LEAVES_A_STEP - 1) yield;
    end = start + 3;
    while (end < corners.length && touches(corners, end - 3, end)) end += 3;
    if ((leaf * EVENLY) % 1 >= 1 / oneIn) continue;
    growLeaf(places, new Set(corners.slice(start, end)), grown);
    for (let corner = start; corner < end; corner++) kept[next++] = corners[corner];
  }
  const copy = new BufferGeometry().setIndex(new BufferAttribute(kept.slice(0, next), 1));
  copy.attributes = { ...attributes, position: new BufferAttribute(places, 3) };
  return yield* withoutStrays(copy);
}

function touches(corners: ArrayLike<number>, triangle: number, other: number): boolean {
  for (let a = triangle; a < triangle + 3; a++)
    for (let b = other; b < other + 3; b++) if (corners[a] === corners[b]) return true;
  return false;
}

function growLeaf(places: Float32Array, vertices: ReadonlySet<number>, by: number): void {
  for (let axis = 0; axis < 3; axis++) {
    let middle = 0;
    for (const vertex of vertices) middle += places[3 * vertex + axis] / vertices.size;
    for (const vertex of vertices) places[3 * vertex + axis] = middle + (places[3 * vertex + axis] - middle) * by;
  }
}
