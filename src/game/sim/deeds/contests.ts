import { CUP_TIMES } from '../../content/contests/vcup';
import type { Id } from '../../content/shared/constants';
import { type ArenaMatch, arenaAllPids, arenaTeam, type Side } from '../pvp/arena/match';
import { cupPids, cupSideOf, cupTeam, isCupKeeper, type VcupMatch } from '../pvp/vcup/match';
import { grantDeedTo, markDeedsDirty } from '../quests/deeds';
import type { WorldContext } from '../world/worldContext';

const FULL_BUILD = 3; // augments
const STREAK = 3;
const MANY = 10;

/** `counts`: not given up, which takes nothing from a victory. Practice proves nothing. */
export function deedOnArenaEnd(ctx: WorldContext, match: ArenaMatch, winner: Side | null, counts: boolean): void {
  const pids = arenaAllPids(match);
  for (const pid of pids) markDeedsDirty(ctx, pid);
  if (match.format === '1v1' || match.format === '2v2') grantDeedTo(ctx, pids, 'pvp_arena_first_match');
  if (!match.fiesta || match.practice) return;
  if (counts) grantDeedTo(ctx, pids, 'pvp_fiesta_first_bout');
  if (winner === null) return;
  const winners = arenaTeam(match, winner);
  grantDeedTo(ctx, winners, 'pvp_fiesta_first_win');
  const isFullyDressed = (pid: Id) => (ctx.players.get(pid)?.fiestaAugments.length ?? 0) >= FULL_BUILD;
  grantDeedTo(ctx, winners.filter(isFullyDressed), 'pvp_fiesta_full_build');
}

export function deedOnFiestaKill(
  ctx: WorldContext,
  killerId: Id,
  { rapid, victimStreak, killerKills }: { rapid: boolean; victimStreak: number; killerKills: number },
): void {
  if (rapid) grantDeedTo(ctx, [killerId], 'pvp_fiesta_double');
  if (victimStreak >= STREAK) grantDeedTo(ctx, [killerId], 'pvp_fiesta_shutdown');
  if (killerKills >= MANY) grantDeedTo(ctx, [killerId], 'pvp_fiesta_ten');
}

const HAT_TRICK = 3; // goals
/** Smaller games have no keepers, and goals come easily. */
const TEAM_GAME = 3;

export function deedOnCupGoal(ctx: WorldContext, match: VcupMatch, scorer: Id): void {
  if (!match.rated) return;
  grantDeedTo(ctx, [scorer], 'pvp_vcup_first_goal');
  if (match.golden) grantDeedTo(ctx, [scorer], 'pvp_vcup_golden_goal');
  if (match.bracket < TEAM_GAME) return;
  const goals = (match.goals.get(scorer) ?? 0) + 1;
  match.goals.set(scorer, goals);
  if (goals === HAT_TRICK) grantDeedTo(ctx, [scorer], 'pvp_vcup_hat_trick');
}

export function deedOnCupSave(ctx: WorldContext, match: VcupMatch, keeper: Id): void {
  if (match.rated) grantDeedTo(ctx, [keeper], 'pvp_vcup_first_save');
}

export function deedOnCupEnd(ctx: WorldContext, match: VcupMatch, winner: Side | null): void {
  if (!match.rated) return;
  const pids = cupPids(match).filter((pid) => !match.benched.has(pid));
  if (winner) {
    const winners = cupTeam(match, winner).filter((pid) => pids.includes(pid));
    grantDeedTo(ctx, winners, 'pvp_vcup_first_win');
  }
  // Not one that the others gave up.
  const isWhole = match.pendingWinner !== undefined || match.clock >= CUP_TIMES.regular;
  const keptClean = (pid: Id) => {
    const side = cupSideOf(match, pid);
    return isWhole && isCupKeeper(match, pid) && side !== null && (side === 'A' ? match.scoreB : match.scoreA) === 0;
  };
  grantDeedTo(ctx, pids.filter(keptClean), 'pvp_vcup_clean_sheet');
}
