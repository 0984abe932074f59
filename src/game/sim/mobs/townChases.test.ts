import { expect, test } from 'vitest';
import { builtinWorld } from '../../content/builtinWorld';
import { DEFAULT_SEED as seed } from '../../content/shared/constants';
import type { Point } from '../../content/shared/geometry';
import { dealDamage } from '../combat/damage';
import { addMob, run, teleport } from '../world/testWorld';
import { World } from '../world/world';

/** What comes of it when a player shoots at a wolf from there. */
function outcomeOf(from: Point, to: Point): string {
  const world = new World({
    seed,
    playerClass: 'warrior',
    playerName: 'Tester',
    world: { ...builtinWorld, camps: [] },
  });
  teleport(world, world.player, to);
  const wolf = addMob(world, 'forest_wolf', from);
  dealDamage(world.ctx, world.player, wolf, 1, { school: 'physical' });
  run(world, 20, () => wolf.aiState !== 'chase');
  return wolf.aiState;
}

// A player gets into this yard only by jumping; its fence ends a slot short of the smithy's corners.
test.each([
  [
    { x: 0.2, z: 7 },
    { x: 7.9, z: 22.6 },
  ],
  [
    { x: -4.7, z: -0.8 },
    { x: 3.2, z: 23.8 },
  ],
  [
    { x: 11, z: 3.9 },
    { x: 8.1, z: 22.8 },
  ],
])('a wolf from %o reaches a player in the yard behind the smithy', (from, to) => {
  expect(outcomeOf(from, to)).toBe('attack');
});

test.each([
  ["climbs the stair to Dawnhold's wall", { x: 279.5, z: 917.5 }, { x: 290.5, z: 915.5 }, 'attack'],
  ['turns onto that stair from the yard', { x: 282.1, z: 918.7 }, { x: 290.1, z: 911.8 }, 'attack'],
  ["comes to the Last Keep's stair from beside it", { x: 364, z: 2000 }, { x: 360.5, z: 2000 }, 'attack'],
  ['climbs it though he stands right over its head', { x: 369.7, z: 2025.3 }, { x: 361.2, z: 2025.1 }, 'attack'],
  ['goes round a cliff', { x: -268.5, z: 2113.5 }, { x: -274.5, z: 2117.5 }, 'attack'],
  ["climbs the steps to the Last Keep's terrace", { x: 422.5, z: 2022.5 }, { x: 430.5, z: 2016.5 }, 'attack'],
  ["gives up below the Last Keep's barbican, which has no stair", { x: 347, z: 2022 }, { x: 342.2, z: 2022 }, 'evade'],
])('a wolf that is shot at from above %s', (_what, from, to, outcome) => {
  expect(outcomeOf(from, to)).toBe(outcome);
});
