// What results between players pay, and the day's book of them.
import type { RatedFormat } from '../../content/contests/arenas';
import {
  ARENA_WIN_HONOR,
  arenaLossHonor,
  BATTLEGROUND_HONOR,
  battlegroundFactor,
  dailyFactor,
  FIESTA_HONOR,
  FIRST_WIN_BONUS,
  opponentFactor,
  victimFactor,
} from '../../content/contests/honor';
import type { Id } from '../../content/shared/constants';
import { own } from '../../content/shared/records';
import type { PlayerRecord } from '../world/playerRecord';
import { logLine } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { honorMessages as text } from './messages';

export type MatchResult = 'win' | 'loss' | 'draw';

/** Counts by opponent, who is named by a key that outlasts a session. */
export interface HonorArenaDaily {
  /** The day that it is about; empty when unknown. */
  date: string;
  winsByOpponent: Record<string, number>;
  lossesByOpponent?: Record<string, number>;
  fiestaCompletionsByOpponent: Record<string, number>;
  bgResultsByOpponent?: Record<string, number>;
  bgFirstWinClaimed?: true;
  totalWins: number;
}

/** Names a team by what outlasts a session, so that nobody is a new opponent after each login. */
export function opponentKey(ctx: WorldContext, pids: readonly Id[]): string {
  const keys = pids.map((pid) => ctx.players.get(pid)).map((record) => `${record?.characterId ?? record?.name ?? ''}`);
  return keys.sort().join('+');
}

const HONOR_COLOR = '#ffd100';

/** Answers what was really granted. */
export function grantHonor(ctx: WorldContext, record: PlayerRecord, amount: number): number {
  if (!(amount > 0) || record.isFiestaBot) return 0;
  record.honor += amount;
  logLine(ctx, record.entityId, HONOR_COLOR, text.gained, { amount });
  return amount;
}

export function honorArenaDailyFor({ resetDay }: WorldContext, record: PlayerRecord): HonorArenaDaily {
  const kept = record.honorArenaDaily;
  if (kept && (!resetDay || kept.date === resetDay)) return kept;
  const fresh = { date: resetDay, winsByOpponent: {}, fiestaCompletionsByOpponent: {}, totalWins: 0 };
  record.honorArenaDaily = fresh;
  return fresh;
}

/** Answers how often it was counted before. */
function countUp(counts: Record<string, number>, key: string): number {
  const earlier = own(counts, key) ?? 0;
  counts[key] = earlier + 1;
  return earlier;
}

export function arenaHonorReward(
  ctx: WorldContext,
  record: PlayerRecord,
  format: RatedFormat,
  opponentKey: string,
  result: MatchResult,
): number {
  const today = honorArenaDailyFor(ctx, record);
  const key = `${format}:${opponentKey}`;
  const worth = dailyFactor(today.totalWins);
  if (result === 'win') {
    today.totalWins += 1;
    const factor = opponentFactor(countUp(today.winsByOpponent, key));
    return grantHonor(ctx, record, Math.floor(ARENA_WIN_HONOR[format] * factor * worth));
  }
  today.lossesByOpponent ??= {};
  const factor = opponentFactor(countUp(today.lossesByOpponent, key));
  return grantHonor(ctx, record, Math.floor(arenaLossHonor(format) * factor * worth));
}

export function battlegroundHonorReward(
  ctx: WorldContext,
  record: PlayerRecord,
  opponentKey: string,
  result: MatchResult,
): { total: number; firstWinBonus: number } {
  const today = honorArenaDailyFor(ctx, record);
  today.bgResultsByOpponent ??= {};
  const factor = battlegroundFactor(countUp(today.bgResultsByOpponent, `bg:${opponentKey}`));
  const base = result === 'win' ? BATTLEGROUND_HONOR.win : BATTLEGROUND_HONOR.other;
  const paid = grantHonor(ctx, record, Math.floor(base * factor));
  const firstWinBonus = result === 'win' && !today.bgFirstWinClaimed ? grantHonor(ctx, record, FIRST_WIN_BONUS) : 0;
  if (firstWinBonus > 0) today.bgFirstWinClaimed = true;
  return { total: paid + firstWinBonus, firstWinBonus };
}

export function fiestaHonorReward(ctx: WorldContext, record: PlayerRecord, opponentKey: string, won: boolean): number {
  const today = honorArenaDailyFor(ctx, record);
  const factor = opponentFactor(countUp(today.fiestaCompletionsByOpponent, opponentKey));
  return grantHonor(ctx, record, Math.floor((won ? FIESTA_HONOR.win : FIESTA_HONOR.other) * factor));
}

/** For one victim, who pays only once a match. `pairs` counts them. */
export function killHonorReward(
  ctx: WorldContext,
  record: PlayerRecord,
  victimId: number,
  amount: number,
  pairs: Map<string, number>,
): number {
  const pair = `${record.entityId}:${victimId}`;
  const earlier = pairs.get(pair) ?? 0;
  pairs.set(pair, earlier + 1);
  return grantHonor(ctx, record, Math.floor(amount * victimFactor(earlier)));
}

export function isFirstWinReady(ctx: WorldContext, record: PlayerRecord): boolean {
  return honorArenaDailyFor(ctx, record).bgFirstWinClaimed !== true;
}

/** `stored` may be anything. */
export function sanitizeHonorArenaDaily(stored: Record<string, unknown>): HonorArenaDaily {
  const counts = (value: unknown): Record<string, number> =>
    Object.fromEntries(
      Object.entries(typeof value === 'object' && value !== null && !Array.isArray(value) ? value : {}).filter(
        ([key, count]) => !(key in Object.prototype) && Number.isInteger(count) && count > 0,
      ),
    );
  const ifAny = (value: unknown) => {
    const cleaned = counts(value);
    return Object.keys(cleaned).length > 0 ? cleaned : undefined;
  };
  const { date, totalWins } = stored;
  const lossesByOpponent = ifAny(stored.lossesByOpponent);
  const bgResultsByOpponent = ifAny(stored.bgResultsByOpponent);
  const wins = typeof totalWins === 'number' && Number.isFinite(totalWins) ? Math.floor(totalWins) : 0;
  return {
    date: typeof date === 'string' ? date : '',
    winsByOpponent: counts(stored.winsByOpponent),
    ...(lossesByOpponent && { lossesByOpponent }),
    fiestaCompletionsByOpponent: counts(stored.fiestaCompletionsByOpponent),
    ...(bgResultsByOpponent && { bgResultsByOpponent }),
    ...(stored.bgFirstWinClaimed === true && { bgFirstWinClaimed: true }),
    totalWins: Math.min(Math.max(0, wins), Number.MAX_SAFE_INTEGER),
  };
}
