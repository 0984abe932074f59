// The guild's roster and the raid's groups, with what the player may do to each row.
import { leadsOrOfficiates, rightsOver } from '../../../game/content/community/guilds';
import type { Id } from '../../../game/content/shared/constants';
import { PARTY_SIZE } from '../../../game/sim/groups/party';
import type { PartyInfoView } from '../../../game/sim/groups/partyView';
import type { Friend, SocialInfo } from '../../../game/sim/social/socialInfo';

export const dotOf = ({ online, status }: Friend) => (online ? (status ?? 'online') : 'off');

export function guildRosterModel(social: SocialInfo | null, ownName: string) {
  if (!social?.guild) return null;
  const { name, rank, members, motd, motdSetBy } = social.guild;
  const rows = members.map((member) => {
    const self = member.name === ownName;
    const may = (right: keyof typeof rightsOver) => !self && rightsOver[right](rank, member.rank);
    return {
      ...member,
      dot: dotOf(member),
      self,
      canWhisper: member.online && !self,
      canTransfer: may('transfer'),
      canPromote: may('promote'),
      canDemote: may('demote'),
      canKick: may('kick'),
    };
  });
  return { name, rank, memberCount: members.length, motd, motdSetBy, canEditMotd: leadsOrOfficiates(rank), rows };
}
export type GuildRoster = NonNullable<ReturnType<typeof guildRosterModel>>;
export type RosterRow = GuildRoster['rows'][number];

export function raidGroupsModel(party: PartyInfoView | null, playerId: Id) {
  const leads = party?.leader === playerId;
  const size = party?.members.length ?? 0;
  if (!party?.raid) return { raid: false, canConvert: leads && size >= PARTY_SIZE, canUnconvert: false, groups: [] };

  const membersOf = (number: number) => party.members.filter(({ group }) => group === number);
  const groups = [1, 2].map((group) => {
    const other = group === 1 ? 2 : 1;
    const moveTo = leads && membersOf(other).length < PARTY_SIZE ? other : null;
    const members = membersOf(group).map(({ pid, name, cls, level, hp, mhp }) => {
      return {
        pid,
        name,
        cls,
        level,
        hpPct: Math.round((100 * hp) / Math.max(1, mhp)),
        isLead: pid === party.leader,
        moveTo,
      };
    });
    return { group, count: members.length, members };
  });
  return { raid: true, canConvert: false, canUnconvert: leads && size <= PARTY_SIZE, groups };
}
export type RaidGroups = ReturnType<typeof raidGroupsModel>;
