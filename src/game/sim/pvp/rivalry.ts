import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { arenaFightOf, isArenaCrossTeam } from './arena/match';
import { areDuelling } from './duels';

/** Duels first, then arenas, then the doors to the battlegrounds and the ball game: are two players opponents? */
export function areRivals(ctx: WorldContext, player: Entity, other: Entity): boolean {
  if (areDuelling(ctx, player, other)) return true;
  const match = arenaFightOf(ctx, player.id);
  return match !== null && isArenaCrossTeam(match, player.id, other.id);
}
