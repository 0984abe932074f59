// Whoever watches may bet on a match until it begins.
import { isAtCupStands } from '../../../content/contests/sowfield';
import { CUP_LARGEST_STAKE } from '../../../content/contests/vcup';
import type { Id } from '../../../content/shared/constants';
import { refuse } from '../../world/replies';
import type { CupSide } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import { vcupMessages as text } from '../messages';
import { cupSideOf, type VcupMatch } from './match';

export function placeVcupBet(ctx: WorldContext, pid: Id, side: string, amount: number): boolean {
  const match = ctx.vcup?.match;
  const who = ctx.resolve(pid);
  const stake = Math.floor(amount);
  if (!who || match?.phase !== 'briefing' || match.bets.settled || cupSideOf(match, pid) || who.meta.isVcupBot)
    return false;
  if ((side !== 'A' && side !== 'B') || !Number.isFinite(stake) || stake < 1) return false;
  if (!isAtCupStands(who.e.pos.x, who.e.pos.z)) return false;
  const { wagers } = match.bets;
  const wager = wagers.get(pid) ?? { side, stake: 0 };
  if (wager.side !== side || wager.stake + stake > CUP_LARGEST_STAKE) return false;
  if (who.meta.copper < stake) return refuse(ctx, pid, text.noMoney);
  who.meta.copper -= stake;
  wager.stake += stake;
  wagers.set(pid, wager);
  match.bets[side === 'A' ? 'poolA' : 'poolB'] += stake;
  return true;
}

/** With no winner, or nobody who backed him, each gets back what he has staked. */
export function settleVcupBets(ctx: WorldContext, { bets }: VcupMatch, winner: CupSide | null): void {
  if (bets.settled) return;
  bets.settled = true;
  const winning = winner === 'A' ? bets.poolA : bets.poolB;
  const losing = winner === 'A' ? bets.poolB : bets.poolA;
  const refunded = winner === null || winning === 0;
  const paid: Id[] = [];
  for (const [pid, { side, stake }] of bets.wagers) {
    const record = ctx.players.get(pid);
    if (!record || record.leaving) continue;
    const outcome = refunded ? 'refunded' : side === winner ? 'won' : 'lost';
    const gain = outcome === 'won' ? Math.floor((stake * losing) / winning) : 0;
    const payout = outcome === 'lost' ? 0 : stake + gain;
    record.copper += payout;
    if (outcome === 'won') record.vcupBetWins += 1;
    else if (outcome === 'lost') record.vcupBetLosses += 1;
    record.vcupBetNet += outcome === 'lost' ? -stake : gain;
    paid.push(pid);
    ctx.emit({ type: 'vcupBetSettled', pid, outcome, stake, payout });
  }
  if (paid.length > 0) ctx.changedHands(...paid);
}

/** As if he had never bet: his last save has the stake, so it may not stay in the pool too. */
export function withdrawVcupBet(ctx: WorldContext, pid: Id): void {
  const bets = ctx.vcup?.match?.bets;
  const wager = bets?.settled === false && bets.wagers.get(pid);
  if (!bets || !wager) return;
  bets[wager.side === 'A' ? 'poolA' : 'poolB'] -= wager.stake;
  bets.wagers.delete(pid);
}

/** What lies in the pool still counts as his, until he leaves or the match decides. */
export function openStakeOf(ctx: WorldContext, pid: Id): number {
  const bets = ctx.vcup?.match?.bets;
  return bets && !bets.settled && !ctx.players.get(pid)?.leaving ? (bets.wagers.get(pid)?.stake ?? 0) : 0;
}
