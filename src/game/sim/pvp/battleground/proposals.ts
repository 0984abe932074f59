// Ten are asked whether they come, or one whether he steps in for somebody who has left. Silence is a no.
import { CAPTURES_TO_WIN, FIELD_TEAM_SIZE, FIELD_TIMES, type FieldTeam } from '../../../content/contests/battleground';
import type { Id } from '../../../content/shared/constants';
import { logLine, refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import type { Assembly } from '../assembly';
import { heldBackOf } from '../lending';
import { battlegroundMessages as text } from '../messages';
import { joinBackfill, startBattleground } from './entering';
import type { BattlegroundMatch, BattlegroundProposal, BattlegroundQueueGroup } from './match';
import { FIELD_COLOR, lockoutLeft, tellUnqueued } from './queue';

export const proposedPids = ({ teams }: BattlegroundProposal): Id[] => teams.flat();

export const proposalOf = ({ bgProposals }: WorldContext, pid: Id): BattlegroundProposal | undefined =>
  bgProposals.find(({ teams }) => teams[0].includes(pid) || teams[1].includes(pid));

function offer(
  ctx: WorldContext,
  proposal: Omit<BattlegroundProposal, 'id' | 'accepted' | 'expiresAt'>,
  line: string,
): void {
  const id = ctx.nextBgProposalId++;
  ctx.bgProposals.push({ id, accepted: new Set(), expiresAt: ctx.time + FIELD_TIMES.offer, ...proposal });
  for (const pid of proposal.teams.flat()) {
    ctx.emit({ type: 'bgProposed', seconds: FIELD_TIMES.offer, pid });
    logLine(ctx, pid, FIELD_COLOR, line);
  }
}

export function proposeBattleground(
  ctx: WorldContext,
  { teams, groups }: Assembly<BattlegroundQueueGroup>,
  slot: number,
): void {
  ctx.bgBusySlots.add(slot);
  offer(ctx, { teams, groups, slot, grouped: groups.some(({ pids }) => pids.length > 1) }, text.offerReady);
}

function withdraw(ctx: WorldContext, proposal: BattlegroundProposal): void {
  ctx.bgProposals = ctx.bgProposals.filter((other) => other !== proposal);
  if (!proposal.backfill) ctx.bgBusySlots.delete(proposal.slot);
}

/** Whoever is without blame keeps his place, with all those he queued with. */
export function failBattlegroundProposal(
  ctx: WorldContext,
  proposal: BattlegroundProposal,
  decliners: ReadonlySet<Id>,
  { lockout }: { lockout: boolean },
): void {
  withdraw(ctx, proposal);
  for (const group of proposal.groups) {
    if (proposal.backfill && lockout) {
      // A battle that is half lost may be declined without a price.
      for (const pid of group.pids) proposal.backfill.match.backfillDeclined.add(pid);
      keepPlace(ctx, group, text.offerBackfillDeclined);
    } else if (group.pids.some((pid) => decliners.has(pid))) {
      for (const pid of group.pids) {
        const declined = decliners.has(pid);
        if (declined && lockout) ctx.bgProposalLockouts.set(pid, ctx.time + FIELD_TIMES.lockout);
        tellUnqueued(ctx, pid, declined ? text.leaveQueue : text.groupLeaveQueue);
      }
    } else keepPlace(ctx, group, text.offerKeptPlace);
  }
}

function keepPlace(ctx: WorldContext, group: BattlegroundQueueGroup, line: string): void {
  ctx.bgQueue.push(group);
  for (const pid of group.pids) logLine(ctx, pid, FIELD_COLOR, line);
}

export function respondToBattlegroundProposal(ctx: WorldContext, pid: Id, accept: boolean): boolean {
  const proposal = proposalOf(ctx, pid);
  if (!proposal) return refuse(ctx, pid, text.errNoOffer);
  if (!accept) {
    failBattlegroundProposal(ctx, proposal, new Set([pid]), { lockout: true });
    return true;
  }
  const { accepted, teams, grouped, slot, backfill } = proposal;
  if (accepted.has(pid)) return true;
  accepted.add(pid);
  ctx.emit({ type: 'bgProposalUpdate', accepted: accepted.size, pid });
  if (accepted.size < proposedPids(proposal).length) return true;
  withdraw(ctx, proposal);
  if (!backfill) startBattleground(ctx, teams, { slot, grouped });
  else if (teamToFill(backfill.match) === backfill.team) joinBackfill(ctx, backfill.match, backfill.team, pid);
  else for (const group of proposal.groups) keepPlace(ctx, group, text.offerBackfillGone);
  return true;
}

/** Once a tick: who hasn't answered in time, or has gone, has declined. */
export function updateProposals(ctx: WorldContext): void {
  for (const proposal of ctx.bgProposals) {
    const pids = proposedPids(proposal);
    const gone = pids.filter((pid) => !ctx.entities.has(pid));
    const silent = ctx.time >= proposal.expiresAt ? pids.filter((pid) => !proposal.accepted.has(pid)) : [];
    if (gone.length + silent.length > 0)
      failBattlegroundProposal(ctx, proposal, new Set([...gone, ...silent]), { lockout: true });
  }
  for (const [pid, until] of ctx.bgProposalLockouts) if (until <= ctx.time) ctx.bgProposalLockouts.delete(pid);
}

/** The smaller team, while one is short and there is something left to fight for. */
export function teamToFill({ state, timer, scores, teams, resultRecorded }: BattlegroundMatch): FieldTeam | null {
  if (state === 'ended' || resultRecorded || scores.some((score) => score >= CAPTURES_TO_WIN)) return null;
  if (state === 'active' && FIELD_TIMES.match - timer < FIELD_TIMES.backfill) return null;
  const smaller = teams[1].length < teams[0].length ? 1 : 0;
  return teams[smaller].length < FIELD_TEAM_SIZE ? smaller : null;
}

/** Once a tick, before teams are made. A party isn't asked: it would lose its place for the sake of one seat. */
export function offerBackfills(ctx: WorldContext): void {
  if (ctx.bgQueue.length === 0 || ctx.bgMatches.size === 0) return;
  for (const match of new Set(ctx.bgMatches.values())) {
    const team = teamToFill(match);
    if (team === null || ctx.bgProposals.some(({ backfill }) => backfill?.match === match)) continue;
    const mayCome = ({ pids: [pid, ...others] }: BattlegroundQueueGroup) =>
      others.length === 0 &&
      ctx.entities.has(pid) &&
      !heldBackOf(ctx, pid) &&
      lockoutLeft(ctx, pid) === 0 &&
      !match.backfillDeclined.has(pid);
    const candidates = ctx.bgQueue.filter(mayCome);
    if (candidates.length === 0) continue;
    const group = candidates.reduce((longest, other) => (other.waited > longest.waited ? other : longest));
    ctx.bgQueue = ctx.bgQueue.filter((other) => other !== group);
    const teams: BattlegroundProposal['teams'] = team === 0 ? [[...group.pids], []] : [[], [...group.pids]];
    const backfill = { match, team };
    offer(ctx, { teams, groups: [group], slot: match.slot, grouped: false, backfill }, text.offerBackfill);
  }
}
