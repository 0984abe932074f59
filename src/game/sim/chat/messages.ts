import type { EmoteId } from '../../content/shared/emotes';

export const chatMessages = {
  say: '{from} says: {words}',
  yell: '{from} yells: {words}',
  emote: '{from} {words}',
  party: '[Party] {from}: {words}',
  battleground: '[Battleground] {from}: {words}',
  general: '[General] {from}: {words}',
  world: '[World] {from}: {words}',
  lfg: '[LFG] {from}: {words}',
  guild: '[Guild] {from}: {words}',
  officer: '[Officer] {from}: {words}',
  whisper: '{from} whispers: {words}',
  realm: '[{topic}] {from}: {words}',
  whisperSent: 'To {to}: {words}',

  unknownCommand: 'Unknown command: /{text}. Type /help for a list.',
  unknownAnnouncement: 'Unknown command: !{text}. Try !lfg, !wts, !wtb, !recruit, !event or !help.',
  announcementUsage: 'Usage: !{text} <message>',
  tooFast: 'You are sending messages too quickly.',
  nothingToSay: 'There is nothing to send.',
  muted: 'You are muted for another {time}.',
  generalLimit: 'General chat limit reached. Try again in {time}.',
  stopped: 'Your message was stopped: it holds a word that is not allowed here.',
  nameStopped: 'That name is not allowed.',
  stoppedAndMuted: 'Your message was stopped: it holds a word that is not allowed here. You are muted for {time}.',
  whisperUsage: 'Usage: /w <name> <message>',
  nobodyWhispered: 'Nobody has whispered to you.',
  noSuchPlayer: "There is no player named '{player}' online.",
  severalPlayers: "Several players match '{player}'. Use exact capitalization.",
  notInGuild: 'You are not in a guild.',

  channelUsage: 'Usage: /{text} <channel>. Channels: {channels}.',
  generalAlwaysOn: 'The General channel is always on - just use /general.',
  noSuchChannel: "There is no channel named '{text}'. Channels: {channels}.",
  alreadyJoined: 'You are already in the {channel} channel.',
  notJoined: 'You are not in the {channel} channel.',
  joinFirst: 'Type /join {channel} first.',
  joined: 'Joined the {channel} channel. Type /{channel} <message> to talk.',
  left: 'Left the {channel} channel.',

  rolled: '{player} rolls {roll} ({min}-{max}).',
  rollUsage: 'Usage: /roll, /roll 20 or /roll 5-10',
  inspected: '{player}: level {level} {className}, {hp}/{maxHp} health.',
  inspectWhom: 'Inspect whom? Target a player or use /inspect <name>.',
  assistWhom: 'Assist whom? Target a player or use /assist <name>.',
  assistSelf: "You can't assist yourself.",
  assistNoTarget: '{player} has no target.',
  following: 'You follow {player}.',
  followInCombat: "You can't follow anybody while in combat.",
  notFollowing: 'You are not following anybody.',
  afk: 'You are now away.',
  dnd: 'You will not be disturbed.',
  back: 'You are back.',
  isAfk: '{player} is away. {words}',
  isDnd: '{player} does not wish to be disturbed. {words}',
  cannotSit: "You can't sit down right now.",
  dungeonUsage: 'Usage: /dungeon normal, /dungeon heroic or /dungeon reset',

  helpChannels: 'Chat channels: /s say, /y yell, /general, /p party, /bg battleground, /world, /lfg.',
  helpWhisper: 'Whisper a player with /w <name> <message>, reply with /r.',
  helpOther:
    'Other commands: /join <world|lfg>, /roll, /invite <name>, /inspect <name>, /follow <name>, /unfollow, /assist <name>, /ready, /afk, /dnd, /who.',
  helpRecovery:
    'Recovery: /unstuck starts a stationary countdown, then moves you to the nearest graveyard, reviving you if you had fallen. It leaves you with Unstuck Sickness for up to 5 minutes.',
  helpHiding:
    'Hide a player: /ignore <name> hides their public chat only. /block <name> also stops their whispers, invites and mail. Also /unignore, /unblock, /ignorelist, /blocklist.',
  helpCharacter:
    'Character readouts: /played, /playtime, /xp, /gold, /stats, /bags, /gear, /abilities, /buffs, /cooldowns, /quest, /completed.',
  helpWorld:
    'World readouts: /where, /zones, /nearby, /pois, /graveyard, /dungeons, /arena, /session, /listings, /buyback.',
  helpCombat:
    'Combat readouts: /target, /targetbuffs, /range, /attack, /casting, /combat, /threat, /consider, /combo, /overpower.',
  helpState:
    'State readouts: /pet, /pettaunt, /speed, /consumable, /potion, /form, /manaregen, /falling, /queued, /savedmana.',
} as const;

/** What the others read: by oneself, and toward somebody. */
export const emoteMessages = {
  wave: { alone: 'waves.', toward: 'waves at {to}.' },
  bow: { alone: 'bows.', toward: 'bows before {to}.' },
  question: { alone: 'looks puzzled.', toward: 'gives {to} a questioning look.' },
  cheer: { alone: 'cheers!', toward: 'cheers for {to}!' },
  dance: { alone: 'breaks into a dance.', toward: 'dances with {to}.' },
  laugh: { alone: 'laughs.', toward: 'laughs at {to}.' },
  point: { alone: 'points the way.', toward: 'points at {to}.' },
  clap: { alone: 'claps.', toward: 'applauds {to}.' },
  salute: { alone: 'salutes.', toward: 'salutes {to}.' },
  kneel: { alone: 'kneels.', toward: 'kneels before {to}.' },
  cry: { alone: 'weeps.', toward: 'weeps over {to}.' },
  shrug: { alone: 'shrugs.', toward: 'shrugs at {to}.' },
} as const satisfies Record<EmoteId, object>;

/** By the word after the "!". */
export const announcementLabels = {
  lfg: 'Looking for Group',
  wts: 'Want to Sell',
  wtb: 'Want to Buy',
  recruit: 'Recruiting',
  event: 'Event',
  help: 'Help Wanted',
} as const;
