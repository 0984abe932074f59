// What a player knows of his friends and his guild, and the news by which a realm keeps it up.
import type { GuildRank } from '../../content/community/guilds';
import type { PlayerClass } from '../../content/shared/constants';

export type PresenceStatus = 'online' | 'afk' | 'combat' | 'dead' | 'dungeon';

export interface Named {
  name: string;
}
export interface Acquaintance extends Named {
  cls: PlayerClass;
  level: number;
}

/** What changes about somebody as he plays. */
export interface Whereabouts {
  level: number;
  online: boolean;
  status: PresenceStatus | null;
  /** In English; empty while he is offline. */
  zone: string;
  /** Roughly, for the maps. */
  x: number;
  z: number;
  activeTitle: string | null;
  /** Epoch milliseconds. */
  lastLogin: number | null;
}

export interface Friend extends Acquaintance, Whereabouts {}
export interface GuildMember extends Friend {
  rank: GuildRank;
  joinedAt: number | null;
}

export interface GuildEvent {
  id: number;
  day: string;
  /** UTC. Null: all day. */
  hour: number | null;
  title: string;
  note?: string;
  createdBy?: string;
}

export interface GuildInfo extends Named {
  /** The player's own. */
  rank: GuildRank;
  members: GuildMember[];
  motd: string;
  motdSetBy: string;
  events: GuildEvent[];
}

/** Never changed in place: as long as it is the same object, there is no news. */
export interface SocialInfo {
  friends: Friend[];
  friendRequests: Acquaintance[];
  ignored: Named[];
  blocked: Named[];
  guild: GuildInfo | null;
}

export interface SocialNews {
  /** Parts that are replaced whole. */
  parts?: Partial<SocialInfo>;
  guild?: Partial<GuildInfo>;
  /** One who has joined the guild, or has another rank. */
  member?: GuildMember;
  left?: string;
  booked?: GuildEvent;
  /** An event's id. */
  cancelled?: number;
  /** Of friends and guild mates, the fields that have changed. */
  people?: (Named & Partial<Whereabouts>)[];
}

export type CalendarResult =
  'created' | 'removed' | 'badInput' | 'notInGuild' | 'notOfficer' | 'calendarFull' | 'eventGone';

const NOBODY: SocialInfo = { friends: [], friendRequests: [], ignored: [], blocked: [], guild: null };

export function withNews(
  before: SocialInfo | null,
  { parts, guild: changes, member, left, booked, cancelled, people }: SocialNews,
): SocialInfo {
  const info = { ...(before ?? NOBODY), ...parts };
  const changed = new Map(people?.map((person) => [person.name, person]));
  const update = <Person extends Named>(list: Person[]): Person[] =>
    list.map((person) => (changed.has(person.name) ? { ...person, ...changed.get(person.name) } : person));

  info.friends = update(info.friends);
  if (!info.guild) return info;
  const members = update(info.guild.members).filter(({ name }) => name !== left && name !== member?.name);
  const events = info.guild.events.filter(({ id }) => id !== cancelled && id !== booked?.id);
  if (member) members.push(member);
  if (booked) events.push(booked);
  info.guild = { ...info.guild, members, events, ...changes };
  return info;
}
