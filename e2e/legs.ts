import { DEFAULT_SEED } from '../src/game/content/shared/constants';
import { angleToward, distXZ, type Point } from '../src/game/content/shared/geometry';
import { findGridPath } from '../src/game/sim/movement/paths';
import type { ScriptedPlayer } from './player';

/** What a kind of hands walks with. */
export interface Legs {
  setOut(heading: number): Promise<void>;
  halt(): Promise<void>;
}

/** Round whatever stands in the way, in straight legs; he looks anew after each. */
export async function walkInLegs(player: ScriptedPlayer, goal: Point, within: number, legs: Legs): Promise<void> {
  for (let walked = 0; walked < 60; walked++) {
    const here = await player.me();
    if (distXZ(here, goal) <= within) return;
    const way = findGridPath(here, goal, { seed: DEFAULT_SEED, swim: true });
    const corner = way.find((point) => distXZ(here, point) > 1) ?? goal;
    const length = Math.min(distXZ(here, corner), distXZ(here, goal) - within / 2);
    await legs.setOut(angleToward(here, corner));
    // Hands take a frame to let go, so they do it a step early.
    await player.within(
      length / 5 + 0.5,
      ({ x, z, yards }) =>
        Math.hypot(window.__game.world.player.pos.x - x, window.__game.world.player.pos.z - z) >= yards,
      { x: here.x, z: here.z, yards: Math.max(0.3, length - 0.7) },
    );
    await legs.halt();
  }
  throw new Error(`No way to ${JSON.stringify(goal)}; stuck at ${JSON.stringify(await player.me())}`);
}
