import { afterEach, expect, it } from 'vitest';
import { installWorld } from '../activeWorld';
import { builtinWorld } from '../builtinWorld';
import { DEFAULT_SEED as seed } from '../shared/constants';
import { eastbrookZone } from '../zones/eastbrook/zone';
import { farTerrainHeight, rimSquares } from './farTile';
import { terrainHeight } from './lattice';
import { groundBounds, rootSquares } from './squares';
import { currentWaterLevel } from './water';

const REACH = 2200;

afterEach(() => installWorld(null));

it('lets a map without a coast go on as land, without a gap, for as far as one sees', () => {
  expect(rimSquares(REACH)).toEqual([]);
  installWorld({ ...builtinWorld, zones: [eastbrookZone] });
  const squares = [...rootSquares(), ...rimSquares(REACH)];
  const { maxX } = groundBounds();
  const unevenly: string[] = [];
  for (let x = -2171; x < REACH; x += 197)
    for (let z = -2177; z < REACH; z += 201) {
      const over = squares.filter(({ x0, z0, size }) => x >= x0 && x < x0 + size && z >= z0 && z < z0 + size);
      if (over.length !== 1) unevenly.push(`${x}, ${z}: ${over.length}`);
    }
  expect(unevenly).toEqual([]);
  expect(farTerrainHeight(maxX, 40, seed)).toBeCloseTo(terrainHeight(maxX, 40, seed));
  const rim = Math.max(terrainHeight(maxX, 40, seed) - 3, currentWaterLevel() + 1.4);
  expect([90, 2000].map((beyond) => farTerrainHeight(maxX + beyond, 40, seed))).toEqual([rim, rim]);
});
