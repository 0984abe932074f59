// The few verbs that the tests of goods, loot and quests share.

import type { InventoryEntry } from '../../content/items/item';
import { bagCapacity } from '../../content/items/stacks';
import { resourceNodes } from '../../content/professions/nodes';
import { npcDefs } from '../../content/zones/allZones';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { eventsOf, type TestWorldOptions, testWorld } from '../world/testWorld';
import type { World } from '../world/world';

export interface GoodsScene {
  world: World;
  me: PlayerRecord;
  /** The first of the people named. */
  npc: Entity;
  /** Runs a tick and answers the refusals since the last one. */
  errors(): string[];
  lootLines(): string[];
  fillBags(freeCells?: number): void;
  /** The bags as "id xcount", in their order. */
  carried(): string[];
}

/** A player who carries exactly `bags` and puts nothing on by himself, with `people` two yards before him. */
export function goodsScene(
  bags: InventoryEntry[] = [],
  people: string[] = [],
  options: TestWorldOptions = {},
): GoodsScene {
  const content = { resourceNodes: [...resourceNodes], ...options.content };
  const world = testWorld({ ...options, content, npcs: people.map((id) => ({ ...npcDefs[id], pos: { x: 0, z: 2 } })) });
  const me = world.ctx.players.get(world.playerId) as PlayerRecord;
  me.inventory = bags;
  me.autoEquip = false;
  world.tick();
  return {
    world,
    me,
    npc: [...world.entities.values()].find(({ templateId }) => templateId === people[0]) as Entity,
    errors: () => eventsOf(world.tick(), 'error').map(({ text }) => text),
    lootLines: () => eventsOf(world.tick(), 'loot').map(({ text }) => text),
    fillBags(freeCells = 0) {
      while (me.inventory.length < bagCapacity(me.bags) - freeCells)
        me.inventory.push({ itemId: 'training_mace', count: 1 });
    },
    carried: () => me.inventory.map(({ itemId, count }) => `${itemId} x${count}`),
  };
}

export function stack(itemId: string, count = 1, instance?: InventoryEntry['instance']): InventoryEntry {
  return { itemId, count, ...(instance && { instance }) };
}
