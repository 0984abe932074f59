import { Box3, BoxGeometry, Group, Mesh, MeshStandardMaterial, Vector3 } from 'three';
import { expect, it, vi } from 'vitest';
import { type DecorKey, decorModels } from '../../game/content/models/decor';
import { runAtOnce } from '../../game/content/shared/steps';
import { dressingModel, loadDressingModels, releaseDressingModels } from './dressingModels';
import { buildStrewn } from './features/strewing';
import { buildWorldProps } from './worldProps';

vi.mock('../assets/surfaceAtlasMaterial', () => ({ loadSurfaceAtlas: async () => {} }));
vi.mock('../assets/loaders', () => ({
  loadModelIndex: async () => ({ has: () => true }),
  releaseGltf() {},
  async loadGltf(url: string) {
    if (url.includes('gorse')) throw new Error(`asset load failed: ${url}`);
    const leg = Object.assign(new Group(), { name: 'Leg_0' });
    leg.position.set(1, 0, -2);
    leg.scale.set(0.2, 1, 0.2);
    return { scene: new Group().add(new Mesh(new BoxGeometry(), new MeshStandardMaterial()), leg) };
  },
}));

it('loses only the model whose file fails, and says so once, however many ask for it', async () => {
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  const keys: DecorKey[] = ['gorse', 'roseBush'];
  const urls = keys.map((key) => decorModels[key].url);
  await Promise.all([loadDressingModels(urls), loadDressingModels(urls)]);
  await loadDressingModels(urls);

  const placed = keys.map((key) => ({ key, x: 0, y: 0, z: 0, rot: 0, s: 1, scale: 1, drop: 0 }));
  for (const { group } of [runAtOnce(buildWorldProps(placed, [], () => 0)), runAtOnce(buildStrewn('strewn', placed))]) {
    const meshes = group.getObjectsByProperty('isMesh', true) as Mesh[];
    expect(meshes.map(({ geometry }) => geometry.index?.count)).toEqual([36]);
  }
  expect(reported).toHaveBeenCalledOnce();
});

it('goes on with a leg right below where the model ends it', async () => {
  await loadDressingModels([decorModels.thatchHouse.url]);
  const placed = { key: 'thatchHouse', x: 0, y: 0, z: 0, rot: 0, scale: 1, drop: 2 } as const;
  const { group } = runAtOnce(buildWorldProps([placed], [], () => 0));
  const below: Vector3[] = [];
  for (const { geometry } of group.getObjectsByProperty('isMesh', true) as Mesh[])
    for (let i = 0; i < geometry.attributes.position.count; i++) {
      const corner = new Vector3().fromBufferAttribute(geometry.attributes.position, i);
      if (corner.y < -0.1) below.push(corner);
    }
  const { min, max } = new Box3().setFromPoints(below);
  expect([(min.x + max.x) / 2, max.z - min.z, (min.z + max.z) / 2].map((part) => part.toFixed(1))).toEqual([
    '1.0',
    '0.4',
    '-2.0',
  ]);
});

it('keeps a model until the last zone that needs it is gone, and for good where no zone asked for it', async () => {
  const [shared, loose] = [decorModels.waterLilies.url, decorModels.reeds.url];
  await Promise.all([loadDressingModels([shared, loose], 'marsh'), loadDressingModels([shared], 'vale')]);
  await loadDressingModels([loose]);
  const kept = () => [shared, loose].map((url) => dressingModel(url) !== undefined);
  releaseDressingModels('marsh');
  expect(kept()).toEqual([true, true]);
  releaseDressingModels('vale');
  expect(kept()).toEqual([false, true]);
});
