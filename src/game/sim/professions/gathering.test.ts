import { describe, expect, it, vi } from 'vitest';
import type { InventoryEntry } from '../../content/items/item';
import { resourceNodes } from '../../content/professions/nodes';
import { goodsScene, stack } from '../items/testGoods';
import { addPlayer } from '../world/population/players';
import { eventsOf, hold, run, teleport } from '../world/testWorld';
import { gatherRarity } from './gathering';

const [VEIN, NEXT_VEIN] = resourceNodes;
const PICK = 'copper_mining_pick';

function atVein(...bags: InventoryEntry[]) {
  const scene = goodsScene(bags, [], { seed: 2 });
  teleport(scene.world, scene.world.player, VEIN.pos);
  return scene;
}

describe('gathering', () => {
  it('yields after its cast, teaches, and spends the node for this player alone', () => {
    const { world, me, carried, errors } = atVein(stack(PICK));
    world.harvestNode(VEIN.id);
    expect(eventsOf(run(world, 2.4), 'gatherResult')).toEqual([]);
    expect(eventsOf(run(world, 0.2), 'gatherResult')).toMatchObject([{ itemId: 'copper_ore', qty: 1 }]);
    expect([carried()[1], me.gatheringProficiency.get('mining'), me.xp > 0]).toEqual(['copper_ore x1', 1, true]);
    world.harvestNode(VEIN.id);
    expect(errors()).toEqual(['This resource node has not respawned for you yet.']);

    const other = addPlayer(world.ctx, 'mage', 'Ann');
    other.inventory = [stack(PICK)];
    teleport(world, world.entities.get(other.entityId) ?? world.player, VEIN.pos);
    expect(world.harvestNode(VEIN.id, false, other.entityId)).toBe(true);
  });

  it('lets a tool choose a ready node over a nearer spent one; walking off loses the cast, not the node', () => {
    const { world, me } = atVein(stack(PICK));
    me.nodeHarvestReadyAt.set(VEIN.id, 100);
    world.useItem(PICK);
    expect(world.player.gatherCastNodeId).toBe(NEXT_VEIN.id);
    hold(world, { forward: true });
    expect(eventsOf(run(world, 3), 'gatherResult')).toEqual([]);
    expect(world.nodeRespawnSeconds(NEXT_VEIN.id)).toBe(0);
  });

  it('names the skill that a carried tool still asks for; wielded, it is faster and finer', () => {
    const { world, me, carried } = atVein(stack('iron_mining_pick'));
    world.harvestNode(VEIN.id);
    expect(eventsOf(world.tick(), 'gatherDenied')).toMatchObject([{ requiredTier: 1, wieldProficiency: 25 }]);
    me.gatheringProficiency.set('mining', 25);
    world.harvestNode(VEIN.id);
    run(world, 2.2);
    expect([carried()[1].split(' ')[0], me.gatheringProficiency.get('mining')]).toEqual(['fine_copper_ore', 25.5]);
  });

  it.each([
    ['signs all five', 1, 20, stack('copper_ore', 5, { signer: 'Tester' })],
    ['keeps what fits unsigned when no cell is free', 0, 18, stack('copper_ore', 20)],
  ])('on a rare find %s', (_, freeCells, held, expected) => {
    const { world, me, fillBags } = atVein(stack(PICK), stack('copper_ore', held));
    fillBags(freeCells);
    vi.spyOn(world.ctx.rng, 'chance').mockReturnValue(true);
    world.harvestNode(VEIN.id);
    expect(eventsOf(run(world, 3), 'gatherDowngrade')).toHaveLength(1 - freeCells);
    expect(me.inventory).toContainEqual(expected);
  });

  it('is always common for a beginner and never for a master', () => {
    expect(gatherRarity(0, 0)).toBe('common');
    expect([0.01, 0.09, 0.39, 0.999].map((draw) => gatherRarity(draw, 100))).toEqual([
      'legendary',
      'epic',
      'rare',
      'uncommon',
    ]);
  });
});
