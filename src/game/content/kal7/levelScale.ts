// How a skill grows from its first to its fifteenth level.
import { clamp } from '../shared/numbers';

export const KAL7_MAX_SKILL_LEVEL = 15;
const STEP_BPS = 200;

export function kal7LevelScaleBps(level: number): number {
  return 10000 + (clamp(Math.floor(level), 1, KAL7_MAX_SKILL_LEVEL) - 1) * STEP_BPS;
}

export function kal7ScaleByLevel(value: number, level: number): number {
  return Math.floor((Math.max(0, Math.floor(value)) * kal7LevelScaleBps(level)) / 10000);
}
