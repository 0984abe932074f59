// How a battle ends, for all at once or for one who won't wait for it.
import { FIELD_TIMES, type FieldTeam, otherTeam } from '../../../content/contests/battleground';
import { ratingAfter, ratingChange } from '../../../content/contests/ratings';
import type { Id } from '../../../content/shared/constants';
import { markDeedsDirty } from '../../quests/deeds';
import { refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { battlegroundHonorReward, type MatchResult } from '../honor';
import { forgetFighter, returnFighter } from '../lending';
import { battlegroundMessages as text } from '../messages';
import { hideObject } from './entering';
import { clearFlag, dropFlagsOf } from './flags';
import { type BattlegroundMatch, fieldTeamOf, fightersOf } from './match';
import { partFromTeam, partTeams } from './teamParty';

export type EndReason = 'caps' | 'timeout' | 'forfeit';

/** Of the latest battles the outcome is remembered. */
const KEPT_OUTCOMES = 200;

const COUNTER = { win: 'bgWins', loss: 'bgLosses', draw: 'bgDraws' } as const;

/** The result, and the time in which everybody may look at it. */
export function finishBattleground(
  ctx: WorldContext,
  match: BattlegroundMatch,
  winner: FieldTeam | null,
  reason: EndReason,
): void {
  endBattleground(ctx, match, winner, reason);
  match.state = 'ended';
  match.timer = FIELD_TIMES.goingHome;
}

export function endBattleground(
  ctx: WorldContext,
  match: BattlegroundMatch,
  winner: FieldTeam | null,
  reason: EndReason,
): void {
  if (match.resultRecorded) return;
  match.resultRecorded = true;
  match.winner = winner;
  const { rated, ratingAvg, grouped, honorTeamKeys } = match;
  const [scoreCrimson, scoreAzure] = match.scores;
  const ended = reason === 'timeout' ? 'timer' : reason;
  if (rated) {
    const durationSec = match.state === 'countdown' ? 0 : Math.max(0, Math.round(match.timer));
    ctx.bgOutcomes.push({ matchId: match.id, durationSec, scoreCrimson, scoreAzure, ended, grouped });
    if (ctx.bgOutcomes.length > KEPT_OUTCOMES) ctx.bgOutcomes.shift();
  }
  const score = winner === null ? 0.5 : winner === 0 ? 1 : 0;
  const delta = rated ? ratingChange(ratingAvg[0], ratingAvg[1], score) : 0;
  for (const pid of fightersOf(match)) {
    const record = ctx.players.get(pid);
    const team = fieldTeamOf(match, pid);
    if (!record || team === null) continue;
    const result: MatchResult = winner === null ? 'draw' : winner === team ? 'win' : 'loss';
    const ratingBefore = record.bgRating;
    if (!match.backfilled.has(pid)) {
      record.bgRating = ratingAfter(ratingBefore, team === 0 ? delta : -delta);
      if (rated) record[COUNTER[result]] += 1;
    }
    const isPaid = rated && reason !== 'forfeit';
    const honor = isPaid ? battlegroundHonorReward(ctx, record, honorTeamKeys[otherTeam(team)], result) : null;
    markDeedsDirty(ctx, pid);
    ctx.emit({
      type: 'bgEnd',
      draw: result === 'draw',
      won: result === 'win',
      scoreCrimson,
      scoreAzure,
      ratingBefore,
      ratingAfter: record.bgRating,
      ended,
      firstWinBonus: honor?.firstWinBonus ?? 0,
      pid,
    });
  }
}

export function releaseBattlegroundFighters(ctx: WorldContext, match: BattlegroundMatch): void {
  if (match.fightersReleased) return;
  match.fightersReleased = true;
  const pids = fightersOf(match);
  for (const pid of pids) ctx.bgMatches.delete(pid);
  ctx.bgBusySlots.delete(match.slot);
  partTeams(ctx, match);
  for (const flag of match.flags) clearFlag(ctx, flag);
  for (const rune of match.runes) hideObject(ctx, rune);
  for (const pid of pids) {
    const unit = ctx.entities.get(pid);
    if (unit) returnFighter(ctx, match, unit);
    else forgetFighter(ctx, pid);
  }
}

/** Before the end it is a defeat, whatever becomes of the battle. */
export function leaveBattleground(ctx: WorldContext, pid: Id): boolean {
  const match = ctx.bgMatches.get(pid);
  const team = match && fieldTeamOf(match, pid);
  if (!match || team === null || team === undefined) return refuse(ctx, pid, text.errNotInBattleground);
  const record = ctx.players.get(pid);
  dropFlagsOf(ctx, match, pid);
  if (record && match.rated && !match.resultRecorded && !match.backfilled.has(pid)) {
    const change = ratingChange(match.ratingAvg[team], match.ratingAvg[otherTeam(team)], 0);
    record.bgRating = ratingAfter(record.bgRating, change);
    record.bgLosses += 1;
    markDeedsDirty(ctx, pid);
  }
  partFromTeam(ctx, match, pid);
  match.teams[team].splice(match.teams[team].indexOf(pid), 1);
  ctx.bgMatches.delete(pid);
  const unit = ctx.entities.get(pid);
  if (unit) returnFighter(ctx, match, unit, true);
  else forgetFighter(ctx, pid);
  for (const table of [match.returns, match.preMatchPools, match.preMatchPets, match.stats]) table.delete(pid);
  match.pendingFlagPress.delete(pid);

  const [crimson, azure] = match.teams.map(({ length }) => length);
  if (crimson + azure === 0) {
    endBattleground(ctx, match, null, 'forfeit');
    releaseBattlegroundFighters(ctx, match);
  } else if (match.state !== 'ended' && (crimson === 0 || azure === 0)) {
    finishBattleground(ctx, match, crimson === 0 ? 1 : 0, 'forfeit');
  }
  return true;
}
