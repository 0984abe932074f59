// @vitest-environment happy-dom

import { Mesh, Raycaster, Vector3 } from 'three';
import { afterEach, expect, it, vi } from 'vitest';
import { castles, raisedGroundAt } from '../../game/content/castles/castles';
import { DEFAULT_SEED as seed } from '../../game/content/shared/constants';
import { runAtOnce } from '../../game/content/shared/steps';
import { drakelandsZone } from '../../game/content/zones/drakelands/zone';
import { evergardenZone } from '../../game/content/zones/evergarden/zone';
import { isBlocked } from '../../game/sim/movement/colliders';
import { BiomeFeatures } from './biomeFeatures';
import { buildCastle } from './castles/buildCastle';
import type { ZoneFeature } from './zoneFeature';

vi.mock('./dressingModels', () => ({
  loadDressingModels: async () => {},
  releaseDressingModels() {},
  modelForgotten: new Set(),
  dressingModel: () => undefined,
}));
afterEach(() => vi.restoreAllMocks());

it("builds a biome's features once, without the models that are missing, and goes on after one that fails", async () => {
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  const attached: string[] = [];
  const attachZoneFeature = ({ group }: ZoneFeature) => {
    if (group.name === 'lava') throw new Error('no room');
    attached.push(group.name);
  };
  const detached: string[] = [];
  const detachZoneFeature = ({ group }: ZoneFeature) => void detached.push(group.name);
  const features = new BiomeFeatures({ seed, attachZoneFeature, detachZoneFeature });
  for (const zone of [drakelandsZone, evergardenZone, { ...drakelandsZone, id: 'another' }])
    await features.ensureZoneFeatures(zone);
  expect(attached).toEqual(
    expect.arrayContaining(['castle-features', 'bulwark-features', 'garden-features', 'dawnhold-features']),
  );
  expect(new Set(attached).size).toBe(attached.length);
  expect(reported).toHaveBeenCalledOnce();

  const before = attached.length;
  features.forgetZone(evergardenZone);
  await features.ensureZoneFeatures(evergardenZone);
  expect(detached).toContain('dawnhold-features');
  expect(attached.slice(before).sort()).toEqual(detached.sort());

  const { x0, x1, z0, z1 } = castles[2].layout.pad;
  const onCastle = { minX: x0, maxX: x1, minZ: z0, maxZ: z1 };
  detached.length = 0;
  await features.rebuildZone(evergardenZone, [{ minX: 9000, maxX: 9001, minZ: 0, maxZ: 1 }]);
  expect(detached).toEqual([]);
  await Promise.all([onCastle, onCastle].map((region) => features.rebuildZone(evergardenZone, [region])));
  expect(detached.filter((name) => name === 'dawnhold-features')).toHaveLength(2);
  expect(attached.slice(-detached.length).sort()).toEqual(detached.sort());
});

it.each(castles)('draws stone under every foot on $id', (castle) => {
  const look = { stone: 0, trim: 0, stain: 0, roof: 0, cloth: 0, emblem: 0 };
  const stone = runAtOnce(buildCastle(castle.id, castle, look)).group.children.filter(
    (mesh) => mesh instanceof Mesh,
  )[0];
  const { x0, x1, z0, z1 } = castle.layout.pad;
  const ray = new Raycaster(new Vector3(), new Vector3(0, -1, 0));
  const gaps: number[] = [];
  for (let x = x0 + 0.13; x < x1; x += 1.7) {
    for (let z = z0 + 0.13; z < z1; z += 5.3) {
      const feet = raisedGroundAt(x, z);
      if (feet === -Infinity || isBlocked(seed, x, z, 0.5)) continue;
      ray.ray.origin.set(x, feet + 0.5, z);
      gaps.push(Math.abs((ray.intersectObject(stone)[0]?.point.y ?? 0) - feet));
    }
  }
  expect(gaps.length).toBeGreaterThan(20);
  expect(Math.max(...gaps)).toBeLessThan(0.2);
});
