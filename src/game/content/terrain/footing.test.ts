import { expect, test } from 'vitest';
import { activeWorld } from '../activeWorld';
import { dungeonDefs } from '../instances/dungeonDefs';
import { dungeonInstanceOrigin } from '../instances/space';
import { DEFAULT_SEED } from '../shared/constants';
import { placedDecor } from '../towns/placedDecor';
import { FootingMap } from './footing';
import { groundHeight } from './height';
import { currentWaterLevel } from './water';

test('feet find the market, the meadow, the lake and the dock over it', () => {
  const footing = new FootingMap(DEFAULT_SEED);
  const on = (x: number, z: number, y = groundHeight(x, z, DEFAULT_SEED)) => footing.at({ x, y, z });
  const [dock] = placedDecor(activeWorld(), DEFAULT_SEED).filter(({ key }) => key === 'dock');
  const water = currentWaterLevel();
  expect([on(5, -8), on(30, 45), on(dock.x, dock.z, water - 0.4), on(dock.x, dock.z, water + 1)]).toEqual([
    'dirt',
    'grass',
    'water',
    'wood',
  ]);
});

test("feet splash in the Wildheart's pool, and not on the bank beside it", () => {
  const origin = dungeonInstanceOrigin(dungeonDefs.wildheart_basin.index, 0);
  const on = (x: number, z: number) => new FootingMap(DEFAULT_SEED).at({ x: origin.x + x, y: 0, z: origin.z + z });
  expect([on(2, 90), on(12, 120)]).toEqual(['water', 'grass']);
});
