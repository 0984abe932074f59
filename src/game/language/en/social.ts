/** The social window, a guild's calendar and the boards. */
export const socialTexts = {
  'hudChrome.plurals.guildMembers.one': '{rank} · {count} member',
  'hudChrome.plurals.guildMembers.other': '{rank} · {count} members',
  'hud.prompts.guildInvite': '{name} invites you to join {guild}.',
  'hud.prompts.joinGuild': 'Join Guild',
  'hud.chat.line.guild': '[Guild] {name}: {message}',
  'hud.chat.line.officer': '[Officer] {name}: {message}',
  'hud.core.mapMarkerLabels.friend': '{name}, a friend',
  'hud.core.mapMarkerLabels.guildMember': '{name}, of your guild',

  'hudChrome.calendar.result.created': 'The event is booked.',
  'hudChrome.calendar.result.removed': 'The event is deleted.',
  'hudChrome.calendar.result.badInput': 'An event needs a title, and a day within the coming year.',
  'hudChrome.calendar.result.notInGuild': 'You are not in a guild.',
  'hudChrome.calendar.result.notOfficer': 'Only the Guild Master and officers keep the calendar.',
  'hudChrome.calendar.result.calendarFull': 'The calendar is full.',
  'hudChrome.calendar.result.eventGone': 'That event is no longer in the calendar.',

  'game.prestige.rank': 'Prestige',
} as const;
