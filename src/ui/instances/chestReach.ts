import type { Id } from '../../game/content/shared/constants';
import { distXZ } from '../../game/content/shared/geometry';
import type { GameWorld } from '../../game/sim/world/gameWorld';

/** Yards: a rite's outermost shrine, whose touch opens the reliquary, stands 9 from it, and is touched from 6. */
const WALKED_AWAY = 15;

/** What a chest has opened on the page closes behind him. */
export function hasLeftChest({ entities, player }: GameWorld, chestId: Id | undefined): boolean {
  const chest = chestId === undefined ? undefined : entities.get(chestId);
  return !chest || player.dead || distXZ(player.pos, chest.pos) > WALKED_AWAY;
}
