import { expect, it } from 'vitest';
import { roadDistance, roadsideDistance } from './roads';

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
