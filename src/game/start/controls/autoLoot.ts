import type { Id } from '../../content/shared/constants';
import { distXYZ } from '../../content/shared/geometry';
import { corpseAvailability, isCorpse, LOOT_REACH } from '../../sim/loot/taking';
import type { GameWorld } from '../../sim/world/gameWorld';
import { isDeadOrGhost } from './hostility';

const RETRY_MS = 1000;

/** Loots the player's own kills as he walks by. */
export class AutoLootRunner {
  private readonly lastAttempt = new Map<Id, number>();

  run(world: GameWorld, now: number): void {
    const { player, entities } = world;
    if (isDeadOrGhost(player) || world.bgInfo?.match || world.arenaInfo?.match) return;
    for (const corpse of entities.values()) {
      if (!corpse.lootable || !isCorpse(corpse) || distXYZ(player.pos, corpse.pos) > LOOT_REACH) continue;
      if (now - (this.lastAttempt.get(corpse.id) ?? -Infinity) < RETRY_MS) continue;
      // What has only become free by lying long enough is another's kill.
      if (!corpseAvailability(world, corpse, corpse.tappedById === null).hasLoot) continue;
      this.lastAttempt.set(corpse.id, now);
      world.autoLoot(corpse.id);
    }
    for (const id of this.lastAttempt.keys()) if (!entities.has(id)) this.lastAttempt.delete(id);
  }
}
