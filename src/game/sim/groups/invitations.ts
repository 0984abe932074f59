import type { Id } from '../../content/shared/constants';
import { finderMessages } from '../finder/messages';
import { isApartFromGroup } from '../instances/copies';
import { INVITATION_SECONDS } from '../social/askings';
import { socialMessages } from '../social/messages';
import { hasBlocked } from '../social/shunning';
import { characterKeyOf as keyOf } from '../world/characterKey';
import { refuse } from '../world/replies';
import type { Invite } from '../world/views';
import type { WorldContext } from '../world/worldContext';
import { announce, playerName } from './announcing';
import { announceLootSettings } from './lootMethod';
import { admitMembers, foundParty } from './membership';
import { groupMessages as text } from './messages';
import { type PartyRecord, partyCapacity, partyOf } from './party';

function invitationsOf(ctx: WorldContext): Map<Id, Invite>[] {
  return [ctx.party.partyInvites, ctx.tradeInvites, ctx.duelInvites];
}

export function activeInvite(ctx: WorldContext, invitations: Map<Id, Invite>, pid: Id): Invite | null {
  const invite = invitations.get(pid);
  return invite && invite.expires >= ctx.time ? invite : null;
}

/** A player is asked one thing at a time, be it to group, to trade or to duel. */
function hasPendingSocialInvite(ctx: WorldContext, pid: Id): boolean {
  return invitationsOf(ctx).some((invitations) => activeInvite(ctx, invitations, pid));
}

/** If he must wait, he is told so: by `pending`, or that he asks too often. */
export function mayAsk(ctx: WorldContext, pid: Id, askedId: Id, pending: string): boolean {
  const isBusy = hasPendingSocialInvite(ctx, askedId);
  const refusal = isBusy ? 'pending' : ctx.askings.refusal(keyOf(ctx, pid), keyOf(ctx, askedId));
  if (refusal === 'tooHasty') return refuse(ctx, pid, socialMessages.tooHasty);
  return !refusal || refuse(ctx, pid, pending, { player: playerName(ctx, askedId) });
}

/** False when nothing arrives: to one who is blocked it looks like a question that nobody answers. */
export function ask(ctx: WorldContext, invitations: Map<Id, Invite>, pid: Id, askedId: Id): boolean {
  ctx.askings.ask(keyOf(ctx, pid), keyOf(ctx, askedId));
  if (hasBlocked(ctx, askedId, pid)) return false;
  invitations.set(askedId, { fromPid: pid, expires: ctx.time + INVITATION_SECONDS });
  return true;
}

/** Uses the invitation up. Null when there is none that still holds. */
export function takeUpInvite(ctx: WorldContext, invitations: Map<Id, Invite>, pid: Id): Invite | null {
  const invite = activeInvite(ctx, invitations, pid);
  if (!invite) return null;
  invitations.delete(pid);
  ctx.askings.accept(keyOf(ctx, invite.fromPid), keyOf(ctx, pid));
  return invite;
}

export function turnDownInvite(ctx: WorldContext, invitations: Map<Id, Invite>, pid: Id): Invite | null {
  const invite = invitations.get(pid);
  if (!invite) return null;
  invitations.delete(pid);
  ctx.askings.end(keyOf(ctx, invite.fromPid), keyOf(ctx, pid));
  return invite;
}

/** Once a tick. Nobody is told. */
export function dropExpiredInvites(ctx: WorldContext): void {
  for (const invitations of invitationsOf(ctx)) {
    for (const [pid, { expires }] of invitations) if (expires < ctx.time) invitations.delete(pid);
  }
}

/** Those to a player who leaves the world, and those from him. */
export function dropInvitesOf(ctx: WorldContext, leaverId: Id): void {
  for (const invitations of invitationsOf(ctx)) {
    for (const [pid, { fromPid }] of invitations) if (pid === leaverId || fromPid === leaverId) invitations.delete(pid);
  }
  ctx.askings.endAllOf(keyOf(ctx, leaverId));
}

function isFull(party: PartyRecord): boolean {
  return party.members.length >= partyCapacity(party);
}

export function partyInvite(ctx: WorldContext, pid: Id, inviteeId: Id): boolean {
  const invitee = ctx.players.get(inviteeId);
  // Who was only made for a match leaves with it.
  if (!invitee || inviteeId === pid || invitee.isFiestaBot || invitee.isVcupBot) return false;
  const { name } = invitee;
  const party = partyOf(ctx, pid);
  if (party && party.leader !== pid) return refuse(ctx, pid, text.onlyLeaderInvites);
  if (party && isFull(party)) return refuse(ctx, pid, party.raid ? text.ownRaidFull : text.ownPartyFull);
  if (partyOf(ctx, inviteeId)) return refuse(ctx, pid, text.inviteeInParty, { player: name });
  if (!mayAsk(ctx, pid, inviteeId, text.inviteePending)) return false;

  announce(ctx, [pid], text.invited, { player: name });
  if (!ask(ctx, ctx.party.partyInvites, pid, inviteeId)) return true;
  ctx.emit({ type: 'partyInvite', fromPid: pid, fromName: playerName(ctx, pid), pid: inviteeId });
  if (invitee.isDevBot) partyAccept(ctx, inviteeId);
  return true;
}

export function partyAccept(ctx: WorldContext, pid: Id): boolean {
  const invite = takeUpInvite(ctx, ctx.party.partyInvites, pid);
  if (!invite) return refuse(ctx, pid, text.inviteExpired);
  if (partyOf(ctx, pid)) return refuse(ctx, pid, text.alreadyInParty);
  const party = partyOf(ctx, invite.fromPid) ?? foundParty(ctx, invite.fromPid);
  if (isFull(party)) return refuse(ctx, pid, party.raid ? text.raidFull : text.partyFull);

  admitMembers(ctx, party, [pid]);
  announce(ctx, party.members, text.joins, { player: playerName(ctx, pid) });
  announceLootSettings(ctx, party, [pid]);
  if (isApartFromGroup(ctx, pid)) ctx.notice(pid, finderMessages.otherInstance);
  return true;
}

export function partyDecline(ctx: WorldContext, pid: Id): boolean {
  const invite = turnDownInvite(ctx, ctx.party.partyInvites, pid);
  if (!invite) return false;
  announce(ctx, [invite.fromPid], text.declines, { player: playerName(ctx, pid) });
  return true;
}
