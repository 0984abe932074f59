import { ARENA_TEAM_SIZE } from '../../../content/contests/arenas';
import { DEVU } from '../../../content/contests/devu';
import type { Id } from '../../../content/shared/constants';
import { SeededRandom } from '../../../content/shared/random';
import type { WorldContext } from '../../world/worldContext';

export interface DevuState {
  readonly teamSize: number;
  devuA: Id;
  devuB: Id;
  /** In seconds of the match. */
  nextTeleportAt: number;
  suddenDeath: boolean;
  /** Who is down, and for how many seconds more. Infinity: he has left the world. */
  respawn: Map<Id, number>;
  deaths: Map<Id, number>;
  kills: Map<Id, number>;
  dmgToDevuA: number;
  dmgToDevuB: number;
  lastStatusSecond: number;
  rng: SeededRandom;
}

export function createDevuState({ tickCount, nextArenaMatchId }: WorldContext, format: 'devu3' | 'devu5'): DevuState {
  return {
    teamSize: ARENA_TEAM_SIZE[format],
    devuA: -1,
    devuB: -1,
    nextTeleportAt: DEVU.teleportEvery,
    suddenDeath: false,
    respawn: new Map(),
    deaths: new Map(),
    kills: new Map(),
    dmgToDevuA: 0,
    dmgToDevuB: 0,
    lastStatusSecond: -1,
    rng: new SeededRandom((tickCount * 2654435761 + nextArenaMatchId * 40503) % 2 ** 32),
  };
}
