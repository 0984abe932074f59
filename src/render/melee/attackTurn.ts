// Creatures with two attacks take them in turn. All who look on see the same one, for it follows from the world's clock.
import { type Id, TICK_SECONDS } from '../../game/content/shared/constants';
import type { GameWorld } from '../../game/sim/world/gameWorld';

/** Which in the row of its blows a creature's next one is. Undefined of heroes, whose hands take turns by themselves. */
export function attackTurn(
  { entities, tickCount }: Pick<GameWorld, 'entities' | 'tickCount'>,
  id: Id,
): number | undefined {
  const speed = entities.get(id)?.template?.attackSpeed;
  // Its own number sets it apart from the rest of its pack.
  return speed && id + Math.floor(tickCount / Math.round(speed / TICK_SECONDS));
}
