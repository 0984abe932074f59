/** Words that a realm server sends in English. */
export const serverTexts = {
  'guild.rankLeader': 'Guild Master',
  'guild.rankOfficer': 'Officer',
  'guild.rankMember': 'Member',
  'time.second': '{count} second',
  'time.seconds': '{count} seconds',
  'time.minute': '{count} minute',
  'time.minutes': '{count} minutes',
  'time.hour': '{count} hour',
  'time.hours': '{count} hours',
  'time.day': '{count} day',
  'time.days': '{count} days',
  'who.zoneUnknown': 'Unknown',
  'who.statusAfk': 'afk',
  'who.statusCombat': 'combat',
  'who.statusDead': 'dead',
  'who.statusDungeon': 'dungeon',
} as const;
