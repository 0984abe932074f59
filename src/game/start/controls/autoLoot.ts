import type { Id } from '../../content/shared/constants';
import { distXYZ } from '../../content/shared/geometry';
import { canBeHarvested, isCorpse, LOOT_REACH, lootFor } from '../../sim/loot/taking';
import type { Entity } from '../../sim/world/entity';
import type { GameWorld } from '../../sim/world/gameWorld';
import { isDeadOrGhost } from './hostility';

export interface CorpseAvailability {
  harvestable: boolean;
  hasLoot: boolean;
  canOpen: boolean;
}

const RETRY_MS = 1000;

/** What a corpse offers this player, by the same rule as the world hands it out. */
export function corpseAvailability(world: GameWorld, corpse: Entity, freeForAll = true): CorpseAvailability {
  const party = world.partyInfo?.members.map((member) => member.pid);
  const { copper, items } = lootFor(corpse, world.playerId, party, freeForAll);
  const harvestable = canBeHarvested(corpse);
  const hasLoot = copper > 0 || items.length > 0;
  return { harvestable, hasLoot, canOpen: hasLoot || harvestable };
}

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
