// What a match leaves behind in the books.
import type { Id } from '../../../content/shared/constants';
import type { CupSide } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import { cupPids, cupSideOf, type VcupMatch } from './match';

type Result = 'win' | 'loss' | 'draw';
const COUNTERS = { win: 'vcupWins', loss: 'vcupLosses', draw: 'vcupDraws' } as const;

/** Once for each player of a rated match. */
export function recordVcupResult(ctx: WorldContext, match: VcupMatch, pid: Id, result: Result): void {
  const record = ctx.players.get(pid);
  if (!match.rated || !record || match.bots.has(pid) || match.resolved.has(pid)) return;
  match.resolved.add(pid);
  record[COUNTERS[result]] += 1;
  if (match.guildEntry.has(pid) && result !== 'draw')
    record[result === 'win' ? 'vcupGuildWins' : 'vcupGuildLosses'] += 1;
  if (result === 'win') ctx.vcup?.winners.set(record.name, record.vcupWins);
}

export function recordVcupResults(ctx: WorldContext, match: VcupMatch, winner: CupSide | null): void {
  for (const pid of cupPids(match)) {
    const side = cupSideOf(match, pid);
    recordVcupResult(ctx, match, pid, winner === null ? 'draw' : winner === side ? 'win' : 'loss');
  }
}
