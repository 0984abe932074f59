import type { Id } from '../../content/shared/constants';
import { type ArenaMatch, arenaAllPids, arenaTeam, type Side } from '../pvp/arena/match';
import { grantDeedTo, markDeedsDirty } from '../quests/deeds';
import type { WorldContext } from '../world/worldContext';

const FULL_BUILD = 3; // augments
const STREAK = 3;
const MANY = 10;

/** `counts`: not given up. Practice proves nothing. */
export function deedOnArenaEnd(ctx: WorldContext, match: ArenaMatch, winner: Side | null, counts: boolean): void {
  const pids = arenaAllPids(match);
  for (const pid of pids) markDeedsDirty(ctx, pid);
  if (match.format === '1v1' || match.format === '2v2') grantDeedTo(ctx, pids, 'pvp_arena_first_match');
  if (!match.fiesta || match.practice || !counts) return;
  grantDeedTo(ctx, pids, 'pvp_fiesta_first_bout');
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
