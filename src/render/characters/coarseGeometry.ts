// From some way off most triangles of a body are smaller than a pixel. Its coarse copy pulls all vertices of a small
// cube onto the first of them and leaves out the triangles that collapse; each vertex keeps its own paint and joints.
import { BufferAttribute, BufferGeometry, type SkinnedMesh } from 'three';
import { markSharedGeometry } from '../assets/materials';

/** Says of a vertex that it must stay where it is: a face is read from its smallest parts. */
type Spares = (vertex: number) => boolean;

const copies = new WeakMap<BufferGeometry, Map<number, BufferGeometry>>();

/** Made once for a geometry and grain, with cubes of `cell` metres, and released with the geometry. */
export function coarseCopyOf(source: BufferGeometry, cell: number, spares?: Spares): BufferGeometry {
  const byCell = copies.get(source) ?? new Map<number, BufferGeometry>();
  copies.set(source, byCell);
  const known = byCell.get(cell);
  if (known) return known;
  const copy = markSharedGeometry(coarsen(source, cell, spares));
  byCell.set(cell, copy);
  source.addEventListener('dispose', () => {
    copy.dispose();
    byCell.delete(cell);
  });
  return copy;
}

/** For each vertex the first one in its cube. */
function leadersOf({ attributes: { position } }: BufferGeometry, cell: number, spares?: Spares): Uint32Array {
  const { count } = position;
  const leaders = new Uint32Array(count);
  const step = (metres: number) => Math.floor(metres / cell) & 1023;
  // A table of twice as many places as there can be cubes: a look is built while frames are drawn.
  const places = 1 << Math.ceil(Math.log2(count * 2 + 1));
  const cubes = new Int32Array(places).fill(-1);
  const firsts = new Uint32Array(places);
  for (let vertex = 0; vertex < count; vertex++) {
    leaders[vertex] = vertex;
    if (spares?.(vertex)) continue;
    const cube =
      (step(position.getX(vertex)) << 20) | (step(position.getY(vertex)) << 10) | step(position.getZ(vertex));
    let place = Math.imul(cube, 0x9e3779b1) >>> (32 - Math.log2(places));
    while (cubes[place] >= 0 && cubes[place] !== cube) place = (place + 1) & (places - 1);
    if (cubes[place] < 0) {
      cubes[place] = cube;
      firsts[place] = vertex;
    } else leaders[vertex] = firsts[place];
  }
  return leaders;
}

/** Calls back with the corners of each triangle of a stretch that doesn't collapse. */
function eachKeptTriangle(
  { index }: BufferGeometry,
  leaders: Uint32Array,
  start: number,
  count: number,
  keep: (a: number, b: number, c: number) => void,
): void {
  for (let corner = start; corner < start + count; corner += 3) {
    const a = index ? index.getX(corner) : corner;
    const b = index ? index.getX(corner + 1) : corner + 1;
    const c = index ? index.getX(corner + 2) : corner + 2;
    if (leaders[a] !== leaders[b] && leaders[b] !== leaders[c] && leaders[c] !== leaders[a]) keep(a, b, c);
  }
}

/** How many corners are drawn; beyond them may lie the shape of a shadow. */
export const cornerCountOf = ({ index, attributes, drawRange }: BufferGeometry): number =>
  Math.min(drawRange.count, index?.count ?? attributes.position.count);

export function coarsen(source: BufferGeometry, cell: number, spares?: Spares): BufferGeometry {
  const { attributes, groups } = source;
  const { position } = attributes;
  const leaders = leadersOf(source, cell, spares);
  const pulled = new BufferAttribute(new Float32Array(position.count * 3), 3);
  for (let vertex = 0; vertex < position.count; vertex++) {
    const leader = leaders[vertex];
    pulled.setXYZ(vertex, position.getX(leader), position.getY(leader), position.getZ(leader));
  }

  const copy = new BufferGeometry();
  const kept: number[] = [];
  const whole = { start: 0, count: cornerCountOf(source), materialIndex: 0 };
  for (const { start, count, materialIndex } of groups.length > 0 ? groups : [whole]) {
    const first = kept.length;
    eachKeptTriangle(source, leaders, start, count, (a, b, c) => kept.push(a, b, c));
    copy.addGroup(first, kept.length - first, materialIndex);
  }
  copy.attributes = { ...attributes, position: pulled };
  copy.morphAttributes = source.morphAttributes;
  copy.morphTargetsRelative = source.morphTargetsRelative;
  return copy.setIndex(kept);
}

/** Adds the triangles of its shadow behind those that are drawn: a shadow map sees nothing finer than its texels. */
export function addShadowShape(geometry: BufferGeometry, cell: number): void {
  const drawn = cornerCountOf(geometry);
  const leaders = leadersOf(geometry, cell);
  const corners: number[] = Array.from(geometry.index?.array.subarray(0, drawn) ?? []);
  eachKeptTriangle(geometry, leaders, 0, drawn, (a, b, c) => corners.push(leaders[a], leaders[b], leaders[c]));
  geometry.setIndex(corners).setDrawRange(0, drawn);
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
