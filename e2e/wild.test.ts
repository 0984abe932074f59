import { expect, it } from 'vitest';
import { builtinWorld } from '../src/game/content/builtinWorld';
import { DEFAULT_SEED } from '../src/game/content/shared/constants';
import { distXZ } from '../src/game/content/shared/geometry';
import { pointAtBearing } from '../src/game/content/towns/plan';
import { hasLineOfSightBetween } from '../src/game/sim/movement/sight';
import { HEATH } from './wild';

/** Yards, for camp and players to take no notice of each other. */
const APART = 20;

it('the heath of the stories is quiet and open, whatever is built or lives round it', () => {
  expect(builtinWorld.camps.filter(({ center, radius }) => distXZ(center, HEATH) < radius + APART)).toEqual([]);
  const around = Array.from({ length: 16 }, (_, turn) => pointAtBearing(HEATH, (turn * Math.PI) / 8, 5));
  const hidden = [...around, pointAtBearing(HEATH, 0, 22)].filter(
    (spot) => !hasLineOfSightBetween(DEFAULT_SEED, HEATH, spot),
  );
  expect(hidden).toEqual([]);
});
