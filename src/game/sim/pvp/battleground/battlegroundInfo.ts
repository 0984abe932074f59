// What a player is shown of Thornhollow Fields.
import { CAPTURES_TO_WIN, FIELD_TIMES } from '../../../content/contests/battleground';
import type { Id } from '../../../content/shared/constants';
import type { PlayerRecord } from '../../world/playerRecord';
import type {
  ArenaLadderRow,
  BattlegroundFighterView,
  BattlegroundFlagView,
  BattlegroundInfoView,
  BattlegroundMatchView,
  BattlegroundProposalView,
} from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import { isFirstWinReady } from '../honor';
import { keptLadders, ladderOf } from '../ladders';
import {
  type BattlegroundFlag,
  type BattlegroundMatch,
  type BattlegroundProposal,
  fieldTeamOf,
  fightersOf,
} from './match';
import { proposalOf, proposedPids } from './proposals';
import { lockoutLeft, queueGroupOf, waitingCount } from './queue';

const ladder = keptLadders((ctx) =>
  ladderOf(ctx, ({ bgRating: rating, bgWins: wins, bgLosses: losses, bgDraws: draws }) => ({
    rating,
    wins,
    losses,
    draws,
  })),
);

const secondsLeft = (seconds: number): number => Math.max(0, Math.ceil(seconds));

function flagView(
  ctx: WorldContext,
  match: BattlegroundMatch,
  { state, carrier }: BattlegroundFlag,
): BattlegroundFlagView {
  if (carrier === null) return { state, carrierPid: null, carrierName: null, carrierTeam: null };
  const carrierName = ctx.players.get(carrier)?.name ?? null;
  return { state, carrierPid: carrier, carrierName, carrierTeam: fieldTeamOf(match, carrier) };
}

/** One for all who fight in it, made anew once a tick at most. */
export function battlegroundMatchView(ctx: WorldContext, match: BattlegroundMatch): BattlegroundMatchView {
  if (match.viewShared && match.viewTick === ctx.tickCount) return match.viewShared;
  const { state, timer, flags, waveIn } = match;
  const players = fightersOf(match).flatMap((pid): BattlegroundFighterView | [] => {
    const who = ctx.resolve(pid);
    const team = fieldTeamOf(match, pid);
    const stats = match.stats.get(pid);
    if (!who || team === null || !stats) return [];
    const carrying = flags.some(({ carrier }) => carrier === pid);
    return { pid, name: who.meta.name, cls: who.meta.cls, team, carrying, dead: who.e.dead, ...stats };
  });
  match.viewTick = ctx.tickCount;
  match.viewShared = {
    state,
    myTeam: 0,
    capsToWin: CAPTURES_TO_WIN,
    scores: [...match.scores],
    flags: [flagView(ctx, match, flags[0]), flagView(ctx, match, flags[1])],
    players,
    countdown: state === 'active' ? 0 : secondsLeft(timer),
    timeLeft: state === 'active' ? secondsLeft(FIELD_TIMES.match - timer) : state === 'ended' ? 0 : FIELD_TIMES.match,
    waveIn: [secondsLeft(waveIn[0]), secondsLeft(waveIn[1])],
    respawnIn: 0,
    winner: state === 'ended' ? match.winner : null,
  };
  return match.viewShared;
}

function matchViewFor(ctx: WorldContext, match: BattlegroundMatch, pid: Id): BattlegroundMatchView {
  const shared = battlegroundMatchView(ctx, match);
  const myTeam = fieldTeamOf(match, pid) ?? 0;
  const unit = ctx.entities.get(pid);
  return { ...shared, myTeam, respawnIn: unit?.dead && unit.ghost ? shared.waveIn[myTeam] : 0 };
}

function proposalView(ctx: WorldContext, proposal: BattlegroundProposal, pid: Id): BattlegroundProposalView {
  const { id, backfill, accepted, expiresAt } = proposal;
  return {
    id,
    kind: backfill ? 'backfill' : 'match',
    size: proposedPids(proposal).length,
    accepted: accepted.size,
    myResponse: accepted.has(pid) ? 'accepted' : 'pending',
    remaining: secondsLeft(expiresAt - ctx.time),
  };
}

/** Of those who neither wait nor fight: nearly everybody, and a realm asks for each of them in every tick. */
const atRest = new WeakMap<PlayerRecord, BattlegroundInfoView>();

export function battlegroundInfoFor(
  ctx: WorldContext,
  pid: Id,
  rows: ArenaLadderRow[] = ladder(ctx),
): BattlegroundInfoView | null {
  const record = ctx.players.get(pid);
  if (!record) return null;
  const group = queueGroupOf(ctx, pid);
  const proposal = proposalOf(ctx, pid);
  const match = ctx.bgMatches.get(pid);
  const queueSize = waitingCount(ctx);
  const requeueIn = lockoutLeft(ctx, pid);
  const firstWinBonusReady = isFirstWinReady(ctx, record);
  const isBusy = group || proposal || match || requeueIn > 0;
  const last = isBusy ? undefined : atRest.get(record);
  const isSame =
    last?.queueSize === queueSize && last.firstWinBonusReady === firstWinBonusReady && last.ladder === rows;
  if (last && isSame) return last;
  const info = {
    rating: record.bgRating,
    wins: record.bgWins,
    losses: record.bgLosses,
    draws: record.bgDraws,
    captures: record.bgCaptures,
    queued: group !== undefined,
    queueSize,
    queuedParty: group?.pids.length ?? 1,
    proposal: proposal ? proposalView(ctx, proposal, pid) : null,
    requeueIn,
    firstWinBonusReady,
    match: match ? matchViewFor(ctx, match, pid) : null,
    ladder: rows,
  };
  if (isBusy) atRest.delete(record);
  else atRest.set(record, info);
  return info;
}
