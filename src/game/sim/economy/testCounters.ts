// Players at a place with every counter, for the tests of what goes over them.
import type { InventoryEntry } from '../../content/items/item';
import { npcDefs } from '../../content/zones/allZones';
import type { PlayerRecord } from '../world/playerRecord';
import { run, testWorld } from '../world/testWorld';
import type { World } from '../world/world';
import type { WorldConfig } from '../world/worldContext';
import type { WorldEvent } from '../world/worldEvent';

export interface CounterScene {
  world: World;
  /** In the order of their names. */
  players: PlayerRecord[];
  /** Lets a second pass, or more, and answers what the players were told. */
  wait(seconds?: number): WorldEvent[];
  /** The same as codes and sentences. */
  told(seconds?: number): string[];
}

/** Each with 10,000 copper and what `bags` gives him. */
export function counterScene(bags: InventoryEntry[][], config?: Partial<WorldConfig>): CounterScene {
  const people = ['the_merchant', 'bursar_fernando'].map((id) => ({ ...npcDefs[id], pos: { x: 0, z: 3 } }));
  const services = { stations: [], noticeboards: [], musterBoards: [], graveyards: [], mailboxes: [{ x: 3, z: 0 }] };
  const world = testWorld({ npcs: people, content: { services }, config });
  const names = ['Tester', 'Bo', 'Cy', 'Di'];
  const players = bags.map((inventory, index) => {
    const pid = index === 0 ? world.playerId : world.addPlayer('warrior', names[index]);
    const record = world.ctx.players.get(pid) as PlayerRecord;
    return Object.assign(record, { copper: 10_000, autoEquip: false, inventory });
  });
  world.tick();
  const wait = (seconds = 1) => run(world, seconds);
  return {
    world,
    players,
    wait,
    told: (seconds) =>
      wait(seconds).flatMap((event) => {
        if (event.type === 'mailResult') return event.code;
        return event.type === 'error' || event.type === 'log' || event.type === 'loot' ? event.text : [];
      }),
  };
}

/** Skips that much of the world's time, and then lets a second pass. */
export function skip({ world, wait }: CounterScene, seconds: number): WorldEvent[] {
  world.ctx.time += seconds;
  return wait();
}
