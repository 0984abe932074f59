import { expect, it } from 'vitest';
import { terrainHeight } from '../terrain/lattice';
import { placementReach, placementShapes } from './placements';

const SEED = 20061;
const AT = { x: -130, z: -120 };
const ground = terrainHeight(AT.x, AT.z, SEED);
const near = (value: number) => expect.closeTo(value, 3);
const circle = (r: number) => ({ type: 'circle', ...AT, r: near(r) });

it.each([
  ['a wall that is round for want of anything better', 'foliage/oak_1', {}, [circle(1.6)]],
  ['a width that was set by hand', 'town/eastbrook_inn', { collideRadius: 3 }, [circle(3)]],
  ['a house’s plot', 'decor/inn', {}, [{ hw: near(7), hd: near(7), rot: 0.5, moveTopY: near(ground + 15.6) }]],
  ['a model’s own body, which one can climb', 'decor/crate', {}, [{ hw: near(0.9), moveTopY: near(ground + 1.8) }]],
  ['what a map knows by an earlier name', 'decor/watchTower', {}, [{ hw: near(4.2) }]],
  ['a post of a gate that one walks through', 'town/fenbridge_gate_arch', {}, [{ hw: near(0.6) }, { hd: near(1) }]],
])('blocks the way with %s', (_, assetId, own, shapes) => {
  const placement = { assetId, ...AT, rotY: 0.5, scale: 2, collide: true, ...own };
  expect(placementShapes(placement, SEED)).toMatchObject(shapes);
  expect(placementShapes({ ...placement, collide: false }, SEED)).toEqual([]);
});

it('turns and grows what stands aside of a thing’s middle with the thing', () => {
  const arch = { assetId: 'town/fenbridge_gate_arch', ...AT, rotY: Math.PI / 2, scale: 2, collide: true };
  const [left, right] = placementShapes(arch, SEED);
  expect([left.x, left.z, right.z]).toEqual([near(AT.x), near(AT.z + 6.6), near(AT.z - 6.6)]);
  expect(placementReach(arch, SEED)).toBeGreaterThan(7.2);
});
