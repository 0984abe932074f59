import type { WorldEvent } from '../sim/world/worldEvent';
import type { RunningWorld } from './runningWorld';
import { showEvent } from './vfxRouter';

/** One tick's events: each to the picture, then all of them to the HUD, which also plays their sounds. */
export function routeEvents({ world, renderer, hud }: RunningWorld, batch: readonly WorldEvent[]): void {
  if (batch.length === 0) return;
  const mine = batch.filter((event) => event.pid === undefined || event.pid === world.playerId);
  for (const event of mine) showEvent(event, renderer, world);
  hud.handleEvents(mine);
}
