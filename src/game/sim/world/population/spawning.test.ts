// The built-in world, just after it was filled.
import { describe, expect, it } from 'vitest';
import { builtinWorld } from '../../../content/builtinWorld';
import { itemDefs } from '../../../content/items/itemDefs';
import { resourceNodes } from '../../../content/professions/nodes';
import { DEFAULT_SEED as seed } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { groundHeight } from '../../../content/terrain/height';
import { WATER_LEVEL } from '../../../content/terrain/water';
import { npcDefs } from '../../../content/zones/allZones';
import { pasture, raceStart, STABLE_HORSE_ID } from '../../../content/zones/thornpeak/stables';
import { distanceToBounds } from '../../../content/zones/zoneDef';
import { linkRadius } from '../../mobs/packs';
import { detectionRadius } from '../../mobs/senses';
import type { Entity } from '../entity';
import { eventsOf, run, teleport } from '../testWorld';
import { World } from '../world';

const newWorld = () => new World({ seed, playerClass: 'warrior', playerName: 'Tester', world: builtinWorld });
const those = (world: World, test: (unit: Entity) => boolean) => [...world.entities.values()].filter(test);

describe('the built-in world', () => {
  it('has no creature out of its depth, and nothing under water but one toll-chest', () => {
    const world = newWorld();
    const misplaced = those(world, ({ kind, template, pos }) => {
      if (kind !== 'mob') return kind === 'object' && pos.y < WATER_LEVEL + 0.3;
      const depth = WATER_LEVEL - groundHeight(pos.x, pos.z, seed);
      return depth > (template?.canSwim ? 2 : 0);
    });
    expect(misplaced.map(({ name, pos }) => `${name} at ${Math.round(pos.x)}, ${Math.round(pos.z)}`)).toEqual([
      'Sunken Toll-Chest at -324, 360',
    ]);
  });

  it("has beginners' foes stroll, and come one at a time wherever they are", () => {
    const world = newWorld();
    const camps = builtinWorld.camps.filter(({ spacing }) => spacing);
    for (const mob of those(world, ({ kind }) => kind === 'mob'))
      if (!camps.some(({ mobId }) => mobId === mob.templateId)) world.ctx.dropEntity(mob.id);
    const pairs = camps.flatMap(({ mobId, center, radius }) => {
      const kin = those(world, ({ templateId }) => templateId === mobId);
      const pack = kin.filter(({ spawnPos }) => distXZ(spawnPos, center) <= radius);
      return pack.flatMap((unit) => kin.flatMap((mate) => (mate === unit ? [] : [{ unit, mate }])));
    });
    const statues = new Set(pairs.map(({ unit }) => unit));
    const inPairs = new Set<string>();
    run(world, 300, () => {
      for (const { unit, mate } of pairs) {
        const sees = distXZ(mate.pos, unit.spawnPos) < (mate.template?.aggroRadius ?? 0);
        if (sees || distXZ(mate.pos, unit.pos) < linkRadius(unit.mobFamily)) inPairs.add(unit.name);
        if (distXZ(unit.pos, unit.spawnPos) > 1) statues.delete(unit);
      }
      return false;
    });
    expect([[...inPairs], [...statues].map(({ name }) => name)]).toEqual([[], []]);
  });

  it('keeps strangers from noticing a beginner at his prey, wherever they stroll', () => {
    const creatures = those(newWorld(), ({ kind, template }) => kind === 'mob' && !!template?.aggroRadius);
    const seen = builtinWorld.camps.flatMap(({ mobId, center, radius, spacing }) => {
      const prey = creatures.filter(
        ({ templateId, spawnPos }) => spacing && templateId === mobId && distXZ(spawnPos, center) <= radius,
      );
      const notices = (unit: Entity) =>
        prey.some(
          ({ pos, template }) =>
            distXZ(pos, unit.pos) < detectionRadius(unit, { level: template?.minLevel ?? 1 }) + unit.wanderRadius,
        );
      const strangers = creatures.filter((unit) => unit.templateId !== mobId && notices(unit));
      return strangers.map(({ name }) => `${name}, by ${mobId}`);
    });
    expect(seen).toEqual([]);
  });

  it('lets the horses graze, and keeps them to their pasture', () => {
    const world = newWorld();
    teleport(world, world.player, raceStart);
    const horses = those(world, (unit) => unit.templateId === STABLE_HORSE_ID);
    const strolled = new Set<Entity>();
    run(world, 120, () => {
      for (const horse of horses) {
        expect(distanceToBounds(pasture, horse.pos.x, horse.pos.z)).toBeLessThan(0.1);
        if (distXZ(horse.pos, horse.spawnPos) > 2) strolled.add(horse);
      }
      return false;
    });
    expect(strolled.size).toBe(3);
  });

  it.each([
    ['the marsh', 'provisioner_hale', ['mirefen_marsh'], 18],
    ['the peaks', 'quartermaster_bree', ['thornpeak_heights'], 18],
    ['the far zones', 'trader_wilkes', builtinWorld.zones.slice(3).map(({ id }) => id), 119],
  ])('yields every node of %s to the tools that %s sells', (_, vendorId, zoneIds, count) => {
    const world = newWorld();
    const { vendorItems = [] } = npcDefs[vendorId];
    for (const mob of those(world, (unit) => unit.kind === 'mob')) world.ctx.dropEntity(mob.id);
    const record = world.ctx.players.get(world.playerId);
    if (!record) throw new Error('no player');
    const tools = vendorItems.filter((itemId) => itemDefs[itemId].use?.type === 'gatherTool');
    for (const trade of ['mining', 'logging', 'herbalism']) record.gatheringProficiency.set(trade, 100);

    const nodes = resourceNodes.filter((node) => zoneIds.includes(node.zoneId));
    const barren = nodes.filter((node) => {
      record.inventory = tools.map((itemId) => ({ itemId, count: 1 }));
      teleport(world, world.player, { x: node.pos.x + 1.5, z: node.pos.z });
      world.harvestNode(node.id);
      return eventsOf(run(world, 5), 'gatherResult').length === 0;
    });
    expect([nodes.length, barren]).toEqual([count, []]);
  });
});
