import { expect, it } from 'vitest';
import { builtinWorld } from '../builtinWorld';
import { roadDistance, roadsideDistance, walkedLine } from './roads';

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
