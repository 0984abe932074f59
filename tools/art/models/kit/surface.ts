// From a field to triangles, and to fewer triangles.
import { MeshoptSimplifier } from 'meshoptimizer';
import type { Field } from './field';

export interface RawSurface {
  pos: Float32Array;
  nor: Float32Array;
  idx: Uint32Array;
  low: number[];
  high: number[];
}

const { abs, ceil, log2, max, min, sqrt } = Math;
const SEARCHED = 5; // metres: the side of the cube around the origin in which a skin is looked for
const CAUTION = 1.25; // half a cube's diagonal is 0.87 of its side; the rest allows for fields that exaggerate

await MeshoptSimplifier.ready;

/** The lowest corners, in cells, of all cubes of two cells that the skin may cross. */
function cubesOnSkin(field: Field, cell: number): number[] {
  const found: number[] = [];
  const visit = (i: number, j: number, k: number, size: number) => {
    const half = size / 2;
    if (abs(field((i + half) * cell, (j + half) * cell, (k + half) * cell)) > size * cell * CAUTION) return;
    if (size === 2) found.push(i, j, k);
    else for (let q = 0; q < 8; q++) visit(i + (q & 1) * half, j + ((q >> 1) & 1) * half, k + (q >> 2) * half, half);
  };
  const whole = 2 ** ceil(log2(SEARCHED / cell));
  visit(-whole / 2, -whole / 2, -whole / 2, whole);
  return found;
}

/** Surface nets: one vertex in each cell that the skin crosses. `cell` is in metres. */
export function surface(field: Field, cell: number): RawSurface {
  const cubes = cubesOnSkin(field, cell);
  if (!cubes.length) throw new Error('a field without a skin');
  const from = [Infinity, Infinity, Infinity];
  const to = [-Infinity, -Infinity, -Infinity];
  cubes.forEach((v, i) => {
    from[i % 3] = min(from[i % 3], v - 1);
    to[i % 3] = max(to[i % 3], v + 3);
  });
  const nx = to[0] - from[0];
  const layer = nx * (to[1] - from[1]);
  const values = new Float32Array(layer * (to[2] - from[2])).fill(Number.NaN);
  const vertexOf = new Int32Array(values.length); // counts from 1
  const pos: number[] = [];
  const nor: number[] = [];
  const crossed: number[] = [];
  const corners = new Float32Array(8);

  const placeVertex = (a: number, b: number, c: number) => {
    const o = a - from[0] + nx * (b - from[1]) + layer * (c - from[2]);
    let inside = 0;
    for (let q = 0; q < 8; q++) {
      const at = o + (q & 1) + nx * ((q >> 1) & 1) + layer * (q >> 2);
      if (Number.isNaN(values[at]))
        values[at] = field((a + (q & 1)) * cell, (b + ((q >> 1) & 1)) * cell, (c + (q >> 2)) * cell);
      corners[q] = values[at];
      if (corners[q] < 0) inside++;
    }
    if (inside === 0 || inside === 8) return;
    const sum = [0, 0, 0];
    const slope = [0, 0, 0];
    let crossings = 0;
    for (let edge = 0; edge < 24; edge++) {
      const q = edge & 7;
      const axis = edge >> 3;
      if (q & (1 << axis)) continue;
      const near = corners[q];
      const far = corners[q | (1 << axis)];
      slope[axis] += far - near;
      if (near < 0 === far < 0) continue;
      for (let i = 0; i < 3; i++) sum[i] += i === axis ? near / (near - far) : (q >> i) & 1;
      crossings++;
    }
    const steepness = sqrt(slope[0] ** 2 + slope[1] ** 2 + slope[2] ** 2) || 1;
    pos.push((a + sum[0] / crossings) * cell, (b + sum[1] / crossings) * cell, (c + sum[2] / crossings) * cell);
    nor.push(slope[0] / steepness, slope[1] / steepness, slope[2] / steepness);
    vertexOf[o] = crossed.push(o);
  };
  for (let i = 0; i < cubes.length; i += 3) {
    for (let q = 0; q < 8; q++) placeVertex(cubes[i] + (q & 1), cubes[i + 1] + ((q >> 1) & 1), cubes[i + 2] + (q >> 2));
  }

  const idx = new Uint32Array(crossed.length * 18); // three quads a vertex at most
  let count = 0;
  const quad = (o: number, ahead: number, u: number, v: number) => {
    if (values[o] < 0 === values[o + ahead] < 0) return;
    const a = vertexOf[o - u - v] - 1;
    const b = vertexOf[o - v] - 1;
    const c = vertexOf[o] - 1;
    const d = vertexOf[o - u] - 1;
    if (min(a, b, d) < 0) return;
    const inside = values[o] < 0;
    idx[count++] = a;
    idx[count++] = inside ? b : c;
    idx[count++] = inside ? c : b;
    idx[count++] = a;
    idx[count++] = inside ? c : d;
    idx[count++] = inside ? d : c;
  };
  for (const o of crossed) {
    quad(o, 1, nx, layer);
    quad(o, nx, layer, 1);
    quad(o, layer, 1, nx);
  }
  const metres = (v: number) => v * cell;
  return {
    pos: new Float32Array(pos),
    nor: new Float32Array(nor),
    idx: idx.subarray(0, count),
    low: from.map(metres),
    high: to.map(metres),
  };
}

/** Thins a mesh and keeps its shading: normals weigh as much as places. `importance` above 1 spares a region. */
export function thin({ pos, nor, idx }: RawSurface, triangles: number, importance?: Field): Uint32Array {
  if (idx.length <= triangles * 3) return idx;
  const weighed = importance
    ? nor.map((v, i) => v * importance(pos[i - (i % 3)], pos[i - (i % 3) + 1], pos[i - (i % 3) + 2]))
    : nor;
  return MeshoptSimplifier.simplifyWithAttributes(
    idx,
    pos,
    3,
    weighed,
    3,
    [0.3, 0.3, 0.3],
    null,
    triangles * 3,
    1,
    [],
  )[0];
}
