// A player with a station of every kind at his feet, for the tests of the crafts.
import type { InventoryEntry } from '../../content/items/item';
import { craftingStations } from '../../content/professions/crafts';
import { goodsScene } from '../items/testGoods';
import { eventsOf, run, type TestWorldOptions } from '../world/testWorld';
import type { WorldEventType } from '../world/worldEvent';

export function workshop(bags: InventoryEntry[] = [], people: string[] = [], options: TestWorldOptions = {}) {
  const scene = goodsScene(bags, people, { level: 20, ...options });
  const { world, me } = scene;
  world.ctx.stationPlacements = craftingStations.map((station) => ({ ...station, pos: { x: 0, z: 0 } }));
  return {
    ...scene,
    /** Lets the running work end, and answers what it has told of this kind. The pace limit is forgotten. */
    finish<Type extends WorldEventType>(type: Type) {
      const events = [...world.tick(), ...run(world, 200, () => world.player.castingAbility === null)];
      me.craftActionTimes = [];
      return eventsOf(events, type);
    },
  };
}
