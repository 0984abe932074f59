// Founding, joining and leading a guild. Whatever a window has offered, the rights are checked here.
import { GUILD_LIMITS, isGuildName, leadsOrOfficiates, rightsOver } from '../../../src/game/content/community/guilds';
import { LOG_COLORS } from '../../../src/game/content/shared/colors';
import { chatMessages } from '../../../src/game/sim/chat/messages';
import { admitName, admitSpeech } from '../../../src/game/sim/chat/speech';
import { bumpDeedStat } from '../../../src/game/sim/quests/deeds';
import { INVITATION_SECONDS } from '../../../src/game/sim/social/askings';
import { hasBlocked, isDeafTo } from '../../../src/game/sim/social/shunning';
import { refuse } from '../../../src/game/sim/world/replies';
import { isHonestName } from '../names';
import type { Person } from '../store/people';
import { BAN_STANDS_MS } from '../store/room';
import type { Hall } from './hall';
import type { Resident } from './resident';

type Member = Resident & { guildId: number };

/** If not, he has been told. */
export function isMember(hall: Hall, asker: Resident): asker is Member {
  return asker.guildId !== null || refuse(hall.ctx, asker.pid, chatMessages.notInGuild);
}

function isOfficer(hall: Hall, asker: Resident): asker is Member {
  return isMember(hall, asker) && (leadsOrOfficiates(asker.rank) || hall.refuse(asker, 'noRight'));
}

/** What a player has written, on one line and without the signs that steer a terminal or end a stored text. */
export const plainText = (typed: string): string => typed.replace(/[\s\p{Cc}]+/gu, ' ').trim();

export function guildCreate(hall: Hall, asker: Resident, typed: string): boolean {
  const name = typed.trim().normalize('NFC');
  if (asker.guildId !== null) return hall.refuse(asker, 'alreadyInGuild');
  if (!isGuildName(name) || !isHonestName(name)) return hall.refuse(asker, 'guildNameInvalid');
  if (!admitName(hall.ctx, asker.pid, name)) return false;
  const guildId = hall.store.guilds.found(name, asker.id);
  if (guildId === undefined) return hall.refuse(asker, 'guildNameTaken');
  bumpDeedStat(hall.ctx, asker.pid, 'guildsFounded');
  hall.tellOwnGuild(asker.id);
  return hall.sayToGuild(guildId, 'guildFounded', { text: name });
}

export function guildSetMotd(hall: Hall, asker: Resident, typed: string): boolean {
  const written = plainText(typed);
  if (!isOfficer(hall, asker)) return false;
  if (written.length > GUILD_LIMITS.billboard) return hall.refuse(asker, 'billboardTooLong');
  const motd = written && admitSpeech(hall.ctx, asker.pid, 'guild', written);
  if (motd === null) return false;
  if (motd === hall.store.guilds.byId(asker.guildId)?.motd) return true;
  hall.store.guilds.setBillboard(asker.guildId, motd, asker.id);
  hall.tellGuild(asker.guildId, { guild: { motd, motdSetBy: asker.record.name } });
  // These are his own words, so they keep out of the chat of those who won't hear him.
  const readers = hall.inGuild(asker.guildId).filter(({ pid }) => motd !== '' && !isDeafTo(hall.ctx, pid, asker.pid));
  for (const reader of readers) hall.say(reader, 'billboard', { text: motd }, LOG_COLORS.guild);
  return true;
}

// Invitations.

function openInvitation(hall: Hall, { invitation }: Resident): Resident['invitation'] {
  return invitation && hall.now() < invitation.lapsesAtMs ? invitation : null;
}

export function guildInvite(hall: Hall, asker: Resident, name: string): boolean {
  if (!isOfficer(hall, asker)) return false;
  const other = hall.other(asker, name);
  if (!other) return false;
  const { ctx } = hall;
  const player = other.name;
  const guest = hall.residents.get(other.id);
  if (!guest) return hall.refuse(asker, 'notOnline', { player });
  if (guest.guildId !== null) return hall.refuse(asker, 'theyHaveGuild', { player });
  if (hall.store.guilds.size(asker.guildId) >= GUILD_LIMITS.members) return hall.refuse(asker, 'guildFull');
  const refusal = openInvitation(hall, guest) ? 'pending' : hall.invitations.refusal(asker.id, guest.id);
  if (refusal) return hall.refuse(asker, refusal === 'pending' ? 'theyAreInvited' : refusal, { player });

  hall.invitations.ask(asker.id, guest.id);
  if (!hasBlocked(ctx, guest.pid, asker.pid)) {
    guest.invitation = {
      guildId: asker.guildId,
      inviterId: asker.id,
      lapsesAtMs: hall.now() + 1000 * INVITATION_SECONDS,
    };
    ctx.emit({ type: 'guildInvite', pid: guest.pid, fromName: asker.record.name, guildName: asker.unit.guild });
  }
  return hall.say(asker, 'invited', { player });
}

