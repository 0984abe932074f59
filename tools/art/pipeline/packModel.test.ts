import { MeshoptDecoder } from 'meshoptimizer/decoder';
import type { Mesh, MeshStandardMaterial, SkinnedMesh } from 'three';
import { GLTFLoader } from 'three/addons/loaders/GLTFLoader.js';
import { expect, it } from 'vitest';
import { unpackAttributes } from '../../../src/render/assets/unpackAttributes';
import { type GlbMesh, writeGlb } from '../models/kit/glb';
import { pack } from './packModel';

async function read(file: Uint8Array) {
  const model = await new GLTFLoader().setMeshoptDecoder(MeshoptDecoder).parseAsync(new Uint8Array(file).buffer, '');
  unpackAttributes(model.scene);
  return model;
}

/** Each corner of each triangle, since packing puts them into another order. */
function cornersOf({ geometry }: Mesh, name: string): number[][] {
  const { array, itemSize } =
    name === 'bent' ? (geometry.morphAttributes.position ?? [])[0] : geometry.attributes[name];
  const corners = Array.from(geometry.index?.array ?? [], (vertex) => [
    ...array.slice(vertex * itemSize, (vertex + 1) * itemSize),
  ]);
  return corners.sort((a, b) => a[0] - b[0] || a[1] - b[1]);
}

const leaf: GlbMesh = {
  material: { name: 'Leaves' },
  pos: [0, 0, 0, 1.25, 0, 0, 2, 3.0625, 0, 4, 4, 0],
  nor: [0, 1, 0, 0, 1, 0, 0, 0, 1, 0.6, 0, 0.8],
  color: [0.1, 0.2, 0.3, 0.01, 0, 1, 0.5, 0.5, 0.5, 0, 0, 0],
  joints: [0, 0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 0],
  weights: [1, 0, 0, 0, 1, 0, 0, 0, 0.75, 0.25, 0, 0, 1, 0, 0, 0],
  idx: [0, 1, 2, 1, 3, 2],
  morphs: { bent: [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0.25, -0.5] },
};
const joints = ['root', 'tip'].map((name, k) => ({ name, parent: k ? 'root' : null, place: [0, k, 0] as const }));
const clips = { wave: { times: [0, 1], turns: { tip: [0, 0, 0, 1, 0, 0, 0.6, 0.8] }, moves: {} } };

it.each([
  ['as it is', leaf.color],
  ['brighter than white', [1.36, 1.2, 0.1, 0.2, 0.9, 0.06, 0.5, 0.5, 0.5, 0, 0, 0]],
  ['a distance', [1.36, 1.2, 0.1, -3, 172.5, 0.06, 0.5, 0.5, 0.5, 0, 0, 0]],
])('gives the page the same model, its colour %s', async (_, color) => {
  const glow = { ...leaf, color, material: { name: 'flame' } };
  const plain = await writeGlb({
    nodes: [
      { name: 'crown', mesh: { ...leaf, color } },
      { name: 'torch', mesh: glow },
    ],
    joints,
    clips,
  });
  const [before, after] = [await read(plain), await read(await pack(plain))];
  for (const name of ['crown', 'torch']) {
    const [was, is] = [before, after].map(({ scene }) => scene.getObjectByName(name) as SkinnedMesh);
    expect((is.material as MeshStandardMaterial).name).toBe((was.material as MeshStandardMaterial).name);
    expect(is.skeleton.bones.map((bone) => bone.name)).toEqual(['root', 'tip']);
    for (const places of ['position', 'bent']) expect(cornersOf(is, places)).toEqual(cornersOf(was, places));
    for (const attribute of ['normal', 'color', 'skinWeight']) {
      const [values, wanted] = [cornersOf(is, attribute).flat(), cornersOf(was, attribute).flat()];
      expect(is.geometry.attributes[attribute].array).toBeInstanceOf(Float32Array);
      for (const [k, value] of values.entries()) expect(Math.abs(value - wanted[k]), attribute).toBeLessThan(0.01);
    }
  }
  const [turn] = after.animations[0].tracks;
  expect(turn.name).toBe('tip.quaternion');
  expect(Math.abs(turn.values[6] - 0.6)).toBeLessThan(0.001);
});
