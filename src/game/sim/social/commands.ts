// Friends and guilds outlast a world, so a `World` refuses these for good. A realm takes them by name, once decoded.
import { key, nullable, number, text } from '../world/checks';
import { onlineOnly } from '../world/command';

const NAME = ['name', text] as const;

export const socialCommands = {
  friendAdd: onlineOnly([NAME]),
  friendRemove: onlineOnly([NAME]),
  friendAccept: onlineOnly([NAME]),
  friendDecline: onlineOnly([NAME]),
  ignoreAdd: onlineOnly([NAME]),
  ignoreRemove: onlineOnly([NAME]),
  blockAdd: onlineOnly([NAME]),
  blockRemove: onlineOnly([NAME]),

  guildCreate: onlineOnly([NAME]),
  guildInvite: onlineOnly([NAME]),
  guildAccept: onlineOnly([]),
  guildDecline: onlineOnly([]),
  guildKick: onlineOnly([NAME]),
  guildPromote: onlineOnly([NAME]),
  guildDemote: onlineOnly([NAME]),
  guildTransfer: onlineOnly([NAME]),
  guildLeave: onlineOnly([]),
  guildDisband: onlineOnly([]),
  guildSetMotd: onlineOnly([['text', text]]),
  guildEventCreate: onlineOnly([
    ['day', key],
    ['hour', nullable(number)],
    ['title', text],
    ['note', text],
  ]),
  guildEventRemove: onlineOnly([['id', number]]),
};
