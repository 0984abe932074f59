import type { WorldRenderer } from '../../render/worldRenderer';
import type { GameWorld } from '../sim/world/gameWorld';
import type { WorldEvent, WorldEventOf } from '../sim/world/worldEvent';

type Show<Event> = (event: Event, renderer: WorldRenderer, world: GameWorld) => void;

const SHAKE = { hit: 0.12, crit: 0.25 };

/** What each kind of event looks like; a kind without a row isn't seen. */
const vfxRouter: { [Kind in WorldEvent['type']]?: Show<WorldEventOf<Kind>> } = {
  damage(event, renderer, world) {
    if (event.ability === null) renderer.views.get(event.sourceId)?.visual?.playAttack();
    if (event.amount <= 0) return;
    renderer.views.get(event.targetId)?.visual?.playHit();
    if (event.targetId === world.playerId) renderer.addShake(event.crit ? SHAKE.crit : SHAKE.hit);
  },
  respawn: (_, renderer) => renderer.snapCamera(),
};

export function showEvent(event: WorldEvent, renderer: WorldRenderer, world: GameWorld): void {
  (vfxRouter[event.type] as Show<WorldEvent> | undefined)?.(event, renderer, world);
}
