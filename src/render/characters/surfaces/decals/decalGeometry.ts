// A second skin over part of the head: cut out, made finer, and lifted by less than a hair.
import { BufferAttribute, BufferGeometry, Vector3 } from 'three';
import { decalUv, type HeadFrame, headFrameOf, LARGEST_POLAR, type Polar, projectOntoHead } from './headFrame';
import { makeupCoverage } from './makeup';
import { type StubbleInput, stubbleCoverage } from './stubble';

const ROUNDS = 1;
const LIFT = 0.006; // of the head's radius
const IN_REGION = 0.01;
const EDGE_KEY = 1e7;
/** What faces the ground is under the chin or in the ear. */
const FACES_DOWN = -0.85;

type Influences = Map<number, number>;
const JOINTS = 4;

/** Vertices as plain numbers, so that midpoints can be added. */
class Patch {
  readonly fields: Map<string, { itemSize: number; values: number[] }>;
  readonly morphs: number[][];
  count = 0;

  constructor(private readonly source: BufferGeometry) {
    this.fields = new Map(
      Object.entries(source.attributes).map(([name, { itemSize }]) => [name, { itemSize, values: [] as number[] }]),
    );
    this.morphs = (source.morphAttributes.position ?? []).map(() => []);
  }

  copy(vertex: number): number {
    const { attributes, morphAttributes } = this.source;
    const targets = morphAttributes.position ?? [];
    for (const [name, { itemSize, values }] of this.fields)
      for (let item = 0; item < itemSize; item++) values.push(attributes[name].getComponent(vertex, item));
    this.morphs.forEach((values, target) => {
      for (let item = 0; item < 3; item++) values.push(targets[target].getComponent(vertex, item));
    });
    return this.count++;
  }

  midpoint(a: number, b: number): number {
    const middle = (values: number[], size: number) => {
      for (let item = 0; item < size; item++) values.push((values[a * size + item] + values[b * size + item]) / 2);
    };
    for (const [name, { itemSize, values }] of this.fields) if (!name.startsWith('skin')) middle(values, itemSize);
    for (const values of this.morphs) middle(values, 3);
    this.addJoints(a, b);
    return this.count++;
  }

  private addJoints(a: number, b: number): void {
    const joints = this.fields.get('skinIndex')?.values;
    const weights = this.fields.get('skinWeight')?.values;
    if (!joints || !weights) return;
    const shares: Influences = new Map();
    for (const vertex of [a, b]) {
      for (let item = vertex * JOINTS; item < (vertex + 1) * JOINTS; item++)
        if (weights[item] > 0) shares.set(joints[item], (shares.get(joints[item]) ?? 0) + weights[item] / 2);
    }
    const heaviest = [...shares].sort(([, x], [, y]) => y - x).slice(0, JOINTS);
    const sum = heaviest.reduce((total, [, share]) => total + share, 0) || 1;
    for (let item = 0; item < JOINTS; item++) {
      const [joint, share] = heaviest[item] ?? [0, 0];
      joints.push(joint);
      weights.push(share / sum);
    }
  }
}

function subdivide(patch: Patch, corners: readonly number[]): number[] {
  const middles = new Map<number, number>();
  const between = (a: number, b: number): number => {
    const key = Math.min(a, b) * EDGE_KEY + Math.max(a, b);
    let middle = middles.get(key);
    if (middle === undefined) {
      middle = patch.midpoint(a, b);
      middles.set(key, middle);
    }
    return middle;
  };
  const finer: number[] = [];
  for (let corner = 0; corner < corners.length; corner += 3) {
    const [a, b, c] = [corners[corner], corners[corner + 1], corners[corner + 2]];
    const [ab, bc, ca] = [between(a, b), between(b, c), between(c, a)];
    finer.push(a, ab, ca, ab, b, bc, ca, bc, c, ab, bc, ca);
  }
  return finer;
}

const spot: Polar = { polar: 0, azimuth: 0 };
const normal = new Vector3();

function cutDecal(
  head: BufferGeometry,
  frame: HeadFrame | null,
  coverage: (spot: Readonly<Polar>) => number,
): BufferGeometry | null {
  const { position } = head.attributes;
  if (!frame || !position) return null;
  const where = Array.from({ length: position.count }, (_, vertex) => {
    const { polar } = projectOntoHead(frame, position.getX(vertex), position.getY(vertex), position.getZ(vertex), spot);
    return { within: polar <= LARGEST_POLAR, covered: coverage(spot) > IN_REGION };
  });
  const patch = new Patch(head);
  const renumbered = new Map<number, number>();
  let corners: number[] = [];
  const cornerAt = (corner: number) => head.index?.getX(corner) ?? corner;
  for (let corner = 0; corner < (head.index?.count ?? position.count); corner += 3) {
    const triangle = [cornerAt(corner), cornerAt(corner + 1), cornerAt(corner + 2)];
    if (!triangle.every((vertex) => where[vertex].within) || !triangle.some((vertex) => where[vertex].covered))
      continue;
    for (const vertex of triangle) {
      if (!renumbered.has(vertex)) renumbered.set(vertex, patch.copy(vertex));
      corners.push(renumbered.get(vertex) ?? 0);
    }
  }
  for (let round = 0; round < ROUNDS; round++) corners = subdivide(patch, corners);

  const normals = patch.fields.get('normal')?.values;
  if (normals) {
    const up = (vertex: number) => normal.fromArray(normals, vertex * 3).normalize().y;
    corners = corners.filter((_, corner) => {
      const first = corner - (corner % 3);
      return (up(corners[first]) + up(corners[first + 1]) + up(corners[first + 2])) / 3 > FACES_DOWN;
    });
  }
  return corners.length > 0 ? geometryOf(head, frame, patch, corners) : null;
}

function geometryOf(head: BufferGeometry, frame: HeadFrame, patch: Patch, corners: number[]): BufferGeometry {
  const geometry = new BufferGeometry().setIndex(corners);
  const places = patch.fields.get('position')?.values ?? [];
  const normals = patch.fields.get('normal')?.values;
  const uv = new Float32Array(patch.count * 2);
  for (let vertex = 0; vertex < patch.count; vertex++) {
    const [x, y, z] = places.slice(vertex * 3, vertex * 3 + 3);
    uv.set(decalUv(projectOntoHead(frame, x, y, z, spot)), vertex * 2);
    if (!normals) continue;
    normal
      .fromArray(normals, vertex * 3)
      .normalize()
      .toArray(normals, vertex * 3);
    for (let item = 0; item < 3; item++) places[vertex * 3 + item] += normals[vertex * 3 + item] * frame.radius * LIFT;
  }
  for (const [name, { itemSize, values }] of patch.fields)
    geometry.setAttribute(
      name,
      new BufferAttribute(name === 'skinIndex' ? new Uint16Array(values) : new Float32Array(values), itemSize),
    );
  geometry.setAttribute('uv', new BufferAttribute(uv, 2));
  if (patch.morphs.length > 0)
    geometry.morphAttributes.position = patch.morphs.map((values) => new BufferAttribute(new Float32Array(values), 3));
  geometry.morphTargetsRelative = head.morphTargetsRelative;
  geometry.computeBoundingSphere();
  return geometry;
}

export const buildStubbleDecalGeometry = (
  head: BufferGeometry,
  frame: HeadFrame | null,
  input: StubbleInput,
): BufferGeometry | null => cutDecal(head, frame, (at) => stubbleCoverage(input, at));

export const buildMakeupDecalGeometry = (head: BufferGeometry): BufferGeometry | null =>
  cutDecal(head, headFrameOf(head), makeupCoverage);
