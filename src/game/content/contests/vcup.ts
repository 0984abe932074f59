// The ball game in numbers. Seconds and yards, and yards a second, unless a name says otherwise.

import type { SportRole } from '../abilities/sport';
import { instanceOrigin } from '../instances/space';
import type { CollisionShape, Point } from '../shared/geometry';
import { practicePitchColliders, SOWFIELD } from './sowfield';

export const CUP_BRACKETS = [1, 2, 3, 4, 5] as const;
/** Players on a side. */
export type CupBracket = (typeof CUP_BRACKETS)[number];

/** Below it nobody keeps goal, and all play alike. */
export const KEEPER_BRACKET = 3;

export const cupRole = (role: SportRole, bracket: CupBracket): SportRole =>
  bracket < KEEPER_BRACKET ? 'allrounder' : role;

export const CUP_TIMES = {
  briefing: 30,
  countdown: 3,
  regular: 360,
  golden: 120,
  afterGoal: 4,
  afterEnd: 8,
  /** A scorer is credited with a kick no older than this. */
  credit: 8,
  kickoffGrace: 3,
  desertion: 300,
  botFill: 60,
} as const;
export const CUP_GOALS_TO_WIN = 5;

/** Of the charge that one holds a shot for. */
export const CUP_SHOT = { fullCharge: 1, ideal: { min: 0.55, max: 0.8 }, over: 0.85 } as const;

export const CUP_LARGEST_STAKE = 1_000_000; // copper
export const CUP_BOARD_ROWS = 5;

export const PRACTICE_SLOTS = 8;

/** What moves the Sowfield's pitch to a practice pitch. */
export function practiceOrigin(slot: number): Point {
  const { x, z } = instanceOrigin('practicePitch', 0, slot);
  return { x: x - SOWFIELD.centre.x, z: z - SOWFIELD.centre.z };
}

/** What stands on all of them, always. */
export const practiceBoards: readonly CollisionShape[] = Array.from({ length: PRACTICE_SLOTS }, (_, slot) =>
  practicePitchColliders(practiceOrigin(slot)),
).flat();
