import type { WorldEvent } from '../sim/world/worldEvent';
import type { BlowStage } from './heldEvents';
import type { RunningWorld } from './runningWorld';
import { beginEvent, showEvent } from './vfxRouter';

/** Each event goes to the picture, then all of them to the HUD, which also plays their sounds. */
function stageOf({ world, renderer, hud }: RunningWorld): BlowStage {
  return {
    playerId: world.playerId,
    begin: (event) => beginEvent(event, renderer, world),
    deliver(batch) {
      for (const event of batch) showEvent(event, renderer, world);
      hud.handleEvents(batch);
    },
  };
}

/** One tick's events. Blows among them are held back until they are seen to land. */
export function routeEvents(game: RunningWorld, batch: readonly WorldEvent[]): void {
  if (batch.length === 0) return;
  const mine = batch.filter((event) => event.pid === undefined || event.pid === game.world.playerId);
  game.heldEvents.take(mine, stageOf(game));
  // A realm goes on sending to a page that draws no picture.
  if (game.drawHeld) releaseHeldEvents(game, Infinity);
}

/** Once a frame, before the picture moves on by `dt`. */
export function releaseHeldEvents(game: RunningWorld, dt: number): void {
  if (!game.heldEvents.isEmpty) game.heldEvents.advance(dt, stageOf(game));
}
