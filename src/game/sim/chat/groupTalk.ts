// The slash commands of a party.
import { LOG_COLORS } from '../../content/shared/colors';
import type { Id } from '../../content/shared/constants';
import { fillPlaceholders as fill } from '../../content/shared/placeholders';
import { partyInvite } from '../groups/invitations';
import { groupMessages as text } from '../groups/messages';
import { partyCapacity, partyOf } from '../groups/party';
import { logLine } from '../world/replies';
import type { Asker } from './chat';
import { readoutEntries } from './readoutMessages';
import { meantPlayer } from './social';

export function invite(asker: Asker, name: string): void {
  const invitee = meantPlayer(asker, name, text.inviteWhom);
  if (invitee?.entityId === asker.pid) asker.ctx.error(asker.pid, text.inviteSelf);
  else if (invitee) partyInvite(asker.ctx, asker.pid, invitee.entityId);
}

function partyReadout({ ctx, pid }: Asker): string {
  const party = partyOf(ctx, pid);
  if (!party) return text.noParty;
  const entryOf = (member: Id) => {
    const who = ctx.resolve(member);
    if (!who) return [];
    const { name, level, hp, maxHp } = who.e;
    const state = hp <= 0 ? text.readoutDead : `${Math.round((100 * hp) / maxHp)}%`;
    const values = { player: name, level, className: ctx.rules.className(who.meta.cls), state };
    return fill(member === party.leader ? readoutEntries.leader : readoutEntries.member, values);
  };
  return fill(party.raid ? text.readoutRaid : text.readoutParty, {
    count: party.members.length,
    capacity: partyCapacity(party),
    list: party.members.flatMap(entryOf).join(', '),
  });
}

export function listParty(asker: Asker): void {
  logLine(asker.ctx, asker.pid, LOG_COLORS.system, partyReadout(asker));
}
