import type { Id } from '../../content/shared/constants';
import { fillPlaceholders } from '../../content/shared/placeholders';
import { refuse } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { playerName } from './announcing';
import { groupMessages as text } from './messages';
import { partyOf } from './party';

export const READY_CHECK_SECONDS = 30;

export type Readiness = 'ready' | 'notready' | 'pending';
export interface ReadyCheck {
  partyId: number;
  initiator: Id;
  endsAt: number;
  /** Of those who were members when it began, and still are. */
  responses: Map<Id, Readiness>;
}

export function startReadyCheck(ctx: WorldContext, pid: Id): boolean {
  const party = partyOf(ctx, pid);
  if (!party) return refuse(ctx, pid, text.readyNeedsParty);
  if (party.leader !== pid) return refuse(ctx, pid, text.notLeader);
  if (ctx.readyChecks.has(party.id)) return refuse(ctx, pid, text.readyRunning);

  const responses = new Map<Id, Readiness>(party.members.map((member) => [member, 'pending']));
  responses.set(pid, 'ready');
  ctx.readyChecks.set(party.id, {
    partyId: party.id,
    initiator: pid,
    endsAt: ctx.time + READY_CHECK_SECONDS,
    responses,
  });
  const fromName = playerName(ctx, pid);
  for (const member of party.members) if (member !== pid) ctx.emit({ type: 'readyCheckStart', fromName, pid: member });
  return true;
}

/** The check that waits for this player's answer. */
export function pendingReadyCheck(ctx: WorldContext, pid: Id): ReadyCheck | null {
  const party = partyOf(ctx, pid);
  const check = party && ctx.readyChecks.get(party.id);
  return check?.responses.get(pid) === 'pending' ? check : null;
}

export function answerReadyCheck(ctx: WorldContext, pid: Id, ready: boolean): boolean {
  const check = pendingReadyCheck(ctx, pid);
  check?.responses.set(pid, ready ? 'ready' : 'notready');
  return check !== null;
}

export function updateReadyChecks(ctx: WorldContext): void {
  for (const check of ctx.readyChecks.values()) {
    if (ctx.time >= check.endsAt || ![...check.responses.values()].includes('pending')) finishReadyCheck(ctx, check);
  }
}

function finishReadyCheck(ctx: WorldContext, { partyId, responses }: ReadyCheck): void {
  ctx.readyChecks.delete(partyId);
  const count = (wanted: Readiness) => [...responses.values()].filter((answer) => answer === wanted).length;
  const totals = { ready: count('ready'), notReady: count('notready'), noResponse: count('pending') };
  const lines = [fillPlaceholders(text.readyResult, totals)];
  for (const [pid, answer] of responses) {
    if (answer === 'ready') continue;
    lines.push(
      fillPlaceholders(answer === 'notready' ? text.notReady : text.noResponse, { player: playerName(ctx, pid) }),
    );
  }
  for (const pid of responses.keys()) for (const line of lines) ctx.notice(pid, line);
}
