import type { RelicOwnership } from '../../../game/content/deeds/relics';
import type { GameWorld } from '../../../game/sim/world/gameWorld';

export function relicOwnershipIn(world: GameWorld): RelicOwnership {
  const { deedStats, reliquaryMarks: marks, deedsEarned, accountCosmetics } = world;
  return {
    itemsDiscovered: deedStats.itemsDiscovered,
    marks,
    deedsEarned,
    ownedMounts: new Set(world.ownedMounts()),
    weaponSkins: new Set(accountCosmetics.weaponSkinIds),
  };
}
