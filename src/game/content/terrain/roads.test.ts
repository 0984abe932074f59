import { afterEach, expect, it } from 'vitest';
import { installWorld } from '../activeWorld';
import { builtinWorld } from '../builtinWorld';
import { eastbrookZone } from '../zones/eastbrook/zone';
import { roadDistance, roadsideDistance, walkedLine } from './roads';

afterEach(() => installWorld(null));

it('finds the same roadside by the short way as by the long one', () => {
  const differences: string[] = [];
  let onRoads = 0;
  for (let x = -180; x < 180; x += 1.7) {
    for (let z = -180; z < 300; z += 1.7) {
      const distance = roadDistance(x, z);
      if (distance < 5) onRoads++;
      if (roadsideDistance(x, z) !== (distance < 5 ? distance : Infinity)) differences.push(`${x} ${z}`);
    }
  }
  expect(onRoads).toBeGreaterThan(1000);
  expect(differences).toEqual([]);
});

it('knows the middle of a road that wanders', () => {
  const hubs = builtinWorld.zones.map(({ hub }) => hub);
  const line = builtinWorld.roads.flatMap((road) => walkedLine(road, hubs));
  const astray = line.filter(({ x, z }) => roadDistance(x, z) > 0.5);
  expect(line.length).toBeGreaterThan(500);
  expect(astray).toEqual([]);
});

it('leaves a road open where the maker of a map has ended it', () => {
  const road = (from: number, to: number) => [from, to].map((z) => ({ x: 120, z }));
  installWorld({ ...builtinWorld, zones: [eastbrookZone], roads: [road(100, 150), road(162, 200)] });
  const along = Array.from({ length: 30 }, (_, n) => roadDistance(120, 141 + n));
  expect(Math.max(...along)).toBeGreaterThan(4);
});
