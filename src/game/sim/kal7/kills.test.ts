import { expect, it, vi } from 'vitest';
import { profileWorldContent } from '../../content/kal7/arc/campaignWorld';
import { kal7RankItems } from '../../content/kal7/gear/equipment';
import type { Kal7MaterialKey } from '../../content/kal7/materials';
import { KAL7_STATUS } from '../../content/kal7/statuses';
import { kal7NameTexts } from '../../language/en/kal7/names';
import { dealDamage } from '../combat/damage';
import { bandTogether } from '../groups/testParty';
import { countItem } from '../items/bags';
import { generateCorpseLoot } from '../loot/corpses';
import { addMob, eventsOf, run, testWorld } from '../world/testWorld';
import { kal7StageEncounterTemplate, spawnKal7Mob } from './campaign/encounters';
import { kal7Rules } from './kal7Rules';
import { grantKal7KillEquipment, handOutKal7CorpseLoot } from './kills';

it('leaves nothing on a corpse: coins, goods and shards are his who made the kill', () => {
  const world = testWorld({ level: 20, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { mobId } = profileWorldContent().camps[0];
  const creature = addMob(world, mobId, { x: 0, z: 2 }, 1);
  const before = world.record.copper;
  world.kal7BasicAttack(creature.id);
  const events = run(world, 5, () => creature.dead);
  expect([creature.dead, creature.lootable, creature.loot]).toEqual([true, false, null]);
  expect(world.record.copper).toBeGreaterThan(before);
  const found = Object.keys(world.record.kal7Materials ?? {}) as Kal7MaterialKey[];
  expect(found).not.toEqual([]);
  const said = eventsOf(events, 'loot').map(({ text }) => text);
  for (const material of found) expect(said.join()).toContain(kal7NameTexts[`hudChrome.kal7.materials.${material}`]);
  expect(creature.corpseTimer).toBeLessThanOrEqual(10.05);
});

it('pays for a creature that only a quest has called, which doesn’t stand up again', () => {
  const world = testWorld({ level: 5, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const template = kal7StageEncounterTemplate('M01-Q01', 0, 0, 'forest_wolf', 'normal') ?? expect.unreachable();
  const creature = spawnKal7Mob(world.ctx, template, 1, { x: 0, z: 2 });
  const before = world.record.copper;
  dealDamage(world.ctx, world.player, creature, 1e6, { school: 'physical' });
  expect(world.record.copper).toBeGreaterThan(before);
  run(world, 11);
  expect(world.entities.has(creature.id)).toBe(false);
});

it('loses nothing of which a party was still deciding when it broke up', () => {
  const world = testWorld({ level: 20, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { ctx, record } = world;
  const mate = world.addPlayer('paladin', 'Outro', 'lancer');
  bandTogether(ctx);
  const wolf = addMob(world, 'forest_wolf', { x: 0, z: 2 }, 1);
  dealDamage(ctx, world.player, wolf, 1e6, { school: 'physical' });
  wolf.loot = { copper: 0, items: [{ itemId: 'reins_grag_bear', count: 1 }] };
  handOutKal7CorpseLoot(ctx, wolf, record);
  expect(ctx.pendingLootRolls.size).toBe(1);
  run(world, 15);
  world.partyLeave();
  const said = JSON.stringify(run(world, 60));
  expect([world.playerId, mate].map((pid) => countItem(ctx, pid, 'reins_grag_bear'))).toEqual([0, 1]);
  expect([ctx.pendingLootRolls.size, said.includes('free for all')]).toEqual([0, false]);
});

it('counts the piece that completes a page of the codex at once', () => {
  const world = testWorld({ level: 30, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { ctx, record, player } = world;
  const pieces = kal7RankItems(1, 2).slice(1);
  record.kal7EquipmentInstances = Object.fromEntries(pieces.map(({ itemId }) => [itemId, { itemId, enhancement: 0 }]));
  const before = player.attackPower;
  vi.spyOn(ctx.rng, 'next').mockReturnValue(0);
  grantKal7KillEquipment(ctx, addMob(world, 'forest_wolf', { x: 0, z: 2 }, 30), record);
  expect(player.attackPower).toBe(before + 2);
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
