import { expect, test } from 'vitest';
import { builtinWorld } from '../../content/builtinWorld';
import { DEFAULT_SEED as seed } from '../../content/shared/constants';
import { dealDamage } from '../combat/damage';
import { addMob, run, teleport } from '../world/testWorld';
import { World } from '../world/world';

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
  expect(wolf.aiState).toBe('attack');
});
