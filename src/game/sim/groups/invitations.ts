import type { Id } from '../../content/shared/constants';
import { hasBlocked } from '../social/shunning';
import { refuse } from '../world/replies';
import type { Invite } from '../world/views';
import type { WorldContext } from '../world/worldContext';
import { announce, playerName } from './announcing';
import { announceLootSettings } from './lootMethod';
import { admitMembers, foundParty } from './membership';
import { groupMessages as text } from './messages';
import { type PartyRecord, partyCapacity, partyOf } from './party';

export const INVITATION_SECONDS = 30;

function invitationsOf(ctx: WorldContext): Map<Id, Invite>[] {
  return [ctx.party.partyInvites, ctx.tradeInvites, ctx.duelInvites];
}

export function activeInvite(ctx: WorldContext, invitations: Map<Id, Invite>, pid: Id): Invite | null {
  const invite = invitations.get(pid);
  return invite && invite.expires >= ctx.time ? invite : null;
}

/** A player is asked one thing at a time, be it to group, to trade or to duel. */
export function hasPendingSocialInvite(ctx: WorldContext, pid: Id): boolean {
  return invitationsOf(ctx).some((invitations) => activeInvite(ctx, invitations, pid));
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
  if (hasPendingSocialInvite(ctx, inviteeId)) return refuse(ctx, pid, text.inviteePending, { player: name });

  announce(ctx, [pid], text.invited, { player: name });
  // To one who is blocked it looks like an invitation that nobody answers.
  if (hasBlocked(ctx, inviteeId, pid)) return true;
  ctx.party.partyInvites.set(inviteeId, { fromPid: pid, expires: ctx.time + INVITATION_SECONDS });
  ctx.emit({ type: 'partyInvite', fromPid: pid, fromName: playerName(ctx, pid), pid: inviteeId });
  if (invitee.isDevBot) partyAccept(ctx, inviteeId);
  return true;
}

export function partyAccept(ctx: WorldContext, pid: Id): boolean {
  const invite = activeInvite(ctx, ctx.party.partyInvites, pid);
  if (!invite) return refuse(ctx, pid, text.inviteExpired);
  ctx.party.partyInvites.delete(pid);
  if (partyOf(ctx, pid)) return refuse(ctx, pid, text.alreadyInParty);
  const party = partyOf(ctx, invite.fromPid) ?? foundParty(ctx, invite.fromPid);
  if (isFull(party)) return refuse(ctx, pid, party.raid ? text.raidFull : text.partyFull);

  admitMembers(ctx, party, [pid]);
  announce(ctx, party.members, text.joins, { player: playerName(ctx, pid) });
  announceLootSettings(ctx, party, [pid]);
  return true;
}

export function partyDecline(ctx: WorldContext, pid: Id): boolean {
  const invite = ctx.party.partyInvites.get(pid);
  if (!invite) return false;
  ctx.party.partyInvites.delete(pid);
  announce(ctx, [invite.fromPid], text.declines, { player: playerName(ctx, pid) });
  return true;
}
