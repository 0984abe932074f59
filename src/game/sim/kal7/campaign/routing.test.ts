import { expect, it } from 'vitest';
import type { TravelPortal, WorldAssembly } from '../../../content/zones/assembly';
import { kal7RouteWaypoint } from './routing';

it('takes a passage to another land, and just walks to what lies a few steps beyond the border', () => {
  const end = (z: number) => ({ x: 60, z, landing: { x: 60, z, facing: 0 } });
  const portals: TravelPortal[] = [{ id: 'ferry', a: end(10), b: end(300), radius: 3, enterText: '', leaveText: '' }];
  const zones = [
    { zMin: 0, zMax: 180 },
    { zMin: 180, zMax: 400 },
  ];
  const world = { travelPortals: portals, zones } as unknown as WorldAssembly;
  const from = { x: 0, z: 175 };
  const next = (z: number) => kal7RouteWaypoint(from, { x: 0, z }, portals, undefined, world);
  expect(next(290)).toBe(portals[0].a);
  expect(next(181)).toEqual({ x: 0, z: 181 });
});
