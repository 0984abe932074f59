import type { Id } from '../../../content/shared/constants';
import { SeededRandom } from '../../../content/shared/random';
import type { WorldContext } from '../../world/worldContext';

export interface FiestaOffer {
  tier: string;
  wave: number;
  choices: string[];
}
export interface FiestaPowerup {
  id: number;
  defId: string;
  x: number;
  z: number;
  state: 'spawning' | 'ready';
  /** Seconds until the next state. */
  timer: number;
}

export interface FiestaState {
  scoreA: number;
  scoreB: number;
  scoreLimit: number;
  wave: number;
  nextWaveAt: number;
  offers: Map<Id, FiestaOffer>;
  pending: Map<Id, FiestaOffer[]>;
  ringRadius: number;
  ringTarget: number;
  /** Who is down, and for how many seconds more. */
  respawn: Map<Id, number>;
  deaths: Map<Id, number>;
  kills: Map<Id, number>;
  honorKillsByPair: Map<string, number>;
  streak: Map<Id, number>;
  lastKill: Map<Id, number>;
  powerups: FiestaPowerup[];
  nextPowerupId: number;
  powerupTimer: number;
  firstBlood: boolean;
  rng: SeededRandom;
}

export const FIESTA_SCORE_LIMIT = 15;
const FIRST_RADIUS = 26; // yards

export function createFiestaState({ tickCount, nextArenaMatchId }: WorldContext): FiestaState {
  return {
    scoreA: 0,
    scoreB: 0,
    scoreLimit: FIESTA_SCORE_LIMIT,
    wave: 0,
    nextWaveAt: 8,
    offers: new Map(),
    pending: new Map(),
    ringRadius: FIRST_RADIUS,
    ringTarget: FIRST_RADIUS,
    respawn: new Map(),
    deaths: new Map(),
    kills: new Map(),
    honorKillsByPair: new Map(),
    streak: new Map(),
    lastKill: new Map(),
    powerups: [],
    nextPowerupId: 1,
    powerupTimer: 12,
    firstBlood: false,
    rng: new SeededRandom((tickCount * 2654435761 + (nextArenaMatchId + 1) * 40503) % 2 ** 32),
  };
}
