import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { arenaFightOf, isArenaCrossTeam } from './arena/match';
import { fieldFightOf, fieldTeamOf } from './battleground/match';
import { areDuelling } from './duels';
import { areCupRivals } from './vcup/match';

/** Are two players opponents now? */
export function areRivals(ctx: WorldContext, player: Entity, other: Entity): boolean {
  if (areDuelling(ctx, player, other)) return true;
  const match = arenaFightOf(ctx, player.id);
  if (match) return isArenaCrossTeam(match, player.id, other.id);
  if (areCupRivals(ctx, player.id, other.id)) return true;
  const field = fieldFightOf(ctx, player.id);
  const opposing = field && fieldTeamOf(field, other.id);
  return field !== null && opposing !== null && opposing !== fieldTeamOf(field, player.id);
}
