// The shapers that the built-in world has no record for, on records of their own.
import { expect, it } from 'vitest';
import { distanceToBounds } from '../../zones/zoneDef';
import { benchShaper, rampShaper } from './earthworks';
import { WATER_LEVEL as W } from './shaper';
import { borderLakeShaper, riverShaper } from './waterways';

const northward = { x: 0, z: 0, angle: Math.PI / 2, endR: 60, slope: 0.5, floorH: 4 };
// biome-ignore format: a table
const shapers = {
  river: riverShaper({ points: [{ x: 0, z: 0 }, { x: 40, z: 0 }, { x: 40, z: 40 }], hw: 5 }),
  lake: borderLakeShaper({ zLo: -100, zHi: 100, borderX: -180, passZ: 60, lakeLo: -80, lakeHi: 80 }),
  bench: benchShaper({ ...northward, benchIn: 6, benchFull: 10, benchOut: 16, benchFade: 22, benchH: 18 }),
  ramp: rampShaper({ ...northward, startH: 18 }),
};

// The numbers are x, z, the height put in and the height expected. The valley point lies 13 yards
// from the river, halfway between 5 and 21, so 10 moves half the way to -3.2 and gives 3.4. The
// outer shore lies 20 yards out: W - 2.5 + 0.34 * 8 + 0.005 * 400 = W + 2.22.
it.each([
  ['river', 'cuts its bed along every leg', 40, 20, 10, W - 1.6],
  ['river', 'lies in a valley', 20, -13, 10, 3.4],
  ['river', 'fills no deeper water', 20, 0, W - 6, W - 6],
  ['lake', 'floods the border', -180, 0, 10, W - 2.5],
  ['lake', 'leaves the pass dry', -180, 60, 10, 10],
  ['lake', 'banks its outer shore', -200, 0, 10, W + 2.22],
  ['lake', 'spares the hills inside', -160, 0, 10, 10],
  ['bench', 'levels its ring', -13, 0, 30, 18],
  ['bench', 'leaves the top', 0, 3, 30, 30],
  ['bench', 'has a way down', 0, 30, 30, 11],
  ['ramp', 'falls evenly', 2, 15, 30, 13],
  ['ramp', 'ends on its floor', 0, 50, 0, 4],
  ['ramp', 'leads only one way', 0, -15, 30, 30],
] as const)('a %s %s', (kind, _what, x, z, height, shaped) => {
  expect(shapers[kind].shape(x, z, height, 1)).toBeCloseTo(shaped);
});

it.each(Object.entries(shapers))('a %s changes nothing outside its bounds', (_kind, { bounds, shape }) => {
  const changed: number[][] = [];
  // The grid reaches past the lake's bounds, which end at x = -300 and z = ±100. A height of 40 is
  // above all the water levels, so a shaper that only lowers ground would still show.
  for (let x = -330; x <= 120; x += 3)
    for (let z = -120; z <= 120; z += 3)
      if (distanceToBounds(bounds, x, z) > 0 && shape(x, z, 40, 1) !== 40) changed.push([x, z]);
  // Comparing the whole list makes a failure name the points that changed.
  expect(changed).toEqual([]);
});
