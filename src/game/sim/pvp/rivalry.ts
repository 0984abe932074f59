import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

/** The door to duels, arenas, battlegrounds and the ball game, asked in that order: are two players opponents? */
export function areRivals(_ctx: WorldContext, _player: Entity, _other: Entity): boolean {
  return false;
}
