import { expect, it } from 'vitest';
import { DEFAULT_SEED } from '../../game/content/shared/constants';
import { terrainHeight } from '../../game/content/terrain/lattice';
import { roadsideDistance } from '../../game/content/terrain/roads';
import { currentWaterLevel } from '../../game/content/terrain/water';
import { type ScreeCandidate, screeCandidate } from './cliffScree';

it('lies under cliffs, and never on a road or in water', () => {
  const stones: ScreeCandidate[] = [];
  for (let x = -60; x < 60; x++) {
    for (let z = -60; z < 60; z++) {
      const stone = screeCandidate(DEFAULT_SEED, x, z);
      if (stone) stones.push(stone);
    }
  }
  expect(stones.length).toBeGreaterThan(100);
  for (const { x, z, baseY } of stones) {
    expect(roadsideDistance(x, z)).toBeGreaterThanOrEqual(3);
    expect(baseY).toBeGreaterThan(currentWaterLevel());
    const heights = [0, 1, 2, 3, 4, 5, 6, 7].map((eighth) => {
      const turn = (eighth * Math.PI) / 4;
      return terrainHeight(x + 5 * Math.sin(turn), z + 5 * Math.cos(turn), DEFAULT_SEED);
    });
    expect(Math.max(...heights) - baseY).toBeGreaterThan(0.8);
  }
});
