// From some way off most triangles of a body are smaller than a pixel. Its coarse copy pulls all vertices of a small
// cube onto one of them and leaves out the triangles that collapse; each vertex keeps its own paint and joints.
import { BufferAttribute, BufferGeometry, type SkinnedMesh } from 'three';
import { runAtOnce, type Steps } from '../../game/content/shared/steps';
import { markSharedGeometry } from '../assets/materials';
import { bodyLeaders, cubeAt, slotOf, tableBits } from './bodyPieces';

/** Says of a vertex that it must stay where it is: a face is read from its smallest parts. */
type Spares = (vertex: number) => boolean;

const copies = new WeakMap<BufferGeometry, Map<number, BufferGeometry>>();

/** Made once for a geometry and grain, with cubes of `cell` metres, and released with the geometry. */
export function coarseCopyOf(
  source: BufferGeometry,
  cell: number,
  spares?: Spares,
  shadowCell?: number,
): BufferGeometry {
  const byCell = copies.get(source) ?? new Map<number, BufferGeometry>();
  copies.set(source, byCell);
  const known = byCell.get(cell);
  if (known) return known;
  const copy = markSharedGeometry(coarsenBody(source, cell, spares));
  if (shadowCell) addShadowShape(copy, shadowCell);
  byCell.set(cell, copy);
  source.addEventListener('dispose', () => {
    copy.dispose();
    byCell.delete(cell);
  });
  return copy;
}

type Indices = Uint16Array | Uint32Array;

/** Plain numbers in a row: a look is built while frames are drawn, and asking for each by a call takes most of the time. */
function placesOf({ attributes: { position } }: BufferGeometry): ArrayLike<number> {
  if (position.array instanceof Float32Array && !('isInterleavedBufferAttribute' in position)) return position.array;
  return Float32Array.from({ length: position.count * 3 }, (_, i) => position.getComponent(Math.floor(i / 3), i % 3));
}
function cornersOf({ index, attributes }: BufferGeometry): ArrayLike<number> {
  return index?.array ?? Uint32Array.from({ length: attributes.position.count }, (_, vertex) => vertex);
}
const indicesFor = (vertices: number, length: number): Indices =>
  vertices > 65_535 ? new Uint32Array(length) : new Uint16Array(length);

/** Of a whole quarter of a town it takes long. A power of two. */
const VERTICES_A_STEP = 16_384;

/** For each vertex the first one in its cube. */
function* leadersOf(geometry: BufferGeometry, cell: number): Steps<Uint32Array> {
  const places = placesOf(geometry);
  const { count } = geometry.attributes.position;
  const leaders = new Uint32Array(count);
  const bits = tableBits(count);
  const cubes = new Int32Array(1 << bits).fill(-1);
  const firsts = new Uint32Array(1 << bits);
  const last = (1 << bits) - 1;
  yield;
  for (let vertex = 0, at = 0; vertex < count; vertex++, at += 3) {
    if (vertex % VERTICES_A_STEP === VERTICES_A_STEP - 1) yield;
    leaders[vertex] = vertex;
    const cube = cubeAt(places[at], places[at + 1], places[at + 2], cell);
    let slot = slotOf(cube, bits);
    while (cubes[slot] >= 0 && cubes[slot] !== cube) slot = (slot + 1) & last;
    if (cubes[slot] < 0) {
      cubes[slot] = cube;
      firsts[slot] = vertex;
    } else leaders[vertex] = firsts[slot];
  }
  return leaders;
}

/** Copies the triangles of a stretch that don't collapse, from `next` on; answers where they end. */
function copyKept(
  corners: ArrayLike<number>,
  leaders: Uint32Array,
  [start, end]: readonly [number, number],
  out: Indices,
  next: number,
  asLeaders: boolean,
): number {
  let at = next;
  for (let corner = start; corner < end; corner += 3) {
    const a = leaders[corners[corner]];
    const b = leaders[corners[corner + 1]];
    const c = leaders[corners[corner + 2]];
    if (a === b || b === c || c === a) continue;
    out[at++] = asLeaders ? a : corners[corner];
    out[at++] = asLeaders ? b : corners[corner + 1];
    out[at++] = asLeaders ? c : corners[corner + 2];
  }
  return at;
}

/** How many corners are drawn; beyond them may lie the shape of a shadow. */
export const cornerCountOf = ({ index, attributes, drawRange }: BufferGeometry): number =>
  Math.min(drawRange.count, index?.count ?? attributes.position.count);

