// What results between players pay. Beating the same opponent again pays less and less until the next day.
import type { RatedFormat } from './arenas';

export const ARENA_WIN_HONOR: Record<RatedFormat, number> = { '1v1': 25, '2v2': 50 };
export const arenaLossHonor = (format: RatedFormat): number => Math.round(ARENA_WIN_HONOR[format] / 3);

export const BATTLEGROUND_HONOR = { win: 60, other: 20 };
export const FIRST_WIN_BONUS = 20;
export const FIESTA_HONOR = { win: 20, other: 10 };
export const KILL_HONOR = { kill: 5, assist: 2 };

/** By how often it has happened already; the last entry holds on. */
const factorBy = (factors: readonly number[]) => (earlier: number) => factors[Math.min(earlier, factors.length - 1)];
export const opponentFactor = factorBy([1, 0.5, 0.25, 0]);
export const battlegroundFactor = factorBy([1, 0.5, 0.25, 0.25]);
export const victimFactor = factorBy([1, 0]);

/** So many wins a day pay in full. */
const FULL_WINS = 10;
export const dailyFactor = (winsToday: number): number => (winsToday < FULL_WINS ? 1 : 0.5);
