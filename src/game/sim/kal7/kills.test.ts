import { expect, it } from 'vitest';
import { profileWorldContent } from '../../content/kal7/arc/campaignWorld';
import { addMob, run, testWorld } from '../world/testWorld';
import { kal7Rules } from './kal7Rules';

it('leaves nothing on a corpse: coins, goods and shards are his who made the kill', () => {
  const world = testWorld({ level: 20, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { mobId } = profileWorldContent().camps[0];
  const creature = addMob(world, mobId, { x: 0, z: 2 }, 1);
  const before = world.record.copper;
  world.kal7BasicAttack(creature.id);
  run(world, 5, () => creature.dead);
  expect([creature.dead, creature.lootable, creature.loot]).toEqual([true, false, null]);
  expect(world.record.copper).toBeGreaterThan(before);
  expect(Object.values(world.record.kal7Materials ?? {})).toContain(1);
  expect(creature.corpseTimer).toBeLessThanOrEqual(10.05);
});
