// What a guild's ranks may do. The realm decides by this, and the windows offer by it.

export type GuildRank = 'leader' | 'officer' | 'member';

export const GUILD_LIMITS = {
  members: 100,
  comingEvents: 50,
  // Characters of text.
  shortestName: 3,
  name: 24,
  billboard: 240,
  eventTitle: 48,
  eventNote: 160,
} as const;

export const DAY_MS = 86_400_000;
/** So long a new member is called a recruit. It changes no right. */
export const RECRUIT_MS = 7 * DAY_MS;

/** Invites, writes the billboard, keeps the calendar, and reads the officers' channel. */
export const leadsOrOfficiates = (rank: GuildRank): boolean => rank !== 'member';

/** By the rank of who acts, and of the other member. Nobody does any of these to himself. */
export const rightsOver = {
  transfer: (own) => own === 'leader',
  promote: (own, other) => own === 'leader' && other === 'member',
  demote: (own, other) => own === 'leader' && other === 'officer',
  kick: (own, other) => (own === 'leader' ? other !== 'leader' : own === 'officer' && other === 'member'),
} satisfies Record<string, (own: GuildRank, other: GuildRank) => boolean>;

/** Letters of any script, with single spaces between the words. */
export function isGuildName(name: string): boolean {
  const { length } = [...name];
  // A few letters have no shape: with them a name is blank, or looks like another guild's.
  if (/\p{Default_Ignorable_Code_Point}/u.test(name)) return false;
  return length >= GUILD_LIMITS.shortestName && length <= GUILD_LIMITS.name && /^\p{L}+( \p{L}+)*$/u.test(name);
}
