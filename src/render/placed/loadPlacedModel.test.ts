import { BoxGeometry, Group, Mesh, MeshStandardMaterial } from 'three';
import { expect, it, vi } from 'vitest';
import { DUNGEON_KIT } from '../../game/content/models/placedModels';
import { USUAL_ROOF } from '../../game/content/models/villageLooks';
import { loadGltf, releaseGltf } from '../assets/loaders';
import { loadPlacedModel, lookAtModel } from './loadPlacedModel';

vi.mock('../assets/leafage', () => ({ loadLeafageFor: async () => {} }));
vi.mock('../assets/loaders', () => ({
  loadModelIndex: async () => ({ has: () => true }),
  loadGltf: vi.fn(async () => {
    const pieces = ['wall', 'door'].map((name) => {
      const material = Object.assign(new MeshStandardMaterial(), { name: 'Roof' });
      return Object.assign(new Mesh(new BoxGeometry(), material), { name });
    });
    return { scene: new Group().add(...pieces) };
  }),
  releaseGltf: vi.fn(),
}));

it('keeps what stands on a map, and lets go of a file once nobody looks at any of its pieces', async () => {
  const released = vi.mocked(releaseGltf).mock.calls;
  const look = (id: string) => lookAtModel(id, (model) => expect(model?.body).toBeDefined());
  await look('dungeon/wall');
  // At once, as the next in a queue.
  const next = look('dungeon/door');
  await new Promise((done) => setTimeout(done));
  await next;
  await vi.waitFor(() => expect(released).toEqual([[DUNGEON_KIT]]));

  const house = await loadPlacedModel('town/inn');
  await look('town/inn');
  await vi.waitFor(() => expect(released).toHaveLength(2));
  expect(await loadPlacedModel('town/inn')).toBe(house);
  const loads = vi.mocked(loadGltf).mock.calls.length;
  await look('dungeon/wall');
  expect(vi.mocked(loadGltf).mock.calls.length).toBe(loads + 1);
});

it('gives a house the roof that it lacks in its file', async () => {
  const colours: number[] = [];
  (await loadPlacedModel('decor/house'))?.body.traverse((mesh) => {
    if (mesh instanceof Mesh) colours.push(mesh.material.color.getHex());
  });
  expect(colours).toEqual([USUAL_ROOF, USUAL_ROOF]);
});