export function guildAccept(hall: Hall, guest: Resident): boolean {
  const { people, guilds } = hall.store;
  const invitation = openInvitation(hall, guest);
  guest.invitation = null;
  if (!invitation) return hall.refuse(guest, 'noInvitation');
  hall.invitations.accept(invitation.inviterId, guest.id);
  if (guest.guildId !== null) return hall.refuse(guest, 'alreadyInGuild');
  const { guildId, inviterId } = invitation;
  const inviter = people.byId(inviterId);
  if (inviter?.guildId !== guildId || !leadsOrOfficiates(inviter.rank)) return hall.refuse(guest, 'invitationVoid');
  if (guilds.size(guildId) >= GUILD_LIMITS.members) return hall.refuse(guest, 'guildFull');

  guilds.join(guildId, guest.id);
  hall.tellOfMember(guest.id);
  hall.tellOwnGuild(guest.id);
  return hall.sayToGuild(guildId, 'joined', { player: guest.record.name });
}

export function guildDecline(hall: Hall, guest: Resident): boolean {
  const invitation = openInvitation(hall, guest);
  guest.invitation = null;
  if (!invitation) return hall.refuse(guest, 'noInvitation');
  hall.invitations.end(invitation.inviterId, guest.id);
  return hall.say(hall.residents.get(invitation.inviterId), 'invitationDeclined', { player: guest.record.name });
}

// Ranks.

/** A rule about another member, online or not, which is asked only when the asker has that right over him. */
function over(right: keyof typeof rightsOver, act: (hall: Hall, asker: Member, mate: Person) => boolean) {
  return (hall: Hall, asker: Resident, name: string): boolean => {
    if (!isMember(hall, asker)) return false;
    const mate = hall.other(asker, name);
    if (!mate) return false;
    if (mate.guildId !== asker.guildId) return hall.refuse(asker, 'notAMember', { player: mate.name });
    return rightsOver[right](asker.rank, mate.rank) ? act(hall, asker, mate) : hall.refuse(asker, 'noRight');
  };
}

export const guildPromote = over('promote', (hall, { guildId }, mate) => {
  hall.store.guilds.setRank(mate.id, 'officer');
  hall.tellOfMember(mate.id);
  return hall.sayToGuild(guildId, 'promoted', { player: mate.name });
});

export const guildDemote = over('demote', (hall, { guildId }, mate) => {
  hall.store.guilds.setRank(mate.id, 'member');
  hall.tellOfMember(mate.id);
  return hall.sayToGuild(guildId, 'demoted', { player: mate.name });
});

function handOn(hall: Hall, guildId: number, leaderId: number, heir: Person): true {
  const { db, guilds } = hall.store;
  db.transaction(() => {
    guilds.setRank(leaderId, 'officer');
    guilds.setRank(heir.id, 'leader');
  });
  hall.tellOfMember(leaderId);
  hall.tellOfMember(heir.id);
  return hall.sayToGuild(guildId, 'transferred', { player: heir.name });
}

export const guildTransfer = over('transfer', (hall, leader, heir) =>
  // He won't come back, and nobody could take the guild from him.
  heir.inGoodStanding
    ? handOn(hall, leader.guildId, leader.id, heir)
    : hall.refuse(leader, 'notOnline', { player: heir.name }),
);

/** Once a leader's ban is final, his guild goes to the officer, or else the member, who has been in it longest. */
export function replaceBannedLeader(hall: Hall, guildId: number): void {
  const { guilds } = hall.store;
  const leaderId = guilds.leaderGoneSince(guildId, hall.now() - BAN_STANDS_MS);
  if (leaderId === undefined) return;
  const heirs = guilds.members(guildId).filter(({ inGoodStanding }) => inGoodStanding);
  const officers = heirs.filter(({ rank }) => rank === 'officer');
  const [heir] = (officers.length > 0 ? officers : heirs).sort((a, b) => (a.joinedAt ?? 0) - (b.joinedAt ?? 0));
  if (heir) handOn(hall, guildId, leaderId, heir);
}

// Leaving.

function takeOut(hall: Hall, guildId: number, id: number, name: string): void {
  hall.store.guilds.leave(id);
  hall.tellOwnGuild(id);
  hall.tellGuild(guildId, { left: name });
}

export const guildKick = over('kick', (hall, { guildId, record }, mate) => {
  const values = { player: mate.name, from: record.name };
  takeOut(hall, guildId, mate.id, mate.name);
  hall.say(hall.residents.get(mate.id), 'kicked', values);
  return hall.sayToGuild(guildId, 'kicked', values);
});

export function guildLeave(hall: Hall, asker: Resident): boolean {
  if (!isMember(hall, asker)) return false;
  const { guildId, id, rank, record } = asker;
  if (hall.store.guilds.size(guildId) === 1) return guildDisband(hall, asker);
  if (rank === 'leader') return hall.refuse(asker, 'leaderCannotLeave');
  takeOut(hall, guildId, id, record.name);
  hall.say(asker, 'left', { player: record.name });
  return hall.sayToGuild(guildId, 'left', { player: record.name });
}

export function guildDisband(hall: Hall, asker: Resident): boolean {
  if (!isMember(hall, asker)) return false;
  if (asker.rank !== 'leader') return hall.refuse(asker, 'noRight');
  const { guildId } = asker;
  if (!hall.guildBanks.isEmpty(guildId)) return hall.refuse(asker, 'guildBankNotEmpty');
  // What was taken out of the bank a moment ago must be in its new owner's save before the bank goes.
  hall.settle();
  hall.store.guilds.disband(guildId);
  hall.guildBanks.forget(guildId);
  hall.sayToGuild(guildId, 'disbanded', { text: asker.unit.guild });
  for (const { id } of hall.inGuild(guildId)) hall.tellOwnGuild(id);
  return true;
}
