import { expect, it } from 'vitest';
import { profileWorldContent } from '../../content/kal7/arc/campaignWorld';
import { kal7ResourceNodes } from '../../content/kal7/arc/gathering';
import { kal7RankItems } from '../../content/kal7/gear/equipment';
import { eventsOf, run, teleport } from '../world/testWorld';
import { World } from '../world/world';
import { convertKal7LootMaterial } from './gathering';
import { kal7Rules } from './kal7Rules';
import { kal7VillageOffers } from './progress/equipping';

const [vein, herb] = kal7ResourceNodes;

it('gives metal, darksteel and herbs beside what goes into the bags', () => {
  const config = { seed: 1, playerClass: 'warrior', rules: kal7Rules, world: profileWorldContent() } as const;
  const world = new World(config);
  const { record, player } = world;
  record.inventory.push({ itemId: 'copper_mining_pick', count: 1 });
  teleport(world, player, { x: vein.pos.x + 2.5, z: vein.pos.z });
  expect(world.harvestNode(vein.id)).toBe(true);
  const [{ qty, rarity }] = eventsOf(run(world, 4), 'gatherResult');
  expect([rarity, record.kal7Materials?.metalCommon]).toEqual(['common', qty]);
  expect(record.kal7Currencies?.darksteel).toBe(100 * qty);

  expect(convertKal7LootMaterial(record, vein, 'legendary', 2, {}).darksteel).toBe(3200);
  expect(convertKal7LootMaterial(record, herb, 'epic', 3, {})).toMatchObject({ amount: 4 });
  expect(record.kal7Materials).toMatchObject({ herbLeaf: 4, noirsoulHerbEpic: 3 });
  expect(convertKal7LootMaterial(record, { ...vein, id: 'ore_eastbrook_1' }, 'epic', 3, {}).amount).toBe(0);
});

it('buys a piece of gear from Sara, and only beside her', () => {
  const world = new World({
    seed: 1,
    playerClass: 'paladin',
    playerClassKal7: 'lancer',
    rules: kal7Rules,
    world: profileWorldContent(),
  });
  const { record, player } = world;
  const sara = [...world.entities.values()].find(({ name }) => name === 'Sara das Ervas') ?? expect.unreachable();
  const [{ item, price }] = kal7VillageOffers(5);
  const buy = () => world.kal7BuyVillageEquipment(sara.id, item.itemId);
  record.copper = price;
  teleport(world, player, { x: sara.pos.x + 12, z: sara.pos.z });
  expect([buy(), record.copper]).toEqual(['out-of-range', price]);
  expect(eventsOf(world.tick(), 'error').map(({ text }) => text)).toEqual(['Too far away.']);
  teleport(world, player, { x: sara.pos.x + 3, z: sara.pos.z });
  const answerFor = (classId: number, rank: number) =>
    world.kal7BuyVillageEquipment(sara.id, kal7RankItems(classId, rank)[0].itemId);
  expect([answerFor(5, 2), answerFor(1, 1)]).toEqual(['unavailable', 'wrong-class']);
  expect([buy(), record.copper, buy()]).toEqual(['purchased', 0, 'already-owned']);
  expect(record.kal7EquipmentInstances?.[item.itemId]).toEqual({ itemId: item.itemId, enhancement: 0 });
  world.kal7EquipItem(item.itemId);
  world.kal7UnequipSlot(item.equipSlot);
  const told = world.tick().flatMap((event) => (event.type === 'loot' || event.type === 'log' ? [event.text] : []));
  expect(told).toEqual([`You receive: ${item.name}.`, `${item.name} equipped.`, 'Equipment removed.']);
});