export function coarsenBody(source: BufferGeometry, cell: number, spares?: Spares): BufferGeometry {
  const shape = { places: placesOf(source), normals: source.attributes.normal.array, corners: cornersOf(source) };
  return runAtOnce(pullTogether(source, bodyLeaders(shape, cell, spares)));
}

/** For what is seen from so far that its layers needn't be told apart. */
export function* coarsenInSteps(source: BufferGeometry, cell: number): Steps<BufferGeometry> {
  const leaders = yield* leadersOf(source, cell);
  yield;
  return yield* pullTogether(source, leaders);
}

function* pullTogether(source: BufferGeometry, leaders: Uint32Array): Steps<BufferGeometry> {
  const { attributes, groups } = source;
  const { count } = attributes.position;
  const places = placesOf(source);
  const corners = cornersOf(source);
  const pulled = new Float32Array(count * 3);
  for (let vertex = 0, at = 0; vertex < count; vertex++, at += 3) {
    const from = leaders[vertex] * 3;
    pulled[at] = places[from];
    pulled[at + 1] = places[from + 1];
    pulled[at + 2] = places[from + 2];
  }
  yield;

  const copy = new BufferGeometry();
  const drawn = cornerCountOf(source);
  const kept = indicesFor(count, drawn);
  const whole = { start: 0, count: drawn, materialIndex: 0 };
  let next = 0;
  for (const group of groups.length > 0 ? groups : [whole]) {
    const first = next;
    next = copyKept(corners, leaders, [group.start, group.start + group.count], kept, next, false);
    copy.addGroup(first, next - first, group.materialIndex);
  }
  copy.attributes = { ...attributes, position: new BufferAttribute(pulled, 3) };
  copy.morphAttributes = source.morphAttributes;
  copy.morphTargetsRelative = source.morphTargetsRelative;
  return copy.setIndex(new BufferAttribute(kept.slice(0, next), 1));
}

/** A copy that holds no vertex which its triangles don't use. For geometries with plain attributes. */
export function* withoutStrays(source: BufferGeometry): Steps<BufferGeometry> {
  const corners = cornersOf(source);
  const { count } = source.attributes.position;
  const places = new Int32Array(count).fill(-1);
  const used = new Uint32Array(Math.min(count, corners.length));
  const indices = indicesFor(count, corners.length);
  let kept = 0;
  for (let corner = 0; corner < corners.length; corner++) {
    const vertex = corners[corner];
    if (places[vertex] < 0) {
      places[vertex] = kept;
      used[kept++] = vertex;
    }
    indices[corner] = places[vertex];
  }
  yield;
  const copy = new BufferGeometry().setIndex(new BufferAttribute(indices, 1));
  for (const [name, { array, itemSize, normalized }] of Object.entries(source.attributes)) {
    const values = array.slice(0, kept * itemSize);
    for (let place = 0, at = 0; place < kept; place++)
      for (let from = used[place] * itemSize, end = from + itemSize; from < end; from++) values[at++] = array[from];
    copy.setAttribute(name, new BufferAttribute(values, itemSize, normalized));
    yield;
  }
  return copy;
}

/**
 * Adds the triangles of its shadow behind those that are drawn: a shadow map sees nothing finer than its texels. Near
 * the camera that won't do, since folds of cloth would be mottled by their own shadow.
 */
export function addShadowShape(geometry: BufferGeometry, cell: number): void {
  const drawn = cornerCountOf(geometry);
  const corners = cornersOf(geometry);
  const all = indicesFor(geometry.attributes.position.count, drawn * 2);
  all.set(geometry.index?.array.subarray(0, drawn) ?? (corners as Uint32Array));
  const end = copyKept(corners, runAtOnce(leadersOf(geometry, cell)), [0, drawn], all, drawn, true);
  geometry.setIndex(new BufferAttribute(all.slice(0, end), 1)).setDrawRange(0, drawn);
}

/** For a mesh whose geometry has such a shape. */
export function throwShadowShape(mesh: SkinnedMesh): void {
  mesh.onBeforeShadow = (_renderer, _object, _camera, _shadowCamera, { index, drawRange }) => {
    if (!index || drawRange.count >= index.count) return;
    drawRange.start = drawRange.count;
    drawRange.count = index.count - drawRange.start;
  };
  mesh.onAfterShadow = (_renderer, _object, _camera, _shadowCamera, { drawRange }) => {
    if (drawRange.start > 0) drawRange.count = drawRange.start;
    drawRange.start = 0;
  };
}
