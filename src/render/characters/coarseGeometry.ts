// From some way off most triangles of a body are smaller than a pixel. Its coarse copy pulls all vertices of a small
// cube onto the first of them and leaves out the triangles that collapse; each vertex keeps its own paint and joints.
import { BufferAttribute, BufferGeometry } from 'three';
import { markSharedGeometry } from '../assets/materials';

const copies = new WeakMap<BufferGeometry, BufferGeometry>();

/** Made once for a geometry, with cubes of `cell` metres, and released with it. */
export function coarseCopyOf(source: BufferGeometry, cell: number): BufferGeometry {
  const known = copies.get(source);
  if (known) return known;
  const copy = markSharedGeometry(coarsen(source, cell));
  copies.set(source, copy);
  source.addEventListener('dispose', () => copy.dispose());
  return copy;
}

export function coarsen(source: BufferGeometry, cell: number): BufferGeometry {
  const { index, attributes, groups } = source;
  const { position } = attributes;
  const pulled = new BufferAttribute(new Float32Array(position.count * 3), 3);
  const firstInCube = new Map<number, number>();
  const leaders = new Uint32Array(position.count);
  const step = (metres: number) => Math.floor(metres / cell) & 1023;
  for (let vertex = 0; vertex < position.count; vertex++) {
    const cube =
      (step(position.getX(vertex)) << 20) | (step(position.getY(vertex)) << 10) | step(position.getZ(vertex));
    const leader = firstInCube.get(cube) ?? vertex;
    if (leader === vertex) firstInCube.set(cube, vertex);
    leaders[vertex] = leader;
    pulled.setXYZ(vertex, position.getX(leader), position.getY(leader), position.getZ(leader));
  }

  const copy = new BufferGeometry();
  const kept: number[] = [];
  const vertexAt = (corner: number) => index?.getX(corner) ?? corner;
  const whole = { start: 0, count: index?.count ?? position.count, materialIndex: 0 };
  for (const { start, count, materialIndex } of groups.length > 0 ? groups : [whole]) {
    const first = kept.length;
    for (let corner = start; corner < start + count; corner += 3) {
      const a = vertexAt(corner);
      const b = vertexAt(corner + 1);
      const c = vertexAt(corner + 2);
      if (leaders[a] !== leaders[b] && leaders[b] !== leaders[c] && leaders[c] !== leaders[a]) kept.push(a, b, c);
    }
    copy.addGroup(first, kept.length - first, materialIndex);
  }
  copy.attributes = { ...attributes, position: pulled };
  copy.morphAttributes = source.morphAttributes;
  copy.morphTargetsRelative = source.morphTargetsRelative;
  return copy.setIndex(kept);
}
