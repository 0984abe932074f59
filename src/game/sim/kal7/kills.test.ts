import { expect, it } from 'vitest';
import { profileWorldContent } from '../../content/kal7/arc/campaignWorld';
import { KAL7_STATUS } from '../../content/kal7/statuses';
import { generateCorpseLoot } from '../loot/corpses';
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

it('drops more for whom it has been promised to', () => {
  const world = testWorld({ level: 20, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { player, record, ctx } = world;
  const fangs = (promisedBps: number): number => {
    player.kal7 = { ...(player.kal7 ?? expect.unreachable()), statusValues: { [KAL7_STATUS.dropChance]: promisedBps } };
    return Array.from({ length: 20 }, () => {
      const wolf = addMob(world, 'forest_wolf', { x: 0, z: 90 }, 1);
      generateCorpseLoot(ctx, wolf, record);
      return Number(wolf.loot?.items.some(({ itemId }) => itemId === 'wolf_fang'));
    }).reduce((sum, one) => sum + one);
  };
  expect(fangs(0)).toBeLessThan(20);
  expect(fangs(30_000)).toBe(20);
});
